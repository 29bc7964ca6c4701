/*
 * Checks the recording of exercises against a running test service, mostly through its HTTP calls
 * and partly on the demo person's workspace directly. The helpers build a request, post it and
 * read the session back from the training history. Service, token and workspace are shared, so
 * what one test records is still there for the next. The tests on remembered sets therefore use
 * exercises that no other test here records.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it, onTestFinished } from 'vitest'
import { TrainingHistoryPageSchema } from '@/contract/reads/historyPage'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { TestService } from '@tests/support/testService'
import { demoSources } from '../demo/demoSources'
import { demoUsername } from '../demo/people'
import { trainings } from '../movement/trainings'
import { planItemKind } from '../plans/plans'
import type { Workspace } from '../storage/workspace'
import { previousSets } from './exerciseRecording'
import { recordSession } from './recordSession'

let running: TestService
let token: string
let workspace: Workspace
beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
  // This workspace belongs to the same demo person as the calls, so a test can write here and read
  // the effect over HTTP, or the other way round.
  workspace = running.service.workspace(running.service.accounts.idOf(demoUsername) ?? 0)
})
afterAll(() => running.close())

type Told = Record<string, string | number>
/**
 * Turns { repetitions: 5, weight: 60 } into two pairs of field code and value, in the order in
 * which they are written.
 */
const values = (told: Told) => Object.entries(told).map(([fieldCode, value]) => ({ fieldCode, value }))
/**
 * The entries are the sets, while the last argument holds values of the exercise as a whole, such
 * as the setting of a climb.
 */
const done = (exerciseCode: string, entries: Told[], own: Told = {}) => ({
  exerciseCode,
  values: values(own),
  entries: entries.map((entry) => ({ values: values(entry) })),
})
const squats = done('back_squat', [{ repetitions: 5, weight: 60 }])

/**
 * The body comes last, so a test can replace the date or the request id. Otherwise each call gets
 * a fresh id and counts as a new recording.
 */
const post = (body: object) =>
  running.call(
    'exercise-recording.php',
    { requestId: randomUUID(), occurredAt: { date: '2020-03-05', time: '07:30' }, ...body },
    token,
  )
const read = async (file: string) => (await running.call(file, undefined, token)).body.data

/**
 * A refusal fails at the first expectation, where its message shows, and not later at a missing
 * record. Parsing the page also holds the answer against the contract.
 */
async function recorded(body: object) {
  const answer = await post(body)
  expect(answer.body).toMatchObject({ ok: true })
  const { recordId } = answer.body.data as { recordId: number }
  const [session] = TrainingHistoryPageSchema.parse(
    await read(`companion-training-history.php?record=${recordId}`),
  ).items
  return { recordId, session }
}

// Lengths are told in seconds and shown in minutes: a hold of 20 seconds counts as 1, two sides of
// 60 make 2, and 5400 make 90. Sets have no known length, so a hold beside them leaves the whole
// unknown. The distance of 5000 is shown as 5.
it.each([
  ['a hold of 20 seconds', done('plank', [{ duration: 20 }]), { title: 'Plank', durationMinutes: 1 }],
  ['a hold on each side', done('plank', [{ duration_left: 60, duration_right: 60 }]), { durationMinutes: 2 }],
  [
    'sets beside a hold',
    { ...squats, additionalExercises: [done('plank', [{ duration: 60 }])] },
    { durationMinutes: null },
  ],
  ['a told length', { ...squats, sessionTitle: 'Legs', durationSeconds: 5400 }, { title: 'Legs', durationMinutes: 90 }],
  [
    'a run',
    { ...done('easy_run', [{ duration: 1800, distance: 5000 }]), activeEnergy: { value: 320 } },
    { durationMinutes: 30, metrics: [{}, { quantity: { value: 5 } }, { quantity: { value: 320 } }] },
  ],
  [
    'a practice',
    done('box_breathing', [], { practice_duration: 4 }),
    { durationMinutes: 4, exercises: [{ domain: 'mindfulness' }] },
  ],
  [
    'a boulder with its grade',
    done('bouldering', [{ boulder_grade: 'font_boulder:6A' }], { climbing_setting: 'indoor' }),
    { exercises: [{ entries: [{ values: [{ display: '6A', value: expect.any(Number) }] }] }] },
  ],
])('records %s', async (_, body, shown) => {
  // Each row names only what it is about. An empty object among the metrics stands for one whose
  // content does not matter, but their number and order still count.
  expect((await recorded(body)).session).toMatchObject(shown)
})

