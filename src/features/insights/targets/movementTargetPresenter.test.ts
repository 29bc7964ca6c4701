/*
 * Checks the texts, the bar and the session links that the presenter derives from a commitment.
 * The cases override a bare active commitment, either with a rule and a measured movement or with
 * a definition and its goal evaluation. Distances are stored in metres and shown in miles, so
 * conversion is covered along the way.
 */
import { expect, it } from 'vitest'
import type { Commitment } from '@/contract/reads/commitment'
import { ActivityTargetRuleSchema } from '@/contract/records/activityTargets'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { MovementTargetPresenter } from './movementTargetPresenter'

import '@tests/support/mountWithApp'

/**
 * 16,093.44 m is 10 mi. No operator is given here, so the expected "≥" and the visible bar rest on
 * the schema filling in the minimum.
 */
const rule = ActivityTargetRuleSchema.parse({
  evidence: { measure: 'sum', fieldCode: 'distance' },
  threshold: { value: 16_093.44 },
})
const window = { startOn: '2026-03-02', endOn: '2026-03-08', periodEndOn: '2026-03-08', periodComplete: false }
/**
 * The day is pasted behind a 0, so it has to be a single digit.
 */
const contribution = (recordId: number, day = 3) => ({
  recordId,
  instanceId: 1,
  entryId: null,
  projectId: null,
  occurredAt: `2026-03-0${day}T10:00:00Z`,
  value: 1,
  bucketValue: null,
})
/**
 * 24,140.16 m is 15 mi, one and a half times the threshold, which is why a bar of 100 shows the
 * upper limit at work.
 */
const movement = {
  value: 24_140.16,
  threshold: rule.threshold,
  unitCode: 'm',
  evaluation: 'met',
  window,
  daysRemaining: 0,
  contributions: [],
  buckets: [],
  issues: [],
}
/**
 * The cast means that the compiler does not notice when a case lacks a field the presenter reads.
 */
const presenterOf = (change: object) =>
  new MovementTargetPresenter(
    {
      status: 'active',
      timezone: 'UTC',
      rule: null,
      definition: null,
      movement: null,
      goalEvaluation: null,
      ...change,
    } as Commitment,
    englishFormatting,
    'mi',
  )
const recurrence = { kind: 'recurrence', requiredCount: 3, period: 'week', allowedShortfall: 0 }

// A threshold of 0 gives no percentage instead of a division by zero. In the last row the
// denominator 4 takes the place of the required count 3, and 1 of 4 makes 25 percent.
it.each([
  [
    { rule, movement },
    {
      valueText: '15 mi',
      requirement: '≥ 10 mi',
      barPercent: 100,
      showBar: true,
      state: 'met',
      timeText: '2 Mar to 8 Mar 2026',
    },
  ],
  [{ rule, movement, status: 'paused' }, { state: 'paused' }],
  [
    { rule, movement: { ...movement, threshold: { operator: 'range', value: null, lowerValue: 1, upperValue: 2 } } },
    { showBar: false },
  ],
  [{ rule, movement: { ...movement, threshold: { ...rule.threshold, value: 0 } } }, { barPercent: null }],
  [{ definition: recurrence }, { requirement: '≥ 3', state: 'not_applicable', showBar: false }],
  [
    {
      definition: recurrence,
      goalEvaluation: { value: null, numerator: 1, denominator: 4, evaluation: 'in_progress' },
    },
    { valueText: '1', requirement: '≥ 4', barPercent: 25 },
  ],
])('presents commitment %#', (commitment, expected) => {
  expect(presenterOf(commitment)).toMatchObject(expected)
})

it('links each session once, and at most twelve', () => {
  // Twenty sessions on 3 March, then the first one again on 5 March. It has to keep its first
  // place but take the later date.
  const contributions = [...Array.from({ length: 20 }, (_, index) => contribution(index + 1)), contribution(1, 5)]
  const links = presenterOf({ rule, movement: { ...movement, contributions } }).recordLabels([
    { recordId: 2, date: '2026-03-04', title: 'Long run' },
  ])
  expect(links).toHaveLength(12)
  expect(links.slice(0, 2)).toMatchObject([
    { recordId: 1, date: englishFormatting.date('2026-03-05') },
    { title: 'Long run' },
  ])
})

// Within one year just the end carries the year, a single day is named once, and a window across
// two years names both.
it.each([
  ['2026-03-02', '2026-03-08', /^\D*2\D* to .*2026$/],
  ['2026-03-08', '2026-03-08', /^(?!.* to ).*2026$/],
  ['2025-07-21', '2026-03-08', /2025 to .*2026$/],
])('names the days from %s to %s without doubt', (startOn, periodEndOn, words) => {
  expect(presenterOf({ movement: { ...movement, window: { ...window, startOn, periodEndOn } } }).windowText).toMatch(
    words,
  )
})
