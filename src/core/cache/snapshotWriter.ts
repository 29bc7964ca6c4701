import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { isChecked } from './checkedSnapshots'
import { hasSameCatalogue, type SnapshotCache, type StoreSnapshot } from './snapshotCache'
import { isEmpty, type UnsentChanges } from './unsentChanges'

/** Without the network the checks may be out of reach: a change is then kept as it is, and checked when it is read. */
async function checked({ pendingCommands, confirmationIssues }: UnsentChanges): Promise<UnsentChanges> {
  const changes = { pendingCommands, confirmationIssues }
  if (isEmpty(changes)) return changes
  const checks = await import('./changeChecks').catch(() => undefined)
  return checks ? checks.checkChanges(changes) : changes
}

/** Checks each record before it is stored, and stores one after another in the order of the calls. */
export class SnapshotWriter {
  private tail: Promise<unknown> = Promise.resolve()
  /** The last checked snapshot and what it was made of: an unchanged catalogue is not checked again. */
  private last: { source: CompanionSnapshot; checked: CompanionSnapshot } | null = null

  constructor(private readonly cache: Pick<SnapshotCache, 'save' | 'saveLast'>) {}

  async save(record: StoreSnapshot<CompanionSnapshot>): Promise<void> {
    await this.inTurn(async () => {
      const changes = await checked(record)
      await this.cache.save({ cacheVersion: 2, bootstrap: await this.check(record.bootstrap), ...changes })
    })
  }

  async saveLast(accountId: string, changes: UnsentChanges): Promise<void> {
    await this.inTurn(async () => this.cache.saveLast(accountId, await checked(changes)))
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
