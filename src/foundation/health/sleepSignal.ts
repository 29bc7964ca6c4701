/*
 * Picks the newest night known at a given instant and judges it against the weeks before.
 * `sleepRecoverySignal` first fills a map by wake date with durations reported without a
 * recording, then lets recorded nights replace them unless they say less. From the sorted result
 * it takes the newest night, and `comparableBefore` finds the earlier ones with the same basis and
 * services. Scores go through the same comparison in a map of their own.
 */
import type { SleepModel, SleepPeriod } from '@/contract/reads/sleep'
import { SleepIssue } from '@/contract/reads/sleepVocabulary'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { compareInstants } from '@/foundation/dates/instants'
import { isPositiveNumber, sum } from '@/foundation/numbers/statistics'
import { isFreshDate, isKnownAt, recoverySignalThresholds as thresholds, usualOf } from './recoverySignals'
import { type OverviewNight, type SleepTiming, sleepTimingOf } from './sleepNight'

/** Measured time asleep, only the length of the recording, or a duration that came without one. */
export type SleepBasis = 'asleep' | 'recorded' | 'reported'

export interface SleepNightEntry {
  /** The day of waking. */
  readonly date: string
  readonly minutes: number
  readonly basis: SleepBasis
  /** The services, sorted and joined by commas, or `reported`. */
  readonly source: string
  /** Part of the time asleep is missing. */
  readonly partial: boolean
  readonly observedAt: string
  readonly recordIds: readonly number[]
  readonly timing: SleepTiming | null
}

/** The newest night, beside the comparable ones before it. */
export interface SleepNightSignal extends SleepNightEntry {
  /** Newest first. */
  readonly history: readonly SleepNightEntry[]
  /**
   * Null with fewer than three comparable nights.
   */
  readonly usualMinutes: number | null
  readonly baselineDays: number
  readonly score: number | null
  readonly usualScore: number | null
  readonly scoreBaselineDays: number
  readonly fresh: boolean
  readonly short: boolean
}

/**
 * What two nights must share to be compared, plus the date that orders them.
 */
type Origin = Pick<SleepNightEntry, 'date' | 'basis' | 'source'>
type NotedScore = Origin & { readonly value: number | null }

/**
 * A period counts once it has ended and its sessions had become available, so a past instant isn't
 * judged with later data.
 */
const isPeriodKnownAt = ({ endedAt, sessions }: SleepPeriod, asOf: string): boolean =>
  isKnownAt(asOf, endedAt, ...sessions.map(({ availableAt }) => availableAt))

export const periodsKnownAt = ({ main, additional }: OverviewNight, asOf: string): SleepPeriod[] =>
  [main, ...additional].filter((period) => isPeriodKnownAt(period, asOf))

/**
 * Sorted without duplicates, so the same services in another order give an equal string;
 * `comparableBefore` relies on that.
 */
const servicesOf = (periods: readonly SleepPeriod[]) =>
  [...new Set(periods.flatMap(({ sessions }) => sessions.map(({ service }) => service)))].sort().join(',')

/**
 * A long period alone loses no sleep, so that issue is passed over.
 */
const missesSleep = ({ asleepMinutes, issues }: SleepPeriod) =>
  !isPositiveNumber(asleepMinutes) || issues.some((issue) => issue !== SleepIssue.LongPeriod)

/**
 * Sorted oldest first, because the map built from these entries keeps the last one of each date,
 * the newest reading.
 */
const reportedEntries = ({ legacyReadings }: SleepModel, asOf: string, timezone: string): SleepNightEntry[] =>
  legacyReadings
    .filter((reading) => isPositiveNumber(reading.durationMinutes))
    .filter(({ observedAt, availableAt }) => isKnownAt(asOf, observedAt, availableAt))
    .sort((a, b) => compareInstants(a.observedAt, b.observedAt) || a.recordId - b.recordId)
    .map(({ recordId, observedAt, durationMinutes }) => ({
      date: formatZonedDate(observedAt, timezone),
      minutes: durationMinutes,
      basis: 'reported',
      source: 'reported',
      partial: false,
      observedAt,
      recordIds: [recordId],
      timing: null,
    }))

