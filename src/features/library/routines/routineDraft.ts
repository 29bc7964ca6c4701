/*
 * Turns saved routines and recorded workouts into drafts that can be edited, and a draft into the
 * payload that is saved. A draft starts empty, from a saved routine, as a copy of one, or from a
 * workout; exercises are then added and moved in it, and routineSavePayload tidies it last. No
 * state is kept here: moveRoutineExercise alone changes the draft it is given, while the other
 * functions return new objects. The catalogue may be undefined, and look-ups in it then find
 * nothing.
 */
import { FieldScope, type FieldValue } from '@/contract/exercises/exerciseFields'
import { migratePrescription } from '@/contract/exercises/prescription'
import { cutText } from '@/contract/records/cutText'
import { SessionDomain } from '@/contract/records/timelineEntity'
import type { RoutineExercise, RoutineSave, SavedRoutine } from '@/contract/workouts/routine'
import type { RoutineCatalogue } from '@/contract/workouts/routinePage'
import { SetRecordingSchemaCode } from '@/contract/workouts/setEntry'
import { isClimbingKind } from '@/features/recording/fields/entryRules'
import { jsonClone } from '@/foundation/storage/json'

export const mostRoutineExercises = 100

export function catalogueEntry(catalogue: RoutineCatalogue | undefined, code: string) {
  const exercise = catalogue?.exercises.find(({ exerciseCode }) => exerciseCode === code)
  // A missing catalogue, or a schema that it does not list, gives an empty list, so callers can go
  // through the fields without a check.
  const fields = catalogue?.schemas.find(({ schemaCode }) => schemaCode === exercise?.schemaCode)?.fields ?? []
  return { exercise, fields }
}

export const movementExercises = (catalogue: RoutineCatalogue | undefined): RoutineCatalogue['exercises'] =>
  catalogue?.exercises.filter(({ domainCode }) => domainCode === SessionDomain.Movement) ?? []

export const emptyRoutineDraft = (): RoutineSave => ({ title: '', exercises: [] })

/**
 * The version that was read goes back as expectedVersion. Each exercise loses its label and
 * schemaCode but keeps its occurrenceKey.
 */
export function editableRoutineDraft({ routineId, version, title, notes, exercises }: SavedRoutine): RoutineSave {
  return jsonClone({
    routineId,
    expectedVersion: version,
    title,
    notes,
    exercises: exercises.map(({ label: _label, schemaCode: _schema, ...exercise }) => exercise),
  })
}

/**
 * Leaves out routineId, expectedVersion and each occurrenceKey, so that saving the copy does not
 * touch the routine it came from.
 */
export function duplicateRoutineDraft(routine: SavedRoutine, title: string): RoutineSave {
  const { notes, exercises } = editableRoutineDraft(routine)
  return {
    title: cutText(title, 160),
    notes,
    exercises: exercises.map(({ occurrenceKey: _key, ...exercise }) => exercise),
  }
}

/** What is done in sets or climbs starts with one, so that there is a row to fill in. */
export function newRoutineExercise(catalogue: RoutineCatalogue | undefined, exerciseCode: string): RoutineExercise {
  const { exercise, fields } = catalogueEntry(catalogue, exerciseCode)
  const hasEntries =
    isClimbingKind(exercise?.entryKind) || fields.some(({ required, scope }) => required && scope === FieldScope.Entry)
  return { exerciseCode, prescription: hasEntries ? { entries: [{ values: [] }] } : {} }
}

export function moveRoutineExercise({ exercises }: RoutineSave, position: number, step: -1 | 1): void {
  // The inner splice runs first and takes the exercise out, then the outer one puts it in at the
  // target. With [a, b, c], position 0 and step 1, [b, c] is left and a goes in at index 1: [b, a,
  // c]. A step past either end finds no exercise there and does nothing.
  if (exercises[position + step]) exercises.splice(position + step, 0, ...exercises.splice(position, 1))
}

/** The draft as it is sent, and as it is compared to tell whether anything has changed. */
export function routineSavePayload(draft: RoutineSave): RoutineSave {
  // Blank texts become undefined and the clone drops such keys, so notes of '' compare equal to no
  // notes at all. A superset group that is not blank keeps its spaces.
  return jsonClone({
    ...draft,
    title: draft.title.trim(),
    notes: draft.notes?.trim() || undefined,
    exercises: draft.exercises.map(({ notes, prescription, ...exercise }) => ({
      ...exercise,
      notes: notes?.trim() || undefined,
      prescription: {
        ...prescription,
        supersetGroup: prescription.supersetGroup?.trim() ? prescription.supersetGroup : undefined,
      },
    })),
  })
}

interface RecordedWorkout {
  readonly title: string
  readonly exercises: readonly {
    readonly exerciseCode: string
    readonly variant?: string | null
    readonly schemaCode?: string | null
    readonly values: readonly FieldValue[]
    readonly entries: readonly { readonly values: readonly FieldValue[] }[]
  }[]
}

/**
 * Typed as unknown so that includes() also accepts the null or undefined schemaCode of a recorded
 * exercise.
 */
const repeatableSchemas: readonly unknown[] = [SetRecordingSchemaCode.StrengthSet, SetRecordingSchemaCode.BodyweightSet]

/** Null unless the whole workout was done in sets of repetitions. */
export function routineDraftFromWorkout({ title, exercises }: RecordedWorkout): RoutineSave | null {
  // every() is true of an empty list, so a workout without exercises has to be refused separately.
  if (exercises.length === 0 || !exercises.every(({ schemaCode }) => repeatableSchemas.includes(schemaCode)))
    return null
  return {
    title: cutText(title, 160),
    exercises: exercises.map(({ exerciseCode, variant, values, entries }) => {
      // A set in which nothing was recorded leaves no row. The arrays of values are copied, so the
      // draft does not share them with the workout.
      const sets = entries.flatMap((entry) => (entry.values.length > 0 ? { values: [...entry.values] } : []))
      const prescription = {
        ...(values.length > 0 && { values: [...values] }),
        ...(sets.length > 0 && { entries: sets }),
      }
      return { exerciseCode, ...(variant && { variant }), prescription: migratePrescription(prescription) }
    }),
  }
}
