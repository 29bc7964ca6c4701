/*
 * Encodes real pictures with sharp and checks that their size can be read from the bytes alone,
 * then checks which sizes count as showable.
 */
import sharp from 'sharp'
import { expect, it } from 'vitest'
import { pngHeader } from '@tests/support/pngHeader'
import { isShowable, pictureSize } from './pictureSize'

/**
 * The sides differ, so a mixed-up width and height would fail.
 */
const size = { width: 321, height: 123 }
const picture = () => sharp({ create: { ...size, channels: 4, background: '#d05030' } })

it.each([
  ['a PNG', () => picture().png()],
  ['a JPEG', () => picture().jpeg()],
  ['a JPEG with a profile and camera data', () => picture().withMetadata().jpeg({ progressive: true })],
  ['a WebP', () => picture().removeAlpha().webp()],
  ['a lossless WebP', () => picture().webp({ lossless: true })],
  ['a WebP with camera data', () => picture().withMetadata({ orientation: 3 }).webp()],
])('reads the size of %s, and nothing from the beginning of one', async (_name, make) => {
  const bytes = await make().toBuffer()
  expect(pictureSize(bytes)).toEqual(size)
  // Twelve bytes are enough to recognise a format but not to hold a size, and the reader has to
  // give up without reading past the end.
  expect(pictureSize(bytes.subarray(0, 12))).toBeUndefined()
})

it('finds the size behind bytes that a decoder skips', async () => {
  const jpeg = await picture().jpeg().toBuffer()
  // Two stray bytes and two fill bytes of 0xff follow the start marker. The reader steps over them
  // one by one until 0xff is followed by a real marker.
  const padded = Buffer.concat([jpeg.subarray(0, 2), Buffer.from([0, 7, 0xff, 0xff]), jpeg.subarray(2)])
  // Shows first that a decoder does accept such a file.
  expect((await sharp(padded).metadata()).width).toBe(size.width)
  expect(pictureSize(padded)).toEqual(size)
})

// The first photo has about 49.9 million pixels, the second 400 million, which is beyond the
// limit. A side of 0 leaves no area to show.
it.each([
  [8160, 6120, true],
  [20_000, 20_000, false],
  [1, 0, false],
])('a photo of %i × %i pixels can be shown: %s', (width, height, expected) => {
  expect(isShowable(pngHeader(width, height))).toBe(expected)
})
