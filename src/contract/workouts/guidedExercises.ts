/**
 * Names the exercises that a guide can lead and recognises them by code. The code list feeds both
 * a type and a run-time set, so a new entry reaches the type guard and the request schema of a
 * guided session together. A whole workout counts as guided only when its blocks hold one exercise
 * in total and that one is in the set.
 */
export const hangboardExerciseCode = 'hangboard_repeaters'

export const GuidedExerciseCode = {
  Repeaters: hangboardExerciseCode,
  Diaphragmatic: 'diaphragmatic_breathing',
  Box: 'box_breathing',
  Coherent: 'coherent_breathing',
  FourSevenEight: 'four_seven_eight_breathing',
  AlternateNostril: 'alternate_nostril_breathing',
  Sigh: 'physiological_sigh',
  MeditationSession: 'meditation_session',
  BreathAwareness: 'breath_awareness_meditation',
  BodyScan: 'body_scan_meditation',
  OpenMonitoring: 'open_monitoring_meditation',
  LovingKindness: 'loving_kindness_meditation',
  WalkingMeditation: 'walking_meditation',
  GuidedMeditation: 'guided_meditation',
  Mantra: 'mantra_meditation',
} as const
export type GuidedExerciseCode = (typeof GuidedExerciseCode)[keyof typeof GuidedExerciseCode]

/**
 * Membership in a set matches listed codes alone; a lookup on a plain object would also find
 * inherited names such as 'constructor'.
 */
const guidedCodes: ReadonlySet<string> = new Set(Object.values(GuidedExerciseCode))

export function isGuidedExercise(code: string): code is GuidedExerciseCode {
  return guidedCodes.has(code)
}

export function isHangboardRepeaters(code: string): boolean {
  return code === GuidedExerciseCode.Repeaters
}

interface WorkoutOf<Exercise> {
  readonly blocks: readonly { readonly exercises: readonly Exercise[] }[]
}

/** The workout's exercise when it is the only one and a guide can lead it. */
export function singleGuidedExercise<Exercise extends { exerciseCode: string }>(
  workout?: WorkoutOf<Exercise> | null,
): Exercise | null {
  // Blocks are flattened first, so the same exercise in two blocks counts as two and gives null. A
  // missing workout or one without exercises leaves `only` undefined, which also gives null.
  const [only, ...others] = workout?.blocks.flatMap((block) => block.exercises) ?? []
  return only && others.length === 0 && isGuidedExercise(only.exerciseCode) ? only : null
}
