import { registerPlugin } from '@capacitor/core'

export interface GoogleSignInPlugin {
  /** Fails with the code `cancelled` when the person closes the account list. */
  signIn(options: { clientId: string; nonce: string }): Promise<{ credential: string }>
  clear(): Promise<void>
}

export const CorvaneGoogleSignIn = registerPlugin<GoogleSignInPlugin>('CorvaneGoogleSignIn')
