/*
 * Sums up one week of a person from sessions, steps, sleep, meals, plan items, goals and the
 * changes that assistants recorded. reviewFrom turns a Monday into a span in the person's time
 * zone, gathers each part for it and cuts long lists. weekReview does so for the week before the
 * current one and gives null if there is nothing to show. hasWeekReview answers for a given
 * Monday, and tries a cheap look at the plan before it builds the whole review.
 */
import { TimelineCategory } from '@/contract/reads/timeline'
import type { WeekReview } from '@/contract/reads/weekReview'
import { RecordType, TimelineEntityType } from '@/contract/records/timelineEntity'
import { GoalStatus, PlanItemStatus } from '@/contract/records/vocabulary'
import { addDays, formatZonedDate, weekStart } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { goalKind } from '../goals/goals'
import { groupBy } from '@/foundation/numbers/groupBy'
import { countedReadings } from '../health/countedReadings'
import { listSessions } from '../movement/sessions'
import { isFood, meals } from '../nutrition/meals'
import { planItemKind, planKind } from '../plans/plans'
import { listRecords } from '../records/records'
import { clip } from '../wording/texts'
import { categoryOfChange, changeKind, type StoredChange } from '../timeline/changes'
import type { Stored, Workspace } from '../storage/workspace'
import { weekActivities } from './weekActivities'
import { weekSleep } from './weekSleep'
import { stepMetric, weekSteps } from './weekSteps'

/**
 * Longer lists are cut to these lengths. The counts of changes in assistantUse still include
 * clients beyond the cut.
 */
const mostMilestones = 20
const mostPlanned = 60
const mostGoals = 20
const mostClients = 10

/**
 * Goals and targets are counted on their own and are taken out of the count of plans, so that one
 * change is not counted under both.
 */
const goalEntities: ReadonlySet<TimelineEntityType> = new Set([
  TimelineEntityType.Goal,
  TimelineEntityType.GoalReview,
  TimelineEntityType.GoalIndicatorRecord,
  TimelineEntityType.GoalCheckIn,
])
const targetEntities: ReadonlySet<TimelineEntityType> = new Set([
  TimelineEntityType.Target,
  TimelineEntityType.MovementTarget,
])

/**
 * Keeps the days in the order in which they first appear; a caller that needs them by date has to
 * sort them.
 */
const perDay = <Entry>(entries: readonly Entry[], dayOfEntry: (entry: Entry) => string): string[] => [
  ...new Set(entries.map(dayOfEntry)),
]

function assistantUse(changes: readonly Stored<StoredChange>[], timezone: string): WeekReview['assistant'] {
  // Changes without a recording client are filtered out first, so the empty name is never used as
  // a key.
  const byClient = groupBy(
    changes.filter(({ body }) => body.source?.recordingClient),
    ({ body }) => body.source?.recordingClient ?? '',
  )
  // Null, and not an object full of zeros, is what showsAnything takes as no use of an assistant.
  if (byClient.size === 0) return null
  const made = [...byClient.values()].flat()
  const count = (isCounted: (change: StoredChange) => boolean) => made.filter(({ body }) => isCounted(body)).length
  return {
    clients: [...byClient]
      .slice(0, mostClients)
      .map(([name, own]) => ({ name, days: perDay(own, ({ at }) => formatZonedDate(at, timezone)).sort() })),
    changes: {
      plans: made.filter(
        (change) =>
          categoryOfChange(change.body) === TimelineCategory.Plans &&
          !goalEntities.has(change.body.entityType) &&
          !targetEntities.has(change.body.entityType),
      ).length,
      goals: count(({ entityType }) => goalEntities.has(entityType)),
      targets: count(({ entityType }) => targetEntities.has(entityType)),
      sources: count(({ entityType }) => entityType === TimelineEntityType.SourceMaterial),
    },
  }
}

