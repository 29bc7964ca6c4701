import type { RecordSource } from '@/contract/records/recordSource'
import { ConnectedService } from '@/contract/records/vocabulary'
import { brandLabel, brandLogoFile } from '@/contract/sync/brand'
import { connectedServiceLabel } from '@/contract/sync/connectedServices'
import { connectServiceLink, paths } from '@/contract/sync/paths'
import { connectedTile, lettersTile, letterTile, mindfulnessTile } from './sourceTile'

export interface RecordSourceInfo {
  readonly label: string
  /** Address of the logo. */
  readonly icon: string
  /** Where the source is managed; null for the person's own entries. */
  readonly href: string | null
  /** The logo needs a tile behind it. */
  readonly tile?: boolean
  /** The person's own entry. */
  readonly manual?: boolean
}

/** What of a source says where its record came from. */
export type RecordOrigin = Partial<
  Pick<RecordSource, 'connectedService' | 'dataOriginPackageName' | 'recordingClient' | 'label'>
>

/** Apps that write into the phone's health store, by their package. */
const mindfulnessApps: Readonly<Record<string, string>> = {
  'meditofoundation.medito': 'Medito',
  'com.calm.android': 'Calm',
  'com.getsomeheadspace.android': 'Headspace',
  'com.lalune.timefully': 'Timefully',
  'org.stigmergic.dailysitting': 'Daily Sitting',
}

const assistants = {
  chatgpt: { label: 'ChatGPT', tile: true },
  claude: { label: 'Claude', tile: false },
  gemini: { label: 'Gemini', tile: false },
  grok: { label: 'Grok', tile: false },
  mistral: { label: 'Mistral', tile: false },
} as const

/** The names under which assistants report themselves. */
const assistantClients: Readonly<Record<string, keyof typeof assistants>> = {
  chatgpt: 'chatgpt',
  'openai chatgpt': 'chatgpt',
  claude: 'claude',
  'claude desktop': 'claude',
  'claude-ai': 'claude',
  'claude code': 'claude',
  'claude-code': 'claude',
  gemini: 'gemini',
  'google gemini': 'gemini',
  'gemini-cli': 'gemini',
  'gemini cli': 'gemini',
  grok: 'grok',
  'xai grok': 'grok',
  mistral: 'mistral',
  'le chat': 'mistral',
  'mistral le chat': 'mistral',
}

/** Outside texts are looked up in tables: "constructor" must not be found in one. */
const entryOf = <Value>(table: Readonly<Record<string, Value>>, key: string): Value | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined

function mindfulnessSource({ dataOriginPackageName, label }: RecordOrigin) {
  const app = entryOf(mindfulnessApps, dataOriginPackageName ?? '')
  return { label: label?.trim() || app || 'Health Connect', icon: app ? letterTile(app) : mindfulnessTile }
}

function serviceSource(service: ConnectedService) {
  const label = connectedServiceLabel(service)
  return { label, icon: service === ConnectedService.CycleApps ? connectedTile : letterTile(label) }
}

/** How screens name and mark the origin of a record; null when nothing is known of it. */
export function recordSourceInfo(source: RecordOrigin | null | undefined): RecordSourceInfo | null {
  if (!source) return null
  const { connectedService } = source
  if (connectedService) {
    const isMindfulness = connectedService === ConnectedService.MindfulnessApps
    return {
      ...(isMindfulness ? mindfulnessSource(source) : serviceSource(connectedService)),
      href: connectServiceLink(connectedService),
    }
  }
  const client = source.recordingClient?.trim().toLowerCase() ?? ''
  if (client === 'manual_entry') {
    return { label: brandLabel, icon: import.meta.env.BASE_URL + brandLogoFile, href: null, manual: true }
  }
  const provider = entryOf(assistantClients, client)
  if (!provider) return null
  const { label, tile } = assistants[provider]
  // One letter would not tell ChatGPT from Claude.
  return { label, icon: lettersTile(label.slice(0, 2)), href: paths.connect, tile }
}

/** The name of a client that no logo stands for. */
export function recordingClientLabel(source: RecordOrigin | null | undefined): string | undefined {
  return recordSourceInfo(source) ? undefined : source?.recordingClient?.trim() || undefined
}
