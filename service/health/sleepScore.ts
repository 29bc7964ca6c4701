import { SleepBaselineState, type SleepScore, SleepScoreReason } from '@/contract/reads/sleep'
import { addDays } from '@/foundation/dates/dayKeys'
import { meanOfKnown, medianOfKnown, sum } from '@/foundation/numbers/statistics'
import { rounded } from '../snapshot/workspaceValue'
import type { SleepNight } from './sleepNights'
import { asleepMinutes, type SleepRecording } from './sleepRecording'

const referenceMinutes = 420
const fullDurationMinutes = 540
const windowDays = 7
const fewestNights = 4
const zeroRegularityAtMinutes = 120
const weights = { duration: 0.45, continuity: 0.45, regularity: 0.1 }
const heart = {
  baselineDays: 21,
  fewestNights: 7,
  fewestMinutes: 120,
  coverage: 0.8,
  noiseFloorBpm: 5,
  deviations: 3,
  highestPenalty: 10,
}
const minutesInDay = 1440

const recordedMinutes = ({ stages }: SleepRecording) => sum(stages.map(([, minutes]) => minutes))

/** By the clock of the place where the person slept. */
const minuteOfDay = (instant: string, offsetSeconds: number | null) =>
  Math.floor((Date.parse(instant) / 1000 + (offsetSeconds ?? 0)) / 60) % minutesInDay

function clockDistance(first: number, second: number): number {
  const distance = Math.abs(first - second)
  return Math.min(distance, minutesInDay - distance)
}

/** How many minutes apart the nights begin and end, on average over all pairs of them. */
function timingVariation(nights: readonly SleepNight[]): number | null {
  const times = nights.map(({ main: { recording } }) => [
    minuteOfDay(recording.startedAt, recording.startZoneOffsetSeconds),
    minuteOfDay(recording.endedAt, recording.endZoneOffsetSeconds),
  ])
  const distances = times.flatMap((first, index) =>
    times
      .slice(index + 1)
      .flatMap((second) => first.map((minute, side) => clockDistance(minute, second[side] ?? minute))),
  )
  return meanOfKnown(distances)
}

const heartCoverage = (recording: SleepRecording): number =>
  recording.heartRate ? Math.min(1, (recording.heartRate.coveredFiveMinuteBins * 5) / recordedMinutes(recording)) : 0

const isWellCovered = ({ main: { recording } }: SleepNight) =>
  heartCoverage(recording) >= heart.coverage && (recording.heartRate?.sampledMinutes ?? 0) >= heart.fewestMinutes

function heartAssessment(night: SleepNight, earlier: readonly SleepNight[]): SleepScore['heartRate'] {
  const observed = night.main.recording.heartRate
  if (!observed) return null
  const from = addDays(night.date, -heart.baselineDays)
  const usual = earlier.flatMap((other) =>
    other.date >= from && isWellCovered(other) ? (other.main.recording.heartRate?.averageBpm ?? []) : [],
  )
  const isUsable = isWellCovered(night)
  const baseline = usual.length >= heart.fewestNights ? medianOfKnown(usual) : null
  const penaltyAgainst = (normal: number) => {
    const deviation = medianOfKnown(usual.map((value) => Math.abs(value - normal))) ?? 0
    const excess = observed.averageBpm - normal - Math.max(heart.noiseFloorBpm, heart.deviations * deviation)
    return rounded(Math.min(heart.highestPenalty, Math.max(0, excess)))
  }
  return {
    observed,
    coveragePercent: Math.round(heartCoverage(night.main.recording) * 100),
    baselineBpm: baseline && rounded(baseline),
    baselineNights: Math.min(heart.baselineDays, usual.length),
    penalty: isUsable && baseline !== null ? penaltyAgainst(baseline) : null,
    status: !isUsable
      ? SleepBaselineState.Sparse
      : baseline === null
        ? SleepBaselineState.BuildingBaseline
        : SleepBaselineState.Used,
  }
}

/** One night against the week that it ends; `nights` are oldest first and reach back three weeks. */
export function sleepScore(night: SleepNight, nights: readonly SleepNight[], isMinor: boolean): SleepScore {
  const { date, main } = night
  const windowStart = addDays(date, 1 - windowDays)
  const recent = nights.filter((other) => other.date >= windowStart && other.date <= date)
  const asleep = asleepMinutes(main.recording)
  const continuity = (100 * asleep) / recordedMinutes(main.recording)
  const heartRate = heartAssessment(
    night,
    nights.filter((other) => other.date < date),
  )
  const variation = timingVariation(recent)
  const measures = {
    date,
    recordId: main.id,
    endedAt: main.recording.endedAt,
    recordedNights: recent.length,
    asleepMinutes: asleep,
    continuityPercent: rounded(continuity),
    timingVariationMinutes: variation && rounded(variation),
    recentAverageMinutes: rounded(meanOfKnown(recent.map((other) => asleepMinutes(other.main.recording))) ?? asleep),
    heartRate,
  }
  if (isMinor) return { ...measures, score: null, reason: SleepScoreReason.UnsupportedAge, components: null }
  if (recent.length < fewestNights) {
    return { ...measures, score: null, reason: SleepScoreReason.InsufficientHistory, components: null }
  }
  const duration = Math.min(100, (100 * asleep) / fullDurationMinutes)
  const regularity = 100 * Math.max(0, 1 - (variation ?? 0) / zeroRegularityAtMinutes)
  // How well one slept and when counts only as far as one slept at all.
  const missingShare = Math.max(0, 1 - asleep / referenceMinutes)
  const shortNight = missingShare * (weights.continuity * continuity + weights.regularity * regularity)
  const points =
    weights.duration * duration + weights.continuity * continuity + weights.regularity * regularity - shortNight
  return {
    ...measures,
    score: Math.round(Math.min(100, Math.max(0, points - (heartRate?.penalty ?? 0)))),
    reason: SleepScoreReason.Scored,
    components: {
      duration: rounded(duration),
      continuity: rounded(continuity),
      regularity: rounded(regularity),
      shortNight: rounded(shortNight),
    },
  }
}
