import { isPlainObject } from '@/foundation/storage/json'

/** What signs this device in. */
export interface DeviceCredential {
  /** The API base that the device signed in to, without trailing slashes. */
  apiBase: string
  token: string
  /** The device's id on the server, by which it is signed out. */
  deviceId: number
  label: string
  /** Absent on a credential from before the offline cache was kept apart by account. */
  cacheScopeVersion?: 1
}

/** Reads a stored value; whatever is no credential gives null. */
export function parseDeviceCredential(value: unknown): DeviceCredential | null {
  if (!isPlainObject(value)) return null
  const { apiBase, token, deviceId, label, cacheScopeVersion } = value
  const isCredential =
    typeof apiBase === 'string' &&
    typeof token === 'string' &&
    typeof deviceId === 'number' &&
    Number.isFinite(deviceId) &&
    typeof label === 'string'
  if (!isCredential) return null
  return { apiBase, token, deviceId, label, ...(cacheScopeVersion === 1 && { cacheScopeVersion }) }
}

export const deviceCredentialKey = 'corvane-device-credential'

/** Where a credential waits between two starts of the app. */
export interface CredentialStore {
  load(): Promise<DeviceCredential | null>
  save(credential: DeviceCredential): Promise<void>
  clear(): Promise<void>
}
