// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import { body3dHintKey } from '../assets/body3dKeys'
import Body3dView from './Body3dView.vue'

/**
 * The mock factories below run before the imports, so the object they use has to be hoisted with
 * them. One object stands for any scene the view creates, which lets a test inspect its calls.
 */
const scene = vi.hoisted(() => ({
  load: vi.fn(),
  preset: vi.fn(),
  focusUpperBody: vi.fn(),
  setSpeed: vi.fn(),
  setSelection: vi.fn(),
  setPlaying: vi.fn(),
  seek: vi.fn(),
  dispose: vi.fn(),
  // These three are placeholders. The constructor below replaces `pick` and `fail` with the view's
  // callbacks, and a handler the view sets for `onViewChanged` lands on this same object.
  onViewChanged: () => {},
  pick: (_id: string) => {},
  fail: () => {},
}))
vi.mock('./scene/body3dScene', () => ({
  // A plain function, since an arrow function cannot be called with `new`; the object it returns
  // becomes the result of `new`.
  Body3dScene: function (_canvas: unknown, pick: unknown, _onTime: unknown, fail: unknown) {
    return Object.assign(scene, { pick, fail })
  },
}))
vi.mock('../assets/body3dAssets', () => ({
  neutralBodyUrl: 'body',
  body3dManifest: {},
  exercise3dAssets: { shoulderRoll: { defaultView: 'side', defaultFocus: 'upper-body', manifest: { duration: 4 } } },
}))

/**
 * Holds the callback of the latest observer, so that a test decides when the view comes into
 * sight.
 */
let intersect: (entries: object[]) => void

beforeEach(() => {
  vi.resetAllMocks()
  vi.stubGlobal('IntersectionObserver', function (callback: typeof intersect) {
    intersect = callback
    return { observe() {}, disconnect() {} }
  })
})
afterEach(() => vi.unstubAllGlobals())

/**
 * The view loads its scene code through a dynamic import: the first flush lets that import start,
 * and the last one runs what waited for it.
 */
async function settle(): Promise<void> {
  await flushPromises()
  await vi.dynamicImportSettled()
  await flushPromises()
}

/**
 * Mounts the view and reports its visibility once. The flush before `intersect` gives the view
 * time to create its observer, without which there is no callback to call.
 */
async function show(props: InstanceType<typeof Body3dView>['$props'], isIntersecting = true, hint = true) {
  const view = mountWithApp(Body3dView, { props, provide: { [body3dHintKey as symbol]: hint } })
  await flushPromises()
  intersect([{ isIntersecting }])
  await settle()
  return view
}

it('starts when it comes into sight, once', async () => {
  const view = await show({ mode: 'no such motion' }, false)
  expect(scene.load).not.toHaveBeenCalled()
  // Leaving and coming back must not load a second time. The unknown mode falls back to the
  // neutral body.
  for (const isIntersecting of [true, false, true]) {
    intersect([{ isIntersecting }])
    await settle()
  }
  expect(scene.load).toHaveBeenCalledExactlyOnceWith(
    'body',
    {},
    false,
    expect.anything(),
    undefined,
    false,
    expect.anything(),
  )
  expect(scene.setSelection).toHaveBeenLastCalledWith(new Set(), false, undefined, false)
  expect(view.emitted('ready')).toHaveLength(1)
  expect(view.find('input').exists()).toBe(false)
  scene.pick('soleus')
  expect(view.emitted('select')).toEqual([['soleus']])
})

it('plays a motion from its own view, and pauses it when the person scrubs', async () => {
  const view = await show({ mode: 'shoulderRoll', playbackRate: 0.5 })
  expect(scene.preset).toHaveBeenLastCalledWith('side')
  expect(scene.focusUpperBody).toHaveBeenCalled()
  expect(scene.setSpeed).toHaveBeenCalledWith(0.5)
  expect(scene.setPlaying).toHaveBeenLastCalledWith(true)

  await view.get('[aria-label="Position in the movement"]').setValue(1.5)
  expect(scene.seek).toHaveBeenLastCalledWith(1.5)
  expect(scene.setPlaying).toHaveBeenLastCalledWith(false)
  // The second argument of `setSelection` follows the checkbox, which starts out ticked.
  expect(scene.setSelection.mock.lastCall?.[1]).toBe(true)
  await view.get('[type=checkbox]').setValue(false)
  expect(scene.setSelection.mock.lastCall?.[1]).toBe(false)
})

