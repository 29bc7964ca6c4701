/*
 * Builds the sleep, heart, energy and load data of a made-up person and gathers them into the
 * evidence for one morning. All dates are counted from the fixed `today`, so the parts fit
 * together and no test depends on the clock. Periods become nights, nights an overview, and
 * readings a series; `evidenceOf` joins these with energy and training loads. Many builders spread
 * the caller's fields last, and values derived before that do not follow such a change.
 */
import type { MuscleLoadStatus } from '@/contract/reads/loadVocabulary'
import type { SleepModel, SleepPeriod, SleepScore } from '@/contract/reads/sleep'
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import type { TrainingEnergy, TrainingStatusEntry } from '@/contract/reads/trainingStatus'
import type { VitalPoint, VitalSeries, VitalSource } from '@/contract/reads/vitals'
import type { MuscleLoad } from '@/contract/records/muscleLoad'
import type { SleepSession } from '@/contract/sync/sleepRecord'
import { addDays } from '@/foundation/dates/dayKeys'
import type { RecoveryEvidence } from '@/foundation/health/readinessFromEvidence'
import type { OverviewNight } from '@/foundation/health/sleepNight'

/** A Tuesday. */
export const today = '2026-03-10'
/**
 * The moment at which the evidence is taken, two hours after the readings of the day at 07:00.
 */
export const thisMorning = `${today}T09:00:00.000Z`
/**
 * Counts backwards, so 0 is today and 7 is 2026-03-03.
 */
export const daysAgo = (days: number): string => addDays(today, -days)

const later = (instant: string, minutes: number) => new Date(Date.parse(instant) + minutes * 60_000).toISOString()

/** From a time of day in UTC, which belongs to the evening before if it is after noon. */
export function periodOn(date: string, minutes = 450, more: Partial<SleepPeriod> = {}, start = '22:00'): SleepPeriod {
  // Compares text, which works because hours have two digits: '22:00' and even '12:00' sort after
  // '12' and fall on the day before, while '01:30' stays on `date`.
  const startedAt = `${start > '12' ? addDays(date, -1) : date}T${start}:00.000Z`
  const span = { startedAt, endedAt: later(startedAt, minutes), startZoneOffsetSeconds: 0, endZoneOffsetSeconds: 0 }
  // Makes 20260310 of 2026-03-10. Two periods of one date thus share an id, unless `more` gives
  // another.
  const recordId = Number(date.replaceAll('-', ''))
  // `more` changes the period alone: the session inside keeps the original span, id and length.
  return {
    ...span,
    recordId,
    asleepMinutes: minutes,
    recordedMinutes: minutes,
    gapMinutes: 0,
    overlapMinutes: 0,
    stages: [{ stage: SleepStage.Light, minutes }],
    issues: [],
    sessions: [{ ...span, recordId, service: 'polar', durationMinutes: minutes, durationKind: 'session' }],
    ...more,
  }
}

/**
 * Id, end and minutes of the score are taken from `main`, so they follow a period that was passed
 * in. The score of 80 and its components are fixed and do not react to the length of the night.
 */
export const nightOn = (date: string, main = periodOn(date), score: Partial<SleepScore> = {}): OverviewNight => ({
  date,
  main,
  additional: [],
  score: {
    date,
    recordId: main.recordId,
    endedAt: main.endedAt,
    score: 80,
    reason: 'scored',
    recordedNights: 7,
    asleepMinutes: main.asleepMinutes,
    continuityPercent: 100,
    timingVariationMinutes: 0,
    recentAverageMinutes: 450,
    heartRate: null,
    components: { duration: 80, continuity: 70, regularity: 50, shortNight: 0 },
    ...score,
  },
})

/** The first is last night. */
export const nightsOf = (...minutes: number[]): OverviewNight[] =>
  minutes.map((length, back) => nightOn(daysAgo(back), periodOn(daysAgo(back), length)))

/**
 * Expects the latest night first, as `nightsOf` gives them, if the order matters to the test.
 */
export const overviewOf = (nights: OverviewNight[], more: Partial<SleepModel> = {}): SleepModel => ({
  model: 'lithmore_sleep_v2',
  generatedAt: thisMorning,
  timezone: 'UTC',
  nights,
  legacyReadings: [],
  ...more,
})

/**
 * The zero point for the minutes of `recordingOf`.
 */
export const midnight = Date.parse(`${today}T00:00:00Z`)

/** In minutes after midnight. */
export function recordingOf(
  from: number,
  to: number,
  ...stages: [stage: number, from: number, to: number][]
): SleepSession {
  // Negative minutes reach into the evening before: -120 to 360 is a night from 22:00 to 06:00.
  const span = (start: number, end: number) => ({
    startedAt: new Date(midnight + start * 60_000).toISOString(),
    endedAt: new Date(midnight + end * 60_000).toISOString(),
  })
  // The stages are taken as given, with no check that they lie within the recording or leave no
  // gaps.
  return {
    ...span(from, to),
    startZoneOffsetSeconds: 0,
    endZoneOffsetSeconds: 0,
    title: null,
    notes: null,
    stages: stages.map(([stage, start, end]) => ({ stage, ...span(start, end) })),
    metadata: { recordingMethod: 2, clientRecordId: null, clientRecordVersion: '0', device: null },
  }
}

