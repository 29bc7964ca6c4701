/*
 * Names where a piece of information came from, keeping the assistant's own conclusions apart from
 * what a conversation said.
 */
import type { MessageTree } from '../messageTree'

export const provenance = {
  conversation: 'Conversation',
  currentSince: 'Current since',
  document: 'Document',
  import: 'Import',
  inference: 'Assistant’s conclusion',
  integration: 'Connected app',
  recorded: 'Recorded on',
} satisfies MessageTree
