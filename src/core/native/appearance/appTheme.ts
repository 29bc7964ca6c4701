import { deviceStorage } from '@/foundation/storage/deviceStorage'
import { ThemeController, ThemeMode } from './themeController'

/** The app's one theme; it starts light until the person chooses. */
export const themeController = new ThemeController(
  document.documentElement,
  deviceStorage(),
  matchMedia('(prefers-color-scheme: dark)'),
  ThemeMode.Light,
)
