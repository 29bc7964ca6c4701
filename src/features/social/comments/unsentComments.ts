import { computed, shallowReactive, type WritableComputedRef } from 'vue'

/** They outlive the screens on which they were begun. Another account starts with a new page. */
const unsent = shallowReactive(new Map<string, string>())

export function useUnsentComment(
  subject: string,
  initial = '',
): { body: WritableComputedRef<string>; forget: () => void } {
  return {
    body: computed({ get: () => unsent.get(subject) ?? initial, set: (text) => unsent.set(subject, text) }),
    forget: () => void unsent.delete(subject),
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
