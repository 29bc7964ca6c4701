/*
 * Fixes how the directory sorts services into cards, search results and suggestions.
 */
import { expect, it } from 'vitest'
import { connectedServiceLabel } from '@/contract/sync/connectedServices'
import { connectionFixture, connectionsFixture } from '@tests/support/connectionFixture'
import { type DirectoryInput, sourceDirectory } from './sourceDirectory'

/**
 * The last two entries differ only in transport and must give a single oura card. It comes before
 * polar although listed later, because the connection time decides.
 */
const connections = connectionsFixture({
  services: [
    connectionFixture({ service: 'polar', connectedAt: '2026-03-02T08:00:00Z' }),
    connectionFixture({ service: 'zepp', connected: false }),
    connectionFixture({ transport: 'cloud_api' }),
    connectionFixture(),
  ],
})
const installed = ['withings', 'oura', 'garmin'] as const
const directory = (input: Partial<DirectoryInput>) =>
  sourceDirectory({
    connections,
    installed,
    queried: '',
    search: '',
    labelOf: connectedServiceLabel,
    locale: 'en',
    ...input,
  })

// Withings is installed and can be added, so asking for it moves it from the suggestions to the
// cards. Polar already has a card and gets no second. The last three are not on offer here, so
// asking for them changes nothing.
it.each([
  ['withings', ['oura', 'polar', 'withings'], ['garmin']],
  ['polar', ['oura', 'polar'], ['garmin', 'withings']],
  ['cronometer', ['oura', 'polar'], ['garmin', 'withings']],
  ['cycle_apps', ['oura', 'polar'], ['garmin', 'withings']],
  ['ultrahuman', ['oura', 'polar'], ['garmin', 'withings']],
])('opened for %s, shows the cards %j and suggests %j', (queried, cards, suggestions) => {
  expect(directory({ queried })).toMatchObject({ cards, suggestions })
})

it('finds a part of a name in any case, in the order of the names', () => {
  // Names are searched, not codes: zepp matches although its code lacks the letters. Its entry is
  // not connected, so it can still be added.
  expect(directory({ search: ' FIT ' }).results).toEqual(['google_fit', 'fitbit', 'zepp'])
})
