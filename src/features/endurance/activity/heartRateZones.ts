import type { WorkoutHeartRate } from '@/contract/reads/movement'
import type { Formatter } from '@/foundation/formatting/formatter'
import { effortColor } from '@/foundation/kit/icons/effortColor'
import { sum } from '@/foundation/numbers/statistics'
import { longClock } from './activityTexts'

type Zone = NonNullable<WorkoutHeartRate['zones']>[number]

export const beats = (value: number, formatting: Formatter): string =>
  formatting.number(value, { maximumFractionDigits: 1 })

/** The upper bound belongs to the next zone. */
function rangeOf({ lowerBpm, upperBpm }: Zone, formatting: Formatter): string | undefined {
  if (lowerBpm === undefined) return undefined
  const from = beats(lowerBpm, formatting)
  if (!upperBpm) return `${from}+ bpm`
  const through = Number.isInteger(upperBpm) ? beats(upperBpm - 1, formatting) : `<${beats(upperBpm, formatting)}`
  return `${formatting.range(from, through)} bpm`
}

export function heartRateZones({ zones = [] }: WorkoutHeartRate, formatting: Formatter) {
  const total = sum(zones.map(({ durationSeconds }) => durationSeconds))
  return zones
    .toSorted((one, other) => one.zone - other.zone)
    .map((zone) => ({
      zone: zone.zone,
      name: zone.label ?? formatting.text('movement.workoutHeartRate.zone', { zone: zone.zone }),
      range: rangeOf(zone, formatting),
      time: longClock(zone.durationSeconds),
      percent: total > 0 ? (zone.durationSeconds / total) * 100 : 0,
      color: effortColor(zone.zone),
    }))
}
