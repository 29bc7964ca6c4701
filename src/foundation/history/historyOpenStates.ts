import { shallowReactive } from 'vue'
import type { DatedHistory, HistoryArchiveGroup, HistoryDay } from './datedHistory'

export interface HistoryOpenRules<Item> {
  readonly dayIsOpen?: (day: HistoryDay<Item>) => boolean
  readonly groupIsOpen?: (group: HistoryArchiveGroup<Item>) => boolean
}

export const dayDisclosureKey = (day: string): string => `day:${day}`
export const groupDisclosureKey = (group: string): string => `group:${group}`

/**
 * Which days and groups of a history are open. A rule decides anew only when its answer changes, so that what the person
 * opened or closed stays as they left it.
 */
export class HistoryOpenStates {
  private readonly opened = shallowReactive(new Map<string, boolean>())
  private readonly applied = new Map<string, boolean>()

  isOpen(key: string): boolean {
    return this.opened.get(key) ?? false
  }

  /** The person opened or closed it. */
  toggled(key: string, open: boolean): void {
    this.opened.set(key, open)
  }

  /** Lets every rule decide again, as when another record is to be revealed. */
  forgetRules(): void {
    this.applied.clear()
  }

  applyRules<Item extends object>(
    history: Pick<DatedHistory<Item>, 'recentDays' | 'pastWeekGroups' | 'pastMonthGroups'>,
    { dayIsOpen = () => false, groupIsOpen = () => false }: HistoryOpenRules<Item>,
  ): void {
    const groups = [...history.pastWeekGroups, ...history.pastMonthGroups]
    for (const group of groups) this.apply(groupDisclosureKey(group.key), groupIsOpen(group))
    for (const day of [...history.recentDays, ...groups.flatMap((group) => group.days)]) {
      this.apply(dayDisclosureKey(day.key), dayIsOpen(day))
    }
  }

  private apply(key: string, open: boolean): void {
    if (this.applied.get(key) === open) return
    this.applied.set(key, open)
    this.opened.set(key, open)
  }
}
