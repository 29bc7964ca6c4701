/*
 * Renders a take as a looping transparent WebP. It samples frame numbers, fits one camera to every
 * third sampled scene, draws the scenes in turn and stacks the raw pictures into one tall strip,
 * which sharp cuts into pages by `pageHeight`.
 */
import sharp from 'sharp'
import { indices } from '../math/numbers'
import { framesPerSecond } from '../motions/motion'
import type { Take } from '../motions/take'
import { cameraFor, pictureOf, sceneAt } from './scene'

const size = 320
const everyNthFrame = 2.5

/** One loop with a transparent background. */
export async function animatedWebp(take: Take): Promise<Buffer> {
  const { timing, view = 'quarter' } = take.motion
  // The last frame itself is left out: with `lastFrame` at 41, the 16 samples run from 1 to 38.5
  // in steps of 2.5.
  const frames = indices(Math.ceil((timing.lastFrame - 1) / everyNthFrame)).map((index) => 1 + index * everyNthFrame)
  const glimpses = frames.filter((_, index) => index % 3 === 0).flatMap((frame) => sceneAt(take, frame))
  const camera = cameraFor(glimpses, view, size, size)
  const pictures: Buffer[] = []
  for (const frame of frames) pictures.push(await pictureOf(sceneAt(take, frame), camera))
  const raw = { width: size, height: size * frames.length, channels: 4, pageHeight: size } as const
  const delay = frames.map(() => Math.round((1000 * everyNthFrame) / framesPerSecond))
  return sharp(Buffer.concat(pictures), { raw })
    .webp({ quality: 55, alphaQuality: 20, effort: 5, loop: 0, delay })
    .toBuffer()
}
