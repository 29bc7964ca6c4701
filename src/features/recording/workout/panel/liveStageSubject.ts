/*
 * Presents the live workout to the question stages, with one target for each exercise that has a
 * definition and is not skipped. A target keeps the exercise's key, reads through the session
 * getter on each access and writes through the edit callback, so it keeps working when the session
 * object is replaced. The list of exercises and the scales are fixed when the subject is built.
 */
import { FieldScope, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { completedSets, definitionOf } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise, WorkoutExerciseDefinition, WorkoutSession } from '@/contract/workouts/workoutSession'
import {
  SessionFlow,
  type SessionStageSubject,
  type SessionStageTarget,
} from '@/features/recording/stages/sessionStage'

type Edit = (change: (session: WorkoutSession) => void) => void

function stageTarget(
  { key, exerciseCode }: WorkoutExercise,
  { label, fields }: WorkoutExerciseDefinition,
  session: () => WorkoutSession | null,
  edit: Edit,
): SessionStageTarget {
  // An answer of the server may replace the working copy while a question is open.
  const within = (copy: WorkoutSession | null) => copy?.exercises.find((exercise) => exercise.key === key)
  // Does nothing when the exercise is no longer in the workout.
  const change = (apply: (exercise: WorkoutExercise) => unknown) =>
    edit((copy) => {
      const exercise = within(copy)
      if (exercise) apply(exercise)
    })
  const entries = () => completedSets(within(session()) ?? { sets: [] })
  const ownValues = () => within(session())?.values ?? []

  return {
    key,
    exerciseCode,
    label,
    fields,
    get location() {
      return within(session())?.location
    },
    locate: (place) => change((exercise) => (exercise.location = place)),
    get entries() {
      return entries()
    },
    get description() {
      return within(session())?.description
    },
    // Text that is blank after trimming clears the description, so no empty string is stored.
    describe: (text) => change((exercise) => (exercise.description = text.trim() || undefined)),
    value: (code) =>
      ownValues()
        .find(({ fieldCode }) => fieldCode === code)
        ?.value.toString(),
    holds: (code) =>
      [...ownValues(), ...entries().flatMap(({ values }) => values)].some(({ fieldCode }) => fieldCode === code),
    write(fieldCode, text) {
      const field = fields.find((candidate) => candidate.fieldCode === fieldCode)
      if (!field) return
      const isText = field.valueKind === FieldValueKind.Categorical || field.scaleFamilyCode
      // Blank text gives an empty list, which deletes the value. Text and scale fields keep what
      // was typed, while others become numbers, so "12" is stored as 12.
      const written = text.trim() ? [{ fieldCode, value: isText ? text : Number(text) }] : []
      change((exercise) => {
        const sets = field.scope === FieldScope.Entry ? completedSets(exercise) : []
        // An exercise that one clock has timed has no set yet: its record gets one, with these values.
        const isOwn = field.scope === FieldScope.Instance || (sets.length === 0 && exercise.activity)
        // A value of entry scope goes to all completed sets alike; with no completed set and no
        // activity there is no holder, and nothing is stored.
        for (const holder of isOwn ? [exercise] : sets) {
          // The old value is dropped before the new one is added, so a holder has at most one per
          // field.
          holder.values = [...holder.values.filter((value) => value.fieldCode !== fieldCode), ...written]
        }
      })
    },
  }
}

/** The live workout as the questions before its start and its end see it. */
export function liveStageSubject(session: () => WorkoutSession | null, edit: Edit): SessionStageSubject {
  const current = session()
  const exercises = (current?.exercises ?? []).flatMap((exercise) => {
    const definition = current && definitionOf(current, exercise)
    return definition && !exercise.skipped ? [stageTarget(exercise, definition, session, edit)] : []
  })
  return { flow: SessionFlow.Live, domain: SessionDomain.Movement, scales: current?.scales, exercises }
}
