/*
 * Checks the one-line summaries of folded cards against a single read. Non-breaking spaces are
 * turned into plain ones before comparing, so the expected texts can be typed normally.
 */
import { expect, it } from 'vitest'
import type { MovementProgress } from '@/contract/reads/movementProgress'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { movementCardSummary } from './movementCardSummary'

import '@tests/support/mountWithApp'

/**
 * The grade label is built from the value, so a hardest send of 4 reads as V4.
 */
const record = (exerciseCode: string, kind: string, value: number, date: string) => ({
  exerciseCode,
  kind,
  value,
  date,
  label: exerciseCode,
  reps: 5,
  gradeLabel: `V${value}`,
  sport: 'strength',
})
const choice = (exerciseCode: string, label: string, categoryCode = 'strength') => ({
  exerciseCode,
  label,
  categoryCode,
})

/**
 * The presentation puts the bench press before the back squat, the reverse of what the summary
 * expects. The cast allows a read with only the fields that these cards use.
 */
const read = {
  fromOn: '2026-01-01',
  throughOn: '2026-03-25',
  commitments: [],
  sports: {
    cohorts: [],
    projects: [{ completed: true }, { completed: false }, { completed: false }, { completed: false, setAside: true }],
    exerciseChoices: [
      choice('back_squat', 'Back squat'),
      choice('bench_press', 'Bench press'),
      choice('bouldering', 'Bouldering', 'climbing'),
      choice('climbing', 'Climbing', 'climbing'),
    ],
  },
  presentation: { exerciseCodes: ['bench_press', 'back_squat'] },
  records: {
    fromOn: '2020-01-01',
    throughOn: '2026-03-25',
    records: [
      record('back_squat', 'estimatedMax', 70, '2026-03-02'),
      record('back_squat', 'heaviest', 60, '2026-03-03'),
      // The card looks at the last weeks only, where the best may be less.
      record('bench_press', 'estimatedMax', 90, '2025-12-31'),
      record('bouldering', 'hardestSend', 4, '2026-02-01'),
    ],
  },
} as unknown as MovementProgress

// The bench press record is one day older than fromOn, so its name stands without a figure and
// moves behind the back squat. The projects count as two in progress, one set aside and one sent,
// whatever their order in the read. A card without a summary returns null, which optional chaining
// turns into undefined.
it.each([
  ['records', 'Back squat 60 kg × 5 · 3 Mar 2026'],
  ['exercise_progress', 'Estimated maximum of all setups: Back squat 70 kg · Bench press'],
  ['climbing_grades', 'Bouldering V4 · Climbing'],
  ['climbing_projects', 'In progress: 2 · Set aside: 1 · Sent: 1'],
  ['exercises', '1 exercise'],
  ['strength_status', undefined],
])('folds %s to “%s”', (code, summary) => {
  expect(movementCardSummary(code, read, 1, englishFormatting)?.replaceAll('\u00a0', ' ')).toBe(summary)
})

// A set volume of 405 kg must carry its label, or it would read as a lift.
it('names a record that is no weight that was lifted', () => {
  const records = { ...read.records, records: [record('back_squat', 'bestSetVolume', 405, '2026-03-04')] }
  const summary = movementCardSummary('records', { ...read, records } as MovementProgress, 1, englishFormatting)
  expect(summary?.replaceAll('\u00a0', ' ')).toBe('Back squat · Best set volume 405 kg · 4 Mar 2026')
})
