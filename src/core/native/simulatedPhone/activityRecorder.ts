import type { ActivityRecorderPlugin, RecordedFix } from '../corvaneActivityRecorder'
import { readFromPhone, removeFromPhone, writeToPhone } from './phoneStorage'

const centre = { latitude: 52.5145, longitude: 13.3501 }

/** One fix a second on an ellipse of about 400 by 650 metres. */
function fixAt(startedAt: number, second: number): RecordedFix {
  const angle = (3 * second) / 400
  return {
    at: startedAt + second * 1000,
    latitude: centre.latitude + (400 / 111_320) * Math.sin(angle),
    longitude: centre.longitude + (650 / 67_800) * Math.cos(angle),
    altitude: 35 + 6 * Math.sin(2 * angle),
    accuracy: 4,
    speed: 3,
  }
}

const keyOf = (sessionId: string) => `recording:${sessionId}`
const instantOf = (value: unknown): number | undefined => (typeof value === 'number' ? value : undefined)

export const CorvaneActivityRecorder: ActivityRecorderPlugin = {
  currentPosition: async () => centre,
  cancelCurrentPosition: async () => {},
  warmGps: async () => {},
  status: async () => ({ screenOffGpsRestricted: false }),
  openBatterySaverSettings: async () => {},
  start: async ({ sessionId }) => {
    if (readFromPhone(keyOf(sessionId)) === undefined) writeToPhone(keyOf(sessionId), Date.now())
  },
  read: async ({ sessionId, after }) => {
    const startedAt = instantOf(readFromPhone(keyOf(sessionId)))
    if (startedAt === undefined) return { fixes: [], next: after }
    const count = Math.floor((Date.now() - startedAt) / 1000) + 1
    const fixes = Array.from({ length: Math.max(0, count - after) }, (_, index) => fixAt(startedAt, after + index))
    return { fixes, next: Math.max(after, count) }
  },
  area: async () => ({ area: 'Tiergarten' }),
  stop: async () => {},
  clear: async ({ sessionId }) => removeFromPhone(keyOf(sessionId)),
}
