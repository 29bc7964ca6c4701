import type { Feature } from 'geojson'
import type { GeoJSONSource, Map as StreetMap, Marker } from 'maplibre-gl'
import { shallowReactive } from 'vue'
import type { MapStyle } from '@/contract/endurance/mapServices'
import { Latest } from '@/foundation/async/latest'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { createStreetMap, loadMapLibrary, type MapLibrary } from './mapLibrary'
import { accuracyRing, coordinateOf, LiveRouteSegments, multiLineFeature, wholeRouteFeature } from './routeFeatures'
import { extentOf, nearestIndex, type RoutePoint } from './routeProjection'

/** The movement tone by day; the dark theme inverts the whole drawing. */
const routeColour = '#426882'
const routeSource = 'recorded-route'
const tailSource = 'recorded-route-tail'
const accuracySource = 'position-accuracy'
const ownSources: readonly string[] = [routeSource, tailSource, accuracySource]

/** What the map shows now. */
export interface RouteScene {
  readonly points: readonly RoutePoint[]
  readonly position: RoutePoint | undefined
  readonly style: MapStyle
  readonly live: boolean
  readonly locating: boolean
  readonly bearing: number | null
  readonly accuracyMetres: number | null
  readonly bottomInset: number
}

interface RouteMapHost {
  readonly text: TextFunction
  element(): HTMLElement | null
  scene(): RouteScene
  /** `nearest` finds the index of the route's point next to the tap. */
  onTap(nearest: () => number): void
}

function markerElement(className: string, label: string): HTMLElement {
  const element = Object.assign(document.createElement('div'), { className })
  element.setAttribute('role', 'img')
  element.setAttribute('aria-label', label)
  return element
}

/** A route on the street map, with everything that the renderer has to be told. */
export class RouteMap {
  readonly state = shallowReactive({
    loading: false,
    ready: false,
    mapFailed: false,
    tilesFailed: false,
    following: true,
    hasLiveBreaks: false,
  })
  private map: StreetMap | undefined
  private marker: Marker | undefined
  private isHeld = false
  private readonly builds = new Latest()
  private readonly segments = new LiveRouteSegments()

  constructor(private readonly host: RouteMapHost) {}

  /** Another build keeps the camera. */
  async build(): Promise<void> {
    const { points, live } = this.host.scene()
    const centre = points.at(live ? -1 : 0)
    if (!centre || this.state.loading) return
    const ticket = this.builds.take()
    Object.assign(this.state, { loading: true, mapFailed: false, tilesFailed: false })
    const fail = () => ticket.current && Object.assign(this.state, { loading: false, mapFailed: true })
    try {
      const library = await loadMapLibrary()
      const container = this.host.element()
      if (!ticket.current || !container) return
      const kept = this.state.ready ? this.map : undefined
      const camera = { center: kept?.getCenter() ?? coordinateOf(centre), zoom: kept?.getZoom() ?? (live ? 16 : 12) }
      this.removeMap()
      const map = createStreetMap(library, this.host.scene().style, this.host.text, {
        container,
        ...camera,
        scrollZoom: false,
      })
      this.map = map
      this.listen(map)
      map.on('error', () => {
        if (ticket.current) this.state.tilesFailed = true
        if (!this.state.ready) fail()
      })
      map.on('load', () => {
        if (!ticket.current) return
        this.drawRoute(map, library)
        Object.assign(this.state, { ready: true, loading: false, mapFailed: false })
        this.resize()
        if (!live && !kept) this.fit()
        this.showPosition()
      })
    } catch {
      fail()
    }
  }

  /** A live route is continued; a recorded one gets a new map. */
  showRoute(): void {
    const { points, live } = this.host.scene()
    if (!live) {
      this.builds.cancel()
      this.removeMap()
      this.state.loading = false
      return void this.build()
    }
    const { hasBreaks, completedChanged, completed, tail } = this.segments.update(points)
    this.state.hasLiveBreaks = hasBreaks
    if (!this.map && !this.state.mapFailed) void this.build()
    if (completedChanged) this.setData(routeSource, completed)
    this.setData(tailSource, tail)
  }

  showPosition(): void {
    if (!this.marker) return
    const { position, live, locating, bearing, accuracyMetres } = this.host.scene()
    const element = this.marker.getElement()
    element.hidden = !position
    if (position) this.marker.setLngLat(coordinateOf(position))
    if (!live) return
    element.classList.toggle('has-direction', bearing !== null && !locating)
    element.classList.toggle('is-stale', locating)
    element.setAttribute(
      'aria-label',
      this.host.text(locating ? 'running.route.lastLocation' : 'running.route.yourLocation'),
    )
    this.marker.setRotation(bearing ?? 0)
    this.setData(accuracySource, accuracyRing(position, accuracyMetres ?? 0))
    this.follow()
  }

