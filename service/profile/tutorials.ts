import type { TutorialProgress, Tutorials } from '@/contract/records/tutorials'
import { kind, type Workspace } from '../storage/workspace'

export const tutorialsKind = kind<TutorialProgress[]>('tutorials')

export const readTutorials = (workspace: Workspace): Tutorials => ({
  tutorials: workspace.setting(tutorialsKind) ?? [],
})

export function saveTutorial(workspace: Workspace, progress: TutorialProgress): Tutorials {
  const { tutorials } = readTutorials(workspace)
  const changed = [...tutorials.filter(({ id }) => id !== progress.id), progress]
  workspace.saveSetting(tutorialsKind, changed)
  return { tutorials: changed }
}
