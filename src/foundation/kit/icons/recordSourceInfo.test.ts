/*
 * Checks how a record's origin becomes a name, a logo and a link. The first table holds origins
 * that have a logo, for which recordingClientLabel must stay undefined; the second holds those
 * without one, where at most the trimmed client name is left.
 */
import { expect, it } from 'vitest'
import { ConnectedService } from '@/contract/records/vocabulary'
import { recordingClientLabel, recordSourceInfo, type RecordOrigin } from './recordSourceInfo'

const mindfulness = { connectedService: 'mindfulness_apps' } as const

// A connected service wins over the client, so garmin recorded by Claude is Garmin Connect. The
// package "constructor" finds no app, and its blank label falls through to Health Connect.
it.each<[RecordOrigin | undefined, string, string | null]>([
  [{ connectedService: 'garmin', recordingClient: 'Claude' }, 'Garmin Connect', '/connect?service=garmin'],
  [{ connectedService: 'ultrahuman' }, 'Ultrahuman', '/connect?service=ultrahuman'],
  [{ connectedService: 'cycle_apps' }, 'Cycle apps', '/connect?service=cycle_apps'],
  [{ ...mindfulness, dataOriginPackageName: 'com.calm.android' }, 'Calm', '/connect?service=mindfulness_apps'],
  [
    { ...mindfulness, dataOriginPackageName: 'org.example', label: ' Insight ' },
    'Insight',
    '/connect?service=mindfulness_apps',
  ],
  [
    { ...mindfulness, dataOriginPackageName: 'constructor', label: ' ' },
    'Health Connect',
    '/connect?service=mindfulness_apps',
  ],
  [{ recordingClient: ' Claude Code ' }, 'Claude', '/connect'],
  [{ recordingClient: 'le chat' }, 'Mistral', '/connect'],
  [{ recordingClient: 'manual_entry' }, 'Zorvel Health', null],
])('knows %j as %s', (source, label, href) => {
  expect(recordSourceInfo(source)).toMatchObject({ label, href })
  expect(recordingClientLabel(source)).toBeUndefined()
})

it.each([
  [undefined, undefined],
  [{}, undefined],
  [{ recordingClient: '  ' }, undefined],
  [{ recordingClient: ' My script ' }, 'My script'],
  [{ recordingClient: 'constructor' }, 'constructor'],
])('has no logo for %j, only the name %s', (source, name) => {
  expect(recordSourceInfo(source)).toBeNull()
  expect(recordingClientLabel(source)).toBe(name)
})

it('has a logo address for every service', () => {
  for (const connectedService of Object.values(ConnectedService)) {
    // When a service yields no source at all, the optional chaining gives undefined and toMatch
    // fails, so a gap can't pass unnoticed.
    expect(recordSourceInfo({ connectedService })?.icon).toMatch(/^data:image\/svg\+xml,/)
  }
})
