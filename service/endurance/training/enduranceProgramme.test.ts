/*
 * Drives a running programme through commands and checks what the training page and the progress
 * then show. Each test begins with a fresh service and a workspace whose clock stands at 2 March
 * 2026. Commands go through `send`, which fills in what a valid one needs, and `doWeek` records
 * sessions and moves the clock on. The helpers read the shared `workspace` variable on each call,
 * so after `doWeek` they see the later week.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, beforeEach, expect, it } from 'vitest'
import { EnduranceProgrammeCommandSchema, enduranceProgrammeSession } from '@/contract/endurance/programmes'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { TestService } from '@tests/support/testService'
import { trainings } from '../../movement/trainings'
import { plansInSnapshot } from '../../plans/planSnapshot'
import { Workspace } from '../../storage/workspace'
import { recordSession } from '../../workouts/recordSession'
import { enduranceProgress } from '../enduranceProgress'
import { changeEnduranceProgramme } from './enduranceProgramme'
import { enduranceTraining } from './enduranceTraining'

const programmeId = 'general-fitness'
let running: TestService
let workspace: Workspace

beforeEach(async () => {
  // The service has a clock of its own, two days ahead of the workspace below. Only the demo
  // person's test reads through a workspace that the service makes.
  running = await TestService.start({ now: () => new Date('2026-03-04T12:00:00Z'), timezone: 'UTC' })
  workspace = new Workspace(
    running.service.database,
    running.service.accounts.idOf('nora') ?? 0,
    new Date('2026-03-02T08:00:00Z'),
  )
})
afterEach(() => running.close())

const read = () => enduranceTraining(workspace, 'running')
const open = () => read().sessions.filter(({ status }) => status === 'pending')
/**
 * Counts days from the workspace's present: on 2 March `slots(1, 3)` gives 3 and 5 March, with a
 * free day between them, as the schedule demands.
 */
const slots = (...days: number[]) =>
  days.map((day) => ({ date: addDays(formatZonedDate(workspace.now, 'UTC'), day), time: '17:00' }))

function send(command: object): void {
  // Reads the plan and its revision anew for each command, because every accepted change raises
  // the revision and an outdated one is refused.
  const { planId, revision: expectedRevision } = read().programme ?? {}
  // The command's own fields come last, so a test can replace a default, or take it away by
  // passing undefined.
  const whole = {
    requestId: randomUUID(),
    planId,
    expectedRevision,
    sessions: slots(1, 3),
    response: 'comfortable',
    ...command,
  }
  // The transaction is needed: a change drops the open sessions before it checks the new dates,
  // and a refusal at that point has to bring them back.
  workspace.database.transaction(() =>
    changeEnduranceProgramme(workspace, EnduranceProgrammeCommandSchema.parse(whole)),
  )
}
const start = (change = {}) => send({ action: 'start', programmeId, eligibilityConfirmed: true, ...change })
const review = (decision: string, change = {}) => send({ action: 'review', decision, ...change })

/** Does the open sessions, and lets the week pass. */
function doWeek(exerciseCodes = ['easy_run', 'easy_run']): void {
  // The codes match the open sessions by position. A list with one code leaves the second session
  // undone, and a code of another sport records a replacement for it.
  open().forEach(({ scheduledAt, plan: { planItemId } }, session) => {
    const exerciseCode = exerciseCodes[session]
    const entries = [{ values: [{ fieldCode: 'distance', value: 4000 }] }]
    if (exerciseCode) {
      recordSession(workspace, {
        startedAt: new Date(scheduledAt ?? 0),
        planItemId,
        exercises: [{ exerciseCode, values: [], entries }],
      })
    }
  })
  // A workspace keeps the moment it was made with, so time passes by making a new one seven days
  // later on the same database and account.
  workspace = new Workspace(workspace.database, workspace.account, new Date(workspace.now.getTime() + 7 * 86_400_000))
}

it('plans one stage at a time until the last one is reviewed', () => {
  start()
  for (let week = 0; week < 8; week++) {
    expect(open().map(({ prescription }) => prescription)).toMatchObject(
      [0, 1].map((session) => ({
        ...enduranceProgrammeSession(programmeId, week, session),
        programme: { week, session },
      })),
    )
    // Advancing needs the sessions of the stage to be recorded, so the week is done before each
    // review.
    doWeek()
    expect(read().evidence.linkedSessionCount).toBe(2)
    review('advance')
  }
  // The eighth review finds no further stage: the programme is over, and nothing is left open.
  expect([read().programme, open()]).toEqual([null, []])
})

it('keeps a stage reduced through a pause, and leaves what was recorded when it ends', () => {
  start()
  review('reduce', { response: 'demanding' })
  expect(open()).toHaveLength(2)
  send({ action: 'pause' })
  expect([read().programme?.run.status, open()]).toEqual(['paused', []])
  // A paused run takes only resume or end; any review is refused before its decision is looked at.
  expect(() => review('repeat')).toThrow('paused')
  send({ action: 'resume' })
  // Resuming schedules the same stage again, and the reduction that was chosen before the pause
  // still holds.
  expect(open()[0]?.prescription.steps).toEqual(enduranceProgrammeSession(programmeId, 0, 0, true).steps)
  doWeek(['easy_run'])
  send({ action: 'end' })
  expect([read().programme, open()]).toEqual([null, []])
  // Only one of the two sessions was done. Ending drops the open one from the plan, while the
  // recorded training stays.
  expect(trainings.list(workspace)).toHaveLength(1)
})

