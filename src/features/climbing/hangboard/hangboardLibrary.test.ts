// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import type { HangboardLog } from '@/contract/hangboard/hangboardingState'
import { hangboardPresets } from '@/contract/hangboard/presets'
import { text } from '@/core/locale/textAccess'
import '@tests/support/mountWithApp'
import { hangboardView, recordedInAddress } from './hangboardAddress'
import {
  type HangboardFilters,
  hangboardRoutineCard,
  hangboardRoutineGroups,
  moveListItem,
  presetOrFirst,
} from './hangboardLibrary'
import { hangSummary, isSingleProtocolSession, recentProtocolSessions } from './history/hangboardLogs'

/**
 * The defaults let every entry through, so a test names only the filter it is about. The ids come
 * in the order of the groups, not of `entries`.
 */
const found = (filters: Partial<HangboardFilters>, entries = hangboardPresets) =>
  hangboardRoutineGroups(entries, { search: '', experience: '', shortOnly: false, ...filters }, text, 'en').flatMap(
    ({ items }) => items.map(({ id }) => id),
  )

it('finds routines by the words shown, by experience, and below ten minutes', () => {
  expect(found({})).toHaveLength(hangboardPresets.length)
  expect(found({ search: '  REPEATER BASELINE ' })).toEqual(['baseline-repeaters'])
  expect(found({ search: 'repeater baseline', experience: 'Returning' })).toEqual([])
  // Ten seconds to prepare, two hangs of 10 s and one rest of `seconds - 30` add up to `seconds`:
  // for 600 that is 10 + 20 + 570.
  const lasting = (seconds: number) => {
    const settings = { prepare: 10, hang: 10, rest: 0, repetitions: 1, sets: 2, setRest: seconds - 30 }
    return { ...presetOrFirst(), id: `saved:${seconds}`, settings }
  }
  // The limit itself is outside: 599 s is short, 600 s is not.
  expect(found({ shortOnly: true }, [lasting(599), lasting(600)])).toEqual(['saved:599'])
})

it("words a preset's card from the catalogue, and an own routine's from its title and family", () => {
  // The id still names a preset, so the changed title must not show on the first card.
  const preset = { ...presetOrFirst('repeaters-halfcrimp'), title: 'Mine', purpose: '' }
  expect(hangboardRoutineCard(preset, text)).toMatchObject({
    title: text('hangboarding.routines.repeaters_halfcrimp.title'),
    shape: [4, 4],
    prescription: '2 × 4 × 7 s',
  })
  // `saved:1` names no preset, so the entry's own title counts, and the empty purpose gives way to
  // the goal of its family.
  expect(hangboardRoutineCard({ ...preset, id: 'saved:1' }, text)).toMatchObject({
    title: 'Mine',
    summary: 'Feel at home in another grip',
  })
})

it('moves a board past its neighbour, and not out of the list', () => {
  expect(moveListItem(['a', 'b', 'c'], 'c', -1)).toEqual(['a', 'c', 'b'])
  // The first item has index 0, and reading the list at -1 gives `undefined`, which stands for no
  // neighbour.
  expect(moveListItem(['a', 'b', 'c'], 'a', -1)).toBeUndefined()
})

it.each([
  [{ view: 'history' }, 'sessions'],
  [{ view: 'library', library: 'programmes' }, 'programmes'],
  [{ view: 'boards', recorded: '4' }, 'boards'],
  [{ recorded: '4' }, 'sessions'],
  [{ view: 'other' }, 'train'],
])('opens the address %j on the tab %s', (query, view) => {
  expect(hangboardView(query)).toBe(view)
})

it('looks for a recorded exercise only by a positive whole number', () => {
  // Twenty nines fail on their length, as the pattern takes 15 digits at most. The null and the
  // list of two fail because they are not strings.
  const asked = ['42', '0', '-1', '1.5', '1e3', 'abc', '', '9'.repeat(20), null, ['1', '2']]
  expect(asked.flatMap((recorded) => recordedInAddress({ recorded }) ?? [])).toEqual(['42'])
})

const hand = { edgeMm: 20, fingerCount: 4 }
const hangWith = (loadKg: number): HangboardLog['hangs'][number] => ({
  seconds: 7,
  context: { grip: 'half_crimp', arms: 'two_arm', resistance: 'added_load', loadKg, leftHand: hand, rightHand: hand },
})
/**
 * Comparable and reusable as it stands; a test spoils one part of it through `more`.
 */
const log = (id: number, more: Partial<HangboardLog> = {}): HangboardLog => ({
  id,
  title: 'Hangs',
  date: '2026-03-02T12:00:00.000Z',
  settings: presetOrFirst().settings,
  protocolKnown: true,
  hangs: [hangWith(2), hangWith(2)],
  feedback: { confirmed: true, discomfort: 'no' },
  ...more,
})

it('compares the eight newest sessions that are like the newest comparable one, oldest first', () => {
  // The newest log, but one with discomfort is not comparable, so it must neither appear nor set
  // what the others are measured by.
  const painful = log(20, { hangs: [hangWith(9)], feedback: { confirmed: true, discomfort: 'yes' } })
  const older = [10, 9, 8, 7, 6, 5, 4, 3, 2].map((id) => log(id))
  // Log 11 differs from 12 in its load and drops out. Log 12 and the nine older ones make ten
  // matches; the first eight are 12 and 10 down to 4, which are then reversed.
  const compared = recentProtocolSessions([painful, log(12), log(11, { hangs: [hangWith(5)] }), ...older])
  expect(compared.map(({ id }) => id)).toEqual([4, 5, 6, 7, 8, 9, 10, 12])
  expect(recentProtocolSessions([painful])).toEqual([])
})

// Two hangs of 7 s make 14 s. Unequal loads or an unknown protocol prevent reuse but leave the sum
// intact; unknown entries take away both.
it.each([
  [{}, true, 'Hangs: 2 · 14 s'],
  [{ hangs: [hangWith(2), hangWith(3)] }, false, 'Hangs: 2 · 14 s'],
  [{ protocolKnown: undefined }, false, 'Hangs: 2 · 14 s'],
  [{ entriesKnown: false }, false, 'Hangs not fully recorded'],
])('offers a log for reuse only when it has one known setup (%#)', (more, reusable, summary) => {
  expect(isSingleProtocolSession(log(1, more))).toBe(reusable)
  expect(hangSummary([log(1, more)], text)).toBe(summary)
})
