/*
 * Judges energy, sleep, heart, training and muscle load as of one instant and derives a single
 * recommendation from those that stand out. Evidence is first cut to what was known at `asOf`, and
 * for most signals to what is fresh. Heart metrics are judged separately for each source, the last
 * week and the latest value against the weeks before. The same sleep signal serves the flags and
 * the readiness estimate.
 */
import { MuscleLoadStatus } from '@/contract/reads/loadVocabulary'
import type { TrainingEnergy, TrainingStatusEntry } from '@/contract/reads/trainingStatus'
import type { VitalPoint, VitalSeries, VitalSource } from '@/contract/reads/vitals'
import type { MuscleLoad, MuscleLoadEntry } from '@/contract/records/muscleLoad'
import { addDays, formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import { isPositiveNumber, meanOfKnown } from '@/foundation/numbers/statistics'
import type { ReadinessEstimate } from './dailyReadiness'
import { isUsableReading, newestReadingFirst, newestValueOfEachDay } from './heartBaseline'
import {
  readinessFromEvidence,
  type RecoveryEvidence,
  type RecoveryHeartCode,
  recoveryHeartCodes,
} from './readinessFromEvidence'
import {
  flattenMetricSeries,
  isFreshDate,
  isKnownAt,
  medianDeviation,
  recoverySignalThresholds as thresholds,
  robustSpread,
  usualOf,
} from './recoverySignals'
import { type SleepNightSignal, sleepRecoverySignal } from './sleepSignal'

/** One metric from one source: the last week, and its latest value, against the four weeks before. */
export interface HeartSignal {
  readonly code: RecoveryHeartCode
  readonly latest: VitalPoint
  readonly average: number | null
  /**
   * Null when the baseline is too thin; neither `changed` nor `abnormal` can then be true.
   */
  readonly usual: number | null
  /**
   * Counts days with a comparable value, not days of the window.
   */
  readonly recentDays: number
  readonly baselineDays: number
  readonly fresh: boolean
  readonly changed: boolean
  /** The latest value alone is far worse than usual. */
  readonly abnormal: boolean
  readonly source: VitalSource
}

/**
 * Flags and available signals are listed in this order, whatever order they were found in.
 */
export const recoverySignalCodes = ['energy', 'sleep', 'heart', 'training', 'muscles'] as const
export type RecoverySignalCode = (typeof recoverySignalCodes)[number]
export type RecoveryRecommendation = 'ease' | 'alternate' | 'sleep' | 'hold' | 'check' | 'warm_up'

export interface RecoveryCheck {
  readonly asOf: string
  readonly estimate: ReadinessEstimate
  readonly today: string
  readonly timezone: string
  readonly recommendation: RecoveryRecommendation
  /** The signals that call for attention. */
  readonly flags: readonly RecoverySignalCode[]
  /** The signals that are there, and of today or yesterday. */
  readonly available: readonly RecoverySignalCode[]
  readonly heart: readonly HeartSignal[]
  readonly sleep: SleepNightSignal | null
  readonly training: readonly TrainingStatusEntry[]
  readonly rising: readonly TrainingStatusEntry[]
  readonly energy: TrainingEnergy | null
  /** The most loaded first. */
  readonly muscles: readonly MuscleLoadEntry[]
  /**
   * A subset of `muscles`, in the same order.
   */
  readonly highMuscles: readonly MuscleLoadEntry[]
  readonly muscleCoverage: MuscleLoad['coverage'] | null
}

/**
 * The source is not part of this key, because the caller passes the series of one source at a
 * time.
 */
const contextKey = ({ measurementContext: context }: VitalPoint) =>
  context ? JSON.stringify([context.device, context.protocol, context.conditions]) : null

/** How far a value is worse than usual, where 1 is the least that counts as a change of a whole week. */
function adverseShift(code: RecoveryHeartCode, value: number, usual: number, baseline: readonly number[]): number {
  // A very steady baseline has a spread near zero. The lower bound in each division keeps a tiny
  // difference from counting as a large shift.
  const spread = robustSpread(medianDeviation(baseline))
  // Lower variability and a higher pulse are the bad directions; a shift the other way is negative
  // and raises no flag.
  return code === 'heart_rate_variability'
    ? (usual - value) / Math.max(spread, thresholds.hrvRelativeChange * usual)
    : (value - usual) / Math.max(spread, thresholds.restingHeartRateChange)
}

export function heartRecoverySignal(
  code: RecoveryHeartCode,
  history: Pick<VitalSeries, 'source' | 'points'> | null | undefined,
  today: string,
  asOf: string,
): HeartSignal | null {
  // Filtering makes a new array, so the sort leaves the history's points in place.
  const readings = (history?.points ?? [])
    .filter(({ date, observedAt, availableAt }) => date <= today && isKnownAt(asOf, observedAt, availableAt))
    .sort(newestReadingFirst)
  const latest = readings.find(isUsableReading)
  if (!history || !latest) return null

  const key = contextKey(latest)
  // Without a measurement context no reading is comparable, not even the latest, so the average
  // and the usual value are both missing.
  const days = newestValueOfEachDay(readings.filter((reading) => key !== null && contextKey(reading) === key))
  const recentStart = windowStart(today, thresholds.recentDays)
  // The baseline stops right before the recent days, so a bad week cannot raise the level it is
  // measured against.
  const baselineStart = addDays(recentStart, -thresholds.baselineDays)
  const recent = days.flatMap(({ date, value }) => (date >= recentStart ? value : []))
  const baseline = days.flatMap(({ date, value }) => (date >= baselineStart && date < recentStart ? value : []))
  const average = meanOfKnown(recent)
  const usual = usualOf(baseline)
  const fresh = isFreshDate(latest.date, today)
  // Zero stands for "no verdict": a stale reading, a missing value or no usual value leaves both
  // flags off.
  const shiftOf = (value: number | null | undefined) =>
    fresh && isPositiveNumber(value) && usual !== null ? adverseShift(code, value, usual, baseline) : 0
  // The week's average needs a shift above 1, while the latest value alone has to reach its own
  // threshold.
  return {
    code,
    latest,
    average,
    usual,
    recentDays: recent.length,
    baselineDays: baseline.length,
    fresh,
    changed: shiftOf(average) > 1,
    abnormal: shiftOf(latest.value) >= thresholds.abnormalNight,
    source: history.source,
  }
}

/** Against earlier weeks with holes in them, any load would look like a rise. */
const isRising = ({ ratio, coverage }: TrainingStatusEntry) =>
  (ratio ?? 0) >= thresholds.loadRise &&
  coverage.baselineUnquantifiedSessions === 0 &&
  coverage.baselineMissingEntries === 0

function recommendationFor(flags: readonly RecoverySignalCode[], hasAbnormalNight: boolean): RecoveryRecommendation {
  // Muscles don't count towards the two flags: a short night with a rising load means ease, but a
  // short night with a loaded muscle falls through to `alternate`.
  if (hasAbnormalNight || flags.includes('energy') || flags.filter((flag) => flag !== 'muscles').length >= 2)
    return 'ease'
  // From here the order is the priority; a loaded muscle comes before a short night, and a changed
  // heart signal comes last.
  if (flags.includes('muscles')) return 'alternate'
  if (flags.includes('sleep')) return 'sleep'
  if (flags.includes('training')) return 'hold'
  return flags.includes('heart') ? 'check' : 'warm_up'
}

/**
 * The record type demands an answer for each code, so a new signal cannot be forgotten here.
 */
const codesWhere = (holds: Record<RecoverySignalCode, boolean>) => recoverySignalCodes.filter((code) => holds[code])

/** Which signals call for attention today, and the one recommendation that follows. */
export function recoveryCheck(evidence: RecoveryEvidence): RecoveryCheck {
  const { asOf, timezone, training: status } = evidence
  const today = formatZonedDate(asOf, timezone)
  // The instant must not lie after `asOf`, and its day in the person's time zone must be recent.
  const isFresh = (instant: string) =>
    isKnownAt(asOf, instant) && isFreshDate(formatZonedDate(instant, timezone), today)

  // One metric may yield several signals, one for each source with a usable reading; sources
  // without one drop out.
  const heart = recoveryHeartCodes.flatMap((code) => {
    const history = evidence.heart[code]
    const sources = history ? flattenMetricSeries(history) : []
    return sources.flatMap((series) => heartRecoverySignal(code, series, today, asOf) ?? [])
  })
  const sleep = sleepRecoverySignal(evidence.sleep, today, asOf, timezone)
  // Activities without a session are left out, so they neither rise nor make training available.
  const training = status && isFresh(status.asOf) ? status.statuses.filter(({ activity }) => activity.sessions > 0) : []
  // A missing count of baseline gaps is not zero, so such a ratio isn't trusted as a rise.
  const rising = training.filter(isRising)
  const energy = status?.energy && isFresh(status.energy.on) ? status.energy : null
  // An outdated load is dropped whole, so its muscles and its coverage both disappear from the
  // result.
  const load = evidence.muscles && isFresh(evidence.muscles.asOf) ? evidence.muscles : null
  // Entries with an unknown load are filtered out before the sort, so the zeros in the comparison
  // don't place any of them.
  const muscles = (load?.muscles ?? [])
    .filter(
      ({ remainingLoad, lastTrainedAt }) => remainingLoad !== null && lastTrainedAt && isKnownAt(asOf, lastTrainedAt),
    )
    .sort((a, b) => (b.remainingLoad ?? 0) - (a.remainingLoad ?? 0))
  const highMuscles = muscles.filter((muscle) => muscle.status === MuscleLoadStatus.High)

  // Kept apart from the flags, since the heart flag alone cannot tell one very bad reading from a
  // week's drift, and only the former leads straight to `ease`.
  const hasAbnormalNight = heart.some(({ abnormal }) => abnormal)
  const flags = codesWhere({
    energy: energy?.level === 'low',
    sleep: sleep?.short ?? false,
    heart: hasAbnormalNight || heart.some(({ changed }) => changed),
    training: rising.length > 0,
    muscles: highMuscles.length > 0,
  })
  // Muscles also count as available when none is listed but workouts were recorded: being rested
  // is a finding too.
  const available = codesWhere({
    energy: energy !== null,
    sleep: sleep?.fresh ?? false,
    heart: heart.some(({ fresh }) => fresh),
    training: training.length > 0,
    muscles: muscles.length > 0 || (load?.coverage.recordedWorkouts ?? 0) > 0,
  })
  return {
    asOf,
    estimate: readinessFromEvidence(evidence, sleep),
    today,
    timezone,
    recommendation: recommendationFor(flags, hasAbnormalNight),
    flags,
    available,
    heart,
    sleep,
    training,
    rising,
    energy,
    muscles,
    highMuscles,
    muscleCoverage: load?.coverage ?? null,
  }
}
