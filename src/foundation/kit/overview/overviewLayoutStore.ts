/*
 * Loads, migrates and saves the arrangement of a card grid, and turns it into the list of cards to
 * show. What was stored passes through storedLayout, which refuses a layout with an unusable list
 * as a whole; load then migrates an older one and saves the result. The static functions keep no
 * state: visible orders the items with arrange and filters them with selected.
 */
import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'
import { isPlainObject, isTextList, type PlainObject } from '@/foundation/storage/json'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'

export interface OverviewLayout {
  /** May name cards that are not on offer now; they keep their place for when they come back. */
  readonly order: readonly string[]
  readonly hidden: readonly string[]
  /** Chosen by the person, though not shown by default. */
  readonly added?: readonly string[]
}

export interface OverviewLayoutMigration {
  /**
   * A stored layout without a version counts as 0, so a migration needs at least 1 to run on it.
   */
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
  /**
   * Without this function, each card counts as shown by default.
   */
  readonly defaultVisible?: (item: Item) => boolean
}

const mostCodes = 200

/** A list of cards as this device has kept it, each card once. */
export function storedCodes(value: unknown): string[] {
  // The limit applies before repeated codes are dropped, so 201 equal codes are refused too.
  if (!isTextList(value) || value.length > mostCodes) throw new Error('This is no list of cards.')
  return [...new Set(value)]
}

const storedLayout = {
  parse(stored: unknown): OverviewLayout & { readonly layoutVersion?: number } {
    const { order, hidden, added, layoutVersion }: PlainObject = isPlainObject(stored) ? stored : {}
    return {
      order: storedCodes(order),
      hidden: storedCodes(hidden),
      ...(added !== undefined && { added: storedCodes(added) }),
      ...(typeof layoutVersion === 'number' && { layoutVersion }),
    }
  },
}

export const emptyOverviewLayout: OverviewLayout = Object.freeze({ order: [], hidden: [] })

/** The person's arrangement of one card grid, kept on this device only. */
export class OverviewLayoutStore {
  readonly key: string
  private readonly stored: StoredValue<OverviewLayout & { readonly layoutVersion?: number }>

  constructor(
    readonly storage: DeviceStorage | undefined,
    readonly scope: string,
    readonly migration?: OverviewLayoutMigration,
  ) {
    this.key = `lithmore:overview:v1:${scope}`
    this.stored = storedValue(this.key, storedLayout, () => storage)
  }

  static forBrowser(scope: string, migration?: OverviewLayoutMigration): OverviewLayoutStore {
    return new OverviewLayoutStore(deviceStorage(), scope, migration)
  }

  load(): OverviewLayout {
    const stored = this.stored.read()
    if (!stored) return emptyOverviewLayout
    const { layoutVersion = 0, ...layout } = stored
    // A layout from a newer version is returned as it is and not migrated backwards.
    if (!this.migration || layoutVersion >= this.migration.version) return layout
    try {
      const migrated = this.migration.apply(layout)
      // A failed save doesn't stop the load: the migrated layout is still returned, and the next
      // load migrates again.
      this.save(migrated)
      return migrated
    } catch {
      // A layout that can't be migrated counts as never arranged.
      return emptyOverviewLayout
    }
  }

  save(layout: OverviewLayout): boolean {
    // Without this version, the next load would migrate the layout a second time.
    return this.stored.write(this.migration ? { ...layout, layoutVersion: this.migration.version } : layout)
  }

  reset(): boolean {
    return this.stored.remove()
  }

  static arrange<Item extends OverviewItem>(items: readonly Item[], layout: OverviewLayout): Item[] {
    const places = new Map(layout.order.map((code, index) => [code, index]))
    // Cards without a place share the largest number, and the stable sort keeps them in their
    // given order behind the others.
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
    // Without defaultVisible, undefined is passed on and selected falls back to its default of
    // true. Emptiness is asked only of selected cards, and not while editing.
    return OverviewLayoutStore.arrange(items, layout).filter(
      (item) =>
        OverviewLayoutStore.selected(item.code, layout, defaultVisible?.(item)) && (editing || !isEmpty?.(item)),
    )
  }
}
