/*
 * Turns a motion and a skin into a baked take: a solved figure and a rounded key for each frame,
 * with the means to pose or play back a given moment. The stage is called once, the frames are
 * solved into figures, and the keys are then made in frame order, since each turn takes its sign
 * from the key before. Playback reads only the rounded keys, while solvedAt goes back to the exact
 * pose.
 */
import type { Placement } from '../equipment/shapes'
import { indices, item, mix, roundTo } from '../math/numbers'
import { alignment, mixFrames, normalised, slerp, toFrame, toRoom, UNTURNED, type Quat } from '../math/rotations'
import { between, ORIGIN, type Vec } from '../math/vectors'
import { figureOf } from '../rig/figure'
import { placeJoints } from '../rig/trunk'
import type { Skin } from '../rig/skin'
import { progressAt, type Motion } from './motion'

/** One frame as the clip stores it. */
export interface Key {
  readonly root: Vec
  readonly turns: readonly Quat[]
  readonly placements: readonly Placement[]
}

const roundedPoint = ([x, y, z]: Vec): Vec => [roundTo(x, 65.536), roundTo(y, 65.536), roundTo(z, 65.536)]

/** Keeps the sign of the key before, so that a turn's numbers run on smoothly and compress well. */
function roundedTurn(turn: Quat, before: Quat = UNTURNED): Quat {
  // A quaternion and its negative are the same rotation, so all four parts may be flipped
  // together. Otherwise a step from (0, 0, 0, 1) to (0, 0, 0, -1) would be stored as a large jump
  // although nothing has turned.
  const part = (index: 0 | 1 | 2 | 3) => roundTo(alignment(turn, before) < 0 ? -turn[index] : turn[index], 16384)
  return [part(0), part(1), part(2), part(3)]
}

export const placed = (placement: Placement, [x, y, z]: Vec) => toRoom(placement, [x, y * (placement.stretch ?? 1), z])

/**
 * Undoes `placed`, so the steps run in reverse: into the frame first, then out of the stretch,
 * which must not be 0.
 */
export function unplaced(placement: Placement, point: Vec): Vec {
  const [x, y, z] = toFrame(placement, point)
  return [x, y / (placement.stretch ?? 1), z]
}

/** Bakes every frame: playback blends joint angles, so sparser keys would break the contacts. */
export function takeOf(motion: Motion, skin: Skin) {
  const { props = [], pose } = motion.stage(skin)

  function solvedAt(frame: number) {
    try {
      return figureOf(pose(progressAt(motion.timing, frame), frame))
    } catch (cause) {
      throw new Error(`Frame ${frame} has no pose. ${cause instanceof Error ? cause.message : ''}`, { cause })
    }
  }

  // Frames count from 1 and arrays from 0, so frame n sits at index n - 1.
  const figures = indices(motion.timing.lastFrame).map((index) => solvedAt(index + 1))
  const keys: Key[] = []
  figures.forEach((figure, index) => {
    const before = keys[index - 1]
    keys.push({
      root: roundedPoint(figure.pose.pelvis),
      turns: figure.turns.map((turn, joint) => roundedTurn(turn, before?.turns[joint])),
      placements: props.map((prop, at) => {
        const placement = prop.place?.(figure, index + 1) ?? { at: ORIGIN, turn: UNTURNED }
        return {
          at: roundedPoint(placement.at),
          turn: roundedTurn(placement.turn, before?.placements[at]?.turn),
          stretch: roundTo(placement.stretch ?? 1, 16384),
        }
      }),
    })
  })

  /** What the viewer shows, also between keys. */
  function playedAt(frame: number) {
    // Frame 12.25 blends the keys of frames 12 and 13 with a share of 0.25; a whole frame takes
    // the same key twice.
    const [from, to] = [item(keys, Math.floor(frame) - 1), item(keys, Math.ceil(frame) - 1)]
    const share = frame % 1
    // Rounding leaves the stored turns slightly off unit length, which slerp relies on.
    const turns = from.turns.map((turn, joint) => slerp(normalised(turn), normalised(item(to.turns, joint)), share))
    return {
      frames: placeJoints(between(from.root, to.root, share), turns),
      placements: from.placements.map((placement, at): Placement => {
        const next = item(to.placements, at)
        return { ...mixFrames(placement, next, share), stretch: mix(placement.stretch ?? 1, next.stretch ?? 1, share) }
      }),
    }
  }

  // Takes the first phase that reaches 1, such as frame 45 of a briskRep. A phase at -1 does not
  // match, so a motion timed by eachSide gets the turn of its left side.
  const turnFrame = motion.timing.phases.find(([, progress]) => progress === 1)?.[0] ?? 1
  return { motion, skin, props, figures, keys, turnFrame, solvedAt, playedAt }
}

export type Take = ReturnType<typeof takeOf>
