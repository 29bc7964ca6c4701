/*
 * Moves a context onto the holds of a board and turns sessions into keys for comparison. Switching
 * starts from one chosen hold, looks up its partner and builds a new context, or returns the given
 * one if the hold is unknown. Matching starts from depths instead: it collects candidate holds for
 * each active hand, scores the combinations and writes the best one into a context detached from
 * its old board. The keys are JSON strings nested from holds to setup to session, and one missing
 * measure leaves the session without a key.
 */
import { HangResistance } from '@/contract/records/vocabulary'
import {
  findHangboardBoard,
  findHangboardHold,
  type HangboardBoard,
  type HangboardBoardId,
  type HangboardHold,
  type HangboardHoldKind,
  type HangboardHoldSide,
} from './boards'
import {
  activeHands,
  copyContext,
  detachFromBoard,
  effectiveHand,
  HangArms,
  type HangboardContext,
  type HangboardHand,
  type HangHand,
} from './context'
import { HangDiscomfort, type LoggedHangboardSession } from './log'

const middle = ({ region }: HangboardHold) => region.x + region.w / 2

/** The hold that the other hand takes: the declared mirror, or for a centre hold the most alike one opposite. */
export function pairedHangboardHold(
  boardId: string | undefined,
  holdId: string | undefined,
): HangboardHold | undefined {
  const board = findHangboardBoard(boardId)
  const hold = findHangboardHold(boardId, holdId)
  if (!board || !hold) return undefined
  const mirror = findHangboardHold(boardId, hold.pairedHoldId)
  if (mirror) return mirror

  const mirrorPosition = board.width - middle(hold)
  // For the 53 mm four-finger centre pocket of beastmaker_1000, a 45 mm three-finger pocket costs
  // 80 + 50 = 130 and a 50 mm two-finger pocket 30 + 100 = 130. The position term, below 1 for
  // holds within the board's width, then decides.
  const cost = (other: HangboardHold) =>
    (other.kind === hold.kind ? 0 : 1000) +
    10 * Math.abs((other.depthMm ?? 0) - (hold.depthMm ?? 0)) +
    50 * Math.abs(other.fingerCount - hold.fingerCount) +
    Math.abs(middle(other) - mirrorPosition) / board.width
  // Ties keep the earlier hold, and a board with no other hold gives undefined.
  return board.holds
    .filter((other) => other !== hold)
    .reduce<HangboardHold | undefined>((best, other) => (best && cost(best) <= cost(other) ? best : other), undefined)
}

/**
 * Puts a hand on a hold and, with `pairHands`, the other hand on its pair. Hands in `keptFingerHands` keep their finger
 * count; without that set, every hand that has one does.
 */
export function switchHangboardHold(
  context: HangboardContext,
  boardId: HangboardBoardId,
  holdId: string,
  hand: HangHand,
  pairHands: boolean,
  keptFingerHands?: ReadonlySet<HangHand>,
): HangboardContext {
  const hold = findHangboardHold(boardId, holdId)
  if (!hold) return context
  const active = activeHands(context)
  // The placed hand gets an edge of its own, so the shared one is dropped. Hold ids of another
  // board must not survive the move.
  const { edgeMm: _sharedEdge, ...start } = context.boardId === boardId ? context : detachFromBoard(context)
  const switched: HangboardContext = { ...start, boardId }

  // Replaces the hand's object instead of changing it, because switched may still share its hand
  // objects with the input.
  const place = (placed: HangHand, onto: HangboardHold) => {
    const ownFingers = context[placed]?.fingerCount
    const keepsFingers = keptFingerHands ? keptFingerHands.has(placed) : ownFingers !== undefined
    const fingerCount = keepsFingers ? ownFingers : onto.fingerCount
    switched[placed] = { holdId: onto.id, edgeMm: onto.depthMm, fingerCount }
  }

  const pair = pairHands && active.length === 2 ? pairedHangboardHold(boardId, holdId) : undefined
  if (pair) {
    // A side hold goes to the hand of its side; only a centre hold leaves the choice to the
    // caller.
    const chosenHand = handOfSide[hold.side] ?? hand
    // The pair of a centre hold may lie on the chosen hand's own side: its mirror keeps the arms from crossing.
    const crossed = handOfSide[pair.side] === chosenHand
    place(chosenHand, hold)
    place(otherHand(chosenHand), (crossed && findHangboardHold(boardId, pair.pairedHoldId)) || pair)
    return switched
  }

  // A hand that is not in use gives way to the first active one.
  const placed = active.includes(hand) ? hand : (active[0] ?? hand)
  place(placed, hold)
  const other = otherHand(placed)
  if (switched[other]?.holdId === hold.id) {
    // Two hands can't stay on one hold. The other hand keeps its depth and fingers in a new
    // object, which leaves the input context alone.
    const { holdId: _holdId, ...measures } = switched[other]
    switched[other] = measures
  }
  return switched
}

