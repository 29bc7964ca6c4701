import { item } from './numbers'

/** Values by frame. */
type Keys = Readonly<Record<number, number>>

/**
 * A smooth curve through the keys that never overshoots them: it rests at its ends, at every turning point and
 * wherever two keys are equal, and flows through the others.
 */
export function track(keys: Keys): (frame: number) => number {
  const points = Object.entries(keys).map(([frame, value]) => ({ frame: Number(frame), value }))
  const slopes = points.map((point, index) => {
    const [before, after] = [points[index - 1], points[index + 1]]
    if (!before || !after) return 0
    const into = (point.value - before.value) / (point.frame - before.frame)
    const onward = (after.value - point.value) / (after.frame - point.frame)
    return into * onward > 0 ? (2 * into * onward) / (into + onward) : 0
  })
  return (frame) => {
    const next = points.findIndex((point) => point.frame > frame)
    if (next <= 0) return item(points, next === 0 ? 0 : points.length - 1).value
    const [from, to] = [item(points, next - 1), item(points, next)]
    const span = to.frame - from.frame
    const u = (frame - from.frame) / span
    const flow = span * u * (1 - u) * (item(slopes, next - 1) * (1 - u) - item(slopes, next) * u)
    return from.value + (to.value - from.value) * u * u * (3 - 2 * u) + flow
  }
}

export function tracks<Name extends string>(table: Record<Name, Keys>): (frame: number) => Record<Name, number> {
  const curves = Object.entries<Keys>(table).map(([name, keys]) => [name, track(keys)] as const)
  return (frame) => Object.fromEntries(curves.map(([name, curve]) => [name, curve(frame)])) as Record<Name, number>
}
