/*
 * Runs a scan against a fake camera, video and reader, and checks its outcome, what it reports and
 * that the camera track is stopped. The helper starts the scan at once and hands back its pending
 * outcome, which a test awaits before it looks at the mocks.
 */
import { expect, it, vi } from 'vitest'
import type { FrameReader } from './barcodeReader'
import { BarcodeScan } from './barcodeScan'

function scanWith(read: FrameReader, whileAsking: (scan: BarcodeScan) => void = () => {}) {
  const release = vi.fn()
  const report = vi.fn()
  const video = { play: async () => {} } as HTMLVideoElement
  const scan: BarcodeScan = new BarcodeScan(video, report, {
    loadReader: async () => read,
    async openCamera() {
      // Called while the camera is being asked for, so a test can close the scanner before the
      // stream is handed over.
      whileAsking(scan)
      return { getTracks: () => [{ stop: release }] } as unknown as MediaStream
    },
  })
  return { outcome: scan.run(), release, report }
}

it('reads until a picture holds a code, and releases the camera', async () => {
  const read = vi.fn<FrameReader>().mockResolvedValueOnce(undefined).mockResolvedValue('96385074')
  const { outcome, release } = scanWith(read)
  expect(await outcome).toEqual({ code: '96385074' })
  expect(release).toHaveBeenCalledOnce()
})

it('releases a camera that is granted after the scanner was closed', async () => {
  const { outcome, release, report } = scanWith(
    async () => '96385074',
    (scan) => scan.stop(),
  )
  expect(await outcome).toBe('stopped')
  // `stop` ran twice here, but the first time there was no stream yet, so the track is stopped
  // once.
  expect(release).toHaveBeenCalledOnce()
  expect(report).not.toHaveBeenCalled()
})

it('reports a broken reader with its stage, and releases the camera', async () => {
  const { outcome, release, report } = scanWith(() => Promise.reject(new Error('Out of memory')))
  expect(await outcome).toBe('failed')
  expect(report).toHaveBeenCalledExactlyOnceWith('camera-decode', expect.any(Error))
  expect(release).toHaveBeenCalledOnce()
})
