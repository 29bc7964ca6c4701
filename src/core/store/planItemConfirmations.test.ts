/*
 * Runs the confirmation queue against a small server kept in memory. A test puts one snapshot on
 * both sides with `start`, then lets them drift apart by replacing `server`, setting `refusal` or
 * going offline. Commands travel through `answer`, which records each attempt and checks versions,
 * while `loadBootstrap` hands out the server's current snapshot after a refusal. The variables are
 * shared by the tests, so the setup before each one resets them and builds a new queue.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { PlanItem } from '@/contract/sync/planItem'
import { type PlanItemEvent, type PlanItemState, planItemStatusFromEvent } from '@/contract/sync/planItemEvent'
import { type CompanionSnapshot, parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { CompanionRepositoryError, type CompanionRepositoryErrorCode } from '@/core/client/companionRepository'
import { type CompanionStoreState, createCompanionStoreState } from './companionStoreKey'
import { applyPlanItemCommand } from './planItemCommands'
import { PlanItemConfirmations } from './planItemConfirmations'

const fixture = parseCompanionSnapshot(snapshotFixture())
const [training] = fixture.items
if (!training) throw new Error('The fixture has an item.')

/**
 * Makes one item for each argument, all copied from the same one, so several items need ids of
 * their own.
 */
const withItems = (...changes: Partial<PlanItem>[]): CompanionSnapshot => ({
  ...fixture,
  items: changes.map((change) => ({ ...training, ...change })),
})

let server: CompanionSnapshot
let refusal: CompanionRepositoryErrorCode | null
let sent: PlanItemEvent[]
/** By how much the server raises the version with each change. */
let step: number
const loadBootstrap = vi.fn<() => Promise<CompanionSnapshot>>()
let state: CompanionStoreState
const showError = vi.fn<(text: string) => () => void>()
const persist = vi.fn<() => Promise<void>>()
const moved: boolean[] = []

/** Accepts a command only at the version that it expects, like the server. */
async function answer(command: PlanItemEvent): Promise<PlanItemState> {
  // Recorded before any check, so `sent` counts attempts, including those that are refused or
  // fail.
  sent.push(command)
  const item = server.items.find(({ id }) => id === command.planItemId)
  // A set refusal fails every command, whatever its version; an item that the server lacks is
  // answered with `not_found`.
  if (refusal || !item) throw new CompanionRepositoryError(refusal ?? 'not_found')
  if (item.stateVersion !== command.expectedStateVersion) throw new CompanionRepositoryError('conflict')
  const changed = { ...item, ...planItemStatusFromEvent(command), stateVersion: item.stateVersion + step }
  server = { ...server, items: server.items.map((other) => (other.id === item.id ? changed : other)) }
  const { status, completedAt, stateVersion } = changed
  return {
    contractVersion: 1,
    planItemId: item.id,
    status,
    completedAt,
    stateVersion,
    confirmation: { actor: 'you', channel: 'mobile', recordedAt: command.occurredAt },
    planRevisionState: 'current',
  }
}

let confirmations: PlanItemConfirmations
beforeEach(() => {
  refusal = null
  sent = []
  step = 1
  loadBootstrap.mockReset().mockImplementation(async () => server)
  // The array is a constant that the mutate stub fills, so it is emptied in place.
  moved.length = 0
  persist.mockReset().mockResolvedValue()
  showError.mockReset()
  state = createCompanionStoreState()
  confirmations = new PlanItemConfirmations({
    repository: { appendPlanItemEvent: answer, loadBootstrap },
    state,
    messages: { showError, clearError: () => undefined },
    persist,
    now: () => new Date('2026-03-02T09:00:00Z'),
    // Runs the write at once and notes its result, which tells whether the snapshot has to be read
    // again.
    mutate: async (write) => moved.push(await write()),
  })
})

/**
 * Both sides begin with the same object; the server only ever replaces its own, so the shown
 * snapshot does not change along with it.
 */
function start(snapshot: CompanionSnapshot, connected = true) {
  server = snapshot
  state.bootstrap = snapshot
  state.connected = connected
}
const shown = (id = 'training') => state.bootstrap?.items.find((item) => item.id === id)

