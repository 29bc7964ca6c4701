/*
 * Unrolls a prescription into the flat list of steps as performed, and sums time and distance over
 * that list, so a block counts once per repetition.
 */
import type { EndurancePrescription, EnduranceRange, EnduranceStep } from './endurancePrescription'

/** One performed step; `key` names it in recordings and plan entries. */
export interface ExpandedEnduranceStep extends EnduranceStep {
  key: string
  /**
   * Zero-based position in the whole unrolled list, not within a block.
   */
  index: number
  /**
   * Counted from 1; absent, like the two fields below, on a step outside a block.
   */
  repetition?: number
  repetitions?: number
  blockId?: string
}

export function expandEnduranceSteps(prescription: Pick<EndurancePrescription, 'steps'>): ExpandedEnduranceStep[] {
  const expanded: ExpandedEnduranceStep[] = []
  for (const element of prescription.steps) {
    if (element.repeat === undefined) {
      expanded.push({ ...element, key: element.id, index: expanded.length })
      continue
    }
    for (let repetition = 0; repetition < element.repeat; repetition++) {
      for (const step of element.steps) {
        // The second round of `effort` in `repeats` gets the key `repeats:1:effort` and
        // `repetition` 2. Without the round in the key, all rounds would share one.
        expanded.push({
          ...step,
          key: `${element.id}:${repetition}:${step.id}`,
          index: expanded.length,
          repetition: repetition + 1,
          repetitions: element.repeat,
          blockId: element.id,
        })
      }
    }
  }
  return expanded
}

export interface EnduranceTotals {
  durationSeconds: EnduranceRange | null
  distanceMetres: EnduranceRange | null
}

export function enduranceTotals(prescription: Pick<EndurancePrescription, 'steps'>): EnduranceTotals {
  const steps = expandEnduranceSteps(prescription)
  const total = (field: 'durationSeconds' | 'distanceMetres'): EnduranceRange | null => {
    const sum = { lower: 0, upper: 0 }
    for (const step of steps) {
      const range = step[field]
      // A partial sum would understate the workout, so one missing range makes the total null.
      if (!range) return null
      sum.lower += range.lower
      sum.upper += range.upper
    }
    return sum
  }
  return { durationSeconds: total('durationSeconds'), distanceMetres: total('distanceMetres') }
}
