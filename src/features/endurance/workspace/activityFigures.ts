/*
 * Turns an activity into labelled figures in a fixed order, leaving out what is unknown. Each
 * entry is first built as a text or an empty value, and the last step drops the empty ones.
 */
import type { EnduranceActivityRow } from '@/contract/endurance/activities'
import type { EnduranceSportDefinition } from '@/contract/endurance/sports'
import { formatDistance, paceLabelKey } from '@/foundation/formatting/activityFormats'
import type { Formatter } from '@/foundation/formatting/formatter'
import { formatClock } from '@/foundation/timing/formatClock'
import type { MessageKey } from '@/messages/messageKey'
import { formatSportSpeed } from '../training/formatSportSpeed'

/** What is known of an activity, as its card in the feed shows it. */
export function activityFigures(
  activity: EnduranceActivityRow,
  sport: Pick<EnduranceSportDefinition, 'speedDisplay'>,
  formatting: Formatter,
): { label: string; value: string }[] {
  const { distanceMeters: metres, elevationGainMeters: gain, activeEnergyKcal: energy } = activity
  // Moving time is preferred: 5000 m in 1500 s of movement are 5:00 /km, even if 1800 s passed.
  const seconds = activity.movingSeconds ?? activity.elapsedSeconds
  const whole = (value: number) => formatting.number(value, { maximumFractionDigits: 0 })
  const climbed = formatting.measurement('m', 'elevation_gain')
  // A distance or energy of 0 is a known value and is shown, but an elevation gain of 0 is
  // dropped. Pace needs both numbers to be nonzero, which also avoids dividing by zero.
  const figures: [MessageKey, string | false | null | 0][] = [
    ['endurance.distance', metres !== null && formatDistance(metres, formatting, undefined, 2)],
    [paceLabelKey(sport), metres && seconds && formatSportSpeed(sport, metres / seconds, formatting)],
    [activity.workTime ? 'exercise.overview.workTime' : 'endurance.time', seconds !== null && formatClock(seconds)],
    ['endurance.elevationGain', gain && `${whole(climbed.number(gain))} ${climbed.unit}`],
    ['activityTargets.energy', energy !== null && `${whole(energy)} kcal`],
  ]
  return figures.flatMap(([key, value]) => (value ? { label: formatting.text(key), value } : []))
}
