/*
 * Adds up the volume of strength sets, over a list of occurrences or per session. Which sets count
 * is left to setRecordValues, so a warm-up enters neither the set count nor the volume. For the
 * session figures, occurrences are grouped first and each group is totalled as one.
 */
import type { ExerciseOccurrence } from '../history/exerciseHistory'
import { groupBy } from '../numbers/groupBy'
import { meanOfKnown, sumOfKnown } from '../numbers/statistics'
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
  // A counted set carries its session along, so a session of warm-ups alone adds no workout.
  const sets = occurrences.flatMap(({ sessionId, entries }) =>
    entries.flatMap(({ values }) => {
      const set = setRecordValues(values)
      return set ? [{ sessionId, ...set }] : []
    }),
  )
  // An unloaded set counts as a set but not towards the volume: 5 × 100 and 10 bodyweight
  // repetitions give 2 sets and a volume of 500.
  const loaded = sets.flatMap(({ load, reps }) => (load === null ? [] : [load * reps]))
  return {
    workouts: new Set(sets.map(({ sessionId }) => sessionId)).size,
    sets: sets.length,
    volume: sumOfKnown(loaded),
  }
}

export interface SessionVolumes {
  /** The first occurrence of the session with the highest volume. */
  readonly best: (ExerciseOccurrence & { readonly volume: number }) | null
  readonly average: number | null
}

export function sessionVolumes(occurrences: readonly ExerciseOccurrence[]): SessionVolumes {
  const sessions = [...groupBy(occurrences, ({ sessionId }) => sessionId).values()].flatMap((group) => {
    const [first] = group
    const { volume } = strengthVolumeTotals(group)
    // A session without a loaded set is left out, as a zero would pull the average down.
    return first && volume !== null ? [{ ...first, volume }] : []
  })
  return {
    best: sessions.length > 0 ? sessions.reduce((best, next) => (next.volume > best.volume ? next : best)) : null,
    average: meanOfKnown(sessions.map(({ volume }) => volume)),
  }
}
