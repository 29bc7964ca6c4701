/*
 * Runs StoreMessages on a fresh store state with fake timers and reads the results from that
 * state: how long a notice stays, when a failure turns into a call for a connection, and which
 * clear function may remove which error.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { nextTick } from 'vue'
import { createCompanionStoreState } from './companionStoreKey'
import { StoreMessages } from './storeMessages'

beforeEach(() => {
  vi.useFakeTimers()
  // Vitest runs a function returned from beforeEach as cleanup after the test.
  return () => void vi.useRealTimers()
})

it('shows each notice for its own four seconds', () => {
  const state = createCompanionStoreState()
  const messages = new StoreMessages(state)
  messages.showNotice('Saved')
  vi.advanceTimersByTime(3_000)
  messages.showNotice('Saved')
  // The first notice would have ended at 4,000 ms; the second began at 3,000 and lasts until
  // 7,000.
  vi.advanceTimersByTime(3_999)
  expect(state.notice).toBe('Saved')
  vi.advanceTimersByTime(1)
  expect(state.notice).toBeNull()

  messages.showNotice('Kept')
  messages.dispose()
  vi.advanceTimersByTime(10_000)
  expect(state.notice).toBe('Kept')
})

it('says that something needs a connection for as long as there is none', async () => {
  const state = createCompanionStoreState()
  const messages = new StoreMessages(state)
  messages.showFailure('Not saved')
  expect([messages.needsConnection(), state.error]).toEqual([false, 'Not saved'])
  state.connected = false
  messages.showFailure('Not saved')
  expect([messages.needsConnection(), state.error]).toEqual([true, 'common.needsConnection'])
  state.connected = true
  // The message goes one tick after the connection returns, not in the same step.
  await nextTick()
  expect(state.error).toBeNull()
})

it('clears an error only through its own function', () => {
  const state = createCompanionStoreState()
  const messages = new StoreMessages(state)
  const clearFirst = messages.showError('A', { retry: 'refresh', details: null })
  const clearSecond = messages.showError('B')
  clearFirst()
  expect(state).toMatchObject({ error: 'B', errorRecovery: null })

  messages.clearError()
  messages.showError('B')
  // The text is the same, but this function belongs to the earlier 'B' and must leave the new one
  // alone.
  clearSecond()
  expect(state.error).toBe('B')
})
