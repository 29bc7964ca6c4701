/*
 * Runs the hangboard features end to end: clients of two signed-in people talk to one service that
 * is started once for the whole file. The tests therefore share its stored data and a clock that
 * moves only when a finished session is built. They take the open sessions from the service,
 * record them as done, and check what programme, history, plan and preferences say afterwards. The
 * programme tests begin by ending whatever programme an earlier one has left.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import type { HangboardContext } from '@/contract/hangboard/context'
import type { HangboardPlannedSession } from '@/contract/hangboard/hangboardingState'
import type { HangboardObservation } from '@/contract/hangboard/log'
import type { HangboardRecovery } from '@/contract/hangboard/programmes'
import type { HangboardRoutine } from '@/contract/hangboard/routine'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { singleGuidedExercise } from '@/contract/workouts/guidedExercises'
import type { GuidedSessionRequest } from '@/contract/workouts/guidedSession'
import { GuidedSessionError, HangboardProgrammeError } from '@/contract/workouts/refusals'
import { CompanionRepository } from '@/core/client/companionRepository'
import { guidedSettingsFromPlanItem } from '@/features/climbing/guided/plannedSettings'
import { recentProtocolSessions } from '@/features/climbing/hangboard/history/hangboardLogs'
import { TestService } from '@tests/support/testService'

/** A minute passes between two sessions, so that they have an order. */
let now = Date.parse('2026-03-02T08:00:00Z')
let running: TestService
let mara: CompanionRepository
let nora: CompanionRepository
beforeAll(async () => {
  // The service asks for the time through this function, so raising `now` in a test moves the
  // service's clock as well.
  running = await TestService.start({ now: () => new Date(now) })
  const clientOf = (token: string) =>
    new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
  nora = clientOf(await running.signIn('nora'))
  mara = clientOf(await running.signIn())
})
afterAll(() => running.close())

const hand = { edgeMm: 20, fingerCount: 4 }
const setup: HangboardContext = {
  grip: 'open_hand',
  arms: 'two_arm',
  resistance: 'assisted',
  loadKg: 15,
  leftHand: hand,
  rightHand: hand,
}
const days = (...dates: string[]) => dates.map((date) => ({ date, time: '17:00' }))
/**
 * The days are three apart and lie after the service's today, 2 March, so they pass both checks on
 * a week's dates.
 */
const sessions = days('2026-03-03', '2026-03-06')

/**
 * Builds the request of a session done just as its routine planned it, with one entry of hangs per
 * set: three sets give the sets 1, 2 and 3. Whatever `more` holds replaces the matching part, such
 * as the load or the feedback.
 */
function doneAs(
  { settings, context }: HangboardRoutine,
  more: Partial<HangboardObservation> = {},
): GuidedSessionRequest {
  const { sets, repetitions, hang: seconds, rest, setRest } = settings
  // The clock moves before it is read, so each session starts a minute after the one before.
  now += 60_000
  return {
    sessionId: randomUUID(),
    exerciseCode: 'hangboard_repeaters',
    startedAt: new Date(now).toISOString(),
    durationSeconds: 900,
    notes: '',
    hangboard: {
      ...context,
      protocol: settings,
      restSeconds: rest,
      setRestSeconds: setRest,
      feedback: { effort: 'right', discomfort: 'no' },
      hangs: Array.from({ length: sets }, (_, index) => ({ set: index + 1, seconds, repetitions })),
      ...more,
    },
  }
}

const openSessions = async (person = nora): Promise<HangboardPlannedSession[]> =>
  (await person.loadHangboarding()).sessions.filter(({ status }) => status === 'pending')

