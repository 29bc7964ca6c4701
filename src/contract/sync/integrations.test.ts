/*
 * These tests check which connection commands pass the combined union and how a deleted record
 * must be referred to.
 */
import { expect, it } from 'vitest'
import { ConnectionCommandSchema, HealthRecordReferenceSchema } from './integrations'

const connect = { action: 'connect', service: 'oura', categories: ['sleep'], deviceId: 'phone' }

// The service ultrahuman fails under connect but passes under cloud_connect, because the two
// actions draw on different service lists. A key of blanks alone is refused, and disconnect fails
// for want of a revision.
it.each([
  [connect, true],
  [{ ...connect, categories: [] }, false],
  [{ ...connect, service: 'ultrahuman' }, false],
  [{ action: 'cloud_connect', service: 'ultrahuman' }, true],
  [{ action: 'hevy_connect', service: 'hevy', apiKey: ' key ' }, true],
  [{ action: 'hevy_connect', service: 'oura', apiKey: 'key' }, false],
  [{ action: 'hevy_connect', service: 'hevy', apiKey: '  ' }, false],
  [{ action: 'disconnect', service: 'oura' }, false],
])('the connection command %j is accepted: %s', (command, accepted) => {
  expect(ConnectionCommandSchema.safeParse(command).success).toBe(accepted)
})

it('refers to deleted steps by day and to everything else by id', () => {
  const accepts = (reference: object) => HealthRecordReferenceSchema.safeParse(reference).success
  expect(accepts({ category: 'weight', externalRecordId: 'r' })).toBe(true)
  // Steps take a day and a time zone, so an id in their place is refused.
  expect(accepts({ category: 'steps', externalRecordId: 'r' })).toBe(false)
  expect(accepts({ category: 'steps', date: '2026-03-02', timezone: 'Europe/Zurich' })).toBe(true)
})
