import { z } from 'zod'
import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'

export interface OverviewLayout {
  /** May name cards that are not on offer now; they keep their place for when they come back. */
  readonly order: readonly string[]
  readonly hidden: readonly string[]
  /** Chosen by the person, though not shown by default. */
  readonly added?: readonly string[]
}

export interface OverviewLayoutMigration {
  readonly version: number
  apply(layout: OverviewLayout): OverviewLayout
}

export interface OverviewItem {
  readonly code: string
}

export interface VisibleCardOptions<Item> {
  /** Then an empty card is visible too. */
  readonly editing?: boolean
  readonly isEmpty?: (item: Item) => boolean
  readonly defaultVisible?: (item: Item) => boolean
}

const codes = z
  .array(z.string())
  .max(200)
  .transform((list) => [...new Set(list)])
const StoredLayoutSchema = z.object({
  order: codes,
  hidden: codes,
  added: codes.optional(),
  layoutVersion: z.number().catch(0),
})

export const emptyOverviewLayout: OverviewLayout = Object.freeze({ order: [], hidden: [] })

/** The person's arrangement of one card grid, kept on this device only. */
export class OverviewLayoutStore {
  readonly key: string

  constructor(
    readonly storage: DeviceStorage | undefined,
    readonly scope: string,
    readonly migration?: OverviewLayoutMigration,
  ) {
    this.key = `lithmore:overview:v1:${scope}`
  }

  static forBrowser(scope: string, migration?: OverviewLayoutMigration): OverviewLayoutStore {
    return new OverviewLayoutStore(deviceStorage(), scope, migration)
  }

  load(): OverviewLayout {
    try {
      const stored = StoredLayoutSchema.parse(JSON.parse(this.storage?.getItem(this.key) ?? 'null'))
      const { layoutVersion, ...layout } = stored
      if (!this.migration || layoutVersion >= this.migration.version) return layout
      const migrated = this.migration.apply(layout)
      this.save(migrated)
      return migrated
    } catch {
      // What cannot be read counts as never arranged.
      return emptyOverviewLayout
    }
  }

  save(layout: OverviewLayout): boolean {
    const stored = this.migration ? { ...layout, layoutVersion: this.migration.version } : layout
    return this.write((storage) => storage.setItem(this.key, JSON.stringify(stored)))
  }

  reset(): boolean {
    return this.write((storage) => storage.removeItem(this.key))
  }

  private write(change: (storage: DeviceStorage) => void): boolean {
    if (!this.storage) return false
    try {
      change(this.storage)
      return true
    } catch {
      return false
    }
  }

  static arrange<Item extends OverviewItem>(items: readonly Item[], layout: OverviewLayout): Item[] {
    const places = new Map(layout.order.map((code, index) => [code, index]))
    const placeOf = ({ code }: Item) => places.get(code) ?? Number.MAX_SAFE_INTEGER
    return [...items].sort((a, b) => placeOf(a) - placeOf(b))
  }

  static selected(code: string, layout: OverviewLayout, defaultVisible = true): boolean {
    return !layout.hidden.includes(code) && (defaultVisible || layout.added?.includes(code) === true)
  }

  static visible<Item extends OverviewItem>(
    items: readonly Item[],
    layout: OverviewLayout,
    { editing, isEmpty, defaultVisible }: VisibleCardOptions<Item> = {},
  ): Item[] {
    return OverviewLayoutStore.arrange(items, layout).filter(
      (item) =>
        OverviewLayoutStore.selected(item.code, layout, defaultVisible?.(item)) && (editing || !isEmpty?.(item)),
    )
  }
}
