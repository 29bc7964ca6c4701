/*
 * Names and describes the variants of exercises in English. A text is found in two steps, first by
 * exercise and then by variant, while the base form of an exercise has a single name in a flat
 * table of its own. The two lever exercises refer to shared objects instead of repeating their
 * texts.
 */
import type { MessageTree } from '../../messageTree'

/** The front lever and its raise share their body positions. */
const leverNames = {
  advanced_tuck: 'Advanced tuck',
  bent_leg: 'Legs bent',
  single_leg: 'One leg',
  straddle: 'Straddle',
  tuck: 'Tuck',
  with_band: 'With a band',
} satisfies MessageTree

/**
 * Uses the same six keys as `leverNames`, so that each body position has both a name and a
 * description. The texts describe the position alone and not a hold or a raise, because both
 * exercises show them.
 */
const leverDescriptions = {
  advanced_tuck: 'Back flat, hips open to a right angle, knees still bent.',
  bent_leg: 'Trunk and thighs form one line, only the lower legs are folded back.',
  single_leg: 'One leg is stretched out, the other stays tucked.',
  straddle: 'Both legs are straight and spread wide, which shortens the lever.',
  tuck: 'Knees pulled close to your chest: the first step.',
  with_band: 'The full position, with a band carrying part of your weight.',
} satisfies MessageTree

/**
 * `front_lever` and `front_lever_raise` point to one and the same object, so an edit to
 * `leverNames` shows up under both. If one of them ever needs a wording or a variant of its own,
 * give it a separate object, for instance by spreading `leverNames` and overriding the key.
 */
export const variantNames = {
  burpee: {
    push_up_jump: 'With push-up and jump',
  },
  dumbbell_row: {
    bent_over_two_arm: 'Two arms, bent over',
  },
  dumbbell_shoulder_press: {
    standing_neutral_grip: 'Standing, neutral grip',
  },
  front_lever: leverNames,
  front_lever_raise: leverNames,
  handstand_push_up: {
    freestanding_parallettes: 'Freestanding on parallettes',
    wall_supported: 'Against the wall',
  },
  muscle_up: {
    rings_false_grip: 'Strict on rings with false grip',
  },
  yoga_flow: {
    hatha: 'Hatha',
    restorative: 'Restorative',
    vinyasa: 'Vinyasa',
  },
} satisfies MessageTree

/**
 * Mirrors `variantNames` key by key on both levels: `yoga_flow.hatha` is "Hatha" there and "Single
 * postures, held for a few calm breaths." here. A new variant needs an entry in both objects.
 */
export const variantDescriptions = {
  burpee: {
    push_up_jump: 'Add a push-up at the bottom and a jump with your arms up at the top.',
  },
  dumbbell_row: {
    bent_over_two_arm: 'Lean forwards without a bench and row both dumbbells together.',
  },
  dumbbell_shoulder_press: {
    standing_neutral_grip: 'Stand up and press with your palms facing each other.',
  },
  front_lever: leverDescriptions,
  front_lever_raise: leverDescriptions,
  handstand_push_up: {
    freestanding_parallettes: 'Balance freely on the bars and lower your head below your hands.',
    wall_supported: 'Your heels slide along the wall, so you can think of nothing but pressing.',
  },
  muscle_up: {
    rings_false_grip: 'Wrists lie on the rings from the start, and you go over them slowly, without a swing.',
  },
  yoga_flow: {
    hatha: 'Single postures, held for a few calm breaths.',
    restorative: 'Supported by cushions and blankets, you rest in each posture.',
    vinyasa: 'Postures linked by the breath into one stream.',
  },
} satisfies MessageTree

/**
 * Maps an exercise straight to a string, one level less than `variantNames`, because an exercise
 * has one base form. It covers the same eight exercises. The full lever, for example, is missing
 * from `leverNames` since it is the base form and is called "Full" here.
 */
export const baseVariantNames = {
  burpee: 'Simple',
  dumbbell_row: 'One arm',
  dumbbell_shoulder_press: 'Standard',
  front_lever: 'Full',
  front_lever_raise: 'Full',
  handstand_push_up: 'Standard',
  muscle_up: 'Standard',
  yoga_flow: 'General',
} satisfies MessageTree
