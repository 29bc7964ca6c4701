// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'
import { createAppRouter } from './appRouter'

beforeEach(() => history.replaceState(null, '', '#/'))

test.each(['/', '/an/old/address'])('%s opens today', async (address) => {
  const router = createAppRouter(async () => {})
  await router.push(address)
  expect(router.currentRoute.value.fullPath).toBe('/current')
})

test('a page opens at its top or at the element it names, and stays put while a search is typed', async () => {
  const scrollTo = vi.spyOn(window, 'scrollTo').mockImplementation(() => {})
  document.body.innerHTML = '<details><summary>Libraries</summary><p id="sources">Sources</p></details>'
  const router = createAppRouter(async () => {})
  // The router calls its scroll behaviour only after `push` has resolved, hence the extra turn of
  // the event loop. Without it no scroll would be counted yet, and the checks for `false` would
  // prove nothing.
  const scrolled = async (address: string) => {
    scrollTo.mockClear()
    await router.push(address)
    await new Promise((resolve) => setTimeout(resolve))
    return scrollTo.mock.calls.length > 0
  }
  expect(await scrolled('/more')).toBe(true)
  // The path is the same and `q` goes from undefined to "i", so the scroll behaviour returns false
  // and the window is not touched.
  expect(await scrolled('/more?q=i')).toBe(false)
  expect(await scrolled('/more?q=ir')).toBe(false)
  expect(await scrolled('/current')).toBe(true)
  expect(await scrolled('/more#sources')).toBe(true)
  expect(document.activeElement?.id).toBe('sources')
  expect(document.querySelector('details')?.open).toBe(true)
  scrollTo.mockRestore()
})

test('a field is left while its page still stands, and keeps the focus while a search is typed', async () => {
  document.body.innerHTML = '<input>'
  const input = document.querySelector('input')
  const router = createAppRouter(async () => {})
  await router.push('/current')
  const leftAt: string[] = []
  // Notes the route that is current at the moment of the blur. It is "/current" because the field
  // is left before the navigation is confirmed; a blur afterwards would note "/more".
  input?.addEventListener('blur', () => leftAt.push(router.currentRoute.value.path))
  input?.focus()
  await router.push('/more')
  input?.focus()
  await router.push('/more?q=i')
  expect([leftAt, document.activeElement]).toEqual([['/current'], input])
})
