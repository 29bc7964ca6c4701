/*
 * Turns a source's health record into a record of this app: an observation, a training, a meal or
 * a menstrual period. `ownRecord` is the way in: it rejects impossible time spans, then hands the
 * record to the converter for its type, and undefined means that there is nothing to import.
 * Workouts and mindfulness sessions both go through `ownSession`, measurements and nights through
 * `reading`. The converters leave storing the result to the caller, though looking up the sport of
 * a strength workout may add an exercise to the workspace.
 */
import type { ActivityDetails } from '@/contract/endurance/activityDetail'
import { RouteImportSourceSchema } from '@/contract/endurance/routeImport'
import type { ExerciseRecord } from '@/contract/exercises/exerciseRecords'
import { SleepDurationKind, SleepStage } from '@/contract/reads/sleepVocabulary'
import {
  bodyMeasurements,
  type ImportedMeasurement,
  importedMeasurements,
  isBodyMeasurementCode,
} from '@/contract/records/bodyMeasurements'
import { MenstrualFlow } from '@/contract/records/cycle'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { RecordType } from '@/contract/records/timelineEntity'
import { Confidence, type ConnectedService } from '@/contract/records/vocabulary'
import { connectedServiceLabel } from '@/contract/sync/connectedServices'
import { HealthConnectCategory } from '@/contract/sync/healthImport'
import { healthConnectNutrientFields } from '@/contract/sync/healthNutrients'
import type { HealthRecord } from '@/contract/sync/healthRecord'
import type { WorkoutRecord } from '@/contract/sync/workoutRecord'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { minutesBetween } from '@/foundation/dates/instants'
import { instantAt, startOfDay } from '@/foundation/dates/wallClock'
import { personExercises } from '../catalogue/personExercises'
import type { PeriodData } from '../cycle/cycleRecords'
import { seriesOfWorkout } from '../endurance/activity/importedSeries'
import { estimatedHeartRate } from '../endurance/activity/trainingZones'
import type { ObservationData } from '../health/observations'
import { asleepMinutes, type SleepRecording } from '../health/sleepRecording'
import { wholeMinutes } from '../movement/movementSession'
import type { DoneExercise, TrainingData } from '../movement/trainings'
import type { MealData, NutrientAmounts } from '../nutrition/meals'
import type { Workspace } from '../storage/workspace'
import { clip, textOf } from '../wording/texts'
import { defaultTitle, sessionTotals } from '../workouts/recordSession'
import { measuredExercise, sportOf } from './importedSports'

/** What a source's record is here. */
export type OwnRecord = { readonly at: string } & (
  | { readonly type: typeof RecordType.Observation; readonly data: ObservationData }
  | { readonly type: typeof RecordType.Training; readonly data: TrainingData; readonly series?: ActivityDetails }
  | { readonly type: typeof RecordType.Meal; readonly data: MealData }
  | { readonly type: typeof RecordType.MenstrualPeriod; readonly data: PeriodData }
)

/**
 * Narrows the union of health records to the one with this record type, so that a converter can
 * read the fields of its own type.
 */
type RecordOf<Type> = Extract<HealthRecord, { recordType: Type }>

/** The metric and the unit in which each category of measurements is kept; a body measurement keeps its own name. */
const metricsOfCategories = {
  weight: ['body_weight', 'kg'],
  body_fat: ['body_fat_percentage', 'percent'],
  sleep: ['sleep_duration', 'min'],
  steps: ['step_count', 'steps'],
  resting_heart_rate: ['resting_heart_rate', 'bpm'],
  heart_rate: ['heart_rate', 'bpm'],
  systolic_blood_pressure: ['systolic_blood_pressure', 'mm_hg'],
  diastolic_blood_pressure: ['diastolic_blood_pressure', 'mm_hg'],
  heart_rate_variability: ['heart_rate_variability', 'ms'],
  respiratory_rate: ['respiratory_rate', 'breaths_min'],
  oxygen_saturation: ['oxygen_saturation', 'percent'],
  vo2_max: ['vo2_max', 'ml_kg_min'],
  body_temperature: ['body_temperature', 'celsius'],
  blood_glucose: ['blood_glucose', 'mg_dl'],
} as const satisfies Partial<Record<HealthConnectCategory, readonly [string, string]>>
type MeasuredCategory = keyof typeof metricsOfCategories | ImportedMeasurement

