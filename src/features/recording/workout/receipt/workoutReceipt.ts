/*
 * Turns a workout into the rows of its receipt: labelled figures for sets, exercises, time and
 * volume, and the records it reached. Both exported builders start from the same facts and put
 * stored amounts into the person's units only when a row is formatted, so that sums and
 * comparisons stay in the stored unit. Rows with nothing to tell are left out instead of showing a
 * zero volume or an empty record.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { isRepetitionEntryKind } from '@/contract/exercises/exerciseFields'
import { SetRole } from '@/contract/workouts/setEntry'
import { activityElapsedSeconds, workoutElapsedSeconds } from '@/contract/workouts/workoutClocks'
import { completedSets, definitionOf } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise, WorkoutSession, WorkoutSet } from '@/contract/workouts/workoutSession'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { sum } from '@/foundation/numbers/statistics'
import { formatClock } from '@/foundation/timing/formatClock'
import { setRecordCodes } from '@/foundation/training/setRecordValues'
import { formatNumber } from '@/foundation/units/formatNumber'
import { measurementDisplayFor } from '@/foundation/units/measurementDisplay'
import { setRoleField } from '@/features/recording/fields/setRole'
import { exerciseBests, recordLabelKeys, recordsReachedPerSet } from '../exercises/recordsReached'

export interface ReceiptFacts {
  session: WorkoutSession
  text: TextFunction
  locale: ContentLanguage
  completedExercises: number
  /** The only exercise, when it is a guided run. */
  runningExercise?: WorkoutExercise
  /** The only exercise, when one clock timed it. */
  singleActivity?: WorkoutExercise
}

export interface ReceiptFigure {
  label: string
  value: string
  unit?: string
}

const performed = ({ exercises }: WorkoutSession) => exercises.filter(({ skipped }) => !skipped)

const fieldOf = (session: WorkoutSession, exercise: WorkoutExercise, code: string) =>
  definitionOf(session, exercise)?.fields.find(({ fieldCode }) => fieldCode === code)

/** Weight times repetitions of all completed sets, for each unit of weight. */
export function liftedVolume(session: WorkoutSession): { value: number; unit: string }[] {
  // A missing field gives NaN, which the check on the product below filters out.
  const amount = ({ values }: WorkoutSet, code: string) =>
    Number(values.find(({ fieldCode }) => fieldCode === code)?.value)
  // Keyed by the stored unit, because weights in different units can't be added up; each unit gets
  // its own row.
  const totals = new Map<string, number>()
  for (const exercise of performed(session)) {
    const weight = fieldOf(session, exercise, 'weight')
    const unit = weight?.unitSymbol ?? ''
    for (const set of weight ? completedSets(exercise) : []) {
      const lifted = amount(set, 'weight') * amount(set, 'repetitions')
      // Sets without weight or repetitions add no entry, so a workout without any lifted weight
      // yields an empty list and no volume row.
      if (Number.isFinite(lifted) && lifted > 0) totals.set(unit, (totals.get(unit) ?? 0) + lifted)
    }
  }
  return [...totals].map(([unit, value]) => ({ value, unit }))
}

const isWarmUp = ({ values }: WorkoutSet) =>
  values.some(({ fieldCode, value }) => fieldCode === setRoleField && value === SetRole.Warmup)

/**
 * Works out the volume again from the warm-up sets alone. Only completed ones with weight and
 * repetitions count, so a warm-up that was left open does not change the label.
 */
function countsWarmUps(session: WorkoutSession): boolean {
  const exercises = session.exercises.map((exercise) => ({ ...exercise, sets: exercise.sets.filter(isWarmUp) }))
  return liftedVolume({ ...session, exercises }).length > 0
}

function trainedSeconds({ session, runningExercise, singleActivity }: ReceiptFacts, finishedAt: number): number {
  // A guided run counts the seconds of its completed and partial steps, not the time on the clock.
  // If no step got that far, the list is empty but still truthy, and the time is 0. Without a
  // guide it is undefined, and a clock decides.
  const steps = runningExercise?.guide?.steps.filter(({ outcome }) => outcome === 'completed' || outcome === 'partial')
  if (steps) return sum(steps.map(({ durationSeconds }) => durationSeconds ?? 0))
  return singleActivity
    ? activityElapsedSeconds(singleActivity, finishedAt)
    : workoutElapsedSeconds(session, finishedAt)
}

export function receiptFigures(facts: ReceiptFacts): ReceiptFigure[] {
  const { session, text, locale, completedExercises } = facts
  // The translated text holds the number and its noun in the right plural form. Taking the number
  // out leaves the label: "3 completed sets" becomes the value "3" and the label "Completed sets".
  const counted = (key: 'workout.completedSets' | 'workout.completedExercises', count: number) => ({
    value: String(count),
    label: text(key, { count })
      .replace(String(count), '')
      .trim()
      .replace(/^./, (first) => first.toLocaleUpperCase(locale)),
  })
  // Only exercises that are entered by repetitions count towards the sets; one whose definition is
  // not found adds none.
  const sets = session.exercises.flatMap((exercise) => {
    const entryKind = definitionOf(session, exercise)?.entryKind
    return entryKind && isRepetitionEntryKind(entryKind) ? completedSets(exercise) : []
  }).length
  // The number of exercises stands in when there are no sets to count, and joins them when an
  // exercise with a clock was performed.
  const countsExercises = sets === 0 || performed(session).some(({ activity }) => activity)
  // A list of one or none, so that a workout that is not finished gets no row for the time.
  const seconds = session.finishedAt ? [trainedSeconds(facts, Date.parse(session.finishedAt))] : []
  return [
    ...(sets > 0 ? [counted('workout.completedSets', sets)] : []),
    ...(countsExercises ? [counted('workout.completedExercises', completedExercises)] : []),
    ...seconds.map((elapsed) => ({ value: formatClock(elapsed), label: text('workout.elapsedTime') })),
    ...liftedVolume(session).map(({ value, unit }) => {
      const load = measurementDisplayFor(unit, currentMeasurementPreferences())
      // Records and the exercise's own statistics leave warm-ups out.
      const label = text(countsWarmUps(session) ? 'workout.volumeWithWarmUps' : 'workout.volume')
      return { value: formatNumber(locale, load.number(value)), unit: load.unit, label }
    }),
  ]
}

export function receiptRecords({ session, text, locale }: ReceiptFacts): (ReceiptFigure & { exercise: string })[] {
  return performed(session).flatMap((exercise) => {
    const { reached } = recordsReachedPerSet(exercise, exerciseBests(session.bests, exercise))
    // An exercise without a weight field may have one for added load, whose unit then applies to
    // its records.
    const field = fieldOf(session, exercise, 'weight') ?? fieldOf(session, exercise, 'added_load')
    const load = measurementDisplayFor(field?.unitSymbol, currentMeasurementPreferences())
    // Rows follow the order of the record codes, not the order in which the sets reached them.
    return setRecordCodes.flatMap((code) => {
      const value = reached[code]
      // Compared with undefined, so that a value of 0 would still get its row.
      if (value === undefined) return []
      return {
        exercise: definitionOf(session, exercise)?.label ?? exercise.exerciseCode,
        label: text(recordLabelKeys[code]),
        value: formatNumber(locale, code === 'mostReps' ? value : load.number(value), {
          maximumFractionDigits: code === 'estimatedMax' || code === 'mostReps' ? 0 : 1,
        }),
        unit: code === 'mostReps' ? undefined : load.unit || undefined,
      }
    })
  })
}
