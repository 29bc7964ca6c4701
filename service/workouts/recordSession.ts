/*
 * Turns a session that was done into a stored training record and works out what its exercises say
 * about the whole: domain, length, effort, energy and title. Exercises are looked up in the
 * person's catalogue, given numbers and brought into their stored form before the totals are
 * taken. What was told for the whole session takes precedence over what the exercises add up to.
 * The same totals serve later changes, where comparing them with the stored values shows which of
 * those were derived and have to follow. A plan item is completed only after the record exists,
 * since it keeps the record's id.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { ExerciseRecord } from '@/contract/exercises/exerciseRecords'
import type { WorkoutHeartRate } from '@/contract/reads/movement'
import { mostExercises } from '@/contract/records/limits'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { parseScaleValue } from '@/foundation/formatting/orderedScale'
import { meanOfKnown, sum, sumOfKnown } from '@/foundation/numbers/statistics'
import { personExercises } from '../catalogue/personExercises'
import { Refusal } from '../http/refusal'
import { exerciseMinutes, numbersOf } from '../movement/fieldNumbers'
import { wholeMinutes } from '../movement/movementSession'
import { type DoneExercise, type RecordedExercise, type TrainingData, trainings } from '../movement/trainings'
import { planItemKind } from '../plans/plans'
import { type Circumstances, correctRecord } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { refusalFor } from '../wording/refusalFor'
import { clip } from '../wording/texts'

/** A session as it was done, however it was recorded: by hand, live, guided or by GPS. */
export interface DoneSession {
  readonly startedAt: Date | string
  readonly exercises: readonly DoneExercise[]
  /** By default the names of its exercises. */
  readonly title?: string
  readonly notes?: string
  /** The time spent training; by default what its exercises add up to. */
  readonly durationSeconds?: number
  /** From start to end, pauses included. */
  readonly elapsedSeconds?: number
  readonly heartRate?: WorkoutHeartRate
  /** The plan item that it completes. */
  readonly planItemId?: number
  readonly asPlanned?: true
}

type Catalogue = ReadonlyMap<string, ExerciseDefinition>

/**
 * 7 × 24 × 60, the longest elapsed time that a record keeps.
 */
const minutesInWeek = 10_080

export function requireDefinition(catalogue: Catalogue, exerciseCode: string): ExerciseDefinition {
  const definition = catalogue.get(exerciseCode)
  if (!definition) throw new Refusal(422, `There is no exercise "${exerciseCode}".`)
  return definition
}

/** Grades are kept as numbers, so that they can be compared and shown on any scale. */
export function storedFieldValue(
  { schema, scaleFamilies }: ExerciseDefinition,
  { fieldCode, value }: FieldValue,
): FieldValue {
  // A field without a scale, or a value that its scale can't read, keeps the value as it was
  // given.
  const field = schema?.fields.find(({ code }) => code === fieldCode)
  const family = scaleFamilies.find(({ familyCode }) => familyCode === field?.scaleFamilyCode)
  return { fieldCode, value: (family && parseScaleValue(family, value)) ?? value }
}

/**
 * Numbers run on from `first`: three exercises added from 4 become 4, 5 and 6. One unknown code
 * refuses the whole list.
 */
function numbered(catalogue: Catalogue, exercises: readonly ExerciseRecord[], first: number): RecordedExercise[] {
  return exercises.map((exercise, index) => {
    const definition = requireDefinition(catalogue, exercise.exerciseCode)
    const stored = (values: readonly FieldValue[]) => values.map((value) => storedFieldValue(definition, value))
    const entries = exercise.entries.map((entry) => ({ ...entry, values: stored(entry.values) }))
    return { ...exercise, number: first + index, values: stored(exercise.values), entries }
  })
}

