import type { BreathingStep } from '@/foundation/timing/breathingPatterns'
import { playSine, SessionSound } from '@/foundation/timing/sessionSound'

export type GuidedBell = BreathingStep['kind'] | 'tap' | 'end'

const bellTones: Readonly<Record<GuidedBell, { frequency: number; gain: number; seconds: number }>> = {
  inhale: { frequency: 659.25, gain: 0.09, seconds: 3.2 },
  topUp: { frequency: 987.77, gain: 0.06, seconds: 1.2 },
  holdIn: { frequency: 987.77, gain: 0.045, seconds: 0.9 },
  exhale: { frequency: 329.63, gain: 0.12, seconds: 4.2 },
  holdOut: { frequency: 493.88, gain: 0.055, seconds: 0.9 },
  tap: { frequency: 987.77, gain: 0.02, seconds: 0.5 },
  end: { frequency: 329.63, gain: 0.12, seconds: 7 },
}

/** Milliseconds of vibration and pause in turn. */
const bellVibrations: Readonly<Partial<Record<GuidedBell, readonly number[]>>> = {
  inhale: [250],
  topUp: [60],
  exhale: [80],
  holdIn: [30, 90, 30],
  holdOut: [30, 90, 30],
}

/** Factors on frequency, gain and length. The upper partials die first, so the bell darkens as it fades. */
const partials = [
  [1, 1, 1],
  [1.0035, 0.6, 1],
  [2.01, 0.28, 0.6],
  [2.76, 0.16, 0.4],
  [5.4, 0.05, 0.2],
] as const
const silence = 0.0001

function playBellTone(context: AudioContext, bell: GuidedBell): void {
  const { frequency, gain, seconds } = bellTones[bell]
  const start = context.currentTime
  for (const [ratio, loudness, length] of partials) {
    const end = start + seconds * length
    const level = context.createGain()
    level.gain.setValueAtTime(silence, start)
    level.gain.exponentialRampToValueAtTime(gain * loudness * 3, start + 0.008)
    level.gain.exponentialRampToValueAtTime(silence, end)
    playSine(context, level, frequency * ratio, start, end + 0.05)
  }
}

/** Soft bells, so that breathing and meditation can be followed with the eyes closed. */
export class GuidedBellPlayer extends SessionSound {
  ring(bell: GuidedBell): void {
    this.signal(bellVibrations[bell], (context) => playBellTone(context, bell))
  }
}
