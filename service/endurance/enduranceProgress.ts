/*
 * Builds one sport's progress over the weeks that end today. enduranceProgress settles the days in
 * the person's timezone and loads the sessions; enduranceProgressRecord then summarises each
 * activity once and lets periodOf add up those same summaries by week, by month and in total. The
 * weeks have to be finished before the plan is compared, since planProgress reads them. Unknown
 * values stay null in a summary, and the sums come with the number of sessions that had a value,
 * so a reader can tell how complete they are.
 */
import { EnduranceWorkoutType } from '@/contract/endurance/activityDetail'
import type { EnduranceSport } from '@/contract/endurance/sports'
import type {
  EnduranceActivitySummary,
  EndurancePeriodSummary,
  EnduranceProgress,
  EnduranceProgressRecord,
  EnduranceWeekSummary,
} from '@/contract/reads/enduranceProgress'
import { addDays, firstOfMonth, formatZonedDate, lastOfMonth, weekStart } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { meanOfKnown, sum, sumOfKnown } from '@/foundation/numbers/statistics'
import type { Workspace } from '../storage/workspace'
import { activitiesOf, type EnduranceActivity, paceOf, timesOf } from './enduranceActivities'
import { fastestOfEach } from './activity/bestEfforts'
import { bestEffortsOf, lacksStretch } from './activity/measuredActivity'
import { planProgress, type ProgressPeriod } from './planProgress'
import { secondsOf, totalOf, withoutSlips } from '../movement/fieldNumbers'
import { listSessions } from '../movement/sessions'
import { sessionEffort } from '../movement/trainingLoad'
import { instanceIdOf, type Training, type TrainingData } from '../movement/trainings'

const daysInWeek = 7
/**
 * How many weeks before the current one make up the average load.
 */
const weeksToCompare = 4
/**
 * The position in the list is the number of the zone, so there is a place for zone 0 ahead of
 * zones 1 to 5.
 */
const zonesInRead = 6

/** The Monday on which a period of weeks that ends today begins. */
export const firstMonday = (today: string, weeks: number): string =>
  addDays(weekStart(today), -(Math.max(1, weeks) - 1) * daysInWeek)

/**
 * Typed as a set of unknown so that a raw field value can be looked up without a cast.
 */
const workoutTypes: ReadonlySet<unknown> = new Set(Object.values(EnduranceWorkoutType))
const isWorkoutType = (value: unknown): value is EnduranceWorkoutType => workoutTypes.has(value)

/** Some parts of the activity have the field and others don't, so its total falls short. */
function isPartlyMeasured({ values, entries }: EnduranceActivity['exercise'], fieldCode: string): boolean {
  const holds = (row: typeof values) => row.some((value) => value.fieldCode === fieldCode)
  const measured = entries.filter((entry) => holds(entry.values)).length
  // Two of three laps with a distance are partly measured. With a value on the exercise itself, or
  // with none on any lap, nothing falls short in this sense.
  return !holds(values) && measured > 0 && measured < entries.length
}

/** By zone. The pulse is that of the whole session, so that beside other exercises an activity has its share by time. */
function zoneSecondsOf({ details }: TrainingData, activeSeconds: number | null): number[] | null {
  const zones = details.heartRate?.zones
  const isAlone = details.exercises.length === 1
  // Beside other exercises the share depends on the activity's own time; without that there is
  // nothing to divide by.
  if (!zones || (activeSeconds === null && !isAlone)) return null
  const recorded = sum(zones.map(({ durationSeconds }) => durationSeconds))
  // With 3600 seconds in the zones of the session and 1800 of activity the share is one half, so
  // 600 seconds in a zone become 300. The share never exceeds the whole, and the fallback to 1
  // avoids a division by zero when all zones are empty.
  const share = isAlone ? 1 : Math.min(1, (activeSeconds ?? 0) / (recorded || 1))
  return Array.from({ length: zonesInRead }, (_, zone) =>
    Math.round(share * (zones.find((candidate) => candidate.zone === zone)?.durationSeconds ?? 0)),
  )
}

