/*
 * Keeps one activity as a list of events and a list of fixes, and works its figures out of those
 * two. Start, pause and resume add events with a time, poll adds fixes from the source, and
 * refresh puts both through the filter to get the summary, the step progress and the laps. The
 * stored session and the source's fixes are enough for restore to carry on after a reload. Work
 * that waits takes a ticket first and looks at it afterwards, since taking another session,
 * closing or disposing makes it void.
 */
import { EnduranceStepActivity } from '@/contract/endurance/endurancePrescription'
import type { ExpandedEnduranceStep } from '@/contract/endurance/enduranceSteps'
import type { EnduranceSportDefinition } from '@/contract/endurance/sports'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { DistanceUnit } from '@/contract/exercises/measurementPreferences'
import { Latest } from '@/foundation/async/latest'
import type { StorageSource } from '@/foundation/storage/deviceStorage'
import { GpsTrackFilter } from '@/foundation/tracking/gpsTrackFilter'
import { LapDetector } from '@/foundation/tracking/lapDetector'
import { trackUntil } from '@/foundation/tracking/trackSeries'
import type { LocationFix, TrackSummary } from '@/foundation/tracking/track'
import type { VoiceCoachingConfig } from '@/foundation/tracking/voiceCoaching'
import { type ActivityRecorderSource, LocationIssue, LocationIssueError, type Reading } from './recorderPort'
import { type RecordingResult, recordingResult } from './recordingResult'
import { type GuidedStepProgress, workoutStepProgress } from './stepProgress'
import {
  releaseRecording,
  storedRecording,
  StoredRecordingSchema,
  type StoredRecordingSession,
} from './storedRecording'

export type ActivityRecordingStatus = 'ready' | 'starting' | 'recording' | 'paused' | 'finishing' | 'review'

export interface ActivityRecordingOptions {
  readonly sport: EnduranceSportDefinition
  readonly storageKey: string
  readonly storage: StorageSource
  /**
   * Without one, the recording takes the time and no route.
   */
  readonly source?: ActivityRecorderSource
  readonly steps?: readonly ExpandedEnduranceStep[]
  readonly notification: { readonly title: string; readonly text: string }
  clock(): number
  uuid(): string
  coaching?(repeatLoop: boolean): VoiceCoachingConfig
  defaultLoopDetection?(): boolean
}

const areaPatienceMilliseconds = 4000

/** For what the recorder is told in passing: the events decide which fixes count, whether it obeys or not. */
const unheeded = () => {}

/** One activity from its set-up to its review. It survives the page: the source keeps the fixes, the storage the rest. */
export class ActivityRecording {
  status: ActivityRecordingStatus = 'ready'
  locationIssue: Exclude<LocationIssue, typeof LocationIssue.ScreenOffGps> | null = null
  screenOffGpsRestricted = false
  storageUnavailable = false
  /** A resume is under way. */
  busy = false
  summary: TrackSummary
  progress: GuidedStepProgress | null = null
  backpackWeightKg = 0
  repeatLoop: boolean
  completedLoops = 0
  autoPauseCountdown: number | null = null
  saved: StoredRecordingSession | null = null
  readonly loops = new LapDetector()

  /**
   * Grows with the readings and is put through the filter as a whole, as an event in the past can
   * change what counts.
   */
  private fixes: LocationFix[] = []
  /**
   * Where the next read goes on. A failed read leaves it alone, so nothing is skipped.
   */
  private next = 0
  private reading: Promise<void> | undefined
  /** The source may hold fixes that were not read. */
  private isBehind = false
  private readonly filter: GpsTrackFilter
  private readonly sessions = new Latest()

  constructor(private readonly options: ActivityRecordingOptions) {
    this.filter = new GpsTrackFilter({ maximumSpeed: options.sport.maximumSpeed })
    this.summary = this.filter.update([], [], options.clock())
    this.repeatLoop = this.loopsByDefault
  }

  /**
   * After the start the session decides. It stays true when the route is given up on the way, as
   * the part before that still counts.
   */
  get recordsRoute(): boolean {
    return this.saved?.gps ?? this.canRecordRoute
  }

