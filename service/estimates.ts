import type { WorkspaceValue } from '@/contract/records/workspaceValue'

/** A value with the range in which it plausibly lies. */
export interface Estimate {
  readonly value: number
  readonly lower: number
  readonly upper: number
}

export const exactly = (value: number): Estimate => ({ value, lower: value, upper: value })

/** May lie off by a share of itself. */
export const within = (value: number, spread: number): Estimate => ({
  value,
  lower: value * (1 - spread),
  upper: value * (1 + spread),
})

function combined(estimates: readonly Estimate[], divisor: number): Estimate | null {
  if (estimates.length === 0) return null
  let sum = 0
  let below = 0
  let above = 0
  // Errors that don't depend on each other partly cancel out: their squares add up, not they themselves.
  for (const { value, lower, upper } of estimates) {
    sum += value
    below += (value - lower) ** 2
    above += (upper - value) ** 2
  }
  return {
    value: sum / divisor,
    lower: (sum - Math.sqrt(below)) / divisor,
    upper: (sum + Math.sqrt(above)) / divisor,
  }
}

export const sumOf = (estimates: readonly Estimate[]): Estimate | null => combined(estimates, 1)
export const meanOf = (estimates: readonly Estimate[]): Estimate | null => combined(estimates, estimates.length)

/** Rounded for the journey only; the app rounds for the eye. */
export const rounded = (value: number): number => Math.round(value * 100) / 100

export function workspaceValue({ value, lower, upper }: Estimate, unit: string): WorkspaceValue {
  const hasRange = lower < upper
  return {
    value: rounded(value),
    lower: hasRange ? rounded(lower) : null,
    upper: hasRange ? rounded(upper) : null,
    unit,
  }
}
