/*
 * Computes skinned positions and normals in plain arrays that back the geometry's own attributes.
 * The rest shape stays untouched in the binding, so each `skin` starts afresh, and `displace` adds
 * to what it wrote. Nothing reaches the GPU until `finish` derives the normals from the final
 * positions and marks both attributes as changed.
 */
import { BufferAttribute, type BufferGeometry, DynamicDrawUsage } from 'three'
import { angleWeightedNormals } from './angleWeightedNormals'
import type { SkinPose } from './jointPoseClip'
import { influencesPerVertex, type SkinBinding } from './skinBinding'

/** A mesh that is skinned on the processor: `skin`, then any `displace`, then `finish`. */
export class SkinnedSurface {
  /** For each vertex the blend of its joints' volume rotations, as the last `skin` left it. */
  readonly blendedRotations: Float32Array
  private readonly positions: Float32Array
  private readonly normals: Float32Array
  private readonly attributes: readonly BufferAttribute[]

  constructor(
    geometry: BufferGeometry,
    private readonly binding: SkinBinding,
    /** Whether the linear part is divided by the sum of the weights. */
    private readonly normalisesWeights: boolean,
  ) {
    // A copy, because `skin` reads the rest positions again on each call while it overwrites
    // these.
    this.positions = binding.rest.slice()
    this.normals = new Float32Array(binding.rest.length)
    this.blendedRotations = new Float32Array(4 * binding.vertexCount)
    const position = new BufferAttribute(this.positions, 3).setUsage(DynamicDrawUsage)
    const normal = new BufferAttribute(this.normals, 3).setUsage(DynamicDrawUsage)
    geometry.setAttribute('position', position).setAttribute('normal', normal)
    this.attributes = [position, normal]
  }

