/*
 * Gives each supplement of the person a stable code and a label, and offers them together with the
 * catalogue as choices. A supplement that the catalogue recognises takes its code; any other gets
 * a code made from its own id. That code then decides the label, the group and whether the choice
 * is selected.
 */
import { findSupplement, supplementCatalogue } from '@/contract/records/supplements'
import type { SupplementRegimen } from '@/contract/reads/nutrition'
import { keyedLabel } from '@/core/locale/keyedLabel'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import {
  supplementGroupDescriptionKeys,
  supplementGroupLabelKeys,
  supplementLabelKeys,
} from '@/messages/codes/supplementKeys'
import { catalogueChoices, type CatalogueChoiceGroup } from './catalogueChoices'

/** Before the id of a supplement that the catalogue does not know. */
const customPrefix = 'custom_'

type Regimen = Pick<SupplementRegimen, 'id' | 'itemKey' | 'name' | 'routine'>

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
 * Where neither key nor name is found in the catalogue, the id makes the code unique: id 12
 * becomes "custom_12".
 */
export const supplementCode = ({ id, itemKey, name }: Regimen): string =>
  findSupplement(itemKey, name) ?? `${customPrefix}${id}`

export const currentSupplements = (workspace: WithSupplements, text: TextFunction): CurrentSupplement[] =>
  workspace.nutrition.supplements.current.map((regimen) => {
    // The name from the regimen is the fallback label, which is how a supplement of the person's
    // own keeps its name.
    const code = supplementCode(regimen)
    return {
      id: regimen.id,
      code,
      label: keyedLabel(text, supplementLabelKeys, code, regimen.name),
      routine: regimen.routine,
    }
  })

/** The supplements to choose from, the person's own ones last. */
export function supplementChoices(workspace: WithSupplements, text: TextFunction): CatalogueChoiceGroup[] {
  const current = currentSupplements(workspace, text)
  // The prefix alone marks a supplement as the person's own, so no code in the catalogue may begin
  // with it.
  const own = current.filter(({ code }) => code.startsWith(customPrefix))
  // The order matters, since `catalogueChoices` lists groups by first appearance: appending the
  // own ones puts their group after those that the catalogue has opened.
  const entries = [
    ...supplementCatalogue.map(({ code, groupCode }) => ({
      code,
      groupCode,
      label: keyedLabel(text, supplementLabelKeys, code, code),
    })),
    ...own.map(({ code, label }) => ({ code, groupCode: 'other', label })),
  ]
  // Taken from all current supplements, not just the own ones, so that catalogue entries in use
  // are selected too.
  return catalogueChoices(entries, new Set(current.map(({ code }) => code)), {
    label: ({ label }) => label,
    groupLabel: (code) => keyedLabel(text, supplementGroupLabelKeys, code, code),
    groupDescription: (code) => keyedLabel(text, supplementGroupDescriptionKeys, code, ''),
  })
}
