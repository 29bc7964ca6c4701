import type { RecordSource } from '@/contract/records/recordSource'
import { addDays, firstOfMonth, formatZonedDate, lastOfMonth, windowStart } from '@/foundation/dates/dayKeys'
import { leftAt, storedConnections } from '../connections/storedConnections'
import { isImported } from '../records/recordOrigin'
import { recordIndex } from '../storage/recordIndex'
import type { Workspace } from '../storage/workspace'
import { observations } from './observations'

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

/** A device that measures once a week is still in use. */
export const daysInUse = 8
/** One that is lent for three weeks doesn't take the place of the person's own. */
const daysOfHabit = 60

/** Puts sources in the order in which they count on a day; here days are those of UTC. */
export type SourcesByUse = (sources: Iterable<string>, day: string) => string[]

/**
 * The one answer to which device counts, where several have measured the same. Those in use on that day come first, and
 * of them the one worn on most of the days up to it. So nothing that happens later, such as a disconnection, changes
 * what has counted before.
 */
export function sourcesByUse(workspace: Workspace, metric: string): SourcesByUse {
  const known = new Map<string, ReadonlySet<string>>()
  function daysInMonth(source: string, month: string): ReadonlySet<string> {
    const key = `${month} ${source}`
    const end = addDays(lastOfMonth(month), 1)
    const days = known.get(key) ?? workspace.daysOf(bySource, `${metric} ${source}`, month, end)
    known.set(key, days)
    return days
  }
  function daysUsed(source: string, from: string, through: string): string[] {
    const months = new Set([from, addDays(lastOfMonth(from), 1), through].map(firstOfMonth))
    return [...months]
      .flatMap((month) => [...daysInMonth(source, month)])
      .filter((day) => day >= from && day <= through)
  }
  const connections = storedConnections(workspace)
  return (sources, day) => {
    const candidates = [...new Set(sources)].sort()
    if (candidates.length < 2) return candidates
    const [from, recently] = [windowStart(day, daysOfHabit), windowStart(day, daysInUse)]
    const uses = candidates.map((source) => {
      const used = daysUsed(source, from, day)
      const left = leftAt(connections, source)
      const hasLeft = left !== undefined && formatZonedDate(left, 'UTC') < day
      return { source, recent: hasLeft ? 0 : used.filter((date) => date >= recently).length, used: used.length }
    })
    const most = Math.max(...uses.map(({ recent }) => recent))
    // A former device that is worn for a night or two is none in use.
    const isInUse = ({ recent }: (typeof uses)[number]) => recent > 0 && recent >= most / 2
    return uses.sort((a, b) => Number(isInUse(b)) - Number(isInUse(a)) || b.used - a.used).map(({ source }) => source)
  }
}
