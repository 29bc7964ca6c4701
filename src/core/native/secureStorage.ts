import { Capacitor, registerPlugin } from '@capacitor/core'

const pluginName = 'CorvaneSecureStorage'

export interface SecureStoragePlugin {
  get(options: { key: string }): Promise<{ value: unknown }>
  set(options: { key: string; value: unknown }): Promise<void>
  remove(options: { key: string }): Promise<void>
}

/** What the app needs of the phone's encrypted storage. */
export interface SecureStorage {
  get(key: string): Promise<unknown>
  set(key: string, value: unknown): Promise<void>
  remove(key: string): Promise<void>
}

const plugin = registerPlugin<SecureStoragePlugin>(pluginName)

export const secureStorage: SecureStorage = {
  async get(key) {
    // An app without the plugin has never stored anything there.
    return Capacitor.isPluginAvailable(pluginName) ? (await plugin.get({ key })).value : null
  },
  set: (key, value) => plugin.set({ key, value }),
  remove: (key) => plugin.remove({ key }),
}
