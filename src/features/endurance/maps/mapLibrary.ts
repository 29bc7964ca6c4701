import type { Map as StreetMap, MapOptions } from 'maplibre-gl'
import type { MapStyle } from '@/contract/endurance/mapServices'
import { mapTileOrigin } from '@/core/account/serviceAddresses'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type * as renderer from './mapRenderer'

export type MapLibrary = typeof renderer

export const loadMapLibrary = (): Promise<MapLibrary> => import('./mapRenderer')

/** Gets ready for a map that is about to be shown. Returns what takes the hint out of the page again. */
export function preconnectMaps(): () => void {
  const hint = document.createElement('link')
  Object.assign(hint, { rel: 'preconnect', href: new URL(mapTileOrigin()).origin, crossOrigin: 'anonymous' })
  document.head.append(hint)
  // The map tries again, and says so if it fails too.
  loadMapLibrary().catch(() => {})
  return () => hint.remove()
}

/** A flat map with north up and its sources credited. Throws where the device can't draw one. */
export function createStreetMap(
  library: MapLibrary,
  style: MapStyle,
  text: TextFunction,
  options: Pick<MapOptions, 'container' | 'center' | 'zoom' | 'scrollZoom'>,
): StreetMap {
  const map = new library.Map({
    ...options,
    style: `${mapTileOrigin()}/styles/${style}`,
    attributionControl: false,
    dragRotate: false,
    touchPitch: false,
    maxPitch: 0,
    locale: {
      'Map.Title': text('placePicker.map'),
      'AttributionControl.ToggleAttribution': text('running.route.mapCredits'),
    },
  })
  map.touchZoomRotate.disableRotation()
  map.keyboard.disableRotation()
  return map.addControl(new library.AttributionControl({ compact: false }), 'bottom-left')
}
