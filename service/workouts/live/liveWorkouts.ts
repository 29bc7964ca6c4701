import type { RecordingVisibility } from '@/contract/social/social'
import { isLiveWorkout } from '@/contract/workouts/workoutParts'
import type { WorkoutDescriptions, WorkoutSession } from '@/contract/workouts/workoutSession'
import { recordIndex } from '../../storage/recordIndex'
import { kind, type Stored, type Workspace } from '../../storage/workspace'

export interface StoredWorkout extends Omit<WorkoutSession, keyof WorkoutDescriptions | 'serverTime'> {
  /** Who may see its record, as chosen at the finish. */
  visibility?: RecordingVisibility
}

/** Dated by its start, with the app's session id as its external id. An ended one stays, to be read by that id. */
export const workoutKind = kind<StoredWorkout>('live_workout')
const workoutsByState = recordIndex(workoutKind, 'state', (workout) => (isLiveWorkout(workout) ? ['live'] : []))

export const currentWorkout = (workspace: Workspace): Stored<StoredWorkout> | undefined =>
  workspace.list(workoutKind, { where: [workoutsByState.is('live')], newestFirst: true, limit: 1 })[0]

export function workoutById(workspace: Workspace, sessionId: string): Stored<StoredWorkout> | undefined {
  const id = workspace.idOfImported(workoutKind, sessionId)
  return id === undefined ? undefined : workspace.get(workoutKind, id)
}
