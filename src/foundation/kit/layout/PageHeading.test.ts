// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { ref } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import PageHeading from './PageHeading.vue'
import { PageNavigation } from './pageNavigation'
import { RecoveryFocus, recoveryFocus } from '../feedback/recoveryFocus'

/**
 * Mounts the heading with a faked way back and a real RecoveryFocus. The spy on register is set
 * before mounting, so a registration made while mounting is counted too.
 */
function build(props: { level?: 'h1' | 'h2'; root?: boolean }, canReturn = true) {
  const navigation = { canReturn: ref(canReturn), backLabel: ref('Back'), back: vi.fn<() => void>() }
  const focus = new RecoveryFocus()
  const register = vi.spyOn(focus, 'register')
  const provide = { [PageNavigation]: navigation, [recoveryFocus]: focus }
  const wrapper = mountWithApp(PageHeading, { props, slots: { default: 'Sleep' }, provide })
  return { wrapper, navigation, register }
}

it('goes back from a sub-page and receives the focus after a retry', async () => {
  const { wrapper, navigation, register } = build({})
  await wrapper.get('button[aria-label="Back"]').trigger('click')
  expect(navigation.back).toHaveBeenCalledOnce()
  expect(register).toHaveBeenCalledWith(wrapper.get('h1').element, 'heading', 'page')
})

// The last column counts registrations. The first two rows still register for the focus although
// they show no button; an h2 registers nothing, even where there is something to return to.
it.each([
  ['at the top', { root: true }, true, 1],
  ['with nothing to return to', {}, false, 1],
  ['inside a page', { level: 'h2' as const }, true, 0],
])('has no way back %s', (_place, props, canReturn, registrations) => {
  const { wrapper, register } = build(props, canReturn)
  // Looks for no button of any kind, which is stricter than missing the one labelled "Back".
  expect(wrapper.find('button').exists()).toBe(false)
  expect(register).toHaveBeenCalledTimes(registrations)
})
