// @vitest-environment happy-dom
import { LocalNotifications } from '@capacitor/local-notifications'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { readDeviceShowsDetails, saveDeviceShowsDetails } from './deviceShowsDetails'
import { LocalNotificationGateway } from './localNotificationGateway'
import type { NotificationTap } from './localNotification'
import { QueuedNotificationGateway } from './queuedNotificationGateway'
import { WebNotificationGateway } from './webNotificationGateway'

// Replaces the phone plugin with functions that succeed and do nothing, so a test overrides just
// the answer it is about.
vi.mock('@capacitor/local-notifications', () => ({
  LocalNotifications: {
    registerActionTypes: vi.fn(async () => undefined),
    schedule: vi.fn(async () => ({ notifications: [] })),
    cancel: vi.fn(async () => undefined),
    getPending: vi.fn(async () => ({ notifications: [] })),
    addListener: vi.fn(),
  },
}))

const now = new Date('2026-03-02T07:00:00Z')
/**
 * Days of exactly 24 hours, counted from the fixed start and not from the advancing fake clock.
 */
const inDays = (days: number) => new Date(now.getTime() + days * 86_400_000).toISOString()
const reminder = (id: string, scheduledFor: string): DeliveryIntent => ({
  id,
  kind: 'pre_event_cue',
  planItemId: null,
  scheduledFor,
  title: 'Long run',
  body: 'Two hours',
  privacy: 'redacted_default',
  actions: ['open'],
  readAt: null,
  destination: { kind: 'plan-day', id: '2026-03-02' },
})

// Sets the clock back to the same start for every test, so days advanced in one do not count in
// the next.
beforeEach(() => void vi.useFakeTimers({ now }))
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vi.clearAllMocks()
})

describe('in a browser', () => {
  // Keeps the click listener with the title, so a test can click a notification after it has
  // appeared.
  const shown: { title: string; click: () => void }[] = []
  class FakeNotification {
    /**
     * Static, as in the browser, where the permission belongs to the Notification class and not to
     * an instance.
     */
    static permission = 'granted'
    constructor(readonly title: string) {}
    addEventListener(_event: string, click: () => void) {
      shown.push({ title: this.title, click })
    }
  }

  beforeEach(() => {
    shown.length = 0
    FakeNotification.permission = 'granted'
    vi.stubGlobal('Notification', FakeNotification)
  })

  it('a reminder waits for its day, however far away', async () => {
    const gateway = new WebNotificationGateway()
    // Both lie beyond the longest delay of a browser timer, 2³¹ − 1 milliseconds or about 24.8
    // days. A single longer timeout would run out at once.
    await gateway.schedule([reminder('far', inDays(60)), reminder('gone', inDays(70))], { showDetails: true })
    // Cancelling an id that was not scheduled must pass without an error.
    await gateway.cancel(['gone', 'never there'])
    // A tenth of a day before 'far' is due; a timer that had overflowed would have shown it by
    // now.
    vi.advanceTimersByTime(59.9 * 86_400_000)
    expect(shown).toEqual([])
    expect((await gateway.pending()).map(({ id }) => id)).toEqual(['far'])

    const taps: NotificationTap[] = []
    const stop = gateway.listenForActions((tap) => taps.push(tap))
    // Reaches day 79.9, past both dates, so the cancelled 'gone' would have appeared as well.
    vi.advanceTimersByTime(20 * 86_400_000)
    expect(shown.map(({ title }) => title)).toEqual(['Long run'])
    expect(await gateway.pending()).toEqual([])
    shown[0]?.click()
    stop()
    // The second click comes after stop(), so the list below holds one tap and not two.
    shown[0]?.click()
    expect(taps).toEqual([
      { action: 'open', notificationId: 'far', planItemId: null, destination: { kind: 'plan-day', id: '2026-03-02' } },
    ])
  })

  it('nothing appears once the permission is withdrawn, nor where a page may show nothing', async () => {
    const gateway = new WebNotificationGateway()
    await gateway.schedule([reminder('soon', inDays(1))], { showDetails: false })
    // Withdrawn after scheduling, so the permission has to be checked when the reminder is due.
    FakeNotification.permission = 'denied'
    vi.advanceTimersByTime(86_400_000)
    expect(shown).toEqual([])

    // Some mobile browsers have the class and a permission but throw when a page constructs a
    // notification. The throw happens inside a timer, where no caller could catch it.
    class PhoneNotification {
      static permission = 'granted'
      constructor() {
        throw new TypeError('Illegal constructor')
      }
    }
    vi.stubGlobal('Notification', PhoneNotification)
    // The clock already stands at day 1, so one more day brings this reminder due.
    await gateway.schedule([reminder('soon', inDays(2))], { showDetails: false })
    expect(() => vi.advanceTimersByTime(86_400_000)).not.toThrow()
    // With no Notification at all the answer is a refusal instead of an error.
    vi.stubGlobal('Notification', undefined)
    expect(await gateway.requestPermission()).toBe('denied')
  })
})

