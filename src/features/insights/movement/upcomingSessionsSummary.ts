/*
 * Turns the plan items of a snapshot into sessions still to do, and those into rows ready to
 * display. plannedSessions narrows by plan and item state and leaves dates alone; the class then
 * applies a window of three days in the given time zone, sorts by time, formats and totals. All of
 * it is worked out in the constructor, so another snapshot, zone or language needs a new instance.
 */
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { inTimeOrder } from '@/foundation/dates/instants'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import { formatMetricValue } from '@/foundation/units/formatMetricValue'
import { type Quantity, sumQuantities } from './movementSessionSummary'

export interface PlannedSession extends Pick<PlanItem, 'id' | 'stateVersion' | 'planId' | 'title' | 'scheduledAt'> {
  readonly kind: NonNullable<PlanItem['workout']>['kind'] | null
  readonly energy: Quantity | null
  readonly exerciseCodes: readonly string[]
}

/** The training that is still to do in the movement plans that hold. */
export function plannedSessions({ plans, items }: Pick<CompanionSnapshot, 'plans' | 'items'>): PlannedSession[] {
  // An item counts through its plan's id, so one whose plan is superseded, is for mindfulness or
  // is absent from the list drops out, even when it is itself pending.
  const planIds = new Set(
    plans.filter(({ freshness, type }) => freshness !== 'superseded' && type !== 'mindfulness').map(({ id }) => id),
  )
  return items
    .filter(
      ({ planId, kind, status }) =>
        planIds.has(planId) && kind === PlanItemKind.Training && status === PlanItemStatus.Pending,
    )
    .map(({ id, stateVersion, planId, title, scheduledAt, workout, activeEnergy }) => ({
      id,
      stateVersion,
      planId,
      title,
      scheduledAt,
      kind: workout?.kind ?? null,
      energy: activeEnergy ?? null,
      exerciseCodes:
        workout?.blocks.flatMap(({ exercises }) => exercises.map(({ exerciseCode }) => exerciseCode)) ?? [],
    }))
}

/** What is planned for today and the two days after it. */
export class UpcomingSessionsSummary {
  readonly sessions: readonly (PlannedSession & {
    readonly date: string
    readonly details: string
    readonly canStart: boolean
  })[]
  /**
   * Distinct codes over all kept sessions, so it can be lower than the sum of the counts in the
   * rows.
   */
  readonly exerciseCount: number
  readonly energy: string | null

  constructor(planned: readonly PlannedSession[], timeZone: string, now: string, formatting: Formatter) {
    const { text } = formatting
    const today = formatZonedDate(now, timeZone)
    // The window is made of calendar days, not 72 hours: from 30 March it holds 30 March, 31 March
    // and 1 April. A pending session from earlier today stays in, while yesterday's falls out.
    const days = [today, addDays(today, 1), addDays(today, 2)]
    const kept = inTimeOrder(
      planned.filter(({ scheduledAt }) => days.includes(formatZonedDate(scheduledAt, timeZone))),
      ({ scheduledAt }) => scheduledAt,
    )
    const energyText = (energy: Quantity | null) =>
      (energy &&
        formatMetricValue(formatting.locale(), energy, {
          maximumFractionDigits: 0,
          rangeJoin: text('common.rangeJoin'),
        })) ??
      null

    this.sessions = kept.map((session) => {
      const { id, scheduledAt, kind, exerciseCodes, energy } = session
      // Repeats count here: a code that stands in two blocks adds two. A count of 1 is left out of
      // the details, yet is enough for canStart.
      const count = exerciseCodes.length
      return {
        ...session,
        date: formatting.date(scheduledAt, {
          weekday: 'short',
          month: 'short',
          day: 'numeric',
          hour: '2-digit',
          minute: '2-digit',
          timeZone,
        }),
        details: dotted(
          kind && text(`plans.workoutKind.${kind}`),
          count > 1 && text('movement.exerciseCount', { count }),
          energyText(energy),
        ),
        canStart: /^\d+$/.test(id) && count > 0,
      }
    })
    // With codes a, b in one session and b in another, the rows count 2 and 1, and this gives 2.
    this.exerciseCount = new Set(kept.flatMap(({ exerciseCodes }) => exerciseCodes)).size
    this.energy = energyText(sumQuantities(kept.map(({ energy }) => energy)))
  }
}
