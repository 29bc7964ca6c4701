/*
 * Turns the observations of a project into its progress. They are put in time order first, because
 * finding the first send and cutting the attempts there both rely on it. Attempts stop at that
 * send, while the evidence and the session count also take in what came after it.
 */
import type { ExerciseEvidence } from '@/contract/reads/exerciseEvidence'
import { formatZonedDate } from '../dates/dayKeys'
import { inTimeOrder } from '../dates/instants'
import { finiteFieldValue } from './fieldValues'
import { sumOfKnown } from '../numbers/statistics'

export type ExerciseProjectRecord = ExerciseEvidence['projects'][number]
export type ProjectObservation = ExerciseProjectRecord['observations'][number]

export interface ProjectProgress {
  readonly completed: boolean
  /** Up to and including the first send; all of them while there is none. */
  readonly attemptsThroughCompletion: number | null
  /**
   * Covers the same stretch as the attempts, so a low total can be told from entries that were
   * never filled in.
   */
  readonly observationsWithoutAttempts: number
  readonly sessions: number
  readonly lastOn: string | null
  readonly completedOn: string | null
  readonly evidence: { readonly recordId: number; readonly date: string; readonly title: string }[]
}

export function projectProgress(
  observations: readonly Pick<ProjectObservation, 'recordId' | 'occurredAt' | 'sessionTitle' | 'values'>[],
  completing: readonly { readonly fieldCode: string; readonly optionCode: string }[],
  timeZone: string,
): ProjectProgress {
  const inOrder = inTimeOrder(observations, ({ occurredAt }) => occurredAt)
  // Field and option must match as a pair. With an empty completing list nothing is a send, and
  // the project stays open.
  const send = inOrder.find(({ values }) =>
    values.some(({ code, option }) =>
      completing.some(({ fieldCode, optionCode }) => fieldCode === code && optionCode === option),
    ),
  )
  const counted = send ? inOrder.slice(0, inOrder.indexOf(send) + 1) : inOrder
  // A missing value drops out of the flattened list, while a 0 stays: 3, none and 2 give [3, 2]
  // and one observation without attempts.
  const attempts = counted.flatMap(({ values }) => finiteFieldValue(values, 'attempts') ?? [])
  // A Map keeps the place of a key's first insertion and the value of its last, so a repeated
  // recordId counts as one session, placed by its earliest observation and dated by its latest.
  const evidence = [...new Map(inOrder.map((observation) => [observation.recordId, observation])).values()].map(
    ({ recordId, occurredAt, sessionTitle }) => ({
      recordId,
      date: formatZonedDate(occurredAt, timeZone),
      title: sessionTitle,
    }),
  )
  return {
    completed: send !== undefined,
    attemptsThroughCompletion: sumOfKnown(attempts),
    observationsWithoutAttempts: counted.length - attempts.length,
    sessions: evidence.length,
    lastOn: evidence.at(-1)?.date ?? null,
    completedOn: send ? formatZonedDate(send.occurredAt, timeZone) : null,
    evidence,
  }
}
