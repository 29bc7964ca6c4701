/*
 * Stores the climbing sessions that a person has put together and guards them against edits based
 * on an outdated state. Each stored body carries a version that starts at 1 and grows by one with
 * each save. Changing or deleting goes through currentClimbingSession first, which refuses when
 * the session is gone or its version differs from the one the client names.
 */
import type { ClimbingSessionCommand, StoredClimbingSession } from '@/contract/programmes/climbingSessions'
import { kind, type Workspace } from '../storage/workspace'
import { refusalFor } from '../wording/refusalFor'

/** A session that the person has put together, dated by when they did. */
const climbingSessionKind = kind<Omit<StoredClimbingSession, 'sessionId'>>('climbingSession')

/**
 * The id isn't part of the stored body, so it is added on reading.
 */
export const climbingSessions = (workspace: Workspace): StoredClimbingSession[] =>
  workspace.list(climbingSessionKind, { newestFirst: true }).map(({ id, body }) => ({ ...body, sessionId: id }))

/** Refuses unless the session is still the one that the app has shown. */
export function currentClimbingSession(
  workspace: Workspace,
  sessionId: number,
  version: number | undefined,
): StoredClimbingSession {
  const session = workspace.get(climbingSessionKind, sessionId)?.body
  if (!session)
    throw refusalFor(workspace, 404, {
      en: 'This climbing session no longer exists.',
      de: 'Diese Klettereinheit gibt es nicht mehr.',
    })
  // An undefined version matches no stored number, so leaving it out is refused as well.
  if (session.version !== version)
    throw refusalFor(workspace, 409, {
      en: 'This climbing session has changed. Open it again.',
      de: 'Diese Klettereinheit wurde geändert. Öffne sie erneut.',
    })
  return { ...session, sessionId }
}

export function changeClimbingSession(
  workspace: Workspace,
  command: ClimbingSessionCommand,
): StoredClimbingSession | null {
  if (command.action === 'delete') {
    // Throws before anything is removed if the version is outdated.
    const { sessionId } = currentClimbingSession(workspace, command.sessionId, command.expectedVersion)
    workspace.remove(climbingSessionKind, sessionId)
    return null
  }
  const { session, sessionId, expectedVersion } = command
  // Without an id the command creates a session, and no version is compared.
  if (sessionId === undefined) {
    const first = { ...session, version: 1 }
    return { ...first, sessionId: workspace.add(climbingSessionKind, workspace.now, first) }
  }
  // The check runs before the save: an edit that expects version 1 stores 2, and a second edit
  // that still expects 1 gets the 409.
  const next = { ...session, version: currentClimbingSession(workspace, sessionId, expectedVersion).version + 1 }
  workspace.save(climbingSessionKind, sessionId, next)
  return { ...next, sessionId }
}
