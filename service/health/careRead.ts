import { ProfileFactCode, SexAtBirth } from '@/contract/records/profileFacts'
import { ProgramCode } from '@/contract/records/vocabulary'
import type { WorkspaceCurrent } from '@/contract/sync/workspace'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import type { Pregnancy } from '../nutrition/referenceIntakes'
import { factsInForce } from '../profile/profileFacts'
import { activeEnrollment, programInSnapshot } from '../programmes/programs'
import type { Workspace } from '../storage/workspace'
import { appointments } from './appointments'

const mostAppointments = 20
const daysOfPregnancy = 280
const daysInWeek = 7
const trimesterStarts = [1, 14, 28]
const trimesterPhases = ['first_trimester', 'second_trimester', 'third_trimester']
const mostDaysOverdue = 21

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

export function pregnancyRead(dueDate: string | null, today: string): WorkspaceCurrent['pregnancy'] {
  if (dueDate === null || dueDate < today) return null
  const daysToDue = daysBetween(today, dueDate)
  const days = Math.max(0, daysOfPregnancy - daysToDue)
  const week = Math.floor(days / daysInWeek)
  const trimester = Math.max(1, trimesterStarts.filter((start) => week >= start).length)
  return { week, day: days % daysInWeek, dueDate, daysToDue, trimester }
}

/**
 * Finds the pregnancy of a day. A due date, the pregnancy programme or the cycle's factors tell of it;
 * a due date that is long past no longer does.
 */
export function pregnancyDays(workspace: Workspace, dueDate: string | null): (day: string) => Pregnancy | null {
  const facts = factsInForce(workspace)
  if (facts.get(ProfileFactCode.SexAtBirth) === SexAtBirth.Male) return () => null
  const today = workspace.dayOf()
  if (dueDate !== null && today <= addDays(dueDate, mostDaysOverdue)) {
    const begun = addDays(dueDate, -daysOfPregnancy)
    return (day) =>
      day < begun ? null : { trimester: pregnancyRead(dueDate, day)?.trimester ?? trimesterStarts.length }
  }
  const enrollment = activeEnrollment(workspace)
  const isEnrolled = enrollment?.programCode === ProgramCode.Pregnancy
  const factors = facts.get(ProfileFactCode.CycleFactors)
  if (!isEnrolled && !(Array.isArray(factors) && factors.includes('pregnancy'))) return () => null
  const trimester = isEnrolled ? trimesterPhases.indexOf(enrollment.phaseCode ?? '') + 1 : 0
  const phaseStart = programInSnapshot(workspace)?.phaseStart ?? today
  const earliest = addDays(today, -daysOfPregnancy)
  return (day) => (day < earliest ? null : { trimester: (day >= phaseStart && trimester) || null })
}

export const currentPregnancy = (workspace: Workspace, dueDate: string | null): Pregnancy | null =>
  pregnancyDays(workspace, dueDate)(workspace.dayOf())
