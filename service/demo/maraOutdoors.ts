/*
 * Gives the demo person's runs and rides a track of samples, and makes the totals of each training
 * agree with it. A run is already stored when its event comes and is rewritten in place, while a
 * ride is added whole; both get samples from demoTrack, pass through withTrack and save their
 * series under the activity's id. Because a run is looked up by its start, its training must be
 * written before its track. Once such runs exist, recordLatestRunTwice turns a recent one into a
 * second, guided recording.
 */
import type { ActivitySample } from '@/contract/endurance/activityDetail'
import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import { guideObservationEntries, GuideStepOutcome } from '@/contract/endurance/guidedObservations'
import { coolDown, enduranceTimedStep, warmUp } from '@/contract/endurance/library'
import { EnduranceSport, runningExerciseCodes } from '@/contract/endurance/sports'
import { TrainingZoneMetric } from '@/contract/endurance/trainingZones'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { activitySeries, hasRoute, idOfActivity, saveActivitySeries } from '../endurance/activity/activitySeries'
import { heartRateOf, trainingZonesKind } from '../endurance/activity/trainingZones'
import { activitiesOf, type EnduranceActivity } from '../endurance/enduranceActivities'
import { totalOf } from '../movement/fieldNumbers'
import { tellOriginal } from '../movement/sessions'
import { instanceIdOf, type TrainingData, trainings, trainingsByExercise } from '../movement/trainings'
import { townRoutes } from '../outside/map/townPlan'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { demoRunOn } from './demoRuns'
import { exercise } from './demoSessions'
import { demoSources } from './demoSources'
import { climbOf, type DemoOuting, demoTrack } from './demoTracks'
import { type DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'
import { daysBack, isIll, saturday } from './maraStory'

/** Where zones 1 to 5 begin on her watch. */
const heartRateThresholds = [115, 138, 152, 162, 172]
const weeksBetweenRides = 4

/** Seconds between samples: few for what lies far back, since every start of a new file writes them all. */
const intervalAt = (age: number) => (age > daysBack - 10 ? 10 : 25)

/**
 * Running activities whose source is the watch's service. A limit in the span applies before this
 * filter, so fewer may come back than were asked for.
 */
const watchRuns = (workspace: Workspace, span: Parameters<typeof trainings.list>[1]): EnduranceActivity[] =>
  activitiesOf(
    trainings.list(workspace, { ...span, where: [trainingsByExercise.is(...runningExerciseCodes)] }),
    EnduranceSport.Running,
  ).filter(({ training }) => training.body.source?.connectedService === demoSources.watch.connectedService)

/** The totals that follow from the samples. */
function measuredBy(samples: readonly ActivitySample[], seconds: number) {
  const heartRate = heartRateOf(samples, seconds, heartRateThresholds)
  // The keys are field codes, by which withTrack finds the value to replace. An undefined total
  // leaves the old value in place.
  const values: Record<string, number | undefined> = {
    elevation_gain: climbOf(samples),
    average_heart_rate: heartRate?.averageBpm,
    maximum_heart_rate: heartRate?.maximumBpm,
  }
  return { heartRate, values }
}

/**
 * Returns a copy of the training with the measured totals in its entries. Only fields that an
 * entry already has are replaced and none are added. Every entry gets the totals of the whole
 * track, so this suits trainings with one entry.
 */
function withTrack(data: TrainingData, samples: readonly ActivitySample[], seconds: number): TrainingData {
  const { heartRate, values } = measuredBy(samples, seconds)
  const exercises = data.details.exercises.map((done) => ({
    ...done,
    entries: done.entries.map((entry) => ({
      ...entry,
      values: entry.values.map(({ fieldCode, value }) => ({ fieldCode, value: values[fieldCode] ?? value })),
    })),
  }))
  return { ...data, details: { ...data.details, exercises, heartRate } }
}

/**
 * Looks for a watch run that starts within one minute from this time and lays a track along it
 * that fits its distance and duration. Without such a run, or with either total missing or zero,
 * nothing is written.
 */
function traceRun(workspace: Workspace, at: string, way: Pick<DemoOuting, 'route' | 'turns' | 'interval'>): void {
  const [run] = watchRuns(workspace, { from: at, before: minutesAfter(at, 1) })
  const [metres, seconds, heartRate, cadence] = ['distance', 'duration', 'average_heart_rate', 'running_cadence'].map(
    (fieldCode) => (run && totalOf(run.exercise, fieldCode)) ?? undefined,
  )
  if (!run || !metres || !seconds) return
  // The start time is part of the seed, so each run draws its own sequence.
  const samples = demoTrack({ ...way, metres, seconds, heartRate, cadence }, fixedRandom(`track ${at}`))
  const { id, body } = run.training
  const traced = { ...body, data: withTrack(body.data, samples, seconds) }
  // The run keeps its id: the new body replaces the one just read, and tellOriginal gets that same
  // body.
  workspace.save(trainings.kind, id, traced)
  tellOriginal(workspace, id, { at: run.training.at, body: traced })
  saveActivitySeries(workspace, idOfActivity(run), { splits: [], samples })
}

function ride(workspace: Workspace, at: string, age: number): void {
  const random = fixedRandom(`ride ${at}`)
  const route = townRoutes.ring
  const metres = Math.round(route.metres)
  // Each day of age takes a second off, up to 160 of them: from 3300 to 3450 seconds at age 0 down
  // to 3140 to 3290 from age 160 on.
  const seconds = Math.round(3300 - Math.min(age, daysBack) + random() * 150)
  const samples = demoTrack({ route, metres, seconds, interval: intervalAt(age), heartRate: 128 }, random)
  // These fields have to be present for withTrack to fill them in; a zero stays only where the
  // samples give no total.
  const unmeasured = { elevation_gain: 0, average_heart_rate: 0, maximum_heart_rate: 0 }
  const data: TrainingData = {
    title: workspace.person().locale === 'de' ? 'Runde um die Stadt' : 'Ride around town',
    notes: null,
    domain: SessionDomain.Movement,
    durationMinutes: Math.round(seconds / 60),
    rpe: 4,
    energyKcal: Math.round(seconds / 9),
    details: {
      exercises: [
        exercise(1, 'road_ride', [{ duration: seconds, distance: metres, ...unmeasured, perceived_exertion: 4 }]),
      ],
    },
  }
  const recordId = trainings.add(workspace, at, withTrack(data, samples, seconds), {
    source: demoSources.watch,
    changedAt: at,
  })
  saveActivitySeries(workspace, instanceIdOf(recordId, { number: 1 }), { splits: [], samples })
}

function setPaceZones(workspace: Workspace, at: string): void {
  const isGerman = workspace.person().locale === 'de'
  const labels = isGerman ? ['Zügig', 'Gleichmäßig', 'Locker', 'Sehr locker'] : ['Brisk', 'Steady', 'Easy', 'Very easy']
  // Each zone reaches from its own bound to the next: 0 to 375, 375 to 400, 400 to 440, and from
  // 440 on with null as the upper end, since there is no fifth bound. Labels and bounds go
  // together by position, the quickest pace first.
  const bounds = [0, 375, 400, 440]
  workspace.add(trainingZonesKind, at, {
    metric: TrainingZoneMetric.Pace,
    zones: labels.map((label, index) => ({ label, lower: bounds[index] ?? 0, upper: bounds[index + 1] ?? null })),
    rationale: 'From the paces of your last four weeks.',
  })
}

/** The routes and readings of her runs, which the chapter of trainings has just written, and a ride now and then. */
export function maraOutdoorEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const events: DiaryEvent[] = []
  const run = demoRunOn(day, age)
  if (run) {
    const way = {
      route: run.isLong ? townRoutes.park : townRoutes.river,
      turns: !run.isLong,
      interval: intervalAt(age),
    }
    // The run is looked up when the event is written, not here, so it need not exist yet while the
    // day's events are being collected.
    events.push({ time: run.time, write: (at) => traceRun(workspace, at, way) })
  }
  // Whole weeks since the start are counted, so a ride can fall on the Saturday among ages 0 to 6,
  // 28 to 34, 56 to 62 and so on.
  if (weekdayOf(day) === saturday && Math.floor(age / 7) % weeksBetweenRides === 0 && !isIll(age)) {
    events.push({ time: '14:30', write: (at) => ride(workspace, at, age) })
  }
  // This is age 120 and no other; a history that has not reached it gets no pace zones from here.
  if (age === daysBack - 40) events.push({ time: '20:00', write: (at) => setPaceZones(workspace, at) })
  return events
}

