import { inject, type InjectionKey, shallowReactive } from 'vue'
import type { RouteLocationRaw } from 'vue-router'
import type { CompanionStore } from '@/app/store/companionStore'
import type { HealthConnectStatus } from '@/contract/sync/healthImport'
import type { HealthImportBatch } from '@/contract/sync/healthRecord'
import type { PlanItemEvent } from '@/contract/sync/planItemEvent'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import type { ConfirmationIssue } from './planItemConfirmations'

/** `done` carries a tick; `info` is for what did not happen, or only informs. */
export type NoticeKind = 'done' | 'info'

export interface ErrorRecovery {
  readonly retry: 'refresh' | null
  /** Diagnostic text that the person may copy. */
  readonly details: string | null
}

/** What every view reads. Only the fields are observed: a value is replaced as a whole, never changed in place. */
export interface CompanionStoreState {
  ready: boolean
  connected: boolean
  healthBusy: boolean
  /** The account's day as of the last midnight that the app was open at. */
  day: string | null
  /** The workspace with the queued plan-item commands already applied. */
  bootstrap: CompanionSnapshot | null
  /** Not yet accepted by the server, oldest first. */
  pendingCommands: readonly PlanItemEvent[]
  /** At most one for each plan item. */
  confirmationIssues: readonly ConfirmationIssue[]
  notificationPermission: 'granted' | 'denied' | 'prompt'
  notificationDeliveryFailed: boolean
  deviceShowsDetails: boolean
  healthPreview: HealthConnectStatus | null
  healthBatch: HealthImportBatch | null
  notice: string | null
  noticeKind: NoticeKind
  /** Where the person can take back what the notice tells. */
  noticeLink: RouteLocationRaw | null
  error: string | null
  errorRecovery: ErrorRecovery | null
}

export const createCompanionStoreState = (): CompanionStoreState =>
  shallowReactive<CompanionStoreState>({
    ready: false,
    connected: true,
    healthBusy: false,
    day: null,
    bootstrap: null,
    pendingCommands: [],
    confirmationIssues: [],
    notificationPermission: 'prompt',
    notificationDeliveryFailed: false,
    deviceShowsDetails: false,
    healthPreview: null,
    healthBatch: null,
    notice: null,
    noticeKind: 'done',
    noticeLink: null,
    error: null,
    errorRecovery: null,
  })

export const CompanionStoreKey: InjectionKey<CompanionStore> = Symbol('CompanionStore')

export function useCompanionStore(): CompanionStore {
  const store = inject(CompanionStoreKey, null)
  if (!store) throw new Error('CompanionStore is not available.')
  return store
}
