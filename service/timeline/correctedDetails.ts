/*
 * Works out what a correction changed in a session and adds it to the correction's timeline entry.
 * Exercises of the two versions are paired by their number, and each pair is compared down to its
 * values, entries and notes. Every step returns a flat list of changes, empty where nothing
 * differs, so the lists can simply be joined. The exercise's code and label are put on last, and
 * the entry passed in is copied rather than altered.
 */
import { isDeepStrictEqual } from 'node:util'
import type { z } from 'zod'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { RecordedEntry } from '@/contract/exercises/exerciseRecords'
import { type ExerciseChangeSchema, exerciseChangesField } from '@/contract/reads/exerciseChange'
import type { TimelineEntry } from '@/contract/reads/timeline'
import { RecordType } from '@/contract/records/timelineEntity'
import { personExercises } from '../catalogue/personExercises'
import { recordedValue } from '../movement/recordedValue'
import type { RecordedExercise, TrainingData } from '../movement/trainings'
import type { Workspace } from '../storage/workspace'
import { clip } from '../wording/texts'
import type { StoredChange } from './changes'

type Change = z.input<typeof ExerciseChangeSchema>
/**
 * A change that does not yet say which exercise it belongs to; exerciseChanges adds that.
 */
type What = Omit<Change, 'exerciseCode' | 'schemaCode' | 'label'>
type Value = Change['before']
type Details = TrainingData['details']

/** More of a session that was rewritten nobody reads. */
const mostChanges = 40

/**
 * Empty values count as absent, so going from an empty text to undefined is no change. Without
 * shown values, as for notes, the result tells only that the field was added, changed or removed.
 */
function changeOf(field: string, before: unknown, after: unknown, shown?: readonly [Value, Value]): What[] {
  if (isDeepStrictEqual(before || null, after || null)) return []
  const change = before ? (after ? 'changed' : 'removed') : 'added'
  return [{ field, change, ...(shown?.[0] && { before: shown[0] }), ...(shown?.[1] && { after: shown[1] }) }]
}

/**
 * Compares the full names and clips only what is displayed, so a difference beyond the cut is
 * still told.
 */
function nameChange(field: string, before: string | undefined, after: string | undefined): What[] {
  const value = (display?: string) => (display ? { code: field, label: field, display: clip(display, 80) } : undefined)
  return changeOf(field, before, after, [value(before), value(after)])
}

/** The changes of one exercise that is in both versions of the session. */
function changesIn(
  definition: ExerciseDefinition,
  [before, after]: readonly [RecordedExercise, RecordedExercise],
  { locale, exercises }: { locale: ContentLanguage; exercises: ReadonlyMap<string, ExerciseDefinition> },
): What[] {
  const valueChanges = (was: RecordedEntry['values'], is: RecordedEntry['values']): What[] => {
    // Fields are matched by code, so their order does not matter, and one that only a single
    // version has is still found.
    const codes = new Set([...was, ...is].map(({ fieldCode }) => fieldCode))
    return [...codes].flatMap((field) => {
      const pair = [was, is].map((values) => values.find(({ fieldCode }) => fieldCode === field))
      const [old, now] = pair.map((value) => value && recordedValue(definition, value, locale))
      // The value objects are compared, not the numbers in them, so a recorded 0 is not mistaken
      // for an absent value.
      return changeOf(field, pair[0], pair[1], [old, now])
    })
  }
  const entryChanges = (was: RecordedEntry | undefined, is: RecordedEntry | undefined): What[] => {
    // An entry that only one version has is told as a whole, without a field.
    if (!was || !is) return [{ change: was ? 'removed' : 'added' }]
    return [
      ...valueChanges(was.values, is.values),
      ...nameChange('label', was.label, is.label),
      ...changeOf('notes', was.notes, is.notes),
      ...changeOf('link', was.externalUrl, is.externalUrl),
    ]
  }

  // Entries have no ids: those that are alike at the beginning and at the end have stayed.
  const [was, is] = [before.entries, after.entries]
  // With sets of 50, 60 and 70 corrected to 60 and 70, nothing matches at the beginning and two
  // match at the end. Only index 0 remains, which just the old version has: set 1 was removed, and
  // the sets that moved up are not told.
  const shorter = Math.min(was.length, is.length)
  let first = 0
  while (first < shorter && isDeepStrictEqual(was[first], is[first])) first++
  let last = 0
  // The limit keeps an entry from being matched twice. When 50, 50 becomes 50, the beginning takes
  // the one match and the end none, so set 2 is told as removed. Without the limit, the removal
  // would be lost.
  while (last < shorter - first && isDeepStrictEqual(was.at(-1 - last), is.at(-1 - last))) last++
  // What lies between the matched ends is paired by position; the surplus of the longer version
  // was added or removed.
  const numbers = Array.from({ length: Math.max(was.length, is.length) - last - first }, (_, index) => first + index)

  const name = (code: string) => exercises.get(code)?.label ?? code
  const variant = ({ variant: code }: RecordedExercise) =>
    definition.variants?.find((each) => each.code === code)?.label ?? code
  // For an exercise that was swapped for another, the names are told and the variants are not,
  // since a variant belongs to its own exercise's definition.
  return [
    ...(before.exerciseCode === after.exerciseCode
      ? nameChange('variant', variant(before), variant(after))
      : nameChange('exercise', name(before.exerciseCode), name(after.exerciseCode))),
    ...valueChanges(before.values, after.values),
    ...changeOf('location', before.location, after.location),
    ...changeOf('notes', before.description, after.description),
    ...numbers.flatMap((index) =>
      entryChanges(
        index < was.length - last ? was[index] : undefined,
        index < is.length - last ? is[index] : undefined,
      ).map((change) => ({ ...change, entry: { kind: definition.entryKind, number: index + 1 } })),
    ),
  ]
}

