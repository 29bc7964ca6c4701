/*
 * Lists the exercises for the abdominals and the rest of the trunk: crunches and twists with and
 * without weight, leg raises, holds, and moving forms of the holds. Three movement constants start
 * from the crunch, while leg raises and braces stand on their own. Unlike a plain muscle profile,
 * these constants also carry a level, so the groups set none, and an entry that spreads one takes
 * its level too unless it names another afterwards.
 */
import type { ExerciseGroup } from '../exerciseGroup'
import { anyWeight } from './anyWeight'
import { withOwnBody, withWeights } from './trainingKinds'

/**
 * Base of sitUp, twist and sideBend, and the default of both crunch groups. A change of level or
 * force here therefore reaches the twists and side bends as well, except where an entry sets its
 * own.
 */
const crunch = {
  force: 'pull',
  mechanic: 'isolation',
  level: 'beginner',
  primary: ['rectus_abdominis'],
  supporting: ['obliques'],
} as const

/**
 * The hips bend along with the trunk, which makes it 'compound' and brings in hip_flexors. The
 * level 'beginner' comes from crunch; sit_up_weighted raises it to 'intermediate' after the
 * spread.
 */
const sitUp = { ...crunch, mechanic: 'compound', supporting: ['hip_flexors', 'obliques'] } as const

/**
 * Swaps the roles of the crunch: the obliques lead and rectus_abdominis helps. The bicycle
 * crunches make both primary and so have to rewrite supporting too, or rectus_abdominis would be
 * listed twice.
 */
const twist = {
  ...crunch,
  primary: ['obliques'],
  supporting: ['rectus_abdominis', 'transversus_abdominis'],
} as const

/**
 * The default level is 'intermediate', so the easier forms, such as lying_knee_raise, step down to
 * 'beginner' and toes_to_bar goes up to 'advanced'. The hanging entries add forearm_flexors, since
 * the hands carry the body.
 */
const legRaise = {
  force: 'pull',
  mechanic: 'compound',
  level: 'intermediate',
  primary: ['rectus_abdominis', 'hip_flexors'],
  supporting: ['obliques'],
} as const

/**
 * Shared by the held and the moving group. The moving one writes force: 'dynamic' after the
 * spread; placed before it, the 'static' from here would win.
 */
const brace = {
  force: 'static',
  mechanic: 'compound',
  level: 'beginner',
  primary: ['rectus_abdominis', 'transversus_abdominis'],
  supporting: ['obliques', 'gluteus_maximus', 'anterior_deltoid'],
} as const

/**
 * The trunk bends to the side, so mechanic, force and level of the crunch still hold and just the
 * muscles change. It serves a dumbbell entry and one without weight.
 */
const sideBend = { ...crunch, primary: ['obliques'], supporting: ['erector_spinae'] } as const

/**
 * The order of the spreads settles how an exercise is recorded. In the plank group, schema:
 * 'timed_hold' follows withOwnBody and replaces its 'bodyweight_set'; the moving group leaves that
 * schema as it is. Single entries can cross over: side_bend sits among the weighted crunches but
 * spreads withOwnBody and empties the equipment, cable_core_pallof_press spreads withWeights
 * within an own-body group, and flutter_kicks is timed although the other leg raises are not.
 * bicycle_crunch_raised_legs names its level after twist, because twist would otherwise set it
 * back to 'beginner'.
 */
