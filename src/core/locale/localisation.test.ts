// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'
import { computed } from 'vue'
import { keyFromCode } from '@/messages/messageKey'

const english = vi.fn<() => Promise<void>>(async () => {})
const german = vi.fn<() => Promise<void>>(async () => {})

beforeEach(() => {
  vi.resetModules()
  vi.clearAllMocks()
  localStorage.clear()
  vi.doMock('@/messages/en', async () => {
    await english()
    return {
      messages: {
        greeting: 'Hello {name}!',
        sets: '{count} set | {count} sets',
        due: 'Today | Tomorrow | In {count} days',
        group: { inner: 'Inner' },
      },
    }
  })
  vi.doMock('@/messages/en/start', async () => {
    await english()
    return { startMessages: { greeting: 'Hello {name}!' } }
  })
  vi.doMock('@/messages/de/start', async () => {
    await german()
    return { startMessages: { greeting: 'Hallo {name}!' } }
  })
  vi.doMock('@/messages/de', async () => {
    await german()
    return { messages: { greeting: 'Hallo {name}!' } }
  })
})

async function start() {
  const localisation = await import('./localisation')
  const { text } = await import('./textAccess')
  return { ...localisation, text }
}

test('fills messages and shows the key of a missing one', async () => {
  const { setLocale, text } = await start()
  expect(text(keyFromCode('greeting'))).toBe('greeting')
  await setLocale('en')
  expect(text(keyFromCode('greeting'), { name: 'Mara' })).toBe('Hello Mara!')
  expect(text(keyFromCode('greeting'))).toBe('Hello !')
  expect(text(keyFromCode('group'))).toBe('group')
  expect(text(keyFromCode('group.other'))).toBe('group.other')
})

test.each([
  ['sets', 0, '0 sets'],
  ['sets', 0.5, '0.5 sets'],
  ['sets', 1, '1 set'],
  ['sets', -1, '-1 set'],
  ['sets', 2, '2 sets'],
  ['due', 0, 'Today'],
  ['due', 1, 'Tomorrow'],
  ['due', 5, 'In 5 days'],
])('%s of %d reads “%s”', async (key, count, expected) => {
  const { setLocale, text } = await start()
  await setLocale('en')
  expect(text(keyFromCode(key), { count })).toBe(expected)
})

test('the latest choice wins when an earlier language arrives last', async () => {
  const { setLocale, text } = await start()
  let deliver = () => {}
  german.mockReturnValueOnce(new Promise((resolve) => (deliver = resolve)))
  const overtaken = setLocale('de')
  await setLocale('en')
  deliver()
  await overtaken
  expect(text(keyFromCode('greeting'), { name: 'Mara' })).toBe('Hello Mara!')
  expect(document.documentElement.lang).toBe('en')
  expect(localStorage.getItem('lithmore.mobile.locale')).toBe('en')
})

test('a language that could not be loaded is fetched again, and the one in use stays', async () => {
  const { setLocale, text } = await start()
  await setLocale('en')
  german.mockRejectedValueOnce(new Error('offline'))
  await expect(setLocale('de')).rejects.toBeInstanceOf(Error)
  expect(text(keyFromCode('greeting'), { name: 'Mara' })).toBe('Hello Mara!')
  await setLocale('de')
  expect(text(keyFromCode('greeting'), { name: 'Mara' })).toBe('Hallo Mara!')
})

test.each([
  ['de', 'de'],
  ['fr', 'en'],
  ['', 'en'],
])('a stored “%s” starts the app in %s', async (stored, expected) => {
  localStorage.setItem('lithmore.mobile.locale', stored)
  const { storedLocale } = await start()
  expect(storedLocale()).toBe(expected)
})

test('starts with a part of the texts, and what shows one of the others follows when they arrive', async () => {
  const { applyStoredLocale, loadAllMessages, setLocale, text } = await start()
  const inner = computed(() => text(keyFromCode('group.inner')))
  await applyStoredLocale()
  await setLocale('en')
  expect([text(keyFromCode('greeting'), { name: 'Mara' }), inner.value]).toEqual(['Hello Mara!', 'group.inner'])
  await loadAllMessages()
  expect(inner.value).toBe('Inner')
})

test('starts in the other language when the chosen one cannot be loaded, and keeps the choice', async () => {
  localStorage.setItem('lithmore.mobile.locale', 'de')
  const { applyStoredLocale, setLocale, storedLocale, text } = await start()
  german.mockRejectedValueOnce(new Error('offline'))
  await applyStoredLocale()
  expect(text(keyFromCode('greeting'), { name: 'Mara' })).toBe('Hello Mara!')
  expect(storedLocale()).toBe('de')
  await setLocale('de')
  expect(text(keyFromCode('greeting'), { name: 'Mara' })).toBe('Hallo Mara!')
})

test('fails when no language can be loaded', async () => {
  const { applyStoredLocale } = await start()
  english.mockRejectedValueOnce(new Error('offline'))
  german.mockRejectedValueOnce(new Error('offline'))
  await expect(applyStoredLocale()).rejects.toBeInstanceOf(Error)
})
