/*
 * Tests when a workout's heart rate counts as valid, and which defaults fill up a sparsely
 * described exercise.
 */
import { expect, test } from 'vitest'
import { MovementSessionSchema, WorkoutHeartRateSchema } from './movement'

const zone = (number: number, durationSeconds: number) => ({ zone: number, durationSeconds })

// The refused cases, in order: a percentage without a reading to go with it, an average above the
// maximum, zones without any time, and zone 2 given twice.
test.each([
  [{ averageBpm: 140 }, true],
  [{ averageBpm: 140, maximumBpm: 140 }, true],
  [{ zones: [zone(1, 0), zone(2, 60)] }, true],
  [{ recordedPercent: 90 }, false],
  [{ averageBpm: 150, maximumBpm: 140 }, false],
  [{ zones: [zone(1, 0)] }, false],
  [{ zones: [zone(2, 60), zone(2, 30)] }, false],
])('workout heart rate %j is valid: %s', (heartRate, valid) => {
  expect(WorkoutHeartRateSchema.safeParse(heartRate).success).toBe(valid)
})

test('an exercise of a session is physical training unless it says otherwise', () => {
  const exercise = {
    id: '1',
    exerciseCode: 'squat',
    label: 'Squat',
    description: null,
    durationMinutes: null,
    perceivedExertion: null,
    videoUrl: null,
    videoTitle: null,
    variantCode: null,
  }
  const session = {
    id: '7',
    title: 'Legs',
    description: 'Leg day',
    occurredAt: '2026-03-01T18:00:00+01:00',
    categoryLabel: 'Strength',
    durationMinutes: 45,
    activeEnergy: null,
    exercises: [exercise],
    planItemId: null,
    source: null,
  }
  // Matches a part of the exercise only, because parsing also fills in `entries` and
  // `variantLabel`.
  expect(MovementSessionSchema.parse(session).exercises[0]).toMatchObject({
    domain: 'movement',
    values: [],
    energy: null,
  })
})
