// A body of five vertices: a square about the origin, facing +Z, on the joints `root` and `arm`.
import type { ExerciseAnimationAssets } from '@/body3d/assets/manifests'
import { Accessor, madeUpGlb } from './madeUpGlb'

const identity = [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1]

export const squareCorners = [-1, -1, 0, 1, -1, 0, 1, 1, 0, -1, 1, 0, 0, 0, 0]
export const skeleton = { bodySignature: 'square', jointNames: ['root', 'arm'], signalNames: ['effort'] }
export const jointBody = { ...skeleton, version: 1, rest: new Accessor([...identity, ...identity]) }
export const surfaceBody = { ...jointBody, order: new Accessor(Uint16Array.of(0, 1, 2, 3, 4)) }

export const everyVertex = (...values: number[]): Accessor =>
  new Accessor(Array.from({ length: 5 }, () => values).flat(), values.length)

export const turnAboutZ = (degrees: number): number[] => {
  const half = (degrees * Math.PI) / 360
  return [0, 0, Math.sin(half), Math.cos(half)]
}

/** A channel from time 0 to time 1. */
export const channel = (kind: string, index: number, from: number[], to = from): object => ({
  kind,
  [kind === 'signal' ? 'signal' : 'joint']: index,
  times: new Accessor([0, 1]),
  values: new Accessor([...from, ...to]),
})

/** In one second the arm turns a quarter about Z. */
export const poseClip = {
  ...skeleton,
  version: 2,
  parents: [-1, 0],
  channels: [channel('rotation', 1, turnAboutZ(0), turnAboutZ(90))],
}

export const surfaceClip = {
  version: 2,
  encoding: 'delta-zigzag',
  controlCount: 5,
  precisionM: 0.008,
  times: new Accessor([0, 0.5, 1]),
  offsets: new Accessor(Uint32Array.of(0)),
  constants: null,
  constantValues: null,
  animated: null,
  keys: null,
  values: null,
}

/** Every vertex follows the arm, unless the attributes say otherwise; `undefined` takes one away. */
export function squareBody(extras: object, attributes: Record<string, Accessor | undefined> = {}, copies = 1) {
  const primitive = {
    indices: new Accessor(Uint16Array.of(0, 1, 4, 1, 2, 4, 2, 3, 4, 3, 0, 4)),
    attributes: {
      POSITION: new Accessor(squareCorners, 3),
      NORMAL: everyVertex(0, 0, 1),
      _MUSCLE0: everyVertex(-1, -1, -1, -1),
      _POSE_VOLUME: everyVertex(1),
      _POSE_JOINTS0: everyVertex(0, 1, 0, 0),
      _POSE_JOINTS1: everyVertex(0, 0, 0, 0),
      _POSE_WEIGHTS0: everyVertex(0, 1, 0, 0),
      _POSE_WEIGHTS1: everyVertex(0, 0, 0, 0),
      ...attributes,
    },
  }
  const nodes = Array.from({ length: copies }, () => ({ name: 'body', mesh: 0 }))
  return madeUpGlb({ skeletonContract: 'square', ...extras }, { nodes, meshes: [{ primitives: [primitive] }] })
}

/** With a node's name the clip also has an animation, which lifts that node by `lift` in one second. */
export function squareClip(extras: object, movedNode?: string, lift = 1): ArrayBuffer {
  const animation = {
    samplers: [{ input: new Accessor([0, 1]), output: new Accessor([0, 0, 0, 0, lift, 0], 3) }],
    channels: [{ sampler: 0, target: { node: 0, path: 'translation' } }],
  }
  const parts = movedNode ? { nodes: [{ name: movedNode }], animations: [animation] } : {}
  return madeUpGlb({ skeletonContract: 'square', ...extras }, parts)
}

/** Two modes: the first moves along X, the second along Y. The second's weight rises from 0 to 1 in two seconds. */
export const localBody = {
  version: 1,
  basis: new Accessor([1, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0], 3),
  maximumModes: 2,
  coefficientCount: 2,
}
export const localClip = {
  version: 1,
  coefficientCount: 2,
  times: new Accessor([0, 2]),
  coefficients: new Accessor([0, 0, 0, 1]),
}

const inline = (file: ArrayBuffer) =>
  `data:application/octet-stream;base64,${btoa(String.fromCharCode(...new Uint8Array(file)))}`

/** An entry of the catalogue for the two files, with one node of equipment named `bar`. */
export function madeUpExercise(body: ArrayBuffer, clip: ArrayBuffer): ExerciseAnimationAssets {
  const manifest = {
    skeletonContract: 'square',
    sharedBody: { transferBytes: 70 },
    clip: { transferBytes: 20 },
    equipment: { transferBytes: 10 },
    regions: [{ id: 'biceps_brachii', label: 'Biceps' }],
    highlightFeatherM: 0.0015,
    duration: 1,
    engagement: { source_fps: 30, frame_range: [1, 31], curves: {} },
    bounds: { min: [-3, -3, 0], max: [3, 3, 0.1] },
  }
  return {
    body: inline(body),
    clip: inline(clip),
    equipment: inline(madeUpGlb({}, { nodes: [{ name: 'bar' }] })),
    // Only the fields that the viewer reads.
    manifest: manifest as unknown as ExerciseAnimationAssets['manifest'],
  }
}
