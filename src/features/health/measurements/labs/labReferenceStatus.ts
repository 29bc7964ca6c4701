import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import { estimateMidpoint } from '@/foundation/estimates/estimate'

export type LabReferenceStatus = 'in_range' | 'out_of_range' | 'unknown'

interface LabValue {
  readonly latest: { readonly value: Pick<WorkspaceValue, 'value' | 'lower' | 'upper'> }
  readonly referenceLow: number | null
  readonly referenceHigh: number | null
}

/** Unknown without a reference, and for a result that is no number, such as one below what can be measured. */
export function labReferenceStatus({ latest, referenceLow, referenceHigh }: LabValue): LabReferenceStatus {
  const value = estimateMidpoint(latest.value)
  if (value === null || (referenceLow === null && referenceHigh === null)) return 'unknown'
  const isOutside = (referenceLow !== null && value < referenceLow) || (referenceHigh !== null && value > referenceHigh)
  return isOutside ? 'out_of_range' : 'in_range'
}
