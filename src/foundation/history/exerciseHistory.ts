import type { ExerciseDefinition, ExerciseField } from '@/contract/exercises/exerciseDefinition'
import type { ExerciseEvidence } from '@/contract/reads/exerciseEvidence'
import { formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import { parseInstant } from '@/foundation/dates/instants'
import { groupBy } from '@/foundation/numbers/groupBy'

/** One recorded instance of an exercise. */
export type ExerciseOccurrence = ExerciseEvidence['occurrences'][number]
export type OccurrenceValue = ExerciseOccurrence['values'][number]

/** What a person has recorded of one exercise, with what is needed to read it. */
export interface ExerciseHistory {
  readonly exerciseCode: string
  readonly schemaCode: string
  readonly primaryFieldCode: string | null
  readonly fields: readonly ExerciseField[]
  readonly scaleFamilies: ExerciseDefinition['scaleFamilies']
  /** The chosen scale of each graded field. */
  readonly preferredScales: ExerciseDefinition['preferredScales']
  readonly occurrences: readonly ExerciseOccurrence[]
  /** The zone in which its days are counted. */
  readonly timeZone: string
}

type Occurrences = Pick<ExerciseHistory, 'occurrences' | 'timeZone'>

/** The history of the last days up to now, today included; without a day count, everything up to now. */
export function occurrencesWithinDays<History extends Occurrences>(
  history: History,
  now: number,
  days: number | null,
): History {
  const from = days === null ? '' : windowStart(formatZonedDate(now, history.timeZone), days)
  const occurrences = history.occurrences.filter(({ occurredAt }) => {
    const time = parseInstant(occurredAt).getTime()
    return time <= now && formatZonedDate(occurredAt, history.timeZone) >= from
  })
  return { ...history, occurrences }
}

export interface RecordReference {
  readonly sessionId: string | number
  readonly instanceId: string | number
  /** One entry of the occurrence; without it the whole occurrence. */
  readonly entryIndex?: number
}

export function occurrencesForRecords<History extends Occurrences>(
  history: History,
  references: readonly RecordReference[],
): History {
  const bySession = groupBy(references, ({ sessionId }) => sessionId)
  const occurrences = history.occurrences.flatMap((occurrence) => {
    const named = bySession.get(occurrence.sessionId)?.filter(({ instanceId }) => instanceId === occurrence.instanceId)
    if (!named?.length) return []
    const positions = new Set(named.map(({ entryIndex }) => entryIndex))
    if (positions.has(undefined)) return [occurrence]
    return [{ ...occurrence, entries: occurrence.entries.filter((_, position) => positions.has(position)) }]
  })
  return { ...history, occurrences }
}
