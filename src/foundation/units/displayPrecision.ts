import { clamp } from '../numbers/statistics'

const macronutrient = { g: 0, mg: 3 }
const length = { m: 0, km: -3 }
const load = { kg: -1 }

/** The power of ten to which a metric is rounded in a unit: one physical step, whichever unit shows it. */
const precisions = new Map<string, Readonly<Record<string, number>>>([
  ['protein', macronutrient],
  ['carbohydrate', macronutrient],
  ['net_carbohydrate', macronutrient],
  ['fat', macronutrient],
  ['saturated_fat', macronutrient],
  ['fiber', macronutrient],
  ['sugars', macronutrient],
  ['added_sugars', macronutrient],
  ['distance', length],
  ['weekly_distance', length],
  ['long_run', length],
  ['elevation_gain', length],
  ['elevation_loss', length],
  ['elevation', length],
  ['weight', load],
  ['added_load', load],
  ['assistance_load', load],
  ['squat_one_rep_max', load],
  ['bench_press_one_rep_max', load],
  ['deadlift_one_rep_max', load],
  ['overhead_press_one_rep_max', load],
])

type Code = string | null | undefined

export function displayPrecision(unit: Code, metricCode: Code): number | undefined {
  if (unit === 'kcal' || unit === 'kcal_day') return 1
  if (!unit || !metricCode) return undefined
  const byUnit = precisions.get(metricCode)
  return byUnit && Object.hasOwn(byUnit, unit) ? byUnit[unit] : undefined
}

/** Rounds halves away from zero. */
export function roundForDisplay(value: number, unit: Code, metricCode: Code): number {
  const precision = displayPrecision(unit, metricCode)
  if (precision === undefined || !Number.isFinite(value)) return value
  const finer = 10 ** Math.max(0, -precision)
  const coarser = 10 ** Math.max(0, precision)
  const scaled = (Math.abs(value) * finer) / coarser
  // 1.005 × 100 is stored just below 100.5: the nudge keeps such halves from rounding down.
  const rounded = (Math.round(scaled + scaled * Number.EPSILON) * coarser) / finer
  return value < 0 && rounded !== 0 ? -rounded : rounded
}

/** Of 10.6 one may say "at least 10", and not "at least 11". */
export function roundLeast(value: number, unit: Code, metricCode: Code, fractionDigits: number): number {
  const step = 10 ** Math.max(displayPrecision(unit, metricCode) ?? -fractionDigits, -fractionDigits)
  // A sum of decimals may end just below the whole number that it stands for.
  return Math.floor(value / step + 1e-6) * step
}

/** The digits that an uncertainty interval is worth: the wider, the fewer. */
export function intervalFractionDigits(
  lower: number | null | undefined,
  upper: number | null | undefined,
): number | undefined {
  if (typeof lower !== 'number' || typeof upper !== 'number') return undefined
  const width = Math.abs(upper - lower)
  if (width === 0 || !Number.isFinite(width)) return undefined
  return clamp(1 - Math.floor(Math.log10(width)), 0, 6)
}
