/*
 * Puts holds, hand settings and choices into words through the text function passed in. Measures
 * share one notation, in which an approximate depth gets a sign in front, and whatever is not
 * known either drops out or reads as unspecified.
 */
import { findHangboardHold, type HangboardHold } from '@/contract/hangboard/boards'
import {
  effectiveHand,
  type HangArms,
  type HangboardContext,
  type HangGrip,
  type HangHand,
} from '@/contract/hangboard/context'
import type { HangResistance } from '@/contract/records/vocabulary'
import type { TextFunction } from '@/foundation/formatting/textFunction'

const depthText = (millimetres: number, approximate: boolean | undefined) =>
  `${approximate ? '≈ ' : ''}${millimetres} mm`

/**
 * A hold without a depth, or with a depth of 0, simply has one part fewer.
 */
export const holdDescription = (
  { kind, depthMm, approximate, side, fingerCount: count }: HangboardHold,
  text: TextFunction,
): string =>
  [
    text(`guided.holdKind.${kind}`),
    ...(depthMm ? [depthText(depthMm, approximate)] : []),
    text(`guided.holdSide.${side}`),
    text('guided.fingerCount', { count }),
  ].join(' · ')

/**
 * False as well when the hand has no hold or its hold is not found.
 */
export const isApproximate = (context: HangboardContext, hand: HangHand): boolean =>
  findHangboardHold(context.boardId, context[hand]?.holdId)?.approximate === true

export function handSetting(context: HangboardContext, hand: HangHand, text: TextFunction): string {
  // Uses the effective measures of the hand; the approximate mark comes from its hold.
  const { edgeMm, fingerCount: count } = effectiveHand(context, hand)
  const unspecified = text('guided.unspecified')
  const edge = edgeMm ? depthText(edgeMm, isApproximate(context, hand)) : unspecified
  return `${edge}, ${count ? text('guided.fingerCount', { count }) : unspecified}`
}

/**
 * The null option comes first and stands for no choice; the others keep the order of the codes.
 */
export const contextOptions = <Code extends HangGrip | HangArms | HangResistance>(
  codes: Readonly<Record<string, Code>>,
  text: TextFunction,
): { value: Code | null; label: string }[] => [
  { value: null, label: text('guided.unspecified') },
  ...Object.values(codes).map((value) => {
    const code: HangGrip | HangArms | HangResistance = value
    return { value, label: text(`movement.insights.option.${code}`) }
  }),
]
