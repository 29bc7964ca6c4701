// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { AccountController, AccountControllerKey, signInReasonKey } from '../accountController'
import { DeviceSignInTransport } from '../deviceSignIn'
import { DeviceSignInError } from '../signInError'
import { mountWithApp } from '@tests/support/mountWithApp'
import SignInView from './SignInView.vue'

// The three submissions build on each other: a blank name, a refused password, then a success on
// the same mounted view.
it('signs in with a password, and says what is missing or wrong', async () => {
  // A real transport with only `signIn` spied on, so the calls pass through the controller as they
  // would in the app.
  const transport = new DeviceSignInTransport()
  const signIn = vi.spyOn(transport, 'signIn')
  const done = async () => {}
  const restart = vi.fn()
  // Set before the controller and the view exist, so that the notice expected after mounting can
  // come from it.
  sessionStorage.setItem(signInReasonKey, 'expired')
  const account = new AccountController({
    credential: null,
    credentials: { load: async () => null, save: done, clear: done },
    cache: { load: async () => null, clear: done },
    signIn: transport,
    clearExternalSession: done,
    hasPendingChanges: () => false,
    sendPendingChanges: done,
    endSession: done,
    restart,
  })
  const view = mountWithApp(SignInView, { provide: { [AccountControllerKey]: account } })
  await flushPromises()
  expect(view.text()).toContain('This phone’s access was revoked')

  // Answers the text of the alert once all pending promises have settled, or null when the view
  // shows none.
  const submit = async (username: string, password: string) => {
    await view.get('[name=username]').setValue(username)
    await view.get('[name=password]').setValue(password)
    await view.get('form').trigger('submit')
    await flushPromises()
    return view.find('[role=alert]').exists() ? view.get('[role=alert]').text() : null
  }
  // Two spaces count as no username, and the transport must not hear of the attempt.
  expect(await submit('  ', 'secret')).toBe('Enter your username and password.')
  expect(signIn).not.toHaveBeenCalled()

  signIn.mockRejectedValueOnce(new DeviceSignInError('wrong_credentials'))
  // A password of one space is a password: it is sent as typed, while a blank username is refused.
  expect(await submit('mara', ' ')).toBe('That username and password don’t match.')
  expect(signIn.mock.calls[0]?.[0]).toMatchObject({ username: 'mara', password: ' ', deviceLabel: 'Phone' })
  expect(view.get('[type=submit]').text()).toBe('Sign in')

  signIn.mockResolvedValue({ apiBase: '', token: 't', deviceId: 1, label: 'Phone' })
  // Null also shows that the alert of the failed attempt before is gone.
  expect(await submit(' mara ', 'secret')).toBeNull()
  expect(restart).toHaveBeenCalledExactlyOnceWith('/current')
  // After a success the button stays busy, since only the restart ends the page, and here that is
  // a mock.
  expect(view.get('[type=submit]').text()).toBe('Signing in…')
})
