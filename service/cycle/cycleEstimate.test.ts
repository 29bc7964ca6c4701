import { expect, it } from 'vitest'
import { defaultCyclePreferences } from '@/contract/records/cycle'
import { addDays } from '@/foundation/dates/dayKeys'
import { cycleEstimate, type CycleFacts } from './cycleEstimate'

const today = '2026-12-26'
type Period = CycleFacts['periods'][number]

const begun = (daysAgo: number, more: Partial<Period> = {}): Period => ({
  startedOn: addDays(today, -daysAgo),
  endedOn: addDays(today, 4 - daysAgo),
  flow: 'moderate',
  uncertaintyKind: 'exact',
  ...more,
})
const periodsOf = (...daysAgo: number[]) => daysAgo.map((days) => begun(days))
const regular = periodsOf(21, 49, 79, 107)
const estimate = (more: Partial<CycleFacts>) =>
  cycleEstimate({ today, periods: regular, preferences: defaultCyclePreferences, factors: [], ...more })

it('expects the median of the last six cycles, within their spread and two days on each side', () => {
  const periods = [begun(10, { flow: 'spotting' }), ...periodsOf(21, 49, 79, 107, 136, 163, 182, 230)]
  expect(estimate({ periods, preferences: { ...defaultCyclePreferences, fertileWindow: true } })).toMatchObject({
    cycleDay: 22,
    typicalCycleDays: 28,
    typicalPeriodDays: 5,
    cycleRange: { min: 19, max: 30 },
    prediction: {
      expectedOn: '2027-01-02',
      startWindow: { from: '2026-12-22', through: '2027-01-06' },
      periodWindow: { from: '2026-12-22', through: '2027-01-10' },
      fertileWindow: { from: '2026-12-14', through: '2026-12-20' },
      cyclesUsed: 6,
    },
  })
})

it('goes by the entered length until three cycles are complete', () => {
  const preferences = { ...defaultCyclePreferences, initialCycleDays: 35 }
  expect(estimate({ preferences, periods: [begun(0, { endedOn: null })] }).prediction).toMatchObject({
    basis: 'entered_length',
    startWindow: { from: '2027-01-28', through: '2027-02-01' },
    periodWindow: null,
    fertileWindow: null,
  })
  expect(estimate({ preferences }).prediction).toMatchObject({ basis: 'history', expectedOn: '2027-01-02' })
})

it('takes a period that was entered day by day for one', () => {
  const dayByDay = [21, 49, 79, 107].flatMap((start) =>
    [3, 1, 0].map((day) => begun(start - day, { endedOn: addDays(today, day - start) })),
  )
  expect(estimate({ periods: dayByDay })).toMatchObject({
    cycleDay: 22,
    cycleRange: { min: 28, max: 30 },
    typicalPeriodDays: 4,
    prediction: { expectedOn: '2027-01-02', cyclesUsed: 3 },
  })
})

it('takes a break of more than six months for no cycle', () => {
  expect(estimate({ periods: [...regular, begun(444)] })).toMatchObject({
    cycleRange: { min: 28, max: 30 },
    prediction: { expectedOn: '2027-01-02', cyclesUsed: 3 },
  })
  expect(estimate({ periods: periodsOf(21, 358) }).typicalCycleDays).toBeNull()
})

it.each<[string | null, Partial<CycleFacts>]>([
  ['disabled', { preferences: { ...defaultCyclePreferences, periodPredictions: false } }],
  ['pregnancy', { factors: ['breastfeeding', 'pregnancy'] }],
  ['hormonal_contraception', { factors: ['hormonal_contraception'] }],
  [null, { factors: ['perimenopause'] }],
  ['insufficient_history', { periods: [] }],
  ['insufficient_history', { periods: regular.slice(0, 3) }],
  ['insufficient_history', { periods: regular.with(3, begun(107, { uncertaintyKind: 'estimated_range' })) }],
  ['uncertain_dates', { periods: regular.with(0, begun(21, { uncertaintyKind: 'estimated_range' })) }],
  ['variable_cycles', { periods: periodsOf(5, 33, 89, 117) }],
  [null, { periods: periodsOf(30, 58, 86, 114) }],
  ['outdated_history', { periods: periodsOf(31, 59, 87, 115) }],
  ['outdated_history', { periods: periodsOf(200, 228, 256, 284) }],
])('gives the reason %s for case %#', (reason, facts) => {
  const { prediction, predictionReason } = estimate(facts)
  expect([predictionReason, prediction === null]).toEqual([reason, reason !== null])
})
