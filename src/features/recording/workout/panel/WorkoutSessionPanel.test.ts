// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, assert, beforeEach, expect, it, onTestFinished, vi } from 'vitest'
import type { WorkoutSessionAppCommand, WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import { markRaw } from 'vue'
import { text } from '@/core/locale/textAccess'
import { RecordCelebration } from '@/features/recording/recorded/recordCelebration'
import { defineSessionStage, registeredSessionStages } from '@/features/recording/stages/sessionStage'
import { climbingSetupStage, effortStage } from '@/features/recording/stages/stageDefinitions'
import { afterNextPaint } from '@/core/navigation/afterNextPaint'
import { fieldValues, gymSource, memoryStorage, WorkoutServer } from '@tests/support/liveWorkout'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { workoutSessionFor } from '../session/workoutSessionFor'
import WorkoutSessionPanel from './WorkoutSessionPanel.vue'

vi.mock('@/features/library/guide/PacedMovement.vue', () => ({ default: { render: () => null } }))

/**
 * One server serves all tests here, so a workout left open by one would be met by the next; the
 * cleanup after each test discards it.
 */
const server = new WorkoutServer()
/**
 * Holds the commands that got past the simulated loss of signal, in the order in which they were
 * sent.
 */
let sent: WorkoutSessionAppCommand[]
/**
 * Decides for each command whether it is lost, so a test can cut the signal altogether or lose a
 * single action such as the finish.
 */
let isLost: (command: WorkoutSessionAppCommand) => boolean
/** No request comes to an end. */
let hangs: boolean
/**
 * Shared by the mounts within a test, so that a reload finds what the earlier page stored, and
 * renewed before the next test.
 */
let storage = memoryStorage()

beforeEach(() => {
  storage = memoryStorage()
  // Names the clocks to fake; what is not listed, such as requestAnimationFrame, is not replaced.
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] })
  sent = []
  isLost = () => false
  hangs = false
})
/**
 * Goes straight to the server and past the panel's repository, so it works while the signal is cut
 * and leaves no trace in the sent commands. It sends the version just read, and does nothing when
 * no workout is open.
 */
function discardElsewhere(): void {
  const open = server.read()
  if (open)
    server.execute({
      action: 'discard',
      requestId: crypto.randomUUID(),
      sessionId: open.sessionId,
      expectedVersion: open.version,
    })
}
afterEach(() => {
  discardElsewhere()
  vi.useRealTimers()
})

const page = { render: () => null }
/**
 * Both questions get a page that draws nothing, so the tests work only with the buttons around it.
 */
const stages = [defineSessionStage(climbingSetupStage, page), defineSessionStage(effortStage, page)]

/**
 * Mounts the panel with start token 1 and waits for its first requests to settle. Without a source
 * it opens with no workout asked for.
 */
async function panel(source?: WorkoutStartSource, opensElsewhere?: () => boolean) {
  const [router, celebrate] = [await routerAt('/workout'), vi.fn()]
  // Keeps Vue from wrapping the repository in a reactive proxy, so the panel and the reload below
  // pass on the same object.
  const repository = markRaw({
    ...server.port(),
    async execute(command: WorkoutSessionAppCommand) {
      // Thrown before the command is noted or executed, so a lost command leaves the server as it
      // was.
      if (isLost(command)) throw new Error('No signal')
      if (hangs) await new Promise(() => {})
      sent.push(command)
      return server.execute(command)
    },
  })
  const wrapper = mountWithApp(WorkoutSessionPanel, {
    router,
    provide: { [RecordCelebration as symbol]: { celebrate }, [registeredSessionStages as symbol]: stages },
    props: { repository, storage, storageKey: 'workout', text, locale: 'en', source, startToken: 1, opensElsewhere },
  })
  await flushPromises()
  /** The app ends at once, and a new page opens what it has stored. */
  async function reload(): Promise<void> {
    // The session is disposed of before the unmount, so the page is taken down when its session
    // has already ended.
    workoutSessionFor(repository, storage, 'workout').dispose()
    wrapper.unmount()
    // No source is passed: the new page has only the storage and the server to go by.
    await panel()
  }
  return { wrapper, router, celebrate, reload }
}

/**
 * Searches the open dialog, or the whole document when the given part is not there. An aria-label
 * goes before the visible text, and the name has to match exactly.
 */
function button(name: string, within = 'dialog[open]'): HTMLButtonElement {
  const buttons = [...(document.querySelector(within) ?? document).querySelectorAll('button')]
  return (
    buttons.find((one) => (one.getAttribute('aria-label') ?? one.textContent.trim()) === name) ??
    assert.fail(`No button "${name}".`)
  )
}

