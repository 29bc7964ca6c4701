/*
 * Keeps two settings of the person, the followed nutrients and their own targets, and changes them
 * one nutrient at a time. Both changes first look the code up in the catalogue, then check the
 * limit, and save only after that, so a refused request leaves the setting as it was. A changed
 * target also goes into the timeline with its state before and after, while a change in tracking
 * does not.
 */
import { coreNutrientCodes, type NutrientCode, nutrientCatalogue } from '@/contract/records/nutrients'
import type { NutrientTracking, NutritionTargetUpsert } from '@/contract/records/nutritionLog'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import type { TargetBounds } from '@/foundation/targets/targetEvaluation'
import { Refusal } from '../http/refusal'
import { addChange } from '../timeline/changes'
import { kind, type Workspace } from '../storage/workspace'
import { targetText } from '../wording/targetText'
import { textOf } from '../wording/texts'
import { nutrientName, nutrientUnit } from './workspaceMeal'

/** Targets that the person set in place of the general recommendation. */
export const personalTargetsKind = kind<Partial<Record<NutrientCode, TargetBounds>>>('nutrition_targets')

/** Nutrients that the person follows beside the ones that everybody does. */
export const trackedNutrientsKind = kind<NutrientCode[]>('tracked_nutrients')
/** Together with those of everybody no more than a read may hold. */
export const mostTracked = 40 - coreNutrientCodes.length

/** What the person tracks, or has set a target for. */
export function chosenNutrients(workspace: Workspace): NutrientCode[] {
  const own = workspace.setting(personalTargetsKind) ?? {}
  const tracked = workspace.setting(trackedNutrientsKind) ?? []
  // Going through the catalogue gives its order and names a nutrient once, even if it is both
  // tracked and has a target.
  return nutrientCatalogue.flatMap(({ code }) => (own[code] || tracked.includes(code) ? code : []))
}

/** In any unit far more than a person can eat. */
const largestTarget = 1_000_000_000

function nutrientCode(metricCode: string): NutrientCode {
  const nutrient = nutrientCatalogue.find(({ code }) => code === metricCode)
  if (!nutrient) throw new Refusal(422, 'There is no such nutrient.')
  return nutrient.code
}

export function trackNutrient(workspace: Workspace, { metricCode, tracked }: NutrientTracking): null {
  const code = nutrientCode(metricCode)
  // The nutrient itself is left out before counting. Tracking it again therefore works at the
  // limit and adds no duplicate, though it moves to the end of the list.
  const others = (workspace.setting(trackedNutrientsKind) ?? []).filter((candidate) => candidate !== code)
  if (tracked && others.length === mostTracked) {
    throw new Refusal(422, textOf(workspace.person().locale, 'nutrients.trackingLimit', { count: mostTracked }))
  }
  workspace.saveSetting(trackedNutrientsKind, tracked ? [...others, code] : others)
  return null
}

/** Without a target the general recommendation counts again. */
export function setNutritionTarget(workspace: Workspace, { metricCode, target }: NutritionTargetUpsert): null {
  const { locale } = workspace.person()
  const code = nutrientCode(metricCode)
  // Taking the old target out serves two ends: it is the timeline's "before", and the rest can be
  // saved as it is when the target is removed.
  const { [code]: before, ...others } = workspace.setting(personalTargetsKind) ?? {}
  // Bounds that the request leaves out are stored as null: a target with only a lowerValue of 50
  // gets null for value and upperValue.
  const none = { value: null, lowerValue: null, upperValue: null }
  const after: TargetBounds | undefined = target ? { ...none, ...target } : undefined
  if (after && [after.value, after.lowerValue, after.upperValue].some((bound) => (bound ?? 0) > largestTarget)) {
    throw new Refusal(422, textOf(locale, 'nutrients.targetTooHigh'))
  }
  workspace.saveSetting(personalTargetsKind, after ? { ...others, [code]: after } : others)
  // Gives null where there is no target, so a first target has no "before" and a removed one no
  // "after".
  const described = (of: TargetBounds | undefined) =>
    of ? { title: nutrientName(locale, code), description: targetText(of, nutrientUnit(code), locale) } : null
  addChange(workspace, {
    entityType: TimelineEntityType.Target,
    action: TimelineChangeAction.TargetChange,
    beforeData: described(before),
    afterData: described(after),
    destination: `/nutrients/${code}`,
  })
  return null
}
