// The body is read back from the shipped file, so that these tests need no source mesh.
import { readFileSync } from 'node:fs'
import { brotliDecompressSync } from 'node:zlib'
import { describe, expect, it } from 'vitest'
import { anatomicalRegions } from '@/body3d/assets/anatomicalRegions'
import { exercise3dAssets } from '@/body3d/assets/body3dAssets'
import { parseGlb } from '@/body3d/viewer/decoding/parseGlb'
import { onlyMeshWith } from '@/body3d/viewer/deformation/gltfData'
import { SurfaceDeformation } from '@/body3d/viewer/deformation/surfaceDeformation'
import { exerciseIds, isMotionKey } from './catalogue'
import { inspect } from './checks/inspect'
import { displace, residualShare, residualsOf } from './files/residuals'
import { indices } from './math/numbers'
import { add, distance, pointAt, scale } from './math/vectors'
import type { Body } from './mesh/body'
import { motions } from './motions/all'
import { curvesOf, framesPerSecond, type Motion, type Staging } from './motions/motion'
import { balanced, hangingArms, hipWidth } from './motions/stances'
import { takeOf } from './motions/take'
import { wasReviewed } from './reviewedClips'
import { freeArm } from './rig/arms'
import { onFoot } from './rig/legs'
import { skinned, skinOf } from './rig/skin'

/**
 * The copy into a new Uint8Array matters: a Node buffer can be a view into a larger pool, whose
 * `buffer` would hold other bytes as well.
 */
async function shipped(stem: string) {
  const stored = readFileSync(new URL(`../../src/body3d/assets/generated/files/${stem}.glb.bin`, import.meta.url))
  return parseGlb(new Uint8Array(brotliDecompressSync(stored)).buffer)
}

/**
 * Parses the file anew at each call, so a geometry that the viewer deforms in a test is not the
 * one `body` was read from.
 */
async function shippedSurface() {
  const gltf = await shipped('shared-body')
  return { gltf, geometry: onlyMeshWith(gltf.scene, '_pose_volume', 'The file holds no body.').geometry }
}

async function shippedBody(): Promise<Body> {
  const { geometry } = await shippedSurface()
  const vertices = indices(geometry.getAttribute('position').count)
  // Attributes hold four components each, so slot 5 of `_pose_joints` is component 1 of
  // `_pose_joints1`.
  const part = (name: string, vertex: number, slot: number) =>
    geometry.getAttribute(`${name}${Math.floor(slot / 4)}`).getComponent(vertex, slot % 4)
  // Laid out vertex by vertex, eight slots in a row, as `skinned` and `skinOf` index them.
  const eight = (name: string) => vertices.flatMap((vertex) => indices(8).map((slot) => part(name, vertex, slot)))
  // The file is in metres and the generator in millimetres, hence the factor 1000 on points and
  // fields. Joint numbers, weights and volume have no unit and are taken as they are.
  return {
    points: Float64Array.from(geometry.getAttribute('position').array, (metres) => 1000 * metres),
    triangles: Uint16Array.from(geometry.index?.array ?? []),
    fields: anatomicalRegions.map((_, channel) =>
      Float64Array.from(vertices, (vertex) => 1000 * part('_muscle', vertex, channel)),
    ),
    joints: Uint8Array.from(eight('_pose_joints')),
    weights: Float32Array.from(eight('_pose_weights')),
    volume: Float32Array.from(geometry.getAttribute('_pose_volume').array),
  }
}

const body = await shippedBody()
const skin = skinOf(body)

it.each([
  ['dumbbellCurl', 38.5],
  ['windmill', 80.5],
] as const)('the viewer shows the skin that the generator checks: %s', { timeout: 60_000 }, async (key, frame) => {
  // The frames in the table end in .5, so the viewer has to interpolate between two whole frames
  // and cannot pass by matching stored keys alone.
  const motion = motions[key]
  const { frames } = takeOf(motion, skin).playedAt(frame)
  const checked = skinned(body, frames)
  // `skinned` gives the plain blend; the motion's designed residuals are then added in place, by
  // their share at this frame, before the comparison.
  displace(checked, body, frames, residualsOf(body, motion)?.designed ?? [], residualShare(motion, frame))

  const { gltf, geometry } = await shippedSurface()
  const deformation = await SurfaceDeformation.load(gltf, await shipped(`${exerciseIds[key]}-clip`))
  // Frames count from 1 and the viewer's time from 0, so frame 38.5 is 37.5 frames into the clip.
  deformation?.update((frame - 1) / framesPerSecond)
  const shown = geometry.getAttribute('position').array
  const errors = indices(body.volume.length).map((vertex) =>
    distance(scale(pointAt(shown, vertex), 1000), pointAt(checked, vertex)),
  )
  // The worst vertex counts, not the average: none may be half a millimetre off.
  expect(Math.max(...errors)).toBeLessThan(0.5)
})

