import { CorvaneHealthSync, type HealthSyncPlugin } from '@/core/native/corvaneHealthSync'
import { type SecureStorage, secureStorage } from '@/core/native/secureStorage'
import {
  type CredentialStore,
  type DeviceCredential,
  deviceCredentialKey,
  parseDeviceCredential,
} from './deviceCredential'

type CredentialPlugin = Pick<HealthSyncPlugin, 'getCredential' | 'saveCredential' | 'clearCredential'>

/** Android: the phone's health-data sync holds the credential, because it works while the app is closed. */
export class NativeCredentialStore implements CredentialStore {
  constructor(
    private readonly plugin: CredentialPlugin = CorvaneHealthSync,
    /** Where older versions kept the credential. */
    private readonly formerStorage: SecureStorage = secureStorage,
  ) {}

  async load(): Promise<DeviceCredential | null> {
    const { initialized, credential } = await this.plugin.getCredential()
    if (initialized) {
      const held = parseDeviceCredential(credential)
      if (!held && credential !== null && credential !== undefined)
        throw new Error('Invalid native credential structure')
      return held
    }
    const former = parseDeviceCredential(await this.formerStorage.get(deviceCredentialKey))
    if (former) await this.save(former)
    return former
  }

  async save(credential: DeviceCredential): Promise<void> {
    await this.plugin.saveCredential({ credential: { ...credential } })
    await this.forgetFormer()
  }

  async clear(): Promise<void> {
    await this.plugin.clearCredential()
    await this.forgetFormer()
  }

  private async forgetFormer(): Promise<void> {
    try {
      await this.formerStorage.remove(deviceCredentialKey)
    } catch {
      // The copy is never read again once the phone's side holds a credential.
    }
  }
}
