/*
 * Builds a loader that lists the exercises of one domain as code and label pairs, leaving out
 * those without a schema. The store is read on each call of the returned function, not when it is
 * built, so the list is empty while there is no bootstrap.
 */
import type { CompanionStore } from '@/app/store/companionStore'
import { SessionDomain } from '@/contract/records/timelineEntity'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { ExerciseLabels } from './exerciseLabels'

export interface ExerciseOption {
  readonly exerciseCode: string
  readonly label: string
}

/** Lists the exercises of a domain that can be recorded. */
export function exerciseOptionsLoader(
  store: Pick<CompanionStore, 'state'>,
  text: TextFunction,
  domain: SessionDomain = SessionDomain.Movement,
): () => Promise<ExerciseOption[]> {
  const labels = new ExerciseLabels(text)
  return async () =>
    (store.state.bootstrap?.exercises ?? [])
      .filter((exercise) => exercise.schema !== null && exercise.domain === domain)
      .map(({ code, label }) => ({ exerciseCode: code, label: labels.name(code, label) }))
}
