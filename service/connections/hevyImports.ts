/*
 * Answers the commands for the Hevy connection and runs its import one page per sync command.
 * Connecting stores a pending checkpoint at the routines; a sync imports the page at which the
 * checkpoint stands and stores the next one, first the routines, then the workouts five at a time.
 * The counts travel from page to page in the connection's run, whose fresh id lets a window notice
 * that another one has moved the import on.
 */
import { randomUUID } from 'node:crypto'
import { ConnectedService } from '@/contract/records/vocabulary'
import { IntegrationTransport } from '@/contract/sync/connectedServices'
import { HealthConnectCategory } from '@/contract/sync/healthImport'
import { CloudSyncPhase, type HevyCommand } from '@/contract/sync/integrations'
import { hevyRoutines } from '../outside/hevyRoutines'
import { checkKey, loggedWorkouts } from '../outside/sourceClouds'
import { importRoutine, savedRoutines } from '../routines/savedRoutines'
import { kind, type Workspace } from '../storage/workspace'
import { takeWorkouts } from './cloudImports'
import { RecordImport } from './recordImport'
import {
  activeConnection,
  disconnect,
  finished,
  renewed,
  saveConnection,
  type StoredConnection,
} from './storedConnections'

/** The routines that were imported once: one that the person has deleted doesn't come back. */
const knownRoutinesKind = kind<string[]>('hevy_routines')

const hevyRoute = { service: ConnectedService.Hevy, transport: IntegrationTransport.HevyApi }
const workoutsInPage = 5
const firstPage = { pending: true, phase: CloudSyncPhase.Routines, page: 1 }

/**
 * Counts a routine that is still saved as unchanged, one that is known but no longer saved as
 * preserved, and a new one as imported. `saved` is read before the loop, so a routine imported
 * here still counts as imported.
 */
function takeRoutines(workspace: Workspace, run: RecordImport): void {
  const saved = savedRoutines(workspace).flatMap(({ source }) => (source?.provider === 'hevy' ? [source.remoteId] : []))
  const known = new Set([...(workspace.setting(knownRoutinesKind) ?? []), ...saved])
  for (const [remoteId, routine] of hevyRoutines) {
    if (!known.has(remoteId)) importRoutine(workspace, routine, { provider: 'hevy', remoteId, folder: null })
    run.count(saved.includes(remoteId) ? 'unchanged' : known.has(remoteId) ? 'preserved' : 'imported')
    known.add(remoteId)
  }
  workspace.saveSetting(knownRoutinesKind, [...known])
}

/** Imports the page at which the connection stands, or the first when no import is under way. */
function importPage(workspace: Workspace, connection: StoredConnection): StoredConnection {
  // A finished import isn't pending, so the next sync starts over at the routines.
  const { phase, page } = connection.cloudSync?.pending ? connection.cloudSync : firstPage
  const run = new RecordImport(workspace, connection, connection.run?.counts)
  const preferred = connection.cloudSync?.preferred ?? false
  const goOnWith = (next: number) =>
    saveConnection(workspace, {
      ...connection,
      run: { id: randomUUID(), counts: run.counts },
      cloudSync: { pending: true, phase: CloudSyncPhase.Workouts, page: next, preferred },
    })
  if (phase === CloudSyncPhase.Routines) {
    takeRoutines(workspace, run)
    return goOnWith(1)
  }
  const workouts = loggedWorkouts(workspace.now, workspace.person().timezone)
  // Page 2 takes the workouts at indexes 5 to 9. With 12 workouts, page 3 takes the last two and
  // 12 > 15 fails, so the import finishes; with exactly 10 it finishes on page 2, without an empty
  // third page.
  takeWorkouts(workspace, run, workouts.slice((page - 1) * workoutsInPage, page * workoutsInPage))
  if (workouts.length > page * workoutsInPage) return goOnWith(page + 1)
  return finished(workspace, { ...connection, cloudSync: { pending: false, phase, page, preferred: true } }, run.counts)
}

export function applyHevyCommand(workspace: Workspace, command: HevyCommand): StoredConnection {
  switch (command.action) {
    case 'hevy_connect': {
      // The key is checked before anything is stored, and isn't handed on to the connection.
      checkKey(command.apiKey)
      const connection = renewed(workspace, hevyRoute, [HealthConnectCategory.Exercise])
      return saveConnection(workspace, { ...connection, cloudSync: { ...firstPage, preferred: false } })
    }
    case 'hevy_sync': {
      const connection = activeConnection(workspace, hevyRoute, command.revision)
      // Another window has imported that page: this one hears where the import stands now.
      const isOvertaken = command.checkpoint !== undefined && command.checkpoint !== connection.run?.id
      return isOvertaken ? connection : importPage(workspace, connection)
    }
    case 'hevy_disconnect':
      return disconnect(workspace, hevyRoute, command.revision)
  }
}
