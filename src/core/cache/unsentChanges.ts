import type { PlanItemEvent } from '@/contract/sync/planItemEvent'
import type { ConfirmationIssue } from '@/core/store/planItemConfirmations'

/** What an account has changed and the server has not answered for good. */
export interface UnsentChanges {
  readonly pendingCommands: readonly PlanItemEvent[]
  readonly confirmationIssues: readonly ConfirmationIssue[]
}

/** The same as it lies in the database, where another version of the app may have written it. */
export interface StoredChanges {
  pendingCommands?: unknown
  confirmationIssues?: unknown
  /** Changes that this version of the app cannot read. */
  setAside?: StoredChanges
}

export const fieldsOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? { ...value } : {}

export function listOf(value: unknown): unknown[] {
  if (Array.isArray(value)) return value
  return value === undefined || value === null ? [] : [value]
}

export const commandId = (command: unknown): unknown => fieldsOf(command).clientMutationId ?? JSON.stringify(command)
const itemOfIssue = (issue: unknown) => fieldsOf(fieldsOf(issue).command).planItemId ?? JSON.stringify(issue)

export const isEmpty = (changes: StoredChanges | undefined): boolean =>
  !changes ||
  (listOf(changes.pendingCommands).length + listOf(changes.confirmationIssues).length === 0 &&
    isEmpty(changes.setAside))

/** Both, each change once: what only the older holds comes first. */
export function joinChanges(older: StoredChanges | undefined, newer: StoredChanges | undefined): StoredChanges {
  const join = (field: keyof UnsentChanges, keyOf: (value: unknown) => unknown) => {
    const keys = new Set(listOf(newer?.[field]).map(keyOf))
    return [...listOf(older?.[field]).filter((value) => !keys.has(keyOf(value))), ...listOf(newer?.[field])]
  }
  const hasSetAside = !isEmpty(older?.setAside) || !isEmpty(newer?.setAside)
  return {
    pendingCommands: join('pendingCommands', commandId),
    confirmationIssues: join('confirmationIssues', itemOfIssue),
    ...(hasSetAside && { setAside: joinChanges(older?.setAside, newer?.setAside) }),
  }
}

/**
 * One window's queue with what waits in the others, in the order in which it was stored, so that the last tap on an
 * item is sent last. A kept command that this window knows and no longer holds has been answered.
 */
export function joinQueue(kept: unknown[], own: readonly PlanItemEvent[], known: ReadonlySet<unknown>): unknown[] {
  const rest = [...own]
  const joined = kept.flatMap((command) => {
    const id = commandId(command)
    return known.has(id) ? rest.splice(0, rest.findIndex((each) => each.clientMutationId === id) + 1) : [command]
  })
  return [...joined, ...rest]
}
