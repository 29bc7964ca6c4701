// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import ActionIconButton from './ActionIconButton.vue'

// Each row holds the icon, the expected variant and the visible text. Only save shows its label as
// text; the others carry it just in aria-label and title.
it.each([
  ['trash', 'removal', ''],
  ['play', 'primary', ''],
  ['save', 'quiet', 'Go'],
] as const)('gives the icon %s its own look', (icon, variant, text) => {
  const button = mountWithApp(ActionIconButton, { props: { icon, label: 'Go' } })
  expect([button.attributes('data-variant'), button.text()]).toEqual([variant, text])
  expect(button.attributes()).toMatchObject({ 'aria-label': 'Go', title: 'Go', type: 'button' })
})

it('is an in-app link before it is a plain one', () => {
  const both = mountWithApp(ActionIconButton, { props: { icon: 'edit', label: 'Edit', to: '/plans', href: '/x' } })
  expect(both.attributes('href')).toBe('/plans')
  const plain = mountWithApp(ActionIconButton, { props: { icon: 'edit', label: 'Edit', href: '/x' } })
  // Matched from the first character, so the root element itself has to be the anchor, not a
  // wrapper around it.
  expect(plain.element.outerHTML).toMatch(/^<a [^>]*href="\/x"/)
})
