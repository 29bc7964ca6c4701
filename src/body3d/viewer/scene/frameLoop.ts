// Two frames of a 60 Hz screen may add up to a little less than a thirtieth of a second; waiting for a third gives 20.
const shortestPlayedFrameMs = 1000 / 30 - 2
const longestStepSeconds = 0.1

/** Draws on demand, and while playing up to 30 times a second, but never what nobody can see. */
export class FrameLoop {
  private frame = 0
  private lastTime = 0
  private playing = false
  private visible = true
  private stopped = false

  constructor(private readonly draw: (stepSeconds: number) => void) {}

  invalidate(): void {
    if (this.frame === 0 && this.canDraw) this.frame = requestAnimationFrame((time) => this.run(time))
  }

  setPlaying(playing: boolean): void {
    this.playing = playing
    this.restart()
  }

  setVisible(visible: boolean): void {
    this.visible = visible
    this.restart()
  }

  /** The next step is 0, so that playback does not jump after a break. */
  restart(): void {
    this.lastTime = 0
    this.invalidate()
  }

  stop(): void {
    this.stopped = true
    cancelAnimationFrame(this.frame)
  }

  private get canDraw(): boolean {
    return !this.stopped && this.visible && !document.hidden
  }

  private run(time: number): void {
    this.frame = 0
    if (!this.canDraw) return
    const isEarly = this.playing && this.lastTime !== 0 && time - this.lastTime < shortestPlayedFrameMs
    if (!isEarly) {
      const step = this.lastTime === 0 ? 0 : Math.min(longestStepSeconds, (time - this.lastTime) / 1000)
      this.lastTime = time
      this.draw(step)
    }
    if (this.playing) this.invalidate()
  }
}