const warmUpSeconds = 300
const workSeconds = 1200
const coolDownSeconds = 300
/**
 * The steps take their lengths from the same constants as the bounds in recordLatestRunTwice,
 * which match them by position. A step added here needs a bound there.
 */
const guidedRun: EndurancePrescription = {
  purpose: 'easy',
  steps: [
    warmUp(warmUpSeconds, 'move'),
    enduranceTimedStep('run', 'work', workSeconds),
    coolDown(coolDownSeconds, 'move'),
  ],
}
/** The phone was started first, and finds the way a little longer. */
const phoneLeadSeconds = 8
/**
 * 5000 metres on the watch become 5040 on the phone.
 */
const phoneExcess = 1.008

/** Her latest run once more, as the phone guided and recorded it while the watch ran along. */
export function recordLatestRunTwice(workspace: Workspace): void {
  // Only the five newest runs are tried, and the first of them with a route is taken.
  const run = watchRuns(workspace, { newestFirst: true, limit: 5 }).find((each) =>
    hasRoute(workspace, idOfActivity(each)),
  )
  if (!run) return
  // Elapsed times are copied unchanged, so the earlier start moves the whole recording eight
  // seconds ahead.
  const start = Date.parse(run.training.at) - phoneLeadSeconds * 1000
  const samples = activitySeries(workspace, idOfActivity(run)).samples.map((sample) => ({
    ...sample,
    recordedAt: new Date(start + sample.elapsedMilliseconds).toISOString(),
    distanceMeters: Math.round((sample.distanceMeters ?? 0) * phoneExcess),
    heartRate: null,
    cadence: null,
  }))
  const seconds = Math.round((samples.at(-1)?.elapsedMilliseconds ?? 0) / 1000)
  const bounds = [0, warmUpSeconds, warmUpSeconds + workSeconds, seconds]
  // The cool-down takes all that is left after 1500 seconds: a run of 2100 seconds gives it 600,
  // whatever the prescription says. When nothing is left, or there are no samples and seconds is
  // 0, no copy is made.
  if (seconds <= warmUpSeconds + workSeconds) return
  // Takes the distance of the first sample at or after the time, or of the last sample when the
  // time lies beyond it.
  const metresAt = (time: number) =>
    (samples.find(({ elapsedMilliseconds }) => elapsedMilliseconds >= time * 1000) ?? samples.at(-1))?.distanceMeters ??
    0
  const observations = {
    recordedAt: new Date(start + seconds * 1000).toISOString(),
    steps: guidedRun.steps.map(({ id }, index) => {
      // Slicing puts a step's own start and end in front: index 1 gets 300 and 1500.
      const [from = 0, until = 0] = bounds.slice(index)
      // A step counts at least one metre, even if both of its ends fall on samples with the same
      // distance.
      const measured = { durationSeconds: until - from, distanceMetres: Math.max(1, metresAt(until) - metresAt(from)) }
      return { stepKey: id, entryKey: crypto.randomUUID(), outcome: GuideStepOutcome.Completed, effort: 5, ...measured }
    }),
  }
  const entries = guideObservationEntries(guidedRun, observations).map(({ values }) => ({ values }))
  const recordId = recordSession(
    workspace,
    {
      startedAt: new Date(start),
      title: workspace.person().locale === 'de' ? 'Geführter Lauf' : 'Guided run',
      exercises: [
        {
          exerciseCode: run.exercise.exerciseCode,
          values: [],
          entries,
          guide: { prescription: guidedRun, observations },
        },
      ],
    },
    { changedAt: run.training.at },
  )
  saveActivitySeries(workspace, instanceIdOf(recordId, { number: 1 }), { splits: [], samples })
}
