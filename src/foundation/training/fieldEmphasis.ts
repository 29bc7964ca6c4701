/*
 * Decides which fields of an exercise to stress. The profile from exerciseProgressProfile selects
 * a list from a fixed table, and the exercise's own primary field, if it names one, is put in
 * front.
 */
import { swimmingExerciseCodes } from '../history/exerciseCodes'
import { type ExerciseIdentity, exerciseProgressProfile, type ExerciseProgressProfile } from './exerciseProgressProfile'

export interface FieldEmphasis {
  readonly compactHistory: boolean
  /** Null where all fields matter alike. */
  readonly primary: readonly string[] | null
  readonly supporting: readonly string[]
}

/**
 * The order within a list carries over to the result. The Record type demands an entry for each
 * profile, so adding a profile without one fails to compile.
 */
const primaryFields: Record<ExerciseProgressProfile, readonly string[] | null> = {
  walking: ['duration', 'distance'],
  endurance: ['duration', 'distance'],
  strength: [
    'weight',
    'added_load',
    'assistance_load',
    'repetitions',
    'repetitions_right',
    'repetitions_left',
    'duration_right',
    'duration_left',
  ],
  hangboard: ['hang_duration', 'added_load', 'assistance_load'],
  climbing: ['route_grade', 'boulder_grade', 'attempts'],
  carry: ['distance', 'weight'],
  hold: ['duration', 'duration_right', 'duration_left', 'weight', 'added_load', 'repetitions'],
  intervals: ['duration', 'distance', 'intervals', 'repetitions'],
  practice: ['duration', 'practice_duration'],
  timedActivity: ['duration', 'distance', 'repetitions'],
  general: null,
}

/** Which fields an exercise is mainly about. */
export function fieldEmphasis(
  exercise: ExerciseIdentity & { readonly primaryFieldCode?: string | null },
): FieldEmphasis {
  const profile = exerciseProgressProfile(exercise)
  const listed = primaryFields[profile]
  const { primaryFieldCode, exerciseCode } = exercise
  const effort =
    profile === 'walking' ? ['average_heart_rate', 'average_speed'] : ['average_speed', 'average_heart_rate']
  // A Set keeps the order of first insertion, so the exercise's own field leads without appearing
  // twice: for a carry with primaryFieldCode 'weight', distance and weight become weight and
  // distance. A null list stays null even if primaryFieldCode is set.
  return {
    compactHistory: profile === 'walking' || profile === 'endurance',
    primary: listed && primaryFieldCode ? [...new Set([primaryFieldCode, ...listed])] : listed,
    supporting: swimmingExerciseCodes.has(exerciseCode) ? ['swimming_stroke', 'lap_count'] : effort,
  }
}
