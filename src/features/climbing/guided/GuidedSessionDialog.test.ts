// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { GuidedExerciseCode } from '@/contract/workouts/guidedExercises'
import { GuidedCuePlayer } from '@/foundation/timing/guidedCuePlayer'
import { guidedSessionInterruptEvent } from '@/foundation/timing/guidedSessionInterrupt'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { GuidedBellPlayer } from './guidedBellPlayer'
import GuidedSessionDialog from './GuidedSessionDialog.vue'
import type { SaveGuidedSession } from './guidedSessionDraft'

/**
 * Three exercises that take an interruption differently: hangs pause, breathing ends in the
 * review, and the sitting runs on.
 */
const hangs = 'hangboard_repeaters'
const breathing = 'box_breathing'
const sitting = 'body_scan_meditation'

/**
 * Bells and cues land in this one list in the order they are played, so a whole session's sound
 * can be compared at once.
 */
let sounds: string[]
let locksHeld: number

beforeEach(() => {
  sessionStorage.clear()
  localStorage.clear()
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'], now: 0 })
  sounds = []
  locksHeld = 0
  // performance.now is not among the faked timers, so it is tied to the faked Date; otherwise the
  // two clocks would drift apart.
  vi.spyOn(performance, 'now').mockImplementation(() => Date.now())
  // Frames are never delivered, so whatever the dialog does here is driven by timers and events.
  vi.stubGlobal('requestAnimationFrame', () => 0)
  vi.spyOn(GuidedBellPlayer.prototype, 'ring').mockImplementation((bell) => void sounds.push(bell))
  vi.spyOn(GuidedCuePlayer.prototype, 'cue').mockImplementation((cue) => void sounds.push(cue))
  const request = async () => {
    // Counts up on request and down on release, so the tests can tell whether the screen is still
    // being kept awake.
    locksHeld += 1
    return { released: false, release: async () => (locksHeld -= 1), addEventListener() {} }
  }
  vi.stubGlobal('navigator', { wakeLock: { request } })
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

/**
 * Moves the clock and fires the timers that fall due on the way, letting promises settle in
 * between.
 */
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000)

/**
 * Jumps the clock without firing the timers in between, as when a device sleeps, and then runs 50
 * ms so that the dialog can notice the gap.
 */
async function sleep(seconds: number): Promise<void> {
  vi.setSystemTime(Date.now() + seconds * 1000)
  await pass(0.05)
}

function setHidden(hidden: boolean): void {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(hidden)
  document.dispatchEvent(new Event('visibilitychange'))
}

/**
 * Mounts the dialog already started unless the props say otherwise. The storage key is the same
 * for all callers, so a second dialog in one test finds what the first one left behind.
 */
async function open(code: GuidedExerciseCode, props: Partial<InstanceType<typeof GuidedSessionDialog>['$props']> = {}) {
  const save = vi.fn<SaveGuidedSession>().mockResolvedValue({ recordId: 1 })
  const router = await routerAt('/here')
  const dialog = mountWithApp(GuidedSessionDialog, {
    router,
    props: { code, label: 'Practice', storageKey: 'test', save, startImmediately: true, ...props },
  })
  await pass(0)
  async function press(name: string): Promise<void> {
    await dialog.get(`button[aria-label="${name}"]`).trigger('click')
    await pass(0)
  }
  // The one form serves both steps: in the setup it starts the session, in the review it saves.
  async function submit(): Promise<void> {
    await dialog.get('form').trigger('submit')
    await pass(0)
  }
  // Finds the input through its label's "for" attribute, and anew on each call, so the element is
  // the one now on the page.
  function field(label: string) {
    const named = dialog.findAll('label').find((each) => each.text().startsWith(label))
    return dialog.get<HTMLInputElement>(`[id="${named?.attributes('for')}"]`)
  }
  // A pause is recognised by its Continue button, which takes precedence over the stage attribute.
  const stage = () => (dialog.find('[aria-label="Continue"]').exists() ? 'paused' : dialog.attributes('data-stage'))
  return { dialog, router, save, press, submit, field, stage, sent: () => save.mock.lastCall?.[0] }
}
type Player = Awaited<ReturnType<typeof open>>

describe('23 seconds into a session', () => {
  const events = {
    async 'a hidden page'() {
      setHidden(true)
      await pass(60)
      setHidden(false)
    },
    async 'the app in the background'() {
      window.dispatchEvent(new Event(guidedSessionInterruptEvent))
      await pass(60)
    },
    'a gap in the clock': () => sleep(60),
    closing: ({ press }: Player) => press('Close guide'),
    async 'the way back'({ router }: Player) {
      await router.push('/elsewhere')
    },
  }
  // Of the 23 seconds, 10 went by getting ready. The other 13 are a full hang of 7, a rest of 3
  // and a second hang cut after 3.
  const cutHang = {
    durationSeconds: 13,
    hangboard: {
      hangs: [
        { seconds: 7, repetitions: 1 },
        { seconds: 3, repetitions: 1 },
      ],
    },
  }
  // Three seconds of getting ready leave 20, which is one full round of 4 × 4 = 16 seconds and 4
  // of the next, and the unfinished round isn't counted.
  const oneRound = { durationSeconds: 20, breathing: { cycles: 1, phaseSeconds: [4, 4, 4, 4] } }

  // The sitting has no time to get ready and runs on through the 60 seconds, hence 23 + 60 = 83.
  // For the other two exercises those 60 seconds add nothing to the saved length.
  it.each([
    [hangs, 'a hidden page', 'paused', cutHang],
    [hangs, 'the app in the background', 'paused', cutHang],
    [hangs, 'a gap in the clock', 'paused', cutHang],
    [hangs, 'closing', 'review', cutHang],
    [hangs, 'the way back', 'review', cutHang],
    [breathing, 'a hidden page', 'review', oneRound],
    [breathing, 'the app in the background', 'review', oneRound],
    [breathing, 'a gap in the clock', 'review', oneRound],
    [breathing, 'closing', 'review', oneRound],
    [sitting, 'a hidden page', 'running', { durationSeconds: 83 }],
    [sitting, 'the app in the background', 'running', { durationSeconds: 83 }],
    [sitting, 'a gap in the clock', 'running', { durationSeconds: 83 }],
    [sitting, 'closing', 'review', { durationSeconds: 23 }],
  ] as const)('%s meets %s in silence and is then in the stage %s', async (code, event, stage, saved) => {
    const player = await open(code)
    await pass(23)
    expect(locksHeld).toBe(1)
    // Forgets what has sounded so far, so the comparison below covers the interruption alone.
    sounds.length = 0
    await events[event](player)
    await pass(0)
    // The screen lock is expected in the running stage alone; a pause and the review must both
    // have released it.
    expect({ stage: player.stage(), sounds, locksHeld }).toEqual({
      stage,
      sounds: [],
      locksHeld: stage === 'running' ? 1 : 0,
    })
    // Holds for the way back too: the navigation is stopped and the review shown instead of the
    // other page.
    expect(player.router.currentRoute.value.path).toBe('/here')

    // Paused and running sessions still have to be ended by hand before the form can save them.
    if (stage !== 'review') await player.press('End')
    await player.submit()
    expect(player.sent()).toMatchObject(saved)
  })
})

describe('hangs', () => {
  // Lasts 21 seconds: 4 to get ready, a hang of 7, a rest of 3 and another hang of 7.
  const twoHangs = { prepare: 4, sets: 1, repetitions: 2 }

  it('counts down into each phase, and tells the owner once the receipt is closed', async () => {
    const { dialog, save, submit, press, sent } = await open(hangs, {
      initialSettings: twoHangs,
      completionMode: 'stage',
    })
    await pass(21)
    // Ticks mark the last three seconds of a phase. The rest lasts just three, so its first tick
    // would fall on the rest cue itself and two are left.
    expect(sounds.join(' ')).toBe('tick tick tick work tick tick tick rest tick tick work tick tick tick finish')
    save.mockResolvedValue({ staged: true })
    await submit()
    // Two equal hangs are saved as one entry with two repetitions.
    expect(sent()?.hangboard).toMatchObject({ observedRestSeconds: 3, hangs: [{ set: 1, seconds: 7, repetitions: 2 }] })
    expect(dialog.get('h2').text()).toBe('Added to session')
    // The owner hears nothing while the receipt is shown; closing it emits the result.
    expect(dialog.emitted('staged')).toBeUndefined()
    await press('Back to session')
    expect(dialog.emitted('staged')).toEqual([[{ staged: true }]])
  })

  it('goes on with the rest after a cut hang, and gives a new load only to the hangs that follow', async () => {
    const initialHangboard = { resistance: 'added_load', loadKg: 10 } as const
    const { press, field, submit, sent } = await open(hangs, { initialSettings: twoHangs, initialHangboard })
    // Four seconds of getting ready and three of the first hang, which the pause cuts short.
    await pass(7)
    await press('Pause')
    await field('Added weight').setValue('5')
    sounds.length = 0
    await press('Continue')
    // The rest of 3 and the second hang of 7, without going back to the hang that was cut.
    await pass(10)
    expect(sounds[0]).toBe('rest')
    await submit()
    // A session that was paused reports no observed rest, and its two hangs stay separate entries
    // because length and load differ.
    expect(sent()?.hangboard?.observedRestSeconds).toBeUndefined()
    expect(sent()?.hangboard?.hangs).toMatchObject([
      { seconds: 3, load: { loadKg: 10 } },
      { seconds: 7, load: { loadKg: 5 } },
    ])
  })

  // Kilograms are sent if the resistance uses them, as the assisted one does. Without a
  // resistance, or with bodyweight, they are dropped from the session and from the hang, and
  // saving still works.
  it.each([
    [undefined, undefined],
    ['bodyweight', undefined],
    ['assisted', 12],
  ] as const)('can be saved with kilograms beside the resistance %s', async (resistance, loadKg) => {
    const { submit, sent, stage } = await open(hangs, {
      initialSettings: twoHangs,
      initialHangboard: { resistance, loadKg: 12 },
    })
    await pass(21)
    await submit()
    expect(stage()).toBe('saved')
    expect([sent()?.hangboard?.loadKg, sent()?.hangboard?.hangs[0]?.load?.loadKg]).toEqual([loadKg, loadKg])
  })

  it('refuses to start more than 200 hangs, and leaves an emptied field empty', async () => {
    // 30 sets of 8 make 240 hangs, so the dialog stays in the setup although it was told to start
    // at once.
    const { dialog, stage, field } = await open(hangs, { initialSettings: { sets: 30, repetitions: 8 } })
    expect(stage()).toBe('setup')
    expect(dialog.get('[role="alert"]').text()).toContain('200 hangs')
    await field('Sets').setValue('')
    expect(field('Sets').element.value).toBe('')
  })

  it('saves no review without a hang, and brings a removed one back', async () => {
    const { dialog, press, submit, save } = await open(hangs, { initialSettings: twoHangs })
    await pass(21)
    // Both hangs form a single observation, so removing it leaves the review empty.
    await press('Remove observation 1')
    await submit()
    expect(dialog.get('[role="alert"]').text()).toContain('Check the recorded time')
    expect(save).not.toHaveBeenCalled()
    await dialog
      .findAll('button')
      .find((button) => button.text() === 'Undo')
      ?.trigger('click')
    await submit()
    expect(save).toHaveBeenCalledOnce()
  })
})

it('rings each step of the breath, settles, and takes a corrected time only when it is one', async () => {
  // A quarter of a minute is 15 seconds, less than one round, yet the round is completed: 3
  // seconds of taps and 16 of breathing make the 19 below.
  const { dialog, stage, field, submit, sent } = await open(breathing, { initialSettings: { minutes: 0.25 } })
  await pass(19)
  expect(sounds.join(' ')).toBe('tap tap tap inhale holdIn exhale holdOut end')
  expect(stage()).toBe('settle')
  // The settling stage runs out before the review shows its time field.
  await pass(3)
  await field('Time').setValue('1:05')
  // 75 is no valid number of seconds, so the field goes back to the last good time.
  await field('Time').setValue('5:75')
  expect(field('Time').element.value).toBe('1:05')
  // A phone's keyboard for digits has no colon.
  field('Time').element.value = '110'
  for (const event of ['input', 'change']) await field('Time').trigger(event)
  expect(field('Time').element.value).toBe('1:10')
  await submit()
  expect(sent()).toMatchObject({ durationSeconds: 70, breathing: { cycles: 1 } })
  expect(dialog.emitted('recorded')).toHaveLength(1)
})

// The sitting lasts 600 seconds, and the time overslept isn't added. The closing bell still rings
// 2 seconds late, but no longer at 5.
it.each([
  [2, ['inhale', 'end']],
  [5, ['inhale']],
])('ends a sitting that is found %i seconds overdue with its full length and the bells %j', async (late, bells) => {
  const { submit, sent } = await open(sitting)
  await sleep(600 + late)
  await submit()
  expect(sounds).toEqual(bells)
  expect(sent()?.durationSeconds).toBe(600)
})

it.each([
  [hangs, 'Back to setup', 'setup'],
  [breathing, 'Start again', 'running'],
] as const)('has nothing to save of %s that ended while getting ready', async (code, way, next) => {
  const { dialog, press, stage } = await open(code)
  // Two seconds lie within the time to get ready of both exercises, 10 for the hangs and 3 for the
  // breathing.
  await pass(2)
  await press('End')
  expect(dialog.text()).toContain('No timed activity yet.')
  await press(way)
  expect(stage()).toBe(next)
})

// A click with a detail of 2 is the second of a double click. It must not hit the button that has
// just appeared where the first one landed.
it('takes the second tap of a double tap neither for End nor for Continue', async () => {
  const { dialog, press, submit, stage } = await open(hangs, { startImmediately: false })
  async function tapAgain(name: string): Promise<void> {
    dialog
      .get(`button[aria-label="${name}"]`)
      .element.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 2 }))
    await pass(0)
  }
  await submit()
  await tapAgain('End')
  await press('Pause')
  await tapAgain('Continue')
  expect(stage()).toBe('paused')
})

