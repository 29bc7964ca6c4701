/*
 * Answers a request for assistant context with hints about the person and a list of evidence that
 * depends on the kind of request. readAssistantContext is the way in; it passes the request to
 * evidenceFor, whose switch picks and orders blocks from the nutrition, plan and training modules
 * and from the small builders here. A block names a tool and the arguments it stands for, next to
 * the data already read. The builders share no state but the workspace they are given, and their
 * order in a list is part of the result.
 */
import type { AssistantContext, AssistantContextRequest } from '@/contract/assistant/context'
import { assistantToolNames as tools } from '@/contract/assistant/tools'
import { enduranceSportForExercise, findEnduranceSport } from '@/contract/endurance/sports'
import type { SleepPeriod } from '@/contract/reads/sleep'
import { ActivityTargetMetric } from '@/contract/records/activityTargets'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { TargetMetric } from '@/contract/records/target'
import { RecordType, SessionDomain } from '@/contract/records/timelineEntity'
import { PlanItemKind } from '@/contract/records/vocabulary'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import { daysBetween } from '@/foundation/dates/dayKeys'
import { nightAsleepMinutes } from '@/foundation/health/sleepNight'
import { comparableReadings } from '../health/countedReadings'
import { sleepMetric } from '../health/sleepNights'
import { sleepOverview } from '../health/sleepReads'
import { dailyActivityTargets } from '../profile/activityTargets'
import { currentBasics } from '../profile/currentBasics'
import { missingBasics } from '../profile/personBasics'
import { workspaceProfile } from '../profile/profileFacts'
import type { Workspace } from '../storage/workspace'
import { inKeptYears } from '../storage/years'
import { textOf } from '../wording/texts'
import { aboutMe } from './aboutMe'
import { type Evidence, evidence, lastDays } from './evidence'
import { dailyTotals, followedNutrients, mealInItsDay, nutritionTargetEvidence, recentMeals } from './nutritionEvidence'
import { activeGoals, oneGoal, planItem, wholePlan } from './planEvidence'
import { comingWeek, movementPlans, plannedMeals } from './plannedItems'
import {
  exerciseCategories,
  exerciseDefinition,
  exerciseHistoryEvidence,
  recentSessions,
  recovery,
  routines,
  sportProgress,
  trainingRecord,
  weeklyProgress,
  workoutDetail,
} from './trainingEvidence'

const { Movement } = SessionDomain
const mostReadings = 14
const mostOverviewDays = 14

/**
 * Takes the newest fourteen comparable readings and dates them by the person's local day. Without
 * readings the list is empty, and evidence() still calls it ready: it tests for a missing value,
 * not for an empty array.
 */
function readings(workspace: Workspace, metricCode: string): Evidence {
  const counted = comparableReadings(workspace, metricCode, { newestFirst: true, limit: mostReadings })
  const values = counted.map(({ at, body }) => ({
    date: workspace.dayOf(at),
    value: body.data.value,
    unit: body.data.unit,
  }))
  return evidence(tools.queryHistory, { metricCode, limit: mostReadings }, values)
}

/**
 * Falls back to the length of the recording when no sleep time can be told from it. The field name
 * changes with it, so time recorded is not taken for time asleep: 431.6 minutes asleep become
 * asleepMinutes 432, otherwise recordedMinutes is given.
 */
function asleepOrRecorded(main: SleepPeriod) {
  const asleep = nightAsleepMinutes([main])
  return asleep ? { asleepMinutes: Math.round(asleep.minutes) } : { recordedMinutes: Math.round(main.recordedMinutes) }
}

/** A night may have several recordings, from a watch and a phone or with a break: it is listed once. */
function nights(workspace: Workspace): Evidence {
  const { nights: known, legacyReadings } = sleepOverview(workspace)
  // Other sleeps of the same date are only counted: two of them give otherSleeps 2, and with none
  // the field is absent, since spreading false adds nothing.
  const values = known.map(({ date, main, additional }) => ({
    night: date,
    ...asleepOrRecorded(main),
    ...(additional.length > 0 && { otherSleeps: additional.length }),
  }))
  // These readings have a duration and no main or additional sleeps, so the duration is given as
  // it stands.
  const untimed = legacyReadings.map(({ observedAt, durationMinutes }) => ({
    night: workspace.dayOf(observedAt),
    asleepMinutes: durationMinutes,
  }))
  // The two lists are never mixed: older readings are used only if there is no night at all. The
  // cut keeps the first fourteen in the order that sleepOverview gave, as nothing here sorts.
  return evidence(
    tools.queryHistory,
    { metricCode: sleepMetric, limit: mostReadings },
    (values.length > 0 ? values : untimed).slice(0, mostReadings),
  )
}

