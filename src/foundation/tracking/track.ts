import type { GeographicPoint } from '@/foundation/training/routeGeometry'
import type { MeasuredPoint } from '@/foundation/training/trackMeasures'

// Instants are epoch milliseconds, lengths metres, speeds metres per second, bearings degrees clockwise from north.

export interface ActivityEvent {
  readonly kind: 'start' | 'resume' | 'pause' | 'stop'
  readonly at: number
}

/** A position as the receiver reports it. */
export interface LocationFix extends GeographicPoint {
  readonly at: number
  readonly altitude: number | null
  readonly accuracy: number | null
  readonly speed: number | null
}

/** A fix that the filter accepted. */
export interface TrackPoint extends GeographicPoint, MeasuredPoint {
  readonly at: number
  readonly altitude: number | null
  readonly speed: number | null
  readonly accuracyMetres: number | null
  /** It begins a segment, after a pause or a loss of the signal; never the first point. */
  readonly breakBefore: boolean
}

export interface TrackSummary {
  readonly activeMilliseconds: number
  readonly elapsedMilliseconds: number
  readonly distanceMetres: number
  readonly elevationGainMetres: number | null
  /** The filter's own list: it only grows, and is another list once the track has been rewritten. */
  readonly points: readonly TrackPoint[]
  readonly currentSpeed: number | null
  readonly currentBearing: number | null
  readonly located: boolean
  readonly accuracyMetres: number | null
  readonly lastFixAgeMilliseconds: number | null
  /** Time went on without a usable fix, so that a stretch is missing from the distance. A pause is none. */
  readonly lostSignal: boolean
}

/** None in the first ten seconds, when it would say more about the receiver than about the person. */
export const averageSpeed = ({ activeMilliseconds, distanceMetres }: TrackSummary): number | null =>
  activeMilliseconds >= 10_000 && distanceMetres > 0 ? distanceMetres / (activeMilliseconds / 1000) : null
