/*
 * These schemas describe connections to outside services, the commands that change or sync them,
 * and the results that come back. Commands form three families, for health sources on the device,
 * for Hevy and for cloud services, and one union on action joins them. Connecting carries no
 * revision, while every command on an existing connection sends one, in the same form as the
 * connection reports it. Results return the connection together with optional counts and a
 * checkpoint for a further sync.
 */
import { z } from 'zod'
import { dayKey, instant, instantWithOffset, text, trimmed } from '@/contract/records/textFormats'
import { AssistantClientKind, ConnectedService } from '@/contract/records/vocabulary'
import { connectedServiceCodes, IntegrationTransport } from './connectedServices'
import { HealthConnectCategory, HealthSyncKind, SyncMode } from './healthImport'
import { HealthRecordSchema } from './healthRecord'

/**
 * The constant serves as the runtime list for z.enum, and the type of the same name is the union
 * of its values, here 'oauth' or 'api_key'. The other constant and type pairs below work the same
 * way.
 */
export const CloudAuthentication = { OAuth: 'oauth', ApiKey: 'api_key' } as const
export type CloudAuthentication = (typeof CloudAuthentication)[keyof typeof CloudAuthentication]

/** Whether a cloud account is the one already connected. */
export const CloudAccountChoice = { Same: 'same', Different: 'different' } as const
export type CloudAccountChoice = (typeof CloudAccountChoice)[keyof typeof CloudAccountChoice]

export const CloudSyncPhase = {
  Templates: 'templates',
  Folders: 'folders',
  Routines: 'routines',
  Workouts: 'workouts',
  Events: 'events',
} as const
export type CloudSyncPhase = (typeof CloudSyncPhase)[keyof typeof CloudSyncPhase]

export const ConnectedServiceSchema = z.enum(ConnectedService)

const count = z.int().min(0)
const revision = z.int().positive()
/**
 * At least one category is required, and the upper limit is the size of the vocabulary, so it
 * grows when a category is added.
 */
const categories = z.array(z.enum(HealthConnectCategory)).min(1).max(Object.keys(HealthConnectCategory).length)

export const IntegrationCountsSchema = z.object({
  imported: count,
  updated: count,
  unchanged: count,
  preserved: count,
  removed: count.optional(),
  skipped: count.optional(),
})
export type IntegrationCounts = z.infer<typeof IntegrationCountsSchema>

export const SkippedRecordSchema = z.object({
  externalRecordId: text(0, 240),
  recordType: text(0, 80),
  dataOriginPackageName: text(0, 240),
  occurredAt: instantWithOffset,
  endedAt: instantWithOffset.optional(),
  title: text(0, 180).optional(),
  sourceType: text(0, 120).optional(),
  activity: text(0, 80).optional(),
})
export type SkippedRecord = z.infer<typeof SkippedRecordSchema>

/**
 * The list of skipped records stops at 50 while the skipped count has no such cap, so the count
 * may exceed the number of records listed.
 */
export const IntegrationResultCountsSchema = IntegrationCountsSchema.extend({
  skippedRecords: z.array(SkippedRecordSchema).max(50).optional(),
})
export type IntegrationResultCounts = z.infer<typeof IntegrationResultCountsSchema>

/**
 * A null lastSyncAt or lastResult must be sent explicitly, whereas the two sync progress objects
 * may be left out. Page numbers in them start at 1.
 */
export const IntegrationConnectionSchema = z.object({
  service: ConnectedServiceSchema,
  transport: z.enum(IntegrationTransport),
  connected: z.boolean(),
  revision,
  categories,
  syncMode: z.enum(SyncMode),
  connectedAt: instant,
  lastSyncAt: instant.nullable(),
  lastResult: IntegrationResultCountsSchema.nullable(),
  cloudSync: z
    .object({
      pending: z.boolean(),
      phase: z.enum(CloudSyncPhase),
      page: z.int().positive(),
      preferred: z.boolean(),
    })
    .optional(),
  providerSync: z.object({ pending: z.boolean(), page: z.int().positive() }).optional(),
})
export type IntegrationConnection = z.infer<typeof IntegrationConnectionSchema>

/** An assistant client that has used the person's account. */
export const AssistantClientSessionSchema = z.object({
  id: z.int().positive(),
  clientName: text(0, 120),
  kind: z.enum(AssistantClientKind),
  firstSeenAt: instant,
  lastSeenAt: instant,
  toolCalls: count,
})
export type AssistantClientSession = z.infer<typeof AssistantClientSessionSchema>

/**
 * Unlike a connection, a provider may list no categories or omit the list.
 */
const CloudProviderSchema = z.object({
  service: ConnectedServiceSchema,
  available: z.boolean(),
  authentication: z.enum(CloudAuthentication),
  setupUrl: z.url().optional(),
  accountIdentity: z.literal('local').optional(),
  weightUnitRequired: z.boolean().optional(),
  categories: z.array(z.enum(HealthConnectCategory)).optional(),
})
export type CloudProvider = z.infer<typeof CloudProviderSchema>

/**
 * The cap on services follows the vocabulary: ten known services would allow twenty connections.
 * This schema does not check whether a service appears twice.
 */
