/*
 * Simulates a person moving along the track and the recorder that follows them, in steps of one
 * second. advance takes the incidents that precede each step and then lets live produce a fix,
 * check for automatic pauses and announce progress. Time comes only from the arguments, so
 * replaying a stored list of incidents gives the same result whether it is done second by second
 * or all at once. The incident list may only grow at its end, because the outing keeps its
 * position in it.
 */
import { GpsTrackFilter } from '@/foundation/tracking/gpsTrackFilter'
import { LapDetector } from '@/foundation/tracking/lapDetector'
import { simulatedFix } from '@/foundation/tracking/simulatedTrack'
import type { ActivityEvent } from '@/foundation/tracking/track'
import type { VoiceCoachingConfig } from '@/foundation/tracking/voiceCoaching'
import type { RecordedFix, RecorderReading } from '../corvaneActivityRecorder'
import { lapSentence, progressSentence, type Standing } from './announcements'

/** What the app asked of the recorder, or what happened to the person. It takes effect with the next fix. */
export type Incident = { readonly at: number } & (
  | { readonly kind: 'start'; readonly coach?: VoiceCoachingConfig; readonly paused?: boolean }
  | { readonly kind: 'stop' | 'jump' }
  | { readonly kind: 'standstill' | 'gap'; readonly seconds: number }
)

/** A person on the simulated track and the recorder in their pocket. The same incidents always give the same outing. */
export class SimulatedOuting {
  readonly fixes: RecordedFix[] = []
  readonly events: NonNullable<RecorderReading['events']> = []
  readonly announcements: { at: number; sentence: string; language: string }[] = []
  countdown: number | null = null

  private coach: VoiceCoachingConfig | undefined
  private state: 'recording' | 'paused' | 'autoPaused' = 'recording'
  private isStopped = false
  private nextAt: number
  private taken = 0
  /**
   * The place on the track, in seconds of movement and not of clock time. A step adds 1 at most: a
   * maximum speed of 3 m/s adds 0.5, and no maximum speed adds 1.
   */
  private movedSeconds = 0
  private slowSince: number | undefined
  private jumps = false
  /**
   * The last moment of each condition. Minus infinity means that it has not occurred.
   */
  private readonly until = { standstill: -Infinity, gap: -Infinity }
  private readonly turns: ActivityEvent[]
  private readonly filter: GpsTrackFilter
  private readonly laps: LapDetector
  /**
   * The values at the latest evaluated step, used to see which thresholds and laps are new. The
   * announced ones below change only when something is announced, so that the pace covers the
   * stretch since then.
   */
  private standing: Standing & { laps: number } = { seconds: 0, metres: 0, laps: 0 }
  private announced: Standing = this.standing

  constructor(startedAt: number, coach: VoiceCoachingConfig | undefined) {
    this.coach = coach
    this.nextAt = startedAt
    this.turns = [{ kind: 'start', at: startedAt }]
    this.filter = new GpsTrackFilter({ maximumSpeed: coach?.maximumSpeed ?? Infinity })
    this.laps = new LapDetector(coach?.loopRules ?? undefined)
  }

  advance(incidents: readonly Incident[], now: number): void {
    // With a start at 0 and now at 2500 the steps are 0, 1000 and 2000. An incident at 1500 takes
    // effect in the step at 2000. While stopped the clock runs on without fixes, so a later start
    // goes on at the right time.
    for (; this.nextAt <= now; this.nextAt += 1000) {
      for (let next = incidents[this.taken]; next && next.at < this.nextAt; next = incidents[++this.taken])
        this.take(next)
      if (!this.isStopped) this.live(this.nextAt)
    }
  }

  private take(incident: Incident): void {
    // Only standstills and gaps carry seconds, and their kind is also the key here. A new one
    // replaces the end of an earlier one.
    if ('seconds' in incident) this.until[incident.kind] = incident.at + 1000 * incident.seconds
    else if (incident.kind === 'start') {
      const { at, coach, paused } = incident
      this.coach = coach
      this.isStopped = false
      // A start that does not mention pausing leaves the state as it is and adds no turn.
      if (paused !== undefined) this.turn(paused ? 'paused' : 'recording', at)
    } else if (incident.kind === 'stop') this.isStopped = true
    else this.jumps = true
  }

