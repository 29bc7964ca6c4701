import { parsePlanItemEvent } from '@/contract/sync/planItemEvent'
import { type CompanionSnapshot, parseCompanionSnapshot, parseCompanionSnapshotPatch } from '@/contract/sync/snapshot'
import { isChecked } from './checkedSnapshots'
import { hasSameCatalogue, serialiseConfirmationIssue, type SnapshotCache, type StoreSnapshot } from './snapshotCache'

/** Checks each record before it is stored, and stores one after another in the order of the calls. */
export class SnapshotWriter {
  private tail: Promise<unknown> = Promise.resolve()
  /** The last checked snapshot and what it was made of: an unchanged catalogue is not checked again. */
  private last: { source: CompanionSnapshot; checked: CompanionSnapshot } | null = null

  constructor(private readonly cache: Pick<SnapshotCache, 'save'>) {}

  async save(record: StoreSnapshot<CompanionSnapshot>): Promise<void> {
    const checked: StoreSnapshot<CompanionSnapshot> = {
      cacheVersion: 2,
      bootstrap: this.check(record.bootstrap),
      pendingCommands: record.pendingCommands.map(parsePlanItemEvent),
      confirmationIssues: record.confirmationIssues.map(serialiseConfirmationIssue),
    }
    const write = this.tail.then(() => this.cache.save(checked))
    this.tail = write.catch(() => undefined)
    await write
  }

  private check(source: CompanionSnapshot): CompanionSnapshot {
    const checked = isChecked(source) ? source : this.checkAgain(source)
    this.last = { source, checked }
    return checked
  }

  private checkAgain(source: CompanionSnapshot): CompanionSnapshot {
    if (!this.last || !hasSameCatalogue(source, this.last.source)) return parseCompanionSnapshot(source)
    const { exercises, exerciseCategories } = this.last.checked
    const rest = parseCompanionSnapshotPatch({ ...source, exercises: undefined, exerciseCategories: undefined })
    return { ...rest, exercises, exerciseCategories }
  }
}
