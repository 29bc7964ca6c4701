import type { WebGLRenderer } from 'three'
import { expect, it, vi } from 'vitest'
import {
  everyVertex,
  jointBody,
  localBody,
  localClip,
  madeUpExercise,
  poseClip,
  squareBody,
  squareClip,
  surfaceBody,
  surfaceClip,
} from '@tests/support/madeUpBody'
import { Accessor } from '@tests/support/madeUpGlb'
import { GlbReader } from '../decoding/glbReader'
import { LocalDeformation } from '../deformation/localDeformation'
import { PoseDeformation } from '../deformation/poseDeformation'
import { SurfaceDeformation } from '../deformation/surfaceDeformation'
import { bodyMeshesOf } from '../painting/muscleFields'
import { RegionPaint } from '../painting/regionPaint'
import { prepareBodyMesh } from './prepareBodyMesh'
import { type ReadContext, readExercise } from './readBodyModel'

const renderer = {
  extensions: { has: () => false },
  capabilities: { maxTextureSize: 2048 },
} as unknown as WebGLRenderer
const surface = { poseClip, surfaceClip }
const poseDeformation = { ...jointBody, basis: new Accessor([0, 0, 0], 3), coefficientCount: 0, regions: [] }

function read(body: object, clip: ArrayBuffer, context: Partial<ReadContext> = {}) {
  const exercise = madeUpExercise(squareBody(body, { _POSE_LAYOUT: everyVertex(0, 0, 0, 0) }), clip)
  return readExercise(exercise, renderer, { reader: new GlbReader(), signal: new AbortController().signal, ...context })
}

it.each([
  [SurfaceDeformation, { surfaceBody, poseDeformation }, surface],
  [PoseDeformation, { poseDeformation }, { poseClip }],
  [LocalDeformation, { localDeformation: localBody }, { localDeformation: localClip }],
])('chooses the engine by the files and moves the equipment (%#)', async (engine, body, clip) => {
  const model = await read(body, squareClip(clip, 'bar'))
  model.startAnimation()
  model.pose(0.25)
  expect(model.deformation).toBeInstanceOf(engine)
  expect(model.root.getObjectByName('bar')?.position.y).toBe(0.25)
})

it('weighs each file in the progress by its transfer size', async () => {
  const reports = new Set<number | null>()
  await read({ surfaceBody }, squareClip(surface), { onProgress: (fraction) => reports.add(fraction) })
  expect([...reports]).toEqual([0, 0.7, 0.9, 1])
})

it('fails with the reason of an abort between two files', async () => {
  const load = new AbortController()
  const onProgress = (fraction: number | null) => fraction === 0.9 && load.abort(new Error('Left'))
  await expect(read({ surfaceBody }, squareClip(surface), { signal: load.signal, onProgress })).rejects.toThrow('Left')
})

it('fetches no equipment for a clip of another skeleton', async () => {
  const reader = new GlbReader()
  const readGlb = vi.spyOn(reader, 'readGlb')
  await expect(read({ surfaceBody }, squareClip({ ...surface, skeletonContract: 'old' }), { reader })).rejects.toThrow(
    'The body and movement use different skeleton versions.',
  )
  expect(readGlb).toHaveBeenCalledTimes(2)
})

it.each([
  ['The equipment movement does not match its geometry.', { surfaceBody }, squareClip(surface, 'body')],
  ['The movement does not match the shared skeleton.', {}, squareClip({})],
  ['The movement does not match the shared skeleton.', {}, squareClip({}, 'tail')],
])('fails with “%s” (%#)', async (message, body, clip) => {
  await expect(read(body, clip)).rejects.toThrow(message)
})

it('refuses a local deformation on a mesh without its layout', async () => {
  const model = await read({ localDeformation: localBody }, squareClip({ localDeformation: localClip }, 'body'))
  const prepare = () => {
    for (const mesh of bodyMeshesOf(model.root)) {
      prepareBodyMesh(mesh, new RegionPaint(), {} as HTMLCanvasElement, model.deformation)
    }
  }
  expect(prepare).toThrow('The body deformation layout is unavailable.')
})
