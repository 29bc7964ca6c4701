import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { Workspace } from '../storage/workspace'
import { exercisesByCode } from './exerciseCatalogue'

/** Every exercise that this person can plan and record. */
export function personExercises(workspace: Workspace): ReadonlyMap<string, ExerciseDefinition> {
  return exercisesByCode(workspace.person().locale)
}
