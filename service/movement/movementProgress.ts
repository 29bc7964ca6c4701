/*
 * Assembles the movement page: activity by week and session, commitments, exercise choices,
 * projects, running, preferences and, on request, personal records. movementProgress lists the
 * sessions of the period and cuts them to their movement parts, which feed the activity, the
 * cohorts and the exercise counts. Those counts and the saved preferences then decide which cards
 * and exercises are presented. Estimates stay exact until the weeks have been added up and are
 * rounded only on the way out.
 */
import type { z } from 'zod'
import { EnduranceSport, enduranceSportForExercise } from '@/contract/endurance/sports'
import type { MovementProgressSchema } from '@/contract/reads/movementProgress'
import { MovementVisualization } from '@/contract/records/movementVisualization'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { rounded } from '../snapshot/workspaceValue'
import { dailyActivityTargets } from '../profile/activityTargets'
import type { Workspace } from '../storage/workspace'
import { enduranceProgressRecord, firstMonday } from '../endurance/enduranceProgress'
import { raceGoals } from '../endurance/raceGoals'
import { exerciseCohorts } from './exerciseCohorts'
import type { SessionContext } from './movementSession'
import { movementPreferences } from './movementPreferences'
import { personContext } from './personContext'
import { readPersonalRecords } from './personalRecords'
import { profileCommitments } from './profileCommitments'
import { projectSummaries } from './projectSummaries'
import { partsOfDomain } from './sessionParts'
import { sessionEnergy } from './sessionEnergy'
import { listSessions } from './sessions'
import { type Training, trainingsByDomain } from './trainings'
import type { ActiveEnergyEstimate } from '@/contract/exercises/exerciseRecords'
import { startOfDay } from '@/foundation/dates/wallClock'
import type { BoundedValue } from '@/foundation/estimates/boundedValue'
import {
  type ActivityMeasures,
  type MeasuredSession,
  MovementSessionPeriods,
} from '@/foundation/training/movementSessionPeriods'
import { commitmentsOf } from './commitments'

type Progress = z.input<typeof MovementProgressSchema>

/**
 * Limits the automatic selection only; a saved preference may name more.
 */
const shownExercises = 3

const isEndurance = ({ exerciseCode }: { exerciseCode: string }) =>
  enduranceSportForExercise(exerciseCode) !== undefined

/**
 * Null passes through. A bound of null or 0 also stays as it is, since && stops there, and the two
 * flags appear only when they are set.
 */
const shownEstimate = (estimate: BoundedValue | null) =>
  estimate && {
    value: rounded(estimate.value),
    lower: estimate.lower && rounded(estimate.lower),
    upper: estimate.upper && rounded(estimate.upper),
    ...(estimate.estimated && { estimated: true }),
    ...(estimate.partial && { partial: true as const }),
  }

const shown = <Measured extends ActivityMeasures>(measured: Measured) => ({
  ...measured,
  minutes: shownEstimate(measured.minutes),
  energy: shownEstimate(measured.energy),
  totalEnergy: shownEstimate(measured.totalEnergy),
})

/**
 * A missing bound takes the value itself. 210 alone therefore gives no range and counts as
 * measured, while 200 between 180 and 220 keeps its bounds and is marked as estimated.
 */
function bounded({ value, lower = value, upper = value }: ActiveEnergyEstimate): BoundedValue {
  return lower < upper ? { value, lower, upper, estimated: true } : { value, lower: null, upper: null }
}

/**
 * Translates a stored training into the shape that the period calculation reads. An exercise
 * missing from the person's catalogue counts as movement, and an unknown duration or energy gives
 * no metric at all instead of a zero.
 */
function measuredSession(training: Training, context: SessionContext): MeasuredSession {
  const { title, durationMinutes, details } = training.body.data
  const { energy } = sessionEnergy(training, context)
  return {
    recordId: training.id,
    occurredAt: training.at,
    title,
    exercises: details.exercises.map((exercise) => ({
      ...exercise,
      domainCode: context.exercises.get(exercise.exerciseCode)?.domain ?? SessionDomain.Movement,
      energy: exercise.activeEnergy ? bounded(exercise.activeEnergy) : null,
    })),
    metrics: [
      ...(durationMinutes === null ? [] : [{ metricCode: 'duration', ...bounded({ value: durationMinutes }) }]),
      ...(energy ? [{ metricCode: 'active_energy', ...bounded(energy) }] : []),
    ],
  }
}