async function tap(target: HTMLElement): Promise<void> {
  // Vue drops an event that is no younger than its listener.
  vi.advanceTimersByTime(1)
  target.click()
  await flushPromises()
}

/**
 * Looks up each button only after the tap before it has settled, because that tap may open the
 * dialog that holds the next one.
 */
async function press(...names: string[]): Promise<void> {
  for (const name of names) {
    // The rest's dialog opens once the set's tick has been drawn.
    if (name === 'End rest') await afterNextPaint()
    await tap(button(name))
  }
}

const order = () => [...document.querySelectorAll('[data-exercise]')].map((card) => card.getAttribute('data-exercise'))
/**
 * The first press asks about sets left open, the second confirms, and Save answers the last
 * question.
 */
const finishing = ['Finish workout', 'Finish workout', 'Save']

it('leads to the routines when there is nothing to show', async () => {
  expect((await panel()).router.currentRoute.value.path).toBe('/routines')
})

it('says so when the workout that may be under way could not be read', async () => {
  // Only one read fails, so the cleanup after the test can still read the server.
  vi.spyOn(server, 'read').mockImplementationOnce(() => {
    throw new Error('No signal')
  })
  const { router, wrapper } = await panel()
  expect(router.currentRoute.value.path).toBe('/workout')
  expect(wrapper.get('[role=alert]').text()).toContain('could not be loaded')
})

it('starts nothing that this device can only show, whichever button asks for it', async () => {
  const opensElsewhere = vi.fn(() => true)
  await panel(gymSource(['running_session']), opensElsewhere)
  await press('Start')
  // The start on mounting asks once and the Start button asks again, which makes two calls and no
  // command.
  expect([opensElsewhere.mock.calls.length, sent]).toEqual([2, []])
})

it('starts nothing while another workout is live, and offers to add its exercises', async () => {
  const { wrapper } = await panel(gymSource(['back_squat']))
  // A new token with an unchanged source is not taken for another workout; the different source
  // below is.
  await wrapper.setProps({ startToken: 2 })
  expect(wrapper.text()).not.toContain('Another workout')
  await wrapper.setProps({ source: gymSource(['deadlift']), startToken: 3 })
  await press('Add to current workout')
  // The added exercise travels as an update of the running workout, with no second start.
  expect([order(), sent.map(({ action }) => action)]).toEqual([
    ['back_squat', 'deadlift'],
    ['start', 'update'],
  ])
})

it('says that a start waits for a connection, not that the last workout is saved, and lets it be called off', async () => {
  const { wrapper } = await panel(gymSource(['back_squat']))
  await press('Complete set', 'End rest', ...finishing)
  isLost = () => true
  await wrapper.setProps({ source: gymSource(['deadlift']), startToken: 2 })
  await flushPromises()
  expect(wrapper.text()).toContain('needs a connection')
  expect(wrapper.text()).not.toContain('Workout saved')

  // Cancelling withdraws the waiting start: a full minute with signal creates no workout, and it
  // takes a new press of Start to get one.
  await press('Cancel')
  isLost = () => false
  await vi.advanceTimersByTimeAsync(60_000)
  expect(server.read()).toBeNull()
  await press('Start')
  expect(order()).toEqual(['deadlift'])
})

// Each row wraps its list of buttons once more, since it.each spreads a row into the arguments of
// the test.
it.each([[finishing], [['Discard', 'Discard']]])(
  'says that a start waits behind a workout that was ended without signal: %s',
  async (end) => {
    const { wrapper } = await panel(gymSource(['back_squat']))
    await press('Complete set', 'End rest')
    isLost = () => true
    await press(...end)
    // The second round calls the first request off and repeats it with a new token, so the notice
    // has to go away and come back.
    for (const startToken of [2, 3]) {
      if (startToken === 3) await press('Cancel')
      expect(wrapper.text()).not.toContain('Starting a workout needs a connection')
      await wrapper.setProps({ source: gymSource(['deadlift']), startToken })
      expect(wrapper.text()).toContain('Starting a workout needs a connection')
    }
    // The ended workout still has to reach the server before the waiting one can begin; both
    // happen within these 30 seconds.
    isLost = () => false
    await vi.advanceTimersByTimeAsync(30_000)
    expect(order()).toEqual(['deadlift'])
  },
)

