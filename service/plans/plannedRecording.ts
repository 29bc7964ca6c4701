/*
 * Turns planned training items into recorded sessions and works out what can be offered for
 * confirming them. Everything starts from one flattening of the workout into exercises with values
 * and sets, which feeds the proposal for review, the record as planned and the estimate of its
 * duration. A recording is accepted only for the state version that the person saw, and only while
 * the item has no outcome yet. Recording here creates the session but leaves the item as it is, so
 * linking the returned id is up to the caller.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { ExerciseRecord } from '@/contract/exercises/exerciseRecords'
import { entryPlannedValues, type PrescriptionEntry } from '@/contract/exercises/prescription'
import { mostSets } from '@/contract/records/limits'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { CompletionKind } from '@/contract/records/vocabulary'
import type { PlannedExercise } from '@/contract/sync/planItem'
import type { PlanTrainingSessions } from '@/contract/sync/planItemEvent'
import {
  type PlanItemRecording,
  type PlannedRecording,
  type ReviewedRecording,
  SetRole,
} from '@/contract/workouts/setEntry'
import { PlannedRecordingSchema, setSchemasByRecordingSchema } from '@/contract/workouts/setEntrySchemas'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { sum } from '@/foundation/numbers/statistics'
import { Refusal } from '../http/refusal'
import { secondsOf } from '../movement/fieldNumbers'
import { type Training, trainings } from '../movement/trainings'
import { countedOf, othersOf } from '../movement/sessions'
import { isOnlyTicked } from '../records/recordRemoval'
import { isKeptYear } from '../storage/years'
import { recordSession } from '../workouts/recordSession'
import { refusalFor } from '../wording/refusalFor'
import type { Stored, Workspace } from '../storage/workspace'
import { planItemKind, planKind, type StoredPlanItem } from './plans'

/**
 * Three hours to either side of the item's time, both ends included.
 */
const nearMilliseconds = 3 * 3_600_000

export function existingPlanItem(workspace: Workspace, planItemId: number): Stored<StoredPlanItem> {
  const item = workspace.get(planItemKind, planItemId)
  if (!item)
    throw refusalFor(workspace, 404, {
      en: 'This plan item no longer exists.',
      de: 'Diesen Planeintrag gibt es nicht mehr.',
    })
  return item
}

export const changedElsewhere = (workspace: Workspace): Refusal =>
  refusalFor(workspace, 409, {
    en: 'This plan item was changed elsewhere.',
    de: 'Dieser Planeintrag wurde an anderer Stelle geändert.',
  })

/** The item's exercises, each with the sets of all rounds of its block. */
function plannedExercises({ workout, variants }: StoredPlanItem) {
  // An item without a workout gives an empty list, which the callers have to tell apart from a
  // plan that says enough. Exercises marked as not performed are dropped before anything is
  // counted.
  return (workout?.blocks ?? []).flatMap(({ exercises, repeatCount }) =>
    exercises
      .filter(({ notPerformed }) => !notPerformed)
      .map((planned) => {
        const { exerciseCode, prescription, plannedExerciseInstanceId } = planned
        const target = completionValues(planned)
        const inSets = Object.hasOwn(setSchemasByRecordingSchema, planned.schemaCode)
        // Without prescribed entries, an exercise that is recorded in sets gets one set from its
        // completion target. Other exercises get no sets and carry the target in their values.
        const round: PrescriptionEntry[] = prescription?.entries ?? (inSets ? [{ values: target }] : [])
        // Rounds are laid out one after the other, so two sets in a block of three rounds give A B
        // A B A B. The cut at the end drops the last sets first.
        const entries = Array.from({ length: repeatCount }, () => round)
          .flat()
          .slice(0, mostSets)
        // Once there are sets, the completion target is not repeated as a value of the whole
        // exercise, as the same amount would then be told twice.
        const values = prescription?.values?.length ? prescription.values : round.length > 0 ? [] : target
        return { planned, exerciseCode, variant: variants?.[plannedExerciseInstanceId], values, entries }
      }),
  )
}