describe('a programme', () => {
  const current = async () => (await nora.loadHangboarding()).programme
  const start = (more: object = {}) =>
    nora.changeHangboardProgramme({
      action: 'start',
      requestId: randomUUID(),
      programmeId: 'return',
      setup,
      sessions,
      ...more,
    })

  // Each accepted review changes the revision, and mostly the plan too, so both are read anew
  // right before a command. The request id is new each time, which makes it a command of its own.
  async function link() {
    const { planId = 0, revision = 0 } = (await current()) ?? {}
    return { requestId: randomUUID(), planId, expectedRevision: revision }
  }
  const review = async (recovery: HangboardRecovery) =>
    nora.changeHangboardProgramme({ action: 'review', ...(await link()), recovery, sessions })

  async function trainWeek(more?: Partial<HangboardObservation>): Promise<void> {
    for (const { setup: routine, plan } of await openSessions())
      await nora.recordGuidedSession({ request: doneAs(routine, more), plan })
  }

  // A start is refused while a programme is stored, even one that is paused or complete.
  beforeEach(async () => {
    if (await current()) await nora.changeHangboardProgramme({ action: 'end', ...(await link()) })
  })

  it('advances week by week to its end, with the load that the person really took', async () => {
    await start()
    const weeks = []
    for (let week = 0; week < 4; week++) {
      // The open sessions are noted before the training, which takes them out of the pending ones.
      // Week 0 still has the 15 kg of the setup; the 12 kg that were trained show from week 1 on.
      weeks.push((await openSessions()).map(({ setup: { templateId, context } }) => `${templateId} ${context.loadKg}`))
      await trainWeek({ loadKg: 12 })
      await review('ready')
    }
    expect(weeks).toEqual([
      ['return-short 15', 'return-short 15'],
      ['easy 12', 'easy 12'],
      ['easy 12', 'easy 12'],
      ['return-long 12', 'return-long 12'],
    ])
    // Completing changes the status alone, so the run stays at week 3, the last of the four that
    // count from 0.
    expect((await current())?.run).toMatchObject({ week: 3, status: 'complete' })
    expect(await openSessions()).toEqual([])
    await expect(review('ready')).rejects.toThrow('no week left')
  })

  it('advances on repeaters too, whose every repetition is a hang', async () => {
    await start({ programmeId: 'endurance' })
    // Makes sure that the routine really has several repetitions in a set, since the test would
    // show nothing otherwise.
    expect((await openSessions())[0]?.setup.settings.repetitions).toBeGreaterThan(1)
    await trainWeek()
    await review('ready')
    expect((await current())?.run).toMatchObject({ week: 1, attempt: 0 })
  })

  it('eases a hard week, and restores it before it goes on', async () => {
    const sets = async () => (await openSessions()).map(({ setup: { settings } }) => settings.sets)
    await start()
    await trainWeek({ feedback: { effort: 'hard', discomfort: 'no' } })
    await review('ready')
    expect(await sets()).toEqual([2, 2])
    // Nothing was trained since the last review, so the eased week comes again with its two sets.
    await review('ready')
    expect(await sets()).toEqual([2, 2])
    await trainWeek()
    await review('ready')
    expect(await sets()).toEqual([3, 3])
    // Three reviews without an advance have raised the attempt from 0 to 3 in the same week. The
    // last of them restored the third set and lifted the reduction.
    expect((await current())?.run).toMatchObject({ week: 0, attempt: 3, reduced: false })
  })

  it('pauses on discomfort without dates, and takes the open sessions out of the plan', async () => {
    await start()
    // The command names no sessions: a pause is decided before any dates are asked for.
    await nora.changeHangboardProgramme({ action: 'review', ...(await link()), recovery: 'discomfort' })
    expect((await current())?.run.status).toBe('paused')
    expect(await openSessions()).toEqual([])
  })

  it('carries out a repeated review once, and changes nothing for one that it refuses', async () => {
    await start()
    // The command keeps its request id. Sent again, it is taken as the same request, although its
    // plan and revision are out of date by then.
    const command = { action: 'review', ...(await link()), recovery: 'tired', sessions } as const
    await nora.changeHangboardProgramme(command)
    const before = await nora.loadHangboarding()
    await nora.changeHangboardProgramme(command)
    const fresh = { ...command, ...(await link()) }
    // The first has a new request id but an outdated plan and revision. The others are up to date
    // and fail on their dates: none at all, one before today, and two that are only a day apart.
    for (const refused of [
      { ...command, requestId: randomUUID() },
      { ...fresh, sessions: undefined },
      { ...fresh, sessions: days('2026-03-01', '2026-03-04') },
      { ...fresh, sessions: days('2026-03-03', '2026-03-04') },
    ]) {
      await expect(nora.changeHangboardProgramme(refused)).rejects.toThrow(HangboardProgrammeError)
    }
    await expect(start()).rejects.toThrow('End your current program')
    // This covers the open sessions too. The programme drops them before it checks the new dates,
    // so a refused review must leave them as they were.
    expect(await nora.loadHangboarding()).toEqual(before)
  })
})

it('gives Mara eight comparable sessions, and one for tomorrow', async () => {
  const { records } = await mara.loadHangboarding()
  expect(records.length).toBeGreaterThanOrEqual(10)
  expect(recentProtocolSessions(records)).toHaveLength(8)
  expect((await openSessions(mara)).map(({ scheduledAt }) => scheduledAt?.slice(0, 10))).toContain('2026-03-03')
})

