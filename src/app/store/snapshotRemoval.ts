import type { RecordRemovalTarget } from '@/contract/records/recordRemoval'
import type { PlanItem } from '@/contract/sync/planItem'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'

/** Entries taken out of a snapshot before the server has answered. */
export interface SnapshotRemoval {
  /** What is left. */
  readonly snapshot: CompanionSnapshot
  /** Puts them back, into whatever the snapshot has become meanwhile. */
  readonly restore: (current: CompanionSnapshot) => CompanionSnapshot
}

/** Each entry that `isRemoved` names returns to its old place, unless it is there again already. */
function putBack<Entry>(
  current: readonly Entry[],
  before: readonly Entry[],
  isRemoved: (entry: Entry) => boolean,
  idOf: (entry: Entry) => string,
): Entry[] {
  const present = new Set(current.map(idOf))
  const restored = [...current]
  before.forEach((entry, index) => {
    if (isRemoved(entry) && !present.has(idOf(entry))) restored.splice(index, 0, entry)
  })
  return restored
}

/** The items go with their places in the days and their reminders, which would refer to nothing. */
export function removePlanItems(
  before: CompanionSnapshot,
  isRemoved: (item: PlanItem) => boolean,
): SnapshotRemoval | null {
  const ids = new Set(before.items.filter(isRemoved).map((item) => item.id))
  if (ids.size === 0) return null
  const isGone = (id: string | null) => id !== null && ids.has(id)
  return {
    snapshot: {
      ...before,
      items: before.items.filter(({ id }) => !isGone(id)),
      days: before.days.map((day) => ({ ...day, itemIds: day.itemIds.filter((id) => !isGone(id)) })),
      deliveryIntents: before.deliveryIntents.filter(({ planItemId }) => !isGone(planItemId)),
    },
    restore: (current) => ({
      ...current,
      items: putBack(
        current.items,
        before.items,
        ({ id }) => isGone(id),
        ({ id }) => id,
      ),
      days: current.days.map((day) => {
        const itemIds = before.days.find(({ date }) => date === day.date)?.itemIds ?? []
        return { ...day, itemIds: putBack(day.itemIds, itemIds, isGone, String) }
      }),
      deliveryIntents: putBack(
        current.deliveryIntents,
        before.deliveryIntents,
        ({ planItemId }) => isGone(planItemId),
        ({ id }) => id,
      ),
    }),
  }
}

function removeRecord(before: CompanionSnapshot, recordId: string): SnapshotRemoval | null {
  const { workspace } = before
  if (!workspace) return null
  const { sessions } = workspace.movement
  const { meals } = workspace.nutrition
  const isGone = ({ id }: { id: string }) => id === recordId
  if (!sessions.some(isGone) && !meals.some(isGone)) return null

  const withEntries = (
    snapshot: CompanionSnapshot,
    changed: { sessions: typeof sessions; meals: typeof meals },
  ): CompanionSnapshot => ({
    ...snapshot,
    workspace: snapshot.workspace && {
      ...snapshot.workspace,
      movement: { ...snapshot.workspace.movement, sessions: changed.sessions },
      nutrition: { ...snapshot.workspace.nutrition, meals: changed.meals },
    },
  })
  const idOf = ({ id }: { id: string }) => id
  return {
    snapshot: withEntries(before, {
      sessions: sessions.filter((session) => !isGone(session)),
      meals: meals.filter((meal) => !isGone(meal)),
    }),
    restore: (current) =>
      withEntries(current, {
        sessions: putBack(current.workspace?.movement.sessions ?? [], sessions, isGone, idOf),
        meals: putBack(current.workspace?.nutrition.meals ?? [], meals, isGone, idOf),
      }),
  }
}

/** Null when the snapshot does not show the target as an entry of its own. */
export function removeTarget(before: CompanionSnapshot, target: RecordRemovalTarget): SnapshotRemoval | null {
  if (target.kind === 'planItem') return removePlanItems(before, ({ id }) => id === target.planItemId)
  return target.kind === 'record' ? removeRecord(before, target.recordId) : null
}
