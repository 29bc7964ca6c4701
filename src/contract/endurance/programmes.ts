/*
 * Joins the running and skiing libraries into one lookup, and defines the commands that start,
 * review, pause, resume and end a programme plan. Routines and programmes are found by id across
 * both libraries and returned with their sport. A session is found by zero-based week and session
 * number, copied, and reduced on request. The schemas judge the form of a command only, not
 * whether it suits the programme or plan it names.
 */
import { z } from 'zod'
import { dayKey, instant, localDateTime, text, trimmed } from '@/contract/records/textFormats'
import { type EndurancePrescription, EnduranceStepKind } from './endurancePrescription'
import type { EnduranceLibrary, EnduranceProgramme, EnduranceRoutine } from './library'
import { runningLibrary } from './runningLibrary'
import { skiingLibrary } from './skiingLibrary'
import type { EnduranceSport } from './sports'

/** How a reviewed week went. */
export const EnduranceReviewResponse = {
  Comfortable: 'comfortable',
  Demanding: 'demanding',
  Discomfort: 'discomfort',
  Interrupted: 'interrupted',
} as const
export type EnduranceReviewResponse = (typeof EnduranceReviewResponse)[keyof typeof EnduranceReviewResponse]

/**
 * The command schema accepts any decision with any response; the condition for advancing is kept
 * in `mayAdvance`.
 */
export const EnduranceProgrammeDecision = {
  Advance: 'advance',
  Repeat: 'repeat',
  Reduce: 'reduce',
  Pause: 'pause',
} as const
export type EnduranceProgrammeDecision = (typeof EnduranceProgrammeDecision)[keyof typeof EnduranceProgrammeDecision]

/** Why chosen session dates are refused. */
export const EnduranceScheduleIssue = {
  TooSoon: 'too_soon',
  DatesDiffer: 'dates_differ',
  Spacing: 'spacing',
  FutureTime: 'future_time',
} as const
export type EnduranceScheduleIssue = (typeof EnduranceScheduleIssue)[keyof typeof EnduranceScheduleIssue]

export const ProgrammeReviewSchema = z.object({ response: z.enum(EnduranceReviewResponse), reviewedAt: instant })
export type ProgrammeReview = z.infer<typeof ProgrammeReviewSchema>

export const EnduranceSessionSlotSchema = localDateTime
export type EnduranceSessionSlot = z.infer<typeof EnduranceSessionSlotSchema>

/**
 * Ids and revisions start at 1, so 0 cannot be used to mean none.
 */
const id = z.int().positive()

/** The date, and perhaps the race goal, at which a programme is aimed. */
export const RaceCalendarSchema = z
  .object({ targetOn: dayKey, goalId: id.optional(), goalRevisionId: id.optional() })
  .refine(
    ({ goalId, goalRevisionId }) => (goalId === undefined) === (goalRevisionId === undefined),
    'A race Goal and its current revision are required together.',
  )
export type RaceCalendar = z.infer<typeof RaceCalendarSchema>

const requestId = z.uuid()
/**
 * Spread into each command on an existing plan, none of which is accepted without the revision it
 * expects.
 */
const currentPlan = { requestId, planId: id, expectedRevision: id }
/**
 * Two or three slots, like the weekly frequencies a programme can have. Whether the number fits
 * the chosen programme is not checked here.
 */
const sessions = z.array(EnduranceSessionSlotSchema).min(2).max(3)
/**
 * Null and absent both pass and stay distinct in the parsed result.
 */
const calendar = RaceCalendarSchema.nullish()
const response = z.enum(EnduranceReviewResponse)

/**
 * The action selects the one variant to validate against. A start needs `eligibilityConfirmed` to
 * be literally true, so false is refused just like a missing value.
 */
