import { inject, onActivated, onDeactivated, onScopeDispose, type InjectionKey } from 'vue'

export type PageReader = () => unknown

export const pageRefresh: InjectionKey<PageRefreshRegistry> = Symbol('pageRefresh')

/** Where the views on screen leave the reloads that one pull to refresh starts. */
export class PageRefreshRegistry {
  private readonly readers = new Set<PageReader>()

  register(reader: PageReader): () => void {
    this.readers.add(reader)
    return () => {
      this.readers.delete(reader)
    }
  }

  /** Starts all readers at once; fails with the first failure while the others run to their end. */
  async refresh(): Promise<void> {
    await Promise.all([...this.readers].map(async (reader) => reader()))
  }
}

/** Registers a view's own reload for as long as the view is shown. */
export function usePageRefresh(reader: PageReader): void {
  const registry = inject(pageRefresh, undefined)
  if (!registry) return
  let unregister: (() => void) | undefined
  const start = () => {
    unregister ??= registry.register(reader)
  }
  const stop = () => {
    unregister?.()
    unregister = undefined
  }
  start()
  onActivated(start)
  onDeactivated(stop)
  onScopeDispose(stop)
}
