import { computed, shallowReactive, type WritableComputedRef } from 'vue'
import { RequestIds } from '@/foundation/async/requestIds'

/** They outlive the screens on which they were begun. Another account starts with a new page. */
const unsent = shallowReactive(new Map<string, string>())
/** One that may have arrived is posted again under its id. */
const requestIds = new Map<string, RequestIds>()

export function useUnsentComment(
  subject: string,
  initial = '',
): { body: WritableComputedRef<string>; ids: RequestIds; forget: () => void } {
  const ids = requestIds.get(subject) ?? new RequestIds()
  requestIds.set(subject, ids)
  return {
    body: computed({ get: () => unsent.get(subject) ?? initial, set: (text) => unsent.set(subject, text) }),
    ids,
    forget() {
      unsent.delete(subject)
      ids.forget()
    },
  }
}

/** Adds a text that has lost its place to another; false when there was none. */
export function moveUnsentComment(from: string, to: string): boolean {
  const text = unsent.get(from)?.trim()
  unsent.delete(from)
  if (!text) return false
  unsent.set(to, [unsent.get(to)?.trim(), text].filter(Boolean).join('\n'))
  return true
}
