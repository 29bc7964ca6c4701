import { watch } from 'vue'
import type { RouteLocationRaw } from 'vue-router'
import { text } from '@/core/locale/textAccess'
import { Latest } from '@/foundation/async/latest'
import type { CompanionStoreState, ErrorRecovery, NoticeKind } from './companionStoreKey'

const noticeDurationMs = 4_000

/** The notice, which goes by itself, and the error, which stays until it is cleared. */
export class StoreMessages {
  private noticeTimer: ReturnType<typeof setTimeout> | undefined
  private readonly latestError = new Latest()

  private clearOffline: (() => void) | undefined
  private readonly stopWatching: () => void

  constructor(
    private readonly state: Pick<
      CompanionStoreState,
      'connected' | 'notice' | 'noticeKind' | 'noticeLink' | 'error' | 'errorRecovery'
    >,
  ) {
    this.stopWatching = watch(
      () => state.connected,
      (connected) => connected && this.clearOffline?.(),
      { flush: 'sync' },
    )
  }

  showNotice(message: string, kind: NoticeKind = 'done', link: RouteLocationRaw | null = null): void {
    this.state.noticeKind = kind
    this.state.noticeLink = link
    this.state.notice = message
    clearTimeout(this.noticeTimer)
    this.noticeTimer = setTimeout(() => {
      if (this.state.notice === message) this.state.notice = null
    }, noticeDurationMs)
  }

  /** Returns a function that clears this error and no other. */
  showError(message: string, recovery: ErrorRecovery | null = null): () => void {
    const ticket = this.latestError.take()
    this.state.error = message
    this.state.errorRecovery = recovery
    return () => {
      if (ticket.current && this.state.error === message) this.clearError()
    }
  }

  /** For what the server did not do. Without a connection that is the reason, which is all there is to say. */
  showFailure(message: string): void {
    if (!this.needsConnection()) this.showError(message)
  }

  /** To be asked before what can't wait for a connection. True when there is none: the person is told, until there is. */
  needsConnection(): boolean {
    if (!this.state.connected) this.clearOffline = this.showError(text('common.needsConnection'))
    return !this.state.connected
  }

  clearError(): void {
    this.latestError.cancel()
    this.state.error = null
    this.state.errorRecovery = null
  }

  dispose(): void {
    this.stopWatching()
    clearTimeout(this.noticeTimer)
  }
}
