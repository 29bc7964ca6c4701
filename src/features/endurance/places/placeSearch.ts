/*
 * Looks up places by text or by point and turns the answers into plain results. Both kinds of
 * look-up go through `read`, which caches by full address, sets a deadline and validates the
 * answer before storing it. Callers share one client through `sharedPlaceSearch`, and so its
 * cache.
 */
import type { InjectionKey } from 'vue'
import { z } from 'zod'
import { cutText } from '@/contract/records/cutText'
import { placeSearchAddress } from '@/core/account/serviceAddresses'
import { withDeadline } from '@/foundation/async/withDeadline'
import type { GeographicPoint } from '@/foundation/training/routeGeometry'

export const longestPlaceName = 255
const cachedAnswers = 40

export interface PlaceResult {
  readonly name: string
  readonly address: string
  readonly coordinates: GeographicPoint
}

export interface PlaceSearch {
  search(query: string, signal: AbortSignal, near?: GeographicPoint): Promise<readonly PlaceResult[]>
  reverse(point: GeographicPoint, signal: AbortSignal): Promise<PlaceResult | undefined>
}

export const placeSearch: InjectionKey<PlaceSearch> = Symbol('placeSearch')

/**
 * A missing or non-text property becomes an empty string instead of failing the whole feature.
 */
const words = z.string().trim().catch('')
/**
 * The tuple accepts further numbers after longitude and latitude, such as a height, and ignores
 * them.
 */
const FeatureSchema = z.object({
  geometry: z.object({
    type: z.literal('Point'),
    coordinates: z.tuple([z.number().min(-180).max(180), z.number().min(-90).max(90)], z.unknown()),
  }),
  properties: z.object({
    name: words,
    street: words,
    housenumber: words,
    city: words,
    locality: words,
    district: words,
    country: words,
  }),
})

export function parsePlaceResults(answer: unknown): PlaceResult[] {
  const features = z.object({ features: z.array(z.unknown()) }).safeParse(answer).data?.features
  if (!features) throw new Error('Invalid place response')
  // A feature that is malformed or has no name is left out without spoiling the others; only an
  // answer without a feature list throws.
  return features.flatMap((candidate) => {
    const feature = FeatureSchema.safeParse(candidate).data
    if (!feature) return []
    const [longitude, latitude] = feature.geometry.coordinates
    const { street, housenumber, city, locality, district, country } = feature.properties
    const streetLine = `${street} ${housenumber}`.trim()
    const name = cutText(feature.properties.name || streetLine || city || locality, longestPlaceName)
    // The set removes a city that equals its country, and the filter drops empty parts and the one
    // already used as the name.
    const address = [...new Set([streetLine, city || district, country])].filter((part) => part && part !== name)
    return name ? [{ name, address: address.join(', '), coordinates: { latitude, longitude } }] : []
  })
}

/** A map that was dragged round the world counts on beyond 180°. */
export function wrapLongitude({ latitude, longitude }: GeographicPoint): GeographicPoint {
  // 190 gives 370 % 360 = 10, and 10 - 180 = -170. Adding 360 serves negative remainders: -190
  // gives -10, then 350, then 170. Values from -180 to 180 stay as they are.
  return {
    latitude,
    longitude: Math.abs(longitude) <= 180 ? longitude : ((((longitude + 180) % 360) + 360) % 360) - 180,
  }
}

const queryOf = ({ latitude, longitude }: GeographicPoint) => ({ lat: String(latitude), lon: String(longitude) })

export class PlaceSearchClient implements PlaceSearch {
  private readonly cache = new Map<string, readonly PlaceResult[]>()

  /**
   * The default calls fetch through an arrow function, because browsers refuse a fetch that is
   * invoked as a method of another object.
   */
  constructor(
    private readonly origin = placeSearchAddress(),
    private readonly request: typeof fetch = (...call) => fetch(...call),
  ) {}

  async read(path: string, parameters: Record<string, string>, signal: AbortSignal): Promise<readonly PlaceResult[]> {
    signal.throwIfAborted()
    const url = `${this.origin}/${path}/?${new URLSearchParams(parameters)}`
    const known = this.cache.get(url)
    // An empty result list is truthy, so a search that found nothing is remembered too.
    if (known) return known
    const results = await withDeadline(10_000, signal, async (deadline) => {
      const response = await this.request(url, { credentials: 'omit', signal: deadline })
      if (!response.ok) throw new Error('Place lookup unavailable')
      return parsePlaceResults(await response.json())
    })
    // Checked again after the wait, so an aborted look-up rejects and stores nothing.
    signal.throwIfAborted()
    // A Map lists its keys in order of insertion. Hits do not move an entry, so the answer stored
    // first goes first, however often it was used.
    const [oldest] = this.cache.keys()
    if (oldest && this.cache.size >= cachedAnswers) this.cache.delete(oldest)
    this.cache.set(url, results)
    return results
  }

  search(query: string, signal: AbortSignal, near?: GeographicPoint): Promise<readonly PlaceResult[]> {
    return this.read('api', { q: query, limit: '5', ...(near && queryOf(wrapLongitude(near))) }, signal)
  }

  /**
   * Sends the longitude as given, so the point must already be within range; PlaceNaming wraps it
   * beforehand.
   */
  async reverse(point: GeographicPoint, signal: AbortSignal): Promise<PlaceResult | undefined> {
    return (await this.read('reverse', { ...queryOf(point), radius: '0.1', limit: '1' }, signal))[0]
  }
}

/**
 * Created on first use, which also puts off reading the service address until then.
 */
let shared: PlaceSearchClient | undefined

/** One for the app, so that every field has the answers of the others. */
export const sharedPlaceSearch = (): PlaceSearch => (shared ??= new PlaceSearchClient())
