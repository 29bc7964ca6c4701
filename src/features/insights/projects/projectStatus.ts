import type { MessageKey } from '@/messages/messageKey'

/** In the order in which projects are listed. */
export const ExerciseProjectStatus = { Active: 'active', SetAside: 'set_aside', Completed: 'completed' } as const
export type ExerciseProjectStatus = (typeof ExerciseProjectStatus)[keyof typeof ExerciseProjectStatus]

export const exerciseProjectStatuses: readonly ExerciseProjectStatus[] = Object.values(ExerciseProjectStatus)

export const exerciseProjectStatusLabels = {
  active: 'exerciseWorkspace.inProgress',
  set_aside: 'exerciseWorkspace.projectSetAside',
  completed: 'exerciseWorkspace.sent',
} as const satisfies Record<ExerciseProjectStatus, MessageKey>

export function exerciseProjectStatusOf(sent: boolean, setAside = false): ExerciseProjectStatus {
  if (sent) return ExerciseProjectStatus.Completed
  return setAside ? ExerciseProjectStatus.SetAside : ExerciseProjectStatus.Active
}

/** Projects of one status keep their order. */
export const inStatusOrder = <Project extends { readonly status: ExerciseProjectStatus }>(
  projects: readonly Project[],
): Project[] => exerciseProjectStatuses.flatMap((status) => projects.filter((project) => project.status === status))
