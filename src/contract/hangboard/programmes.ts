/*
 * Holds the rules of the multi-week programmes: what a run prescribes, which logged sessions
 * belong to it and what follows a week. A run stores only its programme, week index, attempt,
 * volume flag and setup, and the sessions are worked out from these whenever they are needed.
 * After a week, hangboardProgressionDecision picks out the two sessions, compares them with that
 * prescription and returns a decision without changing the run. The schemas check the commands
 * that start, review or end a programme.
 */
import { z } from 'zod'
import { localDateTime } from '@/contract/records/textFormats'
import { deepFreeze } from '@/contract/programmes/deepFreeze'
import { HangResistance } from '@/contract/records/vocabulary'
import { hangboardBoardIds } from './boards'
import { copyContext, effectiveHand, type HangboardContext, HangboardContextSchema, type HangGrip } from './context'
import { HangDiscomfort, HangEffort, type LoggedHangboardSession } from './log'
import { type HangboardFamilyId, type HangboardPreset, findHangboardPreset } from './presets'
import { programmeTable } from './programmeTable'

export const hangboardProgrammeIds = ['return', 'strength', 'endurance', 'capacity', 'halfcrimp', 'mixed'] as const
export type HangboardProgrammeId = (typeof hangboardProgrammeIds)[number]

/** How the person feels when a week is reviewed. */
export const HangboardRecovery = { Ready: 'ready', Tired: 'tired', Discomfort: 'discomfort' } as const
export type HangboardRecovery = (typeof HangboardRecovery)[keyof typeof HangboardRecovery]

export interface HangboardProgrammeWeek {
  readonly title: string
  readonly focus: string
  readonly sessions: readonly [presetId: string, presetId: string]
  readonly light?: true
}

export interface HangboardProgramme {
  readonly id: HangboardProgrammeId
  readonly experience: 'beginner' | 'intermediate'
  readonly family: HangboardFamilyId
  readonly requiredGrip?: HangGrip
  readonly title: string
  readonly purpose: string
  readonly for: string
  readonly weeks: readonly HangboardProgrammeWeek[]
}

export const hangboardProgrammes: readonly HangboardProgramme[] = deepFreeze(programmeTable)

export interface HangboardProgrammeRun {
  id: string
  programmeId: HangboardProgrammeId
  /** Counted from 0. */
  week: number
  /**
   * Sessions count only for the attempt that they were logged under, so those from another attempt
   * at the same week are ignored.
   */
  attempt: number
  /** The week is being repeated at lower volume. */
  reduced: boolean
  /**
   * Without a setup, the presets' own contexts are used.
   */
  setup?: HangboardContext
}

export const HangboardProgrammeScheduleSchema = z.array(localDateTime).length(2)
export type HangboardProgrammeSchedule = z.infer<typeof HangboardProgrammeScheduleSchema>

const requestId = z.uuid()
const currentPlan = { requestId, planId: z.int().positive(), expectedRevision: z.int().positive() }

export const HangboardProgrammeCommandSchema = z
  .discriminatedUnion('action', [
    z.object({
      action: z.literal('start'),
      requestId,
      programmeId: z.enum(hangboardProgrammeIds),
      setup: HangboardContextSchema,
      sessions: HangboardProgrammeScheduleSchema,
    }),
    z.object({
      action: z.literal('review'),
      ...currentPlan,
      recovery: z.enum(HangboardRecovery),
      sessions: HangboardProgrammeScheduleSchema.optional(),
    }),
    z.object({ action: z.literal('end'), ...currentPlan }),
  ])
  .superRefine((command, refinement) => {
    // Only a start command carries a setup. A programme without a required grip accepts whatever
    // the context schema accepts.
    if (command.action !== 'start') return
    const grip = findProgramme(command.programmeId)?.requiredGrip
    if (!grip || command.setup.grip === grip) return
    // The stored value half_crimp reads as "half crimp" in the message.
    const message = `Choose ${grip.replaceAll('_', ' ')} for this programme.`
    refinement.addIssue({ code: 'custom', path: ['setup', 'grip'], message })
  })
export type HangboardProgrammeCommand = z.infer<typeof HangboardProgrammeCommandSchema>

/**
 * The order of the boards is kept. A repeated board makes the Set smaller than the list, for
 * example 1 against 2, and is refused.
 */
export const HangboardPreferencesSchema = z.object({
  boards: z
    .array(z.enum(hangboardBoardIds))
    .max(30)
    .refine((boards) => new Set(boards).size === boards.length, 'Choose each board once.'),
})
export type HangboardPreferences = z.infer<typeof HangboardPreferencesSchema>

export const HangboardPreferencesSaveSchema = HangboardPreferencesSchema.extend({
  /** The boards as the list showed them, so that what was saved elsewhere since then stays. */
  replaces: HangboardPreferencesSchema.shape.boards.optional(),
})
export type HangboardPreferencesSave = z.infer<typeof HangboardPreferencesSaveSchema>

