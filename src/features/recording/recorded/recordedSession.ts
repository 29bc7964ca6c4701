/*
 * Derives what is shown of a recorded movement session, and what a routine can take from it. The
 * summary and the exercise rows both look up the definition through the `definitionOf` they are
 * given and combine it with the recorded exercise into an identity, so the two agree on what an
 * exercise is. The functions keep no state and build new objects instead of changing the session.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { MovementSession, RecordedValue } from '@/contract/reads/movement'
import { climbingValuesFromMeasurements } from '@/features/climbing/sessions/climbingMeasurements'
import { recordedExerciseIdentity } from '@/features/connections/sources/recordedExerciseIdentity'
import { MovementSessionSummary, type SessionSummary } from '@/features/insights/movement/movementSessionSummary'
import { recordedExerciseLocation } from '@/features/insights/routes'
import { ExerciseLabels } from '@/features/library/exercises/exerciseLabels'
import { recordedValueText } from '@/features/library/exercises/exerciseOccurrences'
import { exerciseLocation } from '@/features/library/routes'
import type { Formatter } from '@/foundation/formatting/formatter'
import { ExplanationTopic } from '@/foundation/kit/explanations/explanationTopics'
import type { ShownMeasurement } from './measurements/displayFieldValues'

type RecordedExercise = MovementSession['exercises'][number]
type DefinitionOf = (exerciseCode: string) => ExerciseDefinition | null | undefined

/** Null while a session exists on this device alone. */
export function serverRecordId({ id }: Pick<MovementSession, 'id'>): number | null {
  // '42' gives 42. Text that isn't a number gives NaN and an empty id gives 0, and both end as
  // null, as do fractions, negative numbers and integers too large to be held exactly.
  const recordId = Number(id)
  return Number.isSafeInteger(recordId) && recordId > 0 ? recordId : null
}

export function recordedSessionSummary(
  session: MovementSession,
  definitionOf: DefinitionOf,
  formatting: Formatter,
): SessionSummary {
  const { elapsedMinutes, metrics, activeEnergy, activeEnergyEstimated: estimated } = session
  const explanations = session.activeEnergyExplanation ? [ExplanationTopic.ActiveCalories] : []
  // The identity is spread last, so its fields win over recorded ones of the same name.
  const exercises = session.exercises.map((exercise) => ({
    ...exercise,
    ...recordedExerciseIdentity(exercise, definitionOf(exercise.exerciseCode)),
  }))
  // A session without active energy passes its empty value on, so no object with only `estimated`
  // and `explanations` arises.
  const energy = activeEnergy && { ...activeEnergy, estimated, explanations }
  // The explanation goes to the energy figure when there is one and otherwise to the summary as a
  // whole, so it is handed over once and isn't lost when the figure is missing.
  const input = { elapsedMinutes, metrics, exercises, energy, explanations: energy ? [] : explanations }
  return new MovementSessionSummary(input, formatting).summary
}

/**
 * Taken from the function's result, so a field added or removed there changes this type too.
 */
export type RecordedExerciseRow = ReturnType<typeof recordedExerciseRow>

/** A recorded exercise in the person's language and units. */
export function recordedExerciseRow(exercise: RecordedExercise, definitionOf: DefinitionOf, formatting: Formatter) {
  const { id, exerciseCode, domain, variantCode, variantLabel } = exercise
  const labels = new ExerciseLabels(formatting.text)
  const identity = recordedExerciseIdentity(exercise, definitionOf(exerciseCode))
  // Drops values with neither a value, an option nor a display text. A value of 0 is kept, because
  // the test is against null. The text is formed with the schema code of the identity, not the one
  // on the record, so `identity` has to be resolved first.
  const measured = (values: readonly RecordedValue[]): ShownMeasurement[] =>
    values
      .filter(({ value, option, display }) => value !== null || option !== null || display)
      .map((value) => ({
        ...value,
        label: labels.field(value.code, value.label),
        text: recordedValueText(value, formatting.locale(), {
          code: exerciseCode,
          schema: { code: identity.schemaCode },
        }),
      }))
  // The recorded exercise is spread first so that the translated labels and measured values
  // replace its own. An entry whose values were all dropped stays, with an empty list, so entries
  // keep their number and order.
  return {
    ...exercise,
    identity,
    label: labels.name(exerciseCode, exercise.label),
    variantLabel:
      variantCode &&
      variantLabel &&
      labels.variantName(exerciseCode, { code: variantCode, label: variantLabel, custom: false }),
    detailLocation: recordedExerciseLocation(exerciseLocation(exerciseCode, null, domain), id),
    values: measured(exercise.values),
    entries: exercise.entries.map((entry) => ({ ...entry, values: measured(entry.values) })),
  }
}

/** A session as a routine can be made of it. */
export const routineSource = ({ title, exercises }: MovementSession) => ({
  title,
  exercises: exercises.map((exercise) => ({
    exerciseCode: exercise.exerciseCode,
    schemaCode: exercise.schemaCode,
    variant: exercise.variantCode ?? undefined,
    ...climbingValuesFromMeasurements(exercise),
    entries: exercise.entries.map(climbingValuesFromMeasurements),
  })),
})
