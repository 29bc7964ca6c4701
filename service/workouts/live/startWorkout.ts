/*
 * Builds the first state of a live workout from what it is started from: loose exercises, a saved
 * or built-in routine, a plan item or a climbing session. outlineOf brings these sources into one
 * shape and refuses routines and plan items whose version has moved on. newWorkout then fixes the
 * outline as a snapshot and derives from it the exercises that will be worked on. Both share their
 * keys, so that the finish can look up what was planned. Nothing is stored here; the caller
 * receives the complete object.
 */
import { randomUUID } from 'node:crypto'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { entryPlannedValues, migratePrescription, type Prescription } from '@/contract/exercises/prescription'
import { CompletionKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlannedExercise, WorkoutBlock } from '@/contract/sync/planItem'
import { isGuidedExercise } from '@/contract/workouts/guidedExercises'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import type { WorkoutExercise, WorkoutSet, WorkoutSnapshotEntry } from '@/contract/workouts/workoutSession'
import { WorkoutSessionErrorCode } from '@/contract/workouts/workoutSessionError'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import { builtinRoutines } from '../../catalogue/builtinRoutines'
import { personExercises } from '../../catalogue/personExercises'
import { currentClimbingSession } from '../../climbing/climbingSessions'
import { Refusal } from '../../http/refusal'
import { planItemKind, type StoredPlanItem } from '../../plans/plans'
import { savedRoutine } from '../../routines/savedRoutines'
import type { Workspace } from '../../storage/workspace'
import { clip } from '../../wording/texts'
import { previousSets } from '../exerciseRecording'
import { requireDefinition } from '../recordSession'
import { refusalFor } from '../../wording/refusalFor'
import type { StoredWorkout } from './liveWorkouts'

/**
 * newWorkout assigns the key and treats a missing prescription as an empty one, so a source need
 * not supply either.
 */
type Planned = Omit<WorkoutSnapshotEntry, 'key' | 'prescription'> & { prescription?: Prescription }

interface Outline {
  title: string
  instructions?: string
  exercises: readonly Planned[]
}

/** The plan item of a workout, as long as it is what the workout started from. */
export function unchangedPlanItem(
  workspace: Workspace,
  { planItemId, expectedStateVersion }: Extract<WorkoutStartSource, { kind: 'plan' }>,
): StoredPlanItem {
  // A missing item has no stateVersion and therefore fails the first comparison, so it is refused
  // with the same conflict as a changed one. An empty list of outcome records does not count as
  // completed.
  const item = workspace.get(planItemKind, planItemId)?.body
  if (
    item?.stateVersion !== expectedStateVersion ||
    item.status === PlanItemStatus.Cancelled ||
    item.outcomeRecordIds?.length
  ) {
    throw refusalFor(
      workspace,
      409,
      {
        en: 'The planned session was changed or completed elsewhere.',
        de: 'Die geplante Einheit wurde an anderer Stelle geändert oder abgeschlossen.',
      },
      WorkoutSessionErrorCode.WorkoutPlanConflict,
    )
  }
  return item
}

/** An exercise that is planned by its time or its repetitions alone has one such set for each round of its block. */
function roundsOf({ completionKind, completionValue, completionUnit }: PlannedExercise, rounds: number): Prescription {
  // Durations are planned in seconds, so 5 min becomes 300. With any other unit, or none, the
  // factor is undefined and a duration yields no value.
  const seconds = { s: 1, min: 60 }[completionUnit ?? '']
  const values =
    completionValue === null
      ? []
      : completionKind === CompletionKind.Repetitions
        ? [{ fieldCode: 'repetitions', value: completionValue }]
        : completionKind === CompletionKind.Duration && seconds
          ? [{ fieldCode: 'duration', value: completionValue * seconds }]
          : []
  // Twelve repetitions in a block of three rounds give three entries of 12. Several rounds without
  // a usable value still give that many empty entries, whereas a single such round gives an empty
  // prescription.
  return values.length > 0 || rounds > 1 ? { entries: Array.from({ length: rounds }, () => ({ values })) } : {}
}

function plannedIn(
  { exercises, repeatCount }: WorkoutBlock,
  catalogue: ReadonlyMap<string, ExerciseDefinition>,
): Planned[] {
  return exercises.map((exercise) => {
    const { exerciseCode, completionKind, completionValue, completionUnit, hangboard, prescription } = exercise
    // A guided exercise gets no rounds as sets; its repeatCount travels in guidedSettings instead.
    const hasSets = catalogue.get(exerciseCode)?.entryKind === 'set' && !isGuidedExercise(exerciseCode)
    // A prescription that the plan spells out wins over the rounds, and repeatCount is then not
    // applied to it.
    return {
      exerciseCode,
      notes: exercise.description ?? undefined,
      prescription: prescription ?? (hasSets ? roundsOf(exercise, repeatCount) : {}),
      plannedExerciseInstanceId: Number(exercise.plannedExerciseInstanceId),
      ...(isGuidedExercise(exerciseCode) && {
        guidedSettings: { completionKind, completionValue, completionUnit, repeatCount },
        hangboard,
      }),
    }
  })
}