const findProgramme = (id: HangboardProgrammeId) => hangboardProgrammes.find((programme) => programme.id === id)

/** The context as an assisted session needs it; a load that was measured in another mode says nothing then. */
function assistedAs(preset: HangboardPreset | undefined, context: HangboardContext): HangboardContext {
  const { Assisted } = HangResistance
  // A context that is already assisted keeps its load, since the kilograms were measured in that
  // mode.
  if (preset?.resistance !== Assisted || context.resistance === Assisted) return context
  const { loadKg: _loadKg, ...unloaded } = context
  return { ...unloaded, resistance: Assisted }
}

/**
 * The setup with which a programme has to start. A programme whose first hangs are assisted stays assisted throughout:
 * otherwise its later weeks would mix two setups and could never be completed.
 */
export function programmeStartSetup(context: HangboardContext, programme: HangboardProgramme): HangboardContext {
  const { requiredGrip: grip, weeks } = programme
  // Works on a copy, so the caller's context stays as it was.
  let setup = copyContext(context)
  // A load found with another grip does not carry over, so it is dropped together with that grip.
  // If the grip already fits, the load stays.
  if (grip && setup.grip !== grip) {
    const { loadKg: _loadKg, ...unloaded } = setup
    setup = { ...unloaded, grip }
  }
  return assistedAs(findHangboardPreset(weeks[0]?.sessions[0]), setup)
}

/** The logged sessions 0 and 1 of the run's current week. */
export function programmeRunSessions(
  run: HangboardProgrammeRun,
  logged: readonly LoggedHangboardSession[],
): [LoggedHangboardSession | undefined, LoggedHangboardSession | undefined] {
  // The first match wins, so a second log of the same session is ignored. A session that was not
  // logged comes back as undefined in its place.
  const sessionNumber = (number: number) =>
    logged.find(({ programme }) => {
      const sameWeek = programme?.runId === run.id && programme.week === run.week && programme.attempt === run.attempt
      return sameWeek && programme.session === number
    })
  return [sessionNumber(0), sessionNumber(1)]
}

/** Whether the session was done as prescribed. */
export function hangboardSessionComplete(session: LoggedHangboardSession | undefined): boolean {
  // Both flags are compared with false because a missing flag counts as known.
  if (!session?.feedback?.confirmed || session.protocolKnown === false || session.entriesKnown === false) return false
  const { hangs, settings } = session
  // Four sets of one repetition need exactly four hangs; a fifth makes the session incomplete.
  // Hanging longer than planned is fine, but a hang without a planned time is not.
  return (
    hangs.length === settings.sets * settings.repetitions &&
    hangs.every(({ seconds, plannedSeconds }) => plannedSeconds !== undefined && seconds >= plannedSeconds)
  )
}

/** The context that all hangs of the sessions share. */
export function consistentHangboardSetup(
  sessions: readonly (LoggedHangboardSession | undefined)[],
): HangboardContext | undefined {
  // Sessions that are missing add no contexts. Without any hang the result is undefined, the same
  // as for differing setups, so a caller must rule out the empty case first.
  const [first, ...others] = sessions.flatMap((session) => session?.hangs.map((hang) => hang.context) ?? [])
  if (!first) return undefined
  const description = describeSetup(first)
  return others.every((context) => describeSetup(context) === description) ? first : undefined
}

function describeSetup(context: HangboardContext): string {
  // effectiveHand settles what applies to each hand, so one edge of 20 mm for both hands matches
  // 20 mm stated on each.
  const hands = [effectiveHand(context, 'leftHand'), effectiveHand(context, 'rightHand')]
  // A list with a fixed order makes the text independent of the order in which the context's
  // properties were set.
  return JSON.stringify([
    context.boardId,
    context.grip,
    context.arms,
    context.resistance,
    context.loadKg,
    ...hands.flatMap((hand) => [hand.holdId, hand.edgeMm, hand.fingerCount]),
  ])
}

/** The preset that the run's current week prescribes for session 0 or 1, adjusted to the run. */
export function programmeSessionRoutine(run: HangboardProgrammeRun, session: number): HangboardPreset {
  // An unknown programme, a week past the end or a session other than 0 and 1 all end in undefined
  // here, and so in the error below.
  const preset = findHangboardPreset(findProgramme(run.programmeId)?.weeks[run.week]?.sessions[session])
  if (!preset) throw new Error('Unknown hangboard programme week or session.')
  // The catalogue is shared, so the caller gets a copy that it may change. The setup goes through
  // copyContext instead, because structuredClone throws on a reactive proxy.
  const routine = structuredClone(preset)
  const { setup } = run
  // The run's setup replaces the preset's context as a whole, edges included; only a missing grip
  // is taken from the preset. The assisted mode is applied last so that it wins over the setup's
  // own mode.
  return {
    ...routine,
    settings: run.reduced ? reducedVolume(routine.settings) : routine.settings,
    context: setup
      ? assistedAs(preset, { ...copyContext(setup), grip: setup.grip ?? preset.context.grip })
      : routine.context,
  }
}

