/*
 * These tests pin down what bodyLabs makes of a workspace body: the weight summary, the lab rows
 * with their verdicts and advice, the fallback observations and the grouped measurements. Each
 * case goes through `shown`, which lays a few fields over an empty body, always passes the same
 * waist observation and formats in Berlin time. Metrics come from a shared helper that takes a
 * code, a unit, values keyed by instant and optional extra fields.
 */
import { expect, it } from 'vitest'
import { emptyWorkspaceBody, type WorkspaceBody } from '@/contract/sync/workspace'
import { healthMetric, inBerlin, measured } from '@tests/support/healthMetrics'
import type { HealthMetric } from '../healthValues'
import { bodyLabs } from './bodyLabs'

/**
 * In Berlin this instant is already 00:30 on 2 March, so an expected date of 2 Mar shows that the
 * account's zone was used and not UTC.
 */
const lateEvening = '2026-03-01T23:30:00Z'
const observation = { id: '1', label: 'Waist', value: measured(80, 'cm'), observedAt: lateEvening, source: null }
const shown = (body: Partial<WorkspaceBody>) => bodyLabs({ ...emptyWorkspaceBody, ...body }, [observation], inBerlin)

// The second entry has the later date as text, but 06:00 at +09:00 is 21:00 UTC on 1 March, two
// and a half hours before the first. So 80.4 kg is the latest, and 80.4 - 82 gives -1.6.
it('takes the latest weight by its instant, and dates it in the account’s zone', () => {
  const weight = [
    { observedAt: lateEvening, value: measured(80.4, 'kg', 80, 80.8) },
    { observedAt: '2026-03-02T06:00:00+09:00', value: measured(79, 'kg') },
  ]
  const summary = shown({ weight, baselineWeight: measured(82, 'kg') }).weight
  expect(summary).toMatchObject({ latest: '80.4 kg', change: '-1.6 kg since the start (82 kg)' })
  expect(summary?.latestRange).toContain('80.8')
  expect(summary?.date).toContain('2 Mar 2026')
  expect(summary?.points.map(({ detail }) => detail?.date)).toEqual(['1 Mar 2026', '2 Mar 2026'])
  // A baseline in another unit is not converted for the comparison, so there is no change to show.
  expect(shown({ weight, baselineWeight: measured(180, 'lb') }).weight?.change).toBeNull()
})

// Potassium's latest value by instant is 5.2, above the upper bound of 5. Of the other four codes
// only zinc is a lab result; the rest belong to other parts of the panel.
it('says which results lie outside their reference, and lists earlier ones newest first', () => {
  const potassium = healthMetric(
    'potassium',
    'mmol/L',
    { '2026-03-02T06:00:00+09:00': 4, [lateEvening]: 5.2 },
    { referenceLow: 3.5, referenceHigh: 5 },
  )
  const others = ['zinc', 'heart_rate', 'height', 'body_weight'].map((code) =>
    healthMetric(code, 'x', { [lateEvening]: 1 }),
  )
  expect(shown({ labs: [potassium, ...others] }).labs).toMatchObject([
    { summary: '2 Mar 2026 · Outside the reference range', history: [{ value: '5.2 mmol/L' }, { value: '4 mmol/L' }] },
    { summary: '2 Mar 2026', reference: 'No reference range' },
  ])
})

const women = { referenceLow: 12, referenceHigh: 16, referenceBasis: 'women' } as const
const pregnancy = { referenceLow: 11, referenceHigh: 16, referenceBasis: 'pregnancy' } as const

// The same 11.5 is outside the range that starts at 12 and inside the one that starts at 11, so
// the basis decides both the text and the advice. For a minor there are no bounds, hence no
// verdict and no step.
it.each<[number, Partial<HealthMetric>, string, string | undefined]>([
  [11.5, women, 'Reference: 12–16 g/dL · women', 'Talk to your doctor'],
  [11.5, pregnancy, 'Reference: 11–16 g/dL · pregnancy', undefined],
  [10.9, pregnancy, 'Reference: 11–16 g/dL · pregnancy', 'Call your doctor’s practice or your midwife'],
  [11.5, { referenceBasis: 'minor' }, 'No reference range: under 18 it depends on age', undefined],
])('says of a haemoglobin of %s by %j whose range it has and whom to ask', (value, range, reference, whom) => {
  const usual = healthMetric('zinc', 'µg/L', { [lateEvening]: 800 })
  const outside = healthMetric('hemoglobin', 'g/dL', { [lateEvening]: value }, range)
  // The outside value is there twice to show that the step is one text for the whole report and
  // that no row carries a note of its own. Without alerts the given order stays, which is why
  // `labs[1]` is a haemoglobin.
  const { labs, outsideStep } = shown({ labs: [usual, outside, outside] })
  expect([labs[1]?.reference, outsideStep?.split(' about ')[0]]).toEqual([reference, whom])
  expect(labs.map(({ note }) => note)).toEqual([null, null, null])
})

// Both urgent rows share one alert, so only the last of them keeps the note. The first shows the
// alert in its summary instead, and zinc, given first, drops to the end.
it('lists first what a doctor has to see today, and says so once of each', () => {
  const urgent = { alert: 'see_doctor_today' } as const
  const labs = [
    healthMetric('zinc', 'µg/L', { [lateEvening]: 800 }),
    healthMetric('serum_potassium', 'mmol/L', { [lateEvening]: 6.8 }, urgent),
    healthMetric('creatinine', 'µmol/L', { [lateEvening]: 400 }, urgent),
  ]
  expect(shown({ labs }).labs).toMatchObject([
    { code: 'serum_potassium', summary: '2 Mar 2026 · See a doctor today', note: null },
    { code: 'creatinine', summary: '2 Mar 2026', note: expect.stringMatching(/^See a doctor today about this value/) },
    { code: 'zinc', summary: '2 Mar 2026', note: null },
  ])
})

it('lists general observations only while there is no lab value at all', () => {
  expect(shown({}).observations).toHaveLength(1)
  // A heart rate gets no lab row, yet it is an entry in `labs`, and one entry is enough to hide
  // the observations.
  expect(shown({ labs: [healthMetric('heart_rate', 'bpm', { [lateEvening]: 60 })] }).observations).toEqual([])
})

it('gives a weight from a service’s profile no history', () => {
  // Two entries would normally make a history; the profile code alone suppresses it.
  const labs = [healthMetric('profile_body_weight', 'kg', { '2026-02-01T12:00:00Z': 70, [lateEvening]: 70 })]
  expect(shown({ labs }).groups).toMatchObject([
    { metrics: [{ hasHistory: false, datePrefix: 'From your profile on' }] },
  ])
})
