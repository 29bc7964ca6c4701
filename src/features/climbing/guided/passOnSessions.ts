import type { GuidedSessionSubmission } from '@/contract/workouts/guidedSession'
import { storedKeys } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'

/** Practices and hangboard sessions that were saved without a connection, and left before it returned. Never fails. */
export async function passOnSessions(
  save: (submission: GuidedSessionSubmission) => Promise<unknown>,
  accountId: string | number,
): Promise<void> {
  const owned = ['guided', 'hangboarding'].map((owner) => `corvane-guided:${owner}:mobile:${accountId}:`)
  const unsent = storedKeys().filter(
    (key) => owned.some((start) => key.startsWith(start)) && storedText(key).read()?.includes('"locked":true'),
  )
  if (unsent.length === 0) return
  try {
    const { sendKeptSession } = await import('./guidedSessionDraft')
    for (const key of unsent) await sendKeptSession(key, save)
  } catch {
    // The next start or connection tries again.
  }
}
