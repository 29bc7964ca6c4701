import { shallowRef } from 'vue'
import { brandLabel } from '@/contract/sync/brand'
import { ExerciseRecordingError, GuidedSessionError, RoutineError } from '@/contract/workouts/refusals'
import { WorkoutSessionError } from '@/contract/workouts/workoutSessionError'
import { type DeviceStorage, deviceStorage } from '@/foundation/storage/deviceStorage'
import { isPlainObject } from '@/foundation/storage/json'
import { storedValue } from '@/foundation/storage/storedValue'
import { AccountChangedError, CompanionRepositoryError, isUnauthenticated } from '@/core/client/companionRepository'
import { isRefusal } from '@/foundation/async/refusal'
import { type BetaErrorReport, isBetaErrorReport } from './betaErrorReport'
import { describeError } from './describeError'
import { failureDetailsOf, isTransportFailure } from './failureDetails'
import { thrownName } from './thrownName'

export const betaErrorReportsKey = 'lithmore-beta-diagnostics-v1'

const keptReports = 5
const keptIds = 30

export const isAbortError = (error: unknown): boolean => thrownName(error) === 'AbortError'

const expectedRejections = [ExerciseRecordingError, GuidedSessionError, RoutineError, WorkoutSessionError]

/** Whether the server refused a command in its own words, which the screen shows. */
export const isExpectedRequestError = (error: unknown): boolean =>
  expectedRejections.some((Rejection) => error instanceof Rejection)

/** The page starts afresh, where a kept report would greet the person as if something had broken. */
const endsSession = (error: unknown): boolean => isUnauthenticated(error) || error instanceof AccountChangedError

const isExpected = (error: unknown): boolean =>
  isExpectedRequestError(error) || isAbortError(error) || endsSession(error)

/** The server has said no, or not now: whoever asked tells the person. A fault of its own is worth a report. */
function isDeclined(error: unknown): boolean {
  const { transport, httpStatus } = failureDetailsOf(error) ?? {}
  return isRefusal(error) || (error instanceof CompanionRepositoryError && !transport && httpStatus !== 500)
}

/** A report that the phone's side made itself travels as data of the plugin's error. */
function nativeReportOf(error: unknown): BetaErrorReport | undefined {
  if (!(error instanceof Error) || !('data' in error)) return undefined
  const { data } = error
  if (typeof data !== 'object' || data === null || !('diagnostic' in data)) return undefined
  return isBetaErrorReport(data.diagnostic) ? data.diagnostic : undefined
}

type Listener = (report: BetaErrorReport) => void

const listIn = (stored: unknown, field: string): readonly unknown[] => {
  const list = isPlainObject(stored) ? stored[field] : undefined
  return Array.isArray(list) ? list : []
}
const reportsShape = {
  parse: (stored: unknown) => ({
    reports: listIn(stored, 'reports').filter(isBetaErrorReport),
    seen: listIn(stored, 'seen').filter((id) => typeof id === 'string'),
  }),
}

/** Collects the failures that nobody expected, for the person to see and copy. It never throws. */
export class BetaErrorReports {
  private readonly kept = shallowRef<readonly BetaErrorReport[]>([])
  private readonly reported = new WeakSet<Error>()
  private readonly handledReports = new WeakMap<Error, BetaErrorReport>()
  private readonly nativeServices = new Map<string, string | undefined>()
  private readonly listeners = new Set<Listener>()
  private readonly stored = storedValue(betaErrorReportsKey, reportsShape, () => this.storage)
  private seen: readonly string[] = []

  constructor(
    private readonly storage: DeviceStorage | undefined,
    private readonly enabled = true,
  ) {
    if (enabled) this.restore()
  }

  /** Oldest first; reactive. */
  get reports(): readonly BetaErrorReport[] {
    return this.kept.value
  }

  subscribe(listener: Listener): () => void {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }

  report(operation: string, error: unknown, service?: string): void {
    if (isExpected(error) || isTransportFailure(error)) return
    const native = nativeReportOf(error)
    if (native) {
      this.acceptNative(native, service)
      return
    }
    if (!this.enabled) return
    if (this.isRepeated(error)) return
    const report = newReport(operation, error)
    if (!this.isShown(report)) this.accept(report)
  }

  /** Reports what reached the page itself: the dialog shows it even if a caller was to. */
  reportUncaught(operation: string, error: unknown): void {
    const handled = error instanceof Error ? this.handledReports.get(error) : undefined
    if (!handled || isTransportFailure(error) || isDeclined(error)) this.report(operation, error)
    else if (!this.isShown(handled)) this.keep(handled)
  }

