/*
 * Compares the longest total time of a prescription with a limit.
 */
import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import { enduranceTotals } from '@/contract/endurance/enduranceSteps'

/** Whether the whole prescription surely takes no longer. */
export function prescriptionWithin(prescription: Pick<EndurancePrescription, 'steps'>, seconds: number): boolean {
  const { durationSeconds } = enduranceTotals(prescription)
  // An unknown total never counts as within, while a total equal to the limit does.
  return durationSeconds !== null && durationSeconds.upper <= seconds
}
