/*
 * Sorts an exercise into one progress profile and derives from it how its values are read.
 * exerciseProgressProfile first asks exerciseCohortView for a view, then runs an ordered chain of
 * tests on codes, schema and fields in which the first match wins. exerciseProgressTraits turns
 * the resulting profile into flags. Everything is computed from the ExerciseIdentity passed in,
 * and nothing is kept between calls.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { MovementVisualization } from '@/contract/records/movementVisualization'
import {
  holdExerciseCodes,
  practiceExerciseCodes,
  swimmingExerciseCodes,
  walkingExerciseCodes,
} from '../history/exerciseCodes'

/** As much of an exercise as its progress profile depends on; an exercise history is one as well. */
export interface ExerciseIdentity {
  readonly exerciseCode: string
  readonly schemaCode?: string | null
  readonly fields?: readonly { readonly code: string; readonly scaleFamilyCode?: string | null }[]
  readonly categoryCode?: string | null
}

export const exerciseIdentity = ({
  code,
  schema,
  categoryCode,
}: Pick<ExerciseDefinition, 'code' | 'schema' | 'categoryCode'>): ExerciseIdentity => ({
  exerciseCode: code,
  schemaCode: schema?.code,
  fields: schema?.fields,
  categoryCode,
})

export type ExerciseProgressProfile =
  | 'walking'
  | 'hangboard'
  | 'climbing'
  | 'carry'
  | 'hold'
  | 'intervals'
  | 'strength'
  | 'practice'
  | 'endurance'
  | 'timedActivity'
  | 'general'

export interface ExerciseProgressTraits {
  readonly profile: ExerciseProgressProfile
  /** Each entry is an effort of its own. */
  readonly individualEfforts: boolean
  /** The exercise is a volume that adds up over a day. */
  readonly dailyVolume: boolean
  readonly minuteDurations: boolean
  readonly shortDistances: boolean
}

/** The progress view that compares an exercise. Its fields decide where they are known, else its schema or category. */
export function exerciseCohortView({ schemaCode, fields, categoryCode }: ExerciseIdentity): MovementVisualization {
  // Where fields are given, all three codes must be among them. The schema prefix counts only when
  // fields is null or undefined: an empty list is truthy, so it gives false here without a look at
  // the schema.
  const isHangboard = fields
    ? ['hang_duration', 'edge_depth', 'grip_type'].every((code) => fields.some((field) => field.code === code))
    : schemaCode?.startsWith('hangboard_')
  if (isHangboard) return MovementVisualization.Hangboard
  // Running is settled before grades, so a running exercise with a graded field still gets
  // ExerciseProgress.
  if (categoryCode === 'running') return MovementVisualization.ExerciseProgress
  const isGraded = fields
    ? fields.some(({ scaleFamilyCode }) => scaleFamilyCode === 'boulder_grade' || scaleFamilyCode === 'route_grade')
    : categoryCode === 'climbing'
  if (isGraded) return MovementVisualization.ClimbingGrades
  return categoryCode === 'strength' || categoryCode === 'calisthenics'
    ? MovementVisualization.Strength
    : MovementVisualization.ExerciseProgress
}

export function exerciseProgressProfile(exercise: ExerciseIdentity): ExerciseProgressProfile {
  const { exerciseCode, schemaCode } = exercise
  const view = exerciseCohortView(exercise)
  // Without fields this answers false, and the profile then rests on the codes, the schema and the
  // view.
  const has = (code: string) => exercise.fields?.some((field) => field.code === code) ?? false

  if (walkingExerciseCodes.has(exerciseCode)) return 'walking'
  // The prefix is tested again because exerciseCohortView ignores the schema once fields are
  // known. A hangboard_ schema whose fields lack edge_depth is still a hangboard here.
  if (schemaCode?.startsWith('hangboard_') || view === MovementVisualization.Hangboard) return 'hangboard'
  if (
    view === MovementVisualization.ClimbingGrades ||
    schemaCode === 'route_climbing_session' ||
    schemaCode === 'bouldering_session'
  ) {
    return 'climbing'
  }
  if (schemaCode === 'loaded_distance') return 'carry'
  // Tested before strength, so a listed hold that also records repetitions and weight stays a
  // hold.
  if (schemaCode === 'timed_hold' || holdExerciseCodes.has(exerciseCode)) return 'hold'
  if (schemaCode === 'interval_activity' || has('intervals')) return 'intervals'
  // Under a schema not named here, repetitions with added_load make strength, while repetitions
  // alone fall through to the tests below.
  if (
    schemaCode === 'strength_set' ||
    schemaCode === 'bodyweight_set' ||
    (has('repetitions') && (has('weight') || has('added_load')))
  ) {
    return 'strength'
  }
  if (schemaCode === 'mindfulness_practice' || practiceExerciseCodes.has(exerciseCode)) return 'practice'
  if (schemaCode === 'endurance') return 'endurance'
  return schemaCode === 'timed_activity' ? 'timedActivity' : 'general'
}

const effortProfiles: readonly ExerciseProgressProfile[] = ['intervals', 'hold', 'carry', 'hangboard']
const volumeProfiles: readonly ExerciseProgressProfile[] = ['walking', 'endurance', 'practice']
const timedSchemas = ['endurance', 'timed_activity', 'mindfulness_practice']

export function exerciseProgressTraits(exercise: ExerciseIdentity): ExerciseProgressTraits {
  const profile = exerciseProgressProfile(exercise)
  // An imported_workout_set has individual efforts whatever its profile, so even a 'general'
  // exercise can carry the flag.
  const individualEfforts = exercise.schemaCode === 'imported_workout_set' || effortProfiles.includes(profile)
  // Individual efforts rule out minutes: a listed hold with the timed_activity schema gets the
  // profile 'hold', so minuteDurations is false, while a listed walk with the same schema gets
  // true. Climbing has minutes in either case.
  return {
    profile,
    individualEfforts,
    dailyVolume: volumeProfiles.includes(profile),
    minuteDurations: profile === 'climbing' || (!individualEfforts && timedSchemas.includes(exercise.schemaCode ?? '')),
    shortDistances: individualEfforts || swimmingExerciseCodes.has(exercise.exerciseCode),
  }
}