  /** Reports a failure that the caller shows itself: subscribers learn of it, the dialog does not. */
  reportHandled(operation: string, error: unknown): void {
    if (!this.enabled || isExpected(error) || !(error instanceof Error) || this.isRepeated(error)) return
    const report = newReport(operation, error)
    this.handledReports.set(error, report)
    if (!isTransportFailure(error)) this.publish(report)
  }

  /** The text of the handled report of this very error. */
  detailsFor(error: unknown): string | null {
    const report = error instanceof Error ? this.handledReports.get(error) : undefined
    return report ? this.format(report) : null
  }

  accept(report: BetaErrorReport): void {
    if (this.enabled && isBetaErrorReport(report) && this.keep(report)) this.publish(report)
  }

  acceptNative(report: BetaErrorReport, service?: string): void {
    if (!this.enabled || !isBetaErrorReport(report)) return
    if (this.seen.includes(report.id)) {
      if (service !== undefined && this.nativeServices.has(report.id)) this.nativeServices.set(report.id, service)
      return
    }
    this.nativeServices.set(report.id, service)
    this.accept(report)
  }

  /** Withdraws the phone's reports of a service that works again. */
  resolveNative(service: string): void {
    this.kept.value = this.reports.filter(({ id }) => this.nativeServices.get(id) !== service)
    this.save()
  }

  dismiss(): void {
    this.kept.value = this.reports.slice(1)
    this.save()
  }

  format({ id, occurredAt, operation, details }: BetaErrorReport): string {
    return [`${brandLabel} beta`, `Report: ${id}`, `Time: ${occurredAt}`, `Operation: ${operation}`, details].join('\n')
  }

  /**
   * The same service, whose failed calls are reported under its name. Whoever calls a method that is `handled` shows its
   * failure, as with everything that the server declines: the dialog is for a failure that nobody catches.
   */
  observe<Service extends object>(
    service: Service,
    name: string,
    handled: readonly (keyof Service & string)[] | 'all' = [],
  ): Service {
    const isHandled = (method: string) => handled === 'all' || handled.some((each) => each === method)
    return new Proxy(service, {
      get: (target, property) => {
        const value: unknown = Reflect.get(target, property)
        if (typeof value !== 'function') return value
        const fail = (error: unknown): never => {
          const operation = `${name}.${String(property)}`
          if (isHandled(String(property)) || isDeclined(error)) this.reportHandled(operation, error)
          else this.report(operation, error)
          throw error
        }
        return (...parameters: unknown[]): unknown => {
          try {
            const result: unknown = Reflect.apply(value, target, parameters)
            return result instanceof Promise ? result.catch(fail) : result
          } catch (error) {
            return fail(error)
          }
        }
      },
    })
  }

  /** The dialog has the same failure already, though it was another error. */
  private isShown({ operation, details }: BetaErrorReport): boolean {
    return this.reports.some((shown) => shown.operation === operation && shown.details === details)
  }

  /** For the dialog. False for a report that was there before. */
  private keep(report: BetaErrorReport): boolean {
    if (this.seen.includes(report.id)) return false
    this.seen = [...this.seen, report.id].slice(-keptIds)
    this.kept.value = [...this.reports, report].slice(-keptReports)
    this.save()
    return true
  }

  /** Remembers an error, and tells whether it was reported before. */
  private isRepeated(error: unknown): boolean {
    if (!(error instanceof Error)) return false
    const isRepeated = this.reported.has(error)
    this.reported.add(error)
    return isRepeated
  }

  private publish(report: BetaErrorReport): void {
    for (const listener of this.listeners) {
      try {
        listener(report)
      } catch {
        // A subscriber's failure is its own: the other subscribers still learn of the report.
      }
    }
  }

  private restore(): void {
    const stored = this.stored.read()
    if (!stored) return
    // Older versions kept the reports of the phone's health sync, which are shown while they last only.
    const isOwn = ({ details }: BetaErrorReport) =>
      !details.includes('Exception: health.corvane.companion.HealthSyncFailure')
    this.kept.value = stored.reports.filter(isOwn).slice(-keptReports)
    this.seen = stored.seen.slice(-keptIds)
  }

  private save(): void {
    const ids = new Set(this.reports.map(({ id }) => id))
    for (const id of this.nativeServices.keys()) if (!ids.has(id)) this.nativeServices.delete(id)
    const reports = this.reports.filter(({ id }) => !this.nativeServices.has(id))
    this.stored.write({ reports, seen: [...this.seen] })
  }
}

const newReport = (operation: string, error: unknown): BetaErrorReport => ({
  id: crypto.randomUUID(),
  occurredAt: new Date().toISOString(),
  operation,
  details: describeError(error),
})

/** The one reporter of the app. */
export const appBetaErrorReports = new BetaErrorReports(deviceStorage())
