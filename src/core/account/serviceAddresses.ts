import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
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

export function servicePage(page: ServicePage, apiBase: string, locale: ContentLanguage): string | undefined {
  const address = new URL(settings[page], new URL('../', `${withoutTrailingSlashes(apiBase)}/`))
  address.searchParams.set('lang', locale)
  return openableAddress(address.href)
}
