/*
 * Converts a muscle's load history and forecast into chart positions in percent. Time is measured
 * from the window's start to the forecast's last point, or to the present if there is no forecast,
 * and both series share one load scale. They are also joined into a single line, with the present
 * marked on the same axis.
 */
import type { MuscleLoad, MuscleLoadEntry, MuscleLoadPoint } from '@/contract/records/muscleLoad'
import type { Percent } from '@/foundation/kit/charts/plot'

export interface RecoveryChartPoint extends MuscleLoadPoint {
  readonly x: Percent
  /**
   * Null where the load is unknown, which keeps a gap distinct from a load of 0.
   */
  readonly y: Percent | null
}

/** A light week must not fill the chart. */
const lowestMaximum = 5

/**
 * At least one millisecond is assumed, as a window without length would divide by zero.
 */
const placeOf = (at: string, start: number, end: number): Percent =>
  ((Date.parse(at) - start) / Math.max(1, end - start)) * 100

export const recoveryChartPoints = (
  loads: readonly MuscleLoadPoint[],
  start: number,
  end: number,
  maximum: number,
): RecoveryChartPoint[] =>
  loads.map(({ at, load }) => ({
    at,
    load,
    x: placeOf(at, start, end),
    y: load === null ? null : (load / maximum) * 100,
  }))

export function recoveryChartGeometry(
  muscle: Pick<MuscleLoadEntry, 'history' | 'forecast'>,
  { windowStartsAt, asOf }: Pick<MuscleLoad, 'windowStartsAt' | 'asOf'>,
) {
  const start = Date.parse(windowStartsAt)
  const end = Date.parse(muscle.forecast.at(-1)?.at ?? asOf)
  // Unknown loads count as 0 here. A peak of 2.5 keeps the scale at 5, a peak of 8 raises it to 8.
  const maximum = Math.max(lowestMaximum, ...muscle.history.map(({ load }) => load ?? 0))
  const history = recoveryChartPoints(muscle.history, start, end, maximum)
  const forecast = recoveryChartPoints(muscle.forecast, start, end, maximum)
  // The forecast begins with the history's last point.
  return { maximum, history, forecast, points: [...history, ...forecast.slice(1)], nowX: placeOf(asOf, start, end) }
}
