import { type CalendarItemType, PlanItemStatus } from '@/contract/records/vocabulary'
import type { CompanionPlan, PlanDay } from '@/contract/sync/plan'
import type { PlanItem } from '@/contract/sync/planItem'

interface LinkedPlans {
  readonly state: { readonly bootstrap: { readonly plans: readonly Pick<CompanionPlan, 'id' | 'type'>[] } | null }
  readonly days: readonly PlanDay[]
  itemsForDay(day: PlanDay): readonly Pick<PlanItem, 'planId' | 'status'>[]
}

/**
 * Where in the plans a link to a whole plan leads, if the snapshot has it: to its first day. The days reach back, so the
 * first one with something left to do comes before those that are done.
 */
export function planLink(
  store: LinkedPlans,
  planId: string,
): { readonly category: CalendarItemType; readonly day?: string } | undefined {
  const plan = store.state.bootstrap?.plans.find(({ id }) => id === planId)
  if (!plan) return undefined
  const days = store.days.flatMap((day) => {
    const items = store.itemsForDay(day).filter((item) => item.planId === planId)
    return items.length > 0
      ? [{ day: day.date, isOpen: items.some(({ status }) => status === PlanItemStatus.Pending) }]
      : []
  })
  const { day } = days.find(({ isOpen }) => isOpen) ?? days[0] ?? {}
  return { category: plan.type, ...(day !== undefined && { day }) }
}
