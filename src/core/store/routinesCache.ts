/*
 * Keeps routine pages and one shared catalogue for as long as the versions given to the
 * constructor stay the same. A load first drops what is stale, then reads through the page cache,
 * and starts over if the versions moved or the cache was invalidated meanwhile. The first page
 * read brings the catalogue along, and later ones wait for it and leave it out. Routines seen in
 * lists and the last known catalogue outlive a new version, to fall back on when the server can't
 * be reached.
 */
import type { RoutinesQuery } from '@/contract/operations/training'
import type { RoutineCommand, RoutineSave, SavedRoutine } from '@/contract/workouts/routine'
import type { RoutineCatalogue, RoutineCommandResult, RoutinePage } from '@/contract/workouts/routinePage'
import { VersionedCache } from '@/core/cache/versionedCache'
import { Latest } from '@/foundation/async/latest'
import { isRefusal } from '@/foundation/async/refusal'

export interface RoutinesRepository {
  loadRoutines: (query: RoutinesQuery) => Promise<RoutinePage>
  saveRoutine: (command: RoutineCommand) => Promise<RoutineCommandResult>
}

/** Shares the routine pages, and asks for the large catalogue only with the first of them. */
export class RoutinesCache {
  /**
   * The versions under which the held pages and catalogue were read, compared by identity.
   */
  private seen: unknown
  private catalogueSeen: unknown
  private readonly latest = new Latest()
  private catalogue: Promise<RoutineCatalogue> | null = null
  /** The last one that was read, for when there is no connection. It hardly ever changes. */
  private knownCatalogue: RoutineCatalogue | undefined
  /**
   * Filled from the pages that were handed out, and emptied by `invalidate` but not by
   * `reconcile`.
   */
  private readonly listed = new Map<number, SavedRoutine>()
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
      // Taken before the read, so that a `forgetPages` during it is noticed below.
      const ticket = this.latest.join()
      const page = await this.pages.load(query).catch((error: unknown) => this.heldRoutine(query, error))
      // Looked up only after the page, since reading the page is what sets `catalogue`. It is null
      // again after a failed read, and then the last known one is used.
      const catalogue = withCatalogue ? { catalogue: (await this.catalogue) ?? this.knownCatalogue } : {}
      // The ticket tells of an invalidation, `isCurrent` of a version that changed without anyone
      // having called `reconcile` yet.
      if (!ticket.current || !this.isCurrent()) continue
      for (const routine of page.routines) this.listed.set(routine.routineId, routine)
      return { ...page, ...catalogue }
    }
  }

  async saveRoutine(command: RoutineCommand): Promise<RoutineCommandResult> {
    try {
      return await this.repository.saveRoutine(command)
    } finally {
      // After a failed save too: the failure may mean that the held routines are out of date.
      this.invalidate()
    }
  }

  async saveNewRoutine(routine: RoutineSave, requestId: string): Promise<SavedRoutine> {
    const answer = await this.saveRoutine({ action: 'save', routine, requestId })
    // The save itself has gone through by now, and the cache is already invalidated.
    if (!answer.routine) throw new Error('Saved routine was not returned.')
    return answer.routine
  }

  async loadCatalogue(): Promise<RoutineCatalogue> {
    try {
      return await this.currentCatalogue()
    } catch (error) {
      if (!this.knownCatalogue || isRefusal(error)) throw error
      return this.knownCatalogue
    }
  }

  private async currentCatalogue(): Promise<RoutineCatalogue> {
    for (;;) {
      this.reconcile()
      const held = this.catalogue
      if (held) {
        const catalogue = await held
        // Another catalogue may have taken its place during the wait; then the loop looks again.
        if (held === this.catalogue && this.isCurrent()) return catalogue
      } else await this.loadRoutines({ catalogue: true })
    }
  }

  invalidate(): void {
    // `knownCatalogue` stays, so `loadCatalogue` still has an answer if the next read fails.
    this.catalogue = null
    this.listed.clear()
    this.forgetPages()
  }

  /** Forgets what the current versions have made stale. */
  reconcile(): void {
    if (this.isCurrent()) return
    // With a catalogue version of its own, the large catalogue survives a change that touches only
    // the pages.
    if (this.catalogueVersion() !== this.catalogueSeen) this.catalogue = null
    this.forgetPages()
  }

  /**
   * A list that was read holds its routines whole, so one of them opens without the server as well. It does so under a
   * newer snapshot too: the list may have been read while the page was still starting.
   */
  private heldRoutine({ routineId }: RoutinesQuery, error: unknown): RoutinePage {
    const routine = routineId === undefined ? undefined : this.listed.get(routineId)
    if (!routine || isRefusal(error)) throw error
    return { routines: [routine], nextCursor: null }
  }

  private isCurrent(): boolean {
    return this.version() === this.seen && this.catalogueVersion() === this.catalogueSeen
  }

  private forgetPages(): void {
    // Loads under way must lose their tickets here: once the new versions are noted below,
    // `isCurrent` alone would take their old pages for current.
    this.latest.cancel()
    this.seen = this.version()
    this.catalogueSeen = this.catalogueVersion()
    this.pages.invalidate()
  }

  private async readPage(query: RoutinesQuery): Promise<RoutinePage> {
    if (this.catalogue) {
      // Waits even though the value isn't used: if the read that carries the catalogue fails, this
      // page fails with it.
      await this.catalogue
      return this.repository.loadRoutines(query)
    }
    const page = this.repository.loadRoutines({ ...query, catalogue: true })
    const catalogue = page.then((answer) => {
      if (!answer.catalogue) throw new Error('The routines read left out the catalogue.')
      return answer.catalogue
    })
    // Set before the first `await`, so pages asked for at the same time find it and don't request
    // the catalogue again.
    this.catalogue = catalogue
    try {
      this.knownCatalogue = await catalogue
    } catch (error) {
      // Only if it is still this read's own; a newer read may have put another in its place.
      // Cleared, it lets the next page ask for the catalogue again.
      if (this.catalogue === catalogue) this.catalogue = null
      throw error
    }
    return page
  }
}
