/*
 * Provides the parts of planning that need no form state: the wording of a programme, the two
 * proposed dates, and the request that starts or reviews a programme. `usePlanningForm` gathers
 * the values and wraps the request in a command.
 */
import type { HangboardContext } from '@/contract/hangboard/context'
import type { HangboardProgrammeState } from '@/contract/hangboard/hangboardingState'
import type {
  HangboardProgramme,
  HangboardProgrammeCommand,
  HangboardProgrammeSchedule,
  HangboardRecovery,
} from '@/contract/hangboard/programmes'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import type { TextFunction } from '@/foundation/formatting/textFunction'

/** One session of the working routine, or the two of a programme's first or next week. */
export type PlanningPurpose =
  { readonly mode: 'session' } | { readonly mode: 'start' | 'review'; readonly programme: HangboardProgramme }

export const programmeFacts = ({ id, experience, weeks }: HangboardProgramme, text: TextFunction) => ({
  id,
  level: experience,
  title: text(`hangboarding.programmes.${id}.title`),
  purpose: text(`hangboarding.programmes.${id}.purpose`),
  commitment: text('hangboarding.programmeLength', { weeks: weeks.length }),
})

/**
 * Today is the day in the given time zone: 22:00 UTC on 1 March is already 2 March in Auckland,
 * which gives 3 and 6 March. Repeated weekly, the two days lie three and four days apart, so they
 * never follow each other directly.
 */
export function nextTwoSessionDates(now: string, timezone: string): { first: string; second: string } {
  const today = formatZonedDate(now, timezone)
  return { first: addDays(today, 1), second: addDays(today, 4) }
}

interface ProgrammeInput {
  programme: HangboardProgramme
  setup: HangboardContext
  current?: HangboardProgrammeState
  recovery: HangboardRecovery | ''
  /** None when the review pauses or completes the programme. */
  sessions?: HangboardProgrammeSchedule
}

/** Nothing while the form lacks what the request needs. */
export function hangboardProgrammeRequest(
  action: 'start' | 'review',
  { programme, setup, current, recovery, sessions }: ProgrammeInput,
): HangboardProgrammeCommand | undefined {
  // A new id for each call, so a retry must send the request already built instead of asking for
  // another.
  const requestId = crypto.randomUUID()
  if (action === 'start') return sessions && { action, requestId, programmeId: programme.id, setup, sessions }
  if (!current || !recovery) return undefined
  // The revision is that of the programme state the review was based on.
  return { action, requestId, planId: current.planId, expectedRevision: current.revision, recovery, sessions }
}
