/*
 * Stores a person's routines as versioned records and carries out the commands that change them. A
 * change to a stored routine passes through `currentRoutine`, which refuses a missing routine or
 * an outdated version before anything is written. Saves and deletions then tell the planned
 * workouts, through `followRoutine` and `detachRoutine`. Apart from a deletion, the answer is read
 * back from storage, so it shows the routine as the next read would.
 */
import { randomUUID } from 'node:crypto'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { mergeGuidanceVariant } from '@/contract/exercises/guidance'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { SessionDomain } from '@/contract/records/timelineEntity'
import type {
  RoutineCommand,
  RoutineExercise,
  RoutineSave,
  RoutineSource,
  SavedRoutine,
} from '@/contract/workouts/routine'
import { builtinRoutines } from '../catalogue/builtinRoutines'
import { personExercises } from '../catalogue/personExercises'
import { routineCoverage } from '../catalogue/routineCoverage'
import { hevyRoutines } from '../outside/hevyRoutines'
import { detachRoutine, followRoutine } from '../plans/plannedWorkouts'
import { planItemKind } from '../plans/plans'
import { Refusal } from '../http/refusal'
import { kind, type Stored, type Workspace } from '../storage/workspace'
import { refusalFor } from '../wording/refusalFor'

/**
 * Holds just what the person decided. The id and the date belong to the record around it, while
 * labels, schema codes, upcoming sessions and coverage are worked out anew on each read by
 * `toSavedRoutine`.
 */
interface StoredRoutine {
  /**
   * Starts at 1 and rises by one with each save; clients send it back as `expectedVersion`.
   */
  version: number
  title: string
  notes?: string | undefined
  source: RoutineSource | null
  /**
   * The key tells two entries of the same exercise apart, which the exercise code can't do.
   */
  exercises: (RoutineExercise & { occurrenceKey: string })[]
}

/** Dated by its last change. */
export const routineKind = kind<StoredRoutine>('routine')

/**
 * `routine` is absent after a deletion. `preservedPlanItems` comes from `followRoutine` when a
 * stored routine is saved, and is empty in the other answers.
 */
export interface RoutineAnswer {
  routineId: number
  routine?: SavedRoutine
  preservedPlanItems: number[]
}

type Exercises = ReadonlyMap<string, ExerciseDefinition>

/** The latest changed first. */
export function savedRoutines(workspace: Workspace): SavedRoutine[] {
  const stored = workspace.list(routineKind, { newestFirst: true })
  // Spares a person without routines the reading of the catalogue and the plan.
  if (stored.length === 0) return []
  const exercises = personExercises(workspace)
  const upcoming = upcomingSessions(workspace)
  return stored.map((routine) => toSavedRoutine(routine, exercises, upcoming.get(routine.id)))
}

export function savedRoutine(workspace: Workspace, id: number): SavedRoutine | undefined {
  const stored = workspace.get(routineKind, id)
  return stored && toSavedRoutine(stored, personExercises(workspace), upcomingSessions(workspace).get(id))
}

export function applyRoutineCommand(workspace: Workspace, command: RoutineCommand): RoutineAnswer {
  switch (command.action) {
    case 'save':
      return saveRoutine(workspace, command.routine)
    case 'create_variation':
      return createVariation(workspace, command)
    case 'delete': {
      // Checks the version and fetches the exercises that `detachRoutine` needs, so it has to come
      // before the removal.
      const { body } = currentRoutine(workspace, command.routineId, command.expectedVersion)
      detachRoutine(workspace, command.routineId, body.exercises)
      workspace.remove(routineKind, command.routineId)
      return { routineId: command.routineId, preservedPlanItems: [] }
    }
    case 'refresh':
      return refreshRoutine(workspace, currentRoutine(workspace, command.routineId, command.expectedVersion))
  }
}

/** Adds a routine that comes from elsewhere, and answers its id. */
export function importRoutine(workspace: Workspace, routine: RoutineSave, source: RoutineSource | null): number {
  const { title, notes, exercises } = routine
  checkExercises(workspace, exercises)
  // No earlier exercises are passed to `withKeys`, so each entry gets a fresh key even if the
  // incoming one carries its own.
  return workspace.add(routineKind, workspace.now, { version: 1, title, notes, source, exercises: withKeys(exercises) })
}

