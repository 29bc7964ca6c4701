/**
 * Takes an animated WebP file apart into still images with their place and timing, and lays
 * several animations on one common timeline. The reader walks through the chunks in file order and
 * remembers the canvas size and the colour profile for the frames that follow. Each frame is
 * wrapped in a file header of its own, so that it can be decoded alone. The timeline functions
 * need only durations and work apart from the file format.
 */
export interface WebpFrame {
  /** The frame as a still WebP file of its own. */
  readonly image: Blob
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
  /** In milliseconds. */
  readonly duration: number
  /** Drawn over what is there; otherwise its rectangle is cleared first. */
  readonly blend: boolean
  /** Its rectangle is cleared before the next frame is drawn. */
  readonly dispose: boolean
}

/**
 * The size is that of the whole canvas; a frame may cover just a part of it.
 */
export interface AnimatedWebp {
  readonly width: number
  readonly height: number
  readonly frames: readonly WebpFrame[]
}

type Bytes = Uint8Array<ArrayBuffer>

const fileHeaderSize = 12
const chunkHeaderSize = 8
const frameHeaderSize = 16
const dimensionsSize = 10
/**
 * Raises a duration of 0, which would give a frame no time of its own on the timeline.
 */
const shortestFrameMs = 10
const FileFlag = { Alpha: 16, ColourProfile: 32 } as const
const FrameFlag = { Dispose: 1, NoBlend: 2 } as const

const tagAt = (bytes: Bytes, offset: number) => String.fromCharCode(...bytes.subarray(offset, offset + 4))

/**
 * Reads a little-endian number from its last byte down: 16, 1 gives 1 * 256 + 16 = 272.
 * Multiplying instead of shifting keeps four-byte sizes from turning negative.
 */
const numberAt = (bytes: Bytes, offset: number, length: number) =>
  bytes.subarray(offset, offset + length).reduceRight((value, byte) => value * 256 + byte, 0)

/**
 * The inverse of numberAt. The typed array keeps the lowest eight bits of each shifted value, so
 * 272 in two bytes becomes 16, 1.
 */
const littleEndian = (value: number, length: number) => Uint8Array.from({ length }, (_, place) => value >>> (8 * place))

/**
 * Yields the chunks as views into the file, without copying. Both the header and the payload are
 * checked against the end of the file before anything is yielded.
 */
function* chunksOf(file: Bytes): Generator<{ tag: string; payload: Bytes; whole: Bytes }> {
  for (let start = fileHeaderSize; start < file.length;) {
    const payloadStart = start + chunkHeaderSize
    if (payloadStart > file.length) throw new Error('Truncated WebP chunk')
    const size = numberAt(file, start + 4, 4)
    // Chunks are padded to an even length, and the stored size leaves the padding out: a payload
    // of 3 bytes takes up 4.
    const end = payloadStart + size + (size % 2)
    if (end > file.length) throw new Error('Truncated WebP payload')
    yield {
      tag: tagAt(file, start),
      payload: file.subarray(payloadStart, payloadStart + size),
      whole: file.subarray(start, end),
    }
    start = end
  }
}

/**
 * The order matters: the profile has to stand before the image data. The outer size counts
 * everything after itself, from the WEBP tag on, which is why the content is put together first.
 */
function stillImage(width: number, height: number, imageChunks: Bytes, profile: Bytes | undefined): Blob {
  const content = new Blob([
    'WEBPVP8X',
    littleEndian(dimensionsSize, 4),
    littleEndian(FileFlag.Alpha | (profile ? FileFlag.ColourProfile : 0), 4),
    littleEndian(width - 1, 3),
    littleEndian(height - 1, 3),
    ...(profile ? [profile] : []),
    imageChunks,
  ])
  return new Blob(['RIFF', littleEndian(content.size, 4), content], { type: 'image/webp' })
}

