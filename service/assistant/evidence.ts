import { type AssistantContext, EvidenceStatus } from '@/contract/assistant/context'
import type { AssistantToolName } from '@/contract/assistant/tools'
import { addDays } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { rounded } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'

export type Evidence = AssistantContext['evidence'][number]

/** Evidence has to fit into an address, so it says nothing that its absence says too, and no needless digits. */
function compact(value: unknown): unknown {
  if (typeof value === 'number') return rounded(value)
  if (Array.isArray(value)) return value.map(compact)
  if (typeof value !== 'object' || value === null) return value
  const known = Object.entries(value).filter(([, field]) => field !== null && field !== undefined && field !== '')
  return Object.fromEntries(known.map(([name, field]) => [name, compact(field)]))
}

/**
 * What a tool would answer to these arguments. Without data, the thing that was asked for doesn't exist; a note says what
 * the data leaves out.
 */
export function evidence(
  source: AssistantToolName | `workspace/${string}`,
  asked: Record<string, unknown>,
  data: object | null | undefined,
  note?: string,
): Evidence {
  return data
    ? { source, arguments: asked, status: EvidenceStatus.Ready, data: compact(data), ...(note && { note }) }
    : { source, arguments: asked, status: EvidenceStatus.Unavailable, note: 'Not found; it may have been removed.' }
}

export type Period = { readonly fromDate: string; readonly toDate: string }

/** The days up to and including `toDate`. */
export const lastDays = (workspace: Workspace, days: number, toDate = workspace.dayOf()): Period => ({
  fromDate: addDays(toDate, 1 - days),
  toDate,
})

export const spanOf = (workspace: Workspace, { fromDate, toDate }: Period) =>
  spanOfDays(fromDate, addDays(toDate, 1), workspace.person().timezone)
