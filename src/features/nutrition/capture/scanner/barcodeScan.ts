/*
 * Loads a reader, opens the camera, plays it in the given video and reads pictures until one
 * yields a code. `run` and `stop` share the stream and the `stopped` flag, which is never reset,
 * so an instance serves for one run.
 */
import { promiseTimeout } from '@vueuse/core'
import type { FailureReporter } from '../mealCaptureDraft'
import type { FrameReader } from './barcodeReader'

export interface ScanDevices {
  loadReader(): Promise<FrameReader>
  openCamera(): Promise<MediaStream>
}

const browserDevices: ScanDevices = {
  loadReader: async () => (await import('./barcodeReader')).createFrameReader(),
  openCamera: () =>
    navigator.mediaDevices.getUserMedia({ video: { facingMode: { ideal: 'environment' } }, audio: false }),
}

const frameIntervalMs = 120

/** One use of the camera, from asking for it to the first code. However it ends, the camera is released. */
export class BarcodeScan {
  private stopped = false
  private stream: MediaStream | null = null

  constructor(
    private readonly video: HTMLVideoElement,
    private readonly reportFailure?: FailureReporter,
    private readonly devices = browserDevices,
  ) {}

  async run(): Promise<{ code: string } | 'stopped' | 'failed'> {
    let stage = 'camera-start'
    try {
      const read = await this.devices.loadReader()
      if (this.stopped) return 'stopped'
      this.stream = await this.devices.openCamera()
      // A `stop` during the permission prompt found no stream to release. It is stored by now, so
      // the `finally` releases it.
      if (this.stopped) return 'stopped'
      stage = 'camera-play'
      this.video.srcObject = this.stream
      await this.video.play()
      stage = 'camera-decode'
      while (!this.stopped) {
        const code = await read(this.video)
        if (code && !this.stopped) return { code }
        await promiseTimeout(frameIntervalMs)
      }
      return 'stopped'
    } catch (error) {
      // Clearing the video's source can make a pending `play` reject, which is no failure once the
      // scan was stopped.
      if (this.stopped) return 'stopped'
      this.reportFailure?.(stage, error)
      return 'failed'
    } finally {
      this.stop()
    }
  }

  stop(): void {
    this.stopped = true
    for (const track of this.stream?.getTracks() ?? []) {
      // Caught track by track, so one that fails doesn't keep the others running.
      try {
        track.stop()
      } catch (error) {
        this.reportFailure?.('camera-stop', error)
      }
    }
    this.stream = null
    this.video.srcObject = null
  }
}
