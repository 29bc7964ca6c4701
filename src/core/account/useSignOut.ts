import { text } from '@/core/locale/textAccess'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { useAccountController } from './accountController'

export function useSignOut(): () => Promise<void> {
  const account = useAccountController()
  const { state } = useCompanionStore()
  return async () => {
    try {
      await account.signOut()
    } catch {
      state.error = text('mobile.settings.signOutFailed')
      state.errorRecovery = null
    }
  }
}
