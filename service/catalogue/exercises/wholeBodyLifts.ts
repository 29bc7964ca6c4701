/*
 * Lists lifts that work the body as a whole: Olympic lifts, squats joined to a press, kettlebell
 * lifts, circling movements, and carries and sleds. The constants set wholeBody together with
 * force, mechanic and muscles, and the groups add training kind, level and equipment. The group of
 * kettlebell_around_the_world and kettlebell_halo writes its facts out in place and carries no
 * wholeBody flag.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { withWeights } from './trainingKinds'

/** Lifts that begin with a jump of the legs and end with the weight on the shoulders or overhead. */
const olympicLift = {
  force: 'dynamic',
  mechanic: 'compound',
  wholeBody: true,
  primary: ['quadriceps', 'gluteus_maximus', 'trapezius'],
  supporting: ['hamstrings', 'erector_spinae', 'anterior_deltoid', 'gastrocnemius', 'forearm_flexors'],
} as const

/** It ends at the hips, with nothing for the shoulders to catch. */
const pull = {
  ...olympicLift,
  supporting: ['hamstrings', 'erector_spinae', 'gastrocnemius', 'forearm_flexors'],
} as const

/**
 * With the weight finishing overhead, anterior_deltoid becomes primary and trapezius moves to the
 * helpers, joined by triceps_brachii and lateral_deltoid. It has no level, so snatch keeps the
 * group's 'advanced', while clean_and_press sets 'intermediate' beside the spread.
 */
const overheadLift = {
  ...olympicLift,
  primary: ['quadriceps', 'gluteus_maximus', 'anterior_deltoid'],
  supporting: ['hamstrings', 'erector_spinae', 'trapezius', 'triceps_brachii', 'lateral_deltoid', 'forearm_flexors'],
} as const

/**
 * Same primary muscles as overheadLift, but the force is 'push', as the weight is pressed up and
 * not thrown. wall_ball, which does end in a throw, sets 'dynamic' itself.
 */
const squatAndPress = {
  force: 'push',
  mechanic: 'compound',
  wholeBody: true,
  primary: ['quadriceps', 'gluteus_maximus', 'anterior_deltoid'],
  supporting: ['triceps_brachii', 'lateral_deltoid', 'adductors', 'rectus_abdominis'],
} as const

/**
 * The hips drive the weight, so the glutes and hamstrings lead and the quadriceps are absent.
 * turkish_get_up, kettlebell_windmill and ball_slams replace both muscle lists and keep the force,
 * mechanic and wholeBody.
 */
const kettlebellLift = {
  force: 'dynamic',
  mechanic: 'compound',
  wholeBody: true,
  primary: ['gluteus_maximus', 'hamstrings'],
  supporting: ['erector_spinae', 'trapezius', 'anterior_deltoid', 'forearm_flexors'],
} as const

/**
 * The load is held still while the legs walk, hence 'static' and a grip muscle among the
 * primaries. The sled entries override the force with 'push' or 'pull', since there the load
 * itself is moved.
 */
const carry = {
  force: 'static',
  mechanic: 'compound',
  wholeBody: true,
  primary: ['forearm_flexors', 'trapezius'],
  supporting: ['obliques', 'transversus_abdominis', 'gluteus_medius', 'erector_spinae'],
} as const

/**
 * The first group defaults to 'advanced', and the simpler lifts step down, as hang_clean does. In
 * the last group, schema: 'loaded_distance' has to follow withWeights, whose 'strength_set' would
 * otherwise stay. The sleds keep that schema but change category to 'conditioning', so category
 * and schema vary independently. farmers_carry takes one of three pieces through the inner list,
 * while suitcase_carry_dumbbell narrows it to the dumbbell.
 */
