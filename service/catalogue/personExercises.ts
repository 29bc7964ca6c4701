import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { Workspace } from '../storage/workspace'
import { customExercises } from './customExercises'
import { type ExerciseCatalogue, exerciseCatalogue, exercisesByCode, inLibraryOrder } from './exerciseCatalogue'

/** The service's catalogue with the person's own exercises. These are only ever added, so they show in its version. */
export function personCatalogue(workspace: Workspace): ExerciseCatalogue {
  const { locale } = workspace.person()
  const catalogue = exerciseCatalogue(locale)
  const own = customExercises(workspace, locale)
  if (own.length === 0) return catalogue
  return {
    ...catalogue,
    version: `${catalogue.version}-${own.length}-${own.at(-1)?.code}`,
    exercises: [...catalogue.exercises, ...own].sort(inLibraryOrder(locale)),
  }
}

/** Every exercise that this person can plan and record. */
export function personExercises(workspace: Workspace): ReadonlyMap<string, ExerciseDefinition> {
  const { locale } = workspace.person()
  const { exercises } = personCatalogue(workspace)
  if (exercises === exerciseCatalogue(locale).exercises) return exercisesByCode(locale)
  return new Map(exercises.map((exercise) => [exercise.code, exercise]))
}
