/*
 * Describes presses, flies, push-ups and dips as groups of plain data. Small constants carry the
 * force, mechanic and muscles of a movement, and most build on one press base by spreading it and
 * replacing muscle lists. A group then spreads a training kind, then a movement, then adds level
 * and equipment. Where two of these set the same key the later one wins, so the order of the
 * spreads matters. Lists are replaced whole, not joined.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { anyWeight } from './anyWeight'
import { withOwnBody, withoutScale, withWeights } from './trainingKinds'

/**
 * Base of nearly every constant below. A change to force or mechanic here reaches the push-ups and
 * dips too, while a change to the muscles reaches only those that don't state their own.
 */
const press = {
  force: 'push',
  mechanic: 'compound',
  primary: ['pectoralis_major'],
  supporting: ['anterior_deltoid', 'triceps_brachii'],
} as const

/**
 * Moves the front shoulder from supporting to primary. Both lists have to be restated, since with
 * only `primary` replaced anterior_deltoid would stand in both.
 */
const inclinePress = {
  ...press,
  primary: ['pectoralis_major', 'anterior_deltoid'],
  supporting: ['triceps_brachii'],
} as const

/**
 * Turns the press round: triceps lead and the chest supports. It holds neither level nor
 * equipment, so close_grip_bench_press can use it as it is within the barbell group.
 */
const narrowPress = {
  ...press,
  primary: ['triceps_brachii'],
  supporting: ['pectoralis_major', 'anterior_deltoid'],
} as const

/**
 * Stands apart from `press` because the movement is an isolation and leaves the triceps out; later
 * edits to `press` don't reach it.
 */
const fly = {
  force: 'push',
  mechanic: 'isolation',
  primary: ['pectoralis_major'],
  supporting: ['anterior_deltoid'],
} as const

/**
 * Keeps the chest as sole primary muscle from `press` and adds the trunk muscles that hold the
 * body straight.
 */
const pushUp = {
  ...press,
  supporting: ['triceps_brachii', 'anterior_deltoid', 'serratus_anterior', 'rectus_abdominis'],
} as const

/**
 * Shared by the close-grip and diamond push-ups, which both add their own level after the spread.
 */
const narrowPushUp = {
  ...press,
  primary: ['triceps_brachii', 'pectoralis_major'],
  supporting: ['anterior_deltoid', 'serratus_anterior', 'rectus_abdominis'],
} as const

/**
 * Takes only force and mechanic from `press`. The chest drops to last among the supporting
 * muscles, as the shoulders lead in the pike and handstand push-ups.
 */
const overheadPushUp = {
  ...press,
  primary: ['anterior_deltoid', 'triceps_brachii'],
  supporting: ['lateral_deltoid', 'trapezius', 'serratus_anterior', 'pectoralis_major'],
} as const

/**
 * Chest and triceps are both primary here, which sets these dips apart from the triceps dips in
 * the same group.
 */
const chestDip = {
  ...press,
  primary: ['pectoralis_major', 'triceps_brachii'],
  supporting: ['anterior_deltoid'],
} as const

/**
 * The same object as `narrowPress`, not a copy, so editing that constant changes the close-grip
 * bench press and the triceps dips together.
 */
const tricepsDip = narrowPress

/**
 * Entries may cross their group's training kind: suspension_chest_fly spreads `withOwnBody` inside
 * a weighted group, and seated_dip_machine spreads `withWeights` inside the dip group. Such a
 * spread comes first, so that the entry's own fields win. In incline_push_ups and decline_push_up
 * the equipment is one element that is itself a pair, bench and box, a different shape from the
 * flat two-item lists elsewhere; keep the inner brackets. handstand_push_up leaves equipment to
 * its variants, wall or parallel bars.
 */
