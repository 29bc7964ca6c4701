/*
 * Estimates how long planned training takes, in seconds. An endurance prescription is measured by
 * its steps; other exercises add up their sets, each from its own duration or from rest and
 * repetitions. Rough constants fill in what the plan doesn't tell.
 */
import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import { enduranceTotals } from '@/contract/endurance/enduranceSteps'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { Prescription } from '@/contract/exercises/prescription'
import { sum } from '@/foundation/numbers/statistics'

/**
 * Six minutes per kilometre: 5000 m take 1800 s.
 */
const secondsPerMetre = 0.36
const secondsPerRepetition = 4

export function plannedNumber(values: readonly FieldValue[] | undefined, code: string): number | undefined {
  const value = values?.find(({ fieldCode }) => fieldCode === code)?.value
  return typeof value === 'number' ? value : undefined
}

/** In seconds. */
export function workoutDurationEstimate(prescription: Pick<EndurancePrescription, 'steps'>): number {
  // The upper end of a range counts, and distance only where no duration is known.
  const { durationSeconds, distanceMetres } = enduranceTotals(prescription)
  return durationSeconds?.upper ?? (distanceMetres?.upper ?? 0) * secondsPerMetre
}

/** How long one planned exercise takes, in seconds. */
export function sessionDurationEstimate({ endurance, values, entries = [], restSeconds = 60 }: Prescription): number {
  if (endurance) return workoutDurationEstimate(endurance)
  const sets = entries.map((entry) => {
    const repetitions = plannedNumber(entry.values, 'repetitions')
    const work = repetitions === undefined ? 30 : repetitions * secondsPerRepetition
    // A set's own duration replaces rest and work together. Ten repetitions with the usual rest
    // take 60 + 40 = 100 s.
    return plannedNumber(entry.values, 'duration') ?? restSeconds + work
  })
  return (plannedNumber(values, 'duration') ?? 0) + sum(sets)
}
