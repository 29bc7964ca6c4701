// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest'
import { doubtMilliseconds, dropRestOfDoubleTap } from './doubleTap'

let now = 0
let taken: number[] = []
const button = document.body.appendChild(document.createElement('button'))
button.addEventListener('click', () => taken.push(now))

/** As a browser tells of a finger that comes down slowly again: it counts each tap as the first. */
function tap(at: number, clientX = 100, detail = 1): void {
  now = at
  const press = new PointerEvent('pointerdown', { bubbles: true, pointerType: 'touch', clientX, clientY: 700 })
  // An event's own timeStamp is read-only and runs on the real clock; this puts the press on the
  // same fake clock as performance.now.
  Object.defineProperty(press, 'timeStamp', { value: at })
  button.dispatchEvent(press)
  button.dispatchEvent(new MouseEvent('click', { bubbles: true, detail }))
}

// The module keeps its state between cases. A single tap ten seconds on falls after any quiet
// time, clears the flag for counted clicks and leaves the last press at 100, 700.
beforeEach(() => {
  vi.spyOn(performance, 'now').mockImplementation(() => now)
  // Long after the case before.
  tap(now + 10_000)
  taken = []
})

function change(milliseconds?: number): number {
  dropRestOfDoubleTap(milliseconds)
  return now
}

it('drops the taps that go on in the place of a change, however many, until the finger has rested', () => {
  const start = change(doubtMilliseconds)
  // Quiet lasts until 1000 at first. The tap at 900 moves that to 1300 and the one at 1200 to
  // 1600, so 1650 is the first to get through.
  for (const late of [150, 450, 900, 1200]) tap(start + late)
  expect(taken).toEqual([])
  tap(start + 1650)
  expect(taken).toEqual([start + 1650])
})

it('drops only what the browser counts as a double tap where a second one is often meant', () => {
  const start = change()
  tap(start + 150, 100, 2)
  // A click counted as the first ends the dropping, which is why the counted second one at 450
  // passes.
  tap(start + 300)
  tap(start + 450, 100, 2)
  expect(taken).toEqual([start + 300, start + 450])
})

it('takes taps in another place at once, as many as there are, and any press of a key', () => {
  const start = change(doubtMilliseconds)
  // A detail of 0 marks a key press, which passes even in the quiet time.
  tap(start + 100, 100, 0)
  // 80 pixels away is beyond the reach of 44, so the first of these ends the quiet time for the
  // rest.
  for (const next of [200, 350, 500]) tap(start + next, 180)
  expect(taken).toEqual([100, 200, 350, 500].map((next) => start + next))
})

it('drops a tap made in doubt where that would undo the first', () => {
  const start = change(doubtMilliseconds)
  tap(start + 900)
  tap(start + 1400)
  expect(taken).toEqual([start + 1400])
})