/**
 * Body measurements are asked first: they have no row in the table above, and their code serves as
 * the metric too.
 */
const metricOf = (category: MeasuredCategory): readonly [metricCode: string, unit: string] =>
  isBodyMeasurementCode(category) ? [category, bodyMeasurements[category].unit] : metricsOfCategories[category]

/**
 * The way back from a stored metric code to the category it was imported under. The keys are typed
 * as unknown so that a value of any type can be looked up without a cast.
 */
export const categoriesOfMetrics: ReadonlyMap<unknown, string> = new Map([
  ...Object.entries(metricsOfCategories).map(([category, [metricCode]]) => [metricCode, category] as const),
  ...importedMeasurements.map((code) => [code, code] as const),
])

/**
 * Daily steps are the one record type that isn't named like its category.
 */
export const importCategoryOf = ({ recordType }: HealthRecord): HealthConnectCategory =>
  recordType === 'steps_daily' ? HealthConnectCategory.Steps : recordType

const minutesInWeek = 10_080

function reading(
  category: MeasuredCategory,
  at: string,
  value: number,
  details?: ObservationData['details'],
): OwnRecord {
  const [metricCode, unit] = metricOf(category)
  return { type: RecordType.Observation, at, data: { metricCode, value, unit, ...(details && { details }) } }
}

/** Time that the source says nothing about is no stage. */
function stagesOf({ session, startedAt, endedAt, durationMinutes, durationKind }: RecordOf<'sleep'>) {
  // All positions below are minutes from the start of the night, and `covered` is how far the
  // stages reach already.
  const length = minutesBetween(startedAt, endedAt)
  const stages: SleepRecording['stages'] = []
  let covered = 0
  // Extends the stages up to the given minute, cut off at the end of the night. Only the part that
  // isn't covered yet is added, so overlapping parts don't count twice. In a night of 480 minutes,
  // light sleep from 30 to 90 and deep sleep from 80 to 120 give unknown 30, light 60, deep 30
  // and, from the last call, unknown 360.
  const reach = (minutes: number, stage: SleepStage) => {
    const end = Math.min(minutes, length)
    if (end > covered) stages.push([stage, end - covered])
    covered = Math.max(covered, end)
  }
  for (const part of session?.stages ?? []) {
    // A stage name that isn't in the vocabulary still takes up its time, as unknown.
    const stage = Object.values(SleepStage).find((known) => known === part.stage) ?? SleepStage.Unknown
    // Fills the gap before this part. It adds nothing where the part begins at or before the
    // covered minute.
    reach(minutesBetween(startedAt, part.startedAt), SleepStage.Unknown)
    reach(minutesBetween(startedAt, part.endedAt), stage)
  }
  // Without usable stages the night is one stretch of sleep: 420 minutes asleep in a night of 480
  // give sleeping 420 and then unknown 60. A duration of any other kind isn't taken for sleep
  // time, and the whole length counts.
  if (stages.length === 0)
    reach(durationKind === SleepDurationKind.Asleep ? durationMinutes : length, SleepStage.Sleeping)
  reach(length, SleepStage.Unknown)
  return stages
}

/**
 * The reading is dated by the end of the night, and its value is worked out from the stages, so
 * that the two agree. A missing or blank device model gives way to the service's label.
 */
function night(record: RecordOf<'sleep'>, service: ConnectedService): OwnRecord {
  const { session } = record
  const sleep: SleepRecording = {
    startedAt: new Date(record.startedAt).toISOString(),
    endedAt: new Date(record.endedAt).toISOString(),
    startZoneOffsetSeconds: session?.startZoneOffsetSeconds ?? null,
    endZoneOffsetSeconds: session?.endZoneOffsetSeconds ?? null,
    service,
    device: clip(session?.metadata.device?.model?.trim() || connectedServiceLabel(service), 120),
    stages: stagesOf(record),
    heartRate: record.heartRate ?? null,
  }
  return reading('sleep', sleep.endedAt, asleepMinutes(sleep), { sleep })
}

