/*
 * Keeps the device credential as one entry in secure storage and checks its shape on every load,
 * so a missing or unreadable entry gives null.
 */
import { type SecureStorage, secureStorage } from '@/core/native/secureStorage'
import {
  type CredentialStore,
  type DeviceCredential,
  deviceCredentialKey,
  parseDeviceCredential,
} from './deviceCredential'

/** iOS: the phone's secure storage. */
export class SecureCredentialStore implements CredentialStore {
  /**
   * Another storage can be passed in, as the tests do with a map.
   */
  constructor(private readonly storage: SecureStorage = secureStorage) {}

  async load(): Promise<DeviceCredential | null> {
    return parseDeviceCredential(await this.storage.get(deviceCredentialKey))
  }

  async save(credential: DeviceCredential): Promise<void> {
    await this.storage.set(deviceCredentialKey, { ...credential })
  }

  async clear(): Promise<void> {
    await this.storage.remove(deviceCredentialKey)
  }
}
