// @vitest-environment happy-dom
import { flushPromises, type VueWrapper } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import type { KudosSummary, ReactionKind } from '@/contract/social/social'
import { mountWithApp } from '@tests/support/mountWithApp'
import type { SocialPort } from '../host/socialHost'
import SocialReactionSummary from './SocialReactionSummary.vue'

const person = (displayName: string, reaction: ReactionKind) => ({
  profileRef: displayName,
  handle: displayName.toLowerCase(),
  displayName,
  description: null,
  enabled: true,
  revision: 1,
  url: `https://example.com/${displayName.toLowerCase()}`,
  avatarUrl: null,
  reaction,
})
/**
 * Two claps and one fire, the same split that `kudos` reports in its kinds.
 */
const everyone = [person('Jonas', 'clap'), person('Lena', 'fire'), person('Emre', 'clap')]
const kudos = (count: number): KudosSummary => ({
  count,
  mine: false,
  kinds: [
    { kind: 'fire', count: 1 },
    { kind: 'clap', count: 2 },
  ],
})
/**
 * Joins the key and its values with spaces, so an expected string checks both the chosen message
 * and what was filled in.
 */
const text = (key: string, values: object = {}) => [key, ...Object.values(values)].join(' ')

/** A server that gives two people a page. */
const serve = (people = everyone) =>
  vi.fn<SocialPort['read']>(async (request) => {
    if (request.op !== 'kudos_people') throw new Error('Unexpected')
    const found = people.filter(({ reaction }) => !request.reaction || reaction === request.reaction)
    // The cursor is an offset written as text. Of three people, the first page ends with '2'; the
    // second starts there, finds nobody at index 4 and ends with null.
    const from = Number(request.cursor ?? 0)
    return {
      kind: 'kudos_people',
      people: found.slice(from, from + 2),
      nextCursor: found[from + 2] ? `${from + 2}` : null,
    }
  })

async function show(read: SocialPort['read'], nice: KudosSummary, names = true): Promise<VueWrapper> {
  const summary = mountWithApp(SocialReactionSummary, {
    props: { port: { read }, target: { recordId: 1 }, nice, text, names },
  })
  // Lets the read of the first names settle before a test looks at the text.
  await flushPromises()
  return summary
}
const listed = (summary: VueWrapper) => summary.findAll('li .name').map((name) => name.text())
const press = async (summary: VueWrapper, name: string) => {
  // Matches the label or the text exactly. A button that is not found is passed over silently, so
  // a wrong name shows only in the expectation that follows.
  const button = summary.findAll('button').find((each) => [each.attributes('aria-label'), each.text()].includes(name))
  await button?.trigger('click')
  await flushPromises()
}

// The "many" text counts the others: 3 reactions with Jonas named leave 2. Two reactions with only
// one known name also end there, with 1 left, and without a name the bare count remains.
test.each([
  [3, everyone, true, 'social.reactedByMany Jonas 2'],
  [2, everyone, true, 'social.reactedByTwo Jonas Lena'],
  [2, everyone.slice(0, 1), true, 'social.reactedByMany Jonas 1'],
  [1, everyone.slice(0, 1), true, 'social.reactedByOne Jonas'],
  [3, [], true, '3'],
  [3, everyone, false, '3'],
])('%i reactions, %j known, names %s', async (count, people, names, expected) => {
  const summary = await show(serve(people), kudos(count), names)
  expect(summary.get('.text').text()).toBe(expected)
})

test('shows nothing without a reaction, and asks for nobody', async () => {
  const read = serve()
  expect((await show(read, { count: 0, mine: false })).find('button').exists()).toBe(false)
  expect(read).not.toHaveBeenCalled()
})

test('lists who reacted, page by page and by kind, and tries a failed page again', async () => {
  const read = serve()
  const summary = await show(read, kudos(3))
  await summary.get('.summary').trigger('click')
  await flushPromises()
  expect(listed(summary)).toEqual(['Jonas', 'Lena'])
  // Only the next read fails. It leaves the cursor where it was, so the retry fetches the second
  // page and Emre is added behind the two already listed.
  read.mockRejectedValueOnce(new Error('offline'))
  await press(summary, 'social.more')
  expect(summary.get('[role=alert]').text()).toContain('social.error')
  await press(summary, 'social.retry')
  expect(listed(summary)).toEqual(['Jonas', 'Lena', 'Emre'])
  // Another kind starts a new list from its first page, so Lena stands alone.
  await press(summary, 'social.kudosKinds.fire: 1')
  expect(listed(summary)).toEqual(['Lena'])
})
