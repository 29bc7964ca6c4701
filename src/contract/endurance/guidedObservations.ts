/*
 * Compares what was observed during a guided workout with its prescription, and converts the
 * observations into record entries. Both are matched by position and step key against the unrolled
 * prescription, so observations must list the steps in that order, skipped ones included. Building
 * entries does not depend on the completion check: it goes by the recorded outcome as it stands.
 */
import { z } from 'zod'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { instant, text } from '@/contract/records/textFormats'
import { EndurancePrescriptionSchema } from './endurancePrescription'
import type { EndurancePrescription } from './endurancePrescription'
import { expandEnduranceSteps } from './enduranceSteps'
import type { ExpandedEnduranceStep } from './enduranceSteps'
import { segmentRoles } from './segmentRoles'

export const GuideStepOutcome = {
  NotStarted: 'not_started',
  Completed: 'completed',
  Partial: 'partial',
  Skipped: 'skipped',
} as const
export type GuideStepOutcome = (typeof GuideStepOutcome)[keyof typeof GuideStepOutcome]

/**
 * A step key may be longer than an authored id, because inside a block it joins the block id, the
 * repetition and the step id. A duration of zero is accepted, whereas a distance is either
 * positive or absent.
 */
const GuideStepObservationSchema = z.object({
  stepKey: text(1, 250),
  entryKey: z.uuid(),
  outcome: z.enum(GuideStepOutcome),
  durationSeconds: z.int().min(0).max(86_400),
  distanceMetres: z.number().positive().max(1_000_000).optional(),
  elevationGainMetres: z.number().min(0).optional(),
  effort: z.number().min(1).max(10).optional(),
})
export type GuideStepObservation = z.infer<typeof GuideStepObservationSchema>

/**
 * The limit of 100 observed steps equals the limit on unrolled steps in a prescription.
 */
export const GuideObservationsSchema = z.object({
  recordedAt: instant,
  backpackWeightKg: z.number().min(0).optional(),
  steps: z.array(GuideStepObservationSchema).min(1).max(100),
})
export type GuideObservations = z.infer<typeof GuideObservationsSchema>

export const EnduranceGuideSchema = z.object({
  prescription: EndurancePrescriptionSchema,
  observations: GuideObservationsSchema,
})
export type EnduranceGuide = z.infer<typeof EnduranceGuideSchema>

/** Going longer or farther than asked still completes a step, so only the lower bounds count. */
export function enduranceStepOutcome(
  step: Pick<ExpandedEnduranceStep, 'durationSeconds' | 'distanceMetres'>,
  observed: Pick<GuideStepObservation, 'outcome' | 'durationSeconds' | 'distanceMetres'>,
): GuideStepOutcome {
  // Only a claim of completion is tested, so this function can lower an outcome but never raise
  // it.
  if (observed.outcome !== GuideStepOutcome.Completed) return observed.outcome
  // Time must have passed even for an open step. A distance goal without a measured distance
  // counts as not reached.
  const reached =
    observed.durationSeconds > 0 &&
    (step.durationSeconds === undefined || observed.durationSeconds >= step.durationSeconds.lower) &&
    (step.distanceMetres === undefined ||
      (observed.distanceMetres !== undefined && observed.distanceMetres >= step.distanceMetres.lower))
  return reached ? GuideStepOutcome.Completed : GuideStepOutcome.Partial
}

export function enduranceGuideCompleted(prescription: EndurancePrescription, observations: GuideObservations): boolean {
  const steps = expandEnduranceSteps(prescription)
  // The lengths are compared because `every` walks the prescription alone and would not notice
  // surplus observations.
  return (
    steps.length === observations.steps.length &&
    steps.every((step, index) => {
      const observed = observations.steps[index]
      return observed?.stepKey === step.key && enduranceStepOutcome(step, observed) === GuideStepOutcome.Completed
    })
  )
}

export function guideObservationEntries(
  prescription: EndurancePrescription,
  observations: GuideObservations,
): { key: string; values: FieldValue[]; completedAt: string }[] {
  const steps = expandEnduranceSteps(prescription)
  const observed = observations.steps
  // Checked before any entry is built, so a mismatch gives an error and no partial result. Entry
  // keys must differ because each one becomes the key of its own entry.
  if (
    observed.length !== steps.length ||
    steps.some((step, index) => step.key !== observed[index]?.stepKey) ||
    new Set(observed.map((step) => step.entryKey)).size !== observed.length
  ) {
    throw new Error('The running steps changed. Keep the observations with their original workout.')
  }
  return steps.flatMap((step, index) => {
    const observation = observed[index]
    // A partial step passes and keeps the time and distance it reached.
    if (
      observation === undefined ||
      observation.outcome === GuideStepOutcome.Skipped ||
      observation.outcome === GuideStepOutcome.NotStarted ||
      observation.durationSeconds === 0
    ) {
      return []
    }
    const values: FieldValue[] = [
      { fieldCode: 'duration', value: observation.durationSeconds },
      { fieldCode: 'segment_role', value: segmentRoles[step.kind] },
    ]
    // The property names become field codes, in this order. A backpack weight of 0 turns into
    // undefined and is left out, while an elevation gain of 0 is kept.
    const measured = {
      distance: observation.distanceMetres,
      elevation_gain: observation.elevationGainMetres,
      perceived_exertion: observation.effort,
      weight: observations.backpackWeightKg || undefined,
    }
    for (const [fieldCode, value] of Object.entries(measured)) {
      if (value !== undefined) values.push({ fieldCode, value })
    }
    // Each entry carries the time of the recording as a whole, not that of its step.
    return [{ key: observation.entryKey, values, completedAt: observations.recordedAt }]
  })
}
