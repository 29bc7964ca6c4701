/*
 * Keeps one hangboard programme per workspace as a setting and turns its current week into a saved
 * plan of two sessions. A command is checked against the stored state, which yields the next state
 * or none, and that result then replaces the setting as a whole. A review weighs the recent logs
 * to go on, repeat, ease, pause or complete. Plan id and revision travel with the state, so that a
 * command resting on an older state is refused.
 */
import { randomUUID } from 'node:crypto'
import { hangboardHoldIssue } from '@/contract/hangboard/context'
import type { HangboardProgrammeState } from '@/contract/hangboard/hangboardingState'
import {
  consistentHangboardSetup,
  type HangboardProgrammeCommand,
  type HangboardProgrammeSchedule,
  hangboardProgressionDecision,
  programmeRunSessions,
  programmeSessionRoutine,
} from '@/contract/hangboard/programmes'
import { hangboardPlanSession, hangboardRoutineFromPreset } from '@/contract/hangboard/routine'
import { daysBetween, formatZonedDate } from '@/foundation/dates/dayKeys'
import { keyFromCode } from '@/messages/messageKey'
import { Refusal } from '../http/refusal'
import { dropOpenSessions, savePlan } from '../plans/sessionPlans'
import { kind, type Workspace } from '../storage/workspace'
import { textOf } from '../wording/texts'
import { refusalFor } from '../wording/refusalFor'
import { recentHangboardLogs } from './hangboardLogs'

type Run = HangboardProgrammeState['run']
type Review = Extract<HangboardProgrammeCommand, { action: 'review' }>

/** Each week of a programme is a plan of its own, which the person may move or delete like any other. */
const programmeKind = kind<{ current?: HangboardProgrammeState }>('hangboard_programme')

export const hangboardProgramme = (workspace: Workspace): HangboardProgrammeState | undefined =>
  workspace.setting(programmeKind)?.current

/** Answers the id of the week's plan. */
function planWeek(workspace: Workspace, run: Run, dates: HangboardProgrammeSchedule | undefined): number {
  const { locale, timezone } = workspace.person()
  // A review that pauses or completes the run needs no dates, so the command may leave them out;
  // they are demanded only here, once a week really has to be planned.
  const [first, second] = dates ?? []
  if (!first || !second)
    throw refusalFor(workspace, 422, {
      en: 'Choose two days for the sessions of the week.',
      de: 'Wähle zwei Tage für die Einheiten der Woche.',
    })
  if (first.date < formatZonedDate(workspace.now, timezone))
    throw refusalFor(workspace, 422, {
      en: 'Choose days from today on.',
      de: 'Wähle Tage ab heute.',
    })
  // 3 March and 4 March are one day apart and refused; 3 March and 6 March are three apart and
  // pass.
  if (daysBetween(first.date, second.date) < 2) throw new Refusal(422, textOf(locale, 'hangboarding.spacing'))
  const { id: runId, programmeId, week, attempt } = run
  // The index, 0 or 1, picks the routine and is stored in it with run, week and attempt, which
  // ties each planned session to this very attempt.
  const sessions = [first, second].map((scheduledFor, session) => {
    const preset = programmeSessionRoutine(run, session)
    const title = textOf(locale, keyFromCode(`hangboarding.routines.${preset.id.replaceAll('-', '_')}.title`))
    const programme = { runId, programmeId, week, attempt, session }
    return { ...hangboardPlanSession(title, { ...hangboardRoutineFromPreset(preset), programme }), scheduledFor }
  })
  const title = `${textOf(locale, `hangboarding.programmes.${programmeId}.title`)} · ${textOf(locale, 'hangboarding.weekNumber', { number: week + 1 })}`
  return savePlan(workspace, { requestId: randomUUID(), title, scheduledFor: first, sessions, exercises: [] }).planId
}

function reviewed(
  workspace: Workspace,
  { planId, revision, run }: HangboardProgrammeState,
  review: Review,
): HangboardProgrammeState {
  // A paused or complete run stays stored and can't be reviewed again; it has to be ended before
  // another start is accepted.
  if (run.status !== 'active')
    throw refusalFor(workspace, 409, {
      en: 'This program has no week left to review.',
      de: 'In diesem Programm ist keine Woche mehr auszuwerten.',
    })
  const logs = recentHangboardLogs(workspace)
  const { action } = hangboardProgressionDecision(run, logs, review.recovery)
  if (action === 'pause' || action === 'complete') {
    return { planId, revision: revision + 1, run: { ...run, status: action === 'pause' ? 'paused' : 'complete' } }
  }
  // Advancing from week 0, attempt 2 gives week 1, attempt 0; any other action keeps the week and
  // gives attempt 3. A reduced week stays reduced while it is repeated, and an action other than
  // `ease` or `repeat` lifts that.
  const next: Run = {
    ...run,
    ...(action === 'advance' ? { week: run.week + 1, attempt: 0 } : { attempt: run.attempt + 1 }),
    reduced: action === 'ease' || (action === 'repeat' && run.reduced),
    // The load that the person really found is the one to keep.
    setup: consistentHangboardSetup(programmeRunSessions(run, logs)) ?? run.setup,
  }
  return { planId: planWeek(workspace, next, review.sessions), revision: revision + 1, run: next }
}

function changed(workspace: Workspace, command: HangboardProgrammeCommand): HangboardProgrammeState | undefined {
  const current = hangboardProgramme(workspace)
  if (command.action === 'start') {
    const { programmeId, setup, sessions } = command
    if (current)
      throw refusalFor(workspace, 409, {
        en: 'End your current program before you start another one.',
        de: 'Beende dein laufendes Programm, bevor du ein anderes beginnst.',
      })
    if (hangboardHoldIssue(setup))
      throw refusalFor(workspace, 422, {
        en: 'Choose a hold of this board for each hand.',
        de: 'Wähle für jede Hand einen Griff dieses Boards.',
      })
    const run: Run = { id: randomUUID(), programmeId, week: 0, attempt: 0, status: 'active', reduced: false, setup }
    return { planId: planWeek(workspace, run, sessions), revision: 1, run }
  }
  // Without a programme the left side is undefined, which matches no plan id, so a review or an
  // end is refused then too. Revisions start at 1 again for each programme, hence the comparison
  // of both values.
  if (current?.planId !== command.planId || current.revision !== command.expectedRevision) {
    throw refusalFor(workspace, 409, {
      en: 'This program was changed elsewhere.',
      de: 'Dieses Programm wurde an anderer Stelle geändert.',
    })
  }
  // The old week's open sessions go before the next week is planned; otherwise both weeks would
  // stand in the calendar side by side.
  dropOpenSessions(workspace, current.planId)
  // Ending answers undefined, which is saved as a setting without `current` and reads as no
  // programme.
  return command.action === 'review' ? reviewed(workspace, current, command) : undefined
}

export function changeHangboardProgramme(workspace: Workspace, command: HangboardProgrammeCommand): null {
  workspace.saveSetting(programmeKind, { current: changed(workspace, command) })
  return null
}
