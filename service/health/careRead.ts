import { ProfileFactCode, SexAtBirth } from '@/contract/records/profileFacts'
import { ProgramCode } from '@/contract/records/vocabulary'
import type { WorkspaceCurrent } from '@/contract/sync/workspace'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { daysOfPregnancy, pregnancyOn, trimesterStarts } from '@/foundation/health/pregnancyProgress'
import { currentFactors } from '../cycle/currentFactors'
import type { LifeStage, Pregnancy } from '../nutrition/referenceIntakes'
import { isPregnancyOver } from '../profile/personBasics'
import { factsInForce } from '../profile/profileFacts'
import { enrollmentOf, latestDueDate } from '../programmes/enrolment'
import type { Workspace } from '../storage/workspace'
import { appointments } from './appointments'
import { lastBirth } from './lastBirth'

const mostAppointments = 20
const halfYearInDays = 182

/** Appointments to come, the next one first. */
export const nextCare = (workspace: Workspace): WorkspaceCurrent['nextCare'] =>
  appointments
    .list(workspace, { from: workspace.now.toISOString(), limit: mostAppointments })
    .map(({ id, at, body: { data } }) => ({
      id: String(id),
      occurredAt: at,
      title: data.title,
      provider: data.provider ?? null,
      notes: data.notes ?? null,
    }))

const trimesterOn = (day: string, dueDate: string) => pregnancyOn(day, dueDate)?.trimester ?? trimesterStarts.length

/**
 * Finds the pregnancy of a day. A due date, the pregnancy programme or the cycle's factors tell of it. A birth
 * ends it, also where the others were told before and have been forgotten.
 */
export function pregnancyDays(workspace: Workspace, dueDate: string | null): (day: string) => Pregnancy | null {
  const facts = factsInForce(workspace)
  if (facts.get(ProfileFactCode.SexAtBirth) === SexAtBirth.Male) return () => null
  const today = workspace.dayOf()
  const birth = lastBirth(workspace)
  if (dueDate !== null && birth === null) {
    const begun = addDays(dueDate, -daysOfPregnancy)
    return (day) => (day < begun ? null : { trimester: trimesterOn(day, dueDate) })
  }
  const enrollment = enrollmentOf(workspace)
  // Whoever enrols some days after the due date still waits for that child.
  const isNews = enrollment !== null && (birth === null || isPregnancyOver(birth, enrollment.startedOn))
  const enrolled = isNews && enrollment.programCode === ProgramCode.Pregnancy ? enrollment : null
  if (!enrolled && !currentFactors(workspace).told.includes('pregnancy')) return () => null
  const latest = enrolled && latestDueDate(enrolled)
  const phaseStart = enrolled?.phaseStart ?? today
  const earliest = addDays(today, -daysOfPregnancy)
  return (day) => (day < earliest ? null : { trimester: latest && day >= phaseStart ? trimesterOn(day, latest) : null })
}

export const currentPregnancy = (workspace: Workspace, dueDate: string | null): Pregnancy | null =>
  pregnancyDays(workspace, dueDate)(workspace.dayOf())

/** A pregnancy, or else the time in which a child is breastfed, as far as nobody has told otherwise. */
export function currentLifeStage(workspace: Workspace, dueDate: string | null): LifeStage {
  const pregnancy = currentPregnancy(workspace, dueDate)
  if (pregnancy || factsInForce(workspace).get(ProfileFactCode.SexAtBirth) === SexAtBirth.Male) return pregnancy
  const { told, assumesBreastfeeding } = currentFactors(workspace)
  if (!assumesBreastfeeding && !told.includes('breastfeeding')) return null
  const birth = lastBirth(workspace)
  return {
    later: birth !== null && daysBetween(birth, workspace.dayOf()) > halfYearInDays,
    isAssumed: assumesBreastfeeding,
  }
}
