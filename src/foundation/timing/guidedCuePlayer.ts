/*
 * Turns a named cue into a vibration pattern and a few sine tones. Both come from tables keyed by
 * the cue, and `signal` of the base class receives the pattern together with a callback that
 * schedules the tones on the audio context. All tones of a cue are scheduled in one go, each
 * offset from the context's current time.
 */
import { playSine, SessionSound } from './sessionSound'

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

/**
 * Tones of one cue may overlap: in `finish` the second starts at 0.16 while the first lasts until
 * 0.36. In `restOver` they are 0.02 seconds apart.
 */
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

/**
 * Shapes the loudness as a rise, a decay and a short fade. The peak is three times the table's
 * gain, so 0.16 becomes 0.48. An exponential ramp cannot reach zero, hence the stop at 0.001 and
 * the linear rest. `attack` must stay below `seconds`, or the ramps would fall out of order.
 */
function play(context: AudioContext, { frequency, start, seconds, gain, attack }: Tone): void {
  const at = context.currentTime + start
  const level = context.createGain()
  level.gain.setValueAtTime(0, at)
  level.gain.linearRampToValueAtTime(gain * 3, at + attack)
  level.gain.exponentialRampToValueAtTime(0.001, at + seconds)
  level.gain.linearRampToValueAtTime(0, at + seconds + 0.02)
  playSine(context, level, frequency, at, at + seconds + 0.03)
}

/** Short sounds and vibrations at the turns of a timed session. */
export class GuidedCuePlayer extends SessionSound {
  cue(name: GuidedCue): void {
    this.signal(vibrations[name], (context) => tones[name].forEach((each) => play(context, each)))
  }
}
