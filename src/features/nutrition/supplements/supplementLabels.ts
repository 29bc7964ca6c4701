/*
 * Gives each supplement in use one code and a label, and builds the grouped list to choose from. A
 * regimen goes through supplementCode first, which settles whether it counts as a catalogue entry
 * or as the person's own. currentSupplements adds the label, and supplementChoices merges the
 * result with the whole catalogue.
 */
import { findSupplement, supplementCatalogue } from '@/contract/records/supplements'
import type { SupplementRegimen } from '@/contract/reads/nutrition'
import { keyedLabel } from '@/core/locale/keyedLabel'
import { type CatalogueGroup, catalogueGroupsWithFeatured } from '@/features/library/catalogue/catalogueGroups'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import {
  supplementGroupDescriptionKeys,
  supplementGroupLabelKeys,
  supplementLabelKeys,
} from '@/messages/codes/supplementKeys'

/** Before the id of a supplement that the catalogue does not know. */
const customPrefix = 'custom_'

type Regimen = Pick<SupplementRegimen, 'id' | 'itemKey' | 'name' | 'routine'>

/**
 * Only the part of the workspace that is read here, so that a caller can pass any object of this
 * shape.
 */
interface WithSupplements {
  readonly nutrition: { readonly supplements: { readonly current: readonly Regimen[] } }
}

export interface CurrentSupplement {
  readonly id: string
  readonly code: string
  readonly label: string
  readonly routine: string | null
}

/**
 * The catalogue's code where the item key or the name is recognised, else one made from the id: a
 * regimen with the id 42 becomes custom_42. The page model finds its regimen by computing this
 * code again, so both sides have to keep using this function.
 */
export const supplementCode = ({ id, itemKey, name }: Regimen): string =>
  findSupplement(itemKey, name) ?? `${customPrefix}${id}`

export const currentSupplements = (workspace: WithSupplements, text: TextFunction): CurrentSupplement[] =>
  workspace.nutrition.supplements.current.map((regimen) => {
    const code = supplementCode(regimen)
    return {
      id: regimen.id,
      code,
      label: keyedLabel(text, supplementLabelKeys, code, regimen.name),
      routine: regimen.routine,
    }
  })

/** The supplements to choose from, the person's own ones last. */
export function supplementChoices(workspace: WithSupplements, text: TextFunction): CatalogueGroup[] {
  // Regimens that share a code fall together into one choice here, with the label of the last.
  const current = new Map(currentSupplements(workspace, text).map(({ code, label }) => [code, label]))
  // Only codes with the prefix are added to the catalogue. The other current ones are in it
  // already and would appear twice.
  const own = [...current.keys()].filter((code) => code.startsWith(customPrefix))
  return catalogueGroupsWithFeatured(
    [...supplementCatalogue, ...own.map((code) => ({ code, groupCode: 'other' }))],
    new Set(current.keys()),
    [],
    (code) => current.get(code) ?? keyedLabel(text, supplementLabelKeys, code, code),
    (code) => keyedLabel(text, supplementGroupLabelKeys, code, code),
    (code) => keyedLabel(text, supplementGroupDescriptionKeys, code, ''),
  )
}
