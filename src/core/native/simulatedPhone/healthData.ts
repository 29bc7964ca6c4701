import type { HealthSyncStatus } from '@/contract/sync/healthImport'
import { HealthConnectCategory } from '@/contract/sync/healthImport'
import type { HealthRecord } from '@/contract/sync/healthRecord'
import type { HealthConnectPlugin } from '../corvaneHealthConnect'
import type { HealthSyncPlugin } from '../corvaneHealthSync'
import type { PhoneBridge } from './phoneBridge'
import { readFromPhone, removeFromPhone, writeToPhone } from './phoneStorage'

const dayMs = 86_400_000
const dataOriginPackageName = 'com.sec.android.app.shealth'
const deviceId = 'simulated-phone'

/** A weight each morning of the last days. */
function weights(days: number): HealthRecord[] {
  const today = new Date().setHours(7, 0, 0, 0)
  return Array.from({ length: Math.min(days, 7) }, (_, day) => {
    const observedAt = new Date(today - day * dayMs).toISOString()
    const kilograms = 72 + (day % 3) / 10
    const externalRecordId = `weight-${observedAt.slice(0, 10)}`
    return {
      recordType: 'weight',
      externalRecordId,
      dataOriginPackageName,
      observedAt,
      lastModifiedAt: observedAt,
      kilograms,
    }
  })
}

const grantedCategories = (): readonly unknown[] => {
  const granted = readFromPhone('health-permissions')
  return Array.isArray(granted) ? granted : []
}

function healthEnvelope(days = 30) {
  const granted = grantedCategories()
  const records = granted.includes(HealthConnectCategory.Weight) ? weights(days) : []
  const createdAt = new Date().toISOString()
  return {
    preview: {
      contractVersion: 1,
      mode: 'device',
      availability: 'available',
      sourceLabel: 'Health Connect',
      importWindowDays: days,
      lastSuccessfulSyncAt: null,
      categories: Object.values(HealthConnectCategory).map((category) => ({
        category,
        permission: granted.includes(category) ? 'granted' : 'not_granted',
        recordCount: category === HealthConnectCategory.Weight ? records.length : 0,
      })),
    },
    batch: records.length ? { contractVersion: 1, batchId: crypto.randomUUID(), deviceId, createdAt, records } : null,
  }
}

export const CorvaneHealthConnect: HealthConnectPlugin = {
  installationId: async () => ({ deviceId }),
  getStatus: async () => ({ ...healthEnvelope(), batch: null }),
  requestHealthPermissions: async (options) => {
    writeToPhone('health-permissions', options?.categories ?? Object.values(HealthConnectCategory))
    return { ...healthEnvelope(), batch: null }
  },
  readRecent: async ({ windowDays }) => healthEnvelope(windowDays),
  openHealthConnect: async () => {},
  installedProviders: async () => ({ services: ['samsung_health', 'garmin'] }),
  getExerciseRouteStatus: async ({ externalRecordId }) => withoutRoute(externalRecordId),
  requestExerciseRoute: async ({ externalRecordId }) => withoutRoute(externalRecordId),
}

function withoutRoute(externalRecordId: string) {
  const endedAt = new Date().toISOString()
  const startedAt = new Date(Date.now() - 3_600_000).toISOString()
  return { state: 'not_available', externalRecordId, dataOriginPackageName, startedAt, endedAt }
}

/** The sync finds nothing new: the simulated phone sends no records of its own to the server. */
export function simulateHealthSync(bridge: PhoneBridge): Omit<HealthSyncPlugin, 'addListener'> {
  const syncedAt = new Map<string, string>()
  const statusOf = (service: string): HealthSyncStatus => ({
    state: 'idle',
    kind: null,
    backgroundAvailable: true,
    backgroundGranted: true,
    lastSuccessfulSyncAt: syncedAt.get(service) ?? null,
  })
  return {
    setSyncPaused: async () => {},
    getSyncStatus: async ({ service }) => statusOf(service),
    sync: async ({ service }) => {
      syncedAt.set(service, new Date().toISOString())
      const status = statusOf(service)
      bridge.emit('CorvaneHealthSync', 'syncState', { service, status })
      return status
    },
    stopSync: async ({ service }) => (service ? void syncedAt.delete(service) : syncedAt.clear()),
    getCredential: async () => {
      const credential = readFromPhone('credential')
      return { initialized: credential !== undefined, credential: credential ?? null }
    },
    saveCredential: async ({ credential }) => writeToPhone('credential', credential),
    clearCredential: async () => writeToPhone('credential', null),
  }
}

export const CorvaneSecureStorage = {
  get: async ({ key }: { key: string }) => ({ value: readFromPhone(`secure:${key}`) ?? null }),
  set: async ({ key, value }: { key: string; value: unknown }) => writeToPhone(`secure:${key}`, value),
  remove: async ({ key }: { key: string }) => removeFromPhone(`secure:${key}`),
}