describe('on a phone', () => {
  it('only reminders are listed, and nothing is asked of the phone for an empty list', async () => {
    // The second entry has no notificationId, as it belongs to the workout, and must not be listed
    // as a reminder that a reconciliation could cancel.
    vi.mocked(LocalNotifications.getPending).mockResolvedValue({
      notifications: [
        {
          id: 1,
          title: '',
          body: '',
          schedule: { at: new Date(inDays(1)) },
          extra: { notificationId: 'a', canStart: true },
        },
        { id: 2_147_000_001, title: '', body: '', extra: { workout: true } },
      ],
    })
    const gateway = new LocalNotificationGateway()
    expect(await gateway.pending()).toEqual([{ id: 'a', scheduledFor: inDays(1), canStart: true }])
    await gateway.schedule([], { showDetails: true })
    await gateway.cancel([])
    // An empty list returns before the preparation, not just before the actual write.
    expect(LocalNotifications.registerActionTypes).not.toHaveBeenCalled()
    expect(LocalNotifications.cancel).not.toHaveBeenCalled()

    await gateway.cancel(['abc'])
    // The plugin takes numbers as ids, so a text id must lead to the same number when scheduled
    // and when cancelled. For 'abc' it is 97 · 31² + 98 · 31 + 99 = 96354, from the character
    // codes.
    expect(LocalNotifications.cancel).toHaveBeenCalledWith({ notifications: [{ id: 96_354 }] })
  })

  it('a failed preparation is repeated, a successful one is not', async () => {
    vi.mocked(LocalNotifications.registerActionTypes).mockRejectedValueOnce(new Error('busy'))
    const gateway = new LocalNotificationGateway()
    const schedule = () => gateway.schedule([reminder('a', inDays(1))], { showDetails: false })
    await expect(schedule()).rejects.toThrow('busy')
    // Nothing is scheduled while the action types are not registered.
    expect(LocalNotifications.schedule).not.toHaveBeenCalled()
    await schedule()
    await schedule()
    // Two calls for three attempts: the failed one and its repetition. The third attempt relies on
    // the second, so a failed promise must not be kept.
    expect(LocalNotifications.registerActionTypes).toHaveBeenCalledTimes(2)
    expect(LocalNotifications.schedule).toHaveBeenCalledTimes(2)
  })

  it('a tap on the workout leads to the workout, one on a reminder to its action', async () => {
    let tap: (event: object) => void = () => undefined
    const remove = vi.fn(async () => undefined)
    vi.mocked(LocalNotifications.addListener).mockImplementation(async (_event: string, listener: unknown) => {
      // Takes the listener out of the plugin, so the test can send events as the phone would.
      if (typeof listener === 'function') tap = (event) => void listener(event)
      return { remove }
    })
    const onAction = vi.fn()
    const onWorkout = vi.fn()
    const stop = new LocalNotificationGateway().listenForActions(onAction, onWorkout)
    tap({ actionId: 'tap', notification: { extra: { workout: true } } })
    expect([onAction.mock.calls.length, onWorkout.mock.calls.length]).toEqual([0, 1])
    tap({ actionId: 'tap', notification: { extra: { notificationId: 'a', destinationKind: 'plan' } } })
    // Without extra data it is neither a workout nor a reminder, so both counts stay as they were.
    tap({ actionId: 'tap', notification: {} })
    expect([onAction.mock.calls.length, onWorkout.mock.calls.length]).toEqual([1, 1])
    stop()
    // The plugin hands over the listener's handle in a promise, so the removal can come after
    // stop() has returned; hence the polling.
    await expect.poll(() => remove).toHaveBeenCalledOnce()
  })
})

