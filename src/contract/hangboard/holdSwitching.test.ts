/*
 * Runs the pairing, switching, matching and comparability functions against the board definitions
 * themselves rather than mocks. Holds are named by ids such as grindstone__edge20__1, where a
 * mirrored pair ends in 0 on the left and 1 on the right. Small helpers build contexts and reduce
 * results to hold ids, finger counts or keys. The expected depths and finger counts agree with the
 * hold table, so a changed row there can change the outcome here.
 */
import { describe, expect, it } from 'vitest'
import { reactive } from 'vue'
import type { HangboardContext } from './context'
import {
  hangboardComparabilityKey,
  matchHangboardHolds,
  pairedHangboardHold,
  switchHangboardHold,
} from './holdSwitching'
import type { LoggedHangboardSession } from './log'

const bothOn = (edgeMm: number): HangboardContext => ({ arms: 'two_arm', leftHand: { edgeMm }, rightHand: { edgeMm } })
/**
 * The order is left, then right. A missing context gives two undefined ids, so a failed match
 * shows up as a mismatch instead of an exception.
 */
const holdsOf = (context?: HangboardContext) => [context?.leftHand?.holdId, context?.rightHand?.holdId]

it.each([
  ['beastmaker_1000', 'beastmaker_1000__jugs__1', 'beastmaker_1000__jugs__0'],
  ['beastmaker_1000', 'beastmaker_1000__sloper20__0', 'beastmaker_1000__sloper35__1'],
  ['beastmaker_1000', 'beastmaker_1000__center53__0', 'beastmaker_1000__three45__1'],
  ['grindstone', 'beastmaker_1000__jugs__1', undefined],
])('pairs on %s the hold %s with %s', (board, hold, pair) => {
  expect(pairedHangboardHold(board, hold)?.id).toBe(pair)
})

describe('switching a hold', () => {
  it('puts each hand on its own side, whichever hand was asked for', () => {
    // The hold lies on the right, so its side overrides the requested left hand, which gets the
    // mirror instead. Neither hand had a finger count, so both take the hold's 4, and 18 mm gives
    // way to 20 mm.
    const switched = switchHangboardHold(bothOn(18), 'grindstone', 'grindstone__edge20__1', 'leftHand', true)
    expect(switched).toEqual({
      boardId: 'grindstone',
      arms: 'two_arm',
      leftHand: { holdId: 'grindstone__edge20__0', edgeMm: 20, fingerCount: 4 },
      rightHand: { holdId: 'grindstone__edge20__1', edgeMm: 20, fingerCount: 4 },
    })
  })

  it('never crosses the arms around a centre hold', () => {
    const centre = 'beastmaker_1000__sloper20__0'
    const switched = (hand: 'leftHand' | 'rightHand') =>
      holdsOf(switchHangboardHold(bothOn(20), 'beastmaker_1000', centre, hand, true))
    expect(switched('leftHand')).toEqual([centre, 'beastmaker_1000__sloper35__1'])
    // The pair found for the centre sloper is sloper35__1, on the right hand's own side. With the
    // right hand on the centre hold, the left hand therefore gets that pair's mirror, sloper35__0.
    expect(switched('rightHand')).toEqual(['beastmaker_1000__sloper35__0', centre])
  })

  it('leaves the old board behind, and on the same board only the shared edge', () => {
    const start: HangboardContext = {
      boardId: 'triple_rung',
      edgeMm: 45,
      rightHand: { holdId: 'triple_rung__edge45__1', fingerCount: 3 },
    }
    // Moving to another board drops the right hand's hold id but keeps its 45 mm and three
    // fingers.
    const elsewhere = switchHangboardHold(start, 'grindstone', 'grindstone__edge20__0', 'leftHand', false)
    expect(elsewhere.rightHand).toEqual({ edgeMm: 45, fingerCount: 3 })
    const same = switchHangboardHold(start, 'triple_rung', 'triple_rung__edge10__0', 'leftHand', false)
    expect(same.rightHand).toEqual(start.rightHand)
    expect(same).not.toHaveProperty('edgeMm')
    // The hold belongs to triple_rung and not to grindstone, so the very same object comes back.
    expect(switchHangboardHold(start, 'grindstone', 'triple_rung__edge10__0', 'leftHand', false)).toBe(start)
  })

  it('frees the other hand from a hold that this one takes', () => {
    const onEdge = switchHangboardHold(bothOn(20), 'grindstone', 'grindstone__edge20__1', 'rightHand', true)
    const moved = switchHangboardHold(onEdge, 'grindstone', 'grindstone__edge20__1', 'leftHand', false)
    expect(moved.leftHand?.holdId).toBe('grindstone__edge20__1')
    // The right hand loses only the id of the hold that was taken from it.
    expect(moved.rightHand).toEqual({ edgeMm: 20, fingerCount: 4 })
    // The earlier context must stay as it was, since switching builds a new one.
    expect(onEdge.rightHand?.holdId).toBe('grindstone__edge20__1')
  })

  it('places the only hand in use', () => {
    const oneArm: HangboardContext = { arms: 'one_arm_left' }
    // One active hand rules out pairing, and the right hand is not in use, so the hold goes to the
    // left hand although it lies on the right side.
    const switched = switchHangboardHold(oneArm, 'grindstone', 'grindstone__edge20__1', 'rightHand', true)
    expect(holdsOf(switched)).toEqual(['grindstone__edge20__1', undefined])
  })

  it("keeps the fingers that the person chose, and takes the hold's for the others", () => {
    const threeFingers: HangboardContext = { leftHand: { fingerCount: 3 }, rightHand: { fingerCount: 3 } }
    const fingers = (kept?: Set<'leftHand' | 'rightHand'>) => {
      const edge = 'grindstone__edge20__0'
      const { leftHand, rightHand } = switchHangboardHold(threeFingers, 'grindstone', edge, 'leftHand', true, kept)
      return [leftHand?.fingerCount, rightHand?.fingerCount]
    }
    expect(fingers()).toEqual([3, 3])
    // Only the right hand is in the set, so the left one takes the hold's 4 fingers. Without a set
    // both existing counts of 3 stay.
    expect(fingers(new Set(['rightHand']))).toEqual([4, 3])
  })
})

