import type { Feature, MultiLineString, Polygon } from 'geojson'
import { type GeographicPoint, toRadians } from '@/foundation/training/routeGeometry'
import type { LinePoint } from './routeProjection'

type Coordinate = [longitude: number, latitude: number]

const longestTail = 256
const metresPerDegree = 111_320

export const coordinateOf = ({ longitude, latitude }: GeographicPoint): Coordinate => [longitude, latitude]

export const multiLineFeature = (lines: Coordinate[][]): Feature<MultiLineString> => ({
  type: 'Feature',
  properties: {},
  geometry: { type: 'MultiLineString', coordinates: lines },
})

export function wholeRouteFeature(points: readonly LinePoint[]): Feature<MultiLineString> {
  const lines: Coordinate[][] = [[]]
  for (const point of points) {
    if (point.breakBefore) lines.push([])
    lines.at(-1)?.push(coordinateOf(point))
  }
  return multiLineFeature(lines.filter((line) => line.length > 1))
}

export function accuracyRing(centre: GeographicPoint | undefined, metres: number): Feature<Polygon> {
  const around = ({ latitude, longitude }: GeographicPoint) =>
    Array.from({ length: 33 }, (_, index) => {
      const angle = ((index % 32) * Math.PI) / 16
      return [
        longitude + (metres * Math.cos(angle)) / (metresPerDegree * Math.cos(toRadians(latitude))),
        latitude + (metres * Math.sin(angle)) / metresPerDegree,
      ]
    })
  const coordinates = centre && metres > 0 ? [around(centre)] : []
  return { type: 'Feature', properties: {}, geometry: { type: 'Polygon', coordinates } }
}

/** A growing route as lines that are done and a short tail, so that only the tail is drawn anew each second. */
export class LiveRouteSegments {
  private offset = 0
  private first: LinePoint | undefined
  private completed: Coordinate[][] = []
  private tail: Coordinate[] = []
  private hasBreaks = false

  update(points: readonly LinePoint[]) {
    const before = this.completed
    if (points[0] !== this.first || points.length < this.offset) {
      this.offset = 0
      this.first = points[0]
      this.completed = []
      this.tail = []
      this.hasBreaks = false
    }
    for (const point of points.slice(this.offset)) {
      if (point.breakBefore) {
        this.hasBreaks = true
        this.closeTail([])
      }
      this.tail.push(coordinateOf(point))
      if (this.tail.length === longestTail) this.closeTail([coordinateOf(point)])
    }
    this.offset = points.length
    return {
      hasBreaks: this.hasBreaks,
      completedChanged: this.completed !== before,
      completed: multiLineFeature(this.completed),
      tail: multiLineFeature(this.tail.length > 1 ? [[...this.tail]] : []),
    }
  }

  private closeTail(next: Coordinate[]): void {
    this.completed = this.tail.length > 1 ? [...this.completed, this.tail] : [...this.completed]
    this.tail = next
  }
}