export const IntegrationsSchema = z.object({
  cycleTrackingAvailable: z.boolean(),
  assistantSetup: z.object({ oauthUrl: z.url() }).optional(),
  services: z.array(IntegrationConnectionSchema).max(2 * Object.keys(ConnectedService).length),
  cloudProviders: z.array(CloudProviderSchema).max(20).optional(),
  sessions: z.array(AssistantClientSessionSchema).max(10),
  recentImports: z.array(z.object({ service: ConnectedServiceSchema, categories })).max(20),
})
export type Integrations = z.infer<typeof IntegrationsSchema>

/** A record deleted at its source; step totals are kept by day and have no record of their own. */
export const HealthRecordReferenceSchema = z.discriminatedUnion('category', [
  z.strictObject({
    category: z.enum(HealthConnectCategory).exclude(['Steps']),
    externalRecordId: trimmed(1, 240),
    modifiedAt: instantWithOffset.optional(),
  }),
  z.strictObject({
    category: z.literal(HealthConnectCategory.Steps),
    date: dayKey,
    timezone: text(1, 100),
    modifiedAt: instantWithOffset.optional(),
  }),
])
export type HealthRecordReference = z.infer<typeof HealthRecordReferenceSchema>

/**
 * This list is narrower than ConnectedServiceSchema, so a service can be valid in a cloud command
 * and still be refused by connect.
 */
export const ConnectableServiceSchema = z.enum(connectedServiceCodes)

const deviceId = text(1, 240)
const connection = { service: ConnectableServiceSchema, revision }
/**
 * These fields identify one sync run. Spreading them into begin, import, delete and finish keeps
 * the four commands alike in service, revision and runId.
 */
const run = { ...connection, runId: z.uuid() }

/**
 * A run is opened by begin, filled by import and delete batches and closed by finish, all naming
 * it by runId. Each command is checked on its own, so neither that order nor a matching runId is
 * enforced here. Batches hold 1 to 250 entries, the same range as a health import batch.
 */
export const HealthConnectCommandSchema = z.discriminatedUnion('action', [
  z.strictObject({
    action: z.literal('connect'),
    service: ConnectableServiceSchema,
    categories,
    deviceId,
    syncMode: z.enum(SyncMode).optional(),
  }),
  z.strictObject({ action: z.literal('disconnect'), ...connection }),
  z.strictObject({ action: z.literal('begin'), ...run, deviceId, kind: z.enum(HealthSyncKind).optional() }),
  z.strictObject({
    action: z.literal('import'),
    ...run,
    batchId: z.uuid(),
    records: z.array(HealthRecordSchema).min(1).max(250),
  }),
  z.strictObject({
    action: z.literal('delete'),
    ...run,
    batchId: z.uuid(),
    records: z.array(HealthRecordReferenceSchema).min(1).max(250),
  }),
  z.strictObject({ action: z.literal('finish'), ...run }),
])
export type HealthConnectCommand = z.infer<typeof HealthConnectCommandSchema>

/**
 * The sync commands and the result share this rule, so a checkpoint returned by one sync has a
 * valid form for the next.
 */
const checkpoint = text(0, 100).optional()
const hevy = z.literal(ConnectedService.Hevy)

/**
 * The service is fixed to one literal, so hevy_connect with the service oura is refused even if
 * its key is fine.
 */
export const HevyCommandSchema = z.discriminatedUnion('action', [
  z.strictObject({ action: z.literal('hevy_connect'), service: hevy, apiKey: trimmed(1, 500) }),
  z.strictObject({ action: z.literal('hevy_sync'), service: hevy, revision, checkpoint }),
  z.strictObject({ action: z.literal('hevy_disconnect'), service: hevy, revision }),
])
export type HevyCommand = z.infer<typeof HevyCommandSchema>

/**
 * The service may be any connected service, and the key, account choice and weight unit are all
 * optional. The schema does not tie them to a provider, so cloud_connect with only a service
 * passes.
 */
export const CloudCommandSchema = z.discriminatedUnion('action', [
  z.strictObject({
    action: z.literal('cloud_connect'),
    service: ConnectedServiceSchema,
    apiKey: trimmed(1, 2000).optional(),
    account: z.enum(CloudAccountChoice).optional(),
    weightUnit: z.enum(['kg', 'lb']).optional(),
  }),
  z.strictObject({ action: z.literal('cloud_sync'), service: ConnectedServiceSchema, revision, checkpoint }),
  z.strictObject({ action: z.literal('cloud_disconnect'), service: ConnectedServiceSchema, revision }),
])
export type CloudCommand = z.infer<typeof CloudCommandSchema>

/**
 * Zod can nest these unions because each one exposes its own action values. The values must stay
 * distinct across all three families, which the hevy_ and cloud_ prefixes ensure: connect,
 * hevy_connect and cloud_connect lead to different schemas.
 */
export const ConnectionCommandSchema = z.discriminatedUnion('action', [
  HealthConnectCommandSchema,
  HevyCommandSchema,
  CloudCommandSchema,
])
export type ConnectionCommand = z.infer<typeof ConnectionCommandSchema>

/**
 * The connection is required even when only an authorization address or a checkpoint is of
 * interest to the caller.
 */
export const IntegrationResultSchema = z.object({
  connection: IntegrationConnectionSchema,
  counts: IntegrationResultCountsSchema.optional(),
  checkpoint,
  authorizationUrl: z.url().optional(),
})
export type IntegrationResult = z.infer<typeof IntegrationResultSchema>
