import { ScopeMode } from '@/contract/social/scopeMode'
import { emptyShareScope, FollowComponent, type ShareScope } from '@/contract/social/shareScope'
import { RecordingVisibility } from '@/contract/social/social'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { personExercises } from '../catalogue/personExercises'
import type { RecordedExercise, Training } from '../movement/trainings'
import { areTwins, recordingsAround, twinsOf, withoutTwins } from '../movement/twins'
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
  /** None where another recording of the same session is shown. */
  exercisesOf(training: Training): RecordedExercise[]
  /** The recording of the same session that the viewer sees, be it this one or another. */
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

export function visibilityOf({ database }: Workspace, recordId: number) {
  const row = database.get('SELECT visibility, revision FROM social_visibility WHERE record = ?', recordId)
  const visibility = Object.values(RecordingVisibility).find((value) => value === row?.['visibility'])
  return { visibility: visibility ?? RecordingVisibility.Inherit, revision: Number(row?.['revision'] ?? 0) }
}

const isPrivateRecording = (workspace: Workspace, { id }: Training): boolean =>
  visibilityOf(workspace, id).visibility === RecordingVisibility.Private

/** What is kept private doesn't come to light with another recording of the same session. */
export const hasPrivateTwin = (workspace: Workspace, training: Training): boolean =>
  twinsOf(workspace, training).some((twin) => isPrivateRecording(workspace, twin))

/** Whoever has cheered or commented finds it again, whatever recording is imported later. */
export const isTalkedAbout = ({ database }: Workspace, recordId: number): boolean =>
  database.get(
    'SELECT 1 FROM social_kudos WHERE record = ?1 UNION ALL SELECT 1 FROM social_comment WHERE record = ?1 LIMIT 1',
    recordId,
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

  /** What the share holds of a recording, whatever others there are of the same session. */
  function sharedOf(training: Training): RecordedExercise[] {
    const { visibility } = visibilityOf(workspace, training.id)
    if (visibility === RecordingVisibility.Public) {
      return training.body.data.details.exercises.filter(({ exerciseCode }) => exercises.has(exerciseCode))
    }
    const isShared = visibility === RecordingVisibility.Inherit && training.at >= sharedSince(workspace.now)
    return isShared ? within(seen.history, training) : []
  }

  function shownFor(training: Training): Training | undefined {
    if (sharedOf(training).length === 0 || hasPrivateTwin(workspace, training)) return undefined
    const shared = recordingsAround(workspace, training).filter((recording) => sharedOf(recording).length > 0)
    const shown = withoutTwins(shared, (recording) => isTalkedAbout(workspace, recording.id)).map(({ id }) => id)
    const recordings = shared.filter(({ id }) => shown.includes(id))
    return recordings.find(({ id }) => id === training.id) ?? recordings.find((other) => areTwins(training, other))
  }

  const exercisesOf = (training: Training) => (shownFor(training)?.id === training.id ? sharedOf(training) : [])

  const comparableOf = (training: Training) =>
    isPrivateRecording(workspace, training) || hasPrivateTwin(workspace, training)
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
