/*
 * Runs whole bodies and clips through the pose deformation and reads back where one vertex of the
 * square ends up. The region is laid out so that the vertex's Z shows the mode's coefficient
 * directly, while X and Y show how the shift was turned. Each case changes a single part of the
 * region, contract, attributes or clip and predicts the new position by hand.
 */
import { expect, it } from 'vitest'
import { allCloseTo } from '@tests/support/closeTo'
import { channel, everyVertex, jointBody, poseClip, squareBody, squareClip } from '@tests/support/madeUpBody'
import { Accessor } from '@tests/support/madeUpGlb'
import { parseGlb } from '../decoding/parseGlb'
import { onlyMeshWith } from './gltfData'
import { PoseDeformation } from './poseDeformation'

interface Changes {
  readonly region?: object
  readonly contract?: object
  readonly attributes?: Parameters<typeof squareBody>[1]
  readonly copies?: number
  readonly clip?: object
}

// Features 0 to 8 are the arm's orientation, 9 to 11 its position, 12 is the signal.
const region = {
  reference: 0,
  joints: [1],
  columns: [12],
  centers: new Accessor([0, 1]),
  weights: new Accessor([0, 2, 4]),
  centerCount: 2,
  radius: 0.01,
  modes: 1,
  linear: false,
  coefficientStart: 1,
}
/**
 * A signal channel with one number a key, going from the first to the second.
 */
const effort = (from: number, to: number) => channel('signal', 0, [from], [to])
const clipWith = (...channels: object[]) => ({ poseClip: { ...poseClip, channels } })

/** The centre of the square, which the constant term moves half a metre along X and the one mode along Z. */
async function centreAt(time: number, changes: Changes): Promise<number[]> {
  const poseDeformation = {
    ...jointBody,
    basis: new Accessor([9, 9, 9, 0.5, 0, 0, 0, 0, 1], 3),
    coefficientCount: 3,
    regions: [{ ...region, ...changes.region }],
    ...changes.contract,
  }
  // Each vertex starts at basis vector 1 and coefficient 1, sums 2 terms and turns them with joint
  // 1. The leading (9, 9, 9) is therefore skipped, and would show up if an offset were lost.
  const attributes = { _POSE_LAYOUT: everyVertex(1, 1, 2, 1), ...changes.attributes }
  const body = await parseGlb(squareBody({ poseDeformation }, attributes, changes.copies))
  const deformation = await PoseDeformation.load(body, await parseGlb(squareClip(changes.clip ?? { poseClip })))
  deformation?.update(time)
  // Twelve numbers are four vertices, so the centre is the fifth.
  return [...onlyMeshWith(body.scene, 'position', 'No mesh').geometry.getAttribute('position').array.subarray(12)]
}

// A signal of 0.5 lies equally far from the centres 0 and 1, so the mode gets (2 + 4) / 2 = 3. The
// quarter turn of the joint carries the half metre from X to Y.
it('shares the correction between equally near centres and turns it with its joint', async () => {
  const clip = clipWith(...poseClip.channels, effort(0, 0.5))
  expect(await centreAt(1, { clip })).toEqual(allCloseTo([0, 0.5, 3]))
})

// Both plain exponentials would round to 0 here and the shares would be 0 / 0. Centre 1 is nearer
// to 500, so its weight of 4 counts alone.
it('follows the nearest centre far from all of them', async () => {
  expect(await centreAt(0, { clip: clipWith(effort(500, 500)) })).toEqual(allCloseTo([0.5, 0, 4]))
})

it.each([
  ['an entry of the orientation, row by row', 1, -1],
  ['four times the position', 10, 8],
])('adds %s, as the reference joint sees it, as a linear term', async (_, column, feature) => {
  const rootTurn = channel('rotation', 0, [0, 0, 1, 0])
  const clip = clipWith(...poseClip.channels, rootTurn, channel('translation', 1, [0, 2, 0]))
  // The weights are the constant 0.25, then 1 for the linear input, then 0 for both centres, which
  // leaves 0.25 plus the feature.
  const linear = { linear: true, columns: [column], weights: new Accessor([0.25, 1, 0, 0]) }
  expect((await centreAt(1, { clip, region: linear }))[2]).toBeCloseTo(0.25 + feature)
})

// The weights sum to 0.5, so a joint moved by 2 moves the vertex by 1. Dividing by the sum would
// give 2.
it('does not divide the linear part by the sum of the weights', async () => {
  const attributes = { _POSE_VOLUME: everyVertex(0), _POSE_WEIGHTS0: everyVertex(0, 0.5, 0, 0) }
  expect((await centreAt(0, { attributes, clip: clipWith(channel('translation', 1, [0, 2, 0])) }))[1]).toBeCloseTo(1)
})

it.each<[string, Changes]>([
  ['The pose body and motion contracts differ.', { clip: {} }],
  ['The pose body and motion contracts differ.', { contract: { bodySignature: 'other' } }],
  ['Non-finite pose data.', { region: { centers: new Accessor([0, Number.NaN]) } }],
  ['Expected one connected pose body.', { copies: 2 }],
  ['Invalid regional pose controller.', { region: { radius: 0 } }],
  ['Invalid regional pose controller.', { region: { linear: true } }],
  ['Invalid regional pose controller.', { region: { joints: [2] } }],
  ['Incomplete pose body topology.', { attributes: { _POSE_VOLUME: undefined } }],
  ['Incomplete native skin influences.', { attributes: { _POSE_WEIGHTS1: undefined } }],
])('fails with “%s” (%#)', async (message, changes) => {
  await expect(centreAt(0, changes)).rejects.toThrow(message)
})
