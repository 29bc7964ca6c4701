import { computed } from 'vue'
import { useLingeringRows } from '@/foundation/kit/feedback/useLingeringRows'
import type { ClimbingProject } from './climbingProjects'
import type { ProjectContext } from './projectContext'
import { exerciseProjectStatusLabels } from './projectStatus'

const elementId = ({ projectId }: ClimbingProject) => `project-${projectId}`

/** A project that is sent or set aside shows its new status for a moment before it leaves its list. */
export function useLingeringProjects(context: () => ProjectContext) {
  const lingering = useLingeringRows({
    rows: () => context().presenter.projects,
    place: ({ status }) => status,
    elementId,
    describe: ({ name, status }) => `${name}: ${context().formatting.text(exerciseProjectStatusLabels[status])}`,
  })
  // Projects are sorted by status, but none may move while one lingers.
  const shown = computed<readonly ClimbingProject[]>((before = []) => {
    const { projects } = context().presenter
    const formerIndex = ({ projectId }: ClimbingProject) => before.findIndex((other) => other.projectId === projectId)
    return projects.some(lingering.lingers) ? [...projects].sort((a, b) => formerIndex(a) - formerIndex(b)) : projects
  })
  return {
    listedAs: (status: ClimbingProject['status']) =>
      shown.value.filter((project) => lingering.placeOf(project) === status),
    elementId,
    announcement: lingering.announcement,
  }
}
