import { indices, item, mix, roundTo, smoothStep } from '../math/numbers'
import { distance, type Vec } from '../math/vectors'
import { restOf, type SideJoint } from '../rig/skeleton'
import { meanOfRows, neighboursOf, type Mesh } from './topology'

const influencesPerVertex = 8

/** 1 up to `full` from the joint on either side, fading to 0 at `none`. */
function nearness([x, y, z]: Vec, joint: SideJoint, full: number, none: number): number {
  return 1 - smoothStep(full, none, distance([Math.abs(x), y, z], restOf(`${joint}.L`)))
}

function smoothedWeights(mesh: Mesh): Mesh['weights'] {
  const neighbours = neighboursOf(mesh)
  const pulls = mesh.points.map(
    (point) => 0.8 * Math.max(nearness(point, 'upperarm01', 120, 200), nearness(point, 'upperleg01', 140, 220)),
  )
  let weights = mesh.weights
  for (let round = 0; round < 20; round++) {
    const before = weights
    weights = before.map((row, vertex) => {
      const pull = item(pulls, vertex)
      if (pull === 0) return row
      const around = meanOfRows(item(neighbours, vertex).map((next) => item(before, next)))
      return row.map((weight, joint) => mix(weight, item(around, joint), pull))
    })
  }
  return weights
}

/** Largest first; the largest takes what rounding leaves, so that they add up to exactly 1. */
function strongest(row: readonly number[]): { joint: number; weight: number }[] {
  const kept = indices(row.length)
    .sort((a, b) => item(row, b) - item(row, a))
    .slice(0, influencesPerVertex)
  const total = kept.reduce((sum, joint) => sum + item(row, joint), 0)
  const lesser = kept.slice(1).map((joint) => roundTo(item(row, joint) / total, 1024))
  return [1 - lesser.reduce((sum, weight) => sum + weight), ...lesser].map((weight, slot) => ({
    joint: weight > 0 ? item(kept, slot) : 0,
    weight,
  }))
}

/** With 1 at the shoulder the armpit balloons overhead; with 0 at the hip the seat collapses in a squat. */
function volumeWeight(point: Vec): number {
  return Math.min(
    mix(1, 0.2, nearness(point, 'upperarm01', 160, 260)),
    mix(1, 0.6, nearness(point, 'upperleg01', 140, 240)),
    mix(1, 0.7, nearness(point, 'lowerleg01', 80, 160)),
  )
}

export function bindingOf(mesh: Mesh) {
  const influences = smoothedWeights(mesh).flatMap(strongest)
  return {
    joints: Uint8Array.from(influences, ({ joint }) => joint),
    weights: Float32Array.from(influences, ({ weight }) => weight),
    volume: Float32Array.from(mesh.points, (point) => roundTo(volumeWeight(point), 1024)),
  }
}
