import { type PluginListenerHandle, registerPlugin } from '@capacitor/core'

/** Pulling the page down to refresh it. */
export interface RefreshPlugin {
  /** `topInset` in whole CSS pixels. */
  configure(options: { enabled: boolean; topInset: number }): Promise<void>
  /** Ends the indicator. */
  complete(): Promise<void>
  addListener(event: 'refresh', listener: () => void): Promise<PluginListenerHandle>
}

export const CorvaneRefresh = registerPlugin<RefreshPlugin>('CorvaneRefresh')
