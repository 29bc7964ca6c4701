/*
 * Works out what the card of one exercise in a workout shows: its fields, guidance, movement,
 * targets, timer label and link. The functions read the exercise, its definition and its planned
 * origin without changing them. The fields found by `cardFields` also decide which values a
 * following set takes over, so what is visible and what is carried on stay in step.
 */
import type { RouteLocationRaw } from 'vue-router'
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import { FieldScope } from '@/contract/exercises/exerciseFields'
import { type ExerciseGuidance, mergeGuidanceVariant } from '@/contract/exercises/guidance'
import type { PrescriptionEntry } from '@/contract/exercises/prescription'
import { exercisePath } from '@/contract/sync/paths'
import { isGuidedExercise } from '@/contract/workouts/guidedExercises'
import type {
  WorkoutBests,
  WorkoutExercise,
  WorkoutExerciseDefinition,
  WorkoutPreviousSets,
  WorkoutSet,
  WorkoutSnapshotEntry,
} from '@/contract/workouts/workoutSession'
import { exerciseVisualization } from '@/features/library/guide/exerciseVisualization'
import { exercisePosePatterns } from '@/features/library/guide/stickFigure'
import { nextEntryValues, prominentSetFields, visibleEntryFields } from '@/features/recording/fields/entryRules'
import { fieldValuesFromForm, formValuesOf, type RecordingField } from '@/features/recording/fields/recordingForm'
import { fieldText, measureOf } from '@/features/recording/fields/typedMeasure'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { formatMinutesSeconds } from '@/foundation/timing/formatMinutesSeconds'
import { countsRepetitions } from '../timers/repPace'
import type { TimedSetSpec } from '../timers/timedSet'
import { newWorkoutSet } from './exerciseList'

/** What the parts of an exercise's card are given. */
export interface ExerciseCardProps {
  exercise: WorkoutExercise
  definition: WorkoutExerciseDefinition
  /**
   * The plan that targets are read from; without it there are none.
   */
  origin?: WorkoutSnapshotEntry
  scales?: readonly ScaleFamily[]
  text: TextFunction
  disabled?: boolean
  /** The set whose timer runs. */
  timerSetKey?: string
  repSeconds?: number
  previousSets?: WorkoutPreviousSets['sets']
  bests?: WorkoutBests
}

export function cardFields(
  { entryKind, fields }: WorkoutExerciseDefinition,
  { values, sets }: WorkoutExercise,
): Record<FieldScope, RecordingField[]> {
  // Visibility depends on the values of the exercise and of all its sets together, so a value in
  // any one set can affect the fields of the whole card.
  const visible = visibleEntryFields(entryKind, fields, [values, ...sets.map((set) => set.values)].map(formValuesOf))
  const ofScope = (wanted: FieldScope) => visible.filter(({ scope }) => scope === wanted)
  return { entry: ofScope(FieldScope.Entry), instance: ofScope(FieldScope.Instance) }
}

export function prominentFieldCodes({ exerciseCode, schemaCode }: WorkoutExerciseDefinition): string[] {
  // Weight leads for both schemas, whatever the exercise adds after it.
  if (schemaCode === 'strength_set' || schemaCode === 'bodyweight_set')
    return ['weight', ...prominentSetFields(exerciseCode)]
  // A wide list for the remaining schemas, which may name fields that an exercise does not have.
  return schemaCode === 'timed_hold' ? ['duration'] : ['weight', 'duration', 'distance', 'intervals', 'floors', 'steps']
}

/**
 * True only for an exercise with a duration on its entries that neither counts repetitions nor is
 * guided; a duration of the whole exercise does not qualify.
 */
export const isDurationActivity = (definition: WorkoutExerciseDefinition): boolean =>
  !countsRepetitions(definition) &&
  !isGuidedExercise(definition.exerciseCode) &&
  definition.fields.some(({ fieldCode, scope }) => fieldCode === 'duration' && scope === FieldScope.Entry)

/**
 * An unknown or absent variant passes undefined to the merge, beside the exercise's general
 * guidance.
 */
export const guidanceOf = (
  definition: WorkoutExerciseDefinition,
  variant: string | undefined,
): ExerciseGuidance | null =>
  mergeGuidanceVariant(definition.guidance, definition.variants?.find(({ code }) => code === variant)?.guidance)

