import { largestPhotoPixels } from '@/contract/records/limits'

interface Size {
  readonly width: number
  readonly height: number
}

const nameAt = (view: DataView, at: number) =>
  String.fromCharCode(...[0, 1, 2, 3].map((index) => view.getUint8(at + index)))

/** Segments follow each other until the one that opens the picture; decoders skip what stands between them. */
function sizeOfJpeg(view: DataView): Size | undefined {
  for (let at = 2; at + 9 <= view.byteLength;) {
    const marker = view.getUint8(at) === 0xff ? view.getUint8(at + 1) : 0
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker)
    if (isFrame) return { height: view.getUint16(at + 5), width: view.getUint16(at + 7) }
    if (marker >= 0xc0 && (marker < 0xd0 || marker > 0xd9) && marker !== 0xff) at += 2 + view.getUint16(at + 2)
    else at++
  }
  return undefined
}

function sizeOfWebp(view: DataView): Size | undefined {
  const bits = (at: number) => view.getUint32(at, true)
  switch (nameAt(view, 12)) {
    case 'VP8 ':
      return { width: bits(26) & 0x3fff, height: (bits(26) >> 16) & 0x3fff }
    case 'VP8L':
      return { width: (bits(21) & 0x3fff) + 1, height: ((bits(21) >> 14) & 0x3fff) + 1 }
    case 'VP8X':
      return { width: (bits(24) & 0xffffff) + 1, height: (bits(26) >>> 8) + 1 }
    default:
      return undefined
  }
}

/** What a JPEG, PNG or WebP says of its size, which costs nothing to read: a small file can be a huge picture. */
export function pictureSize({ buffer, byteOffset, byteLength }: Uint8Array): Size | undefined {
  const view = new DataView(buffer, byteOffset, byteLength)
  if (byteLength >= 4 && view.getUint16(0) === 0xffd8) return sizeOfJpeg(view)
  if (byteLength < 30) return undefined
  if (nameAt(view, 0) === '\x89PNG') return { width: view.getUint32(16), height: view.getUint32(20) }
  return nameAt(view, 8) === 'WEBP' ? sizeOfWebp(view) : undefined
}

/** Whether a photo can be shown without harm; what no size can be read from can't. */
export function isShowable(photo: Uint8Array): boolean {
  const { width, height } = pictureSize(photo) ?? { width: 0, height: 0 }
  return width * height > 0 && width * height <= largestPhotoPixels
}
