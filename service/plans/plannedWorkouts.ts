/*
 * Builds the workout of a planned session from its exercises and keeps stored items in step with
 * the routine they came from. The content is checked against the person's catalogue and summed up
 * once, and the id-dependent fields are left to a function, as an item's exercises are numbered
 * after its id. Following a routine rebuilds open items through the same path. Detaching one only
 * cuts the references and leaves the exercises in place.
 */
import { EntryKind } from '@/contract/exercises/exerciseFields'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { CompletionKind, PlanItemStatus, SessionFocus, WorkoutBlockKind } from '@/contract/records/vocabulary'
import type { PlannedExercise } from '@/contract/sync/planItem'
import { isGuidedExercise } from '@/contract/workouts/guidedExercises'
import type { PlanExercise } from '@/contract/workouts/planCommand'
import type { RoutineReference } from '@/contract/workouts/routine'
import { sum } from '@/foundation/numbers/statistics'
import { plannedNumber, sessionDurationEstimate } from '@/foundation/planning/sessionDuration'
import { personExercises } from '../catalogue/personExercises'
import { Refusal } from '../http/refusal'
import { clip } from '../wording/texts'
import type { Workspace } from '../storage/workspace'
import { planItemKind, planItemsByRoutine, planKind, plansByRoutine, type StoredPlanItem } from './plans'

/** What is done in one planned session. */
export interface SessionContent {
  readonly title: string
  readonly notes?: string | undefined
  readonly exercises: readonly (PlanExercise & { readonly notes?: string | undefined })[]
  readonly routine?: RoutineReference | undefined
}

const minutesInDay = 1440
/** A planned exercise is numbered after its item, beyond the numbers that other plans hand out. */
const instanceIdOf = (itemId: number, position: number) => String(1_000_000_000 + itemId * 100 + position)

/** A practice is planned in minutes. */
function guidedSeconds({ values }: PlanExercise['prescription']): number {
  // The minutes win over a duration in seconds: a practice_duration of 5 gives 300. With neither
  // field the answer is 0, and a negative number is raised to 0.
  const minutes = plannedNumber(values, 'practice_duration')
  return Math.max(0, minutes === undefined ? (plannedNumber(values, 'duration') ?? 0) : Math.round(minutes * 60))
}

/** Turns the content into the fields of an item, once the item has its id. */
export function workoutFields(workspace: Workspace, { title, notes, exercises, routine }: SessionContent) {
  const catalogue = personExercises(workspace)
  const known = exercises.map((exercise) => {
    const definition = catalogue.get(exercise.exerciseCode)
    // An unknown code refuses the whole content before anything is built, and so does an exercise
    // without a schema, as the planned exercise needs its code.
    if (!definition?.schema) throw new Refusal(422, `There is no exercise “${exercise.exerciseCode}”.`)
    if (exercise.variant && !definition.variants?.some(({ code }) => code === exercise.variant)) {
      throw new Refusal(422, `“${definition.label}” has no variation “${exercise.variant}”.`)
    }
    return { ...exercise, definition, schemaCode: definition.schema.code }
  })
  // An empty list of exercises counts as a practice here, since every holds for it.
  const isPractice = known.every(({ definition }) => definition.domain === SessionDomain.Mindfulness)
  const inSets = known.filter(({ definition }) => definition.entryKind === EntryKind.Set).length
  // Sets throughout make it strength, sets in some exercises mixed, and none at all endurance.
  const training =
    inSets === known.length ? SessionFocus.Strength : inSets > 0 ? SessionFocus.Mixed : SessionFocus.Endurance
  const summary = clip([...new Set(known.map(({ definition }) => definition.label))].join(', '), 240)
  // An estimate of zero falls through to the time of the practice. The sum is rounded to whole
  // minutes, so 100 seconds give 2, and less than half a minute gives 0, which leaves the duration
  // open below.
  const minutes = Math.round(
    sum(known.map(({ prescription }) => sessionDurationEstimate(prescription) || guidedSeconds(prescription))) / 60,
  )

  // The second exercise of item 42 gets the id 1000004201. An item has room for 100 numbers, after
  // which they would run into those of the next item.
  const plannedIn = (itemId: number) =>
    known.map(
      ({ exerciseCode, schemaCode, definition, prescription, notes: description }, position): PlannedExercise => {
        // Only a guided exercise is completed by its time. Without a time, or for any other
        // exercise, completion stays open with neither value nor unit.
        const seconds = isGuidedExercise(exerciseCode) ? guidedSeconds(prescription) : 0
        return {
          plannedExerciseInstanceId: instanceIdOf(itemId, position),
          exerciseCode,
          schemaCode,
          label: clip(definition.label, 180),
          completionKind: seconds ? CompletionKind.Duration : CompletionKind.Open,
          completionValue: seconds || null,
          completionUnit: seconds ? 's' : null,
          prescription,
          description: description || null,
          videoUrl: null,
          targets: [],
        }
      },
    )

  // The keys of variants are made by the same numbering as the ids of the exercises, which is how
  // the recording finds the variant again. Changing one without the other would lose it.
  const of = (
    itemId: number,
  ): Pick<StoredPlanItem, 'title' | 'summary' | 'durationMinutes' | 'variants' | 'workout'> => ({
    title,
    summary,
    durationMinutes: minutes > 0 ? Math.min(minutes, minutesInDay) : undefined,
    variants: Object.fromEntries(
      known.flatMap(({ variant }, position) => (variant ? [[instanceIdOf(itemId, position), variant]] : [])),
    ),
    workout: {
      routineId: routine?.routineId,
      routineVersion: routine?.version,
      kind: isPractice ? SessionFocus.Recovery : training,
      summary,
      blocks: [
        {
          id: `block-${itemId}`,
          kind: WorkoutBlockKind.Work,
          label: title,
          repeatCount: 1,
          notes: notes || null,
          exercises: plannedIn(itemId),
        },
      ],
    },
  })
  return { of, summary, isPractice }
}

