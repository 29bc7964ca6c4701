/*
 * Looks up the steps of one round of a breathing exercise and stretches or shrinks them to a pace.
 * The table holds the ordinary lengths in seconds, and a code without an entry yields an empty
 * list instead of an error, so a caller that adds up the seconds gets 0 for it.
 */
import { GuidedExerciseCode } from '@/contract/workouts/guidedExercises'

export interface BreathingStep {
  readonly kind: 'inhale' | 'topUp' | 'holdIn' | 'exhale' | 'holdOut'
  readonly seconds: number
  /** The nostril to breathe through. */
  readonly side?: 'left' | 'right'
}

/** The steps of one round at the ordinary pace. */
export const breathingPatterns: Readonly<Partial<Record<GuidedExerciseCode, readonly BreathingStep[]>>> = Object.freeze(
  {
    [GuidedExerciseCode.Diaphragmatic]: [
      { kind: 'inhale', seconds: 4 },
      { kind: 'exhale', seconds: 6 },
    ],
    [GuidedExerciseCode.Coherent]: [
      { kind: 'inhale', seconds: 5 },
      { kind: 'exhale', seconds: 5 },
    ],
    [GuidedExerciseCode.Box]: [
      { kind: 'inhale', seconds: 4 },
      { kind: 'holdIn', seconds: 4 },
      { kind: 'exhale', seconds: 4 },
      { kind: 'holdOut', seconds: 4 },
    ],
    [GuidedExerciseCode.FourSevenEight]: [
      { kind: 'inhale', seconds: 4 },
      { kind: 'holdIn', seconds: 7 },
      { kind: 'exhale', seconds: 8 },
    ],
    [GuidedExerciseCode.AlternateNostril]: [
      { kind: 'inhale', seconds: 4, side: 'left' },
      { kind: 'exhale', seconds: 4, side: 'right' },
      { kind: 'inhale', seconds: 4, side: 'right' },
      { kind: 'exhale', seconds: 4, side: 'left' },
    ],
    [GuidedExerciseCode.Sigh]: [
      { kind: 'inhale', seconds: 3 },
      { kind: 'topUp', seconds: 1 },
      { kind: 'exhale', seconds: 6 },
    ],
  },
)

export function breathingPatternAt(code: GuidedExerciseCode, pace: number): readonly BreathingStep[] {
  // Each step is copied because the freeze on the table is shallow and its steps are shared. Box
  // breathing at pace 0.75 gets four steps of 3 seconds, a round of 12.
  return (breathingPatterns[code] ?? []).map((step) => ({ ...step, seconds: step.seconds * pace }))
}