function completionValues(planned: PlannedExercise): FieldValue[] {
  const { schemaCode, completionKind, completionValue, completionUnit } = planned
  // Amounts are brought to seconds and metres: 10 min becomes 600 and 5 km becomes 5000.
  // Repetitions ignore the unit, while a missing or unknown unit gives no factor and so no value.
  const factor =
    completionKind === CompletionKind.Repetitions ? 1 : { s: 1, min: 60, m: 1, km: 1000 }[completionUnit ?? '']
  if (!completionValue || !factor) return []
  // A mindfulness practice is recorded in minutes, so 10 min goes to 600 seconds and back to 10.
  const value = completionValue * factor
  return schemaCode === 'mindfulness_practice'
    ? [{ fieldCode: 'practice_duration', value: value / 60 }]
    : [{ fieldCode: completionKind, value }]
}

/**
 * The codes are matched by their beginning, so a longer code that starts with one of these words
 * tells an amount too.
 */
const tellsAmount = (values: readonly FieldValue[]) =>
  values.some(({ fieldCode }) => /^(repetitions|duration|distance|practice_duration)/.test(fieldCode))

const hasField = (values: readonly FieldValue[], code: string) => values.some(({ fieldCode }) => fieldCode === code)

/** A set without a role would be compared with none of the others. */
function withRole({ schemaCode }: PlannedExercise, values: FieldValue[]): FieldValue[] {
  // A role that is already there is kept. Exercises that are not recorded in sets are left alone.
  const needsRole = Object.hasOwn(setSchemasByRecordingSchema, schemaCode) && !hasField(values, 'set_role')
  return needsRole ? [...values, { fieldCode: 'set_role', value: SetRole.Working }] : values
}

const isOverDistance = ({ schemaCode }: PlannedExercise, values: readonly FieldValue[]) =>
  /^(endurance|interval_activity)$/.test(schemaCode) && hasField(values, 'distance')

/** How fast somebody went is nothing that a tick can tell: a planned time for a distance would become their best. */
const withoutPace = (planned: PlannedExercise, values: readonly FieldValue[]) =>
  isOverDistance(planned, values)
    ? values.filter(({ fieldCode }) => !/^(moving_)?duration$|_speed$/.test(fieldCode))
    : [...values]

/** None where the plan has a distance without a time. What all exercises tell counts for more than an estimate. */
function plannedSeconds(item: StoredPlanItem): number {
  // Works on the planned values before the pace is taken out, since withoutPace would remove the
  // very durations that are looked for here.
  const exercises = plannedExercises(item)
  const isOpen = exercises.some(({ planned, values, entries }) =>
    [values, ...entries.map((entry) => entry.values)].some(
      (row) => isOverDistance(planned, row) && !hasField(row, 'duration'),
    ),
  )
  if (isOpen) return 0
  // Exercises without a time drop out of the list, so a shorter list means that the sum would be
  // incomplete. If two of three exercises tell their time and the item says 45 minutes, the answer
  // is 2700 seconds. A time of zero still counts as told.
  const seconds = exercises.flatMap((exercise) => secondsOf(exercise) ?? [])
  return seconds.length === exercises.length ? sum(seconds) : (item.durationMinutes ?? 0) * 60
}

/** Nothing where the plan leaves open how much was done: the record would be made up. */
function asPlanned(item: StoredPlanItem): ExerciseRecord[] | undefined {
  // The role is added before the pace is removed, and both happen to copies, so the stored plan
  // keeps its values.
  const exercises = plannedExercises(item).map(({ planned, exerciseCode, variant, values, entries }) => ({
    exerciseCode,
    variant,
    values: withoutPace(planned, values),
    entries: entries.map((entry) => ({
      values: withoutPace(planned, withRole(planned, entryPlannedValues(entry))),
      label: entry.label,
    })),
  }))
  // With sets, each of them must tell an amount, and the values of the whole exercise can't make
  // up for one that doesn't.
  const isKnown = ({ values, entries }: ExerciseRecord) =>
    entries.length > 0 ? entries.every((entry) => tellsAmount(entry.values)) : tellsAmount(values)
  // An empty list would satisfy every, hence the separate check of the length. The result is
  // therefore either undefined or holds at least one exercise.
  return exercises.length > 0 && exercises.every(isKnown) ? exercises : undefined
}

