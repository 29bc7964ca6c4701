/*
 * Runs the reads declared in the operations contract through the client against one running
 * service, and checks which address was asked and whether the raw answer fits the declared schema.
 * Further tests send malformed values to the writes, store and fetch a photo, and ask for
 * addresses that do not exist. The service, token and snapshot are prepared once, and requests
 * take their record ids from that snapshot.
 */
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest'
import type { Operation } from '@/contract/operations/operation'
import { operations, type ReadMethods } from '@/contract/operations/operations'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { CompanionRepository } from '@/core/client/companionRepository'
import { pngHeader } from '../support/pngHeader'
import { TestService } from '../support/testService'

let running: TestService
let token: string
let client: CompanionRepository
let snapshot: CompanionSnapshot
/** What the operation under test has asked for. */
let asked: { file: string; method: string }[] = []

beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
  client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
  snapshot = await client.loadBootstrap()
  // Set after signing in and loading the snapshot, so those requests are not noted. The void makes
  // the hook return undefined instead of the new length that push gives.
  running.fault = (file, method) => void asked.push({ file, method })
})
afterAll(() => running.close())

const required = <Value>(value: Value | undefined): Value => value ?? expect.fail('The demo account lacks a record.')
/**
 * These are functions because the snapshot is filled in beforeAll, after the body of the module
 * has run.
 */
const mealId = () => required(snapshot.workspace?.nutrition.meals[0]).id
const sessionId = () => required(snapshot.workspace?.movement.sessions[0]).id
const instanceId = () => Number(required(snapshot.workspace?.movement.sessions[0]?.exercises[0]).id)
/**
 * Makes a request of its own, so a read that needs a run's id leaves more than one entry in the
 * asked list.
 */
const runId = async () => required((await client.loadEnduranceActivities(sport)).activities[0]).instanceId
const exerciseCode = 'back_squat'
const sport = 'running'
/**
 * Keeps the name of a read only if it cannot be called without arguments. The record below is
 * keyed by these names, so a new read with a required parameter does not compile until it has a
 * request there.
 */
type WithParameters = { [Name in keyof ReadMethods]: [] extends Parameters<ReadMethods[Name]> ? never : Name }

/** A valid request for each read that takes parameters. */
const requests: Readonly<Record<WithParameters[keyof ReadMethods], () => Promise<unknown>>> = {
  loadRecordingDefaults: () => client.loadRecordingDefaults(exerciseCode),
  loadTrainingProgrammes: () => client.loadTrainingProgrammes(exerciseCode),
  loadSessionRecords: () => client.loadSessionRecords(sessionId()),
  loadSessionEdit: () => client.loadSessionEdit(sessionId()),
  loadExerciseEdit: () => client.loadExerciseEdit(sessionId(), instanceId()),
  loadMealEdit: () => client.loadMealEdit(mealId()),
  loadRoutines: () => client.loadRoutines({ catalogue: true }),
  loadHangboardHistory: () => client.loadHangboardHistory({}),
  loadEnduranceTraining: () => client.loadEnduranceTraining(sport),
  searchFood: () => client.searchFood({ q: 'oats', brand: '', label: '', page: 1, language: 'en' }),
  searchFoodBrands: () => client.searchFoodBrands('oat'),

  loadTimeline: () => client.loadTimeline({}),
  loadTrainingHistory: () => client.loadTrainingHistory({}),
  loadMealHistory: () => client.loadMealHistory({}),
  loadPlanTrainingSessions: () => client.loadPlanTrainingSessions(required(snapshot.items[0]).id),
  loadSleepArchive: () => client.loadSleepArchive({}),
  loadSleepTimeline: () => client.loadSleepTimeline([1]),
  loadMindfulnessProgress: () => client.loadMindfulnessProgress(12),
  loadExerciseEvidence: () => client.loadExerciseEvidence(exerciseCode),
  loadMovementProgress: () => client.loadMovementProgress(12),
  loadEnduranceProgress: () => client.loadEnduranceProgress(sport, 12),
  loadEnduranceHistory: () => client.loadEnduranceHistory(sport, {}),
  loadEnduranceActivities: () => client.loadEnduranceActivities(sport),
  loadEnduranceWorkout: async () => client.loadEnduranceWorkout(await runId()),
  loadRunningRouteExport: async () => client.loadRunningRouteExport(await runId()),
  loadEnduranceMergeCandidates: async () => client.loadEnduranceMergeCandidates(await runId()),
}

/**
 * A spy without a replacement still calls the real fetch; it only remembers the arguments, which
 * the test below uses to repeat a request.
 */
const sent = vi.spyOn(globalThis, 'fetch')
const hasRequest = (name: string): name is keyof typeof requests => name in requests

describe('each read is answered in its form', () => {
  const reads = Object.entries<Operation>(operations).filter(([, { method }]) => method === 'GET')
  it.each(reads)('%s', async (name, { file, method, answer }) => {
    asked = []
    // Reads without an entry above need no arguments and are called by their name in the contract,
    // with the client as this.
    await (hasRequest(name) ? requests[name]() : Reflect.apply(Reflect.get(client, name), client, []))
    // The last request is the one under test, since fetching an id may have come before it.
    expect(asked.at(-1)).toEqual({ file, method })
    // The client takes some answers unchecked.
    const { data } = (await (await fetch(...required(sent.mock.lastCall))).json()) as { data: unknown }
    answer.parse(data)
  })
})

// The first text ends in the first half of a surrogate pair, and the second number is the smallest
// positive double. Both lie inside nested lists and objects, so a look at the top level alone
// would not find them. The words name the test and must also appear in the error.
it.each([
  ['half a character', { deep: ['a', { text: 'Cut \ud83e' }] }],
  ['too close to zero', { deep: [1, { number: 5e-324 }] }],
])('takes %s in no write', async (words, body) => {
  const writes = Object.values<Operation>(operations).filter(({ method }) => method === 'POST')
  // The same body goes to each write, whatever fields that one expects, and the refusal still has
  // to mention the bad value.
  for (const { file } of writes) {
    const answer = await running.call(file, body, token)
    expect([file, answer]).toMatchObject([file, { status: 422, body: { error: expect.stringContaining(words) } }])
  }
})

it('gives back the own photo', async () => {
  // Holds only while no earlier test has stored a photo for this account, so the order of the
  // tests matters here.
  expect(await client.loadSocialPhoto()).toBeNull()
  await client.saveSocialPhoto({ imageBase64: pngHeader().toString('base64') })
  expect((await client.loadSocialPhoto())?.type).toBe('image/png')
})

it('answers an unknown address, and a known one asked in the wrong way, as not found', async () => {
  for (const [file, method] of [
    ['nothing.php', 'GET'],
    ['companion.php', 'DELETE'],
  ] as const) {
    const response = await fetch(`${running.address}/api/${file}`, { method })
    expect([response.status, await response.json()]).toEqual([404, { ok: false, error: 'Not found.' }])
  }
})
