import { type NutrientCode, nutrientCatalogue } from '@/contract/records/nutrients'
import { SexAtBirth } from '@/contract/records/profileFacts'
import { maximumTarget, minimumTarget, rangeTarget } from '@/foundation/targets/targetBuilders'
import type { TargetBounds } from '@/foundation/targets/targetEvaluation'
import type { KnownBasics } from '../profile/personBasics'

/** One value for every adult, or values by the age from which they hold. */
type ByAge = number | Readonly<Record<number, number>>
type Intake = ByAge | Readonly<Record<'female' | 'male', ByAge>>

/** What an adult needs of a nutrient each day, in its unit. */
const needs: Partial<Record<NutrientCode, Intake>> = {
  fiber: { female: { 19: 25, 51: 21 }, male: { 19: 38, 51: 30 } },
  ala: { female: 1.1, male: 1.6 },
  linoleic_acid: { female: { 19: 12, 51: 11 }, male: { 19: 17, 51: 14 } },

  vitamin_a_rae: { female: 700, male: 900 },
  thiamin: { female: 1.1, male: 1.2 },
  riboflavin: { female: 1.1, male: 1.3 },
  niacin: { female: 14, male: 16 },
  pantothenic_acid: 5,
  vitamin_b6: { female: { 19: 1.3, 51: 1.5 }, male: { 19: 1.3, 51: 1.7 } },
  biotin: 30,
  folate: 400,
  vitamin_b12: 2.4,
  vitamin_c: { female: 75, male: 90 },
  vitamin_d: { 19: 15, 71: 20 },
  vitamin_e: 15,
  vitamin_k: { female: 90, male: 120 },
  choline: { female: 425, male: 550 },

  calcium: { female: { 19: 1000, 51: 1200 }, male: { 19: 1000, 71: 1200 } },
  copper: 0.9,
  iodine: 150,
  iron: { female: { 19: 18, 51: 8 }, male: 8 },
  magnesium: { female: { 19: 310, 31: 320 }, male: { 19: 400, 31: 420 } },
  manganese: { female: 1.8, male: 2.3 },
  phosphorus: 700,
  potassium: 3510,
  selenium: 55,
  zinc: { female: 8, male: 11 },
}

const limits: Partial<Record<NutrientCode, number>> = { sodium: 2000, caffeine: 400 }

/** Where pregnancy differs from the above. */
const needsInPregnancy: Partial<Record<NutrientCode, Intake>> = {
  fiber: 28,
  ala: 1.4,
  linoleic_acid: 13,

  vitamin_a_rae: 770,
  thiamin: 1.4,
  riboflavin: 1.4,
  niacin: 18,
  pantothenic_acid: 6,
  vitamin_b6: 1.9,
  folate: 600,
  vitamin_b12: 2.6,
  vitamin_c: 85,
  choline: 450,

  copper: 1,
  iodine: 220,
  iron: 27,
  magnesium: { 19: 350, 31: 360 },
  manganese: 2,
  selenium: 60,
  zinc: 11,
}
const limitsInPregnancy: typeof limits = { caffeine: 200 }
/** In kilocalories a day, by trimester. */
const energyForPregnancy = [0, 340, 450]

export interface Pregnancy {
  /** 1 to 3; null is unknown. */
  readonly trimester: number | null
}

/** By how much people who are alike in all that is known differ in what they use. */
export const needSpread = 0.1

const caloriesInGram = { carbohydrate: 4, fat: 9 }
const proteinForKilogram = { usual: 0.8, pregnant: 1.1 }

function atAge(intake: Intake, { age, sex }: KnownBasics): number {
  const byAge = typeof intake === 'object' && 'female' in intake ? intake[sex] : intake
  if (typeof byAge === 'number') return byAge
  const bands = Object.entries(byAge).filter(([from]) => Number(from) <= age)
  return bands.at(-1)?.[1] ?? 0
}

/** What an adult who moves a little uses in a day, in kilocalories. */
export function dailyEnergyNeed({ age, sex, height, weight }: KnownBasics, pregnancy: Pregnancy | null): number {
  const need =
    sex === SexAtBirth.Female
      ? 575.77 - 7.01 * age + 6.6 * height + 12.14 * weight
      : 581.47 - 10.83 * age + 8.3 * height + 14.94 * weight
  return need + ((pregnancy && energyForPregnancy[(pregnancy.trimester ?? 2) - 1]) ?? 0)
}

const toTens = (value: number) => Math.round(value / 10) * 10

/** The general recommendations for a person, in the order of the nutrient catalogue. */
export function referenceIntakes(
  basics: KnownBasics,
  pregnancy: Pregnancy | null = null,
): ReadonlyMap<NutrientCode, TargetBounds> {
  const energy = dailyEnergyNeed(basics, pregnancy)
  const share = (from: number, through: number, calories: number) =>
    rangeTarget(Math.round((energy * from) / calories), Math.round((energy * through) / calories))
  const targets: Partial<Record<NutrientCode, TargetBounds>> = {
    energy: rangeTarget(toTens(energy * (1 - needSpread)), toTens(energy * (1 + needSpread))),
    protein: minimumTarget(Math.round(basics.weight * proteinForKilogram[pregnancy ? 'pregnant' : 'usual'])),
    carbohydrate: share(0.45, 0.65, caloriesInGram.carbohydrate),
    fat: share(0.2, 0.35, caloriesInGram.fat),
    saturated_fat: maximumTarget(Math.round((energy * 0.1) / caloriesInGram.fat)),
    added_sugars: maximumTarget(Math.round((energy * 0.1) / caloriesInGram.carbohydrate)),
  }
  return new Map(
    nutrientCatalogue.flatMap(({ code }): [NutrientCode, TargetBounds][] => {
      const need = (pregnancy && needsInPregnancy[code]) ?? needs[code]
      const limit = (pregnancy && limitsInPregnancy[code]) ?? limits[code]
      const target =
        targets[code] ?? (need === undefined ? limit && maximumTarget(limit) : minimumTarget(atAge(need, basics)))
      return target ? [[code, target]] : []
    }),
  )
}
