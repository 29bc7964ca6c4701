/*
 * Decides which workouts and comments a person may see, and hands them on together with the people
 * whose reactions may be shown. References are resolved to a WorkoutInView, either from the
 * person's own record or through the access to another member. Comments are checked on top of
 * their workout, and the functions for whole lists apply the same tests to names and references
 * kept elsewhere. Whatever may not be seen is refused in the same way as what does not exist.
 */
import { ScopeMode } from '@/contract/social/scopeMode'
import type { SocialRecordTarget } from '@/contract/social/social'
import type { RecordedExercise, Training } from '../movement/trainings'
import { Refusal } from '../http/refusal'
import type { Workspace } from '../storage/workspace'
import { recordingOf, sessionOf, shownRecording } from '../movement/sessions'
import { type Access, accessTo, tellViewers } from './access'
import { Circle, type Member, unavailable } from './circle'
import { ownTraining } from './recordingVisibility'
import { occurrenceRefOf } from './sharedExercises'

/** A workout that the viewer may see, with those people whose kudos and comments they may see on it. */
export interface WorkoutInView {
  /**
   * The account of the owner, not a profile reference.
   */
  readonly owner: number
  readonly training: Training
  /** What its kudos and comments refer to. */
  readonly session: number
  /**
   * Keyed by account, so that the author of a comment can be tested directly.
   */
  readonly people: ReadonlyMap<number, Member>
}

/**
 * Does not check whether the training may be seen; callers must have settled that.
 */
export const inView = (circle: Circle, owner: number, training: Training): WorkoutInView => ({
  owner,
  training,
  session: sessionOf(circle.workspace.of(owner), training.id),
  people: new Map(circle.visible(owner).map((member) => [member.account, member])),
})

/** As a parameter for `json_each`. */
export const accountsIn = ({ people }: WorkoutInView): string => JSON.stringify([...people.keys()])

export function sharedWorkout(
  circle: Circle,
  owner: Member,
  occurrenceRef: string,
  scopeMode: ScopeMode = ScopeMode.Available,
): WorkoutInView & { access: Access; exercises: readonly RecordedExercise[] } {
  const access = accessTo(circle, owner, { scopeMode })
  // Takes the digits at the start, so a reference that goes on after 123 still leads to record
  // 123. Fifteen digits at most stay below 2 to the power of 53, where Number is still exact.
  const id = /^\d{1,15}/.exec(occurrenceRef)?.[0]
  const named = id === undefined ? undefined : shownRecording(access.workspace, Number(id))
  // Owners get their recording as it is; for others, shownFor decides, and it may answer with a
  // training of another id.
  const training = named && owner !== circle.me ? access.shownFor(named) : named
  if (!training) throw unavailable()
  const exercises = owner === circle.me ? training.body.data.details.exercises : access.exercisesOf(training)
  // The bare id stands for the whole recording and so fits any of its exercises; a longer
  // reference must match one exercise exactly.
  const names = (exercise: RecordedExercise) => [id, occurrenceRefOf(training, exercise)].includes(occurrenceRef)
  // With another training in place of the named one, the reference could not match, so the test is
  // skipped. A named training without exercises to show is refused, since some is false for an
  // empty list.
  if (training.id === named?.id && !exercises.some(names)) throw unavailable()
  return { ...inView(circle, owner.account, training), access, exercises }
}

export const workoutAt = (circle: Circle, target: SocialRecordTarget): WorkoutInView =>
  'recordId' in target
    ? inView(circle, circle.account, ownTraining(circle, target.recordId))
    : sharedWorkout(circle, circle.member(target.source), target.occurrenceRef)

/** A comment is seen by whoever sees its workout, its author and the author of its thread. */
export function commentInView(circle: Circle, commentRef: string) {
  const row = circle.database.get(
    `SELECT c.*, record.account AS owner, ifnull(t.author, c.author) AS opener FROM social_comment c
     JOIN record ON record.id = c.session LEFT JOIN social_comment t ON t.id = c.thread WHERE c.ref = ?`,
    commentRef,
  )
  // Without a row the account becomes NaN, which matches no member, so a missing comment ends in
  // the same refusal.
  const owner = circle.members.get(Number(row?.['owner']))
  const training = owner && recordingOf(circle.workspace.of(owner.account), Number(row?.['session']))
  if (!row || !training) throw unavailable()
  const recordId = training.id
  // The record id as text is a reference to the whole recording, so another's workout passes
  // through all checks of sharedWorkout.
  const workout = owner === circle.me ? workoutAt(circle, { recordId }) : sharedWorkout(circle, owner, String(recordId))
  const author = Number(row['author'])
  // A reply disappears with the person who opened its thread, even if its own author is still
  // visible. For the opening comment both tests look at the same person.
  if (!workout.people.has(author) || !workout.people.has(Number(row['opener']))) throw unavailable()
  return {
    workout,
    author,
    id: Number(row['id']),
    thread: Number(row['thread'] ?? row['id']),
    body: String(row['body']),
  }
}

/** Which workouts of others the person may still see, of those named by their owner's profile and their record. */
export function workoutsStillSeen(workspace: Workspace, names: readonly string[]): ReadonlySet<string> {
  if (names.length === 0) return new Set()
  const circle = new Circle(workspace)
  const visible = circle.visible()
  // Keeps one access for each owner. Owners who are not visible are kept as undefined, which is
  // why has is asked below and not get.
  const accesses = new Map<string, Access | undefined>()
  function isSeen(name: string): boolean {
    // The same form that destinationOf builds: the owner's profile reference, a colon and the id
    // of the training.
    const [profileRef = '', recordId] = name.split(':')
    if (!accesses.has(profileRef)) {
      const owner = visible.find(({ profile }) => profile.profileRef === profileRef)
      accesses.set(profileRef, owner && accessTo(circle, owner, { scopeMode: ScopeMode.Available }))
    }
    const access = accesses.get(profileRef)
    const training = access && shownRecording(access.workspace, Number(recordId))
    return training !== undefined && access?.shownFor(training) !== undefined
  }
  // The names come back as they were passed in, so callers can look theirs up; repeated names fall
  // together.
  return new Set(names.filter(isSeen))
}

/** The words of those comments that the person sees, or still sees, by their references. */
export function commentsSeenBy(workspace: Workspace, commentRefs: readonly string[]): ReadonlyMap<string, string> {
  const seen = new Map<string, string>()
  if (commentRefs.length === 0) return seen
  const circle = new Circle(workspace)
  for (const commentRef of commentRefs) {
    try {
      seen.set(commentRef, commentInView(circle, commentRef).body)
    } catch (error) {
      // A refusal means that the comment is gone or hidden, and its reference is left out; any
      // other error is passed on.
      if (!(error instanceof Refusal)) throw error
    }
  }
  return seen
}

export function tellOfReaction(circle: Circle, { owner, training }: WorkoutInView): void {
  tellViewers(circle, owner, training)
  circle.outdated.add(owner)
}

/** Where a notification about a workout leads the person who gets it. */
export const destinationOf = (circle: Circle, { owner, training }: WorkoutInView, recipient: number) =>
  recipient === owner
    ? ({ kind: 'training-record', id: String(training.id) } as const)
    : ({ kind: 'social-session', id: `${circle.members.get(owner)?.profile.profileRef}:${training.id}` } as const)
