/** In drawing units, y downwards, the ground at 95. */
export type Point = readonly [x: number, y: number]

/** One arm and one leg; `knee2` and `foot2` are a rear leg. */
export type Pose = Readonly<Record<'head' | 'shoulder' | 'elbow' | 'hand' | 'hip' | 'knee' | 'foot', Point>> &
  Readonly<Partial<Record<'knee2' | 'foot2', Point>>>

/**
 * Each prop is given twice, as `path` for the stroke and as two opposite `corners` that bound it,
 * so change both together: the bench path runs from x 14 to 76 and y 69 to 95, which are its
 * corners. A flat bar has both corners at one height. The heights also fit the poses: hands hang
 * at 8 and rest at 50, where the two bars lie.
 */
export const stickFigureProps = {
  bar: {
    corners: [
      [28, 8],
      [72, 8],
    ],
    path: 'M28 8H72',
  },
  bench: {
    corners: [
      [14, 69],
      [76, 95],
    ],
    path: 'M14 69H76M22 69V95M68 69V95',
  },
  parallelBars: {
    corners: [
      [30, 50],
      [70, 50],
    ],
    path: 'M30 50H70',
  },
} as const
/**
 * Taken from the object's keys, so a prop added above can be named in a `PosePair` without a
 * second list.
 */
export type StickFigureProp = keyof typeof stickFigureProps

/**
 * `turn` cannot be drawn by itself and has to be laid over `start`. In 'bench' it holds just the
 * elbow and hand, and the other five joints come from `start`.
 */
export interface PosePair {
  readonly start: Pose
  /** The far end of the rep. A joint that it lacks stays where it started. */
  readonly turn: Partial<Pose>
  /**
   * Where the figure holds a bar, `turn` leaves the hand out so that the grip stays on it.
   */
  readonly prop?: StickFigureProp
}

/**
 * Several patterns start from this pose, so moving a joint here moves it in all of them. Upper arm
 * and forearm are 13 units each, thigh and shin 20, and the other poses stay near these lengths
 * where the limb is seen from the side.
 */
const standing: Pose = {
  head: [50, 22],
  shoulder: [50, 30],
  elbow: [50, 43],
  hand: [50, 56],
  hip: [50, 54],
  knee: [50, 74],
  foot: [50, 94],
}
/**
 * The hand is at 8, the height of the bar, and the foot at 92 stays clear of the ground at 95.
 */
const hanging: Pose = {
  head: [55, 25],
  shoulder: [50, 30],
  elbow: [50, 19],
  hand: [50, 8],
  hip: [50, 55],
  knee: [50, 74],
  foot: [50, 92],
}
/**
 * Both the far end of 'hinge' and the start of 'row'. The foot is where `standing` has it, so the
 * hinge turns over a fixed foot, and the thigh from (40, 56) to (46, 75) keeps its length of about
 * 20.
 */
const hinged: Pose = {
  head: [71, 41],
  shoulder: [63, 46],
  elbow: [63, 59],
  hand: [63, 72],
  hip: [40, 56],
  knee: [46, 75],
  foot: [50, 94],
}
/**
 * Only the hand moves. 'curl' goes from `standing` to here, and 'pushdown' is the same way back.
 */
const curled: Pose = { ...standing, hand: [57, 33] }

/**
 * `satisfies` checks each entry but keeps the exact keys, from which `PosePattern` is made; a type
 * annotation here would widen them to `string`.
 */
