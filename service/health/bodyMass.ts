/*
 * Divides a weight by the square of the height; the weight is the mean of recent plausible
 * weighings, or the profile's own where none is left.
 */
import { isPlausibleProfileFact } from '@/contract/records/profileFactLimits'
import { TargetMetric } from '@/contract/records/target'
import { addDays } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { mean } from '@/foundation/numbers/statistics'
import type { PersonBasics } from '../profile/personBasics'
import type { Workspace } from '../storage/workspace'
import { readingsOf } from './observations'

const daysOfMean = 14

/** Of the mean weight of two weeks, so that no single weighing moves a target; null is unknown. */
export function bodyMassIndex(
  workspace: Workspace,
  { height, weight }: Pick<PersonBasics, 'height' | 'weight'>,
): number | null {
  if (height === null || weight === null) return null
  const today = workspace.dayOf()
  // Today is one of the fourteen days, so the span begins thirteen days back: on 12 March, at the
  // start of 27 February in the person's timezone.
  const from = startOfDay(addDays(today, 1 - daysOfMean), workspace.person().timezone)
  const weighings = readingsOf(workspace, TargetMetric.BodyWeight, { from }).flatMap(({ body: { data } }) =>
    isPlausibleProfileFact('baseline_weight', data.value, today) ? data.value : [],
  )
  // Height is in centimetres, so 70 kg at 175 cm gives 70 / 1.75², about 22.9.
  return (weighings.length > 0 ? mean(weighings) : weight) / (height / 100) ** 2
}
