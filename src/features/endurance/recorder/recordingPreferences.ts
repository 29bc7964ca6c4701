/*
 * Reads and saves how a recording speaks, detects loops and pauses by itself. One storage entry
 * serves all sports: the spoken updates are a single value in it, while the other settings are
 * kept under the sport's key. Reading replaces whatever is missing or invalid with a default,
 * partly taken from the sport's definition. Saving reads the entry first, so that the settings of
 * the other sports are written back with it.
 */
import { z } from 'zod'
import type { EnduranceSportDefinition } from '@/contract/endurance/sports'
import { deviceStorage, type StorageSource } from '@/foundation/storage/deviceStorage'
import { storedValue } from '@/foundation/storage/storedValue'

export type IntervalTrigger = 'distance' | 'time' | 'lap'

export interface RecordingPreferences {
  /** One setting for all sports. */
  spokenUpdates: boolean
  detectLoops: boolean
  autoPause: boolean
  /**
   * Kilometres and miles are two separate settings, not conversions of each other: cycling starts
   * with 5 and 3.
   */
  interval: { trigger: IntervalTrigger; distance: { km: number; mi: number }; minutes: number }
}

/**
 * The values stay unchecked until the sport is known, because their defaults depend on it. One
 * sport's broken setting therefore doesn't discard those of the others.
 */
const bySport = z.record(z.string(), z.unknown()).catch({})
const StoredSchema = z.object({
  spokenUpdates: z.boolean().catch(true),
  detectLoops: bySport,
  interval: bySport,
  autoPause: bySport,
})

const entry = (storage: StorageSource) => storedValue('endurance:recording-preferences', StoredSchema, storage)
const storedOrEmpty = (storage: StorageSource) => entry(storage).read() ?? StoredSchema.parse({})

export function readRecordingPreferences(
  { sport, autoPause, announcementDistance }: EnduranceSportDefinition,
  storage: StorageSource = deviceStorage,
): RecordingPreferences {
  const stored = storedOrEmpty(storage)
  const { km, mi } = announcementDistance ?? { km: 1, mi: 1 }
  const length = z.number().min(0.1)
  // Each field falls back by itself: a stored distance of `{ km: 2 }` keeps the 2 and takes the
  // sport's miles. As every field has a fallback, parsing fails only when the interval is no
  // object, and then the defaults are used.
  const IntervalSchema = z.object({
    trigger: z.enum(['distance', 'time', 'lap']).catch('distance'),
    distance: z.object({ km: length.catch(km), mi: length.catch(mi) }).catch({ km, mi }),
    minutes: z.int().min(1).catch(5),
  })
  // Loops are detected unless exactly `false` is stored. The automatic pause is on by default just
  // for sports whose definition has one.
  return {
    spokenUpdates: stored.spokenUpdates,
    detectLoops: stored.detectLoops[sport] !== false,
    autoPause: z
      .boolean()
      .catch(autoPause !== null)
      .parse(stored.autoPause[sport]),
    interval: IntervalSchema.safeParse(stored.interval[sport]).data ?? IntervalSchema.parse({}),
  }
}

export function saveRecordingPreferences(
  { sport }: EnduranceSportDefinition,
  { spokenUpdates, detectLoops, interval, autoPause }: RecordingPreferences,
  storage: StorageSource = deviceStorage,
): void {
  const stored = storedOrEmpty(storage)
  entry(storage).write({
    spokenUpdates,
    detectLoops: { ...stored.detectLoops, [sport]: detectLoops },
    interval: { ...stored.interval, [sport]: interval },
    autoPause: { ...stored.autoPause, [sport]: autoPause },
  })
}

/**
 * Laps can be announced only on a repeated loop, so `lap` acts as `distance` without one. The
 * preference itself stays `lap` and applies again on the next loop.
 */
export const effectiveIntervalTrigger = (trigger: IntervalTrigger, repeatLoop: boolean): IntervalTrigger =>
  trigger === 'lap' && !repeatLoop ? 'distance' : trigger
