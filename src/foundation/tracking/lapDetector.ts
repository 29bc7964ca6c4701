/*
 * Finds laps by watching how near a growing track passes to its first sufficiently accurate point.
 * Each new point is joined to the previous one, and once the person has been far enough away, the
 * closest spot on that line may become the end of a lap. The state moves from disarmed to armed to
 * holding a candidate, and back when a lap is completed or the chain of points breaks. Callers
 * pass the same list each time, as it grows.
 */
import { type ActivitySplit, SplitKind } from '@/contract/endurance/activityDetail'
import { clamp } from '@/foundation/numbers/statistics'
import { haversineMetres, loopDetectionThresholds, toRadians } from '@/foundation/training/routeGeometry'
import { measuredSegment } from '@/foundation/training/trackMeasures'
import type { TrackPoint } from './track'

/**
 * The same names as the default thresholds, with plain numbers as values so that others can be
 * passed.
 */
export type LoopRules = Readonly<Record<keyof typeof loopDetectionThresholds, number>>

/** Active time and distance of the whole track at the lap's end. */
export interface CompletedLap {
  readonly elapsedMilliseconds: number
  readonly distanceMetres: number
}

interface Pass extends CompletedLap {
  /**
   * Metres between the start and the closest spot.
   */
  readonly radius: number
}

/** Where the line between two points comes closest to the start, worked out in the plane. */
function closestPass(start: TrackPoint, from: TrackPoint, to: TrackPoint): Pass {
  // A degree of longitude shrinks with the cosine of the latitude; scaled by it, both axes have
  // the same unit.
  const squeeze = Math.cos(toRadians(start.latitude))
  const offset = { x: (from.longitude - start.longitude) * squeeze, y: from.latitude - start.latitude }
  const step = { x: (to.longitude - from.longitude) * squeeze, y: to.latitude - from.latitude }
  const squared = step.x ** 2 + step.y ** 2
  // How far along the line the closest spot lies, kept between its ends; two equal positions would
  // divide by zero and give 0. From 3 west and 1 north of the start, a step of 4 east gives 12 /
  // 16 = 0.75, which is the spot due north of it.
  const share = squared === 0 ? 0 : clamp(-(offset.x * step.x + offset.y * step.y) / squared, 0, 1)
  const between = (field: 'latitude' | 'longitude' | 'activeMilliseconds' | 'distanceMetres') =>
    from[field] + share * (to[field] - from[field])
  return {
    radius: haversineMetres(start, { latitude: between('latitude'), longitude: between('longitude') }),
    elapsedMilliseconds: between('activeMilliseconds'),
    distanceMetres: between('distanceMetres'),
  }
}

/** Notices each return to the start of a growing track. Another list of points begins the detection anew. */
export class LapDetector {
  completed: CompletedLap[] = []
  private points: readonly TrackPoint[] = []
  private processed = 0
  private start: TrackPoint | undefined
  private previous: TrackPoint | undefined
  /**
   * Set once the person has been far enough from the start since the last lap or interruption.
   */
  private armed = false
  private candidate: Pass | undefined

  constructor(private readonly rules: LoopRules = loopDetectionThresholds) {}

  update(points: readonly TrackPoint[]): readonly CompletedLap[] {
    // Compares the list itself, not its contents, so an equal copy also starts anew.
    if (points !== this.points || points.length < this.processed) {
      this.points = points
      this.completed = []
      this.processed = 0
      this.start = undefined
      this.interrupt()
    }
    for (const point of points.slice(this.processed)) this.follow(point)
    this.processed = points.length
    return this.completed
  }

  splits(): ActivitySplit[] {
    return this.completed.map((lap, index) => {
      // The first lap counts from the start point's own time and distance, which need not be 0.
      const before = this.completed[index - 1] ?? this.beginning
      const milliseconds = lap.elapsedMilliseconds - before.elapsedMilliseconds
      return measuredSegment(SplitKind.Lap, lap.distanceMetres - before.distanceMetres, milliseconds)
    })
  }

  private get beginning(): CompletedLap {
    return { elapsedMilliseconds: this.start?.activeMilliseconds ?? 0, distanceMetres: this.start?.distanceMetres ?? 0 }
  }

  private interrupt(): void {
    this.previous = undefined
    this.disarm()
  }

  private disarm(): void {
    this.armed = false
    this.candidate = undefined
  }

  private follow(point: TrackPoint): void {
    const { rules, previous } = this
    // Forgetting the previous point keeps the next one from being joined across the bad fix. The
    // start and the completed laps stay.
    if (point.accuracyMetres === null || point.accuracyMetres > rules.accuracyMetres) return this.interrupt()
    this.start ??= point
    this.previous = point
    const fromStart = haversineMetres(this.start, point)
    const isChained = previous && !point.breakBefore && point.at - previous.at <= rules.gapMilliseconds
    // A return may have gone unseen in the gap, so the person has to be far away again before one
    // counts.
    if (!isChained) this.disarm()
    this.armed ||= fromStart >= rules.leaveMetres
    if (!isChained || !this.armed) return

    const lapStart = this.completed.at(-1) ?? this.beginning
    if (point.distanceMetres - lapStart.distanceMetres < rules.minimumMetres) return
    if (point.activeMilliseconds - lapStart.elapsedMilliseconds < rules.minimumMilliseconds) return
    const pass = closestPass(this.start, previous, point)
    // Several lines can pass near the start; the nearest one sets the lap's end.
    if (pass.radius <= rules.returnMetres && pass.radius < (this.candidate?.radius ?? Infinity)) this.candidate = pass
    if (!this.candidate) return
    const { radius, ...lap } = this.candidate
    // A close pass counts at once. A wider one waits until the person is clearly moving off again,
    // since the next points may come nearer.
    if (radius > rules.closeMetres && fromStart < radius + rules.departureMetres) return
    this.completed.push(lap)
    // Keeps the same return from counting twice; the previous point stays, so the chain goes on.
    this.disarm()
  }
}
