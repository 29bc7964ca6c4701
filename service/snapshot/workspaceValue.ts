import type { WorkspaceValue } from '@/contract/records/workspaceValue'
import type { EstimateRange } from '@/foundation/estimates/estimate'

export const exactly = (value: number): EstimateRange => ({ value, lower: value, upper: value })

/** May lie off by a share of itself. */
export const within = (value: number, spread: number): EstimateRange => ({
  value,
  lower: value * (1 - spread),
  upper: value * (1 + spread),
})

/** Rounded for the journey only; the app rounds for the eye. */
export const rounded = (value: number): number => Math.round(value * 100) / 100

export function workspaceValue({ value, lower, upper }: EstimateRange, unit: string): WorkspaceValue {
  const hasRange = lower < upper
  return {
    value: rounded(value),
    lower: hasRange ? rounded(lower) : null,
    upper: hasRange ? rounded(upper) : null,
    unit,
  }
}
