/*
 * Gathers what the page of one nutrient shows, or null for a code outside the catalogue. The
 * target and its kind come from the marker of the nutrient or else from its recommendation. The
 * average comes from the attainment where one is passed and otherwise from the readings. Names and
 * descriptions are looked up by code in the message keys.
 */
import { NutritionWindowCode, type WorkspaceNutrition } from '@/contract/reads/nutrition'
import { nutrientCatalogue, nutrientReferenceSources, type ReferencePublication } from '@/contract/records/nutrients'
import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import { keyedLabel } from '@/core/locale/keyedLabel'
import type { CatalogueEntry } from '@/features/library/catalogue/CatalogueDetail.vue'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { metricGroupNameKeys } from '@/messages/codes/metricKeys'
import { nutrientDescriptionKeys, nutrientFoodKeys } from '@/messages/codes/nutrientKeys'
import type { NutrientAttainment } from '../insights/nutrientAttainment'
import { nutrientLabel } from './nutrientLabels'

export interface NutrientPage extends CatalogueEntry {
  readonly recommendation: string | null
  /** Where the recommendation comes from. */
  readonly recommendationKind: string | null
  /** What the person has to know beside it. */
  readonly caution: string | null
  /** The daily average in the window. */
  readonly statistic: string | null
  /** Without those that the person must avoid. */
  readonly foods: string
  readonly sources: readonly ReferencePublication[]
}

export function nutrientPageModel(
  {
    nutrition,
  }: { readonly nutrition: Pick<WorkspaceNutrition, 'markers' | 'recommendations' | 'nutrientReadings' | 'safeFoods'> },
  code: string,
  text: TextFunction,
  formatAmount: (amount: WorkspaceValue) => string,
  window: NutritionWindowCode = NutritionWindowCode.ThirtyDays,
  attainment?: NutrientAttainment,
): NutrientPage | null {
  const isIt = (entry: { readonly code: string }) => entry.code === code
  const nutrient = nutrientCatalogue.find(isIt)
  if (!nutrient) return null
  const marker = nutrition.markers.find(isIt)
  // The marker takes precedence over the recommendation for both the target label and its kind, so
  // the two texts describe the same source.
  const source = marker ?? nutrition.recommendations.find(isIt)

  function statistic(): string | null {
    // An attainment settles the matter alone: if it has no average for the window, the statistic
    // is null, and the readings are not consulted.
    if (attainment) return attainment.hasAverage(window) ? attainment.aggregateUncertaintyDescription(window) : null
    // The general readings are used only without a marker. A marker that lacks the window gives
    // null, even if the general readings have it.
    const reading = (marker ?? nutrition.nutrientReadings.find(isIt))?.readings.find(({ period }) => period === window)
    return reading?.current ? formatAmount(reading.current) : null
  }

  function recommendationKind(): string | null {
    if (!source) return null
    // Asked before the source's own flag, since a personal target may stand beside a
    // recommendation that is a general reference.
    if (attainment?.isPersonalTarget) return text('nutrients.personalTarget')
    return text(source.generalReference ? 'nutrients.generalReference' : 'nutrients.programTarget')
  }

  // For the foods, `??` matters: an empty text in `safeFoods` is kept, because falling back to the
  // general list could name foods that the person must avoid. The caution is read from the
  // recommendations even where a marker supplies the target.
  return {
    label: nutrientLabel(code, code, text),
    description: keyedLabel(text, nutrientDescriptionKeys, code, ''),
    groupLabel: keyedLabel(text, metricGroupNameKeys, nutrient.groupCode, ''),
    recommendation: source?.targetLabel ?? null,
    recommendationKind: recommendationKind(),
    caution: nutrition.recommendations.find(isIt)?.caution ?? null,
    statistic: statistic(),
    foods: nutrition.safeFoods?.find(isIt)?.foods ?? keyedLabel(text, nutrientFoodKeys, code, ''),
    sources: nutrientReferenceSources(code, nutrient.groupCode),
  }
}
