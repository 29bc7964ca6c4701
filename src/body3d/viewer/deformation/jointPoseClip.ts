/*
 * Computes a skeleton's pose for any time from a clip's channels. `load` matches the contracts of
 * body and clip and builds the joints from the rest frames. Each `update` samples the channels
 * into signals and local transforms, then walks the hierarchy to fill the skin matrices. The
 * output arrays are reused, so a caller that needs an earlier pose has to copy it.
 */
import { Matrix4, Quaternion, Vector3 } from 'three'
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import { readAccessor } from './gltfData'
import { blendKeys, keyBefore, keyFraction } from './keyTimes'
import { matchPoseContracts, type PoseChannel, readPoseChannels } from './poseContract'

/** What skinning needs of a pose. */
export interface SkinPose {
  /** For each joint world × inverse rest: 16 values, row by row. */
  readonly skin: Float32Array
  /** For each joint the volume rotation: x, y, z, w. */
  readonly rotations: Float32Array
}

/**
 * Scratch objects shared by all joints and clips; their contents last only until the next use.
 */
const axisX = new Vector3()
const axisY = new Vector3()
const axisZ = new Vector3()
const matrix = new Matrix4()
const turn = new Quaternion()
const nextTurn = new Quaternion()

class Joint {
  readonly world = new Matrix4()
  readonly local = new Matrix4()
  readonly translation = new Vector3()
  readonly rotation = new Quaternion()
  readonly scale = new Vector3()
  readonly inverseRest: Matrix4
  private readonly inverseRestBasis: Matrix4
  /**
   * Steers the walk through the hierarchy: `done` means that `world` is valid for this update, and
   * meeting `inProgress` again means a cycle.
   */
  mark: 'none' | 'inProgress' | 'done' = 'none'

  constructor(
    readonly index: number,
    readonly parent: number,
    readonly rest: Matrix4,
  ) {
    this.inverseRest = rest.clone().invert()
    rest.extractBasis(axisX, axisY, axisZ)
    // The columns are x, minus z and y, the same order in which `deriveVolumeRotation` builds the
    // current frame. An unmoved joint with a right-angled, right-handed rest frame therefore gets
    // the identity.
    this.inverseRestBasis = new Matrix4()
      .makeBasis(axisX.normalize(), axisZ.negate().normalize(), axisY.normalize())
      .invert()
  }

  reset(): void {
    this.translation.set(0, 0, 0)
    this.rotation.identity()
    this.scale.set(1, 1, 1)
    this.mark = 'none'
  }

  /** Writes the rotation from the rest frame to the current one, free of scale and shear, unless the frame is flat. */
  deriveVolumeRotation(rotations: Float32Array): void {
    // Only the directions of the z and x columns count. The other two axes come from cross
    // products, so the result is at right angles even when the frame is sheared.
    const normal = axisY.setFromMatrixColumn(this.world, 2).negate().normalize()
    const across = axisZ.setFromMatrixColumn(this.world, 0).cross(normal)
    // With x and z parallel, or one of them zero, no direction can be found. Returning early keeps
    // the rotation of the last update, or zeros if there was none.
    if (across.lengthSq() < 1e-16) return
    across.normalize()
    matrix.makeBasis(axisX.crossVectors(normal, across), normal, across).multiply(this.inverseRestBasis)
    turn
      .setFromRotationMatrix(matrix)
      .normalize()
      .toArray(rotations, 4 * this.index)
  }
}

function blendRotations(out: Quaternion, values: Float32Array, key: number, fraction: number): Quaternion {
  nextTurn.fromArray(values, 4 * key + 4).normalize()
  return out
    .fromArray(values, 4 * key)
    .normalize()
    .slerp(nextTurn, fraction)
}

function blendVectors(out: Vector3, values: Float32Array, key: number, fraction: number): void {
  for (let axis = 0; axis < 3; axis++) out.setComponent(axis, blendKeys(values, 3, key, fraction, axis))
}

/** The skeleton's motion: joint transforms, skin matrices, volume rotations and signals for any time. */
export class JointPoseClip implements SkinPose {
  readonly skin: Float32Array
  readonly rotations: Float32Array
  readonly signals: Float32Array

