/*
 * Presents the plan related to a goal's indicator, with its items, their states and links to them.
 * The summary wraps each item once, when it is built, and hands it the plan's id, since an item's
 * link needs both ids.
 */
import type { RouteLocationRaw } from 'vue-router'
import type { GoalRelatedPlan } from '@/contract/records/goal'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { planSessionStatusOf, plansTextKey } from '@/features/today/plans/planSessionStatus'
import { wholePlanLink } from '../routes'
import type { GoalHost } from './goalHost'

export class RelatedPlanItem {
  constructor(
    private readonly host: GoalHost,
    private readonly planId: number,
    readonly item: GoalRelatedPlan['items'][number],
  ) {}

  get href(): RouteLocationRaw {
    return wholePlanLink(this.planId, this.item.planItemId)
  }

  get statusLabel(): string {
    // With both flags set to false, the label depends on the item's status alone.
    const status = planSessionStatusOf({ status: this.item.status, hasRecording: false, substituted: false })
    return this.host.formatting.text(plansTextKey(status))
  }

  /**
   * An item without a scheduled time has no date line.
   */
  get dateDescription(): string | undefined {
    return this.item.scheduledAt ? this.host.dates.dateTime(this.item.scheduledAt) : undefined
  }
}

/** The plan that serves a goal's indicator. */
export class RelatedPlanSummary {
  readonly items: readonly RelatedPlanItem[]

  constructor(
    private readonly host: GoalHost,
    readonly plan: GoalRelatedPlan,
  ) {
    this.items = plan.items.map((item) => new RelatedPlanItem(host, plan.planId, item))
  }

  get summary(): string {
    const { items } = this.plan
    // Upcoming and missed go by status, but recorded goes by whether an item has records. The
    // counts are independent: a skipped item with a record adds to both missed and recorded, so
    // they need not sum to the total.
    const withStatus = (status: PlanItemStatus) => items.filter((item) => item.status === status).length
    return this.host.formatting.text('goals.plan.summary', {
      recorded: items.filter(({ recordIds }) => recordIds.length > 0).length,
      total: items.length,
      upcoming: withStatus(PlanItemStatus.Pending),
      missed: withStatus(PlanItemStatus.Skipped),
    })
  }

  get href(): RouteLocationRaw {
    return wholePlanLink(this.plan.planId)
  }
}
