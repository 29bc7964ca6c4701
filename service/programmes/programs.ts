/*
 * Offers the programmes with their phases, enrols a person in one, and describes the current
 * enrolment for the workspace snapshot. One stored setting holds the enrolment; reading, changing
 * and describing it all start from `currentEnrollment`. A change first compares what the client
 * saw with what is stored, then writes a timeline entry and the setting, and answers with the
 * programmes read anew. Texts are looked up by codes, so each programme, phase and note code used
 * here needs its wording.
 */
import type { z } from 'zod'
import type { ProgramEnrollment, ProgramEnrollmentUpdate, Programs } from '@/contract/programmes/enrolment'
import type { WorkspaceProgramSchema } from '@/contract/reads/workspaceReads'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { ProgramCode } from '@/contract/records/vocabulary'
import { ProfileFactCode } from '@/contract/records/profileFacts'
import { lastBirth } from '../health/lastBirth'
import { isPregnancyOver } from '../profile/personBasics'
import { factsInForce } from '../profile/profileFacts'
import { Refusal } from '../http/refusal'
import { textOf } from '../wording/texts'
import { addChange } from '../timeline/changes'
import type { Workspace } from '../storage/workspace'
import { currentEnrollment, phaseByDueDate } from './currentEnrolment'
import { bodyTold, enrollmentKind, type StoredEnrollment, tellsOfBody, trimesterPhases } from './enrolment'
import { currentProgramChange, exceptionFrom, programPerson } from './personalProgram'
import { programChanges } from './programChanges'

/**
 * The phases that `enroll` accepts, in the order in which they are offered. The codes also form
 * text keys and, where a phase changes something, have to match the keys in `programChanges`; a
 * phase spelt differently there would silently change nothing.
 */