/** The week of a Monday, as far as it has passed. */
function reviewFrom(workspace: Workspace, from: string): WeekReview {
  const { timezone } = workspace.person()
  // The span ends with the day after Sunday: for 2024-01-01 it is given 2024-01-08, while the
  // review names 2024-01-07 as its last day.
  const span = spanOfDays(from, addDays(from, 7), timezone)
  const dateOf = ({ at }: { at: string }) => formatZonedDate(at, timezone)
  const items = workspace.list(planItemKind, span)
  const changes = workspace.list(changeKind, span)
  // Goals are listed without the span, because one that was set long ago can still be active or
  // have check-ins in this week.
  const goals = workspace.list(goalKind)
  // The goal id is made a number, since a map tells 12 from "12" and the look-up below uses the
  // numeric id of the goal.
  const checkIns = groupBy(listRecords(workspace, RecordType.GoalCheckIn, span), ({ body }) =>
    Number(body.data['goalId']),
  )

  // weekSteps fills in three members at once: the days, their average and the number of recorded
  // days. weekSleep gets the Monday instead of the span, as it also reads the week before. What
  // comes next is judged from the present moment and not from the reviewed week.
  return {
    from,
    to: addDays(from, 6),
    ...weekSteps(countedReadings(workspace, stepMetric, span), from, timezone),
    activities: weekActivities(workspace, listSessions(workspace, span)),
    milestones: listRecords(workspace, RecordType.Milestone, span)
      .slice(0, mostMilestones)
      .map((record) => ({ date: dateOf(record), title: clip(String(record.body.data['title']), 255) })),
    planned: items.slice(0, mostPlanned).map(({ id, at, body }) => ({
      planItemId: id,
      date: formatZonedDate(at, timezone),
      title: clip(body.title, 240),
      kind: body.kind,
      planType: workspace.get(planKind, body.planId)?.body.type ?? null,
      status: body.status,
      recorded: (body.outcomeRecordIds ?? []).length > 0,
    })),
    mealDays: perDay(meals.list(workspace, span).filter(isFood), dateOf),
    sleep: weekSleep(workspace, from),
    goals: goals
      .flatMap(({ id, body }) => {
        // Goals without a check-in drop out before the list is cut, so they take no place from
        // those that have one.
        const own = checkIns.get(id)?.length ?? 0
        return own > 0 ? [{ goalId: id, title: body.definition.title, checkIns: own }] : []
      })
      .slice(0, mostGoals),
    assistant: assistantUse(changes, timezone),
    next: {
      plansAhead: workspace
        .list(planItemKind, { from: workspace.now.toISOString() })
        .some(({ body }) => body.status === PlanItemStatus.Pending),
      activeGoal: goals.some(({ body }) => body.status === GoalStatus.Active),
    },
  }
}

/** A programme that was chosen or a weighing are entries too, but nothing that a review shows. */
const showsAnything = (review: WeekReview): boolean =>
  review.stepsRecordedDays > 0 ||
  review.sleep !== null ||
  review.assistant !== null ||
  [review.activities, review.milestones, review.planned, review.mealDays, review.goals].some(({ length }) => length > 0)

export function hasWeekReview(workspace: Workspace, monday: string): boolean {
  const span = spanOfDays(monday, addDays(monday, 7), workspace.person().timezone)
  // A single plan item already makes the planned list of the review non-empty, so the answer is
  // known without building the rest.
  const isPlanned = workspace.list(planItemKind, { ...span, limit: 1 }).length > 0
  return isPlanned || showsAnything(reviewFrom(workspace, monday))
}

/** The last full week, Monday to Sunday; null where it has nothing to show. */
export function weekReview(workspace: Workspace): WeekReview | null {
  // On Wednesday 2024-01-10 the current week began on 2024-01-08, and the review covers the one
  // from 2024-01-01.
  const review = reviewFrom(workspace, addDays(weekStart(workspace.dayOf()), -7))
  return showsAnything(review) ? review : null
}
