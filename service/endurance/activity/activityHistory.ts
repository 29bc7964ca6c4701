/*
 * Compares a run or ride with sessions of the same sport that came before it. Each activity is
 * first reduced to one shape holding its name, totals, outline and efforts; the outlines then pick
 * out the similar routes, and the efforts of all, its own included, compete for the best times.
 * The result is undefined for other sports and when no earlier session is left.
 */
import type { EnduranceActivityDetail } from '@/contract/endurance/activities'
import { EnduranceSport, enduranceSportForExercise } from '@/contract/endurance/sports'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { totalOf } from '../../movement/fieldNumbers'
import { listSessions, othersOf } from '../../movement/sessions'
import { trainingsByExercise } from '../../movement/trainings'
import type { Workspace } from '../../storage/workspace'
import { activitiesOf, type EnduranceActivity, timesOf } from '../enduranceActivities'
import { isSameRoute } from './activityRoute'
import { activityDigest, idOfActivity } from './activitySeries'
import { fastestOfEach } from './bestEfforts'
import { bestEffortsOf } from './measuredActivity'

type History = NonNullable<EnduranceActivityDetail['history']>

const comparedSports: readonly EnduranceSport[] = [EnduranceSport.Running, EnduranceSport.Cycling]
const mostExamined = 20
const mostSimilar = 5

/** The activity beside the ones before it: those on the same route, and the best times of them all. */
export function activityHistory(workspace: Workspace, activity: EnduranceActivity): History | undefined {
  const sport = enduranceSportForExercise(activity.exercise.exerciseCode)
  if (!sport || !comparedSports.includes(sport.sport)) return undefined
  // All exercise codes of the sport count, so an earlier session need not carry the same code as
  // this one.
  const span = { before: activity.training.at, where: [trainingsByExercise.is(...sport.exerciseCodes)] }
  const ofSameSession = new Set(othersOf(workspace, activity.training.id).map(({ id }) => id))
  // Two more than are examined: even if the filter drops one, a twenty-first remains to tell that
  // more are available.
  const earlier = listSessions(workspace, { ...span, newestFirst: true, limit: mostExamined + 2 }).filter(
    ({ id }) => !ofSameSession.has(id),
  )
  if (earlier.length === 0) return undefined
  const { timezone } = workspace.person()

  function examine(other: EnduranceActivity) {
    const { id: recordId, at, body } = other.training
    const instanceId = idOfActivity(other)
    const date = formatZonedDate(at, timezone)
    return {
      named: { instanceId, recordId, date, label: body.data.title, sourceLabel: body.source?.label ?? null },
      distanceMeters: totalOf(other.exercise, 'distance'),
      elapsedSeconds: timesOf(other).elapsedSeconds,
      outline: activityDigest(workspace, instanceId)?.outline ?? [],
      efforts: bestEffortsOf(other.training.body, other.exercise),
    }
  }
  const own = examine(activity)
  // The limit counts sessions, while `examinedRuns` counts the activities found in them.
  const others = activitiesOf(earlier.slice(0, mostExamined), sport.sport).map(examine)

  // `fastestOfEach` sorts stably and keeps the first of equals, so the order decides ties: with
  // 1000 m in 240 s both then and now, the older activity is named.
  const oldestFirst = [own, ...others].reverse()
  return {
    examinedRuns: others.length,
    moreAvailable: earlier.length > mostExamined,
    similarRoutes: others
      .filter(({ outline }) => isSameRoute(own.outline, outline))
      .slice(0, mostSimilar)
      .map(({ named, distanceMeters, elapsedSeconds }) => ({
        ...named,
        distanceMeters,
        elapsedSeconds,
        elapsedDifferenceSeconds:
          elapsedSeconds === null || own.elapsedSeconds === null ? null : elapsedSeconds - own.elapsedSeconds,
      })),
    bestEfforts: fastestOfEach(
      oldestFirst.flatMap(({ named, efforts }) => efforts.map((effort) => ({ ...named, ...effort }))),
    ),
  }
}
