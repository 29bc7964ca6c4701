import type { ProgramEnrollment } from '@/contract/programmes/enrolment'
import { ProgramCode } from '@/contract/records/vocabulary'
import { addDays } from '@/foundation/dates/dayKeys'
import { daysOfPregnancy, trimesterStarts } from '@/foundation/health/pregnancyProgress'
import { textOf } from '../wording/texts'
import { kind, type Workspace } from '../storage/workspace'

export interface StoredEnrollment extends ProgramEnrollment {
  startedOn: string
  phaseStart: string | null
  /** An earlier one that told of a pregnancy or a birth: to change to another programme ends neither, only to leave. */
  told?: StoredEnrollment | undefined
}
export const enrollmentKind = kind<StoredEnrollment | null>('program_enrolment')

/** As the person chose it. */
export const enrollmentOf = (workspace: Workspace): StoredEnrollment | null => workspace.setting(enrollmentKind) ?? null

export const tellsOfBody = (programCode: ProgramCode): boolean =>
  programCode === ProgramCode.Pregnancy || programCode === ProgramCode.PostpartumRecovery

/** The enrolment that tells of a pregnancy or a birth, also when another programme has followed since. */
export const bodyTold = (enrollment: StoredEnrollment | null): StoredEnrollment | undefined =>
  enrollment && tellsOfBody(enrollment.programCode) ? enrollment : enrollment?.told

export const trimesterPhases = ['first_trimester', 'second_trimester', 'third_trimester'] as const

/** Counted from the beginning of the pregnancy. */
export const firstDayOfTrimester = (trimester: number): number =>
  trimester === 1 ? 0 : 7 * (trimesterStarts[trimester - 1] ?? 0)

/** For a pregnancy without a due date: the last day that it can be, going by the trimester that the person chose. */
export function latestDueDate({ phaseCode, phaseStart }: StoredEnrollment): string | null {
  const trimester = trimesterPhases.findIndex((phase) => phase === phaseCode) + 1
  return phaseStart && trimester ? addDays(phaseStart, daysOfPregnancy - firstDayOfTrimester(trimester)) : null
}

export function trimesterName(workspace: Workspace, trimester: number | null): string | null {
  const phase = trimester && trimesterPhases[trimester - 1]
  return phase ? textOf(workspace.person().locale, `program.phases.${phase}`) : null
}