// Each row breaks one rule: unknown exercise or variant, missing repetitions, a fraction or a
// number out of range, an unknown choice or grade, a link that is no web address, a time in the
// future, and a session that does not exist.
it.each([
  [done('no_such', []), 'no exercise'],
  [{ ...squats, variant: 'upside_down' }, 'no variant'],
  [done('back_squat', [{ weight: 60 }]), 'enter a set'],
  [done('back_squat', [{ repetitions: 2.5 }]), 'whole number'],
  [done('back_squat', [{ repetitions: 5, perceived_exertion: 11 }]), 'between 1 and 10'],
  [done('back_squat', [{ repetitions: 5, set_role: 'nap' }]), 'no choice'],
  [done('bouldering', [{ boulder_grade: 'font_boulder:12Z' }]), 'no grade'],
  [{ ...done('bouldering', []), entries: [{ values: [], externalUrl: 'javascript:alert(1)' }] }, 'a link'],
  [{ ...squats, occurredAt: { date: '2999-01-01', time: '00:00' } }, 'still to come'],
  [{ ...squats, recordId: 999_999_999 }, 'no longer exists'],
])('refuses what cannot be, and says why (%#)', async (body, reason) => {
  // Only a part of the message is compared, enough to tell that the refusal came for the expected
  // reason.
  expect((await post(body)).body).toMatchObject({ ok: false, error: expect.stringContaining(reason) })
})

it.each([
  [done('back_squat', [{ weight: 60 }]), 'Fülle in einem Satz „Wiederholungen“ aus.'],
  [done('back_squat', [{ repetitions: 2.5 }]), 'Das Feld „Wiederholungen“ muss eine ganze Zahl sein.'],
  [done('back_squat', [{ repetitions: 5, weight: 1e8 }]), 'muss zwischen 0 und 10.000.000 liegen.'],
  [{ ...squats, activeEnergy: { value: 100_001 } }, 'höchstens 100.000 kcal'],
  [{ ...squats, occurredAt: { date: '1026-01-01', time: '00:00' } }, 'Wähle ein Datum'],
])('says it in German to a person who reads German (%#)', async (body, reason) => {
  workspace.savePerson({ locale: 'de' })
  // The language is saved for the shared person. It is put back even if the expectation fails, or
  // the tests that follow would get German messages.
  onTestFinished(() => workspace.savePerson({ locale: 'en' }))
  expect((await post(body)).body).toMatchObject({ ok: false, error: expect.stringContaining(reason) })
})

it('records a repeated request once', async () => {
  const body = { ...squats, requestId: randomUUID() }
  // Both calls carry the same request id, so the second must answer with the first one's record.
  expect((await recorded(body)).recordId).toBe((await recorded(body)).recordId)
})

it('adds exercises to a session, which keeps its time and its told name and length', async () => {
  // The 600 seconds told at first still give 10 minutes after a plank of 60 seconds is added, and
  // the later date sent along with it does not move the session.
  const { recordId, session: before } = await recorded({ ...squats, sessionTitle: 'Legs', durationSeconds: 600 })
  const later = { date: '2021-01-01', time: '10:00' }
  const { session } = await recorded({ ...done('plank', [{ duration: 60 }]), recordId, occurredAt: later })
  expect(session).toMatchObject({ title: 'Legs', occurredAt: before?.occurredAt, durationMinutes: 10 })
  // Two distinct ids show that the added exercise is kept apart from the first.
  expect(new Set(session?.exercises.map(({ id }) => id)).size).toBe(2)
})