export const wholeBodyLifts: readonly ExerciseGroup[] = [
  {
    ...withWeights,
    ...olympicLift,
    level: 'advanced',
    equipment: ['barbell'],
    exercises: {
      clean: {},
      hang_clean: { level: 'intermediate' },
      power_clean: { level: 'intermediate' },
      clean_pull: { ...pull, level: 'intermediate' },
      jump_shrug: { ...pull, level: 'intermediate' },
      clean_and_jerk: overheadLift,
      clean_and_press: { ...overheadLift, level: 'intermediate' },
      split_jerk: { ...overheadLift, equipment: ['barbell', 'squat_rack'] },
      snatch: overheadLift,
      hang_snatch: overheadLift,
      power_snatch: overheadLift,
      press_under: {
        primary: ['anterior_deltoid', 'quadriceps'],
        supporting: ['triceps_brachii', 'lateral_deltoid', 'trapezius', 'gluteus_maximus'],
        equipment: ['barbell', 'squat_rack'],
      },
      dumbbell_snatch: { ...overheadLift, level: 'intermediate', equipment: ['dumbbell'] },
    },
  },
  {
    ...withWeights,
    ...squatAndPress,
    level: 'intermediate',
    equipment: ['barbell'],
    exercises: {
      thruster_barbell: {},
      landmine_squat_and_press: { level: 'beginner' },
      thruster_kettlebell: { equipment: ['kettlebell'] },
      wall_ball: { force: 'dynamic', equipment: null },
    },
  },
  {
    ...withWeights,
    ...kettlebellLift,
    level: 'intermediate',
    equipment: ['kettlebell'],
    exercises: {
      kettlebell_clean: {},
      kettlebell_high_pull: { supporting: ['trapezius', 'posterior_deltoid', 'lateral_deltoid', 'forearm_flexors'] },
      kettlebell_snatch: { level: 'advanced' },
      turkish_get_up: {
        level: 'advanced',
        primary: ['anterior_deltoid', 'rectus_abdominis', 'gluteus_maximus'],
        supporting: ['obliques', 'quadriceps', 'triceps_brachii', 'lateral_deltoid', 'trapezius'],
        motion: 'kettlebell-turkish-get-up',
      },
      kettlebell_windmill: {
        level: 'advanced',
        primary: ['obliques', 'gluteus_maximus'],
        supporting: ['hamstrings', 'anterior_deltoid', 'lateral_deltoid', 'triceps_brachii'],
        motion: 'kettlebell-windmill',
      },
      ball_slams: {
        level: 'beginner',
        primary: ['rectus_abdominis', 'latissimus_dorsi'],
        supporting: ['obliques', 'triceps_brachii', 'gluteus_maximus', 'quadriceps'],
        equipment: null,
      },
    },
  },
  {
    ...withWeights,
    force: 'dynamic',
    mechanic: 'compound',
    level: 'beginner',
    primary: ['obliques', 'transversus_abdominis'],
    supporting: ['forearm_flexors', 'anterior_deltoid'],
    equipment: ['kettlebell'],
    exercises: {
      kettlebell_around_the_world: {},
      kettlebell_halo: {
        primary: ['anterior_deltoid', 'trapezius'],
        supporting: ['lateral_deltoid', 'posterior_deltoid', 'rectus_abdominis'],
      },
    },
  },
  {
    ...withWeights,
    ...carry,
    schema: 'loaded_distance',
    level: 'beginner',
    equipment: [['dumbbell', 'kettlebell', 'trap_bar']],
    exercises: {
      farmers_carry: {},
      suitcase_carry_dumbbell: {
        primary: ['obliques', 'forearm_flexors'],
        supporting: ['trapezius', 'gluteus_medius', 'transversus_abdominis'],
        equipment: ['dumbbell'],
      },
      sled_push: {
        category: 'conditioning',
        force: 'push',
        primary: ['quadriceps', 'gluteus_maximus'],
        supporting: ['gastrocnemius', 'hamstrings', 'anterior_deltoid', 'rectus_abdominis'],
        equipment: ['sled'],
      },
      sled_pull: {
        category: 'conditioning',
        force: 'pull',
        primary: ['quadriceps', 'gluteus_maximus'],
        supporting: ['hamstrings', 'gastrocnemius', 'latissimus_dorsi', 'forearm_flexors'],
        equipment: ['sled'],
      },
    },
  },
]
