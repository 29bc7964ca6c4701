/*
 * Yields a single 20:50 event, when the history is 30 days old, that sets a daily minimum of 90
 * for protein; at other ages the list is empty.
 */
import { ThresholdOperator } from '@/contract/records/target'
import { setNutritionTarget } from '../nutrition/nutritionPreferences'
import { Workspace } from '../storage/workspace'
import type { DiaryEvent } from './diary'

const proteinTargetBegan = 30

/** Strength training asks for more protein than the general reference value gives. */
export function maraNutritionTargetEvents(workspace: Workspace, _day: string, age: number): DiaryEvent[] {
  if (age !== proteinTargetBegan) return []
  // The workspace is rebuilt with the event's time as its clock.
  const write = (at: string) =>
    setNutritionTarget(new Workspace(workspace.database, workspace.account, new Date(at)), {
      requestId: '',
      metricCode: 'protein',
      target: { operator: ThresholdOperator.Minimum, value: 90 },
    })
  return [{ time: '20:50', write }]
}
