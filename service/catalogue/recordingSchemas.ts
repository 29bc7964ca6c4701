/*
 * Builds the description of what can be recorded for an exercise, in one language, from a static
 * table. The table names fields only by code and splits them into those recorded once and those
 * recorded per entry. recordingSchema looks up a table entry, drops the fields that a given
 * category can't have, and joins the remaining codes with the facts from fieldFacts and the texts
 * of the locale. Nothing here is changed at run time, so a new schema needs only a table entry and
 * its texts.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseField, RecordingSchema } from '@/contract/exercises/exerciseDefinition'
import { EntryKind, FieldAggregation, FieldScope } from '@/contract/exercises/exerciseFields'
import { textOf } from '../wording/texts'
import type { CategoryCode } from './categories'
import { fieldFacts, type FieldCode, type Label } from './fields'

/**
 * Holds codes only; labels, units and options are added when the schema is built.
 */
interface SchemaFacts {
  readonly entryKind: EntryKind
  /**
   * Naming a field here doesn't include it: it also has to stand in instance or entry to become
   * part of the result.
   */
  readonly primary: FieldCode
  /** Recorded once for the whole exercise. */
  readonly instance?: readonly FieldCode[]
  /** Recorded for every set, section or climb. */
  readonly entry?: readonly FieldCode[]
  /**
   * Only sets a flag on fields that instance or entry lists; a code found in neither has no
   * effect.
   */
  readonly required?: readonly FieldCode[]
  /** Where a field's values combine differently than elsewhere. */
  readonly aggregation?: Partial<Record<FieldCode, FieldAggregation>>
  /** Fields that only some sports have. */
  readonly onlyIn?: Partial<Record<FieldCode, readonly CategoryCode[]>>
}

/**
 * As const tuples, these keep their literal codes when they are spread into the table, where they
 * are checked against FieldCode.
 */
const repetitions = ['repetitions', 'repetitions_left', 'repetitions_right'] as const
const heartRate = ['average_heart_rate', 'maximum_heart_rate'] as const

/**
 * Shared by endurance and interval_activity. The order matters, because the built schema lists its
 * fields in the order given here.
 */
const movingMeasures = [
  'duration',
  'moving_duration',
  'distance',
  'elevation_gain',
  'elevation_loss',
  'average_speed',
  'maximum_speed',
  ...heartRate,
  'running_cadence',
  'steps',
  'average_power',
  'maximum_power',
  'swimming_stroke',
  'lap_count',
  'weight',
  'perceived_exertion',
] as const

const onFoot = ['running', 'walking', 'hiking', 'snowshoeing'] as const
const overLand = [...onFoot, 'cycling', 'alpine', 'skating'] as const
const inTheWater = ['swimming', 'open_water_swimming'] as const
const measuredPower = ['cycling', 'conditioning'] as const

/**
 * A field without a key here applies to every sport. For cycling, running_cadence, steps,
 * swimming_stroke and weight are dropped from the moving measures, while elevation, power and
 * lap_count stay.
 */
const fieldsOfSports: SchemaFacts['onlyIn'] = {
  elevation_gain: overLand,
  elevation_loss: overLand,
  running_cadence: onFoot,
  steps: onFoot,
  average_power: measuredPower,
  maximum_power: measuredPower,
  swimming_stroke: inTheWater,
  lap_count: [...inTheWater, 'running', 'cycling', 'alpine', 'skating'],
  // What a backpack weighs.
  weight: [...onFoot, 'alpine'],
}

/**
 * Board, grip and holds are recorded once for the exercise in both hangboard schemas, whereas the
 * measures of hangboardHang can differ from set to set.
 */
const hangboardSetup = [
  'hangboard_model',
  'grip_type',
  'arm_configuration',
  'hangboard_hold_left',
  'hangboard_hold_right',
  'finger_count_left',
  'finger_count_right',
] as const
const hangboardHang = [
  'edge_depth',
  'edge_depth_left',
  'edge_depth_right',
  'resistance_mode',
  'added_load',
  'assistance_load',
  'perceived_exertion',
] as const

/**
 * The closing `satisfies` checks each entry without widening the object, so its keys stay literal
 * and RecordingSchemaCode can be derived from them. A type annotation with Record would turn that
 * type into plain string.
 */