describe('one write after another', () => {
  const log: string[] = []
  // Scheduling takes 100 milliseconds and then fails, which leaves time to queue other writes
  // behind it.
  const slow = {
    permissionState: async () => 'granted' as const,
    requestPermission: async () => 'granted' as const,
    prepare: async () => undefined,
    pending: async () => [{ id: 'left', scheduledFor: null, canStart: false }],
    listenForActions: () => () => undefined,
    schedule: async () => {
      log.push('schedule')
      await new Promise((resolve) => setTimeout(resolve, 100))
      log.push('scheduled')
      throw new Error('full')
    },
    cancel: async (ids: readonly string[]) => void log.push(`cancel ${ids}`),
  }

  beforeEach(() => void (log.length = 0))

  it('goes on after a failure, which only its own caller learns of', async () => {
    const gateway = new QueuedNotificationGateway(slow)
    // Caught at once, so the rejection is handled before the timers run, and its text can be
    // compared below.
    const scheduled = gateway.schedule([], { showDetails: false }).catch(String)
    const cancelled = gateway.cancel(['a'])
    await vi.runAllTimersAsync()
    expect(await scheduled).toBe('Error: full')
    await cancelled
    // The cancellation was called while the scheduling was running, yet starts after it has
    // failed.
    expect(log).toEqual(['schedule', 'scheduled', 'cancel a'])
    // Methods that the inner gateway lacks stay undefined, since callers take their presence as a
    // sign of what the device can do.
    expect([gateway.reconcile, gateway.invalidate, gateway.openSettings]).toEqual([undefined, undefined, undefined])
  })

  it('ends with the session: what is left is cancelled, and the choice to show details is forgotten', async () => {
    const reconcile = vi.fn(async () => ({ scheduled: 3, cancelled: 0 }))
    const gateway = new QueuedNotificationGateway({ ...slow, reconcile })
    saveDeviceShowsDetails(true)
    const running = gateway.schedule([], { showDetails: false }).catch(() => undefined)
    // Halfway through the 100 milliseconds, so end() meets a write that is still running.
    await vi.advanceTimersByTimeAsync(50)
    const ended = gateway.end()
    const late = gateway.cancel(['late'])
    await vi.runAllTimersAsync()
    await Promise.all([running, ended, late])
    // The running write finishes first, then what pending() still lists is cancelled. The late
    // cancellation resolves without reaching the device.
    expect(log).toEqual(['schedule', 'scheduled', 'cancel left'])
    expect(readDeviceShowsDetails()).toBe(false)

    const feed = {
      contractVersion: 1 as const,
      serverTime: inDays(0),
      deliveryIntents: [],
      notificationPreferences: parseCompanionSnapshot(snapshotFixture()).notificationPreferences,
    }
    // After the end a feed is answered with zeros; the inner gateway would have said 3.
    expect(await gateway.reconcile?.(feed, { showDetails: true })).toEqual({ scheduled: 0, cancelled: 0 })
    expect(reconcile).not.toHaveBeenCalled()
  })
})
