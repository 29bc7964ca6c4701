// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import type { Router } from 'vue-router'
import AccountMenu from './AccountMenu.vue'

// The test's page knows no popovers.
const hidePopover = vi.fn()
// One mock on the prototype serves the elements of all tests here, so its calls add up until they
// are cleared.
HTMLElement.prototype.hidePopover = hidePopover

function showMenu(props: { busy?: boolean; signOutHref?: string; avatarUrl?: string }, router?: Router) {
  const labels = { open: 'Open', profile: 'Profile', account: 'Settings', signOut: 'Sign out' }
  return mountWithApp(AccountMenu, {
    props: { name: 'Mara Keller', initials: 'MK', labels, ...props },
    ...(router && { router }),
  })
}

test('shows the photo, or the initials without one', () => {
  expect(showMenu({}).get('.avatar').attributes('data-initials')).toBe('MK')
  expect(showMenu({ avatarUrl: 'blob:mara' }).get('.avatar img').attributes('src')).toBe('blob:mara')
})

test('signs out, unless a page of its own does that or the account is changing', async () => {
  const menu = showMenu({})
  // Found by its label, because the entry is a link when it has an address and otherwise a control
  // that emits an event.
  const signOut = (shown: typeof menu) => shown.get('[aria-label="Sign out"]')
  await signOut(menu).trigger('click')
  expect(menu.emitted('signOut')).toHaveLength(1)
  expect(signOut(showMenu({ signOutHref: '/sign-out.php' })).attributes('href')).toBe('/sign-out.php')
  const busy = showMenu({ busy: true })
  // The attribute's presence is what counts; its value may be an empty string.
  expect(signOut(busy).attributes()).toHaveProperty('disabled')
  expect(busy.get('.trigger').attributes()).toHaveProperty('disabled')
})

test('does not stay open over the page that Back leads to', async () => {
  const router = await routerAt('/current')
  // Gives the history a second entry, so that Back has a page to return to.
  await router.push('/nutrition')
  showMenu({}, router)
  // Calls made while mounting must not count, only the one that the navigation causes.
  hidePopover.mockClear()
  router.back()
  // Going back finishes asynchronously, so the assertion has to wait for it.
  await flushPromises()
  expect(hidePopover).toHaveBeenCalledOnce()
})
