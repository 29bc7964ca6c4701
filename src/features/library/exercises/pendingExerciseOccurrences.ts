import { PlanItemStatus } from '@/contract/records/vocabulary'
import { parseInstant } from '@/foundation/dates/instants'

interface PlannedOccurrence {
  readonly status: string
  readonly scheduledAt: string | null
  readonly plannedExerciseInstanceId: string
}

/** What of a planned exercise is still ahead. The one that the person came for stays, however late they are. */
export const pendingExerciseOccurrences = <Occurrence extends PlannedOccurrence>(
  occurrences: readonly Occurrence[],
  now: number,
  selectedInstanceId?: string | null,
): Occurrence[] =>
  occurrences.filter(
    ({ status, scheduledAt, plannedExerciseInstanceId }) =>
      status === PlanItemStatus.Pending &&
      (!Number.isFinite(now) ||
        plannedExerciseInstanceId === selectedInstanceId ||
        !scheduledAt ||
        parseInstant(scheduledAt).getTime() > now),
  )
