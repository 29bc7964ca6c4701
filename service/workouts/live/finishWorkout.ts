/*
 * Turns a live workout into a recorded session and returns the workout as finished, with the id of
 * its record. The plan is settled first, then the clocks are stopped on copies of the exercises,
 * and each exercise is reduced to a record or dropped if nothing was done. Activity series, the
 * plan's replacement and the visibility come after recordSession, because all of them need the new
 * id.
 */
import { enduranceFromPrescription } from '@/contract/endurance/enduranceConversion'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { FieldScope, type FieldValue } from '@/contract/exercises/exerciseFields'
import type { ExerciseRecord, RecordedEntry } from '@/contract/exercises/exerciseRecords'
import { activityDurationField } from '@/contract/workouts/liveExercise'
import { isSetFilled } from '@/contract/workouts/setEntry'
import { copyExercise } from '@/contract/workouts/sessionCopy'
import {
  activityElapsedSeconds,
  isTooLate,
  stopActivityClock,
  workoutElapsedSeconds,
} from '@/contract/workouts/workoutClocks'
import type { WorkoutSessionAppCommand } from '@/contract/workouts/workoutCommand'
import { completedSets, hasGuidedCompletion } from '@/contract/workouts/workoutParts'
import type { WorkoutExercise } from '@/contract/workouts/workoutSession'
import { WorkoutStatus } from '@/contract/workouts/workoutStatus'
import { personExercises } from '../../catalogue/personExercises'
import { withHangGuide } from '../../climbing/guidedSession'
import { saveActivitySeries } from '../../endurance/activity/activitySeries'
import { type DoneExercise, instanceIdOf } from '../../movement/trainings'
import { releaseFromTick } from '../../plans/plannedRecording'
import { replaceAsPlanned } from '../../records/recordRemoval'
import type { Workspace } from '../../storage/workspace'
import { applyChosenVisibility } from '../../social/recordingVisibility'
import { checkExerciseRecord } from '../exerciseRecording'
import { requireDefinition, recordSession } from '../recordSession'
import { refusalFor } from '../../wording/refusalFor'
import type { StoredWorkout } from './liveWorkouts'
import { unchangedPlanItem } from './startWorkout'

/**
 * In milliseconds, since it is compared with a difference of two Date.parse results: one hour.
 */
const longestIdleTime = 3_600_000

/** A workout that is finished long after its last set, for lack of signal or of memory, ended with that set. */
function endOf({ exercises, startedAt }: StoredWorkout, finishedAt: string): string {
  const moments = exercises.flatMap(({ sets, activity }) => [
    activity?.stoppedAt,
    ...sets.map(({ completedAt }) => completedAt),
  ])
  // The start is the lower limit, so a workout without any completed set is measured from there.
  // Missing moments are left out because a single NaN would make the whole maximum NaN.
  const last = Math.max(Date.parse(startedAt), ...moments.flatMap((moment) => (moment ? Date.parse(moment) : [])))
  const idle = Date.parse(finishedAt) - last
  // With the last set at 10:00, a finish at 10:50 stands, while one at 11:30 is moved back to
  // 10:00. A finish before the last set is moved to that set as well.
  return idle < 0 || idle > longestIdleTime ? new Date(last).toISOString() : finishedAt
}

function exerciseRecord(definition: ExerciseDefinition, exercise: WorkoutExercise): ExerciseRecord {
  const fields = (definition.schema?.fields ?? []).map((field) => ({ ...field, fieldCode: field.code }))
  // Values whose field the definition does not have are dropped here, because checkExerciseRecord
  // would refuse the whole record over a single one.
  const known = (values: readonly FieldValue[]) =>
    values.filter((value) => fields.some(({ code }) => code === value.fieldCode))
  let values = known(exercise.values)
  const entries: RecordedEntry[] = completedSets(exercise)
    .map(({ values: told, label, notes, externalUrl, project }) => ({
      values: known(told),
      label,
      notes,
      externalUrl,
      project,
    }))
    .filter(isSetFilled)

  // Relies on finishedWorkout having stopped the clock before it calls this.
  const seconds = activityElapsedSeconds(exercise, 0)
  const field = activityDurationField({ fields })
  if (field && seconds > 0) {
    // A field in minutes gets a fraction rather than a rounded number: 90 seconds become 1.5.
    const duration = {
      fieldCode: field.code,
      value: (field.unitCode ?? field.unitSymbol) === 'min' ? seconds / 60 : seconds,
    }
    // The measured time replaces a duration that was entered for the exercise, so the field is not
    // told twice.
    if (field.scope === FieldScope.Instance)
      values = [...values.filter(({ fieldCode }) => fieldCode !== field.code), duration]
    else {
      // The clock makes the exercise's only entry, so what was said about that entry waited with the exercise.
      const isOfEntry = ({ fieldCode }: FieldValue) =>
        fields.some(({ code, scope }) => code === fieldCode && scope === FieldScope.Entry)
      entries.push({ values: [duration, ...values.filter(isOfEntry)] })
      values = values.filter((value) => !isOfEntry(value))
    }
  }
  const { exerciseCode, variant, location, description } = exercise
  return { exerciseCode, variant, location, description, values, entries }
}