  private constructor(
    readonly joints: readonly Joint[],
    signalCount: number,
    private readonly channels: readonly PoseChannel[],
    private readonly derivesVolumeRotations: boolean,
  ) {
    this.skin = new Float32Array(16 * joints.length)
    this.rotations = new Float32Array(4 * joints.length)
    this.signals = new Float32Array(signalCount)
  }

  static async load(bodyFile: GLTF, clipFile: GLTF, bodyContract: unknown): Promise<JointPoseClip> {
    const contracts = matchPoseContracts(bodyContract, clipFile, 'The native body and movement contracts differ.')
    const { parents, signalNames, version } = contracts.clip
    const [rest, channels] = await Promise.all([
      readAccessor(bodyFile, contracts.body.rest),
      readPoseChannels(clipFile, contracts),
    ])
    if (rest.length !== 16 * parents.length) throw new Error('Invalid native rest frames.')
    // The file stores the frames row by row, whereas `fromArray` fills column by column; the
    // transpose makes up for it.
    const joints = parents.map(
      (parent, index) => new Joint(index, parent, new Matrix4().fromArray(rest, 16 * index).transpose()),
    )
    // Only version 2 derives volume rotations from the joints' frames. Otherwise they come from
    // channels of their own.
    return new JointPoseClip(joints, signalNames.length, channels, version === 2)
  }

  /**
   * The order matters: affine channels overwrite the composed local matrix, so they are sampled
   * after it, and the hierarchy needs every local matrix finished. `rotations` and `signals` are
   * not reset, so entries that nothing writes keep their values.
   */
  update(time: number): void {
    for (const joint of this.joints) joint.reset()
    for (const channel of this.channels) if (channel.kind !== 'affine') this.sample(channel, time)
    for (const joint of this.joints) joint.local.compose(joint.translation, joint.rotation, joint.scale)
    for (const channel of this.channels) if (channel.kind === 'affine') this.sample(channel, time)
    for (const joint of this.joints) this.resolve(joint)
  }

  private sample({ kind, target, times, values }: PoseChannel, time: number): void {
    const key = keyBefore(times, time)
    const fraction = keyFraction(times, key, time)
    // For a signal, `target` counts signals, not joints. A joint with the same number stays
    // untouched, as no branch below matches this kind.
    if (kind === 'signal') this.signals[target] = blendKeys(values, 1, key, fraction, 0)
    const joint = this.joints[target]
    if (!joint) return

    if (kind === 'translation' || kind === 'scale') blendVectors(joint[kind], values, key, fraction)
    else if (kind === 'rotation') blendRotations(joint.rotation, values, key, fraction)
    else if (kind === 'volumeRotation') blendRotations(turn, values, key, fraction).toArray(this.rotations, 4 * target)
    else if (kind === 'affine') {
      // The twelve values are the upper three rows. Written in sequence they land as columns, and
      // the transpose puts them right: value 3, the x translation, moves from element 3 to 12.
      // Starting from the identity keeps the last row at 0, 0, 0, 1.
      const { elements } = joint.local.identity()
      for (let cell = 0; cell < 12; cell++) elements[cell] = blendKeys(values, 12, key, fraction, cell)
      joint.local.transpose()
    }
  }

  /**
   * Resolves the parent first, so joints may be listed in any order, and `done` spares a shared
   * parent repeated work.
   */
  private resolve(joint: Joint): void {
    if (joint.mark === 'done') return
    if (joint.mark === 'inProgress') throw new Error('Cyclic native joint hierarchy.')
    joint.mark = 'inProgress'

    if (joint.parent === -1) joint.world.copy(joint.local)
    else {
      const parent = this.joints[joint.parent]
      if (!parent) throw new Error('Invalid native joint parent.')
      this.resolve(parent)
      joint.world.multiplyMatrices(parent.world, joint.local)
    }
    // Undoing the rest frame before applying `world` makes the matrix act on points in their rest
    // position. The transposed scratch matrix is copied out at once, since the next step reuses
    // it.
    this.skin.set(matrix.multiplyMatrices(joint.world, joint.inverseRest).transpose().elements, 16 * joint.index)
    if (this.derivesVolumeRotations) joint.deriveVolumeRotation(this.rotations)
    joint.mark = 'done'
  }
}
