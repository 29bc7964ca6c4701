import { z } from 'zod'
import { HangboardHistoryPageSchema, HangboardingStateSchema } from '@/contract/hangboard/hangboardingState'
import { HangboardPreferencesSchema, HangboardProgrammeCommandSchema } from '@/contract/hangboard/programmes'
import {
  ClimbingSessionCommandSchema,
  ClimbingSessionResultSchema,
  StoredClimbingSessionSchema,
} from '@/contract/programmes/climbingSessions'
import { TrainingHistoryQuerySchema } from '@/contract/reads/historyQuery'
import { GuidedSessionResultSchema, GuidedSessionSubmissionSchema } from '@/contract/workouts/guidedSession'
import { type Endpoint, read, write } from '../http/endpoint'
import { historyAddress } from '../records/historyPage'
import { changeClimbingSession, climbingSessions } from './climbingSessions'
import { recordGuidedSession } from './guidedSession'
import { hangboardPreferencesKind, readHangboarding } from './hangboarding'
import { hangboardHistoryPage } from './hangboardLogs'
import { changeHangboardProgramme } from './hangboardProgramme'

const guidedSession: Endpoint = {
  file: 'guided-session.php',
  post: write({
    request: GuidedSessionSubmissionSchema,
    answer: GuidedSessionResultSchema,
    domains: ['movement', 'nutrition', 'recovery'],
    clientId: ({ request }) => request.sessionId,
    run: (workspace, submission) => ({ recordId: recordGuidedSession(workspace, submission) }),
  }),
}

const hangboarding: Endpoint = {
  file: 'hangboarding.php',
  get: read({ answer: HangboardingStateSchema, run: readHangboarding }),
}

const history: Endpoint = {
  file: 'hangboard-history.php',
  get: read({
    query: TrainingHistoryQuerySchema.extend(historyAddress),
    answer: HangboardHistoryPageSchema,
    run: hangboardHistoryPage,
  }),
}

const preferences: Endpoint = {
  file: 'hangboard-preferences.php',
  post: write({
    request: HangboardPreferencesSchema,
    answer: z.null(),
    domains: [],
    run(workspace, boards) {
      workspace.saveSetting(hangboardPreferencesKind, boards)
      return null
    },
  }),
}

const programme: Endpoint = {
  file: 'hangboard-programme.php',
  post: write({
    request: HangboardProgrammeCommandSchema,
    answer: z.null(),
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: changeHangboardProgramme,
  }),
}

const sessions: Endpoint = {
  file: 'climbing-sessions.php',
  get: read({ answer: StoredClimbingSessionSchema.array(), run: climbingSessions }),
  post: write({
    request: ClimbingSessionCommandSchema,
    answer: ClimbingSessionResultSchema,
    domains: [],
    clientId: ({ requestId }) => requestId,
    run: (workspace, command) => ({ session: changeClimbingSession(workspace, command) }),
  }),
}

export const climbingEndpoints: readonly Endpoint[] = [
  guidedSession,
  hangboarding,
  history,
  preferences,
  programme,
  sessions,
]
