/*
 * Checks the stored asset files against the records that describe them. Models are unpacked,
 * measured, hashed and run through the glTF validator, and a clip must list the same nodes as its
 * equipment. Further tests compare the folder's content with the catalogue, the drawings with
 * their atlas hash, and the WebP clips with what playback needs. A changed asset therefore needs
 * its record changed with it.
 */
import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { brotliDecompressSync } from 'node:zlib'
import { validateBytes } from 'gltf-validator'
import sharp from 'sharp'
import { expect, it } from 'vitest'
import { z } from 'zod'
import { body3dManifest, exercise3dAssets, neutralBodyUrl, pullup3dAssets } from './body3dAssets'
import { bodyMapProjections, bodyProjectionAtlas } from './bodyMapProjections'
import type { AssetTransferInfo } from './manifests'
import { repdbAnimationFiles } from './repdbAnimationFiles'

const generated = (path: string) => new URL(`./generated/${path}`, import.meta.url)
const nameOf = (address: string) => basename(new URL(address).pathname)
const sha256 = (content: Uint8Array | string) => createHash('sha256').update(content).digest('hex')

/**
 * Names the few fields the tests read from a model's JSON; zod drops the others, so nodes are
 * compared by name and order alone.
 */
const DocumentSchema = z.object({
  asset: z.object({ extras: z.object({ skeletonContract: z.string() }).optional() }),
  nodes: z.array(z.object({ name: z.string() })),
})

/**
 * Checks one stored model against its record and returns what the callers compare further: the
 * hash of the unpacked bytes, the skeleton contract and the node names.
 */
async function verified(address: string, record: AssetTransferInfo) {
  // A `data:` address carries the file itself as base64 after its first comma; any other address
  // is reduced to its file name and read from the generated folder.
  const stored = address.startsWith('data:')
    ? Buffer.from(address.slice(address.indexOf(',') + 1), 'base64')
    : readFileSync(generated(`files/${nameOf(address)}`))
  const glb = brotliDecompressSync(stored)
  // `transferBytes` counts the compressed file and `glbBytes` the unpacked one, so swapping them
  // fails here.
  expect({ transferBytes: stored.length, glbBytes: glb.length }).toEqual({
    transferBytes: record.transferBytes,
    glbBytes: record.glbBytes,
  })
  // The first four bits of a Brotli stream with a window of 22 bits.
  expect(stored.readUInt8(0) & 0xf).toBe(0xb)
  // The validator cannot see that `extras` uses accessors, or that a clip's nodes stand for the equipment's.
  const { issues } = await validateBytes(new Uint8Array(glb), { ignoredIssues: ['UNUSED_OBJECT', 'NODE_EMPTY'] })
  expect(issues.messages).toEqual([])
  // A GLB starts with a 12-byte header and an 8-byte chunk header whose first four bytes give the
  // JSON length. With a length of 1000, the JSON fills bytes 20 to 1019.
  const document = DocumentSchema.parse(JSON.parse(glb.toString('utf8', 20, 20 + glb.readUInt32LE(12))))
  return { digest: sha256(glb), skeletonContract: document.asset.extras?.skeletonContract, nodes: document.nodes }
}

it('the bodies are valid and as their records say', { timeout: 60_000 }, async () => {
  const { body, manifest } = pullup3dAssets
  await verified(neutralBodyUrl, body3dManifest.body)
  expect(await verified(body, manifest.sharedBody)).toMatchObject({
    digest: manifest.bodySha256,
    skeletonContract: manifest.skeletonContract,
  })
})

it.each(Object.entries(exercise3dAssets))(
  'clip and equipment of %s are valid, as recorded, and fit each other',
  async (_, { clip, equipment, manifest }) => {
    // The equipment goes first because its node list is the expected value for the clip, in the
    // same order.
    const { nodes } = await verified(equipment, manifest.equipment)
    expect(await verified(clip, manifest.clip)).toEqual({
      digest: manifest.clipSha256,
      skeletonContract: manifest.skeletonContract,
      nodes,
    })
  },
)

it('no file is shipped that the catalogue does not name', () => {
  const addresses = Object.values(exercise3dAssets).flatMap(({ body, clip, equipment }) => [body, clip, equipment])
  const named = [neutralBodyUrl, ...addresses].filter((address) => !address.startsWith('data:')).map(nameOf)
  // Sets remove the duplicates that arise when exercises share a file. Equality works both ways:
  // an unnamed file fails, and so does a named file that is absent.
  expect(new Set(readdirSync(generated('files')))).toEqual(new Set(named))
})

it('the 19 drawings are those of the atlas, made for this body', () => {
  expect(Object.keys(bodyMapProjections)).toHaveLength(19)
  // The hash covers the drawings joined in key order without a separator, so reordering them
  // changes it as well.
  expect(bodyProjectionAtlas).toMatchObject({
    characterSha256: body3dManifest.body.sourceSha256,
    atlasSha256: sha256(Object.values(bodyMapProjections).join('')),
  })
})

it('the 15 WebP clips loop, with an opaque figure on a transparent ground', { timeout: 60_000 }, async () => {
  const paths = Object.keys(repdbAnimationFiles)
  expect(paths).toHaveLength(15)
  for (const path of paths) {
    const file = readFileSync(new URL(path, import.meta.url))
    const { pages, loop } = await sharp(file).metadata()
    const alpha = await sharp(file).extractChannel('alpha').raw().toBuffer()
    // A still image has no `pages`, which becomes NaN and fails the comparison. A `loop` of 0
    // means endless repetition, `alpha[0]` is the top left pixel, and 255 is full opacity.
    expect([Number(pages) > 1, loop, alpha[0], alpha.includes(255)], path).toEqual([true, 0, 0, true])
  }
})
