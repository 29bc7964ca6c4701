/*
 * Checks how an exercise is picked out of recorded sessions and out of plans, and how its values
 * are written. The fixtures hold only the fields that the code reads, hence the casts. The same
 * two instants are used for past and planned sessions, so that ordering by text instead of by time
 * would fail in both.
 */
import { describe, expect, it } from 'vitest'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { MovementSession } from '@/contract/reads/movement'
import type { PlanItem } from '@/contract/sync/planItem'
import { exerciseLocation } from '../routes'
import { completionTargetText, exerciseHistory, plannedOccurrences, recordedValueText } from './exerciseOccurrences'

// The earlier instant has the later text.
const earlier = '2026-03-01T10:00:00+09:00'
/**
 * This is 08:00 in UTC, while the one above is 01:00.
 */
const later = '2026-03-01T08:00:00+00:00'

const reps = { code: 'repetitions', label: 'Reps', display: '8 reps', value: 8, option: null }
/**
 * Each session holds a second exercise, so a result with only `dip` shows that the filter works.
 */
const session = (id: string, occurredAt: string, values = [reps]) =>
  ({
    id,
    occurredAt,
    durationMinutes: 30,
    exercises: ['dip', 'row'].map((exerciseCode) => ({
      id: `${id}-${exerciseCode}`,
      exerciseCode,
      values,
      entries: [],
    })),
  }) as unknown as MovementSession

describe('the history of an exercise', () => {
  const fields = [
    { code: 'grade', scaleFamilyCode: 'route_grade' },
    { code: 'band', scaleFamilyCode: 'band_strength' },
  ]
  const preferredScales = [
    { fieldCode: 'grade', scaleCode: 'french_route' },
    { fieldCode: 'band', scaleCode: 'colours' },
  ]
  const dip = {
    code: 'dip',
    schema: { code: 'bodyweight_set', fields },
    scaleFamilies: [],
    preferredScales,
  } as unknown as ExerciseDefinition

  it('takes the exercise from the sessions by their instants, and leaves a grade’s scale to the person', () => {
    // Session `b` comes first as the newer instant. The preferred `french_route` is missing from
    // the result although the exercise names it, while `colours` is passed on.
    expect(exerciseHistory(dip, [session('a', earlier), session('b', later)], 'UTC')).toMatchObject({
      occurrences: [{ instanceId: 'b-dip', sessionId: 'b' }, { instanceId: 'a-dip' }],
      preferredScales: [{ fieldCode: 'band', scaleCode: 'colours' }],
    })
  })

  it('does not exist for sessions that only name the exercise, but does for empty evidence', () => {
    // Without values or entries there is nothing measured, so the result is null.
    expect(exerciseHistory(dip, [session('a', later, [])], 'UTC')).toBeNull()
    // A missing schema decides first, even when evidence is given.
    expect(exerciseHistory({ ...dip, schema: null }, [], 'UTC', [])).toBeNull()
    // The session did measure 8 reps, but evidence that is given replaces the sessions, even when
    // it is empty.
    expect(exerciseHistory(dip, [session('a', later)], 'UTC', [])?.occurrences).toEqual([])
  })
})

it('lists what is still planned of an exercise by instant', () => {
  const item = (id: string, scheduledAt: string, status = 'pending') =>
    ({
      id,
      scheduledAt,
      status,
      workout: {
        blocks: [
          {
            exercises: ['row', 'dip'].map((exerciseCode) => ({
              exerciseCode,
              plannedExerciseInstanceId: `${id}-${exerciseCode}`,
            })),
          },
        ],
      },
    }) as unknown as PlanItem
  // Two are left: `c` is no longer pending and `d` has no workout.
  const items = [
    item('a', later),
    item('b', earlier),
    item('c', earlier, 'skipped'),
    { ...item('d', later), workout: undefined },
  ]
  expect(plannedOccurrences(items, 'dip').map((each) => each.plannedExerciseInstanceId)).toEqual(['b-dip', 'a-dip'])
})

it('writes a target and a recorded value in the units that suit them', () => {
  // 3690 s are 3600 + 60 + 30.
  expect(completionTargetText({ completionKind: 'duration', completionValue: 3690, completionUnit: 's' })).toBe(
    '1 h 1 min 30 s',
  )
  expect(completionTargetText({ completionKind: 'open', completionValue: null, completionUnit: null })).toBeNull()
  const duration = { ...reps, code: 'duration', value: 1800, unit: 's' }
  // 1800 s become 30 min. The pattern accepts any kind of space between number and unit.
  expect(recordedValueText(duration, 'en', { code: 'easy_run', schema: { code: 'endurance' } })).toMatch(/^30\smin$/)
  // Repetitions have no unit, so the display text is used as it came.
  expect(recordedValueText(reps)).toBe('8 reps')
})

it('encodes the variant in the address of a practice', () => {
  expect(exerciseLocation('body_scan', 'a b/c', 'mindfulness')).toBe(
    '/mindfulness/practices/body_scan?variant=a%20b%2Fc',
  )
})