it('brings back an exercise that was skipped by mistake', async () => {
  await panel(gymSource(['back_squat', 'deadlift']))
  // Reads anew on each call, so the checks see what was saved and not what the page shows.
  const squat = () => server.read()?.exercises.find(({ exerciseCode }) => exerciseCode === 'back_squat')
  const card = '[data-exercise=back_squat]'
  await tap(button('Options', card))
  await tap(button('Skip exercise', card))
  // Leaves time for the change to be sent before the server is read.
  await vi.advanceTimersByTimeAsync(5000)
  expect(squat()?.skipped).toBe(true)
  await tap(button('Restore exercise', card))
  await vi.advanceTimersByTimeAsync(5000)
  expect(squat()?.skipped).toBeFalsy()
  await tap(button('Complete set', card))
  expect(squat()?.sets[0]?.completedAt).not.toBeNull()
})

it('moves an exercise up that is begun out of turn, and takes an unchecked set back', async () => {
  await panel(gymSource(['back_squat', 'bench_press', 'deadlift']))
  await tap(button('Complete set', '[data-exercise=deadlift]'))
  expect(order()).toEqual(['deadlift', 'back_squat', 'bench_press'])
  // Pressing Done on the completed set takes its completion back, and Undo then restores it.
  await press('End rest', 'Done')
  expect(server.read()?.exercises[0]?.sets[0]?.completedAt).toBeNull()
  await press('Undo')
  expect(server.read()?.exercises[0]?.sets[0]?.completedAt).not.toBeNull()
})

it('finishes only after a set, asks about the open ones, and sends nothing when the last question is cancelled', async () => {
  const { wrapper } = await panel(gymSource(['back_squat', 'deadlift'], 2))
  expect(button('Finish workout').disabled).toBe(true)
  // Two exercises of two sets make four; with one completed, the question speaks of three.
  await press('Complete set', 'End rest', 'Finish workout')
  expect(wrapper.text()).toContain('Finish with 3 sets not done?')
  // Emptied here so that only what the finishing steps send is counted.
  sent = []
  await press('Finish workout', 'Cancel')
  expect(sent).toEqual([])
  await press(...finishing)
  // The untouched deadlift is marked as skipped in a command ahead of the finish, while the squat
  // with its completed set is not.
  expect(sent).toMatchObject([{ exercises: [{ skipped: false }, { skipped: true }] }, { action: 'finish' }])
  expect(wrapper.text()).toContain('Workout saved')
})

it.each([false, true])(
  'finishes by itself once the signal is back, with standing clocks (app ended: %s)',
  async (ends) => {
    const { wrapper, reload } = await panel(gymSource(['back_squat', 'deadlift']))
    await press('Complete set')
    isLost = () => true
    await vi.advanceTimersByTimeAsync(60_000)
    await press('End rest', ...finishing)
    expect(wrapper.text()).toContain('The workout finishes by itself')
    const clock = () => document.querySelector('[role=timer]')?.textContent
    const shown = clock()
    // Ten more minutes go by after the end, yet the clock has to stay at the one minute that had
    // passed before it.
    await vi.advanceTimersByTimeAsync(600_000)
    expect([shown, clock()]).toEqual(['1:00', '1:00'])
    // The id is kept because a read without one no longer returns a workout once it is finished.
    const { sessionId } = server.read() ?? assert.fail('Nothing to finish.')
    // Here the finish has to survive in the storage, as a new page carries it out.
    if (ends) await reload()
    isLost = () => false
    await vi.advanceTimersByTimeAsync(30_000)
    expect(server.read(sessionId)).toMatchObject({
      status: 'finished',
      exercises: [{ skipped: false }, { skipped: true }],
    })
  },
)

it('starts nothing after its page was left, and only the last of several', async () => {
  const { wrapper } = await panel()
  isLost = () => true
  await wrapper.setProps({ source: gymSource(['back_squat']), startToken: 2 })
  await flushPromises()
  expect(wrapper.text()).toContain('needs a connection')
  await wrapper.setProps({ source: gymSource(['deadlift']), startToken: 3 })
  await flushPromises()
  isLost = () => false
  await vi.advanceTimersByTimeAsync(30_000)
  expect(order()).toEqual(['deadlift'])
  // Clears the server, so the empty read at the end shows that the second panel started nothing.
  discardElsewhere()

  isLost = () => true
  const next = await panel(gymSource(['back_squat']))
  next.wrapper.unmount()
  isLost = () => false
  await vi.advanceTimersByTimeAsync(60_000)
  expect(server.read()).toBeNull()
})

