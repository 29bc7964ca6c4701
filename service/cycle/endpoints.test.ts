/*
 * Drives the cycle endpoints over a running service, from the request to what the page and the
 * companion snapshot then show. The service starts once and its clock stands still, so the tests
 * share one store and see what earlier ones left behind. Most act as Mara, whose demo history
 * supplies the cycles, and build their requests from the shared `period` and `details`. Keep the
 * order: the reminder test counts on the period of the second test being removed again.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { CycleReadSchema, defaultCyclePreferences } from '@/contract/records/cycle'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { TestService } from '@tests/support/testService'
import { currentLifeStage } from '../health/careRead'
import { replaceFact } from '../profile/profileFacts'
import { periods } from './cycleRecords'

let running: TestService
let token: string
/**
 * The expected cycle days and reminder dates are reckoned from this day, so they change along with
 * it.
 */
const today = '2026-03-04'

beforeAll(async () => {
  running = await TestService.start({ now: () => new Date(`${today}T20:00:00Z`) })
  token = await running.signIn()
})
afterAll(() => running.close())

/**
 * `data` is spread after the random `requestId`, so a test can pass its own to send the same
 * request twice.
 */
const send = (kind: string, data: object, as = token) =>
  running.call('cycle-tracking.php', { kind, data: { requestId: randomUUID(), ...data } }, as)
/**
 * Parsing with the schema makes each read also a check that the answer keeps to the contract.
 */
const cycle = async () => CycleReadSchema.parse((await running.call('cycle-tracking.php', undefined, token)).body.data)
const snapshot = async () =>
  CompanionSnapshotSchema.parse((await running.call('companion.php', undefined, token)).body.data)
/**
 * A valid new period; tests override single fields to make it a correction or something to refuse.
 */
const period = { recordId: null, startedOn: today, endedOn: null, flow: 'light', notes: '', exactDates: true }
const details = {
  date: '2026-03-03',
  flow: null,
  symptoms: ['nausea'],
  mood: null,
  ovulationTest: null,
  basalTemperatureC: null,
  cervicalMucus: null,
  sexualActivity: true,
}

it('has six cycles for Mara, and none for a man', async () => {
  // Day 22 on 4 March means that the last period began on 11 February, which counts as day 1.
  expect(await cycle()).toMatchObject({ cycleDay: 22, typicalCycleDays: 28, prediction: { cyclesUsed: 6 } })
  const jonas = await running.signIn('jonas')
  expect((await running.call('cycle-tracking.php', undefined, jonas)).body.data).toBeNull()
  // Writing is refused as well as reading, so no period can be saved that the page would never
  // show.
  expect((await send('period', period, jonas)).status).toBe(422)
})

it('saves a repeated period once, refuses what cannot be, and forgets a removed one', async () => {
  const before = await cycle()
  const requestId = randomUUID()
  // Both requests must succeed, as a client that got no answer sends the same one again.
  for (const _ of [1, 2]) expect((await send('period', { ...period, requestId })).status).toBe(200)
  const { periods, cycleDay } = await cycle()
  // One more period in spite of two requests, and as it starts today the cycle is back at day 1.
  expect([periods.length - before.periods.length, cycleDay]).toEqual([1, 1])

  // 2 to 4 March would overlap the period just saved for 4 March.
  expect((await send('period', { ...period, startedOn: '2026-03-02', endedOn: today })).status).toBe(422)
  // One day after `today`: a period can't start in the future.
  expect((await send('period', { ...period, startedOn: '2026-03-05' })).status).toBe(422)
  await send('remove', { recordId: periods[0]?.recordId })
  // The whole answer is compared, so the estimate and the counts must also be back to what they
  // were.
  expect(await cycle()).toEqual(before)
  expect((await send('period', { ...period, recordId: periods[0]?.recordId })).status).toBe(404)
})

it('keeps one entry a day, out of the timeline, and lets it move', async () => {
  await send('day', { recordId: null, details, notes: 'Private words' })
  // A second new entry for 3 March is refused, even with other notes; changing the first takes its
  // `recordId`.
  expect((await send('day', { recordId: null, details, notes: '' })).status).toBe(422)
  expect(JSON.stringify((await snapshot()).workspace?.timeline)).not.toContain('Private words')
  const recordId = (await cycle()).days.find(({ date }) => date === details.date)?.recordId
  await send('day', { recordId, details: { ...details, date: '2020-01-01' }, notes: '' })
  const { days, symptomCounts } = await cycle()
  // Days come newest first, so the entry moved to 2020 is the last one, under the same id.
  expect(days.at(-1)).toMatchObject({ recordId, date: '2020-01-01' })
  // Symptoms are counted over the last six months only, so the move takes nausea out of the counts
  // while the entry stays in `days`.
  expect(symptomCounts.map(({ symptom }) => symptom)).not.toContain('nausea')
})

