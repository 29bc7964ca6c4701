/*
 * Applies an edit to a recorded exercise and checks the outcome. editedExercise lays the changed
 * values over the old ones, rebuilds the list of entries and hands the new and the required values
 * to checkExerciseRecord. It returns a new exercise and leaves the recorded one as it was.
 * Positions that do not fit the recorded entries are refused as a session that changed elsewhere.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { EntryChange, ExerciseEdit, RecordedEntry } from '@/contract/exercises/exerciseRecords'
import { isSetFilled } from '@/contract/workouts/setEntry'
import { Refusal } from '../http/refusal'
import type { RecordedExercise } from '../movement/trainings'
import { isAlternative } from './editDrafts'
import type { Workspace } from '../storage/workspace'
import { refusalFor } from '../wording/refusalFor'
import { checkExerciseRecord } from './exerciseRecording'
import { requireDefinition, storedFieldValue } from './recordSession'

export const sessionChanged = (workspace: Workspace): Refusal =>
  refusalFor(workspace, 409, {
    en: 'This session was changed elsewhere. Open it again.',
    de: 'Diese Einheit wurde an anderer Stelle geändert. Öffne sie erneut.',
  })

/** A member that the change leaves out stays, and one that it sets to null goes. */
function patched<Thing extends object>(thing: Thing, change: { [Key in keyof Thing]?: Thing[Key] | null }): Thing {
  // In the map a later pair replaces an earlier one, so the change wins, and what it leaves
  // undefined is dropped beforehand. A thing with notes and a label, changed by notes set to null,
  // keeps only its label.
  const members = [...Object.entries(thing), ...Object.entries(change).filter(([, value]) => value !== undefined)]
  return Object.fromEntries([...new Map(members)].filter(([, value]) => value !== null && value !== '')) as Thing
}

/** The exercise with an edit applied. Entries are named by the positions that they had before it. */
export function editedExercise(
  workspace: Workspace,
  catalogue: ReadonlyMap<string, ExerciseDefinition>,
  exercise: RecordedExercise,
  edit: ExerciseEdit,
): RecordedExercise {
  const { exerciseCode = exercise.exerciseCode, changes, location, activeEnergy, description } = edit
  const recorded = requireDefinition(catalogue, exercise.exerciseCode)
  const definition = requireDefinition(catalogue, exerciseCode)
  if (!isAlternative(recorded, definition))
    throw new Refusal(422, `${recorded.label} can’t be changed to ${definition.label}.`)
  // Positions count from 0: with three entries, 2 is the last that fits and 3 is refused.
  if (changes.some(({ entry }) => entry !== null && entry >= exercise.entries.length)) throw sessionChanged(workspace)

  function valuesOf(entry: number | null, before: readonly FieldValue[]): FieldValue[] {
    // Values that are not changed stay the very same objects. The check further down tells old
    // values from new ones by identity, so copying them here would have them judged again.
    const byCode = new Map(before.map((value) => [value.fieldCode, value]))
    for (const { fieldCode, value } of changes.filter((change) => change.entry === entry)) {
      if (value === null || value === '') byCode.delete(fieldCode)
      else byCode.set(fieldCode, storedFieldValue(definition, { fieldCode, value }))
    }
    return [...byCode.values()]
  }

  // Without a list every entry stays where it is. With one, its order is the new order, an entry
  // that it does not name is gone, and a null position adds a new entry.
  const listed: readonly EntryChange[] = edit.entries ?? exercise.entries.map((_, entry) => ({ entry }))
  const entries = listed.map(({ entry, values = [], ...texts }): RecordedEntry => {
    if (entry === null)
      return patched<RecordedEntry>({ values: values.map((value) => storedFieldValue(definition, value)) }, texts)
    const before = exercise.entries[entry]
    if (!before) throw sessionChanged(workspace)
    // Values given along with an existing entry are not used; its values change only through the
    // list of changes.
    return patched(before, { ...texts, values: valuesOf(entry, before.values) })
  })
  // If the exercise becomes another one and no variant is named, null takes the old variant away,
  // as it belonged to the former exercise. Entries left without a filled set are dropped.
  const edited = patched(exercise, {
    exerciseCode,
    location,
    activeEnergy,
    description,
    variant: definition === recorded ? edit.variant : (edit.variant ?? null),
    values: valuesOf(null, exercise.values),
    entries: entries.filter(isSetFilled),
  })

  // What was recorded before is not judged again: an odd old value must not stand in the way of mending another.
  const untouched = new Set([exercise, ...exercise.entries].flatMap(({ values }) => values))
  // Required values are passed on even if untouched, or the check would see them as missing. The
  // prefix lets a code such as duration_left count for a field named duration.
  const isRequired = (code: string) =>
    definition.schema?.fields.some((field) => field.required && code.startsWith(field.code))
  const judged = (values: readonly FieldValue[]) =>
    values.filter((value) => !untouched.has(value) || isRequired(value.fieldCode))
  // Only a variant or energy that the edit itself names is checked. The reduced values serve this
  // check alone; what is returned is the full exercise.
  checkExerciseRecord(workspace, definition, {
    exerciseCode,
    variant: edit.variant ?? undefined,
    activeEnergy: activeEnergy ?? undefined,
    values: judged(edited.values),
    entries: edited.entries.map((entry) => ({ ...entry, values: judged(entry.values) })),
  })
  return edited
}
