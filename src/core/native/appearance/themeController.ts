/*
 * Decides between light and dark, writes the result to the `data-theme` attribute and tells the
 * subscribers. The chosen mode and the shown theme are kept apart: the mode is what gets stored,
 * and the theme is worked out from it and, in system mode, from the device. Call `initialize`
 * first, since until then the theme is light whatever is stored, and `destroy` at the end to let
 * go of the device's events.
 */
import type { DeviceStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'

export const Theme = { Light: 'light', Dark: 'dark' } as const
export type Theme = (typeof Theme)[keyof typeof Theme]

/** What the person chose; `system` follows the device. */
export const ThemeMode = { System: 'system', Light: 'light', Dark: 'dark' } as const
export type ThemeMode = (typeof ThemeMode)[keyof typeof ThemeMode]

export type ThemeListener = (theme: Theme) => void
type SchemePreference = Pick<MediaQueryList, 'matches' | 'addEventListener' | 'removeEventListener'>

export class ThemeController {
  static readonly STORAGE_KEY = 'corvane-theme'

  private theme: Theme = Theme.Light
  private selectedMode: ThemeMode = ThemeMode.System
  /**
   * Storage is handed over as a function, because a field can be initialised before the
   * constructor's parameter properties are set.
   */
  private readonly stored = storedText(ThemeController.STORAGE_KEY, () => this.storage)
  private readonly listeners = new Set<ThemeListener>()
  /**
   * A field rather than a method, so that adding and removing the listener use the same function
   * and `this` stays bound.
   */
  private readonly followDevice = () => {
    if (this.selectedMode === ThemeMode.System) this.apply(this.systemTheme())
  }

  constructor(
    private readonly target: Pick<Element, 'setAttribute'>,
    private readonly storage: DeviceStorage | undefined,
    private readonly preference: SchemePreference,
    private readonly defaultMode: ThemeMode = ThemeMode.System,
  ) {}

  get current(): Theme {
    return this.theme
  }

  get mode(): ThemeMode {
    return this.selectedMode
  }

  get isDark(): boolean {
    return this.theme === Theme.Dark
  }

  initialize(): Theme {
    this.selectedMode = this.savedPreference()
    this.preference.addEventListener('change', this.followDevice)
    return this.applyMode()
  }

  /**
   * Goes by the theme that is shown, not by the mode: in system mode on a dark device it chooses
   * light, and from then on the device is no longer followed.
   */
  toggle(): Theme {
    return this.setMode(this.isDark ? ThemeMode.Light : ThemeMode.Dark)
  }

  setMode(mode: ThemeMode): Theme {
    this.selectedMode = mode
    this.stored.write(mode)
    return this.applyMode()
  }

  /** Calls back at once with the applied theme, and after every change. */
  subscribe(listener: ThemeListener): () => void {
    this.listeners.add(listener)
    listener(this.theme)
    return () => {
      this.listeners.delete(listener)
    }
  }

  destroy(): void {
    this.preference.removeEventListener('change', this.followDevice)
    this.listeners.clear()
  }

  /**
   * Changes only what is shown, not the mode or the stored choice, so in system mode the next
   * device change replaces it. Listeners run after the attribute is set, also when the theme is
   * the same as before.
   */
  apply(theme: Theme): void {
    this.theme = theme
    this.target.setAttribute('data-theme', theme)
    for (const listener of this.listeners) listener(theme)
  }

  systemTheme(): Theme {
    return this.preference.matches ? Theme.Dark : Theme.Light
  }

  /**
   * Stored text that is no known mode counts as no choice and gives the default.
   */
  savedPreference(): ThemeMode {
    const saved = this.stored.read()
    return Object.values(ThemeMode).find((mode) => mode === saved) ?? this.defaultMode
  }

  private applyMode(): Theme {
    this.apply(this.selectedMode === ThemeMode.System ? this.systemTheme() : this.selectedMode)
    return this.theme
  }
}
