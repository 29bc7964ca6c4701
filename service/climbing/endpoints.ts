/*
 * Connects the climbing operations of the contract with the functions that carry them out.
 * Operations that only read are given as a bare function; those that write are objects with their
 * domains, a `run` and, for most of them, an id that the client has chosen.
 */
import { operations } from '@/contract/operations/operations'
import { withOthersChanges } from '@/contract/sync/withOthersChanges'
import { answering, type Endpoint } from '../http/endpoint'
import { changeClimbingSession, climbingSessions } from './climbingSessions'
import { recordGuidedSession } from './guidedSession'
import { hangboardPreferences, hangboardPreferencesKind, readHangboarding } from './hangboarding'
import { hangboardHistoryPage } from './hangboardLogs'
import { changeHangboardProgramme } from './hangboardProgramme'

export const climbingEndpoints: readonly Endpoint[] = [
  answering(operations.recordGuidedSession, {
    domains: ['movement', 'nutrition', 'recovery'],
    // A guided session is identified by its own id, where the other commands use their request id.
    clientId: ({ request }) => request.sessionId,
    run: (workspace, submission) => ({ recordId: recordGuidedSession(workspace, submission) }),
  }),

  answering(operations.loadHangboarding, readHangboarding),
  answering(operations.loadHangboardHistory, hangboardHistoryPage),
  answering(operations.saveHangboardPreferences, {
    domains: [],
    run(workspace, { boards: sent, replaces }) {
      // Merges the sent boards with the stored ones, with the help of `replaces`, so that the
      // setting isn't simply overwritten.
      const boards = withOthersChanges(hangboardPreferences(workspace).boards, sent, replaces)
      workspace.saveSetting(hangboardPreferencesKind, { boards })
      return null
    },
  }),
  answering(operations.changeHangboardProgramme, {
    domains: ['movement'],
    clientId: ({ requestId }) => requestId,
    run: changeHangboardProgramme,
  }),

  answering(operations.loadClimbingSessions, climbingSessions),
  answering(operations.saveClimbingSession, {
    domains: [],
    clientId: ({ requestId }) => requestId,
    // After a deletion the answer holds null for the session.
    run: (workspace, command) => ({ session: changeClimbingSession(workspace, command) }),
  }),
]
