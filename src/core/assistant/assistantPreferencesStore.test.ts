// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest'
import type { AssistantPreferences } from '@/contract/assistant/preferences'
import { assistantProviders, defaultAssistantPreferences } from '@/contract/assistant/providers'
import { AssistantPreferencesStore } from './assistantPreferencesStore'

/**
 * Taken by position: the tests rely on ChatGPT and Claude being the first two providers.
 */
const [chatgpt, claude] = assistantProviders
const withClaude = { defaultId: 'claude', assistants: [claude] }
/**
 * Written out rather than read from `previousKey`, so that a changed key, which would miss what
 * devices still hold, fails the test.
 */
const oldestKey = 'corvane:assistant-url:v1:mara'

/**
 * The server answers `held` on every load, whatever was saved, and a save echoes what it was
 * given.
 */
function storeOver(held: AssistantPreferences | null) {
  const port = { load: async () => held, save: vi.fn(async (preferences: AssistantPreferences) => preferences) }
  return { port, store: new AssistantPreferencesStore('mara', port) }
}

beforeEach(() => localStorage.clear())

it('keeps a copy for its account alone', async () => {
  const { store } = storeOver(withClaude)
  await store.load()
  expect(store.cached()).toEqual(withClaude)
  // Another account on the same device sees the defaults, even with no port.
  expect(new AssistantPreferencesStore('jonas', undefined).cached()).toEqual(defaultAssistantPreferences())
})

it('gives the server what an earlier version kept, and forgets it only once the server has it', async () => {
  const template = 'https://own.example/?q={prompt}'
  const migrated = { defaultId: 'chatgpt', assistants: [{ ...chatgpt, template }] }
  localStorage.setItem(oldestKey, template)
  const { store, port } = storeOver(null)
  // The old template counts before the first contact with the server.
  expect(store.cached()).toEqual(migrated)

  // One failed save makes the whole load fail, and the old entry stays for the next attempt.
  port.save.mockRejectedValueOnce(new Error('offline'))
  await expect(store.load()).rejects.toThrow('offline')
  expect(localStorage.getItem(oldestKey)).toBe(template)

  expect(await store.load()).toEqual(migrated)
  // True asks to save only if the account has nothing yet, so a migration does not replace newer
  // settings.
  expect(port.save).toHaveBeenLastCalledWith(migrated, true)
  expect(localStorage.getItem(oldestKey)).toBeNull()
})

// One lacks https, the other asks for a project. Both lead to the defaults, with nothing sent to
// the server.
it.each(['http://own.example/?q={prompt}', 'https://own.example/{project}?q={prompt}'])(
  'ignores the old template %s',
  async (template) => {
    localStorage.setItem(oldestKey, template)
    const { store, port } = storeOver(null)
    expect(await store.load()).toEqual(defaultAssistantPreferences())
    expect(port.save).not.toHaveBeenCalled()
  },
)

it('keeps nothing of an answer that breaks the rules', async () => {
  // The default names an assistant that is not in the list, so validation throws before anything
  // is written.
  await expect(storeOver({ ...withClaude, defaultId: 'gone' }).store.load()).rejects.toThrow('custom')
  expect(localStorage).toHaveLength(0)
})
