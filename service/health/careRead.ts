import type { CycleFactorCode } from '@/contract/records/cycle'
import { ProfileFactCode, SexAtBirth } from '@/contract/records/profileFacts'
import { ProgramCode } from '@/contract/records/vocabulary'
import type { WorkspaceCurrent } from '@/contract/sync/workspace'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { daysOfPregnancy, pregnancyOn, trimesterStarts } from '@/foundation/health/pregnancyProgress'
import type { LifeStage, Pregnancy } from '../nutrition/referenceIntakes'
import { isPregnancyOver } from '../profile/personBasics'
import { factsInForce, factToldOn } from '../profile/profileFacts'
import { activeEnrollment, programInSnapshot } from '../programmes/programs'
import type { Workspace } from '../storage/workspace'
import { appointments } from './appointments'

const mostAppointments = 20
const trimesterPhases = ['first_trimester', 'second_trimester', 'third_trimester']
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

/** What the cycle's factors say of now. */
function toldFactor(workspace: Workspace, factor: CycleFactorCode): boolean {
  const factors = factsInForce(workspace).get(ProfileFactCode.CycleFactors)
  return Array.isArray(factors) && factors.includes(factor)
}

/**
 * Finds the pregnancy of a day. A due date, the pregnancy programme or the cycle's factors tell of it. A due date that
 * is long past ends it, also where the others were told before and have been forgotten.
 */
export function pregnancyDays(workspace: Workspace, dueDate: string | null): (day: string) => Pregnancy | null {
  const facts = factsInForce(workspace)
  if (facts.get(ProfileFactCode.SexAtBirth) === SexAtBirth.Male) return () => null
  const today = workspace.dayOf()
  if (dueDate !== null && !isPregnancyOver(dueDate, today)) {
    const begun = addDays(dueDate, -daysOfPregnancy)
    return (day) => (day < begun ? null : { trimester: pregnancyOn(day, dueDate)?.trimester ?? trimesterStarts.length })
  }
  const birth = facts.get(ProfileFactCode.DueDate)
  const isNews = (toldOn: string | undefined) => typeof birth !== 'string' || (toldOn !== undefined && toldOn > birth)
  const enrollment = activeEnrollment(workspace)
  const program = programInSnapshot(workspace)
  const isEnrolled = enrollment?.programCode === ProgramCode.Pregnancy && isNews(program?.startedOn)
  const isTold = toldFactor(workspace, 'pregnancy') && isNews(factToldOn(workspace, ProfileFactCode.CycleFactors))
  if (!isEnrolled && !isTold) return () => null
  const trimester = isEnrolled ? trimesterPhases.indexOf(enrollment.phaseCode ?? '') + 1 : 0
  const phaseStart = program?.phaseStart ?? today
  const earliest = addDays(today, -daysOfPregnancy)
  return (day) => (day < earliest ? null : { trimester: (day >= phaseStart && trimester) || null })
}

export const currentPregnancy = (workspace: Workspace, dueDate: string | null): Pregnancy | null =>
  pregnancyDays(workspace, dueDate)(workspace.dayOf())

/** A pregnancy, or else the time in which a child is breastfed. */
export function currentLifeStage(workspace: Workspace, dueDate: string | null): LifeStage {
  const pregnancy = currentPregnancy(workspace, dueDate)
  const facts = factsInForce(workspace)
  if (pregnancy || facts.get(ProfileFactCode.SexAtBirth) === SexAtBirth.Male) return pregnancy
  if (!toldFactor(workspace, 'breastfeeding')) return null
  const birth = facts.get(ProfileFactCode.DueDate)
  return { later: typeof birth === 'string' && daysBetween(birth, workspace.dayOf()) > halfYearInDays }
}
