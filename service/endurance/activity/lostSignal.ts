import type { ActivityRoute } from '@/contract/endurance/activities'
import { sum } from '@/foundation/numbers/statistics'
import { streamBreakMilliseconds } from '@/foundation/training/activityStream'
import { totalOf } from '../../movement/fieldNumbers'
import { isImported } from '../../records/recordOrigin'
import type { EnduranceActivity } from '../enduranceActivities'
import { pausedSecondsOf } from './measuredActivity'

/** Whether time went on without a position. The clock of an own recording stands still in a pause, a source's doesn't. */
export function hasLostSignal({ training: { body }, exercise }: EnduranceActivity, { points }: ActivityRoute): boolean {
  const silences = points.map(({ elapsedMilliseconds, breakBefore }, index) =>
    breakBefore ? elapsedMilliseconds - (points[index - 1]?.elapsedMilliseconds ?? 0) : 0,
  )
  let paused = 0
  if (isImported(body)) paused = pausedSecondsOf(body, exercise) * 1000
  else {
    const end = (totalOf(exercise, 'duration') ?? 0) * 1000
    silences.push(points[0]?.elapsedMilliseconds ?? 0, end - (points.at(-1)?.elapsedMilliseconds ?? end))
  }
  return sum(silences.filter((silence) => silence > streamBreakMilliseconds)) - paused > streamBreakMilliseconds
}

/** A source measures the distance by other means as well, and a person who corrects it knows the whole way. */
export const isDistanceOfRoute = ({ training: { body }, exercise }: EnduranceActivity): boolean =>
  !isImported(body) && body.measured?.[exercise.number]?.distanceMeters === totalOf(exercise, 'distance')
