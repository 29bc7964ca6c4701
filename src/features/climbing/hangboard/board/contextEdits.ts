import {
  detachFromBoard,
  effectiveHand,
  type HangboardContext,
  type HangboardHand,
  type HangHand,
} from '@/contract/hangboard/context'
import { HangResistance } from '@/contract/records/vocabulary'

export type HandMeasures = Pick<HangboardHand, 'edgeMm' | 'fingerCount'>

/** The shared edge is folded into both hands first, so that it no longer backs an emptied one. */
export function withHand(context: HangboardContext, hand: HangHand, measures: HandMeasures): HangboardContext {
  const { edgeMm: _shared, ...others } = context
  const hands = { leftHand: effectiveHand(context, 'leftHand'), rightHand: effectiveHand(context, 'rightHand') }
  return { ...others, ...hands, [hand]: { ...hands[hand], ...measures } }
}

/** An edge that is typed away from the picture is no hold of a board any more. */
export const withMeasuredHand = (context: HangboardContext, hand: HangHand, measures: HandMeasures): HangboardContext =>
  withHand('edgeMm' in measures ? detachFromBoard(context) : context, hand, measures)

/** Kilograms without a mode go to the first mode chosen; those of one mode say nothing in another. */
export function withResistance(before: HangboardContext, resistance: HangResistance | undefined) {
  const keepsLoad = before.resistance === undefined && resistance !== HangResistance.Bodyweight
  return { resistance, loadKg: keepsLoad ? before.loadKg : undefined }
}
