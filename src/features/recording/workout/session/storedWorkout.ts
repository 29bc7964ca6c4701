/*
 * Turns a live workout into one JSON text and back. `workoutText` writes the working session whole
 * but strips its repeated parts from the other copies, and `abridgedQueue` replaces an exercise by
 * its key where the queue has just held the same one. `parseStoredWorkout` reverses both steps: it
 * lends the session's common parts to each copy and lets `fullQueue` resolve the keys. Writer and
 * reader must walk the queue in the same order, or a key would resolve to the wrong state of its
 * exercise.
 */
import { z } from 'zod'
import { RecordingVisibility } from '@/contract/social/social'
import type { WorkoutSessionAppCommand, WorkoutUpdateCommand } from '@/contract/workouts/workoutCommand'
import type { WorkoutExercise, WorkoutSession } from '@/contract/workouts/workoutSession'
import { isValidRepSeconds } from '../timers/repPace'
import type { QueuedUpdate } from './updateQueue'
import { endingOf, type StoredEnding, type WorkoutEnding } from './workoutEnding'

/** How this device shows the workout and counts its rests. The server never learns of it. */
export interface DeviceChoices {
  restByExercise: Readonly<Record<string, number>>
  soundEnabled: boolean
  movementHidden: boolean
  guideCollapsed: boolean
  dragHintSeen: boolean
  repSeconds: Readonly<Record<string, number>>
  activeExerciseKey: string | null
}

/** Everything of a live workout that outlasts the page. */
export interface WorkoutSessionSnapshot extends DeviceChoices {
  visibility: RecordingVisibility
  session: WorkoutSession | null
  pending: WorkoutSessionAppCommand | null
  /**
   * The working copy as predicted after `pending`; a merge with the server's answer starts from
   * it.
   */
  pendingView: WorkoutSession | null
  queued: readonly QueuedUpdate[]
  acknowledged: WorkoutSession | null
  ending: WorkoutEnding | null
  /**
   * Milliseconds to add to this device's clock to get the server's time.
   */
  clockOffset: number
  /** Counts only once `restoreTimedSet` has found that it fits. */
  timedSet: unknown
}

/** What every copy of one session has in common; it is stored once, with the working copy. */
type Common = 'source' | 'snapshot' | 'definitions' | 'previous' | 'bests' | 'scales'
/**
 * The common parts stay optional, so a view that still carries its own is read as well, and its
 * own values win.
 */
type StoredView = Omit<WorkoutSession, Common> & Partial<Pick<WorkoutSession, Common>>

/** A key stands for the exercise as the list before it in the queue holds it. */
type Abridged<Holder> = Omit<Holder, 'exercises'> & { exercises: (WorkoutExercise | string)[] }

/**
 * Each field may be missing, in which case `parseStoredWorkout` fills in a default.
 */
interface StoredWorkout
  extends
    Partial<Omit<WorkoutSessionSnapshot, 'pendingView' | 'queued' | 'acknowledged' | keyof StoredEnding>>,
    StoredEnding {
  pendingView?: StoredView | null
  acknowledged?: StoredView | null
  queued?: { command: Abridged<WorkoutUpdateCommand>; view: Abridged<StoredView> }[]
}

function withoutCommon(view: WorkoutSession): StoredView {
  const { source: _1, snapshot: _2, definitions: _3, previous: _4, bests: _5, scales: _6, ...own } = view
  return own
}

/**
 * Keyed by object identity, and weakly, so a text goes when its exercise is no longer held
 * elsewhere.
 */
const exerciseTexts = new WeakMap<WorkoutExercise, string>()

/** Queued exercises never change, and the whole queue is written at every tap. */
function textOf(exercise: WorkoutExercise): string {
  // An exercise changed in place would keep its old text here and be taken for unchanged; an edit
  // has to make a new object.
  const text = exerciseTexts.get(exercise) ?? JSON.stringify(exercise)
  exerciseTexts.set(exercise, text)
  return text
}

function abridgedQueue(queue: readonly QueuedUpdate[]): StoredWorkout['queued'] {
  // One map serves commands and views across the whole queue, so a view can point to its own
  // command's exercises and a later update to an earlier one's.
  const latest = new Map<string, string>()
  const abridged = (exercises: readonly WorkoutExercise[]) =>
    exercises.map((exercise) => {
      const text = textOf(exercise)
      // Only the latest text per key counts. If exercise `a` goes through states 1, 1, 2, 1, the
      // list holds the object, `a`, the object, and the object again, because state 2 has replaced
      // state 1 in the map.
      if (latest.get(exercise.key) === text) return exercise.key
      latest.set(exercise.key, text)
      return exercise
    })
  // The command is abridged before its view, and `fullQueue` resolves them in that order too.
  return queue.map(({ command, view }) => ({
    command: { ...command, exercises: abridged(command.exercises) },
    view: { ...withoutCommon(view), exercises: abridged(view.exercises) },
  }))
}

