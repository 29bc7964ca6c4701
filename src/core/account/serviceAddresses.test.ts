/*
 * Checks that page addresses follow from the build's settings, both for a page relative to the
 * API's parent folder and for a full address.
 */
import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => {
  vi.unstubAllEnvs()
  vi.unstubAllGlobals()
  // The settings are read once on import, so each test needs a fresh module, imported after its
  // stubs are set.
  vi.resetModules()
})

it('finds the pages beside the API of the server that the build names', async () => {
  vi.stubGlobal('location', new URL('https://localhost/#/sign-in'))
  vi.stubEnv('VITE_API_BASE', 'https://health.example/app/api/')
  vi.stubEnv('VITE_PRIVACY_PAGE', 'privacy.php')
  vi.stubEnv('VITE_TERMS_PAGE', 'https://legal.example/terms?of=use')
  const { defaultApiBase, servicePage } = await import('./serviceAddresses')
  expect(defaultApiBase()).toBe('https://health.example/app/api')
  expect(servicePage('privacy', defaultApiBase(), 'de')).toBe('https://health.example/app/privacy.php?lang=de')
  expect(servicePage('terms', defaultApiBase(), 'en')).toBe('https://legal.example/terms?of=use&lang=en')
})
