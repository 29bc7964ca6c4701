import { type DBSchema, type IDBPDatabase, openDB } from 'idb'
import type { DeviceStorage } from './deviceStorage'

interface Change {
  readonly key: string
  /** Null for an entry that was removed. */
  readonly text: string | null
  readonly at: number
}

interface Schema extends DBSchema {
  changes: { key: string; value: Change; indexes: { at: number } }
}

/** When the storage was last changed, kept in the storage itself. */
const lastChangeKey = 'corvane-last-change'
/** When each entry was changed while the journal could not be read yet. It outlasts a page that ends before that. */
const changedMeanwhileKey = 'corvane-changed-meanwhile'
const keptMilliseconds = 86_400_000

/**
 * A browser holds what is stored in memory, and writes it to the disk seconds later, or a minute where much is stored.
 * When the system ends it, that is lost. The journal has each change at once, in a database, and gives back at the next
 * start what the storage lacks.
 */
export class StorageJournal implements DeviceStorage {
  private readonly unwritten = new Map<string, Change>()
  private changedMeanwhile: Readonly<Record<string, number>> = {}
  private isWriting = false
  private recovery: Promise<void> | undefined
  private isRecovered = false
  private opened: Promise<IDBPDatabase<Schema>> | undefined

  constructor(readonly storage: DeviceStorage) {}

  getItem(key: string): string | null {
    return this.storage.getItem(key)
  }

  setItem(key: string, text: string): void {
    this.storage.setItem(key, text)
    this.note(key, text)
  }

  removeItem(key: string): void {
    this.storage.removeItem(key)
    this.note(key, null)
  }

  /**
   * To be called before anything is stored. What the journal tells only after `patience` is given back then, or at the
   * next start. Without its database the storage is as good as any other.
   */
  async recover(patience = 1000): Promise<void> {
    this.recovery ??= this.giveBack()
    if (this.isRecovered) return
    let timer: ReturnType<typeof setTimeout> | undefined
    const waited = new Promise((resolve) => (timer = setTimeout(resolve, patience)))
    await Promise.race([this.recovery, waited])
    clearTimeout(timer)
  }

  private async giveBack(): Promise<void> {
    try {
      const known = this.lastChange()
      this.changedMeanwhile = JSON.parse(this.storage.getItem(changedMeanwhileKey) ?? '{}')
      // Nothing was ever written, or somebody has emptied the storage and wants it so.
      if (known > 0) this.apply(await this.changesAfter(known))
      const latest = Math.max(...Object.values(this.changedMeanwhile))
      if (latest > this.lastChange()) this.storage.setItem(lastChangeKey, String(latest))
      this.storage.removeItem(changedMeanwhileKey)
      this.isRecovered = true
    } catch {
      // No database, or no room for what was lost. The next start tries again.
    }
  }

  private apply(changes: readonly Change[]): void {
    for (const { key, text, at } of changes) {
      // Changed here since, or given back by another window.
      if (at <= Math.max(this.changedMeanwhile[key] ?? 0, this.lastChange())) continue
      if (text === null) this.storage.removeItem(key)
      else this.storage.setItem(key, text)
      this.storage.setItem(lastChangeKey, String(Math.max(at, this.lastChange())))
    }
    // As if another window had written it: screens may be open that have read what was there before.
    if (changes.length > 0) globalThis.dispatchEvent?.(new Event('storage'))
  }

  private lastChange(): number {
    return Number(this.storage.getItem(lastChangeKey) ?? 0)
  }

  private note(key: string, text: string | null): void {
    const at = Math.max(
      Date.now(),
      ...[this.lastChange(), ...Object.values(this.changedMeanwhile)].map((last) => last + 1),
    )
    this.unwritten.set(key, { key, text, at })
    void this.write()
    try {
      // After the change: a browser that ends in between has to get it back.
      if (this.isRecovered) return this.storage.setItem(lastChangeKey, String(at))
      this.changedMeanwhile = { ...this.changedMeanwhile, [key]: at }
      this.storage.setItem(changedMeanwhileKey, JSON.stringify(this.changedMeanwhile))
    } catch {
      // The storage is full. The next start stores the same once more.
    }
  }

  private async write(): Promise<void> {
    if (this.isWriting) return
    this.isWriting = true
    try {
      const database = await this.open()
      while (this.unwritten.size > 0) {
        const changes = [...this.unwritten.values()]
        this.unwritten.clear()
        const { store, done } = database.transaction('changes', 'readwrite', { durability: 'relaxed' })
        const written = changes.map((change) => store.put(change))
        // Asked for after the new ones are in place: the rest has long been on the disk.
        const old = store.index('at').getAllKeys(IDBKeyRange.upperBound(Date.now() - keptMilliseconds))
        const forgotten = old.then((keys) => Promise.all(keys.map((key) => store.delete(key))))
        await Promise.all([...written, forgotten, done])
      }
    } catch {
      // The storage has the change too, and as a rule the time to write it.
      this.opened = undefined
    } finally {
      this.isWriting = false
    }
  }

  /** Oldest first. */
  private async changesAfter(known: number): Promise<Change[]> {
    return (await this.open()).getAllFromIndex('changes', 'at', IDBKeyRange.lowerBound(known, true))
  }

  private open(): Promise<IDBPDatabase<Schema>> {
    this.opened ??= openDB<Schema>('corvane-storage', 1, {
      upgrade: (database) => void database.createObjectStore('changes', { keyPath: 'key' }).createIndex('at', 'at'),
    })
    return this.opened
  }
}
