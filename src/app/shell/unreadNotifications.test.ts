/*
 * Checks that a notification counts as unread once it is due by the later of the two clocks, the
 * server's or the device's, and has not been read.
 */
import { expect, test } from 'vitest'
import { hasUnreadNotifications } from './unreadNotifications'

const serverTime = '2026-03-02T10:00:00+01:00'
const atServerTime = Date.parse(serverTime)

// The server's 10:00+01:00 is 09:00 UTC. In the first row the device runs a minute behind and the
// server's time decides; in the third the device is a minute ahead and decides itself.
test.each([
  ['due on the server', '2026-03-02T09:00:00Z', null, atServerTime - 60_000, true],
  ['due in a minute', '2026-03-02T09:01:00Z', null, atServerTime, false],
  ['due since a minute ago', '2026-03-02T09:01:00Z', null, atServerTime + 60_000, true],
  ['read', '2026-03-02T08:00:00Z', '2026-03-02T08:30:00Z', atServerTime, false],
])('a notification %s: %s', (_case, scheduledFor, readAt, now, unread) => {
  expect(hasUnreadNotifications({ deliveryIntents: [{ scheduledFor, readAt }], serverTime }, now)).toBe(unread)
})
