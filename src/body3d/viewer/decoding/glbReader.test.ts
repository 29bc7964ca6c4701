/*
 * Checks how the reader reports progress, reuses loaded files and fails, with fetch replaced by a
 * response that streams a made-up body in two chunks. The first chunk is a quarter of the file,
 * which gives the progress fractions known values.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { squareBody } from '@tests/support/madeUpBody'
import { GlbReader, type GlbTransfer } from './glbReader'

const glb = squareBody({})
const size = glb.byteLength
const { signal } = new AbortController()

function serve(init: ResponseInit = {}, file = glb) {
  const inTwoChunks = () =>
    new ReadableStream({
      start(controller) {
        controller.enqueue(new Uint8Array(file.slice(0, size / 4)))
        controller.enqueue(new Uint8Array(file.slice(size / 4)))
        controller.close()
      },
    })
  // Builds a new Response per call, since a body can be read only once.
  return vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(inTwoChunks(), init))
}

async function progressOf(reader: GlbReader, entry: GlbTransfer = { transferBytes: size }) {
  const reports: (number | null)[] = []
  await reader.readGlb('body', signal, entry, (fraction) => reports.push(fraction))
  return reports
}

afterEach(() => vi.restoreAllMocks())

// With half the size as content length, the quarter reads as 0.5 and the whole is capped at 1.
// With a content encoding, the length of 9 is ignored in favour of the decoded size. Against a
// manifest of twice the size, the chunks give 0.125 and 0.5. The closing 1 is reported in every
// row.
it.each<[string, Record<string, string>, number, (number | null)[]]>([
  ['the content length', { 'Content-Length': `${size / 2}` }, 1, [0, 0.5, 1, 1]],
  ['the decoded size', { 'Content-Length': '9', 'Content-Encoding': 'br' }, 1, [0, 0.25, 1, 1]],
  ['the manifest', {}, 2 * size, [0, 0.125, 0.5, 1]],
  ['nothing', {}, 0, [null, null, null, 1]],
])('measures progress against %s', async (_, headers, transferBytes, reports) => {
  serve({ headers })
  expect(await progressOf(new GlbReader(), { glbBytes: size, transferBytes })).toEqual(reports)
})

it('fetches a file again only after a load that did not need it', async () => {
  const fetched = serve()
  const reader = new GlbReader()
  await progressOf(reader)
  reader.keepOnly(['body'])
  // A single report of 1 shows that the kept file was used without streaming.
  expect(await progressOf(reader)).toEqual([1])
  reader.keepOnly(['other'])
  await progressOf(reader)
  expect(fetched).toHaveBeenCalledTimes(2)
})

it('fails for an unsuccessful answer', async () => {
  serve({ status: 404 })
  await expect(progressOf(new GlbReader())).rejects.toThrow('The 3D model could not be loaded.')
})

it('follows no address that a file names', async () => {
  // Latin-1 maps each byte to one character, and padding keeps the replaced text equally long, so
  // the lengths stored in the file still hold.
  const named = Buffer.from(glb)
    .toString('latin1')
    .replace(/"buffers":\[\{"byteLength":\d+/, (all) => '"buffers":[{"uri":"//a.b/c"'.padEnd(all.length))
  const fetched = serve({}, new Uint8Array(Buffer.from(named, 'latin1')).buffer)
  await expect(progressOf(new GlbReader())).rejects.toThrow('The 3D model could not be decoded.')
  // The one call is for the model itself.
  expect(fetched).toHaveBeenCalledOnce()
})
