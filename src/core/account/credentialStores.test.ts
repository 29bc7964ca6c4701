/*
 * Tests the parsing of a stored credential and the three stores that keep one. A map stands in for
 * the phone's secure storage and for the browser's storage, and a small plugin object plays the
 * Android side. The Android cases cover the move from the former storage; the shared case at the
 * end runs one life cycle of load, save and clear against the other two stores.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { SecureStorage } from '@/core/native/secureStorage'
import { type DeviceCredential, deviceCredentialKey, parseDeviceCredential } from './deviceCredential'
import { NativeCredentialStore } from './nativeCredentialStore'
import { SecureCredentialStore } from './secureCredentialStore'
import { SessionCredentialStore } from './sessionCredentialStore'

const credential: DeviceCredential = {
  apiBase: 'https://health.example/api',
  token: 'secret',
  deviceId: 4,
  label: 'Phone',
  cacheScopeVersion: 1,
}

it('reads a stored credential, and nothing that only resembles one', () => {
  const { cacheScopeVersion: _version, ...older } = credential
  expect(parseDeviceCredential({ ...credential, added: 1 })).toEqual(credential)
  // An unknown scope version costs only that field: with 2 the credential is still read, but as
  // one that has no version.
  expect(parseDeviceCredential({ ...credential, cacheScopeVersion: 2 })).toEqual(older)
  expect(parseDeviceCredential(older)).toEqual(older)
  // One wrong type is enough for null, such as a device id that is the text 4 instead of the
  // number.
  for (const value of [null, 'text', {}, { ...credential, deviceId: '4' }, { ...credential, token: null }]) {
    expect(parseDeviceCredential(value)).toBeNull()
  }
})

let secured: Map<string, unknown>
const secureStorage: SecureStorage = {
  get: async (key) => secured.get(key),
  set: async (key, value) => void secured.set(key, value),
  remove: async (key) => void secured.delete(key),
}
beforeEach(() => {
  secured = new Map()
})

describe('on Android', () => {
  // The flag initialized tells a plugin that never held anything from one that was cleared; in
  // both cases the credential is null.
  let held: { initialized: boolean; credential: unknown }
  const plugin = {
    getCredential: async () => held,
    saveCredential: async (saved: { credential: DeviceCredential }) => {
      held = { initialized: true, credential: saved.credential }
    },
    clearCredential: async () => {
      held = { initialized: true, credential: null }
    },
  }
  const store = new NativeCredentialStore(plugin, secureStorage)
  beforeEach(() => {
    held = { initialized: false, credential: null }
  })

  it('moves the credential of an older version once', async () => {
    secured.set(deviceCredentialKey, credential)
    expect(await store.load()).toEqual(credential)
    // Loading saved the credential to the plugin and removed the former copy, which leaves the map
    // empty.
    expect([held.credential, secured.size]).toEqual([credential, 0])

    await store.clear()
    // After a clear the plugin counts as initialized, so a former copy that turns up again must
    // not sign the device back in.
    secured.set(deviceCredentialKey, credential)
    expect(await store.load()).toBeNull()
  })

  it('fails on a credential that it cannot read, and ignores that the old copy cannot be removed', async () => {
    held = { initialized: true, credential: { token: 4 } }
    await expect(store.load()).rejects.toThrow('Invalid native credential structure')
    // Only removal fails here; save must still succeed, since the plugin has the credential before
    // the former copy is touched.
    const locked = { ...secureStorage, remove: vi.fn<SecureStorage['remove']>().mockRejectedValue(new Error('locked')) }
    await new NativeCredentialStore(plugin, locked).save(credential)
    expect(await store.load()).toEqual(credential)
  })
})

it.each([
  ['iOS', () => new SecureCredentialStore(secureStorage)],
  [
    'a browser',
    () =>
      new SessionCredentialStore({
        // Browser storage gives null for a missing key, whereas the map gives undefined.
        getItem: (key) => (secured.has(key) ? String(secured.get(key)) : null),
        setItem: (key, value) => void secured.set(key, value),
        removeItem: (key) => void secured.delete(key),
      }),
  ],
])('on %s keeps the credential until it is cleared', async (_platform, create) => {
  const store = create()
  expect(await store.load()).toBeNull()
  await store.save(credential)
  expect(await store.load()).toEqual(credential)
  // An unreadable entry must load as null here, unlike on Android, where the store throws.
  secured.set(deviceCredentialKey, 'not a credential')
  expect(await store.load()).toBeNull()
  await store.clear()
  expect(secured.size).toBe(0)
})
