import type { CompanionSnapshot } from '@/contract/sync/snapshot'

const checked = new WeakSet<CompanionSnapshot>()

/** Marks what a schema has made. A snapshot is never changed in place, so it need not be checked again. */
export function markChecked(snapshot: CompanionSnapshot): CompanionSnapshot {
  checked.add(snapshot)
  return snapshot
}

export const isChecked = (snapshot: CompanionSnapshot): boolean => checked.has(snapshot)
