/*
 * Checks the wording of the readiness score, its week and the list of evidence. Each case
 * describes a morning, from which the helpers build evidence; a real recovery check is run on it,
 * and its result goes to the functions under test with English formatting. The expected numbers
 * therefore depend on the scoring as well as on the texts.
 */
import { expect, it } from 'vitest'
import { recoveryCheck } from '@/foundation/health/recoveryCheck'
import { englishFormatting as formatting } from '@tests/support/exerciseHistories'
import {
  daysAgo,
  energyOf,
  evidenceOf,
  heartOf,
  loadOf,
  type Morning,
  musclesOf,
  nightOn,
  overviewOf,
  times,
} from '@tests/support/recoveryEvidence'
import { readinessView, readinessWeek } from './readinessView'
import { missingEvidenceNotes, recoveryOverviewItems } from './recoveryItems'

const checkOf = (morning: Morning) => recoveryCheck(evidenceOf(morning))

it('tells each factor by its signed points, or why it has none', () => {
  // The first heart value is today's, the seven behind it are the usual ones. A variability of 51
  // against 60 costs points, while the pulse is left out and has to read "Not recorded".
  const morning = { energy: energyOf(5), hrv: heartOf(51, ...times(7, 60)), loads: [loadOf(1, { baselineWeeks: 1 })] }
  const view = readinessView(checkOf(morning).estimate, formatting)
  expect(view.factors.map(({ value }) => value)).toEqual([
    '0 points · weight 20',
    'Needs more days to compare with',
    '-1.3 points · weight 5',
    'Not recorded',
    '+20 points · weight 20',
    '0 points · weight 10 · estimated',
  ])
  expect(view.heartDetails).toEqual([
    'Heart rate variability: 51 today, usually 60 (from 7 days) · Watch · Strap · Night · Asleep',
  ])
  expect(readinessView(checkOf({}).estimate, formatting)).toMatchObject({
    value: 'No estimate',
    interpretation: 'Not enough data today',
  })
})

it('marks saved days that rest on other inputs, and leaves out those of another zone', () => {
  const { estimate } = checkOf({ energy: energyOf(5) })
  // By default a saved day matches today's estimate in zone, model and inputs, so each case
  // overrides just the one thing it is about.
  const saved = (back: number, score: number, more = {}) => ({
    date: daysAgo(back),
    asOf: `${daysAgo(back)}T08:00:00Z`,
    timezone: 'UTC',
    model: estimate.model,
    score,
    profile: 'sleep_check_in' as const,
    comparisonKey: estimate.comparisonKey ?? '',
    ...more,
  })
  // The 11 saved for today must not appear: today is taken from the live estimate, which stands at
  // 80.
  const days = [
    saved(3, 0),
    saved(2, 50, { timezone: 'Asia/Tokyo' }),
    saved(1, 58, { comparisonKey: '[]' }),
    saved(0, 11),
  ]
  // Skips the first three of the seven days, for which nothing is saved.
  const week = readinessWeek(estimate, { days }, formatting).slice(3)
  // A saved score of zero is a value, unlike the null of the day in Tokyo time, which counts as
  // not saved.
  expect(week.map(({ value, changed }) => [value, changed])).toEqual([
    [0, false],
    [null, false],
    [58, true],
    [80, false],
  ])
  expect(week[2]?.detail).toMatch(/: 58 \/ 100\. From sleep and your energy rating\. Different inputs/)
})

it('lists the evidence, and first what calls for attention', () => {
  // The last seven pulses are 60 after a usual 55, and the strength load is 1.6 times the usual,
  // so heart and training move ahead of energy and sleep.
  const check = checkOf({
    energy: energyOf(3),
    hrv: heartOf(50),
    pulse: heartOf(...times(7, 60), ...times(7, 55)),
    loads: [{ ...loadOf(1), kind: 'endurance' }, loadOf(1.6)],
  })
  expect(
    recoveryOverviewItems(check, formatting).map(({ code, attention, value }) => [code, attention, value]),
  ).toEqual([
    ['heart', true, 'Resting heart rate higher than usual: 60 bpm'],
    ['training', true, 'Strength: 160% of usual'],
    ['energy', false, formatting.text('trainingStatus.energyNormal')],
    ['sleep', false, '7 h 30 min asleep · 10 Mar 2026'],
  ])
})

it('names the value of one plainly abnormal night, not the average of the week', () => {
  // One night of 75 after 34 of 55: the average of the last seven would be only about 58, so the
  // text has to name the night itself.
  const check = checkOf({ pulse: heartOf(75, ...times(34, 55)) })
  expect(recoveryOverviewItems(check, formatting)[0]).toMatchObject({
    code: 'heart',
    attention: true,
    value: 'Resting heart rate higher than usual: 75 bpm',
  })
})

// Only muscles at the highest level present are named, and of three equal ones just two. Without
// any status the number of exercises is told instead.
it.each([
  [{ Abs: 'moderate', Lats: 'high', Traps: 'high' }, 'High load: Lats and Traps'],
  [{ Abs: 'moderate', Lats: 'moderate', Traps: 'moderate' }, 'Moderate load: Abs and Lats'],
  [{ Abs: 'low' }, 'Little load left'],
  [{}, 'Recorded exercises: 3'],
] as const)('sums up the muscles %j', (statuses, value) => {
  // Sleep is removed so that the muscles are the only item, as the comparison also checks the
  // length of the list.
  expect(recoveryOverviewItems(checkOf({ muscles: musclesOf(statuses), sleep: null }), formatting)).toMatchObject([
    { value },
  ])
})

it('says what is missing or too old', () => {
  const check = checkOf({ energy: energyOf(3), hrv: heartOf(50), sleep: overviewOf([nightOn(daysAgo(2))]) })
  // The night of 8 March is two days old on 10 March, so sleep counts as missing and a second note
  // says why. Energy and heart have data and aren't listed.
  expect(missingEvidenceNotes(check, formatting)).toEqual([
    expect.stringContaining('No current data for: Sleep, Training, Muscles.'),
    'Last recorded night: 8 Mar 2026, too old for today',
  ])
})
