/*
 * Describes running, walking, cycling, swimming, snow sports, skating and paddling as groups of
 * plain data. One base gives schema, force, mechanic and level, a constant for each way of moving
 * adds muscles, and the groups add a category. Since the base already sets schema and level, a
 * group or entry that needs others must write them after the spread.
 */
import type { ExerciseGroup } from '../exerciseGroup'

/**
 * Starts everything at `beginner`. For sprints the level is stated three times: `beginner` here,
 * `intermediate` on the interval group and `advanced` on the entry itself.
 */
const endurance = { schema: 'endurance', force: 'dynamic', mechanic: 'compound', level: 'beginner' } as const

/**
 * Serves running and walking alike, so a change to the muscles touches both. The empty equipment
 * list is replaced by null for snowshoeing.
 */
const onFoot = {
  ...endurance,
  primary: ['quadriceps', 'gluteus_maximus', 'gastrocnemius'],
  supporting: ['hamstrings', 'soleus', 'hip_flexors'],
  equipment: [],
} as const

/**
 * The only one of these constants without `equipment`; the cycling group names the bicycle, and
 * indoor_trainer_ride repeats it beside the trainer because a list is replaced whole.
 */
const cycling = {
  ...endurance,
  primary: ['quadriceps', 'gluteus_maximus'],
  supporting: ['hamstrings', 'gastrocnemius', 'soleus'],
} as const

/**
 * Marks swimming as whole-body work, which the kick, pull and aqua jogging entries have to take
 * back.
 */
const swimming = {
  ...endurance,
  wholeBody: true,
  primary: ['latissimus_dorsi', 'pectoralis_major'],
  supporting: ['triceps_brachii', 'posterior_deltoid', 'rectus_abdominis', 'gluteus_maximus'],
  equipment: [],
} as const

/**
 * Also used for skating, where the group replaces `primary` to bring in gluteus_medius and keeps
 * the supporting muscles.
 */
const downhill = {
  ...endurance,
  primary: ['quadriceps', 'gluteus_maximus'],
  supporting: ['adductors', 'hamstrings', 'rectus_abdominis', 'soleus'],
  equipment: null,
} as const

/**
 * Upper body and trunk only. stand_up_paddleboarding and rowing add leg muscles through lists of
 * their own.
 */
const paddling = {
  ...endurance,
  primary: ['latissimus_dorsi', 'obliques'],
  supporting: ['posterior_deltoid', 'rhomboids', 'biceps_brachii', 'forearm_flexors', 'rectus_abdominis'],
  equipment: null,
} as const

/**
 * `category` may stand before the spread because no constant here sets one, but `schema:
 * 'interval_activity'` must come after it or `endurance` would win. swim_kick_set, swim_pull_set
 * and aqua_jogging write `wholeBody: undefined` on purpose: a key present with undefined still
 * replaces an earlier value when objects are spread, whereas a missing key replaces nothing. The
 * muscles of rowing match those of rowing_erg in the conditioning list, written out separately, so
 * check both when one changes.
 */