  get usesLocation(): boolean {
    return this.recordsRoute && !this.saved?.withoutRoute
  }

  /**
   * Two steps are enough, while a single one needs a time or a distance as its goal.
   */
  get guided(): boolean {
    const [first, second] = this.options.steps ?? []
    return Boolean(second ?? first?.durationSeconds ?? first?.distanceMetres)
  }

  get supportsLoop(): boolean {
    return this.canRecordRoute && this.options.sport.supportsLoopLaps === true && !this.guided
  }

  /** A step that is spent standing would pause the recording, and with it the step's own clock. */
  get allowsAutoPause(): boolean {
    return !this.options.steps?.some(({ activity }) => activity === EnduranceStepActivity.Rest)
  }

  get autoPaused(): boolean {
    return this.status === 'paused' && this.saved?.autoPaused === true
  }

  get inSetup(): boolean {
    return this.status === 'ready' || this.status === 'starting'
  }

  get live(): boolean {
    return this.isUnderWay || this.status === 'finishing'
  }

  /**
   * The active time since the last full lap: 250 seconds with a lap completed at 200 give 50.
   */
  get loopMilliseconds(): number {
    return Math.max(0, this.summary.activeMilliseconds - (this.loops.completed.at(-1)?.elapsedMilliseconds ?? 0))
  }

  // Set-up

  setRepeatLoop(isOn: boolean): void {
    if (this.status === 'ready' && this.supportsLoop) this.repeatLoop = isOn
  }

  setBackpackWeight(kilograms: number | null): void {
    const load = kilograms ?? 0
    // A load that can't be used leaves the old one in place. Null counts as none.
    if (!this.options.sport.supportsBackpackLoad || !Number.isFinite(load) || load < 0) return
    this.backpackWeightKg = load
    this.keep({ backpackWeightKg: kilograms })
  }

  async checkSetupGps(): Promise<void> {
    if (this.status !== 'ready' || !this.recordsRoute) return
    // Without an answer, starting tells.
    const isRestricted = await this.options.source?.screenOffGpsRestricted?.().catch(() => undefined)
    if (isRestricted !== undefined && this.status === 'ready') this.screenOffGpsRestricted = isRestricted
  }

  // From the start to the finish

  async restore(): Promise<void> {
    const session = this.readStored()
    if (!session) return
    this.takeSession(session)
    this.backpackWeightKg = (this.options.sport.supportsBackpackLoad && session.backpackWeightKg) || 0
    this.repeatLoop = session.repeatLoop
    // The status isn't stored as such but follows from the session: a last event of pause means
    // paused, a start or a resume means recording.
    this.status = session.reviewing ? 'review' : session.events.at(-1)?.kind === 'pause' ? 'paused' : 'recording'
    this.refresh()
    // A reload may have come before the source was told to stop, so it is told again. What it kept
    // is still read by the forced poll below.
    if (session.gps && (session.reviewing || session.withoutRoute)) await this.options.source?.stop()
    else await this.syncLocation()
    await this.poll(true)
  }

  /**
   * Where a route is wanted the source starts first, and the session is made after that has
   * worked, so a refused start leaves nothing behind to restore.
   */
  async begin(withoutRoute = false): Promise<void> {
    if (this.status !== 'ready') return
    const { uuid, clock, steps = [], source } = this.options
    const ticket = this.sessions.join()
    const recordingId = uuid()
    const gps = !withoutRoute && this.recordsRoute
    // Set before the first wait, so a second call returns at the top.
    this.status = 'starting'
    this.locationIssue = null
    try {
      if (gps) await this.startSource(recordingId)
    } catch (error) {
      if (!ticket.current) return
      this.report(error)
      this.status = 'ready'
      return
    }
    // The start takes its time here, after the source has answered, so waiting for it isn't
    // counted.
    const session: StoredRecordingSession = {
      version: 1,
      recordingId,
      events: [{ kind: 'start', at: clock() }],
      laps: [],
      gps,
      reviewing: false,
      ...(this.backpackWeightKg > 0 && { backpackWeightKg: this.backpackWeightKg }),
      repeatLoop: this.repeatLoop && gps,
      entryKeys: steps.map(() => uuid()),
    }
    // The source may run by now, but nobody is left to show it, so it is let go before anything is
    // stored.
    if (!ticket.current) return releaseRecording(session, source)
    this.takeSession(session)
    this.repeatLoop = session.repeatLoop
    this.keep({})
    this.refresh()
    this.status = 'recording'
  }

