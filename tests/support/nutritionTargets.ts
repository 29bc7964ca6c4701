/*
 * Makes nutrition targets for tests, and the `NutrientAttainment` built on them. What a test
 * passes is spread over the defaults, so it names only the fields it cares about. `attainmentOf`
 * hands its arguments on to `targetOf`, and `rangeOf` gives the fields that turn the minimum into
 * a range.
 */
import type { NutritionTargetInsight, NutritionWindowSummary } from '@/contract/reads/nutrition'
import { NutrientAttainment } from '@/features/nutrition/insights/nutrientAttainment'
import { englishFormatting } from './exerciseHistories'

/**
 * Without `more` there is no uncertainty: a value of 80 is its own lower and upper bound.
 */
export const dayOf = (date: string, value: number, more: Partial<NutritionTargetInsight['series'][number]> = {}) => ({
  date,
  value,
  lower: value,
  upper: value,
  coverageProbability: null,
  excluded: false,
  ...more,
})

/** At least 100 g of protein a day, with the same average in every window. */
export function targetOf(
  more: Partial<NutritionTargetInsight> = {},
  summary: Partial<NutritionWindowSummary> = {},
): NutritionTargetInsight {
  // One object serves all three windows, so changing it through one would show in the others.
  const window = {
    average: null,
    averageLower: null,
    averageUpper: null,
    attainment: null,
    periodsWithData: 7,
    ...summary,
  }
  return {
    metricCode: 'protein',
    label: more.metricCode ?? 'Protein',
    unit: 'g',
    operator: 'minimum',
    value: 100,
    lowerValue: null,
    upperValue: null,
    period: 'day',
    rationale: '',
    origin: 'population_reference',
    windows: { '7d': window, '30d': window, phase: window },
    series: [dayOf('2026-03-01', 80)],
    ...more,
  }
}

export const attainmentOf = (...target: Parameters<typeof targetOf>) =>
  new NutrientAttainment(englishFormatting, targetOf(...target))

export const rangeOf = (lowerValue: number, upperValue: number) =>
  ({ operator: 'range', value: null, lowerValue, upperValue }) as const
