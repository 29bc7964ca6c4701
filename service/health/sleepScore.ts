/*
 * Scores one night from its duration, the share of it spent asleep, and how regular the times of
 * recent nights are, less deductions for a short night and a raised pulse. Nights with doubtful
 * data are left out of the recent ones, and if the scored night is doubtful it gets a reason
 * instead of a score. The measures are worked out first and returned either way. The pulse is
 * judged separately, against earlier nights from the same services.
 */
import { SleepBaselineState, type SleepScore, SleepScoreReason } from '@/contract/reads/sleep'
import { SleepIssue } from '@/contract/reads/sleepVocabulary'
import { addDays, windowStart } from '@/foundation/dates/dayKeys'
import { medianDeviation } from '@/foundation/health/recoverySignals'
import { type NightAsleep, nightAsleepMinutes, type SleepTiming, sleepTimingOf } from '@/foundation/health/sleepNight'
import { sleepScoreConstants as model } from '@/foundation/health/sleepScore'
import { clamp, meanOfKnown, median, sleepTimingDistance } from '@/foundation/numbers/statistics'
import { rounded } from '../snapshot/workspaceValue'
import type { SleepNight } from './sleepNights'

const { weights, heartRate: heart } = model

/** The time asleep of a night that can be scored: missing stages are estimated, but no other issue is. */
function usableSleep({ main }: SleepNight): NightAsleep | null {
  // With 450 minutes recorded, a gap of up to 225 is accepted.
  const tooMuchIsMissing = main.gapMinutes > main.recordedMinutes / 2
  const isDoubtful = main.issues.some((issue) => issue !== SleepIssue.IncompleteStages)
  return tooMuchIsMissing || isDoubtful ? null : nightAsleepMinutes([main])
}

/** How many minutes apart the nights begin and end, on average over all pairs of them. */
const timingVariation = (timings: readonly SleepTiming[]) =>
  meanOfKnown(
    timings.flatMap((first, index) => timings.slice(index + 1).map((other) => sleepTimingDistance(first, other))),
  )

/**
 * Limited to 1, since bins of five minutes can come to slightly more than the time recorded.
 */
const heartCoverage = ({ heartRate, main }: SleepNight): number =>
  heartRate ? Math.min(1, (heartRate.coveredFiveMinuteBins * 5) / main.recordedMinutes) : 0

/**
 * The share alone would let a very short night pass, and the minutes alone a long one with large
 * holes.
 */
const isWellCovered = (night: SleepNight) =>
  heartCoverage(night) >= heart.minimumCoverage && (night.heartRate?.sampledMinutes ?? 0) >= heart.minimumMinutes

/** Devices measure the pulse each in their own way. */
const deviceOf = ({ main }: SleepNight) => [...new Set(main.sessions.map(({ service }) => service))].sort().join()

function heartAssessment(night: SleepNight, nights: readonly SleepNight[]): SleepScore['heartRate'] {
  const observed = night.heartRate
  if (!observed) return null
  const from = addDays(night.date, -heart.baselineDays)
  const device = deviceOf(night)
  // The night itself stays out, or a raised pulse would lift its own baseline. A night recorded by
  // two services is compared only with nights of the same two.
  const usual = nights.flatMap((other) =>
    other.date >= from && other.date < night.date && deviceOf(other) === device && isWellCovered(other)
      ? (other.heartRate?.averageBpm ?? [])
      : [],
  )
  const isUsable = isWellCovered(night)
  const baseline = usual.length >= heart.minimumNights ? median(usual) : null
  const penaltyAgainst = (normal: number) => {
    // The more the earlier nights vary, the more is tolerated, but never less than the noise
    // floor. If they are all at 55 the deviation is 0 and the floor alone counts.
    const tolerance = Math.max(heart.noiseFloorBpm, heart.madMultiplier * medianDeviation(usual))
    // The lower limit of 0 means that a pulse below the usual earns nothing.
    return rounded(clamp(observed.averageBpm - normal - tolerance, 0, heart.maximumPenalty))
  }
  // A poorly covered night still shows the baseline, but has no penalty; null there means not
  // judged, while 0 means judged and normal.
  return {
    observed,
    coveragePercent: Math.round(heartCoverage(night) * 100),
    baselineBpm: baseline && rounded(baseline),
    baselineNights: usual.length,
    penalty: isUsable && baseline !== null ? penaltyAgainst(baseline) : null,
    status: !isUsable
      ? SleepBaselineState.Sparse
      : baseline === null
        ? SleepBaselineState.BuildingBaseline
        : SleepBaselineState.Used,
  }
}

/** One night against the week that it ends; `nights` reach back three weeks before it. */
export function sleepScore(
  night: SleepNight,
  nights: readonly SleepNight[],
  { timezone, isMinor }: { timezone: string; isMinor: boolean },
): SleepScore {
  const { date, main } = night
  const from = windowStart(date, model.windowDays)
  // Includes the night itself if it is usable, so it counts towards the minimum number of nights.
  // Day keys compare correctly as text.
  const recent = nights.filter((other) => other.date >= from && other.date <= date && usableSleep(other))
  const asleep = usableSleep(night)
  // Null only if the night is unusable; a night with 0 minutes asleep has a continuity of 0 and is
  // still scored.
  const continuity = asleep && Math.min(100, (100 * asleep.minutes) / main.recordedMinutes)
  const heartRate = heartAssessment(night, nights)
  const variation = timingVariation(recent.map((other) => sleepTimingOf(other.main, timezone)))
  const average = meanOfKnown(recent.flatMap((other) => usableSleep(other)?.minutes ?? []))
  const measures = {
    date,
    recordId: main.recordId,
    endedAt: main.endedAt,
    recordedNights: recent.length,
    asleepMinutes: asleep?.minutes ?? null,
    continuityPercent: continuity && rounded(continuity),
    timingVariationMinutes: variation && rounded(variation),
    recentAverageMinutes: average && rounded(average),
    heartRate,
  }
  const unscored = (reason: SleepScoreReason) => ({ ...measures, score: null, reason, components: null })
  // The order decides which reason is given when several apply: age comes before the state of the
  // data, and that before the number of nights.
  if (isMinor) return unscored(SleepScoreReason.UnsupportedAge)
  if (!asleep || continuity === null) return unscored(SleepScoreReason.IncompleteStages)
  if (recent.length < model.minimumNights) return unscored(SleepScoreReason.InsufficientHistory)

  const duration = Math.min(100, (100 * asleep.minutes) / model.fullDurationMinutes)
  // Falls evenly from 100 for identical times to 0 at the limit; half the limit gives 50.
  const regularity = 100 * Math.max(0, 1 - (variation ?? 0) / model.zeroRegularityAtMinutes)
  // Kept apart from the duration because the deduction for a short night is a share of this sum:
  // it can use up these points, but not those for duration.
  const quality = weights.continuity * continuity + weights.regularity * regularity
  // How well one slept and when counts only as far as one slept at all.
  const shortNight = quality * Math.max(0, 1 - asleep.minutes / model.referenceMinutes)
  const points = weights.duration * duration + quality - shortNight - (heartRate?.penalty ?? 0)
  // The score comes from unrounded components, so working it out again from the rounded ones below
  // can differ slightly.
  return {
    ...measures,
    score: Math.round(clamp(points, 0, 100)),
    ...(asleep.estimated && { estimated: true }),
    reason: SleepScoreReason.Scored,
    components: {
      duration: rounded(duration),
      continuity: rounded(continuity),
      regularity: rounded(regularity),
      shortNight: rounded(shortNight),
    },
  }
}
