/*
 * Holds the reactive form behind one opening of the session planner and turns it into a plan
 * command for the repository. startingForm supplies the schedule fields, then fill or
 * chooseRoutine supplies the content, depending on what the planner was opened with. Computed
 * values derive recurrence, dates and the next missing step from that form, and command reads them
 * when the person submits. Routines arrive page by page beside the form, so a routine key can be
 * set before its routine has loaded.
 */
import { computed, reactive, shallowReactive, watch } from 'vue'
import { z } from 'zod'
import type { PlanCommand, PlanDeleteScope, PlanExercise } from '@/contract/workouts/planCommand'
import type { BuiltinRoutineRead } from '@/contract/workouts/routine'
import type { RoutineCatalogue } from '@/contract/workouts/routinePage'
import { clamp } from '@/foundation/numbers/statistics'
import type { ExercisePickerOption } from '@/features/library/picker/exercisePickerList'
import { builtInTexts, routineKey } from '@/features/library/routines/routineTexts'
import { useCommand } from '@/foundation/async/useCommand'
import { usePagedLoader } from '@/foundation/async/usePagedLoader'
import { addDays, weekdayOf } from '@/foundation/dates/dayKeys'
import { isDayKey } from '@/foundation/dates/instants'
import { zonedDateAndTime } from '@/foundation/dates/zonedDateAndTime'
import { suitedWeekdays } from '@/foundation/planning/preferredDays'
import { recurrenceRule, sessionDatesOrError, type SessionSchedule } from '@/foundation/planning/sessionDates'
import { datedPlanSessions } from '@/foundation/planning/trainingPlanTemplate'
import { jsonClone } from '@/foundation/storage/json'
import type { MessageKey } from '@/messages/messageKey'
import {
  loadDefinition,
  mostPlannedExercises,
  planExerciseOf,
  plannedExerciseForm,
  type PlannedExerciseForm,
  rememberLoaded,
} from './plannedExercises'
import type { PlannedAnswer, PlannerSetup, PlannerStart, SessionOccurrence } from './plannerSetup'

interface PlannerForm extends SessionSchedule {
  title: string
  notes: string
  date: string
  time: string
  interval: number | null
  applyTo: PlanDeleteScope
  source: 'exercises' | 'routine'
  /** The `routineKey` of the chosen routine. */
  routine: string
  exercises: PlannedExerciseForm[]
}

interface InterruptedPlan {
  readonly fields: Omit<PlannerForm, 'exercises'>
  /**
   * Kept in the shape of the command rather than as form rows, because restore builds the rows
   * again through append.
   */
  readonly exercises: readonly PlanExercise[]
}
export const InterruptedPlanSchema = z.custom<InterruptedPlan>(
  (stored) => typeof stored === 'object' && stored !== null && 'fields' in stored && 'exercises' in stored,
)

type Planner = Readonly<PlannerSetup & PlannerStart>

const anHour = 3_600_000
/**
 * Sets the end date that is proposed for a series: a start on 2026-03-02 proposes 2026-03-30.
 */
const usualSeriesDays = 28