/**
 * Fetches the routine again from the connected app and saves it over the stored one. The caller
 * has compared the version already.
 */
function refreshRoutine(workspace: Workspace, { id, body }: Stored<StoredRoutine>): RoutineAnswer {
  const remote = body.source?.provider === 'hevy' ? hevyRoutines.get(body.source.remoteId) : undefined
  if (!remote) {
    throw refusalFor(workspace, 422, {
      en: 'This routine has no connected app from which it could be imported again.',
      de: 'Zu dieser Routine ist keine App verbunden, aus der sie sich neu importieren ließe.',
    })
  }
  // Keys are left out, as they identify stored entries and say nothing about content. Inside the
  // array, JSON writes missing notes as null, so absent and null notes count as equal. The order
  // of properties does matter to the comparison.
  const contentOf = ({ title, notes, exercises }: RoutineSave) => [
    title,
    notes,
    exercises.map(({ occurrenceKey: _key, ...exercise }) => exercise),
  ]
  // Unchanged content must not be saved: that would raise the version, which makes other clients'
  // copies outdated, and move the routine to the top of the list.
  if (JSON.stringify(contentOf(remote)) === JSON.stringify(contentOf(body))) return answerFor(workspace, id)
  return saveRoutine(workspace, { ...remote, routineId: id })
}

/**
 * Without an id the routine is added as new; with one it replaces the stored content. The
 * exercises are checked first, so a refusal leaves the record and the plan untouched.
 */
export function saveRoutine(workspace: Workspace, routine: RoutineSave, source?: RoutineSource): RoutineAnswer {
  const { routineId, expectedVersion, title, notes, exercises } = routine
  if (routineId === undefined) return answerFor(workspace, importRoutine(workspace, routine, null))
  checkExercises(workspace, exercises)
  const current = currentRoutine(workspace, routineId, expectedVersion)
  // A routine at version 3 becomes version 4. The source survives unless the caller gives another,
  // so an edited import can still be refreshed.
  const body: StoredRoutine = {
    ...current.body,
    version: current.body.version + 1,
    title,
    notes,
    source: source ?? current.body.source,
    exercises: withKeys(exercises, current.body.exercises),
  }
  // The new date puts the routine first in `savedRoutines`.
  workspace.save(routineKind, current.id, body, workspace.now)
  // Takes the new version and the exercises with their final keys, so it must follow `withKeys`.
  const preservedPlanItems = followRoutine(workspace, { routineId, version: body.version }, body.exercises)
  return { ...answerFor(workspace, routineId), preservedPlanItems }
}

/**
 * Copies a ready-made routine into a saved one at version 1. The copy keeps the original's source
 * but gets its own keys, and later saves don't touch the original.
 */
function createVariation(
  workspace: Workspace,
  { code, expectedVersion, title, locale }: Extract<RoutineCommand, { action: 'create_variation' }>,
): RoutineAnswer {
  const language = locale ?? workspace.person().locale
  const original = builtinRoutines(language).find((routine) => routine.code === code)
  if (!original) throw new Refusal(404, 'This ready-made routine no longer exists.')
  // The person must copy what they saw: if they looked at version 2 and the catalogue now holds 3,
  // the copy is refused.
  if (original.version !== expectedVersion) {
    throw new Refusal(409, 'This ready-made routine has changed. Load it again before you copy it.')
  }
  const words = language === 'de' ? original.metadata.translations.de : original
  const id = workspace.add(routineKind, workspace.now, {
    version: 1,
    title: title ?? words.title,
    notes: words.notes,
    source: original.source,
    exercises: withKeys(original.exercises),
  })
  return answerFor(workspace, id)
}

const answerFor = (workspace: Workspace, routineId: number): RoutineAnswer => ({
  routineId,
  routine: savedRoutine(workspace, routineId),
  preservedPlanItems: [],
})

/**
 * Without an expected version the comparison is skipped and the latest state is returned. With
 * one, 3 against a stored 4 is refused with 409, so an edit made elsewhere isn't overwritten
 * unseen.
 */
