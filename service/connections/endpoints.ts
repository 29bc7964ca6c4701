/*
 * Connects the connection commands and the consent page to HTTP. A read returns the whole overview
 * of connections. A command runs through the shared write wrapper, is sent by its action to the
 * cloud, Hevy or phone code, and comes back in one common result shape whichever of them handled
 * it.
 */
import { operations } from '@/contract/operations/operations'
import { CloudAuthentication, type ConnectionCommand, type IntegrationResult } from '@/contract/sync/integrations'
import { type Endpoint, read, write } from '../http/endpoint'
import type { Workspace } from '../storage/workspace'
import { cloudOf, cloudRoute, connectByKey, syncCloud } from './cloudImports'
import { connectionsRead } from './connectionsRead'
import { askForConsent, consent } from './consent'
import { applyHevyCommand } from './hevyImports'
import { applyPhoneCommand } from './phoneImports'
import { activeConnection, disconnect, type StoredConnection, toConnection } from './storedConnections'

/**
 * Counts come from the current run if it has them, otherwise from the last result, and a null
 * becomes undefined. The run's id is added as a checkpoint only while a cloud sync is still
 * pending; otherwise the key is absent.
 */
const resultOf = (connection: StoredConnection): IntegrationResult => ({
  connection: toConnection(connection),
  counts: connection.run?.counts ?? connection.lastResult ?? undefined,
  ...(connection.cloudSync?.pending && { checkpoint: connection.run?.id }),
})

function apply(workspace: Workspace, command: ConnectionCommand, origin: string): IntegrationResult {
  switch (command.action) {
    case 'cloud_connect': {
      // A cloud with an API key is connected within this call. Any other needs the person's
      // consent first, so the result carries the address to open, and syncing waits for the answer
      // given there.
      if (cloudOf(command.service).authentication === CloudAuthentication.ApiKey) {
        return resultOf(connectByKey(workspace, command))
      }
      const { connection, authorizationUrl } = askForConsent(workspace, command.service, origin)
      return { ...resultOf(connection), authorizationUrl }
    }
    case 'cloud_sync':
      // The connection is looked up with the revision that the command carries before the sync
      // gets it.
      return resultOf(syncCloud(workspace, activeConnection(workspace, cloudRoute(command.service), command.revision)))
    case 'cloud_disconnect':
      return resultOf(disconnect(workspace, cloudRoute(command.service), command.revision))
    case 'hevy_connect':
    case 'hevy_sync':
    case 'hevy_disconnect':
      return resultOf(applyHevyCommand(workspace, command))
    // Every action without a case above goes to the phone code, so a new cloud or Hevy action
    // needs its own case here.
    default:
      return resultOf(applyPhoneCommand(workspace, command))
  }
}

/** They bring or take records, or decide which source's records count. */
const actionsOnRecords: readonly ConnectionCommand['action'][] = [
  'import',
  'delete',
  'cloud_sync',
  'hevy_sync',
  'connect',
  'disconnect',
  'cloud_disconnect',
]

const connections: Endpoint = {
  file: operations.loadConnections.file,
  get: (call) =>
    read({ ...operations.loadConnections, run: (workspace) => connectionsRead(workspace, call.origin) })(call),
  // The wrapper is built for each call because the command needs that call's origin for the
  // consent link. No domains are declared up front, since they depend on the action.
  post: (call) =>
    write({
      ...operations.connectionCommand,
      domains: [],
      snapshot: false,
      // A batch is identified by its own id and a finishing command by its run's id. Other
      // commands have none.
      clientId: (command) =>
        'batchId' in command ? command.batchId : command.action === 'finish' ? command.runId : undefined,
      run(workspace, command, _service, alsoChanges) {
        // Connecting a cloud is not listed, as a request for consent brings no records yet; the
        // consent page reports its own changes once the person allows it.
        if (actionsOnRecords.includes(command.action)) {
          alsoChanges(workspace.account, { domains: ['movement', 'nutrition', 'recovery'] })
        }
        return apply(workspace, command, call.origin)
      },
    })(call),
}

export const connectionEndpoints: readonly Endpoint[] = [connections, consent]
