/*
 * Checks the demo person's story against itself, through the running service: what she says, plans
 * and eats has to agree with what her records measure. Each test starts its own service with a
 * clock held in a shared variable, which the tests set forward to let days pass. Reading the
 * snapshot matters as much as looking at it, since that request runs the service's prepareRead
 * step, if set, before it answers.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import { RecordType } from '@/contract/records/timelineEntity'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { addDays } from '@/foundation/dates/dayKeys'
import { sum } from '@/foundation/numbers/statistics'
import { TestService } from '@tests/support/testService'
import { nightsAmong } from '../health/countedReadings'
import { readingsOf } from '../health/observations'
import { sleepMetric } from '../health/sleepNights'
import { trainings } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import { dailyIntakes } from '../nutrition/regimen'
import { planItemKind } from '../plans/plans'
import { listRecords } from '../records/records'

/**
 * The service asks for this value through a closure, so assigning a new date moves its clock
 * without a restart.
 */
let now: Date
let running: TestService
let token: string

beforeEach(async () => {
  // A Wednesday; clock times are those of UTC.
  now = new Date('2026-03-04T12:00:00Z')
  running = await TestService.start({ now: () => now, timezone: 'UTC' })
  token = await running.signIn()
})
afterEach(() => running.close())

const mara = () => running.service.workspace(running.service.accounts.idOf('mara') ?? 0)

/**
 * Parsing with the full schema makes a partial snapshot fail here, not in a later expectation.
 */
async function read() {
  const { workspace } = CompanionSnapshotSchema.parse((await running.call('companion.php', undefined, token)).body.data)
  if (!workspace) throw new Error('The snapshot has no workspace')
  return workspace
}

it('tells of the demo person only what their records bear out', async () => {
  const nights = nightsAmong(mara(), readingsOf(mara(), sleepMetric)).map(({ main }) => main)
  const told = [RecordType.GoalCheckIn, RecordType.Meal, RecordType.DailyIntake].flatMap((type) =>
    listRecords(mara(), type, {}),
  )
  // Both bounds are exclusive: a record at the very moment of falling asleep or waking is allowed.
  const whileAsleep = told.filter(({ at }) => nights.some(({ startedAt, endedAt }) => at > startedAt && at < endedAt))
  expect(whileAsleep).toEqual([])

  // A night from 22:40 to 06:30 is paired with the check-in of the date it ends on, whose note
  // must read "Lights out at 22:40". Nights without such a check-in drop out.
  const lightsOut = nights.flatMap(({ startedAt, endedAt }) => {
    const checkIn = told.find(
      ({ at, body }) => at.slice(0, 10) === endedAt.slice(0, 10) && body.data['indicatorKey'] === 'early_nights',
    )
    return checkIn ? [[checkIn.body.data['notes'], `Lights out at ${startedAt.slice(11, 16)}`]] : []
  })
  // Without this minimum the next check would also pass on an empty list.
  expect(lightsOut.length).toBeGreaterThan(50)
  expect(lightsOut.filter(([said, measured]) => said !== measured)).toEqual([])

  // With no ferritin reading the bound falls back to the present, so any earlier intake fails the
  // test.
  const firstTest = readingsOf(mara(), 'ferritin', { limit: 1 })[0]?.at ?? now.toISOString()
  expect(dailyIntakes.list(mara(), { before: firstTest })).toEqual([])

  const pushUps = trainings
    .list(mara())
    .flatMap(({ body }) => body.data.details.exercises.filter(({ exerciseCode }) => exerciseCode === 'push_up'))
    .flatMap(({ entries }) => entries.flatMap(({ values }) => values))
  expect(pushUps).toContainEqual({ fieldCode: 'repetitions', value: 10 })

  const { nutrition } = await read()
  // Skips the first entry and takes up to 28 after it. A day without energy counts as 0 and lowers
  // the mean.
  const month = nutrition.days.slice(1, 29)
  const eaten = sum(month.map(({ energy }) => energy?.value ?? 0)) / month.length
  expect(eaten).toBeGreaterThan(2000)
  expect(eaten).toBeLessThan(2440)
})

it('calls no goal at risk in a week in which it is met', async () => {
  const verdicts = new Set<string>()
  for (let days = 0; days < 28; days++) {
    // One read each evening, from 5 March to 1 April.
    now = new Date(`${addDays('2026-03-05', days)}T21:00:00Z`)
    for (const { latestReview, evaluations } of (await read()).goals) {
      verdicts.add(`${latestReview?.assessment} ${evaluations[0]?.evaluation}`)
    }
  }
  // Both pairs have to occur, which shows that the four weeks really hold goals at risk and goals
  // met.
  expect([...verdicts]).toEqual(expect.arrayContaining(['at_risk in_progress', 'on_track met']))
  expect(verdicts).not.toContain('at_risk met')
})

it('plans three runs a week, and records nothing that the person has skipped', async () => {
  // Seven days that start after the clock's 4 March, so the plan is still ahead when its items are
  // skipped.
  const week = { from: '2026-03-05T00:00:00.000Z', before: '2026-03-12T00:00:00.000Z' }
  const items = mara().list(planItemKind, week)
  expect(items.filter(({ body }) => body.workout?.kind === 'endurance')).toHaveLength(3)
  for (const { id, body } of items) mara().save(planItemKind, id, { ...body, status: PlanItemStatus.Skipped })

  // The clock jumps past the week only after the skipping, and the read then lets the diary catch
  // up.
  now = new Date(week.before)
  await read()
  const skipped = new Set(items.map(({ body }) => body.title))
  const recorded = [...trainings.list(mara(), week), ...meals.list(mara(), week)].map(({ body }) => body.data.title)
  // Something unplanned must still be recorded, or the title check would prove nothing.
  expect(recorded.length).toBeGreaterThan(0)
  expect(recorded.filter((title) => skipped.has(title))).toEqual([])
  expect(readingsOf(mara(), 'long_run', week)).toEqual([])
})
