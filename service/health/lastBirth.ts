import { ProfileFactCode, SexAtBirth } from '@/contract/records/profileFacts'
import { ProgramCode } from '@/contract/records/vocabulary'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { isPregnancyOver } from '../profile/personBasics'
import { factsInForce, factToldOn } from '../profile/profileFacts'
import { bodyTold, enrollmentOf } from '../programmes/enrolment'
import type { Workspace } from '../storage/workspace'

/** From the 37th week on a child is born at term. */
const mostDaysEarly = 21
/** What begins later after a due date belongs to another birth. */
const yearInDays = 365

const earlier = (...days: string[]) => days.toSorted()[0] ?? null

/**
 * The day of the last birth, as near as anything tells of it; null before it and without any. A due date that is long
 * past tells of one. So does what is told since a due date, or without one: the programme for the time after a birth,
 * or that a child is breastfed.
 */
export function lastBirth(workspace: Workspace): string | null {
  const facts = factsInForce(workspace)
  if (facts.get(ProfileFactCode.SexAtBirth) === SexAtBirth.Male) return null
  const today = workspace.dayOf()
  const due = facts.get(ProfileFactCode.DueDate)
  const enrollment = enrollmentOf(workspace)
  const told = bodyTold(enrollment)
  const recovering = told?.programCode === ProgramCode.PostpartumRecovery ? told.startedOn : null
  const factors = facts.get(ProfileFactCode.CycleFactors)
  const toldOn = factToldOn(workspace, ProfileFactCode.CycleFactors)
  const isBreastfed = Array.isArray(factors) && factors.includes('breastfeeding') && !factors.includes('pregnancy')
  if (typeof due !== 'string') {
    // Who carries a child may still breastfeed the one before.
    const isBorn = isBreastfed && enrollment?.programCode !== ProgramCode.Pregnancy
    return recovering ?? (isBorn && toldOn !== undefined ? toldOn : null)
  }
  if (recovering !== null) {
    if (daysBetween(due, recovering) > yearInDays) return recovering
    // A due date to come that was told since belongs to the next child.
    const isNextChild = due > today && (factToldOn(workspace, ProfileFactCode.DueDate) ?? '') > recovering
    if (!isNextChild) return earlier(due, recovering)
  }
  if (isPregnancyOver(due, today)) return due
  return isBreastfed && toldOn !== undefined && toldOn >= addDays(due, -mostDaysEarly) ? earlier(due, toldOn) : null
}
