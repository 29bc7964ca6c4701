/*
 * Plays looping videos on one canvas and keeps them together. The first video leads: each of its
 * frames corrects the others and redraws the row, then asks for the next frame. Once `follow` has
 * been called, an outside rhythm sets tempo and position for all of them and the correction among
 * themselves stops. Disposal aborts a shared signal, which removes the listeners and turns later
 * calls into no-ops.
 */
import { clamp } from '@vueuse/core'
import { type AnimationPlayer, drawSideBySide, isRhythm, sideBySideSize, sizedContext } from './animationPlayer'
import type { TransparentVideo } from './transparentVideo'

/** In seconds: a small drift is evened out by the tempo, a large one by a jump. */
const Drift = { Tolerated: 0.04, Jump: 0.12 } as const
const haveCurrentData = 2

function jumpIfFar(video: HTMLVideoElement, position: number): void {
  // While a seek is running, another one would only restart it, so the video is left alone until
  // it arrives.
  if (!video.seeking && Math.abs(video.currentTime - position) > Drift.Jump) video.currentTime = position
}

function keepInStep(video: HTMLVideoElement, leader: HTMLVideoElement): void {
  // Measured before a possible jump. With the leader at 1.00 s, a video at 1.05 s is 0.05 s ahead
  // and slows to 0.9; one at 1.03 s is within tolerance and runs at 1.
  const drift = video.currentTime - leader.currentTime
  jumpIfFar(video, leader.currentTime)
  video.playbackRate = drift > Drift.Tolerated ? 0.9 : drift < -Drift.Tolerated ? 1.1 : 1
}

/** Draws looping videos side by side. They stay loaded after `dispose`: whoever loaded them releases them. */
export class VideoAnimationPlayer implements AnimationPlayer {
  private readonly output: CanvasRenderingContext2D
  private readonly videos: readonly HTMLVideoElement[]
  private readonly life = new AbortController()
  private cancelFrame: (() => void) | undefined
  private playing = false
  private following = false

  constructor(
    canvas: HTMLCanvasElement,
    private readonly views: readonly TransparentVideo[],
    private readonly onError: (index: number) => void,
  ) {
    this.output = sizedContext(canvas, sideBySideSize(views))
    this.videos = views.map(({ video }) => video)
    const { signal } = this.life
    this.videos.forEach((video, index) => {
      video.addEventListener('error', () => onError(index), { signal })
      // A paused player has no frame loop, so a position set by `follow` becomes visible only
      // through this redraw.
      video.addEventListener('seeked', () => this.playing || this.draw(), { signal })
    })
    this.draw()
  }

  setPlaying(playing: boolean): void {
    // Ignoring an unchanged state also prevents a second frame loop beside the first.
    if (this.life.signal.aborted || playing === this.playing) return
    this.playing = playing
    this.cancelFrame?.()
    this.videos.forEach((video, index) => (playing ? void this.play(video, index) : video.pause()))
    if (playing) this.requestFrame()
  }

  follow(phase: number, loopMs: number): void {
    if (this.life.signal.aborted || !isRhythm(phase, loopMs)) return
    this.following = true
    for (const video of this.videos) {
      // A video of 4 s in a loop of 2000 ms runs at 4000 / 2000 = 2. The limits matter because
      // browsers may refuse a rate outside their own range.
      video.playbackRate = clamp((video.duration * 1000) / loopMs, 0.0625, 16)
      // Only the fraction of the phase counts, and subtracting the floor keeps it from 0 up to 1
      // for negative phases too: 1.25 and -0.75 both mean a quarter of the way.
      jumpIfFar(video, (phase - Math.floor(phase)) * video.duration)
    }
  }

  dispose(): void {
    this.life.abort()
    // Cleared before the videos are paused, so that a start which fails afterwards is not
    // reported.
    this.playing = false
    this.cancelFrame?.()
    for (const video of this.videos) video.pause()
  }

  private async play(video: HTMLVideoElement, index: number): Promise<void> {
    try {
      await video.play()
    } catch (error) {
      // A pause interrupts a start that is under way; the video is none the worse for it.
      const wasInterrupted = error instanceof DOMException && error.name === 'AbortError'
      if (this.playing && !wasInterrupted) this.onError(index)
    }
  }

  private requestFrame(): void {
    const [leader, ...others] = this.videos
    if (!leader) return
    const onFrame = () => {
      if (!this.following) for (const video of others) keepInStep(video, leader)
      this.draw()
      this.requestFrame()
    }
    // Where the browser can tell when the video presents a new frame, drawing follows that;
    // otherwise it follows the display. Either way `cancelFrame` belongs to the latest request.
    if (typeof leader.requestVideoFrameCallback === 'function') {
      const request = leader.requestVideoFrameCallback(onFrame)
      this.cancelFrame = () => leader.cancelVideoFrameCallback(request)
    } else {
      const request = requestAnimationFrame(onFrame)
      this.cancelFrame = () => cancelAnimationFrame(request)
    }
  }

  private draw(): void {
    // Drawing clears the canvas first, so one video without a picture would leave a gap. Skipping
    // keeps the last complete row on view.
    if (this.videos.some(({ seeking, readyState }) => seeking || readyState < haveCurrentData)) return
    drawSideBySide(
      this.output,
      this.views.map(({ video, width }) => [video, width]),
    )
  }
}
