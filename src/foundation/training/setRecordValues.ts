import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { OccurrenceValue } from '../history/exerciseHistory'
import { addedLoadOf } from './addedLoad'

/** The records that a set can hold, in the order in which they are shown. */
export const setRecordCodes = ['heaviest', 'estimatedMax', 'mostReps', 'bestSetVolume'] as const
export type SetRecordCode = (typeof setRecordCodes)[number]

export interface SetRecordValues extends Partial<Record<SetRecordCode, number>> {
  readonly load: number | null
  readonly reps: number
}

export const occurrenceValue = ({ fieldCode, value }: FieldValue) => ({
  code: fieldCode,
  value: typeof value === 'number' ? value : null,
  option: typeof value === 'string' ? value : null,
})

const countedModes: readonly string[] = ['weight', 'added_load', 'bodyweight']
const mostRepsForEstimate = 10

/** What one set may put into the records; null when it does not count, such as a warm-up or an assisted set. */
export function setRecordValues(values: readonly OccurrenceValue[]): SetRecordValues | null {
  const find = (code: string) => values.find((value) => value.code === code)
  const amount = (code: string) => find(code)?.value ?? 0
  const mode = find('resistance_mode')?.option
  const reps = amount('repetitions')

  const counts =
    find('set_role')?.option !== 'warmup' &&
    reps >= 1 &&
    amount('assistance_load') <= 0 &&
    (!mode || countedModes.includes(mode)) &&
    (mode !== 'added_load' || addedLoadOf(values) !== null)
  if (!counts) return null

  const weight = amount('weight')
  const load = mode === 'bodyweight' ? 0 : weight > 0 ? weight : amount('added_load')
  if (load <= 0) return { load: null, reps, mostReps: reps }

  const canEstimate = weight > 0 && mode !== 'added_load' && reps <= mostRepsForEstimate
  return {
    load,
    reps,
    heaviest: load,
    bestSetVolume: load * reps,
    ...(canEstimate && { estimatedMax: reps === 1 ? load : load * (1 + reps / 30) }),
  }
}