it('corrects an entry without dropping what the form does not know', async () => {
  const workspace = running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
  const known = { startedOn: '2020-03-01', endedOn: '2020-03-04', flow: 'light', notes: 'Old words' } as const
  // `place` stands for a field that the form doesn't send and must not lose.
  const stored = { ...known, place: 'Abroad' }
  const periodId = periods.add(workspace, '2020-03-01T00:00:00Z', stored)
  const changed = { recordId: periodId, startedOn: known.startedOn, endedOn: '2020-03-05' }
  expect((await send('period', { ...period, ...changed })).status).toBe(200)
  // The correction sends empty notes, so the old words are expected to go, while `place` stays.
  const { notes: _, ...kept } = known
  expect(periods.find(workspace, periodId)?.body.data).toEqual({ ...kept, endedOn: '2020-03-05', place: 'Abroad' })
})

it('keeps what another window has changed in a day, and still takes an edit that doesn’t say what it replaces', async () => {
  // The default is evaluated only when there is no day at all, and then fails the test at once.
  const [opened = expect.fail()] = (await cycle()).days
  const { recordId, notes, sourceLabel: _, ...noted } = opened
  // `replaces` holds the entry as this window had opened it, which the service compares with what
  // is stored.
  const edit = { recordId, details: noted, replaces: { details: noted, notes } }
  expect((await send('day', { ...edit, notes: 'From the phone' })).status).toBe(200)
  // It still names the notes from before the phone's edit, so it is a conflict and the phone's
  // words stay.
  expect((await send('day', { ...edit, notes: 'From the browser' })).status).toBe(409)
  expect((await cycle()).days).toContainEqual({ ...opened, notes: 'From the phone' })
  // Without `replaces` there is nothing to compare, and the edit is taken.
  expect((await send('day', { ...edit, notes: 'Older app', replaces: undefined })).status).toBe(200)
})

it('reminds two days ahead and on the day, until a factor in the profile pauses the estimate', async () => {
  const reminders = async () => (await snapshot()).deliveryIntents.filter(({ kind }) => kind === 'cycle_prediction')
  expect(await reminders()).toEqual([])
  await send('settings', { preferences: { ...defaultCyclePreferences, reminders: true } })
  // Day 22 of 28 on 4 March puts the next period on 11 March, and two days ahead of it is 9 March.
  expect((await reminders()).map(({ scheduledFor }) => scheduledFor.slice(0, 10))).toEqual(['2026-03-09', '2026-03-11'])

  await send('factors', { factors: ['breastfeeding'] })
  expect(await reminders()).toEqual([])
  const facts = (await snapshot()).workspace?.profile?.sections.flatMap((section) => section.facts)
  // The factor is kept as a fact of the profile, so it shows there too.
  expect(facts).toContainEqual(expect.objectContaining({ code: 'cycle_factors', value: 'Breastfeeding' }))
})

it('takes a child for breastfed after the due date, until that is unticked', async () => {
  const nora = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  // Without this fact `cycleRead` answers null, and there would be no factors to look at.
  replaceFact(nora, 'sex_at_birth', 'female')
  // 53 days before `today`, so the pregnancy is over and breastfeeding is assumed though nobody
  // told of it.
  replaceFact(nora, 'due_date', '2026-01-10')
  const token = await running.signIn('nora')
  const own = async () => CycleReadSchema.parse((await running.call('cycle-tracking.php', undefined, token)).body.data)
  const factors = async () => (await own()).factors
  expect(await factors()).toEqual(['breastfeeding'])
  // Nobody is asked for periods that a birth has stopped.
  expect((await own()).predictionReason).toBe('breastfeeding')
  // `replaces` names the assumed factor, since that is what the page showed as ticked.
  expect((await send('factors', { factors: [], replaces: ['breastfeeding'] }, token)).status).toBe(200)
  expect(await factors()).toEqual([])
  expect(currentLifeStage(nora, null)).toBeNull()
})
