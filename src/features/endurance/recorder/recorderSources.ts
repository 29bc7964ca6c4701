/*
 * Chooses what records a route on this device and fits it to the recorder port. On Android the
 * calls go to the Capacitor plugin; in a browser whose address has `recorder=simulated`, fixes are
 * computed from a stored start time; elsewhere there is no source. That choice is made once, when
 * the module loads. Both sources are read by cursor: a caller passes the `next` of one read as the
 * `after` of the following one. The native source also remembers its latest order, so that a start
 * makes the pending repeats of an earlier stop void. Finding a single position is separate from
 * recording and decides anew at each call.
 */
import { Capacitor } from '@capacitor/core'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { type ActivityRecorderPlugin, CorvaneActivityRecorder } from '@/core/native/corvaneActivityRecorder'
import { isAndroidPlatform } from '@/core/native/platform'
import { Latest } from '@/foundation/async/latest'
import { deviceStorage, type StorageSource } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'
import { simulatedCentre, simulatedFix } from '@/foundation/tracking/simulatedTrack'
import { browserPlaceLocation, type PlaceLocation } from '../places/placeLocation'
import {
  type ActivityRecorderSource,
  LocationIssue,
  LocationIssueError,
  type Reading,
  type RecorderOptions,
} from './recorderPort'

const stopAgainMilliseconds = 5000

export class NativeActivityRecorder implements ActivityRecorderSource {
  readonly coaches = true
  private readonly orders = new Latest()

  constructor(private readonly plugin: ActivityRecorderPlugin) {}

  async start({ recordingId, title, text, coaching, paused }: RecorderOptions): Promise<void> {
    // Has to come before the plugin is awaited: a repeat of an earlier stop could otherwise fire
    // while the recording starts, and end it.
    this.orders.cancel()
    try {
      await this.plugin.start({ sessionId: recordingId, title, text, ...(coaching && { coach: coaching }), paused })
    } catch (error) {
      // Anything can be thrown, and `Reflect.get` itself throws on a value that is no object.
      // `Object(null)` gives an empty object, so the code is undefined and the issue becomes
      // `Unavailable`, as it does for an unknown code.
      const code: unknown = Reflect.get(Object(error), 'code')
      throw new LocationIssueError(
        Object.values(LocationIssue).find((issue) => issue === code) ?? LocationIssue.Unavailable,
      )
    }
  }

  async read(recordingId: string, after: number): Promise<Reading> {
    // The plugin may leave `events` out, whereas the port promises a list; it also calls `event`
    // what the port calls `kind`.
    const { events = [], ...reading } = await this.plugin.read({ sessionId: recordingId, after })
    return { ...reading, events: events.map(({ event, at }) => ({ kind: event, at })) }
  }

  async area(latitude: number, longitude: number, language: string): Promise<string | null> {
    return (await this.plugin.area({ latitude, longitude, language })).area ?? null
  }

  async screenOffGpsRestricted(): Promise<boolean> {
    return (await this.plugin.status()).screenOffGpsRestricted
  }

  /** Whoever asks may be gone a moment later, so a failure is told from here and tried again until the GPS is off. */
  async stop(): Promise<void> {
    // Taken once and shared by the repeats, so that one later start voids them together.
    const ticket = this.orders.take()
    const attempt = async (isFirst: boolean): Promise<void> => {
      try {
        // With a ticket that is no longer current the attempt does nothing and sets no new timer,
        // which ends the chain.
        if (ticket.current) await this.plugin.stop()
      } catch (error) {
        // Repeats follow every five seconds for as long as the stop fails, so only the first
        // failure is reported.
        if (isFirst) appBetaErrorReports.report('activityRecorder.stop', error)
        setTimeout(() => void attempt(false), stopAgainMilliseconds)
      }
    }
    // The caller waits for the first attempt alone; the repeats run from timers after this promise
    // has resolved.
    await attempt(true)
  }

  clear(recordingId: string): Promise<void> {
    return this.plugin.clear({ sessionId: recordingId })
  }

  warmGps(enabled: boolean): Promise<void> {
    return this.plugin.warmGps({ enabled })
  }

  openBatterySaverSettings(): Promise<void> {
    return this.plugin.openBatterySaverSettings()
  }
}

/** Invents one fix a second, to try recording in a browser. */
export class SimulatedActivityRecorder implements ActivityRecorderSource {
  readonly coaches = true

  constructor(
    private readonly clock = () => Date.now(),
    private readonly storage: StorageSource = deviceStorage,
  ) {}

  async start({ recordingId }: RecorderOptions): Promise<void> {
    const start = this.startOf(recordingId)
    // Only the first start is written. Continuing after a pause must not move the origin, since
    // the time of each fix is counted from it. Being in storage and not in a field, it can also be
    // read by another instance.
    if (start.read() === undefined) start.write(String(this.clock()))
  }

  async read(recordingId: string, after: number): Promise<Reading> {
    const now = this.clock()
    // Without a stored start the recording counts as beginning now, so a read from 0 returns a
    // single fix.
    const start = Number(this.startOf(recordingId).read() ?? now)
    // Second 0 has a fix too, hence the 1: after 2.5 s `next` is 3, and a read from 1 returns the
    // seconds 1 and 2. The maximum keeps the cursor from going back and the length below from
    // turning negative.
    const next = Math.max(after, Math.floor((now - start) / 1000) + 1)
    const seconds = Array.from({ length: next - after }, (_, index) => after + index)
    return { fixes: seconds.map((second) => simulatedFix(start + 1000 * second, second)), next, events: [] }
  }

  /**
   * Fixes are computed when they are read, so nothing runs in between that would have to end.
   */
  async stop(): Promise<void> {}

  async clear(recordingId: string): Promise<void> {
    this.startOf(recordingId).remove()
  }

  private startOf(recordingId: string) {
    return storedText(`simulated-recording:${recordingId}`, this.storage)
  }
}

const isSimulated = () => new URLSearchParams(location.search).get('recorder') === 'simulated'

function sourceOfThisDevice(): ActivityRecorderSource | undefined {
  // The address counts only outside a native platform, and a native platform other than Android
  // has no source.
  if (!Capacitor.isNativePlatform()) return isSimulated() ? new SimulatedActivityRecorder() : undefined
  return isAndroidPlatform() ? new NativeActivityRecorder(CorvaneActivityRecorder) : undefined
}

/** None where this device can't record a route. */
export const activityRecorderSource = sourceOfThisDevice()

export const currentPositionLocator: PlaceLocation = {
  async current(signal) {
    // A signal that is already aborted fires no further event, so the listener below would never
    // cancel the request.
    if (signal.aborted) throw new Error('cancelled')
    if (isSimulated()) return simulatedCentre
    if (!isAndroidPlatform()) return browserPlaceLocation.current(signal)
    // Ties the cancellation to this one request, as several may be under way.
    const requestId = crypto.randomUUID()
    // A request that can't be cancelled ends by itself.
    const cancel = () => void CorvaneActivityRecorder.cancelCurrentPosition({ requestId }).catch(() => {})
    signal.addEventListener('abort', cancel, { once: true })
    try {
      return await CorvaneActivityRecorder.currentPosition({ requestId })
    } finally {
      // The signal may outlive the request; a later abort would otherwise try to cancel one that
      // has already ended.
      signal.removeEventListener('abort', cancel)
    }
  },
}
