import { afterAll, beforeAll, expect, it } from 'vitest'
import type { WorkspaceGoal } from '@/contract/records/goal'
import type { CompanionSnapshotPatch } from '@/contract/sync/snapshot'
import { RecordType } from '@/contract/records/timelineEntity'
import { demoUsername } from '../demo/people'
import { listRecords } from '../records/records'
import { TestService } from '../testService'

let running: TestService
let token: string
// A Wednesday evening.
let now = new Date('2026-03-04T20:00:00Z')

beforeAll(async () => {
  running = await TestService.start({ now: () => now })
  token = await running.signIn()
})
afterAll(() => running.close())

const snapshot = async () => (await running.call('companion.php', undefined, token)).body.data as CompanionSnapshotPatch
const change = (goalId: number, action: string) => running.call('goal_status.php', { goalId, action }, token)

async function goalTitled(title: string): Promise<WorkspaceGoal> {
  const goal = (await snapshot()).workspace?.goals.find(({ definition }) => definition.title === title)
  if (!goal) throw new Error(`There is no goal “${title}”.`)
  return goal
}

it('judges a goal by what was recorded in its own week', async () => {
  const { goalId, evaluations, indicatorEvidence } = await goalTitled('Run 10 km without a break')
  const service = running.service
  const runs = listRecords(service.workspace(service.accounts.idOf(demoUsername) ?? 0), RecordType.GoalCheckIn, {
    from: '2026-03-01T23:00:00Z',
  }).filter(({ body }) => body.data['goalId'] === goalId)
  expect(evaluations[0]).toMatchObject({
    window: { startOn: '2026-03-02', endOn: '2026-03-04', periodEndOn: '2026-03-08', periodComplete: false },
    numerator: runs.length,
    denominator: 3,
    daysRemaining: 4,
  })
  expect(indicatorEvidence[0]?.contributions.map(({ recordId }) => recordId).sort()).toEqual(runs.map(({ id }) => id))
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
  expect((await change(goalId, 'complete')).status).toBe(200)
  expect((await change(goalId, 'pause')).status).toBe(422)
  expect(await status()).toBe('achieved')
  expect((await change(999_999, 'pause')).status).toBe(404)
})

it('asks for a new review once the last one is old', async () => {
  const freshness = async () => (await goalTitled('Run 10 km without a break')).latestReview?.freshness.reviewDue
  expect(await freshness()).toBe(false)
  now = new Date('2026-05-04T20:00:00Z')
  expect(await freshness()).toBe(true)
})
