/*
 * Builds the message keys for the names and descriptions of exercises, variants and categories,
 * and for the names of fields and schemas. Exercise and variant codes come from the keys of the
 * search terms; the other codes are listed here by hand. The catalogue test compares these tables
 * with the texts in both directions, so a code and its texts must be added or removed together.
 */
import { exerciseSearchTerms } from '@/contract/exercises/searchTerms'
import { codeKeys } from './codeKeys'

/**
 * An exercise that has no entry in the search terms gets no name key either.
 */
const searchable = Object.keys(exerciseSearchTerms)
const exerciseCodes = searchable.filter((code) => !code.includes('.'))
/** Exercise and variant, joined by a dot: `front_lever.tuck`. */
const variantPairs = searchable.filter((code) => code.includes('.'))

const categoryCodes = [
  'alpine',
  'breathwork',
  'calisthenics',
  'canoeing',
  'climbing',
  'conditioning',
  'cycling',
  'hiking',
  'kayaking',
  'meditation',
  'mind_body',
  'mobility',
  'open_water_swimming',
  'rowing',
  'running',
  'skating',
  'snowshoeing',
  'stand_up_paddleboarding',
  'strength',
  'swimming',
  'walking',
]

/**
 * A field that is not listed has no message key, so a look-up gives undefined.
 */
const fieldCodes = [
  'added_load',
  'arm_configuration',
  'ascent_outcome',
  'assistance_load',
  'attempts',
  'average_heart_rate',
  'average_power',
  'average_speed',
  'board_angle',
  'board_type',
  'boulder_grade',
  'climbing_focus',
  'climbing_setting',
  'climbing_type',
  'distance',
  'duration',
  'duration_left',
  'duration_right',
  'edge_depth',
  'edge_depth_left',
  'edge_depth_right',
  'elevation_gain',
  'elevation_loss',
  'finger_count_left',
  'finger_count_right',
  'floors',
  'grip_type',
  'hang_duration',
  'hangboard_hold_left',
  'hangboard_hold_right',
  'hangboard_model',
  'intervals',
  'lap_count',
  'maximum_heart_rate',
  'maximum_power',
  'maximum_speed',
  'moving_duration',
  'perceived_exertion',
  'practice_duration',
  'repetitions',
  'repetitions_in_reserve',
  'repetitions_left',
  'repetitions_right',
  'resistance_mode',
  'rest_duration',
  'route_grade',
  'running_cadence',
  'segment_role',
  'set_role',
  'sets',
  'steps',
  'swimming_stroke',
  'total_energy',
  'weight',
  'workout_type',
]

const schemaCodes = [
  'bodyweight_set',
  'bouldering_session',
  'endurance',
  'hangboard_maximum',
  'hangboard_repeater_set',
  'imported_workout_set',
  'interval_activity',
  'loaded_distance',
  'mindfulness_practice',
  'route_climbing_session',
  'stair_climbing',
  'strength_set',
  'timed_activity',
  'timed_hold',
]

/**
 * Each table joins its prefix and the code: running becomes `exercise.names.running`.
 */
export const exerciseNameKeys = codeKeys('exercise.names', exerciseCodes)
export const exerciseDescriptionKeys = codeKeys('exercise.descriptions', exerciseCodes)
export const exerciseCategoryNameKeys = codeKeys('exercise.categoryNames', categoryCodes)
export const exerciseCategoryDescriptionKeys = codeKeys('exercise.categoryDescriptions', categoryCodes)
export const exerciseFieldNameKeys = codeKeys('exercise.fieldNames', fieldCodes)
export const exerciseSchemaNameKeys = codeKeys('exercise.schemaNames', schemaCodes)
/**
 * The dot within the pair adds a level to the key: `exercise.variantNames.front_lever.tuck` is
 * read from the texts under front_lever.
 */
export const exerciseVariantNameKeys = codeKeys('exercise.variantNames', variantPairs)
export const exerciseVariantDescriptionKeys = codeKeys('exercise.variantDescriptions', variantPairs)
