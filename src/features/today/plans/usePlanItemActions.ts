import { computed } from 'vue'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { useAssistantDiscussion } from '@/core/assistant/assistantDiscussion'
import { compareInstants, type DateValue } from '@/foundation/dates/instants'
import { usePlanNow } from './usePlanNow'

interface PlanItemActionAvailability {
  readonly complete: boolean
  readonly skip: boolean
  readonly reopen: boolean
  readonly restore: boolean
}

interface PlanItemSituation {
  readonly status: PlanItemStatus
  readonly kind: PlanItemKind
  readonly scheduledAt: string | null
  readonly hasRecording: boolean
  readonly substituted: boolean
}

/** What the person may do with a plan item now. Only training can be done ahead of its time. */
function planItemActionAvailability(
  { status, kind, scheduledAt, hasRecording, substituted }: PlanItemSituation,
  now: DateValue,
): PlanItemActionAvailability {
  const isDue = scheduledAt === null || compareInstants(scheduledAt, now) <= 0
  const isCancelled = status === PlanItemStatus.Cancelled
  const isSettled = status === PlanItemStatus.Completed || status === PlanItemStatus.Skipped
  const canComeBack = !substituted || kind === PlanItemKind.Meal || kind === PlanItemKind.Training
  return {
    complete: status !== PlanItemStatus.Completed && !isCancelled && (kind === PlanItemKind.Training || isDue),
    skip: status === PlanItemStatus.Pending && isDue,
    reopen: isSettled && canComeBack && (hasRecording || isDue),
    restore: isCancelled,
  }
}

/** The server's time counts, because the server decides too. */
export const planItemActions = (
  { status, kind, scheduledAt, outcomeRecordIds = [], substituted = false }: PlanItem,
  serverTime?: string | null,
): PlanItemActionAvailability =>
  planItemActionAvailability(
    { status, kind, scheduledAt, hasRecording: outcomeRecordIds.length > 0, substituted },
    serverTime ?? new Date(),
  )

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
