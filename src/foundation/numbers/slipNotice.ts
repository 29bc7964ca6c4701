import type { TextFunction } from '../formatting/textFunction'

/** What a true value hardly ever lies outside of, in the unit of the value. */
export interface UsualRange {
  readonly least?: number
  readonly most?: number
}

/**
 * What a field says under a value that is probably a slip, as the value will count: grams typed as portions, or a
 * weight with a digit too many. It forbids nothing. Empty while there is nothing to say. `write` doesn't group digits:
 * "5.125 km" would repeat what was typed.
 */
export function slipNotice(
  value: number | null | undefined,
  { least = -Infinity, most = Infinity }: UsualRange,
  write: (value: number) => string,
  text: TextFunction,
): string {
  if (value === null || value === undefined || (value >= least && value <= most)) return ''
  return text('components.slip', { value: write(value) })
}