const handOfSide: Record<HangboardHoldSide, HangHand | undefined> = {
  left: 'leftHand',
  right: 'rightHand',
  center: undefined,
}
const otherHand = (hand: HangHand): HangHand => (hand === 'leftHand' ? 'rightHand' : 'leftHand')

export interface HangboardMatch {
  context: HangboardContext
  /** Every hand keeps its depth. */
  exact: boolean
}

interface HandTarget {
  hand: HangHand
  fingerCount: number | undefined
  depth: number | undefined
  currentHold: HangboardHold | undefined
}

/** Finds the holds of a board that come nearest to the edges of a context. */
export function matchHangboardHolds(
  context: HangboardContext,
  boardId: HangboardBoardId,
  kind?: HangboardHoldKind,
  board: HangboardBoard | undefined = findHangboardBoard(boardId),
  allowUneven = false,
): HangboardMatch | undefined {
  if (!board) return undefined
  const active = activeHands(context)
  if (context.boardId === boardId && fitsBoard(context, active, board, kind)) {
    return { context: copyContext(context), exact: true }
  }
  const matched: HangboardContext = { ...detachFromBoard(context), boardId }
  // With neither a depth nor a hold on the active hands there is nothing to search for, so the
  // board changes and the match counts as exact.
  const isFree = active.every((hand) => effectiveHand(context, hand).edgeMm === undefined && !context[hand]?.holdId)
  if (isFree) return { context: matched, exact: true }

  const targets = active.map((hand): HandTarget => {
    const { edgeMm, holdId, fingerCount } = effectiveHand(context, hand)
    // The hold is looked up on the context's own board, and its depth stands in where no edge is
    // set.
    const currentHold = findHangboardHold(context.boardId, holdId)
    return { hand, fingerCount, depth: edgeMm ?? currentHold?.depthMm, currentHold }
  })
  const choice = bestChoice(targets, board, kind, allowUneven)
  if (!choice) return undefined

  let exact = true
  for (const { hand, fingerCount, hold, depth, target } of choice) {
    // EPSILON lets a hold exactly 5 % off pass despite rounding. A target of 20 mm stays 20 on a
    // 19 mm edge, while 22 mm becomes 20 on a 20 mm edge and makes the match inexact.
    const isClose = Math.abs(depth - target) <= target * (0.05 + Number.EPSILON)
    exact &&= isClose
    matched[hand] = { holdId: hold.id, edgeMm: isClose ? target : depth, fingerCount }
  }
  return { context: matched, exact }
}

function fitsBoard(
  context: HangboardContext,
  active: readonly HangHand[],
  board: HangboardBoard,
  kind: HangboardHoldKind | undefined,
): boolean {
  // Two hands on the same hold leave one id in the set, so the context doesn't fit.
  const holdIds = new Set(active.map((hand) => context[hand]?.holdId))
  return (
    holdIds.size === active.length &&
    active.every((hand) => {
      const { holdId, fingerCount = 0 } = context[hand] ?? {}
      const hold = board.holds.find((candidate) => candidate.id === holdId)
      return hold && (!kind || hold.kind === kind) && hold.fingerCount >= fingerCount
    })
  )
}

interface Candidate {
  hand: HangHand
  fingerCount: number | undefined
  hold: HangboardHold
  depth: number
  target: number
}

/**
 * Without a wanted kind, the kind of the hand's current hold is searched, or edges if there is no
 * such hold.
 */
function candidates(
  { hand, fingerCount, depth: target, currentHold }: HandTarget,
  board: HangboardBoard,
  kind: HangboardHoldKind = currentHold?.kind ?? 'edge',
): Candidate[] {
  if (target === undefined) return []
  // A quarter of the depth, but at least 2 mm: 20 mm accepts 15 to 25 mm, and 6 mm accepts 4 to 8
  // mm.
  const tolerance = Math.max(2, target * 0.25)
  return board.holds.flatMap((hold) => {
    const depth = hold.depthMm
    const serves =
      hold.kind === kind && (handOfSide[hold.side] ?? hand) === hand && hold.fingerCount >= (fingerCount ?? 0)
    if (!serves || depth === undefined || Math.abs(depth - target) > tolerance) return []
    return [{ hand, fingerCount, hold, depth, target }]
  })
}

