import type { AutoPause } from '@/contract/endurance/sports'
import type { LoopRules } from './lapDetector'

/** Sentences in the person's language, with tokens such as `{time}` for the phone to fill. */
export type SpeechTemplates = Readonly<
  Record<
    | 'timeOnly'
    | 'distanceTime'
    | 'lapComplete'
    | 'split'
    | 'splitSpeed'
    | 'unitOne'
    | 'unitOther'
    | 'pace'
    | 'speed'
    | 'paused'
    | 'resumed'
    | 'hour'
    | 'hours'
    | 'minute'
    | 'minutes'
    | 'second'
    | 'seconds',
    string
  >
>

/** What the phone's recorder needs in order to speak and to pause by itself while the page sleeps. */
export interface VoiceCoachingConfig {
  readonly maximumSpeed: number
  /** Both are 0 unless they trigger the announcements. */
  readonly everyMetres: number
  readonly everyMinutes: number
  readonly announceLaps: boolean
  readonly loopRules: LoopRules | null
  readonly unitMetres: number
  readonly paceMetres: number
  readonly autoPause: AutoPause | null
  readonly liftPause: boolean
  readonly speech: {
    readonly language: string
    readonly showsSpeed: boolean
    readonly templates: SpeechTemplates
  } | null
}
