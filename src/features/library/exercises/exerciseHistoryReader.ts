/*
 * Turns a search into the query for the injected `load`, then cuts the answered sessions to the
 * target's domain. The target is fixed when the reader is made; the search comes with each call.
 */
import type { HistoryPage, TrainingHistoryPage } from '@/contract/reads/historyPage'
import type { TrainingHistoryQuery } from '@/contract/reads/historyQuery'
import type { SessionDomain } from '@/contract/records/timelineEntity'
import type { HistorySearchQuery } from '@/foundation/history/pagedHistorySearch'
import { narrowSessions, type RecordedMovementSession } from './narrowSessions'

interface HistoryTarget {
  readonly domain: SessionDomain
  readonly exercise?: string
}

/**
 * Takes `activity` out of the rest, because the training query calls it `exercise`.
 */
function targetedQuery(
  { activity, ...query }: HistorySearchQuery & Pick<TrainingHistoryQuery, 'instance'>,
  target: HistoryTarget,
): TrainingHistoryQuery {
  // A record or a recorded exercise is found wherever it is.
  if (query.record !== undefined) return { record: query.record }
  if (query.instance !== undefined) return { instance: query.instance, exercise: target.exercise }
  // The target is spread last so that its domain wins. An activity counts only where the target
  // names no exercise.
  return { ...query, ...target, exercise: target.exercise ?? activity }
}

/** Reads the training history of one domain, or of one exercise. */
export const exerciseHistoryReader =
  (load: (query: TrainingHistoryQuery) => Promise<TrainingHistoryPage>, target: HistoryTarget) =>
  async (
    query: HistorySearchQuery & Pick<TrainingHistoryQuery, 'instance'>,
  ): Promise<HistoryPage<RecordedMovementSession>> => {
    const page = await load(targetedQuery(query, target))
    // The cut can drop whole sessions, while the other fields of the page stay as loaded.
    return { ...page, items: narrowSessions(page.items, target.domain) }
  }