describe('matching another board', () => {
  it.each([
    [20, 20, true],
    [21, 21, true],
    [22, 20, false],
  ])('takes %i mm to the 20 mm edges of the rung as %i mm, exact: %s', (edgeMm, kept, exact) => {
    // The 20 mm edge is 1 mm from 21, within 5 % (1.05 mm), so 21 is kept. It is 2 mm from 22,
    // beyond 1.1 mm, so the depth becomes 20 and the match is not exact.
    const match = matchHangboardHolds(bothOn(edgeMm), 'triple_rung')
    expect(holdsOf(match?.context)).toEqual(['triple_rung__edge20__0', 'triple_rung__edge20__1'])
    expect([match?.context.leftHand?.edgeMm, match?.exact]).toEqual([kept, exact])
  })

  it('accepts a small edge within 2 mm and refuses what lies further off', () => {
    expect(holdsOf(matchHangboardHolds(bothOn(6), 'grindstone')?.context)[0]).toBe('grindstone__edge8__0')
    // The tolerance is at least 2 mm: 6 mm just reaches the 8 mm edge, while 5 mm is 3 mm away
    // from it.
    expect(matchHangboardHolds(bothOn(5), 'grindstone')).toBeUndefined()
    // A hand without a depth has no candidates, and that fails the match for both hands.
    expect(matchHangboardHolds({ ...bothOn(20), rightHand: {} }, 'grindstone')).toBeUndefined()
  })

  it('keeps holds that already fit, and matches nothing where nothing is set', () => {
    const jugs: HangboardContext = {
      boardId: 'beastmaker_1000',
      leftHand: { holdId: 'beastmaker_1000__jugs__0' },
      rightHand: { holdId: 'beastmaker_1000__jugs__1' },
    }
    expect(matchHangboardHolds(reactive(jugs), 'beastmaker_1000')).toEqual({ context: jugs, exact: true })
    // Jugs have no depth, so there is nothing to compare with the holds of another board.
    expect(matchHangboardHolds(jugs, 'grindstone')).toBeUndefined()
    expect(matchHangboardHolds({ grip: 'pinch' }, 'grindstone')).toEqual({
      context: { grip: 'pinch', boardId: 'grindstone', leftHand: {}, rightHand: {} },
      exact: true,
    })
  })

  it('asks for enough room for the fingers and for the wanted kind', () => {
    // The pairs three30 and two30 both fit exactly and score the same, so the one listed first on
    // the board wins.
    const pockets = matchHangboardHolds(bothOn(30), 'simulator_3d', 'pocket')
    expect(holdsOf(pockets?.context)).toEqual(['simulator_3d__three30__0', 'simulator_3d__three30__1'])
    const fourFingers = { edgeMm: 30, fingerCount: 4 }
    const tooMany = { leftHand: fourFingers, rightHand: fourFingers }
    // No pocket of this board has room for four fingers.
    expect(matchHangboardHolds(tooMany, 'simulator_3d', 'pocket')).toBeUndefined()
  })

  it('keeps even hands even, also where a nearer hold exists for one of them', () => {
    const oneArm = matchHangboardHolds({ ...bothOn(50), arms: 'one_arm_left' }, 'grindstone')
    expect(oneArm?.context.leftHand?.holdId).toBe('grindstone__center50__0')
    // The centre edge is the only edge within 12.5 mm of 50 mm, and two hands can't share one
    // hold.
    expect(matchHangboardHolds(bothOn(50), 'grindstone')).toBeUndefined()
  })
})