  private turn(state: typeof this.state, at: number): void {
    this.state = state
    this.slowSince = undefined
    this.turns.push({ kind: state === 'recording' ? 'resume' : 'pause', at })
    // An automatic pause is dated back to before fixes that the filter has already seen, so the
    // filter starts over and gets the full lists at the next update.
    this.filter.reset()
  }

  private live(at: number): void {
    const stands = this.state === 'paused' || at <= this.until.standstill
    const fix = { ...simulatedFix(at, this.movedSeconds), ...(stands && { speed: 0 }) }
    // On the long axis the track is run at up to 5 m/s; a slower sport takes its time.
    if (!stands) this.movedSeconds += Math.min(1, (this.coach?.maximumSpeed ?? Infinity) / 6)
    this.countdown = null
    // The person has already moved on by here, so after a gap the fixes continue further along the
    // track. A jump that falls into a gap waits for the first fix after it.
    if (at <= this.until.gap) return
    // 0.005 degrees of latitude are about 556 m. Only this one fix is shifted.
    this.fixes.push(this.jumps ? { ...fix, latitude: fix.latitude + 0.005 } : fix)
    this.jumps = false
    this.watchSpeed(fix.speed ?? 0, at)
    this.announce(at)
  }

  private watchSpeed(speed: number, at: number): void {
    const rules = this.coach?.autoPause
    // Only an automatic pause ends by moving. One that the person asked for lasts until a start
    // with paused false.
    if (this.state === 'autoPaused' && speed >= (rules?.go ?? 0.1)) {
      this.events.push({ event: 'auto_resume', at })
      this.turn('recording', at)
      this.say(this.coach?.speech?.templates.resumed, at)
    }
    // Keeps the time of the first slow fix for as long as the fixes stay slow. One fix at or above
    // the stop speed clears it.
    this.slowSince = rules && this.state === 'recording' && speed < rules.stop ? (this.slowSince ?? at) : undefined
    if (!rules || this.slowSince === undefined) return
    // With a limit of 10 s and slow fixes since second 20, second 25 shows a countdown of 5. At
    // second 30 the pause begins, dated back to second 20 but spoken now.
    const left = rules.seconds - (at - this.slowSince) / 1000
    if (left > 0) return void (this.countdown = left)
    this.events.push({ event: 'auto_pause', at: this.slowSince })
    this.turn('autoPaused', this.slowSince)
    this.say(this.coach?.speech?.templates.paused, at)
  }

  private announce(at: number): void {
    const { coach, standing: before } = this
    // Slow seconds may still turn out to belong to a pause, so nothing is measured or announced
    // until that is settled.
    if (!coach || this.state !== 'recording' || this.slowSince !== undefined) return
    const { activeMilliseconds, distanceMetres, points } = this.filter.update(this.turns, this.fixes, at)
    const now = {
      seconds: activeMilliseconds / 1000,
      metres: distanceMetres,
      laps: coach.loopRules ? this.laps.update(points).length : 0,
    }
    // True when a multiple of the interval lies between the two steps: from 990 m to 1003 m with
    // an interval of 1000 the count goes from 0 to 1. An interval of 0 switches it off.
    const passed = (measure: keyof Standing, every: number) =>
      every > 0 && Math.floor(now[measure] / every) > Math.floor(before[measure] / every)
    const endsLap = coach.announceLaps && now.laps > before.laps
    // Stored even when nothing is announced, so the next step compares with this one and does not
    // pass the same mark twice.
    this.standing = now
    if (!endsLap && !passed('metres', coach.everyMetres) && !passed('seconds', 60 * coach.everyMinutes)) return
    const sentence = progressSentence(coach, now, this.announced)
    // A lap that ends together with a distance or time mark gives one announcement and not two.
    this.say(endsLap ? `${lapSentence(coach, now.laps)} ${sentence}` : sentence, at)
    this.announced = now
  }

  private say(sentence: string | undefined, at: number): void {
    const language = this.coach?.speech?.language
    if (language && sentence) this.announcements.push({ at, sentence, language })
  }
}
