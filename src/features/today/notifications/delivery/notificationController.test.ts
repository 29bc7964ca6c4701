// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { DeliveryIntent, NotificationPreferences, ReminderFeed } from '@/contract/sync/notifications'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import type { PendingReminder } from '@/core/native/corvaneNotificationSync'
import { createCompanionStoreState } from '@/core/store/companionStoreKey'
import { StoreMessages } from '@/core/store/storeMessages'
import { NotificationController } from './notificationController'
import type { NotificationGateway, NotificationPermission } from './notificationGateway'

/**
 * Shared by the tests and not changed by them: they put altered copies into the state instead.
 */
const fixture = parseCompanionSnapshot(snapshotFixture())
const [cue] = fixture.deliveryIntents
const [training] = fixture.items
// Narrows both types for the code below, and stops at once if the fixture loses what the tests
// build on.
if (!cue || !training) throw new Error('The fixture has an item with a reminder.')

const now = new Date('2026-03-02T06:00:00Z')
const at = (id: string, scheduledFor: string, change?: Partial<DeliveryIntent>): DeliveryIntent => ({
  ...cue,
  id,
  scheduledFor,
  ...change,
})

/** A device that keeps what it is told, and logs the changes. */
class Device implements NotificationGateway {
  /**
   * What the phone would answer now. It is separate from state.notificationPermission, so a test
   * can let the two differ until the controller asks.
   */
  permission: NotificationPermission = 'granted'
  reminders: PendingReminder[] = []
  readonly log: string[] = []
  /**
   * Makes pending() fail, which is how the tests let a reconciliation fail.
   */
  broken = false

  permissionState = async () => this.permission
  requestPermission = async () => this.permission
  prepare = async () => undefined
  listenForActions = () => () => undefined
  pending = async () => {
    if (this.broken) throw new Error('The phone does not answer.')
    return this.reminders
  }
  schedule = async (intents: readonly DeliveryIntent[], { showDetails }: { showDetails: boolean }) => {
    for (const { id, scheduledFor, actions } of intents) {
      // The prefix records whether details were allowed, so the log shows a change of that choice
      // even when id and time stay the same.
      this.log.push(`${showDetails ? 'open' : 'private'} ${id}`)
      // The old entry with this id is dropped first, so scheduling again replaces it. Times are
      // kept in UTC: 10:00+01:00 is stored as 09:00:00.000Z, a different text from the one in the
      // intent.
      this.reminders = [
        ...this.reminders.filter((reminder) => reminder.id !== id),
        { id, scheduledFor: new Date(scheduledFor).toISOString(), canStart: actions.includes('start') },
      ]
    }
  }
  cancel = async (ids: readonly string[]) => {
    // An empty list adds nothing to the log, so a cancellation of nothing goes unseen in the
    // expectations.
    this.log.push(...ids.map((id) => `cancel ${id}`))
    this.reminders = this.reminders.filter(({ id }) => !ids.includes(id))
  }
}

let device: Device
/**
 * One object for the whole file; it is refilled before each test because the controllers and their
 * messages hold a reference to it.
 */
const state = createCompanionStoreState()
const repository = {
  markNotificationsRead: vi.fn(async (_command: { notificationIds: string[] }) => undefined),
  saveNotificationPreferences: vi.fn(async (preferences: NotificationPreferences) => preferences),
  loadBootstrap: vi.fn(async () => fixture),
}
const persist = vi.fn(async () => undefined)
const controllerOver = (gateway: NotificationGateway) =>
  new NotificationController({
    gateway,
    repository,
    state,
    messages: new StoreMessages(state),
    persist,
    // A fixed clock makes read times and the ids of test reminders predictable.
    now: () => now,
  })
let controller: NotificationController

beforeEach(() => {
  // Forgets the recorded calls but keeps the default implementations given to vi.fn above.
  vi.clearAllMocks()
  // The choice to show details is kept here and would otherwise reach the next test.
  localStorage.clear()
  device = new Device()
  // Starts from fresh defaults, so notices, errors and flags of the previous test are gone, then
  // adds a loaded snapshot and a granted permission.
  Object.assign(state, createCompanionStoreState(), { bootstrap: fixture, notificationPermission: 'granted' })
  controller = controllerOver(device)
})

const holdIntents = (...deliveryIntents: DeliveryIntent[]) => {
  state.bootstrap = { ...fixture, deliveryIntents }
}