/** Nothing unless every exercise is done in sets that the review form can show. */
function proposal(item: StoredPlanItem, occurredAt: string): PlannedRecording | undefined {
  // The form takes numeric ids, although the plan keeps them as strings. Each set becomes one flat
  // object with its field codes as keys, and reviewed turns it back into a list of values.
  const exercises = plannedExercises(item).map(({ planned, variant, entries }) => ({
    ...planned,
    plannedExerciseInstanceId: Number(planned.plannedExerciseInstanceId),
    variant,
    ranges: entries.map(({ ranges = [] }) => ranges),
    sets: entries.map(({ label, values }) => ({
      label,
      ...Object.fromEntries(values.map(({ fieldCode, value }) => [fieldCode, value])),
    })),
  }))
  // The schema decides whether the form can show the session. A mismatch leaves data undefined
  // instead of throwing, so the caller simply has nothing to propose.
  return PlannedRecordingSchema.safeParse({ stateVersion: item.stateVersion, occurredAt, exercises }).data
}

/**
 * Takes the sets from the person and the exercise code, variant and overall values from the plan.
 */
function reviewed(workspace: Workspace, item: StoredPlanItem, recording: ReviewedRecording): ExerciseRecord[] {
  const planned = plannedExercises(item)
  return recording.exercises.flatMap(({ plannedExerciseInstanceId, skipped, sets }) => {
    const exercise = planned.find(
      (candidate) => candidate.planned.plannedExerciseInstanceId === String(plannedExerciseInstanceId),
    )
    if (!exercise)
      throw refusalFor(workspace, 422, {
        en: 'This exercise is not part of the planned session.',
        de: 'Diese Übung gehört nicht zur geplanten Einheit.',
      })
    const entries = sets.map(({ label, ...set }) => {
      // A field left empty in the form arrives as undefined and is dropped, while a zero is kept
      // as a real value.
      const values = Object.entries(set).flatMap(([fieldCode, value]) =>
        value === undefined ? [] : { fieldCode, value },
      )
      return { label, values: withRole(exercise.planned, values) }
    })
    const { exerciseCode, variant, values } = exercise
    // Skipping is looked at after the lookup, so a skipped exercise that is not part of the plan
    // is refused as well.
    return skipped ? [] : { exerciseCode, variant, values, entries }
  })
}

/** Answers the id of the new session; nothing when every exercise was skipped. */
export function recordPlannedTraining(
  workspace: Workspace,
  item: StoredPlanItem,
  recording: PlanItemRecording,
): string | undefined {
  if (!item.workout) throw new Refusal(422, 'This plan item has no exercises to record.')
  // The version catches an edit made since the person looked, and the outcome catches a second
  // confirmation that would record the same training twice.
  if (recording.expectedStateVersion !== item.stateVersion || item.outcomeRecordIds?.length) {
    throw changedElsewhere(workspace)
  }
  const isAsPlanned = recording.mode === 'as_planned'
  // The two ways differ in what they answer when there is nothing to record: asPlanned gives
  // undefined, which is refused below, and reviewed gives an empty list when all was skipped,
  // which is a valid outcome.
  const exercises = isAsPlanned ? asPlanned(item) : reviewed(workspace, item, recording)
  if (!exercises)
    throw refusalFor(workspace, 422, {
      en: 'The plan doesn’t say enough to record this session from it.',
      de: 'Der Plan sagt zu wenig, um die Einheit daraus zu erfassen.',
    })
  if (exercises.length === 0) return undefined
  // A time whose year is not kept is replaced by the present. Only a session recorded as planned
  // gets the estimated duration and the mark for it, and only a reviewed one gets notes.
  return String(
    recordSession(workspace, {
      startedAt: isKeptYear(recording.occurredAt) ? recording.occurredAt : workspace.now,
      title: item.title,
      exercises,
      ...(isAsPlanned ? { durationSeconds: plannedSeconds(item), asPlanned: true } : { notes: recording.notes }),
    }),
  )
}

