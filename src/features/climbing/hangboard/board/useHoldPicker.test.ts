/*
 * Exercises the hold picker together with the context edits and the edge drawing it relies on.
 * Each picker records the contexts it hands on, so a test can tell a mere proposal or
 * half-finished setup from a change that really went out. The boards come from the real catalogue,
 * with one left edge and its paired hold serving as the taps.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { findHangboardBoard, hangboardBoardIds } from '@/contract/hangboard/boards'
import type { HangboardContext } from '@/contract/hangboard/context'
import { withMeasuredHand, withResistance } from './contextEdits'
import { customEdges } from './customEdges'
import { useHoldPicker } from './useHoldPicker'

const boardId = 'beastmaker_1000'
const left = findHangboardBoard(boardId)?.holds.find(({ side, kind }) => side === 'left' && kind === 'edge')
/**
 * The empty strings only satisfy the types should the hold or its pair be missing.
 */
const [leftId = '', rightId = ''] = [left?.id, left?.pairedHoldId]

function pickerOn(context: HangboardContext) {
  const changes: HangboardContext[] = []
  return { ...useHoldPicker(context, (changed) => changes.push(changed)), changes }
}

afterEach(() => vi.useRealTimers())

it('only proposes another board until it is applied, and keeps the edges on leaving it', () => {
  const { select, step, choice, changes } = pickerOn({ edgeMm: 20, leftHand: { fingerCount: 4 } })
  select(boardId)
  expect([choice.pending, changes]).toEqual([true, []])
  choice.apply()
  expect(changes).toMatchObject([{ boardId, leftHand: { holdId: expect.any(String) } }])
  // This board comes right after the custom edges, so one step back leaves the boards, and a
  // second wraps round to the last of them.
  step(-1)
  expect(changes[1]).toEqual({ leftHand: { edgeMm: 20, fingerCount: 4 }, rightHand: { edgeMm: 20 } })
  step(-1)
  expect(choice.boardId).toBe(hangboardBoardIds.at(-1))
})

it('says when a board has no such edges, and writes nothing', () => {
  const { select, choice, changes } = pickerOn({ edgeMm: 150 })
  // No hold comes close enough to 150 mm, so applying just drops the proposal.
  select(boardId)
  expect(choice.unmatched).toBe(true)
  choice.apply()
  expect([choice.boardId, changes]).toEqual([undefined, []])
})

it.each([
  [true, [leftId]],
  [false, [leftId, rightId]],
])('hands the setup on once both hands have a hold (matching: %s)', (matching, taps) => {
  const { select, matchHands, takeHold, changes } = pickerOn({ leftHand: { fingerCount: 2 } })
  matchHands.value = matching
  select(boardId)
  // With matching on, one tap places both hands. With it off, the first tap moves the target to
  // the right hand, and nothing is handed on until the second. The left hand keeps the 2 fingers
  // chosen beforehand, while the right takes the number of its hold.
  taps.forEach(takeHold)
  expect(changes).toMatchObject([
    {
      boardId,
      leftHand: { holdId: leftId, fingerCount: 2 },
      rightHand: { holdId: rightId, fingerCount: left?.fingerCount },
    },
  ])
})

it('turns the board with a swipe, whose end takes no hold', () => {
  // The lock after a swipe compares with Date.now(), which the fake timers move along too.
  vi.useFakeTimers()
  const { swipe, takeHold, choice, changes } = pickerOn({})
  swipe(-80, 10)
  takeHold(leftId)
  expect([choice.boardId, changes]).toEqual([boardId, []])
  // The lock ends after exactly 400 ms, so the same tap now counts.
  vi.advanceTimersByTime(400)
  takeHold(leftId)
  expect(changes).toHaveLength(1)
})

it('gives a typed edge to both hands, and ignores an impossible one', () => {
  const { measure, changes } = pickerOn({ edgeMm: 20 })
  // 0 and 201 lie just outside the accepted 1 to 200 mm.
  for (const edgeMm of [0, 18, 201]) measure('leftHand', { edgeMm })
  expect(changes).toEqual([{ leftHand: { edgeMm: 18 }, rightHand: { edgeMm: 18 } }])
})

it('leaves the board for an edge typed into the form, but not for a number of fingers', () => {
  const context: HangboardContext = { boardId, edgeMm: 20, leftHand: { holdId: leftId } }
  // Even an edge that is cleared counts as typed: the key is there, though its value is undefined.
  // The right hand keeps the 20 mm it used to share.
  expect(withMeasuredHand(context, 'leftHand', { edgeMm: undefined })).toEqual({
    leftHand: {},
    rightHand: { edgeMm: 20 },
  })
  expect(withMeasuredHand(context, 'rightHand', { fingerCount: 3 })).toEqual({
    boardId,
    leftHand: { holdId: leftId, edgeMm: 20 },
    rightHand: { edgeMm: 20, fingerCount: 3 },
  })
})

it.each([
  [undefined, 'added_load', 12],
  [undefined, 'bodyweight', undefined],
  ['added_load', 'assisted', undefined],
] as const)('leaves of 12 kg, from %s to %s, %s', (from, resistance, loadKg) => {
  expect(withResistance({ resistance: from, loadKg: 12 }, resistance)).toEqual({ resistance, loadKg })
})

it('draws deep custom edges to a smaller scale, so that they fit', () => {
  const depths = (leftMm: number, rightMm: number) =>
    customEdges({ leftHand: { edgeMm: leftMm, fingerCount: 1 }, rightHand: { edgeMm: rightMm, fingerCount: 1 } }).map(
      ({ pads }) => (pads[0]?.height ?? 0) - 16,
    )
  expect(depths(20, 10)).toEqual([32, 16])
  expect(depths(100, 50)).toEqual([80, 40])
})