export function currentRoutine(workspace: Workspace, id: number, expectedVersion?: number): Stored<StoredRoutine> {
  const routine = workspace.get(routineKind, id)
  if (!routine)
    throw refusalFor(workspace, 404, {
      en: 'This routine no longer exists.',
      de: 'Diese Routine gibt es nicht mehr.',
    })
  if (expectedVersion !== undefined && expectedVersion !== routine.body.version) {
    throw refusalFor(workspace, 409, {
      en: 'This routine was changed elsewhere. Load the saved version before you go on.',
      de: 'Diese Routine wurde an anderer Stelle geändert. Lade den gespeicherten Stand, bevor du weitermachst.',
    })
  }
  return routine
}

function checkExercises(workspace: Workspace, exercises: readonly RoutineExercise[]): void {
  const known = personExercises(workspace)
  for (const { exerciseCode, variant } of exercises) {
    const exercise = known.get(exerciseCode)
    // Also catches an unknown code, whose domain is undefined; the message then shows the code in
    // place of a label.
    if (exercise?.domain !== SessionDomain.Movement) {
      throw refusalFor(workspace, 422, {
        en: `A routine can’t hold the exercise “${exercise?.label ?? exerciseCode}”.`,
        de: `Die Übung „${exercise?.label ?? exerciseCode}“ kann nicht Teil einer Routine sein.`,
      })
    }
    // A variant is optional, but one that is named must exist. An exercise without variants
    // refuses any.
    if (variant !== undefined && !exercise.variants?.some(({ code }) => code === variant)) {
      throw new Refusal(422, `“${exercise.label}” has no variation “${variant}”.`)
    }
  }
}

/** An exercise that stays keeps its key; every other one gets a new one. */
function withKeys(
  exercises: readonly RoutineExercise[],
  before: StoredRoutine['exercises'] = [],
): StoredRoutine['exercises'] {
  // A key leaves the set once it is used, so it can't be given out twice. With a and b stored,
  // incoming keys a, a and none become a, new, new; a key that was never stored is replaced as
  // well.
  const free = new Set(before.map(({ occurrenceKey }) => occurrenceKey))
  return exercises.map(({ exerciseCode, variant, notes, prescription, occurrenceKey }) => ({
    exerciseCode,
    variant,
    notes,
    prescription,
    occurrenceKey: occurrenceKey !== undefined && free.delete(occurrenceKey) ? occurrenceKey : randomUUID(),
  }))
}

/**
 * An exercise that has left the catalogue doesn't break the routine: its code stands in for the
 * label, and it still counts as an entry for the coverage.
 */
function toSavedRoutine(
  { id, at, body }: Stored<StoredRoutine>,
  known: Exercises,
  upcoming: SavedRoutine['upcoming'] = [],
): SavedRoutine {
  const exercises = body.exercises.map((exercise) => ({ exercise, definition: known.get(exercise.exerciseCode) }))
  return {
    ...body,
    routineId: id,
    updatedAt: at,
    exercises: exercises.map(({ exercise, definition }) => ({
      ...exercise,
      label: definition?.label ?? exercise.exerciseCode,
      schemaCode: definition?.schema?.code ?? '',
    })),
    upcoming,
    coverage: routineCoverage(
      exercises.map(({ exercise, definition }) => {
        const variant = definition?.variants?.find(({ code }) => code === exercise.variant)
        return {
          guidance: mergeGuidanceVariant(definition?.guidance, variant?.guidance),
          prescription: exercise.prescription,
        }
      }),
    ),
  }
}

/**
 * Groups the pending sessions from now on by routine in a single pass over the plan, so a list of
 * routines needs no search per routine. Items without a routine, and those no longer pending, are
 * passed over.
 */
function upcomingSessions(workspace: Workspace): Map<number, SavedRoutine['upcoming']> {
  const sessions = new Map<number, SavedRoutine['upcoming']>()
  for (const { id, at, body } of workspace.list(planItemKind, { from: workspace.now.toISOString() })) {
    const routineId = body.workout?.routineId
    if (!routineId || body.status !== PlanItemStatus.Pending) continue
    const session = { planItemId: id, planId: body.planId, scheduledAt: at }
    sessions.set(routineId, [...(sessions.get(routineId) ?? []), session])
  }
  return sessions
}
