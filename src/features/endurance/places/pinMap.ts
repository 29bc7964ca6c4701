/*
 * Wraps a street map on which a person picks one point. Taps and pin drags leave through
 * `onChoose`, and map movements through `onMoved`; the pin itself moves on a tap only when the
 * owner answers with `showPin`. The owner must call `dispose` to remove the map.
 */
import type { Map as StreetMap, Marker, Point } from 'maplibre-gl'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { GeographicPoint } from '@/foundation/training/routeGeometry'
import { createStreetMap, type MapLibrary } from '../maps/mapLibrary'
import { coordinateOf } from '../maps/routeFeatures'

const streetZoom = 16

export interface PinMapEvents {
  onLoad(): void
  onError(): void
  onDrag(): void
  /** Without a centre while the map shows half the world. */
  onMoved(centre: GeographicPoint | undefined): void
  /**
   * The name comes along when a tap hits a named sight; a drag or a tap elsewhere gives the point
   * alone.
   */
  onChoose(point: GeographicPoint, name?: string): void
}

const pointOf = ({ lat, lng }: { lat: number; lng: number }): GeographicPoint => ({ latitude: lat, longitude: lng })

/** A map on which one point is chosen, by a tap or by dragging its pin. */
export class PinMap {
  private readonly map: StreetMap
  private pin: Marker | undefined

  constructor(
    private readonly library: MapLibrary,
    container: HTMLElement,
    centre: GeographicPoint | undefined,
    private readonly text: TextFunction,
    private readonly events: PinMapEvents,
  ) {
    // Without a centre the map opens at zoom 1, where no usable spot is in view; with one it opens
    // at street level.
    const camera = { center: coordinateOf(centre ?? { latitude: 20, longitude: 0 }), zoom: centre ? streetZoom : 1 }
    const map = createStreetMap(library, 'bright', text, { container, ...camera })
    this.map = map
    map.on('load', () => events.onLoad())
    map.on('error', () => events.onError())
    map.on('dragstart', () => events.onDrag())
    // The centre is reported only above zoom 4, so a far-out view gives undefined.
    map.on('moveend', () => events.onMoved(map.getZoom() > 4 ? pointOf(map.getCenter()) : undefined))
    map.on('click', ({ point, lngLat }) => {
      // A tapped sight contributes its own coordinates, which are more exact than the finger's.
      const sight = this.sightAt(point)
      events.onChoose(sight?.point ?? pointOf(lngLat), sight?.name)
    })
  }

  showPin(point: GeographicPoint): void {
    // The first call creates the pin and its drag listener; later calls just move it, so the
    // listener is added once.
    if (!this.pin) {
      const pin = new this.library.Marker({ draggable: true, color: '#426882' })
      pin.on('dragend', () => this.events.onChoose(pointOf(pin.getLngLat())))
      this.pin = pin.setLngLat(coordinateOf(point)).addTo(this.map)
      pin.getElement().setAttribute('aria-label', this.text('placePicker.selected'))
    }
    this.pin.setLngLat(coordinateOf(point))
  }

  jumpTo(point: GeographicPoint): void {
    this.map.jumpTo({ center: coordinateOf(point), zoom: streetZoom })
  }

  zoomBy(levels: number): void {
    this.map.zoomTo(this.map.getZoom() + levels)
  }

  dispose(): void {
    this.map.remove()
  }

  /**
   * Takes the first named point of interest under the tap. Lines, areas and features without a
   * text name are passed over, and other named points, such as those of place labels, do not
   * count.
   */
  private sightAt(spot: Point): { point: GeographicPoint; name: string } | undefined {
    for (const { geometry, properties, sourceLayer, layer } of this.map.queryRenderedFeatures(spot)) {
      const name: unknown = properties.name ?? properties['name:latin']
      if (geometry.type !== 'Point' || typeof name !== 'string') continue
      // GeoJSON puts the longitude first.
      const [longitude = 0, latitude = 0] = geometry.coordinates
      if (sourceLayer === 'poi' || layer.id.includes('poi')) return { point: { latitude, longitude }, name }
    }
    return undefined
  }
}
