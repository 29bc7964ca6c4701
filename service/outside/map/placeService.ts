/*
 * Answers place searches by text and by position. Both endpoints are built by lookUp, which
 * redirects to the public search when outside access is on and that site answers, and otherwise
 * runs search or reverse over the gazetteer. Either way of finding yields places in order of
 * preference, which lookUp cuts to the limit and wraps as GeoJSON features.
 */
import { publicPlaceSearchSite } from '@/contract/endurance/mapServices'
import { type GeographicPoint, haversineMetres } from '@/foundation/training/routeGeometry'
import { Redirect } from '../../http/apiServer'
import type { Call, Endpoint } from '../../http/endpoint'
import { plainJson } from '../plainJson'
import { gazetteer, type NamedPlace, placeFeature } from './gazetteer'
import { reachability } from './reachability'

type Query = Call['query']

const isPublicSearchReachable = reachability(`${publicPlaceSearchSite}/api/?q=berlin&limit=1`)

/**
 * Splitting letters from their accents lets the marks be dropped: "Café" becomes "cafe" and
 * "Straße" becomes "strasse". Query and place must both go through it to match.
 */
const folded = (text: string) => text.toLowerCase().replaceAll('ß', 'ss').normalize('NFD').replace(/\p{M}/gu, '')

function pointOf({ lat, lon }: Query): GeographicPoint | undefined {
  const point = { latitude: Number(lat), longitude: Number(lon) }
  // A missing coordinate becomes NaN, which carries through the sum, so one check covers both.
  return Number.isFinite(point.latitude + point.longitude) ? point : undefined
}

/**
 * Sorts a copy, because sorting works in place and the gazetteer is shared by all requests.
 */
const nearestFirst = (places: readonly NamedPlace[], point: GeographicPoint) =>
  [...places].sort((a, b) => haversineMetres(a, point) - haversineMetres(b, point))

function search(query: Query): readonly NamedPlace[] {
  const words = folded(query.q ?? '').match(/[\p{L}\d]+/gu)
  if (!words) return []
  const holding = (textOf: (place: NamedPlace) => string) => {
    const found = gazetteer.filter((place) => words.every((word) => folded(textOf(place)).includes(word)))
    const near = pointOf(query)
    return near ? nearestFirst(found, near) : found
  }
  const byAddress = holding(({ name, street, housenumber, city }) => [name, street, housenumber, city].join(' '))
  // Matches by name come before those by address alone, even when the latter are nearer, as
  // distance orders each group separately. The Set keeps the first of two equal entries, so a
  // place found both ways stays among the names.
  return [...new Set([...holding(({ name }) => name), ...byAddress])]
}

function reverse(query: Query): readonly NamedPlace[] {
  const point = pointOf(query)
  // The radius is given in kilometres: 0.5 allows 500 m. A missing, unreadable or zero radius
  // counts as 1 km.
  const metres = 1000 * (Number(query.radius) || 1)
  return point ? nearestFirst(gazetteer, point).filter((place) => haversineMetres(place, point) <= metres) : []
}

const lookUp = (path: string, find: (query: Query) => readonly NamedPlace[]): Endpoint => ({
  file: `places/${path}/`,
  async get({ query, service }) {
    if (service.outside && (await isPublicSearchReachable())) {
      return new Redirect(`${publicPlaceSearchSite}/${path}/?${new URLSearchParams(query)}`)
    }
    // Without a usable limit, or with 0, up to 15 places are returned; a negative limit still
    // gives one.
    const features = find(query)
      .slice(0, Math.max(1, Number(query.limit) || 15))
      .map(({ latitude, longitude, ...properties }) => placeFeature({ latitude, longitude }, properties))
    return plainJson({ type: 'FeatureCollection', features })
  },
})

/** Stands in for the public place search, below `/api/places`, while that is out of reach or turned off. */
export const placeService: readonly Endpoint[] = [lookUp('api', search), lookUp('reverse', reverse)]
