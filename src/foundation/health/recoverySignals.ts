import type { VitalSeries } from '@/contract/reads/vitals'
import { addDays } from '@/foundation/dates/dayKeys'
import { compareInstants } from '@/foundation/dates/instants'
import { median } from '@/foundation/numbers/statistics'

/** When the recovery check raises a flag. */
export const recoverySignalThresholds = Object.freeze({
  /** The asked date and the dates before it. */
  recentDays: 7,
  /** The dates before the recent ones. */
  baselineDays: 28,
  minimumBaselineDays: 3,
  /** How old a fresh reading may be. */
  freshDays: 1,
  /** As a share of the usual value. */
  hrvRelativeChange: 0.1,
  restingHeartRateChange: 3,
  /** A single night is plainly abnormal when it lies so many times as far off as a change of the whole week. */
  abnormalNight: 3,
  shortSleepMinutes: 420,
  /** So far below the usual minutes a night is short as well. */
  sleepChangeMinutes: 60,
  loadRise: 1.5,
})

export const isFreshDate = (date: string, asOf: string): boolean =>
  date <= asOf && date >= addDays(asOf, -recoverySignalThresholds.freshDays)

/** Whether all of the given times had come by an instant; one that is absent holds nothing back. */
export const isKnownAt = (asOf: string, ...times: readonly (string | null | undefined)[]): boolean =>
  times.every((time) => !time || compareInstants(time, asOf) <= 0)

export const usualOf = (values: readonly number[]): number | null =>
  values.length >= recoverySignalThresholds.minimumBaselineDays ? median(values) : null

/** The median absolute deviation from the median. */
export function medianDeviation(values: readonly number[]): number {
  const middle = median(values)
  return median(values.map((value) => Math.abs(value - middle)))
}

/** The standard deviation that a median absolute deviation stands for; single outliers don't widen it. */
export const robustSpread = (deviation: number): number => 1.4826 * deviation

/** The history of each source; the combined history where there are no separate ones. */
export function flattenMetricSeries({
  series = [],
  ...history
}: VitalSeries): (Pick<VitalSeries, 'fromOn' | 'throughOn' | 'source' | 'points'> & Pick<VitalSeries, 'daily'>)[] {
  const { fromOn, throughOn } = history
  return series.length > 0 ? series.map((entry) => ({ fromOn, throughOn, ...entry })) : [history]
}
