/*
 * Keeps the state of the form that plans a single session or a programme's week, and turns it into
 * a command for the queue. The answer about recovery leads to a progression decision, which
 * settles whether dates are needed and which week's presets are shown. `command` reads the same
 * computed values as the form and gives nothing while they are incomplete; sending it is left to
 * the caller.
 */
import { computed, type Ref, ref } from 'vue'
import type { HangboardProgrammeState } from '@/contract/hangboard/hangboardingState'
import {
  hangboardProgressionDecision,
  type HangboardRecovery,
  programmeRunSessions,
  programmeStartSetup,
} from '@/contract/hangboard/programmes'
import { hangboardPlanSession } from '@/contract/hangboard/routine'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { suitedWeekdays } from '@/foundation/planning/preferredDays'
import { sessionDatesOrError, weeklySessionDates } from '@/foundation/planning/sessionDates'
import type { HangboardCommand } from '../hangboardCommandQueue'
import type { HangboardWorkspace } from '../useHangboardWorkspace'
import { hangboardProgrammeRequest, nextTwoSessionDates, type PlanningPurpose } from './planning'

export function usePlanningForm(
  workspace: HangboardWorkspace,
  purpose: PlanningPurpose,
  time: Ref<string>,
  now: string,
  timezone: string,
  preferred: readonly number[] = [],
) {
  // Destructuring takes the routine as it is when the form opens, so later edits do not reach this
  // form. The queue is one lasting object, and its data stays current.
  const { queue, routine } = workspace
  const { first, second } = nextTwoSessionDates(now, timezone)
  const date = ref(first)
  const weekdays = ref(
    preferred.length > 0 ? suitedWeekdays(weekdayOf(first), 2, false, preferred) : [first, second].map(weekdayOf),
  )
  const recovery = ref<HangboardRecovery | ''>('')
  // A start uses the setup that the programme calls for: a routine with 10 kg of added load
  // becomes an assisted one for `return`.
  const setup = purpose.mode === 'start' ? programmeStartSetup(routine.context, purpose.programme) : routine.context

  // While the review is under way a read may bring the next week, which is not what the form speaks of.
  const reviewed = computed<HangboardProgrammeState | undefined>((before) => {
    if (purpose.mode !== 'review') return undefined
    // `computed` hands over its previous value, which is undefined on the first run; then there is
    // nothing to hold on to, and the newest read counts.
    return queue.blocked && before ? before : queue.data?.programme
  })
  const logs = computed(() => queue.data?.records ?? [])
  const decision = computed(() =>
    reviewed.value && recovery.value
      ? hangboardProgressionDecision(reviewed.value.run, logs.value, recovery.value)
      : undefined,
  )
  const recorded = computed(() =>
    reviewed.value ? programmeRunSessions(reviewed.value.run, logs.value).filter(Boolean).length : 0,
  )
  // Without a decision both comparisons hold, so dates count as needed until a review pauses or
  // completes the programme.
  const needsDates = computed(() => decision.value?.action !== 'pause' && decision.value?.action !== 'complete')
  // A programme's week takes exactly two sessions, and two neighbouring weekdays, such as Sunday
  // and Monday, are an error.
  const schedule = computed(() =>
    purpose.mode === 'session'
      ? sessionDatesOrError(date.value, time.value)
      : weeklySessionDates(date.value, time.value, weekdays.value, { minSessions: 2, maxSessions: 2 }),
  )
  /** The presets of the week that is being planned. */
  const presetIds = computed(() => {
    // A start has no run, so 0 + 0 gives the first week. A review in week 0 gives 1 if it advances
    // and 0 if it does not. Past the last week the list of presets is empty.
    const week = (reviewed.value?.run.week ?? 0) + (decision.value?.action === 'advance' ? 1 : 0)
    return purpose.mode === 'session' ? [] : (purpose.programme.weeks[week]?.sessions ?? [])
  })
  // A date error counts only where dates are needed, so a review that pauses is complete whatever
  // the date fields hold.
  const isComplete = computed(
    () => (purpose.mode !== 'review' || decision.value !== undefined) && !(needsDates.value && schedule.value.error),
  )

  // Each call makes a new request id, so two calls give two different requests even if the form
  // has not changed.
  function command(): HangboardCommand | undefined {
    const { dates } = schedule.value
    if (!isComplete.value) return undefined
    if (purpose.mode === 'session') {
      const session = { ...hangboardPlanSession(workspace.title, routine), requestId: crypto.randomUUID() }
      return dates[0] && { kind: 'schedule', input: { ...session, scheduledFor: dates[0] } }
    }
    const input = hangboardProgrammeRequest(purpose.mode, {
      programme: purpose.programme,
      setup,
      current: reviewed.value,
      recovery: recovery.value,
      sessions: needsDates.value ? dates : undefined,
    })
    return input && { kind: 'programme', input }
  }

  return { date, weekdays, recovery, setup, decision, recorded, needsDates, schedule, presetIds, isComplete, command }
}
