/*
 * Checks what the workout notification says at given moments and which calls it makes to the
 * phone. The plugin is mocked, and its mocks write short entries into one shared log, so the tests
 * compare the order of calls as well as their content. The log and the mocks are set up again
 * before each test.
 */
import { LocalNotifications } from '@capacitor/local-notifications'
import { beforeEach, expect, it, vi } from 'vitest'
import { WorkoutNotification } from './workoutNotification'
import { workoutNotificationContent } from './workoutNotificationContent'

const log: string[] = []
vi.mock('@capacitor/local-notifications', () => ({
  LocalNotifications: { createChannel: vi.fn(), schedule: vi.fn(), cancel: vi.fn() },
}))
/**
 * Takes off the common base, so the ongoing notification reads as 1 and the end of the rest as 2.
 */
const ids = (notifications: readonly { id: number }[]) => notifications.map(({ id }) => id - 2_147_000_000)

beforeEach(() => {
  log.length = 0
  vi.mocked(LocalNotifications.createChannel).mockImplementation(async ({ id }) => void log.push(id))
  vi.mocked(LocalNotifications.cancel).mockImplementation(
    async ({ notifications }) => void log.push(`cancel ${ids(notifications)}`),
  )
  vi.mocked(LocalNotifications.schedule).mockImplementation(async ({ notifications }) => {
    log.push(`show ${ids(notifications)}`)
    return { notifications }
  })
})

const workout = { exercise: 'Squat', title: 'Legs', restEndsAt: 5000 }
/**
 * Text keys stand for themselves, so the expected bodies are keys and need no translations.
 */
const contentAt = (now: number, hidden: boolean, running: typeof workout | null = workout) =>
  workoutNotificationContent(running, hidden, now, (key) => key, String)

// The rest ends at 5000: at 4999 it still runs, while at 5000 it already counts as over.
it('tells of the rest while it lasts, and rings only when nobody sees the page', () => {
  expect(contentAt(4999, false)).toEqual({ title: 'Squat', body: 'workout.restUntil', rest: null })
  expect(contentAt(4999, true)?.rest).toEqual({ at: 5000, title: 'Squat', body: 'workout.restOver' })
  expect(contentAt(5000, true)).toEqual({ title: 'Squat', body: 'Legs', rest: null })
  expect(contentAt(0, true, null)).toBeNull()
})

it('touches the phone only for a change, and never lets an ended workout come back', async () => {
  const notification = new WorkoutNotification({ workout: 'Workout', rest: 'Rest' }, true)
  // All four are started without waiting for each other. The second equals the first and leaves no
  // entry; the third drops the rest, so 2 is cancelled before 1 is shown; null ends the workout
  // and cancels both.
  await Promise.all(
    [contentAt(0, true), contentAt(0, true), contentAt(0, false), null].map((content) => notification.update(content)),
  )
  expect(log).toEqual(['corvane_workout', 'corvane_workout_rest', 'show 1,2', 'cancel 2', 'show 1', 'cancel 1,2'])
})

it('tries again after a failure, and does nothing where there is no such phone', async () => {
  // Only the first schedule call rejects, and it logs nothing. The channels were created by then,
  // so they appear once although the update runs twice.
  vi.mocked(LocalNotifications.schedule).mockRejectedValueOnce(new Error('busy'))
  const notification = new WorkoutNotification({ workout: 'Workout', rest: 'Rest' }, true)
  await notification.update(contentAt(0, true))
  await notification.update(contentAt(0, true))
  expect(log).toEqual(['corvane_workout', 'corvane_workout_rest', 'show 1,2'])

  log.length = 0
  await new WorkoutNotification({ workout: 'Workout', rest: 'Rest' }, false).update(contentAt(0, true))
  expect(log).toEqual([])
})
