// @vitest-environment happy-dom
import { mount, RouterLinkStub } from '@vue/test-utils'
import { expect, it } from 'vitest'
import ActionIconButton from './ActionIconButton.vue'

const global = { stubs: { RouterLink: RouterLinkStub } }

it.each([
  ['trash', 'removal', ''],
  ['play', 'primary', ''],
  ['save', 'quiet', 'Go'],
] as const)('gives the icon %s its own look', (icon, variant, text) => {
  const button = mount(ActionIconButton, { props: { icon, label: 'Go' } })
  expect([button.attributes('data-variant'), button.text()]).toEqual([variant, text])
  expect(button.attributes()).toMatchObject({ 'aria-label': 'Go', title: 'Go', type: 'button' })
})

it('is an in-app link before it is a plain one', () => {
  const both = mount(ActionIconButton, { props: { icon: 'edit', label: 'Edit', to: '/plans', href: '/x' }, global })
  expect(both.findComponent(RouterLinkStub).props('to')).toBe('/plans')
  const plain = mount(ActionIconButton, { props: { icon: 'edit', label: 'Edit', href: '/x' } })
  expect(plain.element.outerHTML).toMatch(/^<a [^>]*href="\/x"/)
})
