/*
 * Turns services, categories, sync counts and sync states into the wording of the connection
 * cards. The functions are independent of each other and keep no state. Most return finished text,
 * while `syncMessageKey` returns a key that the caller still has to translate.
 */
import { ConnectedService } from '@/contract/records/vocabulary'
import { connectedServiceLabel } from '@/contract/sync/connectedServices'
import {
  type HealthConnectCategory,
  HealthSyncKind,
  HealthSyncState,
  type HealthSyncStatus,
} from '@/contract/sync/healthImport'
import type { IntegrationCounts } from '@/contract/sync/integrations'
import { DateFormatter } from '@/foundation/dates/dateFormatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageKey } from '@/messages/messageKey'

export function sourceLabel(service: ConnectedService, text: TextFunction): string {
  // The two groups of apps have translated names; the other services take theirs from the shared
  // list of labels, which needs no text function.
  if (service === ConnectedService.MindfulnessApps) return text('connections.mindfulnessApps')
  return service === ConnectedService.CycleApps ? text('connections.cycleApps') : connectedServiceLabel(service)
}

export const categoryList = (categories: readonly HealthConnectCategory[], text: TextFunction): string =>
  categories.map((category) => text(`connections.categories.${category}`)).join(', ')

export function syncSummary(counts: IntegrationCounts, text: TextFunction): string {
  // `removed` may be missing from the counts and then reads as 0, so the message always has a
  // number to show.
  const { imported, updated, unchanged, preserved, removed = 0 } = counts
  return text('connections.syncComplete', { imported, updated, unchanged, preserved, removed })
}

export const dateAndTime = (instant: string, locale: string): string =>
  new DateFormatter(() => locale).format(instant, { dateStyle: 'medium', timeStyle: 'short' })

export function syncMessageKey(status: HealthSyncStatus | undefined): MessageKey | undefined {
  switch (status?.state) {
    case HealthSyncState.Running:
      // A running history import comes before the kind of sync, and a sync without a kind is
      // described as incremental.
      return `connections.syncProgress.${status.historyRunning ? 'history' : (status.kind ?? HealthSyncKind.Incremental)}`
    case HealthSyncState.Retrying:
    case HealthSyncState.Failed:
    case HealthSyncState.PermissionsRequired:
    case HealthSyncState.SignInRequired:
      // The state's own value is the last part of the key, so a new state listed here needs a
      // message of that name.
      return `connections.syncState.${status.state}`
    // Other states, and a missing status, have nothing to report.
    default:
      return undefined
  }
}
