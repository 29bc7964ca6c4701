/*
 * Defines how the connection classes send a command, and looks up a service's connection in the
 * server's list.
 */
import type { ConnectedService } from '@/contract/records/vocabulary'
import type { IntegrationTransport } from '@/contract/sync/connectedServices'
import type {
  CloudCommand,
  HevyCommand,
  IntegrationConnection,
  IntegrationResult,
  Integrations,
} from '@/contract/sync/integrations'

/** Posts a command; the answer has been checked against its schema. */
export type SendCommand = (command: CloudCommand | HevyCommand) => Promise<IntegrationResult>

/**
 * Service and transport must both match, since a service may be listed once per transport. Null
 * when nothing is loaded or nothing matches.
 */
export const connectionOf = (
  connections: Integrations | null,
  service: ConnectedService,
  transport: IntegrationTransport,
): IntegrationConnection | null =>
  connections?.services.find((entry) => entry.service === service && entry.transport === transport) ?? null
