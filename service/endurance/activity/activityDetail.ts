/*
 * Puts together the answer on one recorded activity. Times, distance and energy come from the
 * training and its exercise, while the chart, the route and the zones are built from samples,
 * which first get speeds worked out from their distances if they have none. Splits, history and
 * merge pairings are all asked for with the same recording, so they speak of the same state.
 */
import { type ActivityChart, type EnduranceActivityDetail, PaceBasis } from '@/contract/endurance/activities'
import type { ActivitySample } from '@/contract/endurance/activityDetail'
import { isRunningExercise } from '@/contract/endurance/sports'
import { TrainingZoneMetric } from '@/contract/endurance/trainingZones'
import { DistanceUnit } from '@/contract/exercises/measurementPreferences'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { buildActivityChart } from '@/foundation/training/activityChart'
import { comparableReadings } from '../../health/countedReadings'
import { totalOf } from '../../movement/fieldNumbers'
import { personContext } from '../../movement/personContext'
import { exerciseEnergy } from '../../movement/sessionEnergy'
import { measurementPreferencesKind } from '../../profile/measurementPreferencesKind'
import type { Workspace } from '../../storage/workspace'
import { paceOf, timesOf } from '../enduranceActivities'
import { activityHistory } from './activityHistory'
import { routeOf } from './activityRoute'
import { existingActivity } from './activitySeries'
import { splitsOf } from './activitySplits'
import { bestEffortsOf, hasLostSignal, lacksStretch } from './measuredActivity'
import { pairingsOf } from './mergeCandidates'
import { type Recording, recordingOf } from './recordings'
import { hasChannel } from './sampleChannels'
import { zoneDistributions } from './trainingZones'

const samplesInAnswer = 600
/** From one fix to the next, a speed is mostly the receiver's error. */
const speedWindow = 15_000
/**
 * A reading from up to this many days before the start still counts for the run.
 */
const vo2MaxHoldsDays = 30

/** Speeds from the distance, for a recording that has none of its own. */
function withSpeeds(samples: readonly ActivitySample[]): ActivitySample[] {
  let recent: { time: number; metres: number }[] = []
  return samples.map((sample) => {
    const { elapsedMilliseconds: time, distanceMeters: metres } = sample
    // The window is emptied before the distance is looked at, so no speed spans a break, even if
    // the sample after it has no distance.
    if (sample.breakBefore) recent = []
    if (metres === null) return sample
    // Drops the oldest entry while the next one is also at least 15 s back. With a sample each
    // second, second 20 is measured from second 5. One entry is left in any case, so in the first
    // 15 s of a stretch the speed is taken from its start, and the first sample gets none.
    while (time - (recent[1]?.time ?? time) >= speedWindow) recent.shift()
    const [from] = recent
    recent.push({ time, metres })
    return from ? { ...sample, speedMetersPerSecond: ((metres - from.metres) * 1000) / (time - from.time) } : sample
  })
}

/**
 * Used when the speeds were filled in: a point that names a basis for its pace gets distance and
 * time instead. Points without one stay as they are.
 */
const asDerived = (chart: ActivityChart): ActivityChart => ({
  ...chart,
  series: chart.series.map((series) => ({
    ...series,
    points: series.points.map((point) => (point.paceBasis ? { ...point, paceBasis: PaceBasis.DistanceTime } : point)),
  })),
})

/** The latest value up to the day after the run, by when a watch has sent its estimate. */
function vo2MaxAt(workspace: Workspace, { start, end }: Recording): EnduranceActivityDetail['vo2Max'] {
  const [reading] = comparableReadings(workspace, 'vo2_max', {
    from: new Date(start - vo2MaxHoldsDays * dayMilliseconds).toISOString(),
    before: new Date(end + dayMilliseconds).toISOString(),
    newestFirst: true,
    limit: 1,
  })
  // Just the newest reading is loaded, so a value of zero or less gives no estimate at all, not
  // the one before it.
  if (!reading || reading.body.data.value <= 0) return undefined
  const { value, lower = null, upper = null } = reading.body.data
  const sourceLabel = reading.body.source?.label ?? null
  return { recordId: reading.id, value, lower, upper, unit: 'ml_kg_min', observedAt: reading.at, sourceLabel }
}

/** One recorded activity with all that is known of it. */
export function enduranceWorkout(workspace: Workspace, instanceId: number): EnduranceActivityDetail {
  const recording = recordingOf(workspace, existingActivity(workspace, instanceId))
  const { training, exercise, series } = recording
  const { title, details } = training.body.data
  const context = personContext(workspace)
  const { energy, estimated } = exerciseEnergy(training, exercise, context)
  const distanceMeters = totalOf(exercise, 'distance')
  const { elapsedSeconds, movingSeconds } = timesOf(recording)
  const isRun = isRunningExercise(exercise.exerciseCode)
  // Without a saved preference, splits go by kilometres.
  const unit = workspace.setting(measurementPreferencesKind)?.distanceUnit ?? DistanceUnit.Km

  const hasSpeeds = hasChannel(series.samples, 'speedMetersPerSecond')
  const samples = hasSpeeds ? series.samples : withSpeeds(series.samples)
  const chart = samples.length > 0 ? buildActivityChart(samples) : undefined
  // Rounded up to stay within the limit: 601 samples give a stride of 2 and 301 samples in the
  // answer. Chart, route and zones are still built from the full list.
  const stride = Math.max(1, Math.ceil(samples.length / samplesInAnswer))
  const route = routeOf(samples)
  // Pace zones are a runner's.
  const zoneMetrics = Object.values(TrainingZoneMetric).filter((metric) => isRun || metric !== TrainingZoneMetric.Pace)
  // The samples sent are the stored ones, without derived speeds. A source to fetch a route from
  // is named only while there is no route.
  return {
    contractVersion: 1,
    instanceId,
    recordId: training.id,
    exerciseCode: exercise.exerciseCode,
    label: context.exercises.get(exercise.exerciseCode)?.label ?? title,
    sessionTitle: title,
    occurredAt: training.at,
    date: workspace.dayOf(training.at),
    connectedService: training.body.source?.connectedService ?? null,
    summary: {
      distanceMeters,
      elapsedSeconds,
      elapsedPaceSecondsPerKm: paceOf(elapsedSeconds, distanceMeters),
      movingSeconds,
      lacksStretch: lacksStretch(training.body, exercise),
      activeEnergy: energy && { kcal: Math.round(energy.value), estimated },
    },
    heartRate: details.heartRate,
    vo2Max: isRun ? vo2MaxAt(workspace, recording) : undefined,
    guide: exercise.guide,
    sampleCount: samples.length,
    chartSampleStride: stride,
    samples: series.samples.filter((_, index) => index % stride === 0),
    sensorAcquisition: exercise.sensorAcquisition,
    chart: chart && (hasSpeeds ? chart : asDerived(chart)),
    route: route && { ...route, lostSignal: hasLostSignal(training.body, exercise, route.points) },
    routeImportSource: route ? undefined : exercise.routeSource,
    splits: splitsOf(recording, unit),
    bestEfforts: [...bestEffortsOf(training.body, exercise)],
    zones: zoneDistributions(workspace, training.at, samples, zoneMetrics),
    history: activityHistory(workspace, recording),
    canMergeWithImported: pairingsOf(workspace, recording).length > 0,
    isLeftOut: training.body.isLeftOut ?? false,
    mergedFromLithmore: exercise.mergedFrom !== undefined,
  }
}
