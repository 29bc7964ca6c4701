// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { dismissAssistantWelcome, isAssistantWelcomeDismissed } from './assistantWelcome'

it('remembers the dismissal for this account and this tab', () => {
  dismissAssistantWelcome('/api|42')
  expect(sessionStorage.getItem('lithmore-assistant-welcome:/api|42')).toBe('dismissed')
  expect(['/api|42', '/api|43'].map(isAssistantWelcomeDismissed)).toEqual([true, false])
})