describe('the reminders of the device', () => {
  it('follow the plan, and are left alone while they say the same instant in other words', async () => {
    // In UTC these are 09:00, 10:00 and 06:00. The last one equals the present instant, and that
    // already counts as past.
    holdIntents(
      at('same', '2026-03-02T10:00:00+01:00'),
      at('moved', '2026-03-02T11:00:00+01:00'),
      at('past', now.toISOString()),
    )
    await controller.reconcile()
    expect(device.log).toEqual(['private same', 'private moved'])

    device.log.length = 0
    // 'same' is still 09:00 UTC, written differently, and must not be touched. 'moved' goes from
    // 10:00 to 11:00 UTC and is written again.
    holdIntents(at('same', '2026-03-02T09:00:00Z'), at('moved', '2026-03-02T11:00:00Z'))
    await controller.reconcile()
    expect(device.log).toEqual(['private moved'])

    device.log.length = 0
    // The instant stays, but the start action is now offered, so the reminder has to be replaced.
    // 'moved' is missing from the plan and is cancelled first.
    holdIntents(at('same', '2026-03-02T09:00:00Z', { actions: ['start'] }))
    await controller.reconcile()
    expect(device.log).toEqual(['cancel moved', 'private same'])
  })

  it('go when reminders are off; a test of the next seconds goes only with the permission', async () => {
    holdIntents(at('planned', '2026-03-02T10:00:00Z'))
    await controller.reconcile()
    await controller.scheduleTestReminder()
    // Ten seconds after the fixed clock; the time is part of the id.
    const test = `test:${training.id}:${now.getTime() + 10_000}`
    expect(device.log).toEqual(['private planned', `private ${test}`])
    expect(state.notice).toBe('mobile.feedback.testReminderScheduled')

    // Switching reminders off for the account removes the planned one but leaves the test
    // reminder, which the person asked for directly.
    state.bootstrap = { ...fixture, notificationPreferences: { ...fixture.notificationPreferences, enabled: false } }
    await controller.reconcile()
    expect(device.reminders.map(({ id }) => id)).toEqual([test])
    // Changed on the device alone. The reconciliation has to find out, store the new answer in the
    // state and remove the test reminder too.
    device.permission = 'denied'
    await controller.reconcile()
    expect(device.reminders).toEqual([])
    expect(state.notificationPermission).toBe('denied')
  })

  it('tell of a failure until the next success', async () => {
    device.broken = true
    await controller.reconcile()
    // The failure shows in its own flag and leaves the general error empty.
    expect(state).toMatchObject({ notificationDeliveryFailed: true, error: null })
    device.broken = false
    await controller.reconcile()
    expect(state.notificationDeliveryFailed).toBe(false)
  })

  it('are left to a phone that keeps them itself, past ones included', async () => {
    const feeds: ReminderFeed[] = []
    const reconcile = async (feed: ReminderFeed) => {
      feeds.push(feed)
      return { scheduled: 1, cancelled: 0 }
    }
    const past = at('past', '2026-03-01T10:00:00Z')
    holdIntents(past)
    // Adding reconcile to the device is what marks it as a phone that keeps its reminders itself.
    // The feed then carries even yesterday's reminder, and the empty log shows that schedule and
    // cancel were not used.
    await controllerOver(Object.assign(device, { reconcile })).reconcile()
    expect(feeds).toMatchObject([{ serverTime: fixture.serverTime, deliveryIntents: [past] }])
    expect(device.log).toEqual([])
  })

  it('are written anew when the person wants to see more, or less', async () => {
    holdIntents(at('planned', '2026-03-02T10:00:00Z'))
    await controller.reconcile()
    await controller.setDeviceShowsDetails(true)
    // Time and actions are unchanged, so a comparison alone would leave the reminder as it is; the
    // cancellation in between forces the new text.
    expect(device.log).toEqual(['private planned', 'cancel planned', 'open planned'])

    // Stands for a new start of the app: the state is back at its default, and initialize() must
    // bring the stored choice back.
    state.deviceShowsDetails = false
    await controller.initialize()
    expect(state.deviceShowsDetails).toBe(true)
  })
})

