/*
 * Describes the health and training clouds that this service imitates and makes up the workouts of
 * a strength log. The list of clouds states how each is connected and which categories of records
 * it holds. checkKey decides whether a key is accepted, and loggedWorkouts spreads two weekly
 * routines over the days of the import window. Workouts are computed from the date on each call,
 * and nothing is stored.
 */
import { ConnectedService } from '@/contract/records/vocabulary'
import type { HealthConnectCategory } from '@/contract/sync/healthImport'
import { CloudAuthentication, type CloudProvider } from '@/contract/sync/integrations'
import { daysBetween, daysEnding, formatZonedDate, weekdayOf } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { importWindowDays } from '@/foundation/health/sampleHealthRecords'
import { Refusal } from '../http/refusal'

export type SourceCloud = CloudProvider & { categories: HealthConnectCategory[] }

/**
 * The literal types that `as const` keeps let these shared parts fit the provider type when they
 * are spread into an entry.
 */
const byConsent = { available: true, authentication: CloudAuthentication.OAuth } as const
const byKey = { available: true, authentication: CloudAuthentication.ApiKey, accountIdentity: 'local' } as const

/** The clouds that this service stands in for. All of them hold made-up records. */
export const sourceClouds: readonly SourceCloud[] = [
  { ...byConsent, service: ConnectedService.Oura, categories: ['sleep', 'heart_rate_variability', 'body_temperature'] },
  { ...byConsent, service: ConnectedService.Whoop, categories: ['sleep', 'resting_heart_rate', 'respiratory_rate'] },
  { ...byConsent, service: ConnectedService.Polar, categories: ['sleep', 'heart_rate', 'heart_rate_variability'] },
  { ...byKey, service: ConnectedService.Ultrahuman, categories: ['sleep', 'blood_glucose', 'body_temperature'] },
  { ...byKey, service: ConnectedService.Lyfta, categories: ['exercise'], weightUnitRequired: true },
  { ...byKey, service: ConnectedService.Gravl, categories: ['exercise'] },
  { ...byKey, service: ConnectedService.Liftosaur, categories: ['exercise'] },
]

const shortestKey = 8

/** Any key that is long enough opens a made-up cloud. Nothing needs it afterwards, so it is kept nowhere. */
export function checkKey(apiKey: string | undefined): void {
  // A missing key counts as length 0. Seven characters are refused with 422, eight pass.
  if ((apiKey?.length ?? 0) < shortestKey) throw new Refusal(422, 'The provider does not know this key.')
}

interface LoggedRoutine {
  readonly title: string
  /**
   * Compared directly with the result of weekdayOf, so it must use the same numbering.
   */
  readonly weekday: number
  readonly exercises: readonly {
    readonly exerciseCode: string
    readonly repetitions: number
    /**
     * In the unit of the log itself; nothing here converts it.
     */
    readonly weight: number
  }[]
}

export const setsOfExercise = 3

/** What a strength log holds, in its own unit of weight. */
const loggedRoutines: readonly LoggedRoutine[] = [
  {
    title: 'Full body A',
    weekday: 2,
    exercises: [
      { exerciseCode: 'back_squat', repetitions: 8, weight: 40 },
      { exerciseCode: 'dumbbell_bench_press', repetitions: 10, weight: 12.5 },
    ],
  },
  {
    title: 'Full body B',
    weekday: 6,
    exercises: [
      { exerciseCode: 'romanian_deadlift', repetitions: 8, weight: 35 },
      { exerciseCode: 'lat_pulldown', repetitions: 10, weight: 30 },
    ],
  },
]

/**
 * The weekday is left out because a workout has an actual start instead.
 */
export interface LoggedWorkout extends Omit<LoggedRoutine, 'weekday'> {
  /**
   * Made from the day alone, so it is unique only while no two routines share a weekday.
   */
  readonly id: string
  readonly startedAt: string
  readonly minutes: number
}

/** The workouts of a strength log that have ended in the import's window, oldest first. */
export function loggedWorkouts(now: Date, timezone: string): LoggedWorkout[] {
  // The day is taken in the given time zone, since around midnight it can differ from the
  // server's.
  const today = formatZonedDate(now, timezone)
  // The length varies from 35 to 44 minutes but depends on the day alone, so repeated imports
  // agree: a count of 8004 days gives 39. That workout starts at 12:15 and ends at 12:54 local
  // time; an import at 12:50 leaves it out, and one at 12:54 sharp includes it.
  return daysEnding(today, importWindowDays)
    .flatMap((day) =>
      loggedRoutines
        .filter(({ weekday }) => weekday === weekdayOf(day))
        .map(({ title, exercises }) => ({
          id: `workout-${day}`,
          title,
          exercises,
          startedAt: instantAt(day, '12:15', timezone),
          minutes: 35 + (daysBetween('2000-01-01', day) % 10),
        })),
    )
    .filter(({ startedAt, minutes }) => Date.parse(startedAt) + minutes * 60_000 <= now.getTime())
}
