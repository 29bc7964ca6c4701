/*
 * Checks the rules for a plan item without mounting a component: which actions it allows, how its
 * status is shown, how it can be started and which recording it links to. Each case spreads a
 * small change over the same fixture item, so the change alone explains the result.
 */
import { describe, expect, it } from 'vitest'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { planItemActions } from './usePlanItemActions'
import { planItemDisplayStatus } from './planItemDisplayStatus'
import { planItemLaunch } from './planItemLaunch'
import { planItemOutcomeLink } from '../planOutcome/planItemOutcomeLink'

const [item] = parseCompanionSnapshot(snapshotFixture()).items
const workout = item?.workout
const [block] = workout?.blocks ?? []
const [exercise] = block?.exercises ?? []
if (!item || !workout || !block || !exercise) throw new Error('The fixture has a workout.')

type Change = Partial<typeof item>
/**
 * The server time is 09:00 at the offset used here, so these two lie one minute before and one
 * minute after it.
 */
const past = '2026-03-02T08:59:00+01:00'
const serverTime = '2026-03-02T08:00:00Z'
const future = '2026-03-02T09:01:00+01:00'

describe('a plan item', () => {
  it.each<[string, Change, string]>([
    ['training ahead of its time', { scheduledAt: future }, 'complete'],
    ['a meal ahead of its time', { kind: 'meal', scheduledAt: future }, ''],
    ['a meal whose time has come', { kind: 'meal', scheduledAt: past }, 'complete skip'],
    ['one done', { status: 'completed', scheduledAt: past }, 'reopen'],
    ['one done early and recorded', { status: 'completed', scheduledAt: future, outcomeRecordIds: ['1'] }, 'reopen'],
    ['care done in another way', { kind: 'care', status: 'completed', scheduledAt: past, substituted: true }, ''],
    ['a cancelled one', { status: 'cancelled', scheduledAt: past }, 'restore'],
  ])('allows for %s what makes sense then', (_name, change, expected) => {
    // Keeps the names of the allowed actions in the order in which the rules list them, so an
    // empty string means that nothing is allowed.
    const allowed = Object.entries(planItemActions({ ...item, ...change }, serverTime)).filter(([, is]) => is)
    expect(allowed.map(([action]) => action).join(' ')).toBe(expected)
  })

  // A recording or a substitute turns completed or skipped into recorded, but a cancelled item
  // stays cancelled even with a substitute.
  it.each<[Change, string]>([
    [{}, 'planned'],
    [{ status: 'completed' }, 'completed'],
    [{ status: 'completed', outcomeRecordIds: ['1'] }, 'recorded'],
    [{ status: 'skipped', substituted: true }, 'recorded'],
    [{ status: 'skipped' }, 'skipped'],
    [{ status: 'cancelled', substituted: true }, 'cancelled'],
  ])('with %j is shown as %s', (change, expected) => {
    expect(planItemDisplayStatus({ ...item, ...change })).toBe(expected)
  })

  it('starts as a guided practice, as a workout, or not at all', () => {
    // Replaces the workout with a single block that holds one exercise for each given pair of
    // codes.
    const withExercises = (...codes: [exerciseCode: string, schemaCode: string][]) => ({
      ...item,
      workout: {
        ...workout,
        blocks: [
          {
            ...block,
            exercises: codes.map(([exerciseCode, schemaCode]) => ({ ...exercise, exerciseCode, schemaCode })),
          },
        ],
      },
    })
    const plank = withExercises(['plank', 'timed_hold'])
    expect(planItemLaunch(withExercises(['box_breathing', 'practice']))).toMatchObject({
      kind: 'guided',
      exercise: { exerciseCode: 'box_breathing' },
    })
    expect(planItemLaunch(plank)).toEqual({ kind: 'workout' })
    // The same plank that starts as a workout above cannot start once the state version is gone.
    expect(planItemLaunch({ ...plank, stateVersion: undefined })).toBeUndefined()
    // One exercise that cannot run live is enough to rule out the whole workout.
    expect(planItemLaunch(withExercises(['plank', 'timed_hold'], ['chess', 'game']))).toBeUndefined()
    expect(planItemLaunch({ ...plank, status: 'skipped' })).toBeUndefined()
  })
})

it('links a done item to the first of its recordings that is still there', () => {
  const practice = { exercises: [{ domain: 'mindfulness' as const }] }
  // Both lists hold a record with the id 2, so the kind of the item has to decide which one is
  // meant. Neither holds 1, which is therefore passed over although it comes first.
  const workspace = {
    nutrition: { meals: [{ id: '2' }] },
    movement: { sessions: [{ id: '2', ...practice }] },
  }
  const linkOf = (change: Change) =>
    planItemOutcomeLink(
      { ...item, status: 'completed', outcomeRecordIds: ['1', '2'], ...change },
      workspace,
      (key) => key,
    )
  expect(linkOf({})).toEqual({ href: '/mindfulness?session=2', label: 'plans.viewRecordedSession' })
  expect(linkOf({ kind: 'meal' })).toEqual({ href: '/nutrition?meal=2', label: 'common.openIn' })
  // There is no link if none of the recordings is left, nor for an item that is still pending.
  expect([linkOf({ outcomeRecordIds: ['1'] }), linkOf({ status: 'pending' })]).toEqual([undefined, undefined])
})
