import { type CycleFactorCode, cycleFactorCodes } from '@/contract/records/cycle'
import { ProfileFactCode } from '@/contract/records/profileFacts'
import { daysBetween } from '@/foundation/dates/dayKeys'
import { lastBirth } from '../health/lastBirth'
import { isPregnancyOver } from '../profile/personBasics'
import { factsInForce, factToldOn } from '../profile/profileFacts'
import type { Workspace } from '../storage/workspace'

/** The needs of whoever breastfeeds are known for the first year. */
const daysOfMilk = 365

/**
 * What affects the cycle now. A birth ends what was told of the pregnancy, and until something is told since, the child
 * may well be breastfed.
 */
export function currentFactors(workspace: Workspace): { told: CycleFactorCode[]; assumesBreastfeeding: boolean } {
  const factors = factsInForce(workspace).get(ProfileFactCode.CycleFactors)
  const told = cycleFactorCodes.filter((code) => Array.isArray(factors) && factors.includes(code))
  const birth = lastBirth(workspace)
  if (birth === null) return { told, assumesBreastfeeding: false }
  const toldOn = factToldOn(workspace, ProfileFactCode.CycleFactors) ?? ''
  const isOpen = toldOn < birth && !told.includes('breastfeeding')
  return {
    told: told.filter((factor) => factor !== 'pregnancy' || isPregnancyOver(birth, toldOn)),
    assumesBreastfeeding: isOpen && daysBetween(birth, workspace.dayOf()) <= daysOfMilk,
  }
}
