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

/**
 * More than this each day may do harm, from food and supplements together: European Food Safety Authority, tolerable
 * upper intake levels, and where it has none, National Academies, Dietary Reference Intakes. A limit that counts only
 * supplements, or retinol without the carotenes, is missing here, since a sum of all that was eaten says nothing of it.
 */
const limits: Partial<Record<NutrientCode, ByAge>> = {
  vitamin_b6: 12,
  vitamin_c: 2000,
  vitamin_d: 100,
  vitamin_e: 300,
  choline: 3500,

  calcium: { 19: 2500, 51: 2000 },
  copper: 5,
  iodine: 600,
  iron: 40,
  manganese: 8,
  phosphorus: { 19: 4000, 71: 3000 },
  selenium: 255,
  sodium: 2000,
  zinc: 25,

  caffeine: 400,
}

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
/** Alcohol after the UK Chief Medical Officers, 2016; caffeine after the European Food Safety Authority, 2015. */
const limitsForChild = { caffeine: 200, alcohol: 0 } satisfies typeof limits
const limitsInPregnancy: typeof limits = { ...limitsForChild, phosphorus: 3500 }

/** National Academies, for the first year. Iron keeps its usual value, which holds again as soon as periods return. */
const needsWhileBreastfeeding: typeof needsInPregnancy = {
  fiber: 29,
  ala: 1.3,
  linoleic_acid: 13,

  vitamin_a_rae: 1300,
  thiamin: 1.4,
  riboflavin: 1.6,
  niacin: 17,
  pantothenic_acid: 7,
  vitamin_b6: 2,
  biotin: 35,
  folate: 500,
  vitamin_b12: 2.8,
  vitamin_c: 120,
  vitamin_e: 19,
  choline: 550,

  copper: 1.3,
  iodine: 290,
  manganese: 2.6,
  potassium: 3710,
  selenium: 70,
  zinc: 12,
}

/** In kilocalories a day, by trimester. */
const energyForPregnancy = [0, 340, 450]
/** European Food Safety Authority, 2013; less once the child eats too: National Academies, 2023. */
const energyForMilk = { firstHalfYear: 500, later: 380 }

export interface Pregnancy {
  /** 1 to 3; null is unknown. */
  readonly trimester: number | null
}

export interface Breastfeeding {
  /** The child is surely older than half a year. */
  readonly later: boolean
}

/** What changes the needs of an adult for a while. */
export type LifeStage = Pregnancy | Breastfeeding | null

export const isPregnancy = (stage: LifeStage): stage is Pregnancy => stage !== null && 'trimester' in stage

const ofStage = (stage: LifeStage) => {
  if (!stage) return { needs: {}, limits: {}, protein: 0.8, energy: 0 }
  return isPregnancy(stage)
    ? {
        needs: needsInPregnancy,
        limits: limitsInPregnancy,
        protein: 1.1,
        energy: energyForPregnancy[(stage.trimester ?? 2) - 1] ?? 0,
      }
    : {
        needs: needsWhileBreastfeeding,
        limits: limitsForChild,
        protein: 1.3,
        energy: energyForMilk[stage.later ? 'later' : 'firstHalfYear'],
      }
}

/** By how much people who are alike in all that is known differ in what they use. */
export const needSpread = 0.1

const caloriesInGram = { carbohydrate: 4, fat: 9 }

function atAge(intake: Intake, { age, sex }: KnownBasics): number {
  const byAge = typeof intake === 'object' && 'female' in intake ? intake[sex] : intake
  if (typeof byAge === 'number') return byAge
  const bands = Object.entries(byAge).filter(([from]) => Number(from) <= age)
  return bands.at(-1)?.[1] ?? 0
}

/** What an adult who moves a little uses in a day without training, in kilocalories: National Academies, 2023. */
export function dailyEnergyNeed({ age, sex, height, weight }: KnownBasics, stage: LifeStage): number {
  const need =
    sex === SexAtBirth.Female
      ? 575.77 - 7.01 * age + 6.6 * height + 12.14 * weight
      : 581.47 - 10.83 * age + 8.3 * height + 14.94 * weight
  return need + ofStage(stage).energy
}

/** What the body uses lying still, in kilocalories a day, after Mifflin and St Jeor. */
export const restingEnergyNeed = ({ age, sex, height, weight }: KnownBasics): number =>
  10 * weight + 6.25 * height - 5 * age + (sex === SexAtBirth.Female ? -161 : 5)

const toTens = (value: number) => Math.round(value / 10) * 10

/** What depends on the energy and the weight of a person. */
function energyTargets(
  basics: KnownBasics,
  stage: LifeStage,
  training: number,
): Partial<Record<NutrientCode, TargetBounds>> {
  const energy = dailyEnergyNeed(basics, stage) + training
  const share = (from: number, through: number, calories: number) =>
    rangeTarget(Math.round((energy * from) / calories), Math.round((energy * through) / calories))
  return {
    energy: rangeTarget(toTens(energy * (1 - needSpread)), toTens(energy * (1 + needSpread))),
    protein: minimumTarget(Math.round(basics.weight * ofStage(stage).protein)),
    carbohydrate: share(0.45, 0.65, caloriesInGram.carbohydrate),
    fat: share(0.2, 0.35, caloriesInGram.fat),
    saturated_fat: maximumTarget(Math.round((energy * 0.1) / caloriesInGram.fat)),
    added_sugars: maximumTarget(Math.round((energy * 0.1) / caloriesInGram.carbohydrate)),
  }
}

/**
 * The general recommendations for a person, in the order of the nutrient catalogue. What a child must not get holds
 * for whoever carries or feeds it, also where nothing else is known. `training` is what it usually takes a day, in
 * kilocalories: it only ever adds to the need.
 */
export function referenceIntakes(
  basics: KnownBasics | null,
  stage: LifeStage = null,
  training = 0,
): ReadonlyMap<NutrientCode, TargetBounds> {
  const { needs: needsOfStage, limits: limitsOfStage }: { needs: typeof needs; limits: typeof limits } = ofStage(stage)
  const targets = basics && energyTargets(basics, stage, training)
  const targetOf = (code: NutrientCode): TargetBounds | undefined => {
    if (!basics) return stage && code in limitsForChild ? maximumTarget(Number(limitsOfStage[code])) : undefined
    const need = needsOfStage[code] ?? needs[code]
    const limit = limitsOfStage[code] ?? limits[code]
    const most = limit === undefined ? null : atAge(limit, basics)
    if (need !== undefined) return minimumTarget(atAge(need, basics), most)
    return targets?.[code] ?? (most === null ? undefined : maximumTarget(most))
  }
  return new Map(
    nutrientCatalogue.flatMap(({ code }): [NutrientCode, TargetBounds][] => {
      const target = targetOf(code)
      return target ? [[code, target]] : []
    }),
  )
}
