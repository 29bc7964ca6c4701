/*
 * Builds the answer that the app loads for its connections screen from one workspace. Most of it
 * is read straight from storage: the connections, the assistant's sessions and the list of clouds.
 * The recent imports are worked out anew on each read from the records themselves, so they show
 * what has arrived, whatever the connections say. Nothing is written here.
 */
import { RecordType, SessionDomain } from '@/contract/records/timelineEntity'
import type { ConnectedService } from '@/contract/records/vocabulary'
import { HealthConnectCategory } from '@/contract/sync/healthImport'
import type { AssistantClientSession, Integrations } from '@/contract/sync/integrations'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { importWindowDays } from '@/foundation/health/sampleHealthRecords'
import { tracksCycle } from '../cycle/cycleRead'
import { sourceClouds } from '../outside/sourceClouds'
import { listRecords, type StoredRecord } from '../records/records'
import { kind, type Workspace } from '../storage/workspace'
import { categoriesOfMetrics } from './importedRecords'
import { storedConnections, toConnection } from './storedConnections'

/** Dated by when the assistant was last seen. */
export const assistantSessionKind = kind<Omit<AssistantClientSession, 'id' | 'lastSeenAt'>>('assistant_session')

const mostSessions = 10

/**
 * Tells which categories each service has brought within the import window, counted back from the
 * workspace's clock. Records that name no connected service are passed over.
 */
function recentImports(workspace: Workspace): Integrations['recentImports'] {
  const from = new Date(workspace.now.getTime() - importWindowDays * dayMilliseconds).toISOString()
  // A set may also hold undefined, for an observation whose metric belongs to no category. The
  // filter over the enum's values drops it further down.
  const found = new Map<ConnectedService, Set<string | undefined>>()
  const gather = (type: RecordType, categoryOf: (data: StoredRecord['data']) => string | undefined) => {
    for (const { body } of listRecords(workspace, type, { from })) {
      const service = body.source?.connectedService
      if (service) found.set(service, (found.get(service) ?? new Set()).add(categoryOf(body.data)))
    }
  }
  gather(RecordType.Observation, (data) => categoriesOfMetrics.get(data['metricCode']))
  gather(RecordType.Meal, () => HealthConnectCategory.Nutrition)
  gather(RecordType.Training, (data) =>
    data['domain'] === SessionDomain.Mindfulness ? HealthConnectCategory.Mindfulness : HealthConnectCategory.Exercise,
  )
  // Going through the enum gives the categories its order, not the order of arrival. A service
  // whose set holds nothing but undefined ends with an empty list and is left out.
  return [...found]
    .map(([service, own]) => ({
      service,
      categories: Object.values(HealthConnectCategory).filter((one) => own.has(one)),
    }))
    .filter(({ categories }) => categories.length > 0)
}

export const connectionsRead = (workspace: Workspace, origin: string): Integrations => ({
  cycleTrackingAvailable: tracksCycle(workspace),
  assistantSetup: { oauthUrl: `${origin}/api/mcp.php` },
  services: storedConnections(workspace).map(toConnection),
  cloudProviders: [...sourceClouds],
  sessions: workspace
    .list(assistantSessionKind, { newestFirst: true, limit: mostSessions })
    .map(({ id, at, body }) => ({ ...body, id, lastSeenAt: at })),
  recentImports: recentImports(workspace),
})
