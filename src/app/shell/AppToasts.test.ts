// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import { nextTick, shallowReactive } from 'vue'
import { AccountControllerKey } from '@/core/account/accountController'
import { CompanionStoreKey, createCompanionStoreState } from '@/core/store/companionStoreKey'
import { mountWithApp } from '@tests/support/mountWithApp'
import AppToasts from './AppToasts.vue'

/**
 * Mounts the toasts with a bare store and account, and returns both so that a test can change them
 * afterwards. The dismissal is a mock that clears nothing.
 */
function showToasts() {
  const state = createCompanionStoreState()
  const dismissError = vi.fn<() => void>()
  const account = shallowReactive<{ browserSignInError: string | null }>({ browserSignInError: null })
  const provide = { [CompanionStoreKey]: { state, dismissError }, [AccountControllerKey]: account }
  const toasts = mountWithApp(AppToasts, { provide })
  // Waits for the next render and searches anew each time, since the alert's element comes and
  // goes.
  const alert = async () => {
    await nextTick()
    return toasts.find('[role=alert]')
  }
  return { state, dismissError, account, alert }
}

test('an error is shown until it is dismissed, unless the page itself offers to read again', async () => {
  const { state, dismissError, alert } = showToasts()
  state.error = 'The plan could not be saved.'
  // The error is already set here, but nothing shows until the state is ready.
  expect((await alert()).exists()).toBe(false)
  state.ready = true
  expect((await alert()).text()).toBe('The plan could not be saved.')
  await (await alert()).get('button').trigger('click')
  expect(dismissError).toHaveBeenCalledOnce()
  // The mock left the error in place, so it is the recovery alone that hides the toast now.
  state.errorRecovery = { retry: 'refresh', details: null }
  expect((await alert()).exists()).toBe(false)
})

test('a sign-in link that failed comes first', async () => {
  const { state, account, alert } = showToasts()
  state.ready = true
  state.error = 'The plan could not be saved.'
  account.browserSignInError = 'mobile.signIn.errors.invalidLink'
  // While there is no bootstrap, neither message appears, although both errors are set and the
  // state is ready.
  expect((await alert()).exists()).toBe(false)
  Object.assign(state, { bootstrap: {} })
  expect((await alert()).text()).toContain('This sign-in link has been used or has expired.')
  // Dismissing the sign-in message uncovers the store's error, which was waiting behind it.
  await (await alert()).get('button').trigger('click')
  expect((await alert()).text()).toBe('The plan could not be saved.')
})
