import { type TutorialProgress, TutorialProgressSchema, TutorialsSchema } from '@/contract/records/tutorials'
import { type Endpoint, read, write } from '../http/endpoint'
import { kind, type Workspace } from '../storage/workspace'

export const tutorialsKind = kind<TutorialProgress[]>('tutorials')
const progressOf = (workspace: Workspace) => workspace.setting(tutorialsKind) ?? []

export const tutorials: Endpoint = {
  file: 'tutorials.php',
  get: read({ answer: TutorialsSchema, run: (workspace) => ({ tutorials: progressOf(workspace) }) }),
  post: write({
    request: TutorialProgressSchema,
    answer: TutorialsSchema,
    domains: [],
    run(workspace, progress) {
      const changed = [...progressOf(workspace).filter(({ id }) => id !== progress.id), progress]
      workspace.saveSetting(tutorialsKind, changed)
      return { tutorials: changed }
    },
  }),
}
