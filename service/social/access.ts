import { emptyShareScope, FollowComponent, type ShareScope } from '@/contract/social/shareScope'
import { RecordingVisibility, ScopeMode } from '@/contract/social/social'
import { personExercises } from '../catalogue/personExercises'
import type { RecordedExercise, Training } from '../movement/trainings'
import type { Workspace } from '../storage/workspace'
import { type Circle, type Follow, type Member, unavailable } from './circle'
import { visibilityOf } from './recordingVisibility'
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
  exercisesOf(training: Training): RecordedExercise[]
}

export interface Viewing {
  readonly scopeMode?: ScopeMode | undefined
  /** Stands in for the public scope, and only for the owner. */
  readonly previewScope?: ShareScope | undefined
}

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

  function exercisesOf({ id, body }: Training): RecordedExercise[] {
    const { visibility } = visibilityOf(workspace, id)
    if (visibility === RecordingVisibility.Private) return []
    return body.data.details.exercises.filter(({ exerciseCode }) => {
      const exercise = exercises.get(exerciseCode)
      return exercise && (visibility === RecordingVisibility.Public || lists(seen.history[exercise.domain], exercise))
    })
  }

  return { owner, workspace, exercises, follow, isPrivate: toViewer !== null, available, seen, exercisesOf }
}