function readFrame(payload: Bytes, profile: Bytes | undefined): WebpFrame {
  // At least one chunk header must follow the frame's own 16 bytes, so fewer than 24 cannot hold
  // an image.
  if (payload.length < frameHeaderSize + chunkHeaderSize) throw new Error('Invalid WebP frame')
  // Sizes are stored less one, and offsets halved: a stored width of 7 means 8 pixels, and a
  // stored x of 2 means 4.
  const width = numberAt(payload, 6, 3) + 1
  const height = numberAt(payload, 9, 3) + 1
  const flags = numberAt(payload, 15, 1)
  return {
    image: stillImage(width, height, payload.subarray(frameHeaderSize), profile),
    x: numberAt(payload, 0, 3) * 2,
    y: numberAt(payload, 3, 3) * 2,
    width,
    height,
    duration: Math.max(shortestFrameMs, numberAt(payload, 12, 3)),
    blend: (flags & FrameFlag.NoBlend) === 0,
    dispose: (flags & FrameFlag.Dispose) !== 0,
  }
}

/** Takes an animation apart, because an image element can neither pause one nor change its tempo. */
export function readAnimatedWebp(bytes: ArrayBuffer | Bytes): AnimatedWebp {
  const file = bytes instanceof Uint8Array ? bytes : new Uint8Array(bytes)
  const isWebp = tagAt(file, 0) === 'RIFF' && tagAt(file, 8) === 'WEBP'
  // The stored size excludes the tag and the size field itself, 8 bytes together. Trailing bytes
  // are therefore refused like missing ones.
  if (!isWebp || numberAt(file, 4, 4) + chunkHeaderSize !== file.length) throw new Error('Invalid WebP container')

  // Until the header chunk is read the canvas is empty, so a frame that comes before it is refused
  // as too large.
  let width = 0
  let height = 0
  let profile: Bytes | undefined
  const frames: WebpFrame[] = []
  for (const { tag, payload, whole } of chunksOf(file)) {
    if (tag === 'VP8X') {
      if (payload.length !== dimensionsSize) throw new Error('Invalid WebP dimensions')
      width = numberAt(payload, 4, 3) + 1
      height = numberAt(payload, 7, 3) + 1
    } else if (tag === 'ICCP') {
      // Kept with its header and padding, so it can be copied into each later still image as it
      // is.
      profile = whole
    } else if (tag === 'ANMF') {
      const frame = readFrame(payload, profile)
      if (frame.x + frame.width > width || frame.y + frame.height > height) throw new Error('WebP frame exceeds canvas')
      frames.push(frame)
    }
  }
  if (frames.length === 0) throw new Error('Expected animated WebP')
  return { width, height, frames }
}

export interface TimelineStep {
  /** For each animation, the index of the frame that it shows. */
  readonly frames: readonly number[]
  readonly duration: number
}

/** When each of the durations begins, and last when they are all over. */
export function runningTimes(parts: readonly { readonly duration: number }[]): number[] {
  // Durations of 100 and 50 give 0, 100 and 150, always one entry more than there are parts.
  let time = 0
  return [0, ...parts.map(({ duration }) => (time += duration))]
}

/** One loop for several animations; a shorter one holds its last frame until the longest has ended. */
export function pairedTimeline(
  animations: readonly { readonly frames: readonly { readonly duration: number }[] }[],
): TimelineStep[] {
  const times = animations.map(({ frames }) => runningTimes(frames))
  // The end of the last frame is no start, so it is left out; this is what makes a shorter
  // animation hold its last frame.
  const frameStarts = times.map((own) => own.slice(0, -1))
  // Starts and ends of all animations, each once. Frames of 100, 100 and 125, 125 ms give 0, 100,
  // 125, 200 and 250. The numeric comparison is needed, as the default sort would order them as
  // text.
  const boundaries = [...new Set(times.flat())].sort((a, b) => a - b)
  // Each step runs from one boundary to the next and shows, for each animation, the last frame
  // that began before its end. In the step from 100 to 125 these are frames 1 and 0. An animation
  // without frames gets the index -1.
  return boundaries.slice(1).map((end, step) => ({
    frames: frameStarts.map((starts) => starts.findLastIndex((start) => start < end)),
    duration: end - (boundaries[step] ?? 0),
  }))
}