describe('a confirmation', () => {
  it('shows at once, waits for the network, and follows the version that the server answers', async () => {
    start(withItems({ stateVersion: 4 }), false)
    step = 3
    await confirmations.complete('training')
    // Offline, the version is only foreseen: the expected 4 plus one.
    expect(shown()).toMatchObject({ status: 'completed', completedAt: '2026-03-02T09:00:00.000Z', stateVersion: 5 })
    await confirmations.reopen('training')
    expect(confirmations.displayState('training')).toBe('queued')
    expect(sent).toEqual([])

    state.connected = true
    await confirmations.flush()
    // The reopening was queued expecting 5. The server answers the first command with 4 + 3 = 7,
    // and the queue passes that on to the waiting command, which would otherwise be a conflict.
    expect(sent.map(({ eventType, expectedStateVersion }) => [eventType, expectedStateVersion])).toEqual([
      ['completed', 4],
      ['reopened', 7],
    ])
    expect(confirmations.displayState('training')).toBe('synced')
    expect(shown()).toMatchObject({ status: 'pending', completedAt: null, stateVersion: 10 })
    // Both commands went out within one write, so there is one entry.
    expect(moved).toEqual([true])
  })

  it.each(['temporarily_unavailable', 'unauthenticated'] as const)('stays queued after %s', async (code) => {
    start(withItems({}))
    // Neither code counts as a refusal, so the command is held for another attempt and no issue
    // arises.
    refusal = code
    await confirmations.complete('training')
    expect(state.pendingCommands).toHaveLength(1)
    expect(showError).not.toHaveBeenCalled()

    refusal = null
    await confirmations.flush()
    // The same command goes out twice, with the same mutation id, by which the server can tell a
    // repeat.
    expect(sent).toEqual([sent[0], sent[0]])
    expect(state.pendingCommands).toEqual([])
  })

  it('leaves no issue when the server already shows what was wanted, and one when it does not', async () => {
    start(withItems({}))
    // The version sent is out of date, so the server reports a conflict; the read that follows
    // shows the item completed already, which settles it.
    server = withItems({ status: 'completed', completedAt: '2026-03-02T08:30:00Z', stateVersion: 7 })
    expect(await confirmations.complete('training')).toBe(true)
    expect(confirmations.displayState('training')).toBe('synced')
    expect(shown()?.stateVersion).toBe(7)

    // The reopening expects version 7 but meets 9, and the item is skipped instead of pending, so
    // this time an issue remains.
    server = withItems({ status: 'skipped', stateVersion: 9 })
    expect(await confirmations.reopen('training')).toBe(false)
    expect(confirmations.displayState('training')).toBe('conflict')
    expect(shown()?.status).toBe('skipped')
    expect(showError).toHaveBeenCalledWith('mobile.feedback.planChanged')
  })

  it('goes on with the next command after a refusal, and keeps the other items as the person left them', async () => {
    start(withItems({ id: 'gone' }, { id: 'here' }), false)
    await confirmations.skip('gone')
    await confirmations.skip('here')
    // The server no longer has the first item. Its refusal brings in the server's snapshot, on
    // which the skip still queued for the other item is applied again.
    server = withItems({ id: 'here' })
    state.connected = true
    await confirmations.flush()
    expect(state.confirmationIssues).toMatchObject([{ kind: 'rejected', command: { planItemId: 'gone' } }])
    expect(state.bootstrap?.items).toMatchObject([{ id: 'here', status: 'skipped', stateVersion: 1 }])
  })

  it('does not let the read after a refusal undo what was changed meanwhile', async () => {
    start(withItems({ stateVersion: 1 }))
    server = withItems({ stateVersion: 3 })
    loadBootstrap.mockImplementationOnce(async () => {
      // Replacing the snapshot during the read stands for a change made meanwhile. The queue then
      // sees another object than before the read and leaves it in place.
      if (state.bootstrap) state.bootstrap = { ...state.bootstrap, account: { ...fixture.account, locale: 'de' } }
      return server
    })
    await confirmations.complete('training')
    expect(state.bootstrap?.account.locale).toBe('de')
  })

  it('keeps a refused command until its issue can be stored in its place', async () => {
    start(withItems({ stateVersion: 1 }))
    server = withItems({ stateVersion: 3 })
    const states: string[] = []
    loadBootstrap.mockImplementationOnce(async () => {
      // Taken in the middle of the read: the command must still be queued then, or closing the app
      // would lose both it and its issue.
      states.push(confirmations.displayState('training'))
      return server
    })
    await confirmations.complete('training')
    expect([...states, confirmations.displayState('training')]).toEqual(['queued', 'conflict'])
  })

  it('is not sent before it is on the device, also when a flush is under way', async () => {
    start(withItems({ id: 'first' }, { id: 'second' }), false)
    await confirmations.skip('first')
    state.connected = true
    const flushing = confirmations.flush()
    let finishStoring: () => void = () => undefined
    // Nothing is awaited since the flush began, so this pending promise goes to the storing of the
    // second command and not to that of the first answer.
    persist.mockReturnValueOnce(new Promise((resolve) => (finishStoring = resolve)))
    const skipping = confirmations.skip('second')
    // Lets the waiting promise callbacks run, so the flush gets as far as it can without the
    // second command being stored.
    await new Promise(setImmediate)
    expect(sent.map(({ planItemId }) => planItemId)).not.toContain('second')

    finishStoring()
    await Promise.all([flushing, skipping])
    expect(sent.map(({ planItemId }) => planItemId)).toEqual(['first', 'second'])
  })

  it('fails, and says so, only while neither the device nor the server has it', async () => {
    start(withItems({}), false)
    // Every write to the device fails from here on, also after the network is back.
    persist.mockRejectedValue(new Error('full'))
    const clearError = vi.fn()
    showError.mockReturnValue(clearError)
    // Offline and not stored, the command exists only in memory, so the call must reject.
    await expect(confirmations.complete('training')).rejects.toThrow('full')
    expect(showError).toHaveBeenCalledExactlyOnceWith('mobile.feedback.changeNotStored')
    expect(clearError).not.toHaveBeenCalled()
    state.connected = true
    // Sends the waiting completion and then the reopening. With both accepted, the failed storing
    // no longer matters and the earlier message is cleared.
    expect(await confirmations.reopen('training')).toBe(true)
    expect(state.pendingCommands).toEqual([])
    expect(clearError).toHaveBeenCalled()
  })

  it('is dropped without a word when it changes nothing, and refused when the item cannot be confirmed', async () => {
    start(withItems({}, { id: 'cancelled', status: 'cancelled', confirmationEligible: false }))
    // The item is already pending and not cancelled, and the other one is cancelled already, so
    // all three commands end before anything is queued.
    await confirmations.reopen('training')
    await confirmations.restore('training')
    await confirmations.cancel('cancelled')
    expect(sent).toEqual([])
    expect(showError).not.toHaveBeenCalled()

    await confirmations.complete('cancelled')
    expect(showError).toHaveBeenCalledWith('mobile.feedback.planUnavailable')
    // Restoring skips the check for confirmable items, as a cancelled item could otherwise never
    // come back.
    expect(await confirmations.restore('cancelled')).toBe(true)
    expect(shown('cancelled')).toMatchObject({ status: 'pending', confirmationEligible: true })
  })

  it('only looks at the server when a record is linked to an item that is done', async () => {
    const done = { status: 'completed', completedAt: '2026-03-02T08:30:00Z' } as const
    start(withItems(done))
    server = withItems({ ...done, outcomeRecordIds: ['12'] })
    // The item is completed already, so no command is sent. The server's snapshot decides: it
    // holds record 12, which succeeds, but not 13, which leaves a conflict.
    expect(await confirmations.complete('training', '12')).toBe(true)
    expect(await confirmations.complete('training', '13')).toBe(false)
    expect(sent).toEqual([])
  })
})

it('never lowers the version of an item', () => {
  const command = (expectedStateVersion: number): PlanItemEvent => ({
    contractVersion: 1,
    planItemId: 'training',
    eventType: 'skipped',
    occurredAt: '2026-03-02T09:00:00Z',
    clientMutationId: crypto.randomUUID(),
    expectedStateVersion,
    channel: 'mobile',
  })
  // An outdated command expecting 3 gives max(7, 4) = 7, and a current one expecting 7 gives
  // max(7, 8) = 8.
  const versions = [3, 7].map((version) => applyPlanItemCommand(withItems({ stateVersion: 7 }), command(version)))
  expect(versions.map(({ items }) => items[0]?.stateVersion)).toEqual([7, 8])
})
