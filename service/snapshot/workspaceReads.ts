/*
 * Gathers into one plain object, shaped as the workspace schema takes it in, what the views show
 * beside the plans. Inputs that several sections need, such as the latest readings, the
 * recordings, the meal days and the nutrient targets, are worked out once at the top and handed
 * on, so that the sections rest on the same data. The order of those steps follows their needs:
 * the weighing and the profile lead to the basics, and the basics to the context and the targets.
 * The returned object then places each result, some of them in two sections.
 */
import type { z } from 'zod'
import { WorkspaceSection } from '@/contract/reads/workspaceReads'
import { TargetMetric } from '@/contract/records/target'
import type { WorkspaceSchema } from '@/contract/sync/workspace'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { pregnancyOn } from '@/foundation/health/pregnancyProgress'
import { personExercises } from '../catalogue/personExercises'
import { cycleRead } from '../cycle/cycleRead'
import { goalsInSnapshot } from '../goals/goalsInSnapshot'
import { bodyRead, observationViews } from '../health/bodyRead'
import { nextCare } from '../health/careRead'
import { latestReadings } from '../health/countedReadings'
import { wellbeingRead } from '../health/wellbeingRead'
import { exerciseHistoryRead, movementRead, recentRecordings } from '../movement/movementRead'
import { muscleLoad } from '../movement/muscleLoad'
import { trainingStatus } from '../movement/trainingStatus'
import { countedOf } from '../movement/sessions'
import { energyRead } from '../nutrition/energyRead'
import { mealDays } from '../nutrition/mealDays'
import { nutrientTargets, nutritionRead } from '../nutrition/nutritionRead'
import { nutritionToday } from '../nutrition/nutritionToday'
import { planKind } from '../plans/plans'
import type { PlansInView } from '../plans/planSnapshot'
import { healthProfile } from '../profile/healthProfile'
import { basicsFrom } from '../profile/currentBasics'
import { workspaceProfile } from '../profile/profileFacts'
import { currentProgramChange } from '../programmes/personalProgram'
import { usualFocus } from '../programmes/programChanges'
import { programInSnapshot } from '../programmes/programs'
import { sourcesRead } from '../health/sourceDocuments'
import { timelineInSnapshot } from '../timeline/timelinePage'
import { weekReview } from '../week/weekReview'
import type { Workspace } from '../storage/workspace'

/** In the order in which the home screen offers them, after those that the programme puts first. */
const homeSections = [
  WorkspaceSection.Orientation,
  WorkspaceSection.NextPlan,
  WorkspaceSection.EnergyBalance,
  WorkspaceSection.Sleep,
  WorkspaceSection.GoalsSummary,
  WorkspaceSection.Stress,
  WorkspaceSection.Care,
  WorkspaceSection.BodyContext,
  WorkspaceSection.RecentUpdates,
]
/**
 * Cuts the body context alone. The observations carry the full list, so these first readings turn
 * up in both places.
 */
const contextReadings = 3

/** What the views read beside the plans. */
export function workspaceReads(workspace: Workspace, plans: PlansInView): z.input<typeof WorkspaceSchema> {
  const { timezone, locale } = workspace.person()
  // The day as the person's own timezone has it, since a pregnancy is counted by calendar days: at
  // 23:30 UTC on 1 May it is already 2 May in Berlin.
  const today = formatZonedDate(workspace.now, timezone)
  const latest = latestReadings(workspace)
  const recordings = recentRecordings(workspace)
  // Derived from the recordings above. Energy and training status get just these counted ones,
  // while the movement read takes both lists.
  const trainings = countedOf(recordings)
  const days = mealDays(workspace)
  const profile = workspaceProfile(workspace)
  // The first body weight in the list is taken, so its order matters if there are several. Without
  // one, the basics are worked out from null.
  const weighing = latest.find(({ body }) => body.data.metricCode === TargetMetric.BodyWeight)
  const basics = basicsFrom(workspace, profile, weighing?.body.data.value ?? null)
  const context = { locale, exercises: personExercises(workspace), weight: basics.weight }
  const targets = nutrientTargets(workspace, basics)
  const program = programInSnapshot(workspace)
  const goals = goalsInSnapshot(workspace)
  const wellbeing = wellbeingRead(workspace)
  const readings = observationViews(workspace, latest, basics)
  // The usual focus steps in only where the change leaves the focus undefined; an empty list stays
  // empty. Without a programme the focus goes unused, because nothing is featured then.
  const { focus = usualFocus } = currentProgramChange(workspace, basics)
  // Whoever follows a programme finds there, too, what it asks of them now.
  const featured = new Set(program ? [...focus, WorkspaceSection.Orientation] : [])

  // A set keeps the place where a value first came in, so featured sections lead and aren't
  // repeated further down. With a programme whose focus is Sleep, the list runs Sleep,
  // Orientation, NextPlan, EnergyBalance, GoalsSummary and so on, the first two marked as
  // featured. In the profile, the health fields are spread last and win over workspace fields of
  // the same name.
  return {
    hasPlanHistory: workspace.list(planKind, { limit: 1 }).length > 0,
    hasGoalHistory: goals.length > 0,
    weekReview: weekReview(workspace),
    current: {
      sections: [...new Set([...featured, ...homeSections])].map((code) => ({ code, featured: featured.has(code) })),
      nutritionToday: nutritionToday(workspace, days, targets),
      wellbeing,
      nextCare: nextCare(workspace),
      energy: energyRead(
        workspace,
        basics,
        days,
        trainings,
        context,
        // One that needs a caution is nothing to be measured by.
        targets.find(({ code, caution }) => code === 'energy' && !caution)?.target ?? null,
      ),
      trainingStatus: trainingStatus(workspace, trainings, muscleLoad(workspace, trainings, context), context),
      bodyContext: readings.slice(0, contextReadings),
      pregnancy: pregnancyOn(today, basics.dueDate),
    },
    program,
    goals,
    nutrition: nutritionRead(workspace, basics, targets, days, program?.phaseStart ?? null),
    movement: movementRead(workspace, { recordings, trainings }, plans, context),
    exerciseHistory: exerciseHistoryRead(workspace),
    timeline: timelineInSnapshot(workspace),
    profile: { ...profile, ...healthProfile(workspace, targets, basics, program) },
    observations: readings,
    body: { ...bodyRead(workspace, latest, basics), wellbeing, cycle: cycleRead(workspace, 'recent') },
    sources: sourcesRead(workspace),
  }
}
