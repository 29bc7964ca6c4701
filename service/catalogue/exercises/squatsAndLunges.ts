/*
 * Lists squats, leg presses, lunges and step-ups, grouped by the way they are loaded and the
 * movement they share. The movement constants grow out of one base squat, so an edit there runs on
 * into the derived forms wherever they don't override it. A group joins one constant with a
 * training kind, a level and equipment, and its entries carry the differences. Keys are copied
 * from left to right, so an entry that spreads a constant has to put its own changes after it.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { anyWeight } from './anyWeight'
import { withOwnBody, withoutScale, withWeights } from './trainingKinds'

/**
 * The three constants below take force and mechanic from here; supportedSquat and lunge take
 * primary too, while wideSquat sets its own. All three rewrite supporting, so a muscle added to
 * that list here reaches the groups that spread squat directly, but not the derived forms.
 */
const squat = {
  force: 'push',
  mechanic: 'compound',
  primary: ['quadriceps', 'gluteus_maximus'],
  supporting: ['adductors', 'hamstrings', 'erector_spinae'],
} as const

/** A back that is held, or hardly loaded, has nothing to do. */
const supportedSquat = { ...squat, supporting: ['adductors', 'hamstrings'] } as const

/**
 * The wide stance turns the adductors from helpers into a primary muscle. supporting is rewritten
 * along with it, as the adductors would otherwise stand in both lists. Used whole, it sets neither
 * level nor equipment: sumo_squat_barbell stays 'intermediate' with barbell and rack,
 * sumo_squat_dumbbell 'beginner' with a dumbbell.
 */
const wideSquat = {
  ...squat,
  primary: ['quadriceps', 'gluteus_maximus', 'adductors'],
  supporting: ['hamstrings', 'erector_spinae'],
} as const

/**
 * With the feet split, the hip has to keep the pelvis level, so gluteus_medius takes the place of
 * erector_spinae. The quadriceps and gluteus_maximus stay primary through squat. The weighted and
 * the own-body lunges both start from this.
 */
const lunge = { ...squat, supporting: ['hamstrings', 'adductors', 'gluteus_medius'] } as const

/**
 * Equipment comes in three shapes. An empty list is the default of the own-body groups, null is
 * the default of the machine group and stays for entries such as squat_machine that name no code,
 * and an inner list holds pieces that can replace one another: step_up has ['dumbbell', ['box',
 * 'bench']], a dumbbell plus a box or a bench. An entry may also change how it is recorded:
 * wall_sit turns 'bodyweight_set' into 'timed_hold' and its force into 'static', while squat_band
 * keeps the schema and moves from 'calisthenics' to 'strength'.
 */
