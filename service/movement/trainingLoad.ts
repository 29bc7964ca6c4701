import { TrainingLoadSource } from '@/contract/endurance/activityDetail'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import type { WorkoutHeartRate } from '@/contract/reads/movement'
import { HangResistance } from '@/contract/records/vocabulary'
import { SetRole } from '@/contract/workouts/setEntry'
import { fieldTotalValue } from '@/foundation/estimates/fieldTotalValue'
import { groupBy } from '@/foundation/numbers/groupBy'
import { clamp, meanOfKnown, sum, sumOfKnown } from '@/foundation/numbers/statistics'
import { exerciseMinutes, numberOf, numbersOf } from './fieldNumbers'
import type { KindSession } from './trainingKinds'
import type { RecordedExercise, TrainingData } from './trainings'

export interface SessionLoad {
  /** Null when part of it can't be reckoned: the rest would not stand for the session. */
  readonly load: number | null
  readonly effortAssumed: boolean
  /** Some sets have no weight, though the others count by theirs. */
  readonly lacksWeights?: boolean
}

/** What the sessions of one kind are measured by, beside what each of them tells. */
export interface LoadBasis {
  readonly bodyWeight: number | null
  /** The average set of each exercise in kilograms times repetitions; without them, a set counts by its effort. */
  readonly usualVolumes?: ReadonlyMap<string, number> | undefined
}

/** Taken when nobody recorded how hard it was, on a scale to 10. */
export const assumedEffort = 7

/** Warming up and practising a movement are no load. */
const restingRoles: ReadonlySet<unknown> = new Set([SetRole.Warmup, SetRole.Technique])

type Entry = RecordedExercise['entries'][number]

export const loadedSets = ({ entries }: RecordedExercise): Entry[] =>
  entries.filter(({ values }) => !restingRoles.has(values.find(({ fieldCode }) => fieldCode === 'set_role')?.value))

/** A set at the usual effort counts one, a harder one up to 1.5, a lighter one down to 0.25. */
export const setWeight = (effort: number): number =>
  effort >= assumedEffort ? 1 + (effort - assumedEffort) / 6 : Math.max(0.25, 1 - (assumedEffort - effort) / 8)

const setsOf = (exercises: readonly RecordedExercise[]) =>
  exercises.flatMap((exercise) =>
    loadedSets(exercise).map(({ values }) => ({
      code: exercise.exerciseCode,
      volume: (numberOf(values, 'weight') ?? 0) * (fieldTotalValue(values, 'repetitions') ?? 0),
      effort: numberOf(values, 'perceived_exertion'),
    })),
  )

/** Nothing where the `recorded` sessions tell the effort of as many sets as they tell the weight of. */
export function usualVolumes(
  recorded: readonly KindSession[],
  earlier: readonly KindSession[],
): ReadonlyMap<string, number> | undefined {
  const sets = recorded.flatMap(({ exercises }) => setsOf(exercises))
  const weighted = sets.filter(({ volume }) => volume > 0).length
  if (weighted <= sets.filter(({ effort }) => effort !== null).length) return undefined
  const lifted = earlier.flatMap(({ exercises }) => setsOf(exercises)).filter(({ volume }) => volume > 0)
  return new Map(
    [...groupBy(lifted, ({ code }) => code)].map(([code, own]) => [
      code,
      sum(own.map(({ volume }) => volume)) / own.length,
    ]),
  )
}

function strengthLoad({ exercises, isOnlyTimed }: KindSession, { usualVolumes: usual }: LoadBasis): SessionLoad {
  if (isOnlyTimed) return { load: null, effortAssumed: false }
  const sets = setsOf(exercises)
  const byWeight = ({ code, volume }: (typeof sets)[number]) => volume / (usual?.get(code) ?? Infinity)
  return {
    load: sumOfKnown(sets.map((set) => byWeight(set) || setWeight(set.effort ?? assumedEffort))),
    effortAssumed: sets.some((set) => !byWeight(set) && set.effort === null),
    lacksWeights: usual !== undefined && sets.some(({ volume }) => volume === 0),
  }
}

