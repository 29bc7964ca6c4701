/*
 * Runs the controller against a mocked gateway and reads its state after each step. Immediate
 * requests, confirmation, failures and the undo window are covered in turn, with fake timers so
 * that the window can be crossed to the millisecond.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { RemovalController, removalNeedsConfirmation, undoOfferMilliseconds } from './removalController'

interface Target {
  readonly kind: string
  readonly id: string
}
const activity: Target = { kind: 'activity', id: '7' }
const record: Target = { kind: 'record', id: '8' }

/**
 * Passes the real confirmation rule, so a target's `kind` decides along with `reversible` whether
 * it is held.
 */
function build({ reversible = true } = {}) {
  const gateway = {
    plan: vi.fn(async (_target: Target) => ({ reversible, operation: 'delete' })),
    remove: vi.fn(async (_target: Target): Promise<void> => {}),
    // An empty message becomes null: the state then holds a failure without a detail, which
    // differs from no failure at all.
    describeFailure: (error: unknown) => (error instanceof Error && error.message ? error.message : null),
  }
  return { gateway, removals: new RemovalController(gateway, removalNeedsConfirmation) }
}

describe('RemovalController', () => {
  beforeEach(() => void vi.useFakeTimers())
  afterEach(() => void vi.useRealTimers())

  it('removes at once what can be restored, and holds the rest until it is confirmed', async () => {
    const restorable = build()
    expect(await restorable.removals.request(activity, 'Run')).toBe(true)
    expect(restorable.gateway.remove).toHaveBeenCalledWith(activity)
    expect(restorable.removals.state).toMatchObject({ pending: null, busy: false })

    // The plan is reversible, yet a `record` is held. `request` gives true both for removed and
    // for held, so only `pending` tells them apart.
    expect(await restorable.removals.request(record, 'Gym')).toBe(true)
    expect(restorable.removals.state.pending).toMatchObject({ target: record, subject: 'Gym' })

    const lasting = build({ reversible: false })
    await lasting.removals.request(activity, 'Run')
    expect(lasting.gateway.remove).not.toHaveBeenCalled()
    expect(lasting.removals.state.pending?.plan.operation).toBe('delete')
    await lasting.removals.confirm()
    expect(lasting.gateway.remove).toHaveBeenCalledWith(activity)
    expect(lasting.removals.state).toMatchObject({ pending: null, busy: false, failure: null })
  })

  it('reports a missing plan, and keeps a refused removal open for another try', async () => {
    const { gateway, removals } = build()
    // Fails once, before any plan exists, so there is nothing to confirm and the answer is false.
    // The next request gets a plan again.
    gateway.plan.mockRejectedValueOnce(new Error(''))
    expect(await removals.request(activity, 'Run')).toBe(false)
    expect(removals.state).toMatchObject({ pending: null, busy: false, failure: { detail: null } })

    // Fails until it is replaced below, so both the request and the first confirmation are
    // refused.
    gateway.remove.mockRejectedValue(new Error('It belongs to a plan.'))
    expect(await removals.request(activity, 'Run')).toBe(true)
    const held = removals.state.pending
    expect(held?.target).toBe(activity)
    await removals.confirm()
    // `confirm` clears the pending removal while it runs and puts the same object back on failure.
    expect(removals.state.pending).toBe(held)
    expect(removals.state).toMatchObject({ busy: false, failure: { detail: 'It belongs to a plan.' } })

    gateway.remove.mockResolvedValue()
    await removals.confirm()
    expect(removals.state).toMatchObject({ pending: null, failure: null })
  })

  it('waits out the undo window, and never asks the server when the removal is undone', async () => {
    const { gateway, removals } = build()
    // Not awaited, since the promise settles only when the window closes. The state is set before
    // the first wait and can be read at once.
    const undone = removals.requestSoon(activity, 'Run')
    expect(removals.state).toMatchObject({ canUndo: true, busy: true, undoWindow: { subject: 'Run' } })
    expect(await removals.requestSoon(record, 'Gym')).toBe(false)
    removals.undo()
    expect(await undone).toBe(false)
    // Undoing clears the timer, so even the full 8000 ms bring no call.
    await vi.advanceTimersByTimeAsync(undoOfferMilliseconds)
    expect(gateway.plan).not.toHaveBeenCalled()
    expect(removals.state).toMatchObject({ canUndo: false, busy: false, undoWindow: null })

    const removed = removals.requestSoon(activity, 'Run')
    // At 7999 ms nothing has been asked; the one millisecond after it ends the window and starts
    // the request.
    await vi.advanceTimersByTimeAsync(undoOfferMilliseconds - 1)
    expect(gateway.plan).not.toHaveBeenCalled()
    await vi.advanceTimersByTimeAsync(1)
    expect(await removed).toBe(true)
    expect(gateway.remove).toHaveBeenCalledWith(activity)
    expect(removals.state).toMatchObject({ canUndo: false, busy: false, undoWindow: null })
  })

  it('refuses a delayed removal while another waits for confirmation', async () => {
    const { removals } = build()
    await removals.request(record, 'Gym')
    // Refused before a window opens, so it resolves without moving the clock and leaves the
    // waiting removal as it was.
    expect(await removals.requestSoon(activity, 'Run')).toBe(false)
    expect(removals.state.pending?.target).toBe(record)
    removals.cancel()
    expect(removals.state.pending).toBeNull()
  })
})
