// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { AnimatedWebp } from './animatedWebp'
import { VideoAnimationPlayer } from './videoAnimationPlayer'
import { WebpAnimationPlayer } from './webpAnimationPlayer'

/**
 * Shared by all the tests below, so its recorded calls have to be dropped after each one.
 */
const onError = vi.fn<(index: number) => void>()
const canvas = () => document.createElement('canvas')
/**
 * The async variant also lets pending promises settle between timers. Decoding an image and
 * starting a video both finish in a promise, so a plain advance would leave them hanging.
 */
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms)

beforeEach(() => {
  vi.useFakeTimers()
  // The players read `canvas` back from the context to learn its size, so the stub has to carry
  // the element it was asked on.
  vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockImplementation(function (this: HTMLCanvasElement) {
    return { canvas: this, clearRect() {}, drawImage() {} } as never
  })
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
  onError.mockClear()
})

describe('the WebP player', () => {
  // `decoded` counts images ever made, `open` those not yet closed. Closing an image twice would
  // push `open` below its expected value.
  let decoded = 0
  let open = 0
  // Builds a looping animation of equal frames. The blob type is only a marker: `damaged` makes
  // the stubbed decoder below reject that image.
  const clip = (frames: number, duration: number, type = 'sound'): AnimatedWebp => {
    const frame = { x: 0, y: 0, width: 8, height: 8, duration, blend: true, dispose: false }
    return {
      width: 8,
      height: 8,
      frames: Array.from({ length: frames }, () => ({ ...frame, image: new Blob([], { type }) })),
    }
  }
  beforeEach(() => {
    decoded = open = 0
    vi.stubGlobal('createImageBitmap', async ({ type }: Blob) => {
      if (type === 'damaged') throw new Error('Not an image')
      decoded += 1
      open += 1
      return { close: () => (open -= 1) }
    })
  })

  // A loop of 400 ms in steps of 100 ms. A loop length of NaN is ignored, so 20 steps fit in two
  // seconds; 800 ms doubles each step to 200 ms. The phase errors of 0.4 and -0.4 both hit the
  // limit of 0.5, which gives steps of 100 / 1.5 = 67 ms and 100 / 0.5 = 200 ms.
  it.each([
    ['its own tempo', 0, Number.NaN, 20],
    ['half of it for a loop twice as long', 0, 800, 10],
    ['half as fast again when it is far behind', 0.4, 400, 30],
    ['half as fast when it is far ahead', -0.4, 400, 10],
  ])('plays at %s', async (_, phase, loopMs, frames) => {
    const player = new WebpAnimationPlayer(canvas(), [clip(4, 100)], onError)
    player.follow(phase, loopMs)
    player.setPlaying(true)
    await pass(2040)
    // The first frame and the one held ready come on top.
    expect([decoded, open]).toEqual([frames + 2, 1])
    // A paused player must decode nothing more, however long it waits; `dispose` then closes the
    // one image still held.
    player.setPlaying(false)
    await pass(1000)
    player.dispose()
    expect([decoded, open]).toEqual([frames + 2, 0])
  })

  it('decodes only the frames that change', async () => {
    // After 250 ms the first animation has shown three frames and holds its fourth. The second has
    // a single frame for the whole loop, so it is decoded once.
    new WebpAnimationPlayer(canvas(), [clip(4, 100), clip(1, 400)], onError).setPlaying(true)
    await pass(250)
    expect(decoded).toBe(4 + 1)
  })

  it('stops at a frame that does not decode, names its animation once and frees the other image', async () => {
    new WebpAnimationPlayer(canvas(), [clip(2, 100), clip(2, 100, 'damaged')], onError).setPlaying(true)
    await pass(500)
    expect([onError.mock.calls, open]).toEqual([[[1]], 0])
  })

  it('frees what was being decoded when it is disposed, and reports nothing', async () => {
    // Disposal comes while the first step is still decoding, so the intact image arrives late and
    // must be closed on arrival.
    new WebpAnimationPlayer(canvas(), [clip(2, 100), clip(2, 100, 'damaged')], onError).dispose()
    await pass(100)
    expect([onError.mock.calls, decoded, open]).toEqual([[], 1, 0])
  })
})

describe('the video player', () => {
  // The fakes have no `seeking` or `readyState`, which the player takes as ready to draw, and no
  // `requestVideoFrameCallback`, so it falls back to `requestAnimationFrame`. Their time stands
  // still unless the player sets it.
  function playing(...positions: number[]) {
    const videos = positions.map((currentTime) =>
      Object.assign(new EventTarget(), {
        currentTime,
        duration: 4,
        playbackRate: 1,
        play: vi.fn<() => Promise<void>>(),
        pause() {},
      }),
    )
    const views = videos.map((video) => ({ video: video as never, width: 8, height: 8, dispose() {} }))
    return { videos, player: new VideoAnimationPlayer(canvas(), views, onError) }
  }

  it('jumps over a large drift and evens a small one out', async () => {
    const { videos, player } = playing(1, 0.8, 1.05, 0.95, 1.03)
    player.setPlaying(true)
    // Long enough for two display frames. The first moves 0.8 to 1 but still sets a tempo of 1.1
    // from the old drift; the second finds no drift and restores 1.
    await pass(40)
    expect(videos.map(({ currentTime }) => currentTime)).toEqual([1, 1, 1.05, 0.95, 1.03])
    expect(videos.map(({ playbackRate }) => playbackRate)).toEqual([1, 1, 0.9, 1.1, 1])
  })

  // Each video lasts 4 s. Phase -0.25 wraps to 0.75, hence 3 s. Phase 0.02 means 0.08 s, too near
  // for a jump, and the rate of 0.04 is raised to the lower limit.
  it.each([
    [-0.25, 2000, { currentTime: 3, playbackRate: 2 }],
    [0.02, 100_000, { currentTime: 0, playbackRate: 0.0625 }],
  ])('follows the phase %d of a loop of %d ms', (phase, loopMs, expected) => {
    const { videos, player } = playing(0)
    player.follow(phase, loopMs)
    expect(videos[0]).toMatchObject(expected)
  })

  it('reports a refused start and a failing video, but neither an interrupted start nor anything after its end', async () => {
    const { videos, player } = playing(0, 0, 0)
    videos[0]?.play.mockRejectedValue(new DOMException('Paused', 'AbortError'))
    videos[1]?.play.mockRejectedValue(new DOMException('Refused', 'NotAllowedError'))
    player.setPlaying(true)
    // Gives the rejected starts time to reach the player's handler before anything else happens.
    await pass(0)
    videos[2]?.dispatchEvent(new Event('error'))
    player.dispose()
    videos[0]?.dispatchEvent(new Event('error'))
    expect(onError.mock.calls).toEqual([[1], [2]])
  })
})
