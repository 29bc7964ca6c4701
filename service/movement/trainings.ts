import type { EnduranceGuide } from '@/contract/endurance/guidedObservations'
import type { RouteImportSource } from '@/contract/endurance/routeImport'
import { supportedLanguages } from '@/contract/exercises/contentLanguage'
import type { ExerciseRecord } from '@/contract/exercises/exerciseRecords'
import { exerciseSearchNames } from '@/contract/exercises/exerciseSearch'
import type { HangboardObservation } from '@/contract/hangboard/log'
import type { WorkoutHeartRate } from '@/contract/reads/movement'
import { RecordType, type SessionDomain } from '@/contract/records/timelineEntity'
import type { WorkoutRecord } from '@/contract/sync/workoutRecord'
import { exercisesByCode } from '../catalogue/exerciseCatalogue'
import { historyOf } from '../records/historyPage'
import { recordsOf } from '../records/recordsOf'
import type { StoredRecord } from '../records/records'
import { recordIndex } from '../storage/recordIndex'
import type { Stored, Workspace } from '../storage/workspace'

export interface DoneExercise extends ExerciseRecord {
  /** What the guided player knows of a hangboard session beyond its fields. */
  hangGuide?: Pick<HangboardObservation, 'protocol' | 'feedback'>
  /** The steps of a guided endurance workout, and what became of each. */
  guide?: EnduranceGuide
  /** Under which name the phone's health store may have the route of an imported activity. */
  routeSource?: RouteImportSource
  sensorAcquisition?: WorkoutRecord['sensorAcquisition']
  /** The instance id of the own recording that an imported activity has taken in. */
  mergedFrom?: number
}

export interface RecordedExercise extends DoneExercise {
  /** Its place among the exercises that the session ever had; it keeps it when others go. */
  number: number
}

export type TrainingData = {
  title: string
  notes: string | null
  domain: SessionDomain
  durationMinutes: number | null
  rpe: number | null
  /** Active energy. */
  energyKcal: number | null
  energyKcalLower?: number
  energyKcalUpper?: number
  details: {
    exercises: RecordedExercise[]
    /** The highest number that a removed exercise may have had: a new one must not be taken for it. */
    lastNumber?: number
    elapsedMinutes?: number
    heartRate?: WorkoutHeartRate
    planItemId?: number
    /** Nobody told of it: ticking the plan item wrote it down as planned. */
    asPlanned?: true
  }
}

/** A session is dated by its start. */
export const trainings = recordsOf<TrainingData>(RecordType.Training)
export type Training = Stored<StoredRecord<TrainingData>>

export const trainingsByDomain = recordIndex(trainings.kind, 'domain', ({ data }) => [data.domain])
export const trainingsByExercise = recordIndex(trainings.kind, 'exercise', ({ data }) =>
  data.details.exercises.map(({ exerciseCode }) => exerciseCode),
)

const exerciseNames = ({ details }: TrainingData): string[] =>
  supportedLanguages.flatMap((locale) =>
    details.exercises.flatMap(({ exerciseCode }) => {
      const exercise = exercisesByCode(locale).get(exerciseCode)
      return exercise ? exerciseSearchNames(exercise) : []
    }),
  )
export const trainingPage = historyOf(trainings, undefined, exerciseNames)

const exercisesInSession = 1000

/** The app names an exercise of a session by one number of its own. */
export const instanceIdOf = (recordId: number, { number }: Pick<RecordedExercise, 'number'>): number =>
  recordId * exercisesInSession + number

export const recordOfInstance = (instanceId: number): number => Math.floor(instanceId / exercisesInSession)

export const numberInSession = (instanceId: number): number => instanceId % exercisesInSession

/** Says which plan item a session belongs to. That is no correction: the timeline doesn't hear of it. */
export function linkToPlanItem(workspace: Workspace, recordId: number, planItemId: number | undefined): void {
  const record = trainings.find(workspace, recordId)?.body
  if (!record) return
  const data = { ...record.data, details: { ...record.data.details, planItemId } }
  workspace.save(trainings.kind, recordId, { ...record, data })
}
