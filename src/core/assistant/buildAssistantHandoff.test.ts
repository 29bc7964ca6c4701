/*
 * Pins down how a prompt becomes an assistant's address, which route is open for an assistant, and
 * what is given up when the address grows too long. The first tables check assistantUrl and
 * assistantAvailability on their own. The later cases run buildAssistantHandoff, whose result
 * depends on the encoded length, the route and whether there is a photo. The room for a prompt is
 * worked out from the real address, so the cases sit exactly on the edge of the limit.
 */
import { describe, expect, it } from 'vitest'
import type { AssistantContext } from '@/contract/assistant/context'
import type { Assistant } from '@/contract/assistant/preferences'
import { assistantProviders } from '@/contract/assistant/providers'
import { assistantAvailability, assistantUrl } from './assistantUrl'
import { AssistantPromptTooLongError, buildAssistantHandoff } from './buildAssistantHandoff'

/**
 * Taken by position, so the order of assistantProviders matters here: a provider added in front
 * would shift each name to another assistant.
 */
const [chatgpt, claude, gemini, mistral] = assistantProviders
const own = (template: string, project?: string): Assistant => ({
  id: 'own',
  provider: 'custom',
  name: 'Own',
  template,
  projectUrl: '',
  project,
})
/**
 * The query already has a prompt and a second parameter: the old prompt must be replaced and tab=1
 * kept.
 */
const inProject = { ...chatgpt, projectUrl: 'https://chatgpt.com/g/health?prompt=old&tab=1' }
const elsewhere = { ...chatgpt, projectUrl: 'https://other.example/g/health' }

describe('the address', () => {
  it.each([
    [chatgpt, 'https://chatgpt.com/?prompt=a%20%26%23%C3%A4'],
    [claude, 'https://claude.ai/new?q=a%20%26%23%C3%A4'],
    [mistral, 'https://chat.mistral.ai/chat?q=a%20%26%23%C3%A4'],
    [
      own('https://a.example/{project}?m={prompt}', 'x/{prompt}'),
      'https://a.example/x%2F%7Bprompt%7D?m=a%20%26%23%C3%A4',
    ],
    [inProject, 'https://chatgpt.com/g/health?prompt=a+%26%23%C3%A4&tab=1'],
    [{ ...claude, projectUrl: 'https://CLAUDE.ai/p?x={prompt}' }, 'https://claude.ai/p?x=a%20%26%23%C3%A4'],
    [elsewhere, 'https://other.example/g/health'],
  ])('of %j is %s', (assistant, url) => expect(assistantUrl(assistant, 'a &#ä')).toBe(url))

  // Cutting the emoji after one UTF-16 unit leaves a lone surrogate, on which encodeURIComponent
  // would throw. The expected ending is U+FFFD, encoded as three bytes.
  it('survives half an emoji', () => expect(assistantUrl(claude, '🧗'.slice(0, 1))).toMatch(/q=%EF%BF%BD$/))

  it.each([
    [own('http://a.example/?q={prompt}'), 'Invalid assistant URL'],
    [own('https://a.example/{project}?q={prompt}', ' '), 'Missing assistant project'],
  ])('of %j fails: %s', (assistant, message) => expect(() => assistantUrl(assistant, 'x')).toThrow(message))
})

// Null and an empty list are told apart: the same assistant gives 'geminiWeb' for one and
// 'geminiApp' for the other. A project address that takes a prompt goes by 'url' even when the app
// is listed.
it.each([
  [chatgpt, ['chatgpt'], { route: 'share' }],
  [chatgpt, null, { route: 'url' }],
  [inProject, ['chatgpt'], { route: 'url' }],
  [elsewhere, ['chatgpt'], { reason: 'promptParameter' }],
  [gemini, ['gemini'], { route: 'share' }],
  [gemini, [], { reason: 'geminiApp' }],
  [gemini, null, { reason: 'geminiWeb' }],
] as const)('%j with the apps %j: %j', (assistant, targets, availability) =>
  expect(assistantAvailability(assistant, targets)).toEqual(availability),
)

describe('the limit of the address', () => {
  // The address without a prompt has 28 characters, which leaves 11,972 for the encoded prompt.
  const room = 12_000 - assistantUrl(chatgpt, '').length
  const contextOf = (first: string, second: string): AssistantContext => ({
    generatedAt: '2026-03-05T10:00:00Z',
    handoffHints: [],
    evidence: [
      { source: 'workspace/meal', arguments: { recordId: 1 }, status: 'ready', data: first },
      { source: 'get_recovery', arguments: {}, status: 'ready', data: second, note: 'Estimated' },
      { source: 'get_plan', arguments: {}, status: 'unavailable' },
    ],
  })
  // Joins the data, or the note where there is none, so the prompt shows which evidence was given
  // up. The unavailable item has neither and adds nothing.
  const compose = (context: AssistantContext | null) =>
    context?.evidence.map(({ data, note }) => data ?? note).join('') ?? ''
  const promptFor = (context: AssistantContext) =>
    buildAssistantHandoff({ assistant: chatgpt, compose, context, route: 'url' }).prompt

  it('drops evidence from the end, from the first character too many', () => {
    // With 'a' before it this fills the room to the last character, and exactly 12,000 is still
    // allowed. With 'aa' it is one over, which costs the whole second item.
    const long = 'b'.repeat(room - 1)
    expect(promptFor(contextOf('a', long))).toBe(`a${long}`)
    expect(promptFor(contextOf('aa', long))).toBe('aaOmitted for length; retrieve with get_recovery.')
  })

  it('counts the encoded characters', () => {
    // Each ä takes six characters as %C3%A4, so 2,000 of them need 12,000 where 11,972 are left.
    // Giving up 'b' first does not help, so the first item goes too.
    expect(promptFor(contextOf('ä'.repeat(2000), 'b'))).toBe(
      'Omitted for length; retrieve with query_history.Omitted for length; retrieve with get_recovery.',
    )
  })

  it('fails when the words alone are too long, unless they are shared with an app', () => {
    // The compose below ignores the context, so dropping evidence cannot shorten this prompt: both
    // items are given up before the error comes.
    const prompt = 'a'.repeat(room + 1)
    const handoff = { assistant: chatgpt, compose: () => prompt, context: contextOf('a', 'b') }
    expect(() => buildAssistantHandoff({ ...handoff, route: 'url' })).toThrow(AssistantPromptTooLongError)
    expect(buildAssistantHandoff({ ...handoff, route: 'share' })).toMatchObject({
      prompt,
      url: 'https://chatgpt.com/?prompt=',
    })
  })
})

it('takes a photo to a new conversation, past the project', () => {
  const handoff = { assistant: inProject, compose: () => 'x', context: null, route: 'url' } as const
  const photo = new File([], 'meal.jpg')
  expect(buildAssistantHandoff(handoff).preserveUrl).toBe(true)
  // The photo clears the project address, so the provider's own address is used and preserveUrl
  // turns false.
  expect(buildAssistantHandoff({ ...handoff, photo })).toEqual({
    prompt: 'x',
    url: 'https://chatgpt.com/?prompt=x',
    preserveUrl: false,
    photo,
  })
})
