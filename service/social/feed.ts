import { RecordingAudience, RecordingVisibility } from '@/contract/social/social'
import type { SharedSession } from '@/contract/social/socialReads'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { type RecordedExercise, type Training, trainings } from '../movement/trainings'
import { type Access, accessTo, sharedSince, visibilityOf } from './access'
import type { Answer, Asked, Circle } from './circle'
import { commentCount } from './comments'
import { kudosSummary } from './kudos'
import { nextPage, pageSize, recordInCursor } from './paging'
import { defaultAudiences, exerciseCodesOf } from './recordingVisibility'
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
  const comparableOf = access.owner === circle.me ? allExercisesOf : access.comparableOf
  return {
    person: circle.shown(access.owner),
    source: { profileRef: access.owner.profile.profileRef },
    occurrenceRef: occurrenceRefOf(training),
    occurredAt: training.at,
    date: formatZonedDate(training.at, access.workspace.person().timezone),
    exercises: sharedExercises(circle, { ...access, comparableOf }, training, exercises),
    nice: kudosSummary(circle, workout),
    commentCount: commentCount(circle, workout),
  }
}

export function readSession(circle: Circle, { source, occurrenceRef, scopeMode }: Asked<'session'>): Answer<'session'> {
  const workout = sharedWorkout(circle, circle.member(source), occurrenceRef, scopeMode)
  return { kind: 'session', item: shownSession(circle, workout), own: workout.owner === circle.account }
}

/** The workouts of those whom the person follows, and those of their own that anybody else can see. */
export function readFeed(circle: Circle, { cursor, limit = pageSize }: Asked<'feed'>): Answer<'feed'> {
  const { now } = circle.workspace
  const from = sharedSince(now)
  const span = { from, before: new Date(now.getTime() + 1).toISOString(), olderThan: recordInCursor(cursor) }
  const audienceOf = defaultAudiences(circle)
  function ownShared(training: Training) {
    const { visibility } = visibilityOf(circle.workspace, training.id)
    const audience = visibility === RecordingVisibility.Inherit ? audienceOf(exerciseCodesOf(training)) : visibility
    return audience === RecordingAudience.Private ? [] : allExercisesOf(training)
  }
  const seen = circle
    .visible()
    .filter((member) => member === circle.me || circle.follow(circle.account, member.account))
    .flatMap((member) => {
      const access = accessTo(circle, member)
      const exercisesOf = member === circle.me ? ownShared : access.exercisesOf
      return trainings
        .list(access.workspace, span)
        .map((training): Seen => ({ access, training, exercises: exercisesOf(training) }))
    })
    .filter(({ exercises }) => exercises.length > 0)
    .sort((a, b) => Date.parse(b.training.at) - Date.parse(a.training.at) || b.training.id - a.training.id)
  const { items, nextCursor } = nextPage(seen, limit, ({ training }) => `${training.at} ${training.id}`)
  return {
    kind: 'feed',
    generatedAt: now.toISOString(),
    items: items.map((item) => shownSession(circle, item)),
    nextCursor,
  }
}
