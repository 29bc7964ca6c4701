/*
 * Provides a sign-out action for the screens: a rejected `signOut` becomes a failure message, so
 * the caller has no rejection to handle.
 */
import { text } from '@/core/locale/textAccess'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { useAccountController } from './accountController'

export function useSignOut(): () => Promise<void> {
  const account = useAccountController()
  const { messages } = useCompanionStore()
  return async () => {
    try {
      await account.signOut()
    } catch {
      messages.showFailure(text('mobile.settings.signOutFailed'))
    }
  }
}