it('records a planned session once, after refusing it under the same id, as a log with every hang', async () => {
  const [due] = await openSessions(mara)
  if (!due) throw new Error('Nothing is planned.')
  const { plan, setup: routine } = due
  // Two hangs of 7 seconds and one of 4 seconds with a load of its own make three hangs in the
  // log.
  const request = doneAs(routine, {
    hangs: [
      { set: 1, seconds: 7, repetitions: 2 },
      { set: 1, seconds: 4, repetitions: 1, load: { resistance: 'bodyweight' } },
    ],
  })
  const before = await mara.loadHangboardHistory({})
  const stale = { ...plan, stateVersion: plan.stateVersion + 1 }
  // Both refusals, for a state version that doesn't match and for a person who doesn't own the
  // plan, use the session id that is then accepted. A refusal must not use it up.
  await expect(mara.recordGuidedSession({ request, plan: stale })).rejects.toThrow(GuidedSessionError)
  await expect(nora.recordGuidedSession({ request, plan })).rejects.toThrow(GuidedSessionError)
  const { recordId } = await mara.recordGuidedSession({ request, plan })

  const state = await mara.loadHangboarding()
  const done = state.sessions.find((session) => session.plan.planItemId === plan.planItemId)
  expect(done?.status).toBe('completed')
  // The same request with the plan's new state version answers the first record instead of adding
  // one, which the total below confirms.
  expect(await mara.recordGuidedSession({ request, plan: done?.plan })).toEqual({ recordId })
  expect((await mara.loadHangboardHistory({})).total).toBe(before.total + 1)

  const [log] = state.records
  const loaded = { seconds: 7, plannedSeconds: 7, context: routine.context }
  expect(log).toMatchObject({ recordId, date: request.startedAt, board: 'Beastmaker 1000', settings: routine.settings })
  expect(log?.hangs).toMatchObject([
    loaded,
    loaded,
    { seconds: 4, context: { boardId: 'beastmaker_1000', resistance: 'bodyweight' } },
  ])
  expect((await mara.loadHangboardHistory({ instance: Number(log?.instanceId) })).items).toEqual([
    { id: recordId, occurredAt: request.startedAt, records: [log] },
  ])
})

it('hands the planned length of a practice to the player', async () => {
  const prescription = { values: [{ fieldCode: 'practice_duration', value: 7 }] }
  const exerciseCode = 'body_scan_meditation'
  const scheduledFor = { date: '2026-03-03', time: '08:00' }
  await nora.planExerciseSession({
    requestId: randomUUID(),
    title: 'Sit',
    scheduledFor,
    exercises: [{ exerciseCode, prescription }],
  })
  const { body } = await running.call('companion.php', undefined, await running.signIn('nora'))
  const item = CompanionSnapshotSchema.parse(body.data).items.find(({ title }) => title === 'Sit')
  expect(item?.durationMinutes).toBe(7)
  // The repeat count belongs to the block and not to the exercise, so the two are put together
  // here.
  const planned = { ...singleGuidedExercise(item?.workout), repeatCount: item?.workout?.blocks[0]?.repeatCount }
  expect(guidedSettingsFromPlanItem(exerciseCode, planned)).toEqual({ minutes: 7 })
})

it('ends a session now whose device dated it in the future', async () => {
  const request = {
    ...doneAs({ settings: { prepare: 5, hang: 7, rest: 0, setRest: 60, sets: 1, repetitions: 1 }, context: {} }),
    startedAt: '2031-01-01T00:00:00.000Z',
  }
  const { recordId } = await nora.recordGuidedSession({ request })
  const { items } = await nora.loadHangboardHistory({ record: recordId })
  // The date in 2031 is dropped in favour of the service's clock: the 900 seconds end now, so the
  // session began 900,000 milliseconds ago.
  expect(items[0]?.occurredAt).toBe(new Date(now - 900_000).toISOString())
})

it("keeps the boards in the person's order, each once", async () => {
  const boards = ['triple_rung', 'grindstone'] as const
  await nora.saveHangboardPreferences({ boards: [...boards] })
  // The refused list must leave the saved one untouched, in the order in which it was given.
  await expect(nora.saveHangboardPreferences({ boards: ['grindstone', 'grindstone'] })).rejects.toThrow(
    HangboardProgrammeError,
  )
  expect((await nora.loadHangboarding()).preferences).toEqual({ boards })
})