  /** Tells the source the current settings, and wakes it where the phone has ended it. */
  async syncLocation(): Promise<void> {
    if (!this.isUnderWay || this.busy || !this.usesLocation) return
    const ticket = this.sessions.join()
    try {
      // True tells of a pause that wasn't automatic. After an automatic one it stays undefined, as
      // the source itself brought that about.
      await this.restartSource(this.status === 'paused' && !this.autoPaused ? true : undefined)
      if (ticket.current) this.locationIssue = null
    } catch (error) {
      if (!ticket.current || !this.isUnderWay) return
      this.report(error)
      // Without the location the time stops too, until the person resumes with or without a route.
      if (this.status === 'recording') this.turn('pause')
      this.refresh()
    }
  }

  async pause(): Promise<void> {
    if (this.status !== 'recording') return
    this.turn('pause')
    this.refresh()
    await this.restartSource(true).catch(unheeded)
  }

  async resume(withoutRoute = false): Promise<void> {
    if ((this.status !== 'paused' && this.status !== 'review') || this.busy) return
    const ticket = this.sessions.join()
    const givesUpRoute = withoutRoute && this.recordsRoute
    this.busy = true
    try {
      // The source has to be stopped before withoutRoute is kept, since stopAndRead leaves a
      // source alone that is no longer in use.
      if (givesUpRoute) await this.stopAndRead()
      else await this.restartSource(false)
      if (!ticket.current) return
      this.locationIssue = null
      this.turn('resume', undefined, { reviewing: false, ...(givesUpRoute && { withoutRoute }) })
      this.refresh()
    } catch (error) {
      if (ticket.current) this.report(error)
    } finally {
      this.busy = false
    }
  }

  advanceStep(): void {
    if (this.status !== 'recording' || !this.saved || !this.options.steps) return
    // Brings the active time up to this moment, since it becomes the end of the step. The second
    // refresh moves the progress on.
    this.refresh()
    this.keep({ laps: [...this.saved.laps, this.summary.activeMilliseconds] })
    this.refresh()
  }

  async finish(): Promise<void> {
    if (!this.isUnderWay || this.busy) return
    const ticket = this.sessions.join()
    // The time ends here, not after the waits below. A recording that was already paused keeps its
    // earlier end.
    if (this.status === 'recording') this.turn('pause')
    this.status = 'finishing'
    // Stored before the waits, so a reload in between opens the review.
    this.keep({ reviewing: true })
    await this.restartSource(true).catch(unheeded)
    if (ticket.current) await this.stopAndRead()
    if (ticket.current) this.status = 'review'
  }

  // Reading

  /** Reads never overlap: a poll during a read gets that read. */
  async poll(force = false): Promise<void> {
    const { saved, options } = this
    // This holds for a forced poll too, so a caller that needs the newest fixes has to wait for
    // the read under way first, as stopAndRead does.
    if (this.reading) return this.reading
    if (!saved?.gps || !options.source || (saved.withoutRoute && !force)) return this.refresh()
    const ticket = this.sessions.join()
    this.reading = options.source
      .read(saved.recordingId, this.next)
      .catch(() => undefined)
      .then((reading) => {
        // takeSession has already cleared the reading, and a newer one may stand there by now.
        if (!ticket.current) return
        this.reading = undefined
        this.isBehind = !reading
        if (reading) this.takeReading(reading)
        this.autoPauseCountdown = this.status === 'recording' ? (reading?.autoPauseCountdown ?? null) : null
        this.refresh()
      })
    return this.reading
  }

