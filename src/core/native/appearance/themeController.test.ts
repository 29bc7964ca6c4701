/*
 * Runs the theme controller against a hand-made page element, storage and colour scheme, so no
 * browser is needed. The tests cover where the starting theme comes from, when a change on the
 * device still counts, and what remains when storage throws.
 */
import { expect, test, vi } from 'vitest'
import { ThemeController, type ThemeMode } from './themeController'

function device({
  stored = null as string | null,
  dark = false,
  defaultMode = undefined as ThemeMode | undefined,
} = {}) {
  // Without a stored value the map stays empty and `getItem` answers null, which differs from a
  // stored empty string.
  const values = new Map(stored === null ? [] : [[ThemeController.STORAGE_KEY, stored]])
  const scheme = Object.assign(new EventTarget(), { matches: dark })
  const shown = { theme: '' }
  const controller = new ThemeController(
    { setAttribute: (_name, value) => void (shown.theme = value) },
    {
      getItem: (key) => values.get(key) ?? null,
      setItem: (key, value) => void values.set(key, value),
      removeItem() {},
    },
    scheme,
    defaultMode,
  )
  // Sets `matches` before the event, because the controller reads the scheme again when it is told
  // of a change.
  const turn = (matches: boolean) => {
    scheme.matches = matches
    scheme.dispatchEvent(new Event('change'))
  }
  return { controller, values, shown, turn }
}

// The empty string matches no mode, so it falls back to the default just as null does. With
// `defaultMode` undefined, the controller's own default applies and the dark device decides.
test.each([
  { stored: 'dark', dark: false, defaultMode: 'light', theme: 'dark' },
  { stored: 'system', dark: true, defaultMode: 'light', theme: 'dark' },
  { stored: null, dark: true, defaultMode: 'light', theme: 'light' },
  { stored: '', dark: true, defaultMode: 'light', theme: 'light' },
  { stored: null, dark: true, defaultMode: undefined, theme: 'dark' },
] as const)('starts in $theme with $stored stored on a dark=$dark device', ({ theme, ...start }) => {
  const { controller, shown } = device(start)
  expect(controller.initialize()).toBe(theme)
  expect(shown.theme).toBe(theme)
})

test('follows the device until the person chooses for themselves', () => {
  const { controller, shown, turn, values } = device({ stored: 'system' })
  const listener = vi.fn<(theme: string) => void>()
  controller.initialize()
  const stop = controller.subscribe(listener)
  turn(true)
  expect(shown.theme).toBe('dark')
  expect(controller.toggle()).toBe('light')
  expect(values.get('corvane-theme')).toBe('light')
  // The toggle has left the system mode, so neither turn reaches the page or the listener.
  turn(false)
  turn(true)
  expect(shown.theme).toBe('light')
  stop()
  controller.setMode('dark')
  // The calls are light on subscribing, dark from the device and light from the toggle. The last
  // `setMode` comes after `stop` and is not heard.
  expect(listener.mock.calls).toEqual([['light'], ['dark'], ['light']])
})

test('initialising twice follows the device once, and storage that throws costs only the memory', () => {
  const scheme = Object.assign(new EventTarget(), { matches: true })
  const refuse = () => {
    throw new Error('Storage is closed.')
  }
  const controller = new ThemeController(
    { setAttribute: () => {} },
    { getItem: refuse, setItem: refuse, removeItem: refuse },
    scheme,
  )
  controller.initialize()
  expect(controller.initialize()).toBe('dark')
  const listener = vi.fn<(theme: string) => void>()
  controller.subscribe(listener)
  scheme.dispatchEvent(new Event('change'))
  // One call comes from subscribing and one from the event: an event target keeps the same
  // listener only once, however often it is added.
  expect(listener).toHaveBeenCalledTimes(2)
  expect(controller.setMode('light')).toBe('light')
})
