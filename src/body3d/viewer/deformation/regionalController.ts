/*
 * Computes coefficients from a pose by comparing it with stored example poses, the centres.
 * `write` gathers features of the joints and signals, picks the columns the region uses, and
 * weighs a constant, optionally the inputs themselves, and the closeness to each centre. The
 * result goes into the region's own stretch of an array that several controllers share. The pose
 * must have been updated first, since it is read in place.
 */
import { Matrix4, Quaternion, type TypedArray, Vector3 } from 'three'
import { z } from 'zod'
import { accessorIndex } from './gltfData'
import type { JointPoseClip } from './jointPoseClip'

const index = z.int().nonnegative()
export const PoseRegionSchema = z.object({
  reference: index,
  joints: z.array(index),
  columns: z.array(index),
  centers: accessorIndex,
  weights: accessorIndex,
  centerCount: index,
  radius: z.number().positive(),
  modes: index,
  linear: z.boolean().default(false),
  coefficientStart: index,
})
type PoseRegion = z.infer<typeof PoseRegionSchema>

export const invalidController = 'Invalid regional pose controller.'

/**
 * These scratch objects are shared by all controllers to avoid new ones each frame. That works
 * because `write` runs to its end without waiting, and nothing keeps a reference to them.
 */
const turn = new Quaternion()
const intoReference = new Matrix4()
const relative = new Matrix4()
const origin = new Vector3()
const offset = new Vector3()

/** Turns the pose of a few joints into the coefficients of one region's corrective shapes. */
export class RegionalController {
  private readonly reference: JointPoseClip['joints'][number]
  private readonly joints: JointPoseClip['joints']
  private readonly restTurn: Quaternion

  constructor(
    private readonly region: PoseRegion,
    private readonly centers: TypedArray,
    private readonly weights: TypedArray,
    private readonly pose: JointPoseClip,
  ) {
    const { columns, centerCount, linear, modes } = region
    const reference = pose.joints[region.reference]
    // A joint that doesn't exist drops out of the list, which the length comparison below then
    // notices.
    this.joints = region.joints.flatMap((joint) => pose.joints[joint] ?? [])
    // The weights hold one row for the constant, one per column if linear, and one per centre,
    // each with a number per mode: 2 centres, 1 linear column and 1 mode make 4.
    const isWhole =
      this.joints.length === region.joints.length &&
      centers.length === centerCount * columns.length &&
      weights.length === (centerCount + 1 + (linear ? columns.length : 0)) * modes
    if (!reference || !isWhole) throw new Error(invalidController)
    this.reference = reference
    this.restTurn = new Quaternion().setFromRotationMatrix(relative.extractRotation(reference.rest))
  }

  write(coefficients: Float64Array): void {
    const { columns, linear, modes, coefficientStart } = this.region
    const features = this.features()
    const input = columns.map((column) => features[column] ?? 0)
    // The order has to match the rows of the weight table: constant, linear inputs, centres.
    const rowFactors = [1, ...(linear ? input : []), ...this.radialShares(input)]
    // The first coefficient is fixed at 1, so the first shape of the region applies in every pose.
    // The modes follow it, so a region fills 1 + `modes` places.
    coefficients[coefficientStart] = 1
    for (let mode = 0; mode < modes; mode++) {
      const sum = rowFactors.reduce((total, factor, row) => total + factor * (this.weights[row * modes + mode] ?? 0), 0)
      coefficients[coefficientStart + 1 + mode] = sum
    }
  }

  /** The joints' orientations, then their positions, both as the reference joint sees them, then the signals. */
  private features(): number[] {
    turn.fromArray(this.pose.rotations, 4 * this.reference.index).multiply(this.restTurn)
    // For a pure rotation the transpose is the inverse, which takes world directions into the
    // reference joint's frame.
    intoReference.makeRotationFromQuaternion(turn).transpose()
    origin.setFromMatrixPosition(this.reference.world)
    const orientations = this.joints.flatMap(({ world }) => {
      // Matrices are stored column by column, so the transpose makes the cells come out row by
      // row. The filter keeps the upper 3 by 3 part, nine numbers a joint.
      const { elements } = relative.multiplyMatrices(intoReference, world).transpose()
      return elements.filter((_, cell) => cell < 12 && cell % 4 < 3)
    })
    const positions = this.joints.flatMap(({ world }) =>
      offset.setFromMatrixPosition(world).sub(origin).applyMatrix4(intoReference).multiplyScalar(4).toArray(),
    )
    // With one joint, 0 to 8 are its orientation, 9 to 11 its position, and the signals start at
    // 12.
    return [...orientations, ...positions, ...this.pose.signals]
  }

  /** Measured from the nearest centre, so that far from all of them the shares don't vanish. */
  private radialShares(input: readonly number[]): number[] {
    const { centerCount, radius } = this.region
    // These are squared distances, which is what the exponent below needs.
    const distances = Array.from({ length: centerCount }, (_, centre) =>
      input.reduce((sum, value, column) => sum + (value - (this.centers[centre * input.length + column] ?? 0)) ** 2, 0),
    )
    const nearest = Math.min(...distances)
    // The nearest centre gets exp(0) = 1, so the total is at least 1 and the division is sound.
    // Two equally near centres get half each.
    const shares = distances.map((distance) => Math.exp((nearest - distance) / (2 * radius ** 2)))
    const total = shares.reduce((sum, share) => sum + share, 0)
    return shares.map((share) => share / total)
  }
}
