/*
 * Checks that countedSleeps counts a time of sleep once when several devices recorded it. A table
 * gives nights in short text, which recordingOf turns into recordings, both for what goes in and
 * for what is expected to come out. A property test then draws up to six overlapping recordings
 * and walks through the night, to see that no time is counted twice and no long stretch is lost.
 * Both rank the services with byUse.
 */
import fc from 'fast-check'
import { expect, it } from 'vitest'
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import { ConnectedService } from '@/contract/records/vocabulary'
import { minutesBetween } from '@/foundation/dates/instants'
import { countedSleeps, type RecordedSleep } from './countedSleep'

/** The one worn most nights first. */
const sources = {
  watch: ConnectedService.Polar,
  ring: ConnectedService.Oura,
  phone: ConnectedService.SamsungHealth,
} as const
type Source = keyof typeof sources

/**
 * Ranks by the order of `sources`, whatever order the services come in. countedSleeps also passes
 * the date of the night, which is ignored here. Services without a recording drop out, since the
 * first one left is taken as the usual one.
 */
const byUse = (services: Iterable<string>) => {
  const recorded = new Set(services)
  return Object.values(sources).filter((service) => recorded.has(service))
}

/** Hours before six belong to the morning. */
const instant = (time: string) => `2026-03-0${time < '12:00' ? 2 : 1}T${time}:00.000Z`

/** Such as "watch 22:00-06:00"; "phone 22:00-06:00 flat" tells no stages. */
function recordingOf(text: string) {
  const [source = '', from = '', to = '', flat] = text.split(/[ -]/)
  // Times from 12:00 on fall on the first of March and earlier ones on the second, so
  // "22:00-06:00" runs over midnight and lasts 480 minutes.
  const [startedAt, endedAt] = [instant(from), instant(to)]
  // One stage fills the whole recording. Light sleep counts as detail and plain sleeping doesn't,
  // so a flat watch of eleven hours tells 0 minutes and loses to a ring that tells 490.
  const stages: [SleepStage, number][] = [
    [flat ? SleepStage.Sleeping : SleepStage.Light, minutesBetween(startedAt, endedAt)],
  ]
  const service = sources[source as Source]
  const offsets = { startZoneOffsetSeconds: 0, endZoneOffsetSeconds: 0 }
  return { startedAt, endedAt, ...offsets, service, device: source, stages, heartRate: null }
}

// Another source has to tell over 60 minutes more than the usual one. A ring with 490 minutes
// doesn't replace a watch with 460, but does replace one with 190. Where a battery died, the watch
// covers 300 of the phone's 480 minutes. Less than half is left, so only pieces of more than 90
// minutes count: the last 170 stay and the first 10 go.
it.each<[string, string[], string[]]>([
  ['the usual of two that agree roughly', ['ring 22:30-06:40', 'watch 22:50-06:30'], ['watch 22:50-06:30']],
  ['the usual of three', ['ring 22:30-06:40', 'phone 22:00-07:00 flat', 'watch 22:50-06:30'], ['watch 22:50-06:30']],
  ['one that tells clearly more', ['ring 22:30-06:40', 'watch 22:50-02:00'], ['ring 22:30-06:40']],
  ['stages, and not a longer time in bed', ['watch 21:00-08:00 flat', 'ring 22:30-06:40'], ['ring 22:30-06:40']],
  ['both where they are apart', ['watch 22:00-01:30', 'ring 02:00-06:00'], ['watch 22:00-01:30', 'ring 02:00-06:00']],
  [
    'shared time once where they follow each other',
    ['watch 22:00-02:00', 'ring 01:50-05:00'],
    ['watch 22:00-02:00', 'ring 02:00-05:00'],
  ],
  [
    'what another one recorded in a break',
    ['watch 22:00-00:00', 'watch 03:00-07:00', 'ring 00:00-03:10'],
    ['watch 22:00-00:00', 'ring 00:00-03:00', 'watch 03:00-07:00'],
  ],
  ['one recording of a device that sent two', ['watch 22:00-06:00', 'watch 22:10-05:50'], ['watch 22:00-06:00']],
  [
    'the whole night when the battery of the usual one died in it',
    ['watch 22:10-03:10', 'phone 22:00-06:00 flat'],
    ['watch 22:10-03:10', 'phone 03:10-06:00 flat'],
  ],
  [
    'the whole night when the usual one was put on in the middle of it',
    ['phone 22:00-06:00 flat', 'watch 01:00-06:10'],
    ['phone 22:00-01:00 flat', 'watch 01:00-06:10'],
  ],
])('counts %s', (_, recorded, counted) => {
  const recordings = recorded.map((text, index) => ({ id: index + 1, recording: recordingOf(text) }))
  const sleeps = countedSleeps(recordings, byUse).map(({ recording }) => recording)
  const expected = counted
    .map(recordingOf)
    .map(({ startedAt, endedAt, stages, device }) => ({ startedAt, endedAt, stages, device }))
  // The parts come by importance of their source and not by time, so they are sorted first.
  // Instants in this one format sort correctly as text.
  expect(sleeps.toSorted((a, b) => (a.startedAt < b.startedAt ? -1 : 1))).toMatchObject(expected)
  expect(sleeps).toHaveLength(expected.length)
})

it('counts no minute twice, and leaves out no long sleep, whatever overlaps', () => {
  const began = Date.parse('2026-03-01T20:00:00Z')
  const step = 5
  const minute = (instant: string) => (Date.parse(instant) - began) / 60_000
  // The start belongs to a recording and its end doesn't, so one that ends at 02:00 and one that
  // begins then never share a minute.
  const isIn =
    (time: number) =>
    ({ recording: { startedAt, endedAt } }: RecordedSleep) =>
      minute(startedAt) <= time && time < minute(endedAt)
  const recorded = fc.record({
    source: fc.constantFrom<Source>('watch', 'ring', 'phone'),
    start: fc.integer({ min: 0, max: 600 }),
    length: fc.integer({ min: 1, max: 600 }),
    flat: fc.boolean(),
  })
  const property = fc.property(fc.array(recorded, { minLength: 1, maxLength: 6 }), (parts) => {
    const recordings = parts.map(({ source, start, length, flat }, index) => {
      const instant = (minutes: number) => new Date(began + minutes * 60_000).toISOString()
      const stages: [SleepStage, number][] = [[flat ? SleepStage.Sleeping : SleepStage.Light, length]]
      const times = { startedAt: instant(start), endedAt: instant(start + length) }
      // The device stays "watch" for all of them, which does no harm, as countedSleeps groups by
      // service.
      return {
        id: index,
        recording: { ...recordingOf('watch 22:00-06:00'), ...times, service: sources[source], stages },
      }
    })
    const counted = countedSleeps(recordings, byUse)
    let missing = 0
    return Array.from({ length: 1200 / step }, (_, index) => index * step).every((time) => {
      const times = counted.filter(isIn(time)).length
      // Length of the current stretch that was recorded but not counted. An end of up to 90
      // minutes may be dropped, and two can meet: one after a counted sleep and another before the
      // next, hence 180.
      missing = times === 0 && recordings.some(isIn(time)) ? missing + step : 0
      // The ends of two recordings may lie beside each other.
      return times < 2 && missing <= 2 * 90
    })
  })
  // The check returns a failing example instead of throwing, so a failed comparison with null
  // shows the recordings that caused it.
  expect(fc.check(property, { numRuns: 300 }).counterexample).toBeNull()
})