export const chestAndPushUps: readonly ExerciseGroup[] = [
  {
    ...withWeights,
    ...press,
    level: 'intermediate',
    equipment: ['barbell', 'bench', 'squat_rack'],
    exercises: {
      bench_press: { motion: 'bench-press' },
      bench_press_wide_grip_barbell: {},
      feet_up_bench_press_barbell: { supporting: ['anterior_deltoid', 'triceps_brachii', 'rectus_abdominis'] },
      decline_bench_press_barbell: {},
      incline_bench_press: { ...inclinePress, motion: 'incline-bench-press' },
      close_grip_bench_press: narrowPress,
      floor_press_barbell: {
        equipment: ['barbell', 'squat_rack'],
        supporting: ['triceps_brachii', 'anterior_deltoid'],
      },
    },
  },
  {
    ...withWeights,
    ...press,
    level: 'beginner',
    equipment: ['dumbbell', 'bench'],
    exercises: {
      dumbbell_bench_press: { motion: 'dumbbell-bench-press' },
      decline_bench_press_dumbbell: { level: 'intermediate' },
      incline_bench_press_dumbbell: inclinePress,
      dumbbell_squeeze_press: {},
      hex_press_dumbbell: {},
      floor_press_dumbbell: { equipment: ['dumbbell'] },
      plate_press: { equipment: ['weight_plate', 'bench'] },
      plate_squeeze_svend_press: { equipment: ['weight_plate'] },
    },
  },
  {
    ...withWeights,
    ...press,
    level: 'beginner',
    equipment: null,
    exercises: {
      chest_press_machine: {},
      iso_lateral_chest_press_machine: {},
      decline_bench_press_machine: {},
      incline_chest_press_machine: inclinePress,
      smith_machine_bench_press: { equipment: ['smith_machine', 'bench'], animation: 'smith-machine-bench-press' },
      decline_bench_press_smith_machine: { equipment: ['smith_machine', 'bench'] },
      incline_bench_press_smith_machine: { ...inclinePress, equipment: ['smith_machine', 'bench'] },
      bench_press_cable: { equipment: ['cable_machine', 'bench'] },
      chest_press_band: { ...withoutScale, equipment: ['resistance_band'] },
    },
  },
  {
    ...withWeights,
    ...fly,
    level: 'beginner',
    equipment: ['dumbbell', 'bench'],
    exercises: {
      chest_fly: {},
      decline_chest_fly_dumbbell: { level: 'intermediate' },
      incline_chest_fly_dumbbell: {},
      around_the_world: { level: 'intermediate', supporting: ['anterior_deltoid', 'latissimus_dorsi'] },
      butterfly_pec_deck: { equipment: null },
      chest_fly_machine: { equipment: null },
      cable_fly_crossovers: { equipment: ['cable_machine'] },
      low_cable_fly_crossovers: { equipment: ['cable_machine'] },
      single_arm_cable_crossover: { equipment: ['cable_machine'], supporting: ['anterior_deltoid', 'obliques'] },
      seated_chest_flys_cable: { equipment: ['cable_machine', 'bench'] },
      chest_fly_band: { ...withoutScale, equipment: ['resistance_band'] },
      suspension_chest_fly: {
        ...withOwnBody,
        level: 'intermediate',
        supporting: ['anterior_deltoid', 'serratus_anterior', 'rectus_abdominis'],
        equipment: ['suspension_trainer'],
        motion: 'trx-chest-fly',
      },
    },
  },
  {
    ...withOwnBody,
    ...pushUp,
    level: 'beginner',
    equipment: [],
    exercises: {
      push_up: { motion: 'push-up' },
      kneeling_push_up: { motion: 'kneeling-push-up' },
      incline_push_ups: { equipment: [['bench', 'box']], motion: 'incline-push-up' },
      decline_push_up: {
        level: 'intermediate',
        primary: ['pectoralis_major', 'anterior_deltoid'],
        supporting: ['triceps_brachii', 'serratus_anterior', 'rectus_abdominis'],
        equipment: [['bench', 'box']],
      },
      push_up_weighted: { level: 'intermediate', equipment: ['weight_plate'] },
      clap_push_ups: { level: 'advanced', force: 'dynamic' },
      ring_push_up: { level: 'intermediate', equipment: ['gym_rings'] },
      one_arm_push_up: {
        level: 'advanced',
        supporting: ['triceps_brachii', 'anterior_deltoid', 'obliques', 'rectus_abdominis'],
      },
      push_up_close_grip: { ...narrowPushUp, level: 'intermediate' },
      diamond_push_up: { ...narrowPushUp, level: 'intermediate' },
      plank_pushup: {
        level: 'intermediate',
        primary: ['triceps_brachii', 'rectus_abdominis'],
        supporting: ['pectoralis_major', 'anterior_deltoid', 'obliques'],
      },
      pike_push_up: { ...overheadPushUp, level: 'intermediate' },
      handstand_push_up: {
        ...overheadPushUp,
        level: 'advanced',
        variants: {
          wall_supported: { equipment: ['wall'], motion: 'handstand-push-up-wall' },
          freestanding_parallettes: { equipment: ['parallel_bars'], motion: 'handstand-push-up-parallettes' },
        },
      },
    },
  },
  {
    ...withOwnBody,
    ...chestDip,
    level: 'intermediate',
    equipment: ['parallel_bars'],
    exercises: {
      dip: { motion: 'parallel-bar-dip' },
      chest_dip_weighted: { level: 'advanced', equipment: ['parallel_bars', anyWeight] },
      chest_dip_assisted: { level: 'beginner', equipment: null },
      ring_dip: {
        level: 'advanced',
        supporting: ['anterior_deltoid', 'serratus_anterior', 'rectus_abdominis'],
        equipment: ['gym_rings'],
      },
      triceps_dip: { ...tricepsDip, motion: 'parallel-bar-dip' },
      triceps_dip_weighted: { ...tricepsDip, level: 'advanced', equipment: ['parallel_bars', anyWeight] },
      triceps_dip_assisted: { ...tricepsDip, level: 'beginner', equipment: null },
      bench_dips: { ...tricepsDip, level: 'beginner', equipment: ['bench'], motion: 'bench-dips' },
      floor_triceps_dip: { ...tricepsDip, level: 'beginner', equipment: [] },
      seated_dip_machine: { ...withWeights, ...tricepsDip, level: 'beginner', equipment: null },
    },
  },
]
