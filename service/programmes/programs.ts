import type { z } from 'zod'
import type { ProgramEnrollment, ProgramEnrollmentUpdate, Programs } from '@/contract/programmes/enrolment'
import type { WorkspaceProgramSchema } from '@/contract/reads/workspaceReads'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { ProgramCode } from '@/contract/records/vocabulary'
import { Refusal } from '../http/refusal'
import { textOf } from '../wording/texts'
import { addChange } from '../timeline/changes'
import { kind, type Workspace } from '../storage/workspace'

interface StoredEnrollment extends ProgramEnrollment {
  startedOn: string
  phaseStart: string | null
}
const enrollmentKind = kind<StoredEnrollment | null>('program_enrolment')

const programPhases: Readonly<Record<ProgramCode, readonly string[]>> = {
  pregnancy: ['first_trimester', 'second_trimester', 'third_trimester'],
  postpartum_recovery: ['early_recovery', 'rebuilding', 'return_to_activity'],
  fitness_foundations: ['get_started', 'build_routine', 'progress', 'sustain'],
  strength_foundations: ['familiarization', 'technique_and_base', 'progressive_training', 'independent'],
  muscle_gain: ['baseline_and_setup', 'active_gain', 'consolidation', 'transition'],
  weight_loss: ['baseline_and_setup', 'active_loss', 'maintenance_transition'],
  weight_maintenance: [],
  nutrition_foundations: ['observe', 'meal_structure', 'personalize'],
  running_foundations: ['run_walk', 'continuous_running', 'consolidate'],
  running_event: ['base', 'build', 'peak', 'taper', 'recovery'],
  climbing_performance: ['foundation', 'build', 'performance', 'maintenance'],
}

const enrollmentOf = (workspace: Workspace): StoredEnrollment | null => workspace.setting(enrollmentKind) ?? null

export function activeEnrollment(workspace: Workspace): ProgramEnrollment | null {
  const enrollment = enrollmentOf(workspace)
  return enrollment && { id: enrollment.id, programCode: enrollment.programCode, phaseCode: enrollment.phaseCode }
}

export function readPrograms(workspace: Workspace): Programs {
  const { locale } = workspace.person()
  return {
    programs: Object.values(ProgramCode).map((code) => ({
      code,
      title: textOf(locale, `program.codes.${code}`),
      summary: textOf(locale, `program.descriptions.${code}`),
      phases: programPhases[code].map((phase) => ({
        code: phase,
        label: textOf(locale, `program.phases.${phase}`),
        summary: textOf(locale, `program.phaseDescriptions.${phase}`),
      })),
    })),
    active: activeEnrollment(workspace),
  }
}

type EnrollmentChange = Pick<ProgramEnrollmentUpdate, 'programCode' | 'phaseCode'>

export function enroll(
  workspace: Workspace,
  { programCode, phaseCode }: EnrollmentChange,
  changedAt: Date | string = workspace.now,
): void {
  if (programCode !== null && phaseCode !== null && !programPhases[programCode].includes(phaseCode)) {
    throw new Refusal(422, 'This program has no such phase.')
  }
  const before = enrollmentOf(workspace)
  const today = workspace.dayOf(changedAt)
  const { locale } = workspace.person()
  const described = (enrollment: EnrollmentChange | null) =>
    enrollment?.programCode
      ? {
          programCode: enrollment.programCode,
          phaseCode: enrollment.phaseCode,
          title: textOf(locale, `program.codes.${enrollment.programCode}`),
          ...(enrollment.phaseCode ? { phaseLabel: textOf(locale, `program.phases.${enrollment.phaseCode}`) } : {}),
        }
      : null
  const continues = before !== null && before.programCode === programCode
  const id = addChange(
    workspace,
    {
      entityType: TimelineEntityType.UserProgram,
      action: TimelineChangeAction.ModeChange,
      beforeData: described(before),
      afterData: described({ programCode, phaseCode }),
      destination: '/programs',
    },
    changedAt,
  )
  workspace.saveSetting(
    enrollmentKind,
    programCode && {
      id: continues ? before.id : String(id),
      programCode,
      phaseCode,
      startedOn: continues ? before.startedOn : today,
      phaseStart: phaseCode && (continues && before.phaseCode === phaseCode ? before.phaseStart : today),
    },
  )
}

export function changeProgram(workspace: Workspace, update: ProgramEnrollmentUpdate): Programs {
  const active = activeEnrollment(workspace)
  const expected = update.expectedEnrollment
  const isExpected =
    active?.id === expected?.id &&
    active?.programCode === expected?.programCode &&
    active?.phaseCode === expected?.phaseCode
  if (!isExpected) throw new Refusal(409, 'Your enrolment was changed elsewhere.')
  enroll(workspace, update)
  return readPrograms(workspace)
}

export function programInSnapshot(workspace: Workspace): z.input<typeof WorkspaceProgramSchema> | null {
  const enrollment = enrollmentOf(workspace)
  if (!enrollment) return null
  const { locale } = workspace.person()
  const { id, programCode, phaseCode, phaseStart, startedOn } = enrollment
  return {
    id,
    title: textOf(locale, `program.codes.${programCode}`),
    summary: textOf(locale, `program.descriptions.${programCode}`),
    phaseLabel: phaseCode && textOf(locale, `program.phases.${phaseCode}`),
    phaseStart,
    phaseEnd: null,
    startedOn,
  }
}
