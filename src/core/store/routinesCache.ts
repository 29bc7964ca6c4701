import type { EntryKind } from '@/contract/exercises/exerciseFields'
import type { BuiltinRoutineRead, FieldDefinition, RoutineCommand, SavedRoutine } from '@/contract/workouts/routine'
import { VersionedCache } from '@/core/cache/versionedCache'
import type { RoutinesQuery } from '@/core/client/trainingOperations'

/** The exercises that a routine can hold, and the fields that each of their schemas records. */
export interface RoutineCatalogue {
  exercises: {
    exerciseCode: string
    label: string
    domainCode: string
    schemaCode: string
    entryKind: EntryKind
    variants: { code: string; label: string }[]
  }[]
  schemas: { schemaCode: string; fields: FieldDefinition[] }[]
}

export interface RoutinePage {
  routines: SavedRoutine[]
  builtIns?: BuiltinRoutineRead[]
  nextCursor: string | null
  /** Present when it was asked for. */
  catalogue?: RoutineCatalogue
}

export interface RoutinesRepository {
  loadRoutines: (query: RoutinesQuery) => Promise<RoutinePage>
  saveRoutine: <Answer>(command: RoutineCommand) => Promise<Answer>
}

/** Shares the routine pages, and asks for the large catalogue only with the first of them. */
export class RoutinesCache {
  private seen: unknown
  private catalogueSeen: unknown
  private generation = 0
  private catalogue: Promise<RoutineCatalogue> | null = null
  private readonly pages = new VersionedCache((query: RoutinesQuery) => this.readPage(query))

  constructor(
    private readonly repository: RoutinesRepository,
    private readonly version: () => unknown = () => undefined,
    private readonly catalogueVersion: () => unknown = version,
  ) {
    this.seen = version()
    this.catalogueSeen = catalogueVersion()
  }

  async loadRoutines({ catalogue: withCatalogue, ...query }: RoutinesQuery): Promise<RoutinePage> {
    for (;;) {
      this.reconcile()
      const { generation } = this
      const page = await this.pages.load(query)
      const catalogue = withCatalogue && this.catalogue ? { catalogue: await this.catalogue } : {}
      if (generation === this.generation && this.isCurrent()) return { ...page, ...catalogue }
    }
  }

  async saveRoutine<Answer>(command: RoutineCommand): Promise<Answer> {
    try {
      return await this.repository.saveRoutine<Answer>(command)
    } finally {
      this.invalidate()
    }
  }

  async loadCatalogue(): Promise<RoutineCatalogue> {
    for (;;) {
      this.reconcile()
      const held = this.catalogue
      if (held) {
        const catalogue = await held
        if (held === this.catalogue && this.isCurrent()) return catalogue
      } else await this.loadRoutines({ catalogue: true })
    }
  }

  invalidate(): void {
    this.catalogue = null
    this.forgetPages()
  }

  /** Forgets what the current versions have made stale. */
  reconcile(): void {
    if (this.isCurrent()) return
    if (this.catalogueVersion() !== this.catalogueSeen) this.catalogue = null
    this.forgetPages()
  }

  private isCurrent(): boolean {
    return this.version() === this.seen && this.catalogueVersion() === this.catalogueSeen
  }

  private forgetPages(): void {
    this.generation += 1
    this.seen = this.version()
    this.catalogueSeen = this.catalogueVersion()
    this.pages.invalidate()
  }

  private async readPage(query: RoutinesQuery): Promise<RoutinePage> {
    if (this.catalogue) {
      await this.catalogue
      return this.repository.loadRoutines(query)
    }
    const page = this.repository.loadRoutines({ ...query, catalogue: true })
    const catalogue = page.then((answer) => {
      if (!answer.catalogue) throw new Error('The routines read left out the catalogue.')
      return answer.catalogue
    })
    this.catalogue = catalogue
    try {
      await catalogue
    } catch (error) {
      if (this.catalogue === catalogue) this.catalogue = null
      throw error
    }
    return page
  }
}
