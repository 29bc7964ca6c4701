import { isFoodEnergy } from '@/contract/records/nutrients'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { dayMilliseconds } from '@/foundation/dates/instants'

/** How far from its planned time, or from its tick, a meal may have been recorded. */
const mostBetween = 2 * 3_600_000
/** The snapshot tells the meals of seven days, the running one included. */
const daysKnown = 6

/** Several meals are often ticked off at once, so the time of a tick tells less than the planned one. */
const timesOf = [({ scheduledAt }: PlanItem) => scheduledAt, ({ completedAt }: PlanItem) => completedAt]

/**
 * The planned meals that are ticked off and nowhere recorded: a tick tells that a meal was eaten, not what was in it.
 * Each recorded meal stands for the planned one that is nearest to it.
 */
export function uncountedMeals({
  items,
  workspace,
  serverTime,
}: Pick<CompanionSnapshot, 'items' | 'workspace' | 'serverTime'>): PlanItem[] {
  const planned = items.filter(({ kind }) => kind === PlanItemKind.Meal)
  const linked = new Set(planned.flatMap(({ outcomeRecordIds = [] }) => outcomeRecordIds))
  const knownSince = Date.parse(serverTime) - daysKnown * dayMilliseconds
  const open = new Set(
    planned.filter(
      ({ status, outcomeRecordIds = [], scheduledAt }) =>
        outcomeRecordIds.length === 0 &&
        (status === PlanItemStatus.Pending || status === PlanItemStatus.Completed) &&
        Date.parse(scheduledAt) >= knownSince,
    ),
  )
  const eaten = new Set(
    workspace?.nutrition.meals.filter(({ id, energy }) => !linked.has(id) && isFoodEnergy(energy?.value)),
  )
  for (const timeOf of timesOf) {
    const times = [...open].map((item) => ({ item, time: Date.parse(timeOf(item) ?? '') }))
    const near = [...eaten].flatMap((meal) => {
      const eatenAt = Date.parse(meal.occurredAt)
      return times
        .map(({ item, time }) => ({ item, meal, distance: Math.abs(time - eatenAt) }))
        .filter(({ distance }) => distance <= mostBetween)
    })
    for (const { item, meal } of near.sort((a, b) => a.distance - b.distance)) {
      if (open.has(item) && eaten.delete(meal)) open.delete(item)
    }
  }
  return [...open].filter(({ status }) => status === PlanItemStatus.Completed)
}
