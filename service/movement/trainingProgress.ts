/*
 * Shows how a lift or a hang has come along, by setting the best recent result beside a comparable
 * earlier one. Every set goes through the function that setResults holds for its kind, which
 * returns a figure with a set-up, or null to drop the set. progressIn then takes the exercise with
 * the most results and pairs two of them only when both exercise and set-up agree. Sessions come
 * in through the sessionsBetween callback, and null means that there is nothing to show.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { activeHands, effectiveHand } from '@/contract/hangboard/context'
import { hangboardHoldsKey } from '@/contract/hangboard/holdSwitching'
import type { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import type { TrainingProgress } from '@/contract/reads/trainingStatus'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { groupBy } from '@/foundation/numbers/groupBy'
import { occurrenceValue, setRecordValues } from '@/foundation/training/setRecordValues'
import { contextOf } from '../climbing/hangboardLogs'
import { rounded } from '../snapshot/workspaceValue'
import { numberOf } from './fieldNumbers'
import type { SessionContext } from './movementSession'
import type { KindSession } from './trainingKinds'
import { hangLoad } from './trainingLoad'
import type { RecordedExercise } from './trainings'

const progressDays = 14
/**
 * Counted back from the start of the recent span: that one covers 14 to 1 days ago, the earlier
 * one 42 to 29 days ago.
 */
const daysEarlier = 28

interface SetResult {
  readonly value: number
  readonly edgeMm: number | null
  /** Only results of the same set-up are compared; without one, a result stands alone. */
  readonly setup: string | undefined
}

type ResultOf = (set: readonly FieldValue[], exercise: RecordedExercise) => SetResult | null

/** A hang of three seconds on a deep edge says nothing about one of seven on a small one. */
function hangResult(set: readonly FieldValue[], { values, hangGuide }: RecordedExercise): SetResult | null {
  // The set goes first because hangLoad takes the first resistance mode it finds, so a set's own
  // mode beats that of the exercise.
  const told = [...set, ...values]
  const value = hangLoad(told)
  const seconds = numberOf(set, 'hang_duration')
  // Assisted hangs have a negative load and drop out, while a hang with nothing added stays in as
  // 0.
  if (!seconds || value === null || value < 0) return null
  const context = contextOf(told)
  const leftHand = effectiveHand(context, 'leftHand')
  const rightHand = effectiveHand(context, 'rightHand')
  const holds = hangboardHoldsKey({ ...context, leftHand, rightHand })
  const { sets, repetitions, rest, setRest } = hangGuide?.protocol ?? {}
  // Hands on edges of 20 and 15 mm leave two values here, and then no single edge is reported.
  const edges = new Set(activeHands(context).map((hand) => effectiveHand(context, hand).edgeMm ?? null))
  return {
    value,
    edgeMm: edges.size === 1 ? ([...edges][0] ?? null) : null,
    setup: holds && JSON.stringify([holds, seconds, sets, repetitions, rest, setRest]),
  }
}

/** What the sets of a kind are compared by: the estimated maximum of a lift, and the weight added to an unassisted hang. */
const setResults: Readonly<Partial<Record<TrainingStatusKind, ResultOf>>> = {
  strength(set) {
    const value = setRecordValues(set.map(occurrenceValue))?.estimatedMax
    return value === undefined ? null : { value, edgeMm: null, setup: '' }
  },
  hangboard: hangResult,
}

/** The best of the exercise that was trained most in the last two weeks, against the same span four weeks earlier. */
export function progressIn(
  kind: TrainingStatusKind,
  sessionsBetween: (from: string, before: string) => readonly KindSession[],
  { today, timezone }: { readonly today: string; readonly timezone: string },
  { exercises }: SessionContext,
): TrainingProgress | null {
  const resultOf = setResults[kind]
  if (!resultOf) return null
  const bestFirstFrom = (day: string) =>
    sessionsBetween(day, addDays(day, progressDays))
      .flatMap(({ training, exercises: own }) =>
        own.flatMap((exercise) =>
          exercise.entries.flatMap(({ values }) => {
            const result = resultOf(values, exercise)
            return result ? { ...result, code: exercise.exerciseCode, on: formatZonedDate(training.at, timezone) } : []
          }),
        ),
      )
      .sort((first, second) => second.value - first.value)
  const from = addDays(today, -progressDays)
  const earlier = bestFirstFrom(addDays(from, -daysEarlier))
  // Results are counted, not sessions: five sets on one day outweigh three spread over three days.
  const [mostTrained = []] = [...groupBy(bestFirstFrom(from), ({ code }) => code).values()].sort(
    (first, second) => second.length - first.length,
  )
  // The earlier results are sorted best first, so the first match is also the strongest one.
  const results = mostTrained.map((result) => ({
    ...result,
    previous: earlier.find(({ code, setup }) => code === result.code && setup !== undefined && setup === result.setup),
  }))
  // A result that has a counterpart goes before a heavier one without: 5 kg on a known set-up is
  // shown rather than 28 kg on a new one.
  const best = results.find(({ previous }) => previous) ?? results[0]
  if (!best) return null
  const { previous } = best
  return {
    exerciseCode: best.code,
    label: exercises.get(best.code)?.label ?? best.code,
    value: rounded(best.value),
    previousValue: previous ? rounded(previous.value) : null,
    unit: 'kg',
    on: best.on,
    previousOn: previous?.on ?? null,
    edgeMm: best.edgeMm,
  }
}