  refresh(): void {
    const { saved } = this
    const summary = this.filter.update(saved?.events ?? [], this.fixes, this.options.clock())
    this.summary = {
      ...summary,
      // What wasn't read yet may hold the stretch.
      lostSignal: summary.lostSignal && !this.isBehind,
      ...(saved?.withoutRoute && { currentSpeed: null, currentBearing: null, located: false }),
    }
    this.progress = this.progressOf(summary)
    this.completedLoops = this.repeatLoop ? this.loops.update(summary.points).length : 0
  }

  // Review

  /** What will be saved. A guided workout ends with its last step: the way home is no part of it. */
  figures(summary = this.summary): { summary: TrackSummary; progress: GuidedStepProgress | null } {
    const progress = this.guided ? this.progressOf(summary) : null
    // Without an end of the last step the limit is Infinity and the whole track counts.
    return { summary: trackUntil(summary, progress?.steps.at(-1)?.endMilliseconds ?? Infinity), progress }
  }

  /** False while the source holds a part of the route that can't be read: saving now would lose it for good. */
  async catchUp(): Promise<boolean> {
    await this.reading
    if (this.isBehind) await this.poll(true)
    return !this.isBehind
  }

  /** For a recording without a route. */
  tellDistance(metres: number | null): void {
    if (this.status !== 'review' || this.recordsRoute) return
    // Null, zero and less take an earlier distance back.
    this.keep({ toldDistanceMetres: metres !== null && metres > 0 ? metres : undefined })
  }

  result(distanceUnit: DistanceUnit, extraValues: readonly FieldValue[] = []): RecordingResult {
    const { saved: session, backpackWeightKg } = this
    if (this.status !== 'review' || !session) throw new Error('Finish the recording before saving it.')
    const laps = this.repeatLoop ? this.loops.splits() : []
    return recordingResult({ ...this.figures(), session, laps, backpackWeightKg }, distanceUnit, extraValues)
  }

  /** The name of the area around the middle of the route. */
  async area(language: string): Promise<string | undefined> {
    const { points } = this.summary
    const middle = points[Math.floor(points.length / 2)]
    if (!middle) return undefined
    let timer: ReturnType<typeof setTimeout> | undefined
    const tooLate = new Promise<null>((resolve) => (timer = setTimeout(resolve, areaPatienceMilliseconds, null)))
    const asked = this.options.source?.area?.(middle.latitude, middle.longitude, language).catch(() => null)
    // Whichever comes first. Without a source asked is undefined, which settles the race at once.
    const name = await Promise.race([asked, tooLate])
    clearTimeout(timer)
    return name?.trim() || undefined
  }

  async close(): Promise<void> {
    const { saved, options } = this
    // Done first, so that a read under way can't bring its fixes or pauses into the emptied
    // recording. The old session was set aside above for releasing the source.
    this.takeSession(null)
    this.status = 'ready'
    this.screenOffGpsRestricted = false
    this.autoPauseCountdown = null
    this.backpackWeightKg = 0
    this.repeatLoop = this.loopsByDefault
    this.loops.update([])
    storedRecording(options.storageKey, options.storage).remove()
    this.refresh()
    await releaseRecording(saved, options.source)
  }

  /**
   * Lets go of the recording without ending it, so that a late answer can't overwrite what another screen keeps. A start
   * that is still under way is called off: nothing would show that it runs.
   */
  dispose(): void {
    this.sessions.cancel()
  }

  private get canRecordRoute(): boolean {
    return this.options.source !== undefined && this.options.sport.recordsRoute
  }

  private get loopsByDefault(): boolean {
    return this.supportsLoop && (this.options.defaultLoopDetection?.() ?? true)
  }

  private get isUnderWay(): boolean {
    return this.status === 'recording' || this.status === 'paused'
  }

  private progressOf({ activeMilliseconds, points }: TrackSummary): GuidedStepProgress | null {
    const { steps } = this.options
    return this.saved && steps ? workoutStepProgress(steps, this.saved.laps, activeMilliseconds, points) : null
  }

