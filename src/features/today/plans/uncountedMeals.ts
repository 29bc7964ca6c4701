import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'

/** How far from its planned time, or from its tick, a meal may have been recorded. */
const mostBetween = 2 * 3_600_000

/**
 * The planned meals that are ticked off and nowhere recorded: a tick tells that a meal was eaten, not what was in it.
 * Each recorded meal stands for the planned one that is nearest to it.
 */
export function uncountedMeals({ items, workspace }: Pick<CompanionSnapshot, 'items' | 'workspace'>): PlanItem[] {
  const planned = items.filter(({ kind }) => kind === PlanItemKind.Meal)
  const linked = new Set(planned.flatMap(({ outcomeRecordIds = [] }) => outcomeRecordIds))
  const open = new Set(
    planned.filter(
      ({ status, outcomeRecordIds = [] }) =>
        outcomeRecordIds.length === 0 && (status === PlanItemStatus.Pending || status === PlanItemStatus.Completed),
    ),
  )
  if (![...open].some(({ status }) => status === PlanItemStatus.Completed)) return []
  for (const { id, occurredAt } of workspace?.nutrition.meals ?? []) {
    if (linked.has(id)) continue
    let nearest: { item: PlanItem; distance: number } | undefined
    for (const item of open) {
      const times = [item.scheduledAt, item.completedAt ?? item.scheduledAt]
      const distance = Math.min(...times.map((time) => Math.abs(Date.parse(time) - Date.parse(occurredAt))))
      if (distance <= (nearest?.distance ?? mostBetween)) nearest = { item, distance }
    }
    if (nearest) open.delete(nearest.item)
  }
  return [...open].filter(({ status }) => status === PlanItemStatus.Completed)
}
