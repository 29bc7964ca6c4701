import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { cutText } from '@/contract/records/cutText'
import { messages as german } from '@/messages/de'
import { messages as english } from '@/messages/en'
import { readMessage } from '@/messages/readMessage'

const catalogues = { en: english, de: german }

/** The app's own words for what the service labels; a key without a message comes back as it is. */
export const textOf = (locale: ContentLanguage, key: string, parameters: Record<string, unknown> = {}): string =>
  readMessage(catalogues[locale], key, parameters) ?? key

/** Cut to what the contract lets a text hold, without white space around it. */
export const clip = (text: string, length: number): string => cutText(text, length).trim()
