import type { PlanItem } from '@/contract/sync/planItem'
import type { AssistantSubject } from '@/features/connections/assistantDiscussion'

export const planDiscussionSubject = ({ id, planId, kind, stateVersion }: PlanItem): AssistantSubject => ({
  kind: 'plan',
  planId,
  planItemId: id,
  itemKind: kind,
  stateVersion,
})
