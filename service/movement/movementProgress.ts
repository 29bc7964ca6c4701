import type { z } from 'zod'
import { EnduranceSport } from '@/contract/endurance/sports'
import type { MovementProgressSchema } from '@/contract/reads/movementProgress'
import { MovementVisualization } from '@/contract/records/movementPreferences'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { estimateAggregator, type EstimateRange } from '@/foundation/estimates/estimate'
import { exactly, rounded } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import { enduranceProgressRecord, firstMonday } from '../endurance/enduranceProgress'
import { categoryOf, type SessionContext } from './movementSession'
import { movementPreferences } from './movementPreferences'
import { personContext } from './personContext'
import { personalRecords } from './personalRecords'
import { sessionEnergy } from './sessionEnergy'
import { type Training, trainings as trainingRecords } from './trainings'

type Progress = z.input<typeof MovementProgressSchema>
type Activity = NonNullable<Progress['activity']>

const daysInWeek = 7
const shownExercises = 3

function estimateOf(estimate: EstimateRange | null | undefined, isPartial = false) {
  if (!estimate) return null
  const hasRange = estimate.lower < estimate.upper
  return {
    value: rounded(estimate.value),
    lower: hasRange ? rounded(estimate.lower) : null,
    upper: hasRange ? rounded(estimate.upper) : null,
    ...(hasRange && { estimated: true }),
    ...(isPartial && { partial: true as const }),
  }
}

function activityOf(
  trainings: readonly Training[],
  { fromOn, today, timezone }: { fromOn: string; today: string; timezone: string },
  context: SessionContext,
): Activity {
  const sessions = trainings.map((training) => {
    const { durationMinutes, title } = training.body.data
    const { energy } = sessionEnergy(training, categoryOf(training, context)?.categoryCode, context.weight)
    const minutes = durationMinutes === null ? null : exactly(durationMinutes)
    return { id: training.id, at: training.at, date: formatZonedDate(training.at, timezone), title, minutes, energy }
  })
  const weeks: Activity['weeks'] = []
  for (let startsOn = fromOn; startsOn <= today; startsOn = addDays(startsOn, daysInWeek)) {
    const endsOn = addDays(startsOn, daysInWeek - 1)
    const own = sessions.filter(({ date }) => date >= startsOn && date <= endsOn)
    const minutes = own.flatMap((session) => session.minutes ?? [])
    const energies = own.flatMap(({ energy }) => energy ?? [])
    weeks.push({
      startsOn,
      endsOn,
      sessions: own.length,
      activeDays: new Set(own.map(({ date }) => date)).size,
      minutes: estimateOf(estimateAggregator.sum(minutes), minutes.length < own.length),
      energy: estimateOf(estimateAggregator.sum(energies), energies.length < own.length),
      sessionsWithMinutes: minutes.length,
      sessionsWithEnergy: energies.length,
      recordIds: own.map(({ id }) => id),
    })
  }
  return {
    sessions: sessions.reverse().map(({ id, at, date, title, minutes, energy }) => ({
      recordId: id,
      date,
      occurredAt: at,
      title,
      minutes: estimateOf(minutes),
      energy: estimateOf(energy),
      mixedDomains: false,
    })),
    weeks,
  }
}

/** The movement page's figures for the last weeks; personal records reach back as far as there are any. */
export function movementProgress(
  workspace: Workspace,
  { weeks, includeRecords }: { weeks: number; includeRecords: boolean },
): Progress {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const period = { fromOn: firstMonday(today, weeks), today, timezone }
  const context = personContext(workspace)
  const all = trainingRecords.list(workspace).filter(({ body }) => body.data.domain === SessionDomain.Movement)
  const recent = all.filter(({ at }) => formatZonedDate(at, timezone) >= period.fromOn)

  const counts = new Map<string, number>()
  for (const { exerciseCode } of recent.flatMap(({ body }) => body.data.details.exercises)) {
    counts.set(exerciseCode, (counts.get(exerciseCode) ?? 0) + 1)
  }
  const exerciseChoices = [...counts]
    .sort(([, first], [, second]) => second - first)
    .flatMap(([code]) => {
      const exercise = context.exercises.get(code)
      return exercise ? [{ exerciseCode: code, label: exercise.label, categoryCode: exercise.categoryCode }] : []
    })
  const running = enduranceProgressRecord(recent, EnduranceSport.Running, period)
  const preferences = movementPreferences(workspace)
  const hasCategory = (categoryCode: string) => exerciseChoices.some((choice) => choice.categoryCode === categoryCode)
  const [first] = all
  return {
    contractVersion: 1,
    generatedAt: workspace.now.toISOString(),
    timezone,
    fromOn: period.fromOn,
    throughOn: today,
    commitments: [],
    activity: activityOf(recent, period, context),
    sports: { cohorts: [], omittedCohorts: 0, projects: [], omittedProjects: 0, exerciseChoices },
    preferences,
    presentation: {
      visualizations: preferences.visualizations ?? [
        MovementVisualization.Activity,
        ...(exerciseChoices.length > 0 ? [MovementVisualization.ExerciseProgress] : []),
        ...(running.activities.length > 0 ? [MovementVisualization.Running] : []),
        ...(hasCategory('climbing') ? [MovementVisualization.ClimbingGrades] : []),
      ],
      exerciseCodes:
        preferences.exerciseCodes ?? exerciseChoices.slice(0, shownExercises).map(({ exerciseCode }) => exerciseCode),
      automaticVisualizations: preferences.visualizations === null,
      automaticExercises: preferences.exerciseCodes === null,
    },
    running: { ...running, races: [] },
    trainingZones: [],
    ...(includeRecords && {
      records: {
        fromOn: first ? formatZonedDate(first.at, timezone) : today,
        throughOn: today,
        records: personalRecords(all, timezone, context),
      },
    }),
    scalarTargets: [],
  }
}
