import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { sendOutcomes } from '@/contract/records/vocabulary'
import { isSetFilled } from '@/contract/workouts/setEntry'
import { openableAddress } from '@/foundation/webAddress'

const attemptsField = 'attempts'
const outcomeField = 'ascent_outcome'

export interface ClimbingEntry {
  readonly values: readonly FieldValue[]
  readonly completedAt: string | null
  readonly label?: string | null
  readonly notes?: string | null
  readonly externalUrl?: string | null
  readonly project?: unknown
}

export const climbingFieldValue = (values: readonly FieldValue[], fieldCode: string): FieldValue['value'] | undefined =>
  values.find((value) => value.fieldCode === fieldCode)?.value

export const isClimbingSend = (values: readonly FieldValue[]): boolean =>
  sendOutcomes.has(climbingFieldValue(values, outcomeField))

export function climbingAttempts(values: readonly FieldValue[]): number | undefined {
  const attempts = climbingFieldValue(values, attemptsField)
  return attempts === undefined || attempts === '' ? undefined : Number(attempts)
}

/** A planned climb that is still open has no attempts and no outcome yet. */
export const visibleClimbingValues = (
  { values, completedAt }: Pick<ClimbingEntry, 'values' | 'completedAt'>,
  hideOpenOutcome: boolean,
): readonly FieldValue[] =>
  hideOpenOutcome && !completedAt
    ? values.filter(({ fieldCode }) => fieldCode !== attemptsField && fieldCode !== outcomeField)
    : values

/** An entry is complete from the first time that it holds something until it is emptied. */
export function mergeClimbingEntry<Entry extends ClimbingEntry>(
  entry: Entry,
  changes: Partial<Entry>,
  now: number,
): Entry {
  const merged = { ...entry, ...changes }
  const isFilled = isSetFilled({ ...merged, values: [...merged.values] })
  return { ...merged, completedAt: isFilled ? (entry.completedAt ?? new Date(now).toISOString()) : null }
}

/** The values of a climb marked as sent or as tried only. Whoever sent it has tried at least once. */
export function climbingOutcomeValues(values: readonly FieldValue[], sent: boolean): FieldValue[] {
  const hasAttempts = climbingFieldValue(values, attemptsField) !== undefined
  return [
    ...values.filter(({ fieldCode }) => fieldCode !== outcomeField),
    ...(sent && !hasAttempts ? [{ fieldCode: attemptsField, value: 1 }] : []),
    { fieldCode: outcomeField, value: sent ? 'completed' : 'attempted' },
  ]
}

export const entryScopedFields = <Field extends { readonly scope: string }>(fields: readonly Field[]): Field[] =>
  fields.filter(({ scope }) => scope === 'entry')

/**
 * The change that a typed link makes to its climb. Null for text that is no web address: the field is to be marked,
 * because the service would refuse the whole workout with it.
 */
export function climbLinkEdit(typed: string): { externalUrl: string | undefined } | null {
  if (!typed.trim()) return { externalUrl: undefined }
  const externalUrl = openableAddress(typed.trim())
  return externalUrl && externalUrl.length <= 2048 ? { externalUrl } : null
}
