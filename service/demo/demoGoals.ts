/*
 * Stores the demo goals and moves them through their life: set, checked in on, linked to sources,
 * changed in status and reviewed. The functions share no state but the workspace; each looks its
 * goal up by title and quietly does nothing when it isn't there. A goal therefore has to be set
 * before the rest has any effect. Setting and reviewing also write a timeline change, which
 * carries the assistant as its source.
 */
import { runningExerciseCodes } from '@/contract/endurance/sports'
import {
  type GoalAction,
  type GoalAssessment,
  GoalDefinitionSchema,
  GoalIndicatorSchema,
  GoalLinkRole,
  GoalRecommendedAction,
} from '@/contract/records/goal'
import { RecordType, TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { Confidence, GoalStatus, RecordRevisionStatus } from '@/contract/records/vocabulary'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { changeGoalStatus, goalKind, goalPath, goalReviewKind } from '../goals/goals'
import { trainings, trainingsByExercise } from '../movement/trainings'
import { addRecord, listRecords } from '../records/records'
import { addChange } from '../timeline/changes'
import type { Workspace } from '../storage/workspace'
import { type DemoGoal, type DemoGoalKey, demoGoals } from './demoGoalTable'
import { demoSources } from './demoSources'

/** Goals are known by their titles, so that they need no list of their own. */
const findGoal = (workspace: Workspace, key: DemoGoalKey) =>
  workspace.list(goalKind).find(({ body }) => body.definition.title === demoGoals[key].definition.title)

/**
 * Paused, completed and retired goals look the same as missing ones to the callers, so they get
 * neither check-ins nor reviews.
 */
function findActiveGoal(workspace: Workspace, key: DemoGoalKey) {
  const goal = findGoal(workspace, key)
  return goal?.body.status === GoalStatus.Active ? goal : undefined
}

/**
 * Meant to run once per key: it doesn't look for an existing goal, and a second one with the same
 * title would stay hidden behind the first.
 */
export function setGoal(workspace: Workspace, key: DemoGoalKey, at: string): void {
  // The wider type makes daysToTarget readable for each key, also where the table leaves it out.
  const { definition, daysToTarget, said }: DemoGoal = demoGoals[key]
  const { assistant } = demoSources
  const startsOn = workspace.dayOf(at)
  // Compared with undefined so that a target of 0 days would still mean the starting day itself.
  const targetOn = daysToTarget === undefined ? null : addDays(startsOn, daysToTarget)
  const parsed = GoalDefinitionSchema.parse({ ...definition, startsOn, targetOn })
  const entityId = workspace.add(goalKind, at, {
    status: GoalStatus.Active,
    revision: 1,
    definition: parsed,
    provenance: {
      sourceType: assistant.type,
      sourceLabel: assistant.label,
      sourceExcerpt: said,
      occurredAt: at,
      confidence: Confidence.High,
    },
  })
  // Taken from the parsed definition, so the timeline shows the text that was stored. The change
  // comes after the add because it needs the new id.
  const { title, statement } = parsed
  addChange(
    workspace,
    {
      entityType: TimelineEntityType.Goal,
      action: TimelineChangeAction.GoalDefinitionChange,
      entityId,
      beforeData: null,
      afterData: { title, statement, status: GoalStatus.Active },
      destination: goalPath(entityId),
      source: { ...assistant, quote: said },
    },
    at,
  )
}

/** For a file in which the runs and the sittings are still counted by check-ins. */
export function countRecordedSessions(workspace: Workspace): void {
  for (const key of ['running', 'meditation'] as const) {
    const goal = findGoal(workspace, key)
    const indicators = demoGoals[key].definition.indicators.map((indicator) => GoalIndicatorSchema.parse(indicator))
    // Swaps the indicators and keeps the rest of the goal, including status, dates and revision.
    // Running it again gives the same result.
    if (goal) workspace.save(goalKind, goal.id, { ...goal.body, definition: { ...goal.body.definition, indicators } })
  }
}

/**
 * Looks the goal up in any status, because resuming a paused goal must be able to find it.
 */
export function changeGoal(workspace: Workspace, key: DemoGoalKey, action: GoalAction, at: string): void {
  const goal = findGoal(workspace, key)
  if (goal) changeGoalStatus(workspace, { goalId: goal.id, action }, at)
}

export function linkSource(workspace: Workspace, key: DemoGoalKey, entityId: number): void {
  const goal = findGoal(workspace, key)
  if (!goal) return
  const { definition } = goal.body
  // Appends to the sources already there and leaves the other links alone. The same record linked
  // twice would appear twice.
  const sources = [...definition.links.sources, { entityId, role: GoalLinkRole.SupportingEvidence }]
  workspace.save(goalKind, goal.id, {
    ...goal.body,
    definition: { ...definition, links: { ...definition.links, sources } },
  })
}

export function checkIn(workspace: Workspace, key: DemoGoalKey, indicatorKey: string, at: string, notes: string): void {
  const goal = findActiveGoal(workspace, key)
  if (!goal) return
  const goalTitle = goal.body.definition.title
  // The note serves as the title too, and the goal's title is copied into the record. The goal id
  // is what a review later matches on.
  const data = { goalId: goal.id, indicatorKey, goalTitle, title: notes, notes, outcome: 'completed' }
  addRecord(workspace, RecordType.GoalCheckIn, at, data, { changedAt: at, destination: goalPath(goal.id) })
}

interface DemoReview {
  readonly assessment: GoalAssessment
  readonly summary: string
  readonly nextStep: string
}

interface ReviewedPeriod {
  /** Its first day; it ends with the review. */
  readonly since: string
  readonly nextReviewOn: string
}

/** `judge` gets the number of runs or check-ins in the period, and may find that there is nothing to say yet. */
export function reviewGoal(
  workspace: Workspace,
  key: DemoGoalKey,
  at: string,
  { since, nextReviewOn }: ReviewedPeriod,
  judge: (count: number) => DemoReview | undefined,
): void {
  const goal = findActiveGoal(workspace, key)
  if (!goal) return
  const { timezone } = workspace.person()
  const day = formatZonedDate(at, timezone)
  const { assistant } = demoSources
  // Runs from local midnight of the first day up to the instant of the review, so nothing recorded
  // later that day is counted.
  const span = { from: startOfDay(since, timezone), before: at }
  // Running is judged by recorded trainings, the other goals by check-ins. Those are listed for
  // all goals together, hence the filter by goal id.
  const judged =
    key === 'running'
      ? trainings.list(workspace, { ...span, where: [trainingsByExercise.is(...runningExerciseCodes)] })
      : listRecords(workspace, RecordType.GoalCheckIn, span).filter(({ body }) => body.data['goalId'] === goal.id)
  // Without a verdict neither the review nor its timeline change is written.
  const review = judge(judged.length)
  if (!review) return
  // Keeps the goal's revision and the ids of the records counted, so the verdict can be traced to
  // what it rested on.
  workspace.add(goalReviewKind, at, {
    ...review,
    goalId: goal.id,
    goalRevision: goal.body.revision,
    recordIds: judged.map(({ id }) => id),
    status: RecordRevisionStatus.Active,
    periodStart: since,
    periodEnd: day,
    evidenceThrough: day,
    recommendedAction: GoalRecommendedAction.Continue,
    nextReviewOn,
    confidence: Confidence.Moderate,
    sourceType: assistant.type,
    sourceLabel: assistant.label,
    sourceExcerpt: null,
    occurredAt: at,
  })
  // Refers to the goal and not to the review, so the entry leads to the goal's page.
  addChange(
    workspace,
    {
      entityType: TimelineEntityType.GoalReview,
      action: TimelineChangeAction.GoalReviewChange,
      entityId: goal.id,
      beforeData: null,
      afterData: { goalTitle: goal.body.definition.title, assessment: review.assessment, notes: review.summary },
      destination: goalPath(goal.id),
      source: assistant,
    },
    at,
  )
}
