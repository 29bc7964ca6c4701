/*
 * Scores a morning from 0 to 100 by adding weighted points for sleep, bedtime, heart signals, an
 * energy rating and training load to a fixed reference. `estimateDailyReadiness` copies its input,
 * derives today from `asOf` and the time zone, and hands both to the factor functions. Each factor
 * carries a contributor, or null with a reason. The factors that count decide the profile, and
 * without a profile there is neither a score nor a comparison key. Sleep and energy can move the
 * score both ways; timing, heart and activity can only lower it.
 */
import {
  ReadinessComponent as Component,
  ReadinessComponentState as State,
  ReadinessProfile,
  ReadinessState,
} from '@/contract/reads/readiness'
import type { TrainingEnergy, TrainingStatus, TrainingStatusEntry } from '@/contract/reads/trainingStatus'
import { addDays, formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import { parseInstant } from '@/foundation/dates/instants'
import { clamp, median, sleepTimingDistance, sum } from '@/foundation/numbers/statistics'
import type { HeartBaseline } from './heartBaseline'
import { readinessModel as model } from './readinessModel'
import { isKnownAt, robustSpread } from './recoverySignals'
import type { NightAsleep } from './sleepNight'
import type { SleepNightEntry, SleepNightSignal } from './sleepSignal'

export interface ReadinessInput {
  readonly model: string
  readonly asOf: string
  readonly timezone: string
  readonly historicalUse: 'captured_snapshot_only'
  /** When the service read each source. */
  readonly sourceAsOf: { readonly sleep: string | null; readonly training: string | null }
  /**
   * When true, sleep, timing and both heart signals are unsupported. Without sleep there is no
   * profile, so the score is null too.
   */
  readonly knownMinor: boolean
  readonly sleep: (SleepNightEntry & Pick<SleepNightSignal, 'history' | 'usualMinutes' | 'baselineDays'>) | null
  readonly sleepDuration: NightAsleep | null
  readonly hrv: HeartBaseline
  readonly pulse: HeartBaseline
  readonly energy: TrainingEnergy | null
  readonly training: TrainingStatus
}

export interface ReadinessFactor {
  readonly code: Component
  readonly weight: number
  /** From -1 to 1; null where the signal says nothing, and `reason` tells why. */
  readonly contributor: number | null
  readonly points: number | null
  readonly reason: State
}

export interface ReadinessEstimate {
  readonly model: string
  readonly asOf: string
  readonly date: string
  readonly timezone: string
  /**
   * Null without a profile; 0 is a real score, so test for null and not for falsiness.
   */
  readonly score: number | null
  readonly band: ReadinessState
  readonly profile: ReadinessProfile | null
  readonly reference: number
  readonly factors: readonly ReadinessFactor[]
  /** Estimates with the same key rest on directly comparable inputs. Saved days carry it: its form must not change. */
  readonly comparisonKey: string | null
  readonly sleepReferenceMinutes: number
  readonly sleepDuration: NightAsleep | null
  readonly regularityMinutes: number | null
  readonly latestShiftMinutes: number | null
  /**
   * The copy that the estimate was computed from, which can be passed in again to repeat it.
   */
  readonly snapshot: ReadinessInput
}

/**
 * In minutes: a usual night above nine hours does not raise the reference any further.
 */
const longestSleepReference = 540
const timingDays = 7
/** A rise in load costs nothing up to the first ratio, and its full weight from the second. */
const harmlessLoad = 1.25
const fullLoad = 2

/**
 * A null contributor gives null points and leaves the factor out of the profile, while 0 counts as
 * a signal with no effect.
 */
const factor = (code: Component, reason: State, contributor: number | null = null): ReadinessFactor => {
  const weight = model.weights[code]
  return { code, weight, contributor, points: contributor === null ? null : weight * contributor, reason }
}

/** Subtracted, since a negated zero would be -0. */
const deduction = (share: number) => 0 - clamp(share, 0, 1)

/**
 * The first obstacle found is the reason given, so the order matters: a night of another day is
 * stale even if its duration is unknown as well. `timingFactor` goes by this state too.
 */
function sleepState({ knownMinor, sleep, sleepDuration, sourceAsOf, asOf }: ReadinessInput, today: string): State {
  if (knownMinor) return State.Unsupported
  if (!sleep) return State.Missing
  if (!isKnownAt(asOf, sourceAsOf.sleep) || sleep.date !== today) return State.Stale
  if (!sleepDuration) return State.Partial
  return sleepDuration.estimated ? State.Estimated : State.Available
}

function sleepReference({ sleep }: ReadinessInput): number {
  const usual = sleep && sleep.baselineDays >= model.minimumSleepBaselineDays ? sleep.usualMinutes : null
  // With too few nights for a baseline, the 0 is lifted to the model's reference. A usual night
  // can therefore only raise the target, and short habits do not lower it.
  return clamp(usual ?? 0, model.sleepReferenceMinutes, longestSleepReference)
}

function sleepFactor({ sleepDuration }: ReadinessInput, state: State, reference: number): ReadinessFactor {
  // An estimated duration still counts for sleep, unlike for timing, which asks for an available
  // one.
  if (!sleepDuration || (state !== State.Available && state !== State.Estimated)) return factor(Component.Sleep, state)
  return factor(Component.Sleep, state, clamp((sleepDuration.minutes - reference) / model.sleepScaleMinutes))
}

type Timing = Pick<ReadinessEstimate, 'regularityMinutes' | 'latestShiftMinutes'>

/**
 * Regularity is the median distance between all pairs of nights in the window; the latest shift is
 * the median distance of today's night from the earlier ones. Both are null until enough nights
 * are comparable.
 */
function timingOf({ sleep }: ReadinessInput, today: string): Timing {
  const from = windowStart(today, timingDays)
  const week = (sleep?.history ?? []).flatMap(({ date, partial, basis, source, timing }) => {
    // Times of another basis or source could differ by the way they were measured, so they are
    // left out.
    const isComparable = !partial && basis === sleep?.basis && source === sleep.source
    return timing && isComparable && date >= from && date <= today ? { date, ...timing } : []
  })
  if (week.length < model.minimumTimingDays) return { regularityMinutes: null, latestShiftMinutes: null }
  // Pairs each night only with those after it, so no pair counts twice: four nights give six
  // distances.
  const pairs = week.flatMap((night, index) => week.slice(index + 1).map((other) => sleepTimingDistance(night, other)))
  const latest = sleep?.timing
  // Today's distance from itself is 0 and would pull the median down.
  const earlier = week.filter(({ date }) => date !== today)
  return {
    regularityMinutes: median(pairs),
    latestShiftMinutes: latest ? median(earlier.map((night) => sleepTimingDistance(latest, night))) : null,
  }
}

function timingFactor(state: State, { regularityMinutes, latestShiftMinutes }: Timing): ReadinessFactor {
  if (state !== State.Available) return factor(Component.Timing, state)
  if (regularityMinutes === null || latestShiftMinutes === null) return factor(Component.Timing, State.Baseline)
  // The worse of the two counts. After 22:00 three times, a bedtime of 23:30 has a shift of 90
  // minutes but a regularity of only 45, the median of three 90s and three 0s. Below the tolerance
  // the excess is negative, and `deduction` turns it into 0.
  const excess = Math.max(latestShiftMinutes, regularityMinutes) - model.timingToleranceMinutes
  return factor(Component.Timing, state, deduction(excess / model.timingScaleMinutes))
}

function heartFactor(code: 'hrv' | 'pulse', input: ReadinessInput): ReadinessFactor {
  if (input.knownMinor) return factor(code, State.Unsupported)
  const { reason, usual, mad, todayDeviation } = input[code]
  if (reason !== State.Available || usual === null || todayDeviation === null) return factor(code, reason)
  const isHrv = code === Component.Hrv
  // A person whose values vary widely gets a wider tolerance, while the noise floor keeps very
  // steady readings from making a tiny change count. The floor is relative to the usual value for
  // hrv and a fixed amount for the pulse.
  const tolerance = Math.max(robustSpread(mad ?? 0), isHrv ? model.hrvRelativeNoise * usual : model.pulseNoiseBpm)
  // A low hrv and a high pulse are the unfavourable directions; the sign is turned so that
  // positive is adverse for both.
  const adverse = isHrv ? -todayDeviation : todayDeviation
  // Nothing is lost up to the tolerance, and the full weight is lost at three times it. With a
  // tolerance of 3, a pulse 9 above usual gives (9 − 3) / 6 = 1, and one 6 above gives 0.5.
  return factor(code, reason, deduction((adverse - tolerance) / (2 * tolerance)))
}

function energyFactor({ energy, asOf, sourceAsOf, timezone }: ReadinessInput, today: string): ReadinessFactor {
  if (!energy) return factor(Component.Energy, State.Missing)
  const { value, scaleMin, scaleMax, higherIsBetter, on, availableAt } = energy
  // Rules out an empty or reversed scale, which would break the division below. A NaN has become
  // null in the copied input, and `Number.isFinite` refuses that as well.
  const isValid =
    [value, scaleMin, scaleMax].every(Number.isFinite) && scaleMax > scaleMin && value >= scaleMin && value <= scaleMax
  if (!isValid) return factor(Component.Energy, State.Unsupported)
  const hours = (parseInstant(asOf).getTime() - parseInstant(on).getTime()) / 3_600_000
  // Both limits apply: a rating from late last evening may be only hours old and still belongs to
  // another day. A negative age means that it was given after `asOf`.
  const isOfToday = hours >= 0 && hours <= model.energyFreshHours && formatZonedDate(on, timezone) === today
  if (!isOfToday || !isKnownAt(asOf, availableAt, sourceAsOf.training)) return factor(Component.Energy, State.Stale)
  const share = (value - scaleMin) / (scaleMax - scaleMin)
  // Maps the scale to −1 up to 1, so its middle is neutral: on a scale from 1 to 5, a 3 gives 0, a
  // 5 gives 1 and a 2 gives −0.5.
  return factor(Component.Energy, State.Available, 2 * (higherIsBetter ? share : 1 - share) - 1)
}

const isTrainingFresh = ({ training, asOf, timezone }: ReadinessInput, today: string) =>
  training !== null &&
  isKnownAt(asOf, training.asOf, training.evidenceAvailableAt) &&
  formatZonedDate(training.asOf, timezone) === today

/** The kinds of training whose last completed week can be set against an earlier one. */
function comparableLoads(input: ReadinessInput, today: string): TrainingStatusEntry[] {
  if (!input.training || !isTrainingFresh(input, today)) return []
  // The load must run through yesterday, so that a window which ended earlier is not taken for the
  // current one.
  const yesterday = addDays(today, -1)
  return input.training.statuses.filter(
    ({ throughOn, coverage, ratio }) =>
      throughOn === yesterday && coverage.sessions > 0 && coverage.baselineWeeks >= 1 && Number.isFinite(ratio),
  )
}

/**
 * The order of these flags is part of the saved comparison key, so they must not be moved or added
 * to lightly.
 */
const doubtsOf = ({ coverage }: TrainingStatusEntry) => [
  coverage.estimatedSessions > 0 || coverage.baselineEstimatedSessions > 0,
  coverage.missingEntries > 0,
  coverage.baselineWeeks < model.minimumTrainingWeeks,
]

/**
 * Sessions without a quantified load also make the result an estimate, but they do not enter the
 * comparison key.
 */
const isEstimatedLoad = (status: TrainingStatusEntry) =>
  doubtsOf(status).includes(true) ||
  status.coverage.quantifiedSessions < status.coverage.sessions ||
  status.coverage.baselineQuantifiedSessions < status.coverage.baselineSessions

function activityState(input: ReadinessInput, loads: readonly TrainingStatusEntry[], today: string): State {
  if (!input.training?.statuses.some(({ activity }) => activity.sessions > 0)) return State.Missing
  if (!isTrainingFresh(input, today)) return State.Stale
  // There was training and the status is fresh, but no kind has a ratio that can be used.
  if (loads.length === 0) return State.Partial
  return loads.some(isEstimatedLoad) ? State.Estimated : State.Available
}

function activityFactor(input: ReadinessInput, loads: readonly TrainingStatusEntry[], today: string): ReadinessFactor {
  // Each rise is scaled by how much history backs it. A ratio of 1.625 gives 0.375 / 0.75 = 0.5,
  // and it counts in full only once the model's minimum of earlier weeks is reached.
  const rises = loads.map(
    ({ ratio, coverage }) =>
      clamp(((ratio ?? 0) - harmlessLoad) / (fullLoad - harmlessLoad), 0, 1) *
      Math.min(1, coverage.baselineWeeks / model.minimumTrainingWeeks),
  )
  // The steepest rise alone counts, so several kinds of training do not add up. Without comparable
  // loads the result must be null: a 0 would count activity as a signal.
  const contributor = rises.length > 0 ? deduction(Math.max(...rises)) : null
  return factor(Component.Activity, activityState(input, loads, today), contributor)
}

/**
 * Sleep is required, together with a heart signal or an energy rating. Timing never affects the
 * profile, and activity only tells the full one from the one without it; the points of both are
 * added to the score all the same.
 */
function profileOf(counted: readonly Component[]): ReadinessProfile | null {
  const hasHeart = counted.includes(Component.Hrv) || counted.includes(Component.Pulse)
  if (!counted.includes(Component.Sleep)) return null
  if (!counted.includes(Component.Energy)) return hasHeart ? ReadinessProfile.SleepHeart : null
  if (!hasHeart) return ReadinessProfile.SleepCheckIn
  return counted.includes(Component.Activity) ? ReadinessProfile.Full : ReadinessProfile.SleepHeartCheckIn
}

function bandOf(score: number | null): ReadinessState {
  if (score === null) return ReadinessState.Unavailable
  // Each limit belongs to the higher band: 40 is mixed and 70 is favorable.
  if (score < 40) return ReadinessState.Limited
  return score < 70 ? ReadinessState.Mixed : ReadinessState.Favorable
}

function comparisonKeyOf(
  { sleep, sleepDuration, hrv, pulse, energy }: ReadinessInput,
  profile: ReadinessProfile,
  counted: readonly Component[],
  loads: readonly TrainingStatusEntry[],
): string {
  // Position gives each entry its meaning, and heart or energy details appear only where that
  // factor counts. The loads are sorted, so the order in which the training kinds arrive does not
  // change the key.
  return JSON.stringify([
    model.model,
    profile,
    counted,
    sleep?.basis,
    sleep?.source,
    sleepDuration?.estimated ?? false,
    counted.includes(Component.Hrv) ? hrv.comparisonKey : null,
    counted.includes(Component.Pulse) ? pulse.comparisonKey : null,
    energy && counted.includes(Component.Energy) ? [energy.scaleMin, energy.scaleMax, energy.higherIsBetter] : null,
    loads.map((status) => [status.kind, ...doubtsOf(status)]).sort(),
  ])
}

/** How favourable today's signals are, from 0 to 100. The service saves its days by this same function. */
export function estimateDailyReadiness(given: ReadinessInput): ReadinessEstimate {
  if (given.model !== model.model) throw new Error('Unsupported daily readiness model')
  // Detaches the snapshot from the caller's object and gives the values the form they have after
  // being stored as JSON, so a saved snapshot leads to the same result.
  const input: ReadinessInput = JSON.parse(JSON.stringify(given))
  const { asOf, timezone, sleepDuration } = input
  const today = formatZonedDate(asOf, timezone)
  const state = sleepState(input, today)
  const sleepReferenceMinutes = sleepReference(input)
  const timing = timingOf(input, today)
  const loads = comparableLoads(input, today)
  const factors = [
    sleepFactor(input, state, sleepReferenceMinutes),
    timingFactor(state, timing),
    heartFactor(Component.Hrv, input),
    heartFactor(Component.Pulse, input),
    energyFactor(input, today),
    activityFactor(input, loads, today),
  ]
  const counted = factors.flatMap(({ code, contributor }) => (contributor === null ? [] : code))
  const profile = profileOf(counted)
  // Rounding comes before `bandOf`, so 39.5 becomes 40 and is mixed. A factor without points adds
  // 0 here.
  const score = profile && Math.round(clamp(model.reference + sum(factors.map(({ points }) => points ?? 0)), 0, 100))
  return {
    model: model.model,
    asOf,
    date: today,
    timezone,
    score,
    band: bandOf(score),
    profile,
    reference: model.reference,
    factors,
    comparisonKey: profile && comparisonKeyOf(input, profile, counted, loads),
    sleepReferenceMinutes,
    sleepDuration,
    ...timing,
    snapshot: input,
  }
}
