/*
 * Gathers what is shown beside a workout's exercises: definitions, the sets of last time, standing
 * bests and grading scales. Definitions and scales appear once per code, while previous sets and
 * bests are given for each distinct choice of exercise and variant.
 */
import { cardDefinition } from '@/contract/workouts/cardDefinition'
import { isSameChoice } from '@/contract/workouts/workoutParts'
import type { WorkoutBests, WorkoutDescriptions, WorkoutExercise } from '@/contract/workouts/workoutSession'
import { personalRecords } from '@/foundation/training/personalRecords'
import { motionPace } from '../../catalogue/motionPace'
import { personExercises } from '../../catalogue/personExercises'
import { exerciseEvidence } from '../../movement/exerciseEvidence'
import type { Workspace } from '../../storage/workspace'
import { previousSets } from '../exerciseRecording'
import type { StoredWorkout } from './liveWorkouts'

/** The records that stood before this workout: its own record doesn't count. */
function bestsOf(workspace: Workspace, { exerciseCode, variant }: WorkoutExercise, ownRecordId?: number): WorkoutBests {
  // An occurrence without a variant may carry null where the workout has undefined, so null is
  // folded into undefined before the comparison.
  const records = personalRecords(
    exerciseEvidence(workspace, exerciseCode).occurrences.filter(
      ({ variantCode, sessionId }) => (variantCode ?? undefined) === variant && sessionId !== ownRecordId,
    ),
  )
  const best = (code: keyof typeof records) => records[code] && { value: records[code].value }
  return {
    exerciseCode,
    variant,
    heaviest: best('heaviest'),
    estimatedMax: best('estimatedMax'),
    mostReps: best('mostReps'),
    bestSetVolume: best('bestSetVolume'),
  }
}

/** What the cards need to know about a workout's exercises. */
export function describeWorkout(
  workspace: Workspace,
  { exercises, recordId }: Pick<StoredWorkout, 'exercises' | 'recordId'>,
): WorkoutDescriptions {
  const catalogue = personExercises(workspace)
  // A code that the catalogue lacks drops out here through the empty list, but keeps its place
  // among the choices below.
  const known = [...new Set(exercises.map(({ exerciseCode }) => exerciseCode))].flatMap(
    (code) => catalogue.get(code) ?? [],
  )
  // Keeps the first of equal choices: A, B, A becomes A, B.
  const choices = exercises.filter((exercise) => exercises.find((other) => isSameChoice(other, exercise)) === exercise)
  // Exercises may share a family, so the list can hold duplicates until the map below keeps one
  // for each familyCode.
  const families = known.flatMap(({ scaleFamilies }) => scaleFamilies)
  return {
    definitions: known.map((exercise) => ({
      ...cardDefinition(exercise),
      repSeconds: motionPace(exercise.guidance?.visualization),
    })),
    previous: choices.map(({ exerciseCode, variant }) => ({
      exerciseCode,
      variant,
      sets: previousSets(workspace, exerciseCode, variant),
    })),
    bests: choices.map((exercise) => bestsOf(workspace, exercise, recordId)),
    scales: [...new Map(families.map((family) => [family.familyCode, family])).values()],
  }
}
