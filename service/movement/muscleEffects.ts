/*
 * Turns one training into effects, whose load is counted in sets at the usual effort. effectsOf
 * sorts the exercises by kind: strength and hangs are weighed set by set, climbing is converted
 * from minutes or attempts, and other kinds yield nothing. The inner effect function then adds the
 * identity and scales the load by the personal factor that the callback supplies. The load is that
 * of a primary muscle; muscleLoad reduces it for supporting ones.
 */
import { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import { ActivityEstimateBasis as Basis, type MuscleLoadContribution } from '@/contract/records/muscleLoad'
import { clamp, mean, meanOfKnown, sum } from '@/foundation/numbers/statistics'
import { exerciseMinutes, numberOf, numbersOf } from './fieldNumbers'
import type { SessionContext } from './movementSession'
import type { Personalization } from './personalBaseline'
import { isTimedActivity, trainingKindOf } from './trainingKinds'
import { assumedEffort, loadedSets, setWeight } from './trainingLoad'
import { instanceIdOf, type RecordedExercise, type Training } from './trainings'

/** What an exercise asks of its primary muscles, in sets at the usual effort. */
export type Effect = Omit<MuscleLoadContribution, 'role' | 'initialLoad' | 'remainingLoad'> & { load: number }

/**
 * The part of an effect that is calculated from numbers; what identifies it is added in effectsOf.
 */
type Work = Omit<Effect, 'recordId' | 'instanceId' | 'exerciseCode' | 'variantCode' | 'label' | 'occurredAt'>
type Amount = Omit<NonNullable<Effect['activityEstimate']>, 'effort' | 'effortAssumed'>

/** So much climbing asks as much of the muscles as one set. */
const climbingMinutesInSet = 8
/**
 * One attempt therefore weighs as much as four minutes of climbing.
 */
const attemptsInSet = 2

const hasField = ({ values }: RecordedExercise['entries'][number], ...codes: string[]) =>
  values.some(({ fieldCode }) => codes.includes(fieldCode))

/**
 * A set without an effort is weighed at the assumed one but left out of effortKnownSets, so the
 * result still tells how much was assumed.
 */
function workOfSets(exercise: RecordedExercise): Work {
  const sets = loadedSets(exercise)
  const efforts = sets.map(({ values }) => numberOf(values, 'perceived_exertion'))
  // Having the field is enough to count as a working set; its value is not looked at here.
  const marked = sets.filter((set) => hasField(set, 'set_role')).length
  return {
    recordedSets: exercise.entries.length,
    modeledSets: sets.length,
    workingSets: marked,
    unclassifiedSets: sets.length - marked,
    effortKnownSets: efforts.filter((effort) => effort !== null).length,
    load: sum(efforts.map((effort) => setWeight(effort ?? assumedEffort))),
  }
}

function workOfHangs(exercise: RecordedExercise): Work {
  const without = (...codes: string[]) => loadedSets(exercise).filter((set) => !hasField(set, ...codes)).length
  const assumedRepetitions = without('repetitions')
  // One of the three fields is enough to tell the resistance, so a hang counts as assumed only if
  // it has none of them.
  const assumedResistance = without('resistance_mode', 'added_load', 'assistance_load')
  return {
    ...workOfSets(exercise),
    ...(assumedRepetitions + assumedResistance > 0 && { hangboardEstimate: { assumedRepetitions, assumedResistance } }),
  }
}

function workOfClimbs({ body }: Training, climbs: readonly RecordedExercise[], amount: Amount): Work {
  // Efforts told for the climbs go before that of the session: climbs at 7 and 9 give 8, even if
  // the session says 5.
  const told = meanOfKnown(climbs.flatMap((climb) => numbersOf(climb, 'perceived_exertion'))) ?? body.data.rpe
  const effort = clamp(told ?? assumedEffort, 1, 10)
  // An amount holds either minutes or attempts, so one of the terms is 0: 80 minutes make 10 sets,
  // 6 attempts make 3.
  const sets = (amount.durationMinutes ?? 0) / climbingMinutesInSet + (amount.attempts ?? 0) / attemptsInSet
  // The set counts stay at 0, as the sets calculated from time or attempts were not recorded as
  // such.
  return {
    recordedSets: 0,
    modeledSets: 0,
    workingSets: 0,
    unclassifiedSets: 0,
    effortKnownSets: 0,
    activityEstimate: { ...amount, effort, effortAssumed: told === null },
    load: sets * setWeight(effort),
  }
}

/** Its own time, or else its attempts. */
function amountOf(climb: RecordedExercise): Amount | undefined {
  const durationMinutes = exerciseMinutes(climb)
  // A duration of 0 is treated like a missing one and leads on to the attempts.
  if (durationMinutes) return { basis: Basis.InstanceDuration, durationMinutes, attempts: null }
  const counts = climb.entries.map(({ values }) => numberOf(values, 'attempts'))
  // An entry that tells no attempts counts as one: 5 and nothing make 6, of which one is assumed.
  // A climb without entries comes to 0 and has no effect.
  const attempts = sum(counts.map((count) => count ?? 1))
  if (attempts === 0) return undefined
  const assumedAttempts = counts.filter((count) => count === null).length
  return { basis: Basis.Attempts, durationMinutes: null, attempts, assumedAttempts }
}

/** One effect for each exercise that the model knows; climbs that share the session's time have one between them. */
export function effectsOf(
  training: Training,
  context: SessionContext,
  personalize: (training: Training, exercise: RecordedExercise) => Personalization,
): Effect[] {
  const { durationMinutes, details } = training.body.data
  const { exercises } = details
  const kindOf = ({ exerciseCode }: RecordedExercise) =>
    isTimedActivity(exerciseCode, context) ? undefined : trainingKindOf(exerciseCode, context)
  const named = (exercise: RecordedExercise) => ({
    instanceId: instanceIdOf(training.id, exercise),
    exerciseCode: exercise.exerciseCode,
    label: context.exercises.get(exercise.exerciseCode)?.label ?? exercise.exerciseCode,
  })

  // The lead gives the effect its name, while each member is compared with its own baseline. The
  // mean of their factors scales the load, and a member without a baseline counts as 1: factors of
  // 1.2 and none give 1.1. The scaled load stands after the spread of work, or the plain one would
  // win.
  function effect(lead: RecordedExercise, work: Work, members = [lead]): Effect {
    const compared = members.map((member) => personalize(training, member))
    return {
      ...named(lead),
      ...work,
      recordId: training.id,
      variantCode: lead.variant ?? null,
      occurredAt: training.at,
      personalization: {
        applied: compared.flatMap(({ applied }) => applied),
        withoutBaseline: sum(compared.map(({ withoutBaseline }) => withoutBaseline)),
      },
      load: work.load * mean(compared.map(({ applied }) => applied[0]?.factor ?? 1)),
    }
  }

  const [first] = exercises
  const isUntimedClimb = (exercise: RecordedExercise) =>
    kindOf(exercise) === TrainingStatusKind.Climbing && !exerciseMinutes(exercise)
  // The check of first matters, since every is true of an empty list. One exercise of another
  // kind, or one climb with its own time, is enough to send all of them through the separate paths
  // below.
  if (first && durationMinutes && exercises.every(isUntimedClimb)) {
    const amount = { basis: Basis.SessionDuration, durationMinutes, attempts: null, members: exercises.map(named) }
    return [effect(first, workOfClimbs(training, exercises, amount), exercises)]
  }

  return exercises.flatMap((exercise) => {
    const kind = kindOf(exercise)
    if (kind === TrainingStatusKind.Strength) return effect(exercise, workOfSets(exercise))
    if (kind === TrainingStatusKind.Hangboard) return effect(exercise, workOfHangs(exercise))
    const amount = kind === TrainingStatusKind.Climbing && amountOf(exercise)
    return amount ? effect(exercise, workOfClimbs(training, [exercise], amount)) : []
  })
}
