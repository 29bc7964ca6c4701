/*
 * Tests planned sessions from end to end: series, programmes, routines, confirming a training and
 * taking a tick back. Each test gets its own running service and works on its database through a
 * workspace whose clock is fixed at a Monday morning in Berlin. The helpers plan and complete
 * items through the same functions that the service offers, and the checks then read items,
 * snapshots and trainings back from the workspace. Later visits are played by opening the same
 * account at another instant.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import type { PlanItemEvent, PlanItemEventType } from '@/contract/sync/planItemEvent'
import type { PlanCommand } from '@/contract/workouts/planCommand'
import type { Recurrence } from '@/contract/workouts/recurrence'
import type { PlanItemRecording } from '@/contract/workouts/setEntry'
import { daysEnding } from '@/foundation/dates/dayKeys'
import { TestService } from '@tests/support/testService'
import { recordGuidedSession } from '../climbing/guidedSession'
import { demoSources } from '../demo/demoSources'
import { demoUsername } from '../demo/people'
import { sessionOf } from '../movement/sessions'
import { trainings } from '../movement/trainings'
import { removeRecord } from '../records/recordRemoval'
import { applyRoutineCommand, savedRoutines } from '../routines/savedRoutines'
import { visibilityOf } from '../social/access'
import { applyChosenVisibility } from '../social/recordingVisibility'
import { Workspace } from '../storage/workspace'
import { changesByRecord } from '../timeline/changes'
import { addToSession, recordSession } from '../workouts/recordSession'
import { applyPlanItemEvent } from './planItemEvents'
import { planTrainingSessions } from './plannedRecording'
import { planItemKind, planKind } from './plans'
import { plansInSnapshot } from './planSnapshot'
import { continueSeries, itemsOfPlan, removePlanned, savePlan } from './sessionPlans'

let running: TestService
let workspace: Workspace
/**
 * Shares the database and the account and differs only in its clock, so what it writes is seen by
 * the main workspace.
 */
const at = (instant: string) => new Workspace(workspace.database, workspace.account, new Date(instant))

beforeEach(async () => {
  running = await TestService.start()
  const account = running.service.accounts.idOf('nora') ?? 0
  // This is 09:00 in Berlin, nine hours before the default session at 18:00, so a new plan lies
  // ahead.
  workspace = new Workspace(running.service.database, account, new Date('2026-03-16T08:00:00Z'))
  workspace.savePerson({ timezone: 'Europe/Berlin' })
})
afterEach(() => running.close())

/**
 * One exercise with a single set. Passing an empty list gives a set that leaves its amount open.
 */
const squats = (values = [{ fieldCode: 'repetitions', value: 5 }]) => [
  { exerciseCode: 'back_squat', prescription: { entries: [{ values }] } },
]
const done = { exerciseCode: 'back_squat', values: [], entries: [] }
/**
 * What a plain set of repetitions looks like once it is recorded: the working role is added on the
 * way.
 */
const setOf = (repetitions: number) => [
  { fieldCode: 'repetitions', value: repetitions },
  { fieldCode: 'set_role', value: 'working' },
]
/**
 * Creates a plan, or edits one when the command carries a planId. The request id is new each time,
 * so that two calls count as two requests.
 */
const plan = (command: Partial<PlanCommand> = {}, on = workspace) =>
  savePlan(on, {
    requestId: randomUUID(),
    title: 'Legs',
    scheduledFor: { date: '2026-03-16', time: '18:00' },
    exercises: squats(),
    ...command,
  }).planId
const mondays = (until?: string): Recurrence => ({ frequency: 'weekly', interval: 1, weekdays: [1], until })
/**
 * Cuts each instant to month, day and time in UTC, as in 03-16T17:00 for 18:00 in Berlin in
 * winter.
 */
const times = (planId: number) => itemsOfPlan(workspace, planId).map((item) => item.at.slice(5, 16))
/**
 * Reads from the database on each call, so a test gets the current state version after a change
 * but must not hold on to an old result.
 */
const itemOf = (planId: number, position = 0) =>
  itemsOfPlan(workspace, planId)[position] ?? expect.fail('The plan lacks this session.')
/**
 * A new item has state version 0, so this fits only an item that nothing has happened to.
 */
const confirmation = { confirmationId: randomUUID(), expectedStateVersion: 0, occurredAt: '2026-03-16T07:00:00Z' }
/**
 * The version is read at the moment of the call, which makes the event itself current. Whatever is
 * passed in more comes last and wins.
 */
