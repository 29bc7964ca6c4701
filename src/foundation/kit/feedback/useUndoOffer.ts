import { useTimeoutFn } from '@vueuse/core'
import { shallowRef, type Ref } from 'vue'
import { undoOfferMilliseconds } from './removalController'

export interface UndoOffer<Value> {
  readonly pending: Readonly<Ref<Value | null>>
  offer(value: Value): void
  undo(): void
  clear(): void
}

/** Offers the latest removed value back for a few seconds; a new offer replaces the one before. */
export function useUndoOffer<Value>(onUndo: (value: Value) => void): UndoOffer<Value> {
  const pending = shallowRef<Value | null>(null)
  const expiry = useTimeoutFn(clear, undoOfferMilliseconds, { immediate: false })

  function clear(): void {
    expiry.stop()
    pending.value = null
  }
  function offer(value: Value): void {
    pending.value = value
    expiry.start()
  }
  function undo(): void {
    const value = pending.value
    clear()
    if (value !== null) onUndo(value)
  }

  return { pending, offer, undo, clear }
}
