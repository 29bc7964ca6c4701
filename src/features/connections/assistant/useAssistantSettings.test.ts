// @vitest-environment happy-dom
import { beforeEach, expect, it } from 'vitest'
import type { Assistant, AssistantPreferences } from '@/contract/assistant/preferences'
import { assistantProviders } from '@/contract/assistant/providers'
import { assistantPreferences } from '@/core/assistant/assistantPorts'
import { manualAnswers } from '@tests/support/manualAnswers'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { addableAssistants } from './assistantDraft'
import { useAssistantSettings } from './useAssistantSettings'

const [chatgpt, claude, gemini] = assistantProviders

/**
 * Answers the first read, so the settings are unlocked when a test starts. The first assistant
 * passed is the default.
 */
async function settingsOf(...assistants: Assistant[]) {
  const load = manualAnswers<AssistantPreferences>()
  const save = manualAnswers<AssistantPreferences>()
  const provide = { [assistantPreferences as symbol]: { load: load.ask, save: save.ask } }
  const { result: settings } = setUpWithApp(() => useAssistantSettings(() => 'mara'), { provide })
  await load.answer({ defaultId: assistants[0]?.id ?? '', assistants })
  return { settings, load, save }
}

beforeEach(() => localStorage.clear())

it('hands the default on when it is removed, keeps the last assistant and takes twelve at most', async () => {
  const { settings } = await settingsOf(chatgpt, claude)
  // ChatGPT is the default, so Claude takes over. Claude is then the last one left, and the second
  // removal changes nothing.
  settings.remove('chatgpt')
  settings.remove('claude')
  expect(settings.draft.value).toEqual({ defaultId: 'claude', assistants: [claude] })

  // The custom option comes last, so `slice(-1)` takes that one. Starting from Claude alone, 11
  // tries each add an assistant, and the remaining two are offered nothing.
  for (let tries = 0; tries < 13; tries++)
    addableAssistants(settings.draft.value, 'Mine').slice(-1).forEach(settings.add)
  // Counting distinct ids also shows that no two custom assistants share one.
  expect(new Set(settings.draft.value.assistants.map(({ id }) => id)).size).toBe(12)
})

// A project link on another host cannot take the prompt, a project of one space is empty once
// trimmed, and a link without https is no valid template.
it.each([
  [{ projectUrl: 'https://other.example/g/1' }, 'promptRequired'],
  [{ template: 'https://chatgpt.com/{project}?q={prompt}', project: ' ' }, 'projectRequired'],
  [{ template: 'http://chatgpt.com/?q={prompt}' }, 'invalid'],
])('does not save %j, and shows whose it is', async (change, problem) => {
  // ChatGPT is second in the list, so `openId` has to come from the faulty assistant and not from
  // the first.
  const { settings, save } = await settingsOf(claude, chatgpt)
  settings.replace({ ...chatgpt, ...change })
  await settings.save()
  expect([settings.problem.value, settings.openId.value, save.calls]).toEqual([problem, 'chatgpt', []])
})

it('saves tidied links, and keeps the changes through a failure and a return to the window', async () => {
  const { settings, load, save } = await settingsOf(chatgpt, { ...gemini, template: 'https://old.example/' })
  // What the save should send: the project link without its spaces, and Gemini with its built-in
  // template in place of the old one.
  const tidied = { defaultId: 'chatgpt', assistants: [{ ...chatgpt, projectUrl: 'https://chatgpt.com/g/1' }, gemini] }
  settings.replace({ ...chatgpt, projectUrl: ' https://chatgpt.com/g/1 ' })
  void settings.save()
  await save.fail()
  // Coming back to the window must not read while there are unsaved changes, so the count of reads
  // stays at 1.
  window.dispatchEvent(new Event('focus'))
  expect([settings.problem.value, settings.dirty.value, load.calls.length]).toEqual(['failed', true, 1])

  void settings.save()
  await save.answer(tidied)
  // Compares the preferences and the `onlyIfAbsent` flag, leaving out any argument after them.
  expect(save.calls.at(-1)?.slice(0, 2)).toEqual([tidied, false])
  // Once saved, nothing is unsaved any more, so the same event does read again.
  window.dispatchEvent(new Event('focus'))
  expect([settings.saved.value, settings.dirty.value, load.calls.length]).toEqual([true, false, 2])
})
