/*
 * Runs the checks over one take and gathers the faults, the space that it fills and how far the
 * baked skin strays from the solved one. Each step skins the played pose, adds the residuals if
 * there are any, and hands the same sample on, so the displacement must come before the checks.
 * The boxes of figure and equipment grow as the frames pass.
 */
import { displace, residualShare, residualsOf } from '../files/residuals'
import { indices, item } from '../math/numbers'
import { boxAround, pointAt, type Box } from '../math/vectors'
import { placed, type Take } from '../motions/take'
import { skinned } from '../rig/skin'
import { comparison } from './comparison'
import { contactCheck, type Sample } from './contacts'
import { findings } from './findings'
import { checkJoints } from './joints'
import { surfaceCheck } from './surface'

function equipmentBox({ props }: Take, { frame, placements }: Sample, within: Box): Box {
  // Props without `place` stand still, so frame 1 takes them in once; the moving ones are added
  // each time.
  const points = props.flatMap(({ shapes, place }, prop) =>
    (place || frame === 1 ? shapes : []).flatMap((shape) =>
      indices(shape.points.length / 3).flatMap((vertex) =>
        placed(item(placements, prop), pointAt(shape.points, vertex)),
      ),
    ),
  )
  return boxAround(points, within)
}

/** Plays a baked take at every key and halfway between keys, unless `stride` asks for less, and says what is wrong. */
export function inspect(take: Take, stride = 0.5) {
  const { motion, skin } = take
  const found = findings()
  const checkContacts = contactCheck(take, found)
  const checkSurface = surfaceCheck(skin, found)
  const compared = comparison(skin.body.triangles)
  const residuals = residualsOf(skin.body, motion)
  let [figure, equipment] = [boxAround([]), boxAround([])]

  checkJoints(take, found)
  for (let frame = 1; frame <= motion.timing.lastFrame; frame += stride) {
    const played = take.playedAt(frame)
    const sample = { frame, ...played, points: skinned(skin.body, played.frames) }
    if (residuals) displace(sample.points, skin.body, played.frames, residuals.decoded, residualShare(motion, frame))
    checkContacts(sample)
    figure = boxAround(sample.points, figure)
    if (frame % 4 === 1) checkSurface(sample)
    if (frame % 1 === 0) equipment = equipmentBox(take, sample, equipment)
    // Takes in the keys and, of the frames between them, 5.5, 15.5, 25.5 and so on, which become
    // the independent samples.
    if (frame % 1 === 0 || frame % 10 === 5.5) {
      // At a key the solved figure is at hand; at 5.5 the index 4.5 finds nothing and the pose is
      // solved anew.
      const { frames } = take.figures[frame - 1] ?? take.solvedAt(frame)
      const solved = skinned(skin.body, frames)
      if (residuals) displace(solved, skin.body, frames, residuals.designed, residualShare(motion, frame))
      compared.add(frame, sample.points, solved)
    }
    // The box only grows and ties keep the earlier finding, so the report names the frame where
    // the lowest point was reached.
    found.atMost('equipment in the floor', -equipment.min[1], 4, frame)
  }
  return {
    faults: found.faults(),
    bounds: boxAround([...figure.min, ...figure.max], equipment),
    comparison: compared.result(),
  }
}

export type Inspection = ReturnType<typeof inspect>
