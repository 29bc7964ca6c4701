import type { LocationFix } from '@/foundation/tracking/track'
import type { VoiceCoachingConfig } from '@/foundation/tracking/voiceCoaching'

export const LocationIssue = {
  Denied: 'location_denied',
  /** The battery saver stops GPS while the screen is off. */
  ScreenOffGps: 'screen_off_gps',
  Disabled: 'location_disabled',
  Unavailable: 'unavailable',
} as const
export type LocationIssue = (typeof LocationIssue)[keyof typeof LocationIssue]

export class LocationIssueError extends Error {
  constructor(readonly issue: LocationIssue) {
    super(issue)
  }
}

export interface RecorderOptions {
  readonly recordingId: string
  /** Of the ongoing notification. */
  readonly title: string
  readonly text: string
  readonly coaching?: VoiceCoachingConfig
  /** True while the person pauses; absent keeps the state, so that an automatic pause can end by itself. */
  readonly paused?: boolean
}

export interface Reading {
  readonly fixes: readonly LocationFix[]
  /** The cursor of the next read. */
  readonly next: number
  /** May repeat those of earlier reads. */
  readonly events: readonly { readonly kind: 'auto_pause' | 'auto_resume'; readonly at: number }[]
  readonly autoPauseCountdown?: number | null
  readonly screenOffGpsRestricted?: boolean
}

/** What collects the positions of a recording, and keeps them until it is cleared. */
export interface ActivityRecorderSource {
  /** It speaks the updates itself. */
  readonly coaches: boolean
  /** Also continues a recording, with new settings. */
  start(options: RecorderOptions): Promise<void>
  read(recordingId: string, after: number): Promise<Reading>
  /** Never fails: the source itself sees to a stop that did not work. */
  stop(): Promise<void>
  clear(recordingId: string): Promise<void>
  area?(latitude: number, longitude: number, language: string): Promise<string | null>
  screenOffGpsRestricted?(): Promise<boolean>
  warmGps?(enabled: boolean): Promise<void>
  openBatterySaverSettings?(): Promise<void>
}
