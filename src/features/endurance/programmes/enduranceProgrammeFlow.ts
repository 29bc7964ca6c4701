/*
 * Holds the choices behind starting, reviewing or resuming an endurance programme and turns them
 * into one command. Call open first: it clears the earlier answers and proposes session dates,
 * after which edits go into the public fields or through chooseGoal and useFinishDate. The stage,
 * its runs and the date checks are derived from those fields on each read, whereas the session
 * dates are stored, so a new decision alone does not move them. The path ends in command, which
 * gives null until canSubmit holds.
 */
import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import {
  type EnduranceProgrammeCommand,
  EnduranceProgrammeDecision,
  enduranceProgrammeSession,
  EnduranceReviewResponse,
  type EnduranceScheduleIssue,
  type EnduranceSessionSlot,
  EnduranceSessionSlotSchema,
  findEnduranceProgramme,
  mayAdvance,
  type RaceCalendar,
  RaceCalendarSchema,
} from '@/contract/endurance/programmes'
import type { EnduranceProgrammeState, EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import type { Race } from '@/contract/reads/movementProgress'
import { addDays, formatZonedDate, formatZonedTime, weekdayOf } from '@/foundation/dates/dayKeys'
import type { DateValue } from '@/foundation/dates/instants'
import { suitedWeekdays } from '@/foundation/planning/preferredDays'
import {
  daysToNextSession,
  type ProgrammeSchedule,
  projectProgrammeSchedule,
  type ScheduleChoice,
  scheduleIssue,
  usualSessionTime,
} from '@/foundation/planning/programmeSchedule'

export type ProgrammeFlowMode = 'preview' | 'review' | 'resume'

/** The choices that start, review or resume a programme, and the command that they make. */
export class EnduranceProgrammeFlow {
  programmeId = 'beginner-consistency'
  mode: ProgrammeFlowMode = 'preview'
  eligible = false
  response: EnduranceReviewResponse | '' = ''
  decision: EnduranceProgrammeDecision = EnduranceProgrammeDecision.Repeat
  notes = ''
  /** The stage that is open in the overview; -1 for none. */
  expandedWeek = 0
  /** Of every session of the stage. */
  time = usualSessionTime
  sessions: readonly EnduranceSessionSlot[] = []
  finishDate = ''
  goalId: number | undefined
  goalRevisionId: number | undefined
  data: EnduranceTrainingRead | null = null

  constructor(
    private readonly now: () => DateValue,
    private readonly timezone: string,
    private readonly preferredWeekdays: () => readonly number[] = () => [],
  ) {}

  /**
   * Read from the clock on each use, so a flow left open past midnight in its timezone moves on to
   * the new day.
   */
  get on(): string {
    return formatZonedDate(this.now(), this.timezone)
  }

  get current(): EnduranceProgrammeState | null {
    return this.data?.programme ?? null
  }

  get programme() {
    const programme = findEnduranceProgramme(this.programmeId)
    if (!programme) throw new Error('Unknown endurance programme.')
    return programme
  }

  /** The stage to schedule. */
  get week(): number {
    // Advancing from the last stage must not point past the end: with 8 stages, index 7 gives
    // min(7 + 1, 7) = 7, and finishing tells that case apart.
    const reached = this.continued?.run.week ?? 0
    return Math.min(reached + (this.decides('advance') ? 1 : 0), this.programme.weeks.length - 1)
  }

  get finishing(): boolean {
    return this.decides('advance') && this.current?.run.week === this.programme.weeks.length - 1
  }

  get pausing(): boolean {
    return this.decides('pause')
  }

  get needsDates(): boolean {
    return !this.pausing && !this.finishing
  }

  get calendar(): RaceCalendar | null {
    const { finishDate: targetOn, goalId, goalRevisionId } = this
    // The goal ids go in as a pair or not at all. Input that the schema rejects becomes null,
    // which datesValid accepts only while no finish date is filled in.
    return (
      RaceCalendarSchema.safeParse({ targetOn, ...(goalId && goalRevisionId && { goalId, goalRevisionId }) }).data ??
      null
    )
  }

  get projection(): ProgrammeSchedule {
    return projectProgrammeSchedule(this.choice)
  }

  get runs(): EndurancePrescription[] {
    // A reduced stage stays reduced when it is resumed or repeated; advancing drops the reduction.
    const staysReduced = this.continued?.run.reduced === true && (this.mode === 'resume' || this.decides('repeat'))
    return Array.from({ length: this.programme.frequency }, (_, session) =>
      enduranceProgrammeSession(this.programmeId, this.week, session, staysReduced || this.decides('reduce')),
    )
  }

  get advanceAllowed(): boolean {
    return this.data !== null && mayAdvance(this.response, this.data.evidence, this.programme.frequency)
  }

  get datesIssue(): EnduranceScheduleIssue | null {
    return scheduleIssue(this.choice, formatZonedTime(this.now(), this.timezone))
  }

  get datesValid(): boolean {
    return (
      this.datesIssue === null &&
      this.slots.every((slot) => EnduranceSessionSlotSchema.safeParse(slot).success) &&
      (!this.finishDate || this.calendar !== null)
    )
  }

  get canSubmit(): boolean {
    if (this.mode === 'preview') return this.eligible && !this.current && this.datesValid
    if (!this.current || !this.response) return false
    // After discomfort, pausing is the one way on. Since pausing needs review mode, this answer
    // also blocks a resume.
    if (this.response === EnduranceReviewResponse.Discomfort && !this.pausing) return false
    if (this.decides('advance') && !this.advanceAllowed) return false
    return !this.needsDates || this.datesValid
  }

  open(programmeId: string, mode: ProgrammeFlowMode, data: EnduranceTrainingRead | null): void {
    this.programmeId = programmeId
    this.mode = mode
    this.data = data
    this.eligible = false
    this.response = ''
    this.decision = EnduranceProgrammeDecision.Repeat
    this.notes = ''
    // continued reads mode and data, so both are set above. The time in turn has to be set before
    // aimAt, which proposes dates with it.
    const { run, sessions } = this.continued ?? {}
    this.expandedWeek = run?.week ?? 0
    this.time = sessions?.[0]?.time ?? usualSessionTime
    this.aimAt(run?.calendar)
  }

  proposeDates(): void {
    const tomorrow = addDays(this.on, 1)
    const last = this.continued?.sessions.at(-1)?.date
    // Starts after the rest that follows the last stored session, but no earlier than tomorrow.
    // Day keys compare as text: if the rest ends on 2026-03-10 and today is 2026-03-11, the first
    // day is 2026-03-12.
    const rested = last ? addDays(last, daysToNextSession) : tomorrow
    const first = rested > tomorrow ? rested : tomorrow
    this.sessions = this.proposedOffsets(weekdayOf(first)).map((offset) => ({
      date: addDays(first, offset),
      time: this.time,
    }))
    // The projection reads this.sessions through choice, so the plain proposal must be stored
    // before it can be fitted to the finish date.
    if (this.calendar) this.sessions = this.projection.sessions
  }

  chooseGoal(goal: Pick<Race, 'goalId' | 'goalRevisionId' | 'raceOn'> | null | undefined): void {
    this.aimAt(goal && { ...goal, targetOn: goal.raceOn })
  }

  useFinishDate(targetOn: string): void {
    this.aimAt({ targetOn })
  }

  command(requestId: string): EnduranceProgrammeCommand | null {
    if (!this.canSubmit) return null
    const { programmeId, continued, response, decision, notes } = this
    const dates = { sessions: this.slots, calendar: this.calendar }
    // For a review or resume, canSubmit has already required a programme and a response, so this
    // branch is the start from a preview, where it required eligible to be true.
    if (!continued || !response)
      return { action: 'start', requestId, programmeId, eligibilityConfirmed: true, ...dates }
    const plan = { requestId, planId: continued.planId, expectedRevision: continued.revision, response }
    if (this.mode === 'resume') return { action: 'resume', ...plan, ...dates }
    return { action: 'review', ...plan, decision, ...(notes && { notes }), ...(this.needsDates && dates) }
  }

  /** The programme that is being reviewed or resumed. */
  private get continued(): EnduranceProgrammeState | null {
    return this.mode === 'preview' ? null : this.current
  }

  /** From the first possible day on. */
  private proposedOffsets(weekday: number): number[] {
    const { frequency } = this.programme
    const preferred = this.preferredWeekdays()
    if (preferred.length === 0) return Array.from({ length: frequency }, (_, session) => session * daysToNextSession)
    // Adding 7 keeps the remainder from going negative when the day lies in the next week: from
    // weekday 5 to day 1 is (1 - 5 + 7) % 7 = 3 days.
    return suitedWeekdays(weekday, frequency, false, preferred).map((day) => (day - weekday + 7) % 7)
  }

  private get slots(): EnduranceSessionSlot[] {
    // The common time replaces the stored one, so changing it reaches the whole stage without
    // proposing dates again.
    return this.sessions.map(({ date }) => ({ date, time: this.time }))
  }

  private get choice(): ScheduleChoice {
    const { programmeId, week, slots, calendar, on } = this
    return { programmeId, currentWeek: week, sessions: slots, targetOn: calendar?.targetOn, on }
  }

  private decides(decision: EnduranceProgrammeDecision): boolean {
    // Outside a review the decision field still holds a value, which must have no effect.
    return this.mode === 'review' && this.decision === decision
  }

  private aimAt(calendar: RaceCalendar | null | undefined): void {
    // The three fields change together, so a goal can't outlive its date: a bare finish date
    // clears both ids. The new proposal overwrites dates that were set before.
    this.finishDate = calendar?.targetOn ?? ''
    this.goalId = calendar?.goalId
    this.goalRevisionId = calendar?.goalRevisionId
    this.proposeDates()
  }
}
