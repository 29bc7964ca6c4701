import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays, startOfDay } from '@/foundation/dates/wallClock'
import { groupBy } from '@/foundation/numbers/groupBy'
import { keepsSummaries, type RecordIndex } from './recordIndex'
import { kind, type Stored, type Workspace } from './workspace'

/** Dated by when the day began. */
interface KeptDay<Summary> {
  readonly date: string
  readonly timezone: string
  readonly summary: Summary
}

/** The records of fewer are as quickly read as a summary. */
const fewestRecords = 10

/**
 * For what a device sends hundreds of times a day: a read of many days takes what each of them comes to, and reads only
 * the records of days that have changed since. Declared beside its index, whose keys it goes by; when the summary gets
 * another shape, change its label.
 */
export function daySummaries<Body, Summary>(
  index: RecordIndex<Body>,
  label: string,
  summarise: (records: readonly Stored<Body>[], date: string) => Summary,
) {
  const nameFor = keepsSummaries(index, label)
  /** Of the days before `before` that have records. */
  return function summaries(workspace: Workspace, key: string, from: string, before: string): Map<string, Summary> {
    const { timezone } = workspace.person()
    const today = workspace.dayOf()
    const dayKind = kind<KeptDay<Summary>>(nameFor(key))
    const kept = workspace.list(dayKind, spanOfDays(from, before, timezone))
    const isCurrent = ({ body }: (typeof kept)[number]) => body.timezone === timezone
    const days = new Map(kept.filter(isCurrent).map(({ body }) => [body.date, body.summary]))

    const outdated = kept.filter((day) => !isCurrent(day))
    const fresh: KeptDay<Summary>[] = []
    let read = from
    const readUntil = (end: string) => {
      if (read >= end) return
      const records = workspace.list(index.kind, { ...spanOfDays(read, end, timezone), where: [index.is(key)] })
      for (const [date, ofDay] of groupBy(records, ({ at }) => formatZonedDate(at, timezone))) {
        const summary = summarise(ofDay, date)
        days.set(date, summary)
        if (ofDay.length >= fewestRecords && date < today) fresh.push({ date, timezone, summary })
      }
    }
    for (const date of [...days.keys()].sort()) {
      readUntil(date)
      read = addDays(date, 1)
    }
    readUntil(before)
    if (outdated.length + fresh.length > 0) {
      workspace.database.transaction(() => {
        for (const { id } of outdated) workspace.remove(dayKind, id)
        for (const day of fresh) workspace.add(dayKind, startOfDay(day.date, timezone), day)
      })
    }
    return new Map([...days].sort(([a], [b]) => (a < b ? -1 : 1)))
  }
}
