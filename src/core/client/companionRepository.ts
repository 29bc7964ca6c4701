import { AccountChangedSchema, shownAccountHeader } from '@/contract/sync/cookieSession'
import { DeviceTokenErrorSchema } from '@/contract/sync/deviceToken'
import type { CachedCatalogue } from '@/contract/sync/exerciseCatalogue'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import {
  ExerciseRecordingError,
  HangboardProgrammeError,
  GuidedSessionError,
  RoutineError,
} from '@/contract/workouts/refusals'
import { WorkoutSessionError } from '@/contract/workouts/workoutSessionError'
import { markChecked } from '@/core/cache/checkedSnapshots'
import { type Transport, isTransportFailure, tagTransportError } from '@/core/diagnostics/failureDetails'
import { thrownName } from '@/core/diagnostics/thrownName'
import type { operationSchemas } from './operationSchemas'
import { type RequestMethod, endpointWith } from './serverOperations'
import { SocialOperations } from './socialOperations'

export const CompanionRepositoryErrorCode = {
  Unauthenticated: 'unauthenticated',
  TemporarilyUnavailable: 'temporarily_unavailable',
  Conflict: 'conflict',
  NotFound: 'not_found',
  NotEligible: 'not_eligible',
} as const
export type CompanionRepositoryErrorCode =
  (typeof CompanionRepositoryErrorCode)[keyof typeof CompanionRepositoryErrorCode]

export class CompanionRepositoryError extends Error {
  override readonly name = 'CompanionRepositoryError'

  constructor(
    readonly code: CompanionRepositoryErrorCode,
    /** The server's explanation, when it gave one. */
    readonly detail: string | null = null,
  ) {
    super(detail ?? code)
  }

  /** Sending the same again cannot succeed. */
  get refused(): boolean {
    return this.code === 'not_found' || this.code === 'not_eligible' || this.code === 'conflict'
  }
}

/** The browser's cookie stands for somebody else than the page shows; what was asked waits for its own account. */
export class AccountChangedError extends CompanionRepositoryError {
  constructor() {
    super('temporarily_unavailable')
  }
}

export const isUnauthenticated = (error: unknown): boolean =>
  error instanceof CompanionRepositoryError && error.code === 'unauthenticated'

/** How a page without a token is signed in. */
export interface CookieSession {
  readonly apiBase: string
  /** Nobody until the first snapshot, from the device or from the server, is there. */
  shownAccount(): string | undefined
}

export function cookieHeaders(cookie: CookieSession | undefined): Record<string, string> {
  const account = cookie?.shownAccount()
  return account === undefined ? {} : { [shownAccountHeader]: account }
}

export const isAccountChanged = (body: unknown): boolean => AccountChangedSchema.safeParse(body).success

export const deviceAuthHeaders = (token: string): Record<string, string> => ({
  Authorization: `Bearer ${token}`,
  'X-Lithmore-Device-Token': token,
})

/** The only answer that means that this device has been signed out. */
export const isSessionEnded = (status: number, body: unknown): boolean =>
  status === 401 && DeviceTokenErrorSchema.safeParse(body).success

/** A request that came too late or too often (408, 425, 429) succeeds later, so nothing may be dropped because of it. */
const temporaryStatuses: readonly number[] = [408, 425, 429]

function codeForStatus(status: number): CompanionRepositoryErrorCode {
  if (status === 409) return 'conflict'
  if (status === 404) return 'not_found'
  if (status >= 400 && status < 500 && !temporaryStatuses.includes(status)) return 'not_eligible'
  return 'temporarily_unavailable'
}

interface RejectionClass {
  new (message: string): Error
  matchesStatus(status: number): boolean
}

/** Refusals that the screens show in the server's words. Reads with a query are not among them. */
const endpointRejections: ReadonlyMap<string, RejectionClass> = new Map<string, RejectionClass>([
  ['exercise-session-plan.php', ExerciseRecordingError],
  ['exercise-recording.php', ExerciseRecordingError],
  ['endurance-programme.php', ExerciseRecordingError],
  ['imported-exercise-route.php', ExerciseRecordingError],
  ['guided-session.php', GuidedSessionError],
  ['hangboard-programme.php', HangboardProgrammeError],
  ['hangboard-preferences.php', HangboardProgrammeError],
  ['routines.php', RoutineError],
])