function reducedVolume(settings: HangboardPreset['settings']): HangboardPreset['settings'] {
  // Only one dimension shrinks. Four sets become 3, and one set of 6 repetitions becomes one of 4.
  // The lower limit matters for a single repetition, where 0.75 would round down to 0.
  const volume = settings.sets > 1 ? 'sets' : 'repetitions'
  return { ...settings, [volume]: Math.max(1, Math.floor(settings[volume] * 0.75)) }
}

export interface HangboardProgressionDecision {
  action: 'pause' | 'ease' | 'repeat' | 'restore' | 'complete' | 'advance' | 'pending'
  /**
   * Tells a pause for a changed setup from one for discomfort, as both have the same action.
   */
  reasonCode?: 'changedSetup'
  label: string
  reason: string
}

/**
 * The prepare countdown is not compared; a logged session does not carry it.
 */
const protocolFields = ['sets', 'repetitions', 'hang', 'rest', 'setRest'] as const

/** What follows the run's current week. The first rule that applies wins. */
export function hangboardProgressionDecision(
  run: HangboardProgrammeRun,
  logged: readonly LoggedHangboardSession[],
  recovery?: HangboardRecovery | '',
): HangboardProgressionDecision {
  const sessions = programmeRunSessions(run, logged)
  const programme = findProgramme(run.programmeId)
  // Reads the answers whether or not they were confirmed, so discomfort or a hard effort counts at
  // once. A missing session or answer matches nothing.
  const someFeedback = (key: 'effort' | 'discomfort', value: string) =>
    sessions.some((session) => session?.feedback?.[key] === value)

  if (recovery === HangboardRecovery.Discomfort || someFeedback('discomfort', HangDiscomfort.Yes)) {
    return { action: 'pause', label: 'Pause programme', reason: 'Review the discomfort before more hanging.' }
  }
  // Both undefined and an empty choice wait here, so no later rule runs until the person has
  // answered.
  if (!recovery) return { action: 'pending', label: 'Review recovery', reason: '' }

  // Setups are compared only when both sessions have hangs. Otherwise a missing session could pass
  // for a changed setup.
  const bothLogged = sessions.every((session) => session && session.hangs.length > 0)
  const grip = programme?.requiredGrip
  // This check needs no second session: a single hang in another grip is enough.
  const otherGrip = grip && sessions.some((session) => session?.hangs.some((hang) => hang.context.grip !== grip))
  if ((bothLogged && !consistentHangboardSetup(sessions)) || otherGrip) {
    return {
      action: 'pause',
      reasonCode: 'changedSetup',
      label: 'Review the changed setup',
      reason: 'Holds or load changed between hangs. Review the setup before scheduling more.',
    }
  }
  // Comes before the check for completeness, so a hard or tiring week is eased even if a session
  // is missing.
  if (recovery === HangboardRecovery.Tired || someFeedback('effort', HangEffort.Hard)) {
    return run.reduced
      ? {
          action: 'ease',
          label: 'Keep the reduced week',
          reason: 'Keep the lower volume until recovery improves.',
        }
      : {
          action: 'ease',
          label: 'Repeat with fewer hangs',
          reason: 'Keep the same week and reduce the working volume.',
        }
  }
  // The index equals the session number, because programmeRunSessions returns session 0 first and
  // session 1 second.
  if (!sessions.every((session, index) => followsPrescription(run, index, session))) {
    return {
      action: 'repeat',
      label: 'Repeat this week',
      reason: 'Confirm both prescribed sessions and their feedback before progressing.',
    }
  }
  // Comes before the check for the last week, so a programme cannot finish on a reduced week.
  if (run.reduced) {
    return {
      action: 'restore',
      label: 'Return to the full week',
      reason: 'Repeat this week at its planned volume before progressing. Keep the load unchanged.',
    }
  }
  if (programme && run.week === programme.weeks.length - 1) {
    return {
      action: 'complete',
      label: 'Finish programme',
      reason: 'Review the block before choosing your next programme.',
    }
  }
  return {
    action: 'advance',
    label: `Continue to week ${run.week + 2}`,
    reason: "Use the next week's timings. Keep the load unchanged.",
  }
}

function followsPrescription(
  run: HangboardProgrammeRun,
  index: number,
  session: LoggedHangboardSession | undefined,
): boolean {
  if (!session || !hangboardSessionComplete(session)) return false
  const { effort, discomfort } = session.feedback ?? {}
  // Both answers must be given. Silence about discomfort is not taken as a no.
  if (!effort || discomfort !== HangDiscomfort.No) return false
  // The prescription is worked out anew with the run's reduction applied, so a reduced week of 3
  // sets is not met by logging the full 4.
  const { settings } = programmeSessionRoutine(run, index)
  return protocolFields.every((field) => session.settings[field] === settings[field])
}
