/*
 * Turns a stored climbing option into its translated label, or into the caller's fallback when the
 * field, the value or the translation is missing.
 */
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'

const kinds: Readonly<Record<string, string>> = {
  climbing_setting: 'setting',
  climbing_type: 'type',
  ascent_outcome: 'outcome',
}

export function climbingOptionLabel(fieldCode: string, value: string, text: TextFunction, fallback: string): string {
  // Own keys only, so that a code such as "constructor" finds no inherited property.
  const kind = Object.hasOwn(kinds, fieldCode) ? kinds[fieldCode] : undefined
  if (!kind || !value) return fallback
  if (kind === 'outcome' && (value === 'completed' || value === 'sent')) return text('exerciseWorkspace.sent')
  return textForCode(text, `exercise.climbing.${kind}.${value}`) ?? fallback
}
