// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, assert, beforeEach, describe, expect, it, vi } from 'vitest'
import { computed, markRaw } from 'vue'
import { matchedRouteKey } from 'vue-router'
import type { WorkoutSessionAppCommand, WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { WorkoutSessionError, WorkoutSessionErrorCode } from '@/contract/workouts/workoutSessionError'
import { text } from '@/core/locale/textAccess'
import { SimulatedActivityRecorder } from '@/features/endurance/recorder/recorderSources'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { gymSource, WorkoutServer } from '@tests/support/liveWorkout'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { activitySeries } from '../../../../../service/endurance/activity/activitySeries'
import { instanceIdOf, trainings } from '../../../../../service/movement/trainings'
import { workoutSessionFor } from '../session/workoutSessionFor'
import { keepRecordingsApart } from '../recordingOwner'
import { parseWorkoutResume } from '../workoutResume'
import WorkoutSessionPanel from './WorkoutSessionPanel.vue'

// vi.mock is hoisted above the imports, so the panel already loads with these stubs: a component
// that renders nothing and a map module without exports.
vi.mock('@/features/library/guide/PacedMovement.vue', () => ({ default: { render: () => null } }))
vi.mock('@/features/endurance/maps/mapRenderer', () => ({}))

const hike: WorkoutStartSource = { kind: 'exercises', title: 'Hike', exercises: [{ exerciseCode: 'hiking' }] }
const location = new SimulatedActivityRecorder()
/**
 * The spy still calls the real stop. It lives as long as the recorder shared by all tests, so its
 * calls are cleared before each one.
 */
const stop = vi.spyOn(location, 'stop')
let server: WorkoutServer
/**
 * Asked before each command of this device. An error it returns is thrown before the server sees
 * the command, so the server's state stays as it was.
 */
let failure: (command: WorkoutSessionAppCommand) => Error | undefined
const offline = () => new Error('No signal')

beforeEach(() => {
  // Months count from 0, so this is 1 March 2026, 10:00 UTC. Intervals are not faked: advancing
  // the clock runs timeouts, but no polling that rests on setInterval.
  vi.useFakeTimers({ now: Date.UTC(2026, 2, 1, 10), toFake: ['Date', 'setTimeout', 'clearTimeout'] })
  localStorage.clear()
  stop.mockClear()
  server = new WorkoutServer()
  failure = () => undefined
})
afterEach(() => vi.useRealTimers())

/**
 * Flushes twice, because a component that arrives by a dynamic import can start promises of its
 * own.
 */
async function settle(): Promise<void> {
  await flushPromises()
  await vi.dynamicImportSettled()
  await flushPromises()
}

/**
 * Server and localStorage outlast the wrapper, so a second call within a test acts as a reload.
 * Passing an empty object leaves out the source, and with it the request to start a hike.
 */
async function panel(props: object = { source: hike, startToken: 1 }) {
  // Without markRaw Vue could wrap the object in a proxy, and the panel would hold another
  // repository than the one given to workoutSessionFor below.
  const repository = markRaw({
    ...server.port(),
    async execute(command: WorkoutSessionAppCommand) {
      const error = failure(command)
      if (error) throw error
      return server.execute(command)
    },
  })
  const router = await routerAt('/workout')
  const wrapper = mountWithApp(WorkoutSessionPanel, {
    router,
    provide: {
      [matchedRouteKey as symbol]: computed(() => router.currentRoute.value.matched[0]),
      [CompanionStoreKey as symbol]: { loadEnduranceActivities: async () => ({ activities: [] }) },
    },
    props: { repository, storageKey: 'workout', text, locale: 'en', location, formatting: englishFormatting, ...props },
  })
  await settle()
  return { wrapper, controller: workoutSessionFor(repository, undefined, 'workout') }
}

/**
 * Searches the whole document rather than one wrapper and takes the first exact match. An
 * aria-label wins over the visible text.
 */
const button = (name: string) =>
  [...document.querySelectorAll('button')].find(
    (one) => (one.getAttribute('aria-label') ?? one.textContent.trim()) === name,
  )

/**
 * Each button is looked up only after the press before it has settled, since that press may be
 * what brings it onto the screen.
 */
async function press(...names: string[]): Promise<void> {
  for (const name of names) {
    // Vue drops an event that is no younger than its listener.
    vi.advanceTimersByTime(1)
    ;(button(name) ?? assert.fail(`No button "${name}".`)).click()
    await settle()
  }
}

/**
 * Moves only the date. Timeouts that would fall into this minute do not fire, so nothing is
 * retried meanwhile.
 */
async function recordAMinute(): Promise<void> {
  await press('Start recording')
  vi.setSystemTime(Date.now() + 60_000)
}

/**
 * The failure has to go first: the retries that come due within these 30 seconds then reach the
 * server.
 */
async function signalReturns(): Promise<void> {
  failure = () => undefined
  await vi.advanceTimersByTimeAsync(30_000)
  await settle()
}

/**
 * Goes straight to the server, past the failure, and with its current version, so this device is
 * left with an outdated one. The command is spread last and can replace the session and version
 * filled in here.
 */
function elsewhere(command: object): void {
  const { sessionId, version } = server.read() ?? assert.fail('No workout is live.')
  server.execute({ requestId: crypto.randomUUID(), sessionId, expectedVersion: version, ...command })
}

/**
 * Reading two entries shows that there is exactly one: a second save of the same run would fill
 * the other. The record is returned so that callers can check its date.
 */
function expectOneRecordWithItsRoute() {
  const [record, another] = trainings.list(server.workspace, {})
  expect(another).toBeUndefined()
  expect(activitySeries(server.workspace, instanceIdOf(record?.id ?? 0, { number: 1 })).samples.length).toBeGreaterThan(
    60,
  )
  return record
}

it.each<[string, object]>([
  ['running_session', { endurance: { setting: 'treadmill', steps: [{ id: 'run', kind: 'work', activity: 'move' }] } }],
  ['indoor_trainer_ride', {}],
])(
  'counts the time of %s indoors, without GPS, which would take it for a pause, and asks how far it was',
  async (exerciseCode, prescription) => {
    // Must be in place before the panel mounts, so that no start of the GPS goes unseen.
    const start = vi.spyOn(location, 'start')
    await panel({ source: { ...hike, exercises: [{ exerciseCode, prescription }] }, startToken: 1 })
    await recordAMinute()
    await press('Pause', 'Finish')
    const distance = document.querySelector<HTMLInputElement>('form input[role="spinbutton"]')
    // The first text is no number and must not be saved: the button has to be there still for the
    // second round, whose 0.25 is stored as 250.
    for (const typed of ['0.2.5', '0.25']) {
      Object.assign(distance ?? {}, { value: typed })
      // Setting the value from a script fires no event, so the component learns of it only through
      // this one.
      distance?.dispatchEvent(new Event('input'))
      await settle()
      await press('Save activity')
    }
    expect(start).not.toHaveBeenCalled()
    const { data } = trainings.list(server.workspace, {})[0]?.body ?? {}
    expect(data?.durationMinutes).toBe(1)
    expect(data?.details.exercises[0]?.entries[0]?.values).toContainEqual({ fieldCode: 'distance', value: 250 })
    start.mockRestore()
  },
)

it('dates an activity by its start, however long its set-up was open', async () => {
  await panel()
  // The set-up opened on 1 March at 10:00 and the recording starts on 2 March at 07:00. The record
  // has to carry the second date.
  vi.setSystemTime(Date.UTC(2026, 2, 2, 7))
  await recordAMinute()
  await press('Pause', 'Finish', 'Save activity')
  expect(expectOneRecordWithItsRoute()?.at).toMatch(/^2026-03-02T07:00:00/)
})

it.each(['there before', 'begun while the set-up is open here', 'begun just before the start here'])(
  'offers no second start of what another device records, and shows its end: %s',
  async (when) => {
    const ids = () => ({ requestId: crypto.randomUUID(), sessionId: crypto.randomUUID() })
    server.execute({ action: 'start', ...ids(), source: hike })
    const exercises = server.read()?.exercises ?? []
    const { key: exerciseKey } = exercises[0] ?? assert.fail('There is no exercise.')
    const since = new Date().toISOString()
    const clock = { elapsedMilliseconds: 0, runningSince: since, stoppedAt: null }
    const update = { action: 'update', status: 'active', rest: null }
    // Puts a running clock on the exercise as another device would. The cases differ only in when
    // this is called: before the panel mounts or after it.
    const begin = () => elsewhere({ ...update, exercises, recording: { exerciseKey, clock } })
    const visibility = vi.spyOn(document, 'visibilityState', 'get')
    // The panel reads the server again when the page's visibility changes to visible, so the page
    // has to be hidden first. The polling interval runs in real time and would not come due here.
    async function pickUp(): Promise<void> {
      for (const state of ['hidden', 'visible'] as const) {
        visibility.mockReturnValue(state)
        document.dispatchEvent(new Event('visibilitychange'))
        await settle()
      }
    }

    const isBefore = when === 'there before'
    if (isBefore) begin()
    await panel({})
    // A panel mounted before the other recording began cannot know of it yet and still offers the
    // start.
    expect(button('Start recording') === undefined).toBe(isBefore)
    if (!isBefore) begin()
    if (when.includes('set-up')) await pickUp()
    const startsHere = when.includes('just before')
    // The panel has not read the server since the other device began, so its own start comes 5
    // seconds too late and has to give way.
    if (startsHere) {
      vi.setSystemTime(Date.now() + 5000)
      await press('Start recording')
    }
    // Only in the case where the recording was also started here must the GPS have been stopped.
    expect(stop.mock.calls.length).toBeGreaterThanOrEqual(startsHere ? 1 : 0)
    expect(document.body.textContent).toContain('recorded on another device')
    expect(button('Start recording')).toBeUndefined()

    const set = { key: crypto.randomUUID(), values: [{ fieldCode: 'duration', value: 60 }], completedAt: since }
    // The other device enters a result and then finishes. Two commands in a row work because each
    // reads the server's version anew.
    elsewhere({ ...update, exercises: exercises.map((exercise) => ({ ...exercise, sets: [set] })) })
    elsewhere({ action: 'finish' })
    await pickUp()
    expect(document.body.textContent).toContain('Workout saved')
    // The document is shared by the tests, so a mocked visibility would reach into the next one.
    visibility.mockRestore()
  },
)

it('saves the route also apart from a plan item that has changed', async () => {
  const { controller } = await panel()
  // Ties the offer to the error code alone, so that the refusal below is enough to bring it up.
  vi.spyOn(controller, 'canSaveSeparately', 'get').mockImplementation(
    () => controller.errorCode === WorkoutSessionErrorCode.WorkoutPlanConflict,
  )
  // Refuses a finish as long as it holds to the plan. Only one sent with detachPlan gets through,
  // which is what the separate save has to do.
  failure = (command) =>
    command.action === 'finish' && !command.detachPlan
      ? new WorkoutSessionError(WorkoutSessionErrorCode.WorkoutPlanConflict, 'The plan has changed.')
      : undefined
  await recordAMinute()
  await press('Pause', 'Finish', 'Save activity')
  // Counted in the whole document, so the offer must not show up twice.
  expect(document.querySelectorAll('[aria-label="Save separately"]')).toHaveLength(1)
  await press('Save separately')
  expectOneRecordWithItsRoute()
})

it('adds no exercise to a recording, and stays with it when one is added all the same', async () => {
  const { wrapper, controller } = await panel()
  await recordAMinute()
  // A new token with another source asks for a second start while the recording runs.
  await wrapper.setProps({ source: gymSource(['deadlift']), startToken: 2 })
  expect(wrapper.text()).toContain('Another workout')
  expect(button('Add to current workout')).toBeUndefined()
  // Goes round the screen, which has no button for this. The finish must still find the recording
  // of the first exercise.
  controller.edit(({ exercises }) =>
    exercises.push({ key: crypto.randomUUID(), exerciseCode: 'plank', values: [], sets: [], skipped: false }),
  )
  await press('Pause', 'Finish', 'Save activity')
  expectOneRecordWithItsRoute()
})

it('lets no other device finish a recording without its route', async () => {
  const { wrapper } = await panel()
  await recordAMinute()
  // With the storage emptied and no location source, the next panel stands for another device.
  // Only the server is shared.
  wrapper.unmount()
  localStorage.clear()
  expect((await panel({ location: undefined })).wrapper.text()).toContain('recorded on another device')
  expect(button('Start')).toBeUndefined()
})

it('tells its clock again when a change from elsewhere has overtaken it', async () => {
  await panel()
  // The rest is started past this device, whose next command therefore carries an outdated
  // version. The running clock must reach the server all the same.
  elsewhere({ action: 'mutate', mutation: { kind: 'start_rest', seconds: 5 } })
  await recordAMinute()
  expect(server.read()?.exercises[0]?.recording).toMatchObject({ runningSince: expect.any(String) })
})

describe('a run whose workout another device has ended', () => {
  // The date shows that the run keeps its own start, even when it ends up in a later workout than
  // the one it began in.
  const expectSaved = () => expect(expectOneRecordWithItsRoute()?.at).toMatch(/^2026-03-01T10:00:00/)

  it('goes on in a workout of its own when it began without a signal, and gave way to another', async () => {
    await panel()
    // Set after mounting, so the hike itself is live on the server and only what the recording
    // sends gets lost.
    failure = offline
    await recordAMinute()
    // The undefined version replaces the one that elsewhere would fill in, as a start has no
    // earlier state to match.
    elsewhere({
      action: 'start',
      sessionId: crypto.randomUUID(),
      expectedVersion: undefined,
      source: gymSource(['plank']),
    })
    elsewhere({ action: 'discard' })
    await signalReturns()
    // The run changes workouts without a gap: the GPS must not have been stopped on the way.
    expect(stop).not.toHaveBeenCalled()
    await press('Pause', 'Finish', 'Save activity')
    expectSaved()
  })

  it.each(['while it runs', 'while the page is closed'])('can be paused, finished and saved: %s', async (when) => {
    const first = await panel()
    await recordAMinute()
    // Unmounting leaves the recording in localStorage, where the next panel finds it.
    if (when === 'while the page is closed') first.wrapper.unmount()
    elsewhere({ action: 'discard' })
    if (when === 'while the page is closed') await panel({})
    await press('Pause', 'Resume', 'Pause', 'Finish', 'Save activity')
    expectSaved()
    // The recording moves to the stranded key and back into a new workout. After the save neither
    // entry may be left, or a later workout could take it over.
    expect(Object.keys(localStorage).filter((key) => /recording|stranded/.test(key))).toEqual([])
  })

  it('can still be saved when the end came before its save got through', async () => {
    await panel()
    await recordAMinute()
    // The finish fails here, and by the time it is retried the workout is gone. The run then has
    // to be offered for saving a second time.
    failure = offline
    await press('Pause', 'Finish', 'Save activity')
    elsewhere({ action: 'discard' })
    await signalReturns()
    await press('Save activity')
    expectSaved()
    expect(server.read()).toBeNull()
  })

  it('stays discarded when it was discarded here, too', async () => {
    const { controller } = await panel()
    await recordAMinute()
    elsewhere({ action: 'discard' })
    // Both devices discard. Since this person gave the run up too, it must be released, not kept
    // for a next workout.
    expect(await controller.discard()).toBe(true)
    await signalReturns()
    expect([server.read(), Object.keys(localStorage).filter((key) => /recording|stranded/.test(key))]).toEqual([
      null,
      [],
    ])
  })

  it('waits to be saved when another workout is live, and the GPS does not run on', async () => {
    await panel()
    await recordAMinute()
    elsewhere({ action: 'discard' })
    // A plank does not match the hike, so the stranded recording cannot be taken over by this
    // workout and has to wait.
    server.execute({
      action: 'start',
      requestId: crypto.randomUUID(),
      sessionId: crypto.randomUUID(),
      source: gymSource(['plank']),
    })
    await press('Pause')
    expect(stop).toHaveBeenCalled()
    await press('Load saved workout')
    // Frees the server for a new hike, whose exercise is the same as the recording's and can
    // therefore adopt it.
    elsewhere({ action: 'discard' })
    await panel({ source: hike, startToken: 1 })
    await press('Load saved workout', 'Save activity')
    expectSaved()
  })
})

it('meets no conflict when a finish gets through only after a reload', async () => {
  const first = await panel()
  await recordAMinute()
  // Only the finish is held back. Other commands still reach the server, which so knows everything
  // up to the end of the run.
  failure = ({ action }) => (action === 'finish' ? offline() : undefined)
  await press('Pause', 'Finish', 'Save activity')
  first.wrapper.unmount()
  const { controller } = await panel({})
  await signalReturns()
  expect(controller.conflict).toBe(false)
  expectOneRecordWithItsRoute()
})

it('saves a run that was finished without a signal, when there is one again, and takes no correction until then', async () => {
  const { wrapper } = await panel()
  await recordAMinute()
  failure = offline
  await press('Pause', 'Finish', 'Save activity')
  expect(wrapper.text()).toContain('The workout finishes by itself')
  expect(wrapper.text()).not.toContain('Try saving it again')
  // Input is locked while the finish waits, because a correction made now would not be part of the
  // command already on its way.
  expect(document.querySelector('fieldset:disabled input')).not.toBeNull()
  await signalReturns()
  expectOneRecordWithItsRoute()
  expect(Object.keys(localStorage).filter((key) => key.includes('recording'))).toEqual([])
})

it('goes on recording for the same person only, who finds the run paused after somebody else', async () => {
  const { wrapper } = await panel()
  // Gives the last event of the stored recording. Without one the parsed null has no events, and
  // the test fails here.
  const recording = () => {
    const key = Object.keys(localStorage).find((name) => name.endsWith(':recording')) ?? ''
    return JSON.parse(localStorage.getItem(key) ?? 'null').events.at(-1)
  }
  await recordAMinute()
  wrapper.unmount()
  await keepRecordingsApart('workout')
  // A repeated call with the same key must change nothing, so the run still counts as started.
  await keepRecordingsApart('workout')
  expect(recording()).toMatchObject({ kind: 'start' })
  const shownElsewhere = () => parseWorkoutResume(localStorage.getItem('workout'))
  expect(shownElsewhere()).toMatchObject({ isRecording: true })
  await keepRecordingsApart('workout of somebody else')
  expect(recording()).toEqual({ kind: 'pause', at: Date.now() })
  // The clock shown on other pages stops together with the recording: from 60 seconds ago until
  // now makes one minute.
  expect(shownElsewhere()).toMatchObject({ stoppedAt: Date.now(), trainingSince: Date.now() - 60_000 })
  expect(shownElsewhere()).not.toHaveProperty('isRecording')
  // Ten minutes pass while paused. They may add nothing: the screen still says 1:00 and the record
  // 1 minute, not 11.
  vi.setSystemTime(Date.now() + 600_000)
  expect((await panel({})).wrapper.text()).toContain('1:00')
  await press('Finish', 'Save activity')
  expect(trainings.list(server.workspace, {})[0]?.body.data.durationMinutes).toBe(1)
})

it('stops the GPS when the workout is discarded without a signal', async () => {
  const { controller } = await panel()
  await recordAMinute()
  failure = offline
  await controller.discard()
  await settle()
  // The stop must not wait for the server, which the discard has not reached yet.
  expect(stop).toHaveBeenCalled()
  await signalReturns()
  expect([server.read(), Object.keys(localStorage).filter((key) => /recording|stranded/.test(key))]).toEqual([null, []])
})
