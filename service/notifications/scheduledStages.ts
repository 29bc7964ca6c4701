/*
 * Collects what a notification needs to know about a planned stage: its title, its last day and
 * the page to open. The endurance sports and the hangboard lead from an active programme to its
 * plan by id, while `trainingBlock` starts from the newest plan and works back to its programme.
 * Both ways end in `pageOf`, and the block comes last in the joined list.
 */
import { enduranceSports, findEnduranceSport } from '@/contract/endurance/sports'
import { strengthExerciseCode, TrainingProgrammeId } from '@/contract/programmes/trainingProgrammes'
import { NotificationDestinationKind } from '@/contract/sync/notificationVocabulary'
import { paths } from '@/contract/sync/paths'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import { findProgramme } from '@/foundation/planning/trainingPlanTemplate'
import { hangboardProgramme } from '../climbing/hangboardProgramme'
import { currentProgramme } from '../endurance/training/enduranceProgramme'
import { planKind, plansByProgramme } from '../plans/plans'
import type { Workspace } from '../storage/workspace'
import type { ScheduledStage } from './planned'

/**
 * Strength leads to the page of all programmes; any other code is passed on as the id of an
 * activity.
 */
const pageOf = (exerciseCode: string): ScheduledStage['destination'] =>
  exerciseCode === strengthExerciseCode
    ? { kind: NotificationDestinationKind.Route, id: paths.trainingProgrammes }
    : { kind: NotificationDestinationKind.EnduranceActivity, id: exerciseCode }

/** The last block that was planned, until it is reviewed. */
function trainingBlock(workspace: Workspace): ScheduledStage[] {
  const where = [plansByProgramme.is(...Object.values(TrainingProgrammeId))]
  // The limit applies before the review is looked at: once the newest plan is reviewed, the result
  // is empty and no older plan takes its place.
  return workspace.list(planKind, { where, newestFirst: true, limit: 1 }).flatMap(({ body }) => {
    const { title, validThrough, planning } = body
    // The first exercise code of the template decides the page for the whole block.
    const [section] = findProgramme(planning?.command.programme?.templateId ?? '')?.exerciseCodes ?? []
    if (!section || planning?.review) return []
    return { title, lastDay: validThrough, destination: pageOf(findEnduranceSport(section)?.exerciseCode ?? section) }
  })
}

/** Of the programmes that are under way, and schedule one stage at a time. */
export function scheduledStages(workspace: Workspace): ScheduledStage[] {
  const programmes = [
    ...enduranceSports.map(({ sport, exerciseCode }) => ({
      exerciseCode,
      programme: currentProgramme(workspace, sport),
    })),
    { exerciseCode: hangboardExerciseCode, programme: hangboardProgramme(workspace) },
  ]
  const stages = programmes.flatMap(({ exerciseCode, programme }) => {
    // A programme that is missing or not active leaves `plan` falsy and drops out below.
    const plan = programme?.run.status === 'active' && workspace.get(planKind, programme.planId)
    return plan ? { title: plan.body.title, lastDay: plan.body.validThrough, destination: pageOf(exerciseCode) } : []
  })
  return [...stages, ...trainingBlock(workspace)]
}
