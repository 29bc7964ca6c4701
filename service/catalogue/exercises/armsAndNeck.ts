/*
 * Lists the exercises for biceps, triceps, forearms and neck with the facts the catalogue needs.
 * The constants at the top describe a movement once, with its force, mechanic, level and muscles.
 * Each group spreads a training kind and such a movement, adds its usual equipment and names its
 * exercises. An exercise entry holds only what differs from its group, so an empty one takes
 * everything from there.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { withOwnBody, withoutScale, withWeights } from './trainingKinds'

/**
 * The base of the hammer and reverse curls too, so a change to force, mechanic or level here
 * reaches all three. With as const the values keep their literal types; otherwise 'pull' would
 * widen to string.
 */
const curl = {
  force: 'pull',
  mechanic: 'isolation',
  level: 'beginner',
  primary: ['biceps_brachii'],
  supporting: ['brachialis', 'forearm_flexors'],
} as const

/**
 * A spread replaces whole lists and does not merge them. This movement keeps force, mechanic and
 * level from the curl, but its only supporting muscle is the brachioradialis; the forearm_flexors
 * of the curl are gone.
 */
const hammerCurl = {
  ...curl,
  primary: ['brachialis', 'biceps_brachii'],
  supporting: ['brachioradialis'],
} as const

/**
 * The biceps_brachii moves from primary to supporting. Both lists are written out, because
 * replacing only one would leave the muscle in both roles or in neither.
 */
const reverseCurl = {
  ...curl,
  primary: ['brachioradialis', 'brachialis'],
  supporting: ['biceps_brachii'],
} as const

/**
 * No helpers are assumed, hence the empty list. Exercises that do involve others name them in
 * their entry, as the dumbbell kickback does with the posterior_deltoid.
 */
const tricepsExtension = {
  force: 'push',
  mechanic: 'isolation',
  level: 'beginner',
  primary: ['triceps_brachii'],
  supporting: [],
} as const

/**
 * The wrist extension below builds on this and changes just the primary muscle, so it also counts
 * as a pull and shares the level.
 */
const wristCurl = {
  force: 'pull',
  mechanic: 'isolation',
  level: 'beginner',
  primary: ['forearm_flexors'],
  supporting: [],
} as const

/** The muscles that lift the hand lie beside the brachioradialis, on the outside of the forearm. */
const wristExtension = { ...wristCurl, primary: ['brachioradialis'] } as const

/**
 * Equipment lists everything needed, and a nested list offers a choice: [['barbell', 'ez_bar'],
 * 'bench'] asks for one of the two bars and a bench. Null means that no equipment is named, as for
 * the curl machines, and is not the same as leaving the key out, which keeps that of the group.
 * Within an entry order matters: a spread such as withOwnBody or wristExtension comes first, so
 * that the values written after it win.
 */
