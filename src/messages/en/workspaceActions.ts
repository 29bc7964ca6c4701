/*
 * English labels for marking something as not done and for changing a goal's state, plus one
 * failure notice.
 */
import type { MessageTree } from '../messageTree'

/**
 * No text here has a placeholder or plural forms.
 */
export const workspaceActions = {
  skip: 'Mark as not done',
  failed: 'This could not be confirmed. Check your connection and try again.',
  goalComplete: 'Complete goal',
  goalPause: 'Pause goal',
  goalReopen: 'Reopen goal',
  goalResume: 'Resume goal',
  goalRetire: 'End goal',
} satisfies MessageTree
