import type { NutrientCode } from '@/contract/records/nutrients'
import { SexAtBirth } from '@/contract/records/profileFacts'
import type { TargetBounds } from '@/foundation/targets/targetEvaluation'
import { bodyMassIndex } from '../health/bodyMass'
import { labUnit } from '../health/labUnits'
import { isKnownOf } from '../health/medicalNames'
import { readingsOf } from '../health/observations'
import { adultBasics, type KnownBasics, type PersonBasics } from '../profile/personBasics'
import type { Workspace } from '../storage/workspace'
import { numberText } from '../wording/numberText'
import { textOf } from '../wording/texts'
import { spanOf } from './energyShares'
import {
  dailyEnergyNeed,
  isPregnancy,
  leastInDiets,
  type LifeStage,
  needSpread,
  restingEnergyNeed,
  upperIntake,
} from './referenceIntakes'
import { nutrientUnit } from './workspaceMeal'

/** About what the least of a diet is of an overweight adult's resting energy. */
const leastOfRest = 0.8
const roundingOfTargets = 10

/** World Health Organization. */
const underweight = 18.5

/** `value` is an energy unless a `unit` says otherwise. */
type Caution = { readonly key: string; readonly value?: number; readonly unit?: string }

function energyCaution(
  workspace: Workspace,
  target: TargetBounds,
  basics: PersonBasics,
  stage: LifeStage,
  training: number,
): Caution | null {
  const span = spanOf(target)
  // Where nothing is asked for, all that is allowed counts.
  const least = span.least || span.most
  const known = adultBasics(basics)
  const needOf = (person: KnownBasics, of: LifeStage) => (dailyEnergyNeed(person, of) + training) * (1 - needSpread)
  if (known && stage) {
    // Milk may come from the body's own fat; a child that is carried must not go short.
    const isTooLittle = least < needOf(known, isPregnancy(stage) ? stage : null) - roundingOfTargets
    return isTooLittle ? { key: 'belowNeed', value: needOf(known, stage) } : null
  }
  const bodyMass = known && bodyMassIndex(workspace, known)
  if (known && bodyMass !== null && bodyMass < underweight && least < needOf(known, null) - roundingOfTargets) {
    return { key: 'underweight', value: needOf(known, null) }
  }
  const resting = basics.restingEnergy ?? (known && restingEnergyNeed(known))
  if (resting !== null && least < resting * leastOfRest) return { key: 'belowRest', value: resting }
  return least < leastInDiets[basics.sex === SexAtBirth.Male ? 'male' : 'female'] ? { key: 'belowDiets' } : null
}

/** Nobody prescribes these. */
const neverPrescribed: readonly NutrientCode[] = ['alcohol', 'caffeine', 'sodium']

/** A target of the person's own that asks for more than is safe, as where the number on the bottle has another unit. */
function limitCaution(
  code: NutrientCode,
  target: TargetBounds,
  basics: PersonBasics,
  stage: LifeStage,
): Caution | null {
  const limit = upperIntake(code, basics, stage)
  const { least, most } = spanOf(target)
  if (limit === null || (most < Infinity ? most : least) <= limit) return null
  const key = code === 'vitamin_d' ? 'aboveLimitInUnits' : 'aboveLimitUnlessPrescribed'
  return { key: neverPrescribed.includes(code) ? 'aboveLimit' : key, value: limit, unit: nutrientUnit(code) }
}

/** In mmol/l; above it, laboratories call it too high. */
const mostPotassium = 5

/** The need for potassium is that of people who get rid of what is too much. */
function mayKeepPotassium(workspace: Workspace): boolean {
  const metric = 'serum_potassium'
  const [latest] = readingsOf(workspace, metric, { newestFirst: true, limit: 1 })
  const { value = 0, unit = '' } = latest?.body.data ?? {}
  return (labUnit(metric, unit)?.toFirst(value) ?? 0) > mostPotassium || isKnownOf(workspace, 'highPotassium')
}

function cautionOf(
  workspace: Workspace,
  code: NutrientCode,
  { target, isPersonal }: { target: TargetBounds; isPersonal: boolean },
  basics: PersonBasics,
  stage: LifeStage,
  training: number,
): Caution | null {
  if (code === 'energy') return isPersonal ? energyCaution(workspace, target, basics, stage, training) : null
  if (code === 'potassium') return !isPersonal && mayKeepPotassium(workspace) ? { key: 'kidneys' } : null
  if (code === 'vitamin_k') {
    return !isPersonal && isKnownOf(workspace, 'vitaminKBlocker') ? { key: 'bloodThinner' } : null
  }
  const isPregnant = isPregnancy(stage)
  if (code === 'vitamin_a_rae') return isPregnant ? { key: 'liver' } : null
  if (code === 'alcohol' && stage) return { key: isPregnant ? 'alcoholInPregnancy' : 'alcoholInMilk' }
  return isPersonal ? limitCaution(code, target, basics, stage) : null
}

/** What the person has to know beside a target, which alone would comfort falsely. */
export function targetCaution(...about: Parameters<typeof cautionOf>): string | undefined {
  const [workspace] = about
  const { locale } = workspace.person()
  const caution = cautionOf(...about)
  if (!caution) return undefined
  const { key, value = 0, unit } = caution
  const amount = unit ? `${numberText(locale, value)} ${unit}` : numberText(locale, Math.round(value / 10) * 10)
  return textOf(locale, `nutrients.caution.${key}`, { value: amount })
}
