/*
 * Declares the calls to the password manager and registers the plugin that answers them.
 */
import { registerPlugin } from '@capacitor/core'

/** The phone's password manager. */
export interface AutofillPlugin {
  begin(options: { apiBase: string }): Promise<void>
  commit(): Promise<void>
  cancel(): Promise<void>
}

export const CorvaneAutofill = registerPlugin<AutofillPlugin>('CorvaneAutofill')
