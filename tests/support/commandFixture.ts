import type { PlanItemEvent } from '@/contract/sync/planItemEvent'

/** For tests: the person has ticked off the plan item of the snapshot fixture. */
export const commandFixture: PlanItemEvent = {
  contractVersion: 1,
  planItemId: 'training',
  eventType: 'completed',
  occurredAt: '2026-03-02T09:00:00Z',
  clientMutationId: '7f6c7f9e-3f0a-4d53-9f0a-0f2d5a3f8a11',
  expectedStateVersion: 0,
  channel: 'mobile',
}
