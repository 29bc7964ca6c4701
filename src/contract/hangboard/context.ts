/*
 * Describes how someone hangs on a board, and answers questions about that description.
 * `HangboardContextSchema` checks the single fields, while `hangboardHoldIssue` checks that board
 * and holds fit together; a schema that needs both adds `refineHangboardHolds`. The other
 * functions take a context and return new objects or plain answers, without changing it.
 * `activeHands` decides which hands count for the board and the field values, and `effectiveHand`
 * decides which edge depth a hand has.
 */
import { z } from 'zod'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { trimmed } from '@/contract/records/textFormats'
import { HangResistance } from '@/contract/records/vocabulary'
import { findHangboardBoard, findHangboardHold, hangboardBoardIds, type HangboardBoard } from './boards'

export const HangGrip = {
  HalfCrimp: 'half_crimp',
  OpenHand: 'open_hand',
  FullCrimp: 'full_crimp',
  Pinch: 'pinch',
  Other: 'other',
} as const
export type HangGrip = (typeof HangGrip)[keyof typeof HangGrip]

export const HangArms = { Both: 'two_arm', Left: 'one_arm_left', Right: 'one_arm_right' } as const
export type HangArms = (typeof HangArms)[keyof typeof HangArms]

const edgeDepth = z.number().positive().max(200)

export const HangboardHandSchema = z.object({
  holdId: trimmed(1, 80)
    .optional()
    .describe('A physical hold. Hold IDs come from get_exercises({hangboard:{}}) and need their boardId.'),
  edgeMm: edgeDepth.optional(),
  fingerCount: z.int().min(1).max(4).optional(),
})
export type HangboardHand = z.infer<typeof HangboardHandSchema>

/**
 * Every field is optional, so `{}` is valid. This schema alone accepts a hold of a foreign board,
 * or a hold without a board; that rule is added separately.
 */
export const HangboardContextSchema = z.object({
  boardId: z
    .enum(hangboardBoardIds)
    .optional()
    .describe('Omit for custom edges: measured depths and finger counts stand by themselves.'),
  grip: z.enum(HangGrip).optional(),
  arms: z.enum(HangArms).optional(),
  resistance: z.enum(HangResistance).optional(),
  loadKg: z.number().min(0).max(500).optional(),
  edgeMm: edgeDepth.optional().describe("Edge depth shared by both hands; a hand's own edgeMm overrides it."),
  leftHand: HangboardHandSchema.optional(),
  rightHand: HangboardHandSchema.optional(),
})
export type HangboardContext = z.infer<typeof HangboardContextSchema>

// `structuredClone` refuses the reactive object in which a screen holds a context.
export function copyContext(context: HangboardContext): HangboardContext {
  const { leftHand, rightHand } = context
  // Copies the hand objects too, because a plain spread would leave both contexts sharing them. A
  // missing hand stays missing.
  return {
    ...context,
    ...(leftHand && { leftHand: { ...leftHand } }),
    ...(rightHand && { rightHand: { ...rightHand } }),
  }
}

export type HangHand = 'leftHand' | 'rightHand'
/**
 * This order decides which hand is reported first and puts left before right in the field values.
 */
const hands: readonly HangHand[] = ['leftHand', 'rightHand']

export function effectiveHand(context: HangboardContext, hand: HangHand): HangboardHand {
  const own = context[hand]
  // The hand's own depth wins over the shared one: with 20 shared and 15 on the left, the left has
  // 15 and the right 20. When neither is given, the key is there with `undefined`.
  return { ...own, edgeMm: own?.edgeMm ?? context.edgeMm }
}

export function activeHands(context: HangboardContext): HangHand[] {
  if (context.arms === HangArms.Left) return ['leftHand']
  if (context.arms === HangArms.Right) return ['rightHand']
  // Both hands count when `arms` is missing as well as for two arms. The copy keeps callers from
  // changing the shared list.
  return [...hands]
}

/** Keeps the measured depths and finger counts, and lets go of the board and its holds. */
export function detachFromBoard(context: HangboardContext): HangboardContext {
  // The shared depth can go because `effectiveHand` writes it into each hand that has none of its
  // own. The names with an underscore only take keys out of the rest.
  const { boardId: _boardId, edgeMm: _edgeMm, ...rest } = context
  const detached = (hand: HangHand) => {
    const { holdId: _holdId, ...measures } = effectiveHand(context, hand)
    return measures
  }
  return { ...rest, leftHand: detached('leftHand'), rightHand: detached('rightHand') }
}

