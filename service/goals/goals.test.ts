/*
 * Checks goals end to end: a test changes data through an endpoint or straight in the demo
 * account's workspace, then reads the goal back from the snapshot. All tests share one running
 * service and its data, under a clock that stands still. The tests that add runs retract them
 * again, whereas the last two leave a goal achieved and a review altered, so the order of the
 * tests matters to anything added after them.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { MovementProgressSchema } from '@/contract/reads/movementProgress'
import type { WorkspaceGoal } from '@/contract/records/goal'
import type { CompanionSnapshotPatch } from '@/contract/sync/snapshot'
import { RecordType } from '@/contract/records/timelineEntity'
import { demoUsername } from '../demo/people'
import { sourcesRead } from '../health/sourceDocuments'
import { listRecords, retractRecord } from '../records/records'
import { TestService } from '@tests/support/testService'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { goalReviewKind } from './goals'
import { indicatorEvidence as evidenceOf } from './indicatorEvidence'

let running: TestService
let token: string
/**
 * Every expected date below follows from this moment. 4 March 2026 is a Wednesday, so the running
 * week goes from Monday the 2nd to Sunday the 8th.
 */
const wednesdayEvening = new Date('2026-03-04T20:00:00Z')

beforeAll(async () => {
  running = await TestService.start({ now: () => wednesdayEvening })
  token = await running.signIn()
})
afterAll(() => running.close())

function workspaceOfDemo(): Workspace {
  const { service } = running
  return service.workspace(service.accounts.idOf(demoUsername) ?? 0)
}
const snapshot = async () => (await running.call('companion.php', undefined, token)).body.data as CompanionSnapshotPatch
const change = (goalId: number, action: string) => running.call('goal_status.php', { goalId, action }, token)

/**
 * Throws when the title is unknown, so a renamed demo goal fails with its name instead of an
 * undefined property somewhere later.
 */
async function goalTitled(title: string): Promise<WorkspaceGoal> {
  const goal = (await snapshot()).workspace?.goals.find(({ definition }) => definition.title === title)
  if (!goal) throw new Error(`There is no goal “${title}”.`)
  return goal
}

it('judges a goal by what was recorded in its own week', async () => {
  const { goalId, evaluations, indicatorEvidence } = await goalTitled('Lights out before 11 pm')
  // 23:00 UTC on 1 March is midnight on Monday 2 March one hour east of UTC, which is where the
  // expected week begins.
  const thisWeek = { from: '2026-03-01T23:00:00Z' }
  const nights = listRecords(workspaceOfDemo(), RecordType.GoalCheckIn, thisWeek).filter(
    ({ body }) => body.data['goalId'] === goalId,
  )
  // The window ends today, not on Sunday, while the period itself still runs to the 8th. That
  // leaves 8 - 4 = 4 days.
  expect(evaluations[0]).toMatchObject({
    window: { startOn: '2026-03-02', endOn: '2026-03-04', periodEndOn: '2026-03-08', periodComplete: false },
    numerator: nights.length,
    denominator: 5,
    daysRemaining: 4,
  })
  expect(indicatorEvidence[0]?.contributions.map(({ recordId }) => recordId).sort()).toEqual(nights.map(({ id }) => id))
})

it('moves a goal, its evidence and its commitment with a run that is recorded and removed', async () => {
  // Reads one count from three places: the goal's first evaluation, the records listed as its
  // evidence, and the commitment in the movement read, whose key is built from the goal id. They
  // have to move together.
  async function standing() {
    const { goalId, evaluations, indicatorEvidence } = await goalTitled('Run 10 km without a break')
    const { body } = await running.call('movement-progress.php?weeks=12', undefined, token)
    const { commitments } = MovementProgressSchema.parse(body.data)
    return {
      goal: evaluations[0]?.numerator ?? NaN,
      evidence: indicatorEvidence[0]?.contributions.map(({ recordId }) => recordId) ?? [],
      commitment: commitments.find(({ key }) => key === `goal:${goalId}:runs`)?.movement?.value,
    }
  }
  const before = await standing()
  const run = {
    exerciseCode: 'running_session',
    values: [],
    entries: [{ values: [{ fieldCode: 'distance', value: 5000 }] }],
  }
  // The run starts an hour before the fixed clock, so it is expected at the head of the evidence,
  // which lists the newest first.
  const recordId = recordSession(workspaceOfDemo(), { startedAt: '2026-03-04T19:00:00Z', exercises: [run] })
  const runs = before.goal + 1
  expect(await standing()).toEqual({ goal: runs, evidence: [recordId, ...before.evidence], commitment: runs })
  retractRecord(workspaceOfDemo(), recordId)
  // Comparing with the full earlier standing shows that the retracted run leaves nothing behind in
  // any of the three places.
  expect(await standing()).toEqual(before)
})

