/*
 * Tests whether a workout has enough in it to be opened, how a failed removal of a plan item is
 * remembered, and which shopping trip a day's list belongs to. The workout and removal cases build
 * on the first item of the snapshot fixture, and loading stops with an error when that item lacks
 * a workout, a block or an exercise.
 */
import { expect, it } from 'vitest'
import type { RecordRemovalResult, RecordRemovalTarget } from '@/contract/records/recordRemoval'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { RemovalController } from '@/foundation/kit/feedback/removalController'
import { planItemRemovalFailure, removePlanItem } from '../plans/planItemRemoval'
import { routineHasDetails } from './routineHasDetails'
import { shoppingTrip } from '../shopping/shoppingTrip'

const [item] = parseCompanionSnapshot(snapshotFixture()).items
const workout = item?.workout
const [block] = workout?.blocks ?? []
const [exercise] = block?.exercises ?? []
if (!item || !workout || !block || !exercise) throw new Error('The fixture has a workout.')

/**
 * The change that plans an exercise as one set with these values.
 */
const setOf = (values: readonly { fieldCode: string; value: string | number }[]) => ({
  prescription: { entries: [{ values: [...values] }] },
})

it.each<[string, Partial<typeof exercise>, boolean]>([
  ['nothing but a name', {}, false],
  ['a working set without numbers', setOf([{ fieldCode: 'set_role', value: 'working' }]), false],
  ['a warm-up set', setOf([{ fieldCode: 'set_role', value: 'warmup' }]), true],
  ['planned repetitions', setOf([{ fieldCode: 'repetitions', value: 5 }]), true],
  ['a blank description', { description: ' ' }, false],
  ['a video', { videoUrl: 'https://example.org/plank' }, true],
])('a workout with %s is worth opening: %#', (_name, change, expected) => {
  // The block holds just this exercise, with the change laid over it, so the change alone decides
  // the result.
  expect(routineHasDetails({ blocks: [{ ...block, exercises: [{ ...exercise, ...change }] }] })).toBe(expected)
})

it('a workout of several exercises or rounds is worth opening', () => {
  // One such exercise is not worth opening, as the first case above shows; the second makes the
  // difference.
  expect(routineHasDetails({ blocks: [{ ...block, exercises: [exercise, exercise] }] })).toBe(true)
  expect(routineHasDetails({ blocks: [{ ...block, repeatCount: 2 }] })).toBe(true)
  expect(routineHasDetails(undefined)).toBe(false)
})

it('a refused removal is known by the item, whatever became of the card that asked', async () => {
  // Read anew at each call below, so setting it to null later lets the same controller succeed.
  let refusal: string | null = 'It belongs to a review.'
  const removals = new RemovalController<RecordRemovalTarget, RecordRemovalResult>({
    plan: async () => {
      if (refusal !== null) throw new Error(refusal)
      return { operation: 'delete_plan_item', reversible: false, staleReviews: 0 }
    },
    remove: async () => undefined,
    describeFailure: () => refusal,
  })
  expect(await removePlanItem({ removals }, item)).toBe(false)
  // Another removal takes the controller's own failure away.
  removals.cancel()
  // The failure is looked up by the item's id and not through the controller, so the cancelling
  // has not touched it.
  expect(planItemRemovalFailure(item.id)).toEqual({ detail: 'It belongs to a review.' })
  refusal = null
  expect(await removePlanItem({ removals }, item)).toBe(true)
  // A removal that succeeds takes away the failure kept for the item.
  expect(planItemRemovalFailure(item.id)).toBeUndefined()
})

// On the day of a trip that trip is chosen. 10 March lies between the trips of 7 and 14 March and
// belongs to the earlier one; before any trip, the first to come is chosen.
it.each([
  ['on the day of a trip', '2026-03-07', 'second'],
  ['between two trips', '2026-03-10', 'second'],
  ['before the first', '2026-02-20', 'first'],
])('the shopping list %s belongs to the right trip: %#', (_name, today, id) => {
  const trip = (name: string, scheduledAt: string, status: 'completed' | 'pending' | 'cancelled') =>
    ({ id: name, kind: 'shopping', scheduledAt, status }) as const
  // The trips are not in order of time, and the cancelled one is the latest on 7 March, so neither
  // place in the list nor a cancelled trip may decide.
  const trips = [
    trip('second', '2026-03-07T20:00:00+01:00', 'pending'),
    trip('first', '2026-02-28T11:00:00+01:00', 'completed'),
    trip('called off', '2026-03-07T21:00:00+01:00', 'cancelled'),
    trip('third', '2026-03-14T11:00:00+01:00', 'pending'),
  ]
  expect(shoppingTrip(trips, today, 'Europe/Zurich')?.id).toBe(id)
})
