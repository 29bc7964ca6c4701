/*
 * Checks what the presenter derives from a status entry: the reason for a missing percentage, the
 * headline figure, and the progress input with its signed change. Every case starts from one entry
 * without load or measurements and overrides just the fields it is about. Reasons are compared
 * through the message lookup, formatted numbers as literal English.
 */
import { expect, it } from 'vitest'
import type { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import type { TrainingStatusEntry } from '@/contract/reads/trainingStatus'
import { text } from '@/core/locale/textAccess'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { TrainingStatusPresenter } from './trainingStatusPresenter'

import '@tests/support/mountWithApp'

const days = { fromOn: '2026-03-01', throughOn: '2026-03-07' }
const counts = {
  sessions: 3,
  quantifiedSessions: 3,
  estimatedSessions: 0,
  baselineWeeks: 4,
  baselineSessions: 4,
  baselineQuantifiedSessions: 4,
  baselineEstimatedSessions: 0,
  missingEntries: 0,
}
/**
 * Changes to the coverage belong in the second argument. The status is spread last, so a coverage
 * inside it would replace the merged one whole.
 */
const presenterOf = (status: Partial<TrainingStatusEntry>, coverage = {}) =>
  new TrainingStatusPresenter(
    {
      ...days,
      kind: 'endurance',
      recent: null,
      usual: null,
      ratio: null,
      band: null,
      hrv: null,
      muscle: null,
      discomfort: null,
      progress: null,
      activity: { ...days, sessions: 3, duration: null },
      coverage: { ...counts, loggingCompleteness: 'unknown', ...coverage },
      ...status,
    },
    englishFormatting,
  )

// In the second row 3 - 2 recent and 4 - 3 baseline sessions lack a load, hence the count of 2.
// The first row has no sessions on either side and pins that the baseline is checked first.
it.each([
  [{}, { sessions: 0, baselineSessions: 0 }, text('trainingStatus.reason.noBaseline')],
  [
    {},
    { quantifiedSessions: 2, baselineQuantifiedSessions: 3 },
    text('trainingStatus.reason.missingSessions', { count: 2 }),
  ],
  [{ usual: 0 }, {}, text('trainingStatus.reason.zeroBaseline')],
  [{ ratio: 0 }, {}, null],
])('says why %j with %j has no percentage', (status, coverage, reason) => {
  expect(presenterOf(status, coverage).comparisonReason).toBe(reason)
})

it('shows the load where there is one, be it zero, and else the activity', () => {
  expect([450, 0, null].map((recent) => presenterOf({ recent }).figure.value)).toEqual(['7.5', '0', '3'])
})

// 98.6 against 95 is a change of 3.6, shown as +4 kg. Changes of 0.3 and -0.3 round to zero, and
// the space before the expected 0 rules out a sign.
it.each<[TrainingStatusKind, number, number, string, string]>([
  ['strength', 98.6, 95, '99 kg', '+4 kg'],
  ['strength', 95.3, 95, '95 kg', ' 0 kg'],
  ['strength', 94.7, 95, '95 kg', ' 0 kg'],
  ['hangboard', 0, 2.5, text('movement.insights.option.bodyweight'), '-2.5 kg'],
])('tells the progress in %s with its change', (kind, value, previousValue, shown, change) => {
  const progress = {
    exerciseCode: null,
    label: 'Lift',
    value,
    previousValue,
    unit: 'kg',
    on: days.fromOn,
    previousOn: null,
    edgeMm: null,
  }
  expect(presenterOf({ kind, progress }).inputs).toMatchObject([
    { value: shown, detail: expect.stringContaining(change) },
  ])
  expect(presenterOf({ kind: 'climbing', progress }).inputs).toEqual([])
})