/** The planks of a gym session say nothing about its length: only what every exercise tells adds up to a total. */
function minutesOfAll(exercises: readonly RecordedExercise[]): number | null {
  // An exercise of unknown length drops out of this list, so a shorter list means that something
  // is missing: two lengths for three exercises give null, not a total that is too low.
  const minutes = exercises.flatMap((exercise) => exerciseMinutes(exercise) ?? [])
  return minutes.length < exercises.length ? null : wholeMinutes(sumOfKnown(minutes))
}

function energyOfAll(exercises: readonly RecordedExercise[]) {
  // Unlike the minutes, energy is added up from those exercises that tell it, and the others are
  // passed over.
  const energies = exercises.flatMap(({ activeEnergy }) => activeEnergy ?? [])
  if (energies.length === 0) return { energyKcal: null }
  // An energy without bounds counts with its value in all three sums: 90 (80 to 100) and a plain
  // 50 give 140, from 130 to 150.
  const total = (bound: 'value' | 'lower' | 'upper') => sum(energies.map((energy) => energy[bound] ?? energy.value))
  const isEstimate = total('lower') < total('upper')
  return {
    energyKcal: total('value'),
    ...(isEstimate && { energyKcalLower: total('lower'), energyKcalUpper: total('upper') }),
  }
}

/** What a session's exercises say about the whole of it. */
export function sessionTotals(catalogue: Catalogue, exercises: readonly RecordedExercise[]) {
  // `every` is true for an empty list, so a session without exercises would come out as
  // mindfulness here; `withExercises` therefore keeps the earlier domain in that case.
  const isPractice = exercises.every(
    ({ exerciseCode }) => catalogue.get(exerciseCode)?.domain === SessionDomain.Mindfulness,
  )
  // First the mean of each exercise, then the mean of those, so that an exercise with many sets
  // doesn't outweigh the rest: 8, 8, 8 in one and 6 in another give 7, not 7.5. Exercises without
  // a rating don't count.
  const effort = meanOfKnown(
    exercises.flatMap((exercise) => meanOfKnown(numbersOf(exercise, 'perceived_exertion')) ?? []),
  )
  return {
    domain: isPractice ? SessionDomain.Mindfulness : SessionDomain.Movement,
    durationMinutes: minutesOfAll(exercises),
    rpe: effort === null ? null : Math.round(effort * 10) / 10,
    ...energyOfAll(exercises),
  }
}

export function defaultTitle(catalogue: Catalogue, exercises: readonly ExerciseRecord[]): string {
  // An exercise done twice is named once, and one that the catalogue doesn't know is left out.
  const names = new Set(exercises.flatMap(({ exerciseCode }) => catalogue.get(exerciseCode)?.label ?? []))
  return clip([...names].join(', '), 160)
}

/** An item that was cancelled, or has its outcome already, stays as it is. */
function completePlanItem(workspace: Workspace, planItemId: number, recordId: number): void {
  const item = workspace.get(planItemKind, planItemId)?.body
  if (!item || item.status === PlanItemStatus.Cancelled || item.outcomeRecordIds?.length) return
  // The state version goes up with the change, so that whoever still holds the earlier state can
  // be told apart. A completion time that is already there is kept.
  workspace.save(planItemKind, planItemId, {
    ...item,
    status: PlanItemStatus.Completed,
    completedAt: item.completedAt ?? workspace.now.toISOString(),
    stateVersion: item.stateVersion + 1,
    outcomeRecordIds: [String(recordId)],
  })
}

