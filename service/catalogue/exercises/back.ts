/*
 * Lists the exercises for the back, from rows and pulldowns to pull-ups and front levers, with
 * their muscles, level, equipment, pictures and variants. Movement constants hold what several
 * exercises share, and some build on others by spreading them and replacing lists. Groups combine
 * a training kind, a movement, a level and the usual equipment; their exercises state only the
 * differences. Unlike force and mechanic, the level is not part of the movement constants, so each
 * group has to set it.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { anyWeight } from './anyWeight'
import { withOwnBody, withoutScale, withWeights } from './trainingKinds'

/**
 * The base of the bent over and the wide rows. It has no level because its groups differ: rows
 * with a bench or a cable are set to beginner, bent over ones to intermediate.
 */
const row = {
  force: 'pull',
  mechanic: 'compound',
  primary: ['latissimus_dorsi', 'rhomboids', 'trapezius'],
  supporting: ['biceps_brachii', 'posterior_deltoid', 'brachialis'],
} as const

/** Bent over without support, the lower back works all the time. */
const bentOverRow = {
  ...row,
  supporting: ['biceps_brachii', 'posterior_deltoid', 'erector_spinae', 'forearm_flexors'],
} as const

/**
 * The posterior_deltoid rises to primary and the latissimus_dorsi drops to supporting, the reverse
 * of the plain row. Two cable exercises use this object directly as their entry, so a change here
 * affects both.
 */
const wideRow = {
  ...row,
  primary: ['rhomboids', 'trapezius', 'posterior_deltoid'],
  supporting: ['latissimus_dorsi', 'biceps_brachii'],
} as const

/**
 * Pull-ups and chin-ups build on this as well and take over force and mechanic. A change to these
 * two values therefore reaches the bodyweight group further down.
 */
const pulldown = {
  force: 'pull',
  mechanic: 'compound',
  primary: ['latissimus_dorsi'],
  supporting: ['biceps_brachii', 'rhomboids', 'trapezius', 'posterior_deltoid'],
} as const

/**
 * Counted as isolation, with the triceps_brachii helping in place of the biceps_brachii of the
 * other pulls. The dumbbell and barbell pullovers bring their own muscle lists.
 */
const pullover = {
  force: 'pull',
  mechanic: 'isolation',
  primary: ['latissimus_dorsi'],
  supporting: ['triceps_brachii', 'posterior_deltoid'],
} as const

/**
 * Keeps the primary muscle of the pulldown. The supporting list is written out anew: brachialis
 * and forearm_flexors come in and the posterior_deltoid drops out.
 */
const pullUp = {
  ...pulldown,
  supporting: ['biceps_brachii', 'brachialis', 'rhomboids', 'trapezius', 'forearm_flexors'],
} as const

/**
 * The biceps_brachii is primary here, so it must not stay in the supporting list. The guidance is
 * built from both lists without removing duplicates and would show the muscle twice. Chin-ups sit
 * in the pull-up group and override its muscles by spreading this first in their entries.
 */
const chinUp = {
  ...pulldown,
  primary: ['latissimus_dorsi', 'biceps_brachii'],
  supporting: ['brachialis', 'rhomboids', 'trapezius', 'forearm_flexors'],
} as const

/**
 * Static fits the held positions. The front_lever_raise shares the muscles but moves, so its entry
 * sets the force back to 'pull'. The lock_off and dead_hang entries in the same group bring their
 * own muscles and keep the static force.
 */
const frontLever = {
  force: 'static',
  mechanic: 'compound',
  primary: ['latissimus_dorsi', 'rectus_abdominis'],
  supporting: ['posterior_deltoid', 'triceps_brachii', 'obliques', 'gluteus_maximus', 'forearm_flexors'],
} as const

/** From the first position to the last one before the full lever. */
const leverVariants = {
  tuck: { level: 'intermediate' },
  advanced_tuck: { level: 'intermediate' },
  single_leg: { level: 'advanced' },
  straddle: { level: 'advanced' },
  bent_leg: { level: 'advanced' },
  with_band: { level: 'intermediate', equipment: ['pull_up_bar', 'resistance_band'] },
} as const

