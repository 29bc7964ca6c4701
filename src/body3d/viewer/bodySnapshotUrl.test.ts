// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

/**
 * One hoisted object serves as each scene created, so `load` and `dispose` count across scenes;
 * `fail` becomes the error callback passed to the constructor.
 */
const scene = vi.hoisted(() => ({ load: vi.fn(), snapshot: vi.fn(), dispose: vi.fn(), fail: () => {} }))
vi.mock('../assets/body3dAssets', () => ({ neutralBodyUrl: 'body', body3dManifest: {} }))
vi.mock('./scene/body3dScene', () => ({
  Body3dScene: function (_canvas: unknown, _onPick: unknown, _onTime: unknown, onError: () => void) {
    return Object.assign(scene, { fail: onError })
  },
}))

/**
 * The module keeps its cache, queue, scene and failure flag in module variables. Importing it anew
 * gives each test an empty state, which matters most after a failure, as that flag is never
 * cleared.
 */
async function fresh() {
  vi.resetModules()
  return (await import('./bodySnapshotUrl')).bodySnapshotUrl
}

beforeEach(() => {
  // Numbers the addresses in the order they are created, so a repeated number proves that a
  // picture was reused.
  let pictures = 0
  vi.resetAllMocks()
  vi.useFakeTimers()
  vi.spyOn(URL, 'createObjectURL').mockImplementation(() => `picture ${pictures++}`)
  vi.spyOn(URL, 'revokeObjectURL').mockReturnValue()
  scene.snapshot.mockResolvedValue(new Blob())
})
afterEach(() => vi.useRealTimers())

it('draws one picture at a time, and equal levels only once', async () => {
  const request = await fresh()
  let finishFirst = (_picture: Blob) => {}
  scene.snapshot.mockReturnValueOnce(new Promise((resolve) => (finishFirst = resolve)))
  // The third request has the levels of the first in another order. Keys are built from sorted
  // entries, so it joins the first while that is still being drawn.
  const urls = [
    request({ a: 1, b: 0.5 }, 'front'),
    request({ a: 1, b: 0.5 }, 'back'),
    request({ b: 0.5, a: 1 }, 'front'),
  ]
  await vi.dynamicImportSettled()
  await vi.advanceTimersByTimeAsync(100)
  // With the first picture held back, the second request waits in the queue and has not reached
  // the scene.
  expect(scene.snapshot.mock.calls).toEqual([['front', { a: 1, b: 0.5 }, { width: 360, height: 450 }]])
  finishFirst(new Blob())
  expect(await Promise.all(urls)).toEqual(['picture 0', 'picture 1', 'picture 0'])
  expect(await request({ a: 1, b: 0.5 }, 'back')).toBe('picture 1')
  expect(scene.load).toHaveBeenCalledOnce()
})

it('revokes the oldest of 97 pictures, and draws it anew', async () => {
  const request = await fresh()
  // The cache holds 96 pictures, so the 97th pushes out number 0. Asking for that one again
  // creates the 98th address, `picture 97`.
  for (let level = 0; level < 97; level++) await request({ a: level }, 'front')
  expect(vi.mocked(URL.revokeObjectURL).mock.calls).toEqual([['picture 0']])
  expect(await request({ a: 0 }, 'front')).toBe('picture 97')
})

it('tries again after a picture that could not be encoded', async () => {
  const request = await fresh()
  scene.snapshot.mockResolvedValueOnce(null)
  // A null picture gets no address and is not remembered, so the same request draws again and
  // receives the first number.
  expect([await request({}, 'front'), await request({}, 'front')]).toEqual([undefined, 'picture 0'])
})

it('frees the scene 20 s after the last picture, but never under one that is being drawn', async () => {
  const request = await fresh()
  await request({}, 'front')
  vi.advanceTimersByTime(19_999)
  // The idle timer has 1 ms left, and 10 ms pass while this picture is drawn. The scene survives
  // because `render` clears the timer before drawing and restarts it afterwards.
  // `advanceTimersByTime` returns `vi`, which is truthy, so the result is the blob.
  scene.snapshot.mockImplementationOnce(async () => vi.advanceTimersByTime(10) && new Blob())
  await request({}, 'back')
  expect(scene.dispose).not.toHaveBeenCalled()
  vi.advanceTimersByTime(20_000)
  expect(scene.dispose).toHaveBeenCalledOnce()
  await request({}, 'side')
  expect(scene.load).toHaveBeenCalledTimes(2)
})

it('gives nothing more after a failed load', async () => {
  const request = await fresh()
  scene.load.mockRejectedValue(new Error('Offline'))
  // Both requests are queued before the load fails. The second then finds the failure flag set and
  // returns without another load.
  expect(await Promise.all([request({}, 'front'), request({}, 'back')])).toEqual([undefined, undefined])
  expect(scene.load).toHaveBeenCalledOnce()
  expect(scene.dispose).toHaveBeenCalledOnce()
})

it('gives nothing more, not even what it has, after the scene has failed', async () => {
  const request = await fresh()
  await request({}, 'front')
  scene.fail()
  // The failure flag is tested before the cache, so even a finished picture is withheld.
  expect(await request({}, 'front')).toBeUndefined()
})
