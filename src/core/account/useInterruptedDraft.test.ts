// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { AccountControllerKey } from './accountController'
import { useInterruptedDraft } from './useInterruptedDraft'

/**
 * Accepts any stored value, so the results depend on who owns the draft and how the session ended.
 */
const shape = { parse: String }

/** A form that is open until the session ends, and what it finds of an earlier one. */
function write(text: string, accountId: string, cutOff: boolean): string | undefined {
  // Filled during setup, before unmounting can store a new draft: each call reports what earlier
  // calls left.
  let found: string | undefined
  const form = {
    setup() {
      found = useInterruptedDraft('meal', shape, () => text || undefined)()
      return () => null
    },
  }
  // Answers the account id itself, which gives each person a storage key of their own.
  const account = { cutOff, sessionKey: (name: string) => name }
  const store = { state: { bootstrap: { account: { id: accountId } } } }
  const provide = { [AccountControllerKey as symbol]: account, [CompanionStoreKey as symbol]: store }
  mountWithApp(form, { provide }).unmount()
  return found
}

it('gives what was being written when a session ended unasked back to the same person, once', () => {
  write('given up', 'mara', false)
  // Finds nothing, since the first session was not cut off, but leaves its own text behind.
  expect(write('Porridge', 'mara', true)).toBeUndefined()
  // Jonas gets nothing and does not use up Mara's draft; she gets it on her first visit only.
  expect([write('', 'jonas', false), write('', 'mara', false), write('', 'mara', false)]).toEqual([
    undefined,
    'Porridge',
    undefined,
  ])
})
