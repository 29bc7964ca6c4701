/*
 * Runs the route import schemas against a one-hour session whose ends and point times vary from
 * case to case. Issues are compared as whole lists of "path: message" strings, so an unexpected
 * extra issue fails a case as well as a missing one.
 */
import { expect, it } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { ImportedRouteReadSchema, RouteImportSchema } from './routeImport'

const session = {
  externalRecordId: 'run-1',
  dataOriginPackageName: 'com.example.tracker',
  startedAt: '2026-03-01T08:00:00Z',
  endedAt: '2026-03-01T09:00:00Z',
}
const point = (time: string) => ({ time, latitude: 47.3, longitude: 8.5 })

/**
 * Only the times differ between points; the coordinates stay valid, so each issue comes from a
 * timestamp or a changed session field.
 */
const issues = (change: Partial<typeof session>, ...times: string[]) =>
  parseIssues(RouteImportSchema, { ...session, ...change, service: 'garmin', points: times.map(point) })

const chronology = 'Route points must be strictly chronological and inside their imported session.'

it('accepts points from the first to the last instant, however their fractions are written', () => {
  expect(issues({}, '2026-03-01T08:00:00.000Z', '2026-03-01T08:00:00.500Z', '2026-03-01T09:00:00Z')).toEqual([])
})

it('reports every point that is outside the session or out of order', () => {
  // The second and third times are the same instant written differently, so the third counts as a
  // repeat; the last is one millisecond late.
  expect(
    issues({}, '2026-03-01T07:59:59Z', '2026-03-01T08:10:00Z', '2026-03-01T08:10:00.000Z', '2026-03-01T09:00:00.001Z'),
  ).toEqual([`points.0.time: ${chronology}`, `points.2.time: ${chronology}`, `points.3.time: ${chronology}`])
})

it('bounds the session', () => {
  // The lone point equals both ends and is still inside, leaving only the end to report.
  expect(issues({ endedAt: session.startedAt }, session.startedAt)).toEqual([
    'endedAt: Route end must follow its start.',
  ])
  // Seven days plus one millisecond, the smallest excess a millisecond comparison can see.
  expect(issues({ endedAt: '2026-03-08T08:00:00.001Z' }, session.startedAt)).toEqual([
    'endedAt: The route exceeds the supported seven-day session window.',
  ])
})

it('reads a refusal without points, but no route without them', () => {
  expect(ImportedRouteReadSchema.safeParse({ state: 'denied', ...session }).success).toBe(true)
  expect(ImportedRouteReadSchema.safeParse({ state: 'available', ...session }).success).toBe(false)
})