function recordedEntry(night: OverviewNight, asOf: string, timezone: string): SleepNightEntry {
  const { main } = night
  const periods = periodsKnownAt(night, asOf)
  // Periods without a measured time add nothing to the sum but make the entry partial. If none is
  // measured, the length of the main recording stands in.
  const asleep = periods.map(({ asleepMinutes }) => asleepMinutes).filter(isPositiveNumber)
  const isMeasured = asleep.length > 0
  // The latest end may belong to a nap, while the date stays that of the main sleep.
  const ends = periods.map(({ endedAt }) => endedAt).sort(compareInstants)
  return {
    date: formatZonedDate(main.endedAt, timezone),
    minutes: isMeasured ? sum(asleep) : main.recordedMinutes,
    basis: isMeasured ? 'asleep' : 'recorded',
    source: servicesOf(periods),
    partial: isMeasured && periods.some(missesSleep),
    observedAt: ends.at(-1) ?? main.endedAt,
    recordIds: [...new Set(periods.flatMap(({ sessions }) => sessions.map(({ recordId }) => recordId)))],
    timing: sleepTimingOf(main, timezone),
  }
}

const notedScore = ({ date, main, score }: OverviewNight, asOf: string, timezone: string): NotedScore => ({
  date: formatZonedDate(main.endedAt, timezone),
  value: score.date === date && isKnownAt(asOf, score.endedAt) ? score.score : null,
  basis: isPositiveNumber(main.asleepMinutes) ? 'asleep' : 'recorded',
  source: servicesOf([main]),
})

/** Those of the weeks before a night that were measured as it was. */
function comparableBefore<Entry extends Origin>(entries: readonly Entry[], night: Origin): Entry[] {
  // Both bounds matter: a night of 29 March is compared with 1 to 28 March, never with itself.
  const from = addDays(night.date, -thresholds.baselineDays)
  return entries.filter(
    ({ date, basis, source }) => date >= from && date < night.date && basis === night.basis && source === night.source,
  )
}

export function sleepRecoverySignal(
  overview: SleepModel | null,
  today: string,
  asOf: string,
  timezone: string,
): SleepNightSignal | null {
  if (!overview || !isKnownAt(asOf, overview.generatedAt)) return null
  const entries = new Map(reportedEntries(overview, asOf, timezone).map((entry) => [entry.date, entry]))
  const scores = new Map<string, NotedScore>()
  for (const known of overview.nights.filter(({ main }) => isPeriodKnownAt(main, asOf))) {
    const entry = recordedEntry(known, asOf, timezone)
    scores.set(entry.date, notedScore(known, asOf, timezone))
    // A mere recording length must not replace a reported duration, but measured sleep does.
    const saysLess = entry.basis === 'recorded' && entries.get(entry.date)?.basis === 'reported'
    if (isPositiveNumber(entry.minutes) && !saysLess) entries.set(entry.date, entry)
  }

  // Newest first, so the first entry is the night to judge; dates after today are dropped.
  const nights = [...entries.values()].filter(({ date }) => date <= today).sort((a, b) => b.date.localeCompare(a.date))
  const [night] = nights
  if (!night) return null
  // Partial nights would pull the usual value down.
  const baseline = comparableBefore(nights, night).flatMap(({ partial, minutes }) => (partial ? [] : minutes))
  const usualMinutes = usualOf(baseline)
  const score = scores.get(night.date)
  // Only null scores are dropped; a score of 0 stays in.
  const earlierScores = score ? comparableBefore([...scores.values()], score).flatMap(({ value }) => value ?? []) : []
  const fresh = isFreshDate(night.date, today)
  // With a usual 500 minutes, a night of 435 is 65 below and counts as short although it exceeds
  // 420.
  const isBelowUsual = usualMinutes !== null && usualMinutes - night.minutes >= thresholds.sleepChangeMinutes
  // A recording's length or an incomplete sum can't prove that a night was short.
  const isWhole = night.basis !== 'recorded' && !night.partial
  // Counted from today, not from the night, and not limited to comparable nights.
  const historyStart = addDays(today, -thresholds.baselineDays)
  return {
    ...night,
    history: nights.filter(({ date }) => date >= historyStart),
    usualMinutes,
    baselineDays: baseline.length,
    score: score?.value ?? null,
    usualScore: usualOf(earlierScores),
    scoreBaselineDays: earlierScores.length,
    fresh,
    short: fresh && isWhole && (night.minutes < thresholds.shortSleepMinutes || isBelowUsual),
  }
}
