/*
 * Supplies German labels and explanations for exercise variants. Names and descriptions are nested
 * by exercise and then by variant, while the unmodified form of an exercise has just a name in a
 * flat map. The two lever exercises point at shared objects instead of repeating their texts.
 */
import type { MessageTree } from '../../messageTree'

/** The front lever and its raise share their body positions. */
const leverNames: MessageTree = {
  advanced_tuck: 'Advanced Tuck',
  bent_leg: 'Angewinkelt',
  single_leg: 'Einbeinig',
  straddle: 'Straddle',
  tuck: 'Tuck',
  with_band: 'Mit Band',
}

/**
 * Needs the same keys as leverNames. Both lever exercises show these sentences, so they describe
 * the body position and mention neither holding nor raising.
 */
const leverDescriptions: MessageTree = {
  advanced_tuck: 'Der Rücken ist gerade, die Hüfte rechtwinklig geöffnet, die Knie bleiben gebeugt.',
  bent_leg: 'Rumpf und Oberschenkel bilden eine Linie, nur die Unterschenkel sind angewinkelt.',
  single_leg: 'Ein Bein ist gestreckt, das andere bleibt angezogen.',
  straddle: 'Beide Beine sind gestreckt und weit gegrätscht, das verkürzt den Hebel.',
  tuck: 'Die Knie sind dicht an die Brust gezogen: der erste Schritt.',
  with_band: 'Die volle Position, ein Band trägt einen Teil deines Gewichts.',
}

/**
 * front_lever and front_lever_raise refer to the same object, so an edit to leverNames changes
 * both; giving one its own wording means giving it its own object.
 */
export const variantNames: MessageTree = {
  burpee: {
    push_up_jump: 'Mit Liegestütz und Sprung',
  },
  dumbbell_row: {
    bent_over_two_arm: 'Beidarmig vorgebeugt',
  },
  dumbbell_shoulder_press: {
    standing_neutral_grip: 'Stehend im Neutralgriff',
  },
  front_lever: leverNames,
  front_lever_raise: leverNames,
  handstand_push_up: {
    freestanding_parallettes: 'Frei auf Parallettes',
    wall_supported: 'Wandgestützt',
  },
  muscle_up: {
    rings_false_grip: 'Strikt an Ringen mit False Grip',
  },
  yoga_flow: {
    hatha: 'Hatha',
    restorative: 'Restorative',
    vinyasa: 'Vinyasa',
  },
}

/**
 * Mirrors variantNames key for key at both levels.
 */
export const variantDescriptions: MessageTree = {
  burpee: {
    push_up_jump: 'Unten kommt ein Liegestütz dazu, oben ein Sprung mit gestreckten Armen.',
  },
  dumbbell_row: {
    bent_over_two_arm: 'Beug dich ohne Bank vor und rudere beide Hanteln gleichzeitig.',
  },
  dumbbell_shoulder_press: {
    standing_neutral_grip: 'Drück im Stehen, die Handflächen zeigen zueinander.',
  },
  front_lever: leverDescriptions,
  front_lever_raise: leverDescriptions,
  handstand_push_up: {
    freestanding_parallettes: 'Balanciere frei auf den Griffen und senk den Kopf bis unter Handhöhe.',
    wall_supported: 'Die Fersen gleiten an der Wand, so kannst du dich ganz aufs Drücken konzentrieren.',
  },
  muscle_up: {
    rings_false_grip:
      'Die Handgelenke liegen von Anfang an auf den Ringen, und du kommst langsam und ohne Schwung hinüber.',
  },
  yoga_flow: {
    hatha: 'Einzelne Haltungen, für ein paar ruhige Atemzüge gehalten.',
    restorative: 'Gestützt von Kissen und Decken ruhst du in jeder Haltung.',
    vinyasa: 'Haltungen, die der Atem zu einem Fluss verbindet.',
  },
}

/**
 * One level shallower than variantNames: the exercise key leads straight to a string. For
 * dumbbell_row the base is "Einarmig", set against the variant "Beidarmig vorgebeugt".
 */
export const baseVariantNames: MessageTree = {
  burpee: 'Einfach',
  dumbbell_row: 'Einarmig',
  dumbbell_shoulder_press: 'Standard',
  front_lever: 'Voll',
  front_lever_raise: 'Voll',
  handstand_push_up: 'Standard',
  muscle_up: 'Standard',
  yoga_flow: 'Allgemein',
}
