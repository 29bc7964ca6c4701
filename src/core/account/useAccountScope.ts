import { computed, type ComputedRef } from 'vue'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { useAccountController } from './accountController'

/** Names the signed-in account on this device, for what is stored for it; nothing while no account is loaded. */
export function useAccountScope(): ComputedRef<string | undefined> {
  const account = useAccountController()
  const { state } = useCompanionStore()
  return computed(
    () =>
      (state.bootstrap &&
        JSON.stringify([account.credential?.apiBase ?? account.apiBase(), state.bootstrap.account.id])) ||
      undefined,
  )
}
