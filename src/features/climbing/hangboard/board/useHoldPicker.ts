/*
 * Manages the choice of a board and its holds for one hangboard setup. Board changes start as a
 * proposal, and taps, typed measures or applying the proposal turn them into a new working
 * context. That context may be incomplete for a while, and only passes to the caller once it fits
 * the board on show. Swipes step through the same positions as the step function and briefly lock
 * out taps.
 */
import { computed, ref, shallowRef } from 'vue'
import { findHangboardBoard, type HangboardBoardId, hangboardBoardIds } from '@/contract/hangboard/boards'
import {
  activeHands,
  contextBoard,
  copyContext,
  detachFromBoard,
  type HangboardContext,
  type HangHand,
} from '@/contract/hangboard/context'
import { switchHangboardHold } from '@/contract/hangboard/holdSwitching'
import { type HandMeasures, withHand } from './contextEdits'
import { useBoardSuggestion } from './useBoardSuggestion'

/** Custom edges come first. */
export const boardPositions = [undefined, ...hangboardBoardIds] as const
/** The release that ends a swipe is no tap. */
const swipeLockMilliseconds = 400

/** Works on a copy, and hands it on whenever every hand in use has its place. */
export function useHoldPicker(value: HangboardContext, onChange: (context: HangboardContext) => void) {
  const working = shallowRef(copyContext(value))
  const choice = useBoardSuggestion(
    () => working.value,
    (context) => onChange((working.value = context)),
  )
  const board = computed(() => findHangboardBoard(choice.boardId))
  const hands = activeHands(value)
  const [firstHand = 'leftHand'] = hands
  // Hands whose finger count was set by the person; for these, taking a hold leaves the count
  // alone.
  const chosenFingers = new Set(hands.filter((hand) => value[hand]?.fingerCount !== undefined))
  const target = ref(firstHand)
  const matchHands = ref(true)
  const zoomed = ref(false)
  let lockedUntil = 0
  const isLocked = () => Date.now() < lockedUntil

  function keep(context: HangboardContext): void {
    working.value = context
    // Custom edges pass at once. On a board, the context must already resolve to that same board,
    // so one hand placed out of two stays in the working copy.
    if (!board.value || contextBoard(context) === board.value) onChange(context)
  }

  function select(boardId: HangboardBoardId | undefined): void {
    if (boardId === choice.boardId) return
    lockedUntil = 0
    zoomed.value = false
    target.value = firstHand
    // A board is only proposed here; going back to custom edges takes effect at once.
    if (boardId) return void choice.choose(boardId)
    choice.cancel()
    keep(detachFromBoard(working.value))
  }

  // Custom edges sit at index 0 as undefined, so indexOf finds them too, and -1 from there wraps
  // to the last board.
  const step = (by: 1 | -1) =>
    select(boardPositions.at((boardPositions.indexOf(choice.boardId) + by) % boardPositions.length))

  function takeHold(holdId: string): void {
    if (!board.value || isLocked()) return
    // Worked out before the proposal is cancelled, as cancelling can change which board is on
    // show.
    const context = switchHangboardHold(
      working.value,
      board.value.id,
      holdId,
      target.value,
      matchHands.value,
      chosenFingers,
    )
    choice.cancel()
    // After the left hand has its hold, the next tap is for the right one.
    if (hands.length === 2) target.value = context.leftHand?.holdId ? 'rightHand' : 'leftHand'
    keep(context)
  }

  function measure(hand: HangHand, measures: HandMeasures): void {
    // A change of fingers alone, or a cleared edge, falls back to 1 and so passes the range check.
    const { edgeMm = 1 } = measures
    if (edgeMm < 1 || edgeMm > 200) return
    if (measures.fingerCount) chosenFingers.add(hand)
    const goesForBoth = 'edgeMm' in measures && !board.value && matchHands.value
    keep((goesForBoth ? hands : [hand]).reduce((context, each) => withHand(context, each, measures), working.value))
  }

  function swipe(dx: number, dy: number): void {
    // The move must be mainly sideways: -80 by 10 steps forward, but 60 by 50 does not, as it
    // falls short of 75.
    if (!zoomed.value && Math.abs(dx) > Math.max(55, 1.5 * Math.abs(dy))) step(dx < 0 ? 1 : -1)
    // Must follow the step, since selecting a board resets the lock. Any move beyond 10 locks,
    // even one that turned nothing.
    if (Math.max(Math.abs(dx), Math.abs(dy)) > 10) lockedUntil = Date.now() + swipeLockMilliseconds
  }

  return { working, choice, board, hands, target, matchHands, zoomed, isLocked, select, step, takeHold, measure, swipe }
}
