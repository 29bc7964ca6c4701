import { inTimeOrder, parseInstant } from '../dates/instants'
import type { ExerciseOccurrence, OccurrenceValue } from '../history/exerciseHistory'
import { setRecordCodes, setRecordValues, type SetRecordCode } from './setRecordValues'

export interface PersonalRecord {
  readonly value: number
  readonly load: number | null
  readonly reps: number
  /** The position of the set among the entries of its occurrence. */
  readonly entryIndex: number
  readonly occurredAt: string
  readonly sessionId: ExerciseOccurrence['sessionId']
  /** The position of the occurrence in the list that was given. */
  readonly occurrenceIndex: number
}

export type PersonalRecords = Record<SetRecordCode, PersonalRecord | null>

/** The best sets up to a moment. Of equal sets the earlier one keeps the record. */
export function personalRecords(
  occurrences: readonly ExerciseOccurrence[],
  until = Number.POSITIVE_INFINITY,
): PersonalRecords {
  const records: PersonalRecords = { heaviest: null, estimatedMax: null, mostReps: null, bestSetVolume: null }
  const known = occurrences
    .map((occurrence, occurrenceIndex) => ({ occurrence, occurrenceIndex }))
    .filter(({ occurrence }) => parseInstant(occurrence.occurredAt).getTime() <= until)

  for (const { occurrence, occurrenceIndex } of inTimeOrder(known, (placed) => placed.occurrence.occurredAt)) {
    const { occurredAt, sessionId } = occurrence
    for (const [entryIndex, entry] of occurrence.entries.entries()) {
      const set = setRecordValues(entry.values)
      for (const code of set ? setRecordCodes : []) {
        const value = set?.[code]
        const best = records[code]
        if (!set || value === undefined) continue
        const beatsByReps = code === 'heaviest' && value === best?.value && set.reps > best.reps
        if (!best || value > best.value || beatsByReps) {
          records[code] = { value, load: set.load, reps: set.reps, entryIndex, occurredAt, sessionId, occurrenceIndex }
        }
      }
    }
  }
  return records
}

/** The records that a set beats. A first set beats nothing, and neither does an equal one. */
export function improvedSetRecords(
  records: Readonly<Record<SetRecordCode, { readonly value: number } | null>>,
  values: readonly OccurrenceValue[],
): SetRecordCode[] {
  const set = setRecordValues(values)
  return setRecordCodes.filter((code) => {
    const value = set?.[code]
    const best = records[code]
    return best !== null && value !== undefined && value > best.value
  })
}
