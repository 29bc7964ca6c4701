import { registerPlugin } from '@capacitor/core'
import type { VoiceCoachingConfig } from '@/foundation/tracking/voiceCoaching'

export interface RecordedFix {
  at: number
  latitude: number
  longitude: number
  altitude: number | null
  accuracy: number | null
  speed: number | null
}

export interface RecorderStart {
  sessionId: string
  /** Of the ongoing notification. */
  title: string
  text: string
  /** What the phone announces, and when. */
  coach?: VoiceCoachingConfig
  /** True while the person pauses; absent keeps the state, so that an automatic pause can end by itself. */
  paused?: boolean
}

export interface RecorderReading {
  fixes: RecordedFix[]
  /** Passed back as `after`. */
  next: number
  events?: { event: 'auto_pause' | 'auto_resume'; at: number }[]
  autoPauseCountdown?: number | null
  screenOffGpsRestricted?: boolean
}

/** Records an outdoor activity while the screen is off. */
export interface ActivityRecorderPlugin {
  currentPosition(options: { requestId: string }): Promise<{ latitude: number; longitude: number }>
  cancelCurrentPosition(options: { requestId: string }): Promise<void>
  warmGps(options: { enabled: boolean }): Promise<void>
  status(): Promise<{ screenOffGpsRestricted: boolean }>
  openBatterySaverSettings(): Promise<void>
  /** Fails with the code `location_denied`, `location_disabled` or `screen_off_gps`. */
  start(options: RecorderStart): Promise<void>
  read(options: { sessionId: string; after: number }): Promise<RecorderReading>
  area(options: { latitude: number; longitude: number; language: string }): Promise<{ area?: string | null }>
  stop(): Promise<void>
  clear(options: { sessionId: string }): Promise<void>
}

export const CorvaneActivityRecorder = registerPlugin<ActivityRecorderPlugin>('CorvaneActivityRecorder')
