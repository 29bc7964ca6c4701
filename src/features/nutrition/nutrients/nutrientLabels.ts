/*
 * Puts nutrient names and group names into the person's language and arranges nutrients by group.
 * The nutrients of a meal are grouped here, with the words that came with them as fallback, while
 * the tracking choices are handed to the shared catalogue grouping. Both take single names from
 * `nutrientLabel`.
 */
import { nutrientCatalogue, trackedNutrientCodes } from '@/contract/records/nutrients'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { keyedLabel } from '@/core/locale/keyedLabel'
import { type CatalogueGroup, catalogueGroupsWithFeatured } from '@/features/library/catalogue/catalogueGroups'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { metricGroupDescriptionKeys, metricGroupNameKeys, metricNameKeys } from '@/messages/codes/metricKeys'

export const nutrientLabel = (code: string, label: string, text: TextFunction): string =>
  keyedLabel(text, metricNameKeys, code, label)

interface LabelledNutrient {
  readonly code: string
  readonly label: string
  readonly groupLabel: string | null
}

export interface NutrientGroup<Nutrient> {
  readonly label: string | null
  readonly nutrients: Nutrient[]
}

/**
 * Built once when the module loads, so that grouping a meal needs no search through the catalogue
 * for each nutrient.
 */
const groupCodes: ReadonlyMap<string, string> = new Map(
  nutrientCatalogue.map(({ code, groupCode }) => [code, groupCode]),
)

/** The nutrients of a meal, in the person's language, by their groups in the order in which those appear. */
export function groupNutrientsByLabel<Nutrient extends LabelledNutrient>(
  { nutrients }: { readonly nutrients: readonly Nutrient[] },
  text: TextFunction,
): NutrientGroup<Nutrient>[] {
  const groups = new Map<string | null, Nutrient[]>()
  for (const nutrient of nutrients) {
    const groupCode = groupCodes.get(nutrient.code)
    // The catalogue's group wins over the label that came with the nutrient: zinc with a null
    // group label still joins the minerals. A nutrient outside the catalogue keeps its own group
    // label, which may be null.
    const groupLabel = groupCode
      ? keyedLabel(text, metricGroupNameKeys, groupCode, nutrient.groupLabel ?? groupCode)
      : nutrient.groupLabel
    // The key is the shown label, not the group code, so groups that read the same are merged, and
    // nutrients without any label share the null group.
    const group = groups.get(groupLabel) ?? []
    // A copy is stored, which leaves the meal's own nutrients untouched.
    group.push({ ...nutrient, groupLabel, label: nutrientLabel(nutrient.code, nutrient.label, text) })
    groups.set(groupLabel, group)
  }
  return [...groups].map(([label, grouped]) => ({ label, nutrients: grouped }))
}

/** The nutrients that the person can follow; the core ones are always followed. */
export function nutrientTrackingChoices(
  workspace: { readonly nutrition: Pick<SnapshotWorkspace['nutrition'], 'insights'> },
  text: TextFunction,
): CatalogueGroup[] {
  return catalogueGroupsWithFeatured(
    nutrientCatalogue,
    new Set(trackedNutrientCodes(workspace.nutrition.insights?.overviewCodes)),
    [],
    (code) => nutrientLabel(code, code, text),
    (code) => keyedLabel(text, metricGroupNameKeys, code, code),
    (code) => keyedLabel(text, metricGroupDescriptionKeys, code, ''),
  )
}
