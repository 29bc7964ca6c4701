/*
 * Simulates the phone's health store: permissions, sample records, workout routes and a small
 * key-value store. Permissions are kept in phone storage and change through system dialogs, while
 * records are generated again on each call. The plugin answers with envelopes that join the
 * permissions to the records they allow. The background sync uses the same permissions and records
 * through the exported functions, so an answer given in one place counts in the other.
 */
import { z } from 'zod'
import type { ImportedRoutePoint, RouteImportSource } from '@/contract/endurance/routeImport'
import { connectedServices } from '@/contract/sync/connectedServices'
import { HealthConnectCategory } from '@/contract/sync/healthImport'
import type { HealthRecord } from '@/contract/sync/healthRecord'
import { importWindowDays, sampleHealthRecords } from '@/foundation/health/sampleHealthRecords'
import { simulatedFix } from '@/foundation/tracking/simulatedTrack'
import type { HealthConnectPlugin } from '../corvaneHealthConnect'
import { readFromPhone, removeFromPhone, writeToPhone } from './phoneStorage'
import { showSystemDialog } from './systemDialog'

export const deviceId = 'simulated-phone'

const dataOriginPackageName = 'com.sec.android.app.shealth'
const allCategories = Object.values(HealthConnectCategory)
/**
 * A batch keeps the end of a longer list, while the preview counts the whole of it: of 300
 * records, 250 are sent and 300 are counted.
 */
const mostInBatch = 250
/** Older rides have lost theirs. */
const daysOfRoutes = 21

/**
 * A stored value that does not fit this shape counts the same as never having been asked.
 */
const PermissionsSchema = z.object({ categories: z.array(z.enum(HealthConnectCategory)), history: z.boolean() })
type Permissions = z.infer<typeof PermissionsSchema>

/** Nothing until the person has been asked. */
export const healthPermissions = (): Permissions | undefined =>
  PermissionsSchema.safeParse(readFromPhone('health-permissions')).data

const keepPermissions = (permissions: Permissions) => writeToPhone('health-permissions', permissions)

/**
 * The answer is the index of the chosen button. Anything but the first one counts as a refusal.
 */
const isAllowed = async (title: string, message?: string) =>
  (await showSystemDialog(title, ['Allow', 'Don’t allow'], message)) === 0

/** Asks for what is missing; when nothing is, for the data from before the last 30 days. */
export async function askForHealthData(asked: readonly HealthConnectCategory[]): Promise<void> {
  const { categories, history } = healthPermissions() ?? { categories: [], history: false }
  // Only the categories not yet granted are asked for, so one call shows at most one dialog: this
  // one, or the one about past data.
  const missing = asked.filter((category) => !categories.includes(category))
  if (missing.length > 0) {
    const allowed = await isAllowed('Allow access to Health Connect?', missing.join(', ').replaceAll('_', ' '))
    // A refusal is stored too, with the categories unchanged. From then on healthPermissions
    // returns a value, and the sync no longer opens the dialog by itself.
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
  // The records come from a generator, for the browser's time zone and the present moment, and not
  // from phone storage.
  return sampleHealthRecords({ packageName, timezone }, categories, days, new Date())
}

/**
 * Without read no records are generated, so a status answer has counts of 0 and a null batch. Only
 * readRecent asks for them.
 */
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
    // Allowing everything leaves the choice about past data as it was, whereas removing everything
    // withdraws that as well. Going back stores nothing.
    if (choice === 0) keepPermissions({ categories: allCategories, history: healthPermissions()?.history ?? false })
    if (choice === 1) keepPermissions({ categories: [], history: false })
  },
  installedProviders: async () => ({ services: ['samsung_health', 'garmin'] }),
  async getExerciseRouteStatus(request) {
    // hasRoute only serves to choose the state and is kept out of the answer.
    const { hasRoute, ...session } = workoutOnPhone(request)
    return { ...session, state: hasRoute ? 'consent_required' : 'not_available' }
  },
  async requestExerciseRoute(request) {
    const { hasRoute, ...session } = workoutOnPhone(request)
    // A workout without a route is answered before the dialog, so nobody is asked for access to
    // something that is not there.
    if (!hasRoute) return { ...session, state: 'not_available' }
    if (!(await isAllowed('Allow access to this route?'))) return { ...session, state: 'denied' }
    return { ...session, state: 'available', points: routeBetween(session) }
  },
}

/**
 * Looks the workout up among the generated records of the last 21 days. One that is not found
 * gives no error but an answer without a route, with the present moment as both start and end. A
 * found workout has a route exactly when its record has a distance.
 */
function workoutOnPhone({ service, externalRecordId }: RouteImportSource) {
  const workout = recordsOnPhone(service, [HealthConnectCategory.Exercise], daysOfRoutes)
    .filter((record) => record.recordType === 'exercise')
    .find((record) => record.externalRecordId === externalRecordId)
  const now = new Date().toISOString()
  return {
    hasRoute: workout?.distanceMeters !== undefined,
    externalRecordId,
    dataOriginPackageName: workout?.dataOriginPackageName ?? dataOriginPackageName,
    startedAt: new Date(workout?.startedAt ?? now).toISOString(),
    endedAt: new Date(workout?.endedAt ?? now).toISOString(),
  }
}

/** Four rounds of the simulated loop, which is as far as the rides on this phone go. */
function routeBetween({ startedAt, endedAt }: { startedAt: string; endedAt: string }): ImportedRoutePoint[] {
  // Time and place are spread separately over 480 legs, which gives 481 points with both ends
  // included. In a workout of 7200 s the points lie 15 s apart, and point 240 is 3600 s after the
  // start but 1676 s along the track. A shorter workout covers the same four rounds in less time.
  const [start, legs, secondsOfRounds] = [Date.parse(startedAt), 480, 4 * 838]
  return Array.from({ length: legs + 1 }, (_, index) => {
    const at = Math.round(start + (index / legs) * (Date.parse(endedAt) - start))
    const { latitude, longitude, altitude } = simulatedFix(at, (index / legs) * secondsOfRounds)
    // The route format has no null altitude, so a missing one is left undefined.
    return { time: new Date(at).toISOString(), latitude, longitude, altitudeMeters: altitude ?? undefined }
  })
}

/**
 * The prefix keeps these keys apart from the other entries in phone storage, so a key named
 * "credential" does not touch the entry that the sync reads. A missing key is answered with null.
 */
export const CorvaneSecureStorage = {
  get: async ({ key }: { key: string }) => ({ value: readFromPhone(`secure:${key}`) ?? null }),
  set: async ({ key, value }: { key: string; value: unknown }) => writeToPhone(`secure:${key}`, value),
  remove: async ({ key }: { key: string }) => removeFromPhone(`secure:${key}`),
}
