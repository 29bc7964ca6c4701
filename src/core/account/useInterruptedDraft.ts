import { inject, onBeforeUnmount } from 'vue'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { type Shape, storedValue } from '@/foundation/storage/storedValue'
import { AccountControllerKey } from './accountController'

/**
 * What somebody is writing while their session ends unasked, as by a new password elsewhere, waits on this device for
 * the same person. `written` answers nothing when there is nothing to keep. The returned function takes it back, once.
 */
export function useInterruptedDraft<Draft>(
  name: string,
  shape: Shape<Draft>,
  written: () => Draft | undefined,
): () => Draft | undefined {
  const account = inject(AccountControllerKey, null)
  const store = inject(CompanionStoreKey, null)
  const owner = store?.state.bootstrap?.account.id
  const stored = storedValue(account && owner && `interrupted:${name}:${account.sessionKey(owner)}`, shape)

  onBeforeUnmount(() => {
    const draft = account?.cutOff ? written() : undefined
    if (draft !== undefined) stored.write(draft)
  })

  return () => {
    const draft = stored.read()
    if (draft !== undefined) stored.remove()
    return draft
  }
}
