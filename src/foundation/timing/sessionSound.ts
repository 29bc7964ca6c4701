/** Without a gesture of the person some browsers neither start the sound nor refuse to. */
const unlockPatience = 500

/** The sound and vibration of a timed session; no failure of either reaches the session. */
export abstract class SessionSound {
  context: AudioContext | undefined
  enabled = true

  /** To be called from a gesture of the person; answers whether there will be sound. */
  async unlock(): Promise<boolean> {
    try {
      this.context ??= new AudioContext()
      const { context } = this
      const patience = new Promise<void>((resolve) => setTimeout(resolve, unlockPatience))
      await Promise.race([context.resume(), patience])
      return context.state === 'running'
    } catch {
      return false
    }
  }

  dispose(): void {
    // It fails only when it is closed already.
    void this.context?.close().catch(() => {})
    this.context = undefined
  }

  protected signal(vibration: readonly number[] | undefined, play: (context: AudioContext) => void): void {
    if (!this.enabled) return
    try {
      if (vibration) navigator.vibrate?.([...vibration])
    } catch {
      // The sound may still come.
    }
    const { context } = this
    if (!context) return
    try {
      if (context.state === 'running') play(context)
      // A call or a sleeping page stops an unlocked output; this sound is lost, the next one need not be.
      else void context.resume().catch(() => {})
    } catch {
      // The vibration has to do.
    }
  }
}

/** Sounds a sine wave through a gain stage whose course is already set, and lets go of both afterwards. */
export function playSine(context: AudioContext, level: GainNode, frequency: number, from: number, to: number): void {
  const oscillator = context.createOscillator()
  oscillator.frequency.value = frequency
  oscillator.connect(level).connect(context.destination)
  oscillator.onended = () => {
    oscillator.disconnect()
    level.disconnect()
  }
  oscillator.start(from)
  oscillator.stop(to)
}