function activityOf(
  trainings: readonly Training[],
  { fromOn, today, timezone }: { fromOn: string; today: string; timezone: string },
  context: SessionContext,
) {
  const periods = new MovementSessionPeriods()
  // All of today counts: the clock of the device that recorded may be ahead.
  const asOf = startOfDay(addDays(today, 1), timezone)
  const sessions = periods.sessions({
    sessions: trainings.map((training) => measuredSession(training, context)),
    asOf,
    timezone,
  })
  // The weeks are built from the unrounded sessions; adding up rounded ones would let the errors
  // pile up.
  return { sessions: sessions.map(shown), weeks: periods.weeks(sessions, fromOn, today).map(shown) }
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
  // Shared by the listing of the period and the search for the first session below, so both end
  // with today and look at the same domain.
  const inMovement = {
    where: [trainingsByDomain.is(SessionDomain.Movement)],
    before: startOfDay(addDays(today, 1), timezone),
  }
  // Whole sessions are kept beside their movement parts because the endurance record further down
  // takes them uncut.
  const recorded = listSessions(workspace, { ...inMovement, from: startOfDay(period.fromOn, timezone) })
  const recent = partsOfDomain(recorded, SessionDomain.Movement, context.exercises)
  // Compares by identity: a session that partsOfDomain hands back as the same object was left
  // whole, and a new object means that something was cut away. Copying the untouched sessions
  // there would mark them all as mixed.
  const parts = new Set(recent.filter((part) => !recorded.includes(part)).map(({ id }) => id))
  const activity = activityOf(recent, period, context)
  const dailyTargets = dailyActivityTargets(workspace)
  // Profile commitments are judged on the sessions of the activity, which must therefore be worked
  // out first.
  const commitments = [
    ...commitmentsOf(workspace, SessionDomain.Movement),
    ...profileCommitments(workspace, dailyTargets, activity.sessions, period),
  ]

  // Counts entries, not sessions: an exercise listed twice in one workout counts twice.
  const counts = new Map<string, number>()
  for (const { exerciseCode } of recent.flatMap(({ body }) => body.data.details.exercises)) {
    counts.set(exerciseCode, (counts.get(exerciseCode) ?? 0) + 1)
  }
  // Most frequent first. The sort is stable and a Map keeps its insertion order, so exercises with
  // equal counts stay in the order in which they first occurred.
  const exerciseChoices = [...counts]
    .sort(([, first], [, second]) => second - first)
    .flatMap(([code]) => {
      // A code that the catalogue does not know has no label to show and is left out of the
      // choices.
      const exercise = context.exercises.get(code)
      return exercise ? [{ exerciseCode: code, label: exercise.label, categoryCode: exercise.categoryCode }] : []
    })
  const running = enduranceProgressRecord(workspace, recorded, EnduranceSport.Running, period)
  const projects = projectSummaries(workspace, context)
  // Null in a preference means automatic. An empty list is a choice of its own and stays empty,
  // because ?? replaces only null and undefined.
  const preferences = movementPreferences(workspace)
  // Climbing and the endurance sports have cards of their own.
  const exerciseCodes =
    preferences.exerciseCodes ??
    exerciseChoices
      .filter((choice) => choice.categoryCode !== 'climbing' && !isEndurance(choice))
      .slice(0, shownExercises)
      .map(({ exerciseCode }) => exerciseCode)
  // Looks at all choices of the period, not just the few shown, so a single climb is enough for
  // the climbing card.
  const hasCategory = (categoryCode: string) => exerciseChoices.some((choice) => choice.categoryCode === categoryCode)
  // Has no lower limit, unlike the listing above, since records reach back beyond the chosen
  // weeks. Without any session they start today.
  const [first] = listSessions(workspace, { ...inMovement, limit: 1 })
  // Without a saved selection, the activity card is always there and the others join only when
  // they have something to show. The records key is missing altogether when it was not asked for,
  // which also spares reading them.
  return {
    contractVersion: 1,
    generatedAt: workspace.now.toISOString(),
    timezone,
    fromOn: period.fromOn,
    throughOn: today,
    commitments,
    activity: {
      ...activity,
      sessions: activity.sessions.map((session) => ({ ...session, mixedDomains: parts.has(session.recordId) })),
    },
    sports: { ...exerciseCohorts(recent, timezone, context), ...projects, exerciseChoices },
    preferences,
    presentation: {
      visualizations: preferences.visualizations ?? [
        ...(commitments.length > 0 ? [MovementVisualization.Targets] : []),
        MovementVisualization.Activity,
        ...(exerciseCodes.length > 0 ? [MovementVisualization.ExerciseProgress] : []),
        ...(exerciseChoices.some(isEndurance) ? [MovementVisualization.Running] : []),
        ...(hasCategory('climbing') ? [MovementVisualization.ClimbingGrades] : []),
        ...(projects.projects.length > 0 ? [MovementVisualization.ClimbingProjects] : []),
      ],
      exerciseCodes,
      automaticVisualizations: preferences.visualizations === null,
      automaticExercises: preferences.exerciseCodes === null,
    },
    running: { ...running, races: raceGoals(workspace) },
    trainingZones: [],
    ...(includeRecords && {
      records: {
        fromOn: first ? formatZonedDate(first.at, timezone) : today,
        throughOn: today,
        records: readPersonalRecords(workspace, context),
      },
    }),
    dailyActivityTargets: dailyTargets,
    scalarTargets: [],
  }
}
