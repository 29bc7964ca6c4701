/*
 * Builds a map search link from a place's coordinates, latitude first: 52.5 and -3 become
 * query=52.5%2C-3. A place with just a label gets undefined.
 */
import type { Place } from '@/contract/records/place'
import { openableAddress } from '@/foundation/webAddress'

const mapSearchPage = String(import.meta.env.VITE_MAP_SEARCH_PAGE ?? 'https://www.google.com')

export function mapSearchLink({ coordinates }: Place): string | undefined {
  if (!coordinates) return undefined
  const query = new URLSearchParams({ api: '1', query: `${coordinates.latitude},${coordinates.longitude}` })
  return openableAddress(`${mapSearchPage}/maps/search/?${query}`)
}
