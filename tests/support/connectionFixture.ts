/*
 * Gives complete connection records for tests. Changes are spread last and replace a field whole,
 * so a given `categories` list takes the place of `['sleep']` instead of extending it.
 */
import type { IntegrationConnection, Integrations } from '@/contract/sync/integrations'

export const connectionFixture = (changes: Partial<IntegrationConnection> = {}): IntegrationConnection => ({
  service: 'oura',
  transport: 'health_connect',
  connected: true,
  revision: 1,
  categories: ['sleep'],
  syncMode: 'automatic',
  connectedAt: '2026-03-01T08:00:00Z',
  lastSyncAt: null,
  lastResult: null,
  ...changes,
})

export const connectionsFixture = (changes: Partial<Integrations> = {}): Integrations => ({
  cycleTrackingAvailable: false,
  services: [],
  sessions: [],
  recentImports: [],
  ...changes,
})
