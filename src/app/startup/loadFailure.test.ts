// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'
import { showLoadFailure } from './loadFailure'

beforeEach(() => {
  document.body.innerHTML = '<div id="corvane-app"></div>'
})

test('offers to load again, in the language of the person', () => {
  // The language is chosen from what is stored on the device, so the German texts appear without
  // any catalogue being loaded.
  localStorage.setItem('lithmore.mobile.locale', 'de')
  const reload = vi.fn<() => void>()
  showLoadFailure(reload)
  expect(document.querySelector('h1')?.textContent).toBe('Zorvel Health konnte nicht geladen werden')
  document.querySelector('button')?.click()
  expect(reload).toHaveBeenCalledOnce()
})

test('leaves a page alone that is already on screen', () => {
  // A single child in the root is enough for the function to return before it builds anything.
  document.body.innerHTML = '<div id="corvane-app"><p>Today</p></div>'
  showLoadFailure()
  expect(document.body.textContent).toBe('Today')
})
