/*
 * Moves this week's planned runs into a new plan that stands for one stage of a running programme.
 * The new plan is a copy of the one that the first run belongs to, with its own title, summary and
 * dates. It has to be added before the runs are saved, because they take its id. Without a planned
 * run this week, or without its plan, nothing is changed.
 */
import { randomUUID } from 'node:crypto'
import { EnduranceSport } from '@/contract/endurance/sports'
import { addDays, formatZonedDate, weekStart } from '@/foundation/dates/dayKeys'
import { spanOfDays, startOfDay } from '@/foundation/dates/wallClock'
import { keepProgramme, stageTitle } from '../endurance/training/enduranceProgramme'
import { planItemsBySport } from '../endurance/training/plannedSessions'
import { planItemKind, planKind } from '../plans/plans'
import type { Workspace } from '../storage/workspace'

/** This week's three runs are the eighth stage of her way to ten kilometres; she runs no others for it. */
export function putMaraOnRunningProgramme(workspace: Workspace): void {
  const { timezone } = workspace.person()
  const monday = weekStart(formatZonedDate(workspace.now, timezone))
  const where = [planItemsBySport.is(EnduranceSport.Running)]
  const runs = workspace.list(planItemKind, { where, ...spanOfDays(monday, addDays(monday, 7), timezone), limit: 3 })
  const trainingPlan = runs[0] && workspace.get(planKind, runs[0].body.planId)
  if (!trainingPlan) return

  // Weeks count from 0, so 7 means the eighth stage.
  const run = {
    id: randomUUID(),
    programmeId: 'ten-kilometre-base',
    week: 7,
    attempt: 0,
    status: 'active',
    reduced: false,
  }
  const planId = workspace.add(planKind, startOfDay(monday, timezone), {
    ...trainingPlan.body,
    revision: 1,
    title: stageTitle(workspace, run),
    summary: [...new Set(runs.map(({ body }) => body.title))].join(', '),
    validFrom: monday,
    validThrough: addDays(monday, 6),
  })
  // Only the plan id changes; the rest of each run's body stays.
  for (const { id, body } of runs) workspace.save(planItemKind, id, { ...body, planId })
  keepProgramme(workspace, EnduranceSport.Running, { planId, revision: 1, run })
}
