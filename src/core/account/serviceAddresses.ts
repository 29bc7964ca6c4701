import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { publicMapSite, publicPlaceSearchSite } from '@/contract/endurance/mapServices'
import { openFoodFactsSite } from '@/contract/records/openFoodFacts'
import { openableAddress } from '@/foundation/webAddress'
import { withoutTrailingSlashes } from './signInRequest'

/**
 * What a build sets for the server that it belongs to; without them it belongs to the local service. The pages are
 * relative to the folder that the API lies in, such as `register.php`.
 */
const settings = {
  apiBase: String(import.meta.env.VITE_API_BASE ?? '/api'),
  registration: String(import.meta.env.VITE_REGISTRATION_PAGE ?? 'api/website.php'),
  privacy: String(import.meta.env.VITE_PRIVACY_PAGE ?? 'api/website.php'),
  terms: String(import.meta.env.VITE_TERMS_PAGE ?? 'api/website.php'),
} as const

export type ServicePage = Exclude<keyof typeof settings, 'apiBase'>

/** The server of a device that is not signed in. */
export const defaultApiBase = (): string => withoutTrailingSlashes(new URL(settings.apiBase, location.href).href)

/** The setting if there is one; else the local service's stand-in, which another server doesn't have. */
function outsideService(given: unknown, standIn: string, publicSite: string): string {
  const address = String(given ?? (import.meta.env.VITE_API_BASE ? publicSite : standIn))
  return withoutTrailingSlashes(new URL(address, location.href).href)
}

/** Where barcodes are looked up. */
export const productDatabaseAddress = (): string =>
  outsideService(import.meta.env.VITE_PRODUCT_DATABASE, '/api/products', openFoodFactsSite)

/** Where the map's styles lie, below `/styles/`. */
export const mapTileOrigin = (): string => outsideService(import.meta.env.VITE_MAP_TILES, '/api/maps', publicMapSite)

export const placeSearchAddress = (): string =>
  outsideService(import.meta.env.VITE_PLACE_SEARCH, '/api/places', publicPlaceSearchSite)

export const profileDeletionPath = (accountId: string): string => `/profile/delete/${encodeURIComponent(accountId)}`

/** An account is deleted on the website, never inside the app. */
export function accountDeletionPage(apiBase: string, accountId: string): string | undefined {
  const address = new URL('user_area.php', publicBaseUrl(apiBase, location.href))
  address.searchParams.set('workspace_route', profileDeletionPath(accountId))
  return openableAddress(address.href)
}

export function servicePage(page: ServicePage, apiBase: string, locale: ContentLanguage): string | undefined {
  const address = new URL(settings[page], publicBaseUrl(apiBase, location.href))
  address.searchParams.set('lang', locale)
  return openableAddress(address.href)
}

/** Where other people find the service: the folder that the API lies in. */
export function publicBaseUrl(apiBase: string, pageAddress: string): string {
  const api = new URL(apiBase, pageAddress)
  if (!openableAddress(api.href)) throw new Error('Invalid public URL')
  return new URL('../', `${api.origin}${withoutTrailingSlashes(api.pathname)}/`).href
}