  private readStored(): StoredRecordingSession | undefined {
    try {
      const text = this.options.storage()?.getItem(this.options.storageKey)
      // No text is read as null, which isn't a session. A text that the schema refuses gives
      // undefined too and stays in the storage.
      return StoredRecordingSchema.safeParse(JSON.parse(text ?? 'null')).data
    } catch {
      this.storageUnavailable = true
      return undefined
    }
  }

  /**
   * Starts from nothing: the filter, the fixes and the cursor belong to one session, and
   * cancelling voids the answers meant for the last one.
   */
  private takeSession(session: StoredRecordingSession | null): void {
    this.sessions.cancel()
    this.saved = session
    this.filter.reset()
    this.fixes = []
    this.next = 0
    this.reading = undefined
    // Nothing was read yet, so a route counts as behind until the first read succeeds.
    this.isBehind = session?.gps === true
  }

  private keep(change: Partial<StoredRecordingSession>): void {
    if (!this.saved) return
    // Changed in memory first, so a storage that fails costs the reload and not the recording.
    this.saved = { ...this.saved, ...change }
    if (!storedRecording(this.options.storageKey, this.options.storage).write(this.saved))
      this.storageUnavailable = true
  }

  private turn(
    kind: 'pause' | 'resume',
    at = this.options.clock(),
    change: Partial<StoredRecordingSession> = {},
  ): void {
    const events = this.saved?.events ?? []
    // Events must not run backwards: an automatic pause at second 45 after a resume at 50 is put
    // at 50. autoPaused comes before the change, so that takeReading can set it.
    this.keep({
      autoPaused: false,
      ...change,
      events: [...events, { kind, at: Math.max(at, events.at(-1)?.at ?? at) }],
    })
    this.autoPauseCountdown = null
    this.status = kind === 'pause' ? 'paused' : 'recording'
  }

  private takeReading({ fixes, next, events, screenOffGpsRestricted }: Reading): void {
    for (const fix of fixes) this.fixes.push(fix)
    this.next = next
    this.screenOffGpsRestricted = screenOffGpsRestricted === true
    for (const { kind, at } of events) {
      // A read can bring events that were taken before. markerAt holds the time of the last one
      // and is stored, so a reload doesn't take it again.
      if (at <= (this.saved?.markerAt ?? -Infinity)) continue
      const pauses = kind === 'auto_pause'
      // Looked at afresh for each event, so a pause and its end in the same reading both take
      // hold. An automatic resume ends an automatic pause and no other.
      if (pauses ? this.status === 'recording' && this.allowsAutoPause : this.autoPaused) {
        // It lies in the past, so fixes that were already taken count differently.
        this.filter.reset()
        // The marker keeps the event's own time, even where turn moves the pause to a later one.
        this.turn(pauses ? 'pause' : 'resume', at, { autoPaused: pauses, markerAt: at })
      } else this.keep({ markerAt: at })
    }
  }

  private async startSource(recordingId: string, paused?: boolean): Promise<void> {
    const { source, notification } = this.options
    const wanted = this.options.coaching?.(this.repeatLoop)
    // With a resting step in the workout, the coaching goes out with automatic pauses turned off.
    const coaching = wanted && !this.allowsAutoPause ? { ...wanted, autoPause: null, liftPause: false } : wanted
    await source?.start({ recordingId, ...notification, coaching, paused })
  }

  private async restartSource(paused: boolean | undefined): Promise<void> {
    if (this.saved && this.usesLocation) await this.startSource(this.saved.recordingId, paused)
  }

  private async stopAndRead(): Promise<void> {
    // Stopping comes before the last read, so that this read gets what the source kept up to its
    // end. One already under way may have missed the latest fixes, hence another after it.
    if (this.usesLocation) await this.options.source?.stop()
    await this.reading
    await this.poll(true)
  }

  private report(error: unknown): void {
    // An error of another kind says nothing about its cause and counts as unavailable.
    const issue = error instanceof LocationIssueError ? error.issue : LocationIssue.Unavailable
    // Restricted GPS with the screen off has its own flag, and locationIssue becomes null.
    if (issue === LocationIssue.ScreenOffGps) this.screenOffGpsRestricted = true
    this.locationIssue = issue === LocationIssue.ScreenOffGps ? null : issue
  }
}
