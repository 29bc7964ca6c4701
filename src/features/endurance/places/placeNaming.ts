import { cutText } from '@/contract/records/cutText'
import type { Place } from '@/contract/records/place'
import { Latest } from '@/foundation/async/latest'
import type { GeographicPoint } from '@/foundation/training/routeGeometry'
import { longestPlaceName, type PlaceSearch, wrapLongitude } from './placeSearch'

/** A chosen point and its name, which is looked up unless the person or the map gave one. */
export class PlaceNaming {
  name = ''
  point: GeographicPoint | undefined = undefined
  naming = false
  /** The look-up found no name. */
  unnamed = false
  private readonly lookUps = new Latest()

  constructor(private readonly places: PlaceSearch) {}

  cancel(): void {
    this.lookUps.cancel()
    this.naming = false
  }

  reset(place?: Place): void {
    this.rename(place?.label ?? '')
    this.point = place?.coordinates
  }

  rename(text: string): void {
    this.cancel()
    this.name = text
    this.unnamed = false
  }

  async select(point: GeographicPoint, name = ''): Promise<void> {
    this.rename(cutText(name.trim(), longestPlaceName))
    this.point = wrapLongitude(point)
    if (this.name) return
    const ticket = this.lookUps.take()
    this.naming = true
    // Without an answer the person is asked for a name.
    const found = await this.places.reverse(this.point, ticket.signal).catch(() => undefined)
    if (!ticket.current) return
    this.name = found?.name ?? ''
    this.naming = false
    this.unnamed = !found
  }
}
