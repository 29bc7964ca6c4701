/*
 * Describes neck and shoulder mobility, warm-ups, stretching, yoga and related sessions as three
 * groups of plain data. The first is made of small dynamic movements with named muscles; the other
 * two share a base without force, mechanic or muscles, which entries fill in where they can.
 */
import type { ExerciseGroup } from '../exerciseGroup'

/**
 * Sets no muscles or schema, so the group that spreads it supplies both.
 */
const gentle = { force: 'dynamic', mechanic: 'isolation', level: 'beginner' } as const

/**
 * Treats a session as whole-body work with empty muscle lists. warm_up and tai_chi take it
 * unchanged.
 */
const practice = {
  schema: 'timed_activity',
  force: null,
  mechanic: null,
  level: 'beginner',
  wholeBody: true,
  primary: [],
  supporting: [],
  equipment: [],
} as const

/** What standing poses, planks and the downward dog ask for. */
const flowing = {
  primary: ['quadriceps', 'anterior_deltoid'],
  supporting: ['transversus_abdominis', 'hamstrings', 'erector_spinae'],
} as const

/**
 * shoulder_preparation and downward_dog target certain muscles, so they set `wholeBody` to
 * undefined; leaving the key out would not undo the true from `practice`. downward_dog is held
 * still, hence its own schema, force and mechanic. yoga uses the `flowing` object itself, whereas
 * yoga_flow spreads it to add variants, of which only vinyasa raises the level.
 */
export const mobilityAndYoga: readonly ExerciseGroup[] = [
  {
    category: 'mobility',
    schema: 'timed_activity',
    ...gentle,
    primary: ['neck'],
    supporting: ['trapezius'],
    equipment: [],
    exercises: {
      neck_rotation: { motion: 'neck-rotation' },
      neck_side_tilt: { motion: 'neck-side-tilt' },
      shoulder_roll: { primary: ['trapezius'], supporting: ['rhomboids'], motion: 'shoulder-roll' },
      shoulder_blade_squeeze: { primary: ['rhomboids', 'trapezius'], supporting: [], motion: 'shoulder-blade-squeeze' },
      standing_torso_rotation: {
        primary: ['obliques'],
        supporting: ['erector_spinae'],
        motion: 'standing-torso-rotation',
      },
    },
  },
  {
    category: 'mobility',
    ...practice,
    exercises: {
      warm_up: {},
      stretching_session: {},
      foam_rolling: { equipment: ['foam_roller'] },
      shoulder_preparation: {
        wholeBody: undefined,
        primary: ['infraspinatus', 'posterior_deltoid'],
        supporting: ['trapezius', 'rhomboids', 'teres_minor', 'serratus_anterior'],
        equipment: ['resistance_band'],
      },
      downward_dog: {
        wholeBody: undefined,
        force: 'static',
        mechanic: 'compound',
        schema: 'timed_hold',
        primary: ['hamstrings', 'anterior_deltoid'],
        supporting: ['gastrocnemius', 'latissimus_dorsi', 'triceps_brachii'],
      },
    },
  },
  {
    category: 'mind_body',
    ...practice,
    exercises: {
      yoga: flowing,
      yoga_flow: {
        ...flowing,
        variants: { vinyasa: { level: 'intermediate' }, hatha: {}, restorative: {} },
      },
      power_yoga: {
        level: 'intermediate',
        primary: ['anterior_deltoid', 'quadriceps', 'rectus_abdominis'],
        supporting: ['triceps_brachii', 'gluteus_maximus', 'serratus_anterior'],
      },
      yin_yoga: { primary: ['hamstrings', 'hip_flexors'], supporting: ['adductors', 'erector_spinae'] },
      pilates_session: {
        primary: ['transversus_abdominis', 'rectus_abdominis'],
        supporting: ['gluteus_maximus', 'obliques'],
      },
      tai_chi: {},
    },
  },
]
