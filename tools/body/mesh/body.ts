import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { deserialize, serialize } from 'node:v8'
import { sha256 } from '../files/stored'
import { roundTo } from '../math/numbers'
import type { Vec } from '../math/vectors'
import { baseMesh } from './baseMesh'
import { bindingOf } from './binding'
import { regionFaults, regionFields, withRelief } from './regions'
import { readSource } from './source'
import { subdivide } from './subdivide'

/** The finished body at rest. Its numbers are already rounded as the files store them. */
export interface Body {
  readonly points: Float64Array
  readonly triangles: Uint16Array
  /** One field for each anatomical region. */
  readonly fields: readonly Float64Array[]
  /** Eight for each vertex, the strongest first. */
  readonly joints: Uint8Array
  readonly weights: Float32Array
  /** 0 for linear skinning, 1 for skinning that keeps the volume. */
  readonly volume: Float32Array
}

export const skinColour: Vec = [0.45, 0.45, 0.42]
export const shortsColour: Vec = [0.12, 0.17, 0.19]

/** The shorts are where all of these are positive. */
export const coverageAt = ([x, y, z]: Vec): Vec => [1046 - 0.25 * z - y, y - 760, 300 - Math.abs(x)]

function buildBody(cache: string): Body {
  const mesh = subdivide(baseMesh(readSource(cache)), 12)
  const fields = regionFields(mesh)
  const faults = regionFaults(mesh, fields)
  if (faults.length > 0) throw new Error(`The muscle regions do not fit the mesh: ${faults.join('; ')}.`)
  return {
    points: Float64Array.from(withRelief(mesh, fields).flat(), (value) => roundTo(value, 65.536)),
    triangles: Uint16Array.from(mesh.faces.flat()),
    fields: fields.map((field) => Float64Array.from(field, (value) => roundTo(value, 8.192))),
    ...bindingOf(mesh),
  }
}

/** Builds the body only when the code that shapes it has changed. */
export function cachedBody(toolFolder: string, cache: string): Body {
  const inputs = [
    ...['math', 'mesh'].flatMap((folder) => readdirSync(join(toolFolder, folder)).map((name) => join(folder, name))),
    join('rig', 'skeleton.ts'),
  ]
  const recipe = sha256(Buffer.concat(inputs.map((path) => readFileSync(join(toolFolder, path)))))
  const file = join(cache, `body-${recipe.slice(0, 16)}.bin`)
  if (!existsSync(file)) writeFileSync(file, serialize(buildBody(cache)))
  return deserialize(readFileSync(file))
}
