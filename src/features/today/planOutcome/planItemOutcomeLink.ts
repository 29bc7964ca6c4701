/*
 * Turns a completed plan item into a link to what was recorded for it, trying its record ids in
 * order against the workspace's meals or sessions, as the item's kind demands.
 */
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem } from '@/contract/sync/planItem'
import { type LocatedSession, sessionLocation } from '@/features/library/exercises/sessionLocation'
import { mealLink } from '@/features/nutrition/routes'
import type { TextFunction } from '@/foundation/formatting/textFunction'

export interface PlanItemOutcomeLink {
  readonly href: string
  readonly label: string
}

interface Outcomes {
  readonly nutrition: { readonly meals: readonly { readonly id: string }[] }
  readonly movement: { readonly sessions: readonly LocatedSession[] }
}

/** The recording that completed a plan item; the first that the workspace still holds. */
export function planItemOutcomeLink(
  { status, kind, outcomeRecordIds = [] }: Pick<PlanItem, 'status' | 'kind' | 'outcomeRecordIds'>,
  workspace: Outcomes | null | undefined,
  text: TextFunction,
): PlanItemOutcomeLink | undefined {
  if (status !== PlanItemStatus.Completed || !workspace) return undefined
  for (const recordId of outcomeRecordIds) {
    const isRecord = ({ id }: { id: string }) => id === recordId
    // A meal's link needs just the id, so it is enough to know that the meal is there. Ids that
    // the workspace doesn't hold are passed over.
    if (kind === PlanItemKind.Meal && workspace.nutrition.meals.some(isRecord)) {
      const label = text('common.openIn', { destination: text('common.nutrition') })
      return { href: mealLink(recordId), label }
    }
    // A session's address is built from the session itself, so the record is fetched here. Other
    // kinds match nothing and end in undefined.
    const session = kind === PlanItemKind.Training ? workspace.movement.sessions.find(isRecord) : undefined
    if (session) return { href: sessionLocation(session), label: text('plans.viewRecordedSession') }
  }
  return undefined
}
