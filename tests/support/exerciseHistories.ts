/*
 * Builds exercise histories and projects for tests from short notes such as `{ weight: 60 }`.
 * `toldValues` turns a note into coded values, `inMarch` puts them into an occurrence, and from
 * occurrences `historyOf` makes a history with a catalogue exercise's schema, while
 * `boulderProject` flattens their entries into observations. Instants and time zone are UTC, so
 * days do not depend on the machine.
 */
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { Formatter } from '@/foundation/formatting/formatter'
import type { ExerciseHistory, ExerciseOccurrence, OccurrenceValue } from '@/foundation/history/exerciseHistory'
import type { ExerciseProjectRecord } from '@/foundation/training/projectProgress'
import { exercisesByCode } from '../../service/catalogue/exerciseCatalogue'

// Awaited while the module loads, so a test that imports it has the English texts before its first
// line runs.
await loadLocaleMessages('en')

export type Told = Readonly<Record<string, number | string>>

/** A Tuesday. */
export const endOfMarch = Date.parse('2026-03-31T18:00:00Z')
export const englishFormatting = new Formatter(
  () => 'en',
  text,
  (_code, label) => label,
  undefined,
  undefined,
  () => 'UTC',
)

/**
 * The type decides the place: `{ weight: 60, grip: 'wide' }` gives `weight` the value 60 and a
 * null option, and `grip` a null value and the option `wide`. A number written as a string
 * therefore counts as an option.
 */
export const toldValues = (told: Told): OccurrenceValue[] =>
  Object.entries(told).map(([code, value]) =>
    typeof value === 'number' ? { code, value, option: null } : { code, value: null, option: value },
  )

/** Session `day` on that day of March, as instance `100 + day`. */
export const inMarch = (
  day: number,
  entries: readonly Told[],
  values: Told = {},
  more: Partial<ExerciseOccurrence> = {},
): ExerciseOccurrence => ({
  instanceId: 100 + day,
  sessionId: day,
  occurredAt: new Date(Date.UTC(2026, 2, day, 10)).toISOString(),
  durationMinutes: null,
  values: toldValues(values),
  entries: entries.map((entry) => ({ values: toldValues(entry) })),
  ...more,
})

/** Of an exercise of the real catalogue. */
export function historyOf(exerciseCode: string, ...occurrences: ExerciseOccurrence[]): ExerciseHistory {
  const exercise = exercisesByCode('en').get(exerciseCode)
  // A mistyped code fails here by name, and so does an exercise without a schema, which has no
  // fields to record.
  if (!exercise?.schema) throw new Error(`There is no recordable exercise ${exerciseCode}`)
  const { schema, scaleFamilies, preferredScales } = exercise
  // The default turns a missing primary field into null.
  const { code: schemaCode, fields, primaryFieldCode = null } = schema
  return {
    exerciseCode,
    schemaCode,
    primaryFieldCode,
    fields,
    scaleFamilies,
    preferredScales,
    occurrences,
    timeZone: 'UTC',
  }
}

/** A 6B boulder, whose climbs are the entries of these occurrences. */
export const boulderProject = (
  projectId: number,
  tried: readonly ExerciseOccurrence[],
  more: Partial<ExerciseProjectRecord> = {},
): ExerciseProjectRecord => ({
  projectId,
  label: `Project ${projectId}`,
  location: null,
  section: null,
  externalUrl: null,
  notes: null,
  identityValues: toldValues({ boulder_grade: 8 }),
  observations: tried.flatMap(({ instanceId, sessionId, occurredAt, entries }) =>
    entries.map(({ values }) => ({
      instanceId,
      recordId: Number(sessionId),
      occurredAt,
      sessionTitle: 'Evening',
      sessionExternalUrl: null,
      values,
    })),
  ),
  ...more,
})
