/*
 * Serialises a body mesh as GLB in two forms with the same geometry, colours, coverage and muscle
 * fields. The shared form adds skinning data, volume and a description of the skeleton at rest.
 * Each form has its own writer, whose accessors must all be added before finish writes out what
 * was collected. Two digests let other files state which skeleton and which geometry they belong
 * to.
 */
import { clamp, indices, item, roundTo } from '../math/numbers'
import { pointAt } from '../math/vectors'
import { coverageAt, shortsColour, skinColour, type Body } from '../mesh/body'
import { normalsOf } from '../mesh/topology'
import { jointNames, joints } from '../rig/skeleton'
import { glbWriter, inMetres, type GlbWriter } from './glb'
import { sha256 } from './stored'

export const skeletonContract = sha256(JSON.stringify(joints))

/**
 * Joints, weights and volume are left out, so a change of skinning alone does not alter this
 * digest. Points and fields are hashed as 32-bit metres, the precision they have in the files.
 */
export function bodyDigest({ points, triangles, fields }: Body): string {
  return sha256(
    Buffer.concat([inMetres(points), triangles, ...fields.map(inMetres)].map(({ buffer }) => Buffer.from(buffer))),
  )
}

const attribute = { use: 'attribute' } as const

function surfaceAttributes(glb: GlbWriter, body: Body): Record<string, number> {
  const vertices = indices(body.volume.length)
  const coverage = vertices.map((vertex) => coverageAt(pointAt(body.points, vertex)))
  const colours = coverage.flatMap((fields) => [...(Math.min(...fields) > 0 ? shortsColour : skinColour), 1])
  const muscles = indices(Math.ceil(body.fields.length / 4)).map((group) => {
    const channels = indices(4).map((component) => body.fields[4 * group + component])
    // Six fields make two groups; the last two channels of the second group have no field and get
    // -1000, which is -1 in metres.
    const values = vertices.flatMap((vertex) => channels.map((field) => field?.[vertex] ?? -1000))
    return [`_MUSCLE${group}`, glb.accessor(inMetres(values), 'VEC4', attribute)]
  })
  const normals = Float32Array.from(normalsOf(body.points, body.triangles), (value) => roundTo(value, 1024))
  // coverageAt must give three values for each vertex, because the constant 1000 is the fourth
  // part of the VEC4.
  const covered = coverage.flatMap((fields) => [...fields.map((value) => roundTo(clamp(value, -50, 50), 8.192)), 1000])
  const colourBytes = Uint8Array.from(colours, (value) => Math.round(255 * value))
  return {
    POSITION: glb.accessor(inMetres(body.points), 'VEC3', { ...attribute, bounded: true }),
    NORMAL: glb.accessor(normals, 'VEC3', attribute),
    COLOR_0: glb.accessor(colourBytes, 'VEC4', { ...attribute, normalized: true }),
    _COVERAGE: glb.accessor(inMetres(covered), 'VEC4', attribute),
    ...Object.fromEntries(muscles),
  }
}

function documentOf(glb: GlbWriter, body: Body, attributes: Record<string, number>) {
  const primitive = { attributes, indices: glb.accessor(body.triangles, 'SCALAR', { use: 'indices' }), material: 0 }
  return {
    nodes: [{ name: 'body', mesh: 0 }],
    meshes: [{ primitives: [primitive], extras: { coverageColors: [skinColour, shortsColour] } }],
    materials: [{ name: 'skin', pbrMetallicRoughness: { metallicFactor: 0, roughnessFactor: 0.8 } }],
  }
}

export function neutralBodyFile(body: Body): Uint8Array {
  const glb = glbWriter()
  return glb.finish(documentOf(glb, body, surfaceAttributes(glb, body)))
}

export function sharedBodyFile(body: Body): Uint8Array {
  const glb = glbWriter()
  const halves = [0, 1].flatMap((half) => {
    // A vertex has eight consecutive slots. Slot 13 is the sixth of vertex 1: floor(13 / 4) is 3,
    // which is odd, so it goes to half 1.
    const inHalf = (_: number, slot: number) => Math.floor(slot / 4) % 2 === half
    return [
      [`_POSE_JOINTS${half}`, glb.accessor(body.joints.filter(inHalf), 'VEC4', attribute)],
      [`_POSE_WEIGHTS${half}`, glb.accessor(body.weights.filter(inHalf), 'VEC4', attribute)],
    ]
  })
  const attributes = {
    ...surfaceAttributes(glb, body),
    _POSE_VOLUME: glb.accessor(body.volume, 'SCALAR', attribute),
    ...Object.fromEntries(halves),
  }
  // Row by row: ones on the diagonal and the joint's position in metres at cells 3, 7 and 11. Cell
  // 15 already meets the first test and stays 1.
  const restMatrices = joints.flatMap(({ rest }) =>
    indices(16).map((cell) => (cell % 5 === 0 ? 1 : cell % 4 === 3 ? item(rest, (cell - 3) / 4) / 1000 : 0)),
  )
  const surfaceBody = {
    version: 1,
    bodySignature: bodyDigest(body),
    jointNames,
    signalNames: [],
    rest: glb.accessor(Float32Array.from(restMatrices)),
    order: glb.accessor(Uint16Array.from(indices(body.volume.length))),
  }
  return glb.finish(documentOf(glb, body, attributes), { skeletonContract, surfaceBody })
}
