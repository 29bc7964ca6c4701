import { enduranceFromPrescription } from '@/contract/endurance/enduranceConversion'
import { type EnduranceSport, enduranceSportForExercise } from '@/contract/endurance/sports'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { trainings } from '../../movement/trainings'
import { planItemKind, type StoredPlanItem } from '../../plans/plans'
import { recordIndex } from '../../storage/recordIndex'
import type { Workspace } from '../../storage/workspace'
import { activitiesOf } from '../enduranceActivities'

const sportsOf = ({ workout }: StoredPlanItem) =>
  (workout?.blocks ?? []).flatMap(({ exercises }) =>
    exercises.flatMap(({ exerciseCode }) => enduranceSportForExercise(exerciseCode)?.sport ?? []),
  )

export const planItemsBySport = recordIndex(planItemKind, 'endurance_sport', sportsOf)

export function isEnduranceItem(workspace: Workspace, planItemId: number): boolean {
  const item = workspace.get(planItemKind, planItemId)
  return item !== undefined && sportsOf(item.body).length > 0
}

/** The exercises of a plan item that belong to the sport, with their steps and how often their block is done. */
export const plannedActivities = ({ workout }: StoredPlanItem, sport: EnduranceSport) =>
  (workout?.blocks ?? []).flatMap(({ exercises, repeatCount }) =>
    exercises
      .filter(({ exerciseCode }) => enduranceSportForExercise(exerciseCode)?.sport === sport)
      .map(({ exerciseCode, prescription, plannedExerciseInstanceId }) => ({
        instanceId: Number(plannedExerciseInstanceId),
        prescription: enduranceFromPrescription(exerciseCode, prescription),
        repeatCount,
      })),
  )

/** The records that were linked to a plan item, and how many activities of the sport they hold. */
export function recordedFor(workspace: Workspace, item: StoredPlanItem, sport: EnduranceSport) {
  const ids = item.status === PlanItemStatus.Completed ? (item.outcomeRecordIds ?? []) : []
  const records = ids.flatMap((id) => trainings.find(workspace, Number(id)) ?? [])
  return { recordIds: records.map(({ id }) => id), activities: activitiesOf(records, sport).length }
}