const schemas = {
  strength_set: {
    entryKind: EntryKind.Set,
    primary: 'weight',
    entry: ['set_role', ...repetitions, 'weight', 'repetitions_in_reserve', 'perceived_exertion', 'duration'],
    required: ['repetitions'],
  },
  bodyweight_set: {
    entryKind: EntryKind.Set,
    primary: 'repetitions',
    entry: [
      'set_role',
      ...repetitions,
      'resistance_mode',
      'added_load',
      'assistance_load',
      'repetitions_in_reserve',
      'perceived_exertion',
      'duration',
    ],
    required: ['repetitions'],
  },
  timed_hold: {
    entryKind: EntryKind.Set,
    primary: 'duration',
    entry: ['set_role', 'duration', 'duration_left', 'duration_right', 'weight', 'perceived_exertion'],
    required: ['duration'],
    aggregation: { duration: FieldAggregation.Maximum },
  },
  loaded_distance: {
    entryKind: EntryKind.Set,
    primary: 'distance',
    entry: ['set_role', 'distance', 'weight', 'duration', 'perceived_exertion'],
    required: ['distance'],
  },
  timed_activity: {
    entryKind: EntryKind.Observation,
    primary: 'duration',
    instance: ['total_energy'],
    entry: ['duration', ...heartRate, 'perceived_exertion'],
    required: ['duration'],
  },
  endurance: {
    entryKind: EntryKind.Segment,
    primary: 'distance',
    instance: ['workout_type', 'total_energy'],
    entry: ['segment_role', ...movingMeasures],
    required: ['duration'],
    onlyIn: fieldsOfSports,
  },
  interval_activity: {
    entryKind: EntryKind.Interval,
    primary: 'duration',
    instance: ['workout_type', 'total_energy'],
    entry: ['segment_role', 'intervals', ...movingMeasures, 'rest_duration'],
    onlyIn: fieldsOfSports,
  },
  stair_climbing: {
    entryKind: EntryKind.Observation,
    primary: 'floors',
    instance: ['total_energy'],
    entry: ['duration', 'floors', 'steps', ...heartRate, 'perceived_exertion'],
    required: ['duration'],
  },
  route_climbing_session: {
    entryKind: EntryKind.Route,
    primary: 'route_grade',
    instance: ['duration', 'climbing_setting', 'climbing_type', 'climbing_focus', 'perceived_exertion', 'total_energy'],
    entry: ['route_grade', 'attempts', 'ascent_outcome'],
  },
  bouldering_session: {
    entryKind: EntryKind.Problem,
    primary: 'boulder_grade',
    instance: [
      'duration',
      'climbing_setting',
      'climbing_focus',
      'board_type',
      'board_angle',
      'perceived_exertion',
      'total_energy',
    ],
    entry: ['boulder_grade', 'attempts', 'ascent_outcome'],
  },
  hangboard_repeater_set: {
    entryKind: EntryKind.Set,
    primary: 'hang_duration',
    instance: [...hangboardSetup, 'sets', 'rest_duration'],
    entry: ['hang_duration', 'repetitions', ...hangboardHang],
    required: ['hang_duration', 'repetitions'],
  },
  hangboard_maximum: {
    entryKind: EntryKind.Set,
    primary: 'hang_duration',
    instance: hangboardSetup,
    entry: ['hang_duration', ...hangboardHang],
    required: ['hang_duration'],
  },
  mindfulness_practice: {
    entryKind: EntryKind.Observation,
    primary: 'practice_duration',
    instance: ['practice_duration'],
    required: ['practice_duration'],
  },
  imported_workout_set: {
    entryKind: EntryKind.Set,
    primary: 'weight',
    entry: ['set_role', 'repetitions', 'weight', 'distance', 'duration', 'perceived_exertion'],
  },
} satisfies Record<string, SchemaFacts>
export type RecordingSchemaCode = keyof typeof schemas

/**
 * The wider return type lets a caller read optional parts such as onlyIn on any schema, also where
 * the literal entry lacks them.
 */
export const recordingSchemaFacts = (code: RecordingSchemaCode): SchemaFacts => schemas[code]
/**
 * Looks at own keys only, so an inherited name such as `toString` isn't taken for a schema.
 */
export const isRecordingSchemaCode = (code: string): code is RecordingSchemaCode => Object.hasOwn(schemas, code)
const recordingSchemaCodes = Object.keys(schemas) as readonly RecordingSchemaCode[]

/**
 * A string is a key into the texts; any other label carries its wording for each language itself.
 */
const labelText = (label: Label, locale: ContentLanguage) =>
  typeof label === 'string' ? textOf(locale, label) : label[locale]

/** With a category, only the fields that its sports can have. */
export function recordingSchema(
  code: RecordingSchemaCode,
  locale: ContentLanguage,
  category?: CategoryCode,
): RecordingSchema {
  // Parts that a table entry leaves out become empty here, so the steps below need no checks for
  // undefined.
  const {
    primary,
    instance = [],
    entry = [],
    required = [],
    aggregation = {},
    onlyIn = {},
  } = recordingSchemaFacts(code)
  // A field without an onlyIn list gives undefined, which `??` turns into true. A listed field
  // whose sports lack the category gives false, which `??` leaves alone, so `||` would be wrong
  // here.
  const applies = (field: FieldCode) => category === undefined || (onlyIn[field]?.includes(category) ?? true)
  // Takes the scope first, so that the same mapping serves both lists below.
  const fieldOf =
    (scope: FieldScope) =>
    (field: FieldCode): ExerciseField => {
      // What the field table leaves undefined becomes null, false or an empty list below, and a
      // schema's own aggregation goes before the field's: timed_hold takes the maximum duration
      // whatever the field says elsewhere.
      const facts = fieldFacts(field)
      return {
        code: field,
        label: textOf(locale, `exercise.fieldNames.${field}`),
        description: textOf(locale, `exercise.fieldDescriptions.${field}`),
        scope,
        valueKind: facts.valueKind,
        unitSymbol: facts.symbol ?? null,
        unitCode: facts.unit ?? null,
        required: required.includes(field),
        options: (facts.options ?? []).map((option) => ({
          code: option.code,
          label: labelText(option.label, locale),
          completes: option.completes ?? false,
        })),
        scaleFamilyCode: facts.scaleFamily ?? null,
        aggregation: aggregation[field] ?? facts.aggregation ?? null,
      }
    }
  // Fields of the whole exercise come before those of its entries, each group in table order.
  return {
    code,
    label: textOf(locale, `exercise.schemaNames.${code}`),
    primaryFieldCode: primary,
    fields: [
      ...instance.filter(applies).map(fieldOf(FieldScope.Instance)),
      ...entry.filter(applies).map(fieldOf(FieldScope.Entry)),
    ],
  }
}

/**
 * Passes no category, so fields limited to some sports are included too.
 */
export function recordingSchemas(locale: ContentLanguage): RecordingSchema[] {
  return recordingSchemaCodes.map((code) => recordingSchema(code, locale))
}
