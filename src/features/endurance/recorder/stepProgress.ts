/*
 * Works out where a guided workout stands from its steps, the button presses, the clock and the
 * track, keeping no state between calls. `workoutStepProgress` walks the steps from zero, each
 * starting where the one before ended, and `workoutStepResults` turns the spans of that walk into
 * observations to save. Moments are in active milliseconds throughout, while goals are in seconds
 * or metres.
 */
import type { ExpandedEnduranceStep } from '@/contract/endurance/enduranceSteps'
import { enduranceStepOutcome, type GuideObservations, GuideStepOutcome } from '@/contract/endurance/guidedObservations'
import { toDecimetres } from '@/foundation/tracking/trackSeries'
import {
  distanceAtActiveTime,
  elevationGainBetween,
  firstReaching,
  type MeasuredPoint,
} from '@/foundation/training/trackMeasures'

export interface StepSpan {
  readonly step: ExpandedEnduranceStep
  readonly startMilliseconds: number
  /** None while the step runs. */
  readonly endMilliseconds: number | null
  readonly distanceMetres: number
}

export interface GuidedStepProgress {
  readonly steps: readonly StepSpan[]
  /** Of the running step; the last once all have ended. */
  readonly index: number
  /**
   * Counts down to the upper goal; null for an open step and once all steps have ended.
   */
  readonly remaining: { readonly seconds: number } | { readonly metres: number } | null
  /**
   * True once the last step has met its lower goal or was ended by a press, so it can be true
   * while that step still runs.
   */
  readonly complete: boolean
}

/** When the step's upper goal is reached; infinite for an open step, and for a distance that is not yet covered. */
function goalTime(step: ExpandedEnduranceStep, start: number, points: readonly MeasuredPoint[]): number {
  if (step.durationSeconds) return start + step.durationSeconds.upper * 1000
  if (!step.distanceMetres) return Infinity
  // Distance counts from the step's own start: 398 metres begun at 1200 aim for 1598.
  const goal = distanceAtActiveTime(points, start) + step.distanceMetres.upper
  // The time is that of a recorded point, not one in between, and the maximum keeps a step from
  // ending before it starts.
  return Math.max(start, points[firstReaching(points, 'distanceMetres', goal)]?.activeMilliseconds ?? Infinity)
}

/**
 * What remains is measured to the upper goal, but the lower one is enough: of 60 to 90 seconds, 70
 * leave 20 and already suffice.
 */
function standing({ durationSeconds, distanceMetres }: ExpandedEnduranceStep, seconds: number, metres: number) {
  if (durationSeconds) {
    return {
      remaining: { seconds: Math.max(0, durationSeconds.upper - seconds) },
      isEnough: seconds >= durationSeconds.lower,
    }
  }
  if (distanceMetres) {
    return {
      remaining: { metres: Math.max(0, distanceMetres.upper - metres) },
      isEnough: metres >= distanceMetres.lower,
    }
  }
  return { remaining: null, isEnough: false }
}

/** A step ends at its upper goal or at a press of the next-step button; the last one only at a press. */
export function workoutStepProgress(
  steps: readonly ExpandedEnduranceStep[],
  presses: readonly number[],
  now: number,
  points: readonly MeasuredPoint[],
): GuidedStepProgress {
  const spans: StepSpan[] = []
  let start = 0
  let nextPress = 0
  for (const [index, step] of steps.entries()) {
    // Presses from before this step are passed over, or one of them would end it ahead of its
    // start. This relies on the presses being in ascending order.
    while ((presses[nextPress] ?? Infinity) < start) nextPress++
    const press = presses[nextPress] ?? Infinity
    const isLast = index === steps.length - 1
    const end = Math.min(press, isLast ? Infinity : goalTime(step, start, points))
    // A running step is measured up to now, an ended one up to its end.
    const distanceMetres = distanceAtActiveTime(points, Math.min(end, now)) - distanceAtActiveTime(points, start)
    spans.push({ step, startMilliseconds: start, endMilliseconds: end > now ? null : end, distanceMetres })
    if (end > now) {
      const { remaining, isEnough } = standing(step, (now - start) / 1000, distanceMetres)
      // Steps still to come get an empty span at the present moment, which gives them a duration
      // of 0 in the results.
      const unreached = { startMilliseconds: now, endMilliseconds: now, distanceMetres: 0 }
      const later = steps.slice(index + 1).map((coming) => ({ step: coming, ...unreached }))
      return { steps: [...spans, ...later], index, remaining, complete: isLast && isEnough }
    }
    // A press is used up by the step it ends, even if the goal fell on the same moment; otherwise
    // it would also end the next step at once.
    if (end === press) nextPress++
    start = end
  }
  return { steps: spans, index: steps.length - 1, remaining: null, complete: true }
}

export function workoutStepResults(
  progress: GuidedStepProgress,
  entryKeys: readonly string[],
  activeMilliseconds: number,
  recordedAt: string,
  withDistance: boolean,
  effort: number | undefined,
  points: readonly MeasuredPoint[],
): GuideObservations {
  const steps = progress.steps.map(({ step, startMilliseconds, endMilliseconds, distanceMetres }, index) => {
    const end = endMilliseconds ?? activeMilliseconds
    // Between rounded moments, or the steps would add up to another time than the clock's.
    const durationSeconds = Math.round(end / 1000) - Math.round(startMilliseconds / 1000)
    // A step that rounds to 0 seconds counts as not started, even when it was reached.
    const wasDone = durationSeconds > 0 && index <= progress.index
    const gain = wasDone ? elevationGainBetween(points, startMilliseconds, end) : null
    // This outcome is provisional: `enduranceStepOutcome` weighs it against the step's goals, and
    // its answer replaces it below. Distances under one metre are left out.
    const observed = {
      outcome: wasDone ? GuideStepOutcome.Completed : GuideStepOutcome.NotStarted,
      durationSeconds,
      ...(withDistance && distanceMetres >= 1 && { distanceMetres: toDecimetres(distanceMetres) }),
    }
    return {
      stepKey: step.key,
      entryKey: entryKeys[index] ?? '',
      ...observed,
      outcome: enduranceStepOutcome(step, observed),
      ...(wasDone && effort !== undefined && { effort }),
      ...(gain !== null && { elevationGainMetres: gain }),
    }
  })
  return { recordedAt, steps }
}