function profile(workspace: Workspace): Evidence {
  // The sections are flattened into one object by fact code, so of two facts with the same code
  // the later one would win.
  const facts = workspaceProfile(workspace).sections.flatMap((section) => section.facts)
  const recorded = Object.fromEntries(facts.map(({ code, value }) => [code, value]))
  return evidence(tools.getProfileReview, {}, { recorded, missingBasics: missingBasics(currentBasics(workspace)) })
}

/**
 * Tries the metric as a nutrient first, then as sleep, then as anything else with readings. Iron,
 * for example, gives its target and the totals of the last fourteen days, for that one nutrient.
 */
function metric(workspace: Workspace, metricCode: string): Evidence[] {
  const nutrient = nutrientCatalogue.find(({ code }) => code === metricCode)?.code
  if (nutrient)
    return [nutritionTargetEvidence(workspace, [nutrient]), dailyTotals(workspace, lastDays(workspace, 14), [nutrient])]
  // Has to come before the general readings, which would list a night once for each of its
  // recordings.
  if (metricCode === sleepMetric) return [nights(workspace)]
  const activity = dailyActivityTargets(workspace).find((entry) => entry.metricCode === metricCode)
  // Without a matching activity target that block is left out, not reported as unavailable. Active
  // minutes are told as weekly progress over all movement in place of single readings.
  return [
    ...(activity ? [evidence(tools.getTargets, { metricCode }, { mode: activity.mode, target: activity.target })] : []),
    metricCode === ActivityTargetMetric.Minutes ? weeklyProgress(workspace, Movement) : readings(workspace, metricCode),
  ]
}

function overview(
  workspace: Workspace,
  { domain, from, through = workspace.dayOf() }: Extract<AssistantContextRequest, { kind: 'overview' }>,
): Evidence[] {
  // Both ends count: from the 1st through the 4th is a difference of 3, so 4 days. A start after
  // the end is raised to 1 day, and without a start the span is fourteen.
  const days = from ? Math.max(1, daysBetween(from, through) + 1) : mostOverviewDays
  // Both ends may come from the request, so they go through inKeptYears before a period is built
  // from them. Its result isn't used.
  inKeptYears(workspace, through)
  if (from) inKeptYears(workspace, from)
  if (domain === 'nutrition') {
    // Nutrition is cut to fourteen days counted back from the end, so a request for thirty days
    // gets the last fourteen. An overview of a single day shows the meals planned for that day; a
    // longer one shows those of the coming week.
    const period = lastDays(workspace, Math.min(days, mostOverviewDays), through)
    const followed = followedNutrients(workspace)
    return [
      nutritionTargetEvidence(workspace, followed),
      dailyTotals(workspace, period, followed),
      recentMeals(workspace, period),
      days === 1 ? plannedMeals(workspace, through) : comingWeek(workspace, [PlanItemKind.Meal]),
    ]
  }
  // Unlike nutrition, the span isn't cut here: thirty days stay thirty.
  const period = lastDays(workspace, days, through)
  return [
    weeklyProgress(workspace, domain),
    recentSessions(workspace, domain, period),
    comingWeek(workspace, movementPlans),
  ]
}

const exercise = (workspace: Workspace, code: string) => [
  exerciseDefinition(workspace, code),
  exerciseHistoryEvidence(workspace, code),
]

/**
 * The week is a parameter so that a caller can narrow it and keep the order. The default, with
 * plan items of all kinds, is read only when none is passed.
 */
const planning = (workspace: Workspace, week = comingWeek(workspace)) => [
  week,
  activeGoals(workspace),
  routines(workspace),
  recentSessions(workspace, Movement),
]

/**
 * An exercise or sport that leads to no endurance sport loses the progress block and nothing else;
 * planning and recovery still follow. The week is limited to movement plans, so planned meals take
 * up no room.
 */
