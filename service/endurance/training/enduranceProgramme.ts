/*
 * Keeps at most one programme for each sport in a workspace setting and moves it from stage to
 * stage. A command other than start must name the current plan and revision; `nextRun` then
 * decides how the run goes on, the open sessions of the old plan are dropped, and `scheduled`
 * saves a new plan if the run is active. The result is stored with the next revision, or removed
 * when the run is over. Refusals are thrown, some of them after sessions were dropped, so the
 * caller has to wrap a change in a transaction.
 */
import { randomUUID } from 'node:crypto'
import { endurancePlanExercise } from '@/contract/endurance/enduranceConversion'
import {
  type EnduranceProgrammeCommand,
  EnduranceProgrammeDecision,
  enduranceProgrammeSession,
  EnduranceReviewResponse,
  type EnduranceSessionSlot,
  findEnduranceProgramme,
  mayAdvance,
  type RaceCalendar,
} from '@/contract/endurance/programmes'
import { type EnduranceSport, findEnduranceSport } from '@/contract/endurance/sports'
import type { EnduranceProgrammeState, EnduranceTrainingRead } from '@/contract/endurance/trainingRead'
import { GoalStatus, PlanItemStatus } from '@/contract/records/vocabulary'
import { formatZonedDate, formatZonedTime } from '@/foundation/dates/dayKeys'
import { scheduleIssue } from '@/foundation/planning/programmeSchedule'
import { Refusal } from '../../http/refusal'
import { dropOpenSessions, itemsOfPlan, savePlan } from '../../plans/sessionPlans'
import { kind, type Workspace } from '../../storage/workspace'
import { refusalFor } from '../../wording/refusalFor'
import { textOf } from '../../wording/texts'
import { raceGoals } from '../raceGoals'
import { recordedFor } from './plannedSessions'

type Command<Action> = Extract<EnduranceProgrammeCommand, { action: Action }>
type Run = EnduranceProgrammeState['run'] & {
  id: string
  /** How often this stage has been scheduled before. */
  attempt: number
  /** What the person wrote at the last review. The stage that is scheduled next carries it. */
  notes?: string | undefined
}

/** Each stage is a plan of its own, which the person may move or delete like any other. */
interface StoredProgramme {
  /**
   * The plan scheduled last. It changes with each scheduling, and a paused programme keeps the old
   * one, by which the resume command finds it.
   */
  planId: number
  /**
   * Starts at 1 and rises by one with each change, so a command based on an older reading is
   * noticed.
   */
  revision: number
  run: Run
}

const programmesKind = kind<Partial<Record<EnduranceSport, StoredProgramme | undefined>>>('endurance_programmes')
const mostAttempts = 100

export const currentProgramme = (workspace: Workspace, sport: EnduranceSport): StoredProgramme | undefined =>
  workspace.setting(programmesKind)?.[sport]

export function keepProgramme(
  workspace: Workspace,
  sport: EnduranceSport,
  programme: StoredProgramme | undefined,
): void {
  // The setting is saved as a whole, so the programmes of the other sports have to be copied
  // along.
  workspace.saveSetting(programmesKind, { ...workspace.setting(programmesKind), [sport]: programme })
}

function definitionOf(programmeId: string) {
  const programme = findEnduranceProgramme(programmeId)
  const sport = programme && findEnduranceSport(programme.sport)
  if (!programme || !sport) throw new Refusal(422, 'There is no such program.')
  return { ...programme, exerciseCode: sport.exerciseCode }
}

export function stageTitle(workspace: Workspace, { programmeId, week }: Pick<Run, 'programmeId' | 'week'>): string {
  const { locale } = workspace.person()
  const title = textOf(locale, `${definitionOf(programmeId).copy}.title`)
  // Weeks count from 0 in the run and from 1 in the title: week 0 is shown as 1.
  return `${title} · ${textOf(locale, 'running.week', { count: week + 1 })}`
}

/** What became of the sessions of the current stage. */
export function stageEvidence(
  workspace: Workspace,
  sport: EnduranceSport,
): Omit<EnduranceTrainingRead['evidence'], 'recordIds'> {
  const current = currentProgramme(workspace, sport)
  const items = current ? itemsOfPlan(workspace, current.planId) : []
  // An item counts once, however many activities its records hold, and not at all if they belong
  // to another sport.
  return {
    linkedSessionCount: items.filter(({ body }) => recordedFor(workspace, body, sport).activities > 0).length,
    skippedSessionCount: items.filter(({ body }) => body.status === PlanItemStatus.Skipped).length,
  }
}

function checkRaceGoal(workspace: Workspace, calendar: RaceCalendar | null | undefined): void {
  // A finish date without a goal behind it needs no check, nor does a run without a calendar.
  if (calendar?.goalId === undefined) return
  const race = raceGoals(workspace).find(({ goalId }) => goalId === calendar.goalId)
  // `raceGoals` also returns paused goals, so the status is checked here. The date must match too:
  // a race moved from 28 June to 5 July no longer fits a calendar that ends on 28 June.
  if (race?.status !== GoalStatus.Active || race.raceOn !== calendar.targetOn) {
    throw refusalFor(workspace, 409, {
      en: 'This race goal has changed. Choose it again, or clear the finish date.',
      de: 'Dieses Wettkampfziel wurde geändert. Wähle es erneut oder entferne das Zieldatum.',
    })
  }
}

