/*
 * Describes the requests for climbing sessions, hangboard state and history, and guided sessions.
 * The reads and the climbing save take their answers unchecked, while a guided session's answer is
 * checked by its schema. Both hangboard writes return nothing on success and share one refusal
 * class; guided sessions have their own, so a screen can tell the two kinds apart.
 */
import { HangboardHistoryPageSchema, HangboardingStateSchema } from '@/contract/hangboard/hangboardingState'
import { HangboardPreferencesSaveSchema, HangboardProgrammeCommandSchema } from '@/contract/hangboard/programmes'
import {
  ClimbingSessionCommandSchema,
  ClimbingSessionResultSchema,
  StoredClimbingSessionSchema,
} from '@/contract/programmes/climbingSessions'
import { type TrainingHistoryQuery, TrainingHistoryQuerySchema } from '@/contract/reads/historyQuery'
import { toQueryParams } from '@/contract/reads/queryParams'
import { GuidedSessionResultSchema, GuidedSessionSubmissionSchema } from '@/contract/workouts/guidedSession'
import { GuidedSessionError, HangboardProgrammeError } from '@/contract/workouts/refusals'
import { historyAddress } from './address'
import { noAnswer, reads, writes } from './operation'

/** Climbing sessions, the hangboard and guided sessions. */
export const climbingOperations = {
  loadClimbingSessions: reads('climbing-sessions.php', { answer: StoredClimbingSessionSchema.array(), checked: false }),
  saveClimbingSession: writes('climbing-sessions.php', {
    request: ClimbingSessionCommandSchema,
    answer: ClimbingSessionResultSchema,
    checked: false,
    // Gives the caller just the stored session out of the answer. As the answer is not checked,
    // the session is passed on as it came.
    result: ({ session }) => session,
  }),
  loadHangboarding: reads('hangboarding.php', { answer: HangboardingStateSchema, checked: false }),
  loadHangboardHistory: reads('hangboard-history.php', {
    query: TrainingHistoryQuerySchema.extend(historyAddress),
    answer: HangboardHistoryPageSchema,
    // The query is converted without being parsed first, so its limits are not enforced here. The
    // server's schema also knows the `historyAddress` fields, which this parameter's type does not
    // offer.
    ask: (query: TrainingHistoryQuery) => toQueryParams(query),
    checked: false,
  }),
  saveHangboardPreferences: writes('hangboard-preferences.php', {
    request: HangboardPreferencesSaveSchema,
    refusal: HangboardProgrammeError,
    ...noAnswer,
  }),
  changeHangboardProgramme: writes('hangboard-programme.php', {
    request: HangboardProgrammeCommandSchema,
    refusal: HangboardProgrammeError,
    ...noAnswer,
  }),
  recordGuidedSession: writes('guided-session.php', {
    request: GuidedSessionSubmissionSchema,
    answer: GuidedSessionResultSchema,
    refusal: GuidedSessionError,
  }),
}
