/*
 * Keeps the list of exercises in a workout and decides where to go next. Adding, swapping and
 * moving change the session in place, while the other functions only read it. An exercise is tied
 * to its plan by its key, so supersets and planned climbing are looked up through that key.
 * `exerciseSettled` is the rule for being finished; the functions for the next exercise and the
 * superset round take such a rule as an argument.
 */
import { mostExercises } from '@/contract/records/limits'
import { activityElapsedSeconds } from '@/contract/workouts/workoutClocks'
import { completedSets, definitionOf, hasGuidedCompletion, originOf } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise, WorkoutSession, WorkoutSet } from '@/contract/workouts/workoutSession'
import { allClimbsDone } from '@/features/climbing/sessions/climbPlan'

export interface ExerciseChoice {
  readonly exerciseCode: string
  readonly variantCode?: string | null | undefined
}

export type ExerciseStage = 'current' | 'done' | 'skipped' | 'upcoming'
type IsSettled = (exercise: WorkoutExercise) => boolean

export const newWorkoutSet = (): WorkoutSet => ({ key: crypto.randomUUID(), values: [], completedAt: null })

/**
 * Starts with one empty set. A null or empty variant becomes undefined.
 */
export const newWorkoutExercise = ({ exerciseCode, variantCode }: ExerciseChoice): WorkoutExercise => ({
  key: crypto.randomUUID(),
  exerciseCode,
  variant: variantCode || undefined,
  values: [],
  sets: [newWorkoutSet()],
  skipped: false,
})

/** Appends as many as there is room for, and answers their keys. */
export function addWorkoutExercises(session: WorkoutSession, choices: readonly ExerciseChoice[]): string[] {
  // Choices beyond the remaining room are dropped without an error: with 2 of 100 places taken,
  // 120 choices add 98.
  const added = choices.slice(0, mostExercises - session.exercises.length).map(newWorkoutExercise)
  session.exercises.push(...added)
  return added.map(({ key }) => key)
}

export function swapWorkoutExercise(session: WorkoutSession, exerciseKey: string, choice: ExerciseChoice): boolean {
  const exercise = session.exercises.find(({ key }) => key === exerciseKey)
  // The same object and key stay in place, so position and link to the plan survive while sets,
  // values and the skipped mark start anew. The old key comes last to win over the fresh one.
  if (exercise) Object.assign(exercise, newWorkoutExercise(choice), { key: exerciseKey })
  return exercise !== undefined
}

/** The new position; null when there is none in that direction. */
export function moveWorkoutExercise({ exercises }: WorkoutSession, exerciseKey: string, delta: number): number | null {
  const from = exercises.findIndex(({ key }) => key === exerciseKey)
  const to = from + delta
  // An unknown key gives a `from` of -1 and is refused here too.
  if (from < 0 || to < 0 || to >= exercises.length) return null
  // The inner splice runs first, so `to` counts in the shortened list and is the final position.
  exercises.splice(to, 0, ...exercises.splice(from, 1))
  return to
}

export const completedSetCount = (exercise: WorkoutExercise): number => completedSets(exercise).length

/**
 * Any one sign is enough: time on its clock, a completed set or a guided completion.
 */
export const exerciseStarted = (session: WorkoutSession, exercise: WorkoutExercise, now: number): boolean =>
  activityElapsedSeconds(exercise, now) > 0 || completedSetCount(exercise) > 0 || hasGuidedCompletion(session, exercise)

export const unstartedExercises = (session: WorkoutSession, now: number): WorkoutExercise[] =>
  session.exercises.filter((exercise) => !exercise.skipped && !exerciseStarted(session, exercise, now))

/**
 * Skipped exercises are not counted, even when they were started.
 */
export const startedExerciseCount = (session: WorkoutSession, now: number): number =>
  session.exercises.filter((exercise) => !exercise.skipped && exerciseStarted(session, exercise, now)).length

/**
 * The sets of skipped exercises no longer count as open.
 */
export const openSetCount = ({ exercises }: WorkoutSession): number =>
  exercises.flatMap(({ sets, skipped }) => (skipped ? [] : sets)).filter(({ completedAt }) => completedAt === null)
    .length

export const isClimbingSchema = (schemaCode: string | undefined): boolean =>
  schemaCode === 'route_climbing_session' || schemaCode === 'bouldering_session'

