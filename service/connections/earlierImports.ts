/*
 * Keeps a running tally, in the timeline, of imported records that are older than the import
 * window. Each call stands for one record: it looks up the day's entry for the source, adds one to
 * the count stored in it, and writes the entry back or creates it. The entry is the only memory
 * between calls, so calling twice for the same record counts it twice.
 */
import type { RecordSource } from '@/contract/records/recordSource'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { importWindowDays } from '@/foundation/health/sampleHealthRecords'
import type { Workspace } from '../storage/workspace'
import { addChange, changeKind } from '../timeline/changes'
import { numberText } from '../wording/numberText'

interface Earlier {
  readonly count: number
  readonly years: readonly string[]
}

const titles = {
  en: (source: string, count: string, isOne: boolean) => `${source}: ${count} earlier ${isOne ? 'record' : 'records'}`,
  de: (source: string, count: string, isOne: boolean) =>
    `${source}: ${count} ${isOne ? 'früherer Eintrag' : 'frühere Einträge'}`,
}

/**
 * An imported record stands in the timeline on the day on which it happened, where nobody would come across what is
 * years old. So one entry a day says how much of it a source has brought.
 */
export function tellOfEarlier(workspace: Workspace, source: RecordSource, at: string): void {
  // Records inside the window are left alone. One exactly on its edge already counts as earlier.
  if (Date.parse(at) > workspace.now.getTime() - importWindowDays * dayMilliseconds) return
  // The name is the key that makes it one entry per service and day. It uses today's date, not the
  // record's, so tomorrow's import starts a new entry at 1.
  const name = `earlier records of ${source.connectedService} on ${workspace.dayOf()}`
  const known = workspace.idOfImported(changeKind, name)
  const entry = known === undefined ? undefined : workspace.get(changeKind, known)?.body
  const before = entry?.afterData?.['details'] as Earlier | undefined
  const count = (before?.count ?? 0) + 1
  // Years are kept once each and sorted, since records may come in any order. With 2019 and 2021
  // known, a record from 2020 gives 2019, 2020, 2021 and the description "2019–2021". A single
  // year appears alone, because the set merges first and last.
  const years = [...new Set([...(before?.years ?? []), workspace.dayOf(at).slice(0, 4)])].sort()
  const { locale } = workspace.person()
  const afterData = {
    title: titles[locale](source.label ?? '', numberText(locale, count), count === 1),
    description: [...new Set([years[0], years.at(-1)])].join('–'),
    details: { count, years } satisfies Earlier,
  }
  // Only the text and the tally are replaced; the other fields of the entry stay as they were
  // first written.
  if (entry && known !== undefined) return workspace.save(changeKind, known, { ...entry, afterData })
  const change = { entityType: TimelineEntityType.SourceMaterial, action: TimelineChangeAction.Create, source }
  addChange(workspace, { ...change, beforeData: null, afterData }, workspace.now, name)
}
