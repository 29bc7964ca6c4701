/*
 * Checks the order in which the favourites store reads, writes and takes back changes, against a
 * server that answers only on request. Each test queues calls by using the store, then lets the
 * answers go one at a time and looks at the store in between. The answers leave in the order the
 * calls arrived, so the number of releases in a test decides which state it sees.
 */
import { computed } from 'vue'
import { describe, expect, it, vi } from 'vitest'
import { type Favorite, type FavoriteChange, FavoritesStore } from './favoritesStore'

/** A server whose answers the test lets go one by one. */
function serverWith(stored: Favorite[]) {
  const waiting: (() => void)[] = []
  const answer = <Value>(produce: () => Value) =>
    new Promise<Value>((resolve, reject) => {
      // The result is worked out on release, not on the call, so a test can still switch failing
      // on or off while a request is waiting.
      waiting.push(() => {
        try {
          resolve(produce())
        } catch (error) {
          reject(error)
        }
      })
    })
  const server = {
    favorites: stored,
    failing: false,
    list: vi.fn(() => {
      // Copied at the time of the call, so a list released late shows the server as it was before
      // later changes.
      const list = [...server.favorites]
      return answer(() => list)
    }),
    set: vi.fn(({ scope, code, favorite }: FavoriteChange) =>
      answer(() => {
        if (server.failing) throw new Error('offline')
        const others = server.favorites.filter((one) => one.scope !== scope || one.code !== code)
        server.favorites = favorite ? [...others, { scope, code }] : others
        return server.favorites
      }),
    ),
    async next() {
      // The store starts its requests in later microtasks, so the call may not have arrived yet
      // when a test asks for its answer.
      await expect.poll(() => waiting.length).toBeGreaterThan(0)
      waiting.shift()?.()
      // A timer runs after the pending promise callbacks, so the store has dealt with the answer
      // before the test goes on.
      await new Promise((resolve) => setTimeout(resolve))
    },
  }
  return server
}

const routines: Favorite[] = [
  { scope: 'routine', code: 'saved:4' },
  { scope: 'routine', code: 'builtin:push' },
  { scope: 'exercise', code: 'squat' },
]

describe('FavoritesStore', () => {
  it('reads the list on first use and tells its observers', async () => {
    const server = serverWith(routines)
    const store = new FavoritesStore(server)
    const codes = computed(() => store.codes('routine'))
    // The first look starts the read but gets the empty set at once; the computation runs again
    // when the list arrives.
    expect(codes.value).toEqual(new Set())
    await server.next()
    expect(codes.value).toEqual(new Set(['saved:4', 'builtin:push']))
    expect(server.list).toHaveBeenCalledOnce()
  })

  it('sends only the last of two quick changes', async () => {
    const server = serverWith([])
    const store = new FavoritesStore(server)
    store.toggle('exercise', 'squat')
    // Both changes are made before the first write starts. That write finds the second wish and
    // sends it, and the second write then finds nothing left to send.
    store.toggle('exercise', 'squat')
    await server.next()
    expect(server.set.mock.calls).toEqual([[{ scope: 'exercise', code: 'squat', favorite: false }]])
    expect(store.items.size).toBe(0)
  })

  it('takes a refused change back, but not the one made after it', async () => {
    const server = serverWith([])
    const store = new FavoritesStore(server)
    server.failing = true
    store.toggle('exercise', 'squat')
    await server.next()
    expect(store.items.size).toBe(0)
    expect(store.problem).toBeNull()

    store.toggle('exercise', 'squat')
    await expect.poll(() => server.set).toHaveBeenCalledTimes(2)
    // The write under way still wants the favourite. These two changes end at the same wish but
    // store a new object for it, so the refusal no longer belongs to the latest wish and takes
    // nothing back.
    store.toggle('exercise', 'squat')
    store.toggle('exercise', 'squat')
    await server.next()
    expect(store.items.size).toBe(1)
    server.failing = false
    await server.next()
    expect(store.items.size).toBe(1)
    expect(server.favorites).toHaveLength(1)
  })

  it('never lets a list read before a change undo it, nor a refused change hide the list', async () => {
    const server = serverWith(routines)
    const store = new FavoritesStore(server)
    const loaded = store.load()
    await expect.poll(() => server.list).toHaveBeenCalled()
    server.failing = true
    store.toggle('exercise', 'plank')
    // Releases the list asked for before the change. The store discards it and waits for its
    // writes. The next release refuses the change, and the last one answers the repeated read.
    await server.next()
    expect([...store.items]).toHaveLength(1)
    await server.next()
    await server.next()
    await loaded
    expect(store.codes('exercise')).toEqual(new Set(['squat']))
  })

  it('reads again after a failed read', async () => {
    const list = vi.fn<() => Promise<Favorite[]>>().mockRejectedValueOnce(new Error('offline'))
    list.mockResolvedValue(routines)
    const store = new FavoritesStore({ list, set: () => Promise.reject(new Error('unused')) })
    await store.load()
    expect(store.problem).toBe('favorites.loadFailed')
    await store.load()
    expect(store.has('exercise', 'squat')).toBe(true)
    expect(store.problem).toBeNull()
  })
})