it('counts a run that the person recorded towards the longest one, but neither an easy run after it nor intervals', async () => {
  const longest = async () =>
    (await goalTitled('Run 10 km without a break')).evaluations.find(({ indicatorKey }) => indicatorKey === 'long_run')
  // Distances go in as metres and come out as kilometres: 10_200 is expected back as 10.2. A run
  // has one interval unless a test asks for more.
  const run = (startedAt: string, distance: number, intervals = 1) => {
    const values = Object.entries({ distance, intervals }).map(([fieldCode, value]) => ({ fieldCode, value }))
    const exercises = [{ exerciseCode: 'running_interval', values: [], entries: [{ values }] }]
    return recordSession(workspaceOfDemo(), { startedAt, exercises })
  }
  const before = await longest()
  // Multiplied out, 6 times 2000 m would be 12 km and beat every other run here, so an unchanged
  // value shows that intervals are not counted towards the longest run.
  const added = [run('2026-03-04T15:00:00Z', 2000, 6)]
  expect(await longest()).toMatchObject({ value: before?.value, evaluation: 'in_progress' })
  // The 3 km run is the later of the two, so 10.2 can only come from the longest run and not from
  // the latest.
  added.push(run('2026-03-04T16:00:00Z', 10_200), run('2026-03-04T19:00:00Z', 3000))
  expect(await longest()).toMatchObject({ value: 10.2, evaluation: 'met' })
  for (const recordId of added) retractRecord(workspaceOfDemo(), recordId)
})

it('names the documents that a goal is linked to', async () => {
  const { sources } = await goalTitled('Run 10 km without a break')
  const documents = sourcesRead(workspaceOfDemo())
  expect(sources.map(({ title }) => title)).toContain('First conversation about running')
  // The goal names a document by a number and the document list by a string, hence the conversion
  // before they are compared.
  for (const { sourceMaterialId, title } of sources) {
    expect(documents).toContainEqual(expect.objectContaining({ id: String(sourceMaterialId), title }))
  }
})

it('takes an exact target for met within 2 %, as the app does', async () => {
  const { goalId, definition } = await goalTitled('Run 10 km without a break')
  const indicator = definition.indicators.find(({ indicatorKey }) => indicatorKey === 'long_run')
  if (indicator?.kind !== 'metric_window') throw new Error('The goal has no measured indicator.')
  // Judges the stored goal by a changed copy of its indicator, without saving anything, so the
  // demo goal keeps its own target.
  const against = (value: number) =>
    evidenceOf(workspaceOfDemo(), { id: goalId, definition }, { ...indicator, operator: 'exact', value }).evaluation
  // The target of 0 is only a means to learn the measured value, which does not depend on the
  // target.
  const measured = against(0).value ?? 0
  // With 10 measured, the targets would be 10.1 and 10.5: the first lies within 2 % of the value,
  // the second does not.
  expect([1.01, 1.05].map((factor) => against(measured * factor).evaluation)).toEqual(['met', 'in_progress'])
})

it('pauses and reopens a goal, and keeps an impossible change away', async () => {
  const { goalId } = await goalTitled('Lights out before 11 pm')
  const status = async () => (await goalTitled('Lights out before 11 pm')).status
  expect((await change(goalId, 'pause')).status).toBe(200)
  // The same command again, because its first answer was lost.
  expect((await change(goalId, 'pause')).status).toBe(200)
  expect(await status()).toBe('paused')
  expect((await snapshot()).workspace?.timeline[0]).toMatchObject({
    entityType: 'goal',
    action: 'goal_status_change',
    afterData: { status: 'paused' },
    destination: `/goals?goal=${goalId}`,
  })
  // A paused goal may be completed directly, but an achieved one cannot be paused, so the next
  // command is refused and the status stays.
  expect((await change(goalId, 'complete')).status).toBe(200)
  expect((await change(goalId, 'pause')).status).toBe(422)
  expect(await status()).toBe('achieved')
  expect((await change(999_999, 'pause')).status).toBe(404)
})

it('asks for a new review once the last one is old, or a record that it judged is gone', async () => {
  const latest = async () => (await goalTitled('Run 10 km without a break')).latestReview
  const review = await latest()
  expect(review?.freshness).toMatchObject({ reviewDue: false, dependencyInvalidated: false })
  const workspace = workspaceOfDemo()
  const stored = workspace.get(goalReviewKind, review?.goalReviewId ?? 0)
  if (!stored) throw new Error('The goal has no review.')
  // The day set here is today, which shows that a review is due on its day and not only after it.
  workspace.save(goalReviewKind, stored.id, { ...stored.body, nextReviewOn: '2026-03-04' })
  // Retracting one of the judged records is enough to invalidate the review.
  retractRecord(workspace, stored.body.recordIds[0] ?? 0)
  // The array has to match in full and in order, so this also shows that the definition is not
  // reported as changed.
  expect((await latest())?.freshness).toMatchObject({
    reviewDue: true,
    reasons: ['dependency_invalidated', 'review_due'],
  })
})
