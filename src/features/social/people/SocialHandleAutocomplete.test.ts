// @vitest-environment happy-dom
import { mountWithApp } from '@tests/support/mountWithApp'
import { profileOf } from '@tests/support/socialAnswers'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { text } from '@/core/locale/textAccess'
import type { SocialPort } from '../host/socialHost'
import SocialHandleAutocomplete from './SocialHandleAutocomplete.vue'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function focusedField() {
  const read = vi.fn<SocialPort['read']>(async () => ({
    kind: 'people_search',
    profiles: ['lena', 'leo'].map(profileOf),
  }))
  const page = mountWithApp(SocialHandleAutocomplete, {
    props: { port: { read, command: vi.fn() }, text, modelValue: '' },
  })
  const field = page.get('input')
  // `PeopleSearch` opens its list only for a focused field, so without this no search would start.
  field.element.focus()
  // As long as the debounce in `PeopleSearch`, so a scheduled search has started once this
  // resolves.
  const pause = () => vi.advanceTimersByTimeAsync(250)
  const type = (typed: string) => field.setValue(typed).then(pause)
  const press = (key: string) => field.trigger('keydown', { key }).then(pause)
  return { page, field, read, type, press }
}

it('searches from two letters on, and chooses by keys without searching again', async () => {
  const { page, field, read, type, press } = focusedField()
  // Without its @ this is one letter and too short; only the next text is searched for.
  await type('@l')
  await type('@le')
  // The first Enter finds nothing highlighted. From there the highlight goes up to leo, down
  // around the end to lena and up again to leo, whom the last Enter chooses.
  for (const key of ['Enter', 'ArrowUp', 'ArrowDown', 'ArrowUp', 'Enter']) await press(key)
  // Once someone is chosen, neither focus nor an arrow key may start another search.
  await field.trigger('focus')
  await press('ArrowDown')
  expect(read.mock.calls.map(([request]) => request)).toEqual([{ op: 'people_search', query: 'le', limit: 8 }])
  expect(page.emitted('selected')?.flat().filter(Boolean)).toEqual([profileOf('leo')])
  expect([field.element.value, field.attributes('aria-expanded')]).toEqual(['@leo', 'false'])
})

it('aborts a search that typing has overtaken, and tries a failed one again on Enter', async () => {
  const { page, read, type, press } = focusedField()
  // The first search never settles, so nothing but the abort can end it; the second one fails.
  read.mockReturnValueOnce(new Promise(() => {})).mockRejectedValueOnce(new Error('offline'))
  await type('le')
  await type('len')
  expect(read.mock.calls[0]?.[1]?.aborted).toBe(true)
  expect(page.get('[role=status]').text()).toContain('did not work')
  await press('Enter')
  expect(page.findAll('[role=option]')).toHaveLength(2)
})
