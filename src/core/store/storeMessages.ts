import { Latest } from '@/foundation/async/latest'
import type { CompanionStoreState, ErrorRecovery, NoticeKind } from './companionStoreKey'

const noticeDurationMs = 4_000

/** The notice, which goes by itself, and the error, which stays until it is cleared. */
export class StoreMessages {
  private noticeTimer: ReturnType<typeof setTimeout> | undefined
  private readonly latestError = new Latest()

  constructor(private readonly state: Pick<CompanionStoreState, 'notice' | 'noticeKind' | 'error' | 'errorRecovery'>) {}

  showNotice(text: string, kind: NoticeKind = 'done'): void {
    this.state.noticeKind = kind
    this.state.notice = text
    clearTimeout(this.noticeTimer)
    this.noticeTimer = setTimeout(() => {
      if (this.state.notice === text) this.state.notice = null
    }, noticeDurationMs)
  }

  /** Returns a function that clears this error and no other. */
  showError(text: string, recovery: ErrorRecovery | null = null): () => void {
    const ticket = this.latestError.take()
    this.state.error = text
    this.state.errorRecovery = recovery
    return () => {
      if (ticket.current && this.state.error === text) this.clearError()
    }
  }

  clearError(): void {
    this.latestError.cancel()
    this.state.error = null
    this.state.errorRecovery = null
  }

  dispose(): void {
    clearTimeout(this.noticeTimer)
  }
}