function bestChoice(
  targets: readonly HandTarget[],
  board: HangboardBoard,
  kind: HangboardHoldKind | undefined,
  allowUneven: boolean,
): Candidate[] | undefined {
  const [first = [], second] = targets.map((target) => candidates(target, board, kind))
  const even = targets.length === 2 && targets[0]?.depth === targets[1]?.depth
  // An empty list for either of two hands leaves no combinations, and so no match.
  const choices = second ? first.flatMap((one) => second.map((other) => [one, other])) : first.map((one) => [one])

  let best: { choice: Candidate[]; score: number[] } | undefined
  for (const choice of choices) {
    const [one, other] = choice
    // Hands that started on equal depths must end on equal depths, unless allowUneven is set.
    if (one && other && (one.hold === other.hold || (even && !allowUneven && one.depth !== other.depth))) continue
    const score = scoreOf(choice, even)
    if (!best || isSmaller(score, best.score)) best = { choice, score }
  }
  return best?.choice
}

/** What makes a choice worse, the most important first. */
function scoreOf(choice: readonly Candidate[], even: boolean): number[] {
  const [one, other] = choice
  const differences = choice.map(({ depth, target }) => Math.abs(depth - target))
  const count = (matches: (candidate: Candidate) => boolean) => choice.filter(matches).length
  // Two hands at 22 mm on simulator_3d score [3, 6, 0, 0, 2, 0, 0] on the 19 mm edges and [3, 6,
  // 0, 0, 0, 0, 0] on the 25 mm ones, so the deeper pair wins.
  return [
    Math.max(...differences),
    differences.reduce((sum, difference) => sum + difference, 0),
    even && one && other ? Math.abs(one.depth - other.depth) : 0,
    one && other && one.hold.pairedHoldId !== other.hold.id ? 1 : 0,
    count(({ depth, target }) => depth < target),
    count(({ hold }) => hold.approximate === true),
    count(({ hold }) => hold.side === 'center'),
  ]
}

/**
 * The first entry that differs decides. Equal scores give false, so the choice found earlier
 * stays.
 */
function isSmaller(score: readonly number[], best: readonly number[]): boolean {
  const index = score.findIndex((value, position) => value !== best[position])
  return index >= 0 && (score[index] ?? 0) < (best[index] ?? 0)
}

/** Sessions with equal keys can be compared; a session without a key can't be compared at all. */
export function hangboardComparabilityKey(session: LoggedHangboardSession): string | undefined {
  const { feedback, hangs, settings } = session
  // Only an explicit false marks something as unknown; a missing flag counts as known.
  const isKnown = session.protocolKnown !== false && session.entriesKnown !== false
  if (!isKnown || !feedback?.confirmed || feedback.discomfort !== HangDiscomfort.No) return undefined
  // The set collapses equal strings. A hang without a key adds undefined, which fails the check
  // below both alone and as a second member.
  const setups = new Set(hangs.map((hang) => setupKey(hang.context, session.board)))
  const [setup] = setups
  if (setups.size !== 1 || setup === undefined) return undefined
  const { sets, repetitions, hang, rest, setRest } = settings
  return JSON.stringify([session.holdKind ?? 'edge', setup, sets, repetitions, hang, rest, setRest])
}

function setupKey(context: HangboardContext, sessionBoard: string | undefined): string | undefined {
  const { resistance, loadKg } = context
  // Bodyweight needs no load; any other resistance needs one, and 0 kg counts as given.
  const isMeasured = resistance === HangResistance.Bodyweight || (resistance && loadKg !== undefined)
  const holds = hangboardHoldsKey(context, sessionBoard)
  return isMeasured && holds ? JSON.stringify([holds, resistance, loadKg ?? 0]) : undefined
}

/** Hangs with equal keys were done on the same holds in the same way, whatever the load; without a key nobody knows. */
export function hangboardHoldsKey(context: HangboardContext, sessionBoard?: string): string | undefined {
  const { boardId, leftHand, rightHand, arms, grip } = context
  // A missing or zero depth or finger count gives a falsy result, which voids the key. A missing
  // holdId does not.
  const handKey = (hand?: HangboardHand) =>
    hand?.edgeMm && hand.fingerCount && [hand.holdId, hand.edgeMm, hand.fingerCount]
  const hands = [handKey(leftHand), handKey(rightHand)]
  if (!hands.every(Boolean) || !grip || arms !== HangArms.Both) return undefined
  return JSON.stringify([boardId ?? sessionBoard, ...hands, arms, grip])
}
