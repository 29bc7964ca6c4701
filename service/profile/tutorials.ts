/*
 * Merges the tutorial progress saved for a person with what the workspace shows they have already
 * done. The saved list is a single setting. A read adds completed entries to it without writing
 * them back, and a save replaces the entry of one tutorial, then answers with the same merged
 * read.
 */
import { sharedDomains } from '@/contract/social/shareScope'
import { TutorialId, type TutorialProgress, type Tutorials, TutorialStatus } from '@/contract/records/tutorials'
import { goalKind } from '../goals/goals'
import { trainings } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import { planKind } from '../plans/plans'
import { enrollmentKind } from '../programmes/enrolment'
import { profileKind } from '../social/circle'
import { kind, type Workspace } from '../storage/workspace'

export const tutorialsKind = kind<TutorialProgress[]>('tutorials')

/** Who has done a thing needs no introduction to it, whichever way they found. */
const isDone: Partial<Record<TutorialId, (workspace: Workspace) => boolean>> = {
  // One record is proof enough, so the list is cut at the first.
  [TutorialId.Meal]: (workspace) => meals.list(workspace, { limit: 1 }).length > 0,
  [TutorialId.Exercise]: (workspace) => trainings.list(workspace, { limit: 1 }).length > 0,
  [TutorialId.GoalsPlans]: (workspace) =>
    workspace.list(goalKind, { limit: 1 }).length > 0 || workspace.list(planKind, { limit: 1 }).length > 0,
  // A scope that shares no domain counts as little as no scope at all.
  [TutorialId.Sharing]: (workspace) => {
    const { publicScope } = workspace.setting(profileKind) ?? {}
    return publicScope !== undefined && sharedDomains(publicScope).length > 0
  },
  // Null once it was left.
  [TutorialId.Program]: (workspace) => workspace.setting(enrollmentKind) !== undefined,
}

export function readTutorials(workspace: Workspace): Tutorials {
  const told = workspace.setting(tutorialsKind) ?? []
  // True as well for a tutorial without an entry. An entry with a status other than Started stands
  // as it was saved.
  const isOpen = (id: TutorialId) => told.every((each) => each.id !== id || each.status === TutorialStatus.Started)
  const done = Object.values(TutorialId).filter((id) => isOpen(id) && isDone[id]?.(workspace))
  return {
    tutorials: [
      ...told.filter(({ id }) => !done.includes(id)),
      ...done.map((id) => ({ id, status: TutorialStatus.Completed, step: 0 })),
    ],
  }
}

export function saveTutorial(workspace: Workspace, progress: TutorialProgress): Tutorials {
  const told = workspace.setting(tutorialsKind) ?? []
  // Dropping the old entry first keeps one per id; the new one goes to the end.
  workspace.saveSetting(tutorialsKind, [...told.filter(({ id }) => id !== progress.id), progress])
  return readTutorials(workspace)
}
