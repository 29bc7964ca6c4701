import { ScopeMode } from '@/contract/social/scopeMode'
import { emptyShareScope, FollowComponent, type ShareScope } from '@/contract/social/shareScope'
import { RecordingVisibility } from '@/contract/social/social'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { personExercises } from '../catalogue/personExercises'
import type { RecordedExercise, Training } from '../movement/trainings'
import { sessionOf, shownRecording } from '../movement/sessions'
import type { Workspace } from '../storage/workspace'
import { Circle, type Follow, type Member, unavailable } from './circle'
import { componentOf, type Exercises, intersection, lists, union } from './scopes'

type ByComponent = Readonly<Record<FollowComponent, ShareScope>>

export interface Access {
  readonly owner: Member
  readonly workspace: Workspace
  readonly exercises: Exercises
  readonly follow: Follow | undefined
  readonly isPrivate: boolean
  /** All that the owner lets the viewer see. */
  readonly available: ByComponent
  /** What of it the viewer asked for. */
  readonly seen: ByComponent
  /** None where another recording of the same session counts. */
  exercisesOf(training: Training): RecordedExercise[]
  /** The recording that stands for the same session, if the viewer sees it. */
  shownFor(training: Training): Training | undefined
  /** What a best may be measured against: all that the owner's scopes share, however old. */
  comparableOf(training: Training): readonly RecordedExercise[]
}

export interface Viewing {
  readonly scopeMode?: ScopeMode | undefined
  /** Stands in for the public scope, and only for the owner. */
  readonly previewScope?: ShareScope | undefined
}

/** How far back a scope reaches, so that counting through references doesn't bring out the years before. */
export const sharedSince = (now: Date): string => new Date(now.getTime() - 30 * dayMilliseconds).toISOString()

/** It holds for the session, whichever of its recordings is asked for. */
export function visibilityOf(workspace: Workspace, recordId: number) {
  const sql = 'SELECT visibility, revision FROM social_visibility WHERE session = ?'
  const row = workspace.database.get(sql, sessionOf(workspace, recordId))
  const visibility = Object.values(RecordingVisibility).find((value) => value === row?.['visibility'])
  return { visibility: visibility ?? RecordingVisibility.Inherit, revision: Number(row?.['revision'] ?? 0) }
}

/** What people have said stays with a session, so what only a tick has recorded of it can be brought back. */
export const isTalkedAbout = (workspace: Workspace, recordId: number): boolean =>
  workspace.database.get(
    'SELECT 1 FROM social_kudos WHERE session = ?1 UNION ALL SELECT 1 FROM social_comment WHERE session = ?1 LIMIT 1',
    sessionOf(workspace, recordId),
  ) !== undefined

const byComponent = (scopeOf: (component: FollowComponent) => ShareScope): ByComponent => ({
  history: scopeOf(FollowComponent.History),
  targets: scopeOf(FollowComponent.Targets),
})

/**
 * Decides what one person may see of another; every read of another's data begins here. An invitation grants nothing
 * until it has become a private share, and following only narrows. Owners see themselves as a stranger would.
 */
export function accessTo(circle: Circle, owner: Member, { scopeMode, previewScope }: Viewing = {}): Access {
  if (!circle.visible().includes(owner)) throw unavailable()
  const workspace = circle.workspace.of(owner.account)
  const exercises = personExercises(workspace)
  const toEveryone = (owner.account === circle.account && previewScope) || owner.profile.publicScope
  const toViewer = circle.privateShare(owner.account, circle.account)
  const available = byComponent((component) =>
    union(componentOf(toEveryone, component), componentOf(toViewer ?? emptyShareScope(), component)),
  )
  const follow = circle.follow(circle.account, owner.account)
  const selection = scopeMode === ScopeMode.Available ? null : follow?.selection
  const seen = selection
    ? {
        history: intersection(available.history, selection.historyScope, exercises),
        targets: intersection(available.targets, selection.targetScope, exercises),
      }
    : available

  const within = (scope: ShareScope, { body }: Training) =>
    body.data.details.exercises.filter(({ exerciseCode }) => {
      const exercise = exercises.get(exerciseCode)
      return exercise && lists(scope[exercise.domain], exercise)
    })

  function exercisesOf(training: Training): RecordedExercise[] {
    if (training.body.isLeftOut) return []
    const { visibility } = visibilityOf(workspace, training.id)
    if (visibility === RecordingVisibility.Public) {
      return training.body.data.details.exercises.filter(({ exerciseCode }) => exercises.has(exerciseCode))
    }
    const isShared = visibility === RecordingVisibility.Inherit && training.at >= sharedSince(workspace.now)
    return isShared ? within(seen.history, training) : []
  }

  function shownFor(training: Training): Training | undefined {
    const shown = shownRecording(workspace, training.id) ?? training
    return exercisesOf(shown).length > 0 ? shown : undefined
  }

  const comparableOf = (training: Training) =>
    visibilityOf(workspace, training.id).visibility === RecordingVisibility.Private
      ? []
      : within(available.history, training)

  const isPrivate = toViewer !== null
  return { owner, workspace, exercises, follow, isPrivate, available, seen, exercisesOf, shownFor, comparableOf }
}

/** To anyone who can't see a workout, even a signal without content would tell that there is one. */
export function tellViewers(circle: Circle, owner: number, training: Training): void {
  circle.tell(owner)
  for (const account of circle.audienceOf(owner)) {
    const theirs = new Circle(circle.workspace.of(account))
    const member = theirs.visible().find((one) => one.account === owner)
    const access = member && accessTo(theirs, member, { scopeMode: ScopeMode.Available })
    if (access?.shownFor(training)) circle.tell(account)
  }
}
