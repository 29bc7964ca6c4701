/*
 * Decides which timer a set gets, checks a stored timer against the session, and turns measured
 * seconds back into field values. A spec is derived from the exercise definition and the open set;
 * a timer adds the keys of that set and a clock snapshot. Restoring derives the spec again and
 * keeps the stored timer only when both agree, so an edited, skipped or completed set loses its
 * timer.
 */
import { z } from 'zod'
import { FieldScope, type FieldValue, isRepetitionEntryKind } from '@/contract/exercises/exerciseFields'
import { activityDurationField } from '@/contract/workouts/liveExercise'
import { definitionOf, isLiveWorkout } from '@/contract/workouts/workoutParts'
import type {
  WorkoutExercise,
  WorkoutExerciseDefinition,
  WorkoutSession,
  WorkoutSet,
  WorkoutSnapshotEntry,
} from '@/contract/workouts/workoutSession'
import { sum } from '@/foundation/numbers/statistics'
import { countsRepetitions, isValidRepSeconds, maximumPacedReps, pacedRepCount } from './repPace'
import { TimedSetClock } from './timedSetClock'

/**
 * Both the longest countdown and the length at which a stopwatch finishes.
 */
const longestSeconds = 86_400
const repCount = z.int().min(1).max(maximumPacedReps)
const timerSeconds = z.number().min(1).max(longestSeconds)

/**
 * The pace has no range here. A stored one is checked when restoreTimedSet passes it to
 * pacedSetSpec, which refuses an invalid pace.
 */
const TimedSetSpecSchema = z.object({
  seconds: timerSeconds,
  /** The unit of the set's duration field. */
  unit: z.enum(['s', 'min']),
  continuous: z.boolean(),
  /** A stopwatch. */
  elapsed: z.literal(true).optional(),
  reps: z.object({ count: repCount.nullable(), repSeconds: z.number() }).optional(),
})
export type TimedSetSpec = z.infer<typeof TimedSetSpecSchema>

const TimedSetSchema = TimedSetSpecSchema.extend({
  id: z.string(),
  sessionId: z.string(),
  exerciseKey: z.string(),
  setKey: z.string(),
  startedAtMs: z.number().min(0).optional(),
  clock: z.object({
    state: z.enum(['ready', 'running', 'paused', 'finished']),
    index: z.number(),
    observed: z.array(z.number()).readonly(),
    interrupted: z.boolean(),
  }),
})
export type TimedSet = z.infer<typeof TimedSetSchema>

export const durationInUnit = (seconds: number, unit: string): number => (unit === 'min' ? seconds / 60 : seconds)

const valueOf = (values: readonly FieldValue[] | undefined, code: string) =>
  values?.find(({ fieldCode }) => fieldCode === code)?.value

/**
 * Skipping the exercise or completing the set closes it for timing, so every caller then yields no
 * timer or target.
 */
function openSet(exercise: WorkoutExercise | undefined, setKey: string): WorkoutSet | undefined {
  return exercise?.skipped ? undefined : exercise?.sets.find((set) => set.key === setKey && set.completedAt === null)
}

/**
 * The unit code wins over the symbol, and whatever is not 'min' counts as seconds. Undefined means
 * that no duration is entered per set.
 */
function entryDurationUnit({ fields }: WorkoutExerciseDefinition): TimedSetSpec['unit'] | undefined {
  const field = activityDurationField({ fields: fields.filter(({ scope }) => scope === FieldScope.Entry) })
  return field && ((field.unitCode ?? field.unitSymbol) === 'min' ? 'min' : 's')
}

export function setDurationSeconds(definition: WorkoutExerciseDefinition, set: WorkoutSet): number | undefined {
  const duration = valueOf(set.values, 'duration')
  return typeof duration === 'number' ? duration * (entryDurationUnit(definition) === 'min' ? 60 : 1) : undefined
}

export function pacedSetSpec(
  definition: WorkoutExerciseDefinition,
  exercise: WorkoutExercise,
  setKey: string,
  origin: WorkoutSnapshotEntry | undefined,
  repSeconds: number | undefined,
): TimedSetSpec | null {
  const set = openSet(exercise, setKey)
  if (!set || !countsRepetitions(definition) || !isValidRepSeconds(repSeconds)) return null
  // Planned entries are matched to sets by position, which only makes sense while the exercise and
  // its variant are still the planned ones.
  const isAsPlanned = origin?.exerciseCode === exercise.exerciseCode && origin.variant === exercise.variant
  const planned = isAsPlanned ? origin.prescription.entries?.[exercise.sets.indexOf(set)] : undefined
  // The set's own number comes first, then the planned one, then the top of a planned range: a
  // range of 8 to 12 gives 12.
  const target =
    valueOf(set.values, 'repetitions') ??
    valueOf(planned?.values, 'repetitions') ??
    planned?.ranges?.find(({ fieldCode }) => fieldCode === 'repetitions')?.upper
  // A missing, fractional or out-of-range number becomes null instead of being clamped. 60
  // repetitions at 3 seconds thus give an open count that runs for 50 × 3 = 150 seconds.
  const count = repCount.safeParse(target).data ?? null
  return {
    seconds: (count ?? maximumPacedReps) * repSeconds,
    unit: 's',
    continuous: false,
    reps: { count, repSeconds },
  }
}

