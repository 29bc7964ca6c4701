import { compareInstants, dayMilliseconds, parseInstant } from '@/foundation/dates/instants'

const longestAge = 14 * dayMilliseconds

/** The newest session, unless even that one is more than two weeks old. */
export function recentLastSession<Session extends { readonly occurredAt: string }>(
  sessions: readonly Session[],
  now: Date,
): Session | undefined {
  const newest = sessions.reduce<Session | undefined>(
    (latest, session) => (latest && compareInstants(session.occurredAt, latest.occurredAt) <= 0 ? latest : session),
    undefined,
  )
  return newest && now.getTime() - parseInstant(newest.occurredAt).getTime() <= longestAge ? newest : undefined
}
