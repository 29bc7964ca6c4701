/*
 * Turns the recording preferences, the sport and the person's units into one plain configuration
 * for spoken coaching. Texts are already resolved in the current language, with their placeholders
 * left open. Whatever the preferences or the sport rule out becomes zero, false or null.
 */
import { type EnduranceSportDefinition, SpeedDisplay } from '@/contract/endurance/sports'
import type { Formatter } from '@/foundation/formatting/formatter'
import { metresPerUnit } from '@/foundation/tracking/trackSeries'
import type { SpeechTemplates, VoiceCoachingConfig } from '@/foundation/tracking/voiceCoaching'
import { loopDetectionThresholds } from '@/foundation/training/routeGeometry'
import type { KeyIn } from '@/messages/messageKey'
import { effectiveIntervalTrigger, type RecordingPreferences } from './recordingPreferences'

/** Each placeholder is filled with itself, and so is left for the phone. */
const tokens = Object.fromEntries(
  ['time', 'distance', 'count', 'pace', 'speed', 'value'].map((name) => [name, `{${name}}`]),
)

/**
 * Units follow the distance setting, except that swimming pace is worded per hundred metres even
 * when distances are in miles.
 */
function speechTemplates({ text, measurements }: Formatter, isSwimming: boolean): SpeechTemplates {
  const inMiles = measurements().distanceUnit === 'mi'
  const say = (key: KeyIn<'endurance.speech'>) => text(`endurance.speech.${key}`, tokens)
  return {
    timeOnly: say('timeOnly'),
    distanceTime: say('distanceTime'),
    lapComplete: say('lapComplete'),
    split: say('split'),
    splitSpeed: say('splitSpeed'),
    unitOne: say(inMiles ? 'mile' : 'kilometre'),
    unitOther: say(inMiles ? 'miles' : 'kilometres'),
    pace: say(isSwimming ? 'perHundredMetres' : inMiles ? 'perMile' : 'perKilometre'),
    speed: say(inMiles ? 'milesPerHour' : 'kilometresPerHour'),
    paused: say('paused'),
    resumed: say('resumed'),
    hour: say('hour'),
    hours: say('hours'),
    minute: say('minute'),
    minutes: say('minutes'),
    second: say('second'),
    seconds: say('seconds'),
  }
}

export function voiceCoachingConfig(
  sport: EnduranceSportDefinition,
  { interval, autoPause, spokenUpdates }: RecordingPreferences,
  formatting: Formatter,
  repeatLoop: boolean,
): VoiceCoachingConfig {
  const { distanceUnit } = formatting.measurements()
  // The distance interval is kept separately for each unit, so the number and the factor must come
  // from the same one: an interval of 2 with kilometres gives 2000 metres.
  const unitMetres = metresPerUnit[distanceUnit]
  // The preference alone does not decide; whether a loop is repeated counts too. As the result is
  // a single trigger, at most one of distance, time and lap announcements is set below.
  const trigger = effectiveIntervalTrigger(interval.trigger, repeatLoop)
  // Chooses both the pace wording and the length of 100 metres that the pace refers to, so the two
  // cannot disagree.
  const isSwimming = sport.speedDisplay === SpeedDisplay.SwimPace
  return {
    maximumSpeed: sport.maximumSpeed,
    everyMetres: trigger === 'distance' ? unitMetres * interval.distance[distanceUnit] : 0,
    everyMinutes: trigger === 'time' ? interval.minutes : 0,
    announceLaps: trigger === 'lap',
    loopRules: repeatLoop ? loopDetectionThresholds : null,
    unitMetres,
    paceMetres: isSwimming ? 100 : unitMetres,
    autoPause: autoPause ? sport.autoPause : null,
    liftPause: sport.pausesOnLifts === true,
    speech: spokenUpdates
      ? {
          language: formatting.locale(),
          showsSpeed: sport.speedDisplay === SpeedDisplay.Speed,
          templates: speechTemplates(formatting, isSwimming),
        }
      : null,
  }
}
