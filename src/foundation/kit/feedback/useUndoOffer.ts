import { onScopeDispose, shallowRef, type Ref } from 'vue'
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
  let timer: ReturnType<typeof setTimeout> | undefined

  function clear(): void {
    clearTimeout(timer)
    pending.value = null
  }
  function offer(value: Value): void {
    clear()
    pending.value = value
    timer = setTimeout(clear, undoOfferMilliseconds)
  }
  function undo(): void {
    const value = pending.value
    clear()
    if (value !== null) onUndo(value)
  }

  onScopeDispose(() => clearTimeout(timer), true)
  return { pending, offer, undo, clear }
}
