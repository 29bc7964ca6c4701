import { StorageJournal } from './storageJournal'

export type DeviceStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>

/** Asked anew at every access, so that a storage that is out of reach fails only that access. */
export type StorageSource = () => DeviceStorage | undefined

function reach<Name extends 'localStorage' | 'sessionStorage' | 'indexedDB'>(
  name: Name,
): (typeof globalThis)[Name] | undefined {
  try {
    return globalThis[name]
  } catch {
    // A browser that forbids storage throws on the mere look at it.
    return undefined
  }
}

let journal: StorageJournal | undefined

/** What this device keeps between visits; nothing where the person has forbidden it. */
export const deviceStorage: StorageSource = () => {
  const storage = reach('localStorage')
  if (!storage || !reach('indexedDB')) return storage
  if (journal?.storage !== storage) journal = new StorageJournal(storage)
  return journal
}

/** The keys of all that it keeps. */
export function storedKeys(): string[] {
  try {
    return Object.keys(reach('localStorage') ?? {})
  } catch {
    return []
  }
}

/**
 * Brings back, once, what the browser had no time to write, and waits for it no longer than `patience`. To be called
 * before anything is stored; never fails.
 */
export async function recoverDeviceStorage(patience?: number): Promise<void> {
  const storage = deviceStorage()
  if (storage instanceof StorageJournal) await storage.recover(patience)
}

/** What this tab keeps across a reload, and no longer. */
export const tabStorage: StorageSource = () => reach('sessionStorage')
