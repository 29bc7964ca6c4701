/*
 * Describes deadlifts, hinges, back extensions, hip thrusts, glute and hip work, leg curls and leg
 * extensions as groups of plain data. Each movement constant gives force, mechanic and muscles but
 * no level or equipment, which the groups add. A group spreads its training kind first and its
 * movement second, and entries then replace single fields or whole lists. Some entries spread
 * another training kind again, where a floor or band exercise sits among weighted ones.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { anyWeight } from './anyWeight'
import { withOwnBody, withoutScale, withWeights } from './trainingKinds'

/**
 * Base for hip-led pulls, with the hamstrings named before the glutes. Entries such as
 * cable_pull_through name the same two the other way round, a difference that sorting the lists
 * would erase.
 */
const hinge = {
  force: 'pull',
  mechanic: 'compound',
  primary: ['hamstrings', 'gluteus_maximus'],
  supporting: ['erector_spinae', 'adductors', 'forearm_flexors'],
} as const

/**
 * Takes only force and mechanic from `hinge`, since both muscle lists are replaced. The lower back
 * moves up to primary, and the quadriceps join for the push off the floor.
 */
const fromTheFloor = {
  ...hinge,
  primary: ['gluteus_maximus', 'hamstrings', 'erector_spinae'],
  supporting: ['quadriceps', 'adductors', 'trapezius', 'latissimus_dorsi', 'forearm_flexors'],
} as const

/**
 * Swaps forearm_flexors for gluteus_medius, which steadies the hip on one leg. The primary muscles
 * still come from `hinge`.
 */
const oneLegHinge = { ...hinge, supporting: ['erector_spinae', 'gluteus_medius', 'adductors'] } as const

/**
 * Written out in full although force and mechanic match `hinge`, so a change there doesn't reach
 * the back extensions.
 */
const backExtension = {
  force: 'pull',
  mechanic: 'compound',
  primary: ['erector_spinae'],
  supporting: ['gluteus_maximus', 'hamstrings'],
} as const

/**
 * A push led by the glutes alone, with the hamstrings only supporting, unlike the hinges above
 * where both are primary.
 */
const thrust = {
  force: 'push',
  mechanic: 'compound',
  primary: ['gluteus_maximus'],
  supporting: ['hamstrings', 'quadriceps', 'adductors'],
} as const

/**
 * For the bodyweight group. It drops the quadriceps and adductors for the abdominals; the
 * single-leg entries replace the list once more to add gluteus_medius.
 */
const bridge = { ...thrust, supporting: ['hamstrings', 'rectus_abdominis'] } as const

/**
 * Same lead muscle as `thrust`, but an isolation with one supporting muscle, so it doesn't build
 * on that constant.
 */
const kickback = {
  force: 'push',
  mechanic: 'isolation',
  primary: ['gluteus_maximus'],
  supporting: ['hamstrings'],
} as const

/**
 * Moving the leg outward. The two hip_adduction entries share the group but work the other way, so
 * they replace force, `primary` and `supporting`. The empty `supporting` list is needed there, as
 * gluteus_maximus would otherwise remain from here.
 */
const abduction = {
  force: 'push',
  mechanic: 'isolation',
  primary: ['gluteus_medius'],
  supporting: ['gluteus_maximus'],
} as const

/**
 * Isolation by default. glute_ham_raise sets `compound` for itself because the hips and back work
 * along, while nordic_curl only lengthens the supporting list.
 */
const legCurl = {
  force: 'pull',
  mechanic: 'isolation',
  primary: ['hamstrings'],
  supporting: ['gastrocnemius'],
} as const

/**
 * Levels depend on the group an entry sits in: single_leg_romanian_deadlift_barbell states
 * `advanced`, while the dumbbell form says nothing and stays at the group's `intermediate`. Moving
 * an entry to another group can therefore change it silently.
 * back_extension_weighted_hyperextension and back_extension_machine spread `withWeights` to leave
 * the bodyweight kind of their group. reverse_hyperextension nests bench and back extension bench
 * as one element of its equipment, so keep the inner brackets. The last group spells out its
 * fields, as no constant here fits a quadriceps isolation.
 */