const change = (planId: number, eventType: PlanItemEventType, more: Partial<PlanItemEvent> = {}) =>
  applyPlanItemEvent(workspace, {
    contractVersion: 1,
    planItemId: String(itemOf(planId).id),
    eventType,
    clientMutationId: randomUUID(),
    channel: 'mobile',
    occurredAt: confirmation.occurredAt,
    expectedStateVersion: itemOf(planId).body.stateVersion,
    ...more,
  })
/**
 * The recording brings its own expected version, which stays 0 unless a test replaces it.
 */
const complete = (planId: number, trainingRecording: PlanItemRecording = { mode: 'as_planned', ...confirmation }) =>
  change(planId, 'completed', { trainingRecording })

describe('a series', () => {
  it('keeps its local time across the change of the clocks, and one session moves alone', () => {
    const planId = plan({ recurrence: mondays('2026-03-30') })
    // Berlin moves to summer time on 29 March 2026, so the same 18:00 is 17:00 in UTC before that
    // day and 16:00 after it.
    expect(times(planId)).toEqual(['03-16T17:00', '03-23T17:00', '03-30T16:00'])
    const move = {
      planId,
      expectedRevision: 1,
      planItemId: itemOf(planId, 1).id,
      scheduledFor: { date: '2026-03-24', time: '07:00' },
    }
    plan(move)
    expect(times(planId)).toEqual(['03-16T17:00', '03-24T06:00', '03-30T16:00'])
    // The first move has raised the revision, so repeating it with revision 1 must be refused.
    expect(() => plan(move)).toThrow('changed elsewhere')
  })

  it('is edited and removed as a whole from any session, without touching what was done', () => {
    const recurrence = mondays('2026-03-30')
    const planId = plan({ recurrence })
    // The first session is completed before the edit, which makes it the one that must keep its
    // time.
    complete(planId)
    // The edit starts from the last session but has to reach the whole series. Noon in Berlin is
    // 11:00 in UTC on the 23rd and 10:00 on the 30th.
    plan({ planId, expectedRevision: 1, recurrence, scheduledFor: { date: '2026-03-30', time: '12:00' } })
    expect(times(planId)).toEqual(['03-16T17:00', '03-23T11:00', '03-30T10:00'])
    // The edit has raised the revision to 2. Removing the series takes the open sessions and
    // leaves the completed one.
    removePlanned(workspace, { requestId: randomUUID(), planId, expectedRevision: 2, scope: 'series' })
    expect(times(planId)).toEqual(['03-16T17:00'])
  })

  it('goes on past its first year when it has no end', () => {
    const planId = plan({ recurrence: mondays() })
    continueSeries(at('2027-01-04T08:00:00Z'))
    // The visit on the following day must add nothing, as the next Monday still lies beyond the
    // horizon.
    continueSeries(at('2027-01-05T08:00:00Z'))
    const instants = itemsOfPlan(workspace, planId).map((item) => item.at)
    // From 16 March 2026 to 3 January 2028 there are 94 weeks, which makes 95 Mondays with both
    // ends.
    expect([instants.length, instants.at(-1)]).toEqual([95, '2028-01-03T17:00:00.000Z'])
  })

  it('that is daily has one session on each of the person’s days, however often it went on', () => {
    // The timezone has to be set before the plan is made, since the days of the series follow from
    // it.
    workspace.savePerson({ timezone: 'America/Los_Angeles' })
    const planId = plan({ recurrence: { frequency: 'daily', interval: 1 } })
    // On the last visit it was already the next day at Greenwich, and then the person stayed away for a year.
    for (const visit of ['2026-10-06T02:00:00Z', '2027-01-15T02:00:00Z', '2028-02-01T02:00:00Z'])
      continueSeries(at(visit))
    const days = itemsOfPlan(workspace, planId).map((item) => workspace.dayOf(item.at))
    // Comparing the list with its own set shows that no day occurs twice, and the order is checked
    // along with it.
    expect(days).toEqual([...new Set(days)])
    // The last visit falls on 31 January 2028 in Los Angeles. A year on from there, with the leap
    // day and both ends counted, makes 367 days without a gap.
    const ahead = days.filter((day) => day >= '2028-01-31')
    expect(ahead).toEqual(daysEnding('2029-01-31', 367))
  })
})