/**
 * Existence is checked before the version, so a deleted routine gives 404 and a changed one 409.
 * The versions must be equal; a higher one is refused like a lower one. Callers can take the
 * result apart directly, since undefined is ruled out.
 */
function current<Routine extends { version: number }>(
  workspace: Workspace,
  routine: Routine | undefined,
  version: number,
): Routine {
  if (!routine)
    throw refusalFor(workspace, 404, {
      en: 'This routine no longer exists.',
      de: 'Diese Routine gibt es nicht mehr.',
    })
  if (routine.version !== version)
    throw refusalFor(workspace, 409, {
      en: 'This routine has changed. Open it again to start it.',
      de: 'Diese Routine wurde geändert. Öffne sie erneut, um sie zu starten.',
    })
  return routine
}

function outlineOf(workspace: Workspace, source: WorkoutStartSource): Outline {
  switch (source.kind) {
    case 'exercises':
      return source
    case 'routine': {
      const { title, notes, exercises } = current(workspace, savedRoutine(workspace, source.routineId), source.version)
      return { title, instructions: notes, exercises }
    }
    case 'builtin': {
      const { locale } = workspace.person()
      const routine = current(
        workspace,
        builtinRoutines(locale).find(({ code }) => code === source.code),
        source.version,
      )
      // Only the title and the notes depend on the language. The exercises come from the routine
      // itself either way.
      const { title, notes } = locale === 'de' ? routine.metadata.translations.de : routine
      return { title, instructions: notes, exercises: routine.exercises }
    }
    case 'plan': {
      const { title, workout, variants } = unchangedPlanItem(workspace, source)
      if (!workout) throw new Refusal(422, 'This plan item has no exercises to start.')
      const catalogue = personExercises(workspace)
      // The notes of all blocks follow the summary, separated by blank lines; a block without
      // notes adds nothing, not even a gap.
      const instructions = [workout.summary, ...workout.blocks.flatMap(({ notes }) => notes ?? [])].join('\n\n')
      // The blocks are flattened into one list in their order. The chosen variants are keyed by
      // the instance id as text, but plannedIn has turned that id into a number, hence the String
      // call.
      const exercises = workout.blocks
        .flatMap((block) => plannedIn(block, catalogue))
        .map((exercise) => ({ ...exercise, variant: variants?.[String(exercise.plannedExerciseInstanceId)] }))
      return { title, instructions, exercises }
    }
    case 'climbing_session': {
      const { title, description, exerciseCode, prescription } = currentClimbingSession(
        workspace,
        source.templateId,
        source.version,
      )
      return { title, instructions: description, exercises: [{ exerciseCode, prescription }] }
    }
  }
}

function plannedSets(
  workspace: Workspace,
  { exerciseCode, variant, prescription }: WorkoutSnapshotEntry,
): WorkoutSet[] {
  // An empty list is deliberate for guided exercises, whereas any other exercise without planned
  // entries starts with one open set to fill in.
  if (isGuidedExercise(exerciseCode)) return []
  if (!prescription.entries) return [{ key: randomUUID(), values: [], completedAt: null }]
  // Within a range, last time's repetitions are the better guess; the app fills them in.
  const isKnown = previousSets(workspace, exerciseCode, variant).length > 0
  // prescriptionIndex records which entry of the prescription a set came from. Without earlier
  // sets, entryPlannedValues supplies the starting values; otherwise the entry's own values are
  // taken as they are.
  return prescription.entries.map((entry, prescriptionIndex) => ({
    key: randomUUID(),
    prescriptionIndex,
    values: isKnown ? entry.values : entryPlannedValues(entry),
    label: entry.label,
    completedAt: null,
  }))
}

export function newWorkout(workspace: Workspace, sessionId: string, source: WorkoutStartSource): StoredWorkout {
  const { title, instructions, exercises: planned } = outlineOf(workspace, source)
  const catalogue = personExercises(workspace)
  // The label is copied from the catalogue, and a code without a definition is left to
  // requireDefinition before any exercise is built. Prescriptions pass through migratePrescription
  // here, so the exercises below must be derived from the snapshot and not from the planned list.
  const snapshot = planned.map(
    ({
      exerciseCode,
      variant,
      notes,
      prescription = {},
      plannedExerciseInstanceId,
      guidedSettings,
      hangboard,
    }): WorkoutSnapshotEntry => ({
      key: randomUUID(),
      exerciseCode,
      variant,
      label: requireDefinition(catalogue, exerciseCode).label,
      notes,
      prescription: migratePrescription(prescription),
      plannedExerciseInstanceId,
      guidedSettings,
      hangboard,
    }),
  )
  const exercises = snapshot.map((entry): WorkoutExercise => ({
    key: entry.key,
    exerciseCode: entry.exerciseCode,
    variant: entry.variant,
    values: entry.prescription.values ?? [],
    sets: plannedSets(workspace, entry),
    skipped: false,
  }))
  // One reading of the clock serves both startedAt and updatedAt, so they are equal in a new
  // workout.
  const now = workspace.now.toISOString()
  return {
    sessionId,
    version: 1,
    status: WorkoutStatus.Active,
    source,
    title: clip(title, 160),
    instructions,
    startedAt: now,
    updatedAt: now,
    pausedAt: null,
    exercises,
    snapshot,
    rest: null,
  }
}
