import { computed, getCurrentInstance, onScopeDispose, watch, watchEffect } from 'vue'
import { Loader } from './loader'
import { usePageRefresh } from './pageRefresh'

export interface LoaderOptions {
  /** What is being read, such as a record's id. When it changes, the old answer goes at once. */
  readonly key?: () => string | number | null | undefined
  /** Changes with the data on the server, as the store's read version does. The old answer stays meanwhile. */
  readonly version?: () => unknown
  /** While false nothing is read, as for a closed dialog or a tab that is not shown. */
  readonly enabled?: () => boolean
  /** Hears of each failure of the newest read, to report it. */
  readonly onError?: (error: unknown) => void
}

/**
 * Reads at once, on a page refresh, after a failure when the connection returns, and whenever something changes that
 * `read` looked at before its first `await`. Late answers are dropped and their signal is aborted.
 */
export function useLoader<Data>(
  read: (signal: AbortSignal) => Data | Promise<Data>,
  options: LoaderOptions = {},
): Loader<Data> {
  const key = computed(() => options.key?.())
  const version = computed(() => options.version?.())
  const enabled = computed(() => options.enabled?.() ?? true)
  const loader = new Loader(read, () => enabled.value)

  const { onError } = options
  if (onError)
    watch(
      () => loader.error,
      (error) => loader.failed && onError(error),
      { flush: 'sync' },
    )

  let shownKey = key.value
  watchEffect(() => {
    if (key.value !== shownKey) loader.set(undefined)
    shownKey = key.value
    if (!enabled.value) return
    void version.value
    void loader.reload()
  })
  if (getCurrentInstance()) usePageRefresh(() => enabled.value && loader.reload())
  onScopeDispose(() => loader.dispose())
  return loader
}
