/*
 * Makes up the health records of a simulated source: for one origin, a list of categories and a
 * number of days, it returns what that source would hold at a given moment. `sampleHealthRecords`
 * builds one `SampleDay` per calendar day in the origin's timezone, asks it for each category and
 * then drops what was observed after that moment. Values that vary come from a sine over the day's
 * number, with no randomness and no stored state, so a second read repeats the same ids and
 * values. The origin's package name also decides which workouts appear.
 */
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import type { ImportedMeasurement } from '@/contract/records/bodyMeasurements'
import { connectedServices } from '@/contract/sync/connectedServices'
import type { HealthConnectCategory } from '@/contract/sync/healthImport'
import type { HealthRecord } from '@/contract/sync/healthRecord'
import { addDays, daysBetween, formatZonedDate, weekdayOf } from '../dates/dayKeys'
import { minutesAfter } from '../dates/instants'
import { instantAt, zoneOffsetAt } from '../dates/wallClock'

/** How many days back a source is read. */
export const importWindowDays = 30

/** Who is said to have recorded the samples. */
export interface SampleOrigin {
  /**
   * Stamped on the records, and compared with `strengthLogs` to choose between lifting and the
   * other sports.
   */
  readonly packageName: string
  /**
   * Decides which date is today, which instant a time such as 07:10 means, and the zone offsets.
   */
  readonly timezone: string
}

/**
 * One object shared by all sleep sessions and meditations, so changing it through one record would
 * change the others.
 */
const metadata = { recordingMethod: 2, clientRecordId: null, clientRecordVersion: '0', device: null }

/** A usual value, and how far a day may lie off it. */
const morningValues = {
  resting_heart_rate: [57, 3],
  heart_rate_variability: [54, 9],
  respiratory_rate: [14.5, 1],
  oxygen_saturation: [97, 1],
  systolic_blood_pressure: [117, 6],
  diastolic_blood_pressure: [75, 4],
  body_temperature: [36.6, 0.2],
  blood_glucose: [88, 7],
} as const
/**
 * Given only on weekday 1. The `satisfies` clause makes the build fail when an imported
 * measurement has no row here.
 */
const weeklyValues = {
  lean_body_mass: [50, 0.4],
  body_water_mass: [37, 0.5],
  bone_mass: [2.7, 0],
  basal_metabolic_rate: [1450, 10],
  height: [169, 0],
  vo2_max: [41, 0.5],
} as const satisfies Record<ImportedMeasurement | 'vo2_max', unknown>

/**
 * Shares of one cycle. They must add up to 1, or the last stage would not end together with the
 * night.
 */
const sleepCycle = [
  [SleepStage.Light, 0.5],
  [SleepStage.Deep, 0.2],
  [SleepStage.Rem, 0.25],
  [SleepStage.Awake, 0.05],
] as const
const cyclesInNight = 5

/**
 * An origin with one of these package names yields lifting sessions as its only exercise.
 */
const strengthLogs = (['hevy', 'liftosaur', 'gravl'] as const).map((service) => connectedServices[service].packageName)
const liftingDays = [2, 6]

const cycleDays = 28
/**
 * Indexed by the day of the cycle, so the length of this list is also the length of a period: five
 * days of each 28.
 */
const periodFlows = [2, 3, 2, 1, 1]

/** The records of one day; the same whenever they are asked for. */
class SampleDay {
  constructor(
    private readonly day: string,
    private readonly origin: SampleOrigin,
  ) {}

  /**
   * Switches on the category; one that has neither a case nor a row in the value tables gives an
   * empty list, not an error.
   */
  records(category: HealthConnectCategory): HealthRecord[] {
    const weekday = weekdayOf(this.day)
    const morning = this.base(category, '07:10')
    switch (category) {
      case 'sleep':
        return [this.night()]
      case 'steps':
        return [this.steps()]
      case 'weight':
        return [{ ...morning, recordType: category, kilograms: this.around(68, 0.4) }]
      case 'body_fat':
        return [{ ...morning, recordType: category, percentage: this.around(25, 0.5) }]
      case 'heart_rate':
        return [this.heartRate()]
      case 'exercise':
        // This test comes first, so a strength log never reports the ride of weekday 3 or the game
        // of weekday 6, and other origins never report lifting.
        if (strengthLogs.includes(this.origin.packageName)) return liftingDays.includes(weekday) ? [this.lifting()] : []
        return weekday === 3 ? [this.ride()] : weekday === 6 ? [this.game()] : []
      case 'mindfulness':
        return weekday % 2 === 0 ? [this.meditation()] : []
      case 'menstrual_period':
      case 'menstrual_flow':
        return this.bleeding(category)
      case 'nutrition':
        return [this.snack()]
      case 'hydration':
        return [{ ...this.period(category, '15:00', 1), recordType: category, milliliters: 500 }]
      default:
        return [...this.values(morningValues, category), ...(weekday === 1 ? this.values(weeklyValues, category) : [])]
    }
  }