export const hipsAndHamstrings: readonly ExerciseGroup[] = [
  {
    ...withWeights,
    ...fromTheFloor,
    level: 'intermediate',
    equipment: ['barbell'],
    exercises: {
      deadlift: { motion: 'barbell-deadlift' },
      sumo_deadlift: {
        primary: ['gluteus_maximus', 'quadriceps', 'adductors'],
        supporting: ['hamstrings', 'erector_spinae', 'trapezius', 'forearm_flexors'],
      },
      rack_pull: { equipment: ['barbell', 'squat_rack'] },
      deadlift_high_pull: {
        level: 'advanced',
        force: 'dynamic',
        supporting: ['quadriceps', 'trapezius', 'lateral_deltoid', 'forearm_flexors'],
      },
      trap_bar_deadlift: {
        level: 'beginner',
        primary: ['quadriceps', 'gluteus_maximus'],
        supporting: ['hamstrings', 'erector_spinae', 'trapezius', 'forearm_flexors'],
        equipment: ['trap_bar'],
      },
      deadlift_smith_machine: { level: 'beginner', equipment: ['smith_machine'] },
      deadlift_dumbbell: { level: 'beginner', equipment: ['dumbbell'] },
      deadlift_band: { ...withoutScale, level: 'beginner', equipment: ['resistance_band'] },
    },
  },
  {
    ...withWeights,
    ...hinge,
    level: 'intermediate',
    equipment: ['barbell'],
    exercises: {
      romanian_deadlift: { motion: 'barbell-romanian-deadlift' },
      straight_leg_deadlift: {},
      good_morning: {
        equipment: ['barbell', 'squat_rack'],
        primary: ['hamstrings', 'erector_spinae'],
        supporting: ['gluteus_maximus', 'adductors'],
      },
      romanian_deadlift_smith_machine: { level: 'beginner', equipment: ['smith_machine'] },
      dumbbell_rdl: { level: 'beginner', equipment: ['dumbbell'], motion: 'dumbbell-romanian-deadlift' },
      single_leg_romanian_deadlift_barbell: { ...oneLegHinge, level: 'advanced' },
      single_leg_romanian_deadlift_dumbbell: { ...oneLegHinge, equipment: ['dumbbell'] },
      cable_pull_through: {
        level: 'beginner',
        primary: ['gluteus_maximus', 'hamstrings'],
        supporting: ['erector_spinae'],
        equipment: ['cable_machine'],
      },
      kettlebell_swing: {
        force: 'dynamic',
        primary: ['gluteus_maximus', 'hamstrings'],
        supporting: ['erector_spinae', 'rectus_abdominis', 'latissimus_dorsi', 'forearm_flexors'],
        equipment: ['kettlebell'],
      },
    },
  },
  {
    ...withOwnBody,
    ...backExtension,
    level: 'beginner',
    equipment: ['back_extension_bench'],
    exercises: {
      back_extension: {},
      back_extension_weighted_hyperextension: {
        ...withWeights,
        level: 'intermediate',
        equipment: ['back_extension_bench', anyWeight],
      },
      back_extension_machine: { ...withWeights, mechanic: 'isolation', supporting: [], equipment: null },
      reverse_hyperextension: {
        primary: ['gluteus_maximus', 'hamstrings'],
        supporting: ['erector_spinae'],
        equipment: [['bench', 'back_extension_bench']],
      },
      superman: { equipment: [] },
    },
  },
  {
    ...withWeights,
    ...thrust,
    level: 'intermediate',
    equipment: ['barbell', 'bench'],
    exercises: {
      hip_thrust: { motion: 'hip-thrust' },
      hip_thrust_smith_machine: { level: 'beginner', equipment: ['smith_machine', 'bench'] },
      hip_thrust_machine: { level: 'beginner', equipment: null },
      hip_thrust_dumbbell: { level: 'beginner', equipment: ['dumbbell', 'bench'] },
      single_leg_hip_thrust_dumbbell: {
        supporting: ['hamstrings', 'gluteus_medius', 'quadriceps'],
        equipment: ['dumbbell', 'bench'],
      },
      glute_bridge_barbell: { supporting: ['hamstrings'], equipment: ['barbell'] },
      partial_glute_bridge_barbell: { supporting: ['hamstrings'], equipment: ['barbell'] },
      frog_pumps_dumbbell: {
        level: 'beginner',
        supporting: ['gluteus_medius', 'adductors'],
        equipment: ['dumbbell'],
      },
    },
  },
  {
    ...withOwnBody,
    ...bridge,
    level: 'beginner',
    equipment: [],
    exercises: {
      glute_bridge: { motion: 'glute-bridge' },
      single_leg_glute_bridge: {
        supporting: ['hamstrings', 'gluteus_medius', 'rectus_abdominis'],
        animation: 'single-leg-glute-bridge',
      },
      hip_thrust_bodyweight: { equipment: ['bench'] },
      single_leg_hip_thrust: {
        level: 'intermediate',
        supporting: ['hamstrings', 'gluteus_medius', 'quadriceps'],
        equipment: ['bench'],
      },
    },
  },
  {
    ...withWeights,
    ...kickback,
    level: 'beginner',
    equipment: null,
    exercises: {
      glute_kickback_machine: {},
      rear_kick_machine: {},
      standing_cable_glute_kickbacks: { equipment: ['cable_machine'] },
      glute_kickback_on_floor: { ...withOwnBody, equipment: [], motion: 'quadruped-hip-extension' },
    },
  },
  {
    ...withWeights,
    ...abduction,
    level: 'beginner',
    equipment: null,
    exercises: {
      hip_abduction_machine: {},
      hip_abduction_cable: { equipment: ['cable_machine'] },
      lateral_band_walks: {
        ...withoutScale,
        supporting: ['gluteus_maximus', 'quadriceps'],
        equipment: ['resistance_band'],
      },
      clamshell: { ...withOwnBody, equipment: [] },
      fire_hydrants: { ...withOwnBody, equipment: [] },
      lateral_leg_raises: { ...withOwnBody, equipment: [] },
      hip_adduction_machine: { force: 'pull', primary: ['adductors'], supporting: [] },
      hip_adduction_cable: { force: 'pull', primary: ['adductors'], supporting: [], equipment: ['cable_machine'] },
    },
  },
  {
    ...withWeights,
    ...legCurl,
    level: 'beginner',
    equipment: ['leg_curl'],
    exercises: {
      leg_curl: {},
      seated_leg_curl_machine: { motion: 'seated-leg-curl' },
      standing_leg_curls: {},
      nordic_curl: {
        ...withOwnBody,
        level: 'advanced',
        supporting: ['gastrocnemius', 'gluteus_maximus', 'erector_spinae'],
        equipment: ['nordic_bench'],
      },
      glute_ham_raise: {
        ...withOwnBody,
        level: 'advanced',
        mechanic: 'compound',
        supporting: ['gluteus_maximus', 'erector_spinae', 'gastrocnemius'],
        equipment: ['back_extension_bench'],
      },
    },
  },
  {
    ...withWeights,
    force: 'push',
    mechanic: 'isolation',
    level: 'beginner',
    primary: ['quadriceps'],
    supporting: [],
    equipment: ['leg_extension'],
    exercises: {
      leg_extension: { motion: 'leg-extension' },
      single_leg_extensions: {},
    },
  },
]
