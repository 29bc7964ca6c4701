/*
 * Describes the shoulder exercises as a typed list of groups, each with force, mechanic, muscles,
 * level, equipment and a recording schema. The constants above the list hold what related
 * movements share; a group spreads one of them over a training kind, and its entries state where
 * they depart from the group. Spreads are shallow and later keys win, so a list of muscles or
 * equipment is replaced whole and never merged.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { withOwnBody, withoutScale, withWeights } from './trainingKinds'

/**
 * The const assertion keeps 'push' and the muscle names as literal types; without it they would
 * widen to string. Level and equipment are left out because the groups and entries that spread
 * this differ in both, so they have to be given next to the spread.
 */
const overheadPress = {
  force: 'push',
  mechanic: 'compound',
  primary: ['anterior_deltoid', 'lateral_deltoid'],
  supporting: ['triceps_brachii', 'trapezius', 'serratus_anterior'],
} as const

/** Without a backrest the trunk has to hold the weight up as well. */
const standingPress = {
  ...overheadPress,
  supporting: ['triceps_brachii', 'trapezius', 'serratus_anterior', 'rectus_abdominis'],
} as const

/**
 * The lateral head alone is primary. The entries of its group keep these muscles and change little
 * beyond equipment: lateral_raise_cable swaps ['dumbbell'] for ['cable_machine'] and leaves the
 * rest as it is.
 */
const lateralRaise = {
  force: 'push',
  mechanic: 'isolation',
  primary: ['lateral_deltoid'],
  supporting: ['supraspinatus', 'trapezius'],
} as const

/**
 * Here the lateral head helps instead of leading. overhead_plate_raise and front_raise_suspension
 * write supporting anew, and since the list is replaced whole, pectoralis_major drops out of both.
 */
const frontRaise = {
  force: 'push',
  mechanic: 'isolation',
  primary: ['anterior_deltoid'],
  supporting: ['lateral_deltoid', 'pectoralis_major'],
} as const

/**
 * face_pull sits in the group built on this although it is a compound movement, so it overrides
 * mechanic and both muscle lists and keeps just the force, 'pull'.
 */
const reverseFly = {
  force: 'pull',
  mechanic: 'isolation',
  primary: ['posterior_deltoid'],
  supporting: ['rhomboids', 'trapezius', 'infraspinatus'],
} as const

/**
 * It has no group of its own: two entries of the reverse fly group spread it. Force and mechanic
 * are the same there, so what changes is the muscles: trapezius moves from supporting to primary,
 * and posterior_deltoid goes the other way.
 */
const yRaise = {
  force: 'pull',
  mechanic: 'isolation',
  primary: ['trapezius'],
  supporting: ['posterior_deltoid', 'lateral_deltoid', 'supraspinatus'],
} as const

/**
 * The elbows bend along with the shoulders, hence 'compound' and the biceps among the helpers. The
 * three rows in its group differ in equipment alone, so an edit here reaches all of them.
 */
const uprightRow = {
  force: 'pull',
  mechanic: 'compound',
  primary: ['lateral_deltoid', 'trapezius'],
  supporting: ['anterior_deltoid', 'biceps_brachii'],
} as const

/**
 * The hands have to hold what the trapezius lifts, hence forearm_flexors as the one helper. No
 * entry of its group overrides the muscles.
 */
const shrug = {
  force: 'pull',
  mechanic: 'isolation',
  primary: ['trapezius'],
  supporting: ['forearm_flexors'],
} as const

/**
 * Entries may undo what their group adds. In the standing barbell group,
 * seated_overhead_press_barbell spreads overheadPress to take rectus_abdominis out again, and adds
 * the bench. In the dumbbell group, shoulder_press_dumbbell is standingPress itself, which brings
 * that muscle in and leaves level 'beginner' and equipment ['dumbbell'] to the group. Band entries
 * spread withoutScale, which changes the schema to 'bodyweight_set' but keeps the category
 * 'strength'; front_raise_suspension spreads withOwnBody and so becomes 'calisthenics' as well.
 */