function startingForm(start: Planner, now: string): PlannerForm {
  const { initialDate, initialPlan, initialOccurrence, initialTrainingPlan: programme } = start
  const command = initialPlan?.command
  // The added hour can cross midnight in the person's time zone, so date and time must come from
  // the same conversion.
  const soon = zonedDateAndTime(Date.parse(now) + anHour, start.timezone)
  // Day keys compare correctly as strings. A requested day counts only if it lies after the
  // proposed one: with 2026-03-02 proposed, 2026-03-01 gives way and 2026-03-05 is kept, with the
  // time unchanged.
  const proposed = { ...soon, date: initialDate && initialDate > soon.date ? initialDate : soon.date }
  const { date, time } = initialOccurrence ?? command?.scheduledFor ?? proposed
  const recurrence = command?.recurrence
  // The end date is filled even where the series never ends, so that switching to an end date
  // starts from a valid value. Only an occurrence of a plan that repeats or has dated sessions
  // starts with the scope of a single one.
  const form: PlannerForm = {
    title: '',
    notes: '',
    date,
    time,
    frequency: recurrence?.frequency ?? 'once',
    interval: recurrence?.interval ?? 1,
    ends: recurrence?.until ? 'date' : 'never',
    until: recurrence?.until ?? addDays(date, usualSeriesDays),
    weekdays: recurrence?.frequency === 'weekly' ? [...recurrence.weekdays] : [weekdayOf(date)],
    applyTo: initialOccurrence && (recurrence || command?.sessions) ? 'occurrence' : 'series',
    source: 'exercises',
    routine: '',
    exercises: [],
  }
  if (!programme) return form
  const { minDays, maxDays, consecutive } = programme.schedule
  // The first week decides how many days are proposed, within the limits of the programme: five
  // sessions with limits of two and four give four days, and a programme without weeks gives the
  // minimum.
  const days = clamp(programme.weeks[0]?.sessions.length ?? 0, minDays, maxDays)
  const { title, notes } = programme
  const weekdays = suitedWeekdays(weekdayOf(date), days, consecutive, start.preferredWeekdays ?? [])
  return { ...form, title, notes, frequency: 'weekly', weekdays }
}

/** The routines to choose from. The one that the planner opens with is among them, on whichever page it lies. */
function useRoutineChoices({ repository, initialBuiltIn }: Planner, wantedIds: readonly number[]) {
  // Holds what is not paged. A built-in routine that the planner opens with stands here alone,
  // since the loader below is then disabled.
  const library = shallowReactive<{ builtIns: BuiltinRoutineRead[]; catalogue?: RoutineCatalogue }>({
    builtIns: initialBuiltIn ? [initialBuiltIn] : [],
  })
  async function readPage(after: string | undefined) {
    // The repository looks at the snapshot, and a new snapshot is no reason to load again under an open form.
    await Promise.resolve()
    // Only the first page asks for the catalogue. Later pages leave it out, and the fallbacks
    // below keep what is already there.
    const page = await repository.loadRoutines({ scope: 'all', catalogue: !after, after })
    library.builtIns = page.builtIns ?? library.builtIns
    library.catalogue = page.catalogue ?? library.catalogue
    // Wanted routines that the first page lacks are fetched singly and put in front, and later
    // pages drop them so that none is listed twice. With 7 wanted, a first page of 3 and 5 becomes
    // 7, 3, 5, and a later page of 7 and 9 adds only 9.
    const others = page.routines.filter(({ routineId }) => !after || !wantedIds.includes(routineId))
    const missing = after ? [] : wantedIds.filter((id) => !others.some(({ routineId }) => routineId === id))
    const wanted = await Promise.all(missing.map((routineId) => repository.loadRoutines({ routineId })))
    return { items: [...wanted.flatMap(({ routines }) => routines), ...others], next: page.nextCursor }
  }
  return { library, routines: usePagedLoader(readPage, { enabled: () => !initialBuiltIn }) }
}