/** The board of the context, once every hand in use has one of its holds. */
export function contextBoard(context: HangboardContext): HangboardBoard | undefined {
  // At least one hand is always active, so a context without holds never counts as complete. A
  // missing board fails here as well, since no hold is found on it.
  const complete = activeHands(context).every((hand) => findHangboardHold(context.boardId, context[hand]?.holdId))
  return complete ? findHangboardBoard(context.boardId) : undefined
}

export function hangboardHoldIssue(context: HangboardContext): string | undefined {
  // Goes through both hands, not just the active ones, so a foreign hold on an unused hand is
  // reported too.
  for (const hand of hands) {
    const holdId = context[hand]?.holdId
    if (holdId && !findHangboardHold(context.boardId, holdId)) {
      return `${hand}.holdId must belong to boardId; discover board and hold IDs with get_exercises({hangboard:{}}).`
    }
  }
  const leftHold = context.leftHand?.holdId
  // Two hands without a hold are not a clash, hence the check that the left one is set. Sharing a
  // hold is refused even when only one arm is in use.
  if (leftHold && leftHold === context.rightHand?.holdId) return 'Choose a different physical hold for each hand.'
  return undefined
}

/** For records that embed a context: one issue at the context itself. */
export function refineHangboardHolds(context: HangboardContext, refinement: z.RefinementCtx): void {
  // Adds no path, so the issue stays at the object being refined.
  const message = hangboardHoldIssue(context)
  if (message) refinement.addIssue({ code: 'custom', message })
}

/**
 * The hold check is attached after the extra fields are added, so it applies to the complete
 * settings. Everything stays optional, and a rest of zero is expressed by leaving the field out,
 * since the minimum is 1.
 */
export const PlannedHangboardSettingsSchema = HangboardContextSchema.extend({
  sets: z.int().min(1).max(30).optional(),
  repetitions: z.int().min(1).max(30).optional(),
  hangSeconds: z.int().min(1).max(120).optional(),
  restSeconds: z.int().min(1).max(600).optional(),
  setRestSeconds: z.int().min(1).max(600).optional(),
  prepareSeconds: z.int().min(3).max(60).optional(),
}).superRefine(refineHangboardHolds)
export type PlannedHangboardSettings = z.infer<typeof PlannedHangboardSettingsSchema>

/** The context as field codes of an exercise record: once per exercise, and once per entry. */
export function hangboardFieldValues(context: HangboardContext): { values: FieldValue[]; entryValues: FieldValue[] } {
  const { grip, arms, boardId, resistance, loadKg, edgeMm } = context
  // Takes the hands as they are and not through `effectiveHand`; otherwise a shared depth would be
  // repeated under each side.
  const sides = activeHands(context).map((hand) => ({
    side: hand === 'leftHand' ? 'left' : 'right',
    hand: context[hand],
  }))
  // The same `loadKg` is written under one of two codes: 12 with assisted resistance becomes
  // `assistance_load`, with any other resistance that has a load `added_load`.
  const loadCode = resistance === HangResistance.Assisted ? 'assistance_load' : 'added_load'
  // A load without a resistance, or with bodyweight, has no clear meaning and is left out even
  // when a number is set.
  const hasLoad = resistance !== undefined && resistance !== HangResistance.Bodyweight
  return {
    values: presentValues([
      ['grip_type', grip],
      ['arm_configuration', arms],
      ['hangboard_model', boardId],
      ...sides.flatMap(({ side, hand }): FieldPair[] => [
        [`hangboard_hold_${side}`, hand?.holdId],
        [`finger_count_${side}`, hand?.fingerCount],
      ]),
    ]),
    entryValues: presentValues([
      ['resistance_mode', resistance],
      [loadCode, hasLoad ? loadKg : undefined],
      ['edge_depth', edgeMm],
      ...sides.map(({ side, hand }): FieldPair => [`edge_depth_${side}`, hand?.edgeMm]),
    ]),
  }
}

/**
 * The value may be `undefined`, so the lists above can name every field and leave the filtering to
 * `presentValues`.
 */
type FieldPair = [fieldCode: string, value: string | number | undefined]

function presentValues(pairs: readonly FieldPair[]): FieldValue[] {
  // Tests for `undefined` and not for falsy values, so a load of 0 is kept. The order of the pairs
  // is preserved.
  return pairs.flatMap(([fieldCode, value]) => (value === undefined ? [] : [{ fieldCode, value }]))
}
