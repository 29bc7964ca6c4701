import { beforeAll, describe, expect, it } from 'vitest'
import { MovementVisualization } from '@/contract/records/movementPreferences'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { Formatter } from '@/foundation/formatting/formatter'
import { overviewCardContentKeys } from '@/foundation/kit/overview/overviewCardContent'
import { overviewCardChoices, overviewCardRegistry } from './overviewCardRegistry'
import { overviewCardToneClass } from './overviewCardTone'
import { PendingOverviewSelection } from '@/foundation/kit/overview/pendingOverviewSelection'
import { recentLastSession } from '@/features/insights/movement/recentLastSession'
import { recordMetricValue } from '@/features/insights/movement/recordMetrics'
import {
  formatTrainingStatusAmount,
  hasTrainingStatusCard,
  trainingStatusBands,
  trainingStatusCardTitles,
  trainingStatusSports,
} from '@/features/insights/status/trainingStatusCards'

beforeAll(() => loadLocaleMessages('en'))
const formatting = new Formatter(
  () => 'en',
  text,
  (_code, fallback) => fallback,
)

it('has a message for every card, band and sport', () => {
  const keys = [
    ...Object.values(overviewCardRegistry).map(({ title }) => title),
    ...Object.values(overviewCardContentKeys),
    ...Object.values(trainingStatusCardTitles),
    ...Object.values(trainingStatusBands),
    ...Object.values(trainingStatusSports).flatMap(({ label, method, linkText }) => [label, method, linkText]),
  ]
  expect(keys.filter((key) => text(key) === key)).toEqual([])
})

describe('the cards on offer', () => {
  const sections = [
    { code: 'sleep', featured: true },
    { code: 'priority_markers', featured: true },
    { code: 'care', featured: false },
  ]

  it('begin with the default ones and offer each known card once', () => {
    const choices = overviewCardChoices(sections, true, false)
    expect(choices.slice(0, 8).map(({ code }) => code)).toEqual([
      'next_plan',
      'energy_balance',
      'nutrients',
      'readiness',
      'sleep',
      'training_status',
      'care',
      'orientation',
    ])
    expect(choices).toHaveLength(17)
    expect(choices.filter(({ featured }) => featured)).toEqual([
      { code: 'sleep', featured: true, defaultVisible: true },
    ])
  })

  it('include the cycle only for those who track it', () => {
    expect(overviewCardChoices([], false, true).find(({ code }) => code === 'cycle')?.defaultVisible).toBe(true)
  })
})

it.each([
  ['sleep', 'tone-sleep overview-surface surface-sleep'],
  ['stress', 'tone-wellbeing overview-surface surface-stress'],
  ['last_session', 'tone-movement overview-surface surface-movement'],
  [MovementVisualization.Running, 'tone-movement overview-surface surface-endurance'],
  ['toString', 'tone-other'],
])('shows the card %s as %s', (code, classes) => {
  expect(overviewCardToneClass(code)).toBe(classes)
})

it('scales training amounts, with a fraction where it matters', () => {
  expect(formatTrainingStatusAmount('endurance', 90, formatting)).toBe('1.5')
  expect(formatTrainingStatusAmount('endurance', 600, formatting)).toBe('10')
  expect(formatTrainingStatusAmount('strength', 10.4, formatting)).toBe('10')
  expect(formatTrainingStatusAmount('climbing', 0, formatting)).toBe('0')
})

it('shows a training card once its own kind has sessions or progress', () => {
  const status = {
    statuses: [
      { kind: 'strength' as const, activity: { sessions: 2 }, progress: null },
      { kind: 'climbing' as const, activity: { sessions: 0 }, progress: null },
    ],
  }
  const codes = ['training_status', 'strength_status', 'climbing_status', 'sleep']
  expect(codes.filter((code) => hasTrainingStatusCard(status, code))).toEqual(['training_status', 'strength_status'])
  expect(hasTrainingStatusCard(null, 'training_status')).toBe(false)
})

it('writes most repetitions as whole repetitions, whatever the unit', () => {
  expect(recordMetricValue('mostReps', 12.4, 'en', defaultMeasurementPreferences, 'kg', 'repetitions')).toMatch(/^12\b/)
  expect(recordMetricValue('heaviest', 82.5, 'en', defaultMeasurementPreferences)).toBe('82.5 kg')
})

it('finds the newest session by its instant, for two weeks', () => {
  // The second is the later one, though its text is smaller.
  const sessions = [{ occurredAt: '2026-03-02T01:00:00+05:00' }, { occurredAt: '2026-03-01T22:00:00Z' }]
  const later = (milliseconds: number) => new Date(Date.parse('2026-03-15T22:00:00Z') + milliseconds)
  expect(recentLastSession(sessions, later(0))).toBe(sessions[1])
  expect(recentLastSession(sessions, later(1))).toBeUndefined()
})

it('commits a selection when its dialog closes, and only then', () => {
  const pending = new PendingOverviewSelection()
  const groups = ['a', 'b'].map((code) => ({ code, label: code, options: [] }))
  pending.open(groups, { a: ['x'] })
  pending.toggle('a', 'y')
  pending.toggle('a', 'x')
  pending.toggle('b', 'ignored while all are chosen')
  expect(pending.close()).toEqual({ a: ['y'], b: null })
  expect(pending.close()).toBeUndefined()
  pending.open(groups, { a: ['x'] })
  pending.all('a', true)
  pending.all('b', false)
  expect(pending.close()).toEqual({ a: null, b: [] })
})
