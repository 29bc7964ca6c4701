import type { ConnectedService } from '@/contract/records/vocabulary'
import type { IntegrationTransport } from '@/contract/sync/connectedServices'
import { type HealthConnectCategory, SyncMode } from '@/contract/sync/healthImport'
import type { IntegrationConnection, IntegrationResultCounts } from '@/contract/sync/integrations'
import { Refusal } from '../http/refusal'
import { kind, type Workspace } from '../storage/workspace'

/** One way in which a source's data arrives. */
export interface Route {
  readonly service: ConnectedService
  readonly transport: IntegrationTransport
}

export interface StoredConnection extends IntegrationConnection {
  /** The import under way, and what it has done so far. */
  run?: { id: string; counts: IntegrationResultCounts } | undefined
  /** The consent that is being asked for. */
  consent?: { ticketHash: string; expiresAt: string } | undefined
  /** Goes up when the person says that a key belongs to another account, whose ids may be the same. */
  remoteAccount?: number
  weightUnit?: 'kg' | 'lb' | undefined
  disconnectedAt?: string | undefined
}

const connectionsKind = kind<StoredConnection[]>('connections')

const isOf = (route: Route) => (other: Route) => other.service === route.service && other.transport === route.transport

/** In the order in which they were connected. */
export const storedConnections = (workspace: Workspace): StoredConnection[] => workspace.setting(connectionsKind) ?? []

export const findConnection = (workspace: Workspace, route: Route): StoredConnection | undefined =>
  storedConnections(workspace).find(isOf(route))

export function saveConnection(workspace: Workspace, connection: StoredConnection): StoredConnection {
  const others = storedConnections(workspace).filter((other) => !isOf(connection)(other))
  const all = [...others, connection].sort((a, b) => Date.parse(a.connectedAt) - Date.parse(b.connectedAt))
  workspace.saveSetting(connectionsKind, all)
  return connection
}

/** The connection as it is once it has been made, or made anew; an import under way ends with that. */
export function renewed(workspace: Workspace, route: Route, categories: HealthConnectCategory[]): StoredConnection {
  const before = findConnection(workspace, route)
  return {
    lastSyncAt: null,
    lastResult: null,
    syncMode: SyncMode.Manual,
    ...before,
    service: route.service,
    transport: route.transport,
    categories: [...new Set(categories)],
    connected: true,
    revision: (before?.revision ?? 0) + 1,
    connectedAt: before?.connected ? before.connectedAt : workspace.now.toISOString(),
    run: undefined,
    consent: undefined,
    disconnectedAt: undefined,
  }
}

const connectionChanged = () => new Refusal(409, 'This connection has changed. Load it again.')

export function activeConnection(workspace: Workspace, route: Route, revision: number): StoredConnection {
  const connection = findConnection(workspace, route)
  if (!connection?.connected || connection.revision !== revision) throw connectionChanged()
  return connection
}

/** The records stay. */
export function disconnect(workspace: Workspace, route: Route, revision: number): StoredConnection {
  const before = findConnection(workspace, route)
  if (!before || (before.connected && before.revision !== revision)) throw connectionChanged()
  const ended = { run: undefined, consent: undefined, cloudSync: undefined }
  const disconnectedAt = before.connected ? workspace.now.toISOString() : before.disconnectedAt
  return saveConnection(workspace, {
    ...before,
    ...ended,
    connected: false,
    disconnectedAt,
    revision: before.revision + 1,
  })
}

/** When the person disconnected the last route of a source; nothing for one that is connected or never was. */
export function leftAt(connections: readonly StoredConnection[], source: string): string | undefined {
  const routes = connections.filter(({ service }) => service === source)
  if (routes.some(({ connected }) => connected)) return undefined
  // Older connections only tell when they last brought something.
  return routes
    .map((route) => route.disconnectedAt ?? route.lastSyncAt ?? route.connectedAt)
    .sort()
    .at(-1)
}

export const finished = (
  workspace: Workspace,
  connection: StoredConnection,
  lastResult: IntegrationResultCounts,
): StoredConnection =>
  saveConnection(workspace, { ...connection, run: undefined, lastResult, lastSyncAt: workspace.now.toISOString() })

export function toConnection(stored: StoredConnection): IntegrationConnection {
  const {
    run: _run,
    consent: _consent,
    remoteAccount: _account,
    weightUnit: _unit,
    disconnectedAt: _at,
    ...connection
  } = stored
  return connection
}
