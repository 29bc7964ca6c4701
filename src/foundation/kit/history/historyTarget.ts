import { shallowReactive } from 'vue'
import type { HistoryPage } from '@/contract/reads/historyPage'
import { Latest } from '@/foundation/async/latest'
import type { HistoryReader } from '@/foundation/history/pagedHistorySearch'

export interface HistoryItem {
  readonly id: number | string
  readonly occurredAt: string
}

export type TargetId = number | string

export interface TargetRequest<Item extends HistoryItem> {
  readonly target?: TargetId | null
  readonly read: HistoryReader<Item>
  /** Finds the target where the history's own reader cannot. */
  readonly readTarget?: (target: TargetId) => Promise<HistoryPage<Item>>
  /** The target as it is known already. */
  readonly targetItem?: Item | null
}

export const isRecord = (item: HistoryItem, id: TargetId | null | undefined): boolean => String(item.id) === String(id)

function recordNumber(target: TargetId | null | undefined): number | undefined {
  const number = /^\d+$/.test(String(target)) ? Number(target) : 0
  return Number.isSafeInteger(number) && number > 0 ? number : undefined
}

/** The record that a link points to, which may be older than everything that was read so far. */
export class HistoryTarget<Item extends HistoryItem> {
  private readonly state = shallowReactive<{ items: readonly Item[]; failed: boolean }>({ items: [], failed: false })
  private readonly latest = new Latest()

  get items(): readonly Item[] {
    return this.state.items
  }
  get failed(): boolean {
    return this.state.failed
  }

  forget(): void {
    this.invalidate()
    this.state.items = []
    this.state.failed = false
  }

  /** Drops the answer that is still under way. */
  invalidate(): void {
    this.latest.cancel()
  }

  async load({ target, read, readTarget, targetItem }: TargetRequest<Item>): Promise<void> {
    const ticket = this.latest.take()
    this.state.failed = false
    const record = recordNumber(target)
    const known = targetItem && isRecord(targetItem, target) ? [targetItem] : []
    // What is known shows until the record is read, and stays when it cannot be read.
    const isShown = record !== undefined && this.items.some((item) => isRecord(item, target))
    if (!readTarget && !isShown) this.state.items = known
    try {
      const page = await (readTarget && target ? readTarget(target) : record && read({ record }))
      if (page && ticket.current) this.state.items = page.items
    } catch {
      if (ticket.current) this.state.failed = true
    }
  }
}
