/*
 * Finds out what is to be logged and hands it to startLog as loaded selections. Exercises and
 * routines are fetched into one shared state, which the options and logRoutine read from. All
 * loads go through run, which keeps the loading and failed flags and ignores a call while another
 * is under way. logRoutine searches only the routines already listed, so listRoutines has to come
 * first.
 */
import { computed, onScopeDispose, shallowReactive } from 'vue'
import { ContentLanguage, contentLanguageOf } from '@/contract/exercises/contentLanguage'
import type { Prescription } from '@/contract/exercises/prescription'
import type { RoutinePage } from '@/contract/workouts/routinePage'
import type { ExerciseOption } from '@/features/library/exercises/exerciseOptionsLoader'
import { Latest, type Ticket } from '@/foundation/async/latest'
import {
  type CompletionTarget,
  mergePlanTarget,
  type RecordingDefinition,
  type RecordingSelection,
} from './recordingDraft'

export interface RecordingChoiceSetup {
  loadOptions: () => Promise<readonly ExerciseOption[]>
  loadExercise: (exerciseCode: string) => Promise<RecordingDefinition>
  loadRoutines?: (query: { scope: 'all'; after?: string }) => Promise<RoutinePage>
  /** Shown first. */
  recent?: readonly ExerciseOption[]
  locale?: string
}

/** An exercise to log, with what a routine or a plan asks of it. */
export interface RecordingItem extends ExerciseOption {
  readonly variantCode?: string
  readonly prescription?: Prescription
  readonly completion?: CompletionTarget
}

/** Opens the log, unless the ticket is outdated meanwhile. */
type StartLog = (selections: RecordingSelection[], title: string | undefined, ticket: Ticket) => Promise<void>

/** What to log: an exercise, a routine or the exercises of a plan item. One load runs at a time. */
export function useRecordingChoice(setup: Readonly<RecordingChoiceSetup>, startLog: StartLog) {
  const visits = new Latest()
  onScopeDispose(() => visits.dispose())
  // Only replacing a member is noticed, so lists are assigned anew and not pushed to.
  const state = shallowReactive<{
    options: readonly ExerciseOption[]
    routines?: RoutinePage
    loading: boolean
    failed: boolean
  }>({
    options: [],
    loading: false,
    failed: false,
  })

  const options = computed(() => {
    const recentCodes = (setup.recent ?? []).map(({ exerciseCode }) => exerciseCode)
    // Options that are not recent share the last rank and keep their loaded order, as the sort is
    // stable. With recent plank, squat, the options squat, row, plank rank 1, 2, 0 and come out as
    // plank, squat, row.
    const rank = ({ exerciseCode }: ExerciseOption) =>
      recentCodes.includes(exerciseCode) ? recentCodes.indexOf(exerciseCode) : recentCodes.length
    return state.options.toSorted((a, b) => rank(a) - rank(b))
  })

  /** Drops every answer that is still on its way. */
  function reset(): void {
    // Comes first, so that a load still running can no longer write to the flags cleared below.
    visits.cancel()
    Object.assign(state, { loading: false, failed: false })
  }

  // startLog is awaited inside the load, so loading lasts until it settles, and its failure sets
  // failed as well.
  async function run(load: (ticket: Ticket) => Promise<void>): Promise<void> {
    if (state.loading) return
    const ticket = visits.join()
    Object.assign(state, { loading: true, failed: false })
    try {
      await load(ticket)
    } catch {
      if (ticket.current) state.failed = true
    } finally {
      if (ticket.current) state.loading = false
    }
  }

  const listExercises = () =>
    run(async (ticket) => {
      const loaded = await setup.loadOptions()
      if (ticket.current) state.options = loaded
    })

  const listRoutines = (more = false) =>
    run(async (ticket) => {
      // Without `more` the list starts over. With it, the page is appended to the routines held,
      // and the built-in ones are kept when the new page leaves them out.
      const held = more ? state.routines : undefined
      const page = await setup.loadRoutines?.({ scope: 'all', after: held?.nextCursor ?? undefined })
      if (!page || !ticket.current) return
      state.routines = {
        ...page,
        routines: [...(held?.routines ?? []), ...page.routines],
        builtIns: page.builtIns ?? held?.builtIns,
      }
    })

  async function selectionOf({
    exerciseCode,
    label,
    variantCode,
    prescription,
    completion,
  }: RecordingItem): Promise<RecordingSelection> {
    // Loaded first because the targets are merged by the definition's fields. The item's own code,
    // label and variant then win over those of the definition.
    const definition = await setup.loadExercise(exerciseCode)
    return {
      ...definition,
      exerciseCode,
      label,
      variantCode,
      prescription: mergePlanTarget(definition.fields, prescription, completion),
    }
  }

  const log = (items: readonly RecordingItem[], title?: string) =>
    run(async (ticket) => {
      // Keeps the order of the items. One failed definition fails the whole run, and the log is
      // not opened with part of a routine.
      const selections = await Promise.all(items.map(selectionOf))
      if (ticket.current) await startLog(selections, title, ticket)
    })

  /** `value` is `builtin:` and a code, or `saved:` and an id. */
  async function logRoutine(value: string): Promise<void> {
    // The whole string is compared, so a built-in code and a saved id that read alike are not
    // mixed up.
    const builtIn = state.routines?.builtIns?.find(({ code }) => value === `builtin:${code}`)
    const routine = builtIn ?? state.routines?.routines.find(({ routineId }) => value === `saved:${routineId}`)
    // Nothing was loaded here, so the failure is set by hand instead of by run.
    if (!routine) {
      state.failed = true
      return
    }
    // The label from the loaded exercise options is preferred; the routine's own serves when they
    // are not loaded or lack the exercise.
    const items = routine.exercises.map(({ exerciseCode, label, variant, prescription }) => ({
      exerciseCode,
      label: state.options.find((option) => option.exerciseCode === exerciseCode)?.label ?? label,
      variantCode: variant,
      prescription,
    }))
    // A missing locale counts as English. Only built-in routines have a translated title to
    // choose.
    const isGerman = contentLanguageOf(setup.locale ?? ContentLanguage.En) === ContentLanguage.De
    await log(items, builtIn && isGerman ? builtIn.metadata.translations.de.title : routine.title)
  }

  return { state, options, reset, listExercises, listRoutines, log, logRoutine }
}
