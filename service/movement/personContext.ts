import { personExercises } from '../catalogue/personExercises'
import { currentBasics } from '../profile/currentBasics'
import type { Workspace } from '../storage/workspace'
import type { SessionContext } from './movementSession'

/** What a read of training needs to know about the person, where no snapshot has gathered it already. */
export function personContext(workspace: Workspace): SessionContext {
  const { locale } = workspace.person()
  const { weight } = currentBasics(workspace)
  return { locale, exercises: personExercises(workspace), weight }
}
