import { EnduranceSport } from '@/contract/endurance/sports'
import { type PersonalRecord, PersonalRecordKind, RecordSport } from '@/contract/reads/movementProgress'
import { TrainingStatusKind } from '@/contract/reads/trainingStatus'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { activitiesOf, totalOf } from '../endurance/enduranceActivities'
import { rounded } from '../snapshot/workspaceValue'
import { numberOf, type SessionContext } from './movementSession'
import { recordedValue } from './recordedValue'
import { estimatedMaximum, strengthSets } from './strengthSets'
import { sessionsOfKind } from './trainingKinds'
import { instanceIdOf, type RecordedExercise, type Training } from './trainings'

/** Distances that runners compare; a run counts for one when it is hardly longer. */
const comparedMetres = [1000, 3000, 5000, 10_000, 21_097.5, 42_195]
const longerBy = 1.03

type Kept = Omit<PersonalRecord, 'date' | 'recordId' | 'instanceId'>

const withoutDetails = { load: null, reps: null, elapsedSeconds: null, gradeLabel: null }

function strengthRecords(exercise: RecordedExercise, label: string): Kept[] {
  const { exerciseCode } = exercise
  return strengthSets(exercise).flatMap((set): Kept[] => {
    const { load, repetitions: reps } = set
    const record = { ...withoutDetails, sport: RecordSport.Strength, exerciseCode, label, load, reps }
    return [
      { ...record, kind: PersonalRecordKind.Heaviest, value: load },
      { ...record, kind: PersonalRecordKind.EstimatedMax, value: rounded(estimatedMaximum(set)) },
      { ...record, kind: PersonalRecordKind.MostReps, value: reps },
      { ...record, kind: PersonalRecordKind.BestSetVolume, value: load * reps },
    ]
  })
}

function climbingRecords(exercise: RecordedExercise, context: SessionContext): Kept[] {
  const definition = context.exercises.get(exercise.exerciseCode)
  const gradeField = definition?.schema?.primaryFieldCode
  if (!definition || !gradeField) return []
  const completing = new Set(
    definition.schema?.fields.flatMap(({ options }) =>
      options.filter(({ completes }) => completes).map(({ code }) => code),
    ),
  )
  return exercise.entries.flatMap(({ values }): Kept[] => {
    const grade = numberOf(values, gradeField)
    const isSent = values.some(({ value }) => typeof value === 'string' && completing.has(value))
    if (grade === null || !isSent) return []
    return [
      {
        ...withoutDetails,
        sport: RecordSport.Climbing,
        kind: PersonalRecordKind.HardestSend,
        exerciseCode: definition.code,
        label: definition.label,
        value: grade,
        gradeLabel: recordedValue(definition, { fieldCode: gradeField, value: grade }, context.locale).display,
      },
    ]
  })
}

function runningRecords(exercise: RecordedExercise): Kept[] {
  const metres = totalOf(exercise, 'distance')
  const elapsedSeconds = totalOf(exercise, 'duration')
  if (metres === null || elapsedSeconds === null) return []
  return comparedMetres
    .filter((distance) => metres >= distance && metres <= distance * longerBy)
    .map((value) => ({
      ...withoutDetails,
      sport: RecordSport.Running,
      kind: PersonalRecordKind.Distance,
      exerciseCode: null,
      label: '',
      value,
      elapsedSeconds,
    }))
}

const isBetter = (first: PersonalRecord, second: PersonalRecord): boolean =>
  first.kind === PersonalRecordKind.Distance
    ? (first.elapsedSeconds ?? Infinity) < (second.elapsedSeconds ?? Infinity)
    : first.value > second.value

/** The best of every exercise and distance, each with the session that set it; `trainings` are oldest first. */
export function personalRecords(
  trainings: readonly Training[],
  timezone: string,
  context: SessionContext,
): PersonalRecord[] {
  const best = new Map<string, PersonalRecord>()
  const offer = (training: Training, exercise: RecordedExercise, records: readonly Kept[]) => {
    for (const record of records) {
      const key = `${record.exerciseCode ?? record.value} ${record.kind}`
      const candidate: PersonalRecord = {
        ...record,
        date: formatZonedDate(training.at, timezone),
        recordId: training.id,
        instanceId: instanceIdOf(training.id, exercise),
      }
      const held = best.get(key)
      if (!held || isBetter(candidate, held)) best.set(key, candidate)
    }
  }
  for (const { training, exercises } of sessionsOfKind(trainings, TrainingStatusKind.Strength, context)) {
    for (const exercise of exercises) {
      const label = context.exercises.get(exercise.exerciseCode)?.label ?? exercise.exerciseCode
      offer(training, exercise, strengthRecords(exercise, label))
    }
  }
  for (const { training, exercises } of sessionsOfKind(trainings, TrainingStatusKind.Climbing, context)) {
    for (const exercise of exercises) offer(training, exercise, climbingRecords(exercise, context))
  }
  for (const { training, exercise } of activitiesOf(trainings, EnduranceSport.Running)) {
    offer(training, exercise, runningRecords(exercise))
  }
  return [...best.values()]
}
