import type { ExerciseOccurrence, OccurrenceValue } from '../history/exerciseHistory'

/** Whether an exercise is done with the body's weight and may be loaded. */
export const isLoadedRepetitionFields = (codes: readonly string[]): boolean =>
  codes.includes('repetitions') && codes.includes('added_load') && !codes.includes('hang_duration')

/** The added load of a set: 0 for a plain set, null for a loaded one whose load is unknown. */
export function addedLoadOf(values: readonly OccurrenceValue[]): number | null {
  const load = values.find(({ code }) => code === 'added_load')
  if (load) return load.value
  return values.some(({ code, option }) => code === 'resistance_mode' && option === 'added_load') ? null : 0
}

export const hasAddedLoad = (occurrences: readonly ExerciseOccurrence[]): boolean =>
  occurrences.some(({ entries }) => entries.some(({ values }) => (addedLoadOf(values) ?? 0) > 0))