export const shoulders: readonly ExerciseGroup[] = [
  {
    ...withWeights,
    ...standingPress,
    level: 'intermediate',
    equipment: ['barbell', 'squat_rack'],
    exercises: {
      overhead_press: { motion: 'barbell-overhead-press' },
      standing_military_press_barbell: {},
      push_press: {
        force: 'dynamic',
        supporting: ['triceps_brachii', 'quadriceps', 'gluteus_maximus', 'trapezius', 'rectus_abdominis'],
      },
      seated_overhead_press_barbell: { ...overheadPress, equipment: ['barbell', 'squat_rack', 'bench'] },
      behind_the_neck_press: { ...overheadPress, level: 'advanced', animation: 'behind-the-neck-press' },
    },
  },
  {
    ...withWeights,
    ...overheadPress,
    level: 'beginner',
    equipment: ['dumbbell'],
    exercises: {
      dumbbell_shoulder_press: {
        variants: { standing_neutral_grip: { motion: 'dumbbell-shoulder-press-neutral' } },
      },
      shoulder_press_dumbbell: standingPress,
      seated_overhead_press_dumbbell: { equipment: ['dumbbell', 'bench'] },
      arnold_press_dumbbell: { level: 'intermediate', equipment: ['dumbbell', 'bench'] },
      kettlebell_shoulder_press: { ...standingPress, level: 'intermediate', equipment: ['kettlebell'] },
      single_arm_landmine_press_barbell: {
        primary: ['anterior_deltoid'],
        supporting: ['pectoralis_major', 'triceps_brachii', 'serratus_anterior', 'obliques'],
        equipment: ['barbell'],
      },
      overhead_press_smith_machine: { equipment: ['smith_machine', 'bench'] },
      seated_shoulder_press_machine: { equipment: null },
      shoulder_press_machine_plates: { equipment: null },
    },
  },
  {
    ...withWeights,
    ...lateralRaise,
    level: 'beginner',
    equipment: ['dumbbell'],
    exercises: {
      lateral_raise: { motion: 'dumbbell-lateral-raise' },
      seated_lateral_raise_dumbbell: { equipment: ['dumbbell', 'bench'] },
      side_lying_lateral_raise: { animation: 'side-lying-lateral-raise' },
      lateral_raise_cable: { equipment: ['cable_machine'] },
      single_arm_lateral_raise_cable: { equipment: ['cable_machine'] },
      lateral_raise_machine: { equipment: null },
      lateral_raise_band: { ...withoutScale, equipment: ['resistance_band'] },
    },
  },
  {
    ...withWeights,
    ...frontRaise,
    level: 'beginner',
    equipment: ['dumbbell'],
    exercises: {
      front_raise_dumbbell: { motion: 'dumbbell-front-raise' },
      front_raise_barbell: { equipment: ['barbell'] },
      front_raise_cable: { equipment: ['cable_machine'] },
      plate_front_raise: { equipment: ['weight_plate'] },
      overhead_plate_raise: {
        supporting: ['lateral_deltoid', 'trapezius', 'serratus_anterior'],
        equipment: ['weight_plate'],
      },
      front_raise_band: { ...withoutScale, equipment: ['resistance_band'] },
      front_raise_suspension: {
        ...withOwnBody,
        level: 'intermediate',
        supporting: ['lateral_deltoid', 'trapezius', 'gluteus_maximus'],
        equipment: ['suspension_trainer'],
      },
    },
  },
  {
    ...withWeights,
    ...reverseFly,
    level: 'beginner',
    equipment: ['dumbbell'],
    exercises: {
      dumbbell_reverse_fly: { animation: 'dumbbell-reverse-fly' },
      chest_supported_reverse_fly_dumbbell: { equipment: ['dumbbell', 'bench'] },
      rear_delt_reverse_fly_cable: { equipment: ['cable_machine'] },
      reverse_fly_single_arm_cable: { equipment: ['cable_machine'] },
      rear_delt_reverse_fly_machine: { equipment: null },
      face_pull: {
        mechanic: 'compound',
        primary: ['posterior_deltoid', 'trapezius'],
        supporting: ['rhomboids', 'infraspinatus', 'teres_minor', 'biceps_brachii'],
        equipment: ['cable_machine'],
      },
      band_pullaparts: { ...withoutScale, equipment: ['resistance_band'] },
      chest_supported_y_raise_dumbbell: { ...yRaise, equipment: ['dumbbell', 'bench'] },
      standing_y_raise_cable: { ...yRaise, equipment: ['cable_machine'] },
    },
  },
  {
    ...withWeights,
    ...uprightRow,
    level: 'intermediate',
    equipment: ['barbell'],
    exercises: {
      upright_row_barbell: {},
      upright_row_cable: { equipment: ['cable_machine'] },
      upright_row_dumbbell: { equipment: ['dumbbell'] },
    },
  },
  {
    ...withWeights,
    ...shrug,
    level: 'beginner',
    equipment: ['barbell'],
    exercises: {
      shrug_barbell: {},
      shrug_dumbbell: { equipment: ['dumbbell'], motion: 'dumbbell-shrug' },
      shrug_cable: { equipment: ['cable_machine'] },
      shrug_machine: { equipment: null },
      shrug_smith_machine: { equipment: ['smith_machine'] },
    },
  },
]
