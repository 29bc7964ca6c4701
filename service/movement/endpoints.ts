/*
 * Ties the movement operations of the contract to the functions that answer them. Some functions
 * take the workspace and input as they come; for others a small adapter unpacks the input, adds
 * the person's context or wraps the result in the shape the operation promises.
 */
import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { exerciseEvidence } from './exerciseEvidence'
import { mindfulnessProgress } from './mindfulnessProgress'
import { saveMovementPreferences } from './movementPreferences'
import { movementProgress } from './movementProgress'
import { recentTrainings } from './movementRead'
import { muscleLoad } from './muscleLoad'
import { personContext } from './personContext'
import { recordsSetBy } from './personalRecords'
import { changeProject } from './projects'
import { trainingHistoryPage } from './trainingHistory'

export const movementEndpoints: readonly Endpoint[] = [
  answering(operations.loadMovementProgress, movementProgress),
  answering(operations.loadSessionRecords, (workspace, { recordId }) => ({
    records: recordsSetBy(workspace, recordId, personContext(workspace)),
  })),
  answering(operations.saveMovementPreferences, {
    domains: ['movement'],
    // The two operations that change something are given as an object, with the domain they touch
    // declared beside the function to run.
    run: (workspace, { preferences }) => saveMovementPreferences(workspace, preferences),
  }),
  answering(operations.loadTrainingHistory, trainingHistoryPage),
  answering(operations.loadExerciseEvidence, (workspace, { code }) => exerciseEvidence(workspace, code)),
  answering(operations.changeExerciseProject, {
    domains: ['movement'],
    // changeProject returns a bare id, which is wrapped here because the answer is an object.
    run: (workspace, command) => ({ projectId: changeProject(workspace, command) }),
  }),
  answering(operations.loadMindfulnessProgress, (workspace, { weeks }) => mindfulnessProgress(workspace, weeks)),
  answering(operations.loadMuscleRecovery, (workspace) =>
    muscleLoad(workspace, recentTrainings(workspace), personContext(workspace)),
  ),
]