export const EnduranceProgrammeCommandSchema = z.discriminatedUnion('action', [
  z.object({
    action: z.literal('start'),
    requestId,
    programmeId: text(1, 80),
    eligibilityConfirmed: z.literal(true),
    sessions,
    calendar,
  }),
  z.object({
    action: z.literal('review'),
    ...currentPlan,
    decision: z.enum(EnduranceProgrammeDecision),
    response,
    notes: trimmed(0, 1000).optional(),
    sessions: sessions.optional(),
    calendar,
  }),
  z.object({ action: z.literal('pause'), ...currentPlan }),
  z.object({ action: z.literal('resume'), ...currentPlan, response, sessions, calendar }),
  z.object({ action: z.literal('end'), ...currentPlan }),
])
export type EnduranceProgrammeCommand = z.infer<typeof EnduranceProgrammeCommandSchema>

/** Only a comfortable stage of which every session was recorded leads to the next one. */
export const mayAdvance = (
  felt: EnduranceReviewResponse | '',
  evidence: { readonly linkedSessionCount: number; readonly skippedSessionCount: number },
  frequency: number,
): boolean =>
  felt === EnduranceReviewResponse.Comfortable &&
  evidence.linkedSessionCount === frequency &&
  evidence.skippedSessionCount === 0

/**
 * Lookups follow this order, running before skiing. Freezing protects the array but not the
 * libraries in it, so a session has to be cloned before it is handed out.
 */
export const enduranceLibraries: readonly EnduranceLibrary[] = Object.freeze([runningLibrary, skiingLibrary])

export function enduranceLibraryFor(sport: EnduranceSport): EnduranceLibrary | undefined {
  return enduranceLibraries.find((library) => library.sport === sport)
}

type OfSport<Entry> = Entry & { readonly sport: EnduranceSport }

export function findEnduranceRoutine(routineId: string): OfSport<EnduranceRoutine> | undefined {
  return findInLibraries((library) => library.routines, routineId)
}

export function findEnduranceProgramme(programmeId: string): OfSport<EnduranceProgramme> | undefined {
  return findInLibraries((library) => library.programmes, programmeId)
}

function findInLibraries<Entry extends { readonly id: string }>(
  entriesOf: (library: EnduranceLibrary) => readonly Entry[],
  entryId: string,
): OfSport<Entry> | undefined {
  // The first match wins, so an id must be unique across the libraries, not just within one, or
  // the later entry could not be reached.
  for (const library of enduranceLibraries) {
    const entry = entriesOf(library).find((candidate) => candidate.id === entryId)
    // The spread copies the top level only. Prescriptions and weeks in the result are still the
    // library's own objects, and changing them would change the library.
    if (entry) return { ...entry, sport: library.sport }
  }
  return undefined
}

/** A programme session's prescription; reduced, it has fewer repeats or shorter work. */
export function enduranceProgrammeSession(
  programmeId: string,
  week: number,
  session: number,
  reduced = false,
): EndurancePrescription {
  // Optional chaining turns an unknown programme, week or session into the same undefined, hence
  // the single error below.
  const planned = findEnduranceProgramme(programmeId)?.weeks[week]?.sessions[session]
  if (!planned) throw new Error('Unknown programme week or session.')
  // A deep copy lets the caller edit the steps without affecting later calls.
  const prescription = structuredClone(planned)
  return reduced ? { ...prescription, steps: prescription.steps.map(reducedStep) } : prescription
}

function reducedStep(step: EndurancePrescription['steps'][number]): EndurancePrescription['steps'][number] {
  // Two rounds fewer, but at least one: 4 becomes 2, and 3, 2 and 1 all become 1. The steps inside
  // the block keep their length.
  if (step.repeat !== undefined) return { ...step, repeat: Math.max(1, step.repeat - 2) }
  // Warm-ups, recoveries and cool-downs stay as they are, and so does work with a distance goal or
  // none, which is why a race keeps its distance.
  if (step.kind !== EnduranceStepKind.Work || !step.durationSeconds) return step
  const { lower, upper } = step.durationSeconds
  // Rounds down to whole seconds and stops at 60: 1800 becomes 1350, while 70 gives 52 and is
  // raised to 60.
  const shorter = (seconds: number) => Math.max(60, Math.floor(seconds * 0.75))
  // Both bounds pass through the same non-decreasing function, so the lower one still does not
  // exceed the upper.
  return { ...step, durationSeconds: { lower: shorter(lower), upper: shorter(upper) } }
}
