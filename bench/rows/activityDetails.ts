/*
 * Times two steps on one made-up activity with a sample for each second: checking it with the
 * schema and building its chart. The samples are made once, before either timing, so making them
 * is not counted.
 */
import { ActivityDetailsSchema } from '@/contract/endurance/activityDetail'
import { buildActivityChart } from '@/foundation/training/activityChart'
import { type Cost, timeOf } from '../cost'

export default async function (): Promise<Cost[]> {
  // Remainders keep the values in a plausible range while they vary: second 45 has a heart rate of
  // 145 and an elevation of 445.
  const samples = Array.from({ length: 20_000 }, (_, second) => ({
    elapsedMilliseconds: second * 1000,
    distanceMeters: second * 3,
    speedMetersPerSecond: 3,
    heartRate: 140 + (second % 20),
    cadence: 170,
    power: null,
    elevationMeters: 400 + (second % 50),
    latitude: 47 + second / 1e5,
    longitude: 8 + second / 1e5,
    moving: true,
  }))
  return [
    {
      what: 'Checking an activity of 20,000 samples',
      value: await timeOf(() => ActivityDetailsSchema.parse({ samples })),
      unit: 'ms',
    },
    { what: 'A chart of 20,000 samples', value: await timeOf(() => buildActivityChart(samples)), unit: 'ms', aim: 50 },
  ]
}