  /** Blends linear and dual-quaternion skinning. Spelled out in numbers: this loop runs a million times a second. */
  skin({ skin, rotations }: SkinPose): void {
    const { rest, volume, joints, weights, vertexCount } = this.binding
    const { positions, blendedRotations } = this
    for (let vertex = 0; vertex < vertexCount; vertex++) {
      const px = rest[3 * vertex] ?? 0
      const py = rest[3 * vertex + 1] ?? 0
      const pz = rest[3 * vertex + 2] ?? 0
      // prettier-ignore
      let rx = 0, ry = 0, rz = 0, rw = 0, dx = 0, dy = 0, dz = 0, dw = 0, lx = 0, ly = 0, lz = 0, total = 0

      for (let slot = vertex * influencesPerVertex, end = slot + influencesPerVertex; slot < end; slot++) {
        const weight = weights[slot] ?? 0
        // Skips empty slots, and negative or NaN weights too.
        if (!(weight > 0)) continue
        const joint = (joints[slot] ?? 0) | 0
        const m = 16 * joint
        // The matrices are stored row by row, with the translation in the fourth cell of each row;
        // the last row isn't read.
        const mx = (skin[m] ?? 0) * px + (skin[m + 1] ?? 0) * py + (skin[m + 2] ?? 0) * pz + (skin[m + 3] ?? 0)
        const my = (skin[m + 4] ?? 0) * px + (skin[m + 5] ?? 0) * py + (skin[m + 6] ?? 0) * pz + (skin[m + 7] ?? 0)
        const mz = (skin[m + 8] ?? 0) * px + (skin[m + 9] ?? 0) * py + (skin[m + 10] ?? 0) * pz + (skin[m + 11] ?? 0)
        const qx = rotations[4 * joint] ?? 0
        const qy = rotations[4 * joint + 1] ?? 0
        const qz = rotations[4 * joint + 2] ?? 0
        const qw = rotations[4 * joint + 3] ?? 0
        // Twice the cross product of the quaternion and the point, the shared part of the short
        // formula for turning a point by a unit quaternion.
        const sx = 2 * (qy * pz - qz * py)
        const sy = 2 * (qz * px - qx * pz)
        const sz = 2 * (qx * py - qy * px)
        // The translation left over once the joint's rotation has turned the point. Together the
        // two land exactly where the matrix puts it, so scaling or shearing in the matrix ends up
        // in this part.
        const tx = mx - (px + qw * sx + qy * sz - qz * sy)
        const ty = my - (py + qw * sy + qz * sx - qx * sz)
        const tz = mz - (pz + qw * sz + qx * sy - qy * sx)
        // A quaternion and its negative mean the same turn but would cancel in a sum. With (0, 0,
        // 0, 0.5) summed so far, (0, 0, 0, -1) is flipped and counts as (0, 0, 0, 1).
        const signed = rx * qx + ry * qy + rz * qz + rw * qw < 0 ? -weight : weight
        rx += signed * qx
        ry += signed * qy
        rz += signed * qz
        rw += signed * qw
        // The dual part of the dual quaternion: half the product of the translation and the
        // rotation, with the same sign as the rotation.
        dx += 0.5 * signed * (qw * tx + ty * qz - tz * qy)
        dy += 0.5 * signed * (qw * ty + tz * qx - tx * qz)
        dz += 0.5 * signed * (qw * tz + tx * qy - ty * qx)
        dw -= 0.5 * signed * (tx * qx + ty * qy + tz * qz)
        lx += weight * mx
        ly += weight * my
        lz += weight * mz
        total += weight
      }

      const length = Math.sqrt(rx * rx + ry * ry + rz * rz + rw * rw)
      // Reached when no slot has a positive weight, or when the sum isn't a number. Without it the
      // division below would spread NaN or infinity.
      if (!(length > 0)) throw new Error('Degenerate native skin weights.')
      const unit = 1 / length
      // Scales the sum to unit length and stores it in one go; the lines below rely on the scaled
      // values.
      blendedRotations[4 * vertex] = rx *= unit
      blendedRotations[4 * vertex + 1] = ry *= unit
      blendedRotations[4 * vertex + 2] = rz *= unit
      blendedRotations[4 * vertex + 3] = rw *= unit
      // Adding the dual part to the cross product lets one formula both turn and move the point.
      // It isn't scaled yet, hence `unit`.
      const sx = 2 * (ry * pz - rz * py + unit * dx)
      const sy = 2 * (rz * px - rx * pz + unit * dy)
      const sz = 2 * (rx * py - ry * px + unit * dz)
      const back = 2 * unit * dw
      const preserved = volume[vertex] ?? 0
      // Only the linear part is affected by the setting, since the dual-quaternion part has
      // already been brought to unit length. A volume of 0.25 takes three quarters from the linear
      // result.
      const linear = this.normalisesWeights ? (1 - preserved) / total : 1 - preserved
      positions[3 * vertex] = linear * lx + preserved * (px + rw * sx + ry * sz - rz * sy - back * rx)
      positions[3 * vertex + 1] = linear * ly + preserved * (py + rw * sy + rz * sx - rx * sz - back * ry)
      positions[3 * vertex + 2] = linear * lz + preserved * (pz + rw * sz + rx * sy - ry * sx - back * rz)
    }
  }

  /** Moves a vertex by (x, y, z), turned by quaternion number `index` of `rotations`. */
  displace(vertex: number, x: number, y: number, z: number, rotations: Float32Array, index: number): void {
    const qx = rotations[4 * index] ?? 0
    const qy = rotations[4 * index + 1] ?? 0
    const qz = rotations[4 * index + 2] ?? 0
    const qw = rotations[4 * index + 3] ?? 0
    // The same short rotation formula as in `skin`, applied to the shift; it expects a unit
    // quaternion.
    const sx = 2 * (qy * z - qz * y)
    const sy = 2 * (qz * x - qx * z)
    const sz = 2 * (qx * y - qy * x)
    const { positions } = this
    const at = 3 * vertex
    // Adds to the current position, so several calls for one vertex pile up until the next `skin`.
    positions[at] = (positions[at] ?? 0) + x + qw * sx + qy * sz - qz * sy
    positions[at + 1] = (positions[at + 1] ?? 0) + y + qw * sy + qz * sx - qx * sz
    positions[at + 2] = (positions[at + 2] ?? 0) + z + qw * sz + qx * sy - qy * sx
  }

  finish(): void {
    // Has to follow the last `displace`, or the normals would belong to the surface without its
    // corrections.
    angleWeightedNormals(this.positions, this.binding.triangles, this.normals)
    // Tells three.js to upload both arrays again at the next render.
    for (const attribute of this.attributes) attribute.needsUpdate = true
  }
}
