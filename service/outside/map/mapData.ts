/*
 * Turns the made-up town and the coasts of the world atlas into GeoJSON objects for a map to draw.
 * townFeatures writes the ways of townPlan as areas or lines and adds the named places of the
 * gazetteer, tagging each feature with a `kind`. landFeatures decodes the atlas and passes each
 * ring through flattened before joining them into one shape.
 */
import type { Position } from 'geojson'
import { feature } from 'topojson-client'
import type { GeometryCollection, Topology } from 'topojson-specification'
import atlas from 'world-atlas/land-110m.json?raw'
import { offsetFromCentre } from '@/foundation/tracking/simulatedTrack'
import { farPlaces, placeFeature, townAreas, townSights } from './gazetteer'
import { townPlan, type Way } from './townPlan'

const coordinatesOf = (way: Way): Position[] =>
  way.map((spot) => {
    const { latitude, longitude } = offsetFromCentre(...spot)
    return [Number(longitude.toFixed(6)), Number(latitude.toFixed(6))]
  })

export function townFeatures(): object {
  // Only parks and lakes become areas, each way as the single ring of its own polygon, so those
  // ways must end where they begin.
  const drawn = Object.entries(townPlan).map(([kind, ways]: [string, readonly Way[]]) => ({
    type: 'Feature',
    properties: { kind },
    geometry:
      kind === 'parks' || kind === 'lakes'
        ? { type: 'MultiPolygon', coordinates: ways.map((way) => [coordinatesOf(way)]) }
        : { type: 'MultiLineString', coordinates: ways.map(coordinatesOf) },
  }))
  const named = Object.entries({ areas: townAreas, sights: townSights, cities: farPlaces }).flatMap(([kind, places]) =>
    places.map((place) => placeFeature(place, { kind, name: place.name })),
  )
  return { type: 'FeatureCollection', features: [...drawn, ...named] }
}

/** The atlas draws on a globe. On a flat map a coast must not leap across the date line, and a pole needs an edge. */
function flattened(ring: readonly Position[]): Position[] {
  let previous = ring[0]?.[0] ?? 0
  const line = ring.map(([longitude = 0, latitude = 0]): [number, number] => {
    // Shifts the longitude by whole turns until it is within half a turn of the point before:
    // after 179, -179 becomes 181.
    previous = longitude + 360 * Math.round((previous - longitude) / 360)
    return [Number(previous.toFixed(3)), Number(latitude.toFixed(3))]
  })
  const [first] = line
  // A ring that ends a full turn away from its start runs right round the globe, so it is led down
  // to -90, back along that edge and closed. An empty ring comes back empty.
  if (!first || Math.abs(previous - first[0]) < 180) return line
  return [...line, [previous, -90], [first[0], -90], first]
}

export function landFeatures(): object {
  const world = JSON.parse(atlas) as Topology<{ land: GeometryCollection }>
  const coordinates = feature(world, world.objects.land).features.flatMap(({ geometry }) =>
    geometry.type === 'MultiPolygon' ? geometry.coordinates.map((polygon) => polygon.map(flattened)) : [],
  )
  return { type: 'Feature', properties: {}, geometry: { type: 'MultiPolygon', coordinates } }
}
