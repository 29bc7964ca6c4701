/*
 * Tests the rules that hold between fields in splits, samples and whole activities, and the
 * defaults that parsing fills in.
 */
import { describe, expect, it } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { ActivityDetailsSchema, ActivitySampleSchema, ActivitySplitSchema, RaceTargetSchema } from './activityDetail'

/**
 * Turns pairs of time and distance into samples; the schema's defaults supply the other fields.
 */
const samples = (...points: [elapsed: number, distance: number | null][]) =>
  points.map(([elapsedMilliseconds, distanceMeters]) => ({ elapsedMilliseconds, distanceMeters }))

describe('activity details', () => {
  it('keeps a split consistent and fills what it leaves out with null', () => {
    expect(ActivitySplitSchema.parse({ elapsedSeconds: 300, movingSeconds: 300, averageHeartRate: 150 })).toMatchObject(
      {
        kind: 'lap',
        role: null,
        maximumHeartRate: null,
      },
    )
    expect(
      parseIssues(ActivitySplitSchema, {
        elapsedSeconds: 300,
        movingSeconds: 301,
        averageHeartRate: 150,
        maximumHeartRate: 149,
      }),
    ).toEqual([
      "A split's moving time cannot exceed its elapsed time.",
      'Average heart rate cannot exceed maximum heart rate.',
    ])
    // A split needs a positive duration, so 0 is refused.
    expect(ActivitySplitSchema.safeParse({ elapsedSeconds: 0 }).success).toBe(false)
  })

  it('takes a position whole or not at all', () => {
    // Zero is a real coordinate and must not be taken for a missing one.
    expect(ActivitySampleSchema.safeParse({ elapsedMilliseconds: 0, latitude: 0, longitude: 0 }).success).toBe(true)
    expect(parseIssues(ActivitySampleSchema, { elapsedMilliseconds: 0, latitude: 0 })).toEqual([
      'A GPS point needs both latitude and longitude.',
    ])
  })

  // `broken` counts messages, not bad samples: the second case repeats 1000 twice and still gives
  // one, because the check covers the list as a whole. In the third, 4 is compared with 5, across
  // the sample without a distance.
  it.each([
    { points: samples([0, null], [1000, 0], [2000, 0]), broken: 0 },
    { points: samples([0, 0], [1000, 1], [1000, 2], [1000, 3]), broken: 1 },
    { points: samples([0, 5], [1000, null], [2000, 4]), broken: 1 },
  ])('wants time to pass and distance not to shrink: $points', ({ points, broken }) => {
    expect(parseIssues(ActivityDetailsSchema, { samples: points })).toHaveLength(broken)
  })

  it('holds at most 20,000 samples', () => {
    // The times run from 0 to 20,000, which makes 20,001 samples. Dropping the first leaves
    // exactly the limit, still in order.
    const many = Array.from({ length: 20_001 }, (_, index) => ({ elapsedMilliseconds: index }))
    expect(ActivityDetailsSchema.safeParse({ samples: many.slice(1) }).success).toBe(true)
    expect(ActivityDetailsSchema.safeParse({ samples: many }).success).toBe(false)
  })

  it('reads a race without a target time', () => {
    expect(RaceTargetSchema.parse({ distanceMeters: 10_000 })).toEqual({
      distanceMeters: 10_000,
      targetTimeSeconds: null,
    })
    expect(RaceTargetSchema.safeParse({ distanceMeters: 10_000, targetTimeSeconds: 0 }).success).toBe(false)
  })
})
