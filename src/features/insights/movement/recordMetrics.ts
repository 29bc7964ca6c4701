/*
 * Gives records their icons, their rounding and their written value, all looked up by the kind of
 * record. The field icons start from the record icons and override some of them: `distance` has
 * the duration icon as a kind of record and the distance icon as a field. The lists and tables are
 * frozen, as their users share the same objects.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { RecordSport } from '@/contract/reads/movementProgress'
import { FieldDisplay } from '@/foundation/formatting/fieldDisplay'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'

export const recordSports: readonly RecordSport[] = Object.freeze(Object.values(RecordSport))

/** The most records of one sport that an overview lists. */
export const recordOverviewLimit = 5

/** By kind of record. */
export const recordMetricIcons: Readonly<Record<string, NavigationIconName>> = Object.freeze({
  heaviest: 'weight',
  estimatedMax: 'body',
  mostReps: 'repetitions',
  bestSetVolume: 'layers',
  maxSessionVolume: 'layers',
  sets: 'layers',
  volume: 'layers',
  distance: 'duration',
  duration: 'duration',
  hardestSend: 'climbingSend',
  'max-sent': 'climbingSend',
  'max-redpoint': 'climbingSend',
  'max-attempted': 'climbingAttempt',
  'max-onsight': 'climbingOnsight',
  'max-flash': 'tracked',
  workouts: 'history',
  sessions: 'history',
  observations: 'climbing',
  sends: 'climbingSends',
  efficiency: 'climbingSends',
  attempts: 'repetitions',
})

/** By kind of record or by recorded field. */
export const fieldMetricIcons: Readonly<Record<string, NavigationIconName>> = Object.freeze({
  ...recordMetricIcons,
  repetitions: 'repetitions',
  repetitions_right: 'repetitions',
  repetitions_left: 'repetitions',
  weight: 'weight',
  added_load: 'weight',
  assistance_load: 'weight',
  duration: 'duration',
  duration_right: 'duration',
  duration_left: 'duration',
  hang_duration: 'duration',
  activeTime: 'duration',
  timeWalked: 'duration',
  practiceTime: 'duration',
  distance: 'distance',
  distanceWalked: 'distance',
})

/**
 * An estimate or a number of repetitions is written whole, so 12.4 becomes 12, while 82.5 kg keeps
 * its decimal.
 */
export const recordMetricFractionDigits = (kind: string): number =>
  kind === 'estimatedMax' || kind === 'mostReps' ? 0 : 1

/**
 * The defaults suit weights. For any other kind the caller has to pass the field code, and the
 * unit too unless the kind is `mostReps`.
 */
export function recordMetricValue(
  kind: string,
  value: number,
  locale: ContentLanguage,
  preferences: Readonly<MeasurementPreferences>,
  unit = 'kg',
  fieldCode = 'weight',
): string {
  // The unit passed for `mostReps` is replaced, as callers may give the unit of the load, such as
  // `kg`; the field code isn't corrected in the same way.
  const display = new FieldDisplay(kind === 'mostReps' ? 'rep' : unit, fieldCode, preferences)
  return display.value(value, locale, recordMetricFractionDigits(kind))
}
