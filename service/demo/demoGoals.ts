import {
  type GoalAssessment,
  type GoalDefinition,
  GoalDefinitionSchema,
  GoalRecommendedAction,
  GoalStatus,
} from '@/contract/records/goal'
import type { RecordSource } from '@/contract/records/recordSource'
import { RecordType, TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { Confidence, RecordRevisionStatus } from '@/contract/records/vocabulary'
import { addDays, dayOf } from '../days'
import { goalKind, goalPath, goalReviewKind } from '../goals/goals'
import { addRecord, listRecords } from '../records/records'
import { addChange } from '../timeline/changes'
import type { Stored, Workspace } from '../workspace'

export type DemoGoalKey = 'running' | 'evenings' | 'iron' | 'meditation' | 'pushUps' | 'crawl'

interface DemoGoal {
  /** Days after the history's first. */
  setAfter: number
  title: string
  definition: Omit<Partial<GoalDefinition>, 'title' | 'indicators'> & { indicators?: readonly object[] }
  said: string
}

const weekly = (indicatorKey: string, label: string, requiredCount: number) => ({
  kind: 'recurrence',
  indicatorKey,
  label,
  aggregation: 'completed_count',
  requiredCount,
  period: 'week',
})

export const demoGoals = (first: string): Readonly<Record<DemoGoalKey, DemoGoal>> => ({
  running: {
    setAfter: 2,
    said: 'I want to run ten kilometres without having to walk.',
    title: 'Run 10 km without a break',
    definition: {
      kind: 'outcome',
      statement: 'Build up from short runs to ten easy kilometres, three times a week at a pace that lets me talk.',
      motivation: 'Running clears my head after a day at the desk.',
      successDescription: 'Ten kilometres in one go, and legs that feel fine the next morning.',
      startsOn: addDays(first, 2),
      targetOn: addDays(first, 235),
      reviewCadence: 'monthly',
      indicators: [
        weekly('runs', 'Runs this week', 3),
        {
          kind: 'metric_window',
          indicatorKey: 'long_run',
          role: 'supporting',
          label: 'Longest recent run',
          metricCode: 'long_run',
          unitCode: 'km',
          aggregation: 'latest',
          windowKind: 'since_goal_start',
          operator: 'minimum',
          value: 10,
        },
        {
          kind: 'metric_window',
          indicatorKey: 'resting_heart_rate',
          role: 'context',
          label: 'Resting heart rate',
          description: 'It usually falls while endurance grows.',
          metricCode: 'resting_heart_rate',
          unitCode: 'bpm',
          aggregation: 'mean',
          windowKind: 'rolling_days',
          windowSize: 28,
          operator: 'maximum',
          value: 60,
        },
      ],
    },
  },
  evenings: {
    setAfter: 6,
    said: 'I go to bed too late and feel it all day.',
    title: 'Lights out before 11 pm',
    definition: {
      kind: 'practice',
      statement: 'Be in bed with the lights off before eleven on at least five evenings a week.',
      motivation: 'I am a better person after eight hours.',
      successDescription: 'Waking up before the alarm on most days.',
      startsOn: addDays(first, 6),
      reviewCadence: 'monthly',
      sortOrder: 1,
      indicators: [weekly('early_nights', 'Early nights this week', 5)],
    },
  },
  iron: {
    setAfter: 24,
    said: 'The doctor says my iron stores are low.',
    title: 'Refill my iron stores',
    definition: {
      kind: 'outcome',
      statement: 'Bring ferritin back above 40 µg/L with food and a supplement.',
      motivation: 'I was tired for weeks.',
      successDescription: 'A blood test with ferritin above 40 µg/L.',
      startsOn: addDays(first, 24),
      sortOrder: 2,
      indicators: [
        {
          kind: 'metric_window',
          indicatorKey: 'ferritin',
          label: 'Ferritin',
          metricCode: 'ferritin',
          unitCode: 'ug_l',
          aggregation: 'latest',
          windowKind: 'since_goal_start',
          operator: 'minimum',
          value: 40,
        },
      ],
    },
  },
  meditation: {
    setAfter: 9,
    said: 'Ten quiet minutes a day would do me good.',
    title: 'Meditate every day',
    definition: {
      kind: 'practice',
      statement: 'Sit for ten minutes, at any time of the day.',
      motivation: 'I want to react less and choose more.',
      successDescription: 'A habit that no longer needs a reminder.',
      startsOn: addDays(first, 9),
      sortOrder: 3,
      indicators: [weekly('sittings', 'Sittings this week', 7)],
    },
  },
  pushUps: {
    setAfter: 4,
    said: 'I never managed ten real push-ups.',
    title: 'Ten push-ups in a row',
    definition: {
      kind: 'outcome',
      statement: 'From the knees to the toes, a few more each week.',
      motivation: 'Strong arms for climbing and for carrying the shopping.',
      successDescription: 'Ten clean repetitions without a pause.',
      startsOn: addDays(first, 4),
      sortOrder: 4,
    },
  },
  crawl: {
    setAfter: 11,
    said: 'Maybe I should learn to swim properly.',
    title: 'Learn the front crawl',
    definition: {
      kind: 'exploration',
      statement: 'Take a course and find out whether I like it.',
      motivation: 'A sport for days when running hurts.',
      successDescription: 'Four lengths without stopping.',
      startsOn: addDays(first, 11),
      sortOrder: 5,
    },
  },
})

/** Goals are known by their titles, so that they need no list of their own. */
export const findDemoGoal = (workspace: Workspace, title: string) =>
  workspace.list(goalKind).find(({ body }) => body.definition.title === title)

export function addDemoGoal(
  workspace: Workspace,
  { title, definition, said }: DemoGoal,
  at: string,
  source: RecordSource,
) {
  const parsed = GoalDefinitionSchema.parse({ ...definition, title })
  const entityId = workspace.add(goalKind, at, {
    status: GoalStatus.Active,
    revision: 1,
    definition: parsed,
    provenance: {
      sourceType: source.type,
      sourceLabel: source.label,
      sourceExcerpt: said,
      occurredAt: at,
      confidence: Confidence.High,
    },
  })
  addChange(
    workspace,
    {
      entityType: TimelineEntityType.Goal,
      action: TimelineChangeAction.GoalDefinitionChange,
      entityId,
      beforeData: null,
      afterData: { title, statement: parsed.statement, status: GoalStatus.Active },
      destination: goalPath(entityId),
      source: { ...source, quote: said },
    },
    at,
  )
}

export function checkIn(workspace: Workspace, title: string, indicatorKey: string, at: string, notes: string): void {
  const goal = findDemoGoal(workspace, title)
  if (goal?.body.status !== GoalStatus.Active) return
  const data = { goalId: goal.id, indicatorKey, goalTitle: title, title: notes, notes, outcome: 'completed' }
  addRecord(workspace, RecordType.GoalCheckIn, at, data, { changedAt: at, destination: goalPath(goal.id) })
}

export interface DemoReview {
  assessment: GoalAssessment
  summary: string
  nextStep: string
}

const reviewedDays = 28

export function reviewGoal(workspace: Workspace, title: string, at: string, review: DemoReview, source: RecordSource) {
  const goal = findDemoGoal(workspace, title)
  if (goal?.body.status !== GoalStatus.Active) return
  const day = dayOf(at, workspace.person().timezone)
  const judged = listRecords(workspace, RecordType.GoalCheckIn, {
    from: new Date(Date.parse(at) - reviewedDays * 86_400_000).toISOString(),
    before: at,
  }).filter(({ body }: Stored<{ data: Record<string, unknown> }>) => body.data['goalId'] === goal.id)
  workspace.add(goalReviewKind, at, {
    ...review,
    goalId: goal.id,
    goalRevision: goal.body.revision,
    recordIds: judged.map(({ id }) => id),
    status: RecordRevisionStatus.Active,
    periodStart: addDays(day, -reviewedDays),
    periodEnd: addDays(day, -1),
    evidenceThrough: addDays(day, -1),
    recommendedAction: GoalRecommendedAction.Continue,
    nextReviewOn: addDays(day, 35),
    confidence: Confidence.Moderate,
    sourceType: source.type,
    sourceLabel: source.label,
    sourceExcerpt: null,
    occurredAt: at,
  })
  addChange(
    workspace,
    {
      entityType: TimelineEntityType.GoalReview,
      action: TimelineChangeAction.GoalReviewChange,
      entityId: goal.id,
      beforeData: null,
      afterData: { goalTitle: title, assessment: review.assessment, notes: review.summary },
      destination: goalPath(goal.id),
      source,
    },
    at,
  )
}
