import {
  type CredentialStore,
  type DeviceCredential,
  deviceCredentialKey,
  parseDeviceCredential,
} from './deviceCredential'

type SessionStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>

function sessionStorageOfPage(): SessionStorage | undefined {
  try {
    return globalThis.sessionStorage
  } catch {
    // A browser may forbid the storage; the person then signs in on every visit.
    return undefined
  }
}

/** Browser: the credential ends with the browsing session. */
export class SessionCredentialStore implements CredentialStore {
  constructor(private readonly storage: SessionStorage | undefined = sessionStorageOfPage()) {}

  async load(): Promise<DeviceCredential | null> {
    const text = this.storage?.getItem(deviceCredentialKey)
    if (!text) return null
    try {
      return parseDeviceCredential(JSON.parse(text))
    } catch {
      // Not ours to repair: the next sign-in replaces it.
      return null
    }
  }

  async save(credential: DeviceCredential): Promise<void> {
    this.storage?.setItem(deviceCredentialKey, JSON.stringify(credential))
  }

  async clear(): Promise<void> {
    this.storage?.removeItem(deviceCredentialKey)
  }
}
