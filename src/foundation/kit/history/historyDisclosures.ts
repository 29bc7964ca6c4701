/*
 * Shares one reactive map of open records from a history down to its descendants by provide and
 * inject, with a separate key for each mode.
 */
import { inject, provide, shallowReactive, type InjectionKey, type Ref } from 'vue'

/** Which records of a history are open, remembered apart for browsing and for searching. */
export interface HistoryDisclosures {
  readonly searching: Readonly<Ref<boolean>>
  readonly opened: Map<string, boolean>
}

export const historyDisclosures: InjectionKey<HistoryDisclosures> = Symbol('history-disclosures')

/**
 * Record 12 has the keys `browse:12` and `search:12`.
 */
export const disclosureStateKey = (recordKey: string, searching: boolean): string =>
  `${searching ? 'search' : 'browse'}:${recordKey}`

export function provideHistoryDisclosures(searching: Readonly<Ref<boolean>>): { reveal(recordKey: string): void } {
  const opened = shallowReactive(new Map<string, boolean>())
  provide(historyDisclosures, { searching, opened })
  return {
    reveal(recordKey) {
      // Opens it for browsing only; a search keeps its own state.
      opened.set(disclosureStateKey(recordKey, false), true)
    },
  }
}

export function useHistoryDisclosures(): HistoryDisclosures | undefined {
  return inject(historyDisclosures, undefined)
}