function scheduled(workspace: Workspace, run: Run, slots: readonly EnduranceSessionSlot[] = []) {
  const { locale, timezone } = workspace.person()
  const { id: runId, programmeId, week, reduced, calendar, notes } = run
  checkRaceGoal(workspace, calendar)
  // Today and the present time are taken in the person's timezone, since the slots are dates and
  // times without one.
  const on = formatZonedDate(workspace.now, timezone)
  const issue = scheduleIssue(
    { programmeId, currentWeek: week, sessions: slots, targetOn: calendar?.targetOn, on },
    formatZonedTime(workspace.now, timezone),
  )
  const [first] = slots
  if (issue || !first) throw new Refusal(422, textOf(locale, `running.programmeFlow.calendarIssue.${issue}`))

  const title = stageTitle(workspace, run)
  // Only the number written into the sessions stops at the limit; the run itself counts on.
  const attempt = Math.min(run.attempt, mostAttempts)
  const sessions = slots.map((scheduledFor, session) => ({
    ...endurancePlanExercise(
      definitionOf(programmeId).exerciseCode,
      `${title} · ${textOf(locale, 'running.session', { count: session + 1 })}`,
      {
        ...enduranceProgrammeSession(programmeId, week, session, reduced),
        programme: { runId, programmeId, week, attempt, session },
      },
    ),
    scheduledFor,
  }))
  // Everything that can be refused here has been checked by now, so a refused schedule saves no
  // plan.
  const plan = { requestId: randomUUID(), title, notes, scheduledFor: first, sessions, exercises: [] }
  // The new plan carries the notes now. They are cleared from the run so that a later stage
  // doesn't repeat them.
  return { planId: savePlan(workspace, plan).planId, run: { ...run, notes: undefined } }
}

function start(workspace: Workspace, { programmeId, sessions, calendar }: Command<'start'>): void {
  const { sport } = definitionOf(programmeId)
  // A paused programme blocks a new one as well; it has to be ended first.
  if (currentProgramme(workspace, sport)) {
    throw new Refusal(409, textOf(workspace.person().locale, 'running.existingProgramme'))
  }
  const run = { id: randomUUID(), programmeId, week: 0, attempt: 0, status: 'active', reduced: false, calendar }
  keepProgramme(workspace, sport, { ...scheduled(workspace, run, sessions), revision: 1 })
}

/** The run as it goes on after a command; none when it is over. An active one still needs its sessions. */
function nextRun(
  workspace: Workspace,
  run: Run,
  command: Command<'review' | 'resume' | 'pause' | 'end'>,
): Run | undefined {
  if (command.action === 'end') return undefined
  // Refuses both mismatches at once: a paused run with anything but resume, and an active run with
  // resume. End has returned above, so it works in either state.
  if ((run.status === 'paused') !== (command.action === 'resume')) {
    const words =
      run.status === 'paused'
        ? { en: 'This program is paused.', de: 'Dieses Programm ist pausiert.' }
        : { en: 'This program is not paused.', de: 'Dieses Programm ist nicht pausiert.' }
    throw refusalFor(workspace, 409, words)
  }
  if (command.action === 'pause') return { ...run, status: 'paused' }

  // Resume has no notes of its own and takes those that the run kept. Notes written in a review
  // that paused the programme thus reach the plan made on resuming.
  const { decision, notes } = command.action === 'review' ? command : { decision: undefined, notes: run.notes }
  // Comes before the check for discomfort, so that a person who reports it can still pause.
  if (decision === EnduranceProgrammeDecision.Pause) return { ...run, status: 'paused', notes }
  const refusal = (key: string) => new Refusal(422, textOf(workspace.person().locale, `running.programmeFlow.${key}`))
  if (command.response === EnduranceReviewResponse.Discomfort) throw refusal('pauseForDiscomfort')

  // The calendar is taken from the command and not from the run: a command without one clears the
  // finish date.
  const goingOn = { ...run, status: 'active', calendar: command.calendar, notes }
  // Repeat, reduce and resume all stay on the stage and schedule it once more. A reduction holds
  // through them until the stage is left.
  if (decision !== EnduranceProgrammeDecision.Advance) {
    const reduced = run.reduced || decision === EnduranceProgrammeDecision.Reduce
    return { ...goingOn, attempt: run.attempt + 1, reduced }
  }
  const { sport, frequency, weeks } = definitionOf(run.programmeId)
  // The evidence is read from the stored programme, so this has to run before the next plan takes
  // its place.
  if (!mayAdvance(command.response, stageEvidence(workspace, sport), frequency)) throw refusal('advanceNeeds')
  // With eight weeks, week 6 leads to week 7, and after week 7 the run is over. A new stage starts
  // at full load with no earlier attempts.
  return run.week + 1 < weeks.length ? { ...goingOn, week: run.week + 1, attempt: 0, reduced: false } : undefined
}

export function changeEnduranceProgramme(workspace: Workspace, command: EnduranceProgrammeCommand): null {
  if (command.action === 'start') {
    start(workspace, command)
    return null
  }
  // The command names no sport, so the programme is looked up by its plan among all sports.
  const current = Object.values(workspace.setting(programmesKind) ?? {}).find((each) => each?.planId === command.planId)
  // Also refuses a plan that no programme has now, since the revision is then undefined.
  if (current?.revision !== command.expectedRevision) {
    throw refusalFor(workspace, 409, {
      en: 'This program was changed elsewhere.',
      de: 'Dieses Programm wurde an anderer Stelle geändert.',
    })
  }
  const run = nextRun(workspace, current.run, command)
  // Happens for every outcome, pause and end included. The new stage is scheduled only afterwards.
  dropOpenSessions(workspace, current.planId)
  const slots = 'sessions' in command ? command.sessions : undefined
  const stage = run?.status === 'active' ? scheduled(workspace, run, slots) : {}
  // The stage is spread after the old plan and run, so a new plan id and the run without notes
  // replace them. For a paused run it is empty, and both stay.
  const next = run && { planId: current.planId, run, ...stage, revision: current.revision + 1 }
  keepProgramme(workspace, definitionOf(current.run.programmeId).sport, next)
  return null
}
