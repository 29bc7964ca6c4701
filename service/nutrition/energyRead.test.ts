/*
 * Checks the energy balance in the snapshot: movement so far, the need at rest, the food target
 * and the activity target. Each test gets a fresh service in memory, writes facts, device counts
 * or sessions through the helpers, and reads with `energyAt`, which moves the shared clock first.
 * The expected numbers follow from published formulas and the fifteen hours over which everyday
 * movement is spread.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { RecordSourceType } from '@/contract/records/vocabulary'
import { WorkspaceSchema } from '@/contract/sync/workspace'
import { addDays } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { demoPeople } from '../demo/people'
import { exercise } from '../demo/demoSessions'
import { observations } from '../health/observations'
import { type TrainingData, trainings } from '../movement/trainings'
import { plansInSnapshot } from '../plans/planSnapshot'
import { saveActivityTarget } from '../profile/activityTargets'
import { replaceFact, saveProfileFacts } from '../profile/profileFacts'
import { Service } from '../service'
import { workspaceReads } from '../snapshot/workspaceReads'
import type { Workspace } from '../storage/workspace'

const timezone = 'Europe/Zurich'
const today = '2026-03-05'
const at = (time: string, day = today) => instantAt(day, time, timezone)

/**
 * The service reads this variable through a function, so assigning it moves the clock. It is not
 * set back between tests: writes made before the first `energyAt` happen at the time the last test
 * left.
 */
let now = new Date(at('12:00'))
let service: Service
let account: number
let workspace: Workspace

beforeEach(() => {
  service = new Service({ database: ':memory:', now: () => now })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to read for')
  // The time zone is fixed because the expected shares depend on 7 and 22 o'clock in local time.
  account = service.accounts.create({ ...person, timezone })
  workspace = service.workspace(account)
})
afterEach(() => service.close())

function tell(sex: 'female' | 'male', bornOn: string, height: number, weight: number) {
  saveProfileFacts(workspace, {
    requestId: '',
    facts: [
      { factCode: 'birth_date', value: bornOn },
      { factCode: 'sex_at_birth', value: sex },
      { factCode: 'height', value: height },
      { factCode: 'baseline_weight', value: weight },
    ],
  })
}

/**
 * The clock has to move before the workspace is opened, so that the read takes place at the given
 * time. Later writes in a test go to this new workspace as well.
 */
function energyAt(time: string, day = today) {
  now = new Date(at(time, day))
  workspace = service.workspace(account)
  const { energy } = WorkspaceSchema.parse(workspaceReads(workspace, plansInSnapshot(workspace))).current
  if (!energy) throw new Error('There is no energy balance')
  return energy
}

const integration = { type: RecordSourceType.Integration, label: 'Watch', quote: null, reason: null }

/**
 * The value is the device's count for the day so far, not an addition to the one before:
 * `activeEnergy` builds on the newest alone.
 */
function report(time: string, value: number) {
  const data = { metricCode: 'active_energy', value, unit: 'kcal' }
  observations.import(workspace, at(time), data, integration, `active_energy ${at(time)}`)
}

/**
 * A session lasts an hour and has no energy unless a test says otherwise; the test of a session
 * under way relies on that hour.
 */
const session = (data: Partial<TrainingData>): TrainingData => ({
  title: 'Session',
  notes: null,
  domain: SessionDomain.Movement,
  durationMinutes: 60,
  rpe: null,
  energyKcal: null,
  details: { exercises: [] },
  ...data,
})
const train = (instant: string, data: Partial<TrainingData>) => trainings.add(workspace, instant, session(data))

// A woman of 39 years, 170 cm and 60 kg uses 2,152 kcal on a day of little movement (National Academies, 2023), 1,306 of
// them at rest (Mifflin and St Jeor, 1990). The other 846 come from 7 to 22 o'clock.
it.each([
  ['03:00', 0],
  ['07:00', 0],
  ['08:00', 56.4],
  ['12:00', 282],
  ['22:00', 846],
  ['23:59', 846],
])('counts everyday movement up to now: at %s', (time, kcal) => {
  tell('female', '1986-06-01', 170, 60)
  // 846 kcal over fifteen hours are 56.4 an hour, so five hours up to noon make 282. A precision
  // of 0 allows a difference of less than half a kilocalorie.
  expect(energyAt(time).active?.value ?? 0).toBeCloseTo(kcal, 0)
  // Read on the next day, the last entry of the history is that day itself, and the one before it
  // is the finished day with its full share.
  expect(energyAt('12:00', '2026-03-06').history?.at(-2)?.active?.value).toBeCloseTo(846, 0)
})

