import type { TimelineEntry } from '@/contract/reads/timeline'

/** A change without anything to tell, for tests to fill in. */
export const timelineEntry = (fields: Partial<TimelineEntry>): TimelineEntry => ({
  id: '1',
  occurredAt: '2026-03-02T08:00:00Z',
  category: 'other',
  entityType: 'observation',
  action: 'create',
  beforeData: null,
  afterData: null,
  reason: null,
  confidence: null,
  destination: null,
  source: null,
  undoable: false,
  ...fields,
})
