// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { GuidedSessionRequest } from '@/contract/workouts/guidedSession'
import { GuidedSessionError } from '@/contract/workouts/refusals'
import { deviceStorage, tabStorage } from '@/foundation/storage/deviceStorage'
import { GuidedSessionDraft, type SaveGuidedSession } from './guidedSessionDraft'
import { passOnSessions } from './passOnSessions'

const request: GuidedSessionRequest = {
  sessionId: crypto.randomUUID(),
  exerciseCode: 'walking_meditation',
  startedAt: '2026-03-02T08:00:00.000Z',
  durationSeconds: 300,
  notes: '',
}

function reviewing(save: SaveGuidedSession): GuidedSessionDraft {
  const draft = new GuidedSessionDraft(save, 'draft', tabStorage)
  draft.open(request)
  return draft
}

/**
 * A second draft on the same key knows only what was stored, so its state is what a reload would
 * find.
 */
function afterReload(code: string = request.exerciseCode) {
  const draft = new GuidedSessionDraft(vi.fn(), 'draft', tabStorage)
  draft.restore(code)
  return draft.state
}

beforeEach(() => [sessionStorage, localStorage].forEach((storage) => storage.clear()))

// A refusal leaves the draft in review and unlocked, so the edit is taken and its notes go out
// trimmed. After a network error the draft is locked, the edit is ignored and the notes stay
// empty. The new id in the edit is dropped either way: the second save carries the first id.
it.each([
  { error: new GuidedSessionError('No.'), failure: 'rejected', kind: 'review', notes: 'Calm' },
  { error: new TypeError('Failed to fetch'), failure: 'uncertain', kind: 'uncertain', notes: '' },
])('keeps its id when the save is $failure, and takes edits only after a refusal', async ({ error, ...expected }) => {
  const save = vi.fn<SaveGuidedSession>().mockRejectedValueOnce(error).mockResolvedValue({ recordId: 7 })
  const draft = reviewing(save)
  expect(await draft.confirm()).toBe(false)
  expect(draft.failure).toBe(expected.failure)
  expect(afterReload()).toEqual({ kind: expected.kind, request })
  expect(afterReload('mantra_meditation')).toEqual({ kind: 'empty' })

  draft.change({ ...request, sessionId: crypto.randomUUID(), notes: ' Calm ' })
  expect(await draft.confirm()).toBe(true)
  expect(save).toHaveBeenLastCalledWith({ ...request, notes: expected.notes }, undefined)
  expect(draft.acknowledgement).toEqual({ recordId: 7 })
  expect(afterReload()).toEqual({ kind: 'empty' })
})

// The save never settles, so the draft stays busy: discarding does nothing and a second confirm
// returns false. It was stored as locked before the save was called, which is why a reload finds
// it uncertain.
it('is neither sent twice nor discarded while it is under way, and is locked after a reload', async () => {
  const save = vi.fn<SaveGuidedSession>(() => new Promise(() => {}))
  const draft = reviewing(save)
  void draft.confirm()
  draft.discard()
  expect(await draft.confirm()).toBe(false)
  expect(save).toHaveBeenCalledOnce()
  expect(afterReload()).toEqual({ kind: 'uncertain', request })
})

// One character beyond the 2000 allowed for notes fails the schema, and confirm stops there before
// it calls the save.
it('sends nothing that the service would refuse', async () => {
  const save = vi.fn<SaveGuidedSession>()
  const draft = reviewing(save)
  draft.change({ ...request, notes: 'a'.repeat(2001) })
  expect(await draft.confirm()).toBe(false)
  expect(draft.invalid).toBe(true)
  expect(save).not.toHaveBeenCalled()
})

describe('a session that was saved without a connection, and left', () => {
  const key = 'corvane-guided:guided:mobile:7:practice:walking_meditation'
  const plan = { planItemId: 4, stateVersion: 1, plannedExerciseInstanceId: 41 }
  const offline = () => Promise.reject(new TypeError('Failed to fetch'))
  // Confirm catches the network error itself and keeps the session locked with its plan, so these
  // drafts start out waiting to be sent.
  const leftUnsent = async () => {
    const draft = new GuidedSessionDraft(offline, key, deviceStorage, () => plan)
    draft.open(request)
    await draft.confirm()
    return draft
  }

  // The first pass has no connection either and must leave the session stored. Account 8 does not
  // match the 7 in the key; the first pass of 7 sends it and removes it, so the second finds
  // nothing.
  it('is sent once, by its own account, as soon as there is one', async () => {
    await leftUnsent()
    await passOnSessions(offline, 7)
    const save = vi.fn(async () => ({}))
    for (const account of [8, 7, 7]) await passOnSessions(save, account)
    expect(save).toHaveBeenCalledExactlyOnceWith({ request, plan })
  })

  // The plan stored with the session comes before the one the page would give. A successful save
  // removes the session, so each round leaves a new one.
  it('keeps its plan when it is sent from a page that knows none, or another one', async () => {
    for (const planHere of [undefined, { ...plan, planItemId: 5 }]) {
      await leftUnsent()
      const save = vi.fn<SaveGuidedSession>().mockResolvedValue({})
      const draft = new GuidedSessionDraft(save, key, deviceStorage, () => planHere)
      draft.restore(request.exerciseCode)
      await draft.confirm()
      expect(save).toHaveBeenCalledExactlyOnceWith(request, plan)
    }
  })

  // The other draft holds no session yet, so its discard does not touch the stored one. Its open
  // then moves the waiting session to a key that ends in the session id, where the pass still
  // finds it. Its own session is unlocked and is not sent.
  it('is not lost to one that another window began before it', async () => {
    const other = new GuidedSessionDraft(offline, key, deviceStorage)
    await leftUnsent()
    other.discard()
    other.open({ ...request, sessionId: crypto.randomUUID() })
    const save = vi.fn(async () => ({}))
    await passOnSessions(save, 7)
    expect(save).toHaveBeenCalledExactlyOnceWith({ request, plan })
  })

  // The refusal came with a plan, so the session is sent once more without it, and that success
  // clears the key.
  it('outlives a plan that has changed meanwhile', async () => {
    await leftUnsent()
    const save = vi.fn().mockRejectedValueOnce(new GuidedSessionError('Changed elsewhere.')).mockResolvedValue({})
    await passOnSessions(save, 7)
    expect(save).toHaveBeenLastCalledWith({ request })
    expect(localStorage.getItem(key)).toBeNull()
  })

  // Refused both with and without its plan, the session is stored unlocked and reopens for review.
  // Leaving a locked one keeps it stored but marks it, and a marked session is passed over.
  it('waits for the person where it was refused or was to be discarded', async () => {
    const refused = vi.fn().mockRejectedValue(new GuidedSessionError('No.'))
    await leftUnsent()
    await passOnSessions(refused, 7)
    const draft = new GuidedSessionDraft(offline, key, deviceStorage)
    draft.restore(request.exerciseCode)
    expect(draft.state).toEqual({ kind: 'review', request })

    const discarded = await leftUnsent()
    discarded.leave()
    const save = vi.fn()
    await passOnSessions(save, 7)
    expect(save).not.toHaveBeenCalled()
  })
})
