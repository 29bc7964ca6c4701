const pregnancyDays = 280

/** The share of a 40-week pregnancy that has passed. */
export const pregnancyProgressPercent = (weeks: number, days: number): number =>
  Math.min(100, ((weeks * 7 + days) / pregnancyDays) * 100)
