import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { SetRole } from '@/contract/workouts/setEntry'
import { setRoleField } from './setRole'

export const loadFieldCodes: ReadonlySet<string> = new Set([
  'weight',
  'added_load',
  'assistance_load',
  'resistance_mode',
])

interface EarlierSet {
  readonly values: readonly FieldValue[]
}

interface OpenSet {
  values: FieldValue[]
  completedAt?: string | null
}

const isReps = ({ fieldCode }: FieldValue) => fieldCode === 'repetitions'
const isLoad = ({ fieldCode }: FieldValue) => loadFieldCodes.has(fieldCode)

const isWarmup = ({ values }: EarlierSet) =>
  values.some(({ fieldCode, value }) => fieldCode === setRoleField && value === SetRole.Warmup)

/** For each set the one of last time that it starts from: a warm-up for a warm-up, and a working set for any other. */
export function earlierSets<Earlier extends EarlierSet>(
  sets: readonly EarlierSet[],
  previous: readonly Earlier[] = [],
): (Earlier | { values: [] })[] {
  return sets.map((set, position) => {
    const isAlike = (other: EarlierSet) => isWarmup(other) === isWarmup(set)
    const alike = previous.filter(isAlike)
    return alike[sets.slice(0, position).filter(isAlike).length] ?? alike.at(-1) ?? { values: [] }
  })
}

const earlierValues = (previous: readonly EarlierSet[], position: number) =>
  (previous[position] ?? previous.at(-1))?.values ?? []

export const hasRepsOrLoadField = (fieldCodes: readonly string[]): boolean =>
  fieldCodes.some((code) => code === 'repetitions' || loadFieldCodes.has(code))

/** Gives open sets the repetitions and the load of last time, where they have none. True when a set gained a value. */
export function prefillFromPreviousSets(sets: readonly OpenSet[], previous: readonly EarlierSet[]): boolean {
  const sources = earlierSets(sets, previous)
  let changed = false
  for (const [position, set] of sets.entries()) {
    if (set.completedAt) continue
    const gained = earlierValues(sources, position).filter((earlier) => {
      const { value } = earlier
      if (isReps(earlier)) return !set.values.some(isReps) && Number.isInteger(value) && Number(value) >= 1
      return isLoad(earlier) && !set.values.some(isLoad) && (typeof value === 'string' || value >= 0)
    })
    if (gained.length === 0) continue
    set.values = [...set.values, ...gained.map((value) => ({ ...value }))]
    changed = true
  }
  return changed
}

/** The fields of an open set that still hold last time's value. */
export function repeatedLoadFields(set: OpenSet, position: number, previous: readonly EarlierSet[] = []): string[] {
  if (set.completedAt) return []
  const earlier = earlierValues(previous, position)
  return set.values
    .filter((own) => isReps(own) || isLoad(own))
    .filter((own) => earlier.some(({ fieldCode, value }) => fieldCode === own.fieldCode && value === own.value))
    .map(({ fieldCode }) => fieldCode)
}

/**
 * The values of the set at a position once it becomes a warm-up, or stops being one: what is still last time's comes from a
 * set of its new kind, and what was typed stays.
 */
export function withValuesOfItsKind(
  sets: readonly OpenSet[],
  position: number,
  values: FieldValue[],
  previous: readonly EarlierSet[] = [],
): FieldValue[] {
  const set = sets[position]
  if (!set || isWarmup(set) === isWarmup({ values })) return values
  const repeated = repeatedLoadFields(set, position, earlierSets(sets, previous))
  const earlier = earlierValues(earlierSets(sets.with(position, { values }), previous), position)
  if (earlier.length === 0) return values
  return values.flatMap((own) =>
    repeated.includes(own.fieldCode) ? earlier.filter(({ fieldCode }) => fieldCode === own.fieldCode) : own,
  )
}

/** A weighted pull-up without added weight records 0. */
export function withWeightedPullUpWeight(exerciseCode: string, values: FieldValue[]): FieldValue[] {
  const lacksWeight = exerciseCode === 'weighted_pull_up' && !values.some(({ fieldCode }) => fieldCode === 'weight')
  return lacksWeight ? [...values, { fieldCode: 'weight', value: 0 }] : values
}
