/*
 * Serves map styles and the map data they draw from. A request for a style is redirected to the
 * public map when outside access is on and that site answers; otherwise styleDocument builds a
 * style whose sources point back to this service's land.json and town.json. Those two files come
 * from mapData and are drawn once, on first request. The layers pick their features by the `kind`
 * that townFeatures sets, so the names in both places must agree.
 */
import { mapPalettes, type MapStyle, mapStyles, publicMapSite } from '@/contract/endurance/mapServices'
import { type Binary, Redirect } from '../../http/apiServer'
import type { Endpoint } from '../../http/endpoint'
import { plainJson } from '../plainJson'
import { landFeatures, townFeatures } from './mapData'
import { reachability } from './reachability'

/**
 * One style's address is asked on behalf of them all, and the remembered answer is shared by every
 * style endpoint.
 */
const isPublicMapReachable = reachability(`${publicMapSite}/styles/bright`)

/** Beyond it the outlines of the land are too coarse to tell a shore from the sea. */
const lastWorldZoom = 8

/** A line so many metres wide at the town's latitude. */
const metresWide = (metres: number) => ['interpolate', ['exponential', 2], ['zoom'], 10, metres / 46.5, 20, metres * 22]

/**
 * Layer ids must be unique within a style, so a kind that is drawn by more than one layer needs an
 * `id` of its own.
 */
const ofTown = (kind: string, id = kind) => ({ id, source: 'town', filter: ['==', ['get', 'kind'], kind] })

function styleDocument(style: MapStyle, origin: string): object {
  const { land, park, water, road, label } = mapPalettes[style]
  const area = (kind: string, colour: string) => ({ ...ofTown(kind), type: 'fill', paint: { 'fill-color': colour } })
  // Takes the width in metres. It doubles with each zoom level, as the scale of the map does: a
  // river of 110 m is about 2.4 pixels wide at zoom 10 and 2420 at zoom 20.
  const line = (kind: string, colour: string, metres: number, minzoom = 9) => ({
    ...ofTown(kind),
    type: 'line',
    minzoom,
    layout: { 'line-cap': 'round', 'line-join': 'round' },
    paint: { 'line-color': colour, 'line-width': metresWide(metres) },
  })
  // A style without glyphs is lettered with the page's own fonts.
  const names = (kind: string, id: string, minzoom: number, layout: object = {}) => ({
    ...ofTown(kind, id),
    type: 'symbol',
    minzoom,
    layout: { 'text-field': ['get', 'name'], 'text-font': ['Roboto Variable'], 'text-size': 12.5, ...layout },
    paint: { 'text-color': label, 'text-halo-color': land, 'text-halo-width': 1 },
  })
  // Two layers share these places: a dot, and a name hung below it so that the two don't overlap.
  // The positron style goes without both.
  const sights = [
    {
      ...ofTown('sights', 'poi-dots'),
      type: 'circle',
      minzoom: 14,
      paint: { 'circle-radius': 4, 'circle-color': label, 'circle-stroke-width': 2, 'circle-stroke-color': '#ffffff' },
    },
    names('sights', 'poi-names', 14, { 'text-anchor': 'top', 'text-offset': [0, 0.6] }),
  ]
  // Layers are painted in the order listed. Up to zoom 8 the sea covers the ground and the land is
  // laid over the sea; from there on both end and the land-coloured ground remains. Avenues come
  // after streets because they run along some of the same lines.
  return {
    version: 8,
    name: style,
    sources: {
      land: { type: 'geojson', data: `${origin}/api/maps/land.json`, attribution: 'Natural Earth' },
      town: { type: 'geojson', data: `${origin}/api/maps/town.json`, attribution: 'Zorvel demo town' },
    },
    layers: [
      { id: 'ground', type: 'background', paint: { 'background-color': land } },
      { id: 'sea', type: 'background', maxzoom: lastWorldZoom, paint: { 'background-color': water } },
      { id: 'land', type: 'fill', source: 'land', maxzoom: lastWorldZoom, paint: { 'fill-color': land } },
      line('streets', '#ffffff', 9, 12),
      line('rivers', water, 110),
      line('avenues', road, 20),
      line('ringRoads', road, 30),
      area('parks', park),
      area('lakes', water),
      line('paths', '#ffffff', 7, 11),
      names('cities', 'city-names', 3),
      names('areas', 'poi-areas', 12),
      ...(style === 'positron' ? [] : sights),
    ],
  }
}

const styleFile = (style: MapStyle): Endpoint => ({
  file: `maps/styles/${style}`,
  // `outside` is tested first, so with outside access off the public site is not even asked.
  get: async ({ service, origin }) =>
    service.outside && (await isPublicMapReachable())
      ? new Redirect(`${publicMapSite}/styles/${style}`)
      : plainJson(styleDocument(style, origin)),
})

function dataFile(name: string, draw: () => object): Endpoint {
  // Filled by the first request and kept as long as the process runs. If drawing throws, it stays
  // empty and the next request tries again.
  let drawn: Binary | undefined
  return { file: `maps/${name}`, get: () => (drawn ??= plainJson(draw())) }
}

/** Stands in for the public map, below `/api/maps`, while that is out of reach or turned off. */
export const mapService: readonly Endpoint[] = [
  ...mapStyles.map(styleFile),
  dataFile('town.json', townFeatures),
  dataFile('land.json', landFeatures),
]
