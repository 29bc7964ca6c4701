/*
 * Gives the demo account its saved routines and a training plan that is already under way. The
 * routines come from two places, a table of outside ones and the strength trainings of the demo
 * schedule, and both go through importRoutine. The plan is saved as of its first morning, and then
 * each item whose time has passed is completed as of its own time.
 */
import { randomUUID } from 'node:crypto'
import { SessionFocus } from '@/contract/records/vocabulary'
import { addDays, formatZonedDate, weekdayOf } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { datedPlanSessions, trainingPlanFromProgramme } from '@/foundation/planning/trainingPlanTemplate'
import { hevyRoutines } from '../outside/hevyRoutines'
import { applyPlanItemEvent } from '../plans/planItemEvents'
import { itemsOfPlan, savePlan } from '../plans/sessionPlans'
import { textOf } from '../wording/texts'
import { importRoutine } from '../routines/savedRoutines'
import { Workspace } from '../storage/workspace'
import { type DemoTraining, demoTrainings } from './demoTrainings'

/** Her two gym days, and two routines from Hevy, of which one has gained an exercise there since. */
export function saveMaraRoutines(workspace: Workspace): void {
  for (const [remoteId, routine] of hevyRoutines) {
    // The stored copy lacks the last exercise, so it differs from the routine in the table.
    // Slicing leaves the table itself untouched.
    const exercises = remoteId === 'shoulders' ? routine.exercises.slice(0, -1) : routine.exercises
    importRoutine(workspace, { ...routine, exercises }, { provider: 'hevy', remoteId, folder: 'Extras' })
  }
  const { locale } = workspace.person()
  for (const { focus, title, notes, exercises } of Object.values<DemoTraining>(demoTrainings)) {
    if (focus !== SessionFocus.Strength) continue
    const planned = exercises.map(({ code, prescription = {}, note }) => ({
      exerciseCode: code,
      prescription,
      notes: note?.[locale],
    }))
    importRoutine(workspace, { title: title[locale], notes: notes?.[locale], exercises: planned }, null)
  }
}

/** Four weeks towards a first pull-up, before breakfast; half of them lie behind her. */
export function beginMaraProgramme(workspace: Workspace): void {
  const { locale, timezone } = workspace.person()
  const template = trainingPlanFromProgramme('pull_up_progress', (key, parameters) => textOf(locale, key, parameters))
  const scheduledFor = { date: addDays(formatZonedDate(workspace.now, timezone), -12), time: '06:30' }
  // Sessions fall on the weekday of the start and on the one three days later: a start on a Monday
  // gives Monday and Thursday. Begun twelve days ago, the plan has days 0, 3, 7 and 10 behind it
  // and day 14 ahead.
  const weekdays = [0, 3].map((days) => weekdayOf(addDays(scheduledFor.date, days)))
  const { sessions } = datedPlanSessions(template, scheduledFor.date, scheduledFor.time, weekdays)
  const { title, notes, programme } = template
  // Half an hour before the first session, so the plan is older than everything done under it.
  const planning = new Workspace(
    workspace.database,
    workspace.account,
    new Date(instantAt(scheduledFor.date, '06:00', timezone)),
  )
  const { planId } = savePlan(planning, {
    requestId: randomUUID(),
    title,
    notes,
    programme,
    scheduledFor,
    sessions,
    exercises: [],
  })
  for (const { id, at } of itemsOfPlan(workspace, planId)) {
    // Stopping at the first item that lies ahead relies on the items coming in order of time. Both
    // sides are ISO strings in UTC, which sort as text in the order of time.
    if (at > workspace.now.toISOString()) break
    // Each item gets a single event right after the plan is saved, hence the expected version 0.
    applyPlanItemEvent(new Workspace(workspace.database, workspace.account, new Date(at)), {
      contractVersion: 1,
      planItemId: String(id),
      eventType: 'completed',
      occurredAt: at,
      clientMutationId: randomUUID(),
      expectedStateVersion: 0,
      channel: 'mobile',
      trainingRecording: { mode: 'as_planned', confirmationId: randomUUID(), expectedStateVersion: 0, occurredAt: at },
    })
  }
}
