import { z } from 'zod'
import { connectedServices } from '@/contract/sync/connectedServices'
import { HealthConnectCategory } from '@/contract/sync/healthImport'
import type { HealthRecord } from '@/contract/sync/healthRecord'
import { sampleHealthRecords } from '@/foundation/health/sampleHealthRecords'
import type { HealthConnectPlugin } from '../corvaneHealthConnect'
import { readFromPhone, removeFromPhone, writeToPhone } from './phoneStorage'
import { showSystemDialog } from './systemDialog'

export const deviceId = 'simulated-phone'
export const importWindowDays = 30

const dataOriginPackageName = 'com.sec.android.app.shealth'
const allCategories = Object.values(HealthConnectCategory)
const mostInBatch = 250

const PermissionsSchema = z.object({ categories: z.array(z.enum(HealthConnectCategory)), history: z.boolean() })
type Permissions = z.infer<typeof PermissionsSchema>

/** Nothing until the person has been asked. */
export const healthPermissions = (): Permissions | undefined =>
  PermissionsSchema.safeParse(readFromPhone('health-permissions')).data

const keepPermissions = (permissions: Permissions) => writeToPhone('health-permissions', permissions)

/** Asks for what is missing; when nothing is, for the data from before the last 30 days. */
export async function askForHealthData(asked: readonly HealthConnectCategory[]): Promise<void> {
  const { categories, history } = healthPermissions() ?? { categories: [], history: false }
  const missing = asked.filter((category) => !categories.includes(category))
  const isAllowed = async (title: string, message?: string) =>
    (await showSystemDialog(title, ['Allow', 'Don’t allow'], message)) === 0
  if (missing.length > 0) {
    const allowed = await isAllowed('Allow access to Health Connect?', missing.join(', ').replaceAll('_', ' '))
    keepPermissions({ categories: allowed ? [...categories, ...missing] : categories, history })
  } else if (!history) {
    keepPermissions({ categories, history: await isAllowed('Allow access to past data?') })
  }
}

/** What an app has written into the phone's health store. */
export function recordsOnPhone(
  service: keyof typeof connectedServices,
  categories: readonly HealthConnectCategory[],
  days: number,
): HealthRecord[] {
  const packageName = connectedServices[service].packageName ?? 'meditofoundation.medito'
  const { timeZone: timezone } = Intl.DateTimeFormat().resolvedOptions()
  return sampleHealthRecords({ packageName, timezone }, categories, days, new Date())
}

function healthEnvelope(days: number, read = false) {
  const granted = healthPermissions()?.categories ?? []
  const recordsOf = (categories: readonly HealthConnectCategory[]) =>
    read ? recordsOnPhone('samsung_health', categories, days) : []
  const records = recordsOf(granted).slice(-mostInBatch)
  const createdAt = new Date().toISOString()
  return {
    preview: {
      contractVersion: 1,
      mode: 'device',
      availability: 'available',
      sourceLabel: 'Health Connect',
      importWindowDays: days,
      lastSuccessfulSyncAt: null,
      categories: allCategories.map((category) => ({
        category,
        permission: granted.includes(category) ? 'granted' : 'not_granted',
        recordCount: granted.includes(category) ? recordsOf([category]).length : 0,
      })),
    },
    batch: records.length ? { contractVersion: 1, batchId: crypto.randomUUID(), deviceId, createdAt, records } : null,
  }
}

export const CorvaneHealthConnect: HealthConnectPlugin = {
  installationId: async () => ({ deviceId }),
  getStatus: async () => healthEnvelope(importWindowDays),
  async requestHealthPermissions(options) {
    await askForHealthData(options?.categories ?? allCategories)
    return healthEnvelope(importWindowDays)
  },
  readRecent: async ({ windowDays }) => healthEnvelope(windowDays, true),
  async openHealthConnect() {
    const choice = await showSystemDialog('Health Connect', ['Allow all', 'Remove all permissions', 'Back to the app'])
    if (choice === 0) keepPermissions({ categories: allCategories, history: healthPermissions()?.history ?? false })
    if (choice === 1) keepPermissions({ categories: [], history: false })
  },
  installedProviders: async () => ({ services: ['samsung_health', 'garmin'] }),
  getExerciseRouteStatus: async ({ externalRecordId }) => withoutRoute(externalRecordId),
  requestExerciseRoute: async ({ externalRecordId }) => withoutRoute(externalRecordId),
}

function withoutRoute(externalRecordId: string) {
  const endedAt = new Date().toISOString()
  const startedAt = new Date(Date.now() - 3_600_000).toISOString()
  return { state: 'not_available', externalRecordId, dataOriginPackageName, startedAt, endedAt }
}

export const CorvaneSecureStorage = {
  get: async ({ key }: { key: string }) => ({ value: readFromPhone(`secure:${key}`) ?? null }),
  set: async ({ key, value }: { key: string; value: unknown }) => writeToPhone(`secure:${key}`, value),
  remove: async ({ key }: { key: string }) => removeFromPhone(`secure:${key}`),
}
