/*
 * Picks the pending sessions that lie at or after `now`, sorts them by their wait and divides them
 * at one week.
 */
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { dayMilliseconds, inTimeOrder, parseInstant } from '@/foundation/dates/instants'

interface PlannedSession {
  readonly status: string
  readonly scheduledAt: string | null
}

const weekMs = 7 * dayMilliseconds

/** The open sessions of the next seven days and those after them, each the soonest first. */
export function splitUpcomingSessions<Session extends PlannedSession>(
  sessions: readonly Session[],
  now: number,
): { next: Session[]; later: Session[] } {
  const wait = ({ scheduledAt }: Session) => (scheduledAt ? parseInstant(scheduledAt).getTime() - now : Number.NaN)
  // A session without a date waits NaN, which fails `>= 0` and drops out; a wait of exactly zero
  // stays.
  const ahead = sessions.filter((session) => session.status === PlanItemStatus.Pending && wait(session) >= 0)
  const ordered = Number.isFinite(now) ? inTimeOrder(ahead, wait) : []
  return {
    next: ordered.filter((session) => wait(session) < weekMs),
    later: ordered.filter((session) => wait(session) >= weekMs),
  }
}
