import { numberOf } from './movementSession'
import { loadedSets } from './trainingLoad'
import type { RecordedExercise } from './trainings'

export interface StrengthSet {
  readonly load: number
  readonly repetitions: number
}

/** Working sets with a weight. */
export const strengthSets = (exercise: RecordedExercise): StrengthSet[] =>
  loadedSets(exercise).flatMap(({ values }) => {
    const load = numberOf(values, 'weight') ?? numberOf(values, 'added_load')
    const repetitions = numberOf(values, 'repetitions')
    return load && repetitions ? [{ load, repetitions }] : []
  })

/** What one repetition could be done with, by Epley's formula. */
export const estimatedMaximum = ({ load, repetitions }: StrengthSet): number =>
  repetitions === 1 ? load : load * (1 + repetitions / 30)
