import type { ExerciseOccurrence } from '../history/exerciseHistory'
import { setRecordValues } from './setRecordValues'

export interface StrengthVolumeTotals {
  readonly workouts: number
  readonly sets: number
  /** Load times repetitions; null when no set was loaded. */
  readonly volume: number | null
}

export function strengthVolumeTotals(
  occurrences: readonly Pick<ExerciseOccurrence, 'sessionId' | 'entries'>[],
): StrengthVolumeTotals {
  const sets = occurrences.flatMap(({ sessionId, entries }) =>
    entries.flatMap(({ values }) => {
      const set = setRecordValues(values)
      return set ? [{ sessionId, ...set }] : []
    }),
  )
  const loaded = sets.flatMap(({ load, reps }) => (load === null ? [] : [load * reps]))
  return {
    workouts: new Set(sets.map(({ sessionId }) => sessionId)).size,
    sets: sets.length,
    volume: loaded.length > 0 ? loaded.reduce((total, volume) => total + volume, 0) : null,
  }
}