function summaryOf({ training, exercise: recorded }: EnduranceActivity, timezone: string): EnduranceActivitySummary {
  // Everything below, the times included, works with the exercise after withoutSlips. The best
  // efforts further down use the exercise as recorded.
  const exercise = withoutSlips(recorded)
  const type = exercise.values.find(({ fieldCode }) => fieldCode === 'workout_type')?.value
  const distanceMeters = totalOf(exercise, 'distance')
  const activeSeconds = secondsOf(exercise)
  const { elapsedSeconds, movingSeconds } = timesOf({ training, exercise })
  const elevationGainMeters = totalOf(exercise, 'elevation_gain')
  const { effort, source } = sessionEffort(training.body.data, [exercise])
  // The load is minutes times effort: 45 minutes at an effort of 4 give 180. The two pace
  // distances are zero where the matching time is unknown, so that they hold only metres a pace
  // was drawn from. A missing or unfamiliar workout type becomes Other.
  return {
    recordId: training.id,
    instanceIds: [instanceIdOf(training.id, exercise)],
    occurredAt: training.at,
    date: formatZonedDate(training.at, timezone),
    kind: isWorkoutType(type) ? type : EnduranceWorkoutType.Other,
    distanceMeters,
    elapsedSeconds,
    movingSeconds,
    elevationGainMeters,
    elapsedPaceSecondsPerKm: paceOf(elapsedSeconds, distanceMeters),
    movingPaceSecondsPerKm: paceOf(movingSeconds, distanceMeters),
    elapsedPaceDistanceMeters: elapsedSeconds === null ? 0 : (distanceMeters ?? 0),
    movingPaceDistanceMeters: movingSeconds === null ? 0 : (distanceMeters ?? 0),
    recordedLoad: activeSeconds === null ? null : Math.round((activeSeconds / 60) * effort),
    loadDurationSeconds: activeSeconds ?? 0,
    loadSource: activeSeconds === null ? null : source,
    zoneSeconds: zoneSecondsOf(training.body.data, activeSeconds),
    ...(training.body.data.details.heartRate?.estimatedZones && { zonesEstimated: true }),
    incompleteFields: ['distance', 'duration'].filter(
      (fieldCode) =>
        isPartlyMeasured(exercise, fieldCode) || (fieldCode === 'distance' && lacksStretch(training.body, exercise)),
    ),
  }
}

function periodOf(startsOn: string, activities: readonly EnduranceActivitySummary[]): EnduranceWeekSummary {
  // Drops unknown values but keeps zeros, so the length of each list is the number of sessions
  // that had the value.
  const known = (field: (activity: EnduranceActivitySummary) => number | null) =>
    activities.flatMap((a) => field(a) ?? [])
  const distances = known(({ distanceMeters }) => distanceMeters)
  const elapsed = known(({ elapsedSeconds }) => elapsedSeconds)
  const moving = known(({ movingSeconds }) => movingSeconds)
  const climbed = known(({ elevationGainMeters }) => elevationGainMeters)
  const loads = known(({ recordedLoad }) => recordedLoad)
  const withZones = activities.flatMap(({ zoneSeconds }) => (zoneSeconds ? [zoneSeconds] : []))
  // A pace only counts what has both a distance and a time.
  const paced = (time: 'elapsedSeconds' | 'movingSeconds') => {
    const measured = activities.filter((activity) => activity.distanceMeters && activity[time])
    // Total time over total distance, not the mean of the paces: 5000 metres in 1500 seconds and
    // 10000 in 3600 give 340 a kilometre, where the mean of 300 and 360 would be 330.
    return paceOf(
      sum(measured.flatMap((activity) => activity[time] ?? [])),
      sum(measured.flatMap(({ distanceMeters }) => distanceMeters ?? [])),
    )
  }
  // Two activities on one date make one active day. The longest distance needs its check for an
  // empty list, because the maximum of nothing would be minus Infinity.
  return {
    startsOn,
    sessions: activities.length,
    activeDays: new Set(activities.map(({ date }) => date)).size,
    recordedDistanceMeters: sumOfKnown(distances),
    recordedElapsedSeconds: sumOfKnown(elapsed),
    recordedMovingSeconds: sumOfKnown(moving),
    recordedElevationGainMeters: sumOfKnown(climbed),
    elapsedPaceSecondsPerKm: paced('elapsedSeconds'),
    movingPaceSecondsPerKm: paced('movingSeconds'),
    longestRunMeters: distances.length > 0 ? Math.max(...distances) : null,
    recordedLoad: sumOfKnown(loads),
    sessionsWithDistance: distances.length,
    sessionsWithElevation: climbed.length,
    sessionsWithMovingTime: moving.length,
    sessionsWithElapsedTime: elapsed.length,
    sessionsWithLoad: loads.length,
    zoneSeconds:
      withZones.length > 0
        ? Array.from({ length: zonesInRead }, (_, zone) => sum(withZones.map((seconds) => seconds[zone] ?? 0)))
        : null,
    sessionsWithZones: withZones.length,
    recordIds: activities.map(({ recordId }) => recordId),
  }
}

