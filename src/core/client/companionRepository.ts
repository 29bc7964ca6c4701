import type { Operation, RefusalClass } from '@/contract/operations/operation'
import type { OperationMethods } from '@/contract/operations/operations'
import { accountChangedCode, shownAccountHeader } from '@/contract/sync/cookieSession'
import { invalidDeviceTokenCode } from '@/contract/sync/deviceToken'
import type { CachedCatalogue } from '@/contract/sync/exerciseCatalogue'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { markChecked } from '@/core/cache/checkedSnapshots'
import { type Transport, isTransportFailure, tagTransportError } from '@/core/diagnostics/failureDetails'
import { thrownName } from '@/core/diagnostics/thrownName'
import { isPlainObject } from '@/foundation/storage/json'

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

interface Envelope {
  ok?: unknown
  data?: unknown
  code?: unknown
  error?: unknown
}
const envelopeOf = (body: unknown): Envelope => (typeof body === 'object' && body !== null ? body : {})

const isText = (value: unknown): value is string => typeof value === 'string' && value !== ''

export function isAccountChanged(body: unknown): boolean {
  const { ok, code } = envelopeOf(body)
  return ok === false && code === accountChangedCode
}

export const deviceAuthHeaders = (token: string): Record<string, string> => ({
  Authorization: `Bearer ${token}`,
  'X-Lithmore-Device-Token': token,
})

/** The only answer that means that this device has been signed out. */
export function isSessionEnded(status: number, body: unknown): boolean {
  const { ok, code, error } = envelopeOf(body)
  return status === 401 && ok === false && code === invalidDeviceTokenCode && isText(error)
}

/** A request that came too late or too often (408, 425, 429) succeeds later, so nothing may be dropped because of it. */
const temporaryStatuses: readonly number[] = [408, 425, 429]

function codeForStatus(status: number): CompanionRepositoryErrorCode {
  if (status === 409) return 'conflict'
  if (status === 404) return 'not_found'
  if (status >= 400 && status < 500 && !temporaryStatuses.includes(status)) return 'not_eligible'
  return 'temporarily_unavailable'
}

const knownCauses: readonly string[] = ['AbortError', 'TypeError', 'SyntaxError', 'NetworkError']

export interface CompanionRepositoryOptions {
  apiBase: string
  /** Asked for every request, so that the client never keeps the token. */
  token: () => Promise<string | null>
  cookie?: CookieSession | undefined
  /** Settles when the schemas may be made, which takes long. */
  calm?: (() => Promise<void>) | undefined
}

interface Sending<Body> {
  endpoint: string
  method: 'GET' | 'POST'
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

/** An endpoint file with the fields of its query that are there; null and the empty text are values here. */
function endpointWith(file: string, query: object): string {
  const defined = Object.entries(query).filter(([, value]) => value !== undefined)
  const text = new URLSearchParams(defined.map(([key, value]) => [key, String(value)])).toString()
  return text ? `${file}?${text}` : file
}

const standardTimeoutMs = 20_000
const patientTimeoutMs = 45_000
const retryDelayMs = 1_000

type Table = Readonly<Record<string, Operation>>

/** The table, in the order in which it is searched. Its schemas take long to make, so none is made before it is needed. */
const operationTables: readonly (() => Promise<Table>)[] = [
  async () => (await import('@/contract/operations/start')).startOperations,
  async () => (await import('@/contract/operations/everyday')).everydayOperations,
  async () => (await import('@/contract/operations/social')).socialOperations,
]

/** Whoever awaits, watches or prints an object asks it for names as well: `then`, `__v_raw`, `toJSON`. */
const looksLikeOperation = (name: string | symbol): name is string =>
  typeof name === 'string' && /^[a-z]+[A-Z][a-z]/.test(name)

/** Its methods are the operations of the table, beside the few that are written out here. */
class Client {
  private catalogue: CachedCatalogue | null = null
  private table: Table = {}

