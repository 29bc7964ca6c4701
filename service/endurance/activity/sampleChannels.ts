import type { ActivitySample } from '@/contract/endurance/activityDetail'
import { isEmptyStreamSample } from '@/foundation/training/activityStream'

export const routeChannels = ['latitude', 'longitude', 'elevationMeters', 'distanceMeters'] as const
export const sensorChannels = ['heartRate', 'cadence', 'power', 'speedMetersPerSecond'] as const
export type Channel = (typeof routeChannels | typeof sensorChannels)[number]

/** A recording begins within this time of its record, unless the person has moved the record since. */
const longestLead = 3_600_000

export const emptySample = (elapsedMilliseconds: number): ActivitySample => ({
  elapsedMilliseconds,
  distanceMeters: null,
  heartRate: null,
  cadence: null,
  power: null,
  elevationMeters: null,
  latitude: null,
  longitude: null,
  moving: null,
})

export const hasChannel = (samples: readonly ActivitySample[], channel: Channel): boolean =>
  samples.some((sample) => (sample[channel] ?? null) !== null)

const valuesOf = (channels: readonly Channel[], sample?: ActivitySample): Partial<ActivitySample> =>
  Object.fromEntries(channels.map((channel) => [channel, sample?.[channel] ?? null]))

/** `samples` with these channels taken from `others` in place of their own. Both count from the same start. */
export function withChannels(
  samples: readonly ActivitySample[],
  others: readonly ActivitySample[],
  channels: readonly Channel[],
): ActivitySample[] {
  const blank = valuesOf(channels)
  const byTime = new Map<number, ActivitySample>()
  for (const sample of samples) {
    const rest = { ...sample, ...blank }
    if (!isEmptyStreamSample(rest)) byTime.set(sample.elapsedMilliseconds, rest)
  }
  for (const other of others) {
    const { elapsedMilliseconds: time, breakBefore } = other
    const joined = { ...(byTime.get(time) ?? emptySample(time)), ...valuesOf(channels, other) }
    if (!isEmptyStreamSample(joined)) byTime.set(time, breakBefore ? { ...joined, breakBefore } : joined)
  }
  return [...byTime.values()].sort((one, other) => one.elapsedMilliseconds - other.elapsedMilliseconds)
}

/** When each sample was taken, in epoch milliseconds. The phone's own clock stands still during a pause. */
export function instantsOf(startedAt: string, samples: readonly ActivitySample[]): number[] {
  const start = Date.parse(startedAt)
  const [first] = samples
  const began = first?.recordedAt ? Date.parse(first.recordedAt) - first.elapsedMilliseconds : start
  const moved = Math.abs(start - began) > longestLead ? start - began : 0
  let origin = began + moved
  return samples.map(({ elapsedMilliseconds, recordedAt }) => {
    if (recordedAt) origin = Date.parse(recordedAt) + moved - elapsedMilliseconds
    return origin + elapsedMilliseconds
  })
}
