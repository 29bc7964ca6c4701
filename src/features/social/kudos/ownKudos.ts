import { inject, type InjectionKey, onScopeDispose, type Ref, shallowRef, watchEffect } from 'vue'
import type { KudosSummary } from '@/contract/social/social'
import { Latest } from '@/foundation/async/latest'

/** Tells what kudos the person's own records have. */
export interface OwnKudosPort {
  /** Changes when summaries may have become out of date. */
  version(): unknown
  available(): boolean
  summary(recordId: number): Promise<KudosSummary | null>
}

export const ownKudos: InjectionKey<OwnKudosPort> = Symbol('own-kudos')

/** Null until the record's summary is there, and where there is none. */
export function useOwnKudosSummary(recordId: () => number | null | undefined): Readonly<Ref<KudosSummary | null>> {
  const summary = shallowRef<KudosSummary | null>(null)
  const port = inject(ownKudos, null)
  if (!port) return summary

  let askedId: number | null = null
  const latest = new Latest()
  onScopeDispose(() => latest.dispose())
  watchEffect(async () => {
    const id = recordId() ?? null
    port.version()
    const ticket = latest.take()
    const wantedId = port.available() ? id : null
    // Another record's kudos must not show, while those of the same record stay until newer ones arrive.
    if (wantedId !== askedId) summary.value = null
    askedId = wantedId
    if (wantedId === null) return
    try {
      const answer = await port.summary(wantedId)
      if (ticket.current) summary.value = answer
    } catch {
      // The next version asks again.
    }
  })
  return summary
}
