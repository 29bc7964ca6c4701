/*
 * Tests the conversion between endurance workouts and plan entries in both directions. The first
 * group writes a workout as a plan, and the second reads workouts back from plans that carry one,
 * that hold entries only, or that have neither.
 */
import { describe, expect, it } from 'vitest'
import { enduranceFromPrescription, endurancePlanExercise } from './enduranceConversion'
import type { EndurancePrescription } from './endurancePrescription'

/**
 * One goal is a true range and the other has equal bounds, so both ways of writing a goal are
 * covered.
 */
const intervals: EndurancePrescription = {
  purpose: 'tempo',
  steps: [
    { id: 'easy', kind: 'warm_up', activity: 'move', durationSeconds: { lower: 900, upper: 1500 } },
    { id: 'fast', kind: 'work', activity: 'move', distanceMetres: { lower: 5000, upper: 5000 }, effort: 'hard' },
  ],
}

describe('to a plan', () => {
  it('writes exact goals as values and others as ranges, and keeps the whole workout beside them', () => {
    expect(endurancePlanExercise('tempo_run', 'Tempo', intervals)).toEqual({
      title: 'Tempo',
      exercises: [
        {
          exerciseCode: 'tempo_run',
          prescription: {
            endurance: intervals,
            values: [{ fieldCode: 'workout_type', value: 'tempo' }],
            entries: [
              {
                label: 'easy',
                values: [{ fieldCode: 'segment_role', value: 'warmup' }],
                ranges: [{ fieldCode: 'duration', lower: 900, upper: 1500 }],
              },
              {
                label: 'fast',
                values: [
                  { fieldCode: 'segment_role', value: 'work' },
                  { fieldCode: 'distance', value: 5000 },
                ],
              },
            ],
          },
        },
      ],
    })
  })

  it('refuses a workout that is not valid', () => {
    // Repeating the steps repeats their ids, which the schema refuses.
    const steps = [...intervals.steps, ...intervals.steps]
    expect(() => endurancePlanExercise('tempo_run', 'Tempo', { steps })).toThrow('unique ID')
  })
})

describe('from a plan', () => {
  // Writes field values in short form: `{ duration: 120 }` becomes a list with one `fieldCode` and
  // `value` pair.
  const entry = (values: Record<string, string | number>) => ({
    values: Object.entries(values).map(([fieldCode, value]) => ({ fieldCode, value })),
  })
  const stepsOf = (values: Record<string, string | number>) =>
    enduranceFromPrescription('running_session', { entries: [entry(values)] }).steps

  it('takes the workout that the plan carries, with what the exercise implies', () => {
    expect(enduranceFromPrescription('track_intervals', { endurance: intervals })).toEqual({
      ...intervals,
      setting: 'track',
    })
  })

  it('reads intervals as a repeated step, as long as a block can hold them', () => {
    const step = { id: 'entry-0', kind: 'work', activity: 'move' }
    // It has a duration and a distance on purpose: the results below show only the duration, which
    // takes precedence.
    const goal = { segment_role: 'work', duration: 120, distance: 400 }
    // Four intervals fit in a block, so the step keeps its 120 seconds and the block repeats it.
    expect(stepsOf({ ...goal, intervals: 4 })).toEqual([
      { id: 'entry-0-repeat', repeat: 4, steps: [{ ...step, durationSeconds: { lower: 120, upper: 120 } }] },
    ])
    // Forty are too many for a block, so they become one step of 40 × 120 = 4800 seconds.
    expect(stepsOf({ ...goal, intervals: 40 })).toEqual([{ ...step, durationSeconds: { lower: 4800, upper: 4800 } }])
    // A single interval makes no block, and without a duration the distance is used.
    expect(stepsOf({ segment_role: 'cooldown', distance: 400, intervals: 1 })).toEqual([
      { ...step, kind: 'cool_down', distanceMetres: { lower: 400, upper: 400 } },
    ])
  })

  // `other` is a workout type but not a purpose, so it is dropped. The `trail` setting comes from
  // the exercise code alone.
  it.each([
    [undefined, { setting: 'trail' }],
    ['race', { setting: 'trail', purpose: 'race' }],
    ['other', { setting: 'trail' }],
  ])('without entries leaves one open step; workout type %s', (workoutType, expected) => {
    const values = workoutType ? [{ fieldCode: 'workout_type', value: workoutType }] : []
    expect(enduranceFromPrescription('trail_run', { values })).toEqual({
      ...expected,
      steps: [{ id: 'move', kind: 'work', activity: 'move' }],
    })
  })
})