function fullQueue(queue: StoredWorkout['queued'] = [], whole: (view: StoredView) => WorkoutSession): QueuedUpdate[] {
  const latest = new Map<string, WorkoutExercise>()
  const full = (exercises: readonly (WorkoutExercise | string)[]) =>
    exercises.map((entry) => {
      // A key yields the very object met before, so repeated entries share one exercise and
      // `textOf` serialises it once.
      const exercise = typeof entry === 'string' ? latest.get(entry) : entry
      if (!exercise) throw new Error('The stored queue names an exercise that it does not hold.')
      // Must happen before the next entry is read, since a later key means this state and not the
      // first one.
      latest.set(exercise.key, exercise)
      return exercise
    })
  return queue.map(({ command, view }) => ({
    command: { ...command, exercises: full(command.exercises) },
    view: whole({ ...view, exercises: full(view.exercises) }),
  }))
}

export function workoutText(state: WorkoutSessionSnapshot): string {
  // Listed field by field, so further properties of `state` stay out of the text. `satisfies`
  // stops the build when a snapshot field is missing here.
  return JSON.stringify({
    visibility: state.visibility,
    session: state.session,
    pending: state.pending,
    pendingView: state.pendingView && withoutCommon(state.pendingView),
    queued: abridgedQueue(state.queued),
    acknowledged: state.acknowledged && withoutCommon(state.acknowledged),
    ending: state.ending,
    clockOffset: state.clockOffset,
    restByExercise: state.restByExercise,
    soundEnabled: state.soundEnabled,
    movementHidden: state.movementHidden,
    guideCollapsed: state.guideCollapsed,
    dragHintSeen: state.dragHintSeen,
    repSeconds: state.repSeconds,
    timedSet: state.timedSet,
    activeExerciseKey: state.activeExerciseKey,
  } satisfies Record<keyof WorkoutSessionSnapshot, unknown>)
}

/**
 * A missing or unknown visibility becomes `Inherit` and doesn't cost the rest of the workout.
 */
const visibilitySchema = z.enum(RecordingVisibility).catch(RecordingVisibility.Inherit)

/** Throws when the text is not a stored workout; without a text, everything has its default. */
export function parseStoredWorkout(text: string | null): WorkoutSessionSnapshot {
  const stored: StoredWorkout = JSON.parse(text ?? '{}')
  const session = stored.session ?? null
  const whole = (view: StoredView, from: WorkoutSession): WorkoutSession => {
    // `view` is spread last, so the session's parts only fill what the view lacks.
    const { source, snapshot, definitions, previous, bests, scales } = from
    return { source, snapshot, definitions, previous, bests, scales, ...view }
  }
  // Without a session the views are null and the queue is empty, as there is nothing to complete
  // them from; `pending` survives, since a start can wait before any session exists. With a
  // session, a missing `pendingView` or `acknowledged` is taken to equal it. Paces that
  // `isValidRepSeconds` rejects are dropped one by one.
  return {
    visibility: visibilitySchema.parse(stored.visibility),
    session,
    pending: stored.pending ?? null,
    pendingView: session && whole(stored.pendingView ?? session, session),
    queued: session ? fullQueue(stored.queued, (view) => whole(view, session)) : [],
    acknowledged: session && whole(stored.acknowledged ?? session, session),
    ending: endingOf(stored),
    clockOffset: stored.clockOffset ?? 0,
    restByExercise: stored.restByExercise ?? {},
    soundEnabled: stored.soundEnabled ?? true,
    movementHidden: stored.movementHidden ?? false,
    guideCollapsed: stored.guideCollapsed ?? false,
    dragHintSeen: stored.dragHintSeen ?? false,
    repSeconds: Object.fromEntries(
      Object.entries(stored.repSeconds ?? {}).filter(([, pace]) => isValidRepSeconds(pace)),
    ),
    timedSet: stored.timedSet ?? null,
    activeExerciseKey: stored.activeExerciseKey ?? null,
  }
}
