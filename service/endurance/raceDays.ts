import { EndurancePurpose } from '@/contract/endurance/endurancePrescription'
import { findEnduranceProgramme } from '@/contract/endurance/programmes'
import { EnduranceSport } from '@/contract/endurance/sports'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { addDays } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { goalKind } from '../goals/goals'
import { planItemKind } from '../plans/plans'
import { itemsOfPlan } from '../plans/sessionPlans'
import type { Workspace } from '../storage/workspace'
import { currentProgramme } from './training/enduranceProgramme'
import { planItemsBySport, plannedActivities } from './training/plannedSessions'

const { Running } = EnduranceSport

/** Of the goals that the person had not left aside by then. */
const fromGoals = (workspace: Workspace): string[] =>
  workspace.list(goalKind).flatMap(({ body: { definition, breaks = [] } }) => {
    const { race, targetOn } = definition
    if (!race || !targetOn) return []
    const isLeft = breaks.some(({ fromOn, untilOn }) => fromOn < targetOn && (untilOn === null || untilOn > targetOn))
    return isLeft ? [] : targetOn
  })

/** The finish date of the running programme, or else the earliest day on which it can reach its race. */
function fromProgramme(workspace: Workspace): string[] {
  const { run, planId } = currentProgramme(workspace, Running) ?? {}
  const { distanceMetres, weeks = [] } = findEnduranceProgramme(run?.programmeId ?? '') ?? {}
  if (!run || planId === undefined || run.status !== 'active' || distanceMetres === undefined) return []
  if (run.calendar) return [run.calendar.targetOn]
  const days = [workspace.dayOf(), ...itemsOfPlan(workspace, planId).map(({ at }) => workspace.dayOf(at))]
  return [addDays(days.sort().at(-1) ?? workspace.dayOf(), 7 * (weeks.length - 1 - run.week))]
}

/** The days of the person's running races, in order, as far as a goal, a programme or a plan between the days tells. */
export function raceDays(workspace: Workspace, from: string, through: string): string[] {
  const span = spanOfDays(from, addDays(through, 1), workspace.person().timezone)
  const planned = workspace
    .list(planItemKind, { where: [planItemsBySport.is(Running)], ...span })
    .filter(
      ({ body }) =>
        body.status !== PlanItemStatus.Cancelled &&
        body.status !== PlanItemStatus.Skipped &&
        plannedActivities(body, Running).some(({ prescription }) => prescription.purpose === EndurancePurpose.Race),
    )
    .map(({ at }) => workspace.dayOf(at))
  return [...fromGoals(workspace), ...fromProgramme(workspace), ...planned]
    .filter((day) => day >= from && day <= through)
    .sort()
}
