/*
 * Checks the rules around a hangboard context: which holds are allowed, which edge applies to a
 * hand, what stays after leaving a board, and which field values result. Most cases vary
 * `onGrindstone`, where the left hand has its own edge and the right relies on the shared one. The
 * error texts are compared word for word, so a changed message has to be changed here too.
 */
import { describe, expect, it } from 'vitest'
import {
  activeHands,
  contextBoard,
  detachFromBoard,
  effectiveHand,
  type HangboardContext,
  hangboardFieldValues,
  hangboardHoldIssue,
  PlannedHangboardSettingsSchema,
} from './context'

const onGrindstone: HangboardContext = {
  boardId: 'grindstone',
  arms: 'two_arm',
  edgeMm: 20,
  leftHand: { holdId: 'grindstone__edge15__0', edgeMm: 15, fingerCount: 4 },
  rightHand: { holdId: 'grindstone__edge20__1' },
}

describe('hold check', () => {
  const foreign = (hand: string) =>
    `${hand}.holdId must belong to boardId; discover board and hold IDs with get_exercises({hangboard:{}}).`

  // The hold check covers both hands whatever `arms` says, as the case with a foreign right hold
  // and `one_arm_left` shows. Using one hold twice is judged only after both holds have proved to
  // belong to the board.
  it.each<[string, HangboardContext, string | undefined]>([
    ['holds of the board', onGrindstone, undefined],
    ['no holds', { edgeMm: 20 }, undefined],
    ['a hold without a board', { leftHand: { holdId: 'grindstone__edge15__0' } }, foreign('leftHand')],
    [
      'a foreign hold on the hand not in use',
      { boardId: 'triple_rung', arms: 'one_arm_left', rightHand: { holdId: 'grindstone__edge20__1' } },
      foreign('rightHand'),
    ],
    [
      'one hold for both hands',
      { ...onGrindstone, rightHand: onGrindstone.leftHand },
      'Choose a different physical hold for each hand.',
    ],
  ])('judges %s', (_name, context, issue) => {
    expect(hangboardHoldIssue(context)).toBe(issue)
  })

  it('guards planned settings at their root', () => {
    const planned = PlannedHangboardSettingsSchema.safeParse({ leftHand: { holdId: 'grindstone__edge15__0' }, sets: 3 })
    // The empty path places the issue at the settings as a whole, though the message names the
    // hand.
    expect(planned.error?.issues).toEqual([{ code: 'custom', path: [], message: foreign('leftHand') }])
  })
})

it("prefers a hand's own edge to the shared one", () => {
  expect(effectiveHand(onGrindstone, 'leftHand').edgeMm).toBe(15)
  expect(effectiveHand(onGrindstone, 'rightHand').edgeMm).toBe(20)
  // The result does have an `edgeMm` key with `undefined` in it; `toEqual` treats that as absent.
  expect(effectiveHand({}, 'rightHand')).toEqual({})
})

it('keeps what was measured when it leaves a board', () => {
  // The right hand is not in use but is still kept. It takes over the shared 20, while the left
  // keeps its own 15.
  const detached = detachFromBoard({ ...onGrindstone, arms: 'one_arm_left' })
  expect(detached).toEqual({
    arms: 'one_arm_left',
    leftHand: { edgeMm: 15, fingerCount: 4 },
    rightHand: { edgeMm: 20 },
  })
  // `toEqual` would accept a `boardId` of `undefined`, so the key is checked by itself.
  expect(Object.keys(detached)).not.toContain('boardId')
})

it('knows the board only when every hand in use has one of its holds', () => {
  // With no arms given or both in use, a missing right hold hides the board; with `one_arm_left`
  // the same holds are complete.
  const leftOnly = { ...onGrindstone, rightHand: undefined }
  expect(contextBoard(onGrindstone)?.id).toBe('grindstone')
  expect(contextBoard(leftOnly)).toBeUndefined()
  expect(contextBoard({ ...leftOnly, arms: 'one_arm_left' })?.id).toBe('grindstone')
  expect(activeHands({ arms: 'one_arm_right' })).toEqual(['rightHand'])
})

describe('field values', () => {
  // Writes each field as `code=value`, so the expected lists show order and content together.
  const asText = (context: HangboardContext) => {
    const { values, entryValues } = hangboardFieldValues(context)
    return [values, entryValues].map((fields) => fields.map(({ fieldCode, value }) => `${fieldCode}=${value}`))
  }

  it('splits a context into values of the exercise and of each entry, left before right', () => {
    const context: HangboardContext = { ...onGrindstone, grip: 'half_crimp', resistance: 'assisted', loadKg: 12 }
    // `edge_depth_right` is missing because the right hand has no depth of its own; the shared 20
    // appears once as `edge_depth`. The load of 12 goes under the assistance code because the
    // resistance is assisted.
    expect(asText(context)).toEqual([
      [
        'grip_type=half_crimp',
        'arm_configuration=two_arm',
        'hangboard_model=grindstone',
        'hangboard_hold_left=grindstone__edge15__0',
        'finger_count_left=4',
        'hangboard_hold_right=grindstone__edge20__1',
      ],
      ['resistance_mode=assisted', 'assistance_load=12', 'edge_depth=20', 'edge_depth_left=15'],
    ])
  })

  it('leaves out a load that means nothing and the hand not in use', () => {
    const hands = { leftHand: { edgeMm: 15 }, rightHand: { edgeMm: 20 } }
    expect(asText({ resistance: 'bodyweight', loadKg: 10, arms: 'one_arm_left', ...hands })).toEqual([
      ['arm_configuration=one_arm_left'],
      ['resistance_mode=bodyweight', 'edge_depth_left=15'],
    ])
    // Without a resistance it is unknown whether 10 kg helps or hinders, so the load is dropped.
    expect(asText({ loadKg: 10 })).toEqual([[], []])
    // Zero is a real load and stays; only `undefined` is left out.
    expect(asText({ resistance: 'added_load', loadKg: 0 })[1]).toEqual(['resistance_mode=added_load', 'added_load=0'])
  })
})
