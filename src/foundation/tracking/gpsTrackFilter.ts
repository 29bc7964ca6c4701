/*
 * Decides fix by fix what counts as movement and keeps distance, climb, motion and signal loss up
 * to date as a recording grows. An update compares the events with those it saw before, hands the
 * new fixes to the track and reads a summary off it. The track refuses fixes that are paused,
 * inaccurate, not later than the last point or too fast, and appends the rest; the elevation gain
 * sees only those that moved it or began a segment. Silences are measured in active time, so a
 * pause is none. Callers pass complete lists in order of time.
 */
import { clamp, median } from '@/foundation/numbers/statistics'
import { type ActiveInterval, activeIntervals, activeMillisecondsUntil } from '@/foundation/training/activeTime'
import { haversineMetres } from '@/foundation/training/routeGeometry'
import type { ActivityEvent, LocationFix, TrackPoint, TrackSummary } from './track'
import { nextMotion, noMotion } from './trackMotion'

const signalGapMilliseconds = 30_000
const staleFixMilliseconds = 15_000
/**
 * Applies downwards too: a smaller change of level leaves the reference where it is.
 */
const smallestClimbMetres = 3

interface TimedFix {
  readonly fix: LocationFix
  /**
   * Active milliseconds up to the fix, pauses left out.
   */
  readonly active: number
}

export interface GpsTrackFilterOptions {
  maximumSpeed: number
  maximumAccuracy?: number
}

/** Counts the rises of the median of the last altitudes, so that neither noise nor drift at a standstill is a climb. */
class ElevationGain {
  /**
   * Stays null until the first altitude, which keeps an unknown gain apart from a gain of 0.
   */
  metres: number | null = null
  private window: number[] = []
  private reference: number | undefined
  private sampledAt = -Infinity
  private movedAt = -Infinity

  /** For a fix that moved the track or began a segment. */
  add({ fix: { altitude }, active }: TimedFix, startsSegment: boolean): void {
    // After a new segment, 15 s without movement or 30 s without an altitude, the old level no
    // longer compares: the receiver's altitude may have drifted meanwhile, and the drift would
    // count as a climb.
    if (startsSegment || active - this.movedAt > 15_000 || active - this.sampledAt > 30_000) {
      this.window = []
      this.reference = undefined
    }
    this.movedAt = active
    if (altitude === null) return
    this.metres ??= 0
    this.window = [...this.window.slice(-4), altitude]
    this.sampledAt = active
    // With fewer than three altitudes a single spike could set the level.
    if (this.window.length < 3) return
    const level = median(this.window)
    this.reference ??= level
    // The reference waits, so a slow climb still adds up: from 10, a level of 12 changes nothing,
    // and 14 then counts the full 4 m.
    if (Math.abs(level - this.reference) < smallestClimbMetres) return
    this.metres += Math.max(0, level - this.reference)
    this.reference = level
  }
}

/** The track of the fixes that were taken so far. */
class Track {
  points: TrackPoint[] = []
  distance = 0
  motion = noMotion
  accepted: TimedFix | undefined
  lostSignal = false
  readonly gain = new ElevationGain()
  /** The last fix that moved the track or began a segment. */
  private anchor: TimedFix | undefined
  /**
   * A refused fix that may yet prove a segment's only point wrong.
   */
  private jump: TimedFix | undefined
  /**
   * The next accepted fix begins a segment; true at first, as there is nothing to connect to.
   */
  private broken = true
  private lastInterval = -1

  constructor(private readonly limits: Required<GpsTrackFilterOptions>) {}

  /**
   * Without points the silence counts from 0, so a late first fix is a lost signal too.
   */
  isSilentFor(active: number): boolean {
    return active - (this.points.at(-1)?.activeMilliseconds ?? 0) > signalGapMilliseconds
  }

  /**
   * An unknown accuracy is accepted.
   */
  isAccurate({ accuracy }: LocationFix): boolean {
    return accuracy === null || accuracy <= this.limits.maximumAccuracy
  }

  take(fix: LocationFix, intervals: readonly ActiveInterval[]): void {
    const interval = intervals.findIndex(([start, end]) => fix.at >= start && fix.at <= end)
    // A fix inside a pause breaks the line, whereas an inaccurate one is merely skipped.
    if (interval < 0) this.broken = true
    if (interval < 0 || !this.isAccurate(fix)) return
    const timed = { fix, active: activeMillisecondsUntil(intervals, fix.at) }
    const silence = timed.active - (this.points.at(-1)?.activeMilliseconds ?? -Infinity)
    // Refuses repeated and older instants, and also a fix at the very moment of resuming, whose
    // active time equals that of the pause's start.
    if (silence <= 0) return
    // The comparison of intervals catches a pause during which no fix arrived.
    this.broken ||= interval !== this.lastInterval || silence > signalGapMilliseconds
    // Measured from the last fix, not from the anchor: after minutes of standing, any stray fix is in the anchor's reach.
    if (!this.broken && this.accepted && !this.isInReach(this.accepted, timed)) return this.takeJump(timed, intervals)
    this.append(timed)
    this.lastInterval = interval
  }

  private isInReach(from: TimedFix, to: TimedFix): boolean {
    const seconds = (to.active - from.active) / 1000
    return seconds > 0 && haversineMetres(from.fix, to.fix) / seconds <= this.limits.maximumSpeed
  }