  centre(): void {
    this.state.following = true
    this.resize()
  }

  zoomBy(levels: number): void {
    this.map?.zoomTo(this.map.getZoom() + levels)
  }

  fit(): void {
    const { points } = this.host.scene()
    if (points.length === 0) return
    this.state.following = false
    const across = extentOf(points.map(({ longitude }) => longitude))
    const up = extentOf(points.map(({ latitude }) => latitude))
    // The renderer adds the camera's inset to this padding.
    const padding = { top: 32, right: 88, bottom: 44, left: 32 }
    this.map?.fitBounds([across.low, up.low, across.high, up.high], { padding, maxZoom: 16, animate: false })
  }

  resize(): void {
    const { map } = this
    if (!map) return
    const bottom = Math.min(this.host.scene().bottomInset, Math.max(0, map.getContainer().clientHeight - 160))
    map.resize()
    if (map.getPadding().bottom !== bottom) map.setPadding({ top: 0, right: 0, bottom, left: 0 })
    this.follow()
  }

  dispose(): void {
    this.builds.dispose()
    this.removeMap()
  }

  private removeMap(): void {
    this.map?.remove()
    this.map = undefined
    this.marker = undefined
    this.isHeld = false
    this.state.ready = false
  }

  private follow(): void {
    const { position, live, locating } = this.host.scene()
    if (!live || !position || locating || !this.state.following || this.isHeld || this.map?.isZooming()) return
    this.map?.easeTo({ center: coordinateOf(position), duration: 500 })
  }

  private setData(source: string, feature: Feature): void {
    if (this.state.ready) void this.map?.getSource<GeoJSONSource>(source)?.setData(feature)
  }

  private listen(map: StreetMap): void {
    const hold = (isHeld: boolean) => {
      this.isHeld = isHeld
      this.follow()
    }
    map.on('dragstart', ({ originalEvent }) => {
      const isPinch = originalEvent && 'touches' in originalEvent && originalEvent.touches.length > 1
      if (!isPinch) this.state.following = false
    })
    map.on('mousedown', () => hold(true))
    map.on('touchstart', () => hold(true))
    map.on('mouseup', () => hold(false))
    map.on('touchend', ({ originalEvent }) => hold(originalEvent.touches.length > 0))
    map.on('touchcancel', () => hold(false))
    map.on('zoomend', () => this.follow())
    map.on('sourcedata', (event) => {
      if (event.tile && !ownSources.includes(event.sourceId)) this.state.tilesFailed = false
    })
    map.on('click', ({ point }) =>
      this.host.onTap(() => nearestIndex(this.host.scene().points, point, (spot) => map.project(coordinateOf(spot)))),
    )
  }

  private drawRoute(map: StreetMap, library: MapLibrary): void {
    const { points, live } = this.host.scene()
    const { text } = this.host
    const growing = live ? this.segments.update(points) : undefined
    if (growing) {
      map.addSource(accuracySource, { type: 'geojson', data: accuracyRing(undefined, 0) })
      const paint = { 'fill-color': routeColour, 'fill-outline-color': routeColour, 'fill-opacity': 0.16 }
      map.addLayer({ id: accuracySource, source: accuracySource, type: 'fill', paint })
    }
    map.addSource(routeSource, { type: 'geojson', data: growing?.completed ?? wholeRouteFeature(points) })
    map.addSource(tailSource, { type: 'geojson', data: growing?.tail ?? multiLineFeature([]) })
    for (const [ending, colour, width] of [
      ['-casing', '#ffffff', 7],
      ['', routeColour, 4],
    ] as const) {
      for (const source of [routeSource, tailSource]) {
        const layout = { 'line-join': 'round', 'line-cap': 'round' } as const
        map.addLayer({
          id: source + ending,
          source,
          type: 'line',
          layout,
          paint: { 'line-color': colour, 'line-width': width },
        })
      }
    }

    const [first, last] = [points[0], points.at(-1)]
    // On a round both ends lie together: one is named above, the other below.
    const ends = [
      ['start', first, 'bottom', -8],
      ['finish', last, 'top', 8],
    ] as const
    for (const [end, point, anchor, down] of live ? [] : ends) {
      const element = markerElement('running-map-endpoint', text(`running.route.${end}`))
      element.dataset.endpoint = end
      element.textContent = text(`running.route.${end}`)
      if (point) new library.Marker({ element, anchor, offset: [0, down] }).setLngLat(coordinateOf(point)).addTo(map)
    }
    const element = markerElement('running-map-position', text('running.route.position'))
    this.marker = new library.Marker({ element, rotationAlignment: 'map' }).setLngLat(map.getCenter()).addTo(map)
  }
}
