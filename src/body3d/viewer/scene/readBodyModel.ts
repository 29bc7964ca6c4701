import type { AnimationClip, Object3D, WebGLRenderer } from 'three'
import type { GLTF } from 'three/addons/loaders/GLTFLoader.js'
import type { AssetTransferInfo, ExerciseAnimationAssets } from '../../assets/manifests'
import type { GlbReader, ProgressCallback } from '../decoding/glbReader'
import { assetExtra } from '../deformation/gltfData'
import { LocalDeformation } from '../deformation/localDeformation'
import { PoseDeformation } from '../deformation/poseDeformation'
import { SurfaceDeformation } from '../deformation/surfaceDeformation'
import { BodyModel, releaseGraph } from './bodyModel'

interface AssetFile {
  readonly url: string
  readonly entry: AssetTransferInfo
}

export interface ReadContext {
  readonly reader: GlbReader
  readonly signal: AbortSignal
  readonly onProgress?: ProgressCallback
}

/** Reads the files of one load in turn; each weighs in the progress as much as it has to transfer. */
function fileQueue(files: readonly AssetFile[], { reader, signal, onProgress }: ReadContext) {
  reader.keepOnly(files.map(({ url }) => url))
  const total = files.reduce((sum, { entry }) => sum + entry.transferBytes, 0)
  let done = 0
  return async ({ url, entry }: AssetFile): Promise<GLTF> => {
    const file = await reader.readGlb(url, signal, entry, (fraction) =>
      onProgress?.(fraction === null || !(total > 0) ? null : (done + fraction * entry.transferBytes) / total),
    )
    done += entry.transferBytes
    return file
  }
}

const movesOnlyNodesOf = (root: Object3D, { tracks }: AnimationClip) =>
  tracks.every(({ name }) => root.getObjectByName(name.split('.')[0] ?? '') !== undefined)

async function attachMotion(model: BodyModel, body: GLTF, clip: GLTF, equipment: GLTF, renderer: WebGLRenderer) {
  model.root.add(equipment.scene)
  model.animations = clip.animations
  model.deformation = (await SurfaceDeformation.load(body, clip, renderer)) ?? (await PoseDeformation.load(body, clip))
  if (model.deformation) {
    if (clip.animations.every((animation) => movesOnlyNodesOf(equipment.scene, animation))) return
    throw new Error('The equipment movement does not match its geometry.')
  }
  const [animation] = clip.animations
  if (!animation || !movesOnlyNodesOf(model.root, animation)) {
    throw new Error('The movement does not match the shared skeleton.')
  }
  model.deformation = await LocalDeformation.load(body, clip, renderer.capabilities.maxTextureSize)
}

export async function readStillBody(file: AssetFile, context: ReadContext): Promise<BodyModel> {
  const { scene, animations } = await fileQueue([file], context)(file)
  return new BodyModel(scene, animations)
}

export async function readExercise(
  exercise: ExerciseAnimationAssets,
  renderer: WebGLRenderer,
  context: ReadContext,
): Promise<BodyModel> {
  const { manifest } = exercise
  const files = {
    body: { url: exercise.body, entry: manifest.sharedBody },
    clip: { url: exercise.clip, entry: manifest.clip },
    equipment: { url: exercise.equipment, entry: manifest.equipment },
  }
  const read = fileQueue(Object.values(files), context)
  const body = await read(files.body)
  const model = new BodyModel(body.scene, body.animations)
  try {
    const clip = await read(files.clip)
    releaseGraph(clip.scene)
    if ([body, clip].some((file) => assetExtra(file, 'skeletonContract') !== manifest.skeletonContract)) {
      throw new Error('The body and movement use different skeleton versions.')
    }
    await attachMotion(model, body, clip, await read(files.equipment), renderer)
    return model
  } catch (error) {
    model.dispose()
    throw error
  }
}