it('waits for a press after a suspension', async () => {
  const view = await show({ mode: 'shoulderRoll', suspended: true })
  expect(scene.load).not.toHaveBeenCalled()
  await view.setProps({ suspended: false })
  await settle()
  // Lifting the suspension does not resume playback by itself; the press on the button does.
  expect(scene.setPlaying).not.toHaveBeenCalled()
  await view.get('[aria-label="Play movement"]').trigger('click')
  expect(scene.setPlaying).toHaveBeenLastCalledWith(true)
})

it('starts paused for a person who asks for reduced motion', async () => {
  // Answers any media query with a match, and is an `EventTarget` so that listeners can be
  // attached.
  vi.stubGlobal('matchMedia', () => Object.assign(new EventTarget(), { matches: true }))
  const view = await show({ mode: 'shoulderRoll' })
  expect(view.emitted('ready')).toHaveLength(1)
  expect(scene.setPlaying).not.toHaveBeenCalled()
})

it('stands at the phase that its owner gives, without controls', async () => {
  const view = await show({ mode: 'shoulderRoll', phase: 0.25 }, true, false)
  await view.setProps({ phase: 1.5 })
  // A phase is a fraction of the 4 s duration: 0.25 seeks to 1 s, and 1.5 is limited to 1 and
  // seeks to 4 s.
  expect(scene.seek.mock.calls).toEqual([[1], [4]])
  expect(scene.setPlaying).not.toHaveBeenCalled()
  expect(view.findAll('button, input, p')).toEqual([])
})

it('offers a reset after the camera has moved, until the view changes', async () => {
  const view = await show({ mode: 'body' })
  // Plays the part of the scene reporting that the camera was moved by hand.
  scene.onViewChanged()
  await flushPromises()
  expect(view.find('[aria-label="Reset view"]').exists()).toBe(true)
  await view.setProps({ view: 'back' })
  expect(scene.preset).toHaveBeenLastCalledWith('back')
  expect(view.find('[aria-label="Reset view"]').exists()).toBe(false)
})

it('shows progress, and reports a failure once', async () => {
  let failLoad = (_error: Error) => {}
  // The promise runs its executor at once, so `failLoad` is set before the view awaits the load.
  scene.load.mockReturnValue(new Promise((_, reject) => (failLoad = reject)))
  const view = await show({ mode: 'body' })
  const barAt = async (fraction: number) => {
    // The seventh argument of `load` is the progress callback.
    scene.load.mock.lastCall?.[6](fraction)
    await flushPromises()
    return view.get('progress').attributes('value')
  }
  // At 1 the bar loses its `value` and becomes indeterminate, since a finished download does not
  // yet mean a finished load.
  expect([await barAt(0.4), await barAt(1)]).toEqual(['0.4', undefined])

  failLoad(new Error('Offline'))
  await flushPromises()
  // A late error from the scene must neither report a second time nor dispose of the scene again.
  scene.fail()
  expect(view.emitted('unavailable')).toHaveLength(1)
  expect(scene.dispose).toHaveBeenCalledOnce()
  expect(view.find('[aria-busy=true]').exists()).toBe(false)
})

it('drops a load that ends after it has gone', async () => {
  let finishLoad = () => {}
  scene.load.mockReturnValue(new Promise<void>((resolve) => (finishLoad = resolve)))
  const view = await show({ mode: 'body' })
  view.unmount()
  finishLoad()
  await flushPromises()
  // Unmounting aborts the signal, the fourth argument of `load`. The load still resolves here, and
  // the missing `preset` call shows that its result is dropped.
  expect(scene.load.mock.lastCall?.[3].aborted).toBe(true)
  expect(scene.dispose).toHaveBeenCalledOnce()
  expect(scene.preset).not.toHaveBeenCalled()
})
