/*
 * Turns an observed hangboard session into the values of one recorded exercise. What holds for the
 * whole session goes into the shared values, and each hang becomes an entry with its own duration
 * and load. Repetitions, sets and rest are added only for the repeaters code, which is also the
 * default.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import { hangboardFieldValues } from './context'
import type { HangboardObservation } from './log'

/** An exercise as it stands in a record: values of the whole, and values of each entry. */
export interface RecordedExerciseValues {
  exerciseCode: string
  variant?: string
  values: FieldValue[]
  entries?: { values: FieldValue[] }[]
}

export function hangboardRecordingExercise(
  observation: HangboardObservation,
  exerciseCode: string = hangboardExerciseCode,
): RecordedExerciseValues {
  const { hangs, observedRestSeconds } = observation
  const isRepeaters = exerciseCode === hangboardExerciseCode
  const { values } = hangboardFieldValues(observation)
  if (isRepeaters) {
    // An observed rest of 0 is still recorded; only a missing one is left out.
    if (observedRestSeconds !== undefined) values.push({ fieldCode: 'rest_duration', value: observedRestSeconds })
    // Counts distinct set numbers, so hangs in sets 1, 1 and 2 make 2 sets.
    values.push({ fieldCode: 'sets', value: new Set(hangs.map((hang) => hang.set)).size })
  }
  const entries = hangs.map(({ seconds, repetitions, load }) => {
    // Mode and kilograms are replaced together. A bodyweight load without `loadKg` sets it to
    // undefined, which clears the session's 10 kg instead of inheriting it.
    const context = load ? { ...observation, resistance: load.resistance, loadKg: load.loadKg } : observation
    return {
      values: [
        { fieldCode: 'hang_duration', value: seconds },
        ...(isRepeaters ? [{ fieldCode: 'repetitions', value: repetitions }] : []),
        ...hangboardFieldValues(context).entryValues,
      ],
    }
  })
  return { exerciseCode, values, entries }
}