it('keeps a session that may have been saved when it is discarded, and sends it again only when asked to', async () => {
  const first = await open(sitting)
  await pass(30)
  await first.press('End')
  // dispatchEvent returns false when a listener has prevented the default, so the page asks before
  // it is left with an unsaved session.
  expect(window.dispatchEvent(new Event('beforeunload', { cancelable: true }))).toBe(false)
  // A failed fetch leaves open whether the server got the session, which is why discarding closes
  // the dialog but keeps the session stored.
  first.save.mockRejectedValue(new TypeError('Failed to fetch'))
  await first.submit()
  await first.press('Discard')
  expect([first.dialog.emitted('withdrawn'), first.dialog.emitted('close')]).toEqual([[[]], [[]]])
  first.dialog.unmount()

  const second = await open(sitting)
  expect(second.dialog.text()).toContain('Retry this save')
  // Coming back online must not send it by itself; that takes the submit below, which sends the
  // same content as the first time.
  dispatchEvent(new Event('online'))
  await flushPromises()
  expect(second.save).not.toHaveBeenCalled()
  await second.submit()
  expect(second.sent()).toEqual(first.sent())
})

// Ten minutes is on offer and comes back as the preset. Seven is not, so the setup falls back to
// four.
it.each([
  [10, 'Start · 10 min'],
  [7, 'Start · 4 min'],
])('remembers a started length of %i minutes only if it is on offer', async (minutes, label) => {
  const first = await open(breathing, { preferenceScope: 'mara', initialSettings: { minutes } })
  first.dialog.unmount()
  const { dialog } = await open(breathing, { preferenceScope: 'mara', startImmediately: false })
  expect(dialog.get('[type="submit"]').text()).toBe(label)
})

