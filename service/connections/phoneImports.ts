/*
 * Carries out the commands that the phone sends for a Health Connect source. After connecting, a
 * sync is a sequence: begin names a run, imports and deletions add to its counts batch by batch,
 * and finish closes it. The run's id and counts are stored with the connection between commands,
 * so every batch must name the run that is current.
 */
import { ConnectedService } from '@/contract/records/vocabulary'
import { connectedServices, IntegrationTransport } from '@/contract/sync/connectedServices'
import { SyncMode } from '@/contract/sync/healthImport'
import type { HealthConnectCommand } from '@/contract/sync/integrations'
import { tracksCycle } from '../cycle/cycleRead'
import { Refusal } from '../http/refusal'
import type { Workspace } from '../storage/workspace'
import { nothingImported, RecordImport } from './recordImport'
import {
  activeConnection,
  disconnect,
  finished,
  renewed,
  saveConnection,
  type StoredConnection,
} from './storedConnections'

/** The phone reads Health Connect and sends what it finds: it begins a run, imports and deletes, and finishes. */
export function applyPhoneCommand(workspace: Workspace, command: HealthConnectCommand): StoredConnection {
  const route = { service: command.service, transport: IntegrationTransport.HealthConnect }
  // Handled before the check on cycle tracking, so that a cycle app can be disconnected after
  // tracking was turned off.
  if (command.action === 'disconnect') return disconnect(workspace, route, command.revision)
  if (route.service === ConnectedService.CycleApps && !tracksCycle(workspace)) {
    throw new Refusal(409, 'Cycle tracking is not available for this account.')
  }
  if (command.action === 'connect') {
    const { label, categories } = connectedServices[command.service]
    // One category that the service doesn't offer refuses the whole command, before anything is
    // stored.
    if (!command.categories.every((category) => categories.includes(category))) {
      throw new Refusal(422, `${label} does not offer all of this data.`)
    }
    const syncMode = command.syncMode ?? SyncMode.Manual
    return saveConnection(workspace, { ...renewed(workspace, route, command.categories), syncMode })
  }

  const connection = activeConnection(workspace, route, command.revision)
  const { run } = connection
  if (command.action === 'begin') {
    // A begin that is sent again changes nothing, so the counts gathered so far aren't reset.
    if (run?.id === command.runId) return connection
    return saveConnection(workspace, { ...connection, run: { id: command.runId, counts: nothingImported } })
  }
  // Also refuses a batch when no run has begun, as undefined differs from any id.
  if (run?.id !== command.runId) throw new Refusal(409, 'Another sync has taken this one’s place.')
  if (command.action === 'finish') return finished(workspace, connection, run.counts)

  const batch = new RecordImport(workspace, connection, run.counts)
  if (command.action === 'import') for (const record of command.records) batch.add(record)
  else for (const reference of command.records) batch.remove(reference)
  // The id stays the same, so that the next batch of this run is accepted, and it continues from
  // these counts.
  return saveConnection(workspace, { ...connection, run: { id: run.id, counts: batch.counts } })
}
