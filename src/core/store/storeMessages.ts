import type { CompanionStoreState, ErrorRecovery } from './companionStoreKey'

const noticeDurationMs = 4_000

/** The notice, which goes by itself, and the error, which stays until it is cleared. */
export class StoreMessages {
  private noticeTimer: ReturnType<typeof setTimeout> | undefined
  private errorRevision = 0

  constructor(private readonly state: Pick<CompanionStoreState, 'notice' | 'error' | 'errorRecovery'>) {}

  showNotice(text: string): void {
    this.state.notice = text
    clearTimeout(this.noticeTimer)
    this.noticeTimer = setTimeout(() => {
      if (this.state.notice === text) this.state.notice = null
    }, noticeDurationMs)
  }

  /** Returns a function that clears this error and no other. */
  showError(text: string, recovery: ErrorRecovery | null = null): () => void {
    const revision = ++this.errorRevision
    this.state.error = text
    this.state.errorRecovery = recovery
    return () => {
      if (revision === this.errorRevision && this.state.error === text) this.clearError()
    }
  }

  clearError(): void {
    this.errorRevision += 1
    this.state.error = null
    this.state.errorRecovery = null
  }

  dispose(): void {
    clearTimeout(this.noticeTimer)
  }
}
