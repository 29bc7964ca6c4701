// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { BodyCamera } from './bodyCamera'
import { BodyInput, type InputHost } from './bodyInput'

// The pause between taps runs on setTimeout and send stamps events with Date.now(), so faking the
// timers moves both clocks together.
beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

/** The body fills the canvas up to x = 100. */
function setUp() {
  const canvas = document.createElement('canvas')
  const view = new BodyCamera(canvas)
  // Detaches the real controls from the canvas, so that the listener added in send can stand in
  // for theirs.
  view.controls.disconnect()
  // Records the arguments without moving the camera, which keeps pans out of the distance checks.
  const pan = vi.spyOn(view.controls, 'pan').mockReturnValue()
  const host = {
    isStopped: () => false,
    canPick: () => true,
    // Events default to clientX 0, which is on the body; the tests use 150 for a point beside it.
    hitsBody: (x) => x < 100,
    pickAt: vi.fn(),
    viewChanged: vi.fn(),
    outsideWheel: vi.fn(),
    invalidate: vi.fn(),
  } satisfies InputHost
  new BodyInput(canvas, view, host, new AbortController().signal)

  function send(type: string, fields: object = {}) {
    const event = new Event(type, { cancelable: true })
    const all = { clientX: 0, clientY: 0, pointerId: 1, isPrimary: true, button: 0, timeStamp: Date.now(), ...fields }
    // Own properties shadow the getters of Event, timeStamp included, which plain assignment could
    // not do.
    for (const [name, value] of Object.entries(all)) Object.defineProperty(event, name, { value })
    const passedOn = vi.fn()
    // Registered after the listeners of BodyInput, so it stays silent when one of them stops
    // immediate propagation. Each call has its own mock, so a listener left over from a withheld
    // event cannot affect a later result.
    canvas.addEventListener(type, passedOn, { once: true })
    canvas.dispatchEvent(event)
    return { prevented: event.defaultPrevented, reachesControls: passedOn.mock.calls.length > 0 }
  }
  const tap = (fields: object = {}) => ['pointerdown', 'pointerup'].forEach((type) => send(type, fields))
  const wheel = (fields: object) => send('wheel', { deltaMode: 0, deltaX: 0, deltaY: 0, ...fields })
  return { view, host, pan, send, tap, wheel }
}

describe('pointers', () => {
  it('leaves a touch beside the body to the page, unless it joins a gesture', () => {
    const { send } = setUp()
    expect(send('pointerdown', { clientX: 150 }).reachesControls).toBe(false)
    expect(send('touchstart').prevented).toBe(false)
    expect(send('pointerdown').reachesControls).toBe(true)
    // The second finger lands beside the body but passes, because pointer 1 is still held.
    expect(send('pointerdown', { clientX: 150, pointerId: 2, isPrimary: false }).reachesControls).toBe(true)
    expect(send('touchstart').prevented).toBe(true)
    send('pointerup')
    send('pointercancel', { pointerId: 2 })
    // Both pointers have ended, one by release and one by cancellation, so touches belong to the
    // page again.
    expect(send('touchstart').prevented).toBe(false)
  })

  // The limits are 320 ms and 12 px. At 300 ms and 10 px the pair becomes one deep pick at the
  // second point; at 330 ms the first tap has already picked by itself; at 13 px the second tap
  // replaces the first, which never picks.
  it.each([
    [300, 10, [[10, 0, true]]],
    [
      330,
      10,
      [
        [0, 0, false],
        [10, 0, false],
      ],
    ],
    [300, 13, [[13, 0, false]]],
  ])('reads two taps %i ms and %i px apart', (pause, clientX, picks) => {
    const { host, tap } = setUp()
    tap()
    vi.advanceTimersByTime(pause)
    tap({ clientX })
    vi.runAllTimers()
    expect(host.pickAt.mock.calls).toEqual(picks)
  })

  // The completed first tap is still waiting when the second press begins, so each row must drop
  // both the waiting tap and the current press. A move of 7 px is just over the slop of 6.
  it.each([
    ['pointermove', { clientX: 7 }],
    ['pointercancel', {}],
    ['pointerdown', { pointerId: 2, isPrimary: false }],
    ['pointerdown', { shiftKey: true }],
  ])('picks nothing when a press is followed by %s %o', (type, fields) => {
    const { host, send, tap } = setUp()
    tap()
    send('pointerdown')
    send(type, fields)
    send('pointerup')
    vi.runAllTimers()
    expect(host.pickAt).not.toHaveBeenCalled()
  })
})

describe('the wheel', () => {
  // Each row has a fresh classifier, so its event starts a gesture. Vertical steps of 100 and 120
  // count as mouse notches, but a deltaX of 1 turns even 100 into a pan. In the last row lines
  // count 16 px, so 3 becomes -48.
  it.each([
    [{ deltaY: 100 }, undefined],
    [{ deltaY: -120 }, undefined],
    [{ deltaY: 4, ctrlKey: true }, undefined],
    [{ deltaY: 3, deltaMode: 1 }, undefined],
    [{ deltaY: 4, deltaX: 2 }, [-2, -4]],
    [{ deltaY: 100, deltaX: 1 }, [-1, -100]],
    [{ deltaY: 3, deltaX: 1, deltaMode: 1, shiftKey: true }, [-16, -48]],
  ])('with %o pans by %o, and otherwise zooms', (fields, pixels) => {
    const { pan, wheel } = setUp()
    expect(wheel(fields)).toEqual({ prevented: !!pixels, reachesControls: !pixels })
    expect(pan.mock.calls[0]).toEqual(pixels)
  })

  it('keeps panning until the gesture pauses', () => {
    const { wheel } = setUp()
    wheel({ deltaY: 4 })
    // Exactly 180 ms is not yet a pause, so the step of 100 continues the pan; after 181 ms the
    // same step is judged afresh and zooms.
    vi.advanceTimersByTime(180)
    expect(wheel({ deltaY: 100 }).reachesControls).toBe(false)
    vi.advanceTimersByTime(181)
    expect(wheel({ deltaY: 100 }).reachesControls).toBe(true)
  })

  it('scrolls the page beside the body', () => {
    const { host, wheel } = setUp()
    expect(wheel({ clientX: 150, deltaY: 100 })).toEqual({ prevented: false, reachesControls: false })
    expect(host.outsideWheel).toHaveBeenCalledOnce()
  })
})

it('turns, zooms, pans and returns by key', () => {
  const { view, host, pan, send } = setUp()
  view.preset('front')
  const distance = view.controls.getDistance()
  send('keydown', { key: 'ArrowRight' })
  // Shift is held to type a plus on many keyboards; it must not hinder the zoom.
  send('keydown', { key: '+', shiftKey: true })
  send('keydown', { key: 'ArrowUp', shiftKey: true })
  expect(view.controls.getAzimuthalAngle()).toBeCloseTo(0.15)
  expect(view.controls.getDistance()).toBeCloseTo(0.85 * distance)
  expect(pan.mock.calls).toEqual([[0, -24]])

  // Without Shift a vertical arrow has no meaning here, so the page keeps its default.
  expect(send('keydown', { key: 'ArrowUp' }).prevented).toBe(false)
  expect(send('keydown', { key: 'Home' }).prevented).toBe(true)
  expect(view.controls.getDistance()).toBeCloseTo(distance)
  // The turn, the zoom and the pan count; the ignored arrow and Home do not.
  expect(host.viewChanged).toHaveBeenCalledTimes(3)
})