it('counts the energy in milk as a need of the body, not as movement', () => {
  tell('female', '1986-06-01', 170, 60)
  const before = energyAt('22:00')
  replaceFact(workspace, 'cycle_factors', ['breastfeeding'])
  const { active, baseline } = energyAt('22:00')
  expect(active?.value).toBe(before.active?.value)
  expect(baseline?.value).toBeCloseTo((before.baseline?.value ?? 0) + 500)
})

it('takes what a device has counted, and the usual share since then', () => {
  tell('female', '1986-06-01', 170, 60)
  report('13:00', 500)
  // The count is as recent as the clock, so no share is assumed on top. A measured value has no
  // range, hence the nulls.
  expect(energyAt('13:00').active).toEqual({ value: 500, lower: null, upper: null })
  // Three of the fifteen hours.
  expect(energyAt('16:00').active?.value).toBeCloseTo(500 + 846 / 5, 0)
  expect(energyAt('12:00', '2026-03-06').history?.at(-2)?.active?.value).toBeCloseTo(500 + (846 * 9) / 15, 0)
})

it('counts the rest of a session that was under way at the last count of a device', () => {
  report('13:00', 500)
  train(at('12:30'), { energyKcal: 600 })
  // The session runs from 12:30 to 13:30 and the count is from 13:00, so half of its 600 kcal is
  // still to be added. No profile was told, so there is no everyday share.
  expect(energyAt('14:00').active?.value).toBeCloseTo(500 + 300, 0)
})

it('never lets the energy burned fall in the course of a day', () => {
  tell('female', '1986-06-01', 170, 60)
  // The count at 13:00 is lower than what was shown before it: 20 from 08:30, 400 for the session
  // and 4.5 hours of 56.4 make 673.8. That value stays, although the watch says 240. On the next
  // day only the last count holds, with the half hour from 21:30 to 22:00.
  const reports: Readonly<Record<string, number>> = { '08:30': 20, '13:00': 240, '17:00': 700, '21:30': 700 }
  let before = 0
  for (let minutes = 0; minutes < 24 * 60; minutes += 30) {
    // The date serves only to write minutes as a time, such as 90 as 01:30; `at` then reads it as
    // local time.
    const time = new Date(minutes * 60_000).toISOString().slice(11, 16)
    const count = reports[time]
    // Clock and workspace are set ahead of `energyAt`, so that the session and the report are
    // written at the time of this step.
    now = new Date(at(time))
    workspace = service.workspace(account)
    // Its estimate is more than the watch will have counted for it.
    if (time === '12:30') train(at('11:30'), { energyKcal: 400 })
    if (count !== undefined) report(time, count)
    const { active } = energyAt(time)
    expect(active?.value ?? 0, time).toBeGreaterThanOrEqual(before)
    before = active?.value ?? 0
  }
  // Once the day is over, the watch knows best.
  expect(energyAt('08:00', '2026-03-06').history?.at(-2)?.active?.value).toBeCloseTo(700 + (846 * 0.5) / 15, 0)
})

// World Health Organization, 2020: 150 minutes of moderate movement a week are 55 kcal a day for 60 kg, rounded to 60.
it.each<[string, string, number | null, () => void, boolean]>([
  ['in bed, early', '07:30', null, () => {}, true],
  ['in bed', '09:00', null, () => {}, false],
  ['in bed', '21:00', null, () => {}, false],
  ['in bed, with a target of her own', '21:00', 400, () => {}, false],
  ['with a target beyond any everyday movement', '21:00', 900, () => {}, true],
  ['after 40 minutes of running', '09:00', null, () => train(at('08:00'), { energyKcal: 320 }), true],
  ['after too short a run for her own target', '21:00', 400, () => train(at('08:00'), { energyKcal: 320 }), false],
  ['with a watch that counted enough', '09:00', null, () => report('08:50', 75), true],
  ['with a watch that counted little', '09:00', null, () => report('08:00', 10), false],
])('never lets an estimate reach the activity target: %s, at %s', (_day, time, own, record, isShown) => {
  tell('female', '1986-06-01', 170, 60)
  if (own !== null) {
    const target = { operator: 'minimum', value: own } as const
    saveActivityTarget(workspace, { requestId: '', metricCode: 'active_energy', mode: 'custom', target })
  }
  // The row's function runs here and not while the table is built, as `workspace` has no value
  // before `beforeEach`.
  record()
  const { activeTarget } = energyAt(time)
  // The target is missing where the total has passed it but the recorded part has not. A watch
  // count of 10 at 08:00 and an hour of 56.4 make 66.4 at 09:00, beyond 60 with only 10 recorded.
  // At 07:30 the assumed 28.2 is still below 60, so the target is shown.
  expect(activeTarget?.value ?? null).toBe(isShown ? (own ?? 60) : null)
})