  /** The table loads on demand, so each of its methods is made when it is first looked up. */
  constructor(private readonly options: CompanionRepositoryOptions) {
    const addOperation = (name: string | symbol) => {
      if (name in this || !looksLikeOperation(name)) return
      const value = (...parameters: unknown[]) => this.ask(name, parameters)
      Object.defineProperty(this, name, { value, configurable: true, writable: true })
    }
    return new Proxy(this, {
      get(client, name) {
        addOperation(name)
        return Reflect.get(client, name)
      },
      // Whoever replaces a method, as tests do, looks for it here first.
      getOwnPropertyDescriptor(client, name) {
        addOperation(name)
        return Reflect.getOwnPropertyDescriptor(client, name)
      },
    })
  }

  /** One request, and the answer's data as the server sent it. */
  async request(
    endpoint: string,
    method: 'GET' | 'POST',
    body?: unknown,
    timeoutMs = standardTimeoutMs,
    signal?: AbortSignal,
    refusal?: RefusalClass,
  ): Promise<unknown> {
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
      const text = isText(error) ? error : undefined
      if (text === undefined || !refusal?.matchesStatus(status)) throw fail(codeForStatus(status), text)
      throw 'fromResponse' in refusal ? refusal.fromResponse(content) : new refusal(text)
    }
    if (ok !== true) throw fail('temporarily_unavailable')
    return data
  }

  /** Takes over the exercise catalogue of a snapshot, so that the next read need not bring it again. */
  seedExerciseCatalogue(snapshot: CompanionSnapshot): void {
    const version = snapshot.exerciseCatalogueVersion
    if (version === undefined) return
    // Not read yet: the catalogue of a stored snapshot takes its time when it is first asked for.
    this.catalogue = {
      version,
      get exercises() {
        return snapshot.exercises
      },
      get categories() {
        return snapshot.exerciseCategories
      },
    }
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
    const info = await this.request('social-photo.php?info=1', 'GET')
    if (!isPlainObject(info) || !isText(info.avatarUrl)) return null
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

  private async ask(name: string, parameters: unknown[]): Promise<unknown> {
    const { file, method, answer, ask, checked, result, timeoutMs, refusal } = await this.operation(name)
    const isRead = method === 'GET'
    const asked: unknown = ask ? Reflect.apply(ask, undefined, parameters) : isRead ? {} : parameters[0]
    const endpoint = isRead ? endpointWith(file, Object(asked)) : file
    const last = parameters.at(-1)
    const signal = last instanceof AbortSignal ? last : undefined
    // A read with a query fails like any other.
    const shownRefusal = endpoint === file ? refusal : undefined
    const data = await this.request(endpoint, method, isRead ? undefined : asked, timeoutMs, signal, shownRefusal)
    const accepted = checked === false ? data : checked ? checked(answer, data) : answer.parse(data)
    return result ? Reflect.apply(result, undefined, [accepted, parameters[0]]) : accepted
  }

  /** Looked up before the request goes out, so that nothing is changed on the server whose answer could not be read. */
  private async operation(name: string): Promise<Operation> {
    await this.options.calm?.()
    for (const load of operationTables) {
      if (this.table[name]) break
      this.table = { ...this.table, ...(await load().catch(failForNow)) }
    }
    const operation = this.table[name]
    if (!operation) throw new Error(`The server can't be asked for ${name}.`)
    return operation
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

/** The app's client of the server: one method for each thing that the server can be asked. */
export type CompanionRepository = Client & OperationMethods
export const CompanionRepository = Client as new (options: CompanionRepositoryOptions) => CompanionRepository

/** The part of the client that the social screens use. */
export type SocialClient = Pick<
  CompanionRepository,
  'socialRead' | 'socialCommand' | 'loadSocialPhoto' | 'saveSocialPhoto'
>

const fileOf = (endpoint: string): string => endpoint.split('?', 1)[0] ?? endpoint
