/*
 * Plays through crashes in which the browser loses what it had not yet written to the disk, and
 * checks what the journal gives back. `SlowStorage` stands for the browser's storage, and a copy
 * of its entries taken at some moment is the disk that survives. Restarting from such a copy, with
 * the same database, is the crash. Changes reach the database asynchronously, so a test waits for
 * `settled` before it restarts and relies on them.
 */
import 'fake-indexeddb/auto'
import { IDBFactory } from 'fake-indexeddb'
import { openDB } from 'idb'
import { beforeEach, expect, it, vi } from 'vitest'
import { StorageJournal } from './storageJournal'

/** What the browser holds in memory, and what of it is on the disk. */
class SlowStorage {
  readonly entries: Map<string, string>
  /**
   * Copied, so that later changes to the entries leave the disk as it was.
   */
  constructor(readonly disk: ReadonlyMap<string, string> = new Map()) {
    this.entries = new Map(disk)
  }
  getItem = (key: string) => this.entries.get(key) ?? null
  setItem = (key: string, text: string) => void this.entries.set(key, text)
  removeItem = (key: string) => void this.entries.delete(key)
  /** After a crash, with what was on the disk at some moment. */
  static async restarted(disk: ReadonlyMap<string, string>) {
    const storage = new SlowStorage(disk)
    const journal = new StorageJournal(storage)
    await journal.recover()
    return { storage, journal }
  }
}

const settled = () => new Promise((resolve) => setTimeout(resolve, 50))
// Each test begins with an empty database, which all restarts within it share.
beforeEach(() => vi.stubGlobal('indexedDB', new IDBFactory()))

it('gives back what the browser had no time to write, and nothing older than it has written', async () => {
  const { storage, journal } = await SlowStorage.restarted(new Map())
  journal.setItem('sets', '1')
  journal.setItem('draft', 'half')
  journal.setItem('theme', 'dark')
  // The copy includes the time of the last change, so only the three changes below count as lost.
  const disk = new Map(storage.entries)
  journal.setItem('sets', '2')
  journal.setItem('sets', '3')
  journal.removeItem('draft')
  await settled()
  // Not through the journal, as by another version of the app.
  disk.set('theme', 'light')

  const next = await SlowStorage.restarted(disk)
  const found = ['sets', 'draft', 'theme'].map((key) => next.journal.getItem(key))
  expect(found).toEqual(['3', null, 'light'])
  // Whatever was given back can be lost once more before it is on the disk.
  expect((await SlowStorage.restarted(disk)).journal.getItem('sets')).toBe('3')
  // Recovery has also moved the time of the last change forward, so the journal's '3' is no longer
  // newer and '4' stays.
  const whole = new Map(next.storage.entries).set('sets', '4')
  expect((await SlowStorage.restarted(whole)).journal.getItem('sets')).toBe('4')
})

/** Another transaction keeps the database busy until the returned function is called. */
async function slowDatabase(): Promise<() => Promise<void>> {
  const database = await openDB('corvane-storage')
  // Transactions that write to the same store run one after another. This one stays open as long
  // as it has requests to wait for, hence the loop of reads.
  const { store } = database.transaction('changes', 'readwrite')
  let isHeld = true
  const holding = (async () => {
    while (isHeld) await store.get('nothing')
  })()
  return async () => {
    isHeld = false
    await holding
    await settled()
  }
}

it('gives back late what the database tells late, at the next start at the latest, and over nothing newer', async () => {
  const { storage, journal } = await SlowStorage.restarted(new Map())
  journal.setItem('theme', 'dark')
  const disk = new Map(storage.entries)
  for (const key of ['sets', 'notes']) journal.setItem(key, 'done')
  await settled()

  const answer = await slowDatabase()
  const second = new SlowStorage(disk)
  const slow = new StorageJournal(second)
  // Gives up waiting after 10 ms, while the recovery itself goes on and finishes once the database
  // answers.
  await slow.recover(10)
  slow.setItem('notes', 'newer')
  expect(['sets', 'notes'].map((key) => slow.getItem(key))).toEqual([null, 'newer'])
  // This page ends before the answer comes, and what it has changed is on the disk only.
  const killed = new Map(second.entries)
  await answer()
  expect(['sets', 'notes'].map((key) => slow.getItem(key))).toEqual(['done', 'newer'])

  const database = await openDB('corvane-storage')
  // Puts the older text back into the journal, as if 'newer' had never got there. With + 2 it is
  // later than the disk's last change and would be given back, were it not for the time noted for
  // 'notes' during the wait.
  await database.put('changes', { key: 'notes', text: 'done', at: Number(disk.get('corvane-last-change')) + 2 })
  const { journal: last } = await SlowStorage.restarted(killed)
  expect(['sets', 'notes'].map((key) => last.getItem(key))).toEqual(['done', 'newer'])
})

it('forgets after a day what the browser has long written, and nothing newer', async () => {
  const { journal } = await SlowStorage.restarted(new Map())
  const clock = vi.spyOn(Date, 'now').mockReturnValue(1_000)
  for (const key of ['sets', 'draft']) journal.setItem(key, 'old')
  await settled()
  // More than a day later: 100,000,000 - 86,400,000 leaves 13,600,000 as the limit, and 'draft'
  // from about 1,000 falls below it. 'sets' has been replaced by then and stays.
  clock.mockReturnValue(100_000_000)
  journal.setItem('sets', 'new')
  await settled()
  clock.mockRestore()
  // A last change of 1 makes the journal give back all it still has. Without that entry, as below,
  // the storage counts as emptied and gets nothing.
  const next = await SlowStorage.restarted(new Map([['corvane-last-change', '1']]))
  expect(['sets', 'draft'].map((key) => next.journal.getItem(key))).toEqual(['new', null])
  const emptied = await SlowStorage.restarted(new Map())
  expect(emptied.journal.getItem('sets')).toBeNull()
})

it('leaves the storage as it is where the database never answers', async () => {
  // A request that never fires an event, so recovery ends only by its patience.
  vi.stubGlobal('indexedDB', { open: () => new EventTarget() })
  const { journal } = await SlowStorage.restarted(new Map([['sets', '1']]))
  journal.setItem('sets', '2')
  expect(journal.getItem('sets')).toBe('2')
})
