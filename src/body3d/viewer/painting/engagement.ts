/*
 * Works out how strongly a region is engaged at a frame. The curves are first grouped in the order
 * of the region ids, so that a group's index is the region's channel; the level is then the
 * strongest of that group's curves.
 */
import type { EngagementPoint, EngagementProfile } from '../../assets/manifests'

export type EngagementCurve = readonly EngagementPoint[]

/** For each region its curves: none, one, or one for each side. */
export function groupEngagementCurves(
  regionIds: readonly string[],
  curves: EngagementProfile['curves'],
): EngagementCurve[][] {
  const groups = regionIds.map((): EngagementCurve[] => [])
  for (const [key, curve] of Object.entries(curves)) {
    // The full key is tried first, then the key without its side: `hamstrings.L` ends up with
    // `hamstrings`.
    const group = groups[regionIds.indexOf(key)] ?? groups[regionIds.indexOf(key.replace(/\.[LR]$/, ''))]
    if (!group) throw new Error(`No anatomical region for engagement cue: ${key}`)
    group.push(curve)
  }
  return groups
}

function curveLevel(curve: EngagementCurve, frame: number): number {
  // Keys must ascend by frame. Before the first key, `u` is clamped to 0 and the first level
  // holds; past the last key, or with a single key, nothing is found and the last level holds.
  const next = curve.findIndex(([keyFrame], key) => key > 0 && keyFrame >= frame)
  const from = curve[next - 1]
  const to = curve[next]
  if (!from || !to) return curve.at(-1)?.[1] ?? 0
  const u = Math.min(1, Math.max(0, (frame - from[0]) / (to[0] - from[0])))
  return from[1] + (to[1] - from[1]) * u ** 3 * (u * (6 * u - 15) + 10)
}

export function engagementLevel(curves: readonly EngagementCurve[], frame: number): number {
  return curves.reduce((level, curve) => Math.max(level, curveLevel(curve, frame)), 0)
}