function guideOf(
  { snapshot }: StoredWorkout,
  { key, exerciseCode, guide }: WorkoutExercise,
): Pick<DoneExercise, 'guide'> {
  // newWorkout gives a snapshot entry and its exercise the same key, which is how the original
  // prescription is found again. Without a guide or a matching entry the record gets no guide.
  const planned = guide && snapshot.find((entry) => entry.key === key)
  if (!planned) return {}
  return { guide: { prescription: enduranceFromPrescription(exerciseCode, planned.prescription), observations: guide } }
}

/** Writes the record of what was done; open sets and exercises that were never begun are no part of it. */
export function finishedWorkout(
  workspace: Workspace,
  workout: StoredWorkout,
  { detachPlan, endurance = [], visibility, at }: Extract<WorkoutSessionAppCommand, { action: 'finish' }>,
): StoredWorkout {
  // With detachPlan the workout is recorded like a free one: the plan item is neither checked nor
  // linked to the record.
  const plan = workout.source.kind === 'plan' && !detachPlan ? workout.source : undefined
  const ticked = plan && releaseFromTick(workspace, plan.planItemId, plan.expectedStateVersion)
  // Called only for its refusal. When releaseFromTick returned something, this check is skipped
  // and the value is kept for replaceAsPlanned below.
  if (plan && ticked === undefined) unchangedPlanItem(workspace, plan)

  // stopActivityClock changes an exercise in place, so it works on copies, and a refusal further
  // down does not leave the given workout with stopped clocks.
  const exercises = workout.exercises.map(copyExercise)
  const now = workspace.now.toISOString()
  const end = at === undefined || isTooLate(at, now) ? now : at
  for (const exercise of exercises) stopActivityClock(exercise, end)
  // Needs the exercises whose clocks have stopped, because endOf reads stoppedAt.
  const finishedAt = endOf({ ...workout, exercises }, end)
  const finished = { ...workout, exercises, status: WorkoutStatus.Finished, finishedAt, rest: null, visibility }

  const catalogue = personExercises(workspace)
  const done = exercises.flatMap((exercise) => {
    const definition = requireDefinition(catalogue, exercise.exerciseCode)
    const record = exerciseRecord(definition, exercise)
    const isDone =
      record.entries.length > 0 || activityElapsedSeconds(exercise, 0) > 0 || hasGuidedCompletion(workout, exercise)
    // Once an exercise is skipped, only entries keep it in the record; clock time or a guided
    // completion alone no longer does.
    if (!isDone || (exercise.skipped && record.entries.length === 0)) return []
    checkExerciseRecord(workspace, definition, record)
    const guided = workout.guidedCompletions?.find(({ exerciseKey }) => exerciseKey === exercise.key)
    return [{ key: exercise.key, record: { ...withHangGuide(record, guided?.request), ...guideOf(workout, exercise) } }]
  })
  if (done.length === 0)
    throw refusalFor(workspace, 422, {
      en: 'Complete a set before you finish the workout.',
      de: 'Schließe einen Satz ab, bevor du das Training beendest.',
    })

  // Looks at all exercises of the workout and not at those in done: a second one that nobody began
  // still makes the workout's own clock count.
  const [only, second] = exercises
  // Climbs can be logged beside a clock that was never started.
  const timesItself = only && !second && (activityElapsedSeconds(only, 0) > 0 || Boolean(only.recording ?? only.guide))
  // undefined means that the session gets no duration of its own. Otherwise it lies between 1 and
  // 86,400 seconds, so 90,000 is recorded as 86,400.
  const seconds = timesItself ? undefined : Math.max(1, workoutElapsedSeconds(finished, Date.parse(finishedAt)))
  const recordId = recordSession(workspace, {
    startedAt: workout.occurredAt ?? workout.startedAt,
    exercises: done.map(({ record }) => record),
    title: workout.title,
    notes: workout.notes,
    durationSeconds: seconds && Math.min(seconds, 86_400),
    planItemId: plan?.planItemId,
  })
  for (const { exerciseKey, details } of endurance) {
    // Instances are numbered from 1 in the order of the recorded exercises, so the position is
    // sought in done. If the first of three exercises was dropped, the second has number 1. An
    // exercise that is not in done gives -1 + 1 = 0, and its series is passed over.
    const number = done.findIndex(({ key }) => key === exerciseKey) + 1
    if (number > 0) saveActivitySeries(workspace, instanceIdOf(recordId, { number }), details)
  }
  if (ticked !== undefined) replaceAsPlanned(workspace, ticked, recordId)
  applyChosenVisibility(workspace, recordId, visibility)
  return { ...finished, recordId }
}