it('the shipped phases and cues are those of the motions', () => {
  // Goes through the motions, so one without a shipped asset fails too. `toMatchObject` lets the
  // manifest hold more than is compared here.
  for (const [key, motion] of Object.entries(motions)) {
    expect(exercise3dAssets[key]?.manifest.engagement, key).toMatchObject({
      phases: motion.timing.phases.map(([frame, , , label]) => ({ frame, label })),
      curves: curvesOf(motion),
    })
  }
})

it.each([
  ['barbellDeadlift', 'barbellRomanianDeadlift'],
  ['barbellBackSquat', 'gobletSquat'],
  ['forwardLunge', 'reverseLunge'],
] as const)('%s and %s share their muscle timeline', (first, second) => {
  expect(curvesOf(motions[first])).toEqual(curvesOf(motions[second]))
})

it('only a clip that was looked at as it is shipped says so', () => {
  for (const [key, { manifest }] of Object.entries(exercise3dAssets)) {
    // The review is tied to the hash of the clip, so a clip that changes has to be marked as
    // pending until it is looked at again. So does an asset whose key is not a motion.
    expect(manifest.review.visualReviewPending, key).toBe(!(isMotionKey(key) && wasReviewed(key, manifest.clipSha256)))
  }
})

describe('the checks', { timeout: 60_000 }, () => {
  const timing = {
    lastFrame: 9,
    phases: [
      [1, 0, 0, 'There'],
      [5, 1, 1, 'Back'],
    ],
  } as const
  // Runs a staging through the checks and joins the faults into one text, so that a test can look
  // for a fragment. Technique is left out unless given, which keeps the other checks apart from
  // it.
  const faultsOf = (staging: Staging, technique: Motion['technique'] = []) =>
    inspect(takeOf({ timing, cues: {}, technique, stage: () => staging }, skin), 2).faults.join('\n')
  const standing = balanced({ arms: hangingArms }, 20)
  const squat = motions.barbellBackSquat.stage(skin)
  // Freezes the squat in its first pose and sets the bar level with the left grip, `z` millimetres
  // ahead of it. The body stays the same, so any new fault comes from the bar.
  const barMovedBy = (z: number): Staging => ({
    pose: () => squat.pose(0, 1),
    props: squat.props?.map((prop) => ({
      ...prop,
      place: (figure) => ({
        at: add([0, figure.grip('L').at[1], figure.grip('L').at[2]], [0, 0, z]),
        turn: [0, 0, 0, 1],
      }),
    })),
  })

  it('pass a sound motion', () => {
    expect(faultsOf(barMovedBy(0))).toBe('')
  })

  // Each row spoils one thing in a sound pose and names a fragment of the fault expected. With the
  // pelvis at 990, for instance, the hips are 916 above an ankle at its flat height of 74, but the
  // leg is only about 894 long, so the foot cannot reach the floor. `neck: frame` bends the neck a
  // degree further with each frame, so the end cannot match the start.
  it.each<[string, Staging]>([
    ['foot.L slides', { pose: (progress) => ({ ...standing, legs: onFoot({ ...hipWidth, z: 5 * progress }) }) }],
    ['foot.L in the floor', { pose: () => ({ ...standing, legs: onFoot({ ...hipWidth, lift: -7 }) }) }],
    ['foot.L above its support', { pose: () => ({ ...standing, pelvis: [0, 990, 0] }) }],
    ['bar from its place in hand L', barMovedBy(-5)],
    ['barbell (steel) in spine01', barMovedBy(20)],
    ['hand.L in trunk or legs', { pose: () => ({ ...standing, arms: freeArm({ out: -3, elbow: 2 }) }) }],
    ['centre of mass ahead of the ankles', { pose: () => ({ ...standing, tilt: -30 }) }],
    ['elbow L', { pose: () => ({ ...standing, arms: freeArm({ out: 30, elbow: 160 }) }) }],
    ['turns in one frame', { pose: (progress) => ({ ...standing, arms: freeArm({ out: 20 + 90 * progress }) }) }],
    ['the last key differs', { pose: (_, frame) => ({ ...standing, neck: frame }) }],
  ])('find that %s', (fault, staging) => {
    // Other faults may turn up beside the one named, since one change can break several rules.
    expect(faultsOf(staging)).toContain(fault)
  })

  it('hold a motion to its technique', () => {
    // The same frozen squat passes above without a technique. It does not go down, so the squat's
    // own technique has to be what reports it.
    expect(faultsOf(barMovedBy(0), motions.barbellBackSquat.technique)).toContain('the hip ends below the knee')
  })
})
