// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, expect, it, vi } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import AssistantConnectionSetup from './AssistantConnectionSetup.vue'
import { ClipboardCopy } from './clipboardCopy'
import { claudeIntentUrl, linkedParts } from './providerGuides'

// The last test installs fake timers, which would otherwise stay in place after it.
afterEach(() => void vi.useRealTimers())

it('opens the guide of the assistant on the phone first, and says when its app does not open', async () => {
  // Rejecting stands for a phone that cannot open the app, which leads to the alert checked below.
  const openClaudeSetup = vi.fn<(url: string) => Promise<void>>().mockRejectedValue(new Error('No app'))
  // The address has its own query, so the expected link shows whether `?` and `=` are encoded
  // inside `connectorUrl`.
  const props = { oauthUrl: 'https://a.example/mcp?x=1', loading: false, installed: ['claude'], openClaudeSetup, text }
  const setup = mountWithApp(AssistantConnectionSetup, { props })
  // Of all the guides just the installed assistant's is unfolded.
  expect(setup.findAll('details[open] strong').map((name) => name.text())).toEqual(['Claude'])
  expect(setup.text()).not.toContain('only on this device')

  await setup.get('details button').trigger('click')
  await flushPromises()
  expect(openClaudeSetup).toHaveBeenCalledWith(
    'https://claude.ai/settings/connectors?modal=add-custom-connector&connectorName=Zorvel%20Health&connectorUrl=https%3A%2F%2Fa.example%2Fmcp%3Fx%3D1',
  )
  expect(setup.get('[role=alert]').text()).toContain('Claude could not open.')
})

it('sends a browser on Android to the app, or else to the guide', () => {
  // The second `https:` sits in the query and has to survive, since only the scheme at the start
  // is replaced.
  expect(claudeIntentUrl('https://a.example/?b=https:', 'https://c.example/')).toBe(
    'intent://a.example/?b=https:#Intent;scheme=https;package=com.anthropic.claude;S.browser_fallback_url=https%3A%2F%2Fc.example%2F;end',
  )
})

it('makes links only of a message’s web addresses', () => {
  // The second link has an address that may not be opened: it keeps its words and loses its
  // `href`. The `<b>` tags stay as literal text.
  const parts = linkedParts('<a href="https://a.example/" rel="x">One</a> <b>and</b> <a href="javascript:x">two</a>')
  // Splitting a message that begins and ends with a link leaves empty pieces at both ends, which
  // the filter removes.
  expect(parts.filter(({ words }) => words)).toEqual([
    { words: 'One', href: 'https://a.example/' },
    { words: ' <b>and</b> ' },
    { words: 'two' },
  ])
})

it('says “copied” for a moment, and goes on saying that copying failed', async () => {
  vi.useFakeTimers()
  const writeText = vi.fn<Clipboard['writeText']>().mockResolvedValue()
  const clipboard = new ClipboardCopy({ writeText })
  // Two keys are copied together to show that each has a status of its own.
  await Promise.all([clipboard.copy('first', 'a'), clipboard.copy('second', 'b')])
  writeText.mockRejectedValue(new Error('Blocked'))
  // This failure comes while the timer of the earlier success under the same key is still running.
  await clipboard.copy('second', 'b')
  expect(clipboard.status('first')).toBe('copied')
  vi.advanceTimersByTime(1800)
  // At 1800 ms both timers fire. The first key is reset, while the second is left alone because
  // its status is no longer "copied".
  expect([clipboard.status('first'), clipboard.status('second')]).toEqual(['idle', 'error'])
})
