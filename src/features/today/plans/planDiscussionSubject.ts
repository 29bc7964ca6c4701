/*
 * Picks from a plan item what identifies it, with its state version, as a subject for the
 * assistant.
 */
import type { PlanItem } from '@/contract/sync/planItem'
import type { AssistantSubject } from '@/core/assistant/assistantDiscussion'

export const planDiscussionSubject = ({ id, planId, kind, stateVersion }: PlanItem): AssistantSubject => ({
  kind: 'plan',
  planId,
  planItemId: id,
  itemKind: kind,
  stateVersion,
})
