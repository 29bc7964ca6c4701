/*
 * Defines the measurable and selectable fields of an exercise record: what kind of value a field
 * holds, its unit, how its values are summed up, and which options it offers. Small builders turn
 * a few arguments into the facts of a field, and one table, built when the module loads, calls
 * them under the field's code. The type of valid codes is derived from that table, and a lookup
 * hands the facts out.
 */
import type { EnduranceWorkoutType, SplitRole } from '@/contract/endurance/activityDetail'
import { FieldAggregation, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { hangboardBoards } from '@/contract/hangboard/boards'
import { HangArms, HangGrip } from '@/contract/hangboard/context'
import { ClimbingFocus } from '@/contract/programmes/climbingSessions'
import { ClimbingSetting, ClimbingType, HangResistance, type SendOutcome } from '@/contract/records/vocabulary'
import type { SetRole } from '@/contract/workouts/setEntry'
import { keyFromCode, type KeyIn, type MessageKey } from '@/messages/messageKey'
import type { ScaleFamilyCode } from './scaleFamilies'

/** A text of our own, or the key of the message that already says it. */
export type Label = MessageKey | { readonly en: string; readonly de: string }

/**
 * One entry of a categorical field: the code identifies it and the label is the text for it.
 */
interface Option {
  readonly code: string
  readonly label: Label
  /** Choosing it means that the climb was done. */
  readonly completes?: true
}

/**
 * The optional parts depend on the builder: units come with measured values, options with
 * categorical ones.
 */
interface FieldFacts {
  readonly valueKind: FieldValueKind
  /**
   * A code for the unit, which can differ from what is displayed: speeds have 'm_s' here and 'm/s'
   * as symbol.
   */
  readonly unit?: string
  /** Shown after the field's name; missing where the name says it all. */
  readonly symbol?: string
  /**
   * Missing for categorical fields, whose codes cannot be added or averaged.
   */
  readonly aggregation?: FieldAggregation
  /**
   * Set for grades alone; it names the scale the number belongs to.
   */
  readonly scaleFamily?: ScaleFamilyCode
  /**
   * In the order in which they are offered. The list may be empty, as for the hangboard holds.
   */
  readonly options?: readonly Option[]
}

const { Sum, Average, Maximum, Minimum } = FieldAggregation

/**
 * The symbol defaults to the unit, so number('kg', Maximum) has 'kg' for both, while number('m_s',
 * Average, 'm/s') keeps them apart. Spreading an undefined value adds no key, so a missing unit is
 * absent instead of present and undefined.
 */
const number = (unit: string | undefined, aggregation: FieldAggregation, symbol = unit): FieldFacts => ({
  valueKind: FieldValueKind.Decimal,
  aggregation,
  ...(unit && { unit }),
  ...(symbol && { symbol }),
})
/**
 * For whole numbers. It sets no symbol, even where there is a unit: repetitions has 'rep' and no
 * symbol.
 */
const count = (aggregation: FieldAggregation, unit?: string): FieldFacts => ({
  valueKind: FieldValueKind.Integer,
  aggregation,
  ...(unit && { unit }),
})
/**
 * Whole seconds. practice_duration is kept in minutes and goes through number instead.
 */
const seconds = (aggregation: FieldAggregation): FieldFacts => ({
  valueKind: FieldValueKind.Integer,
  unit: 's',
  symbol: 's',
  aggregation,
})
const choice = (options: readonly Option[]): FieldFacts => ({ valueKind: FieldValueKind.Categorical, options })
/** The codes of one family of texts. */
const options = <Family extends string>(family: Family, codes: readonly KeyIn<Family>[]): Option[] =>
  codes.map((code) => ({ code, label: keyFromCode(`${family}.${code}`) }))
/** Every code of a vocabulary, in the order in which a person is offered them. */
const labelled = <Code extends string>(labels: Readonly<Record<Code, Label>>): Option[] =>
  Object.entries<Label>(labels).map(([code, label]) => ({ code, label }))
/**
 * A grade is stored as a number on its scale, so the highest one can be found by comparing.
 */
const grade = (scaleFamily: ScaleFamilyCode): FieldFacts => ({
  valueKind: FieldValueKind.Decimal,
  aggregation: Maximum,
  scaleFamily,
})

/**
 * Kept as a literal type, from which options derives the codes allowed in this family; a code such
 * as 'other' becomes 'movement.insights.option.other'.
 */
const insightOption = 'movement.insights.option'

/**
 * Minimum is used where less is harder, as with assistance_load or edge_depth. The type arguments
 * of labelled demand a label for each code, so a new SetRole without one fails to compile, and the
 * order of the keys is the order offered. In ascent_outcome the four sent results get completes:
 * true, and 'attempted' is added after the map so that it stays without it. satisfies checks the
 * values yet keeps the keys, which an annotation as Record<string, FieldFacts> would lose.
 */
export const fields = {
  repetitions: count(Sum, 'rep'),
  repetitions_left: count(Sum, 'rep'),
  repetitions_right: count(Sum, 'rep'),
  repetitions_in_reserve: count(Average),
  sets: count(Sum),
  intervals: count(Sum, 'count'),
  attempts: count(Sum, 'count'),
  steps: count(Sum),
  floors: count(Sum),
  lap_count: count(Sum),

  weight: number('kg', Maximum),
  added_load: number('kg', Maximum),
  assistance_load: number('kg', Minimum),

  duration: seconds(Sum),
  duration_left: seconds(Maximum),
  duration_right: seconds(Maximum),
  moving_duration: seconds(Sum),
  hang_duration: seconds(Maximum),
  rest_duration: seconds(Average),
  practice_duration: number('min', Sum),

  distance: number('m', Sum),
  elevation_gain: number('m', Sum),
  elevation_loss: number('m', Sum),
  average_speed: number('m_s', Average, 'm/s'),
  maximum_speed: number('m_s', Maximum, 'm/s'),
  running_cadence: number('/min', Average),
  average_power: number('W', Average),
  maximum_power: number('W', Maximum),
  average_heart_rate: number('bpm', Average),
  maximum_heart_rate: number('bpm', Maximum),
  total_energy: number('kcal', Sum),
  perceived_exertion: number('score', Average, undefined),

  edge_depth: number('mm', Minimum),
  edge_depth_left: number('mm', Minimum),
  edge_depth_right: number('mm', Minimum),
  finger_count_left: count(Minimum),
  finger_count_right: count(Minimum),
  board_angle: number('°', Maximum),

  route_grade: grade('route_grade'),
  boulder_grade: grade('boulder_grade'),

  set_role: choice(
    labelled<SetRole>({
      working: 'exercise.edit.types.working',
      warmup: 'exercise.edit.types.warmup',
      technique: 'exercise.edit.types.technique',
      drop: 'routines.drop',
      failure: 'routines.failure',
    }),
  ),
  resistance_mode: choice(options(insightOption, Object.values(HangResistance))),
  segment_role: choice(
    labelled<SplitRole>({
      warmup: 'movement.insights.segment.warmup',
      work: 'movement.insights.segment.work',
      continuous: 'movement.insights.segment.continuous',
      recovery: 'movement.insights.segment.recovery',
      cooldown: 'movement.insights.segment.cooldown',
    }),
  ),
  workout_type: choice(
    labelled<EnduranceWorkoutType>({
      easy: { en: 'Easy', de: 'Locker' },
      long: { en: 'Long', de: 'Lang' },
      tempo: { en: 'Tempo', de: 'Zügig' },
      intervals: { en: 'Intervals', de: 'Intervalle' },
      recovery: { en: 'Recovery', de: 'Erholung' },
      race: { en: 'Race', de: 'Wettkampf' },
      other: { en: 'Other', de: 'Anderes' },
    }),
  ),
  swimming_stroke: choice([
    { code: 'freestyle', label: 'exercise.names.swimming_freestyle' },
    { code: 'breaststroke', label: 'exercise.names.breaststroke' },
    { code: 'backstroke', label: 'exercise.names.backstroke' },
    { code: 'butterfly', label: 'exercise.names.butterfly' },
    { code: 'mixed', label: { en: 'Mixed', de: 'Gemischt' } },
  ]),

  climbing_setting: choice(options('exercise.climbing.setting', Object.values(ClimbingSetting))),
  climbing_type: choice(options('exercise.climbing.type', Object.values(ClimbingType))),
  climbing_focus: choice(options('climbingSessions.focus', Object.values(ClimbingFocus))),
  ascent_outcome: choice([
    ...labelled<SendOutcome>({
      completed: 'exercise.climbing.outcome.sent',
      onsight: 'exercise.climbing.outcome.onsight',
      flash: 'exercise.climbing.outcome.flash',
      redpoint: 'exercise.climbing.outcome.redpoint',
    }).map((option) => ({ ...option, completes: true as const })),
    { code: 'attempted', label: 'exercise.climbing.outcome.attempted' },
  ]),
  board_type: choice([
    { code: 'set_board', label: { en: 'Board with set problems', de: 'Board mit festen Bouldern' } },
    { code: 'spray_wall', label: { en: 'Spray wall', de: 'Spraywall' } },
    { code: 'home_wall', label: { en: 'Home wall', de: 'Wand zu Hause' } },
    { code: 'other', label: `${insightOption}.other` },
  ]),

  grip_type: choice(options(insightOption, Object.values(HangGrip))),
  arm_configuration: choice(options(insightOption, [...Object.values(HangArms), 'alternating_one_arm'])),
  hangboard_model: choice(hangboardBoards.map(({ id, name }) => ({ code: id, label: { en: name, de: name } }))),
  // A board has more holds than a choice may list; they are picked on its picture.
  hangboard_hold_left: choice([]),
  hangboard_hold_right: choice([]),
} satisfies Record<string, FieldFacts>
/**
 * Follows the table: adding a key extends the type, and renaming one breaks the callers that still
 * write the old code.
 */
export type FieldCode = keyof typeof fields

/**
 * Returns the shared object from the table, not a copy. The wider return type lets callers read
 * optional facts such as unit on any code.
 */
export const fieldFacts = (code: FieldCode): FieldFacts => fields[code]