const poses = {
  squat: {
    start: { ...standing, elbow: [62, 30], hand: [74, 30] },
    turn: { head: [49, 41], shoulder: [45, 49], elbow: [58, 49], hand: [71, 49], hip: [34, 72], knee: [54, 76] },
  },
  lunge: {
    start: { ...standing, knee2: [48, 74], foot2: [48, 94] },
    turn: {
      head: [48, 36],
      shoulder: [48, 44],
      elbow: [48, 57],
      hand: [48, 69],
      hip: [48, 68],
      knee: [65, 72],
      foot: [66, 94],
      knee2: [40, 90],
      foot2: [22, 92],
    },
  },
  hinge: { start: standing, turn: hinged },
  push: {
    start: {
      head: [80, 62],
      shoulder: [72, 66],
      elbow: [72, 80],
      hand: [72, 93],
      hip: [46, 79],
      knee: [33, 86],
      foot: [20, 92],
    },
    turn: { head: [78, 81], shoulder: [70, 84], elbow: [60, 81], hip: [45, 88], knee: [32, 90] },
  },
  bench: {
    start: {
      head: [70, 62],
      shoulder: [60, 65],
      elbow: [60, 52],
      hand: [60, 39],
      hip: [36, 65],
      knee: [20, 70],
      foot: [18, 92],
    },
    turn: { elbow: [49, 66], hand: [58, 56] },
    prop: 'bench',
  },
  press: { start: { ...standing, elbow: [55, 40], hand: [55, 29] }, turn: { elbow: [52, 17], hand: [53, 4] } },
  pull: {
    start: hanging,
    turn: { head: [54, 9], shoulder: [50, 16], elbow: [43, 24], hip: [50, 41], knee: [50, 60], foot: [50, 78] },
    prop: 'bar',
  },
  row: { start: hinged, turn: { elbow: [55, 38], hand: [57, 51] } },
  curl: { start: standing, turn: curled },
  pushdown: { start: curled, turn: standing },
  raise: { start: standing, turn: { elbow: [63, 31], hand: [76, 32] } },
  dip: {
    start: {
      head: [53, 20],
      shoulder: [50, 28],
      elbow: [50, 39],
      hand: [50, 50],
      hip: [48, 52],
      knee: [44, 70],
      foot: [36, 82],
    },
    turn: { head: [54, 34], shoulder: [50, 42], elbow: [39, 42], hip: [48, 66], knee: [44, 84], foot: [36, 93] },
    prop: 'parallelBars',
  },
  core: {
    start: {
      head: [78, 88],
      shoulder: [70, 90],
      elbow: [64, 84],
      hand: [74, 83],
      hip: [46, 90],
      knee: [34, 76],
      foot: [24, 92],
    },
    turn: { head: [70, 74], shoulder: [62, 80], elbow: [58, 73], hand: [68, 70] },
  },
  hangingRaise: { start: hanging, turn: { knee: [68, 57], foot: [86, 57] }, prop: 'bar' },
  bridge: {
    start: {
      head: [80, 88],
      shoulder: [72, 90],
      elbow: [62, 92],
      hand: [54, 92],
      hip: [50, 90],
      knee: [36, 76],
      foot: [28, 93],
    },
    turn: { hip: [52, 77], knee: [36, 74] },
  },
} satisfies Record<string, PosePair>

export type PosePattern = keyof typeof poses
/**
 * Widened to `PosePair`, so that `prop` can be read for any pattern, also for those that have
 * none.
 */
export const stickFigurePoses: Readonly<Record<PosePattern, PosePair>> = poses

/**
 * The compiler checks the pattern names but not the exercise codes, so a mistyped code goes
 * unnoticed here. A name may be both: 'row' is a pattern and one of the seven codes under it.
 */
export const exercisesByPattern: readonly (readonly [PosePattern, readonly string[]])[] = [
  ['pull', ['scapular_pull_up', 'chin_up', 'pull_up', 'lat_pulldown']],
  ['curl', ['barbell_curl', 'dumbbell_curl', 'ez_bar_spider_curl', 'incline_db_curl']],
  ['pushdown', ['cable_triceps_pushdown']],
  ['lunge', ['barbell_lunge', 'bulgarian_split_squat', 'walking_lunge', 'split_squat', 'reverse_lunge', 'step_up']],
  ['squat', ['goblet_squat', 'pistol_squat', 'cossack_squat', 'lateral_lunge']],
  ['hinge', ['dumbbell_rdl', 'romanian_deadlift', 'back_extension']],
  ['push', ['push_up', 'pike_push_up', 'suspension_chest_fly']],
  ['bench', ['dumbbell_bench_press', 'chest_fly', 'bent_arm_barbell_pullover']],
  ['press', ['dumbbell_shoulder_press']],
  [
    'row',
    [
      'dumbbell_row',
      'one_arm_kettlebell_row',
      'seated_cable_row',
      'row',
      'ring_row',
      'face_pull',
      'dumbbell_reverse_fly',
    ],
  ],
  ['raise', ['lateral_raise', 'side_lying_lateral_raise']],
  ['dip', ['dip', 'ring_dip', 'bench_dips']],
  ['core', ['crunch', 'ab_wheel_rollout', 'bench_leg_pull_in', 'stability_ball_knee_tuck']],
  ['hangingRaise', ['hanging_leg_raise']],
  ['bridge', ['single_leg_glute_bridge']],
]
