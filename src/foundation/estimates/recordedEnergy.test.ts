/*
 * Checks which energy figure wins when a recorded session and its exercises both supply one, and
 * when that figure is marked as an estimate. The toBe checks also pin that an exercise total comes
 * back as the same object, while a session figure comes back as a copy.
 */
import { expect, it } from 'vitest'
import { preferRecordedEnergy } from './recordedEnergy'

const partial = { value: 200, lower: null, upper: null, partial: true }
const derived = { value: 280, recordingMethod: 'derived', uncertaintyKind: 'unknown' } as const

it('prefers the complete figures of the exercises', () => {
  const total = { value: 300, lower: null, upper: null }
  expect(preferRecordedEnergy(total, derived)).toBe(total)
})

it('presents a derived session figure as an estimate, unless it says otherwise', () => {
  expect(preferRecordedEnergy(partial, derived)).toEqual({ ...derived, estimated: true })
  expect(preferRecordedEnergy(partial, { ...derived, estimated: false })).toEqual({ ...derived, estimated: false })
})

it('keeps a partial total where the session has no figure', () => {
  expect(preferRecordedEnergy(partial, { value: null })).toBe(partial)
  // With no total at all, even a session without a value is returned, rather than null.
  expect(preferRecordedEnergy(null, { value: null })).toEqual({ value: null })
  expect(preferRecordedEnergy(null, null)).toBeNull()
})
