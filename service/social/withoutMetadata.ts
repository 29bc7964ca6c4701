/** How a camera was held, from the first directory of an Exif segment; 1 is upright. */
function orientationIn(exif: Buffer): number {
  const tiff = exif.subarray(10)
  const isLittle = tiff.toString('latin1', 0, 2) === 'II'
  const numberAt = (at: number, size: number) =>
    at + size > tiff.length ? 0 : isLittle ? tiff.readUIntLE(at, size) : tiff.readUIntBE(at, size)
  const directory = numberAt(4, 4)
  for (let entry = 0; entry < numberAt(directory, 2); entry++) {
    const at = directory + 2 + entry * 12
    if (numberAt(at, 2) === 0x0112) return numberAt(at + 8, 2)
  }
  return 1
}

function orientationSegment(orientation: number): Buffer {
  const segment = Buffer.from('ffe100224578696600004d4d002a00000008000101120003000000010000000000000000', 'hex')
  segment.writeUInt16BE(orientation, 28)
  return segment
}

/** In image data, 0xff is followed by a zero or a restart marker; anything else begins the next segment. */
function endOfScan(jpeg: Buffer, from: number): number {
  for (let at = jpeg.indexOf(0xff, from); at >= 0; at = jpeg.indexOf(0xff, at + 1)) {
    const next = jpeg[at + 1] ?? 0
    if (next !== 0 && next !== 0xff && (next < 0xd0 || next > 0xd7)) return at
  }
  return jpeg.length
}

/** Ends with the picture: phones append further pictures and clips, with metadata of their own. */
function plainJpeg(jpeg: Buffer): Buffer {
  const kept = [jpeg.subarray(0, 2)]
  for (let at = 2; at + 4 <= jpeg.length && jpeg[at] === 0xff && jpeg[at + 1] !== 0xd9;) {
    const marker = jpeg.readUInt8(at + 1)
    const end = marker === 0xff ? at + 1 : at + 2 + jpeg.readUInt16BE(at + 2)
    const segment = jpeg.subarray(at, marker === 0xda ? endOfScan(jpeg, end) : end)
    const name = segment.toString('latin1', 4, 8)
    const tellsOfColours = ['JFIF', 'ICC_', 'Adob'].includes(name)
    if (marker < 0xe0 || tellsOfColours) kept.push(segment)
    else if (name === 'Exif') kept.push(orientationSegment(orientationIn(segment)))
    at += segment.length
  }
  return Buffer.concat([...kept, Buffer.from([0xff, 0xd9])])
}

function plainPng(png: Buffer): Buffer {
  const kept = [png.subarray(0, 8)]
  for (let at = 8; at + 12 <= png.length;) {
    const chunk = png.subarray(at, at + 12 + png.readUInt32BE(at))
    if (!['eXIf', 'tEXt', 'zTXt', 'iTXt'].includes(chunk.toString('latin1', 4, 8))) kept.push(chunk)
    at += chunk.length
  }
  return Buffer.concat(kept)
}

/** The chunks are blanked and given a name that no reader knows, so that the sizes stay true. */
function plainWebp(webp: Buffer): Buffer {
  const plain = Buffer.from(webp)
  for (let at = 12; at + 8 <= plain.length;) {
    const size = plain.readUInt32LE(at + 4)
    const chunk = plain.subarray(at, at + 8 + size + (size % 2))
    const name = chunk.toString('latin1', 0, 4)
    // These two flags announce them.
    if (name === 'VP8X' && chunk.length > 8) chunk.writeUInt8(chunk.readUInt8(8) & ~0b1100, 8)
    if (name === 'EXIF' || name === 'XMP ') chunk.fill(0, 8).write('JUNK', 'latin1')
    at += chunk.length
  }
  return plain
}

/** A photo without what its camera wrote into it: where and when it was taken is often the person's home. */
export function withoutMetadata(type: string, photo: Buffer): Buffer {
  if (type === 'image/jpeg') return plainJpeg(photo)
  return type === 'image/png' ? plainPng(photo) : plainWebp(photo)
}
