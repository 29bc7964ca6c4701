/*
 * Plays decoded WebP frames on a common timeline. `prepare` decodes the frames that change in a
 * step, `tick` waits until the current step has lasted long enough, and `draw` paints them and
 * frees their images, after which the next step is prepared. Each animation builds its picture on
 * a surface of its own, and these surfaces are copied to the output side by side. Steps must be
 * painted in order, because a frame may rely on what earlier ones left behind.
 */
import { clamp } from '@vueuse/core'
import { type AnimatedWebp, pairedTimeline, runningTimes, type TimelineStep, type WebpFrame } from './animatedWebp'
import { type AnimationPlayer, drawSideBySide, isRhythm, sideBySideSize, sizedContext } from './animationPlayer'

interface Layer {
  readonly frames: readonly WebpFrame[]
  /** Frames may cover only a part of the picture, so each animation builds its own up here. */
  readonly surface: CanvasRenderingContext2D
  /**
   * Kept after painting because its `dispose` flag takes effect only when the next frame arrives.
   */
  shown?: WebpFrame
}

interface DecodedFrame {
  readonly layer: Layer
  readonly frame: WebpFrame
  readonly image: ImageBitmap
}

interface PreparedStep {
  readonly step: number
  readonly frames: readonly DecodedFrame[]
}

const release = (frames: readonly DecodedFrame[] = []) => frames.forEach(({ image }) => image.close())

function paint({ layer, frame, image }: DecodedFrame, startsLoop: boolean): void {
  const { surface, shown } = layer
  // The order matters: first the previous frame's area is cleared if it asked for that, then the
  // new frame's own area if it replaces rather than blends, and last the image is drawn.
  if (startsLoop) surface.clearRect(0, 0, surface.canvas.width, surface.canvas.height)
  else if (shown?.dispose) surface.clearRect(shown.x, shown.y, shown.width, shown.height)
  if (!frame.blend) surface.clearRect(frame.x, frame.y, frame.width, frame.height)
  surface.drawImage(image, frame.x, frame.y)
  layer.shown = frame
}

/** Plays animations side by side and in step, and never holds more decoded frames than those of the next step. */
export class WebpAnimationPlayer implements AnimationPlayer {
  private readonly output: CanvasRenderingContext2D
  private readonly layers: readonly Layer[]
  private readonly timeline: readonly TimelineStep[]
  private readonly stepTimes: readonly number[]
  private step = 0
  private stepBegan = 0
  /**
   * Multiplies the duration of each step: 2 means half the tempo.
   */
  private scale = 1
  private ready: PreparedStep | undefined
  private request = 0
  private preparing = false
  private initialized = false
  private playing = false
  private disposed = false

  constructor(
    canvas: HTMLCanvasElement,
    animations: readonly AnimatedWebp[],
    private readonly onError: (index: number) => void,
  ) {
    this.output = sizedContext(canvas, sideBySideSize(animations))
    this.layers = animations.map((animation) => ({
      frames: animation.frames,
      surface: sizedContext(document.createElement('canvas'), animation),
    }))
    this.timeline = pairedTimeline(animations)
    this.stepTimes = runningTimes(this.timeline)
    // Started at once, so the first picture appears even if the player is never set to play.
    void this.prepare(0)
  }

  setPlaying(playing: boolean): void {
    this.playing = playing && !this.disposed
    // Cancelling first keeps repeated calls from running two loops side by side.
    cancelAnimationFrame(this.request)
    if (!this.playing) return
    this.stepBegan = performance.now()
    // Before the first picture is drawn, `prepare` is still busy with step 0 and goes on to the
    // next step by itself.
    if (this.initialized) this.prepareNext()
    this.request = requestAnimationFrame(this.tick)
  }

  /** Changes the tempo only, because a frame builds on those before it. The error is measured anew at each call. */
  follow(phase: number, loopMs: number): void {
    // The last running time is taken as the length of the loop, and the one at `step` as the
    // moment that step begins.
    const loop = this.stepTimes.at(-1)
    if (!loop || !isRhythm(phase, loopMs)) return
    const lead = phase - (this.stepTimes[this.step] ?? 0) / loop
    // Rounding takes the shorter way round: 0.9 ahead counts as 0.1 behind. For a 400 ms loop
    // stretched to 800 ms and a lead of 0.1, the scale is 2 / 1.2 = 1.67, so a step of 100 ms
    // lasts 167 ms.
    this.scale = loopMs / loop / (1 + clamp(2 * (lead - Math.round(lead)), -0.5, 0.5))
  }

  dispose(): void {
    this.disposed = true
    this.setPlaying(false)
    release(this.ready?.frames)
    this.ready = undefined
    // A canvas of size zero gives its pixel memory back without waiting for garbage collection.
    for (const { surface } of this.layers) surface.canvas.width = surface.canvas.height = 0
  }

  /**
   * If a step of 100 ms began at 1000 and is replaced at 1110, the next counts from 1100. Replaced
   * at 1350, it counts from 1250 and is due at once, but the steps missed before are not rushed
   * through. A step that is not decoded in time simply stays on view longer.
   */
  private readonly tick = (now: number): void => {
    const duration = (this.timeline[this.step]?.duration ?? 0) * this.scale
    if (this.ready && now - this.stepBegan >= duration) {
      this.draw(this.ready)
      // A late display keeps the cadence, but never has more than one step to catch up.
      this.stepBegan = Math.max(this.stepBegan + duration, now - duration)
      this.prepareNext()
    }
    this.request = requestAnimationFrame(this.tick)
  }

  private prepareNext(): void {
    void this.prepare((this.step + 1) % this.timeline.length)
  }

  private async prepare(step: number): Promise<void> {
    // One step at a time is either being decoded or held ready, which bounds the memory in use.
    if (this.preparing || this.ready || this.disposed) return
    this.preparing = true
    const results = await Promise.allSettled(
      this.layers.map(async (layer, index) => {
        const frame = layer.frames[this.timeline[step]?.frames[index] ?? 0]
        // An unchanged frame is still on its surface and needs no decoding. Step 0 is the
        // exception, because the surface is wiped there.
        if (!frame || (step > 0 && frame === layer.shown)) return []
        return [{ layer, frame, image: await createImageBitmap(frame.image) }]
      }),
    )
    this.preparing = false
    const frames = results.flatMap((result) => (result.status === 'fulfilled' ? result.value : []))
    const failed = results.findIndex(({ status }) => status === 'rejected')
    if (this.disposed || failed >= 0) {
      // Images that decoded beside a failed one, or arrived after disposal, have no other owner.
      release(frames)
      if (this.disposed) return
      // Stops before reporting, since the handler may dispose this player and build another.
      this.setPlaying(false)
      this.onError(failed)
    } else if (this.initialized) {
      this.ready = { step, frames }
    } else {
      this.draw({ step, frames })
      this.initialized = true
      this.stepBegan = performance.now()
      if (this.playing) this.prepareNext()
    }
  }

  private draw({ step, frames }: PreparedStep): void {
    for (const frame of frames) paint(frame, step === 0)
    drawSideBySide(
      this.output,
      this.layers.map(({ surface: { canvas } }) => [canvas, canvas.width]),
    )
    release(frames)
    // Clearing this lets `prepareNext` pass its guard again, so drawing has to come before
    // preparing.
    this.ready = undefined
    this.step = step
  }
}
