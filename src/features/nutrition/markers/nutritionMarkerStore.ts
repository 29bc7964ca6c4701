/*
 * Keeps the chosen nutrient codes of the overview and the daily list in device storage, under a
 * key for each scope. What is read back goes through a parser first, so a value of the wrong shape
 * comes out as no choice at all.
 */
import { storedCodes } from '@/foundation/kit/overview/overviewLayoutStore'
import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'
import { isPlainObject, type PlainObject } from '@/foundation/storage/json'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'

export interface StoredMarkers {
  overview: string[]
  daily: string[]
}

const storedMarkers = {
  parse(stored: unknown): StoredMarkers {
    // A value that is no plain object leaves both lists undefined, and storedCodes then judges
    // them like any other bad list.
    const { overview, daily }: PlainObject = isPlainObject(stored) ? stored : {}
    return { overview: storedCodes(overview), daily: storedCodes(daily) }
  },
}

/** The nutrients that the person chose for the averages and for the daily values, kept on this device only. */
export class NutritionMarkerStore {
  readonly key: string
  private readonly stored: StoredValue<StoredMarkers>

  constructor(storage: DeviceStorage, scope: string) {
    this.key = `corvane:nutrition-markers:v1:${scope}`
    this.stored = storedValue(this.key, storedMarkers, () => storage)
  }

  static forBrowser(scope: string | undefined): NutritionMarkerStore | undefined {
    // Without a scope or usable storage there is no store, and callers go on without saving.
    const storage = deviceStorage()
    return scope && storage ? new NutritionMarkerStore(storage, scope) : undefined
  }

  load(): StoredMarkers | null {
    return this.stored.read() ?? null
  }

  save(markers: StoredMarkers): void {
    this.stored.write(markers)
  }
}
