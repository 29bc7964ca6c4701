/*
 * Checks that a session celebrates once, that the latest one wins and that a failed load stays
 * silent.
 */
import { expect, it, vi } from 'vitest'
import type { PersonalRecord } from '@/contract/reads/movementProgress'
import { createRecordCelebration } from './recordCelebration'

const best = (value: number): PersonalRecord => ({
  sport: 'strength',
  kind: 'heaviest',
  exerciseCode: 'squat',
  label: 'Squat',
  value,
  load: value,
  reps: 1,
  elapsedSeconds: null,
  gradeLabel: null,
  date: '2026-03-02',
  recordId: 7,
  instanceId: 2,
})

it('celebrates each session once, and only the latest', async () => {
  const load = vi.fn(async (recordId: number | string) => ({ records: [best(Number(recordId))] }))
  const { state, celebrate, dismiss } = createRecordCelebration(load)
  // The second call cancels the first one's ticket, so the records of 7 are discarded.
  await Promise.all([celebrate(7), celebrate(8)])
  expect(state.records).toEqual([best(8)])
  dismiss()
  // The text "7" counts as the number 7: no third load.
  await celebrate('7')
  expect([load.mock.calls.length, state.records]).toEqual([2, []])

  // Dismissed while loading, so its late answer must not show.
  const late = celebrate(9)
  dismiss()
  await late
  expect(state.records).toEqual([])

  load.mockRejectedValueOnce(new Error('offline'))
  await expect(celebrate(10)).resolves.toBeUndefined()
})
