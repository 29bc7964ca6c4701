/*
 * Works out the phase that an enrolment is in today from the one that the person chose. The stored
 * enrolment is read and, for programmes that follow a pregnancy, a birth or a race, a function for
 * that programme may put a later phase in its place. Null from such a function means that the
 * choice stands. Nothing is written back, so the phase is reckoned anew at each read.
 */
import { ProgramCode } from '@/contract/records/vocabulary'
import { addDays } from '@/foundation/dates/dayKeys'
import { daysOfPregnancy, pregnancyOn } from '@/foundation/health/pregnancyProgress'
import { raceDays } from '../endurance/raceDays'
import { lastBirth } from '../health/lastBirth'
import { currentBasics } from '../profile/currentBasics'
import type { Workspace } from '../storage/workspace'
import { enrollmentOf, firstDayOfTrimester, latestDueDate, type StoredEnrollment, trimesterPhases } from './enrolment'
import { daysOfRecovery, daysOfTaper, phasesAfterBirth } from './programChanges'

type Phase = Pick<StoredEnrollment, 'phaseCode'> & { phaseStart: string }

/**
 * Counts back from the due date to day 0 and on to the trimester's first day: a due date of 4 June
 * 2026 puts the start of the third trimester at 12 March. Where pregnancyOn has no answer, the
 * last trimester is taken.
 */
export function phaseByDueDate(workspace: Workspace, dueDate = currentBasics(workspace).dueDate): Phase | null {
  if (dueDate === null) return null
  const { trimester } = pregnancyOn(workspace.dayOf(), dueDate) ?? { trimester: trimesterPhases.length }
  return {
    phaseCode: trimesterPhases[trimester - 1] ?? null,
    phaseStart: addDays(dueDate, firstDayOfTrimester(trimester) - daysOfPregnancy),
  }
}

/** Only onwards from the phase that the person chose, and not from one that was over by then: they know why. */
function phaseByBirth(workspace: Workspace, { phaseCode }: StoredEnrollment, chosenOn: string): Phase | null {
  const birth = lastBirth(workspace)
  if (birth === null) return null
  // A phase that is not in the list gives -1, so the slice then begins with the first one.
  const chosen = phasesAfterBirth.findIndex((phase) => phase.phaseCode === phaseCode)
  const [next, ...later] = phasesAfterBirth
    .slice(chosen + 1)
    .map((phase) => ({ phaseCode: phase.phaseCode, phaseStart: addDays(birth, phase.from) }))
  if (!next || next.phaseStart <= chosenOn) return null
  // Takes the latest phase that has begun, which needs the list in order of time. Before the next
  // one begins, null keeps the choice.
  return [next, ...later].findLast(({ phaseStart }) => phaseStart <= workspace.dayOf()) ?? null
}

/** A phase that was chosen within the taper, or after the race, stands until the next race. */
function phaseByRace(workspace: Workspace, _: StoredEnrollment, chosenOn: string): Phase | null {
  const today = workspace.dayOf()
  // Starts at the choice, so earlier races have no say, and ends with the last day whose taper
  // would include today.
  const races = raceDays(workspace, chosenOn, addDays(today, daysOfTaper - 1))
  const next = races.find((day) => day >= today)
  if (next) {
    // Race day is the last day of the taper, hence the 1: 14 days up to 10 May begin on 27 April.
    const phaseStart = addDays(next, 1 - daysOfTaper)
    return phaseStart > chosenOn ? { phaseCode: 'taper', phaseStart } : null
  }
  const last = races.at(-1)
  if (!last) return null
  const restedOn = addDays(last, 1 + daysOfRecovery)
  return restedOn > today
    ? { phaseCode: 'recovery', phaseStart: addDays(last, 1) }
    : { phaseCode: 'base', phaseStart: restedOn }
}

type PhaseByDate = (workspace: Workspace, enrollment: StoredEnrollment, chosenOn: string) => Phase | null

const phasesByDate: Partial<Record<ProgramCode, PhaseByDate>> = {
  [ProgramCode.Pregnancy]: (workspace, enrollment) =>
    phaseByDueDate(workspace) ?? phaseByDueDate(workspace, latestDueDate(enrollment)),
  [ProgramCode.PostpartumRecovery]: phaseByBirth,
  [ProgramCode.RunningEvent]: phaseByRace,
}

/** As it stands today: where a date tells the phase, it moves on by itself. */
export function currentEnrollment(workspace: Workspace): StoredEnrollment | null {
  const enrollment = enrollmentOf(workspace)
  if (!enrollment) return null
  const { programCode, startedOn } = enrollment
  const phase = phasesByDate[programCode]?.(workspace, enrollment, enrollment.phaseStart ?? startedOn)
  if (!phase) return enrollment
  // A phase can have begun before the person enrolled, but is shown from the enrolment on at the
  // earliest.
  return { ...enrollment, ...phase, phaseStart: phase.phaseStart > startedOn ? phase.phaseStart : startedOn }
}
