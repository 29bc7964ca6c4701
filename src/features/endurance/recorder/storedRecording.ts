import { z } from 'zod'
import type { StorageSource } from '@/foundation/storage/deviceStorage'
import { storedValue } from '@/foundation/storage/storedValue'
import type { ActivityRecorderSource } from './recorderPort'

/** Everything of a recording but its fixes, which the recorder keeps. */
export const StoredRecordingSchema = z.object({
  version: z.literal(1),
  recordingId: z.string(),
  events: z.array(z.object({ kind: z.enum(['start', 'pause', 'resume']), at: z.number() })).min(1),
  /** The active time at each press of the next-step button. */
  laps: z.array(z.number()).default([]),
  gps: z.boolean(),
  reviewing: z.boolean().default(false),
  backpackWeightKg: z.number().nullable().optional(),
  /** As the treadmill shows it. */
  toldDistanceMetres: z.number().optional(),
  repeatLoop: z.boolean().default(false),
  /** One for each guided step. */
  entryKeys: z.array(z.string()).default([]),
  /** The person went on without positions after trouble with the GPS. */
  withoutRoute: z.boolean().optional(),
  autoPaused: z.boolean().optional(),
  /** Of the last automatic pause or resume that was taken. */
  markerAt: z.number().optional(),
})
export type StoredRecordingSession = z.infer<typeof StoredRecordingSchema>

export const recordingKey = (hostKey: string): string => `${hostKey}:recording`

export const storedRecording = (key: string, storage?: StorageSource) =>
  storedValue(key, StoredRecordingSchema, storage)

/** The recording as if it had been finished at `now`. */
export function inReview(session: StoredRecordingSession, now: number): StoredRecordingSession {
  const { events } = session
  const last = events.at(-1)
  const end = last?.kind === 'pause' ? [] : [{ kind: 'pause', at: Math.max(now, last?.at ?? now) } as const]
  return { ...session, events: [...events, ...end], reviewing: true }
}

/** Ends the recorder's work on a recording and lets it delete the fixes. */
export async function releaseRecording(
  session: StoredRecordingSession | null | undefined,
  source: ActivityRecorderSource | undefined,
): Promise<void> {
  if (!session?.gps || !source) return
  await source.stop()
  // At worst the phone keeps fixes that nobody reads any more.
  await source.clear(session.recordingId).catch(() => {})
}