/** The timer that a set gets: paced repetitions, a countdown of its duration, a stopwatch, or none. */
export function timedSetSpec(
  definition: WorkoutExerciseDefinition,
  exercise: WorkoutExercise,
  setKey: string,
  origin?: WorkoutSnapshotEntry,
  paced = false,
  repSeconds?: number,
): TimedSetSpec | null {
  if (countsRepetitions(definition))
    return paced ? pacedSetSpec(definition, exercise, setKey, origin, repSeconds) : null
  const unit = entryDurationUnit(definition)
  const set = openSet(exercise, setKey)
  if (!unit || !set) return null
  const continuous = definition.schemaCode === 'timed_hold'
  // A missing duration, zero, or more than a day all come out undefined here and lead to the
  // stopwatch below.
  const seconds = timerSeconds.safeParse(setDurationSeconds(definition, set)).data
  return seconds !== undefined && isRepetitionEntryKind(definition.entryKind)
    ? { seconds, unit, continuous }
    : { seconds: longestSeconds, unit, continuous, elapsed: true }
}

/** The exercise and the open set that a timer runs for, while there are such. */
export function targetOfTimer(
  { sessionId, exerciseKey, setKey }: TimedSet,
  session: WorkoutSession | null,
): { exercise: WorkoutExercise; set: WorkoutSet; definition: WorkoutExerciseDefinition } | undefined {
  if (!session || !isLiveWorkout(session) || session.sessionId !== sessionId) return undefined
  const exercise = session.exercises.find(({ key }) => key === exerciseKey)
  const set = openSet(exercise, setKey)
  const definition = exercise && definitionOf(session, exercise)
  return exercise && set && definition ? { exercise, set, definition } : undefined
}

/**
 * A paced timer is compared with its own count times its pace, not with the fresh seconds: the
 * fresh spec is made without the plan and may lack a count that came from there. A stopwatch that
 * has begun needs its start moment, because its time is worked out from that.
 */
function isSameTimer(stored: TimedSet, fresh: TimedSetSpec): boolean {
  const { reps, elapsed, seconds } = stored
  if (fresh.unit !== stored.unit || fresh.continuous !== stored.continuous) return false
  if (reps) return !elapsed && seconds === (reps.count ?? maximumPacedReps) * reps.repSeconds
  if (elapsed && stored.startedAtMs === undefined && stored.clock.state !== 'ready') return false
  return fresh.elapsed === elapsed && fresh.seconds === seconds
}

/** A stored timer, if it still fits its set. */
export function restoreTimedSet(value: unknown, session: WorkoutSession | null): TimedSet | null {
  const stored = TimedSetSchema.safeParse(value).data
  const target = stored && targetOfTimer(stored, session)
  if (!stored || !target) return null
  const { reps, setKey, startedAtMs } = stored
  const fresh = timedSetSpec(target.definition, target.exercise, setKey, undefined, !!reps, reps?.repSeconds)
  if (!fresh || !isSameTimer(stored, fresh)) return null
  // Time stands still at the start plus what was observed, so restoring a running stopwatch
  // reproduces its stored state: 1000 + 7000 ms gives 5000 and 2000 again. The time spent away is
  // added by the clock that later runs the timer.
  const clock = new TimedSetClock(stored, () => (startedAtMs ?? 0) + sum(stored.clock.observed), startedAtMs)
  try {
    clock.restore(stored.clock)
  } catch {
    // Observations that fit no phase say nothing about the set.
    return null
  }
  // The snapshot is taken after restoring, so a countdown stored as running comes back paused.
  return { ...stored, clock: clock.snapshot() }
}

/** The values of a set once its timer has measured these seconds; none when that amounts to nothing. */
export function timedSetValues(
  timer: TimedSet,
  { set, definition }: { set: WorkoutSet; definition: WorkoutExerciseDefinition },
  seconds: number,
): FieldValue[] | undefined {
  // Written as a negation so that NaN is refused too.
  if (!(seconds > 0 && seconds <= timer.seconds)) return undefined
  const measured = timer.reps
    ? { fieldCode: 'repetitions', value: pacedRepCount(timer, seconds) }
    : { fieldCode: 'duration', value: durationInUnit(seconds, timer.unit) }
  if (measured.value <= 0) return undefined
  // For an activity that is not entered by repetitions, the stopwatch's duration replaces all
  // values of the set. Otherwise only the measured field is replaced and others, such as the
  // weight, stay.
  if (timer.elapsed && !isRepetitionEntryKind(definition.entryKind)) return [measured]
  return [...set.values.filter(({ fieldCode }) => fieldCode !== measured.fieldCode), measured]
}
