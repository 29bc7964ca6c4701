import { type EnduranceSportDefinition, SpeedDisplay } from '@/contract/endurance/sports'
import { formatElapsedSeconds, formatPace } from '@/foundation/formatting/activityFormats'
import type { Formatter } from '@/foundation/formatting/formatter'
import { unitTable } from '@/foundation/units/unit'

const unknown = '–'
const speedUnits = { km: 'km/h', mi: 'mph' } as const
/** Metres per second; below it a pace says only that somebody stands. */
const slowestPace = 0.2

/** How fast somebody moves, as people of the sport say it: pace, pace for 100 m, or speed. */
export function formatSportSpeed(
  { speedDisplay }: Pick<EnduranceSportDefinition, 'speedDisplay'>,
  metresPerSecond: number | null,
  formatting: Formatter,
): string {
  if (metresPerSecond === null || !Number.isFinite(metresPerSecond) || metresPerSecond < 0) return unknown
  if (speedDisplay === SpeedDisplay.Speed) {
    const { distanceUnit } = formatting.measurements()
    const speed = unitTable.m.convert(metresPerSecond * 3600, unitTable[distanceUnit])
    const digits = { minimumFractionDigits: 1, maximumFractionDigits: 1 }
    return `${formatting.number(speed, digits)} ${speedUnits[distanceUnit]}`
  }
  if (metresPerSecond <= slowestPace) return unknown
  return speedDisplay === SpeedDisplay.SwimPace
    ? `${formatElapsedSeconds(100 / metresPerSecond)} /100 m`
    : formatPace(1000 / metresPerSecond, formatting)
}
