import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import { expandEnduranceSteps } from '@/contract/endurance/enduranceSteps'
import { enduranceStepOutcome, type GuideObservations, GuideStepOutcome } from '@/contract/endurance/guidedObservations'
import { dotted } from '@/foundation/formatting/dotted'
import { formatClock } from '@/foundation/timing/formatClock'
import type { RunningStepFormatter } from '../training/runningStepFormatter'
import { preciseDistance } from './activityTexts'

const performed: readonly GuideStepOutcome[] = [GuideStepOutcome.Completed, GuideStepOutcome.Partial]

/** A workout of open steps only has no plan to compare with. */
export const hasStepGoals = (prescription: EndurancePrescription): boolean =>
  expandEnduranceSteps(prescription).some((step) => step.durationSeconds ?? step.distanceMetres)

/** Each planned step beside the observation at its position. */
export function recordedSteps(
  prescription: EndurancePrescription,
  observations: GuideObservations,
  formatter: RunningStepFormatter,
) {
  const { formatting } = formatter
  return expandEnduranceSteps(prescription).flatMap((step, index) => {
    const observed = observations.steps[index]
    if (!observed) return []
    const { durationSeconds, distanceMetres, effort, outcome } = observed
    const wasDone = durationSeconds > 0 && performed.includes(outcome)
    return {
      key: step.key,
      name: dotted(formatter.stepLabel(step), step.repetition && `${step.repetition}/${step.repetitions}`),
      outcome: enduranceStepOutcome(step, observed),
      target: formatter.stepTarget(step),
      actual:
        wasDone && dotted(formatClock(durationSeconds), distanceMetres && preciseDistance(distanceMetres, formatting)),
      effort,
    }
  })
}