export function hasMovement(
  { exerciseCode }: WorkoutExerciseDefinition,
  guidance: ExerciseGuidance | null,
  locale: string,
): boolean {
  // Guided exercises are ruled out first, even if they have a model or a pose.
  if (isGuidedExercise(exerciseCode)) return false
  const shown = exerciseVisualization.resolve(guidance?.visualization, locale)
  // A model, at least one animation or a known pose pattern is enough.
  return Boolean(shown?.model3d || shown?.animations.length || exercisePosePatterns[exerciseCode])
}

/** A new set starts like the last one. */
export function followingSet(definition: WorkoutExerciseDefinition, exercise: WorkoutExercise): WorkoutSet {
  // Only the last set is looked at; with no sets there are no values to start from.
  const carried = nextEntryValues(definition.entryKind, formValuesOf(exercise.sets.at(-1)?.values))
  // The set gets a fresh key and is not completed; only its values come from before, limited to
  // the entry fields on the card.
  return { ...newWorkoutSet(), values: fieldValuesFromForm(cardFields(definition, exercise).entry, carried) }
}

/** A range that all sets share is said once, above its column; any other one under its set. */
export function setTargets({
  definition,
  exercise,
  origin,
  text,
}: Pick<ExerciseCardProps, 'definition' | 'exercise' | 'origin' | 'text'>): {
  headingNotes: Record<string, string>
  hints: string[][]
} {
  // Planned entries beyond the present sets are cut off, so a set that was removed cannot make the
  // others' ranges seem to differ.
  const planned = origin?.prescription.entries?.slice(0, exercise.sets.length) ?? []
  const shown = (code: string) => {
    const field = definition.fields.find(({ fieldCode }) => fieldCode === code)
    const measure = field && measureOf(field, definition.entryKind, definition.exerciseCode)
    // The unit falls back from the measure to the field's symbol and lastly to the code itself.
    return {
      unit: measure?.unit ?? field?.unitSymbol ?? code,
      number: (value: number) => fieldText(value, measure),
    }
  }
  const rangeText = ({ ranges }: PrescriptionEntry, code: string) => {
    const range = ranges?.find(({ fieldCode }) => fieldCode === code)
    const { number } = shown(code)
    // The empty text matters in the comparison below: a set without the range counts as differing
    // from one that has it.
    return range ? `${number(range.lower)}–${number(range.upper)}` : ''
  }
  const headingNotes: Record<string, string> = {}
  // The first entry's ranges are enough to look through, since a range missing there cannot be
  // shared by all.
  for (const { fieldCode } of planned[0]?.ranges ?? []) {
    // Compares the worded ranges, so two that read alike count as the same. Uppers of 60 and 60
    // leave one text, "50–60", and make a heading; 60 and 70 leave two, so `other` is set and the
    // range goes under the sets.
    const [value, other] = new Set(planned.map((entry) => rangeText(entry, fieldCode)))
    if (other === undefined) headingNotes[fieldCode] = text('workout.targetValue', { value })
  }
  // Runs over the sets, not the plan, so a set added beyond the plan still gets its own list, with
  // at most its label.
  const hints = exercise.sets.map(({ label }, position) => {
    const ranges = (planned[position]?.ranges ?? [])
      .filter(({ fieldCode }) => !(fieldCode in headingNotes))
      .map(({ fieldCode, lower, upper }) => {
        const { number, unit } = shown(fieldCode)
        return `${number(lower)} ${text('common.rangeJoin')} ${number(upper)} ${unit}`
      })
    return [
      ...(label ? [label] : []),
      ...(ranges.length > 0 ? [`${text('workout.target')} ${ranges.join(' · ')}`] : []),
    ]
  })
  return { headingNotes, hints }
}

export function timerStartLabel(spec: TimedSetSpec | null, text: TextFunction): string {
  // A set paced by repetitions has its own wording, ahead of any look at the time.
  if (spec?.reps) return text('workout.paceSet')
  // The length is named only before any time has elapsed; a timer that has already run shows the
  // plain start text.
  return spec && !spec.elapsed
    ? `${text('workout.start')} · ${formatMinutesSeconds(spec.seconds)}`
    : text('workout.start')
}

export const exerciseLink = ({ exerciseCode, variant }: WorkoutExercise): RouteLocationRaw => ({
  path: exercisePath(exerciseCode),
  query: { variant },
})
