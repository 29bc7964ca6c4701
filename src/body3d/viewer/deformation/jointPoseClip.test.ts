/*
 * Exercises `JointPoseClip` on small made-up body and clip files. `poseAt` builds and parses both,
 * loads the clip and samples it at one time, while each test passes just the contract fields it
 * changes. The expected matrices and turns are short enough to work out by hand.
 */
import { expect, it } from 'vitest'
import { allCloseTo } from '@tests/support/closeTo'
import { channel, jointBody, poseClip, squareBody, squareClip, turnAboutZ } from '@tests/support/madeUpBody'
import { Accessor, bytePlanes } from '@tests/support/madeUpGlb'
import { parseGlb } from '../decoding/parseGlb'
import { assetExtra } from './gltfData'
import { JointPoseClip } from './jointPoseClip'

/**
 * Changes replace whole fields. A test that passes `channels` loses the default ones unless it
 * spreads `poseClip.channels` into its own list.
 */
async function poseAt(time: number, clipChanges: object = {}, bodyChanges: object = {}) {
  const body = await parseGlb(squareBody({ contract: { ...jointBody, ...bodyChanges } }))
  const clip = await parseGlb(squareClip({ poseClip: { ...poseClip, ...clipChanges } }))
  const pose = await JointPoseClip.load(body, clip, assetExtra(body, 'contract'))
  pose.update(time)
  return pose
}

/**
 * The arm is joint 1, so its matrix starts at 16. Twelve values cover the upper three rows; the
 * fourth is left out.
 */
const armSkin = ({ skin }: JointPoseClip) => [...skin.subarray(16, 28)]
const armTurn = ({ rotations }: JointPoseClip) => [...rotations.subarray(4)]

// Times outside the keys hold the nearest end, so -1 gives the first key and 7 the last.
it.each([
  [-1, 0],
  [0.5, 45],
  [7, 90],
])('at %s s the arm has turned %i°', async (time, degrees) => {
  expect(armTurn(await poseAt(time))).toEqual(allCloseTo(turnAboutZ(degrees)))
})

it('turns along the shorter arc between keys of any length', async () => {
  // A negated quaternion is the same turn, here also three times too long. Halfway is 45° only if
  // the keys are normalised and the blend takes the shorter arc.
  const opposite = turnAboutZ(90).map((part) => -3 * part)
  const pose = await poseAt(0.5, { channels: [channel('rotation', 1, turnAboutZ(0), opposite)] })
  expect(armTurn(pose)).toEqual(allCloseTo(turnAboutZ(45)))
})

it('carries a joint with a parent that comes later, measured from its rest frame', async () => {
  // Row by row, a rest frame moved by 2 along y.
  const raised = [1, 0, 0, 0, 0, 1, 0, 2, 0, 0, 1, 0, 0, 0, 0, 1]
  const channels = [channel('translation', 0, [0, 2, 0]), ...poseClip.channels]
  // Joint 0 now hangs from joint 1. Its offset (0, 2, 0) under a 90° turn lands on (-2, 0, 0), and
  // undoing the rest offset adds (2, 0, 0), so the expected matrix has no translation left.
  const pose = await poseAt(1, { parents: [1, -1], channels }, { rest: new Accessor([...raised, ...raised]) })
  expect([...pose.skin.subarray(0, 12)]).toEqual(allCloseTo([0, -1, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0]))
})

it('lets an affine channel replace the others, and frees its rotation of scale and shear', async () => {
  // The x column is (0, 2, 0), so the x axis points along y: a 90° turn, whatever its length and
  // the skewed y column (-3, 1, 0). The affine channel is listed first, yet the scale of 9 must
  // leave no trace.
  const sheared = [0, -3, 0, 5, 2, 1, 0, 6, 0, 0, 1, 7]
  const pose = await poseAt(0, { channels: [channel('affine', 1, sheared), channel('scale', 1, [9, 9, 9])] })
  expect(armSkin(pose)).toEqual(sheared)
  expect(armTurn(pose)).toEqual(allCloseTo(turnAboutZ(90)))
})

it('keeps the last volume rotation of a frame that has collapsed', async () => {
  // The x scale shrinks to 0 at time 1. The arm itself has turned 90° by then, but its volume
  // rotation stays at the 45° of the previous update.
  const pose = await poseAt(0.5, { channels: [...poseClip.channels, channel('scale', 1, [1, 1, 1], [0, 1, 1])] })
  pose.update(1)
  expect(armTurn(pose)).toEqual(allCloseTo(turnAboutZ(45)))
})

it('takes the volume rotations of version 1 from their own channels only', async () => {
  // Only joint 0 has a volume rotation channel, so the arm's four values stay 0 although the arm
  // turns. The signal is 2 + 0.25 × (4 - 2) = 2.5.
  const channels = [...poseClip.channels, channel('volumeRotation', 0, turnAboutZ(30)), channel('signal', 0, [2], [4])]
  const pose = await poseAt(0.25, { version: 1, channels })
  expect([...pose.rotations, ...pose.signals]).toEqual(allCloseTo([...turnAboutZ(30), 0, 0, 0, 0, 2.5]))
})

const inPlanes = (values: Accessor) => ({
  channelEncoding: 'float32-byteplanes',
  channels: [{ kind: 'translation', joint: 1, times: bytePlanes(Float32Array.of(0, 1)), values }],
})

it('reads byte planes', async () => {
  // The first key is all zeros, so halfway each coordinate is half of the second key's: 1.7
  // becomes 0.85.
  const pose = await poseAt(0.5, inPlanes(bytePlanes(Float32Array.of(0, 0, 0, -0.3, 1.7, 100.1))))
  expect(armSkin(pose)).toEqual(allCloseTo([1, 0, 0, -0.15, 0, 1, 0, 0.85, 0, 0, 1, 50.05]))
})

const differ = 'The native body and movement contracts differ.'
const badChannel = 'Invalid native animation channel.'
const withChannel = (changes: object) => ({ channels: [{ ...channel('scale', 0, [1, 1, 1]), ...changes }] })

// Each row holds the message, the changes to the clip and, if needed, the changes to the body.
it.each<[string, object, object?]>([
  [differ, { jointNames: ['arm', 'root'] }],
  [differ, { signalNames: [] }],
  [differ, { bodySignature: 'other' }],
  [differ, { version: 3 }],
  [differ, { parents: [-1] }],
  [differ, {}, { version: 2 }],
  ['Invalid native rest frames.', {}, { rest: new Accessor([1]) }],
  ['Non-finite native body data.', withChannel({ times: new Accessor([0, Infinity]) })],
  ['Invalid joint channel encoding.', { channelEncoding: 'float16' }],
  ['Invalid joint channel encoding.', inPlanes(new Accessor(new Uint8Array(7)))],
  ['Non-finite joint channel.', inPlanes(bytePlanes(Float32Array.of(Number.NaN)))],
  [badChannel, withChannel({ joint: 2 })],
  [badChannel, withChannel({ kind: 'rotation' })],
  [badChannel, withChannel({ times: new Accessor([1, 1]) })],
  [badChannel, { channels: [channel('signal', 1, [0])] }],
  ['Cyclic native joint hierarchy.', { parents: [1, 0] }],
  ['Invalid native joint parent.', { parents: [-1, 2] }],
])('fails with “%s” (%#)', async (message, clipChanges, bodyChanges) => {
  // The two hierarchy errors arise in `update` and not in `load`; `poseAt` runs both, so one
  // assertion covers either.
  await expect(poseAt(0, clipChanges, bodyChanges)).rejects.toThrow(message)
})