/**
 * Each effort is given its record, instance and date before the comparison, so that the fastest
 * still tells which activity it came from.
 */
const bestEffortsAmong = (activities: readonly EnduranceActivity[], timezone: string) =>
  fastestOfEach(
    activities.flatMap((activity) =>
      bestEffortsOf(activity.training.body, activity.exercise).map((effort) => ({
        ...effort,
        recordId: activity.training.id,
        instanceId: instanceIdOf(activity.training.id, activity.exercise),
        entryId: null,
        date: formatZonedDate(activity.training.at, timezone),
      })),
    ),
  )

/** One sport's weeks up to today, with the months and the total of them. `list` holds the period's sessions. */
export function enduranceProgressRecord(
  workspace: Workspace,
  list: readonly Training[],
  sport: EnduranceSport,
  period: ProgressPeriod,
): EnduranceProgressRecord {
  const { fromOn, today, timezone } = period
  const recorded = activitiesOf(list, sport)
  const activities = recorded.map((activity) => summaryOf(activity, timezone))
  // Both ends are included. The dates are day keys with the year first, so comparing them as text
  // puts them in order of time.
  const between = (from: string, through: string) => activities.filter(({ date }) => date >= from && date <= through)
  const weeks: EnduranceWeekSummary[] = []
  // Steps from the first Monday, so a week without activities still gets its entry and the last
  // entry is the week of today. The first day has to be a Monday, or the weeks wouldn't match
  // those of the plan.
  for (let monday = fromOn; monday <= today; monday = addDays(monday, daysInWeek)) {
    weeks.push(periodOf(monday, between(monday, addDays(monday, daysInWeek - 1))))
  }
  // Today is added because the current week may have begun in the month before: with a Monday on
  // 29 April and today on 2 May, the Mondays alone would leave May out.
  const firstDays = new Set([...weeks.map(({ startsOn }) => startsOn), today].map(firstOfMonth))
  const months = [...firstDays].map((startsOn): EndurancePeriodSummary => {
    const endsOn = lastOfMonth(startsOn)
    // A month that starts before the period or ends after today is marked partial, since only its
    // activities within the period are counted.
    return { ...periodOf(startsOn, between(startsOn, endsOn)), endsOn, partial: startsOn < fromOn || endsOn > today }
  })
  const thisWeek = weeks.at(-1)
  // The weeks just before the current one, which is left out because it is still running. Weeks
  // without a known load are dropped, so averageWeeks may be lower than the number compared.
  const earlier = weeks.slice(-1 - weeksToCompare, -1).flatMap(({ recordedLoad }) => recordedLoad ?? [])
  const averageLoad = meanOfKnown(earlier)
  // The totals are worked out from the activities again rather than from the weeks, so that paces
  // are weighted over the whole period.
  return {
    loadComparison: thisWeek
      ? {
          weekStartsOn: thisWeek.startsOn,
          thisWeekLoad: thisWeek.recordedLoad,
          averageLoad: averageLoad && Math.round(averageLoad),
          averageWeeks: earlier.length,
          sessions: thisWeek.sessions,
          sessionsWithLoad: thisWeek.sessionsWithLoad,
        }
      : null,
    bestEfforts: bestEffortsAmong(recorded, timezone),
    plan: planProgress(workspace, sport, period, weeks),
    activities,
    weeks,
    months,
    totals: { ...periodOf(fromOn, activities), endsOn: today, partial: false },
  }
}

export function enduranceProgress(workspace: Workspace, sport: EnduranceSport, weeks: number): EnduranceProgress {
  const { timezone } = workspace.person()
  // The day is the person's own, taken from the workspace's clock, so around midnight it can
  // differ from the day in UTC.
  const today = formatZonedDate(workspace.now, timezone)
  // Four weeks begin on the Monday three weeks before the current one. Zero or fewer weeks are
  // treated as one.
  const fromOn = firstMonday(today, weeks)
  const list = listSessions(workspace, spanOfDays(fromOn, addDays(today, 1), timezone))
  return {
    sport,
    timezone,
    fromOn,
    throughOn: today,
    progress: enduranceProgressRecord(workspace, list, sport, { fromOn, today, timezone }),
  }
}