const programPhases: Readonly<Record<ProgramCode, readonly string[]>> = {
  pregnancy: trimesterPhases,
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

/**
 * Leaves out the start days. What remains is what a client sends back as `expectedEnrollment` and
 * what `changeProgram` compares.
 */
export function activeEnrollment(workspace: Workspace): ProgramEnrollment | null {
  const enrollment = currentEnrollment(workspace)
  return enrollment && { id: enrollment.id, programCode: enrollment.programCode, phaseCode: enrollment.phaseCode }
}

/**
 * The phases of weight loss that name a deficit: `active_loss` with 500 and
 * `maintenance_transition` with 250. `baseline_and_setup` names none, so its summary gets no note
 * about eating less.
 */
const phasesWithLoss = Object.entries(programChanges[ProgramCode.WeightLoss]?.phases ?? {}).flatMap(
  ([phase, { deficit }]) => (deficit ? phase : []),
)

/**
 * The note on weight loss depends on the person, with `others` where no exception holds. Once a
 * due date settles the phase of a pregnancy, only that phase is offered; without one, all of them
 * are.
 */
export function readPrograms(workspace: Workspace): Programs {
  const { locale } = workspace.person()
  const note = textOf(locale, `program.notes.${exceptionFrom(programPerson(workspace)) ?? 'others'}`)
  const current = phaseByDueDate(workspace)?.phaseCode
  return {
    programs: Object.values(ProgramCode).map((code) => ({
      code,
      title: textOf(locale, `program.codes.${code}`),
      summary: textOf(locale, `program.descriptions.${code}`),
      phases: programPhases[code]
        .filter((phase) => code !== ProgramCode.Pregnancy || !current || phase === current)
        .map((phase) => ({
          code: phase,
          label: textOf(locale, `program.phases.${phase}`),
          summary: [textOf(locale, `program.phaseDescriptions.${phase}`), phasesWithLoss.includes(phase) ? note : '']
            .join(' ')
            .trim(),
        })),
    })),
    active: activeEnrollment(workspace),
  }
}

type EnrollmentChange = Pick<ProgramEnrollmentUpdate, 'programCode' | 'phaseCode'>

/**
 * Writes without asking what the caller expected; `changeProgram` does that check first. With
 * `changedAt` a change can be dated differently from now, and the start days follow that date.
 */
export function enroll(
  workspace: Workspace,
  { programCode, phaseCode }: EnrollmentChange,
  changedAt: Date | string = workspace.now,
): void {
  // A programme without a phase is fine, as is leaving with both null. For `weight_maintenance`,
  // whose list is empty, any phase is refused.
  if (programCode !== null && phaseCode !== null && !programPhases[programCode].includes(phaseCode)) {
    throw new Refusal(422, 'This program has no such phase.')
  }
  // Has to be read before the setting is saved, as both the timeline entry and the start days
  // compare with it.
  const before = currentEnrollment(workspace)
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
  // Staying in the same programme keeps its id and first day, even when the phase changes.
  const continues = before !== null && before.programCode === programCode
  // The entry comes first because its id becomes the id of a new enrolment. Leaving a programme
  // and taking it up again therefore gives a different id.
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
  // Leaving stores null. Otherwise phaseStart moves to today only when the programme or the phase
  // differs: with `run_walk` since 2 March, a change to `continuous_running` on the 20th gives the
  // 20th, and the same choice on the 21st keeps it. Without a phase it is null.
  workspace.saveSetting(
    enrollmentKind,
    programCode && {
      id: continues ? before.id : String(id),
      programCode,
      phaseCode,
      startedOn: continues ? before.startedOn : today,
      phaseStart: phaseCode && (continues && before.phaseCode === phaseCode ? before.phaseStart : today),
      told: tellsOfBody(programCode) ? undefined : bodyTold(before),
    },
  )
}

/**
 * When nobody is enrolled and the client expects nothing, all three comparisons are of undefined
 * with undefined, so a first enrolment passes.
 */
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

/** What the person has to know beside what the programme is about. */
function noteOn(workspace: Workspace, { programCode, startedOn }: StoredEnrollment): string | null {
  // For weight loss the note is the exception that keeps the deficit from applying;
  // `programInSnapshot` relies on this when it passes on whether there is a note.
  if (programCode === ProgramCode.WeightLoss) return exceptionFrom(programPerson(workspace))
  const isPregnancy = programCode === ProgramCode.Pregnancy
  if (!isPregnancy && programCode !== ProgramCode.PostpartumRecovery) return null
  const due = factsInForce(workspace).get(ProfileFactCode.DueDate)
  // Asked for after a birth too; the checks below concern the pregnancy alone.
  if (typeof due !== 'string') return 'dueDateMissing'
  // Measured against the first day of the enrolment, so a due date from a pregnancy that was
  // already over by then raises no note.
  if (!isPregnancy || isPregnancyOver(due, startedOn)) return null
  if (due < workspace.dayOf()) return 'dueDatePassed'
  // Reached only while the due date is today or ahead: a birth known by then means that the child
  // came before it.
  return lastBirth(workspace) === null ? null : 'childIsBorn'
}

/** What the phase asks for. To eat less or more is nothing for whom the programme leaves the food as it is. */
function adviceKey(
  workspace: Workspace,
  { programCode, phaseCode }: Pick<StoredEnrollment, 'programCode' | 'phaseCode'>,
  isLeftOut: boolean,
): string {
  // A missing phase looks up an empty key and finds nothing, as does a phase that `programChanges`
  // doesn't name.
  const { deficit, surplus } = programChanges[programCode]?.phases?.[phaseCode ?? ''] ?? {}
  // A phase with a deficit is meant unless it is left out. One with a surplus, such as
  // `active_gain` with 0.1, is meant only if the person's own change still has a surplus. A phase
  // with neither is always meant. What isn't meant falls back to the description of the programme.
  const isMeant = deficit ? !isLeftOut : !surplus || Boolean(currentProgramChange(workspace).surplus)
  return phaseCode && isMeant ? `program.phaseDescriptions.${phaseCode}` : `program.descriptions.${programCode}`
}

export function programInSnapshot(workspace: Workspace): z.input<typeof WorkspaceProgramSchema> | null {
  const enrollment = currentEnrollment(workspace)
  if (!enrollment) return null
  const { locale } = workspace.person()
  const { id, programCode, startedOn } = enrollment
  const note = noteOn(workspace, enrollment)
  // A pregnancy with a note and a known birth is shown without its phase, so the summary describes
  // the programme instead of a trimester. The stored enrolment stays as it is.
  const isOver = programCode === ProgramCode.Pregnancy && note !== null && lastBirth(workspace) !== null
  const { phaseCode, phaseStart } = isOver ? { phaseCode: null, phaseStart: null } : enrollment
  // The flag matters for weight loss only: no phase of the other programmes with notes names a
  // deficit.
  const summary = textOf(locale, adviceKey(workspace, { programCode, phaseCode }, note !== null))
  return {
    id,
    title: textOf(locale, `program.codes.${programCode}`),
    summary: note ? `${summary} ${textOf(locale, `program.notes.${note}`)}` : summary,
    phaseLabel: phaseCode ? textOf(locale, `program.phases.${phaseCode}`) : null,
    phaseStart,
    phaseEnd: null,
    startedOn,
  }
}
