/*
 * Gathers what the page of one supplement shows, from the person's regimens and intakes and from
 * the catalogue. The code may match a current regimen, a catalogue entry or both, and each field
 * falls back according to which of them was found. The intake dates of the regimen are reduced to
 * a count and a last day.
 */
import type { WorkspaceNutrition } from '@/contract/reads/nutrition'
import type { ReferencePublication } from '@/contract/records/nutrients'
import { supplementCatalogue, supplementReferences } from '@/contract/records/supplements'
import { keyedLabel } from '@/core/locale/keyedLabel'
import type { CatalogueEntry } from '@/features/library/catalogue/CatalogueDetail.vue'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import {
  supplementDescriptionKeys,
  supplementGroupLabelKeys,
  supplementLabelKeys,
} from '@/messages/codes/supplementKeys'
import { supplementCode } from './supplementLabels'

export interface SupplementPage extends CatalogueEntry {
  /**
   * Null as well when the supplement is not among the current ones.
   */
  readonly routine: string | null
  readonly instructions: string | null
  /** On how many days it was taken, and when last. */
  readonly statistic: string | null
  /**
   * Null exactly when `statistic` is, as both depend on a last date.
   */
  readonly statisticContext: string | null
  readonly sources: readonly ReferencePublication[]
}

export function supplementPageModel(
  { nutrition: { supplements } }: { readonly nutrition: Pick<WorkspaceNutrition, 'supplements'> },
  code: string,
  text: TextFunction,
  formatDate: (day: string) => string,
): SupplementPage | null {
  // Where several regimens share the code, the first supplies the name, the routine, the
  // instructions and the intakes.
  const current = supplements.current.find((regimen) => supplementCode(regimen) === code)
  const known = supplementCatalogue.find((entry) => entry.code === code)
  // A custom code is in no catalogue, so its page exists only while its regimen is current.
  if (!current && !known) return null
  // Without a current regimen there is no id to look for, so no intake passes and both statistic
  // fields become null. The plain sort compares text, which puts days in order of time only while
  // they are written year first and padded, as in 2026-03-05.
  const dates = supplements.intakes
    .filter(({ itemIds }) => current && itemIds.includes(current.id))
    .map(({ date }) => date)
    .sort()
  const last = dates.at(-1)
  return {
    label: keyedLabel(text, supplementLabelKeys, code, current?.name ?? code),
    description: keyedLabel(text, supplementDescriptionKeys, code, text('supplements.customDescription')),
    groupLabel: keyedLabel(text, supplementGroupLabelKeys, known?.groupCode ?? 'other', ''),
    routine: current?.routine ?? null,
    instructions: current?.instructions ?? null,
    statistic: last ? text('supplements.recordedDays', { count: dates.length }) : null,
    statisticContext: last ? text('supplements.lastRecorded', { date: formatDate(last) }) : null,
    sources: known ? supplementReferences(code) : [],
  }
}
