import { type NutrientCode, nutrientCatalogue } from '@/contract/records/nutrients'
import { SexAtBirth } from '@/contract/records/profileFacts'
import { maximumTarget, minimumTarget, rangeTarget } from '@/foundation/targets/targetBuilders'
import type { TargetBounds } from '@/foundation/targets/targetEvaluation'
import type { ProgramChange } from '../programmes/programChanges'
import { adultBasics, isMinor, type KnownBasics, type PersonBasics } from '../profile/personBasics'
import { aimOf, energyShares, type OwnTargets } from './energyShares'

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
 * More than this each day may do harm, from food and supplements together, by the age from which it holds: European Food
 * Safety Authority, tolerable upper intake levels, and where it has none, National Academies, Dietary Reference Intakes.
 * A limit that counts only supplements, or retinol without the carotenes, is missing here, since a sum of all that was
 * eaten says nothing of it.
 */
const limits: Partial<Record<NutrientCode, Readonly<Record<number, number>>>> = {
  vitamin_b6: { 1: 3.2, 4: 4.5, 7: 6.1, 11: 8.6, 15: 10.7, 18: 12 },
  vitamin_c: { 1: 400, 4: 650, 11: 1200, 15: 1800, 18: 2000 },
  vitamin_d: { 1: 50, 11: 100 },
  vitamin_e: { 1: 100, 4: 120, 7: 160, 11: 220, 15: 260, 18: 300 },
  choline: { 1: 1000, 11: 2000, 15: 3000, 18: 3500 },

  calcium: { 1: 2500, 11: 3000, 18: 2500, 51: 2000 },
  copper: { 1: 1, 4: 2, 7: 3, 11: 4, 18: 5 },
  iodine: { 1: 200, 4: 250, 7: 300, 11: 450, 15: 500, 18: 600 },
  iron: { 1: 10, 4: 15, 7: 20, 11: 30, 15: 35, 18: 40 },
  manganese: { 1: 2, 4: 3, 11: 5, 15: 7, 18: 8 },
  phosphorus: { 1: 3000, 11: 4000, 71: 3000 },
  selenium: { 1: 70, 4: 95, 7: 130, 11: 180, 15: 230, 18: 255 },
  sodium: { 1: 1200, 4: 1500, 11: 1800, 15: 2000 },
  zinc: { 1: 7, 4: 10, 7: 12, 11: 18, 15: 22, 18: 25 },

  caffeine: { 18: 400 },
  // UK Chief Medical Officers, 2016: 112 g a week.
  alcohol: { 0: 0, 18: 16 },
}
/** European Food Safety Authority, 2015: in milligrams for each kilogram of a child. */
const childsCaffeine = 3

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
const limitsForChild: Partial<Record<NutrientCode, number>> = { caffeine: 200, alcohol: 0 }
const limitsInPregnancy: typeof limitsForChild = { ...limitsForChild, phosphorus: 3500 }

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
  /** After a birth, while nobody has told otherwise. */
  readonly isAssumed: boolean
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

/** What a body gives away with its milk a day, in kilocalories. */
export const energyInMilk = (stage: LifeStage): number => (isPregnancy(stage) ? 0 : ofStage(stage).energy)

/** By how much people who are alike in all that is known differ in what they use. */
export const needSpread = 0.1

/**
 * The least that diets prescribe without medical care, in kilocalories a day: AHA/ACC/TOS, guideline for the management
 * of overweight and obesity, 2013. For overweight adults that is about four fifths of their resting energy or more.
 */
export const leastInDiets = { female: 1200, male: 1500 }

const bandAt = (bands: Readonly<Record<number, number>>, age: number): number | undefined =>
  Object.entries(bands)
    .filter(([from]) => Number(from) <= age)
    .at(-1)?.[1]

function needAt(intake: Intake, { age, sex }: KnownBasics): number {
  const byAge = typeof intake === 'object' && 'female' in intake ? intake[sex] : intake
  return typeof byAge === 'number' ? byAge : (bandAt(byAge, age) ?? 0)
}

