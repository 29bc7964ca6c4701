/*
 * Times saving the largest snapshot, first with one catalogue version throughout, then with a new
 * version for each save. Importing the in-memory IndexedDB comes first, because Node has none of
 * its own for the cache to open.
 */
import 'fake-indexeddb/auto'
import { SnapshotCache } from '@/core/cache/snapshotCache'
import { SnapshotWriter } from '@/core/cache/snapshotWriter'
import { type Cost, timeOf } from '../cost'
import { fullSnapshot } from '../fullSnapshot'

export default async function (): Promise<readonly Cost[]> {
  const snapshot = fullSnapshot()
  const writer = new SnapshotWriter(new SnapshotCache('device', false, 'server'))
  let saves = 0
  // Only the version differs between saves; the rest of the snapshot is the same object contents.
  const save = (exerciseCatalogueVersion: string) =>
    writer.save({
      cacheVersion: 2,
      bootstrap: { ...snapshot, exerciseCatalogueVersion },
      pendingCommands: [],
      confirmationIssues: [],
    })
  return [
    { what: 'Storing the largest snapshot', value: await timeOf(() => save('same')), unit: 'ms' },
    {
      what: '… with a new exercise catalogue',
      value: await timeOf(() => save(String(++saves))),
      unit: 'ms',
    },
  ]
}