/** Climbing by a plan: its clock runs by itself between the rests. */
export const isPlannedClimbing = (session: WorkoutSession, exercise: WorkoutExercise): boolean =>
  isClimbingSchema(definitionOf(session, exercise)?.schemaCode) &&
  !!originOf(session, exercise)?.prescription.entries?.length

/** Nothing is left to do in it. */
export function exerciseSettled(session: WorkoutSession, exercise: WorkoutExercise): boolean {
  // Skipping or a guided completion settles an exercise, however many sets are still open.
  if (exercise.skipped || hasGuidedCompletion(session, exercise)) return true
  // Planned climbing is measured against its plan, so completing the sets present is not the test
  // here.
  if (isPlannedClimbing(session, exercise)) return allClimbsDone(exercise.sets, originOf(session, exercise))
  // An exercise without sets is not settled; otherwise zero of zero would count as done.
  return exercise.sets.length > 0 && completedSetCount(exercise) === exercise.sets.length
}

export function exerciseStage(
  session: WorkoutSession,
  exercise: WorkoutExercise,
  isCurrent: boolean,
): ExerciseStage | undefined {
  // A lone exercise has no stage to tell it apart from others.
  if (session.exercises.length < 2) return undefined
  // Being current comes before being skipped or done.
  if (isCurrent) return 'current'
  if (exercise.skipped) return 'skipped'
  return exerciseSettled(session, exercise) ? 'done' : 'upcoming'
}

export function supersetMembers(session: WorkoutSession, exerciseKey: string): WorkoutExercise[] {
  const groupOf = (key: string) => originOf(session, { key })?.prescription.supersetGroup
  const group = groupOf(exerciseKey)
  // Without this check every exercise outside a superset would match on undefined and form one
  // large group. The exercise itself is among the members.
  return group === undefined ? [] : session.exercises.filter(({ key }) => groupOf(key) === group)
}

/** Where to go on from an exercise; -1 to stay. A superset's members take turns. */
export function nextExerciseIndex(
  session: WorkoutSession,
  exerciseKey: string,
  isSettled: IsSettled,
  afterCompletion: boolean,
): number {
  const { exercises } = session
  const index = exercises.findIndex(({ key }) => key === exerciseKey)
  const exercise = exercises[index]
  if (!exercise) return -1
  const isOpen = (other: WorkoutExercise) => !isSettled(other)
  // Just after a set the turn may pass on although the exercise has sets left; otherwise it must
  // be settled first.
  if (afterCompletion || isSettled(exercise)) {
    // The open member with the fewest completed sets goes next, and a tie keeps list order. With 2
    // and 1 done it is the second; with 2 and 2 it is the first, which begins a new round.
    const [partner] = supersetMembers(session, exerciseKey)
      .filter(isOpen)
      .sort((first, second) => completedSetCount(first) - completedSetCount(second))
    // This may be the exercise itself, in which case its own index is returned and not -1.
    if (partner) return exercises.indexOf(partner)
  }
  if (isOpen(exercise)) return -1
  // Later exercises come first, then the search wraps to the start: with 3, 1 and 3 of three sets
  // done, the third leads to index 1. When all are settled the second search gives -1, which means
  // to stay.
  const later = exercises.findIndex((other, position) => position > index && isOpen(other))
  return later >= 0 ? later : exercises.findIndex(isOpen)
}

export function supersetRoundProgress(
  session: WorkoutSession,
  exerciseKey: string,
  isSettled: IsSettled,
): { current: number; total: number } | null {
  // A skipped member neither holds back the round nor counts towards the two that a superset
  // needs.
  const members = supersetMembers(session, exerciseKey).filter(({ skipped }) => !skipped)
  if (members.length < 2) return null
  // Members may differ in their number of sets; the longest sets the number of rounds.
  const total = Math.max(...members.map(({ sets }) => sets.length))
  const open = members.filter((member) => !isSettled(member))
  // The open member that is furthest behind sets the round, so 2 and 1 sets done mean round 2.
  // Settled members are left out, or a shorter one would hold the count back. Once none is open,
  // the last round is shown.
  return { current: open.length > 0 ? Math.min(...open.map(completedSetCount)) + 1 : total, total }
}