/** Writes the record of a session and answers its id. Only a session without a known exercise is refused. */
export function recordSession(workspace: Workspace, session: DoneSession, circumstances?: Circumstances): number {
  const { startedAt, title, notes, durationSeconds, elapsedSeconds, heartRate, planItemId, asPlanned } = session
  if (session.exercises.length === 0) throw new Refusal(422, 'A session needs an exercise.')
  const catalogue = personExercises(workspace)
  const exercises = numbered(catalogue, session.exercises, 1)
  // The order matters: a duration that was told is spread after the totals and replaces their
  // minutes, so 5400 seconds give 90 whatever the exercises say. A duration of 0 counts as not
  // told, as do an empty title and empty notes.
  const data: TrainingData = {
    title: title || defaultTitle(catalogue, exercises),
    notes: notes || null,
    ...sessionTotals(catalogue, exercises),
    ...(durationSeconds ? { durationMinutes: wholeMinutes(durationSeconds / 60) } : {}),
    details: {
      exercises,
      ...(elapsedSeconds ? { elapsedMinutes: Math.min(elapsedSeconds / 60, minutesInWeek) } : {}),
      ...(heartRate && { heartRate }),
      ...(planItemId !== undefined && { planItemId }),
      ...(asPlanned && { asPlanned }),
    },
  }
  // Comes before the plan item, which needs the id of the new record.
  const recordId = trainings.add(workspace, startedAt, data, circumstances)
  if (planItemId !== undefined) completePlanItem(workspace, planItemId, recordId)
  return recordId
}

/**
 * The highest number ever given in this session, not just the highest still there: if exercise 3
 * of 3 was removed, `lastNumber` keeps the 3 and the next one gets 4. Reusing a number would make
 * a reference to the removed exercise point to another one.
 */
const lastNumberIn = ({ exercises, lastNumber = 0 }: TrainingData['details']): number =>
  Math.max(lastNumber, ...exercises.map(({ number }) => number))

/** A name, length, effort or energy that was told for the whole session stays; what its exercises gave it follows. */
export function withExercises(catalogue: Catalogue, data: TrainingData, exercises: RecordedExercise[]): TrainingData {
  // What the exercises gave before the change. A stored value equal to it is taken as derived and
  // replaced; one that differs was told for the whole session and stays.
  const earlier = sessionTotals(catalogue, data.details.exercises)
  const { domain, durationMinutes, rpe, ...energy } = sessionTotals(catalogue, exercises)
  // The bounds are taken off because new totals without an estimate have none, and the old ones
  // would otherwise remain beside the new energy.
  const { energyKcalLower: _lower, energyKcalUpper: _upper, ...withoutBounds } = data
  return {
    ...(data.energyKcal === earlier.energyKcal ? { ...withoutBounds, ...energy } : data),
    ...(exercises.length > 0 && { domain }),
    ...(data.title === defaultTitle(catalogue, data.details.exercises) && {
      title: defaultTitle(catalogue, exercises) || data.title,
    }),
    ...(data.durationMinutes === earlier.durationMinutes && durationMinutes !== null && { durationMinutes }),
    ...(data.rpe === earlier.rpe && { rpe }),
    details: { ...data.details, exercises, lastNumber: lastNumberIn(data.details) },
  }
}

/**
 * Adds exercises to the end of a recorded session. The whole list is checked, numbered and given
 * its totals before the record is corrected once, so a refusal leaves the record as it was.
 */
export function addToSession(workspace: Workspace, recordId: number, added: readonly ExerciseRecord[]): void {
  const data = trainings.find(workspace, recordId)?.body.data
  if (!data) {
    throw refusalFor(workspace, 409, {
      en: 'This session no longer exists.',
      de: 'Diese Einheit gibt es nicht mehr.',
    })
  }
  const before = data.details.exercises
  // Counts both lists together; reaching the limit exactly is still allowed.
  if (before.length + added.length > mostExercises) {
    throw refusalFor(workspace, 422, {
      en: `A session holds at most ${mostExercises} exercises.`,
      de: `Eine Einheit kann bis zu ${mostExercises} Übungen enthalten.`,
    })
  }
  const catalogue = personExercises(workspace)
  // Those already recorded keep their numbers, and the new ones start after the highest number
  // ever given.
  const exercises = [...before, ...numbered(catalogue, added, lastNumberIn(data.details) + 1)]
  correctRecord(workspace, recordId, withExercises(catalogue, data, exercises))
}
