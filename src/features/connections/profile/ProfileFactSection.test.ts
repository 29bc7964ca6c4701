// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import ProfileFactSection from './ProfileFactSection.vue'

it('asks for a missing basic where nothing else is known yet', async () => {
  // The section has no facts and nothing addable, so the missing height is all that it can ask
  // for.
  const needed = [{ code: 'height', label: 'Height', section: 'personal' }]
  const section = { code: 'personal', label: 'Personal', facts: [], needed, addable: [] }
  const card = mountWithApp(ProfileFactSection, { props: { section, date: String, text } as never })
  // The press on the last button must name the fact by its code first and its label second.
  await card.findAll('button').at(-1)?.trigger('click')
  expect(card.emitted('edit')).toEqual([['height', 'Height']])
})
