import { addDays } from '@/foundation/dates/dayKeys'

/** The model by which the service scores a night. The explanations of the sleep pages state the same numbers. */
export const sleepScoreConstants = Object.freeze({
  /** The asleep share and the timing count in proportion to how much of this night was slept. */
  referenceMinutes: 420,
  /** Earns the full duration part; it is nobody's sleep goal. */
  fullDurationMinutes: 540,
  /** The night's own date and the dates before it. */
  windowDays: 7,
  /** Usable nights within the window before a night is scored. */
  minimumNights: 4,
  /** The share of a recording that its stages must cover. */
  minimumStageCoverage: 0.95,
  zeroRegularityAtMinutes: 120,
  heartRate: Object.freeze({
    baselineDays: 21,
    /** Well-covered earlier nights before the heart rate can change a score. */
    minimumNights: 7,
    /** The share of a night that makes it well covered. */
    minimumCoverage: 0.8,
    minimumMinutes: 120,
    noiseFloorBpm: 5,
    madMultiplier: 3,
    maximumPenalty: 10,
  }),
  weights: Object.freeze({ duration: 0.45, continuity: 0.45, regularity: 0.1 }),
})

/** The share of recorded time without a stage that counts as asleep: an assumption, not a measured efficiency. */
export const unclassifiedSleepFraction = 0.9

export interface DailyScore {
  readonly date: string
  readonly score: number | null
}

/** The scores of the last days, the oldest first. A record counts for the date that its own time states. */
export function dailyScoreSeries(
  records: readonly { readonly recordedAt: string; readonly score: number }[],
  asOf: string,
  days = 14,
): DailyScore[] {
  const statedDate = (instant: string) => instant.slice(0, 10)
  const scores = new Map(records.map(({ recordedAt, score }) => [statedDate(recordedAt), score]))
  return Array.from({ length: days }, (_, index) => {
    const date = addDays(statedDate(asOf), index - (days - 1))
    return { date, score: scores.get(date) ?? null }
  })
}
