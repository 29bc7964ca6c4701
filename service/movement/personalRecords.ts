/*
 * Finds the best results in a person's sessions and tells which of them a given session has newly
 * set. An exercise is turned into running, climbing or strength results, the best per group is
 * kept, and group and rank are written into one text key for an index. Both exported functions ask
 * that index for the highest key and then work out the contenders again from the session bodies,
 * so the index and contendersOf must agree on every character of a key. shownRecords adds labels,
 * dates and ids at the end.
 */
import { isRunningExercise } from '@/contract/endurance/sports'
import { formatGrade, isGradeFamily } from '@/contract/exercises/measurementPreferences'
import { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import { type PersonalRecord, PersonalRecordKind, RecordSport } from '@/contract/reads/movementProgress'
import { sendOutcomes } from '@/contract/records/vocabulary'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { scaleFamilyLabels } from '@/foundation/formatting/orderedScale'
import { setRecordCodes, setRecordValues } from '@/foundation/training/setRecordValues'
import { bestEffortsOf } from '../endurance/activity/measuredActivity'
import { Refusal } from '../http/refusal'
import { rounded } from '../snapshot/workspaceValue'
import { recordIndex } from '../storage/recordIndex'
import type { Workspace } from '../storage/workspace'
import { numberOf } from './fieldNumbers'
import { type SessionContext } from './movementSession'
import { othersOf } from './sessions'
import { trainingKindOf } from './trainingKinds'
import { instanceIdOf, type RecordedExercise, type Training, trainings } from './trainings'
import { defaultMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { occurrenceValue } from '@/foundation/training/setRecordValues'
import { measurementPreferencesKind } from '../profile/measurementPreferencesKind'

/**
 * Subtracted from, so that a shorter time gives a greater amount: 1500 seconds become 9998500 and
 * 1400 become 9998600. A time above this limit would be clamped to zero by sortable.
 */
const slowestSeconds = 10_000_000

type Result = Pick<PersonalRecord, 'sport' | 'kind' | 'value'> &
  Partial<Pick<PersonalRecord, 'load' | 'reps' | 'elapsedSeconds'>>

/** A result with what it is compared by: those of one group compete, and of their ranks the last as text is the best. */
interface Contender {
  readonly exercise: RecordedExercise
  readonly result: Result
  readonly group: string
  readonly rank: string
}

function resultsOf(body: Training['body'], exercise: RecordedExercise): Result[] {
  // A run competes by time over a distance, so the distance is the value and the time goes along
  // in elapsedSeconds, which contendersOf also uses to tell runs from the rest.
  if (isRunningExercise(exercise.exerciseCode)) {
    return bestEffortsOf(body, exercise).map(({ distanceMeters: value, elapsedSeconds }) => ({
      sport: RecordSport.Running,
      kind: PersonalRecordKind.Distance,
      value,
      elapsedSeconds,
    }))
  }
  return exercise.entries.flatMap(({ values }): Result[] => {
    const grade = numberOf(values, 'boulder_grade') ?? numberOf(values, 'route_grade')
    // Compared with null and not by truthiness, so a grade of 0 still counts as a climb. A climb
    // that was not sent gives no result and does not fall through to the strength values.
    if (grade !== null) {
      const isSent = values.some(({ fieldCode, value }) => fieldCode === 'ascent_outcome' && sendOutcomes.has(value))
      return isSent ? [{ sport: RecordSport.Climbing, kind: PersonalRecordKind.HardestSend, value: grade }] : []
    }
    const set = setRecordValues(values.map(occurrenceValue))
    // One set can give several results, one per record code. A code whose value is missing or 0
    // gives none.
    return setRecordCodes.flatMap((kind) => {
      const value = set?.[kind]
      return set && value
        ? { sport: RecordSport.Strength, kind, value: rounded(value), load: set.load, reps: set.reps }
        : []
    })
  })
}

/**
 * Fixed width makes text order equal number order: 102.5 becomes 000000000000102.50 and 95 becomes
 * 000000000000095.00, whereas the bare texts would put 95 higher. Negative amounts count as 0, and
 * differences beyond two decimals are lost.
 */
const sortable = (amount: number) => Math.max(0, amount).toFixed(2).padStart(18, '0')

/** The best that a session holds in each group. Of two equally heavy sets the one with more repetitions is better. */
function contendersOf(body: Training['body']): Contender[] {
  const best = new Map<string, Contender>()
  for (const exercise of body.data.details.exercises) {
    for (const result of resultsOf(body, exercise)) {
      const { kind, value, reps, elapsedSeconds } = result
      // Runs are grouped by distance without the exercise code, so different running exercises
      // compete over the same distance. Everything else competes within its own exercise and kind.
      const group = elapsedSeconds ? `${kind} ${value}` : `${exercise.exerciseCode} ${kind}`
      const amount = sortable(elapsedSeconds ? slowestSeconds - elapsedSeconds : value)
      // Two sets at 100 with 5 and 3 repetitions share the amount, and the second number puts the
      // 5 ahead. recordsSetBy splits at this space to get the amount alone.
      const rank = kind === PersonalRecordKind.Heaviest ? `${amount} ${sortable(reps ?? 0)}` : amount
      // The strict comparison keeps the earlier result when two ranks are equal.
      if (rank > (best.get(group)?.rank ?? '')) best.set(group, { exercise, result, group, rank })
    }
  }
  return [...best.values()]
}

const keyOf = ({ group, rank }: Contender) => `${group}\t${rank}`

/**
 * A session that is left out gives no keys, so it can neither hold a record nor stand in the way
 * of one.
 */
const trainingsByResult = recordIndex(trainings.kind, 'best results', (body) =>
  body.isLeftOut ? [] : contendersOf(body).map(keyOf),
)

function shownRecords(
  workspace: Workspace,
  held: readonly (Contender & { training: Training })[],
  context: SessionContext,
): PersonalRecord[] {
  const { timezone } = workspace.person()
  const preferences = workspace.setting(measurementPreferencesKind) ?? defaultMeasurementPreferences
  return held.flatMap(({ training, exercise, result }) => {
    const definition = context.exercises.get(exercise.exerciseCode)
    const isStrength = trainingKindOf(exercise.exerciseCode, context) === TrainingStatusKind.Strength
    // Results are dropped here, after the ranking, if the exercise is not in the context or if a
    // strength result comes from an exercise of another training kind.
    if (!definition || (result.sport === RecordSport.Strength && !isStrength)) return []
    const isRun = result.sport === RecordSport.Running
    const family =
      result.sport === RecordSport.Climbing &&
      definition.scaleFamilies.find(({ familyCode }) => isGradeFamily(familyCode))
    // The nulls come before the spread, so a result overrides those it has and the others stay
    // null.
    return {
      load: null,
      reps: null,
      elapsedSeconds: null,
      ...result,
      exerciseCode: isRun ? null : definition.code,
      label: isRun ? '' : definition.label,
      gradeLabel: family ? formatGrade(scaleFamilyLabels(result.value, family), preferences) : null,
      date: formatZonedDate(training.at, timezone),
      recordId: training.id,
      instanceId: instanceIdOf(training.id, exercise),
    }
  })
}

const kinds: readonly PersonalRecordKind[] = Object.values(PersonalRecordKind)

/** The best of every exercise and distance, each with the session that reached it first. */
export function readPersonalRecords(workspace: Workspace, context: SessionContext): PersonalRecord[] {
  // The lookup below uses the whole key of group and rank, so a contender matches if its rank is
  // the highest and its session is the holder.
  const holders = workspace.highestOfEach(trainingsByResult)
  // One session may hold several records. Keyed by id it is gone through once, otherwise its
  // records would be listed once per key it holds.
  const sessions = new Map([...holders.values()].map((training) => [training.id, training]))
  const held = [...sessions.values()].flatMap((training) =>
    contendersOf(training.body)
      .filter((contender) => holders.get(keyOf(contender))?.id === training.id)
      .map((contender) => ({ ...contender, training })),
  )
  // Runs have an empty label and so come first; within a label the order is that of the enum's
  // values.
  return shownRecords(workspace, held, context).sort(
    (a, b) => a.label.localeCompare(b.label) || kinds.indexOf(a.kind) - kinds.indexOf(b.kind),
  )
}

/**
 * Where a session beats all others. A first result beats nothing, and neither does an equal one. With `comparableOf`,
 * only those exercises of each session take part.
 */
export function recordsSetBy(
  workspace: Workspace,
  recordId: number,
  context: SessionContext,
  comparableOf?: (training: Training) => readonly RecordedExercise[],
): PersonalRecord[] {
  const training = trainings.find(workspace, recordId)
  if (!training) throw new Refusal(404, 'This session no longer exists.')
  // Other recordings of the same session are no rivals, or a second recording of the same effort
  // would keep it from being a record.
  const ofSameSession = new Set([recordId, ...othersOf(workspace, recordId).map(({ id }) => id)])
  function competing(session: Training): Contender[] {
    const comparable = comparableOf?.(session)
    // The exercises are matched by object identity, so comparableOf has to return the session's
    // own exercise objects and not copies.
    return contendersOf(session.body).filter(({ exercise }) => comparable?.includes(exercise) ?? true)
  }
  const beaten = competing(training).filter(({ group, rank }) => {
    const rival = workspace.highestAmong(trainingsByResult, group, (id) => {
      const other = ofSameSession.has(id) ? undefined : trainings.find(workspace, id)
      return other !== undefined && competing(other).some((contender) => contender.group === group)
    })
    // The rival's key carries the repetitions too, this one the amount alone. At an equal weight
    // of 100 the shorter text sorts lower, so more repetitions at the same weight are no new
    // record; 102.5 is. Without a rival nothing is beaten.
    const [amount] = rank.split(' ')
    return rival !== undefined && `${group}\t${amount}` > rival
  })
  return shownRecords(
    workspace,
    beaten.map((contender) => ({ ...contender, training })),
    context,
  )
}