function rejectionFor(endpoint: string, status: number, body: unknown, text: string): Error | undefined {
  if (endpoint === 'workout-session.php') {
    return WorkoutSessionError.matchesStatus(status) ? WorkoutSessionError.fromResponse(body) : undefined
  }
  const Rejection = endpointRejections.get(endpoint)
  return Rejection?.matchesStatus(status) ? new Rejection(text) : undefined
}

const knownCauses: readonly string[] = ['AbortError', 'TypeError', 'SyntaxError', 'NetworkError']

interface Envelope {
  ok?: unknown
  data?: unknown
  error?: unknown
}
const envelopeOf = (body: unknown): Envelope => (typeof body === 'object' && body !== null ? body : {})

export interface CompanionRepositoryOptions {
  apiBase: string
  /** Asked for every request, so that the client never keeps the token. */
  token: () => Promise<string | null>
  cookie?: CookieSession | undefined
}

interface Sending<Body> {
  endpoint: string
  method: RequestMethod
  body?: unknown
  timeoutMs: number
  signal?: AbortSignal | undefined
  accept?: string
  cache?: RequestCache
  read: (response: Response) => Promise<Body>
}

/** In a browser, code that loads on demand comes over the same network as the answers. */
function failForNow(error: unknown): never {
  throw error instanceof TypeError ? new CompanionRepositoryError('temporarily_unavailable') : error
}

const standardTimeoutMs = 20_000
const patientTimeoutMs = 45_000
const retryDelayMs = 1_000

/** The app's client of the server: one operation for each thing that the server can be asked. */
export class CompanionRepository extends SocialOperations {
  private catalogue: CachedCatalogue | null = null
  private loadedSchemas: typeof operationSchemas | undefined

  constructor(private readonly options: CompanionRepositoryOptions) {
    super()
  }

  override async request<Answer = unknown>(
    endpoint: string,
    method: RequestMethod,
    body?: unknown,
    timeoutMs = standardTimeoutMs,
    signal?: AbortSignal,
  ): Promise<Answer> {
    const read = (response: Response): Promise<unknown> => response.json()
    const { response, content, signedIn } = await this.send({ endpoint, method, body, timeoutMs, signal, read })
    const { status } = response
    const fail = (code: CompanionRepositoryErrorCode, detail?: string) =>
      tagTransportError(new CompanionRepositoryError(code, detail), { endpoint: fileOf(endpoint), httpStatus: status })

    if (signedIn && status === 401) {
      throw fail(isSessionEnded(status, content) ? 'unauthenticated' : 'temporarily_unavailable')
    }
    const { ok, data, error } = envelopeOf(content)
    if (!response.ok) {
      if (isAccountChanged(content)) throw new AccountChangedError()
      const text = typeof error === 'string' && error !== '' ? error : undefined
      throw (text && rejectionFor(endpoint, status, content, text)) || fail(codeForStatus(status), text)
    }
    if (ok !== true) throw fail('temporarily_unavailable')
    return data as Answer
  }

  /** Takes over the exercise catalogue of a snapshot, so that the next read need not bring it again. */
  seedExerciseCatalogue({ exerciseCatalogueVersion, exercises, exerciseCategories }: CompanionSnapshot): void {
    if (exerciseCatalogueVersion === undefined) return
    this.catalogue = { version: exerciseCatalogueVersion, exercises, categories: exerciseCategories }
  }

  /** The whole workspace. A phone that just woke up often needs a second, more patient attempt. */
  async loadBootstrap(): Promise<CompanionSnapshot> {
    try {
      return await this.readSnapshot(standardTimeoutMs)
    } catch (error) {
      if (!isTransportFailure(error)) throw error
    }
    await new Promise((resolve) => setTimeout(resolve, retryDelayMs))
    return this.readSnapshot(patientTimeoutMs)
  }