function endurance(workspace: Workspace, sport: ReturnType<typeof findEnduranceSport>): Evidence[] {
  return [
    ...(sport ? [sportProgress(workspace, sport.sport)] : []),
    ...planning(workspace, comingWeek(workspace, movementPlans)),
    recovery(workspace),
  ]
}

/** The most telling first: the app drops evidence from the end until the address fits. */
function evidenceFor(workspace: Workspace, request: AssistantContextRequest): Evidence[] {
  // There is no default case. As the return type excludes undefined, a new kind of request without
  // a case here is a type error under strict null checks.
  switch (request.kind) {
    case 'exercise_recording':
      return request.exerciseCode
        ? exercise(workspace, request.exerciseCode)
        : [recentSessions(workspace, Movement), routines(workspace), comingWeek(workspace, movementPlans)]
    case 'exercise':
      return [...exercise(workspace, request.exerciseCode), comingWeek(workspace, movementPlans)]
    case 'record': {
      const { recordType, recordId, instanceId } = request
      // Any type other than a meal is read as a training. The instanceId picks out an exercise for
      // the workout detail and has no effect on a meal.
      if (recordType === RecordType.Meal) return mealInItsDay(workspace, recordId)
      return [trainingRecord(workspace, recordId), ...workoutDetail(workspace, recordId, instanceId)]
    }
    case 'plan': {
      const { planItemId, planId } = request
      // Either id may be absent. With both, the item comes before its plan; with neither, the list
      // is empty and the coming week takes its place.
      const asked = [
        ...(planItemId ? planItem(workspace, planItemId) : []),
        ...(planId ? [wholePlan(workspace, planId)] : []),
      ]
      return asked.length > 0 ? asked : [comingWeek(workspace)]
    }
    case 'goal':
      return oneGoal(workspace, request.goalId)
    case 'goals':
      return [activeGoals(workspace), weeklyProgress(workspace, Movement)]
    case 'programs':
      return [weeklyProgress(workspace, Movement), activeGoals(workspace)]
    case 'exercises':
      return [recentSessions(workspace, Movement), routines(workspace), recovery(workspace)]
    case 'custom_exercise':
      return [exerciseCategories(workspace)]
    case 'muscle_load':
      return [recovery(workspace), recentSessions(workspace, Movement), comingWeek(workspace, movementPlans)]
    case 'week_review':
      return [activeGoals(workspace), comingWeek(workspace), weeklyProgress(workspace, Movement)]
    case 'hangboarding':
      return [
        exerciseHistoryEvidence(workspace, hangboardExerciseCode),
        recentSessions(workspace, Movement),
        recovery(workspace),
      ]
    case 'planning':
      return planning(workspace)
    case 'meal_recording':
      return [recentMeals(workspace, lastDays(workspace, 2)), nutritionTargetEvidence(workspace)]
    case 'profile':
      return [profile(workspace)]
    case 'energy_estimates':
      // Body weight comes first, then one block per id in the order of the request. An id that
      // this workspace doesn't have gives an unavailable block and doesn't stop the others.
      return [
        readings(workspace, TargetMetric.BodyWeight),
        ...request.recordIds.map((id) => trainingRecord(workspace, id)),
      ]
    case 'overview':
      return overview(workspace, request)
    case 'endurance_training':
    case 'endurance_review':
      return endurance(workspace, findEnduranceSport(request.sport))
    case 'endurance_programme':
      return endurance(workspace, enduranceSportForExercise(request.exerciseCode))
    case 'target':
      return metric(workspace, request.metricCode)
  }
}

/** What the assistant would otherwise have to read first. */
export function readAssistantContext(workspace: Workspace, request: AssistantContextRequest): AssistantContext {
  const { timezone, locale } = workspace.person()
  // The last two hints are worded in the person's locale. The date is the person's local day and
  // is given with the timezone, because generatedAt is in UTC and may fall on another day.
  return {
    generatedAt: workspace.now.toISOString(),
    handoffHints: [
      ...aboutMe(workspace, request),
      textOf(locale, 'assistantDiscussion.guidance.language'),
      textOf(locale, 'assistantDiscussion.guidance.today', { date: workspace.dayOf(), timezone }),
    ],
    evidence: evidenceFor(workspace, request),
  }
}