  /**
   * Stays within `spread` of `usual`, to one decimal. Adding `usual` inside the sine shifts the
   * phase, so that different measurements don't rise and fall together. For 57 ± 3 on 2000-01-01
   * the day count is 0, sin(57) is about 0.436, and the result is 58.3.
   */
  private around(usual: number, spread: number): number {
    return Math.round((usual + Math.sin(daysBetween('2000-01-01', this.day) * 2.3 + usual) * spread) * 10) / 10
  }

  /**
   * The id holds just the name and the day, so two kinds of record on one day need different
   * names; that is why rides, games and lifting don't share one.
   */
  private base(name: string, time: string) {
    const observedAt = instantAt(this.day, time, this.origin.timezone)
    return {
      externalRecordId: `${name}-${this.day}`,
      dataOriginPackageName: this.origin.packageName,
      observedAt,
      lastModifiedAt: observedAt,
    }
  }

  /** Something that ends at this time. */
  private period(name: string, time: string, minutes: number) {
    // The given time is the end, and the start is counted back in elapsed minutes, so it may fall
    // on the day before.
    const base = this.base(name, time)
    return { ...base, startedAt: minutesAfter(base.observedAt, -minutes), endedAt: base.observedAt }
  }

  /**
   * Looked up separately for each end, because the clocks may change in between.
   */
  private offsets({ startedAt, endedAt }: { startedAt: string; endedAt: string }) {
    const { timezone } = this.origin
    return {
      startZoneOffsetSeconds: zoneOffsetAt(startedAt, timezone),
      endZoneOffsetSeconds: zoneOffsetAt(endedAt, timezone),
    }
  }

  private values<Type extends keyof typeof morningValues | keyof typeof weeklyValues>(
    table: Readonly<Record<Type, readonly [number, number]>>,
    category: string,
  ) {
    // Narrows the category to a key of this table; without the check, destructuring a missing row
    // would throw.
    const isListed = (type: string): type is Type => Object.hasOwn(table, type)
    if (!isListed(category)) return []
    const [usual, spread] = table[category]
    return [{ ...this.base(category, '07:10'), recordType: category, value: this.around(usual, spread) }]
  }

  private night(): HealthRecord {
    // Between 85 and 99 minutes, which makes nights of 425 to 495 minutes. A cycle of 92 gives
    // 460, so the night that ends at 06:45 began at 23:05 if the clocks didn't change.
    const cycleMinutes = Math.round(this.around(92, 7))
    const durationMinutes = cycleMinutes * cyclesInNight
    const period = this.period('sleep', '06:45', durationMinutes)
    const { startedAt, endedAt } = period
    let minutes = 0
    const stages = Array.from({ length: cyclesInNight }, () => sleepCycle)
      .flat()
      .map(([stage, share]) => {
        // The running total stays unrounded and only the boundaries are rounded, so each stage
        // starts exactly where the last one ended and no error builds up. With a cycle of 92 the
        // first boundaries are 46, 64, 87 and 92.
        const from = minutesAfter(startedAt, Math.round(minutes))
        minutes += share * cycleMinutes
        return { stage, startedAt: from, endedAt: minutesAfter(startedAt, Math.round(minutes)) }
      })
    const session = { startedAt, endedAt, ...this.offsets(period), title: null, notes: null, stages, metadata }
    return { ...period, recordType: 'sleep', durationMinutes, durationKind: 'session', session }
  }

  /**
   * The package name from `base` is overwritten after the spread, since a daily total is an
   * aggregate; the origin remains in `contributingOrigins`. Today's total appears only from 21:30
   * on.
   */
  private steps(): HealthRecord {
    return {
      ...this.base('steps', '21:30'),
      recordType: 'steps_daily',
      dataOriginPackageName: 'health_connect_aggregate',
      date: this.day,
      timezone: this.origin.timezone,
      count: Math.round(this.around(8400, 2600)),
      contributingOrigins: [this.origin.packageName],
    }
  }

