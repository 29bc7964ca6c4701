import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { Workspace } from '../workspace'
import { exerciseCatalogue } from './exerciseCatalogue'

/** Every exercise that this person can plan and record. */
export function personExercises(workspace: Workspace): ReadonlyMap<string, ExerciseDefinition> {
  return new Map(exerciseCatalogue(workspace.person().locale).exercises.map((exercise) => [exercise.code, exercise]))
}
