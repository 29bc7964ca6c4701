import { describe, expect, it, vi } from 'vitest'
import type { RoutinesQuery } from '@/contract/operations/training'
import type { SavedRoutine } from '@/contract/workouts/routine'
import type { RoutinePage } from '@/contract/workouts/routinePage'
import { RoutinesCache } from './routinesCache'

const catalogue = { exercises: [], schemas: [] }

function cacheOver() {
  const server = { snapshot: {}, failing: false }
  const loadRoutines = vi.fn(async (query: RoutinesQuery): Promise<RoutinePage> => {
    if (server.failing) throw new Error('unreachable')
    // The cursor repeats the search text, so a test can tell which query a page answers. The
    // catalogue comes only when it is asked for, as the cache relies on.
    return { routines: [], nextCursor: query.search ?? null, ...(query.catalogue && { catalogue }) }
  })
  const saveRoutine = vi.fn<() => Promise<never>>().mockRejectedValue(new Error('The routine was changed.'))
  const cache = new RoutinesCache({ loadRoutines, saveRoutine }, () => server.snapshot)
  return { server, loadRoutines, cache }
}

describe('RoutinesCache', () => {
  it('asks for the catalogue with the first page only, and once for each page', async () => {
    const { cache, loadRoutines } = cacheOver()
    await cache.loadRoutines({ search: 'legs' })
    // Served from the first read: the page is held, and the catalogue came with it though the
    // first caller hadn't asked.
    await cache.loadRoutines({ search: 'legs', catalogue: true })
    const page = await cache.loadRoutines({ search: 'arms', catalogue: true })
    expect(page).toEqual({ routines: [], nextCursor: 'arms', catalogue })
    expect(await cache.loadCatalogue()).toBe(catalogue)
    expect(loadRoutines.mock.calls).toEqual([[{ search: 'legs', catalogue: true }], [{ search: 'arms' }]])
  })

  it('reads again what a new snapshot has overtaken', async () => {
    const { cache, server, loadRoutines } = cacheOver()
    loadRoutines.mockImplementationOnce(async () => {
      // The snapshot changes while the read is under way, so the page with the cursor `overtaken`
      // must be dropped and read again.
      server.snapshot = {}
      return { routines: [], nextCursor: 'overtaken', catalogue }
    })
    expect(await cache.loadRoutines({})).toMatchObject({ nextCursor: null })
    expect(loadRoutines).toHaveBeenCalledTimes(2)
    // The second read brought a catalogue too, so this needs no third.
    expect(await cache.loadCatalogue()).toBe(catalogue)
    expect(loadRoutines).toHaveBeenCalledTimes(2)
  })

  it('opens a routine of a list that was read when the server is out of reach, but not one that it refuses', async () => {
    const { cache, server, loadRoutines } = cacheOver()
    const routine = { routineId: 7, title: 'Legs' } as SavedRoutine
    loadRoutines.mockResolvedValueOnce({ routines: [routine], nextCursor: null, catalogue })
    await cache.loadRoutines({})
    server.failing = true
    expect(await cache.loadRoutines({ routineId: 7, catalogue: true })).toMatchObject({
      routines: [routine],
      catalogue,
    })
    // A new snapshot drops the pages and the catalogue but not the routines seen in lists, so
    // routine 7 still opens.
    server.snapshot = {}
    expect(await cache.loadRoutines({ routineId: 7 })).toMatchObject({ routines: [routine] })
    // Routine 8 was in no list, so the error reaches the caller.
    await expect(cache.loadRoutines({ routineId: 8 })).rejects.toThrow('unreachable')
    // `refused` marks an answer from the server, unlike a lost connection: the held copy must not
    // hide that the routine is gone.
    loadRoutines.mockRejectedValueOnce(Object.assign(new Error('deleted'), { refused: true }))
    await expect(cache.loadRoutines({ routineId: 7 })).rejects.toThrow('deleted')
  })

  it('asks for everything again after a save, also a failed one, and makes do with the last catalogue meanwhile', async () => {
    const { cache, server, loadRoutines } = cacheOver()
    await cache.loadCatalogue()
    const command = { action: 'delete', requestId: crypto.randomUUID(), routineId: 1, expectedVersion: 1 } as const
    await expect(cache.saveRoutine(command)).rejects.toThrow('The routine was changed.')
    server.failing = true
    // The read fails, and the catalogue from before the save steps in. Pages have no such
    // fallback, as the next line shows.
    expect(await cache.loadCatalogue()).toBe(catalogue)
    await expect(cache.loadRoutines({})).rejects.toThrow('unreachable')
    server.failing = false
    expect(await cache.loadCatalogue()).toBe(catalogue)
    // One read at the start, two that failed and one after the server came back.
    expect(loadRoutines).toHaveBeenCalledTimes(4)
  })
})
