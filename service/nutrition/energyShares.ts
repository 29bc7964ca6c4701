import type { NutrientCode } from '@/contract/records/nutrients'
import { ThresholdOperator } from '@/contract/records/target'
import { sum } from '@/foundation/numbers/statistics'
import { maximumTarget, minimumTarget, rangeTarget } from '@/foundation/targets/targetBuilders'
import type { TargetBounds } from '@/foundation/targets/targetEvaluation'

const macronutrients = ['protein', 'carbohydrate', 'fat'] as const
type Macronutrient = (typeof macronutrients)[number]

/** The person's own targets that the recommended ones make room for. */
export type OwnTargets = Partial<Record<'energy' | Macronutrient, TargetBounds>>

const caloriesInGram = { protein: 4, carbohydrate: 4, fat: 9 }
/** National Academies, Dietary Reference Intakes, 2005. */
const shares = { carbohydrate: { least: 0.45, most: 0.65 }, fat: { least: 0.2, most: 0.35 } }
/** What these leave, so that all three can be met together. */
const mostProteinNeed = 1 - shares.carbohydrate.least - shares.fat.least
/** Of saturated fat and of added sugars each: World Health Organization. */
const mostOfUnwanted = 0.1

/** The amount that a target speaks of: the middle of a range. */
export const aimOf = ({ value, lowerValue, upperValue }: TargetBounds): number | null =>
  lowerValue !== null && upperValue !== null ? (lowerValue + upperValue) / 2 : value

interface Span {
  readonly least: number
  readonly most: number
}

/** What a target asks for at the least, and what it allows at the most. */
export const spanOf = ({ operator, value, lowerValue, upperValue }: TargetBounds): Span => ({
  least: operator === ThresholdOperator.Maximum ? 0 : (lowerValue ?? value ?? 0),
  most: upperValue ?? (operator === ThresholdOperator.Minimum ? null : value) ?? Infinity,
})

function targetFor({ least, most }: Span): TargetBounds | null {
  if (least > 0) return most < Infinity ? rangeTarget(least, most) : minimumTarget(least)
  return most < Infinity ? maximumTarget(most) : null
}

/**
 * What the energy of a day is made of. All of it can be met together with that energy, and with the targets that the
 * person has set for a part of it.
 */
export function energyShares(
  energy: number,
  proteinNeed: number,
  own: OwnTargets = {},
): Partial<Record<NutrientCode, TargetBounds>> {
  const grams = (code: Macronutrient, share: number) => (energy * share) / caloriesInGram[code]
  const shareOf = (code: 'carbohydrate' | 'fat', other: 'carbohydrate' | 'fat'): Span => {
    const isNeededForRest = own[other] && spanOf(own[other]).most < grams(other, shares[other].least)
    const { least, most } = shares[code]
    return {
      least: Math.round(grams(code, least)),
      most: isNeededForRest ? Infinity : Math.round(grams(code, most)),
    }
  }
  const recommended: Readonly<Record<Macronutrient, Span>> = {
    protein: { least: Math.round(Math.min(proteinNeed, grams('protein', mostProteinNeed))), most: Infinity },
    carbohydrate: shareOf('carbohydrate', 'fat'),
    fat: shareOf('fat', 'carbohydrate'),
  }
  const calories = (end: keyof Span, codes: readonly Macronutrient[]) =>
    sum(codes.map((code) => (own[code] ? spanOf(own[code]) : recommended[code])[end] * caloriesInGram[code]))

  const free = macronutrients.filter((code) => !own[code])
  const taken = macronutrients.filter((code) => own[code])
  const left = Math.max(0, energy - calories('least', taken))
  const room = Math.min(1, left / calories('least', free))
  const isTooLittle = calories('most', macronutrients) < energy
  const targets = free.flatMap((code) => {
    const { least, most } = recommended[code]
    const target = targetFor({
      least: room < 1 ? Math.floor(least * room) : least,
      most: isTooLittle ? Infinity : most,
    })
    return target ? [[code, target] as const] : []
  })
  return {
    ...Object.fromEntries(targets),
    saturated_fat: maximumTarget(Math.round(grams('fat', mostOfUnwanted))),
    added_sugars: maximumTarget(Math.round(grams('carbohydrate', mostOfUnwanted))),
  }
}
