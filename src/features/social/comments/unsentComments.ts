import { computed, shallowReactive, type WritableComputedRef } from 'vue'

interface UnsentComment {
  readonly body?: string
  /** What was sent and may have arrived. Until that is known, only the same is sent again, under the same id. */
  readonly sent?: { readonly body: string; readonly requestId: string }
}

/** They outlive the screens on which they were begun. Another account starts with a new page. */
const unsent = shallowReactive(new Map<string, UnsentComment>())

export function useUnsentComment(
  subject: string,
  initial = '',
): {
  body: WritableComputedRef<string>
  sent: WritableComputedRef<UnsentComment['sent']>
  forget: () => void
} {
  const change = (changed: UnsentComment) => void unsent.set(subject, { ...unsent.get(subject), ...changed })
  return {
    body: computed({ get: () => unsent.get(subject)?.body ?? initial, set: (body) => change({ body }) }),
    sent: computed({ get: () => unsent.get(subject)?.sent, set: (sent) => change({ sent }) }),
    forget: () => void unsent.delete(subject),
  }
}

/** Adds a text that has lost its place to another; false when there was none. */
export function moveUnsentComment(from: string, to: string): boolean {
  const text = unsent.get(from)?.body?.trim()
  unsent.delete(from)
  if (!text) return false
  const other = unsent.get(to)
  unsent.set(to, { ...other, body: [other?.body?.trim(), text].filter(Boolean).join('\n') })
  return true
}
