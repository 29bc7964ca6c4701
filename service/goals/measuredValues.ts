import { runningExerciseCodes } from '@/contract/endurance/sports'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { comparableReadings } from '../health/countedReadings'
import { conversion } from '../movement/activityRules'
import { countedDistance, numbersOf, repeatsIntervals, withoutSlips } from '../movement/fieldNumbers'
import { listSessions } from '../movement/sessions'
import { type RecordedExercise, trainingsByExercise } from '../movement/trainings'
import type { StoredRecord } from '../records/records'
import type { Span } from '../storage/selection'
import type { Stored, Workspace } from '../storage/workspace'

interface MeasuredValue {
  readonly record: Stored<StoredRecord>
  readonly value: number
  readonly isSession?: true
}

/** A long run is the longest of its week: an easy one two days later doesn't take its place. */
const longRunMilliseconds = 7 * dayMilliseconds

/** Between intervals lie rests, so that each of them stands for itself. */
const longestStretch = (run: RecordedExercise): number =>
  repeatsIntervals(run) ? Math.max(0, ...numbersOf(withoutSlips(run), 'distance')) : (countedDistance(run) ?? 0)

function longRuns(workspace: Workspace, unitCode: string, { from, ...until }: Span): MeasuredValue[] {
  const inUnit = conversion('m', unitCode)
  if (!inUnit) return []
  const runs = listSessions(workspace, {
    where: [trainingsByExercise.is(...runningExerciseCodes)],
    ...until,
    ...(from && { from: new Date(Date.parse(from) - longRunMilliseconds).toISOString() }),
  }).map((training) => {
    const runsWithin = training.body.data.details.exercises.filter((exercise) =>
      runningExerciseCodes.includes(exercise.exerciseCode),
    )
    return { training, metres: Math.max(0, ...runsWithin.map(longestStretch)) }
  })
  return runs.flatMap(({ training, metres }) => {
    const end = Date.parse(training.at)
    const isShorter = runs.some((other) => {
      const age = end - Date.parse(other.training.at)
      return age > 0 && age < longRunMilliseconds && other.metres > metres
    })
    const counts = metres > 0 && !isShorter && (!from || end >= Date.parse(from))
    return counts ? { record: training, value: inUnit(metres), isSession: true } : []
  })
}

/** What was measured of a metric, oldest first: in recorded sessions where those tell it, else as a reading. */
export const measuredValues = (
  workspace: Workspace,
  { metricCode, unitCode }: { readonly metricCode: string; readonly unitCode: string },
  span: Span,
): MeasuredValue[] =>
  metricCode === 'long_run'
    ? longRuns(workspace, unitCode, span)
    : comparableReadings(workspace, metricCode, span).map((record) => ({ record, value: record.body.data.value }))
