/*
 * Builds presenters from a week of 2 to 8 March 2026 in which nothing is recorded, each test
 * overriding just the fields it is about. Expected words go through the same `text` lookup that
 * the formatter is given, or are written out in English where number and date formats matter, so
 * the English messages have to be loaded first.
 */
import { beforeAll, describe, expect, it } from 'vitest'
import type { WeekReview } from '@/contract/reads/weekReview'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { Formatter } from '@/foundation/formatting/formatter'
import type { KeyIn } from '@/messages/messageKey'
import { niceScale, WeekReviewPresenter } from './weekReviewPresenter'

beforeAll(() => loadLocaleMessages('en'))
/**
 * Its label function returns the fallback, so an activity is labelled by what `activity` passes as
 * `label`.
 */
const formatting = new Formatter(
  () => 'en',
  text,
  (_code, fallback) => fallback,
)

const weekText = (key: KeyIn<'notificationCenter.weekReview'>, parameters?: object) =>
  text(`notificationCenter.weekReview.${key}`, { ...parameters })

const dates = [2, 3, 4, 5, 6, 7, 8].map((day) => `2026-03-0${day}`)
/**
 * `fields` replaces whole top-level fields; a nested object such as `next` has to be given in
 * full.
 */
const review = (fields: Partial<WeekReview> = {}) =>
  new WeekReviewPresenter(
    {
      from: '2026-03-02',
      to: '2026-03-08',
      days: dates.map((date) => ({ date, steps: null })),
      stepsAverage: null,
      stepsRecordedDays: 0,
      activities: [],
      milestones: [],
      planned: [],
      mealDays: [],
      sleep: null,
      goals: [],
      assistant: null,
      next: { plansAhead: true, activeGoal: true },
      ...fields,
    },
    formatting,
  )

/**
 * Puts 30 minutes on each of the first `days` dates, so 3 gives Monday to Wednesday and a total of
 * 90.
 */
const activity = (code: string, days: number, domain: 'movement' | 'mindfulness' = 'movement') => ({
  code,
  label: code,
  domain,
  days: dates.slice(0, days).map((date) => ({ date, minutes: { value: 30, lower: null, upper: null } })),
  minutes: { value: 30 * days, lower: null, upper: null },
})

it('compares bars with a round amount', () => {
  expect([12_345, 800, 801, 0].map((value) => niceScale([value]))).toEqual([20_000, 800, 900, 1])
  const steps = [
    { value: 4000, lower: null, upper: null },
    { value: 12_000, lower: 11_000, upper: 12_345 },
  ]
  // The upper bound 12,345 sets the scale to 20,000, so 4,000 steps stand at 20 percent, 12,000 at
  // 60 and the lower bound 11,000 at 55.
  const { bars = [] } =
    review({ days: dates.map((date, index) => ({ date, steps: steps[index] ?? null })) }).steps ?? {}
  expect(bars.slice(0, 3)).toMatchObject([
    { height: 20, description: '2 Mar · 4,000 steps' },
    {
      height: 60,
      lower: expect.closeTo(55),
      valueLabel: '12,000',
      readout: { title: 'Tuesday 3 Mar', value: '11,000 to 12,345 steps' },
      description: '3 Mar · 11,000 to 12,345 steps',
    },
    { height: null, description: '4 Mar · Not recorded' },
  ])
})

describe('sleep', () => {
  const sleep = (longest: number, averageMinutes: number, previousAverageMinutes: number | null) =>
    review({
      sleep: {
        nights: dates.map((date, index) => ({ date, minutes: index === 0 ? longest : null })),
        averageMinutes,
        previousAverageMinutes,
      },
    }).sleep

  // 420 of 480 minutes are 87.5 percent; a night of 570 becomes its own scale and fills the row.
  it('is drawn against eight hours, or against a longer night', () => {
    expect([sleep(420, 420, null)?.bars[0]?.height, sleep(570, 570, null)?.bars[0]?.height]).toEqual([87.5, 100])
  })

  it('is compared with the week before', () => {
    expect(sleep(440, 440, 420)?.comparison).toEqual({
      direction: 'up',
      text: weekText('sleepMore', { duration: '20 min' }),
    })
    // A difference of 0.2 minutes rounds to zero, so no direction is given.
    expect(sleep(440, 420.2, 420)?.comparison).toEqual({ text: weekText('sleepSame') })
    expect(sleep(440, 440, null)?.comparison).toBeUndefined()
  })
})

it('counts what was planned by how it ended', () => {
  const item = { date: '2026-03-02', title: 'Run', kind: 'training', planType: null, recorded: false } as const
  const { planned, plannedTally } = review({
    planned: [
      { ...item, planItemId: 1, status: 'pending' },
      { ...item, planItemId: 2, status: 'completed' },
      { ...item, planItemId: 3, status: 'completed', recorded: true },
    ],
  })
  expect(planned.map(({ outcomeLabel }) => outcomeLabel)).toEqual([
    weekText('reviewOutcome'),
    text('plans.completed'),
    text('plans.recorded'),
  ])
  // The recorded item counts as completed, and completed ones are listed before those still open.
  expect(plannedTally.map(({ label, count }) => `${count} ${label}`)).toEqual([
    `2 ${text('plans.completed')}`,
    `1 ${weekText('reviewOutcome')}`,
  ])
})

it('remembers the week by a milestone, or by what was done on the most days', () => {
  const activities = [activity('a', 3), activity('b', 5, 'mindfulness'), activity('c', 5)]
  // `b` and `c` both have five days; movement rows are compared first and a tie keeps the earlier
  // row, so `c` wins.
  expect(review({ activities }).highlight).toMatchObject({ kind: 'activity', row: { key: 'c' } })
  const milestones = [{ date: '2026-03-04', title: 'First pull-up' }]
  expect(review({ activities, milestones }).highlight).toMatchObject({ title: 'First pull-up', dateLabel: '4 Mar' })
  expect(review().highlight).toBeUndefined()
})

it('says what next week lacks', () => {
  expect(review({ next: { plansAhead: false, activeGoal: true } }).next).toEqual({ plan: true, goal: false })
  expect(review().next).toBeUndefined()
})
