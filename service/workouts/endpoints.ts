/*
 * Binds the operations on live workouts, recording and editing to the functions that answer them.
 * Edits of one exercise and of a whole session both end in editSession, so the same rules apply to
 * them.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { previousSets, recordExercise } from './exerciseRecording'
import { workoutCommand, workoutRead } from './live/workoutSession'
import { editSession, readExerciseEdit, readSessionEdit } from './recordedEdits'

const editing = {
  domains: ['movement', 'nutrition', 'recovery'],
  // An edit is told apart by the id that its sender gave it.
  clientId: ({ mutationId }: { mutationId: string }) => mutationId,
} as const

export const workoutEndpoints: readonly Endpoint[] = [
  workoutRead,
  workoutCommand,

  answering(operations.loadRecordingDefaults, (workspace, { exerciseCode, variant }) => ({
    sets: previousSets(workspace, exerciseCode, variant),
  })),
  answering(operations.recordExercise, {
    domains: ['movement', 'nutrition', 'recovery'],
    // A request that is sent again under the same id leads to the same record.
    clientId: ({ requestId }) => requestId,
    run: recordExercise,
  }),

  answering(operations.loadSessionEdit, readSessionEdit),
  answering(operations.saveSessionEdit, {
    ...editing,
    run: editSession,
  }),
  answering(operations.loadExerciseEdit, readExerciseEdit),
  answering(operations.saveExerciseEdit, {
    ...editing,
    // The edit of one exercise is wrapped as a session edit with a list of one.
    run: (workspace, { edit, ...command }) =>
      editSession(workspace, { ...command, edit: { ...edit, exercises: [edit] } }),
  }),
]