describe('with sound that neither comes nor is refused', () => {
  // Stays suspended, and its resume() neither resolves nor rejects, so the dialog has to stop
  // waiting by itself.
  class SilentContext {
    state = 'suspended'
    resume = () => new Promise(() => {})
    close = async () => {}
  }
  beforeEach(() => void vi.stubGlobal('AudioContext', SilentContext))

  it('starts after half a second, and says so', async () => {
    const { dialog, stage } = await open(sitting)
    expect(stage()).toBe('setup')
    await pass(0.5)
    expect(stage()).toBe('running')
    expect(dialog.get('[role="status"]').text()).toBe('Sound unavailable.')
  })

  // Five seconds is well past the half second after which the session would have started, so
  // nothing may be pending after the close.
  it('starts nothing after it was closed meanwhile', async () => {
    const { press, stage } = await open(sitting)
    await press('Close guide')
    await pass(5)
    expect({ stage: stage(), sounds, locksHeld }).toEqual({ stage: 'setup', sounds: [], locksHeld: 0 })
  })
})

it('keeps a session that could not be saved beyond the app’s end', async () => {
  const first = await open(breathing)
  first.save.mockRejectedValue(new Error('No signal'))
  await pass(23)
  await first.press('Close guide')
  await first.submit()
  first.dialog.unmount()
  // Stands for the end of the app: what the second dialog finds must have been kept outside the
  // session storage.
  sessionStorage.clear()

  const second = await open(breathing)
  await second.submit()
  // The second dialog sends the first one's content unchanged, and once.
  expect(second.save).toHaveBeenCalledExactlyOnceWith(first.sent(), undefined)
})
