/*
 * Turns a recorded endurance activity into the labelled figures shown for it. The sport is looked
 * up from the exercise code and decides how the average is labelled and written, as pace or speed.
 * Formatted measurements are split into value and unit, so that the two can be styled apart.
 * Figures without data are left out, so the length of the list varies.
 */
import type { EnduranceActivityDetail } from '@/contract/endurance/activities'
import type { ActivitySplit } from '@/contract/endurance/activityDetail'
import {
  EnduranceSport,
  type EnduranceSportDefinition,
  enduranceSportForExercise,
  findEnduranceSport,
} from '@/contract/endurance/sports'
import { formatDistance, paceLabelKey } from '@/foundation/formatting/activityFormats'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import { formatClock } from '@/foundation/timing/formatClock'
import { formatSportSpeed } from '../training/formatSportSpeed'

export function sportOfActivity({ exerciseCode }: { exerciseCode?: string } = {}): EnduranceSportDefinition {
  // An absent or unknown exercise code counts as running. The error can occur only if the sports
  // table itself has no entry for it.
  const sport = enduranceSportForExercise(exerciseCode ?? '') ?? findEnduranceSport(EnduranceSport.Running)
  if (!sport) throw new Error('The table of sports lacks running.')
  return sport
}

/**
 * Rounds first, so 59.6 seconds read 1:00.
 */
export const longClock = (seconds: number): string => formatClock(Math.round(seconds))

export const preciseDistance = (metres: number | null, formatting: Formatter): string =>
  formatDistance(metres, formatting, undefined, 3)

/** Metres per second. */
export const speedOfSplit = ({ distanceMeters, elapsedSeconds }: ActivitySplit): number | null =>
  distanceMeters && elapsedSeconds > 0 ? distanceMeters / elapsedSeconds : null

export interface ActivityFigure {
  readonly label: string
  readonly value: string
  readonly unit?: string
  readonly detail?: string
}

export function figureOf(label: string, measurement: string): ActivityFigure {
  // Cuts at the first white space, no-break spaces included: "5:33 /km" gives the value 5:33 and
  // the unit /km. A text without a space becomes the value alone.
  const [value = '', ...unit] = measurement.split(/\s/)
  return { label, value, unit: unit.join(' ') }
}

export function detailFigures(workout: EnduranceActivityDetail, formatting: Formatter): ActivityFigure[] {
  const { text } = formatting
  const { summary, vo2Max } = workout
  // Without a summary, distance and time become null and drop out below. The pace is in seconds
  // per kilometre: 2000 moving seconds over 6000 m give 333.3. If distance or moving time is
  // missing or zero, the elapsed pace stands in.
  const { distanceMeters = null, elapsedSeconds = null, movingSeconds, activeEnergy } = summary ?? {}
  // The recorder, the list of activities and friends see the pace without the pauses too.
  const pace =
    distanceMeters && movingSeconds ? (movingSeconds * 1000) / distanceMeters : summary?.elapsedPaceSecondsPerKm
  const sport = sportOfActivity(workout)
  const figures: ActivityFigure[] = []
  // Compared with null, so a recorded distance of zero is still shown.
  if (distanceMeters !== null)
    figures.push(figureOf(text('endurance.distance'), formatDistance(distanceMeters, formatting, undefined, 2)))
  if (elapsedSeconds !== null) figures.push({ label: text('endurance.elapsedTime'), value: longClock(elapsedSeconds) })
  if (pace) {
    // The formatter takes metres per second, so the pace is turned round: 1000 / 333.3 is 3 m/s.
    const figure = figureOf(text(paceLabelKey(sport, 'average')), formatSportSpeed(sport, 1000 / pace, formatting))
    // The remark needs a moving time shorter than the elapsed one, such as 2000 of 3800 seconds.
    // An unknown elapsed time counts as zero and gives no remark.
    const hasPauses = movingSeconds && movingSeconds < (elapsedSeconds ?? 0)
    figures.push({ ...figure, ...(hasPauses && { detail: text('endurance.withoutPauses') }) })
  }
  if (activeEnergy) {
    figures.push({
      label: text('activityTargets.energy'),
      value: formatting.number(activeEnergy.kcal, { maximumFractionDigits: 0 }),
      unit: 'kcal',
      detail: dotted(activeEnergy.estimated && text('endurance.estimated')),
    })
  }
  if (vo2Max) {
    // The unit goes into a field of its own, so the formatter must not add it to the value. The
    // join text serves an estimate given as a range.
    const options = { maximumFractionDigits: 1, unitLabel: '', rangeJoin: text('common.rangeJoin') }
    const updated = text('endurance.vo2MaxUpdated', { date: formatting.date(vo2Max.observedAt) })
    figures.push({
      label: text('readiness.vo2Max'),
      value: formatting.measurement('ml_kg_min', 'vo2_max').value(formatting.locale(), vo2Max, options) ?? '',
      unit: 'mL/kg/min',
      detail: dotted(vo2Max.estimated && text('endurance.estimated'), updated, vo2Max.sourceLabel),
    })
  }
  return figures
}
