import { clamp } from '@/foundation/numbers/statistics'

/** Effort level at which each effort of an endurance step is drawn. */
export const stepEffortLevels = Object.freeze({ easy: 2, moderate: 3, hard: 4 } as const)

/** The theme's colour of an effort level from 1 to 5; level 0 says that none was given. */
export function effortColor(level: number): string {
  return `var(--effort-${level})`
}

/** An effort from 1 to 10 lies between two neighbouring levels and mixes their colours. */
export function effortStepColor(step: number): string {
  const position = ((clamp(step, 1, 10) - 1) * 4) / 9
  const lower = Math.min(4, Math.floor(position + 1e-9))
  const fraction = position - lower
  if (fraction < 1e-9) return effortColor(lower + 1)
  const share = ((1 - fraction) * 100).toFixed(1)
  return `color-mix(in oklch, ${effortColor(lower + 1)} ${share}%, ${effortColor(lower + 2)})`
}
