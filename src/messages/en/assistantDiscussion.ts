/*
 * Supplies the English wording for handing recent records and an optional note to an assistant.
 */
import type { MessageTree } from '../messageTree'

/**
 * `contextUnavailable` describes a failure that doesn't end the flow: the assistant can still be
 * opened and fetch the records itself.
 */
export const assistantDiscussion = {
  preparing: 'Preparing your recent records for the assistant…',
  contextUnavailable: 'Your recent records could not be prepared. The assistant can fetch them once it is open.',
  discuss: 'Discuss with assistant',
  discussShort: 'Discuss',
  description: 'Anything to add? (optional)',
  descriptionHint: 'Say what you want to talk about, or carry on in the assistant',
  shared: 'What will be shared',
} satisfies MessageTree
