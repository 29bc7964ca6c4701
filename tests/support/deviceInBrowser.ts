import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { companionDatabaseName, stateObjectStore, type StoredEntry } from '@/core/cache/companionDatabase'
import { builtPages } from './appUnderTest'

/** Without a network the page's own files still load, as they do on a phone. */
export async function goOffline(page: Page): Promise<void> {
  const isOwnFile = ({ pathname }: URL) => !pathname.startsWith('/api/')
  await page.context().route(isOwnFile, (route) => {
    const { pathname } = new URL(route.request().url())
    return route.fulfill({ path: join(builtPages, pathname === '/' ? 'index.html' : pathname) })
  })
  await page.context().setOffline(true)
}

/** Everything in the app's database, or the entries whose key begins in a certain way. */
export function storedEntries(page: Page, prefix = ''): Promise<StoredEntry[]> {
  return page.evaluate(
    ({ name, store, from }) =>
      new Promise<StoredEntry[]>((resolve) => {
        const opening = indexedDB.open(name)
        opening.onsuccess = () => {
          const entries = opening.result.transaction(store).objectStore(store)
          const reading = entries.getAll(IDBKeyRange.bound(from, `${from}\uffff`))
          reading.onsuccess = () => resolve(reading.result)
          opening.result.close()
        }
      }),
    { name: companionDatabaseName, store: stateObjectStore, from: prefix },
  )
}

/** How many unsent commands are safe on the device: a tick shows a moment before it is. */
export async function keptCommands(page: Page): Promise<number> {
  const entries = await storedEntries(page, '["pending-account"')
  return entries.flatMap(({ pendingCommands }) => pendingCommands).length
}
