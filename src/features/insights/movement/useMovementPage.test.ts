import { expect, it } from 'vitest'
import { recentLastSession } from './useMovementPage'

it('finds the newest session by its instant, for two weeks', () => {
  // The second is the later one, though its text is smaller.
  const sessions = [{ occurredAt: '2026-03-02T01:00:00+05:00' }, { occurredAt: '2026-03-01T22:00:00Z' }]
  const later = (milliseconds: number) => new Date(Date.parse('2026-03-15T22:00:00Z') + milliseconds)
  expect(recentLastSession(sessions, later(0))).toBe(sessions[1])
  expect(recentLastSession(sessions, later(1))).toBeUndefined()
})
