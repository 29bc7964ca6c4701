import { inTimeOrder } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { type ExerciseHistory, occurrencesWithinDays } from '@/foundation/history/exerciseHistory'

export interface SendSessionChoice {
  readonly recordId: number
  readonly occurredAt: string
  readonly label: string
}

/** Newest first; `recent` are those of the last seven days. */
export type SendSessionChoices = Readonly<Record<'recent' | 'earlier', readonly SendSessionChoice[]>>

/** The recorded sessions to which a send can be added. */
export function sendSessionChoices(history: ExerciseHistory, now: number, formatting: Formatter): SendSessionChoices {
  const recent = new Set(occurrencesWithinDays(history, now, 7).occurrences.map(({ sessionId }) => Number(sessionId)))
  const past = inTimeOrder(occurrencesWithinDays(history, now, null).occurrences, ({ occurredAt }) => occurredAt)
  const sessions = [...new Map(past.map(({ sessionId, occurredAt }) => [Number(sessionId), occurredAt]))]
    .filter(([recordId]) => Number.isSafeInteger(recordId) && recordId > 0)
    .map(([recordId, occurredAt]) => ({
      recordId,
      occurredAt,
      // Few of a long history's sessions are ever listed.
      get label() {
        return formatting.date(occurredAt, { dateStyle: 'medium', timeStyle: 'short', timeZone: history.timeZone })
      },
    }))
  const choices = inTimeOrder(sessions, ({ occurredAt }) => occurredAt).reverse()
  return {
    recent: choices.filter(({ recordId }) => recent.has(recordId)),
    earlier: choices.filter(({ recordId }) => !recent.has(recordId)),
  }
}
