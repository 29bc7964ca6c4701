/*
 * Decides which workout the training page shows and turns it into commands to start, save or
 * schedule it. The constructor settles the choice once from the address, the person's training
 * data and the sport's library; the getters and command methods then only read the result. A
 * session takes precedence over a saved routine, and a saved routine over plain exercises, and the
 * commands follow that order. Training data may be null, in which case the built-in workouts and
 * the free one remain.
 */
import { endurancePlanExercise } from '@/contract/endurance/enduranceConversion'
import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import type { EnduranceSportDefinition } from '@/contract/endurance/sports'
import type { EndurancePlannedSession, EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { ScheduledFor } from '@/contract/workouts/recurrence'
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import type { AssistantSubject } from '@/core/assistant/assistantDiscussion'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { inTimeOrder } from '@/foundation/dates/instants'
import { enduranceTimeOfDayTitle } from '@/foundation/formatting/activityFormats'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { builtInEnduranceEntry, freeRunEntry, freeRunId, libraryOf } from './enduranceLibrary'
import type { EnduranceTrainingCommand } from './enduranceTrainingCommands'
import { type EnduranceLibraryEntry, savedEnduranceRoutines } from './savedEnduranceRoutines'

/** What the address says about the workout to show. */
export interface WorkoutQuery {
  /**
   * Address values are unchecked, so they are only compared with known values or passed on as
   * context.
   */
  readonly routine?: unknown
  readonly planned?: unknown
  readonly plannedExerciseInstanceId?: unknown
  readonly setting?: unknown
}

/**
 * The clock is a function, so the time is read when it is needed, not when the object is built.
 */
export interface TrainingSetting {
  readonly sport: EnduranceSportDefinition
  readonly now: () => string
  readonly timezone: string
  readonly text: TextFunction
}

/** The workout that the training page is about: the one asked for, else the session that is due, else a free one. */
export class ShownWorkout {
  /** The address names a workout that exists. */
  readonly isChosen: boolean
  /**
   * Set when the address names a planned session, or when it names nothing known and a session is
   * due.
   */
  readonly session: EndurancePlannedSession | undefined
  readonly entry: EnduranceLibraryEntry
  readonly savedRoutine: EnduranceTrainingRead['routines'][number] | undefined
  readonly prescription: EndurancePrescription
  readonly title: string

  constructor(
    private readonly query: WorkoutQuery,
    private readonly read: EnduranceTrainingRead | null,
    private readonly setting: TrainingSetting,
  ) {
    const { sport, text } = setting
    const { routines, settings } = libraryOf(sport.sport)
    const free = freeRunEntry(sport.sport, text)
    // Ids are compared strictly, and an address value that matches no entry leaves this undefined.
    const chosen = [
      ...routines.map((routine) => builtInEnduranceEntry(routine, text)),
      ...savedEnduranceRoutines(read?.routines ?? [], sport),
      free,
    ].find(({ id }) => id === query.routine)
    const instanceId = query.plannedExerciseInstanceId ?? query.planned
    // The numeric id is turned into text because the address is expected to hold strings; a number
    // in the query would not match.
    const planned = read?.sessions.find(({ plan }) => String(plan.plannedExerciseInstanceId) === instanceId)

    // A due session found without the address's help does not count as chosen.
    this.isChosen = Boolean(planned ?? chosen)
    // A session named in the address is taken whatever its status; the search for a due one runs
    // only when nothing was chosen.
    this.session = planned ?? (chosen ? undefined : this.dueSession())
    this.entry = chosen ?? free
    // Looked up by the id format that savedEnduranceRoutines builds. With a session it stays
    // undefined, so the commands cannot refer to a routine that is not shown.
    this.savedRoutine = this.session
      ? undefined
      : read?.routines.find(({ routineId }) => `saved:${routineId}` === this.entry.id)
    const { title, prescription } = this.session ?? this.entry
    // Only a setting from the sport's own list gets into the prescription; anything else leaves
    // the prescription as it was.
    const place = settings?.find((candidate) => candidate === query.setting)
    this.title = title
    this.prescription = place ? { ...prescription, setting: place } : prescription
  }

  /**
   * The entry falls back to the free run beside a due session, so the session has to be ruled out
   * as well.
   */
  get isBuiltIn(): boolean {
    return !this.session && !this.savedRoutine && this.entry.id !== freeRunId
  }

  get canStart(): boolean {
    return !this.session || this.session.status === PlanItemStatus.Pending
  }

  /** The saved routine holds more than this sport. */
  get hasOtherExercises(): boolean {
    const { exerciseCodes } = this.setting.sport
    return this.savedRoutine?.exercises.some(({ exerciseCode }) => !exerciseCodes.includes(exerciseCode)) ?? false
  }

  /**
   * The context is written as JSON, which leaves out undefined fields such as the plan when there
   * is no session.
   */
  get subject(): AssistantSubject {
    const { session, title, prescription, read } = this
    const context = {
      routineId: this.query.routine,
      title,
      prescription,
      plan: session && { ...session.plan, planId: session.planId },
      programme: read?.programme,
      recentRecordIds: read?.evidence.recordIds,
    }
    return { kind: 'endurance_training', sport: this.setting.sport.sport, context: JSON.stringify(context) }
  }

  startSource(): WorkoutStartSource {
    const { session, routine } = this
    const { sport, now, timezone, text } = this.setting
    // The state version goes along as the expected one, which ties the start to the state of the
    // plan item that was read.
    if (session)
      return { kind: 'plan', planItemId: session.plan.planItemId, expectedStateVersion: session.plan.stateVersion }
    if (routine) return { kind: 'routine', ...routine }
    // A free run is named after the local time of day at the start, such as "Morning run" at
    // 08:00; other workouts keep their title.
    const title = this.entry.id === freeRunId ? enduranceTimeOfDayTitle(sport, now(), timezone, text) : this.title
    return { kind: 'exercises', ...this.content(title) }
  }

  /**
   * Saving sends the full content even when a saved routine is shown, including a setting taken
   * from the address.
   */
  saveCommand(requestId: string): EnduranceTrainingCommand {
    return { kind: 'routine', requestId, input: this.content() }
  }

  scheduleCommand(requestId: string, scheduledFor: ScheduledFor): EnduranceTrainingCommand {
    const { routine, title } = this
    // A saved routine goes in as a reference to its id and version, so its exercises stay empty;
    // anything else carries its own content.
    const content = routine ? { title, routine, exercises: [] } : this.content()
    return { kind: 'schedule', input: { requestId, scheduledFor, ...content } }
  }

  private get routine() {
    return this.savedRoutine && { routineId: this.savedRoutine.routineId, version: this.savedRoutine.version }
  }

  private content(title = this.title) {
    return endurancePlanExercise(this.setting.sport.exerciseCode, title, this.prescription)
  }

  private dueSession(): EndurancePlannedSession | undefined {
    const { now, timezone } = this.setting
    // Both sides are calendar days in the person's time zone, so a session later today is already
    // due. The comparison relies on day keys that sort in date order.
    const today = formatZonedDate(now(), timezone)
    const due = (this.read?.sessions ?? []).filter(
      ({ status, scheduledAt }) =>
        status === PlanItemStatus.Pending && scheduledAt && formatZonedDate(scheduledAt, timezone) <= today,
    )
    // The oldest due session comes first, so missed ones are caught up in order; with none due the
    // result is undefined. The filter has already removed missing times, so the 0 only satisfies
    // the type.
    return inTimeOrder(due, ({ scheduledAt }) => scheduledAt ?? 0)[0]
  }
}
