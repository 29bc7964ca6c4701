import { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import { SetRole } from '@/contract/workouts/setEntry'
import { meanOfKnown, sum, sumOfKnown } from '@/foundation/numbers/statistics'
import { numberOf, numbersOf } from './fieldNumbers'
import { exerciseMinutes } from './movementSession'
import type { KindSession } from './trainingKinds'
import type { RecordedExercise } from './trainings'

export interface SessionLoad {
  /** Null when nothing that a load could be reckoned from was recorded. */
  readonly load: number | null
  readonly effortAssumed: boolean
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

const effortOf = ({ values }: Entry): number | null => numberOf(values, 'perceived_exertion')

function strengthLoad(exercises: readonly RecordedExercise[]): SessionLoad {
  const efforts = exercises.flatMap(loadedSets).map(effortOf)
  return {
    load: sumOfKnown(efforts.map((effort) => setWeight(effort ?? assumedEffort))),
    effortAssumed: efforts.includes(null),
  }
}

/** Minutes times effort. A whole session's length counts only when it held nothing else. */
function timedLoad({ training, exercises }: KindSession): SessionLoad {
  const { durationMinutes, rpe, details } = training.body.data
  const isWhole = exercises.length === details.exercises.length
  const recorded = exercises.map(exerciseMinutes)
  const minutes = recorded.includes(null)
    ? isWhole
      ? durationMinutes
      : null
    : sum(recorded.map((length) => length ?? 0))
  const effort = meanOfKnown(exercises.flatMap((exercise) => numbersOf(exercise, 'perceived_exertion'))) ?? rpe
  return { load: minutes === null ? null : minutes * (effort ?? assumedEffort), effortAssumed: effort === null }
}

/** Seconds of hanging, weighted by what hung on the fingers relative to the body's own weight. */
function hangboardLoad(exercises: readonly RecordedExercise[], bodyWeight: number | null): SessionLoad {
  const hangs = exercises.flatMap(loadedSets).flatMap(({ values }) => {
    const seconds = numberOf(values, 'hang_duration')
    if (seconds === null) return []
    const change = (numberOf(values, 'added_load') ?? 0) - (numberOf(values, 'assistance_load') ?? 0)
    const share = bodyWeight === null ? 1 : (bodyWeight + change) / bodyWeight
    return [seconds * (numberOf(values, 'repetitions') ?? 1) * share]
  })
  return { load: sumOfKnown(hangs), effortAssumed: false }
}

/** How much a session asked of the body; only sessions of one kind can be compared. */
export function sessionLoad(session: KindSession, kind: TrainingStatusKind, bodyWeight: number | null): SessionLoad {
  if (kind === TrainingStatusKind.Strength) return strengthLoad(session.exercises)
  if (kind === TrainingStatusKind.Hangboard) return hangboardLoad(session.exercises, bodyWeight)
  return timedLoad(session)
}