  private append(timed: TimedFix): void {
    const { fix } = timed
    const startsSegment = this.broken
    // Has to come before the push, as it measures from the last point so far.
    this.lostSignal ||= this.isSilentFor(timed.active)
    const step = this.anchor && !startsSegment ? haversineMetres(this.anchor.fix, fix) : 0
    // Half the accuracy within 3 to 10 m: an accuracy of 4 gives 3 m, 14 gives 7 m and 30 gives 10
    // m; an unknown one counts as 6 and gives 3 m. Since steps start at the anchor, slow walking
    // adds up until it passes the threshold.
    const hasMoved = step >= clamp((fix.accuracy ?? 6) / 2, 3, 10)
    if (hasMoved) this.distance += step
    if (hasMoved || startsSegment) {
      this.gain.add(timed, startsSegment)
      this.anchor = timed
    }
    // Jitter stays at the anchor, and draws no line.
    const { latitude, longitude } = this.anchor?.fix ?? fix
    this.points.push({
      at: fix.at,
      activeMilliseconds: timed.active,
      distanceMetres: this.distance,
      elevationGainMetres: this.gain.metres,
      latitude,
      longitude,
      altitude: fix.altitude,
      speed: fix.speed,
      accuracyMetres: fix.accuracy,
      breakBefore: startsSegment && this.points.length > 0,
    })
    this.accepted = timed
    this.jump = undefined
    this.broken = false
    // Reads the point just pushed. A new segment starts from no motion, so that the bearing is not
    // smoothed across the break.
    this.motion = nextMotion(startsSegment ? noMotion : this.motion, this.points, this.limits.maximumSpeed)
  }

  /** A jump is dropped, unless two in a row agree against a segment's only point: then that point was the outlier. */
  private takeJump(timed: TimedFix, intervals: readonly ActiveInterval[]): void {
    const isLone = this.points.length === 1 || this.points.at(-1)?.breakBefore
    const earlier = this.jump
    this.jump = isLone ? timed : undefined
    if (!isLone || !earlier || !this.isInReach(earlier, timed)) return
    // A copy, so that holders of the old list can tell that the track was rewritten. The distance
    // needs no correction, because a segment's first point adds none.
    this.points = this.points.slice(0, -1)
    this.gain.metres = this.points.at(-1)?.elevationGainMetres ?? null
    // Lets the earlier jump begin the segment without being measured against the outlier, which is
    // still the accepted fix.
    this.broken = true
    this.take(earlier.fix, intervals)
    this.take(timed.fix, intervals)
  }
}

/** Turns a recording's raw fixes into a clean track. Each fix is looked at once, unless the past changes. */
export class GpsTrackFilter {
  private readonly limits: Required<GpsTrackFilterOptions>
  private track: Track
  private events: readonly ActivityEvent[] = []
  /**
   * How many fixes of the caller's list have been consumed, refused ones included.
   */
  private processed = 0
  private latestNow = -Infinity
  private latestFix: LocationFix | undefined

  constructor({ maximumSpeed, maximumAccuracy = 30 }: GpsTrackFilterOptions) {
    this.limits = { maximumSpeed, maximumAccuracy }
    this.track = new Track(this.limits)
  }

  /** Takes all events and all fixes every time. */
  update(events: readonly ActivityEvent[], fixes: readonly LocationFix[], now: number): TrackSummary {
    // The known events must be the beginning of the new ones; further events may follow.
    const isContinued = this.events.every(({ kind, at }, index) => {
      const event = events[index]
      return event?.kind === kind && event.at === at
    })
    // After a reset the loop below replays the whole list.
    if (!isContinued || fixes.length < this.processed || now < this.latestNow) this.reset()
    // Copies, so that a later change to the caller's objects still shows in the comparison.
    this.events = events.map((event) => ({ ...event }))
    this.latestNow = now
    const intervals = activeIntervals(events, now)
    // Stops at the first fix later than now and leaves it for a later update.
    for (let fix = fixes[this.processed]; fix && fix.at <= now; fix = fixes[++this.processed]) {
      this.track.take(fix, intervals)
    }
    this.latestFix = fixes.at(-1)
    return this.snapshot(now)
  }

  /**
   * Ages the present without taking fixes: with a later now, speed and bearing turn null and the
   * signal can become lost.
   */
  snapshot(now: number): TrackSummary {
    const { track, latestFix } = this
    // A missing event counts as now, so the elapsed time is 0 before a start and runs on until a
    // stop.
    const instantOf = (kind: ActivityEvent['kind']) => this.events.find((event) => event.kind === kind)?.at ?? now
    const age = track.accepted ? Math.max(0, now - track.accepted.fix.at) : null
    // The newest fix must itself be accurate, even if an accepted one is only seconds old.
    const located = latestFix !== undefined && track.isAccurate(latestFix) && age !== null && age < staleFixMilliseconds
    const activeMilliseconds = activeMillisecondsUntil(activeIntervals(this.events, now), now)
    return {
      activeMilliseconds,
      elapsedMilliseconds: Math.max(0, Math.min(now, instantOf('stop')) - instantOf('start')),
      distanceMetres: track.distance,
      elevationGainMetres: track.gain.metres,
      points: track.points,
      currentSpeed: located ? track.motion.speed : null,
      currentBearing: located ? track.motion.bearing : null,
      located,
      accuracyMetres: track.accepted?.fix.accuracy ?? null,
      lastFixAgeMilliseconds: age,
      lostSignal: track.lostSignal || track.isSilentFor(activeMilliseconds),
    }
  }

  reset(): void {
    this.track = new Track(this.limits)
    this.events = []
    this.processed = 0
    this.latestNow = -Infinity
    this.latestFix = undefined
  }
}
