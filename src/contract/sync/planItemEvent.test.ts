/*
 * Checks which status follows from an event and how the server's answer is merged into an item.
 * Events pass through the real schema first, so the cases use only what a client could send. The
 * merge cases end with the item schema, to show that the result can still be read.
 */
import { describe, expect, it, vi } from 'vitest'
import { PlanItemSchema, type PlanItem } from './planItem'
import { mergePlanItemState, planItemStatusFromEvent, type PlanItemState } from './planItemEvent'
import { parsePlanItemEvent } from './planItemEventSchemas'

const now = '2026-03-02T08:00:00Z'
/**
 * Has to be a well-formed UUID, because the event schema checks clientMutationId for one.
 */
const id = '3f0d7c1e-6a52-4c0e-9d0b-0d3b6a1f2c11'

/**
 * A completion unless the change says otherwise, so the cases that add only a recording are
 * completions too.
 */
const event = (change: object) =>
  parsePlanItemEvent({
    contractVersion: 1,
    planItemId: 'item',
    eventType: 'completed',
    occurredAt: now,
    clientMutationId: id,
    expectedStateVersion: 3,
    channel: 'mobile',
    ...change,
  })

/**
 * Makes one exercise for each flag, numbered from 1. Skipped ones also carry a set, so it is the
 * flag that decides and not an empty list of sets.
 */
const reviewed = (...skipped: boolean[]) => ({
  confirmationId: id,
  expectedStateVersion: 3,
  occurredAt: now,
  notes: '',
  exercises: skipped.map((skip, index) => ({
    plannedExerciseInstanceId: index + 1,
    skipped: skip,
    sets: [{ repetitions: 5 }],
  })),
})
const asPlanned = { mode: 'as_planned', confirmationId: id, expectedStateVersion: 3, occurredAt: now }

describe('the status after an event', () => {
  // The last column is the completion time: the time of the event when the status is completed,
  // and null otherwise. One exercise done out of two is enough for completed; with both skipped,
  // the completion event gives skipped.
  it.each([
    ['a completion', { eventType: 'completed' }, 'completed', now],
    ['a completion as planned', { trainingRecording: asPlanned }, 'completed', now],
    ['a recording with one exercise done', { trainingRecording: reviewed(true, false) }, 'completed', now],
    ['a recording with every exercise skipped', { trainingRecording: reviewed(true, true) }, 'skipped', null],
    ['a skip', { eventType: 'skipped' }, 'skipped', null],
    ['a cancellation', { eventType: 'cancelled' }, 'cancelled', null],
    ['a reopening', { eventType: 'reopened' }, 'pending', null],
    ['a restoration', { eventType: 'restored' }, 'pending', null],
  ])('follows from %s', (_, change, status, completedAt) => {
    expect(planItemStatusFromEvent(event(change))).toEqual({ status, completedAt })
  })
})

describe('merging the state that the server answers', () => {
  const item: PlanItem = {
    id: 'item',
    planId: 'plan',
    kind: 'meal',
    title: 'Lunch',
    summary: 'Soup',
    scheduledAt: now,
    activeEnergy: null,
    status: 'completed',
    completedAt: now,
    stateVersion: 3,
    confirmationEligible: true,
  }
  // By default it has the same status as the item and a version one higher. The confirmation is
  // recorded an hour after the completion, so the two times can be told apart.
  const state = (change: Partial<PlanItemState>): PlanItemState => ({
    contractVersion: 1,
    planItemId: 'item',
    status: 'completed',
    completedAt: now,
    stateVersion: 4,
    confirmation: { actor: 'you', channel: 'mobile', recordedAt: '2026-03-02T09:00:00Z' },
    planRevisionState: 'current',
    ...change,
  })

  it('announces a change of status only when there is one', () => {
    // The added empty list shows that the merge returns what the callback makes, not just that it
    // was called.
    const onStatusChange = vi.fn((merged: PlanItem) => ({ ...merged, outcomeRecordIds: [] }))
    expect(mergePlanItemState(item, state({}), onStatusChange)).toEqual({ ...item, stateVersion: 4 })
    expect(onStatusChange).not.toHaveBeenCalled()
    const reopened = { ...item, status: 'pending', completedAt: null, stateVersion: 4, outcomeRecordIds: [] }
    expect(mergePlanItemState(item, state({ status: 'pending', completedAt: null }), onStatusChange)).toEqual(reopened)
  })

  // The first state is pending but still has the default completion time, which must be dropped.
  // In the second neither the state nor the item has one, so the time of the confirmation has to
  // serve.
  it.each([
    ['a pending state with a completion time', item, { status: 'pending' as const }],
    [
      'a completed state without one',
      { ...item, status: 'pending' as const, completedAt: null },
      { completedAt: null },
    ],
  ])('keeps the item readable after %s', (_, before, change) => {
    const merged = mergePlanItemState(before, state(change), (changed) => changed)
    // Comparing the error instead of a success flag prints the issues when the test fails.
    expect(PlanItemSchema.safeParse(merged).error).toBeUndefined()
  })
})
