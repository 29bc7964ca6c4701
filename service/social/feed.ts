/*
 * Builds the answers for a single shared workout and for the feed of the members whom the reader
 * follows. Both routes first settle which exercises the reader may see, carry them with the access
 * and the training as a `Seen`, and leave the outward form to `shownSession`. The feed collects
 * from every followed member, sorts the lot into one order and cuts the page last, so kudos and
 * comments are counted for the workouts of that page alone.
 */
import type { SharedSession } from '@/contract/social/socialReads'
import { type RecordedExercise, type Training, trainings } from '../movement/trainings'
import { type Access, accessTo, sharedSince } from './access'
import type { Answer, Asked, Circle } from './circle'
import { commentCount } from './comments'
import { kudosSummary } from './kudos'
import { nextPage, pageSize, recordInCursor } from './paging'
import { occurrenceRefOf, sharedExercises } from './sharedExercises'
import { inView, sharedWorkout } from './workoutInView'

interface Seen {
  readonly access: Access
  readonly training: Training
  readonly exercises: readonly RecordedExercise[]
}

const allExercisesOf = ({ body }: Training) => body.data.details.exercises

function shownSession(circle: Circle, { access, training, exercises }: Seen): SharedSession {
  const workout = inView(circle, access.owner.account, training)
  // One's own workout is compared with all that was recorded, anyone else's through the access's
  // own `comparableOf`. The test compares objects, not account numbers, so `access.owner` must be
  // the same member object as `circle.me`.
  const comparableOf = access.owner === circle.me ? allExercisesOf : access.comparableOf
  return {
    person: circle.shown(access.owner),
    source: { profileRef: access.owner.profile.profileRef },
    occurrenceRef: occurrenceRefOf(training),
    occurredAt: training.at,
    date: access.workspace.dayOf(training.at),
    exercises: sharedExercises(circle, { ...access, comparableOf }, training, exercises),
    nice: kudosSummary(circle, workout),
    commentCount: commentCount(circle, workout),
  }
}

export function readSession(circle: Circle, { source, occurrenceRef, scopeMode }: Asked<'session'>): Answer<'session'> {
  const workout = sharedWorkout(circle, circle.member(source), occurrenceRef, scopeMode)
  return { kind: 'session', item: shownSession(circle, workout), own: workout.owner === circle.account }
}

/** The workouts of those whom the person follows. */
export function readFeed(circle: Circle, { cursor, limit = pageSize }: Asked<'feed'>): Answer<'feed'> {
  const { now } = circle.workspace
  const from = sharedSince(now)
  // The added millisecond puts the upper bound just after now: at 10:00:00.000 it is 10:00:00.001.
  const span = { from, before: new Date(now.getTime() + 1).toISOString(), olderThan: recordInCursor(cursor) }
  const seen = circle
    .visible()
    .filter((member) => circle.follow(circle.account, member.account))
    .flatMap((member) => {
      const access = accessTo(circle, member)
      return trainings
        .list(access.workspace, span)
        .map((training): Seen => ({ access, training, exercises: access.exercisesOf(training) }))
    })
    .filter(({ exercises }) => exercises.length > 0)
    .sort((a, b) => Date.parse(b.training.at) - Date.parse(a.training.at) || b.training.id - a.training.id)
  // The cursor has to name both sort keys, as two workouts may share an instant and then differ by
  // id alone. `recordInCursor` splits it at the space, so neither part may contain one.
  const { items, nextCursor } = nextPage(seen, limit, ({ training }) => `${training.at} ${training.id}`)
  return {
    kind: 'feed',
    generatedAt: now.toISOString(),
    items: items.map((item) => shownSession(circle, item)),
    nextCursor,
  }
}