export const squatsAndLunges: readonly ExerciseGroup[] = [
  {
    ...withWeights,
    ...squat,
    level: 'intermediate',
    equipment: ['barbell', 'squat_rack'],
    exercises: {
      back_squat: { motion: 'barbell-back-squat' },
      full_squat: {},
      pause_squat_barbell: {},
      box_squat: { equipment: ['barbell', 'squat_rack', 'box'] },
      front_squat_barbell: {
        motion: 'barbell-front-squat',
        supporting: ['adductors', 'erector_spinae', 'rectus_abdominis', 'trapezius'],
      },
      zercher_squat: {
        level: 'advanced',
        supporting: ['adductors', 'erector_spinae', 'rectus_abdominis', 'biceps_brachii'],
      },
      overhead_squat: {
        level: 'advanced',
        supporting: ['adductors', 'erector_spinae', 'anterior_deltoid', 'lateral_deltoid', 'trapezius'],
      },
      sumo_squat_barbell: wideSquat,
    },
  },
  {
    ...withWeights,
    ...supportedSquat,
    level: 'beginner',
    equipment: null,
    exercises: {
      squat_smith_machine: { equipment: ['smith_machine'] },
      hack_squat: { equipment: ['hack_squat'] },
      hack_squat_ac5a4c58: { equipment: ['hack_squat'] },
      squat_machine: {},
      pendulum_squat_machine: { level: 'intermediate' },
      belt_squat_machine: {},
      leg_press: { equipment: ['leg_press'], motion: 'leg-press' },
      leg_press_horizontal_machine: { equipment: ['leg_press'] },
      single_leg_press_machine: { equipment: ['leg_press'] },
    },
  },
  {
    ...withWeights,
    ...squat,
    level: 'beginner',
    equipment: ['dumbbell'],
    exercises: {
      goblet_squat: {
        equipment: [['dumbbell', 'kettlebell']],
        motion: 'goblet-squat',
        supporting: ['adductors', 'hamstrings', 'erector_spinae', 'rectus_abdominis'],
      },
      squat_dumbbell: { motion: 'dumbbell-squat' },
      sumo_squat_dumbbell: wideSquat,
      sumo_squat_kettlebell: { ...wideSquat, equipment: ['kettlebell'] },
      sissy_squat_weighted: {
        level: 'advanced',
        mechanic: 'isolation',
        primary: ['quadriceps'],
        supporting: ['hip_flexors', 'rectus_abdominis'],
        equipment: [anyWeight],
      },
    },
  },
  {
    ...withOwnBody,
    ...supportedSquat,
    level: 'beginner',
    equipment: [],
    exercises: {
      squat_bodyweight: { motion: 'bodyweight-squat' },
      sumo_squat: { ...wideSquat, supporting: ['hamstrings'], motion: 'sumo-bodyweight-squat' },
      squat_suspension: { equipment: ['suspension_trainer'] },
      squat_band: { ...withoutScale, equipment: ['resistance_band'] },
      lateral_squat: { ...wideSquat, supporting: ['hamstrings', 'gluteus_medius'] },
      cossack_squat: {
        ...wideSquat,
        level: 'intermediate',
        supporting: ['hamstrings', 'gluteus_medius'],
        animation: 'cossack-squat',
      },
      assisted_pistol_squats: {
        level: 'intermediate',
        equipment: [['suspension_trainer', 'squat_rack']],
        supporting: ['hamstrings', 'adductors', 'gluteus_medius'],
      },
      pistol_squat: {
        level: 'advanced',
        supporting: ['hamstrings', 'adductors', 'gluteus_medius', 'hip_flexors', 'rectus_abdominis'],
      },
      wall_sit: { schema: 'timed_hold', force: 'static', equipment: ['wall'], supporting: ['adductors'] },
      jump_squat: { level: 'intermediate', force: 'dynamic', supporting: ['hamstrings', 'gastrocnemius'] },
      frog_jumps: { level: 'intermediate', force: 'dynamic', supporting: ['adductors', 'hamstrings', 'gastrocnemius'] },
    },
  },
  {
    ...withWeights,
    ...lunge,
    level: 'intermediate',
    equipment: ['dumbbell'],
    exercises: {
      barbell_lunge: { equipment: ['barbell', 'squat_rack'] },
      reverse_lunge_barbell: { equipment: ['barbell', 'squat_rack'] },
      bulgarian_split_squat_barbell: { equipment: ['barbell', 'squat_rack', 'bench'] },
      lunge_dumbbell: { level: 'beginner' },
      reverse_lunge_dumbbell: { level: 'beginner', motion: 'dumbbell-reverse-lunge' },
      split_squat: { level: 'beginner', motion: 'dumbbell-split-squat' },
      step_up: { level: 'beginner', equipment: ['dumbbell', ['box', 'bench']] },
      walking_lunge: { equipment: [['dumbbell', 'kettlebell']] },
      walking_lunge_dumbbell: {},
      walking_lunge_sandbag: {
        equipment: null,
        supporting: ['hamstrings', 'adductors', 'gluteus_medius', 'rectus_abdominis', 'erector_spinae'],
      },
      curtsy_lunge_dumbbell: {
        primary: ['quadriceps', 'gluteus_maximus', 'gluteus_medius'],
        supporting: ['adductors', 'hamstrings'],
      },
      overhead_dumbbell_lunge: {
        level: 'advanced',
        supporting: ['hamstrings', 'gluteus_medius', 'anterior_deltoid', 'lateral_deltoid', 'rectus_abdominis'],
      },
    },
  },
  {
    ...withOwnBody,
    ...lunge,
    level: 'beginner',
    equipment: [],
    exercises: {
      lunge: { motion: 'forward-lunge' },
      reverse_lunge: { motion: 'reverse-lunge' },
      walking_lunge_bodyweight: {},
      step_up_bodyweight: { equipment: [['box', 'bench']] },
      lateral_lunge: {
        primary: ['quadriceps', 'gluteus_maximus', 'adductors'],
        supporting: ['hamstrings', 'gluteus_medius'],
        motion: 'lateral-lunge',
      },
      bulgarian_split_squat: {
        level: 'intermediate',
        equipment: [['bench', 'box']],
        motion: 'bulgarian-split-squat',
      },
      jumping_lunge: {
        level: 'intermediate',
        force: 'dynamic',
        supporting: ['hamstrings', 'adductors', 'gastrocnemius'],
      },
    },
  },
]
