import { Capacitor } from '@capacitor/core'
import { CorvaneAutofill } from '@/core/native/corvaneAutofill'
import { isAndroidPlatform } from '@/core/native/platform'

const isAvailable = () => isAndroidPlatform() && Capacitor.isPluginAvailable('CorvaneAutofill')

/** Lets the phone's password manager fill in the sign-in form, and save what signed in. */
export class LoginAutofill {
  async begin(apiBase: string): Promise<void> {
    if (isAvailable()) await CorvaneAutofill.begin({ apiBase })
  }

  async commit(): Promise<void> {
    if (isAvailable()) await CorvaneAutofill.commit()
  }

  async cancel(): Promise<void> {
    if (isAvailable()) await CorvaneAutofill.cancel()
  }
}
