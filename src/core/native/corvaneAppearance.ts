import { registerPlugin } from '@capacitor/core'

export interface AppearancePlugin {
  /** Colours the window behind the page; any CSS colour. */
  setBackground(options: { color: string }): Promise<void>
}

export const CorvaneAppearance = registerPlugin<AppearancePlugin>('CorvaneAppearance')
