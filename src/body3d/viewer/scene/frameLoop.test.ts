import { afterEach, expect, it, vi } from 'vitest'
import { FrameLoop } from './frameLoop'

afterEach(() => vi.unstubAllGlobals())

function setUp() {
  const requested: FrameRequestCallback[] = []
  const page = { hidden: false }
  vi.stubGlobal('document', page)
  vi.stubGlobal('requestAnimationFrame', (callback: FrameRequestCallback) => requested.push(callback))
  const steps: number[] = []
  const showFrames = (...times: number[]) => times.forEach((time) => requested.shift()?.(time))
  return { loop: new FrameLoop((step) => steps.push(step)), steps, showFrames, page }
}

it('draws once for any number of changes, and then rests', () => {
  const { loop, steps, showFrames } = setUp()
  loop.invalidate()
  loop.invalidate()
  showFrames(1, 17, 34)
  expect(steps).toEqual([0])
})

it.each([60, 120])('plays 30 frames a second on a screen of %i Hz with rounded time stamps', (rate) => {
  const { loop, steps, showFrames } = setUp()
  loop.setPlaying(true)
  showFrames(...Array.from({ length: rate }, (_, frame) => 5 + Math.floor((frame * 1000) / rate)))
  expect(steps).toHaveLength(30)
})

it('draws nothing out of sight, and does not jump after a stall or a return', () => {
  const { loop, steps, showFrames, page } = setUp()
  loop.setPlaying(true)
  showFrames(1, 900)
  loop.setVisible(false)
  showFrames(1000)
  page.hidden = true
  loop.setVisible(true)
  showFrames(2000)
  page.hidden = false
  loop.restart()
  showFrames(3000, 3040)
  expect(steps).toEqual([0, 0.1, 0, 0.04])
})