it('takes back the full load with the stage after a reduced one', () => {
  start()
  review('reduce', { response: 'demanding' })
  doWeek()
  review('advance')
  expect(open()[0]?.prescription.steps).toEqual(enduranceProgrammeSession(programmeId, 1, 0).steps)
})

it('refuses what cannot be, and changes nothing', () => {
  start()
  // Taken once for all cases: if a refused command left a trace, the comparison after it would
  // fail, and so might the cases that follow.
  const before = read()
  const refusals: [string, () => void, string][] = [
    ['a second programme', () => start(), 'End your current program'],
    ['an older revision', () => review('repeat', { expectedRevision: 9 }), 'changed elsewhere'],
    ['to advance without the sessions', () => review('advance'), 'Continue becomes available'],
    ['to go on with discomfort', () => review('repeat', { response: 'discomfort' }), 'pause the program'],
    ['to resume what runs', () => send({ action: 'resume' }), 'not paused'],
    ['a week without dates', () => review('repeat', { sessions: undefined }), 'rest day'],
    ['days without rest', () => review('repeat', { sessions: slots(1, 2) }), 'rest day'],
    ['a day that has passed', () => review('repeat', { sessions: slots(-1, 2) }), 'still ahead'],
    [
      'an unknown race goal',
      () => review('repeat', { calendar: { targetOn: '2026-06-28', goalId: 1, goalRevisionId: 1 } }),
      'race goal',
    ],
  ]
  for (const [name, refused, message] of refusals) {
    expect(refused, name).toThrow(message)
    expect(read(), name).toEqual(before)
  }
})

it('counts a session that another sport has replaced neither for the review nor for the plan', () => {
  start()
  doWeek(['easy_run', 'back_squat'])
  // Both sessions were recorded against their plan items, but the squats hold no activity of the
  // sport, so only one counts.
  expect(read().evidence.linkedSessionCount).toBe(1)
  review('repeat')
  const { plan } = enduranceProgress(workspace, 'running', 4).progress
  // The stage done comes first, then its repetition. The squats also carried 4000 metres, yet the
  // recorded distance is that of the run alone. The repeated week is not reduced, so it is planned
  // as long as the first.
  expect(plan?.weeks).toMatchObject([
    {
      plannedSessions: 2,
      matchedSessions: 1,
      substitutedSessions: 1,
      recordedDistanceMeters: 4000,
      extraRecordedSessions: 0,
    },
    {
      plannedSessions: 2,
      upcomingSessions: 2,
      distanceMeters: null,
      upcomingDurationSeconds: plan?.weeks[0]?.durationSeconds,
    },
  ])
  // Here the newer stage stands first: none of its sessions is due yet, while both of the earlier
  // stage are.
  expect(plan?.blocks).toMatchObject([{ dueSessions: 0 }, { dueSessions: 2, matchedDueSessions: 1 }])
})

it('goes on counting what was missed as planned once its stage is reviewed, and nothing that is called off', () => {
  start()
  doWeek(['easy_run'])
  review('repeat')
  const weeks = () => enduranceProgress(workspace, 'running', 4).progress.plan?.weeks
  // The review closes the undone session, so it counts as skipped and no longer as overdue, and
  // the week still has two planned sessions.
  const missed = { plannedSessions: 2, matchedSessions: 1, skippedSessions: 1, overdueSessions: 0 }
  expect(weeks()).toMatchObject([missed, { plannedSessions: 2, upcomingSessions: 2 }])
  expect(open()).toHaveLength(2)
  send({ action: 'end' })
  // Ending takes away the upcoming week altogether, but the reviewed week keeps its missed
  // session.
  expect(weeks()).toMatchObject([missed])
})

it('calls a total incomplete that only some parts of a run add to', () => {
  const time = { fieldCode: 'duration', value: 600 }
  const distance = { fieldCode: 'distance', value: 2000 }
  // In the first run one of two parts lacks a distance, so 2000 metres is not the whole. The
  // second run has no distance at all, so there is no total to call incomplete.
  const runs = [
    [[time, distance], [time]],
    [[time], [time]],
  ]
  runs.forEach((parts, hour) => {
    const entries = parts.map((values) => ({ values }))
    const exercises = [{ exerciseCode: 'easy_run', values: [], entries }]
    recordSession(workspace, { startedAt: `2026-03-01T0${hour}:00:00.000Z`, exercises })
  })
  const { activities } = enduranceProgress(workspace, 'running', 4).progress
  expect(activities.map(({ incompleteFields }) => incompleteFields)).toEqual([['distance'], []])
})

it('finds the demo person in a stage of three runs', () => {
  const mara = running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
  // The service's clock stands at 4 March, so the list also holds a session whose day has passed.
  expect(enduranceTraining(mara, 'running').programme?.sessions.map(({ date }) => date)).toEqual([
    '2026-03-03',
    '2026-03-05',
    '2026-03-08',
  ])
})

it('knows every missed session that the plan still shows, and no older one', () => {
  start()
  // Seen from 19 March, the session of 5 March still falls within the days that the snapshot
  // shows, and that of 3 March does not. Both reads have to draw this line at the same day, or an
  // item shown in the plan would have no session to open.
  workspace = new Workspace(workspace.database, workspace.account, new Date('2026-03-19T22:00:00Z'))
  const shown = plansInSnapshot(workspace).items.map(({ id }) => Number(id))
  expect(shown).toHaveLength(1)
  expect(open().map(({ plan }) => plan.planItemId)).toEqual(shown)
})
