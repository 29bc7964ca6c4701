type Bytes = Uint8Array<ArrayBuffer>

const viewOf = ({ buffer, byteOffset, byteLength }: Bytes) => new DataView(buffer, byteOffset, byteLength)
const nameAt = (bytes: Bytes, at: number, length = 4) => String.fromCharCode(...bytes.subarray(at, at + length))
const bytesOf = (name: string) => Uint8Array.from(name, (letter) => letter.charCodeAt(0))

function joined(parts: readonly Bytes[]): Bytes {
  const whole = new Uint8Array(parts.reduce((size, { length }) => size + length, 0))
  let at = 0
  for (const part of parts) {
    whole.set(part, at)
    at += part.length
  }
  return whole
}

/** How a camera was held, from the first directory of an Exif segment; 1 is upright. */
function orientationIn(exif: Bytes): number {
  const tiff = viewOf(exif.subarray(10))
  const isLittle = nameAt(exif, 10, 2) === 'II'
  const numberAt = (at: number) => (at + 2 > tiff.byteLength ? 0 : tiff.getUint16(at, isLittle))
  const directory = tiff.byteLength < 8 ? 0 : tiff.getUint32(4, isLittle)
  for (let entry = 0; entry < numberAt(directory); entry++) {
    const at = directory + 2 + entry * 12
    if (numberAt(at) === 0x0112) return numberAt(at + 8)
  }
  return 1
}

function orientationSegment(orientation: number): Bytes {
  const segment = new Uint8Array(36)
  segment.set(bytesOf('\xff\xe1\0\x22Exif\0\0MM\0\x2a\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01'))
  viewOf(segment).setUint16(28, orientation)
  return segment
}

/** In image data, 0xff is followed by a zero or a restart marker; anything else begins the next segment. */
function endOfScan(jpeg: Bytes, from: number): number {
  for (let at = jpeg.indexOf(0xff, from); at >= 0; at = jpeg.indexOf(0xff, at + 1)) {
    const next = jpeg[at + 1] ?? 0
    if (next !== 0 && next !== 0xff && (next < 0xd0 || next > 0xd7)) return at
  }
  return jpeg.length
}

/** Ends with the picture: phones append further pictures and clips, with metadata of their own. */
function plainJpeg(jpeg: Bytes): Bytes {
  const view = viewOf(jpeg)
  const kept = [jpeg.subarray(0, 2)]
  for (let at = 2; at + 4 <= jpeg.length && jpeg[at] === 0xff && jpeg[at + 1] !== 0xd9;) {
    const marker = view.getUint8(at + 1)
    const end = marker === 0xff ? at + 1 : at + 2 + view.getUint16(at + 2)
    const segment = jpeg.subarray(at, marker === 0xda ? endOfScan(jpeg, end) : end)
    const name = nameAt(segment, 4)
    const tellsOfColours = ['JFIF', 'ICC_', 'Adob'].includes(name)
    if (marker < 0xe0 || tellsOfColours) kept.push(segment)
    else if (name === 'Exif') kept.push(orientationSegment(orientationIn(segment)))
    at += segment.length
  }
  return joined([...kept, Uint8Array.of(0xff, 0xd9)])
}

/** What a PNG shows needs these; what programs and cameras write beside it may have any name. */
const picturePart = /^([A-Z]|tRNS|gAMA|cHRM|sRGB|iCCP|cICP|sBIT|bKGD|pHYs|acTL|fcTL|fdAT)/

function plainPng(png: Bytes): Bytes {
  const kept = [png.subarray(0, 8)]
  for (let at = 8; at + 12 <= png.length;) {
    const chunk = png.subarray(at, at + 12 + viewOf(png).getUint32(at))
    if (picturePart.test(nameAt(chunk, 4))) kept.push(chunk)
    at += chunk.length
  }
  return joined(kept)
}

/** The chunks are blanked and given a name that no reader knows, so that the sizes stay true. */
function plainWebp(webp: Bytes): Bytes {
  const plain = new Uint8Array(webp)
  for (let at = 12; at + 8 <= plain.length;) {
    const size = viewOf(plain).getUint32(at + 4, true)
    const chunk = plain.subarray(at, at + 8 + size + (size % 2))
    const name = nameAt(chunk, 0)
    // These two flags announce them.
    if (name === 'VP8X') chunk[8] = (chunk[8] ?? 0) & ~0b1100
    if (name === 'EXIF' || name === 'XMP ') chunk.fill(0, 8).set(bytesOf('JUNK'))
    at += chunk.length
  }
  return plain
}

/**
 * A JPEG, PNG or WebP photo without what its camera wrote into it: where and when it was taken is often the person's
 * home. Any other file stays as it is.
 */
export function withoutMetadata(photo: Bytes): Bytes {
  if (nameAt(photo, 0, 2) === '\xff\xd8') return plainJpeg(photo)
  if (nameAt(photo, 0) === '\x89PNG') return plainPng(photo)
  return nameAt(photo, 8) === 'WEBP' ? plainWebp(photo) : photo
}
