/*
 * Merges a workout that was edited here with the server's newer copy, against the base that both
 * came from. A value that is unchanged here gives way to the server's, and one that was changed
 * here wins; lists are matched by key, from the session down through exercises to sets.
 * `mergeDevices` runs that merge first and then looks at the three originals again for sets that
 * were done twice. `sharingUnchanged` stands apart: it compares two finished sessions to keep
 * object identity.
 */
import { copySession } from '@/contract/workouts/sessionCopy'
import { completedSets } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise, WorkoutSession, WorkoutSet } from '@/contract/workouts/workoutSession'
import { isNonDefaultSetRole } from '@/features/recording/fields/setRole'
import { jsonEqual } from '@/foundation/storage/json'

// Three-way merges: `base` is the copy that the edits here started from, `remote` the server's newer one.

export const mergeValue = <Value>(base: Value, local: Value, remote: Value): Value =>
  jsonEqual(local, base) ? remote : local

/** The local order wins; what the server added follows, and what was removed here stays removed. */
export function mergeKeyedList<Item extends { key: string }>(
  base: Item[],
  local: Item[],
  remote: Item[],
  mergeItem: (base: Item, local: Item, remote: Item) => Item,
): Item[] {
  if (jsonEqual(local, base)) return remote
  const find = (list: Item[], { key }: Item) => list.find((item) => item.key === key)
  // An item that is gone on the server stays if it is still here, even unchanged: base 'a b',
  // local 'a1 b', remote 'a' gives 'a1 b'.
  const kept = local.map((item) => {
    const [before, there] = [find(base, item), find(remote, item)]
    return before && there ? mergeItem(before, item, there) : item
  })
  // The test against `base` is what keeps a removal: an item the base knew but the local list
  // lacks was removed here, not added there.
  return [...kept, ...remote.filter((item) => !find(base, item) && !find(local, item))]
}

/**
 * Starts from the server's copy, so whatever `members` does not name, such as the session's
 * `version`, is the server's.
 */
function mergeMembers<Item>(base: Item, local: Item, remote: Item, members: readonly (keyof Item)[]): Item {
  const merged = { ...remote }
  for (const member of members) {
    const value = mergeValue(base[member], local[member], remote[member])
    // Writing only real differences adds no key with the value undefined that the server's copy
    // does not have.
    if (value !== remote[member]) merged[member] = value
  }
  return merged
}

export const mergeEntry = (base: WorkoutSet, local: WorkoutSet, remote: WorkoutSet): WorkoutSet =>
  mergeMembers(base, local, remote, ['values', 'label', 'notes', 'externalUrl', 'project', 'finishedAt', 'completedAt'])

const exerciseMembers = [
  'exerciseCode',
  'variant',
  'description',
  'location',
  'skipped',
  'values',
  'activity',
  'recording',
  'guide',
] as const

export function mergeExercise(base: WorkoutExercise, local: WorkoutExercise, remote: WorkoutExercise): WorkoutExercise {
  // Replaced on one side and trained on the other: merged, the sets would be gone or count for the replacement.
  const trained = [local, remote].filter((side) => completedSets(side).length > 0)
  // With sets done on exactly one side, that side is taken whole, so `trained[0]` may be the local
  // or the remote one. If both sides trained, or the base already had done sets, the normal merge
  // applies.
  if (local.exerciseCode !== remote.exerciseCode && completedSets(base).length === 0 && trained[0] && !trained[1])
    return trained[0]
  return {
    ...mergeMembers(base, local, remote, exerciseMembers),
    sets: mergeKeyedList(base.sets, local.sets, remote.sets, mergeEntry),
  }
}

const sessionMembers = [
  'notes',
  'title',
  'rest',
  'status',
  'pausedAt',
  'pausedMilliseconds',
  'elapsedResetSeconds',
] as const

export const mergeSession = (base: WorkoutSession, local: WorkoutSession, remote: WorkoutSession): WorkoutSession =>
  copySession({
    ...mergeMembers(base, local, remote, sessionMembers),
    exercises: mergeKeyedList(base.exercises, local.exercises, remote.exercises, mergeExercise),
  })

const told = ({ values }: WorkoutSet) => values.filter(isNonDefaultSetRole)
/**
 * Compared without regard to order, since the two devices may list the same values differently.
 */
const tellSame = (one: WorkoutSet, other: WorkoutSet) =>
  told(one).length === told(other).length &&
  told(one).every((value) => told(other).some((candidate) => jsonEqual(candidate, value)))

/** Merges with another device. One set that was done differently on both stays as two: the person knows which is right. */
export function mergeDevices(
  base: WorkoutSession,
  local: WorkoutSession,
  remote: WorkoutSession,
  uuid: () => string,
): WorkoutSession {
  const merged = mergeSession(base, local, remote)
  const exercises = merged.exercises.map((exercise) => {
    const setsIn = (session: WorkoutSession) => session.exercises.find(({ key }) => key === exercise.key)?.sets ?? []
    const sets = exercise.sets.flatMap((set) => {
      const [before, there] = [base, remote].map((session) => setsIn(session).find(({ key }) => key === set.key))
      // Two different performances need all of this: done on both sides, not yet done in the base,
      // at different times and with different values. Equal times mean the same completion coming
      // back from the server.
      const isOther =
        set.completedAt &&
        there?.completedAt &&
        !before?.completedAt &&
        set.completedAt !== there.completedAt &&
        !tellSame(set, there)
      // The server's set goes first under a fresh key, as keys must stay unique in the list. It
      // gives up its `prescriptionIndex`, so only the local set stands for the planned one.
      return isOther ? [{ ...there, key: uuid(), prescriptionIndex: undefined }, set] : [set]
    })
    return { ...exercise, sets }
  })
  return { ...merged, exercises }
}

/** `next`, but with the very objects of `shown` wherever nothing has changed: only what did change is drawn again. */
export function sharingUnchanged(shown: WorkoutSession | null, next: WorkoutSession): WorkoutSession {
  if (shown?.sessionId !== next.sessionId) return next
  const kept = <Value>(before: Value | undefined, after: Value) =>
    before !== undefined && jsonEqual(before, after) ? before : after
  const exercises = next.exercises.map((exercise) => {
    const before = shown.exercises.find(({ key }) => key === exercise.key)
    if (!before || jsonEqual(before, exercise)) return before ?? exercise
    // Sets are paired by position, not by key: one put in at the front makes those behind it new
    // objects, which costs drawing but never shows a stale set.
    return { ...exercise, sets: exercise.sets.map((set, position) => kept(before.sets[position], set)) }
  })
  return {
    ...next,
    exercises,
    snapshot: kept(shown.snapshot, next.snapshot),
    definitions: kept(shown.definitions, next.definitions),
    previous: kept(shown.previous, next.previous),
    bests: kept(shown.bests, next.bests),
    scales: kept(shown.scales, next.scales),
  }
}
