import type { PlanItemEvent, PlanItemState } from '@/contract/sync/planItemEvent'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { CompanionRepository, CompanionRepositoryError } from '@/core/client/companionRepository'

const unavailable = () => new CompanionRepositoryError('temporarily_unavailable')

/**
 * For a browser that a cookie signs in: another window can sign in somebody else at any time, also while this page is
 * closed. What waits on the device is sent, and a refusal believed, only where the account was seen to be the same.
 */
export class CookieClient extends CompanionRepository {
  private account: string | null = null
  private isConfirmed = false

  constructor(
    apiBase: string,
    /** Starts the page afresh for whoever is signed in now. */
    private readonly leaveAccount: () => unknown,
  ) {
    super({ apiBase, token: async () => null })
  }

  /** The first snapshot, from the device or from the server, tells whom the page is for. */
  override seedExerciseCatalogue(snapshot: CompanionSnapshot): void {
    this.account ??= snapshot.account.id
    super.seedExerciseCatalogue(snapshot)
  }

  override async loadBootstrap(): Promise<CompanionSnapshot> {
    const snapshot = await super.loadBootstrap()
    this.isConfirmed = snapshot.account.id === this.account
    if (this.isConfirmed) return snapshot
    this.leaveAccount()
    throw unavailable()
  }

  override async appendPlanItemEvent(command: PlanItemEvent): Promise<PlanItemState> {
    if (!this.isConfirmed) await this.confirmAccount()
    try {
      return await super.appendPlanItemEvent(command)
    } catch (error) {
      const isRefusal = !(error instanceof CompanionRepositoryError && error.code === 'temporarily_unavailable')
      if (isRefusal) await this.confirmAccount()
      throw error
    }
  }

  private async confirmAccount(): Promise<void> {
    await this.loadBootstrap().catch(() => Promise.reject(unavailable()))
  }
}
