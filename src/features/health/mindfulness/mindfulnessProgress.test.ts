// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import type { MindfulnessProgress as Insights } from '@/contract/reads/mindfulnessProgress'
import { englishFormatting as formatting } from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import MindfulnessPanel from './MindfulnessPanel.vue'
import { MindfulnessProgress } from './mindfulnessProgress'

/**
 * 1 March 2026 is a Sunday and belongs to the week from 23 February; the other two days share the
 * week from 9 March.
 */
const practised = [
  { recordId: 1, date: '2026-03-01', practiceCount: 1, measuredPractices: 0, minutes: null },
  { recordId: 2, date: '2026-03-09', practiceCount: 3, measuredPractices: 2, minutes: 20 },
  { recordId: 3, date: '2026-03-10', practiceCount: 1, measuredPractices: 1, minutes: 15 },
]
/**
 * Fills the week from 2 March, so that an empty week lies between two practised ones.
 */
const restDay = { date: '2026-03-02', sessions: 0, practiceCount: 0, measuredPractices: 0, minutes: null }

/**
 * The cast allows leaving out the fields these tests don't need. The rest day is inserted at index
 * 1, which keeps the days in order of date, and has no entry among the sessions.
 */
const insightsWith = (...targets: [measure: string, status: string][]) =>
  ({
    commitments: targets.map(([measure, status]) => ({ status, rule: { evidence: { measure } } })),
    activity: {
      days: practised.map((day) => ({ ...day, sessions: 1 })).toSpliced(1, 0, { ...restDay, recordId: 0 }),
      sessions: practised.map((session) => ({ ...session, occurredAt: session.date, exerciseCodes: [] })),
    },
  }) as unknown as Insights

const progress = new MindfulnessProgress(insightsWith(), formatting)

// Each case gives targets as measure and status, then the expected metric. A paused target has no
// say, and active days win over a sum even when listed after it.
it.each<[[string, string][], string]>([
  [[], 'days'],
  [
    [
      ['sessions', 'active'],
      ['sum', 'paused'],
    ],
    'sessions',
  ],
  [
    [
      ['sessions', 'active'],
      ['sum', 'active'],
    ],
    'minutes',
  ],
  [
    [
      ['sum', 'active'],
      ['active_days', 'active'],
    ],
    'days',
  ],
])('measures what the targets %j count', (targets, metric) => {
  expect(new MindfulnessProgress(insightsWith(...targets), formatting).preferredMetric).toBe(metric)
})

it('draws no bar for unknown minutes, and marks those that are incomplete', () => {
  // The first week has a practice of unknown length: no bar and a dash, but it can be chosen. The
  // third adds 20 and 15 minutes to 35, with a plus because only two of the three practices of 9
  // March were measured.
  expect(progress.columns('minutes')).toMatchObject([
    { label: '23 Feb', value: null, valueLabel: '—', disabled: false },
    { value: null, valueLabel: undefined, disabled: true },
    { value: 100, valueLabel: '35+', partial: true },
  ])
  // One, no and two days against a highest week of two.
  expect(progress.columns('days').map(({ value }) => value)).toEqual([50, 0, 100])
})

// The ids 3 and '3' are one session. The unknown id 99 counts as a session but makes the minutes
// incomplete, and session 1 has no minutes to show.
it.each([
  [[3, '3'], /^1 session · 15 min$/],
  [[2, 3], /^2 sessions · 35 min\+$/],
  [[3, 99], /^2 sessions · 15 min\+$/],
  [[1], /^1 session$/],
  [[], /^$/],
])('sums up the sessions %j', (ids, expected) => {
  expect(progress.summary(ids)).toMatch(expected)
})

it('lists the practices of a chosen week, newest first, until it is chosen again', async () => {
  const panel = mountWithApp(MindfulnessPanel, { props: { insights: insightsWith(), formatting } })
  const links = () => panel.findAll('a').map((link) => link.attributes('href'))
  const chart = panel.get('[role=slider]')
  // The slider isn't moved first, so Enter chooses the week of 9 March, the last one.
  await chart.trigger('keydown', { key: 'Enter' })
  expect(links()).toEqual(['/mindfulness?session=3', '/mindfulness?session=2'])
  await chart.trigger('keydown', { key: 'Enter' })
  expect(links()).toEqual([])
})
