/*
 * Checks the WebP reader against small files put together in memory, and the timeline against
 * plain lists of durations. Single frames are decoded by sharp, which shows that a frame cut out
 * of an animation is a complete image.
 */
import sharp from 'sharp'
import { describe, expect, it } from 'vitest'
import { animationHeader, frameChunk, madeUpWebp, webpChunk, webpFile } from '@tests/support/madeUpWebp'
import { pairedTimeline, readAnimatedWebp } from './animatedWebp'

const header = animationHeader(8, 8)
const frame = await frameChunk()
/**
 * A missing frame becomes an empty buffer, so the test fails at its expectation.
 */
const bytesOf = async (image: Blob | undefined) => Buffer.from((await image?.arrayBuffer()) ?? new ArrayBuffer(0))

describe('reading an animation', () => {
  it('gives each frame its place, its timing and a still image that decodes', async () => {
    const file = await madeUpWebp(16, [
      { duration: 0, dispose: true },
      { x: 4, y: 6, size: 10, colour: 'rgba(0, 0, 255, 0.4)', duration: 300, blend: false },
    ])
    // The duration of 0 is raised to 10 ms.
    const animation = readAnimatedWebp(file)
    expect(animation).toMatchObject({
      width: 16,
      height: 16,
      frames: [
        { x: 0, y: 0, width: 8, height: 8, duration: 10, blend: true, dispose: true },
        { x: 4, y: 6, width: 10, height: 10, duration: 300, blend: false, dispose: false },
      ],
    })
    const pixels = await sharp(await bytesOf(animation.frames[1]?.image))
      .raw()
      .toBuffer()
    // Ten by ten pixels with four channels give 400 bytes, and an opacity of 0.4 is 102 of 255.
    expect([pixels.length, ...pixels.subarray(0, 4)]).toEqual([400, 0, 0, 255, 102])
  })

  it('copies a colour profile of odd length into the frames after it', async () => {
    const profile = Buffer.from('odd')
    // The profile stands between two equal frames, so only the second may carry it.
    const { frames } = readAnimatedWebp(webpFile(header, frame, webpChunk('ICCP', profile), frame))
    const [plain, profiled] = await Promise.all(frames.map(({ image }) => bytesOf(image)))
    // Byte 20 holds the flags: 16 for alpha, and 16 + 32 = 48 with a profile.
    expect([plain?.[20], profiled?.[20]]).toEqual([16, 48])
    // The profile follows the first 30 bytes and takes 12: a header of 8, 3 of content and 1 of
    // padding.
    expect(profiled?.subarray(30, 42)).toEqual(webpChunk('ICCP', profile))
    expect(profiled?.readUInt32LE(4)).toBe((profiled?.length ?? 0) - 8)
  })

  // Each file breaks one rule. A frame ahead of the header fails as well, because the canvas still
  // measures 0 by 0.
  it.each([
    ['Invalid WebP container', Buffer.from('RIFF')],
    ['Invalid WebP container', Buffer.concat([webpFile(header, frame), Buffer.of(0)])],
    ['Truncated WebP chunk', webpFile(header, frame.subarray(0, 6))],
    ['Truncated WebP payload', webpFile(header, frame.subarray(0, -2))],
    ['Invalid WebP dimensions', webpFile(webpChunk('VP8X', Buffer.alloc(8)))],
    ['Invalid WebP frame', webpFile(header, webpChunk('ANMF', Buffer.alloc(22)))],
    ['WebP frame exceeds canvas', webpFile(animationHeader(8, 7), frame)],
    ['WebP frame exceeds canvas', webpFile(frame, header)],
    ['Expected animated WebP', webpFile(header)],
  ])('refuses a damaged file: %s', (message, file) => {
    expect(() => readAnimatedWebp(file)).toThrow(new Error(message))
  })
})

it('starts a step at every change of a frame, and lets the shorter animation wait', () => {
  // The first lasts 300 ms and the second 250, so the last step begins at 250 with both frames
  // unchanged.
  const lasting = (...durations: number[]) => ({ frames: durations.map((duration) => ({ duration })) })
  expect(pairedTimeline([lasting(100, 100, 100), lasting(125, 125)])).toEqual([
    { frames: [0, 0], duration: 100 },
    { frames: [1, 0], duration: 25 },
    { frames: [1, 1], duration: 75 },
    { frames: [2, 1], duration: 50 },
    { frames: [2, 1], duration: 50 },
  ])
})