/** What a correction has changed in a session's exercises, in the words of their own forms. */
function exerciseChanges(workspace: Workspace, before: Details, after: Details): Change[] {
  const { locale } = workspace.person()
  const exercises = personExercises(workspace)
  // Numbers of both versions are taken, so that removed exercises are found as well as added ones.
  const numbers = new Set([...before.exercises, ...after.exercises].map(({ number }) => number))
  const changes = [...numbers].flatMap((number) => {
    const [was, is] = [before, after].map((details) => details.exercises.find((each) => each.number === number))
    // The later version's exercise decides the definition, so after a swap the old values are also
    // worded by the new one.
    const definition = exercises.get((is ?? was)?.exerciseCode ?? '')
    if (!definition) return []
    const whole: What[] = [{ change: was ? 'removed' : 'added' }]
    const { code: exerciseCode, schema, label } = definition
    return (was && is ? changesIn(definition, [was, is], { locale, exercises }) : whole).map((change) => ({
      exerciseCode,
      ...(schema && { schemaCode: schema.code }),
      label,
      ...change,
    }))
  })
  // The limit holds for all exercises together, so the changes of the last ones drop out first.
  return changes.slice(0, mostChanges)
}

/** The entry of a correction, with what it has changed beyond the data that every entry tells. */
export function withCorrectedDetails(
  workspace: Workspace,
  { entityType, beforeData, afterData, movedFrom, movedTo }: StoredChange,
  entry: TimelineEntry,
): TimelineEntry {
  // A period's days are among its data.
  const isMoved = movedTo !== undefined && entityType !== RecordType.MenstrualPeriod
  // Read from the stored change, because the entry's own data have been stripped of their details.
  const [was, is] = [beforeData, afterData].map((data) => data?.['details'] as Details | undefined)
  // Both versions must be there to compare, so a change with only one of them gets no session
  // facts.
  const isSession = entityType === RecordType.Training && was && is
  return {
    ...entry,
    beforeData: {
      ...entry.beforeData,
      ...(isMoved && { happenedAt: movedFrom }),
      ...(isSession && { averageHeartRate: was.heartRate?.averageBpm }),
    },
    afterData: {
      ...entry.afterData,
      ...(isMoved && { happenedAt: movedTo }),
      ...(isSession && {
        averageHeartRate: is.heartRate?.averageBpm,
        [exerciseChangesField]: exerciseChanges(workspace, was, is),
      }),
    },
  }
}
