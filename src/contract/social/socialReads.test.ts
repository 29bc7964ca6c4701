/*
 * Checks the limits of read requests and the shapes of the answers. A valid profile and a valid
 * occurrence serve as samples, which the tests repeat, trim or extend. Several cases sit on both
 * sides of a limit, so a bound moved by one makes a test fail.
 */
import { expect, it } from 'vitest'
import { SocialReadRequestSchema } from './socialReadRequest'
import { SharedOccurrenceSchema, SharedTargetSchema, SocialReadResponseSchema } from './socialReads'

const profile = {
  profileRef: 'p1',
  handle: 'ada',
  displayName: 'Ada',
  description: null,
  enabled: true,
  revision: 1,
  url: 'https://example.com/ada',
  avatarUrl: null,
}
const occurrence = {
  occurrenceRef: 'o1',
  date: '2026-03-01',
  exerciseCode: 'trail_run',
  categoryCode: 'running',
  schemaCode: 'endurance',
  label: 'Trail run',
  variantCode: null,
  variantLabel: null,
  values: [{ field: 'distance', label: 'Distance', value: 5, unit: 'km' }],
  entries: [],
  entriesNextCursor: null,
}

it('bounds what one request may ask for', () => {
  const accepts = (request: object) => SocialReadRequestSchema.safeParse(request).success
  // Holds the ids 1 to 51. Leaving out the first gives 50, the largest batch allowed, and counting
  // from 1 keeps each id positive.
  const recordIds = Array.from({ length: 51 }, (_, index) => index + 1)
  expect(accepts({ op: 'kudos_summaries', recordIds: recordIds.slice(1) })).toBe(true)
  expect(accepts({ op: 'kudos_summaries', recordIds })).toBe(false)
  expect(accepts({ op: 'people_search', query: 'ada', limit: 8 })).toBe(true)
  expect(accepts({ op: 'people_search', query: 'ada', limit: 9 })).toBe(false)
  expect(accepts({ op: 'recording_visibility', subject: { recordId: 4, exerciseCodes: ['hiking'] } })).toBe(false)
})

it('tells answers apart by their kind', () => {
  // Repeats one profile, as only the number of entries matters here.
  const people = (count: number) => ({ kind: 'people_search', profiles: Array.from({ length: count }, () => profile) })
  // Comparing the result with the input also shows that no field was dropped, which a successful
  // parse alone would not.
  expect(SocialReadResponseSchema.parse(people(8))).toEqual(people(8))
  expect(SocialReadResponseSchema.safeParse(people(9)).success).toBe(false)
  expect(SocialReadResponseSchema.safeParse({ ...people(1), kind: 'friends' }).success).toBe(false)
})

it('reads a shared session whose exercises leave out what the session itself says', () => {
  // The session item carries the date itself, so the exercise goes without it. The cursor is bound
  // to an underscore only to keep it out of the rest object.
  const { date, entriesNextCursor: _, ...exercise } = occurrence
  const item = {
    person: profile,
    source: { profileRef: 'p1' },
    occurrenceRef: 'o1',
    occurredAt: '2026-03-01T08:00:00Z',
    date,
    exercises: [exercise],
    nice: { count: 1, mine: false },
    commentCount: 0,
  }
  expect(SocialReadResponseSchema.parse({ kind: 'session', item, own: false })).toEqual({
    kind: 'session',
    item,
    own: false,
  })
})

it('shows a route as a short sketch, or not at all', () => {
  const withRoute = (route: unknown) => {
    // The distance is set and the other totals are null, which is valid, so the outcome depends on
    // the route alone.
    const totals = { distanceMeters: 5000, elapsedSeconds: null, movingSeconds: null, elevationGainMeters: null }
    return SharedOccurrenceSchema.safeParse({ ...occurrence, activity: { ...totals, route } }).success
  }
  const points = Array.from({ length: 65 }, () => [47.3, 8.5])
  // A route may be missing, null or a list; cutting one of the 65 points leaves 64, the longest
  // sketch allowed.
  expect([withRoute(undefined), withRoute(null), withRoute(points.slice(1))]).toEqual([true, true, true])
  expect(withRoute(points)).toBe(false)
})

it('takes the periods of nutrition targets and of goals', () => {
  const target = {
    metricCode: 'm',
    label: 'M',
    unit: null,
    operator: 'minimum',
    value: 1,
    lowerValue: null,
    upperValue: null,
  }
  // The list ends with one period that must be refused, so a single comparison shows that the
  // seven others pass and that the field is not a free string.
  const accepted = ['day', 'week', 'phase', 'month', 'year', 'goal', 'since_start', 'decade'].filter(
    (period) => SharedTargetSchema.safeParse({ ...target, period }).success,
  )
  expect(accepted).toEqual(['day', 'week', 'phase', 'month', 'year', 'goal', 'since_start'])
})
