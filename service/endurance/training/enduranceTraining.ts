/*
 * Gathers what the training page of one sport needs: routines, planned sessions, the state of the
 * programme and the evidence for its review. All of it is read from the workspace and nothing is
 * changed. Planned sessions come from every plan with the sport, while the programme's own dates
 * come only from the plan of its current stage.
 */
import { EndurancePrescriptionSchema } from '@/contract/endurance/endurancePrescription'
import { type EnduranceSport, findEnduranceSport } from '@/contract/endurance/sports'
import type { EndurancePlannedSession, EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import { addDays } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { zonedDateAndTime } from '@/foundation/dates/zonedDateAndTime'
import { listSessions } from '../../movement/sessions'
import { trainingsByExercise } from '../../movement/trainings'
import { planItemKind } from '../../plans/plans'
import { plannedDaysBack } from '../../plans/planSnapshot'
import { itemsOfPlan } from '../../plans/sessionPlans'
import { routinesAfter } from '../../routines/routinePage'
import { savedRoutines } from '../../routines/savedRoutines'
import type { Workspace } from '../../storage/workspace'
import { currentProgramme, stageEvidence } from './enduranceProgramme'
import { planItemsBySport, plannedActivities } from './plannedSessions'

const mostSessions = 100
const recentRecords = 10

function plannedSessions(workspace: Workspace, sport: EnduranceSport): EndurancePlannedSession[] {
  // As far back as the snapshot, whose plan items link to this page. No further: it offers the oldest open session.
  const from = startOfDay(addDays(workspace.dayOf(), -plannedDaysBack), workspace.person().timezone)
  // The limit counts plan items, not sessions: an item with two exercises of the sport yields two
  // entries.
  const items = workspace.list(planItemKind, { where: [planItemsBySport.is(sport)], from, limit: mostSessions })
  return items.flatMap(({ id, at, body }) =>
    plannedActivities(body, sport).flatMap(({ instanceId, prescription }) => {
      // A prescription that doesn't fit the schema is left out, so one such item doesn't cost the
      // person the whole page.
      const checked = EndurancePrescriptionSchema.safeParse(prescription).data
      const { planId, title, status, stateVersion } = body
      const plan = { planItemId: id, stateVersion, plannedExerciseInstanceId: instanceId }
      return checked ? { planId, title, status, scheduledAt: at, prescription: checked, plan } : []
    }),
  )
}

function programmeState(workspace: Workspace, sport: EnduranceSport): EnduranceTrainingRead['programme'] {
  const current = currentProgramme(workspace, sport)
  if (!current) return null
  const { timezone } = workspace.person()
  const { programmeId, week, status, reduced, calendar } = current.run
  // The run is rebuilt from named fields, which keeps its id, attempt count and notes out of the
  // answer. A new field of the run has to be added here to reach the page.
  return {
    ...current,
    run: { programmeId, week, status, reduced, calendar },
    sessions: itemsOfPlan(workspace, current.planId).map(({ at }) => zonedDateAndTime(at, timezone)),
  }
}

/** What the training page of a sport shows; `after` asks for a further page of routines. */
export function enduranceTraining(workspace: Workspace, sport: EnduranceSport, after?: string): EnduranceTrainingRead {
  // An unknown sport has no codes, so no routine matches.
  const codes = findEnduranceSport(sport)?.exerciseCodes ?? []
  const saved = savedRoutines(workspace).filter(({ exercises }) =>
    exercises.some(({ exerciseCode }) => codes.includes(exerciseCode)),
  )
  // Pages are cut after filtering, so routines of other sports take up no room on them.
  const { routines, nextCursor } = routinesAfter(saved, after)
  // The latest records of the sport, whether or not they belong to a plan; the counts in the
  // evidence concern the current stage alone.
  const recent = listSessions(workspace, {
    where: [trainingsByExercise.is(...codes)],
    newestFirst: true,
    limit: recentRecords,
  })
  return {
    routines,
    nextRoutineCursor: nextCursor,
    sessions: plannedSessions(workspace, sport),
    programme: programmeState(workspace, sport),
    evidence: { ...stageEvidence(workspace, sport), recordIds: recent.map(({ id }) => id) },
  }
}
