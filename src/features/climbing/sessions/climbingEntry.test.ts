/*
 * Covers the life of a climbing entry: reading attempts and sends, marking an outcome, merging
 * edits, reading recorded measurements back and naming options. Values go in as plain field lists,
 * so the rules are tested without a page.
 */
import { beforeAll, describe, expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import {
  climbingAttempts,
  type ClimbingEntry,
  climbingOutcomeValues,
  isClimbingSend,
  mergeClimbingEntry,
  visibleClimbingValues,
} from './climbingEntry'
import { climbingGradeMeasurement, climbingValuesFromMeasurements } from './climbingMeasurements'
import { climbingOptionLabel } from './climbingOptionLabel'

// The label test compares real wording, so the English messages must be loaded first.
beforeAll(() => loadLocaleMessages('en'))

const value = (fieldCode: string, recorded: string | number) => ({ fieldCode, value: recorded })
const attempted = value('ascent_outcome', 'attempted')
const completed = value('ascent_outcome', 'completed')

describe('a climb', () => {
  it('has no attempts where none were recorded', () => {
    // Text from an input is read as a number, but an empty one is no attempt count rather than 0.
    expect([
      climbingAttempts([value('attempts', '3')]),
      climbingAttempts([]),
      climbingAttempts([value('attempts', '')]),
    ]).toEqual([3, undefined, undefined])
    // Only the flash counts as a send here; the code sent does not.
    expect(['flash', 'attempted', 'sent'].map((outcome) => isClimbingSend([value('ascent_outcome', outcome)]))).toEqual(
      [true, false, false],
    )
  })

  it('is marked as sent after one attempt at least', () => {
    // A recorded count of 2 is kept. Where there is none, a send adds 1, because it takes at least
    // one attempt, while marking the climb as not sent adds nothing.
    expect(climbingOutcomeValues([value('attempts', 2), attempted], true)).toEqual([value('attempts', 2), completed])
    expect(climbingOutcomeValues([], true)).toEqual([value('attempts', 1), completed])
    expect(climbingOutcomeValues([], false)).toEqual([attempted])
  })

  it('is complete from when it first holds something', () => {
    const open: ClimbingEntry = { values: [], completedAt: null, notes: null }
    const now = Date.parse('2026-03-02T10:00:00Z')
    const first = mergeClimbingEntry(open, { notes: 'Slippery' }, now)
    expect(first.completedAt).toBe('2026-03-02T10:00:00.000Z')
    // A later edit keeps the first completion time, even a minute on.
    expect(mergeClimbingEntry(first, { notes: 'Dry now' }, now + 60_000).completedAt).toBe(first.completedAt)
    // Notes of spaces alone count as empty, so the entry holds nothing and is open again.
    expect(mergeClimbingEntry(first, { notes: ' ' }, now).completedAt).toBeNull()
    // Before completion the outcome is held back, while the grade stays visible.
    expect(visibleClimbingValues({ values: [attempted, value('route_grade', '6a')], completedAt: null }, true)).toEqual(
      [value('route_grade', '6a')],
    )
  })

  it('is read back from what was recorded of it', () => {
    const grade = { code: 'boulder_grade', option: '6A', value: 12 }
    // Zero is a recorded value and must survive; null is dropped.
    const entry = { values: [{ code: 'attempts', value: 0 }, { code: 'climbing_type', value: null }, grade] }
    // The very same measurement is handed back, not a copy.
    expect(climbingGradeMeasurement(entry)).toBe(grade)
    // A grade returns as its option 6A and not as the number 12 beside it.
    expect(climbingValuesFromMeasurements(entry).values).toEqual([value('attempts', 0), value('boulder_grade', '6A')])
  })

  it('names its options in the person’s language', () => {
    const label = (fieldCode: string, option: string) => climbingOptionLabel(fieldCode, option, text, 'as recorded')
    expect(label('ascent_outcome', 'sent')).toBe(text('exerciseWorkspace.sent'))
    // Empty or unknown options fall back to the recorded text. The field toString exists on every
    // plain object, so a careless lookup by code would find something there.
    expect([label('climbing_type', ''), label('climbing_type', 'unheard_of'), label('toString', 'x')]).toEqual(
      Array(3).fill('as recorded'),
    )
  })
})
