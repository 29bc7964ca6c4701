// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { beforeEach, expect, it, vi } from 'vitest'
import type { AssistantContext } from '@/contract/assistant/context'
import type { AssistantPreferences } from '@/contract/assistant/preferences'
import { assistantProviders } from '@/contract/assistant/providers'
import { assistantDiscussion } from '@/core/assistant/assistantDiscussion'
import { assistantContext, assistantPreferences } from '@/core/assistant/assistantPorts'
import PlanWithAssistant from '@/core/assistant/PlanWithAssistant.vue'
import type { AssistantHandoffRequest } from '@/core/native/assistantHandoff'
import { manualAnswers } from '@tests/support/manualAnswers'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { testDiscussion } from '@tests/support/testDiscussion'
import AssistantDiscussionDialog from './AssistantDiscussionDialog.vue'

/**
 * The tests need one assistant that takes the prompt in its link, Claude, and one for which
 * nothing is handed over in one press, Gemini.
 */
const [, claude, gemini] = assistantProviders
const evidenceOf = (data: string): AssistantContext => ({
  generatedAt: '2026-03-05T10:00:00Z',
  handoffHints: [],
  evidence: [{ source: 'get_goals', arguments: {}, status: 'ready', data }],
})

/**
 * The evidence, the settings and the hand-off are each answered by hand, so a test decides in
 * which order they settle or fail.
 */
function services() {
  const context = manualAnswers<AssistantContext>()
  const preferences = manualAnswers<AssistantPreferences | null>()
  const handoff = manualAnswers<{ photoShared: boolean }, [AssistantHandoffRequest]>()
  const reportFailure = vi.fn()
  const discussion = testDiscussion({ open: handoff.ask, reportFailure })
  // Keyed by the injection symbols, so the mounted components find these ports through `inject`.
  const provide = {
    [assistantDiscussion as symbol]: discussion,
    [assistantContext as symbol]: { load: context.ask },
    [assistantPreferences as symbol]: { load: preferences.ask },
  }
  return { context, preferences, handoff, reportFailure, discussion, provide }
}

/**
 * Opens a discussion of the goals in a mounted dialog and leaves the evidence and the settings
 * unanswered. `send` waits for the click to be rendered, not for the hand-off to finish.
 */
async function discussGoals() {
  const given = services()
  const router = await routerAt('/goals')
  const dialog = mountWithApp(AssistantDiscussionDialog, {
    props: { context: given.discussion },
    router,
    provide: given.provide,
  })
  given.discussion.open({ kind: 'goals' })
  await flushPromises()
  return { ...given, router, dialog, send: () => dialog.get('[aria-label="Send to assistant"]').trigger('click') }
}

// Nothing that one test leaves in storage may reach the next.
beforeEach(() => localStorage.clear())

// Two subjects are opened, so `context` has two calls: 0 for the goals and 1 for the muscle load.
// The answer to call 0 belongs to a subject that is no longer shown, so it must not make sending
// possible.
it('waits for the evidence of the newest subject, then hands over inside the click, once', async () => {
  const { discussion, context, preferences, handoff, dialog, send } = await discussGoals()
  discussion.open({ kind: 'muscle_load' })
  await flushPromises()
  // Gemini is the default here, yet the link and the provider expected below are Claude's.
  await preferences.answer({ defaultId: 'gemini', assistants: [gemini, claude] })
  await context.answer(evidenceOf('of the goals'), 0)
  await send()
  expect(handoff.calls).toEqual([])

  await context.answer(evidenceOf('of the muscles'))
  await dialog.get('textarea').setValue('Sore legs')
  // Not awaited on purpose: the call has to exist as soon as the click returns. Browsers tie
  // opening a window to the person's gesture, which a wait in between could outlast.
  void send()
  expect(handoff.calls).toHaveLength(1)
  // A second click while the first hand-off is unanswered must add no call.
  await send()
  // The pattern also fixes the order within the link: the note comes before the evidence, both
  // URL-encoded.
  expect(handoff.calls).toMatchObject([
    [{ url: expect.stringMatching(/^https:\/\/claude\.ai\/.*Sore%20legs.*of%20the%20muscles/) }],
  ])
  await handoff.answer({ photoShared: false })
  expect(dialog.text()).toContain('The assistant is open.')
  expect(discussion.provider.value).toBe('claude')
})

// Failed evidence only changes the prompt, which then says that there is none. Failed settings
// hold sending back until they have been read again.
it('sends without evidence, but not without the settings', async () => {
  const { context, preferences, handoff, dialog, send } = await discussGoals()
  await context.fail()
  await preferences.fail()
  await send()
  expect(handoff.calls).toEqual([])

  await dialog.get('[aria-label="Try again"]').trigger('click')
  // Null is an answer like any other here, and enough to send with.
  await preferences.answer(null)
  await send()
  expect(handoff.calls[0]?.[0].prompt).toContain('Prepared account evidence is unavailable.')
})

it('reports a failed hand-off but not a note that is too long, and keeps the note', async () => {
  const { context, preferences, handoff, reportFailure, dialog, send } = await discussGoals()
  await context.fail()
  await preferences.answer(null)
  // An “ä” is one character in the field but six in a link, as %C3%A4, so 4000 of them take up
  // 24,000.
  await dialog.get('textarea').setValue('ä'.repeat(4000))
  await send()
  expect(dialog.get('[role=alert]').text()).toContain('too long')
  // The person can shorten the note themselves, so this is shown and not reported.
  expect(reportFailure).not.toHaveBeenCalled()

  await dialog.get('textarea').setValue('Short')
  await send()
  await handoff.fail()
  expect(dialog.get('[role=alert]').text()).toContain('could not be opened')
  expect(reportFailure).toHaveBeenCalledWith('handoff', expect.any(Error))
  // The note stays in the field after the failure, ready for another try.
  expect(dialog.get('textarea').element.value).toBe('Short')
})

// The hand-off is still unanswered when the page changes and a new discussion of the same kind
// opens. Its late answer belongs to the closed discussion, so the new one must not show that the
// assistant is open.
it('closes with the page, and the next discussion hears nothing of the last', async () => {
  const { discussion, context, preferences, handoff, router, dialog, send } = await discussGoals()
  await context.fail()
  await preferences.answer(null)
  await send()
  await router.push('/plans')
  await flushPromises()
  expect(discussion.subject.value).toBeNull()

  discussion.open({ kind: 'goals' })
  await handoff.answer({ photoShared: false })
  expect(dialog.text()).not.toContain('The assistant is open.')
})

// Each row gives the only assistant listed, the hand-offs expected from one press, and whether a
// list of others appears: Claude gives one and no list, Gemini none and a list.
it.each([
  [claude, 1, false],
  [gemini, 0, true],
])('plans in one press with %j, or offers another assistant', async (assistant, handoffs, picks) => {
  const { provide, context, preferences, handoff } = services()
  const planning = mountWithApp(PlanWithAssistant, { provide })
  await context.answer(evidenceOf('my week'))
  await preferences.answer({ defaultId: assistant.id, assistants: [assistant] })
  await planning.get('[aria-label="Plan with assistant"]').trigger('click')
  // The component asks for the planning evidence by itself, and the press must not ask a second
  // time.
  expect(context.calls).toEqual([[{ kind: 'planning' }]])
  expect(handoff.calls).toHaveLength(handoffs)
  expect(planning.find('ul').exists()).toBe(picks)
})