/** Zone 1 is an effort of 2, zone 5 one of 10. Nothing where the sensor missed most of the session. */
function effortInZones({ zones = [], recordedPercent = 100 }: WorkoutHeartRate): number | null {
  const seconds = sum(zones.map(({ durationSeconds }) => durationSeconds))
  if (seconds === 0 || recordedPercent < 50) return null
  return clamp((2 * sum(zones.map(({ zone, durationSeconds }) => zone * durationSeconds))) / seconds, 1, 10)
}

/** How hard these exercises of a session were on a scale to 10, and what tells it. */
export function sessionEffort({ rpe, details }: TrainingData, exercises: readonly RecordedExercise[]) {
  const told = meanOfKnown(exercises.flatMap((exercise) => numbersOf(exercise, 'perceived_exertion'))) ?? rpe
  if (told !== null) return { effort: told, source: TrainingLoadSource.Exertion }
  const measured = details.heartRate ? effortInZones(details.heartRate) : null
  return measured === null
    ? { effort: assumedEffort, source: TrainingLoadSource.AssumedEffort }
    : { effort: measured, source: TrainingLoadSource.HeartRateZones }
}

/** Minutes times effort. A whole session's length counts only when it held nothing else, and was as hard throughout. */
function timedLoad({ training, exercises }: KindSession): SessionLoad {
  const { data } = training.body
  const parts = exercises.map((exercise) => ({
    minutes: exerciseMinutes(exercise),
    ...sessionEffort(data, [exercise]),
  }))
  const effortAssumed = parts.some(({ source }) => source !== TrainingLoadSource.Exertion)
  const known = parts.flatMap(({ minutes, effort }) => (minutes === null ? [] : minutes * effort))
  if (known.length === parts.length) return { load: sum(known), effortAssumed }
  const [effort, another] = new Set(parts.map((part) => part.effort))
  const isOne = exercises.length === data.details.exercises.length && another === undefined
  const minutes = isOne ? data.durationMinutes : null
  return { load: minutes === null || effort === undefined ? null : minutes * effort, effortAssumed }
}

/** What is added to the body's own weight on the fingers, or taken off it; null where that wasn't weighed. */
export function hangLoad(told: readonly FieldValue[]): number | null {
  const mode = told.find(({ fieldCode }) => fieldCode === 'resistance_mode')?.value
  const added = numberOf(told, 'added_load')
  const assistance = numberOf(told, 'assistance_load')
  if (mode === HangResistance.Assisted) return assistance ? -assistance : null
  if (mode === HangResistance.Added) return added
  return (added ?? 0) - (assistance ?? 0)
}

/** Seconds of hanging, weighted by what hung on the fingers relative to the body's own weight. */
function hangboardLoad({ exercises }: KindSession, { bodyWeight }: LoadBasis): SessionLoad {
  const hangs = exercises.flatMap((exercise) =>
    loadedSets(exercise).map(({ values }) => {
      const seconds = numberOf(values, 'hang_duration')
      const change = hangLoad([...values, ...exercise.values])
      if (seconds === null || change === null || (change !== 0 && bodyWeight === null)) return null
      const share = bodyWeight === null ? 1 : Math.max(0, 1 + change / bodyWeight)
      return seconds * (numberOf(values, 'repetitions') ?? 1) * share
    }),
  )
  const known = hangs.flatMap((hang) => hang ?? [])
  return { load: known.length < hangs.length ? null : sumOfKnown(known), effortAssumed: false }
}

/** How much a session asked of the body; only sessions of one kind can be compared. */
export function sessionLoad(session: KindSession, kind: TrainingStatusKind, basis: LoadBasis): SessionLoad {
  if (kind === TrainingStatusKind.Strength) return strengthLoad(session, basis)
  if (kind === TrainingStatusKind.Hangboard) return hangboardLoad(session, basis)
  return timedLoad(session)
}
