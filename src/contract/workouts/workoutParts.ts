/*
 * Lookups on a workout session that the rest rules build on. Each asks for no more fields than it
 * reads, and none changes its input. Plans and guided completions are matched by exercise key but
 * definitions by exercise code, so two entries of the same exercise share a definition while each
 * keeps its own plan.
 */
import type {
  WorkoutExercise,
  WorkoutExerciseDefinition,
  WorkoutSession,
  WorkoutSet,
  WorkoutSnapshotEntry,
} from './workoutSession'
import { liveWorkoutStatuses, type LiveWorkoutStatus } from './workoutStatus'

type ExerciseChoice = Pick<WorkoutExercise, 'exerciseCode' | 'variant'>

export const isLiveWorkout = <Session extends Pick<WorkoutSession, 'status'>>(
  session: Session,
): session is Session & { status: LiveWorkoutStatus } => liveWorkoutStatuses.some((live) => live === session.status)

export const isSameChoice = (first: ExerciseChoice, second: ExerciseChoice): boolean =>
  first.exerciseCode === second.exerciseCode && first.variant === second.variant

export const definitionOf = (
  { definitions }: Pick<WorkoutSession, 'definitions'>,
  { exerciseCode }: Pick<WorkoutExercise, 'exerciseCode'>,
): WorkoutExerciseDefinition | undefined => definitions.find((definition) => definition.exerciseCode === exerciseCode)

/** What was planned in this exercise's place. */
export const originOf = (
  { snapshot }: Pick<WorkoutSession, 'snapshot'>,
  { key }: Pick<WorkoutExercise, 'key'>,
): WorkoutSnapshotEntry | undefined => snapshot.find((entry) => entry.key === key)

/**
 * The list of completions is optional, and a session without one counts as having none.
 */
export const hasGuidedCompletion = (
  { guidedCompletions }: Pick<WorkoutSession, 'guidedCompletions'>,
  { key }: Pick<WorkoutExercise, 'key'>,
): boolean => guidedCompletions?.some(({ exerciseKey }) => exerciseKey === key) ?? false

/**
 * The array is new but the sets in it are the session's own objects, so changing one changes the
 * session.
 */
export const completedSets = ({ sets }: Pick<WorkoutExercise, 'sets'>): WorkoutSet[] =>
  sets.filter(({ completedAt }) => completedAt !== null)

/** The exercise whose activity clock runs; there is at most one. */
export const runningActivity = ({ exercises }: Pick<WorkoutSession, 'exercises'>): WorkoutExercise | undefined =>
  exercises.find(({ activity }) => activity?.runningSince)
