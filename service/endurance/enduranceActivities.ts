/*
 * Finds one sport's exercises in the recorded trainings and works out their times, pace and
 * history rows. activitiesOf pairs each matching exercise with its training, and the other
 * functions work from that pair, since the date, the source and the pauses are found through the
 * training and the distances through the exercise. enduranceHistory selects trainings by the same
 * exercise codes and turns each into one row.
 */
import type { EnduranceActivityRow } from '@/contract/endurance/activities'
import { type EnduranceSport, findEnduranceSport } from '@/contract/endurance/sports'
import type { HistoryPage } from '@/contract/reads/historyPage'
import type { HistoryQuery } from '@/contract/reads/historyQuery'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { sum } from '@/foundation/numbers/statistics'
import type { Workspace } from '../storage/workspace'
import { lacksStretch, pausedSecondsOf } from './activity/measuredActivity'
import { numberOf, secondsOf, totalOf } from '../movement/fieldNumbers'
import type { SessionContext } from '../movement/movementSession'
import { personContext } from '../movement/personContext'
import { exerciseEnergy } from '../movement/sessionEnergy'
import {
  instanceIdOf,
  type RecordedExercise,
  type Training,
  trainingPage,
  trainingsByExercise,
} from '../movement/trainings'

/**
 * A training may hold several exercises, so the record alone doesn't say which activity is meant.
 */
export interface EnduranceActivity {
  readonly training: Training
  readonly exercise: RecordedExercise
}

/**
 * An unknown sport has no codes, so activitiesOf finds nothing for it instead of failing.
 */
const exerciseCodesOf = (sport: EnduranceSport): readonly string[] => findEnduranceSport(sport)?.exerciseCodes ?? []

export const activitiesOf = (list: readonly Training[], sport: EnduranceSport): EnduranceActivity[] =>
  list.flatMap((training) =>
    training.body.data.details.exercises.flatMap((exercise) =>
      exerciseCodesOf(sport).includes(exercise.exerciseCode) ? [{ training, exercise }] : [],
    ),
  )

/** Between repeated intervals, as far as the person told how long they were. */
const restsOf = ({ entries }: RecordedExercise): number =>
  sum(
    entries.map(
      ({ values }) => ((numberOf(values, 'intervals') || 1) - 1) * Math.max(0, numberOf(values, 'rest_duration') ?? 0),
    ),
  )

/** With the pauses and without; the latter only where it is known that there were some. */
export function timesOf(activity: EnduranceActivity): { elapsedSeconds: number | null; movingSeconds: number | null } {
  const duration = secondsOf(activity.exercise)
  // Recorded pauses come first; only where they are zero do the rests between intervals stand in.
  // Five intervals with 90 seconds of rest make 4 * 90 = 360 seconds, as none follows the last.
  const paused = pausedSecondsOf(activity.training.body, activity.exercise) || restsOf(activity.exercise)
  // With a duration of 1500 and 360 seconds of pauses, 1860 elapsed and 1500 were spent moving. An
  // unknown duration stays null instead of becoming the pauses alone. A moving time entered as a
  // field wins over the derived one.
  return {
    elapsedSeconds: duration && duration + paused,
    movingSeconds: totalOf(activity.exercise, 'moving_duration') ?? (paused > 0 ? duration : null),
  }
}

function toActivityRow(
  { training, exercise }: EnduranceActivity,
  timezone: string,
  context: SessionContext,
): EnduranceActivityRow {
  const { energy } = exerciseEnergy(training, exercise, context)
  // The two flags at the end are only present when true, so an ordinary row doesn't carry them as
  // false.
  return {
    recordId: training.id,
    instanceId: instanceIdOf(training.id, exercise),
    exerciseCode: exercise.exerciseCode,
    title: training.body.data.title,
    occurredAt: training.at,
    date: formatZonedDate(training.at, timezone),
    sourceLabel: training.body.source?.label ?? null,
    distanceMeters: totalOf(exercise, 'distance'),
    ...timesOf({ training, exercise }),
    elevationGainMeters: totalOf(exercise, 'elevation_gain'),
    activeEnergyKcal: energy && Math.round(energy.value),
    ...(lacksStretch(training.body, exercise) && { lacksStretch: true }),
    ...(training.body.isLeftOut && { isLeftOut: true }),
  }
}

/** One page of a sport's activities, newest first; a session with two of them shows its first. */
export function enduranceHistory(
  workspace: Workspace,
  sport: EnduranceSport,
  query: Partial<HistoryQuery>,
): HistoryPage<EnduranceActivityRow> {
  // The timezone and the context are read once here and shared by all rows of the page.
  const { timezone } = workspace.person()
  const context = personContext(workspace)
  return trainingPage(workspace, query, [trainingsByExercise.is(...exerciseCodesOf(sport))], (training) => {
    const [activity] = activitiesOf([training], sport)
    // The page was filtered by the same codes that activitiesOf looks for, so a training without a
    // match means that the index and the record disagree.
    if (!activity) throw new Error(`The session ${training.id} has no such activity`)
    return toActivityRow(activity, timezone, context)
  })
}

/**
 * Seconds per kilometre: 1500 seconds over 5000 metres give 300. If either is null or zero there
 * is no pace, which also rules out a division by zero.
 */
export const paceOf = (seconds: number | null, metres: number | null): number | null =>
  // Not rounded: at a ride's speed a whole second is a quarter of a kilometre an hour.
  seconds && metres ? (seconds * 1000) / metres : null
