/*
 * Sorts the services into those shown as cards, those a search finds and those suggested because
 * their app is installed. Connected services are set apart first; what remains of the offer is
 * sorted by label and feeds all three lists. A second function tells whether Health Connect can
 * serve one service at present.
 */
import { ConnectedService } from '@/contract/records/vocabulary'
import { connectedServiceCodes, isConnectableService } from '@/contract/sync/connectedServices'
import {
  HealthConnectCategory,
  HealthConnectPermission,
  type HealthConnectStatus,
  HealthSourceAvailability,
} from '@/contract/sync/healthImport'
import type { Integrations } from '@/contract/sync/integrations'
import { compareInstants } from '@/foundation/dates/instants'

export interface DirectoryInput {
  /**
   * Null leaves nothing connected and no cloud providers or cycle apps on offer.
   */
  readonly connections: Integrations | null
  /** The source that the address asks for. */
  readonly queried: unknown
  readonly installed: readonly ConnectedService[]
  readonly search: string
  readonly labelOf: (service: ConnectedService) => string
  readonly locale: string
}

export function sourceDirectory({ connections, queried, installed, search, labelOf, locale }: DirectoryInput) {
  // An answered command moves its entry to the end of the list, but its card must stay under the finger.
  const connected = new Set(
    (connections?.services ?? [])
      .filter((entry) => entry.connected)
      .sort((a, b) => compareInstants(a.connectedAt, b.connectedAt))
      .map(({ service }) => service),
  )
  // A service may be offered both through the phone and by a cloud provider; the set keeps it
  // once. Cycle apps need cycle tracking to be available.
  const offered = new Set([
    ...connectedServiceCodes.filter(
      (service) =>
        isConnectableService(service) &&
        (service !== ConnectedService.CycleApps || connections?.cycleTrackingAvailable),
    ),
    ...(connections?.cloudProviders ?? []).filter(({ available }) => available).map(({ service }) => service),
  ])
  const addable = [...offered]
    .filter((service) => !connected.has(service))
    .sort((a, b) => labelOf(a).localeCompare(labelOf(b), locale))
  // An empty search matches each label, so the results then hold everything that can be added.
  const wanted = search.trim().toLocaleLowerCase(locale)
  // The queried value is unknown input and counts only when it equals an addable code. It then
  // becomes a card and leaves the suggestions, so it does not appear twice.
  return {
    cards: [...connected, ...addable.filter((service) => service === queried)],
    results: addable.filter((service) => labelOf(service).toLocaleLowerCase(locale).includes(wanted)),
    suggestions: addable.filter((service) => installed.includes(service) && service !== queried),
  }
}

/** Whether the phone's Health Connect can serve a source now. */
export function isSourceAvailable(service: ConnectedService, health: HealthConnectStatus | null): boolean {
  // A null status also ends here. Mindfulness needs its own category below, where a permission not
  // yet granted is enough, as long as it is not unavailable.
  if (!isConnectableService(service) || health?.availability !== HealthSourceAvailability.Available) return false
  return (
    service !== ConnectedService.MindfulnessApps ||
    health.categories.some(
      ({ category, permission }) =>
        category === HealthConnectCategory.Mindfulness && permission !== HealthConnectPermission.Unavailable,
    )
  )
}