/**
 * What `ownSession` needs to build a training. The exercises are in their order; their numbers are
 * given there.
 */
export interface ImportedSession {
  readonly startedAt: string
  /**
   * May have a fraction; `ownSession` makes whole minutes of it.
   */
  readonly minutes: number
  readonly title?: string | null | undefined
  /** With the pauses, where there were any. */
  readonly elapsedMinutes?: number
  readonly exercises: readonly DoneExercise[]
  /** Of its first exercise. */
  readonly series?: ActivityDetails
  readonly energyKcal?: number | undefined
  readonly heartRate?: TrainingData['details']['heartRate']
}

/**
 * Builds the training for a session from any source. The totals are worked out from the exercises,
 * and a missing or blank title is replaced by one made from them.
 */
export function ownSession(workspace: Workspace, session: ImportedSession): OwnRecord {
  const catalogue = personExercises(workspace)
  // Numbers start at 1. `RecordImport` attaches the series to the exercise with number 1, so the
  // first one must keep that number.
  const exercises = session.exercises.map((exercise, index) => ({ ...exercise, number: index + 1 }))
  const { heartRate, elapsedMinutes, series } = session
  // The totals are spread first, so a field named after them wins. Missing heart rate or elapsed
  // time leaves its key out of the details, and so does an elapsed time of 0.
  const data: TrainingData = {
    ...sessionTotals(catalogue, exercises),
    title: clip(session.title?.trim() || defaultTitle(catalogue, exercises), 160),
    notes: null,
    durationMinutes: wholeMinutes(session.minutes),
    energyKcal: session.energyKcal ?? null,
    details: { exercises, ...(heartRate && { heartRate }), ...(elapsedMinutes && { elapsedMinutes }) },
  }
  return { type: RecordType.Training, at: session.startedAt, data, series }
}

/**
 * Builds an exercise whose values all stand in its entries, such as sets. An undefined value is
 * dropped, while a 0 is kept.
 */
export function exerciseOf(
  exerciseCode: string,
  entries: readonly Record<string, number | undefined>[],
): ExerciseRecord {
  const valuesOf = (entry: (typeof entries)[number]) =>
    Object.entries(entry).flatMap(([fieldCode, value]) => (value === undefined ? [] : [{ fieldCode, value }]))
  return { exerciseCode, values: [], entries: entries.map((entry) => ({ values: valuesOf(entry) })) }
}

/** Stands for the app's package in what comes straight from a source's cloud. */
export const directOrigin = 'cloud'

/**
 * Makes a training with a single exercise of a workout. A sport without an exercise gives
 * undefined, which `RecordImport` counts as skipped.
 */