/** Open sessions to come take over a routine's new version. Answers those that keep theirs, as they hold a recording. */
export function followRoutine(
  workspace: Workspace,
  routine: RoutineReference,
  exercises: SessionContent['exercises'],
): number[] {
  const where = [planItemsByRoutine.is(routine.routineId)]
  const preserved: number[] = []
  // Items that were due before now are not looked at, so an open session of the past keeps the old
  // version without being reported.
  for (const { id, body } of workspace.list(planItemKind, { where, from: workspace.now.toISOString() })) {
    // A recorded item is reported whatever its status. One that is neither recorded nor pending is
    // left alone silently.
    if (body.outcomeRecordIds?.length) preserved.push(id)
    else if (body.status === PlanItemStatus.Pending) {
      // The title and the notes belong to the session and are carried over. Only the exercises and
      // the routine reference come from the new version.
      const notes = body.workout?.blocks[0]?.notes ?? undefined
      const fields = workoutFields(workspace, { title: body.title, notes, exercises, routine })
      // The raised version makes a confirmation that was prepared for the old exercises fail as
      // changed elsewhere.
      workspace.save(planItemKind, id, { ...body, ...fields.of(id), stateVersion: body.stateVersion + 1 })
    }
  }
  return preserved
}

const mostExercisesInCommand = 30

/** What was planned with a routine outlives it, with its exercises as its own. */
export function detachRoutine(workspace: Workspace, routineId: number, exercises: readonly PlanExercise[]): void {
  // Past and recorded items are included, since none of them may keep pointing to the routine. The
  // exercises don't change, so the version stays and a confirmation under way still goes through.
  for (const { id, body } of workspace.list(planItemKind, { where: [planItemsByRoutine.is(routineId)] })) {
    const workout = body.workout && { ...body.workout, routineId: null, routineVersion: null }
    workspace.save(planItemKind, id, { ...body, workout })
  }
  // Exercises beyond the limit are dropped from the command, and so is any property other than
  // these three. The stored items are not shortened.
  const own = exercises
    .slice(0, mostExercisesInCommand)
    .map(({ exerciseCode, variant, prescription }) => ({ exerciseCode, variant, prescription }))
  // The command must name its exercises itself once the routine is gone, as it would otherwise
  // describe nothing to do. Clearing the routine also takes the plan out of the index that found
  // it.
  for (const { id, body } of workspace.list(planKind, { where: [plansByRoutine.is(routineId)] })) {
    const planning = body.planning && {
      ...body.planning,
      command: { ...body.planning.command, routine: undefined, exercises: own },
    }
    workspace.save(planKind, id, { ...body, planning, revision: body.revision + 1 })
  }
}
