import type { ProgramEnrollment } from '@/contract/programmes/enrolment'
import { textOf } from '../wording/texts'
import { kind, type Workspace } from '../storage/workspace'

export interface StoredEnrollment extends ProgramEnrollment {
  startedOn: string
  phaseStart: string | null
}
export const enrollmentKind = kind<StoredEnrollment | null>('program_enrolment')

/** As the person chose it. */
export const enrollmentOf = (workspace: Workspace): StoredEnrollment | null => workspace.setting(enrollmentKind) ?? null

export const trimesterPhases = ['first_trimester', 'second_trimester', 'third_trimester'] as const

export function trimesterName(workspace: Workspace, trimester: number | null): string | null {
  const phase = trimester && trimesterPhases[trimester - 1]
  return phase ? textOf(workspace.person().locale, `program.phases.${phase}`) : null
}
