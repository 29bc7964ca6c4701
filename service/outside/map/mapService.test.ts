/*
 * Checks the map and place endpoints through a running TestService, and the memory of reachability
 * on its own. One local service is shared by the tests, while the test of redirects starts a
 * second one with `outside` on. That test replaces the global fetch, which is put back after each
 * test.
 */
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest'
import { PlaceSearchClient } from '@/features/endurance/places/placeSearch'
import { simulatedCentre } from '@/foundation/tracking/simulatedTrack'
import { TestService } from '@tests/support/testService'
import { reachability } from './reachability'

const { signal } = new AbortController()
let local: TestService

beforeAll(async () => {
  local = await TestService.start()
})
afterAll(() => local.close())
afterEach(() => vi.unstubAllGlobals())

it('finds places by a part of their name or address, nearest first, and names a point beside one', async () => {
  const places = new PlaceSearchClient(`${local.address}/api/places`, fetch)
  const names = async (query: string) => (await places.search(query, signal, simulatedCentre)).map(({ name }) => name)
  // The accent is missing on purpose: the query and the stored name are folded alike before they
  // are compared.
  expect(await names('cafe')).toEqual(['Café am See'])
  expect(await names('seeweg')).toEqual(['Bootshaus', 'Café am See'])
  expect(await names('linden')).toHaveLength(5)
  expect(await names('Atlantis')).toEqual([])
  expect(await places.reverse(simulatedCentre, signal)).toMatchObject({
    name: 'Lindensee',
    address: 'Lindenau, Germany',
  })
  expect(await places.reverse({ latitude: 0, longitude: 0 }, signal)).toBeUndefined()
})

it('draws no coast across the whole world', async () => {
  const land = (await (await fetch(`${local.address}/api/maps/land.json`)).json()) as {
    geometry: { coordinates: [number, number][][][] }
  }
  // Measures each point against the one before it; the first has none and counts as no leap.
  // Points at -90 are left out, because the edge that flattened adds along the pole does span the
  // whole map.
  const leaps = land.geometry.coordinates
    .flat()
    .flatMap((ring) =>
      ring.filter(([east, north], index) => north > -90 && Math.abs(east - (ring[index - 1]?.[0] ?? east)) > 180),
    )
  expect(land.geometry.coordinates.length).toBeGreaterThan(100)
  expect(leaps).toEqual([])
})

it('sends the browser on to a public site that answers, and answers for one that doesn’t', async () => {
  // Keeps the real fetch for talking to the test service, since the stub below answers for the
  // public sites alone. The stub still reaches the endpoints, because reachability looks up the
  // global fetch at the time of each call.
  const request = fetch
  vi.stubGlobal('fetch', (address: string) =>
    address.includes('openfreemap') ? Promise.resolve(new Response('{}')) : Promise.reject(new Error('offline')),
  )
  const online = await TestService.start({ outside: true })
  const target = async ({ address }: TestService, path: string) =>
    (await request(`${address}/api/${path}`, { redirect: 'manual' })).headers.get('location')
  expect(await target(online, 'maps/styles/liberty')).toBe('https://tiles.openfreemap.org/styles/liberty')
  expect(await target(online, 'places/api/?q=see')).toBeNull()
  expect(await target(local, 'maps/styles/liberty')).toBeNull()
  await online.close()
})

it('asks a site once for many requests', async () => {
  const request = vi.fn<typeof fetch>(async () => new Response('', { status: 503 }))
  const isReachable = reachability('https://maps.example', request)
  // Both calls come before the answer does, so they share one pending promise; a status of 503
  // counts as unreachable.
  expect(await Promise.all([isReachable(), isReachable()])).toEqual([false, false])
  expect(request).toHaveBeenCalledOnce()
})