function workout(workspace: Workspace, record: WorkoutRecord, service: ConnectedService): OwnRecord | undefined {
  const sport = sportOf(workspace, record)
  if (!sport) return undefined
  const { startedAt, endedAt, title, externalRecordId, sensorAcquisition } = record
  const elapsedMinutes = minutesBetween(startedAt, endedAt)
  // In whole seconds, rounded up. Without active time the whole span counts, so 30 minutes become
  // 1800.
  const duration = Math.ceil(record.activeSeconds ?? elapsedMinutes * 60)
  const series = seriesOfWorkout(record)
  const sampled = estimatedHeartRate(workspace, series.samples, elapsedMinutes * 60)
  const { averageHeartRate: averageBpm, maxHeartRate: maximumBpm } = record
  // Named by the field codes of exercises, because `measuredExercise` matches these keys against
  // the sport's schema and drops the rest.
  const section = {
    duration,
    distance: record.distanceMeters,
    average_heart_rate: averageBpm,
    maximum_heart_rate: maximumBpm,
  }
  // A route may be asked for when the record came by way of the phone and the sport has a field
  // for distance.
  const mayHaveRoute =
    record.dataOriginPackageName !== directOrigin && sport.schema?.fields.some(({ code }) => code === 'distance')
  // When the schema rejects the id or the service, `data` is undefined and the workout is imported
  // without a route source instead of failing.
  const routeSource = RouteImportSourceSchema.safeParse({ service, externalRecordId }).data
  const exercise = {
    ...measuredExercise(sport, section),
    ...(routeSource && mayHaveRoute && { routeSource }),
    ...(sensorAcquisition && { sensorAcquisition }),
  }
  // Elapsed time is told only when it exceeds the duration: a span of 60 minutes with 3000 active
  // seconds gives 50 minutes, 60 elapsed. The source's own average and maximum heart rate replace
  // the sampled ones only as a pair, when both are there, neither is 0 and the average doesn't
  // exceed the maximum.
  return ownSession(workspace, {
    startedAt,
    title,
    minutes: duration / 60,
    ...(elapsedMinutes * 60 > duration && { elapsedMinutes }),
    exercises: [exercise],
    energyKcal: record.activeEnergyKcal,
    heartRate: averageBpm && maximumBpm && averageBpm <= maximumBpm ? { ...sampled, averageBpm, maximumBpm } : sampled,
    series,
  })
}

/** Health Connect's code of a breathing exercise. */
const breathing = 2

/**
 * Every type other than breathing, a missing one included, becomes a meditation.
 */
function practice(workspace: Workspace, record: RecordOf<'mindfulness'>): OwnRecord {
  const { startedAt, endedAt, title, mindfulnessSessionType } = record
  const minutes = minutesBetween(startedAt, endedAt)
  const exerciseCode = mindfulnessSessionType === breathing ? 'breathwork_session' : 'meditation_session'
  // Rounded up to a tenth of a minute: 10.04 becomes 10.1. The training itself gets the unrounded
  // minutes.
  const values = [{ fieldCode: 'practice_duration', value: Math.ceil(minutes * 10) / 10 }]
  const exercises = [{ exerciseCode, values, entries: [] }]
  return ownSession(workspace, { startedAt, title, minutes, exercises })
}

/**
 * The source gives grams, so an amount is multiplied by how many of the unit go into one gram:
 * 0.0025 g is 2.5 mg or 2500 µg.
 */
const unitsInGram = { g: 1, mg: 1000, ug: 1_000_000 }

function nutrientsOf(grams: Readonly<Partial<Record<string, number>>>): NutrientAmounts {
  const nutrients: NutrientAmounts = {}
  for (const [field, { metricCode, unit }] of Object.entries(healthConnectNutrientFields)) {
    // Looking the code up in the catalogue drops nutrients that aren't kept here, and gives the
    // code the type that the amounts are keyed by.
    const code = nutrientCatalogue.find((nutrient) => nutrient.code === metricCode)?.code
    const amount = grams[field]
    // Only a missing amount is left out; a 0 is a statement of the source and is kept.
    if (code && amount !== undefined) nutrients[code] = amount * unitsInGram[unit]
  }
  return nutrients
}

/**
 * An `energyKcal` of null means that the source didn't tell it, which differs from the 0 that a
 * drink of water gets.
 */
function meal(at: string, title: string, energyKcal: number | null, nutrients: NutrientAmounts): OwnRecord {
  const details = { components: [], nutrients, partial: [], spread: 0, assumptions: [], confidence: Confidence.High }
  return { type: RecordType.Meal, at, data: { title: clip(title, 160), description: '', energyKcal, details } }
}

/** The day on the source's own clock; on the account's where the source doesn't tell it. */
export const dayAt = (instant: number, offsetSeconds: number | null, timezone: string): string =>
  offsetSeconds === null
    ? formatZonedDate(new Date(instant), timezone)
    : formatZonedDate(new Date(instant + offsetSeconds * 1000), 'UTC')

