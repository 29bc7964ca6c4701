import { StatusBar, Style } from '@capacitor/status-bar'
import { CorvaneAppearance } from '../corvaneAppearance'
import { isAndroidPlatform } from '../platform'
import { Theme } from './themeController'

/** Gives the phone's status bar, and the window behind the page, the look of the page. */
export async function applyShellTheme(theme: Theme): Promise<void> {
  await StatusBar.setStyle({ style: theme === Theme.Dark ? Style.Dark : Style.Light })
  if (!isAndroidPlatform()) return
  const color = getComputedStyle(document.documentElement).getPropertyValue('--corvane-shell-canvas').trim()
  await CorvaneAppearance.setBackground({ color })
}
