import type { TextFunction } from '@/foundation/formatting/textFunction'

/** What is told of the workout that runs on this device. */
interface RunningWorkout {
  /** The current exercise. */
  readonly exercise: string
  readonly title: string
  /** Epoch milliseconds. */
  readonly restEndsAt: number | null
}

export interface WorkoutNotificationContent {
  readonly title: string
  readonly body: string
  /** Rings when the rest is over; on the open page the person sees it anyway. */
  readonly rest: { readonly at: number; readonly title: string; readonly body: string } | null
}

export function workoutNotificationContent(
  workout: RunningWorkout | null | undefined,
  pageHidden: boolean,
  now: number,
  text: TextFunction,
  formatTime: (instant: number) => string,
): WorkoutNotificationContent | null {
  if (!workout) return null
  const { exercise, title, restEndsAt } = workout
  if (restEndsAt === null || restEndsAt <= now) return { title: exercise, body: title, rest: null }
  return {
    title: exercise,
    body: text('workout.restUntil', { time: formatTime(restEndsAt) }),
    rest: pageHidden ? { at: restEndsAt, title: exercise, body: text('workout.restOver') } : null,
  }
}
