/*
 * Describes climbing sessions, finger strength work and pushing work for the opposing muscles as
 * three groups of plain data, each with its own `schema`.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { anyWeight } from './anyWeight'

/**
 * Leaves out `schema`, `supporting` and `equipment`, so a group that spreads it has to supply
 * them.
 */
const fingers = {
  category: 'climbing',
  force: 'static',
  mechanic: 'isolation',
  level: 'intermediate',
  primary: ['forearm_flexors'],
} as const

/**
 * bouldering replaces the equipment list to drop the rope kit, and takes a schema of its own.
 * no_hang_finger_lift is a timed hold rather than repeaters, and restates `supporting` to leave
 * out latissimus_dorsi.
 */
export const climbing: readonly ExerciseGroup[] = [
  {
    category: 'climbing',
    schema: 'route_climbing_session',
    force: 'pull',
    mechanic: 'compound',
    level: 'beginner',
    wholeBody: true,
    primary: ['forearm_flexors', 'latissimus_dorsi'],
    supporting: ['biceps_brachii', 'brachialis', 'rhomboids', 'trapezius', 'rectus_abdominis', 'quadriceps'],
    equipment: ['climbing_wall', 'climbing_rope_kit'],
    exercises: {
      climbing: {},
      bouldering: { schema: 'bouldering_session', equipment: ['climbing_wall'] },
    },
  },
  {
    ...fingers,
    schema: 'hangboard_repeater_set',
    supporting: ['latissimus_dorsi', 'trapezius'],
    equipment: ['hangboard'],
    exercises: {
      hangboard_repeaters: {},
      no_hang_finger_lift: {
        schema: 'timed_hold',
        supporting: ['trapezius'],
        equipment: ['grip_block', anyWeight],
      },
    },
  },
  {
    category: 'climbing',
    schema: 'timed_activity',
    force: 'push',
    mechanic: 'compound',
    level: 'beginner',
    primary: ['pectoralis_major', 'triceps_brachii'],
    supporting: ['anterior_deltoid', 'posterior_deltoid', 'infraspinatus', 'serratus_anterior'],
    equipment: ['resistance_band'],
    exercises: { antagonist_conditioning: {} },
  },
]
