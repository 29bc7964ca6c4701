/*
 * Measures how far one skin strays from another, both in position and in the direction of its
 * faces. Each frame's pair of point arrays goes through `add`, which feeds two running tallies,
 * and `result` reads them once the frames are in. The tallies keep a weighted histogram and sums
 * instead of the samples themselves.
 */
import type { ClipComparison } from '@/body3d/assets/manifests'
import { degrees, roundTo } from '../math/numbers'
import { cross, distance, length, pointAt } from '../math/vectors'
import { faceNormal } from '../mesh/topology'

/** Maximum, root mean square and percentiles of many small values, the percentiles to a thousandth. */
function tally() {
  // One bin per thousandth, so the bins end at 19.999; anything larger falls into the last one,
  // while `largest` keeps its true value.
  const bins = new Float64Array(20_000)
  let [largest, squares, total] = [0, 0, 0]
  return {
    add(value: number, weight: number) {
      const bin = Math.min(bins.length - 1, Math.round(value * 1000))
      bins[bin] = (bins[bin] ?? 0) + weight
      largest = Math.max(largest, value)
      squares += weight * value * value
      total += weight
    },
    largest: () => roundTo(largest, 1000),
    rms: () => roundTo(Math.sqrt(squares / total), 1000),
    percentile(share: number) {
      let below = 0
      // Climbs the bins until the running weight reaches the share: with a weight of 1 in bins 0,
      // 2 and 5, a share of 0.5 needs 1.5 and gives 0.002.
      return bins.findIndex((weight) => (below += weight) >= share * total) / 1000
    },
  }
}

/** Compares the skin of the baked clip with the skin of the solved pose, at every seventh vertex and triangle. */
export function comparison(triangles: ArrayLike<number>) {
  const [distances, angles] = [tally(), tally()]
  const [first, second] = [new Float64Array(3), new Float64Array(3)]
  const counts = { sourceSamples: 0, independentSamples: 0 }
  return {
    add(frame: number, baked: Float64Array, solved: Float64Array) {
      counts[Number.isInteger(frame) ? 'sourceSamples' : 'independentSamples']++
      for (let vertex = 0; vertex < baked.length / 3; vertex += 7) {
        distances.add(distance(pointAt(baked, vertex), pointAt(solved, vertex)), 1)
      }
      for (let corner = 0; corner < triangles.length; corner += 21) {
        faceNormal(baked, triangles, corner, first)
        faceNormal(solved, triangles, corner, second)
        const [a, b] = [pointAt(first, 0), pointAt(second, 0)]
        // The `|| 1` gives a face without area an angle of 0 instead of NaN, and `Math.min` keeps
        // rounding from pushing the sine past 1. The length of the solved normal is the weight, so
        // that large faces count for more.
        angles.add(degrees(Math.asin(Math.min(1, length(cross(a, b)) / (length(a) * length(b) || 1)))), length(b))
      }
    },
    result: (): ClipComparison => ({
      maxMm: distances.largest(),
      p95Mm: distances.percentile(0.95),
      rmsMm: distances.rms(),
      normalAreaRmsDeg: angles.rms(),
      normalP99Deg: angles.percentile(0.99),
      ...counts,
    }),
  }
}