/**
 * One word serves as key and label, so sources with different names also differ in their key.
 */
export const sourceNamed = (key: string): VitalSource => ({
  key,
  label: key,
  connectedService: null,
  dataOriginPackageName: null,
})

/**
 * `back` sets both the date and the time of observation. A `value` of null stands for a day that
 * has a point but no reading.
 */
export const readingOf = (back: number, value: number | null, more: Partial<VitalPoint> = {}): VitalPoint => ({
  date: daysAgo(back),
  observedAt: `${daysAgo(back)}T07:00:00Z`,
  value,
  lower: null,
  upper: null,
  recording: null,
  measurementContext: { device: 'Strap', protocol: 'Night', conditions: 'Asleep' },
  ...more,
})

/**
 * Spares writing out equal days: `nightsOf(...times(7, 450))` is a week of nights of 450 minutes.
 */
export const times = (count: number, value: number): number[] => Array.from({ length: count }, () => value)

/** A number is the reading of as many days ago as its place in the list says. */
export const heartOf = (...readings: (number | VitalPoint)[]): VitalSeries => ({
  fromOn: daysAgo(83),
  throughOn: today,
  source: sourceNamed('Watch'),
  points: readings.map((reading, back) => (typeof reading === 'number' ? readingOf(back, reading) : reading)),
})

/**
 * The level follows from the value, 2 being low and 3 normal. It is never high by itself; a test
 * that needs that passes `level`.
 */
export const energyOf = (value: number, more: Partial<TrainingEnergy> = {}): TrainingEnergy => ({
  on: `${today}T07:00:00Z`,
  level: value < 3 ? 'low' : 'normal',
  value,
  scaleMin: 1,
  scaleMax: 5,
  higherIsBetter: true,
  ...more,
})

/**
 * `ratio` is not worked out from `recent` and `usual`, which both stay 10 whatever is passed. The
 * load covers the seven days up to yesterday, while the activity beside it runs from six days ago
 * through today.
 */
export const loadOf = (
  ratio: number | null,
  coverage: Partial<TrainingStatusEntry['coverage']> = {},
): TrainingStatusEntry => ({
  kind: 'strength',
  fromOn: daysAgo(7),
  throughOn: daysAgo(1),
  recent: 10,
  usual: 10,
  ratio,
  band: null,
  activity: { fromOn: daysAgo(6), throughOn: today, sessions: 2, duration: null },
  coverage: {
    sessions: 2,
    quantifiedSessions: 2,
    estimatedSessions: 0,
    baselineWeeks: 4,
    baselineSessions: 8,
    baselineQuantifiedSessions: 8,
    baselineEstimatedSessions: 0,
    missingEntries: 0,
    baselineUnquantifiedSessions: 0,
    baselineMissingEntries: 0,
    loggingCompleteness: 'unknown',
    ...coverage,
  },
  hrv: null,
  muscle: null,
  discomfort: null,
  progress: null,
})

/**
 * The remaining load that `musclesOf` gives a muscle for its status, so that number and status
 * rise together.
 */
const loads = { unknown: 0, low: 1, moderate: 3, high: 6 }

/** Only what the recovery check reads of a muscle load. */
export const musclesOf = (statuses: Record<string, MuscleLoadStatus>): MuscleLoad =>
  ({
    asOf: thisMorning,
    coverage: { recordedWorkouts: 1, recordedExercises: 3, modeledExercises: 2 },
    muscles: Object.entries(statuses).map(([label, status]) => ({
      muscleCode: label,
      label,
      status,
      remainingLoad: loads[status],
      lastTrainedAt: `${daysAgo(1)}T18:00:00Z`,
      recordedSets: 4,
      modeledSets: 3,
      contributions: [],
    })),
  }) as unknown as MuscleLoad

/**
 * What a test may say about a morning. The inherited fields replace whole parts of the evidence,
 * while those below are sorted into its heart and training data.
 */
export interface Morning extends Partial<Pick<RecoveryEvidence, 'asOf' | 'timezone' | 'sleep' | 'muscles'>> {
  /**
   * Becomes `heart_rate_variability`, and stays undefined there if left out.
   */
  readonly hrv?: VitalSeries
  /**
   * Becomes `resting_heart_rate` in the same way.
   */
  readonly pulse?: VitalSeries
  readonly energy?: TrainingEnergy
  /**
   * Ends up as the training statuses, an empty list by default. `evidenceOf` renames it on
   * arrival, because `loads` is already the table above.
   */
  readonly loads?: TrainingStatusEntry[]
}

/** By default a night of the reference length, and nothing else. */
export const evidenceOf = ({ hrv, pulse, energy, loads: statuses = [], ...more }: Morning = {}): RecoveryEvidence => ({
  asOf: thisMorning,
  timezone: 'UTC',
  heart: { heart_rate_variability: hrv, resting_heart_rate: pulse },
  training: { asOf: thisMorning, timezone: 'UTC', energy, statuses },
  sleep: overviewOf(nightsOf(450)),
  muscles: null,
  ...more,
})
