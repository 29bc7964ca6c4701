/*
 * Gives the app a `fetch` that runs the service in the same process, with simulated pauses in
 * place of network delays. A request passes from `fetch` through `answer`, which compares the plan
 * item before and after the endpoint's handler runs and notes changes and refusals for a test to
 * check. One fault is drawn per request. `kill` swaps in a new service on a copy of the database
 * file, while the notes of changes and refusals carry on across it.
 */
import { isDeepStrictEqual } from 'node:util'
import type { PlanItem } from '@/contract/sync/planItem'
import { PlanItemEventSchema } from '@/contract/sync/planItemEventSchemas'
import type { Accounts } from '../../service/accounts/accounts'
import { endpoints } from '../../service/endpoints'
import { plansInSnapshot } from '../../service/plans/planSnapshot'
import { Refusal } from '../../service/http/refusal'
import { Service } from '../../service/service'
import { copyDatabase } from './testService'
import type { SimulatedTime } from './simulatedTime'

/**
 * After `lose-request` and `overload` the service has done nothing; after `lose-answer` and
 * `break-answer` it has handled the request, though the app cannot read the outcome.
 */
export type NetworkFault = 'lose-request' | 'lose-answer' | 'break-answer' | 'delay' | 'double' | 'overload'

interface Answer {
  status: number
  body: { ok: boolean; data?: unknown; error?: string; code?: string | undefined }
}

function openService(file: string): Service {
  const service = new Service({ database: file })
  // A killed process loses nothing that it has handed to the system; only a power cut could.
  service.database.get('PRAGMA synchronous = OFF')
  return service
}

/** For tests of the store: the service as a process that can be killed, behind a network that fails on demand. */
export class SimulatedServer {
  fault: () => NetworkFault | undefined = () => undefined
  /** Every change of an item, in this order, with the command that made it and the status that was stored. */
  readonly carriedOut: { id: string; planItemId: string; status: PlanItem['status'] }[] = []
  /** The commands that the app was told to give up, each with the number of changes made before its first refusal. */
  readonly refused = new Map<string, number>()
  private service: Service

  constructor(
    private file: string,
    private readonly time: SimulatedTime,
    private readonly username: string,
  ) {
    this.service = openService(file)
  }

  get accounts(): Accounts {
    return this.service.accounts
  }

  get person(): number {
    return this.accounts.idOf(this.username) ?? 0
  }

  get items(): readonly PlanItem[] {
    return plansInSnapshot(this.service.workspace(this.person)).items
  }

  /**
   * The copy is taken before the close, because closing a SQLite database can fold its write-ahead
   * log into the main file, which a killed process would not do. Each kill adds a `+` to the name,
   * so `a` becomes `a+` and then `a++`.
   */
  kill(): void {
    const left = `${this.file}+`
    copyDatabase(this.file, left)
    this.close()
    this.file = left
    this.service = openService(left)
  }

  close(): void {
    this.service.close()
  }

  readonly fetch = async (address: string, { method, headers, body, signal }: RequestInit = {}): Promise<Response> => {
    const { pathname } = new URL(address)
    const file = pathname.slice(pathname.lastIndexOf('/') + 1)
    const token = new Headers(headers).get('Authorization')?.slice('Bearer '.length)
    const content: unknown = body ? JSON.parse(String(body)) : undefined
    const fault = this.fault()
    // Remembers which process the request was sent to, so that a kill during the pauses below
    // shows up as a reset connection.
    const { service } = this

    await this.time.pause(1)
    if (fault === 'lose-request') throw new TypeError('The connection was lost.')
    // The work hangs on its own promise, so an abort ends only the wait for it. With `double`, the
    // command is handled twice in a row and the app gets the second answer.
    const arrival = this.time.pause(fault === 'delay' ? 30_000 : 0).then(() => {
      if (service !== this.service) throw new TypeError('The connection was reset.')
      if (fault === 'overload') return { status: 503, body: { ok: false, error: 'Later.' } }
      if (fault === 'double') this.answer(file, method, content, token)
      return this.answer(file, method, content, token)
    })
    // What the app no longer waits for is carried out all the same.
    const answer = await Promise.race([arrival, aborted(signal)])
    await this.time.pause(1)
    if (fault === 'lose-answer') throw new TypeError('The connection was lost.')
    const text = fault === 'break-answer' ? '{"ok":tr' : JSON.stringify(answer.body)
    return new Response(text, { status: answer.status })
  }

  answer(file: string, method = 'GET', body?: unknown, token?: string): Answer {
    const command = PlanItemEventSchema.safeParse(body).data
    if (!command) return this.handle(file, method, body, token)
    const { clientMutationId: id, planItemId } = command
    const item = () => this.items.find((each) => each.id === planItemId)
    // Has to be read before the handler runs, as `item` looks the plan up afresh at each call.
    const before = item()
    const answer = this.handle(file, method, body, token)
    const after = item()
    // The comparison is by content, so a repeated command that leaves the item as it was adds no
    // second entry.
    if (after && !isDeepStrictEqual(before, after)) this.carriedOut.push({ id, planItemId, status: after.status })
    const isRefusal = [404, 409, 422].includes(answer.status)
    // Only the first refusal counts: a command refused after three recorded changes keeps the
    // number 3, even if it is refused again after the fifth.
    if (isRefusal && !this.refused.has(id)) this.refused.set(id, this.carriedOut.length)
    return answer
  }

  private handle(file: string, method: string, body: unknown, token: string | undefined): Answer {
    const { service } = this
    const [handler] = endpoints
      .filter((endpoint) => endpoint.file === file)
      .flatMap(({ get, post }) => (method === 'POST' ? post : get) ?? [])
    const device = token === undefined ? undefined : this.accounts.deviceOf(token)
    try {
      return {
        status: 200,
        body: { ok: true, data: handler?.({ service, origin: '', file, query: {}, body, device }) },
      }
    } catch (error) {
      // Any other error is a failure of the service itself and goes on to the caller instead of
      // becoming an answer.
      if (!(error instanceof Refusal)) throw error
      return { status: error.status, body: { ok: false, error: error.message, code: error.code } }
    }
  }
}

/**
 * Without a signal this stays pending, so the race in `fetch` is decided by the arrival alone.
 */
function aborted(signal: AbortSignal | null | undefined): Promise<never> {
  return new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(signal.reason)))
}