it.each([
  ['whole', [{ duration: 1800, distance: 300_000 }]],
  [
    'in one lap',
    [
      { duration: 1500, distance: 300_000 },
      { duration: 300, distance: 1000 },
    ],
  ],
])('estimates the energy of a run that nobody runs so fast from its time (%s)', (_where, laps) => {
  tell('male', '1990-01-01', 180, 73)
  // Read as metres, 300,000 in half an hour would be 600 km/h. One such lap among believable ones
  // has to give the same result, 292 kcal. The read at 06:45 comes before 7 o'clock, so no
  // everyday share is mixed in.
  train(at('06:00'), { durationMinutes: 30, details: { exercises: [exercise(1, 'running_session', laps)] } })
  // 8 kcal beyond rest for each kilogram and hour.
  expect(energyAt('06:45').active?.value).toBeCloseTo(73 * 8 * 0.5, 0)
})

function trainEachDay(days: number, energyKcal: number, watch?: string) {
  // Counting starts with yesterday, so today's own movement stays untouched.
  for (let ago = 1; ago <= days; ago++) {
    const data = session({ energyKcal, details: { exercises: [exercise(1, 'cycling_session', [{ duration: 7200 }])] } })
    const start = at('08:00', addDays(today, -ago))
    // The import has the same start and exercise as the session entered by hand, which gives two
    // records of one session.
    if (watch) trainings.import(workspace, start, data, { ...integration, label: watch }, start)
    else trainings.add(workspace, start, data)
  }
}

// A man of 29 years, 180 cm and 74 kg needs 2,866 kcal without training (National Academies, 2023).
it.each<[string, () => void, [number, number]]>([
  ['none', () => {}, [2580, 3150]],
  ['two hours a day', () => trainEachDay(28, 1325), [3770, 4610]],
  ['two hours a day, recorded for two weeks', () => trainEachDay(14, 1325), [3770, 4610]],
  ['a single long tour', () => trainEachDay(1, 2800), [2580, 3150]],
  [
    'a race among them',
    () => (trainEachDay(28, 1325), train(at('12:00', addDays(today, -3)), { energyKcal: 9000 })),
    [3770, 4610],
  ],
  [
    'sessions that a watch has recorded too',
    () => (trainEachDay(28, 1325), trainEachDay(28, 1300, 'Watch')),
    [3770, 4610],
  ],
])('rests the food target on the usual training as well: %s', (_name, record, [lowerValue, upperValue]) => {
  tell('male', '1996-06-01', 180, 74)
  record()
  // The limits lie a tenth below and above the need, rounded to tens: 2,866 gives 2,580 and 3,150,
  // and with 1,325 of usual training 4,191 gives 3,770 and 4,610. A single tour or race must not
  // move them, and a session recorded twice must count once.
  expect(energyAt('12:00').foodTarget).toMatchObject({ lowerValue, upperValue })
})

// In the second trimester 340 kcal more (National Academies, 2023), and 500 with milk (European Food Safety Authority, 2013).
it.each<[string, number, () => void, number]>([
  ['very thin', 42, () => {}, 1740],
  ['pregnant', 60, () => replaceFact(workspace, 'due_date', '2026-08-01'), 2240],
  ['breastfeeding', 60, () => replaceFact(workspace, 'cycle_factors', ['breastfeeding']), 2390],
])('lets training only add to the need of who is %s', (_name, weight, tellMore, least) => {
  // On 5 March the due date is 149 days away, which puts a pregnancy of 280 days at day 131, in
  // the second trimester.
  tell('female', '1986-06-01', 170, weight)
  tellMore()
  expect(energyAt('12:00').foodTarget).toMatchObject({ lowerValue: least })
  trainEachDay(28, 200)
  // The lower limit is a tenth below the need, so 200 kcal of training raise it by 180.
  // Breastfeeding, for example, goes from 2,390 to 2,570: the allowance for milk stays in full.
  expect(energyAt('12:00').foodTarget).toMatchObject({ lowerValue: least + 180 })
})
