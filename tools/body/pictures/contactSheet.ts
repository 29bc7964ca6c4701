import sharp, { type OverlayOptions } from 'sharp'
import { block } from '../equipment/shapes'
import { item } from '../math/numbers'
import { UNTURNED } from '../math/rotations'
import { boxAround, ORIGIN } from '../math/vectors'
import type { Take } from '../motions/take'
import type { Surface } from './raster'
import { cameraFor, pictureOf, sceneAt, shapeSurface } from './scene'

const tile = { width: 400, height: 460 }

/** Start, middle and turning point of a plain repetition; every phase of anything longer. */
function framesWorthSeeing({ motion, turnFrame }: Take): number[] {
  const starts = motion.timing.phases.map(([frame]) => frame)
  if (starts.length > 6) return starts
  const turn = turnFrame > 1 ? turnFrame : item(starts, 1)
  return [1, Math.round((turn + item(starts, starts.indexOf(turn) - 1)) / 2), turn]
}

/** A line on the floor, behind the figure, against which contacts can be judged. */
function floorLine(surfaces: readonly Surface[]): Surface {
  const { min, max } = boxAround(surfaces.flatMap(({ points }) => Array.from(points)))
  const line = block('frame', [0, -3, (min[2] + max[2]) / 2], [6, 6, max[2] - min[2] + 200])
  return shapeSurface(line, { at: ORIGIN, turn: UNTURNED })
}

/** A PNG with one row from the quarter view and one from the side. */
export async function contactSheet(take: Take): Promise<Buffer> {
  const scenes = framesWorthSeeing(take).map((frame) => sceneAt(take, frame))
  const floor = floorLine(scenes.flat())
  const figures = scenes.map((scene) => item(scene, 0))
  const tiles: OverlayOptions[] = []
  for (const [row, view] of (['quarter', 'side'] as const).entries()) {
    const camera = cameraFor(view === 'side' ? figures : scenes.flat(), view, tile.width, tile.height)
    // From the side, the near plate or upright would hide what matters.
    const nearSide = (surface: Surface) => !figures.includes(surface) && boxAround(surface.points).min[0] > 480
    for (const [column, scene] of scenes.entries()) {
      const shown = view === 'side' ? [floor, ...scene.filter((surface) => !nearSide(surface))] : scene
      const input = await pictureOf(shown, camera)
      tiles.push({ input, raw: { ...tile, channels: 4 }, left: column * tile.width, top: row * tile.height })
    }
  }
  const sheet = {
    width: scenes.length * tile.width,
    height: 2 * tile.height,
    channels: 3,
    background: '#faf9f5',
  } as const
  return sharp({ create: sheet }).composite(tiles).png().toBuffer()
}
