/*
 * Pins how timelineCategoryOf files a change and which categories a timeline entry may carry. The
 * table covers the precedence between action, options and entity type, and the last test keeps the
 * highlights filter out of stored entries.
 */
import { expect, test } from 'vitest'
import { TimelineEntrySchema, timelineCategoryOf } from './timeline'

// The second row matters for the order of checks: a mode change on a mindfulness training is still
// filed under profile, because the action is looked up first.
test.each([
  ['plan_change', 'meal', {}, 'plans'],
  ['mode_change', 'training', { sessionDomain: 'mindfulness' }, 'profile'],
  ['create', 'training', { sessionDomain: 'mindfulness' }, 'mindfulness'],
  ['create', 'training', {}, 'movement'],
  ['create', 'daily_intake', { hasMedication: true }, 'medication'],
  ['create', 'daily_intake', {}, 'nutrition'],
  ['create', 'meal', { hasMedication: true }, 'nutrition'],
  ['correct', 'goal_review', {}, 'plans'],
  ['create', 'source_material', {}, 'other'],
] as const)('%s of %s with %j is filed under %s', (action, entityType, options, category) => {
  expect(timelineCategoryOf(action, entityType, options)).toBe(category)
})

test('highlights is a filter, not the category of an entry', () => {
  const entry = {
    id: '42',
    occurredAt: '2026-03-01T08:00:00+01:00',
    category: 'care',
    entityType: 'medical_event',
    action: 'create',
    beforeData: null,
    afterData: { title: 'Check-up' },
    reason: null,
    confidence: null,
    destination: null,
    source: null,
  }
  // The entry leaves undoable out, so this reads the schema's default.
  expect(TimelineEntrySchema.parse(entry).undoable).toBe(false)
  expect(TimelineEntrySchema.safeParse({ ...entry, category: 'highlights' }).success).toBe(false)
})
