import { parsePlanItemEvent } from '@/contract/sync/planItemEvent'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { isChecked } from './checkedSnapshots'
import { hasSameCatalogue, type SnapshotCache, type StoreSnapshot } from './snapshotCache'
import { serialiseConfirmationIssue, type UnsentChanges } from './unsentChanges'

const checkChanges = ({ pendingCommands, confirmationIssues }: UnsentChanges): UnsentChanges => ({
  pendingCommands: pendingCommands.map(parsePlanItemEvent),
  confirmationIssues: confirmationIssues.map(serialiseConfirmationIssue),
})

/** Checks each record before it is stored, and stores one after another in the order of the calls. */
export class SnapshotWriter {
  private tail: Promise<unknown> = Promise.resolve()
  /** The last checked snapshot and what it was made of: an unchanged catalogue is not checked again. */
  private last: { source: CompanionSnapshot; checked: CompanionSnapshot } | null = null

  constructor(private readonly cache: Pick<SnapshotCache, 'save' | 'saveLast'>) {}

  async save(record: StoreSnapshot<CompanionSnapshot>): Promise<void> {
    const { bootstrap } = record
    const changes = checkChanges(record)
    await this.inTurn(async () =>
      this.cache.save({ cacheVersion: 2, bootstrap: await this.check(bootstrap), ...changes }),
    )
  }

  async saveLast(accountId: string, changes: UnsentChanges): Promise<void> {
    const checked = checkChanges(changes)
    await this.inTurn(() => this.cache.saveLast(accountId, checked))
  }

  private inTurn(write: () => Promise<void>): Promise<void> {
    const writing = this.tail.then(write)
    // The caller hears of a failure; the next write need not.
    this.tail = writing.catch(() => undefined)
    return writing
  }

  private async check(source: CompanionSnapshot): Promise<CompanionSnapshot> {
    const checked = isChecked(source) ? source : await this.checkAgain(source)
    this.last = { source, checked }
    return checked
  }

  private async checkAgain(source: CompanionSnapshot): Promise<CompanionSnapshot> {
    const { parseCompanionSnapshot, parseCompanionSnapshotPatch } = await import('@/contract/sync/snapshot')
    if (!this.last || !hasSameCatalogue(source, this.last.source)) return parseCompanionSnapshot(source)
    const { exercises, exerciseCategories } = this.last.checked
    const rest = parseCompanionSnapshotPatch({ ...source, exercises: undefined, exerciseCategories: undefined })
    return { ...rest, exercises, exerciseCategories }
  }
}