const boulders: WorkoutStartSource = {
  kind: 'exercises',
  title: 'Wall',
  exercises: [
    {
      exerciseCode: 'bouldering',
      prescription: { restSeconds: 60, entries: [{ values: fieldValues({ attempts: 4 }) }] },
    },
  ],
}

// Without taps the reload comes while the first question is open; with them the climb has been
// started and Place asks once more.
it.each([
  ['at the start', []],
  ['again', ['Start', 'Place']],
])('goes on climbing after a reload while the place is asked %s', async (_name, taps) => {
  const { reload } = await panel(boulders)
  await press(...taps)
  await vi.advanceTimersByTimeAsync(60_000)
  await reload()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(server.read()).toMatchObject({
    status: 'active',
    exercises: [{ activity: { runningSince: expect.any(String) } }],
  })
})

it('counts the rests of a climb down with the screen on, also after a pause', async () => {
  const [vibrate, release] = [vi.fn(), vi.fn(async () => {})]
  const request = vi.fn(async () => ({ released: false, release, addEventListener: () => {} }))
  // The stub has the real navigator as its prototype, so everything except vibrate and wakeLock is
  // still found there.
  vi.stubGlobal('navigator', Object.assign(Object.create(navigator), { vibrate, wakeLock: { request } }))
  onTestFinished(() => void vi.unstubAllGlobals())
  const { wrapper } = await panel(boulders)
  await press('Start')
  await vi.advanceTimersByTimeAsync(5000)
  // Opening the finish question and cancelling it leaves the workout paused, the state that the
  // next attempt has to end.
  await press('Finish workout', 'Cancel')
  expect(wrapper.text()).toContain('Paused')

  await press('Attempted')
  expect(wrapper.text()).not.toContain('Paused')
  expect([request.mock.calls.length, release.mock.calls.length]).toEqual([1, 0])
  // One second more than the 60 seconds of rest: three short buzzes count down, a longer pattern
  // marks the end, and the screen lock is given back.
  await vi.advanceTimersByTimeAsync(61_000)
  expect(vibrate.mock.calls).toEqual([[[40]], [[40]], [[40]], [[200, 100, 200, 100, 200]]])
  expect(release).toHaveBeenCalledOnce()
})

it('brings the reason into view when a conflict locks the page', async () => {
  const { wrapper } = await panel(gymSource(['back_squat']))
  const shown = vi.spyOn(Element.prototype, 'scrollIntoView')
  // The workout goes away on the server without the panel knowing, so its next command meets a
  // conflict.
  discardElsewhere()
  await press('Complete set')
  expect(wrapper.text()).toContain('Changed elsewhere')
  // The contexts are the elements on which the method was called, which shows that the alert
  // itself was scrolled to.
  expect(shown.mock.contexts).toContain(document.querySelector('[role=alert]'))
})

it('celebrates once, also when only a later retry gets the finish through', async () => {
  const { wrapper, celebrate } = await panel(gymSource(['back_squat']))
  // Only the finish is lost, so the completed set still reaches the server.
  isLost = ({ action }) => action === 'finish'
  await press('Complete set', 'End rest', ...finishing)
  expect(wrapper.text()).toContain('The workout finishes by itself')
  isLost = () => false
  await vi.advanceTimersByTimeAsync(2000)
  // Comes on top of the two seconds for a timed retry; whichever gets the finish through, the
  // celebration and the changed event must each happen once.
  window.dispatchEvent(new Event('online'))
  await flushPromises()
  expect([celebrate.mock.calls.length, wrapper.emitted('changed')?.length]).toEqual([1, 1])
})

it('keeps the setting chosen at the start of a climb when its clock starts', async () => {
  await panel({ kind: 'exercises', title: 'Wall', exercises: [{ exerciseCode: 'bouldering' }] })
  await press('Start', 'Start')
  // No button for a setting is pressed, yet indoor has to be there and stay once the clock runs.
  expect(server.read()?.exercises).toMatchObject([
    { values: fieldValues({ climbing_setting: 'indoor' }), activity: { runningSince: expect.any(String) } },
  ])
})

it('records an activity with the time of its clock', async () => {
  const { celebrate } = await panel({
    kind: 'exercises',
    title: 'Stairs',
    exercises: [{ exerciseCode: 'stair_climber' }],
  })
  await press('Start')
  await vi.advanceTimersByTimeAsync(120_000)
  await press('Finish workout', 'Save')
  // The record is found by what the celebration was given; 120,000 ms on the clock become 2
  // minutes.
  expect(server.record(celebrate.mock.calls[0]?.[0])).toMatchObject({ durationMinutes: 2 })
})
