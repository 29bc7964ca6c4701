/*
 * Compares how demanding an exercise was with what the same person did of it in the eight weeks
 * before, and gives a factor from 0.75 to 1.25 for its load. personalBaselines groups the
 * trainings once and returns the function that effectsOf calls for single exercises. That function
 * measures the exercise and its predecessors with intensityOf, keeps those that can be compared,
 * and passes their median to factorOf. With too few of them it applies nothing and says so.
 */
import { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import { LoadPersonalizationKind as Kind, type MuscleLoadContribution } from '@/contract/records/muscleLoad'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { groupBy } from '@/foundation/numbers/groupBy'
import { clamp, isPositiveNumber, mean, median } from '@/foundation/numbers/statistics'
import { occurrenceValue, setRecordValues } from '@/foundation/training/setRecordValues'
import { rounded } from '../snapshot/workspaceValue'
import { numberOf } from './fieldNumbers'
import { type SessionContext } from './movementSession'
import { projectGradeField } from './projects'
import { trainingKindOf } from './trainingKinds'
import { hangLoad, loadedSets } from './trainingLoad'
import type { RecordedExercise, Training } from './trainings'

export type Personalization = NonNullable<MuscleLoadContribution['personalization']>

const baselineMs = 56 * dayMilliseconds
const fewestSessions = 3
/**
 * With more comparable sessions than this, the latest ones make up the reference.
 */
const mostSessions = 8
/** The effort already tells most of how hard a set was. */
const largestAdjustment = 0.25
/**
 * Five grades of difference reach the largest adjustment.
 */
const adjustmentPerGrade = 0.05

/** How demanding an exercise was, on average over its entries. */
interface Intensity {
  /**
   * Decides the unit of value, so intensities of different kinds must not be compared.
   */
  readonly kind: Kind
  readonly value: number
  /** Only intensities of the same set-up can be compared. */
  readonly setup: string
  /**
   * Set for climbs alone; factorOf also takes its presence as the sign that value is a grade.
   */
  readonly gradeCoverage?: { withGrade: number; total: number }
}

function liftIntensity(exercise: RecordedExercise): Intensity | undefined {
  const sets = loadedSets(exercise).flatMap(({ values }) => setRecordValues(values.map(occurrenceValue)) ?? [])
  if (sets.length === 0) return undefined
  // One set with a volume makes the whole exercise count by volume, and sets without one drop out
  // of the mean. Repetitions are used only if no set has a volume.
  const volumes = sets.flatMap(({ bestSetVolume }) => bestSetVolume ?? [])
  return volumes.length > 0
    ? { kind: Kind.StrengthVolume, value: mean(volumes), setup: '' }
    : { kind: Kind.BodyweightRepetitions, value: mean(sets.map(({ reps }) => reps)), setup: '' }
}

function hangIntensity(exercise: RecordedExercise, bodyWeight: number | null): Intensity | undefined {
  const hangs = loadedSets(exercise).map(({ values }) => values)
  if (bodyWeight === null || hangs.length === 0) return undefined
  // Fields noted once for the whole exercise are added to those of each hang.
  const loads = hangs.map((hang) => hangLoad([...hang, ...exercise.values]))
  // One hang of unknown load rules out the whole exercise, since a mean of the rest could mislead.
  if (loads.includes(null)) return undefined
  // Matches the beginning of a field code, so longer codes that start this way count as part of
  // the set-up too.
  const holds = [exercise.values, ...hangs]
    .flat()
    .filter(({ fieldCode }) => /^(edge_depth|grip_type|arm_configuration|finger_count|hangboard_hold)/.test(fieldCode))
    .map(({ fieldCode, value }) => `${fieldCode} ${value}`)
  // One that was let go early belongs to the others.
  const longest = Math.max(...hangs.map((hang) => numberOf(hang, 'hang_duration') ?? 0))
  // Body weight is included, so that 12 kg added at 60 kg compares 72 with 60 and not 12 with 0.
  // The holds are sorted and freed of duplicates, so their order of entry does not matter; a hang
  // of 7 seconds gives, for example, "7,edge_depth 20".
  return {
    kind: Kind.HangboardResistance,
    value: bodyWeight + mean(loads.map((load) => load ?? 0)),
    setup: [longest, ...[...new Set(holds)].sort()].join(),
  }
}

function climbIntensity({ entries }: RecordedExercise, gradeField = ''): Intensity | undefined {
  const grades = entries.flatMap(({ values }) => numberOf(values, gradeField) ?? [])
  if (grades.length === 0) return undefined
  // Entries without a grade are left out of the mean but counted in the total: a 10 and an
  // ungraded climb give a mean of 10 with a coverage of 1 in 2.
  const gradeCoverage = { withGrade: grades.length, total: entries.length }
  return { kind: Kind.ClimbingGrade, value: mean(grades), setup: '', gradeCoverage }
}

function intensityOf(exercise: RecordedExercise, context: SessionContext): Intensity | undefined {
  const kind = trainingKindOf(exercise.exerciseCode, context)
  const intensity =
    kind === TrainingStatusKind.Climbing
      ? climbIntensity(exercise, projectGradeField(context.exercises.get(exercise.exerciseCode))?.code)
      : kind === TrainingStatusKind.Hangboard
        ? hangIntensity(exercise, context.weight)
        : liftIntensity(exercise)
  // Zero and negative values give no intensity, which also keeps factorOf from dividing by a
  // reference of 0.
  return isPositiveNumber(intensity?.value) ? intensity : undefined
}

/** Grades are steps, of which a ratio would mean nothing; the fewer climbs have one, the less they say. */
function factorOf({ value, gradeCoverage: grades }: Intensity, reference: number): number {
  // A volume of 550 against 500 gives 0.1 and so a factor of 1.1. Four grades more give 0.2, and
  // with half of the climbs graded also 1.1; the cap applies before the coverage does.
  const change = grades ? (value - reference) * adjustmentPerGrade : value / reference - 1
  return 1 + clamp(change, -largestAdjustment, largestAdjustment) * (grades ? grades.withGrade / grades.total : 1)
}

/** Sets an exercise against what the person did of it in the weeks before. `trainings` are oldest first. */
export function personalBaselines(trainings: readonly Training[], context: SessionContext) {
  // The variant is part of the key, so each variant of an exercise has a history of its own.
  const keyOf = ({ exerciseCode, variant }: RecordedExercise) => `${exerciseCode} ${variant ?? ''}`
  const history = groupBy(
    trainings.flatMap(({ id, at, body }) => body.data.details.exercises.map((exercise) => ({ id, at, exercise }))),
    ({ exercise }) => keyOf(exercise),
  )

  return (training: Training, exercise: RecordedExercise): Personalization => {
    const current = intensityOf(exercise, context)
    const comparable = (history.get(keyOf(exercise)) ?? []).flatMap(({ id, at, exercise: other }) => {
      // An age of 0 is excluded, which keeps the training from being compared with itself; later
      // ones have a negative age. Exactly 56 days still count.
      const age = Date.parse(training.at) - Date.parse(at)
      const earlier = current && age > 0 && age <= baselineMs ? intensityOf(other, context) : undefined
      return earlier && earlier.kind === current?.kind && earlier.setup === current.setup ? { id, ...earlier } : []
    })
    // Grouping by training makes an exercise done twice in one session count as one session.
    // Taking the last groups gives the newest only because the trainings come oldest first.
    const sessions = [...groupBy(comparable, ({ id }) => id)].slice(-mostSessions)
    if (!current || sessions.length < fewestSessions) return { applied: [], withoutBaseline: 1 }

    // Each session is averaged first, and the median then keeps a single unusual one from shifting
    // the reference: 500, 500 and 900 give 500.
    const reference = median(sessions.map(([, own]) => mean(own.map(({ value }) => value))))
    const { kind, value, gradeCoverage } = current
    const baseline = {
      kind,
      current: value,
      reference,
      factor: rounded(factorOf(current, reference)),
      sessions: sessions.length,
      recordIds: sessions.map(([id]) => id),
      ...(gradeCoverage && { gradeCoverage }),
    }
    return { applied: [baseline], withoutBaseline: 0 }
  }
}
