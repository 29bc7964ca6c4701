/*
 * Picks the goals with a race and a target date whose status is active or paused, and sorts them
 * by that date.
 */
import type { Race } from '@/contract/reads/movementProgress'
import { GoalStatus } from '@/contract/records/vocabulary'
import { goalKind } from '../goals/goals'
import type { Workspace } from '../storage/workspace'

/** The races that the person is still working towards, the nearest first. */
export function raceGoals(workspace: Workspace): Race[] {
  const races = workspace.list(goalKind).flatMap(({ id, body: { status, definition } }) => {
    const { race, title, startsOn, targetOn } = definition
    if (!race || !targetOn || (status !== GoalStatus.Active && status !== GoalStatus.Paused)) return []
    return { ...race, goalId: id, goalRevisionId: id, title, status, startsOn, raceOn: targetOn }
  })
  // Day keys such as 2026-06-28 put the year first, so comparing them as text gives the order of
  // the dates.
  return races.sort((first, second) => first.raceOn.localeCompare(second.raceOn))
}
