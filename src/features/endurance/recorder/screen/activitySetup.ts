/*
 * Hands one shared object from the recorder's screen down to its parts through Vue's injection. A
 * component above has to provide it under `activitySetup` before a part calls `useActivitySetup`.
 */
import { inject, type InjectionKey } from 'vue'
import type { EnduranceSportDefinition } from '@/contract/endurance/sports'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { ActivityRecording } from '../activityRecording'
import type { ActivityRecorderSource } from '../recorderPort'
import type { RecordingPreferences } from '../recordingPreferences'

/** What the parts of the recorder's screen share. */
export interface ActivitySetup {
  readonly sport: EnduranceSportDefinition
  readonly recorder: ActivityRecording
  /**
   * Undefined where this device can't record a route, so each use needs a check.
   */
  readonly source: ActivityRecorderSource | undefined
  readonly formatting: Formatter
  /** Edited in place, and then applied. */
  readonly preferences: RecordingPreferences
  applyPreferences(): void
  /** The phone speaks and pauses for this recording. */
  readonly coaches: boolean
  readonly disabled: boolean
  readonly screen: { keepsOn: boolean; readonly failed: boolean }
  /**
   * Writable, like `screen.keepsOn`: a part can set it on the shared object for the others to see.
   */
  invalidBackpack: boolean
}

export const activitySetup: InjectionKey<ActivitySetup> = Symbol('activitySetup')

/**
 * Call it during a component's setup, where `inject` works. It throws when nothing was provided,
 * so the parts needn't handle a missing setup.
 */
export function useActivitySetup(): ActivitySetup {
  const setup = inject(activitySetup)
  if (!setup) throw new Error('This component belongs inside the activity recorder.')
  return setup
}