  async loadSocialPhoto(): Promise<Blob | null> {
    const info = await this.request<{ avatarUrl?: string | null } | null>('social-photo.php?info=1', 'GET')
    if (!info?.avatarUrl) return null
    const { response, content } = await this.send({
      endpoint: 'social-photo.php?self=1',
      method: 'GET',
      timeoutMs: standardTimeoutMs,
      accept: 'image/*',
      cache: 'no-store',
      read: (answer) => answer.blob(),
    })
    if (!response.ok) throw new CompanionRepositoryError('temporarily_unavailable')
    return content
  }

  protected override async schemas() {
    return (this.loadedSchemas ??= (await import('./operationSchemas').catch(failForNow)).operationSchemas)
  }

  private async readSnapshot(timeoutMs: number, catalogue = this.catalogue): Promise<CompanionSnapshot> {
    const endpoint = endpointWith('companion.php', {
      connectionLinks: '1',
      planReminderSettings: '1',
      profileCompletion: '1',
      sourceApps: '1',
      ...(catalogue && { exercisesSince: catalogue.version }),
    })
    const [answer, { parseCompanionSnapshotPatch }, { attachExerciseCatalogue }] = await Promise.all([
      this.request(endpoint, 'GET', undefined, timeoutMs),
      import('@/contract/sync/snapshot').catch(failForNow),
      import('@/contract/sync/exerciseCatalogue').catch(failForNow),
    ])
    const patch = parseCompanionSnapshotPatch(answer)
    if (patch.account.id !== (this.options.cookie?.shownAccount() ?? patch.account.id)) throw new AccountChangedError()
    const snapshot = attachExerciseCatalogue(patch, catalogue)
    if (snapshot) {
      this.seedExerciseCatalogue(snapshot)
      return markChecked(snapshot)
    }
    if (!catalogue) throw new Error('The account read left out the exercise catalogue.')
    return this.readSnapshot(timeoutMs, null)
  }

  /** Sends one request and reads its whole answer within the time allowed, or fails as a transport failure. */
  private async send<Body>(sending: Sending<Body>) {
    const { endpoint, method, body, timeoutMs, signal, accept = 'application/json', cache, read } = sending
    signal?.throwIfAborted()
    const token = await this.options.token()
    signal?.throwIfAborted()

    const controller = new AbortController()
    const abort = () => controller.abort(signal?.reason)
    signal?.addEventListener('abort', abort)
    const timer = setTimeout(() => controller.abort(), timeoutMs)
    const startedAt = performance.now()
    let response: Response | undefined
    try {
      response = await fetch(`${this.options.apiBase}/${endpoint}`, {
        method,
        headers: {
          Accept: accept,
          ...(body !== undefined && { 'Content-Type': 'application/json' }),
          ...(token === null ? cookieHeaders(this.options.cookie) : deviceAuthHeaders(token)),
        },
        // A browser without a token is signed in by the server's cookie.
        credentials: token === null ? 'include' : 'omit',
        signal: controller.signal,
        ...(body !== undefined && { body: JSON.stringify(body) }),
        ...(cache && { cache }),
      })
      return { response, content: await read(response), signedIn: token !== null || this.options.cookie !== undefined }
    } catch (cause) {
      signal?.throwIfAborted()
      const causeType = thrownName(cause)
      let transport: Transport = 'network'
      if (controller.signal.aborted) transport = 'timeout'
      else if (response) transport = causeType === 'SyntaxError' ? 'invalid_json' : 'response_body'
      throw tagTransportError(new CompanionRepositoryError('temporarily_unavailable'), {
        endpoint: fileOf(endpoint),
        ...(response && { httpStatus: response.status }),
        transport,
        requestPhase: response ? 'body' : 'headers',
        elapsedMs: Math.round(performance.now() - startedAt),
        timeoutMs,
        causeType: knownCauses.includes(causeType) ? causeType : 'other',
      })
    } finally {
      clearTimeout(timer)
      signal?.removeEventListener('abort', abort)
    }
  }
}

/** The part of the client that the social screens use. */
export type SocialClient = Pick<
  CompanionRepository,
  'socialRead' | 'socialCommand' | 'loadSocialPhoto' | 'saveSocialPhoto'
>

const fileOf = (endpoint: string): string => endpoint.split('?', 1)[0] ?? endpoint
