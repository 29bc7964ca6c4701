import type { SaveFailure } from '../guidedSessionDraft'

/** Where the save of a finished session stands. */
export interface ReviewState {
  /** Nothing was timed that could be saved. */
  empty: boolean
  busy: boolean
  locked: boolean
  failure?: SaveFailure
  completionMode?: 'record' | 'stage'
}
