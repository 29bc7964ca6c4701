// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { useWeekReview } from './useWeekReview'

// The server's day is Wednesday 11 March, so the running week begins on Monday the 9th. An entry
// of the 9th is not before it, and a profile entry does not count, which leaves both without a
// past; one of 28 February does count, so the week named is 2 to 8 March.
it.each([
  ['who is new', [], 'Your first week in review will appear here.'],
  ['who has only told who they are', ['profile', '2026-02-20'], 'Your first week in review will appear here.'],
  ['who began this week', ['nutrition', '2026-03-09'], 'Your first week in review will appear here.'],
  ['who recorded nothing last week', ['nutrition', '2026-02-28'], 'Nothing was recorded from 2 Mar to 8 Mar.'],
])('tells somebody %s why there is no review', (_who, [category, day], words) => {
  const timeline = category ? [{ category, occurredAt: `${day}T12:00:00Z` }] : []
  const bootstrap = { serverTime: '2026-03-11T12:00:00Z', timezone: 'UTC', workspace: { weekReview: null, timeline } }
  const { result } = setUpWithApp(useWeekReview, { provide: { [CompanionStoreKey]: { state: { bootstrap } } } })
  expect(result.absence.value).toBe(words)
})
