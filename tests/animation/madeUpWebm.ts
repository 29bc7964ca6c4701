/*
 * Builds a tiny WebM file in memory. The page's own encoder makes two runs of VP9 key frames, one
 * for the colours and one whose luma is the alpha, and the code here wraps both by hand in EBML
 * elements. A colour frame shares a cluster with the alpha frame of the same index. Elements take
 * finished elements as their content, so the file grows from the inside out.
 */
import type { Page } from 'playwright-core'

const size = 64
const frameMs = 100
const frameCount = 4

/** A square that moves to the right, in VP9 key frames. The luma of such a picture can serve as an alpha channel. */
const encodeSquare = (page: Page, inside: number, outside: number): Promise<number[][]> =>
  page.evaluate(
    async ([side, count, square, ground]) => {
      const encoded: number[][] = []
      const encoder = new VideoEncoder({
        output(chunk) {
          const bytes = new Uint8Array(chunk.byteLength)
          chunk.copyTo(bytes)
          encoded.push([...bytes])
        },
        error: reportError,
      })
      encoder.configure({ codec: 'vp09.00.10.08', width: side, height: side, bitrateMode: 'quantizer' })
      for (let index = 0; index < count; index++) {
        // I420 is a full luma plane and two chroma planes of a quarter its size: 4096 + 2 × 1024 =
        // 6144 bytes. The chroma stays at the neutral 128, so the picture is grey.
        const planes = new Uint8Array(side * side * 1.5).fill(128).fill(ground, 0, side * side)
        // The square is 16 wide and 32 high; in the last frame it covers columns 40 to 55, still
        // inside the 64.
        for (let y = 16; y < 48; y++) planes.fill(square, y * side + 16 + 8 * index, y * side + 32 + 8 * index)
        const frame = new VideoFrame(planes, { format: 'I420', codedWidth: side, codedHeight: side, timestamp: index })
        // The quantizer of a single frame counts because the encoder is configured with
        // `bitrateMode: 'quantizer'`.
        const lossless = { keyFrame: true, vp9: { quantizer: 0 } }
        encoder.encode(frame, lossless)
        frame.close()
      }
      // The last chunks may still be on their way to `output` until the flush is done.
      await encoder.flush()
      return encoded
    },
    [size, frameCount, inside, outside] as const,
  )

const uint = (value: number) => Buffer.from(value.toString(16).padStart(8, '0'), 'hex')

function element(id: string, ...content: Uint8Array[]): Buffer {
  const payload = Buffer.concat(content)
  // The size takes four bytes, and the leading 1 in 0x10 says so: a payload of 4 bytes gives 10 00
  // 00 04. The payload must therefore stay below 2^28 - 1 bytes.
  return Buffer.concat([Buffer.from(id, 'hex'), uint(0x1000_0000 + payload.length), payload])
}

// prettier-ignore
const Id = {
  ebml: '1a45dfa3', docType: '4282', segment: '18538067', info: '1549a966', timeScale: '2ad7b1', duration: '4489',
  tracks: '1654ae6b', track: 'ae', trackNumber: 'd7', trackType: '83', codec: '86', video: 'e0', width: 'b0', height: 'ba',
  alphaMode: '53c0', cluster: '1f43b675', time: 'e7', group: 'a0', block: 'a1', additions: '75a1', more: 'a6',
  additionId: 'ee', addition: 'a5',
}

/** A small looping WebM clip, encoded by the browser of the page; the square stands on nothing, or on black. */
export async function madeUpWebm(page: Page, { transparent }: { transparent: boolean }): Promise<Buffer> {
  const colours = await encodeSquare(page, 180, 16)
  const alphas = await encodeSquare(page, 255, transparent ? 0 : 255)
  const duration = Buffer.alloc(4)
  // The unit is the time scale below, 1,000,000 nanoseconds, so 400 means 400 ms.
  duration.writeFloatBE(frameCount * frameMs)
  const picture = element(
    Id.video,
    element(Id.width, uint(size)),
    element(Id.height, uint(size)),
    element(Id.alphaMode, uint(1)),
  )
  const track = [
    element(Id.trackNumber, uint(1)),
    element(Id.trackType, uint(1)),
    element(Id.codec, Buffer.from('V_VP9')),
    picture,
  ]
  const clusters = colours.map((colour, index) => {
    const alpha = element(
      Id.more,
      element(Id.additionId, uint(1)),
      element(Id.addition, Buffer.from(alphas[index] ?? [])),
    )
    // 0x81 is track number 1 as a one-byte EBML number. Two bytes of time relative to the cluster
    // and one of flags follow, all zero, as the cluster itself carries the frame's time.
    const block = element(Id.block, Buffer.of(0x81, 0, 0, 0, ...colour))
    return element(
      Id.cluster,
      element(Id.time, uint(index * frameMs)),
      element(Id.group, block, element(Id.additions, alpha)),
    )
  })
  return Buffer.concat([
    element(Id.ebml, element(Id.docType, Buffer.from('webm'))),
    element(
      Id.segment,
      element(Id.info, element(Id.timeScale, uint(1_000_000)), element(Id.duration, duration)),
      element(Id.tracks, element(Id.track, ...track)),
      ...clusters,
    ),
  ])
}
