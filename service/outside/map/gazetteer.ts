/*
 * Provides a fixed list of named places and turns points into map features. Places in the town are
 * written as offsets east and north of its centre and converted to coordinates, while far places
 * carry their latitude and longitude directly. Both end up in the same shape and are joined into
 * one list.
 */
import { offsetFromCentre } from '@/foundation/tracking/simulatedTrack'
import type { GeographicPoint } from '@/foundation/training/routeGeometry'

/**
 * Far places have neither street, house number nor city, so a reader must cope with their absence.
 */
export interface NamedPlace extends GeographicPoint {
  readonly name: string
  readonly street?: string
  readonly housenumber?: string
  readonly city?: string
  readonly country: string
}

export const townName = 'Lindenau'

/**
 * Negative numbers point west and south: -1080, -330 lies west and a little south of the centre.
 * Without a street the keys are still there, holding undefined.
 */
const inTown = (name: string, east: number, north: number, street?: string, housenumber?: string): NamedPlace => ({
  name,
  street,
  housenumber,
  city: townName,
  country: 'Germany',
  ...offsetFromCentre(east, north),
})

/** Parks and waters, which the map names without a dot. */
export const townAreas: readonly NamedPlace[] = [
  inTown('Lindenpark', 0, 335),
  inTown('Lindensee', 0, 0),
  inTown('Eichenwald', -1500, 1500),
  inTown('Rosengarten', 1620, 1260),
  inTown('Uferweg', 0, -965),
]

export const townSights: readonly NamedPlace[] = [
  inTown('Boulderhalle Nord', 260, 760, 'Werkstraße', '12'),
  inTown('Kletterzentrum Lindenau', -1080, -330, 'Am Gaswerk', '4'),
  inTown('Café am See', 500, -130, 'Seeweg', '1'),
  inTown('Bootshaus', -150, -225, 'Seeweg', '7'),
  inTown('Pavillon', 120, 235),
  inTown('Stadion', 1250, -280, 'Sportallee', '20'),
  inTown('Stadtbad', -620, 720, 'Badstraße', '3'),
  inTown('Bahnhof Lindenau', 1120, 470, 'Bahnhofsplatz', '1'),
  inTown('Rathaus', -150, 1020, 'Markt', '1'),
  inTown('Aussichtsturm', -1900, 1750),
]

/**
 * Latitude comes before longitude here, with south and west negative, as for Sydney at -33.8698
 * and New York at -74.006.
 */
const elsewhere: readonly (readonly [name: string, country: string, latitude: number, longitude: number])[] = [
  ['Amsterdam', 'Netherlands', 52.3728, 4.8936],
  ['Arco', 'Italy', 45.9178, 10.8867],
  ['Barcelona', 'Spain', 41.3829, 2.1774],
  ['Berlin', 'Germany', 52.517, 13.3889],
  ['Chamonix', 'France', 45.9237, 6.8694],
  ['Dresden', 'Germany', 51.0493, 13.7381],
  ['Fontainebleau', 'France', 48.4049, 2.7016],
  ['Frankenjura', 'Germany', 49.77, 11.34],
  ['Frankfurt am Main', 'Germany', 50.1106, 8.6821],
  ['Hamburg', 'Germany', 53.5503, 10.0007],
  ['Innsbruck', 'Austria', 47.2654, 11.3928],
  ['Kalymnos', 'Greece', 36.98, 26.98],
  ['Köln', 'Germany', 50.9384, 6.96],
  ['Leipzig', 'Germany', 51.3406, 12.3747],
  ['London', 'United Kingdom', 51.5074, -0.1278],
  ['München', 'Germany', 48.1371, 11.5754],
  ['New York', 'United States', 40.7127, -74.006],
  ['Paris', 'France', 48.8566, 2.3522],
  ['Sächsische Schweiz', 'Germany', 50.92, 14.2],
  ['Sydney', 'Australia', -33.8698, 151.2083],
  ['Tokyo', 'Japan', 35.6769, 139.7639],
  ['Wien', 'Austria', 48.2084, 16.3725],
  ['Yosemite Valley', 'United States', 37.7327, -119.6057],
  ['Zürich', 'Switzerland', 47.3744, 8.541],
]

export const farPlaces: readonly NamedPlace[] = elsewhere.map(([name, country, latitude, longitude]) => ({
  name,
  country,
  latitude,
  longitude,
}))

/**
 * The order is areas, sights, then far places, so a search that takes the first match prefers the
 * town.
 */
export const gazetteer: readonly NamedPlace[] = [...townAreas, ...townSights, ...farPlaces]

/**
 * GeoJSON wants longitude first, the reverse of the table above: Berlin becomes [13.3889, 52.517].
 * Swapping them would still give valid numbers, but a point somewhere else.
 */
export const placeFeature = <Properties>({ latitude, longitude }: GeographicPoint, properties: Properties) => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [longitude, latitude] },
  properties,
})
