import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { messages as german } from '@/messages/de'
import { messages as english } from '@/messages/en'
import type { MessageTree } from '@/messages/messageTree'

const catalogues = { en: english, de: german }

/** The app's own words for what the service labels; a key without a message comes back as it is. */
export function textOf(locale: ContentLanguage, key: string, parameters: Record<string, unknown> = {}): string {
  let node: string | MessageTree | undefined = catalogues[locale]
  for (const name of key.split('.')) node = typeof node === 'object' ? node[name] : undefined
  if (typeof node !== 'string') return key
  return node.replace(/\{(\w+)\}/g, (placeholder, name: string) => String(parameters[name] ?? placeholder))
}

/** Cut to what the contract lets a text hold, never through the middle of a character. */
export function clip(text: string, length: number): string {
  const isCut = text.length > length && /[\uD800-\uDBFF]/.test(text.charAt(length - 1))
  return text.slice(0, isCut ? length - 1 : length).trim()
}
