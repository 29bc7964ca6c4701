import type { ExerciseProjectAnswer, ExerciseProjectCommand } from '@/contract/exercises/exerciseRecords'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { ClimbingProject, ClimbingProjects, ProjectSend } from './climbingProjects'
import type { SendSessionChoices } from './sendSessionChoices'

export type ChangeProject = (command: ExerciseProjectCommand) => Promise<ExerciseProjectAnswer>

/** What the controls of one exercise's projects share. Without a port, its actions are not offered. */
export interface ProjectContext {
  readonly exerciseCode: string
  readonly presenter: ClimbingProjects
  readonly timezone: string
  readonly formatting: Formatter
  readonly sendSessions: SendSessionChoices
  readonly change?: ChangeProject
  /** Keeps a project in the lists while it has an open form, which would go with it when it is deleted elsewhere. */
  readonly hold?: (projectId: number | undefined) => void
  readonly recordSend?: (project: ClimbingProject, send: ProjectSend) => Promise<unknown>
}
