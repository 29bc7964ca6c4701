import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { openableAddress } from '@/core/native/webAddress'
import { withoutTrailingSlashes } from './signInRequest'

/**
 * What a build sets for the server that it belongs to. The pages are relative to the folder that the API lies in;
 * a page set to an empty text is not offered.
 */
const settings = {
  apiBase: String(import.meta.env.VITE_API_BASE ?? '/api'),
  registration: String(import.meta.env.VITE_REGISTRATION_PAGE ?? 'register.php'),
  privacy: String(import.meta.env.VITE_PRIVACY_PAGE ?? 'privacy.php'),
  terms: String(import.meta.env.VITE_TERMS_PAGE ?? 'terms.php'),
} as const

export type ServicePage = Exclude<keyof typeof settings, 'apiBase'>

/** The server of a device that is not signed in. */
export const defaultApiBase = (): string => withoutTrailingSlashes(new URL(settings.apiBase, location.href).href)

export function servicePage(page: ServicePage, apiBase: string, locale: ContentLanguage): string | undefined {
  if (!settings[page]) return undefined
  const address = new URL(settings[page], new URL('../', `${withoutTrailingSlashes(apiBase)}/`))
  address.searchParams.set('lang', locale)
  return openableAddress(address.href)
}
