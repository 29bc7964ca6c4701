/*
 * Describes conditioning work, from burpees and jumps to cardio machines and classes, as groups of
 * plain data. The constants give category, force, mechanic and muscles, and none of them sets a
 * `schema`, so each group states its own. That lets one movement base serve several kinds of
 * entry: `legWork` appears under endurance, stair climbing and timed activity. The only import is
 * a type, so nothing else is loaded at run time.
 */
import type { ExerciseGroup } from '../exerciseGroup'

/**
 * Sets `wholeBody` for everything built on it, which takes in the machines and classes that spread
 * `legWork`.
 */
const wholeBodyEffort = {
  category: 'conditioning',
  force: 'dynamic',
  mechanic: 'compound',
  wholeBody: true,
} as const

/**
 * Default muscles for machines and classes. Entries that also work the arms replace lists:
 * air_bike swaps only `supporting`, while rowing_erg swaps both.
 */
const legWork = {
  ...wholeBodyEffort,
  primary: ['quadriceps', 'gluteus_maximus'],
  supporting: ['hamstrings', 'gastrocnemius'],
} as const

/**
 * Repeats three fields of `wholeBodyEffort` instead of spreading it, because that would bring
 * `wholeBody: true` along. jumping_jack sets the flag for itself, and the box jumps go without it.
 */
const jump = {
  category: 'conditioning',
  force: 'dynamic',
  mechanic: 'compound',
  primary: ['quadriceps', 'gluteus_maximus', 'gastrocnemius'],
  supporting: ['hamstrings', 'soleus'],
} as const

/**
 * Covers the squat and the push-up within the movement, hence one leg and one chest muscle as
 * primary.
 */
const burpee = {
  ...wholeBodyEffort,
  primary: ['quadriceps', 'pectoralis_major'],
  supporting: ['gluteus_maximus', 'triceps_brachii', 'anterior_deltoid', 'rectus_abdominis', 'gastrocnemius'],
} as const

/**
 * Used by two entries whose keys differ by one letter: mountain_climber, under `bodyweight_set`,
 * and mountain_climbers, under `timed_activity`. Both name the same motion, so a change here or to
 * that motion concerns both.
 */
const runningOnHands = {
  ...wholeBodyEffort,
  primary: ['rectus_abdominis', 'hip_flexors'],
  supporting: ['quadriceps', 'anterior_deltoid', 'obliques', 'triceps_brachii'],
} as const

/**
 * Fields written after a spread override it, so the interval group can set its own muscles over
 * `wholeBodyEffort`. mountain_climber states `beginner` because its group is `intermediate`, while
 * mountain_climbers sits in a beginner group and needs no level. calisthenics_session replaces
 * even the category that `legWork` brings in, and both muscle lists with it, yet keeps
 * `wholeBody`.
 */
export const conditioning: readonly ExerciseGroup[] = [
  {
    ...burpee,
    schema: 'bodyweight_set',
    level: 'intermediate',
    equipment: [],
    exercises: {
      burpee: { variants: { push_up_jump: { motion: 'burpee-push-up' } } },
      burpee_broad_jumps: {},
      burpee_over_the_bar: { equipment: ['barbell'] },
      mountain_climber: { ...runningOnHands, level: 'beginner', motion: 'mountain-climbers' },
    },
  },
  {
    ...jump,
    schema: 'bodyweight_set',
    level: 'beginner',
    equipment: [],
    exercises: {
      jumping_jack: {
        wholeBody: true,
        primary: ['gastrocnemius', 'quadriceps'],
        supporting: ['lateral_deltoid', 'adductors', 'gluteus_medius'],
      },
      box_jump: { level: 'intermediate', equipment: ['box'] },
      lateral_box_jump: {
        level: 'intermediate',
        supporting: ['hamstrings', 'gluteus_medius', 'adductors'],
        equipment: ['box'],
      },
    },
  },
  // Worked by the clock, one stretch after the other.
  {
    ...wholeBodyEffort,
    schema: 'timed_activity',
    entryKind: 'interval',
    level: 'beginner',
    primary: ['quadriceps', 'gastrocnemius'],
    supporting: ['hip_flexors', 'gluteus_maximus'],
    equipment: [],
    exercises: {
      high_knees: { primary: ['hip_flexors', 'quadriceps'], supporting: ['gastrocnemius', 'rectus_abdominis'] },
      high_knee_skips: { primary: ['hip_flexors', 'gastrocnemius'], supporting: ['quadriceps', 'gluteus_maximus'] },
      jump_rope: {
        primary: ['gastrocnemius', 'soleus'],
        supporting: ['quadriceps', 'forearm_flexors', 'anterior_deltoid'],
        equipment: ['jump_rope'],
      },
      mountain_climbers: { ...runningOnHands, motion: 'mountain-climbers' },
      bear_crawl: {
        primary: ['anterior_deltoid', 'quadriceps'],
        supporting: ['rectus_abdominis', 'triceps_brachii', 'serratus_anterior', 'obliques'],
      },
      battle_ropes: {
        primary: ['anterior_deltoid', 'lateral_deltoid'],
        supporting: ['forearm_flexors', 'rectus_abdominis', 'latissimus_dorsi', 'quadriceps'],
        equipment: ['battle_rope'],
        animation: 'battle-ropes',
      },
    },
  },
  {
    ...legWork,
    schema: 'endurance',
    level: 'beginner',
    equipment: null,
    exercises: {
      treadmill: { supporting: ['hamstrings', 'gastrocnemius', 'soleus'] },
      elliptical: {
        supporting: ['hamstrings', 'gastrocnemius', 'latissimus_dorsi', 'triceps_brachii'],
        equipment: ['elliptical'],
      },
      recumbent_bike: {},
      spinning: {},
      air_bike: {
        supporting: ['hamstrings', 'anterior_deltoid', 'triceps_brachii', 'latissimus_dorsi'],
        equipment: ['air_bike'],
      },
      rowing_erg: {
        primary: ['quadriceps', 'latissimus_dorsi'],
        supporting: ['gluteus_maximus', 'hamstrings', 'rhomboids', 'biceps_brachii', 'erector_spinae'],
        equipment: ['rowing_machine'],
      },
      ski_erg: {
        primary: ['latissimus_dorsi', 'triceps_brachii'],
        supporting: ['rectus_abdominis', 'posterior_deltoid', 'gluteus_maximus', 'quadriceps'],
        equipment: ['ski_erg'],
      },
    },
  },
  {
    ...legWork,
    schema: 'stair_climbing',
    level: 'beginner',
    equipment: ['stair_climber'],
    exercises: { stair_climber: {}, stair_machine_floors: {}, stair_machine_steps: {} },
  },
  {
    ...legWork,
    schema: 'timed_activity',
    level: 'beginner',
    equipment: [],
    exercises: {
      aerobics: {},
      hiit: { level: 'intermediate', equipment: null },
      boxing: {
        primary: ['anterior_deltoid', 'obliques'],
        supporting: ['triceps_brachii', 'serratus_anterior', 'quadriceps', 'gastrocnemius'],
        equipment: null,
      },
      calisthenics_session: {
        category: 'calisthenics',
        level: 'intermediate',
        primary: ['latissimus_dorsi', 'pectoralis_major'],
        supporting: ['triceps_brachii', 'biceps_brachii', 'anterior_deltoid', 'rectus_abdominis'],
        equipment: null,
      },
    },
  },
]
