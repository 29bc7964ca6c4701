/*
 * Checks the built board data as a whole: counts, ids, pairing, measurements and positions. Two
 * tests collect the holds that break a rule and expect an empty list, so a failure prints the
 * offending holds themselves. The last test covers the lookup, including missing ids.
 */
import { expect, it } from 'vitest'
import { findHangboardHold, hangboardBoardIds, hangboardBoards } from './boards'

it('has five boards with 101 holds, each with an id of its own', () => {
  expect(hangboardBoards.map((board) => [board.id, board.holds.length])).toEqual([
    ['beastmaker_1000', 22],
    ['beastmaker_2000', 27],
    ['grindstone', 15],
    ['simulator_3d', 31],
    ['triple_rung', 6],
  ])
  expect(hangboardBoards.map((board) => board.id)).toEqual(hangboardBoardIds)
  // The set spans all boards, so an id used on two boards would make it smaller than 22 + 27 + 15
  // + 31 + 6 = 101.
  expect(new Set(hangboardBoards.flatMap((board) => board.holds.map((hold) => hold.id))).size).toBe(101)
})

it('pairs the holds of both sides with each other, and centre holds with none', () => {
  const otherSide = { left: 'right', right: 'left', center: undefined }
  const faults = hangboardBoards.flatMap((board) =>
    board.holds.filter(({ id, side, pairedHoldId }) => {
      // A centre hold has no paired id, so the lookup gives `undefined`, which is also what
      // `otherSide` holds for it. For the others the pair must lie on the opposite side and point
      // back.
      const pair = findHangboardHold(board.id, pairedHoldId)
      return pair?.side !== otherSide[side] || (pair && pair.pairedHoldId !== id)
    }),
  )
  expect(faults).toEqual([])
})

it('measures edges and pockets only, and keeps every hold on the shown picture', () => {
  const faults = hangboardBoards.flatMap((board) => {
    // For `0 730 2048 585` a hold must lie between y 730 and 1315. The zeros are there for the
    // type checker.
    const [left = 0, top = 0, width = 0, height = 0] = board.viewBox.split(' ').map(Number)
    return board.holds.filter(({ kind, depthMm, region: { x, y, w, h } }) => {
      const isMeasured = kind === 'edge' || kind === 'pocket'
      const isShown = x >= left && y >= top && x + w <= left + width && y + h <= top + height
      // A fault is a depth missing on an edge or pocket, a depth present on another kind, or a
      // region that sticks out.
      return isMeasured !== (depthMm !== undefined) || !isShown
    })
  })
  expect(faults).toEqual([])
})

it('finds a hold only on its own board', () => {
  const jug = 'beastmaker_1000__jugs__0'
  expect(findHangboardHold('beastmaker_1000', jug)).toMatchObject({ side: 'left', region: { x: 90, y: 36, w: 169 } })
  expect(findHangboardHold('grindstone', jug)).toBeUndefined()
  expect(findHangboardHold(undefined, jug)).toBeUndefined()
  expect(findHangboardHold('beastmaker_1000', undefined)).toBeUndefined()
})
