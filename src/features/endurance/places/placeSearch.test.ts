/*
 * Checks how place answers are parsed, cached and linked, with a fake `fetch` in place of the
 * network.
 */
import { expect, it, vi } from 'vitest'
import { mapSearchLink } from './mapSearchLink'
import { parsePlaceResults, PlaceSearchClient } from './placeSearch'

const { signal } = new AbortController()
/**
 * Coordinates are longitude first, so the default lies at latitude 52.
 */
const feature = (properties: object, coordinates: unknown[] = [13, 52]) => ({
  geometry: { type: 'Point', coordinates },
  properties,
})

// The number 7 is no name, so street and house number take over, and the repeated Monaco appears
// once. A country alone names nothing, and latitude 95 is out of range.
it('names a place by the best that is known, and skips what is no place', () => {
  const features = [
    feature({ name: ' Crag ', street: 'Rock Road', district: 'North', country: 'Spain' }),
    feature({ name: 7, street: 'Rock Road', housenumber: '4', city: 'Monaco', country: 'Monaco' }),
    feature({ country: 'Spain' }),
    feature({ name: 'Beyond the pole' }, [13, 95]),
    null,
  ]
  expect(parsePlaceResults({ features })).toEqual([
    { name: 'Crag', address: 'Rock Road, North, Spain', coordinates: { latitude: 52, longitude: 13 } },
    { name: 'Rock Road 4', address: 'Monaco', coordinates: { latitude: 52, longitude: 13 } },
  ])
  expect(() => parsePlaceResults({})).toThrow('Invalid place response')
})

it('remembers the last 40 answers, and no failure', async () => {
  const request = vi.fn<typeof fetch>(async () => Response.json({ features: [] }))
  const client = new PlaceSearchClient('https://places.example', request)
  // Longitude 190 is sent as -170, so the position stays valid for the service.
  const first = () => client.search('a & b', signal, { latitude: 1, longitude: 190 })
  request.mockResolvedValueOnce(new Response('', { status: 503 }))
  await expect(first()).rejects.toThrow('Place lookup unavailable')
  await first()
  expect(request).toHaveBeenLastCalledWith(
    'https://places.example/api/?q=a+%26+b&limit=5&lat=1&lon=-170',
    expect.objectContaining({ credentials: 'omit' }),
  )
  // One failure, one success and 39 further queries make 41 requests and fill the cache, so the
  // repeat costs none. Request 42 pushes out the oldest answer, and asking for that again is
  // request 43.
  for (let count = 1; count < 40; count++) await client.search(String(count), signal)
  await first()
  expect(request).toHaveBeenCalledTimes(41)
  await client.search('one more', signal)
  await first()
  expect(request).toHaveBeenCalledTimes(43)
})

it('links only a place that has a point', () => {
  expect(mapSearchLink({ coordinates: { latitude: 52.5, longitude: -3 } })).toContain(
    '/maps/search/?api=1&query=52.5%2C-3',
  )
  expect(mapSearchLink({ label: 'Crag' })).toBeUndefined()
})
