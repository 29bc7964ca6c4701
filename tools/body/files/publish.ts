/*
 * Writes the generated assets: compressed GLB files, projections as SVG, and TypeScript modules
 * that record sizes, digests and settings. Bodies, the manifest of motions and single motions are
 * published separately, each into the same folder. Files are built and compressed first, because
 * the records quote their digests and sizes. Digests of GLB files are taken before compression,
 * whereas the source digests cover the geometry or the movement itself.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import type { BodyRecord, MotionRecord } from '@/body3d/assets/manifests'
import { borrowedEquipment, embeddedEquipment, exerciseIds, furtherReferences, type MotionKey } from '../catalogue'
import type { Inspection } from '../checks/inspect'
import type { Vec } from '../math/vectors'
import type { Body } from '../mesh/body'
import { drawings, mapSize } from '../mesh/drawings'
import { curvesOf } from '../motions/motion'
import type { Take } from '../motions/take'
import { wasReviewed } from '../reviewedClips'
import { joints } from '../rig/skeleton'
import { bodyDigest, neutralBodyFile, sharedBodyFile, skeletonContract } from './bodyFiles'
import { clipFile } from './clipFile'
import { equipmentFile } from './equipmentFile'
import { projectionDocument } from './projections'
import { sha256, stored } from './stored'

export function write(folder: string, path: string, content: string | Uint8Array) {
  // Creates missing folders and accepts existing ones; a file already at the path is overwritten.
  mkdirSync(dirname(join(folder, path)), { recursive: true })
  writeFileSync(join(folder, path), content)
}

/** One line for each field, so that a change shows as a small difference. */
function literal(record: object): string {
  // Undefined fields are dropped. Names are written without quotes, so each must be a valid
  // property name as it stands; nested objects stay on their field's line.
  const fields = Object.entries(record).filter(([, value]) => value !== undefined)
  return `{\n${fields.map(([name, value]) => `  ${name}: ${JSON.stringify(value)},\n`).join('')}}`
}

const moduleOf = (...statements: string[]) => `// Written by \`npm run body\`.\n${statements.join('\n\n')}\n`

export function publishBodies(folder: string, body: Body) {
  const sourceSha256 = bodyDigest(body)
  // The triangles are a flat list of corners, three to each.
  const counts = { vertices: body.volume.length, triangles: body.triangles.length / 3 }
  const neutral = stored(neutralBodyFile(body), { ...counts, sourceSha256 })
  const shared = stored(sharedBodyFile(body), counts)
  write(folder, 'files/body.glb.bin', neutral.bytes)
  write(folder, 'files/shared-body.glb.bin', shared.bytes)
  const record: BodyRecord = {
    skeletonContract,
    sourceSha256,
    bodySha256: shared.digest,
    jointCount: joints.length,
    sharedBody: shared.record,
    neutralBody: { ...neutral.record, sourceSha256 },
  }
  const recordModule = moduleOf(
    "import type { BodyRecord } from '../manifests'",
    `export const bodyRecord: BodyRecord = ${literal(record)}`,
  )
  write(folder, 'body.ts', recordModule)

  const documents = Object.entries(drawings).map(([key, drawing]) => ({ key, text: projectionDocument(drawing) }))
  for (const { key, text } of documents) write(folder, `projections/${key}.svg`, text)
  const atlas = {
    characterSha256: sourceSha256,
    atlasSha256: sha256(documents.map(({ text }) => text).join('')),
    ...mapSize,
  }
  write(folder, 'projectionAtlas.ts', moduleOf(`export const bodyProjectionAtlas = ${literal(atlas)}`))
}

export function publishMotionManifest(folder: string) {
  const motions = Object.entries(exerciseIds).map(([key, asset]) => [
    key,
    { asset, references: [`authored/${asset}-v1`, ...(furtherReferences[key] ?? [])] },
  ])
  write(folder, 'motionReferences.ts', moduleOf(`export const motions = ${literal(Object.fromEntries(motions))}`))
}

function inMetres([x, y, z]: Vec, round: (value: number) => number): Vec {
  // Millimetres to metres in steps of 0.1 mm. Rounding the minimum down and the maximum up never
  // shrinks the box: -12.34 becomes -0.0124 and 12.34 becomes 0.0124.
  const part = (value: number) => round(10 * value) / 10_000
  return [part(x), part(y), part(z)]
}

export function publishMotion(folder: string, key: MotionKey, take: Take, { faults, bounds, comparison }: Inspection) {
  const { motion, props, figures } = take
  const exercise = exerciseIds[key]
  const clip = stored(clipFile(take))
  const equipment = stored(equipmentFile(props))
  // Motions that borrow equipment write to the file named after the lender, so their props must
  // give the same content, or the last one written stands. All motions without props share
  // no-equipment.glb.
  const stem = `${props.length > 0 ? exerciseIds[borrowedEquipment[key] ?? key] : 'no'}-equipment.glb`
  // Goes by the motion's own key, even where the file name is borrowed.
  const embedded = props.length === 0 || embeddedEquipment.includes(key)
  write(folder, `files/${exercise}-clip.glb.bin`, clip.bytes)
  write(folder, `${embedded ? 'embedded' : 'files'}/${stem}.bin`, equipment.bytes)

  // Six decimals keep tinier numerical differences out of the source digest. It covers only the
  // pelvis and the turns, so changed equipment or bulges show in other digests.
  const source = figures.map(({ pose, turns }) => [pose.pelvis, turns].flat(2).map((value) => value.toFixed(6)))
  const record: MotionRecord = {
    key,
    exercise,
    motionSourceSha256: sha256(JSON.stringify([exercise, source])),
    clipSha256: clip.digest,
    frame_range: [1, motion.timing.lastFrame],
    phases: motion.timing.phases.map(([frame, , , label]) => ({ frame, label })),
    curves: curvesOf(motion),
    bounds: { min: inMetres(bounds.min, Math.floor), max: inMetres(bounds.max, Math.ceil) },
    clip: clip.record,
    equipmentFile: stem,
    equipment: equipment.record,
    comparison,
    review: {
      geometryPassed: faults.length === 0,
      shadedVisualPassed: false,
      visualReviewPending: !wasReviewed(key, clip.digest),
      physicalAndroidPerformanceVerified: false,
      shadedVisualScope: 'The generator makes no shaded comparison.',
    },
    defaultView: motion.view,
    defaultFocus: motion.focus,
  }
  const recordModule = moduleOf(
    "import type { MotionRecord } from '../../manifests'",
    `export default ${literal(record)} satisfies MotionRecord`,
  )
  write(folder, `motions/${exercise}.ts`, recordModule)
}
