/*
 * Defines the constants that classify entries and fields, and small predicates that tell which
 * fields suit an entry. Each constant object shares its name with a type of its values, so one
 * import serves both uses. The schema is imported as a type only, which leaves no dependency at
 * run time.
 */
import type { z } from 'zod'
import type { FieldValueSchema } from './fieldValueSchema'

export type FieldValue = z.infer<typeof FieldValueSchema>

export const EntryKind = {
  Set: 'set',
  Interval: 'interval',
  Segment: 'segment',
  Route: 'route',
  Problem: 'problem',
  Observation: 'observation',
} as const
export type EntryKind = (typeof EntryKind)[keyof typeof EntryKind]
export const entryKinds = Object.freeze(Object.values(EntryKind))

export const FieldScope = { Instance: 'instance', Entry: 'entry' } as const
export type FieldScope = (typeof FieldScope)[keyof typeof FieldScope]

export const FieldValueKind = { Integer: 'integer', Decimal: 'decimal', Categorical: 'categorical' } as const
export type FieldValueKind = (typeof FieldValueKind)[keyof typeof FieldValueKind]

/** A choice too long for a list, such as a board's holds, which are picked on its picture. */
export const isChosenElsewhere = (field: {
  readonly valueKind: FieldValueKind
  readonly options: readonly unknown[]
  readonly scaleFamilyCode: string | null
}): boolean =>
  field.valueKind === FieldValueKind.Categorical && field.options.length === 0 && field.scaleFamilyCode === null

export const FieldAggregation = { Sum: 'sum', Average: 'average', Maximum: 'maximum', Minimum: 'minimum' } as const
export type FieldAggregation = (typeof FieldAggregation)[keyof typeof FieldAggregation]

export function isRepetitionEntryKind(kind: EntryKind): boolean {
  return kind === EntryKind.Set || kind === EntryKind.Interval
}

/**
 * The order of the tests matters. `set_role` is settled first, or observations would accept it;
 * they then take any other field, and for the remaining kinds only codes that begin with
 * `repetitions` are limited.
 */
export function fieldAppliesToEntryKind(kind: EntryKind, fieldCode: string): boolean {
  if (fieldCode === 'set_role') return kind === EntryKind.Set
  if (kind === EntryKind.Observation) return true
  return !fieldCode.startsWith('repetitions') || isRepetitionEntryKind(kind)
}
