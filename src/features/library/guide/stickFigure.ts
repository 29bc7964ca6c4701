/*
 * Computes a stick figure's pose at any moment of a movement, and the frame that holds all of it.
 * Both start from the same two poses: one is blended by phase, the other measures their joints
 * together with the prop.
 */
import {
  exercisesByPattern,
  type Point,
  type Pose,
  type PosePattern,
  stickFigurePoses,
  type StickFigureProp,
  stickFigureProps,
} from './stickFigurePoses'

/**
 * Without a prototype, a code such as `constructor` finds nothing.
 */
export const exercisePosePatterns: Readonly<Partial<Record<string, PosePattern>>> = Object.assign(
  Object.create(null),
  Object.fromEntries(exercisesByPattern.flatMap(([pattern, codes]) => codes.map((code) => [code, pattern]))),
)

const joints = ['head', 'shoulder', 'elbow', 'hand', 'hip', 'knee', 'foot', 'knee2', 'foot2'] as const
const margin = 8
const belowGround = 97

/** One cycle runs from the start to the turn and back, slow at both ends. */
export function stickFigurePose(
  pattern: PosePattern,
  phase: number,
): { pose: Pose; prop: StickFigureProp | undefined } {
  const { start, turn, prop } = stickFigurePoses[pattern]
  // Rises from 0 to 1 at half the cycle and falls back; at a quarter it is (1 - 0) / 2 = 0.5. A
  // phase that is not finite shows the start.
  const weight = Number.isFinite(phase) ? (1 - Math.cos(2 * Math.PI * phase)) / 2 : 0
  const pose = { ...start }
  for (const joint of joints) {
    const [from, to] = [start[joint], turn[joint]]
    // A joint missing from either pose is not blended and stays as `start` has it.
    if (from && to) pose[joint] = [from[0] + (to[0] - from[0]) * weight, from[1] + (to[1] - from[1]) * weight]
  }
  return { pose, prop }
}

export function stickFigureViewBox(pattern: PosePattern): string {
  const { start, turn, prop } = stickFigurePoses[pattern]
  const points: Point[] = [
    ...Object.values(start),
    ...Object.values(turn),
    ...(prop ? stickFigureProps[prop].corners : []),
  ]
  const xs = points.map(([x]) => x)
  const ys = points.map(([, y]) => y)
  const left = Math.min(...xs) - margin
  const top = Math.min(...ys) - margin
  // Reaches at least 97 even if the figure stays higher; a foot at 94 already needs 94 + 8 = 102.
  const bottom = Math.max(belowGround, Math.max(...ys) + margin)
  return [left, top, Math.max(...xs) + margin - left, bottom - top].join(' ')
}