export const trunk: readonly ExerciseGroup[] = [
  {
    ...withOwnBody,
    ...crunch,
    equipment: [],
    exercises: {
      crunch: { motion: 'floor-crunch' },
      toe_touch: {},
      decline_crunch: { level: 'intermediate', equipment: ['bench'] },
      sit_up: sitUp,
      reverse_crunch: { supporting: ['obliques', 'hip_flexors'] },
      heel_taps: twist,
      oblique_crunch: twist,
      elbow_to_knee: twist,
      bicycle_crunch: { ...twist, primary: ['rectus_abdominis', 'obliques'], supporting: ['hip_flexors'] },
      bicycle_crunch_raised_legs: {
        ...twist,
        level: 'intermediate',
        primary: ['rectus_abdominis', 'obliques'],
        supporting: ['hip_flexors'],
      },
      russian_twist_bodyweight: { ...twist, supporting: ['rectus_abdominis', 'hip_flexors'] },
    },
  },
  {
    ...withWeights,
    ...crunch,
    equipment: [anyWeight],
    exercises: {
      crunch_weighted: {},
      crunch_machine: { equipment: null },
      cable_crunch: { equipment: ['cable_machine'] },
      decline_crunch_weighted: { level: 'intermediate', equipment: [anyWeight, 'bench'] },
      sit_up_weighted: { ...sitUp, level: 'intermediate' },
      russian_twist_weighted: { ...twist, supporting: ['rectus_abdominis', 'hip_flexors'] },
      cable_twist_down_to_up: { ...twist, equipment: ['cable_machine'] },
      cable_twist_up_to_down: { ...twist, equipment: ['cable_machine'] },
      torso_rotation: { ...twist, equipment: null },
      landmine_180: {
        ...twist,
        level: 'intermediate',
        mechanic: 'compound',
        supporting: ['rectus_abdominis', 'anterior_deltoid'],
        equipment: ['barbell'],
      },
      side_bend_dumbbell: { ...sideBend, equipment: ['dumbbell'] },
      side_bend: { ...withOwnBody, ...sideBend, equipment: [] },
    },
  },
  {
    ...withOwnBody,
    ...legRaise,
    equipment: [],
    exercises: {
      lying_knee_raise: { level: 'beginner' },
      lying_leg_raise: { level: 'beginner' },
      ab_scissors: { level: 'beginner' },
      flutter_kicks: { schema: 'timed_hold', level: 'beginner', force: 'dynamic' },
      jackknife_sit_up: { level: 'beginner' },
      v_up: {},
      bench_leg_pull_in: { level: 'beginner', equipment: ['bench'], animation: 'bench-leg-pull-in' },
      stability_ball_knee_tuck: {
        supporting: ['obliques', 'anterior_deltoid', 'serratus_anterior'],
        equipment: ['stability_ball'],
        animation: 'stability-ball-knee-tuck',
      },
      jack_knife_suspension: {
        supporting: ['obliques', 'anterior_deltoid', 'serratus_anterior'],
        equipment: ['suspension_trainer'],
      },
      knee_raise_parallel_bars: { level: 'beginner', equipment: ['parallel_bars'] },
      leg_raise_parallel_bars: { equipment: ['parallel_bars'] },
      hanging_knee_raise: {
        level: 'beginner',
        supporting: ['obliques', 'forearm_flexors'],
        equipment: ['pull_up_bar'],
        motion: 'hanging-knee-raise',
      },
      hanging_leg_raise: {
        supporting: ['obliques', 'forearm_flexors'],
        equipment: ['pull_up_bar'],
        motion: 'hanging-leg-raise',
      },
      toes_to_bar: {
        level: 'advanced',
        supporting: ['obliques', 'latissimus_dorsi', 'forearm_flexors'],
        equipment: ['pull_up_bar'],
      },
    },
  },
  {
    ...withOwnBody,
    ...brace,
    schema: 'timed_hold',
    equipment: [],
    exercises: {
      // The motion shows the plank on straight arms, which the guide names as the easier form.
      plank: { motion: 'high-plank' },
      side_plank: {
        primary: ['obliques', 'transversus_abdominis'],
        supporting: ['gluteus_medius', 'rectus_abdominis', 'lateral_deltoid'],
        motion: 'side-plank',
      },
      reverse_plank: {
        primary: ['gluteus_maximus', 'erector_spinae'],
        supporting: ['hamstrings', 'posterior_deltoid', 'triceps_brachii'],
      },
      hollow_hold: { supporting: ['hip_flexors', 'obliques', 'quadriceps'], motion: 'hollow-hold' },
      l_sit: {
        level: 'advanced',
        primary: ['rectus_abdominis', 'hip_flexors'],
        supporting: ['quadriceps', 'triceps_brachii', 'latissimus_dorsi'],
        equipment: ['parallel_bars'],
      },
      handstand_hold: {
        level: 'advanced',
        primary: ['anterior_deltoid', 'trapezius'],
        supporting: ['lateral_deltoid', 'triceps_brachii', 'rectus_abdominis', 'forearm_flexors'],
      },
    },
  },
  {
    ...withOwnBody,
    ...brace,
    force: 'dynamic',
    equipment: [],
    exercises: {
      dead_bug: { supporting: ['obliques', 'hip_flexors'], motion: 'dead-bug' },
      bird_dog: {
        primary: ['erector_spinae', 'transversus_abdominis'],
        supporting: ['gluteus_maximus', 'posterior_deltoid', 'obliques'],
        motion: 'bird-dog',
      },
      shoulder_taps: { supporting: ['obliques', 'anterior_deltoid', 'serratus_anterior'] },
      spiderman: { supporting: ['obliques', 'hip_flexors', 'anterior_deltoid'] },
      hollow_rock: { level: 'intermediate', supporting: ['hip_flexors', 'obliques', 'quadriceps'] },
      ab_wheel_rollout: {
        level: 'intermediate',
        force: 'pull',
        supporting: ['latissimus_dorsi', 'obliques', 'triceps_brachii', 'serratus_anterior'],
        equipment: ['ab_wheel'],
      },
      dragon_flag: {
        level: 'advanced',
        force: 'pull',
        supporting: ['hip_flexors', 'obliques', 'latissimus_dorsi', 'gluteus_maximus'],
        equipment: ['bench'],
      },
      dragonfly: {
        level: 'advanced',
        force: 'pull',
        supporting: ['hip_flexors', 'obliques', 'latissimus_dorsi', 'gluteus_maximus'],
        equipment: ['bench'],
      },
      cable_core_pallof_press: {
        ...withWeights,
        force: 'push',
        primary: ['obliques', 'transversus_abdominis'],
        supporting: ['rectus_abdominis', 'gluteus_medius'],
        equipment: ['cable_machine'],
      },
    },
  },
]