it('offers a programme for removal as a whole', () => {
  const sessions = ['2026-03-16', '2026-03-19'].map((date) => ({
    title: 'Legs',
    scheduledFor: { date, time: '18:00' },
    exercises: squats(),
  }))
  // The sessions bring their own exercises, so the list of the plan itself stays empty.
  const planId = plan({ programme: { templateId: 'bouldering', version: 1 }, sessions, exercises: [] })
  expect(plansInSnapshot(workspace).plans).toMatchObject([{ recurring: true }])
  removePlanned(workspace, { requestId: randomUUID(), planId, expectedRevision: 1, scope: 'series' })
  // The items have to go together with their plan, otherwise the snapshot would still know them.
  expect(plansInSnapshot(workspace)).toMatchObject({ plans: [], items: [] })
})

it('shows the plans that come soonest when there are more than a snapshot holds', () => {
  // The sessions lie one minute apart, so their order of creation is also the order in which they
  // come due. Two of the 52 are too many.
  const ids = Array.from({ length: 52 }, (_, minutes) =>
    plan({ scheduledFor: { date: '2026-03-17', time: `18:${String(minutes).padStart(2, '0')}` } }),
  )
  // The snapshot lists the newest plan first, and turning it round gives the order of creation.
  // The two latest must be the ones left out.
  expect(
    plansInSnapshot(workspace)
      .plans.map(({ id }) => Number(id))
      .reverse(),
  ).toEqual(ids.slice(0, 50))
})

it('lets open sessions follow their routine, and outlive it', () => {
  const requestId = randomUUID()
  const { routineId } = applyRoutineCommand(workspace, {
    action: 'save',
    requestId,
    routine: { title: 'Legs', exercises: squats() },
  })
  const planId = plan({ exercises: [], routine: { routineId, version: 1 }, recurrence: mondays('2026-03-23') })
  // Completing the first of the two sessions gives it a recording, which is what shields it from
  // the new version.
  complete(planId)
  const routine = { routineId, title: 'Legs', exercises: [...squats(), ...squats()] }
  // The completed session is due later today, so it still counts as one to come and is reported as
  // preserved.
  expect(applyRoutineCommand(workspace, { action: 'save', requestId, routine }).preservedPlanItems).toEqual([
    itemOf(planId).id,
  ])
  // Saving the routine a second time has made it version 2, which the deletion has to name.
  applyRoutineCommand(workspace, { action: 'delete', requestId, routineId, expectedVersion: 2 })
  const workouts = itemsOfPlan(workspace, planId).map(({ body }) => [
    body.workout?.routineId,
    body.workout?.blocks[0]?.exercises.length,
  ])
  // Both sessions have lost the reference. The recorded one keeps its single exercise and the open
  // one has the two of the new version.
  expect(workouts).toEqual([
    [null, 1],
    [null, 2],
  ])
  // The plan itself has taken over the exercises of the last version, so it can be edited without
  // the routine.
  expect(workspace.get(planKind, planId)?.body.planning?.command.exercises).toHaveLength(2)
})

it('refreshes the one of Mara’s routines that has changed at Hevy', () => {
  const mara = running.service.workspace(running.service.accounts.idOf(demoUsername) ?? 0)
  // Each matching routine is refreshed from version 1. Only the one with a change at its source
  // moves on to 2, the other stays at 1.
  const versions = savedRoutines(mara)
    .filter(({ source }) => source?.provider === 'hevy')
    .map(
      ({ routineId }) =>
        applyRoutineCommand(mara, { action: 'refresh', requestId: randomUUID(), routineId, expectedVersion: 1 }).routine
          ?.version,
    )
  expect(versions).toEqual([2, 1])
})

