/*
 * Words a value in German as exact, approximate, estimated with a range, deficit or surplus.
 */
import type { MessageTree } from '../messageTree'

/**
 * The unit is printed once, after the upper bound, so both bounds must share it: "450 bis 550
 * kcal". Pass deficit a positive amount, because the word already carries the direction.
 */
export const valueRange: MessageTree = {
  approximate: 'etwa {value}',
  exact: '{value}',
  estimated: '{value}, plausibel sind {lower} bis {upper} {unit}',
  deficit: '{amount} Defizit',
  surplus: '{amount} Überschuss',
}
