import { type DeviceStorage, tabStorage } from '@/foundation/storage/deviceStorage'
import { storedValue } from '@/foundation/storage/storedValue'
import {
  type CredentialStore,
  type DeviceCredential,
  deviceCredentialKey,
  parseDeviceCredential,
} from './deviceCredential'

const credentialShape = { parse: parseDeviceCredential }

/** Browser: the credential ends with the browsing session. */
export class SessionCredentialStore implements CredentialStore {
  private readonly stored = storedValue(deviceCredentialKey, credentialShape, () => this.storage)

  constructor(private readonly storage: DeviceStorage | undefined = tabStorage()) {}

  async load(): Promise<DeviceCredential | null> {
    return this.stored.read() ?? null
  }

  /** Fails where nothing can be kept: after the reload the page would be the cookie's, who may be somebody else. */
  async save(credential: DeviceCredential): Promise<void> {
    if (!this.stored.write(credential)) throw new Error('The credential could not be stored.')
  }

  async clear(): Promise<void> {
    if (!this.stored.remove() && this.stored.read() !== undefined)
      throw new Error('The credential could not be removed.')
  }
}
