import { inject, type InjectionKey, type Ref, shallowRef, watchEffect } from 'vue'
import type { KudosSummary } from '@/contract/social/social'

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
  let latest = 0
  watchEffect(async () => {
    const id = recordId() ?? null
    port.version()
    const request = ++latest
    const wantedId = port.available() ? id : null
    // Another record's kudos must not show, while those of the same record stay until newer ones arrive.
    if (wantedId !== askedId) summary.value = null
    askedId = wantedId
    if (wantedId === null) return
    try {
      const answer = await port.summary(wantedId)
      if (request === latest) summary.value = answer
    } catch {
      // The next version asks again.
    }
  })
  return summary
}
