/*
 * Runs the real `CompanionRepository` against a test service over HTTP, with faults switched on in
 * between. Service, session and repository are created once for the file, so what one test writes
 * is there for the next. A test sets `running.fault` to spoil the answers and the hook clears it.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, afterEach, beforeAll, expect, it } from 'vitest'
import { CompanionRepository } from '@/core/client/companionRepository'
import { failureDetailsOf } from '@/core/diagnostics/failureDetails'
import { TestService } from '../support/testService'

let running: TestService
let repository: CompanionRepository

beforeAll(async () => {
  running = await TestService.start()
  const token = await running.signIn()
  repository = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
})
afterEach(() => {
  running.fault = undefined
})
afterAll(() => running.close())

/**
 * Reads the plan afresh at each call, because the command must carry the item's current
 * `stateVersion`, and completing an item uses up a pending one.
 */
async function completionOfPendingItem() {
  const { items } = await repository.loadBootstrap()
  const item = items.find(({ status }) => status === 'pending')
  if (!item) throw new Error('The demo plan has nothing left to do')
  return {
    contractVersion: 1,
    planItemId: item.id,
    eventType: 'completed',
    occurredAt: new Date().toISOString(),
    clientMutationId: randomUUID(),
    expectedStateVersion: item.stateVersion,
    channel: 'mobile',
  } as const
}

it('reads the workspace, and leaves the exercise catalogue out the second time', async () => {
  const first = await repository.loadBootstrap()
  const second = await repository.loadBootstrap()
  // `toBe` compares identity: the second result has to hand out the very catalogue object of the
  // first, not an equal copy.
  expect(second.exercises).toBe(first.exercises)
})

it('confirms a plan item once, although the answer to the first attempt was lost', async () => {
  const command = await completionOfPendingItem()
  running.fault = () => ({ kind: 'lose-answer' })
  const lost: unknown = await repository.appendPlanItemEvent(command).catch((error: unknown) => error)
  expect(failureDetailsOf(lost)).toMatchObject({ transport: 'network', endpoint: 'companion_plan_item_event.php' })

  running.fault = undefined
  // The same command with the same `clientMutationId`. A version of expected plus 1 shows that
  // both attempts counted once; a second application would have raised it further.
  const state = await repository.appendPlanItemEvent(command)
  expect(state).toMatchObject({ status: 'completed', stateVersion: command.expectedStateVersion + 1 })
  // With a new id it is a different change based on an outdated version, hence the conflict.
  await expect(repository.appendPlanItemEvent({ ...command, clientMutationId: randomUUID() })).rejects.toMatchObject({
    code: 'conflict',
  })
})

it('takes a broken body and an overloaded server for passing troubles, and an ended session for what it is', async () => {
  running.fault = () => ({ kind: 'break-body' })
  const broken: unknown = await repository.loadWriteMarker().catch((error: unknown) => error)
  // The status is 200 and the body unreadable, so the status alone does not make an answer a
  // success.
  expect(failureDetailsOf(broken)).toMatchObject({ transport: 'invalid_json', httpStatus: 200 })
  running.fault = () => ({ kind: 'refuse', status: 503 })
  await expect(repository.loadWriteMarker()).rejects.toMatchObject({ code: 'temporarily_unavailable' })
  running.fault = undefined
  expect(await repository.loadWriteMarker()).toBeGreaterThan(0)

  running.fault = () => ({ kind: 'end-session' })
  await expect(repository.loadWriteMarker()).rejects.toMatchObject({ code: 'unauthenticated' })
})
