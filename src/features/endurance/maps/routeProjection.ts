import { clamp } from '@/foundation/numbers/statistics'
import { type GeographicPoint, toRadians } from '@/foundation/training/routeGeometry'

export interface LinePoint extends GeographicPoint {
  readonly breakBefore?: boolean
}

export interface RoutePoint extends LinePoint {
  readonly elapsedMilliseconds: number
  readonly elevationMeters: number | null
}

export interface Route {
  readonly pointCount: number
  readonly sampleStride: number
  readonly points: readonly RoutePoint[]
  /** Some of its breaks are no pauses. */
  readonly lostSignal?: boolean
}

export type Projected<Point> = Point & { readonly px: number; readonly py: number }

export function extentOf(values: readonly number[]): { low: number; high: number } {
  return {
    low: values.reduce((low, value) => Math.min(low, value), Infinity),
    high: values.reduce((high, value) => Math.max(high, value), -Infinity),
  }
}

/** The route in a box, north up and in one piece even across the date line. */
export function projectRoute<Point extends LinePoint>(
  route: readonly Point[],
  width: number,
  height: number,
  margin: number,
): { points: Projected<Point>[]; path: string } {
  let x = route[0]?.longitude ?? 0
  const flat = route.map((point) => {
    x = point.longitude + 360 * Math.round((x - point.longitude) / 360)
    const y = (-Math.log(Math.tan(Math.PI / 4 + toRadians(clamp(point.latitude, -85, 85)) / 2)) * 180) / Math.PI
    return { point, x, y }
  })
  const across = extentOf(flat.map((spot) => spot.x))
  const down = extentOf(flat.map((spot) => spot.y))
  const scale = Math.min(
    (width - 2 * margin) / Math.max(0.00001, across.high - across.low),
    (height - 2 * margin) / Math.max(0.00001, down.high - down.low),
  )
  const points = flat.map((spot) => ({
    ...spot.point,
    px: width / 2 + (spot.x - (across.low + across.high) / 2) * scale,
    py: height / 2 + (spot.y - (down.low + down.high) / 2) * scale,
  }))
  const path = points
    .map(
      ({ px, py, breakBefore }, index) => `${index === 0 || breakBefore ? 'M' : 'L'}${px.toFixed(1)},${py.toFixed(1)}`,
    )
    .join(' ')
  return { points, path }
}

/** The index of what lies nearest to a spot, the first of equals. */
export function nearestIndex<Item>(
  items: readonly Item[],
  spot: { x: number; y: number },
  placeOf: (item: Item) => { x: number; y: number },
): number {
  const distances = items.map((item) => placeOf(item)).map(({ x, y }) => (x - spot.x) ** 2 + (y - spot.y) ** 2)
  return distances.indexOf(extentOf(distances).low)
}
