/*
 * Checks the order that `changeLanguage` keeps: load the texts, save the language, then switch the
 * app. Loading and switching are mocked, so no real messages are fetched.
 */
import { expect, test, vi } from 'vitest'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type * as Localisation from '@/core/locale/localisation'
import { loadLocaleMessages, setLocale } from '@/core/locale/localisation'
import { changeLanguage } from './changeLanguage'

// Keeps the module's other exports real and replaces just the two functions whose calls matter
// here.
vi.mock('@/core/locale/localisation', async (original) => ({
  ...(await original<typeof Localisation>()),
  loadLocaleMessages: vi.fn<typeof loadLocaleMessages>(async () => {}),
  setLocale: vi.fn<typeof setLocale>(async () => {}),
}))

/**
 * With no bootstrap there is no account locale, so the switch falls back to the language asked
 * for.
 */
const storeWithout = () => ({
  state: { bootstrap: null },
  saveLocale: vi.fn<(language: ContentLanguage) => Promise<void>>(async () => {}),
  messages: { showError: vi.fn<(message: string) => () => void>() },
})

test('a language whose texts cannot be loaded is not saved', async () => {
  // Rejects once only; the second attempt below loads normally.
  vi.mocked(loadLocaleMessages).mockRejectedValueOnce(new Error('offline'))
  const store = storeWithout()
  await changeLanguage(store, 'de')
  expect(store.messages.showError).toHaveBeenCalledOnce()
  expect([store.saveLocale, vi.mocked(setLocale)].map(({ mock }) => mock.calls)).toEqual([[], []])
  await changeLanguage(store, 'de')
  expect(store.saveLocale).toHaveBeenCalledWith('de')
  expect(setLocale).toHaveBeenCalledWith('de')
})
