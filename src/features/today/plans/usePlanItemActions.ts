import { computed } from 'vue'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { useAssistantDiscussion } from '@/core/assistant/assistantDiscussion'
import { planItemActions } from './planItemActions'
import { usePlanNow } from './usePlanNow'

/** What the person may do with a plan item by now. */
export function usePlanItemActions(item: () => PlanItem) {
  const now = usePlanNow()
  const discussion = useAssistantDiscussion()
  const allowed = computed(() => planItemActions(item(), now.value))
  /** Before its time there may be nothing to say about how it went. */
  const hasOutcome = computed(
    () =>
      item().status !== PlanItemStatus.Pending || allowed.value.complete || allowed.value.skip || discussion !== null,
  )
  return { allowed, hasOutcome }
}
