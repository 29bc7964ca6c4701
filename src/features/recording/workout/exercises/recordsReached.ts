/*
 * Works out, set by set, which personal records an exercise breaks, and holds the message keys
 * that name those records. The completed sets are walked in order against a running copy of the
 * earlier bests, so a set is judged by what came before it. The stored bests of an exercise can be
 * looked up here and passed in; without them all four count as unset.
 */
import { completedSets, isSameChoice } from '@/contract/workouts/workoutParts'
import type { WorkoutBests, WorkoutExercise } from '@/contract/workouts/workoutSession'
import { improvedSetRecords } from '@/foundation/training/personalRecords'
import { occurrenceValue, type SetRecordCode, setRecordValues } from '@/foundation/training/setRecordValues'
import type { MessageKey } from '@/messages/messageKey'

export const recordLabelKeys: Readonly<Record<SetRecordCode, MessageKey>> = {
  heaviest: 'workout.recordHeaviest',
  estimatedMax: 'workout.recordEstimatedMax',
  mostReps: 'workout.recordMostReps',
  bestSetVolume: 'workout.recordBestSetVolume',
}

type Bests = Pick<WorkoutBests, SetRecordCode>

const noBests: Bests = { heaviest: null, estimatedMax: null, mostReps: null, bestSetVolume: null }

export const exerciseBests = (bests: readonly WorkoutBests[], exercise: WorkoutExercise): WorkoutBests | undefined =>
  bests.find((entry) => isSameChoice(entry, exercise))

/** A set has to beat both the earlier record and the sets before it; the first set ever is no record. */
export function recordsReachedPerSet(
  exercise: WorkoutExercise,
  bests: Bests = noBests,
): { bySet: Record<string, SetRecordCode[]>; reached: Partial<Record<SetRecordCode, number>> } {
  // A copy, because the loop replaces its entries while the caller's bests and the shared empty
  // ones must stay as they are.
  const standing = { ...bests }
  const bySet: Record<string, SetRecordCode[]> = {}
  const reached: Partial<Record<SetRecordCode, number>> = {}
  for (const set of completedSets(exercise)) {
    const values = set.values.map(occurrenceValue)
    const codes = improvedSetRecords(standing, values)
    if (codes.length > 0) bySet[set.key] = codes
    for (const code of codes) {
      const value = setRecordValues(values)?.[code] ?? 0
      // Raises the bar for the sets that follow: after a heaviest of 100, sets of 105 and 103 give
      // a record to the first alone, and reached stays at 105.
      standing[code] = { value }
      reached[code] = value
    }
  }
  return { bySet, reached }
}
