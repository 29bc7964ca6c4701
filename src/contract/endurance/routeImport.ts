/*
 * Validates routes that come from a connected service, both the state of a route and the full
 * import with its points. The same session fields are spread into each schema, so a change to them
 * reaches the status, the read result and the import together. Field shapes are declared per
 * object, while rules that span several fields or neighbouring points sit in the refinement of the
 * import schema.
 */
import { z } from 'zod'
import { instant, trimmed } from '@/contract/records/textFormats'
import { connectedServiceCodes } from '@/contract/sync/connectedServices'

export const RouteAvailability = {
  Available: 'available',
  ConsentRequired: 'consent_required',
  NotAvailable: 'not_available',
  Denied: 'denied',
} as const
export type RouteAvailability = (typeof RouteAvailability)[keyof typeof RouteAvailability]

const externalRecordId = trimmed(1, 200)

/**
 * A plain object of fields rather than a schema, so that it can be spread into the members of both
 * unions.
 */
const importedSession = {
  externalRecordId,
  dataOriginPackageName: trimmed(1, 255),
  startedAt: instant,
  endedAt: instant,
}

export const ImportedRoutePointSchema = z.object({
  time: instant,
  latitude: z.number().min(-90).max(90),
  longitude: z.number().min(-180).max(180),
  altitudeMeters: z.number().min(-1000).max(100_000).optional(),
  horizontalAccuracyMeters: z.number().min(0).max(100_000).optional(),
  verticalAccuracyMeters: z.number().min(0).max(100_000).optional(),
})
export type ImportedRoutePoint = z.infer<typeof ImportedRoutePointSchema>

/**
 * An empty list is refused, so an available route has at least one point.
 */
const routePoints = z.array(ImportedRoutePointSchema).min(1).max(20_000)

/**
 * The status can ask for consent and carries no points; the read result below replaces that state
 * with a denial and demands points when available.
 */
export const ImportedRouteStatusSchema = z.discriminatedUnion('state', [
  z.object({ state: z.literal(RouteAvailability.Available), ...importedSession }),
  z.object({ state: z.literal(RouteAvailability.ConsentRequired), ...importedSession }),
  z.object({ state: z.literal(RouteAvailability.NotAvailable), ...importedSession }),
])
export type ImportedRouteStatus = z.infer<typeof ImportedRouteStatusSchema>

export const ImportedRouteReadSchema = z.discriminatedUnion('state', [
  z.object({ state: z.literal(RouteAvailability.Available), ...importedSession, points: routePoints }),
  z.object({ state: z.literal(RouteAvailability.Denied), ...importedSession }),
  z.object({ state: z.literal(RouteAvailability.NotAvailable), ...importedSession }),
])
export type ImportedRouteRead = z.infer<typeof ImportedRouteReadSchema>

const longestSessionMilliseconds = 604_800_000

export const RouteImportSchema = z
  .object({ ...importedSession, service: z.enum(connectedServiceCodes), points: routePoints })
  .superRefine((route, context) => {
    // Comparing milliseconds rather than text makes 08:00:00Z and 08:00:00.000Z equal.
    const start = Date.parse(route.startedAt)
    const end = Date.parse(route.endedAt)
    if (end <= start) {
      context.addIssue({ code: 'custom', path: ['endedAt'], message: 'Route end must follow its start.' })
    }
    // Exactly seven days, 7 × 86,400,000 ms, still passes. An end before the start gives a
    // negative span, so the two end issues never appear together.
    if (end - start > longestSessionMilliseconds) {
      context.addIssue({
        code: 'custom',
        path: ['endedAt'],
        message: 'The route exceeds the supported seven-day session window.',
      })
    }
    // Lower than any real time, so the first point is tested against the session bounds alone.
    let previous = -Infinity
    route.points.forEach((point, index) => {
      const time = Date.parse(point.time)
      if (time < start || time > end || time <= previous) {
        context.addIssue({
          code: 'custom',
          path: ['points', index, 'time'],
          message: 'Route points must be strictly chronological and inside their imported session.',
        })
      }
      // Moves on even after a rejected point, so each point is compared with its direct neighbour:
      // for 08:30, 08:10, 08:20 only the second is reported.
      previous = time
    })
  })
export type RouteImport = z.infer<typeof RouteImportSchema>

export const RouteImportSourceSchema = z.object({ service: z.enum(connectedServiceCodes), externalRecordId })
export type RouteImportSource = z.infer<typeof RouteImportSourceSchema>
