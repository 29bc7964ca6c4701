// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import AssistantWelcome from './AssistantWelcome.vue'
import { dismissAssistantWelcome, isAssistantWelcomeDismissed } from './assistantWelcome'

it('remembers the dismissal for this account and this tab', () => {
  dismissAssistantWelcome('/api|42')
  // Spells out the stored key, so a change that would forget earlier dismissals fails here.
  expect(sessionStorage.getItem('lithmore-assistant-welcome:/api|42')).toBe('dismissed')
  expect(['/api|42', '/api|43'].map(isAssistantWelcomeDismissed)).toEqual([true, false])
})

/**
 * Waits for the activity question to settle before the dialog is looked at.
 */
async function welcome(accountKey: string, hasActivity: () => Promise<boolean>, enabled = true) {
  const wrapper = mountWithApp(AssistantWelcome, { props: { accountKey, hasActivity, enabled, text } })
  await flushPromises()
  return { wrapper, isOpen: () => wrapper.get('dialog').element.open }
}

// The dialog stays shut while disabled and opens once enabled. After the dismissal a fresh mount
// with the same account key stays shut, which shows that the answer was stored and not merely held
// by the component.
it('invites an account without an assistant, where it may, until that is turned down', async () => {
  const first = await welcome('new', async () => false, false)
  expect(first.isOpen()).toBe(false)
  await first.wrapper.setProps({ enabled: true })
  await flushPromises()
  expect(first.isOpen()).toBe(true)
  await first.wrapper.get('[aria-label="Not now"]').trigger('click')
  expect((await welcome('new', async () => false)).isOpen()).toBe(false)
})

// A failed question counts like an existing assistant. The account keys differ from the dismissed
// one above, so the stored marker cannot be what keeps the dialog shut.
it.each([
  ['has one', async () => true],
  ['cannot be asked', () => Promise.reject(new Error('offline'))],
])('does not invite an account that %s', async (accountKey, hasActivity) =>
  expect((await welcome(accountKey, hasActivity)).isOpen()).toBe(false),
)
