import type { z } from 'zod'
import type { Operation } from '@/contract/operations/operation'
import type { PlanReadDomain } from '@/contract/records/vocabulary'
import type { RealtimeChange } from '@/contract/sync/realtime'
import type { Device } from '../accounts/accounts'
import { Refusal } from './refusal'
import { senselessValue } from './senselessValue'
import type { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { answerOnce, answerUnlessRepeated } from './rememberedAnswers'

export interface Call {
  service: Service
  /** The service's own address, as the request has it. */
  origin: string
  file: string
  query: Record<string, string>
  body: unknown
  device: Device | undefined
}

export type Handler = (call: Call) => unknown

/** What a file of the API answers to GET or to POST; of the same file, there may be one for each. */
export interface Endpoint {
  /** With a slash at its end it is a folder, and answers for every file in it. */
  readonly file: string
  readonly get?: Handler
  readonly post?: Handler
}

type Schema = z.ZodType

function understood<S extends Schema>(schema: S, value: unknown, workspace?: Workspace): z.output<S> {
  const words = senselessValue(value)
  if (words) throw new Refusal(422, words[workspace?.person().locale ?? 'en'])
  const result = schema.safeParse(value)
  if (result.success) return result.data
  const issue = result.error.issues[0]
  const place = issue?.path.length ? `${issue.path.join('.')}: ` : ''
  throw new Refusal(422, `${place}${issue?.message ?? 'The request is not valid.'}`)
}

function deviceOf({ device }: Call): Device {
  if (!device) throw new Refusal(401, 'Sign in first.', 'invalid_device_token')
  return device
}

export interface Reading<Query extends Schema, Answer extends Schema> {
  request?: Query
  answer: Answer
  run(workspace: Workspace, query: z.output<Query>, service: Service, device: Device): z.input<Answer>
}

export function read<Query extends Schema, Answer extends Schema>(reading: Reading<Query, Answer>): Handler {
  return (call) => {
    const device = deviceOf(call)
    const workspace = call.service.workspace(device.account)
    const query = (reading.request ? understood(reading.request, call.query) : call.query) as z.output<Query>
    return call.service.checked(reading.answer, reading.run(workspace, query, call.service, device))
  }
}

/** What a write changes for one account. */
export interface Change {
  /** The read domains that it changes. */
  domains: readonly PlanReadDomain[]
  /** Whether it changes what the social pages show. */
  social?: boolean
  /** False when the snapshot stays as it is, as with a set of a live workout: no window fetches it again. */
  snapshot?: boolean
}

/** Names a change beyond the one that the write declares: another account's, or one that only this command makes. */
export type AlsoChanges = (account: number, change: Change) => void

export interface Writing<Request extends Schema, Answer extends Schema> extends Change {
  request: Request
  answer: Answer
  /** The id that the app keeps across retries of one command. */
  clientId?(request: z.output<Request>): string | undefined
  run(
    workspace: Workspace,
    request: z.output<Request>,
    service: Service,
    alsoChanges: AlsoChanges,
    device: Device,
  ): z.input<Answer>
}

/** Raises an account's versions, and tells what its windows are to hear. */
function raise(workspace: Workspace, changes: readonly Change[]): RealtimeChange {
  const domains = changes.flatMap((change) => change.domains)
  const isSnapshotChanged = domains.length > 0 || changes.some(({ snapshot = true }) => snapshot)
  if (isSnapshotChanged) workspace.changed(domains)
  return { workspace: isSnapshotChanged, social: changes.some(({ social }) => social) }
}

/**
 * One transaction: the change, its versions and the answer that a repeated command gets again. A command that changes
 * nothing, such as a preview, raises no version and is told to nobody.
 */
export function write<Request extends Schema, Answer extends Schema>(writing: Writing<Request, Answer>): Handler {
  return (call) => {
    const { service } = call
    const { database } = service
    const device = deviceOf(call)
    const workspace = service.workspace(device.account)
    const request = understood(writing.request, call.body, workspace)
    const news = new Map<number, RealtimeChange>()
    const run = () => {
      const changes = new Map<number, Change[]>([[workspace.account, [writing]]])
      const alsoChanges: AlsoChanges = (account, change) =>
        changes.set(account, [...(changes.get(account) ?? []), change])
      const before = database.writtenRows()
      const tellOthers = service.watchWrite(workspace)
      const result = service.checked(writing.answer, writing.run(workspace, request, service, alsoChanges, device))
      if (database.writtenRows() > before) {
        tellOthers(alsoChanges)
        for (const [account, own] of changes) news.set(account, raise(service.workspace(account), own))
      }
      return result
    }
    const clientId = writing.clientId?.(request)
    const answer = database.transaction(() =>
      clientId === undefined
        ? answerUnlessRepeated(workspace, call.file, { request, domains: writing.domains }, run)
        : answerOnce(workspace, call.file, clientId, run),
    )
    for (const [account, change] of news) service.feed.announce(account, change)
    return answer
  }
}

/** Answers an operation of the app's client: where, and what is asked and answered, stands in the operation. */
export function answering<Query extends Schema, Answer extends Schema>(
  operation: Operation<'GET', Query, Answer>,
  run: Reading<Query, Answer>['run'],
): Endpoint
export function answering<Request extends Schema, Answer extends Schema>(
  operation: Operation<'POST', Request, Answer>,
  writing: Omit<Writing<Request, Answer>, 'request' | 'answer'>,
): Endpoint
export function answering(
  { file, request, answer }: Operation,
  doing: Reading<Schema, Schema>['run'] | Omit<Writing<Schema, Schema>, 'request' | 'answer'>,
): Endpoint {
  return typeof doing === 'function'
    ? { file, get: read({ request, answer, run: doing }) }
    : { file, post: write({ request, answer, ...doing }) }
}

/** A request that needs no sign-in, because it is how one signs in; it is one transaction too. */
export function open<Request extends Schema>(
  request: Request,
  run: (request: z.output<Request>, service: Service) => unknown,
): Handler {
  return ({ service, body }) => {
    const understoodRequest = understood(request, body)
    return service.database.transaction(() => run(understoodRequest, service))
  }
}