it('links a session and the plan item that it completes', () => {
  // Takes whatever open workout the demo plan has, and stops with a clear error if there is none,
  // as the rest would prove nothing.
  const item = workspace.list(planItemKind).find(({ body }) => body.status === 'pending' && body.workout)
  if (!item) throw new Error('The demo plan has no open workout.')
  const recordId = recordSession(workspace, { startedAt: workspace.now, exercises: [squats], planItemId: item.id })
  // The link is held on both sides: the plan item lists the record id as text, and the session
  // keeps the item's id as a number. Completing the item also raises its state version by one.
  expect(workspace.get(planItemKind, item.id)?.body).toMatchObject({
    status: 'completed',
    stateVersion: item.body.stateVersion + 1,
    outcomeRecordIds: [String(recordId)],
  })
  expect(trainings.find(workspace, recordId)?.body.data.details.planItemId).toBe(item.id)
})

it('remembers the sets that were done, and not those that a tick has written down', () => {
  // The two sessions differ only in their start and repetitions, so the repetitions tell which one
  // was remembered.
  const session = (time: string, repetitions: number) => ({
    startedAt: `2020-05-01T${time}Z`,
    durationSeconds: 3000,
    exercises: [done('hack_squat', [{ repetitions, weight: 60 }])],
  })
  // This one starts five minutes later and would win by time. It is marked as planned, though, so
  // the expected sets are the 5 repetitions from the watch and not these 10.
  recordSession(workspace, { ...session('07:05:00', 10), asPlanned: true })
  recordSession(workspace, session('07:00:00', 5), { source: demoSources.watch })
  expect(previousSets(workspace, 'hack_squat')).toEqual([{ values: values({ repetitions: 5, weight: 60 }) }])
})

it('gives an own exercise to its person alone, and remembers its latest sets', async () => {
  const before = CompanionSnapshotSchema.parse(await read('companion.php'))
  const muscles = [{ code: 'quadriceps', role: 'primary' }]
  const exercise = {
    name: 'Sandbag squat',
    description: '',
    categoryCode: 'strength',
    schemaCode: 'strength_set',
    entryKind: 'set',
    muscles,
  }
  const made = await running.call('custom-exercises.php', { requestId: randomUUID(), ...exercise }, token)
  const { exerciseCode } = made.body.data as { exerciseCode: string }

  // The snapshot is read again because the new exercise has to change the catalogue's version as
  // well as appear in it.
  const after = CompanionSnapshotSchema.parse(await read('companion.php'))
  expect(after.exerciseCatalogueVersion).not.toBe(before.exerciseCatalogueVersion)
  expect(after.exercises.find(({ code }) => code === exerciseCode)).toMatchObject({
    label: 'Sandbag squat',
    custom: true,
    guidance: { muscles },
  })
  // The whole answer to another person is searched as text, so the name would be noticed wherever
  // it turned up.
  const others = await running.call('companion.php', undefined, await running.signIn('nora'))
  expect(JSON.stringify(others.body)).not.toContain('Sandbag squat')

  // The session of April is recorded first and the one of March, the default date, second. That 8
  // repetitions come back and not 3 shows that the latest is judged by when a session took place,
  // not by when it was entered.
  await recorded({ ...done(exerciseCode, [{ repetitions: 8 }]), occurredAt: { date: '2020-04-01', time: '08:00' } })
  await recorded(done(exerciseCode, [{ repetitions: 3 }]))
  const defaults = `exercise-recording.php?exerciseCode=${exerciseCode}`
  expect(await read(defaults)).toEqual({ sets: [{ values: values({ repetitions: 8 }) }] })
  // Sets are remembered for each variant: those done without one are not offered for the paused
  // one.
  expect(await read(`${defaults}&variant=paused`)).toEqual({ sets: [] })
})