function period(record: RecordOf<'menstrual_period'>, timezone: string): OwnRecord {
  const { startZoneOffsetSeconds: startOffset, endZoneOffsetSeconds: endOffset } = record
  // Each end uses its own offset, since the clock may have changed between them.
  const startedOn = dayAt(Date.parse(record.startedAt), startOffset, timezone)
  // A period that ends at midnight ends on the day before.
  const lastDay = dayAt(Date.parse(record.endedAt) - 1, endOffset, timezone)
  // An end that falls before the start is raised to the start, so the period has at least one day.
  // It is marked approximate when either offset is missing, because its day then rests on the
  // account's time zone.
  const data: PeriodData = {
    startedOn,
    endedOn: lastDay < startedOn ? startedOn : lastDay,
    flow: MenstrualFlow.NotRecorded,
    ...((startOffset === null || endOffset === null) && { approximate: true }),
  }
  return { type: RecordType.MenstrualPeriod, at: startOfDay(startedOn, timezone), data }
}

/** They count on the day that the source names, also where its clocks were far from the account's. */
function instantOfSteps(workspace: Workspace, { date, observedAt }: RecordOf<'steps_daily'>): string {
  const { timezone } = workspace.person()
  const noon = instantAt(date, '12:00', timezone)
  // Noon of the current day may still lie ahead. The observed instant is kept then, and also when
  // it already falls on the named day; otherwise steps for 5 May, observed when the account's
  // clock says 6 May, are dated noon on 5 May.
  const isToCome = Date.parse(noon) > workspace.now.getTime()
  return isToCome || formatZonedDate(observedAt, timezone) === date ? observedAt : noon
}

/** Nothing for a record that has no place here, or whose times can't be. */
export function ownRecord(
  workspace: Workspace,
  record: HealthRecord,
  service: ConnectedService,
): OwnRecord | undefined {
  // A heart rate record also has a start and an end, but is exempt from this check: what it gives
  // is a reading, not a session.
  if ('startedAt' in record && record.recordType !== 'heart_rate') {
    const minutes = minutesBetween(record.startedAt, record.endedAt)
    // An empty or reversed span is refused, and so is one longer than a week, or than 4 × 7 = 28
    // days for a period.
    if (minutes <= 0 || minutes > minutesInWeek * (record.recordType === 'menstrual_period' ? 4 : 1)) return undefined
  }
  const named = (category: HealthConnectCategory) =>
    textOf(workspace.person().locale, `connections.categories.${category}`)
  switch (record.recordType) {
    case 'weight':
      return reading('weight', record.observedAt, record.kilograms)
    case 'body_fat':
      return reading('body_fat', record.observedAt, record.percentage)
    case 'steps_daily':
      return reading('steps', instantOfSteps(workspace, record), record.count)
    case 'heart_rate': {
      const { startedAt, endedAt, sampleCount, minimum, maximum } = record
      // A heart rate without its range isn't imported, not even with a value.
      if (minimum === null || maximum === null) return undefined
      const recording = { startedAt, endedAt, sampleCount, minimum, maximum }
      return reading('heart_rate', endedAt, record.value, { recording })
    }
    case 'sleep':
      return night(record, service)
    case 'exercise':
      return workout(workspace, record, service)
    case 'mindfulness':
      return practice(workspace, record)
    case 'nutrition': {
      // The defaults step in for undefined only. A meal without a name is titled with the
      // category's name in the person's language.
      const { startedAt, name = named('nutrition'), energyKcal = null, nutrientsGrams } = record
      return meal(startedAt, name, energyKcal, nutrientsOf(nutrientsGrams))
    }
    case 'hydration':
      // A drink is kept as a meal without energy, whose one nutrient is the water in millilitres.
      return meal(record.startedAt, named('hydration'), 0, { hydration: record.milliliters })
    case 'menstrual_period':
      return period(record, workspace.person().timezone)
    // `RecordImport` takes flows on a path of their own, into the entry of a cycle day, before it
    // would come here. One that does arrive was turned down there and ends up skipped.
    case 'menstrual_flow':
      return undefined
    default:
      // What remains are measurements whose record type is also their category. A new record type
      // without a metric in the tables fails to compile here.
      return reading(record.recordType, record.observedAt, record.value)
  }
}
