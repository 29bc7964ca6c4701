// @vitest-environment happy-dom
import { beforeEach, expect, it } from 'vitest'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { sportOf } from '@tests/support/madeUpTracks'
import { readRecordingPreferences, saveRecordingPreferences } from './recordingPreferences'
import { voiceCoachingConfig } from './voiceCoachingConfig'

const key = 'endurance:recording-preferences'
const [running, cycling, swimming] = [sportOf('running'), sportOf('cycling'), sportOf('swimming')]
/**
 * What a cyclist gets with nothing stored. The distances come from the sport's definition, the
 * five minutes from the schema.
 */
const forRiders = {
  spokenUpdates: true,
  detectLoops: true,
  autoPause: true,
  interval: { trigger: 'distance', distance: { km: 5, mi: 3 }, minutes: 5 },
}

beforeEach(() => localStorage.clear())

// In turn: an empty object, JSON that is no object, text that is no JSON, and an interval in which
// each field fails: an unknown trigger, a distance below 0.1 with no miles beside it, and minutes
// that aren't whole.
it.each(['{}', 'null', '{broken', '{"interval":{"cycling":{"trigger":"x","distance":{"km":0.05},"minutes":2.5}}}'])(
  'reads %s as the defaults, and can save over it',
  (stored) => {
    localStorage.setItem(key, stored)
    const preferences = readRecordingPreferences(cycling)
    expect(preferences).toEqual(forRiders)
    saveRecordingPreferences(cycling, { ...preferences, autoPause: false })
    expect(readRecordingPreferences(cycling).autoPause).toBe(false)
  },
)

it('shares only the voice between sports', () => {
  const own = {
    spokenUpdates: false,
    detectLoops: false,
    autoPause: false,
    interval: { trigger: 'time', distance: { km: 0.1, mi: 2 }, minutes: 9 },
  } as const
  saveRecordingPreferences(running, own)
  // Writes back what cycling reads, which already includes the voice that running switched off.
  // Running's own settings must survive this second write.
  saveRecordingPreferences(cycling, readRecordingPreferences(cycling))
  expect(readRecordingPreferences(running)).toEqual(own)
  expect(readRecordingPreferences(cycling)).toEqual({ ...forRiders, spokenUpdates: false })
})

it('tells the phone when to speak and in which words', () => {
  const preferences = readRecordingPreferences(cycling)
  preferences.interval.trigger = 'lap'
  const config = (sport = cycling, repeatLoop = false) =>
    voiceCoachingConfig(sport, preferences, englishFormatting, repeatLoop)
  // Without a repeated loop `lap` falls back to the distance, here 5 km, so no laps are announced.
  expect(config()).toMatchObject({
    everyMetres: 5000,
    announceLaps: false,
    loopRules: null,
    speech: { showsSpeed: true, templates: { splitSpeed: '{distance}. Time {time}. Average {speed}.' } },
  })
  // On a repeated loop the laps take over, and the distance of 0 switches the other announcements
  // off.
  expect(config(cycling, true)).toMatchObject({ everyMetres: 0, announceLaps: true, loopRules: { minimumMetres: 200 } })
  // The preferences are still the cyclist's, with automatic pause on, yet swimming gets none.
  expect(config(swimming)).toMatchObject({
    autoPause: null,
    paceMetres: 100,
    speech: { templates: { pace: '{time} per hundred metres' } },
  })
  preferences.spokenUpdates = false
  // Silence switches off the speech alone; the phone still pauses by itself.
  expect(config()).toMatchObject({ speech: null, autoPause: { seconds: 5 } })
})
