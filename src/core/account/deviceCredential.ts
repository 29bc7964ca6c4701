import { z } from 'zod'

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

const DeviceCredentialSchema = z.object({
  apiBase: z.string(),
  token: z.string(),
  deviceId: z.number(),
  label: z.string(),
  cacheScopeVersion: z.unknown().optional(),
})

/** Reads a stored value; whatever is no credential gives null. */
export function parseDeviceCredential(value: unknown): DeviceCredential | null {
  const { data } = DeviceCredentialSchema.safeParse(value)
  if (!data) return null
  const { cacheScopeVersion, ...credential } = data
  return cacheScopeVersion === 1 ? { ...credential, cacheScopeVersion } : credential
}

export const deviceCredentialKey = 'corvane-device-credential'

/** Where a credential waits between two starts of the app. */
export interface CredentialStore {
  load(): Promise<DeviceCredential | null>
  save(credential: DeviceCredential): Promise<void>
  clear(): Promise<void>
}