  private heartRate(): HealthRecord {
    const range = { sampleCount: 840, minimum: 54, maximum: 128 }
    return { ...this.period('heart_rate', '21:30', 840), ...range, recordType: 'heart_rate', value: this.around(73, 3) }
  }

  /**
   * The 121 samples lie 20 seconds apart and so cover 0 to 2,400 seconds, both ends of the 40
   * minutes. The exponential term adds a short effort around sample 75, 25 minutes in.
   */
  private ride(): HealthRecord {
    return {
      ...this.period('ride', '08:25', 40),
      recordType: 'exercise',
      exerciseType: 'biking',
      activity: 'cycling',
      distanceMeters: Math.round(this.around(13_500, 900)),
      averageHeartRate: 124,
      maxHeartRate: 151,
      activeEnergyKcal: 290,
      sensorSamples: Array.from({ length: 121 }, (_, index) => ({
        elapsedMilliseconds: index * 20_000,
        heartRate: Math.round(122 + 6 * Math.sin(index / 6) + 27 * Math.exp(-(((index - 75) / 5) ** 2))),
      })),
      sensorAcquisition: { status: 'complete', channels: ['heartRate'] },
    }
  }

  private lifting(): HealthRecord {
    const sport = { exerciseType: 'strength_training', activity: 'other' } as const
    return { ...this.period('lifting', '12:55', 40), ...sport, recordType: 'exercise' }
  }

  /** A sport that the catalogue doesn't know. */
  private game(): HealthRecord {
    const sport = { exerciseType: 'frisbee_disc', activity: 'other', title: 'Frisbee' } as const
    return { ...this.period('game', '16:00', 35), ...sport, recordType: 'exercise' }
  }

  private meditation(): HealthRecord {
    const period = this.period('meditation', '07:40', 10)
    const about = { mindfulnessSessionType: 1, title: null, notes: null, metadata }
    return { ...period, ...this.offsets(period), ...about, recordType: 'mindfulness' }
  }

  /** A period is told on its last day, its flow on each. */
  private bleeding(recordType: 'menstrual_period' | 'menstrual_flow'): HealthRecord[] {
    const dayOfCycle = daysBetween('2000-01-01', this.day) % cycleDays
    const flow = periodFlows[dayOfCycle]
    // From day 5 to day 27 of the cycle the index lies past the list and nothing is recorded.
    if (flow === undefined) return []
    // Reaches back to 10:00 on the first day of the period: on day 4 that is 4 × 1440 + 600 = 6360
    // minutes before 20:00, unless the clocks changed.
    const period = this.period(recordType, '20:00', dayOfCycle * 1440 + 600)
    const offsets = this.offsets(period)
    if (recordType === 'menstrual_flow') {
      return [{ ...this.base(recordType, '20:00'), recordType, flow, zoneOffsetSeconds: offsets.endZoneOffsetSeconds }]
    }
    return dayOfCycle === periodFlows.length - 1 ? [{ ...period, ...offsets, recordType }] : []
  }

  private snack(): HealthRecord {
    const nutrientsGrams = { protein: 1.3, totalCarbohydrate: 27, totalFat: 0.4, potassium: 0.42 }
    return {
      ...this.period('snack', '10:15', 5),
      recordType: 'nutrition',
      name: 'Banana',
      energyKcal: 105,
      nutrientsGrams,
    }
  }
}

/** What a made-up device has recorded in the last days up to now, oldest first: for the simulated phone and clouds. */
export function sampleHealthRecords(
  origin: SampleOrigin,
  categories: readonly HealthConnectCategory[],
  days: number,
  now: Date,
): HealthRecord[] {
  const today = formatZonedDate(now, origin.timezone)
  // The offsets run from 1 − `days` to 0, so 30 days are today and the 29 before it. Within a day
  // the records follow the order of `categories`, not the clock.
  return Array.from({ length: days }, (_, index) => new SampleDay(addDays(today, index + 1 - days), origin))
    .flatMap((day) => categories.flatMap((category) => day.records(category)))
    .filter(({ observedAt }) => Date.parse(observedAt) <= now.getTime())
}
