import { useEventListener, useIntervalFn } from '@vueuse/core'
import { readonly, ref, type Ref } from 'vue'
import { realtimeTimings } from '@/contract/sync/realtime'
import { formatZonedDate } from '@/foundation/dates/dayKeys'

/** The current time in epoch milliseconds; it moves on until the calling scope ends, but not while nobody can see it. */
export function useNow(interval = 60_000): Readonly<Ref<number>> {
  const now = ref(0)
  const read = () => void (now.value = Date.now())
  const { pause, resume } = useIntervalFn(read, interval, { immediate: false })
  const follow = () => {
    read()
    if (document.hidden) pause()
    else resume()
  }
  follow()
  useEventListener(document, 'visibilitychange', follow)
  return readonly(now)
}

/** All instants in epoch milliseconds. A snapshot of an earlier day is stale, however young it is. */
export function snapshotFresh(
  acceptedAt: number,
  timeZone: string | undefined,
  now: number,
  serverTime = acceptedAt,
): boolean {
  const age = now - acceptedAt
  return (
    age >= 0 &&
    age < realtimeTimings.snapshotStaleAfter &&
    formatZonedDate(serverTime, timeZone) === formatZonedDate(now, timeZone)
  )
}
