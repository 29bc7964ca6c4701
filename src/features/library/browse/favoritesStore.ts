import { shallowReactive } from 'vue'

export interface Favorite {
  readonly scope: string
  readonly code: string
}
export interface FavoriteChange extends Favorite {
  readonly favorite: boolean
}

export interface FavoritesRepository {
  list: () => Promise<readonly Favorite[]>
  /** Answers the whole list after the change. It tells the person itself of a failure: not every page has a list. */
  set: (change: FavoriteChange) => Promise<readonly Favorite[]>
}

const separator = '\0'

export const favoriteKey = (scope: string, code: string): string => `${scope}${separator}${code}`

const keysOf = (favorites: readonly Favorite[]): ReadonlySet<string> =>
  new Set(favorites.map(({ scope, code }) => favoriteKey(scope, code)))

function withKey(keys: ReadonlySet<string>, key: string, included: boolean): ReadonlySet<string> {
  const changed = new Set(keys)
  if (included) changed.add(key)
  else changed.delete(key)
  return changed
}

interface State {
  items: ReadonlySet<string>
  problem: 'favorites.loadFailed' | null
}

/** The person's favourites: read on first use, changed at once, and sent to the server one change after another. */
export class FavoritesStore {
  private readonly state = shallowReactive<State>({ items: keysOf([]), problem: null })
  private wasRead = false
  private reading: Promise<void> | null = null
  /** The latest wish for each favourite whose write has not ended. */
  private readonly desired = new Map<string, FavoriteChange>()
  private writes: Promise<void> = Promise.resolve()
  private changes = 0

  constructor(private readonly repository: FavoritesRepository) {}

  get items(): ReadonlySet<string> {
    return this.state.items
  }

  /** The text for a last read that failed. After a first read, the list stays as it was without a word. */
  get problem(): State['problem'] {
    return this.state.problem
  }

  has(scope: string, code: string): boolean {
    void this.load()
    return this.items.has(favoriteKey(scope, code))
  }

  codes(scope: string): Set<string> {
    void this.load()
    const prefix = favoriteKey(scope, '')
    return new Set([...this.items].filter((key) => key.startsWith(prefix)).map((key) => key.slice(prefix.length)))
  }

  toggle(scope: string, code: string): void {
    const key = favoriteKey(scope, code)
    const favorite = !this.items.has(key)
    this.state.items = withKey(this.items, key, favorite)
    this.desired.set(key, { scope, code, favorite })
    this.changes += 1
    this.writes = this.writes.then(() => this.write(key))
  }

  refresh(): Promise<void> {
    this.reading = null
    return this.load()
  }

  /** Never fails; after a failed read the next use reads again. */
  load(): Promise<void> {
    this.reading ??= this.read()
    return this.reading
  }

  private async read(): Promise<void> {
    // The caller may be a computation, which must not change what it observes.
    await Promise.resolve()
    const { reading } = this
    try {
      const items = keysOf(await this.readSettled())
      if (reading !== this.reading) return
      this.state.items = items
      this.state.problem = null
      this.wasRead = true
    } catch {
      if (reading !== this.reading) return
      if (!this.wasRead) this.state.problem = 'favorites.loadFailed'
      this.reading = null
    }
  }

  /** A list that was read while something changed may lack the change: it is read again. */
  private async readSettled(): Promise<readonly Favorite[]> {
    for (;;) {
      const { changes } = this
      const list = await this.repository.list()
      if (changes === this.changes && this.desired.size === 0) return list
      await this.writes
    }
  }

  private async write(key: string): Promise<void> {
    const change = this.desired.get(key)
    // An earlier write of the same favourite has sent the latest wish already.
    if (!change) return
    try {
      const list = await this.repository.set(change)
      if (this.desired.get(key) === change) this.desired.delete(key)
      if (this.desired.size > 0) return
      this.state.items = keysOf(list)
      this.state.problem = null
    } catch {
      if (this.desired.get(key) === change) {
        this.desired.delete(key)
        this.state.items = withKey(this.items, key, !change.favorite)
      }
    }
  }
}
