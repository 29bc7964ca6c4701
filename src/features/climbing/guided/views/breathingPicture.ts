import { clamp } from '@/foundation/numbers/statistics'
import type { GuidedPhase } from '../guidedPlan'

export interface BreathingPose {
  phase?: GuidedPhase
  progress?: number
  /** Left of the phase. */
  seconds?: number
  /** The first breath in leaves room for a second one. */
  sigh?: boolean
  reducedMotion?: boolean
  /** Milliseconds of the frame. */
  time?: number
  /** Nobody is breathing along, yet or any more. */
  rest?: 'setup' | 'done'
}

const centre = 160

function openness({ phase, progress = 0, sigh, rest }: BreathingPose): number {
  if (rest) return rest === 'setup' ? 0.55 : 0
  const eased = 0.5 - Math.cos(Math.PI * clamp(progress, 0, 1)) / 2
  if (phase?.kind === 'inhale') return sigh ? eased * 0.8 : eased
  if (phase?.kind === 'topUp') return 0.8 + 0.2 * eased
  if (phase?.kind === 'exhale') return 1 - eased
  return phase?.kind === 'holdIn' ? 1 : 0
}

/** Four petals that open with the breath. With reduced motion they stand still, and only their light follows it. */
export function breathingPetals(pose: BreathingPose) {
  const { phase, reducedMotion, time = 0, rest } = pose
  const open = openness(pose)
  const size = reducedMotion ? 0.6 : open
  const light = reducedMotion ? 0.12 + 0.3 * open : 0.3
  const turn = reducedMotion || rest === 'setup' ? 0 : (time / 1000) * 4 + open * 30
  const side = phase?.side === 'left' ? -1 : phase?.side === 'right' ? 1 : 0
  const distance = 12 + 46 * size
  const ry = 36 + 40 * size
  return [45, 135, 225, 315].map((place) => {
    const radians = ((turn + place) * Math.PI) / 180
    const cx = centre + distance * Math.cos(radians)
    const cy = centre + distance * Math.sin(radians)
    const opacity = light * (1 + 0.9 * Math.max(0, side * Math.cos(radians)))
    return { cx, cy, rx: 0.74 * ry, ry, opacity, transform: `rotate(${turn + place - 90} ${cx} ${cy})` }
  })
}

/** Counts down to the start, and up within each step. */
export function breathingCount({ phase, progress = 0, seconds = 0, rest }: BreathingPose): number | undefined {
  if (rest || !phase) return undefined
  if (phase.kind === 'prepare') return Math.ceil(seconds)
  return Math.min(Math.ceil(phase.seconds), Math.floor(phase.seconds * progress) + 1)
}