function limitAt(code: NutrientCode, { age, weight }: Basics): number | undefined {
  const bands = limits[code]
  if (!bands || age === null) return undefined
  return code === 'caffeine' && isMinor({ age }) && weight !== null
    ? Math.round(childsCaffeine * weight)
    : bandAt(bands, age)
}

/** What is too much of a nutrient a day, be it for a child that is carried or fed; null where no limit is known. */
export function upperIntake(code: NutrientCode, person: Basics, stage: LifeStage): number | null {
  const { limits: ofChild }: { limits: typeof limitsForChild } = ofStage(stage)
  const lowest = Math.min(ofChild[code] ?? Infinity, limitAt(code, person) ?? Infinity)
  return lowest < Infinity ? lowest : null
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

/** What somebody eats by: a programme may ask for less or more than the need, and their own targets stand. */
export interface Eating {
  /** What training usually takes a day, in kilocalories: it only ever adds to the need. */
  readonly training?: number
  readonly program?: Pick<ProgramChange, 'deficit' | 'surplus' | 'protein'>
  /** Measured, in kilocalories a day. */
  readonly restingEnergy?: number | null
  readonly own?: OwnTargets
}

/** Around what is needed a day, and below it only as far as a diet may go. */
function recommendedEnergy(
  basics: KnownBasics,
  stage: LifeStage,
  { training = 0, program: { deficit = 0, surplus = 0 } = {}, restingEnergy }: Eating,
) {
  const need = (dailyEnergyNeed(basics, stage) + training) * (1 + surplus)
  const least = deficit > 0 ? Math.max(leastInDiets[basics.sex], restingEnergy ?? 0) : 0
  const energy = Math.max(need - deficit, least)
  const lower = Math.max(toTens(energy * (1 - needSpread)), Math.ceil(least / 10) * 10)
  return { energy, target: rangeTarget(lower, toTens(energy * (1 + needSpread))) }
}

/** At this body mass index weight becomes overweight, in kilograms for each square metre. */
const overweight = 25

/** Fat needs little protein: of the weight above the usual one a quarter counts, but never less than for everybody. */
function proteinNeed({ height, weight }: KnownBasics, stage: LifeStage, perKilogram = 0): number {
  const usual = Math.min(weight, overweight * (height / 100) ** 2)
  return Math.max(weight * ofStage(stage).protein, (usual + (weight - usual) / 4) * perKilogram)
}

/** What depends on the energy and the weight of a person. */
function energyTargets(
  basics: KnownBasics,
  stage: LifeStage,
  eating: Eating,
): Partial<Record<NutrientCode, TargetBounds>> {
  const { energy, target } = recommendedEnergy(basics, stage, eating)
  const { own = {} } = eating
  const eaten = (own.energy && aimOf(own.energy)) ?? energy
  return {
    energy: target,
    ...energyShares(eaten, proteinNeed(basics, stage, eating.program?.protein), own),
  }
}

type Basics = Pick<PersonBasics, 'age' | 'sex' | 'height' | 'weight'>

/**
 * The general recommendations for a person, in the order of the nutrient catalogue. The needs are those of adults; the
 * limits are known for every age, and what a child must not get holds for whoever carries or feeds it.
 */
export function referenceIntakes(
  person: Basics,
  stage: LifeStage = null,
  eating: Eating = {},
): ReadonlyMap<NutrientCode, TargetBounds> {
  const basics = adultBasics(person)
  const { needs: needsOfStage }: { needs: typeof needs } = ofStage(stage)
  const targets = basics && energyTargets(basics, stage, eating)
  const targetOf = (code: NutrientCode): TargetBounds | undefined => {
    const most = upperIntake(code, person, stage)
    const need = needsOfStage[code] ?? needs[code]
    if (basics && need !== undefined) return minimumTarget(needAt(need, basics), most)
    return targets?.[code] ?? (most === null ? undefined : maximumTarget(most))
  }
  return new Map(
    nutrientCatalogue.flatMap(({ code }): [NutrientCode, TargetBounds][] => {
      const target = targetOf(code)
      return target ? [[code, target]] : []
    }),
  )
}
