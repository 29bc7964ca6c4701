import { LoadingManager } from 'three'
import { type GLTF, GLTFLoader } from 'three/addons/loaders/GLTFLoader.js'
import { undecodableMessage } from './decoderMessages'

function refuseOutsideResource(url: string): string {
  if (!/^(blob|data):/.test(url)) throw new Error(undecodableMessage)
  return url
}

/** Parses a self-contained GLB. The result shares no memory with `bytes`. */
export function parseGlb(bytes: ArrayBuffer): Promise<GLTF> {
  return new GLTFLoader(new LoadingManager().setURLModifier(refuseOutsideResource)).parseAsync(bytes, '')
}
