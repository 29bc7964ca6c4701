import { parsePlanItemEvent } from '@/contract/sync/planItemEventSchemas'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import type { ConfirmationIssue } from '@/core/store/planItemConfirmations'
import { fieldsOf, listOf, type StoredChanges, type UnsentChanges } from './unsentChanges'

function parseConfirmationIssue(value: unknown): ConfirmationIssue {
  if (typeof value !== 'object' || value === null) throw new Error('invalid_confirmation_issue')
  const { command, kind } = fieldsOf(value)
  if (kind !== 'conflict' && kind !== 'rejected') throw new Error('invalid_confirmation_issue_kind')
  return { command: parsePlanItemEvent(command), kind }
}

const serialiseConfirmationIssue = ({ command, kind }: ConfirmationIssue): ConfirmationIssue => ({
  command: parsePlanItemEvent(command),
  kind,
})

/** Reads what can be read, what was set aside before first; a value that fails for the first time is reported. */
function sortOut<Value>(setAside: unknown, stored: unknown, parse: (value: unknown) => Value) {
  const readable: Value[] = []
  const unreadable: unknown[] = []
  const read = (value: unknown, report: boolean) => {
    try {
      readable.push(parse(value))
    } catch (error) {
      unreadable.push(value)
      if (report) appBetaErrorReports.report('cache.unsentChange', error)
    }
  }
  for (const value of listOf(setAside)) read(value, false)
  for (const value of listOf(stored)) read(value, true)
  return { readable, unreadable }
}

/** What the device has kept, apart by whether this version of the app can read it. */
export function readChanges({ setAside, pendingCommands, confirmationIssues }: StoredChanges) {
  const commands = sortOut(setAside?.pendingCommands, pendingCommands, parsePlanItemEvent)
  const issues = sortOut(setAside?.confirmationIssues, confirmationIssues, parseConfirmationIssue)
  return {
    readable: { pendingCommands: commands.readable, confirmationIssues: issues.readable },
    unreadable: { pendingCommands: commands.unreadable, confirmationIssues: issues.unreadable },
  }
}

/** What is about to be kept. */
export const checkChanges = ({ pendingCommands, confirmationIssues }: UnsentChanges): UnsentChanges => ({
  pendingCommands: pendingCommands.map(parsePlanItemEvent),
  confirmationIssues: confirmationIssues.map(serialiseConfirmationIssue),
})