describe('read marks', () => {
  it('keep the first time, and go to the server in batches that it takes', async () => {
    holdIntents(
      at('read', '2026-03-01T10:00:00Z', { readAt: '2026-03-01T11:00:00Z' }),
      at('new', '2026-03-01T12:00:00Z'),
    )
    // Fails the first batch alone. The other two must still go out, and markRead must not reject.
    repository.markNotificationsRead.mockRejectedValueOnce(new Error('offline'))
    // These are 3 + 448 = 451 ids, of which 'new' appears twice, so 450 remain and go out as 200,
    // 200 and 50.
    await controller.markRead(['read', 'new', 'new', ...Array.from({ length: 448 }, (_, index) => `${index}`)])
    expect(state.bootstrap?.deliveryIntents.map(({ readAt }) => readAt)).toEqual([
      '2026-03-01T11:00:00Z',
      now.toISOString(),
    ])
    const sent = repository.markNotificationsRead.mock.calls.map(([{ notificationIds }]) => notificationIds)
    expect(sent.map(({ length }) => length)).toEqual([200, 200, 50])
    expect(new Set(sent.flat()).size).toBe(450)

    // An empty list returns before anything is stored, so the one call of persist is from the
    // marks above.
    await controller.markRead([])
    expect(persist).toHaveBeenCalledOnce()
  })
})

describe('saved preferences', () => {
  // Thirty minutes before the item: the one planned below at 12:00 has its reminder at 11:30.
  const preferences = { ...fixture.notificationPreferences, planReminderOffsetMinutes: -30 }

  it('bring the new reminders together with the plan items that they are about', async () => {
    const planned = { ...training, id: 'added', scheduledAt: '2026-03-02T12:00:00Z' }
    const fresh = {
      ...fixture,
      notificationPreferences: preferences,
      items: [...fixture.items, planned],
      deliveryIntents: [at('added', '2026-03-02T11:30:00Z', { planItemId: 'added' })],
    }
    repository.loadBootstrap.mockImplementationOnce(async () => {
      // Something else changes meanwhile: this answer does not know of it yet.
      state.bootstrap = { ...fixture }
      return fixture
    })
    repository.loadBootstrap.mockResolvedValueOnce(fresh)
    expect(await controller.savePreferences(preferences)).toBe(true)
    // The item 'added' must arrive along with its reminder, not the reminder alone.
    expect(state.bootstrap).toEqual(fresh)
    expect(device.log).toEqual(['private added'])
  })

  it('are told apart from reminders that could not be planned anew', async () => {
    holdIntents(at('planned', '2026-03-02T10:00:00Z'))
    await controller.reconcile()
    repository.loadBootstrap.mockRejectedValueOnce(new Error('offline'))
    // True although the refresh failed, since the result speaks of the preferences, and those were
    // saved.
    expect(await controller.savePreferences(preferences)).toBe(true)
    expect(state.bootstrap).toMatchObject({ notificationPreferences: preferences, deliveryIntents: [] })
    // The reminder of the old plan has left the phone as well, not just the state.
    expect(device.reminders).toEqual([])
    expect(state).toMatchObject({ notificationDeliveryFailed: true, error: 'mobile.feedback.reminderRefreshFailed' })

    repository.saveNotificationPreferences.mockRejectedValueOnce(new Error('offline'))
    expect(await controller.savePreferences(fixture.notificationPreferences)).toBe(false)
    // A refused save leaves the preferences of the last successful one in place.
    expect(state.bootstrap?.notificationPreferences).toEqual(preferences)
    expect(state.error).toBe('mobile.feedback.reminderSettingsFailed')
  })
})

describe('turning reminders on', () => {
  it('asks for the permission, then switches them on for the account', async () => {
    // The state still says 'prompt' while the device grants when asked, so turnOn has to go
    // through the request.
    state.notificationPermission = 'prompt'
    const before = { ...fixture.notificationPreferences, enabled: false }
    state.bootstrap = { ...fixture, notificationPreferences: before }
    await controller.turnOn()
    expect(state.notice).toBe('mobile.feedback.remindersEnabled')
    // The second argument is the set being replaced, which savePreferences takes from the state by
    // default.
    expect(repository.saveNotificationPreferences).toHaveBeenCalledWith({ ...before, enabled: true }, before)
  })

  it('leads to the phone’s settings where the permission was refused, if it has any', async () => {
    state.notificationPermission = 'denied'
    await controller.turnOn()
    // Without openSettings the call does nothing, and that is no error.
    expect([state.notice, state.error, controller.canOpenSettings]).toEqual([null, null, false])
    const withSettings = controllerOver(
      Object.assign(device, { openSettings: () => Promise.reject(new Error('none')) }),
    )
    await withSettings.turnOn()
    expect(withSettings.canOpenSettings).toBe(true)
    expect(state.error).toBe('mobile.feedback.reminderAccessFailed')
    // A refusal on the phone must not switch reminders on for the account.
    expect(repository.saveNotificationPreferences).not.toHaveBeenCalled()
  })
})
