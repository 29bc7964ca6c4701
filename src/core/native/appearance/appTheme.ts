import { ThemeController, ThemeMode } from './themeController'

/** The app's one theme; it starts light until the person chooses. */
export const themeController = new ThemeController(
  document.documentElement,
  // Asked for anew each time, since a browser may forbid the storage as such.
  { getItem: (key) => localStorage.getItem(key), setItem: (key, value) => localStorage.setItem(key, value) },
  matchMedia('(prefers-color-scheme: dark)'),
  ThemeMode.Light,
)
