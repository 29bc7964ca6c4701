import { parsePlanItemEvent } from '@/contract/sync/planItemEvent'
import { type CompanionSnapshot, CompanionSnapshotPatchSchema, parseCompanionSnapshot } from '@/contract/sync/snapshot'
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
    const checked =
      this.last && hasSameCatalogue(source, this.last.source)
        ? {
            ...CompanionSnapshotPatchSchema.parse({ ...source, exercises: undefined, exerciseCategories: undefined }),
            exercises: this.last.checked.exercises,
            exerciseCategories: this.last.checked.exerciseCategories,
          }
        : parseCompanionSnapshot(source)
    this.last = { source, checked }
    return checked
  }
}
