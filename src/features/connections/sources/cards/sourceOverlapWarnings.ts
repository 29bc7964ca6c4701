/*
 * Compares the categories chosen for one source with what the other sources import or have
 * recently brought. It yields one warning per overlapping source, in the order of the service
 * vocabulary.
 */
import { ConnectedService } from '@/contract/records/vocabulary'
import { HealthConnectCategory } from '@/contract/sync/healthImport'
import type { Integrations } from '@/contract/sync/integrations'

export interface OverlapWarning {
  readonly service: ConnectedService
  /** Imported by a connection of that source. */
  readonly ongoingCategories: HealthConnectCategory[]
  /** Only among its recent records. */
  readonly recentCategories: HealthConnectCategory[]
  /**
   * Depends on a connection alone, so it can be true even when the overlap is only among recent
   * records.
   */
  readonly canReview: boolean
}

/** Which other sources bring the same data, so that it might count twice. */
export class SourceOverlapWarnings {
  constructor(
    private readonly service: ConnectedService,
    private readonly connections: Integrations | null,
  ) {}

  warnings(categories: readonly HealthConnectCategory[]): OverlapWarning[] {
    // Without loaded connections both lists are empty, and no warning results.
    const { services = [], recentImports = [] } = this.connections ?? {}
    // Puts the categories in the vocabulary's order and removes repeats.
    const asked = Object.values(HealthConnectCategory).filter((category) => categories.includes(category))
    return Object.values(ConnectedService)
      .filter((service) => service !== this.service)
      .map((service) => {
        const connected = services.filter((entry) => entry.service === service && entry.connected)
        // A source may have several connections, so their categories are pooled. If steps are both
        // ongoing and recent, they are listed as ongoing only.
        const ongoing = connected.flatMap((entry) => entry.categories)
        const recent = recentImports.find((entry) => entry.service === service)?.categories ?? []
        return {
          service,
          ongoingCategories: asked.filter((category) => ongoing.includes(category)),
          recentCategories: asked.filter((category) => recent.includes(category) && !ongoing.includes(category)),
          canReview: connected.length > 0,
        }
      })
      .filter(({ ongoingCategories, recentCategories }) => ongoingCategories.length + recentCategories.length > 0)
  }
}