/**
 * An item that was ticked off while its session was under way takes that session in place of what the tick recorded.
 * Answers the record to replace, unless something else has happened to the item since the session began.
 */
export function releaseFromTick(workspace: Workspace, planItemId: number, stateVersion: number): number | undefined {
  const item = workspace.get(planItemKind, planItemId)?.body
  const [recordId, another] = (item?.outcomeRecordIds ?? []).map(Number)
  // The tick itself raises the version by one: a session begun at version 4 finds 5 here. A higher
  // version means a further change, and a second record means that the outcome is more than what
  // one tick left.
  const isNext = item?.stateVersion === stateVersion + 1 && recordId !== undefined && another === undefined
  if (!isNext || !isOnlyTicked(workspace, recordId)) return undefined
  // The link is cleared before the id is handed back, and the version stays as it is. The caller
  // still has to deal with the record.
  workspace.save(planItemKind, planItemId, { ...item, outcomeRecordIds: [] })
  return recordId
}

/** What could confirm a training item: the sessions around its time that belong to no other item, or the plan itself. */
export function planTrainingSessions(
  workspace: Workspace,
  query: { planItemId: number; wholeDay: boolean },
): PlanTrainingSessions {
  const stored = existingPlanItem(workspace, query.planItemId)
  const { timezone } = workspace.person()
  const item = stored.body
  // An item that is ticked ahead of its time was done just now.
  const time = Math.min(Date.parse(stored.at), workspace.now.getTime())
  const occurredAt = new Date(time).toISOString()
  // The day follows from the capped time, so for an item that is ticked ahead it is the person's
  // today and not the day of the item.
  const day = formatZonedDate(time, timezone)
  const isPractice = workspace.get(planKind, item.planId)?.body.type === 'mindfulness'
  const isNear = ({ at }: Training) => Math.abs(Date.parse(at) - time) <= nearMilliseconds

  // The neighbouring days are loaded too, since three hours around an item at 23:00 reach past
  // midnight.
  const around = trainings.list(workspace, spanOfDays(addDays(day, -1), addDays(day, 2), timezone))
  // A link to an item that has since been removed does not count, which makes the session free
  // again.
  const taken = around.filter(({ body }) => {
    const { planItemId } = body.data.details
    return planItemId !== undefined && workspace.get(planItemKind, planItemId) !== undefined
  })
  // A training is also taken when one of the others that belong with it is linked to an item.
  // Sessions of the day are kept even if they are not near, so that canExpand can tell whether
  // there is more to show.
  const free = countedOf(around).filter((training) => {
    const recordings = [training, ...othersOf(workspace, training.id)].map(({ id }) => id)
    const isTaken = taken.some(({ id }) => recordings.includes(id))
    const isOfDay = isNear(training) || formatZonedDate(training.at, timezone) === day
    // Practices are offered only for mindfulness plans, and other sessions only for other plans.
    return isOfDay && !isTaken && (training.body.data.domain === SessionDomain.Mindfulness) === isPractice
  })
  const sessions = query.wholeDay ? free : free.filter(isNear)
  // The recorded outcome comes first. Without one, a session around that names this item counts as
  // linked.
  const linked = item.outcomeRecordIds?.[0] ?? around.find(({ body }) => body.data.details.planItemId === stored.id)?.id
  return {
    timezone,
    canExpand: sessions.length < free.length,
    linkedRecordId: linked === undefined ? null : String(linked),
    recording: proposal(item, occurredAt),
    asPlanned: asPlanned(item) && { stateVersion: item.stateVersion, occurredAt },
    sessions: sessions.map(({ id, at, body }) => ({ recordId: String(id), title: body.data.title, occurredAt: at })),
  }
}
