/*
 * Turns a finished recording into what is saved: field values, the splits and samples of the
 * route, and the observations of a guided workout. A distance measured by GPS comes first; the
 * told one is used only without it. The order of the steps matters: the guide is completed before
 * the active time, because its steps add up to that time, and the series is then trimmed to the
 * same time.
 */
import type { ActivityDetails, ActivitySplit } from '@/contract/endurance/activityDetail'
import { enduranceStepOutcome, type GuideObservations, GuideStepOutcome } from '@/contract/endurance/guidedObservations'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { DistanceUnit } from '@/contract/exercises/measurementPreferences'
import { mostSplits } from '@/contract/records/limits'
import { sum } from '@/foundation/numbers/statistics'
import { toDecimetres, trackSplitsAndSamples, trimSeriesToDuration } from '@/foundation/tracking/trackSeries'
import type { TrackSummary } from '@/foundation/tracking/track'
import { type GuidedStepProgress, workoutStepResults } from './stepProgress'
import type { StoredRecordingSession } from './storedRecording'

export const recordingSampleLimit = 10_000

export interface RecordingResult {
  readonly activeSeconds: number
  /**
   * Measured by GPS, otherwise null. A told distance appears only in `values` and in the guide.
   */
  readonly distanceMetres: number | null
  readonly completedAt: string
  readonly guide?: GuideObservations
  readonly endurance?: ActivityDetails
  readonly values: FieldValue[]
}

export interface FinishedRecording {
  readonly session: StoredRecordingSession
  readonly summary: TrackSummary
  /** Of a guided recording. */
  readonly progress: GuidedStepProgress | null
  readonly laps: readonly ActivitySplit[]
  readonly backpackWeightKg: number
}

/**
 * Steps that took no time don't count: durations of 0, 900 and 0 seconds make one stretch.
 */
const stretchesOf = ({ steps }: GuideObservations) => steps.filter(({ durationSeconds }) => durationSeconds > 0)

/** Of several steps, nobody knows how far each of them went. */
export const takesToldDistance = ({ guide }: Pick<RecordingResult, 'guide'>): boolean =>
  !guide || stretchesOf(guide).length === 1

function withToldDistance(
  guide: GuideObservations,
  { steps }: GuidedStepProgress,
  distanceMetres: number,
): GuideObservations {
  // `another` is set as soon as there are two stretches, and then every step stays as it was
  // observed.
  const [stretch, another] = stretchesOf(guide)
  const observe = (observed: GuideObservations['steps'][number], index: number) => {
    const step = steps[index]?.step
    // Compares by identity, which works because filtering keeps the same objects. Copying the
    // steps beforehand would leave the distance unassigned.
    if (!step || another || observed !== stretch) return observed
    // `Completed` stands here only until the next line replaces it with the outcome worked out
    // from the told distance.
    const told = { ...observed, distanceMetres, outcome: GuideStepOutcome.Completed }
    return { ...told, outcome: enduranceStepOutcome(step, told) }
  }
  return { ...guide, steps: guide.steps.map(observe) }
}

export function recordingResult(
  { session, summary, progress, laps, backpackWeightKg }: FinishedRecording,
  unit: DistanceUnit,
  extraValues: readonly FieldValue[],
): RecordingResult {
  const { activeMilliseconds, elevationGainMetres, points } = summary
  // The recording ends with its last event. With no events the time is that of the epoch, 1970.
  const completedAt = new Date(session.events.at(-1)?.at ?? 0).toISOString()
  // Less than a metre counts as no distance: at 0.8 m nothing measured is saved, there is no
  // series, and the told distance is used.
  const hasDistance = session.gps && summary.distanceMetres >= 1
  const answer = extraValues.find(({ fieldCode }) => fieldCode === 'perceived_exertion')?.value
  const effort = typeof answer === 'number' ? answer : undefined
  const toldDistance = hasDistance ? undefined : session.toldDistanceMetres
  const measuredGuide = progress && {
    ...workoutStepResults(progress, session.entryKeys, activeMilliseconds, completedAt, hasDistance, effort, points),
    ...(backpackWeightKg > 0 && { backpackWeightKg }),
  }
  // A told distance of 0 counts as none here and leaves the guide unchanged.
  const guide = measuredGuide && toldDistance ? withToldDistance(measuredGuide, progress, toldDistance) : measuredGuide
  // The total of a guided recording is the sum of its steps, so the two can't differ by rounding.
  // Without a guide, 90,400 ms become 90 s.
  const activeSeconds = guide
    ? sum(guide.steps.map((step) => step.durationSeconds))
    : Math.round(activeMilliseconds / 1000)
  const distanceMetres = hasDistance ? toDecimetres(summary.distanceMetres) : null
  // The active time is in rounded or summed seconds, and the track may run slightly past it, so
  // the series is cut to match.
  const series =
    hasDistance && trimSeriesToDuration(trackSplitsAndSamples(summary, unit, recordingSampleLimit), activeSeconds)
  // The keys are the field codes that are saved. Null leaves a field out, so a backpack of 0 kg
  // isn't saved, while a duration of 0 is.
  const measured = {
    duration: activeSeconds,
    weight: backpackWeightKg || null,
    distance: distanceMetres ?? toldDistance ?? null,
    elevation_gain: elevationGainMetres === null ? null : toDecimetres(elevationGainMetres),
  }
  const values = Object.entries(measured).flatMap(([fieldCode, value]) => (value === null ? [] : { fieldCode, value }))
  // The laps follow the splits of the track, so beyond `mostSplits` the last laps are dropped
  // first. The extra values come after the measured ones.
  return {
    activeSeconds,
    distanceMetres,
    completedAt,
    ...(guide && { guide }),
    ...(series && { endurance: { ...series, splits: [...series.splits, ...laps].slice(0, mostSplits) } }),
    values: [...values, ...extraValues],
  }
}
