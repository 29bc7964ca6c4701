export type GuidedCue = 'tick' | 'rep' | 'work' | 'rest' | 'restOver' | 'finish'

interface Tone {
  readonly frequency: number
  /** Seconds after the cue. */
  readonly start: number
  readonly seconds: number
  readonly gain: number
  readonly attack: number
}

const tone = (frequency: number, start: number, seconds: number, gain: number, attack = 0.012): Tone => ({
  frequency,
  start,
  seconds,
  gain,
  attack,
})

const tones: Readonly<Record<GuidedCue, readonly Tone[]>> = {
  tick: [tone(660, 0, 0.09, 0.16)],
  rep: [tone(520, 0, 0.06, 0.1, 0.005)],
  work: [tone(880, 0, 0.35, 0.16)],
  rest: [tone(440, 0, 0.35, 0.16)],
  restOver: [tone(660, 0, 0.16, 0.15), tone(880, 0.18, 0.3, 0.16)],
  finish: [
    tone(392, 0, 0.36, 0.1, 0.025),
    tone(493.88, 0.16, 0.36, 0.1, 0.025),
    tone(587.33, 0.32, 0.4, 0.11, 0.025),
    tone(783.99, 0.54, 0.75, 0.09, 0.035),
  ],
}

/** Milliseconds of vibration and pause in turn. */
const vibrations: Readonly<Record<GuidedCue, readonly number[]>> = {
  tick: [40],
  rep: [20],
  work: [350],
  rest: [120, 80, 120],
  restOver: [200, 100, 200, 100, 200],
  finish: [150, 100, 150, 100, 450],
}

/** Without a gesture of the person some browsers neither start the sound nor refuse to. */
const unlockPatience = 500

function play(context: AudioContext, { frequency, start, seconds, gain, attack }: Tone): void {
  const at = context.currentTime + start
  const level = context.createGain()
  level.gain.setValueAtTime(0, at)
  level.gain.linearRampToValueAtTime(gain * 3, at + attack)
  level.gain.exponentialRampToValueAtTime(0.001, at + seconds)
  level.gain.linearRampToValueAtTime(0, at + seconds + 0.02)
  const oscillator = context.createOscillator()
  oscillator.frequency.value = frequency
  oscillator.connect(level).connect(context.destination)
  oscillator.onended = () => {
    oscillator.disconnect()
    level.disconnect()
  }
  oscillator.start(at)
  oscillator.stop(at + seconds + 0.03)
}

/** Short sounds and vibrations at the turns of a timed session; no failure of either reaches the session. */
export class GuidedCuePlayer {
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

  cue(name: GuidedCue): void {
    if (!this.enabled) return
    try {
      navigator.vibrate?.([...vibrations[name]])
    } catch {
      // The sound may still come.
    }
    const { context } = this
    if (!context) return
    try {
      if (context.state === 'running') for (const each of tones[name]) play(context, each)
      // A call or a sleeping page stops an unlocked output; this cue is lost, the next one need not be.
      else void context.resume().catch(() => {})
    } catch {
      // The vibration has to do.
    }
  }

  dispose(): void {
    void this.context?.close().catch(() => {})
    this.context = undefined
  }
}
