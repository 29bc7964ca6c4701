import { FieldScope, isRepetitionEntryKind } from '@/contract/exercises/exerciseFields'
import type { WorkoutExerciseDefinition } from '@/contract/workouts/workoutSession'

export const maximumPacedReps = 50
export const repSecondsStep = 0.5
export const repSecondsRange = { min: 1, max: 30 } as const
const defaultRepSeconds = 3

export interface RepPace {
  /** Null when the set names no number of repetitions. */
  count: number | null
  repSeconds: number
}

export const isValidRepSeconds = (seconds: unknown): seconds is number =>
  typeof seconds === 'number' &&
  seconds >= repSecondsRange.min &&
  seconds <= repSecondsRange.max &&
  seconds % repSecondsStep === 0

export const repSecondsOrDefault = ({ repSeconds }: { repSeconds?: number | undefined }): number =>
  isValidRepSeconds(repSeconds) ? repSeconds : defaultRepSeconds

/** Keeps an exact multiple of the pace from being lost to rounding. */
const tolerance = 1e-9

export function pacedRepCount({ reps }: { reps?: RepPace | undefined }, seconds: number): number {
  return reps ? Math.min(reps.count ?? maximumPacedReps, Math.floor((seconds + tolerance) / reps.repSeconds)) : 0
}

/** Such an exercise is timed by its pace, not by a duration. */
export const countsRepetitions = ({ entryKind, fields }: WorkoutExerciseDefinition): boolean =>
  isRepetitionEntryKind(entryKind) &&
  fields.some(({ fieldCode, scope }) => fieldCode === 'repetitions' && scope === FieldScope.Entry)
