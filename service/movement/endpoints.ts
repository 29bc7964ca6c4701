import { z } from 'zod'
import { ExerciseEvidenceSchema } from '@/contract/reads/exerciseEvidence'
import { TrainingHistoryPageSchema } from '@/contract/reads/historyPage'
import { TrainingHistoryQuerySchema } from '@/contract/reads/historyQuery'
import { MindfulnessProgressSchema } from '@/contract/reads/mindfulnessProgress'
import { MovementProgressSchema } from '@/contract/reads/movementProgress'
import { MovementPreferencesPatchSchema, MovementPreferencesSchema } from '@/contract/records/movementPreferences'
import { MuscleLoadSchema } from '@/contract/records/muscleLoad'
import { weeksInAddress } from '../http/address'
import { type Endpoint, read, write } from '../http/endpoint'
import { historyAddress } from '../records/historyPage'
import { exerciseEvidence } from './exerciseEvidence'
import { mindfulnessProgress } from './mindfulnessProgress'
import { saveMovementPreferences } from './movementPreferences'
import { movementProgress } from './movementProgress'
import { recentTrainings } from './movementRead'
import { muscleLoad } from './muscleLoad'
import { personContext } from './personContext'
import { exerciseProject } from './projects'
import { trainingHistoryPage } from './trainingHistory'
import { SessionRecordsSchema } from '@/contract/reads/movementProgress'
import { recordsSetBy } from './personalRecords'

const movementProgressRead: Endpoint = {
  file: 'movement-progress.php',
  get: read({
    query: z.object({ weeks: weeksInAddress, includeRecords: z.stringbool().default(true) }),
    answer: MovementProgressSchema,
    run: movementProgress,
  }),
}

const sessionRecordsRead: Endpoint = {
  file: 'session-records.php',
  get: read({
    query: z.object({ recordId: z.coerce.number().int().positive() }),
    answer: SessionRecordsSchema,
    run: (workspace, { recordId }) => ({ records: recordsSetBy(workspace, recordId, personContext(workspace)) }),
  }),
}

const movementPreferencesWrite: Endpoint = {
  file: 'movement-preferences.php',
  post: write({
    request: z.object({ preferences: MovementPreferencesPatchSchema }),
    answer: MovementPreferencesSchema,
    domains: ['movement'],
    run: (workspace, { preferences }) => saveMovementPreferences(workspace, preferences),
  }),
}

const trainingHistory: Endpoint = {
  file: 'companion-training-history.php',
  get: read({
    query: TrainingHistoryQuerySchema.extend(historyAddress),
    answer: TrainingHistoryPageSchema,
    run: trainingHistoryPage,
  }),
}

const exerciseEvidenceRead: Endpoint = {
  file: 'exercise.php',
  get: read({
    query: z.object({ code: z.string(), view: z.literal('evidence') }),
    answer: ExerciseEvidenceSchema,
    run: (workspace, { code }) => exerciseEvidence(workspace, code),
  }),
}

const mindfulnessProgressRead: Endpoint = {
  file: 'mindfulness-progress.php',
  get: read({
    query: z.object({ weeks: weeksInAddress }),
    answer: MindfulnessProgressSchema,
    run: (workspace, { weeks }) => mindfulnessProgress(workspace, weeks),
  }),
}

const recovery: Endpoint = {
  file: 'recovery.php',
  get: read({
    answer: MuscleLoadSchema,
    run: (workspace) => muscleLoad(workspace, recentTrainings(workspace), personContext(workspace)),
  }),
}

export const movementEndpoints: readonly Endpoint[] = [
  movementProgressRead,
  sessionRecordsRead,
  movementPreferencesWrite,
  trainingHistory,
  exerciseEvidenceRead,
  exerciseProject,
  mindfulnessProgressRead,
  recovery,
]
