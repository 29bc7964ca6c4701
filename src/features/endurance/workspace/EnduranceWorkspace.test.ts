// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { findEnduranceSport } from '@/contract/endurance/sports'
import { ExerciseDefinitionSchema } from '@/contract/exercises/exerciseDefinition'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import { exercisesByCode } from '../../../../service/catalogue/exerciseCatalogue'
import EnduranceWorkspace from './EnduranceWorkspace.vue'

/**
 * Resolves at once with a last page: no items and no cursor to go on from.
 */
const empty = async () => ({ items: [], nextCursor: null, total: 0 })
/**
 * Built as a function so that the rejection arises when the feed is read, not when the table is
 * set up.
 */
const unreachable = async () => Promise.reject(new Error('offline'))

it.each([
  ['an empty feed', empty],
  ['a feed that could not be read', unreachable],
])('keeps the advice for the water folded below %s', async (_case, activities) => {
  // Holds just what this test needs of the page, which is why the props are cast below.
  const page = {
    sport: findEnduranceSport('kayaking'),
    exercise: ExerciseDefinitionSchema.parse(exercisesByCode('en').get('kayaking')),
    formatting: englishFormatting,
    now: () => '2026-03-04T12:00:00Z',
    timezone: 'UTC',
    activities,
  }
  const wrapper = mountWithApp(EnduranceWorkspace, {
    props: { page, title: 'Kayaking', tabs: [], subject: {}, emptyText: 'None yet' } as never,
    global: { stubs: { DiscussWithAssistant: true, RecordPastActivity: true } },
  })
  // Not to be pushed down by the feed, it is seen only once that has been read.
  expect(wrapper.find('.holds-rest + .exercise-definition').exists()).toBe(true)
  // Lets the feed settle, by result or by failure; the assertion before this line needs the state
  // in which it is still pending.
  await flushPromises()

  // The sibling selector also proves the order: the guide comes directly after the feed.
  const guide = wrapper.get('.record-history:not(.holds-rest) + .exercise-definition')
  const steps = guide.get('ol')
  expect(guide.find('p').exists()).toBe(false)
  // The steps are in the document while folded, so visibility is checked and not existence.
  expect(steps.isVisible()).toBe(false)
  await guide.get('button').trigger('click')
  expect(steps.isVisible()).toBe(true)
  expect(guide.text()).toContain('Put on a buoyancy aid')
})