describe('confirming a training', () => {
  // Asks at 20:00 in UTC, after the item was due at 17:00, so the time of the item is used and not
  // the present.
  const offer = (planId: number, wholeDay = false) =>
    planTrainingSessions(at('2026-03-16T20:00:00Z'), { planItemId: itemOf(planId).id, wholeDay })

  it('offers the free sessions near its time, and the rest of the day on request', () => {
    const planId = plan()
    const exercises = [{ exerciseCode: 'back_squat', values: [], entries: [] }]
    // This session lies eleven hours before the planned one, far outside the three hours, yet on
    // the same day in Berlin.
    recordSession(workspace, { startedAt: '2026-03-16T06:00:00Z', title: 'Morning', exercises })
    // It has the very time of the planned session but is linked to another plan's item, so it must
    // not be offered in either view.
    recordSession(workspace, {
      startedAt: '2026-03-16T17:00:00Z',
      title: 'Taken',
      exercises,
      planItemId: itemOf(plan()).id,
    })
    expect(offer(planId)).toMatchObject({ sessions: [], canExpand: true, linkedRecordId: null })
    expect(offer(planId, true)).toMatchObject({ sessions: [{ title: 'Morning' }], canExpand: false })
  })

  it('makes up no amounts that the plan leaves open', () => {
    const planId = plan({ exercises: squats([]) })
    // The review form can show one empty set for the person to fill in, whereas recording as
    // planned is not offered.
    expect(offer(planId)).toMatchObject({ asPlanned: undefined, recording: { exercises: [{ sets: [{}] }] } })
    expect(() => complete(planId)).toThrow('doesn’t say enough')
  })

  it('records as planned in the fields that a person’s own recording has', () => {
    complete(plan())
    const minutes = [{ fieldCode: 'practice_duration', value: 5 }]
    const practice = () => plan({ exercises: [{ exerciseCode: 'box_breathing', prescription: { values: minutes } }] })
    complete(practice())
    // Another plan may tell the time of a practice only as what completes it.
    const { id, body } = itemOf(practice())
    // Without a prescription only the completion target is left, which was stored as 300 seconds.
    // It has to come back as 5 minutes of practice_duration, equal to the practice above.
    const blocks = body.workout?.blocks.map((block) => ({
      ...block,
      exercises: block.exercises.map((exercise) => ({ ...exercise, prescription: null })),
    }))
    workspace.save(planItemKind, id, { ...body, workout: body.workout && { ...body.workout, blocks: blocks ?? [] } })
    complete(body.planId)
    const recorded = trainings.list(workspace).flatMap(({ body: { data } }) => data.details.exercises)
    expect(recorded.map(({ values, entries }) => [values, ...entries.map((entry) => entry.values)])).toEqual([
      [[], setOf(5)],
      [minutes],
      [minutes],
    ])
  })

  // The person reports 7 repetitions where the plan has 5, so the first row shows that the review
  // counts. In the second row every exercise is skipped, which records nothing and turns the
  // completion into a skipped item.
  it.each([
    [false, 'completed', [[{ values: setOf(7) }]]],
    [true, 'skipped', []],
  ])('records the reviewed sets (skipped: %s)', (skipped, status, entries) => {
    const planId = plan()
    // The id comes from the proposal, as it would for a form, and not from the stored item.
    const plannedExerciseInstanceId = offer(planId).recording?.exercises[0]?.plannedExerciseInstanceId ?? 0
    const exercises = [{ plannedExerciseInstanceId, skipped, sets: [{ repetitions: 7 }] }]
    expect(complete(planId, { ...confirmation, notes: '', exercises }).status).toBe(status)
    expect(trainings.list(workspace).map(({ body }) => body.data.details.exercises[0]?.entries)).toEqual(entries)
  })
})

