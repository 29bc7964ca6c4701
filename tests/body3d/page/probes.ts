// What the browser tests and the benchmark do inside the page.
import { type BufferGeometry, WebGLRenderer, type WebGLRenderTarget } from 'three'
import { createApp } from 'vue'
import {
  channel,
  everyVertex,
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
import { body3dManifest, exercise3dAssets, neutralBodyUrl } from '@/body3d/assets/body3dAssets'
import type { ExerciseAnimationAssets } from '@/body3d/assets/manifests'
import Body3dView from '@/body3d/viewer/Body3dView.vue'
import { GlbReader, type GlbTransfer } from '@/body3d/viewer/decoding/glbReader'
import { onlyMeshWith } from '@/body3d/viewer/deformation/gltfData'
import { SurfaceDeformation } from '@/body3d/viewer/deformation/surfaceDeformation'
import { bakeProjectionFields, projectionRegions } from '@/body3d/viewer/painting/projectionFields'
import { Body3dScene } from '@/body3d/viewer/scene/body3dScene'

export { bodySnapshotUrl } from '@/body3d/viewer/bodySnapshotUrl'

const reader = new GlbReader()
/**
 * Nothing here aborts this signal; the reads and the scene's loads just take one.
 */
const { signal } = new AbortController()
const ignore = () => undefined
const read = (url: string, entry: GlbTransfer) => reader.readGlb(url, signal, entry, ignore)

function exerciseOf(key: string): ExerciseAnimationAssets {
  const exercise = exercise3dAssets[key]
  if (!exercise) throw new Error(`There is no motion ${key}.`)
  return exercise
}

/**
 * The body is read first, because the deformation is built on it. Without a renderer the results
 * end up in the attributes of the returned geometry, where `gpuAgainstCpu` finds the processor's
 * side of its comparison.
 */
async function deformed({ body, clip, manifest }: ExerciseAnimationAssets, renderer?: WebGLRenderer) {
  const bodyFile = await read(body, manifest.sharedBody)
  const deformation = await SurfaceDeformation.load(bodyFile, await read(clip, manifest.clip), renderer)
  if (!deformation) throw new Error('The files have no surface motion.')
  return { deformation, geometry: onlyMeshWith(bodyFile.scene, '_pose_volume', 'No body').geometry }
}

/** Uneven weights on a stretched joint, with residuals: what the shipped clips do not have. */
function unevenSquare(version: number): ExerciseAnimationAssets {
  const weights = { _POSE_WEIGHTS0: everyVertex(0.3, 0.5, 0, 0), _POSE_VOLUME: everyVertex(0.6) }
  const residuals = {
    constants: new Accessor(Uint16Array.of(0, 3)),
    constantValues: new Accessor(Uint32Array.of(900, 401, 0, 0, 300, 700)),
  }
  // Stretching one axis by 1.5 turns normals in another way than positions, so both passes are put
  // to the test.
  const channels = [...poseClip.channels, channel('scale', 1, [1, 1.5, 1]), channel('translation', 1, [1, 2, 3])]
  return madeUpExercise(
    squareBody({ surfaceBody }, weights),
    squareClip({ poseClip: { ...poseClip, channels }, surfaceClip: { ...surfaceClip, ...residuals, version } }),
  )
}

/** The largest differences between what the GPU and the processor make of a motion, or of a made-up clip's version. */
export async function gpuAgainstCpu(motion: string | number) {
  const exercise = typeof motion === 'string' ? exerciseOf(motion) : unevenSquare(motion)
  const renderer = new WebGLRenderer()
  const [gpu, cpu] = [await deformed(exercise, renderer), await deformed(exercise)]
  const { skinning } = gpu.deformation
  if (skinning.mode !== 'gpu') throw new Error('This browser cannot draw into float targets.')
  // Both must stand at the same moment of the motion before anything is compared.
  for (const { deformation } of [gpu, cpu]) deformation.update(0.41 * exercise.manifest.duration)

  const difference = (target: WebGLRenderTarget, name: string) => {
    const texels = new Float32Array(4 * target.width * target.height)
    renderer.readRenderTargetPixels(target, 0, 0, target.width, target.height, texels)
    // The attribute has three numbers a vertex and the texture four, so one place is skipped for
    // each vertex before: number 7, the y of vertex 2, is found at 7 + 2 = 9. A missing texel
    // gives NaN, which `Math.max` carries to the end, so that a target that is too small cannot
    // pass as equal.
    return Array.from(cpu.geometry.getAttribute(name).array).reduce(
      (largest, value, at) => Math.max(largest, Math.abs(value - (texels[at + Math.floor(at / 3)] ?? Number.NaN))),
      0,
    )
  }
  return {
    position: difference(skinning.skinPass.target, 'position'),
    normal: difference(skinning.normalPass.target, 'normal'),
  }
}

/** A picture's size, the share that is covered or orange, and the middle of what is covered, from the bottom. */
export async function describePicture(picture: Blob | null) {
  if (!picture) throw new Error('There is no picture.')
  const bitmap = await createImageBitmap(picture)
  const { width, height } = bitmap
  const context = new OffscreenCanvas(width, height).getContext('2d')
  context?.drawImage(bitmap, 0, 0)
  // Without a 2D context there are no pixels. Then, as in an empty picture, `covered` is 0, while
  // `orange` and `middle` are 0 / 0 and so NaN.
  const pixels = context?.getImageData(0, 0, width, height).data ?? []
  let [covered, orange, rows] = [0, 0, 0]
  for (let at = 0; at < pixels.length; at += 4) {
    // Pixels that are partly clear, as at a smoothed edge, do not count as covered.
    if (pixels[at + 3] !== 255) continue
    covered++
    // Rows are counted from the bottom: in a picture 100 high the top row adds 100 and the lowest
    // adds 1. Four bytes make a pixel, so at a width of 100 byte 1800 is pixel 450, in row 4, and
    // adds 96.
    rows += height - Math.floor(at / 4 / width)
    if ((pixels[at] ?? 0) > (pixels[at + 2] ?? 0) + 40) orange++
  }
  return {
    width,
    height,
    covered: covered / (width * height),
    orange: orange / covered,
    middle: rows / covered / height,
  }
}

/** How high a made-up body stands in the picture at the start, and after a second in which a shape lifts it. */
export async function liftByLocalDeformation(): Promise<{ heights: number[]; errors: string[] }> {
  const errors: string[] = []
  const scene = new Body3dScene(document.createElement('canvas'), ignore, ignore, (error) => errors.push(error))
  const exercise = madeUpExercise(
    squareBody({ localDeformation: localBody }, { _DEFORMATION: everyVertex(0, 0, 2) }),
    squareClip({ localDeformation: localClip }, 'body', 0),
  )
  await scene.load('', body3dManifest, true, signal, exercise)
  const heights: number[] = []
  // One after the other, since both pictures come from the same scene, whose time `seek` sets.
  for (const time of [0, 1]) {
    scene.seek(time)
    heights.push((await describePicture(await scene.snapshot('front', {}, { width: 100, height: 100 }))).middle)
  }
  scene.dispose()
  return { heights, errors }
}

/** The times reported by a load, a seek past the end, loads with and without kept framing, and a load that comes too late. */
export async function timesOfReloads(): Promise<number[]> {
  const times: number[] = []
  const scene = new Body3dScene(document.createElement('canvas'), ignore, (time) => times.push(time), ignore)
  const exercise = madeUpExercise(squareBody({ surfaceBody }), squareClip({ poseClip, surfaceClip }))
  const load = (duration: number, keepFraming: boolean) =>
    scene.load(
      '',
      body3dManifest,
      true,
      signal,
      { ...exercise, manifest: { ...exercise.manifest, duration } },
      keepFraming,
    )
  // A fresh load reports 0.
  await load(1, false)
  // The clip lasts 1 second, so the 7 is cut to 1.
  scene.seek(7)
  // Keeping the framing keeps the time too, but 1 lies past the end of the shorter clip, so 0.5 is
  // reported.
  await load(0.5, true)
  // Without the framing the time starts again at 0.
  await load(1, false)
  // The scene is disposed from its own progress callback, when everything is read but the load has
  // not returned. This load must add no time to the list.
  await scene.load('', body3dManifest, true, signal, exercise, false, (fraction) => fraction === 1 && scene.dispose())
  return times
}

/** For each projected region the number of vertices inside it on the body's left and right. */
export async function projectedRegions() {
  const { scene } = await read(neutralBodyUrl, body3dManifest.body)
  const { geometry } = onlyMeshWith(scene, '_muscle0', 'No body')
  const start = performance.now()
  // The projected regions get the channels after those of the manifest's regions, hence the offset
  // in the calls of `verticesInside`. The baking has to come first, as it fills the fields that
  // are counted there.
  bakeProjectionFields(geometry, body3dManifest.regions.length, body3dManifest.body.sourceSha256)
  const milliseconds = performance.now() - start
  const regions = projectionRegions.map(({ id }, index) => ({
    id,
    ...verticesInside(geometry, body3dManifest.regions.length + index),
  }))
  return { regions, milliseconds }
}

function verticesInside(geometry: BufferGeometry, regionChannel: number) {
  // Four regions share one attribute, a component each: channel 22 is component 2 of `_muscle5`.
  const field = geometry.getAttribute(`_muscle${Math.floor(regionChannel / 4)}`)
  const counts = { left: 0, right: 0 }
  for (let vertex = 0; vertex < field.count; vertex++) {
    const x = geometry.getAttribute('position').getX(vertex)
    // Positive x is the body's left. A vertex exactly on the middle plane belongs to neither side
    // and is left out.
    if (field.getComponent(vertex, regionChannel % 4) > 0 && x !== 0) counts[x > 0 ? 'left' : 'right']++
  }
  return counts
}

/**
 * Milliseconds for each of 40 updates on the processor, a thirtieth of a second of motion apart,
 * from 0 to 1.3 seconds. The first updates are included, with no warming up before them.
 */
export async function cpuUpdateTimes(motion: string): Promise<number[]> {
  const { deformation } = await deformed(exerciseOf(motion))
  return Array.from({ length: 40 }, (_, frame) => {
    const start = performance.now()
    deformation.update(frame / 30)
    return performance.now() - start
  })
}

/**
 * `requestAnimationFrame` is itself the executor: it gets `resolve` as its callback and calls it
 * at the next frame.
 */
const nextFrame = () => new Promise(requestAnimationFrame)

/** Mounts a small view and removes it again, once it has drawn or as soon as its load has begun. */
export async function openAndClose(mode: string, until: 'drawn' | 'loading'): Promise<void> {
  const host = document.body.insertBefore(document.createElement('div'), document.body.firstChild)
  host.style.cssText = 'width: 60px; --body3d-height: 60px'
  let state = 'loading'
  const app = createApp(Body3dView, {
    mode,
    phase: 0.5,
    onReady: () => (state = 'ready'),
    onUnavailable: () => (state = 'unavailable'),
  })
  app.mount(host)
  // Three.js marks the canvas with `data-engine` when it makes a renderer, so from then on there
  // is a context to clean up.
  const hasBegun = () => host.querySelector('canvas[data-engine]') !== null
  // An unavailable view ends the wait in either case, so a failure does not hang here.
  while (state === 'loading' && !(until === 'loading' && hasBegun())) await nextFrame()
  if (state === 'unavailable') throw new Error(`The view of ${mode} is unavailable.`)
  // The first callback still runs before its frame is painted; by the second, that frame has been
  // through.
  await nextFrame()
  await nextFrame()
  // For `loading` this falls into the middle of the load, which is the case that could leave
  // something behind.
  app.unmount()
  host.remove()
}
