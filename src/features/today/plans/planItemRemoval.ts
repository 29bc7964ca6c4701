import { shallowReactive } from 'vue'
import type { CompanionStore } from '@/app/store/companionStore'
import type { PlanItem } from '@/contract/sync/planItem'

/**
 * Why items could not be removed, in the server's words if it has any, by plan item. It is kept here because a card may
 * be gone, or made anew, before the answer comes.
 */
const failures = shallowReactive(new Map<string, string | null>())

export const planItemRemovalFailure = (itemId: string): { readonly detail: string | null } | undefined => {
  const detail = failures.get(itemId)
  return detail === undefined ? undefined : { detail }
}

/** Tells whether the item was removed, or waits for the person's confirmation. */
export async function removePlanItem(
  { removals }: Pick<CompanionStore, 'removals'>,
  { id, title }: Pick<PlanItem, 'id' | 'title'>,
): Promise<boolean> {
  failures.delete(id)
  const accepted = await removals.request({ kind: 'planItem', planItemId: id }, title)
  if (!accepted) failures.set(id, removals.state.failure?.detail ?? null)
  return accepted
}