describe('taking back a tick', () => {
  const recorded = () => trainings.list(workspace).map(({ body }) => body.data.title)
  // Completes a new plan as planned and returns the id of the record that this created.
  const ticked = () => {
    const planId = plan()
    complete(planId)
    return { planId, recordId: Number(itemOf(planId).body.outcomeRecordIds?.[0]) }
  }

  // Writes the comment straight into the table. It hangs on the session that the record belongs
  // to, not on the record itself.
  const commentOn = (recordId: number) =>
    workspace.database.run(
      "INSERT INTO social_comment (ref, session, author, body, created_at) VALUES (?, ?, ?, 'Well done', '')",
      randomUUID(),
      sessionOf(workspace, recordId),
      workspace.account,
    )
  const commentsOn = (recordId: number) =>
    workspace.database.all('SELECT id FROM social_comment WHERE session = ?', sessionOf(workspace, recordId)).length

  // All three events lead away from completed, and each has to remove the record and clear the
  // link to it.
  it.each(['reopened', 'skipped', 'cancelled'] as const)('takes back what it recorded (%s)', (eventType) => {
    const { planId } = ticked()
    expect(recorded()).toEqual(['Legs'])
    change(planId, eventType)
    expect([recorded(), itemOf(planId).body.outcomeRecordIds]).toEqual([[], []])
  })

  it('leaves its place to the practice that was under way', () => {
    const minutes = [{ fieldCode: 'practice_duration', value: 5 }]
    const planId = plan({ exercises: [{ exerciseCode: 'body_scan_meditation', prescription: { values: minutes } }] })
    const { id: planItemId, body } = itemOf(planId)
    const plannedExerciseInstanceId = Number(body.workout?.blocks[0]?.exercises[0]?.plannedExerciseInstanceId)
    complete(planId)
    const ticked = Number(itemOf(planId).body.outcomeRecordIds?.[0])
    // The visibility and the comment are put on the ticked record so that the end of the test can
    // tell whether they pass to its replacement.
    applyChosenVisibility(workspace, ticked, 'private')
    commentOn(ticked)
    const data = trainings.find(workspace, ticked)?.body.data
    if (!data) throw new Error('The tick recorded nothing.')
    // The copy must look like a recording of its own, so the link to the item and the mark of a
    // tick are taken off.
    const { planItemId: _, asPlanned: _1, ...details } = data.details
    const watched = { ...data, title: 'Watch', details }
    trainings.import(workspace, confirmation.occurredAt, watched, demoSources.watch, 'twin')

    // The practice names state version 0, from before the tick, as it was already under way when
    // the item was completed.
    const recordId = recordGuidedSession(workspace, {
      request: {
        sessionId: randomUUID(),
        title: 'Really done',
        exerciseCode: 'body_scan_meditation',
        startedAt: confirmation.occurredAt,
        durationSeconds: 600,
        notes: '',
      },
      plan: { planItemId, stateVersion: 0, plannedExerciseInstanceId },
    })
    // What the tick recorded is gone, while the recording from the watch stays beside the new one.
    // Sorting makes the check independent of the order in the list.
    expect(recorded().sort()).toEqual(['Really done', 'Watch'])
    expect(itemOf(planId).body).toMatchObject({ status: 'completed', outcomeRecordIds: [String(recordId)] })
    // The replacement has taken over both the private visibility and the comment.
    expect([visibilityOf(workspace, recordId).visibility, commentsOn(recordId)]).toEqual(['private', 1])
  })

  it('leaves its place to a recording that comes back', () => {
    const planId = plan()
    const startedAt = '2026-03-16T17:00:00Z'
    const own = recordSession(workspace, { startedAt, title: 'Own', exercises: [done], planItemId: itemOf(planId).id })
    // Removing the linked session frees the item, so that it can be ticked in the next step.
    removeRecord(workspace, { target: { kind: 'record', recordId: own } })
    // Recording and removing have already happened to the item, so its present version is read
    // instead of the 0 in confirmation.
    complete(planId, { mode: 'as_planned', ...confirmation, expectedStateVersion: itemOf(planId).body.stateVersion })
    // The latest change of the record is its removal, and removing that entry in turn brings the
    // session back.
    const [removal] = workspace.latestIds(changesByRecord, [own])
    removeRecord(workspace, { target: { kind: 'activity', activityId: removal ?? 0 } })
    // The returned session takes the item over again, and the one that the tick made is gone.
    expect([recorded(), itemOf(planId).body.outcomeRecordIds]).toEqual([['Own'], [String(own)]])
  })

  it('leaves what the person recorded, reviewed or has changed since', () => {
    const startedAt = '2026-03-16T17:00:00Z'
    const own = plan()
    // The first case is a session recorded by the person and linked to the item, with no tick
    // involved.
    recordSession(workspace, { startedAt, title: 'Own', exercises: [done], planItemId: itemOf(own).id })
    const told = plan()
    const plannedExerciseInstanceId = Number(
      itemOf(told).body.workout?.blocks[0]?.exercises[0]?.plannedExerciseInstanceId,
    )
    const exercises = [{ plannedExerciseInstanceId, sets: [{ repetitions: 7 }] }]
    // The second case was completed with reviewed sets, which are the person's own statement and
    // not the plan's.
    complete(told, { ...confirmation, notes: 'Reviewed', exercises })
    const { planId: changed, recordId } = ticked()
    // The third case starts as a plain tick, but an exercise added to it afterwards makes the
    // record more than that.
    addToSession(workspace, recordId, [done])

    // Reopening works for all three items, and each of their records has to survive it.
    for (const planId of [own, told, changed]) change(planId, 'reopened')
    expect(recorded()).toHaveLength(3)
  })

  it('can be undone where somebody has commented on what it recorded', () => {
    const { planId, recordId } = ticked()
    // The comment comes first, so that the removal has something attached to the record to deal
    // with.
    commentOn(recordId)
    change(planId, 'reopened')
    expect(recorded()).toEqual([])
    const [removal] = workspace.latestIds(changesByRecord, [recordId])
    removeRecord(workspace, { target: { kind: 'activity', activityId: removal ?? 0 } })
    // Undoing the removal restores the record under its old id, and the comment is found with it
    // again.
    expect([recorded(), commentsOn(recordId)]).toEqual([['Legs'], 1])
  })
})
