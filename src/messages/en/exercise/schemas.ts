/*
 * Gives each recording schema an English name and a one-sentence description. The two objects are
 * parallel tables: the same key, such as `timed_hold`, leads to the name in one and to the
 * description in the other.
 */
import type { MessageTree } from '../../messageTree'

/**
 * The keys are identifiers and the values are free to change. Both tables hold the same 14 keys,
 * but each is checked against MessageTree on its own, so nothing here reports a key that was added
 * to one table and forgotten in the other.
 */
export const schemaNames = {
  bodyweight_set: 'Bodyweight repetitions',
  bouldering_session: 'Bouldering',
  endurance: 'Endurance',
  hangboard_maximum: 'Hangboard maximum',
  hangboard_repeater_set: 'Hangboard repeaters',
  imported_workout_set: 'Imported workout sets',
  interval_activity: 'Intervals',
  loaded_distance: 'Distance with a load',
  mindfulness_practice: 'Mindfulness practice',
  route_climbing_session: 'Route climbing',
  stair_climbing: 'Stair climbing',
  strength_set: 'Repetitions with weight',
  timed_activity: 'Timed activity',
  timed_hold: 'Timed hold',
} satisfies MessageTree

/**
 * Descriptions tell apart schemas whose names sound close: `timed_activity` is about how long
 * something lasted and how hard it felt, `timed_hold` about a position held with or without a
 * load.
 */
export const schemaDescriptions = {
  bodyweight_set: 'Sets of repetitions with your own weight, plus or minus a load.',
  bouldering_session: 'Boulders with their grade, attempts and result.',
  endurance: 'Time, distance and effort of an endurance activity.',
  hangboard_maximum: 'Single hard hangs with edge, grip and load.',
  hangboard_repeater_set: 'Sets of short hangs with their breaks.',
  imported_workout_set: 'Sets as another app recorded them.',
  interval_activity: 'Hard sections with time, distance and effort.',
  loaded_distance: 'How far you carried, pushed or pulled how much.',
  mindfulness_practice: 'How long you practised.',
  route_climbing_session: 'Routes with their grade, style, attempts and result.',
  stair_climbing: 'Floors or steps, with time and effort.',
  strength_set: 'Sets with repetitions, weight and effort.',
  timed_activity: 'How long it lasted and how hard it felt.',
  timed_hold: 'How long you held a position, with or without a load.',
} satisfies MessageTree
