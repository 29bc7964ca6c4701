// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'
import { nextTick, ref } from 'vue'
import { openEscapeLayer } from '@/foundation/kit/dialogs/escapeLayers'
import { installBackButton } from './installBackButton'
import { installPullToRefresh } from './installPullToRefresh'

beforeEach(() => {
  document.body.innerHTML = `
    <header class="app-header"></header>
    <input>
    <dialog id="first"></dialog>
    <dialog id="second"></dialog>`
})

/**
 * The constructor gives the return type and is also checked at run time, so a wrong selector fails
 * here and not in a later assertion.
 */
function element<Type extends HTMLElement>(selector: string, type: new () => Type): Type {
  const found = document.querySelector(selector)
  if (!(found instanceof type)) throw new Error(`${selector} is missing.`)
  return found
}

test('the back button closes the dialog on top, one a press, before it leaves the page', async () => {
  // Does nothing until the installer registers its listener, which the fake plugin below then puts
  // in its place.
  let press = () => {}
  const leave = vi.fn<(minimize: () => void) => void>()
  const remove = await installBackButton(leave, {
    addListener: async (_event, listener) => {
      press = listener
      return { remove: async () => {} }
    },
    minimizeApp: async () => {},
  })
  expect(document.documentElement.dataset.nativeBack).toBe('true')
  const [first, second] = ['#first', '#second'].map((id) => element(id, HTMLDialogElement))
  first?.showModal()
  second?.showModal()
  // Refuses one cancel only: the first press must leave both dialogs open, and the second press
  // closes the upper one.
  second?.addEventListener('cancel', (event) => event.preventDefault(), { once: true })
  press()
  expect([first?.open, second?.open]).toEqual([true, true])
  press()
  expect([first?.open, second?.open]).toEqual([true, false])
  press()
  expect(first?.open).toBe(false)
  expect(leave).not.toHaveBeenCalled()
  // Cards that are being arranged, for one.
  const close = openEscapeLayer({ escape: () => close() })
  // The open layer uses up this press by closing itself, so only the next one, with nothing left
  // open, may leave the page.
  press()
  expect(leave).not.toHaveBeenCalled()
  press()
  expect(leave).toHaveBeenCalledOnce()
  remove()
  expect(document.documentElement.dataset.nativeBack).toBeUndefined()
})

/**
 * Installs the gesture on a fake plugin. The sign-in state is a ref behind a getter, so a test can
 * flip it after installation, and `pull` stands for the person's gesture by calling the registered
 * listener.
 */
async function pullable(onRefresh: () => Promise<unknown> = async () => {}) {
  let pull = () => {}
  const signedIn = ref(true)
  const configure = vi.fn<(options: { enabled: boolean; topInset: number }) => Promise<void>>(async () => {})
  const complete = vi.fn<() => Promise<void>>(async () => {})
  const dispose = await installPullToRefresh(() => signedIn.value, onRefresh, {
    configure,
    complete,
    addListener: async (_event, listener) => {
      pull = listener
      return { remove: async () => {} }
    },
  })
  // Reads the newest configuration sent to the plugin, so it tells what the phone would do now; it
  // is undefined while nothing was sent.
  const enabled = () => configure.mock.lastCall?.[0].enabled
  return { signedIn, configure, complete, dispose, enabled, pull: () => pull() }
}

test('the page can be pulled unless a dialog is open, text is typed or nobody is signed in', async () => {
  const { signedIn, configure, dispose, enabled } = await pullable()
  expect(enabled()).toBe(true)
  const field = element('input', HTMLInputElement)
  field.focus()
  expect(enabled()).toBe(false)
  field.blur()
  expect(enabled()).toBe(true)
  element('#first', HTMLDialogElement).showModal()
  // Opening and closing a dialog is noticed with a delay, so these checks poll, while focus and
  // blur must take effect at once.
  await expect.poll(() => enabled()).toBe(false)
  element('#first', HTMLDialogElement).close()
  await expect.poll(() => enabled()).toBe(true)
  signedIn.value = false
  await nextTick()
  expect(enabled()).toBe(false)
  signedIn.value = true
  await nextTick()
  // A resize that changes neither the inset nor the enabled state must not reach the plugin, so
  // the count has to stay the same.
  const calls = configure.mock.calls.length
  window.dispatchEvent(new Event('resize'))
  expect(configure).toHaveBeenCalledTimes(calls)
  dispose()
  // Disposing must switch the gesture off on the plugin too, as nobody would answer a pull
  // afterwards.
  expect(enabled()).toBe(false)
})

test('one pull refreshes once and always ends the indicator', async () => {
  // Becomes the reject function of the running refresh, which stays pending until the test calls
  // it.
  let fail = () => {}
  const refresh = vi.fn<() => Promise<void>>(() => new Promise((_resolve, reject) => (fail = reject)))
  const { signedIn, complete, pull } = await pullable(refresh)
  pull()
  // The second pull comes while the first refresh is still pending, so it must not start another.
  pull()
  expect(refresh).toHaveBeenCalledOnce()
  expect(complete).not.toHaveBeenCalled()
  // A failed refresh has to end the indicator just like a successful one, or it would spin on.
  fail()
  await expect.poll(() => complete).toHaveBeenCalledOnce()
  signedIn.value = false
  await nextTick()
  // Signed out, a pull ends its indicator without refreshing: two completions in all, but still
  // one refresh.
  pull()
  await expect.poll(() => complete).toHaveBeenCalledTimes(2)
  expect(refresh).toHaveBeenCalledOnce()
})
