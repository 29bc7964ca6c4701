/*
 * Finds the exercise that an imported workout stands for, and fits the source's measures to the
 * fields which that exercise records. `sportOf` comes first, and its definition is what
 * `measuredExercise` needs. A workout type is matched by name, with the broader activity as a
 * fallback. Strength workouts share one custom exercise, created when first needed and remembered
 * in the workspace's settings.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { EntryKind, FieldScope } from '@/contract/exercises/exerciseFields'
import type { ExerciseRecord } from '@/contract/exercises/exerciseRecords'
import { ExerciseActivity, type WorkoutRecord } from '@/contract/sync/workoutRecord'
import { addCustomExercise } from '../catalogue/customExercises'
import { personExercises } from '../catalogue/personExercises'
import { kind, type Workspace } from '../storage/workspace'
import { textOf } from '../wording/texts'

/**
 * The key type includes undefined so that a workout without an activity can be looked up directly,
 * and finds nothing.
 */
const exercisesOfActivities = new Map<ExerciseActivity | undefined, string>([
  [ExerciseActivity.Running, 'running_session'],
  [ExerciseActivity.Walking, 'walking_session'],
  [ExerciseActivity.Cycling, 'cycling_session'],
  [ExerciseActivity.Swimming, 'swimming_session'],
])

/** By Health Connect's names. */
const exercisesOfTypes = new Map([
  ['biking_stationary', 'spinning'],
  ['boxing', 'boxing'],
  ['calisthenics', 'calisthenics_session'],
  ['elliptical', 'elliptical'],
  ['high_intensity_interval_training', 'hiit'],
  ['hiking', 'hiking'],
  ['ice_skating', 'skating'],
  ['pilates', 'pilates_session'],
  ['rock_climbing', 'climbing'],
  ['rowing', 'rowing'],
  ['rowing_machine', 'rowing_erg'],
  ['skating', 'skating'],
  ['skiing', 'skiing'],
  ['snowboarding', 'snowboarding'],
  ['stair_climbing', 'stair_climber'],
  ['stair_climbing_machine', 'stair_climber'],
  ['stretching', 'stretching_session'],
  ['yoga', 'yoga'],
])
const strengthTypes = ['strength_training', 'weightlifting']

const strengthExerciseKind = kind<string>('imported_strength_exercise')

/** The phone doesn't tell which lifts were done, so such workouts get an exercise of their own, recorded by the clock. */
function strengthExercise(workspace: Workspace): string {
  // The exercise is made once. Its name is in the language the person had at that moment, and a
  // later change of language doesn't rename it here.
  const known = workspace.setting(strengthExerciseKind)
  if (known) return known
  const code = addCustomExercise(workspace, {
    name: textOf(workspace.person().locale, 'exercise.categoryNames.strength'),
    description: '',
    categoryCode: 'strength',
    schemaCode: 'timed_activity',
    entryKind: EntryKind.Observation,
  })
  // Without this, each further strength workout would add another exercise.
  workspace.saveSetting(strengthExerciseKind, code)
  return code
}

/** Nothing for a sport that the catalogue doesn't know. */
export function sportOf(workspace: Workspace, record: WorkoutRecord): ExerciseDefinition | undefined {
  // The names in the tables are in lower case, so the source's spelling must be brought to that
  // first.
  const type = record.exerciseType.toLowerCase()
  // The exact type goes before the activity: `hiking` stays hiking even when its activity is
  // walking, while an unlisted type with that activity becomes a walking session.
  const code = strengthTypes.includes(type)
    ? strengthExercise(workspace)
    : (exercisesOfTypes.get(type) ?? exercisesOfActivities.get(record.activity))
  // The exercises are read only now, because `strengthExercise` may just have added the one that
  // is looked up.
  return code === undefined ? undefined : personExercises(workspace).get(code)
}

/** Each measure where the sport records it; one that it doesn't record is left out. */
export function measuredExercise(
  { code, schema }: ExerciseDefinition,
  measures: Readonly<Record<string, number | undefined>>,
): ExerciseRecord {
  // A field must match in code and in scope. A sport without a schema therefore gets no values at
  // all.
  const valuesIn = (scope: FieldScope) =>
    Object.entries(measures).flatMap(([fieldCode, value]) =>
      value !== undefined && schema?.fields.some((field) => field.code === fieldCode && field.scope === scope)
        ? [{ fieldCode, value }]
        : [],
    )
  // Values that belong to an entry make one single entry. Where none fits, the list stays empty
  // instead of holding an empty entry.
  const values = valuesIn(FieldScope.Entry)
  return { exerciseCode: code, values: valuesIn(FieldScope.Instance), entries: values.length > 0 ? [{ values }] : [] }
}
