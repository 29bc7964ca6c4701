import { describe, expect, it } from 'vitest'
import { LiveRouteSegments, wholeRouteFeature } from './routeFeatures'
import { projectRoute } from './routeProjection'

const at = (longitude: number, latitude = 0, breakBefore = false) => ({ longitude, latitude, breakBefore })

it.each([
  ['nothing', [], ''],
  ['one point', [at(13, 52)], 'M320.0,165.0'],
  ['a way across the date line', [at(179), at(-180), at(-179)], 'M40.0,165.0 L320.0,165.0 L600.0,165.0'],
  ['a way north with a break', [at(0, 0), at(0, 1, true)], 'M320.0,290.0 M320.0,40.0'],
])('projects %s', (_, points, path) => expect(projectRoute(points, 640, 330, 40).path).toBe(path))

it('draws no line across a break, and none for a lone point', () => {
  const { coordinates } = wholeRouteFeature([at(0), at(1), at(2, 0, true), at(3, 0, true), at(4)]).geometry
  expect(coordinates.map((line) => line.map(([longitude]) => longitude))).toEqual([
    [0, 1],
    [3, 4],
  ])
})

describe('a growing route', () => {
  it('closes a line at 256 points and at a break, and otherwise changes only its tail', () => {
    const segments = new LiveRouteSegments()
    const points = Array.from({ length: 257 }, (_, index) => at(index))
    expect(segments.update(points).tail.geometry.coordinates).toEqual([
      [
        [255, 0],
        [256, 0],
      ],
    ])
    points.push(at(257))
    expect(segments.update(points)).toMatchObject({ completedChanged: false, hasBreaks: false })
    points.push(at(300, 0, true))
    const { completed, tail, ...flags } = segments.update(points)
    expect(flags).toEqual({ completedChanged: true, hasBreaks: true })
    expect([completed.geometry.coordinates.map((line) => line.length), tail.geometry.coordinates]).toEqual([
      [256, 3],
      [],
    ])
  })

  it('starts over with another list', () => {
    const segments = new LiveRouteSegments()
    segments.update([at(0), at(1), at(2, 0, true)])
    expect(segments.update([at(5), at(6), at(7)])).toMatchObject({
      hasBreaks: false,
      completedChanged: true,
      completed: { geometry: { coordinates: [] } },
    })
  })
})
