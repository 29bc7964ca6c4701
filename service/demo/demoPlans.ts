import { PlanItemKind } from '@/contract/sync/planItem'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { addDays, dayOf, instantAt, weekdayOf } from '../days'
import { planItemKind, planKind, type StoredPlanItem } from '../plans/plans'
import { kind, type Workspace } from '../workspace'

const plannedThroughKind = kind<string>('demo_planned_through')
const daysBack = 14
const daysAhead = 21

interface DailyItem {
  time: string
  kind: PlanItemKind
  title: string
  summary: string
  minutes?: number
  weekdays?: readonly number[]
}

const daily: readonly DailyItem[] = [
  {
    time: '07:30',
    kind: PlanItemKind.Meal,
    title: 'Porridge with berries',
    summary: 'Oats, milk, blueberries and walnuts.',
  },
  {
    time: '12:30',
    kind: PlanItemKind.Meal,
    title: 'Lentil soup with bread',
    summary: 'Red lentils, carrots and a slice of rye bread.',
  },
  {
    time: '18:00',
    kind: PlanItemKind.Training,
    title: 'Lower body strength',
    summary: 'Squats first, while you are fresh.',
    minutes: 55,
    weekdays: [1, 3, 6],
  },
  {
    time: '19:30',
    kind: PlanItemKind.Meal,
    title: 'Salmon with potatoes',
    summary: 'Baked salmon, potatoes and green beans.',
  },
  {
    time: '21:30',
    kind: PlanItemKind.Recovery,
    title: 'Box breathing',
    summary: 'Five calm minutes before bed.',
    minutes: 5,
  },
]

/** The demo person's plan from two weeks back to three weeks ahead, grown by a day each day. */
export function extendDemoPlans(workspace: Workspace): void {
  const { timezone } = workspace.person()
  const today = dayOf(workspace.now, timezone)
  const through = addDays(today, daysAhead)
  const planned = workspace.setting(plannedThroughKind)
  const first = planned === undefined ? addDays(today, -daysBack) : addDays(planned, 1)
  if (first > through) return
  const existing = workspace.list(planKind, { newestFirst: true, limit: 1 })[0]
  const plan = {
    revision: 1,
    type: 'meal' as const,
    title: 'Everyday plan',
    summary: 'Regular meals, three strength sessions and a calm evening.',
    validFrom: first,
    validThrough: through,
    freshness: 'current' as const,
    sourceLabel: 'Zorvel Health',
  }
  if (existing) workspace.save(planKind, existing.id, { ...existing.body, validThrough: through })
  const planId = existing?.id ?? workspace.add(planKind, instantAt(first, '00:00', timezone), plan)
  for (let day = first; day <= through; day = addDays(day, 1)) {
    for (const entry of daily) {
      if (entry.weekdays && !entry.weekdays.includes(weekdayOf(day))) continue
      const scheduledAt = instantAt(day, entry.time, timezone)
      const done = day < today
      const item: StoredPlanItem = {
        planId,
        kind: entry.kind,
        title: entry.title,
        summary: entry.summary,
        activeEnergy: null,
        ...(entry.minutes === undefined ? {} : { durationMinutes: entry.minutes }),
        status: done ? PlanItemStatus.Completed : PlanItemStatus.Pending,
        completedAt: done ? scheduledAt : null,
        stateVersion: done ? 1 : 0,
        confirmationEligible: true,
      }
      workspace.add(planItemKind, scheduledAt, item)
    }
  }
  workspace.saveSetting(plannedThroughKind, through)
}
