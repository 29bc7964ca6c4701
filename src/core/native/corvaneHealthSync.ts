import { type PluginListenerHandle, registerPlugin } from '@capacitor/core'
import type { ConnectedService } from '@/contract/records/vocabulary'
import type { DeviceCredential } from '@/core/account/deviceCredential'

/** The sync of the phone's health data, which works in the background. Its answers are checked by who asks. */
export interface HealthSyncPlugin {
  setSyncPaused(options: { service: ConnectedService; paused: boolean }): Promise<void>
  getSyncStatus(options: { service: ConnectedService }): Promise<unknown>
  /** Answers the status after the run. */
  sync(options: { force: boolean; service: ConnectedService }): Promise<unknown>
  /** Without a service, stops them all. */
  stopSync(options: { clear: boolean; service?: ConnectedService }): Promise<void>
  addListener(event: 'syncState', listener: (event: unknown) => void): Promise<PluginListenerHandle>

  /** `initialized` is true once a credential was ever saved or cleared. */
  getCredential(): Promise<{ initialized: boolean; credential: unknown }>
  saveCredential(options: { credential: DeviceCredential }): Promise<void>
  clearCredential(): Promise<void>
}

export const CorvaneHealthSync = registerPlugin<HealthSyncPlugin>('CorvaneHealthSync')
