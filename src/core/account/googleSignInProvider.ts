/*
 * Gets a Google credential through a native plugin, on Android only. Whatever goes wrong while
 * signing in leaves as an ExternalSignInError that is either cancelled or unavailable, so callers
 * need not know the plugin's own errors.
 */
import { Capacitor } from '@capacitor/core'
import { CorvaneGoogleSignIn } from '@/core/native/corvaneGoogleSignIn'
import { isAndroidPlatform } from '@/core/native/platform'
import { ExternalSignInError } from './externalSignInError'

/** An account elsewhere that the phone can vouch for. */
export interface ExternalProvider {
  readonly id: string
  readonly available: boolean
  credential(clientId: string, nonce: string): Promise<string>
}

/**
 * Checks the code property rather than a class, since a rejection may be any value.
 */
const isCancelled = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error && error.code === 'cancelled'

export class GoogleSignInProvider implements ExternalProvider {
  readonly id = 'google'

  get available(): boolean {
    return isAndroidPlatform() && Capacitor.isPluginAvailable('CorvaneGoogleSignIn')
  }

  async credential(clientId: string, nonce: string): Promise<string> {
    let credential: unknown
    try {
      credential = (await CorvaneGoogleSignIn.signIn({ clientId, nonce })).credential
    } catch (error) {
      throw new ExternalSignInError(isCancelled(error) ? 'cancelled' : 'unavailable')
    }
    // A missing or empty credential counts as unavailable, so it never reaches the server.
    if (typeof credential !== 'string' || !credential) throw new ExternalSignInError('unavailable')
    return credential
  }

  async clear(): Promise<void> {
    // Without the plugin there is nothing to clear, so this resolves quietly.
    if (this.available) await CorvaneGoogleSignIn.clear()
  }
}