export const enduranceExercises: readonly ExerciseGroup[] = [
  {
    category: 'running',
    ...onFoot,
    exercises: {
      running_session: {},
      easy_run: {},
      long_run_session: { level: 'intermediate' },
      trail_run: { level: 'intermediate' },
      tempo_run: { level: 'intermediate' },
    },
  },
  {
    category: 'running',
    ...onFoot,
    schema: 'interval_activity',
    level: 'intermediate',
    exercises: {
      running_interval: {},
      track_intervals: {},
      hill_repeats: {},
      sprints: {
        level: 'advanced',
        primary: ['hamstrings', 'gluteus_maximus', 'quadriceps'],
        supporting: ['gastrocnemius', 'soleus', 'hip_flexors'],
      },
    },
  },
  {
    category: 'walking',
    ...onFoot,
    exercises: {
      walking_session: {},
      walking_recovery: {},
      hiking: { category: 'hiking' },
      snowshoeing: { category: 'snowshoeing', equipment: null },
    },
  },
  {
    category: 'cycling',
    ...cycling,
    equipment: ['bicycle'],
    exercises: {
      cycling_session: {},
      road_ride: {},
      gravel_ride: {},
      mountain_bike_ride: {
        level: 'intermediate',
        supporting: ['hamstrings', 'gastrocnemius', 'forearm_flexors', 'triceps_brachii', 'erector_spinae'],
      },
      indoor_trainer_ride: { equipment: ['bicycle', 'indoor_trainer'] },
    },
  },
  {
    category: 'swimming',
    ...swimming,
    exercises: {
      swimming_session: {},
      swimming_freestyle: {},
      backstroke: {
        primary: ['latissimus_dorsi', 'posterior_deltoid'],
        supporting: ['triceps_brachii', 'pectoralis_major', 'rectus_abdominis', 'gluteus_maximus'],
      },
      breaststroke: {
        primary: ['latissimus_dorsi', 'pectoralis_major', 'adductors'],
        supporting: ['quadriceps', 'gluteus_maximus', 'triceps_brachii', 'anterior_deltoid'],
      },
      butterfly: {
        level: 'advanced',
        primary: ['latissimus_dorsi', 'pectoralis_major', 'rectus_abdominis'],
        supporting: ['triceps_brachii', 'posterior_deltoid', 'gluteus_maximus', 'erector_spinae'],
      },
      swim_kick_set: {
        wholeBody: undefined,
        primary: ['quadriceps', 'hip_flexors'],
        supporting: ['gluteus_maximus', 'hamstrings', 'rectus_abdominis', 'gastrocnemius'],
      },
      swim_pull_set: {
        wholeBody: undefined,
        supporting: ['triceps_brachii', 'posterior_deltoid', 'forearm_flexors'],
        equipment: ['pull_buoy'],
      },
      aqua_jogging: {
        wholeBody: undefined,
        primary: ['quadriceps', 'hip_flexors'],
        supporting: ['hamstrings', 'gluteus_maximus', 'rectus_abdominis'],
        equipment: ['flotation_belt'],
      },
      open_water_swimming: { category: 'open_water_swimming', level: 'intermediate', equipment: null },
    },
  },
  {
    category: 'alpine',
    ...downhill,
    exercises: {
      skiing: {},
      alpine_skiing: {},
      snowboarding: {},
      snowboarding_session: {},
      ski_touring: {
        level: 'intermediate',
        primary: ['quadriceps', 'gluteus_maximus', 'hip_flexors'],
        supporting: ['hamstrings', 'gastrocnemius', 'triceps_brachii', 'latissimus_dorsi'],
      },
      cross_country_skiing: {
        wholeBody: true,
        primary: ['quadriceps', 'gluteus_maximus', 'latissimus_dorsi'],
        supporting: ['triceps_brachii', 'rectus_abdominis', 'gluteus_medius', 'gastrocnemius'],
      },
    },
  },
  {
    category: 'skating',
    ...downhill,
    primary: ['quadriceps', 'gluteus_maximus', 'gluteus_medius'],
    exercises: { skating: {} },
  },
  {
    category: 'kayaking',
    ...paddling,
    exercises: {
      kayaking: {},
      canoeing: { category: 'canoeing' },
      stand_up_paddleboarding: {
        category: 'stand_up_paddleboarding',
        supporting: ['posterior_deltoid', 'rectus_abdominis', 'quadriceps', 'gluteus_medius', 'forearm_flexors'],
      },
      rowing: {
        category: 'rowing',
        wholeBody: true,
        primary: ['quadriceps', 'latissimus_dorsi'],
        supporting: ['gluteus_maximus', 'hamstrings', 'rhomboids', 'biceps_brachii', 'erector_spinae'],
      },
    },
  },
]
