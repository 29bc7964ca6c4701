/*
 * Checks the daily activity targets through the service's own calls, from suggestion to saved
 * choice. One service and one signed-in person are shared by all tests, so weight, sessions, birth
 * date and choices carry over from one test to the next.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { ActivityTargetsSchema } from '@/contract/records/activityTargets'
import { TestService } from '@tests/support/testService'
import { trainings } from '../movement/trainings'

let running: TestService
let token: string

beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn('nora')
})
afterAll(() => running.close())

const call = (update?: object) =>
  running.call('daily-activity-targets.php', update && { requestId: randomUUID(), ...update }, token)
/**
 * Parsing makes a test fail when the answer does not fit the contract, even where its values are
 * not compared.
 */
const targets = async (update?: object) => ActivityTargetsSchema.parse((await call(update)).body.data)

it('suggests calories from an assumed weight, then from the real one, then from recorded sessions', async () => {
  // 150 minutes a week make 22 a day; at 70 kg that is 2.5 × 70 / 60 × 22 = 64, rounded to 60.
  expect((await targets())[0]).toMatchObject({ target: { value: 60 }, automatic: { assumedWeight: true } })

  const facts = [{ factCode: 'baseline_weight', value: 96 }]
  await running.call('profile-facts.php', { requestId: randomUUID(), facts }, token)
  // At 96 kg a minute uses 4 kcal, so 22 minutes make 88, rounded to 90.
  expect((await targets())[0]).toMatchObject({ target: { value: 90 }, automatic: { assumedWeight: false } })

  const workspace = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  const session = { title: 'Ride', notes: null, domain: 'movement', rpe: null, durationMinutes: 30 } as const
  // The session without energy is left out: 900 kcal in 90 minutes is 10 a minute, or 220 for 22
  // minutes.
  for (const energyKcal of [200, 300, 400, null]) {
    trainings.add(workspace, workspace.now, { ...session, energyKcal, details: { exercises: [] } })
  }
  expect((await targets())[0]).toMatchObject({
    target: { value: 220 },
    automatic: { basis: 'history', historySessions: 3, usesWeight: false },
  })
})

it('asks more of the young, whom another guideline is for', async () => {
  const born = (value: string) =>
    running.call('profile-facts.php', { requestId: randomUUID(), facts: [{ factCode: 'birth_date', value }] }, token)
  const minutes = async () => (await targets())[1]?.target?.value
  const year = running.service.workspace(running.service.accounts.idOf('nora') ?? 0).now.getUTCFullYear()
  // With a birthday on 1 January, the age is 16 throughout the year.
  await born(`${year - 16}-01-01`)
  expect(await minutes()).toBe(60)
  await born(`${year - 30}-01-01`)
  expect(await minutes()).toBe(22)
})

it('keeps each metric custom, off or automatic by itself, and refuses more minutes than a day has', async () => {
  const range = { operator: 'range', lowerValue: 20, upperValue: 40 }
  await call({ metricCode: 'active_minutes', mode: 'custom', target: range })
  expect(await targets({ metricCode: 'active_energy', mode: 'none', target: null })).toMatchObject([
    { mode: 'none', target: null },
    { mode: 'custom', target: { ...range, period: 'day', unit: 'min' } },
  ])
  // One minute above the limit. The refusal comes before anything is saved.
  expect(await call({ metricCode: 'active_minutes', target: { operator: 'minimum', value: 1441 } })).toMatchObject({
    status: 422,
    body: { error: 'Enter a value from 0 to 1,440 minutes per day.' },
  })
  // Going back to automatic drops the custom range, while energy stays switched off.
  expect(await targets({ metricCode: 'active_minutes', mode: 'automatic', target: null })).toMatchObject([
    { mode: 'none' },
    { mode: 'automatic', target: { value: 22 } },
  ])
})
