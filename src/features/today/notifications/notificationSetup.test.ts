/*
 * Tests when the prompt for reminders shows, how its dismissal is remembered, and what subject a
 * notification offers for a discussion. Each independent dismissal case has a scope of its own,
 * because dismissed keys also stay in a set that lives as long as the module.
 */
import { expect, it } from 'vitest'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { NotificationSetupDismissal } from './notificationSetupDismissal'
import { notificationSubject } from './notificationSubject'

/**
 * A storage in a map that, like the browser's, gives null for a key it does not hold.
 */
const memory = () => {
  const entries = new Map<string, string>()
  return {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => void entries.set(key, value),
    removeItem: (key: string) => void entries.delete(key),
  }
}

it('asks for reminders until the person has put the question away, and always tells of a failure', () => {
  const wanted = {
    enabled: true,
    deliveryFailed: false,
    hasUpcomingReminder: true,
    permission: 'prompt',
    compact: true,
  } as const
  const storage = memory()
  const first = new NotificationSetupDismissal('one', storage)
  expect(first.show(wanted)).toBe(true)
  expect(first.show({ ...wanted, permission: 'granted' })).toBe(false)
  expect(first.show({ ...wanted, hasUpcomingReminder: false })).toBe(false)
  first.dismiss()
  const again = new NotificationSetupDismissal('one', storage)
  // A dismissal hides the prompt only where compact is set.
  expect([again.show(wanted), again.show({ ...wanted, compact: false })]).toEqual([false, true])
  // A failed delivery is looked at before anything else, so it shows with reminders off and the
  // question put away.
  expect(again.show({ ...wanted, enabled: false, deliveryFailed: true })).toBe(true)
  expect(new NotificationSetupDismissal('two', storage).show(wanted)).toBe(true)

  const refuse = () => {
    throw new Error('no storage')
  }
  const broken = new NotificationSetupDismissal('three', { getItem: refuse, setItem: refuse, removeItem: refuse })
  // The key enters the shared set before the write is tried, so the next object finds it there
  // without any storage.
  broken.dismiss()
  // Another view of the same page.
  expect(new NotificationSetupDismissal('three', undefined).show(wanted)).toBe(false)
})

it('finds what to talk over about a notification', () => {
  const snapshot = parseCompanionSnapshot(snapshotFixture())
  const [cue] = snapshot.deliveryIntents
  if (!cue) throw new Error('The fixture has a reminder.')
  const note = 'Core In ten minutes'
  const subjectOf = (change: Partial<typeof cue>) => notificationSubject({ ...cue, ...change }, snapshot)
  expect(subjectOf({})).toEqual({ kind: 'whole_plan', planId: 'plan', note })
  // With planItemId null the destination's id is looked up instead, and no item is called gone.
  expect(subjectOf({ planItemId: null, destination: { kind: 'plan-item', id: 'gone' } })).toBeNull()
  expect(subjectOf({ destination: { kind: 'assistant', id: 'energy' } })).toEqual({
    kind: 'target',
    metricCode: 'energy',
    note,
  })
  // The destination names a goal that the snapshot does not have, so there is no subject.
  expect(subjectOf({ destination: { kind: 'goal', id: '9' } })).toBeNull()
})
