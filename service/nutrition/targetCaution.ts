import type { NutrientCode } from '@/contract/records/nutrients'
import { SexAtBirth } from '@/contract/records/profileFacts'
import { ThresholdOperator } from '@/contract/records/target'
import type { TargetBounds } from '@/foundation/targets/targetEvaluation'
import { labUnit } from '../health/labUnits'
import { isKnownOf } from '../health/medicalNames'
import { readingsOf } from '../health/observations'
import { adultBasics, type PersonBasics } from '../profile/personBasics'
import type { Workspace } from '../storage/workspace'
import { numberText } from '../wording/numberText'
import { textOf } from '../wording/texts'
import { dailyEnergyNeed, isPregnancy, type LifeStage, needSpread, restingEnergyNeed } from './referenceIntakes'

/**
 * The least that diets prescribe without medical care, in kilocalories a day: AHA/ACC/TOS, guideline for the management
 * of overweight and obesity, 2013. For overweight adults that is about this share of their resting energy or more.
 */
const leastInDiets = { female: 1200, male: 1500 }
const leastOfRest = 0.8
const roundingOfTargets = 10

/** What a target asks for at the least, or all that it allows. */
const leastOf = ({ operator, value, lowerValue }: TargetBounds): number | null =>
  operator === ThresholdOperator.Range ? lowerValue : value

type Caution = { readonly key: string; readonly value?: number }

function energyCaution(target: TargetBounds, basics: PersonBasics, stage: LifeStage, training: number): Caution | null {
  const least = leastOf(target)
  if (least === null) return null
  const known = adultBasics(basics)
  if (known && stage) {
    // Milk may come from the body's own fat; a child that is carried must not go short.
    const needOf = (of: LifeStage) => (dailyEnergyNeed(known, of) + training) * (1 - needSpread)
    const isTooLittle = least < needOf(isPregnancy(stage) ? stage : null) - roundingOfTargets
    return isTooLittle ? { key: 'belowNeed', value: needOf(stage) } : null
  }
  const resting = basics.restingEnergy ?? (known && restingEnergyNeed(known))
  if (resting !== null && least < resting * leastOfRest) return { key: 'belowRest', value: resting }
  return least < leastInDiets[basics.sex === SexAtBirth.Male ? 'male' : 'female'] ? { key: 'belowDiets' } : null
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
  if (code === 'energy') return isPersonal ? energyCaution(target, basics, stage, training) : null
  if (code === 'potassium') return !isPersonal && mayKeepPotassium(workspace) ? { key: 'kidneys' } : null
  if (code === 'vitamin_k') {
    return !isPersonal && isKnownOf(workspace, 'vitaminKBlocker') ? { key: 'bloodThinner' } : null
  }
  const isPregnant = isPregnancy(stage)
  if (code === 'vitamin_a_rae') return isPregnant ? { key: 'liver' } : null
  return code === 'alcohol' && stage ? { key: isPregnant ? 'alcoholInPregnancy' : 'alcoholInMilk' } : null
}

/** What the person has to know beside a target, which alone would comfort falsely. */
export function targetCaution(...about: Parameters<typeof cautionOf>): string | undefined {
  const [workspace] = about
  const { locale } = workspace.person()
  const caution = cautionOf(...about)
  if (!caution) return undefined
  const value = caution.value === undefined ? '' : numberText(locale, Math.round(caution.value / 10) * 10)
  return textOf(locale, `nutrients.caution.${caution.key}`, { value })
}