/** The form of one opening of the planner, and the command that it makes. */
export function useSessionPlanner(start: Planner, onPlanned: (answer: PlannedAnswer) => void) {
  const {
    repository,
    initialPlan,
    initialOccurrence,
    initialBuiltIn,
    initialRoutineId,
    initialTrainingPlan: programme,
  } = start
  // Read once, so that the proposed start and the time handed to the caller agree.
  const now = start.now?.() ?? new Date().toISOString()
  const form = reactive(startingForm(start, now))
  const wantedIds = [
    initialRoutineId,
    initialPlan?.command.routine?.routineId,
    initialOccurrence?.session.routine?.routineId,
  ]
  const { library, routines } = useRoutineChoices(
    start,
    [...new Set(wantedIds)].filter((id) => id !== undefined),
  )

  // Undefined for a session made of exercises, and also while the chosen routine has not loaded
  // yet.
  const chosen = computed(() => {
    const choices = form.source === 'routine' ? [...(routines.data ?? []), ...library.builtIns] : []
    return choices.find((routine) => routineKey(routine) === form.routine)
  })
  const editsOne = computed(() => form.applyTo === 'occurrence')

  function append(exercise: PlanExercise, isLoaded: boolean): void {
    // The row is made reactive before it is shared, so that a definition set on it after the load
    // is noticed by hasContent. The load is not awaited.
    const added = reactive(plannedExerciseForm(exercise))
    if (isLoaded) rememberLoaded(added, exercise.prescription)
    form.exercises.push(added)
    void loadDefinition(added, repository.loadExercise)
  }

  function fill({ title, notes = '', exercises, routine }: SessionOccurrence['session']): void {
    // The rows are emptied first and then appended one by one, so filling again replaces the
    // content instead of doubling it.
    Object.assign(form, {
      title,
      notes,
      exercises: [],
      source: routine ? 'routine' : 'exercises',
      routine: routine ? routineKey(routine) : '',
    })
    for (const exercise of exercises) append(exercise, true)
  }

  function add({ exerciseCode, variantCode, label }: ExercisePickerOption): void {
    if (save.pending || form.exercises.length >= mostPlannedExercises) return
    // A title that the person has typed stays; only an empty one takes the name of the exercise.
    form.title ||= label
    append({ exerciseCode, variant: variantCode ?? undefined, prescription: {} }, false)
  }

  function chooseRoutine(key: string): void {
    // The key has to be set before chosen is read, because chosen is computed from the form. If
    // the routine is not loaded, the title stays as it was.
    Object.assign(form, { source: 'routine', routine: key })
    const routine = chosen.value
    if (routine) Object.assign(form, 'code' in routine ? builtInTexts(routine, start.locale) : { title: routine.title })
  }

  if (initialPlan) {
    // Switching between one occurrence and the series replaces the content with that of the other.
    // It must run synchronously: restore changes the scope and then writes the draft, and a
    // delayed run would overwrite the draft with the stored plan.
    watch(editsOne, (one) => fill(one && initialOccurrence ? initialOccurrence.session : initialPlan.command), {
      immediate: true,
      flush: 'sync',
    })
  } else if (start.initialSession) fill(start.initialSession)
  else if (initialBuiltIn) chooseRoutine(routineKey(initialBuiltIn))
  else if (initialRoutineId !== undefined) {
    form.source = 'routine'
    // Waits for the first page, which includes the wanted routine. It runs once, so that loading
    // further pages does not reset a title edited since.
    watch(
      () => routines.data,
      () => chooseRoutine(routineKey({ routineId: initialRoutineId })),
      { once: true },
    )
  }

  const isFree = !(programme ?? start.initialSession ?? initialBuiltIn ?? initialRoutineId)
  /** Empty where more than the form describes the session. What is changed in a plan fits only the plan as it stands. */
  const draftName = initialPlan
    ? ['plan', initialPlan.planId, initialPlan.revision, initialOccurrence?.planItemId].join(':')
    : isFree
      ? 'plan'
      : ''

  // Gives nothing where drafts have no name, or where the title is blank and there are no
  // exercises. The copy is detached from the form, so later edits do not reach it.
  function draft(): InterruptedPlan | undefined {
    const { exercises, ...fields } = form
    return draftName && (form.title.trim() || exercises.length > 0)
      ? jsonClone({ fields, exercises: exercises.map(planExerciseOf) })
      : undefined
  }

  function restore({ fields, exercises }: InterruptedPlan): void {
    // It fills the form anew.
    form.applyTo = fields.applyTo
    // The scope is already the same here, so the watcher does not run again and these values
    // stand.
    Object.assign(form, fields, { exercises: [] })
    for (const exercise of exercises) append(exercise, true)
  }

  // A date that is being typed is empty in between, so the weekday follows the last complete one.
  let lastDate = form.date
  watch(
    () => form.date,
    (date) => {
      if (!isDayKey(date)) return
      // A single weekday that matched the old date moves with it: from Monday 2026-03-02 to
      // 2026-03-04 it becomes Wednesday. A different day, or several days, count as the person's
      // own choice and stay.
      if (form.weekdays.length === 1 && form.weekdays[0] === weekdayOf(lastDate)) form.weekdays = [weekdayOf(date)]
      lastDate = date
    },
  )

  // A programme sends its dated sessions instead of a rule, and a single occurrence does not
  // repeat.
  const recurrence = computed(() => (programme || editsOne.value ? undefined : recurrenceRule(form)))
  const sessions = computed(
    () => programme && datedPlanSessions(programme, form.date, form.time, form.weekdays).sessions,
  )
  /** Empty while the schedule is invalid. */
  const dates = computed(
    () =>
      sessions.value?.map(({ scheduledFor }) => scheduledFor) ??
      sessionDatesOrError(form.date, form.time, recurrence.value).dates,
  )

  const hasContent = computed(() => {
    if (programme) return Boolean(library.catalogue?.exercises.length)
    if (form.source === 'routine') return chosen.value !== undefined
    // The length is tested as well, because every is true for an empty list. One definition still
    // loading is enough to hold back saving.
    return form.exercises.length > 0 && form.exercises.every(({ definition }) => definition)
  })
  /** The one thing to do next. Adding an exercise, or choosing a routine, fills in the title as well. */
  const missing = computed((): MessageKey | undefined => {
    // While routines load, a chosen key may not resolve yet, so asking for a routine would be
    // premature.
    if (programme || routines.loading) return undefined
    if (form.source === 'routine' && !chosen.value) return 'plans.create.needsRoutine'
    if (form.source === 'exercises' && form.exercises.length === 0) return 'plans.create.needsExercise'
    return form.title.trim() === '' ? 'plans.create.needsTitle' : undefined
  })
  // This can be false while missing names nothing, for instance with an invalid schedule or a
  // definition still on its way.
  const canSave = computed(
    () => !routines.loadingMore && dates.value.length > 0 && hasContent.value && form.title.trim() !== '',
  )

  // One's own routine is sent as a reference with its version and no exercises, whereas a built-in
  // one is written out as exercises.
  function content(): Pick<PlanCommand, 'routine' | 'exercises'> {
    const routine = chosen.value
    if (!routine) return { exercises: form.exercises.map(planExerciseOf) }
    if (!('code' in routine))
      return { routine: { routineId: routine.routineId, version: routine.version }, exercises: [] }
    return {
      exercises: routine.exercises.map(({ exerciseCode, variant, prescription }) => ({
        exerciseCode,
        variant,
        prescription,
      })),
    }
  }

  // Plan and revision are set only when an existing plan is edited, and the item only when the
  // change is for one occurrence.
  const command = (): Omit<PlanCommand, 'requestId'> =>
    jsonClone({
      planId: initialPlan?.planId,
      expectedRevision: initialPlan?.revision,
      planItemId: editsOne.value ? initialOccurrence?.planItemId : undefined,
      title: form.title.trim(),
      scheduledFor: { date: form.date, time: form.time },
      recurrence: recurrence.value,
      sessions: sessions.value,
      programme: programme?.programme,
      notes: form.notes.trim() || undefined,
      ...content(),
    })

  const save = useCommand(
    (plan: ReturnType<typeof command>, requestId) => repository.saveSession({ ...plan, requestId }),
    { onSaved: onPlanned },
  )

  return {
    now,
    form,
    library,
    routines,
    editsOne,
    sessions,
    dates,
    canSave,
    missing,
    save,
    draftName,
    draft,
    restore,
    add,
    chooseRoutine,
    submit: () => save.run(command()),
  }
}