/**
 * A nested list such as anyWeight counts as one need: ['pull_up_bar', anyWeight] is the bar and
 * one of three weights. Variants state only their own differences, so bent_over_two_arm names the
 * dumbbell alone and thereby drops the bench. Both lever exercises share leverVariants, but only
 * the hold adds pictures. There, motion: null says that the variant has no picture, while
 * with_band leaves the key out and its guidance says nothing about one.
 */
export const back: readonly ExerciseGroup[] = [
  {
    ...withWeights,
    ...bentOverRow,
    level: 'intermediate',
    equipment: ['barbell'],
    exercises: {
      barbell_row: { motion: 'barbell-bent-over-row' },
      pendlay_row: {},
      t_bar_row: {},
      landmine_row: {},
      meadows_rows_barbell: {},
      bent_over_row_smith_machine: { level: 'beginner', equipment: ['smith_machine'] },
      bent_over_row_dumbbell: { level: 'beginner', equipment: ['dumbbell'], motion: 'dumbbell-bent-over-row' },
      gorilla_row_kettlebell: { equipment: ['kettlebell'] },
      renegade_row_dumbbell: {
        level: 'advanced',
        supporting: ['biceps_brachii', 'rectus_abdominis', 'obliques', 'triceps_brachii', 'pectoralis_major'],
        equipment: ['dumbbell'],
      },
      bent_over_row_band: { ...withoutScale, level: 'beginner', equipment: ['resistance_band'] },
    },
  },
  {
    ...withWeights,
    ...row,
    level: 'beginner',
    equipment: ['dumbbell', 'bench'],
    exercises: {
      dumbbell_row: {
        motion: 'bench-dumbbell-row',
        variants: { bent_over_two_arm: { equipment: ['dumbbell'], motion: 'dumbbell-bent-over-row' } },
      },
      chest_supported_incline_row_dumbbell: {},
      seal_row_dumbbell: { equipment: ['dumbbell', 'bench', 'box'] },
      seal_row_barbell: { level: 'intermediate', equipment: ['barbell', 'bench', 'box'] },
      one_arm_kettlebell_row: { equipment: ['kettlebell'], animation: 'one-arm-kettlebell-row' },
      chest_supported_t_bar_row: { equipment: null },
      row: { equipment: null },
    },
  },
  {
    ...withWeights,
    ...row,
    level: 'beginner',
    equipment: ['cable_machine'],
    exercises: {
      seated_cable_row: { motion: 'seated-cable-row' },
      single_arm_cable_row: {},
      seated_cable_row_bar_grip: wideRow,
      seated_cable_row_bar_wide_grip: wideRow,
      squat_row: {
        primary: ['latissimus_dorsi', 'quadriceps', 'gluteus_maximus'],
        supporting: ['rhomboids', 'trapezius', 'biceps_brachii', 'hamstrings'],
      },
      seated_row_machine: { equipment: null },
      iso_lateral_row_machine: { equipment: null },
      iso_lateral_low_row: { equipment: null },
      iso_lateral_high_row_machine: { equipment: null },
    },
  },
  {
    ...withOwnBody,
    ...row,
    level: 'beginner',
    equipment: ['gym_rings'],
    exercises: {
      ring_row: {},
      inverted_row: { equipment: [['squat_rack', 'smith_machine', 'pull_up_bar']] },
      low_row_suspension: { equipment: ['suspension_trainer'] },
    },
  },
  {
    ...withWeights,
    ...pulldown,
    level: 'beginner',
    equipment: ['lat_pulldown'],
    exercises: {
      lat_pulldown: { motion: 'lat-pulldown' },
      lat_pulldown_close_grip_cable: { equipment: [['lat_pulldown', 'cable_machine']] },
      reverse_grip_lat_pulldown_cable: {
        primary: ['latissimus_dorsi', 'biceps_brachii'],
        supporting: ['rhomboids', 'trapezius'],
        equipment: [['lat_pulldown', 'cable_machine']],
      },
      single_arm_lat_pulldown: { equipment: [['lat_pulldown', 'cable_machine']] },
      lat_pulldown_machine: {},
      vertical_traction_machine: {},
      lat_pulldown_band: { ...withoutScale, equipment: ['resistance_band'] },
      kneeling_pulldown_band: { ...withoutScale, equipment: ['resistance_band'] },
    },
  },
  {
    ...withWeights,
    ...pullover,
    level: 'beginner',
    equipment: ['cable_machine'],
    exercises: {
      straight_arm_lat_pulldown_cable: {},
      rope_straight_arm_pulldown: {},
      pullover_machine: { supporting: ['triceps_brachii', 'pectoralis_major'], equipment: null },
      pullover_dumbbell: {
        level: 'intermediate',
        primary: ['latissimus_dorsi', 'pectoralis_major'],
        supporting: ['triceps_brachii', 'serratus_anterior'],
        equipment: ['dumbbell', 'bench'],
      },
      bent_arm_barbell_pullover: {
        level: 'intermediate',
        supporting: ['pectoralis_major', 'triceps_brachii', 'serratus_anterior'],
        equipment: ['barbell', 'bench'],
        animation: 'bent-arm-barbell-pullover',
      },
    },
  },
  {
    ...withOwnBody,
    ...pullUp,
    level: 'intermediate',
    equipment: ['pull_up_bar'],
    exercises: {
      pull_up: { motion: 'pull-up' },
      wide_pull_up: {},
      sternum_pull_up_gironda: { level: 'advanced' },
      kipping_pull_up: {
        level: 'advanced',
        force: 'dynamic',
        supporting: ['biceps_brachii', 'rhomboids', 'rectus_abdominis', 'hip_flexors', 'forearm_flexors'],
      },
      ring_pull_up: { equipment: ['gym_rings'] },
      pull_up_weighted: { level: 'advanced', equipment: ['pull_up_bar', anyWeight] },
      weighted_pull_up: { level: 'advanced', equipment: ['pull_up_bar', anyWeight] },
      pull_up_band: { level: 'beginner', equipment: ['pull_up_bar', 'resistance_band'] },
      pull_up_assisted: { level: 'beginner', equipment: null },
      negative_pull_up: { level: 'beginner' },
      scapular_pull_up: {
        level: 'beginner',
        mechanic: 'isolation',
        primary: ['trapezius', 'latissimus_dorsi'],
        supporting: ['rhomboids', 'serratus_anterior', 'forearm_flexors'],
        motion: 'scapular-pull-up',
      },
      chin_up: { ...chinUp, motion: 'chin-up' },
      chin_up_weighted: { ...chinUp, level: 'advanced', equipment: ['pull_up_bar', anyWeight] },
      chin_up_assisted: { ...chinUp, level: 'beginner', equipment: null },
      muscle_up: {
        level: 'advanced',
        primary: ['latissimus_dorsi', 'pectoralis_major', 'triceps_brachii'],
        supporting: ['biceps_brachii', 'anterior_deltoid', 'trapezius', 'rectus_abdominis', 'forearm_flexors'],
        variants: { rings_false_grip: { equipment: ['gym_rings'], motion: 'ring-muscle-up-false-grip' } },
      },
    },
  },
  {
    ...withOwnBody,
    ...frontLever,
    level: 'advanced',
    equipment: ['pull_up_bar'],
    exercises: {
      front_lever: {
        schema: 'timed_hold',
        motion: 'front-lever',
        variants: {
          tuck: { ...leverVariants.tuck, motion: 'front-lever-tuck' },
          advanced_tuck: { ...leverVariants.advanced_tuck, motion: null },
          single_leg: { ...leverVariants.single_leg, motion: 'front-lever-single-leg' },
          straddle: { ...leverVariants.straddle, motion: null },
          bent_leg: { ...leverVariants.bent_leg, motion: null },
          with_band: leverVariants.with_band,
        },
      },
      front_lever_raise: { force: 'pull', variants: leverVariants },
      lock_off: {
        schema: 'timed_hold',
        level: 'intermediate',
        primary: ['biceps_brachii', 'latissimus_dorsi'],
        supporting: ['brachialis', 'rhomboids', 'trapezius', 'forearm_flexors'],
      },
      dead_hang: {
        schema: 'timed_hold',
        level: 'beginner',
        mechanic: 'isolation',
        primary: ['forearm_flexors'],
        supporting: ['latissimus_dorsi', 'trapezius'],
      },
    },
  },
]
