/*
 * Compares the sets of a workout with the climbs its prescription planned. A set is first matched
 * to its entry by index, then judged done or open, and from the open ones the next climb and the
 * current round are worked out. Planned attempts and made ones are kept apart throughout, because
 * an unfinished set may still hold the plan's numbers. Nothing is stored, so progress follows from
 * the sets handed in.
 */
import { ClimbingOrder, type Prescription, type PrescriptionEntry } from '@/contract/exercises/prescription'
import { isSetFilled } from '@/contract/workouts/setEntry'
import type { WorkoutSet } from '@/contract/workouts/workoutSession'
import { sum } from '@/foundation/numbers/statistics'
import { climbingAttempts, climbingFieldValue, isClimbingSend, visibleClimbingValues } from './climbingEntry'

export type Planned = { readonly prescription?: Prescription } | null | undefined

/** The planned entry that a set answers. */
export interface ClimbTarget {
  readonly index: number
  /**
   * Null where the plan leaves the number open.
   */
  readonly attempts: number | null
}

export interface ClimbPlanProgress {
  readonly total: number
  readonly done: number
  /**
   * Null, like the index, once no open climb is left among the sets.
   */
  readonly nextKey: string | null
  readonly nextIndex: number | null
  /** Only for a plan that is climbed in rounds. */
  readonly round?: {
    readonly current: number
    readonly total: number
    readonly attempts: number
    readonly targetAttempts: number
  }
}

export const isRoundsOrder = (planned: Planned): boolean =>
  planned?.prescription?.climbing?.order === ClimbingOrder.Rounds

/** An open set still holds the planned attempts, not made ones. */
export const climbAttempts = (set: WorkoutSet): number => climbingAttempts(visibleClimbingValues(set, true)) ?? 0

/**
 * Numbers that are missing, negative or not finite count as open. Zero is kept as a real target.
 */
function plannedAttempts({ values }: PrescriptionEntry): number | null {
  const attempts = climbingAttempts(values)
  return attempts !== undefined && Number.isFinite(attempts) && attempts >= 0 ? attempts : null
}

/**
 * Null for a set that was added freely or whose index lies outside the plan.
 */
export function climbTarget({ prescriptionIndex: index }: WorkoutSet, planned: Planned): ClimbTarget | null {
  if (index === undefined) return null
  const entry = planned?.prescription?.entries?.[index]
  return entry ? { index, attempts: plannedAttempts(entry) } : null
}

export function isClimbDone(set: WorkoutSet, planned: Planned): boolean {
  const target = climbTarget(set, planned)
  if (!target) return false
  // Moving on ends a climb even with attempts left, so this comes before any counting.
  if (set.finishedAt) return true
  if (!set.completedAt || !isSetFilled(set)) return false
  const attempts = climbingAttempts(set.values)
  // With 3 planned, 2 recorded attempts leave the climb open and 3 close it.
  if (target.attempts !== null) return attempts !== undefined && attempts >= target.attempts
  // With an open number, one attempt, a send or an outcome of attempted is enough.
  return (
    (attempts ?? 0) > 0 ||
    isClimbingSend(set.values) ||
    climbingFieldValue(set.values, 'ascent_outcome') === 'attempted'
  )
}

/**
 * Sets outside the plan only need to be completed. The check for length matters because every
 * holds for an empty list.
 */
export const allClimbsDone = (sets: readonly WorkoutSet[], planned: Planned): boolean =>
  sets.length > 0 && sets.every((set) => (climbTarget(set, planned) ? isClimbDone(set, planned) : set.completedAt))

export function climbPlanProgress(sets: readonly WorkoutSet[], planned: Planned): ClimbPlanProgress {
  const entries = planned?.prescription?.entries ?? []
  const climbs = sets
    .flatMap((set) => {
      const target = climbTarget(set, planned)
      return target ? [{ set, index: target.index, attempts: climbAttempts(set) }] : []
    })
    .sort((a, b) => a.index - b.index)
  const open = climbs.filter(({ set }) => !isClimbDone(set, planned))
  const inRounds = isRoundsOrder(planned)
  // Climbs are already in plan order and the sort is stable, so equal attempts keep that order.
  // Going climb by climb, the first open one stays next until it is done.
  const [next] = inRounds ? open.toSorted((a, b) => a.attempts - b.attempts) : open
  const progress = {
    total: entries.length,
    done: climbs.length - open.length,
    nextKey: next?.set.key ?? null,
    nextIndex: next?.index ?? null,
  }
  if (!inRounds) return progress

  // An open number counts as one attempt, so the round total and the target remain numbers.
  const targets = entries.map((entry) => plannedAttempts(entry) ?? 1)
  // The longest climb sets the number of rounds: targets of 2 and 4 make 4. The 1 covers a plan
  // without entries.
  const total = Math.max(1, ...targets)
  const attempts = sum(climbs.map((climb) => climb.attempts))
  // The next climb has the fewest attempts of the open ones, so one more than these is the current
  // round. With none open, it stays at the last.
  return {
    ...progress,
    round: { current: next ? next.attempts + 1 : total, total, attempts, targetAttempts: sum(targets) },
  }
}
