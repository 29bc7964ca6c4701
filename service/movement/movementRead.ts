/*
 * Builds the movement part of a workspace read: thirty-day totals, a chart by day, the sessions
 * shown and a summary for each known exercise. recentRecordings loads the recordings of the
 * chart's span and countedOf reduces them to those that count; movementRead takes both lists. The
 * counted ones feed the totals, the chart and the recent counts, while the sessions shown come
 * from the recordings. Windows are calendar days in the person's timezone, turned into instants by
 * startOfDay. The latest session of an exercise comes from an index, so one last done before the
 * chart begins still gets a summary.
 */
import type { z } from 'zod'
import type { WorkspaceMovementSchema } from '@/contract/reads/movement'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { WorkspaceSchema } from '@/contract/sync/workspace'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import type { PlansInView } from '../plans/planSnapshot'
import { rounded } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { type SessionContext, toMovementSession } from './movementSession'
import { activeMinutes, averageEffort, trainingDays } from './trainingDays'
import { countedOf, sessionsByExercise } from './sessions'
import { instanceIdOf, type Training, trainings as trainingRecords } from './trainings'

/**
 * Both spans include today, hence the offsets of 1 minus the days: the summary begins 29 days
 * back, the chart 119.
 */
const daysInSummary = 30
const daysInChart = 120
/** The summaries speak of the last two weeks and of the week to come. */
const recentDays = 14
const upcomingDays = 7

type ExerciseSummaries = z.input<typeof WorkspaceMovementSchema>['exerciseSummaries']

/**
 * Fills one map from three sources: the latest session of each exercise, the recent trainings and
 * the planned items. The map keeps the order of insertion, so exercises that were done come before
 * those that are merely planned.
 */
function exerciseSummaries(
  workspace: Workspace,
  trainings: readonly Training[],
  { items }: PlansInView,
  { exercises }: SessionContext,
): ExerciseSummaries {
  const { timezone } = workspace.person()
  // An ISO string, because it is compared with scheduledAt as text; that follows the order of time
  // only while both have the same form.
  const now = workspace.now.toISOString()
  const today = formatZonedDate(now, timezone)
  // On 20 March the offset of -13 gives 7 March, so 7 to 20 March are the fourteen days.
  const recentFrom = startOfDay(addDays(today, 1 - recentDays), timezone)
  // An exclusive bound: on 20 March it is the start of 28 March, so the rest of today and the
  // seven days after it count.
  const upcomingBefore = startOfDay(addDays(today, upcomingDays + 1), timezone)
  const summaries = new Map<string, ExerciseSummaries[number]>()
  const summaryOf = (exerciseCode: string) => {
    const exercise = exercises.get(exerciseCode)
    if (!exercise) return undefined
    const summary = summaries.get(exerciseCode) ?? {
      exerciseCode,
      label: exercise.label,
      domainCode: exercise.domain,
      recentCount: 0,
      upcomingCount: 0,
      lastOccurredAt: null,
      nextPlannedAt: null,
    }
    // Callers change the returned object in place, so the map has to hold that same object.
    summaries.set(exerciseCode, summary)
    return summary
  }
  for (const [code, { id, at, body }] of workspace.latestOfEach(sessionsByExercise)) {
    const summary = summaryOf(code)
    // A session can hold the same exercise twice; the later one gives the instance.
    const exercise = body.data.details.exercises.findLast(({ exerciseCode }) => exerciseCode === code)
    if (!summary || !exercise) continue
    summary.lastOccurredAt = at
    summary.lastRecordedInstanceId = String(instanceIdOf(id, exercise))
  }
  for (const { body } of trainings.filter(({ at }) => at >= recentFrom)) {
    for (const { exerciseCode } of body.data.details.exercises) {
      const summary = summaryOf(exerciseCode)
      // Counts occurrences, not sessions: an exercise listed twice in one workout adds two.
      if (summary) summary.recentCount++
    }
  }
  for (const { status, scheduledAt, workout } of items) {
    // An item planned for earlier today is already past and neither counts nor becomes the next
    // one.
    if (status !== PlanItemStatus.Pending || scheduledAt < now || scheduledAt >= upcomingBefore) continue
    for (const planned of workout?.blocks.flatMap((block) => block.exercises) ?? []) {
      const summary = summaryOf(planned.exerciseCode)
      if (!summary) continue
      summary.upcomingCount++
      // The first match is kept, so this is the earliest date only while the items come in order
      // of time.
      if (summary.nextPlannedAt !== null) continue
      summary.nextPlannedAt = scheduledAt
      summary.nextPlannedInstanceId = planned.plannedExerciseInstanceId
    }
  }
  return [...summaries.values()]
}

/** The sessions from the first day that the snapshot looks back to, oldest first and each recording of them. */
export function recentRecordings(workspace: Workspace): Training[] {
  const { timezone } = workspace.person()
  const first = addDays(formatZonedDate(workspace.now, timezone), 1 - daysInChart)
  return trainingRecords.list(workspace, { from: startOfDay(first, timezone) })
}

export const recentTrainings = (workspace: Workspace): Training[] => countedOf(recentRecordings(workspace))

/** `trainings` are those that count of the recent `recordings`. */
export function movementRead(
  workspace: Workspace,
  { recordings, trainings }: { readonly recordings: readonly Training[]; readonly trainings: readonly Training[] },
  plans: PlansInView,
  context: SessionContext,
): z.input<typeof WorkspaceMovementSchema> {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const movement = trainings.filter(({ body }) => body.data.domain === SessionDomain.Movement)
  const days = trainingDays(movement, addDays(today, 1 - daysInChart), today, timezone)
  // Relies on one entry for each day, oldest first and with the empty days among them; without
  // those the slice would reach back further than thirty days.
  const recent = days.slice(-daysInSummary).flatMap(({ sessions }) => sessions)
  const shownFrom = startOfDay(addDays(today, 1 - daysInSummary), timezone)
  const effortOf = (sessions: readonly Training[]) => {
    const effort = averageEffort(sessions)
    return effort && rounded(effort)
  }
  // filter makes a new array, so reverse puts the newest session first without touching the
  // caller's recordings.
  return {
    summary: {
      sessions30d: recent.length,
      activeMinutes30d: Math.round(activeMinutes(recent)),
      averageEffort: effortOf(recent),
    },
    days: days.map(({ date, sessions }) => ({
      date,
      activeMinutes: activeMinutes(sessions),
      sessions: sessions.length,
      averageEffort: effortOf(sessions),
    })),
    sessions: recordings
      .filter(({ at }) => at >= shownFrom)
      .reverse()
      .map((training) => toMovementSession(training, context)),
    exerciseSummaries: exerciseSummaries(workspace, trainings, plans, context),
  }
}

/** How often each exercise was ever done. */
export const exerciseHistoryRead = (workspace: Workspace): z.input<typeof WorkspaceSchema>['exerciseHistory'] =>
  [...workspace.latestOfEach(sessionsByExercise)].map(([code, { at }]) => ({
    code,
    sessions: workspace.count(trainingRecords.kind, { where: [sessionsByExercise.is(code)] }),
    lastOccurredAt: at,
  }))
