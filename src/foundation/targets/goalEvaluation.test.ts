/*
 * Checks how periods are tallied into met, assessed and excluded, and how an indicator and its
 * evaluation are flattened into one context. The context is built twice from the same indicator,
 * so that the second expectation shows just what an evaluation adds.
 */
import { expect, it } from 'vitest'
import { GoalIndicatorSchema } from '@/contract/records/goal'
import { goalEvaluationContext, goalEvaluationCounts } from './goalEvaluation'

// Of the four periods, the one in progress has no verdict and the partial one does not count
// although it is met, which leaves 4 - 2 = 2 excluded.
it('counts only fully covered periods with a verdict', () => {
  expect(
    goalEvaluationCounts([
      { applicability: 'full', evaluation: 'met' },
      { applicability: 'full', evaluation: 'not_met' },
      { applicability: 'full', evaluation: 'in_progress' },
      { applicability: 'partial', evaluation: 'met' },
    ]),
  ).toEqual({ met: 1, assessed: 2, excluded: 2 })
})

it('gives the context of a recurrence, with or without an evaluation', () => {
  const indicator = GoalIndicatorSchema.parse({
    kind: 'recurrence',
    indicatorKey: 'walks',
    label: 'Walks',
    aggregation: 'completed_count',
    requiredCount: 3,
    period: 'week',
  })
  // The indicator is parsed without a role, so 'primary' comes from the schema. Window, numerator
  // and denominator are null until an evaluation supplies them.
  const context = {
    kind: 'recurrence',
    role: 'primary',
    window: null,
    numerator: null,
    denominator: null,
    recurrencePeriod: 'week',
    recurrenceAggregation: 'completed_count',
  }
  expect(goalEvaluationContext(indicator, null)).toEqual(context)
  expect(
    goalEvaluationContext(indicator, {
      indicatorKey: 'walks',
      kind: 'recurrence',
      evaluation: 'in_progress',
      window: {
        startOn: '2024-03-04',
        endOn: '2024-03-06',
        periodEndOn: '2024-03-10',
        periodComplete: false,
        expectedPeriods: 1,
        periodsWithData: 1,
      },
      value: null,
      lower: null,
      upper: null,
      unitCode: null,
      numerator: 0,
      denominator: 3,
      coverage: null,
      daysRemaining: 4,
    }),
  ).toEqual({
    ...context,
    window: { from: '2024-03-04', to: '2024-03-06', periodEnd: '2024-03-10' },
    numerator: 0,
    denominator: 3,
  })
})