export const armsAndNeck: readonly ExerciseGroup[] = [
  {
    ...withWeights,
    ...curl,
    equipment: ['barbell'],
    exercises: {
      barbell_curl: {},
      drag_curl: {},
      exercise_21s_bicep_curl: { level: 'intermediate', equipment: [['barbell', 'ez_bar']] },
      spider_curl_barbell: { equipment: ['barbell', 'bench'] },
      preacher_curl_barbell: { equipment: [['barbell', 'ez_bar'], 'bench'] },
      ez_bar_biceps_curl: { equipment: ['ez_bar'] },
      ez_bar_spider_curl: { equipment: ['ez_bar', 'bench'], animation: 'ez-bar-spider-curl' },
      plate_curl: { equipment: ['weight_plate'] },
      kettlebell_curl: { equipment: ['kettlebell'] },
    },
  },
  {
    ...withWeights,
    ...curl,
    equipment: ['dumbbell'],
    exercises: {
      dumbbell_curl: { motion: 'dumbbell-curl' },
      waiter_curl_dumbbell: {},
      concentration_curl: { equipment: ['dumbbell', 'bench'] },
      incline_db_curl: { equipment: ['dumbbell', 'bench'], animation: 'incline-db-curl' },
      spider_curl_dumbbell: { equipment: ['dumbbell', 'bench'] },
      preacher_curl_dumbbell: { equipment: ['dumbbell', 'bench'] },
    },
  },
  {
    ...withWeights,
    ...curl,
    equipment: ['cable_machine'],
    exercises: {
      bicep_curl_cable: {},
      single_arm_curl_cable: {},
      behind_the_back_curl_cable: {},
      overhead_curl_cable: {},
      bicep_curl_machine: { equipment: null },
      preacher_curl_machine: { equipment: null },
      bicep_curl_suspension: { ...withOwnBody, level: 'intermediate', equipment: ['suspension_trainer'] },
    },
  },
  {
    ...withWeights,
    ...hammerCurl,
    equipment: ['dumbbell'],
    exercises: {
      hammer_curl_dumbbell: { motion: 'dumbbell-hammer-curl' },
      cross_body_hammer_curl: {},
      pinwheel_curl_dumbbell: {},
      seated_incline_hammer_curl_dumbbell: { equipment: ['dumbbell', 'bench'] },
      hammer_curl_cable: { equipment: ['cable_machine'] },
      rope_cable_curl: { equipment: ['cable_machine'] },
      hammer_curl_band: { ...withoutScale, equipment: ['resistance_band'] },
    },
  },
  {
    ...withWeights,
    ...reverseCurl,
    equipment: ['dumbbell'],
    exercises: {
      reverse_curl_dumbbell: { motion: 'dumbbell-reverse-curl' },
      reverse_curl_barbell: { equipment: [['barbell', 'ez_bar']] },
      reverse_curl_cable: { equipment: ['cable_machine'] },
      reverse_grip_concentration_curl: { equipment: ['dumbbell', 'bench'] },
      zottman_curl_dumbbell: {
        level: 'intermediate',
        primary: ['biceps_brachii', 'brachioradialis'],
        supporting: ['brachialis', 'forearm_flexors'],
        motion: 'dumbbell-zottman-curl',
      },
    },
  },
  {
    ...withWeights,
    ...tricepsExtension,
    equipment: ['cable_machine'],
    exercises: {
      cable_triceps_pushdown: { motion: 'cable-triceps-pushdown' },
      triceps_pushdown: {},
      triceps_pressdown: {},
      triceps_rope_pushdown: {},
      reverse_grip_triceps_pushdown: {},
      single_arm_triceps_pushdown_cable: {},
      triceps_extension_cable: {},
      overhead_triceps_extension_cable: {},
      triceps_kickback_cable: {},
      triceps_extension_machine: { equipment: null },
      triceps_extension_suspension: {
        ...withOwnBody,
        level: 'intermediate',
        supporting: ['rectus_abdominis', 'anterior_deltoid'],
        equipment: ['suspension_trainer'],
      },
    },
  },
  {
    ...withWeights,
    ...tricepsExtension,
    equipment: ['dumbbell'],
    exercises: {
      triceps_kickback_dumbbell: { supporting: ['posterior_deltoid'], motion: 'dumbbell-triceps-kickback' },
      triceps_extension_dumbbell: {},
      single_arm_tricep_extension_dumbbell: {},
      seated_triceps_press: { equipment: ['dumbbell', 'bench'] },
      wide_elbow_triceps_press_dumbbell: { equipment: ['dumbbell', 'bench'] },
      skullcrusher_dumbbell: { equipment: ['dumbbell', 'bench'] },
      skullcrusher_barbell: { level: 'intermediate', equipment: [['barbell', 'ez_bar'], 'bench'] },
      triceps_extension_barbell: { level: 'intermediate', equipment: [['barbell', 'ez_bar']] },
      jm_press_barbell: {
        level: 'advanced',
        mechanic: 'compound',
        supporting: ['pectoralis_major', 'anterior_deltoid'],
        equipment: ['barbell', 'bench', 'squat_rack'],
      },
    },
  },
  {
    ...withWeights,
    ...wristCurl,
    equipment: ['barbell'],
    exercises: {
      behind_the_back_wrist_curl_barbell: {},
      seated_wrist_curl_barbell: { equipment: ['barbell', 'bench'] },
      seated_palms_up_wrist_curl: { equipment: [['dumbbell', 'barbell'], 'bench'] },
      wrist_roller: { supporting: ['brachioradialis'], equipment: ['weight_plate'] },
      seated_wrist_extension_barbell: { ...wristExtension, equipment: ['barbell', 'bench'] },
      reverse_wrist_curl_dumbbell: { ...wristExtension, equipment: ['dumbbell'] },
    },
  },
  {
    ...withOwnBody,
    force: 'pull',
    mechanic: 'isolation',
    level: 'beginner',
    primary: ['neck'],
    supporting: [],
    equipment: ['bench'],
    exercises: {
      lying_neck_curls: {},
      lying_neck_extension: { supporting: ['trapezius'] },
      lying_neck_curls_weighted: { ...withWeights, level: 'intermediate', equipment: ['weight_plate', 'bench'] },
      lying_neck_extension_weighted: {
        ...withWeights,
        level: 'intermediate',
        supporting: ['trapezius'],
        equipment: ['weight_plate', 'bench'],
      },
    },
  },
]
