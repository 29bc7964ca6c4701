import type { ExerciseProjectAnswer, ExerciseProjectCommand } from '@/contract/exercises/exerciseRecords'
import { isRefusal } from '@/foundation/async/refusal'
import type { ExerciseProjectRecord } from '@/foundation/training/projectProgress'
import type { ChangeProject } from './projectContext'

type Creation = Extract<ExerciseProjectCommand, { action: 'create' }>
type ListedProject = Pick<ExerciseProjectRecord, 'projectId' | 'label'>

/**
 * The making of one project, however many tries it takes. The command has no request id, so after a lost answer the
 * project is looked for among those that are new since, and is brought up to date in place of making a second.
 */
export class ProjectCreation {
  private earlierIds: ReadonlySet<number> | undefined
  private readonly unansweredLabels = new Set<string | null>()

  constructor(
    private readonly change: ChangeProject,
    private readonly list: (exerciseCode: string) => Promise<readonly ListedProject[]>,
  ) {}

  async send(command: Creation): Promise<ExerciseProjectAnswer> {
    const { exerciseCode, ...fields } = command
    const projects = await this.list(exerciseCode)
    const earlierIds = (this.earlierIds ??= new Set(projects.map(({ projectId }) => projectId)))
    const made = projects.find(({ projectId, label }) => !earlierIds.has(projectId) && this.unansweredLabels.has(label))
    if (made) return this.change({ ...fields, action: 'update', projectId: made.projectId })
    try {
      return await this.change(command)
    } catch (error) {
      if (!isRefusal(error)) this.unansweredLabels.add(command.label)
      throw error
    }
  }
}
