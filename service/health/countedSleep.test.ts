import { expect, it } from 'vitest'
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import { ConnectedService } from '@/contract/records/vocabulary'
import { minutesBetween } from '@/foundation/dates/instants'
import { countedSleeps } from './countedSleep'

/** The watch is worn most nights; the person has disconnected the strap, which they had worn even more. */
const sources = {
  watch: { service: ConnectedService.Polar, readings: 100 },
  ring: { service: ConnectedService.Oura, readings: 30 },
  phone: { service: ConnectedService.SamsungHealth, readings: 10 },
  strap: { service: ConnectedService.Whoop, readings: 200, isLeft: true },
} as const
type Source = keyof typeof sources

const useOf = (source: string) => {
  const use = Object.values(sources).find(({ service }) => service === source)
  return { isLeft: false, readings: 0, ...use }
}

/** Hours before six belong to the morning. */
const instant = (time: string) => `2026-03-0${time < '12:00' ? 2 : 1}T${time}:00.000Z`

/** Such as "watch 22:00-06:00"; "phone 22:00-06:00 flat" tells no stages. */
function recordingOf(text: string) {
  const [source = '', from = '', to = '', flat] = text.split(/[ -]/)
  const [startedAt, endedAt] = [instant(from), instant(to)]
  const stages: [SleepStage, number][] = [
    [flat ? SleepStage.Sleeping : SleepStage.Light, minutesBetween(startedAt, endedAt)],
  ]
  const { service } = sources[source as Source]
  const offsets = { startZoneOffsetSeconds: 0, endZoneOffsetSeconds: 0 }
  return { startedAt, endedAt, ...offsets, service, device: source, stages, heartRate: null }
}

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
  ['the connected one, however short', ['strap 22:00-07:00', 'watch 23:00-05:00'], ['watch 23:00-05:00']],
  [
    'what only a disconnected one recorded',
    ['strap 22:00-06:00', 'ring 02:00-03:00'],
    ['strap 22:00-02:00', 'ring 02:00-03:00', 'strap 03:00-06:00'],
  ],
])('counts %s', (_, recorded, counted) => {
  const recordings = recorded.map((text, index) => ({ id: index + 1, recording: recordingOf(text) }))
  const sleeps = countedSleeps(recordings, useOf).map(({ recording }) => recording)
  const expected = counted
    .map(recordingOf)
    .map(({ startedAt, endedAt, stages, device }) => ({ startedAt, endedAt, stages, device }))
  expect(sleeps.toSorted((a, b) => (a.startedAt < b.startedAt ? -1 : 1))).toMatchObject(expected)
  expect(sleeps).toHaveLength(expected.length)
})