describe('comparability', () => {
  const hand = { edgeMm: 20, fingerCount: 4 }
  const context: HangboardContext = {
    arms: 'two_arm',
    grip: 'open_hand',
    resistance: 'bodyweight',
    leftHand: hand,
    rightHand: hand,
  }
  const settings = { sets: 1, repetitions: 2, hang: 10, rest: 5, setRest: 60 }
  const keyOf = (contexts: HangboardContext[], changes: Partial<LoggedHangboardSession> = {}) =>
    hangboardComparabilityKey({
      feedback: { confirmed: true, discomfort: 'no' },
      hangs: contexts.map((own) => ({ context: own, seconds: 10, plannedSeconds: 10 })),
      settings,
      ...changes,
    })

  it('gives equal setups and protocols one key, and every difference another', () => {
    const reordered = { ...context, leftHand: { fingerCount: 4, edgeMm: 20 } }
    // Equal hangs collapse to one setup and the key is built from arrays, so neither the number of
    // hangs nor the property order matters.
    expect(keyOf([context, context])).toBe(keyOf([reordered]))
    const others = [
      keyOf([context]),
      keyOf([{ ...context, grip: 'half_crimp' }]),
      keyOf([{ ...context, leftHand: { ...hand, edgeMm: 15 } }]),
      keyOf([{ ...context, resistance: 'added_load', loadKg: 5 }]),
      keyOf([context], { settings: { ...settings, rest: 6 } }),
      keyOf([context], { board: 'grindstone' }),
      keyOf([context], { holdKind: 'pocket' }),
    ]
    // A single undefined would still count as one distinct value in the size check below, so it is
    // ruled out first.
    expect(others).not.toContain(undefined)
    expect(new Set(others).size).toBe(others.length)
  })

  it.each<[string, string | undefined]>([
    ['two different edges', keyOf([context, { ...context, rightHand: { ...hand, edgeMm: 15 } }])],
    ['one arm', keyOf([{ ...context, arms: 'one_arm_left' }])],
    ['an unknown load', keyOf([{ ...context, resistance: 'added_load' }])],
    ['no hangs', keyOf([])],
    ['discomfort', keyOf([context], { feedback: { confirmed: true, discomfort: 'yes' } })],
    ['unconfirmed feedback', keyOf([context], { feedback: { confirmed: false, discomfort: 'no' } })],
    ['unknown timings', keyOf([context], { protocolKnown: false })],
  ])('compares no session with %s', (_name, key) => {
    expect(key).toBeUndefined()
  })
})
