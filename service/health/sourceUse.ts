import type { RecordSource } from '@/contract/records/recordSource'
import { storedConnections } from '../connections/storedConnections'
import { isImported } from '../records/recordOrigin'
import { recordIndex } from '../storage/recordIndex'
import type { Workspace } from '../storage/workspace'
import { observations } from './observations'

/** How much a person relies on one of the sources of a metric. */
export interface SourceUse {
  /** They have disconnected it: what it recorded counts only where no other source did. */
  readonly isLeft: boolean
  readonly readings: number
}

/** Naps are shorter, and no sign of what one wears at night. */
const shortestNightMinutes = 180

export const sourceKey = (source: RecordSource | null): string =>
  source?.connectedService ?? source?.label ?? 'recorded'

/** Stands for everything that the person measured or told themselves. */
const themselves = ''

const bySource = recordIndex(observations.kind, 'metric and source', (record) => {
  const { metricCode, value, details } = record.data
  const isNap = details?.sleep && value < shortestNightMinutes
  return isNap ? [] : [`${metricCode} ${isImported(record) ? sourceKey(record.source) : themselves}`]
})

/** With what the person measured themselves, which always counts. */
export const readingsOfDevice = (metric: string, source = themselves) =>
  bySource.is(...new Set([`${metric} ${source}`, `${metric} ${themselves}`]))

/** Counts the readings of a source when it is first asked about. */
export function sourceUse(workspace: Workspace, metric: string): (source: string) => SourceUse {
  const connections = storedConnections(workspace)
  const known = new Map<string, SourceUse>()
  return (source) => {
    const use = known.get(source)
    if (use) return use
    const routes = connections.filter(({ service }) => service === source)
    const found = {
      isLeft: routes.length > 0 && !routes.some(({ connected }) => connected),
      readings: workspace.count(observations.kind, { where: [bySource.is(`${metric} ${source}`)] }),
    }
    known.set(source, found)
    return found
  }
}
