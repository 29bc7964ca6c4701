import type { z } from 'zod'
import type { PlanReadDomain } from '@/contract/sync/snapshot'
import type { Device } from '../accounts/accounts'
import { Refusal } from './refusal'
import type { Service } from '../service'
import type { Workspace } from '../storage/workspace'

export interface Call {
  service: Service
  query: Record<string, string>
  body: unknown
  device: Device | undefined
}

export type Handler = (call: Call) => unknown

/** One file of the API: what it answers to GET and to POST. */
export interface Endpoint {
  readonly file: string
  readonly get?: Handler
  readonly post?: Handler
}

type Schema = z.ZodType

function understood<S extends Schema>(schema: S, value: unknown): z.output<S> {
  const result = schema.safeParse(value)
  if (result.success) return result.data
  const issue = result.error.issues[0]
  const place = issue?.path.length ? `${issue.path.join('.')}: ` : ''
  throw new Refusal(422, `${place}${issue?.message ?? 'The request is not valid.'}`)
}

function workspaceOf(call: Call): Workspace {
  if (!call.device) throw new Refusal(401, 'Sign in first.', 'invalid_device_token')
  return call.service.workspace(call.device.account)
}

export interface Reading<Query extends Schema, Answer extends Schema> {
  query?: Query
  answer: Answer
  run(workspace: Workspace, query: z.output<Query>, service: Service): z.input<Answer>
}

export function read<Query extends Schema, Answer extends Schema>(reading: Reading<Query, Answer>): Handler {
  return (call) => {
    const workspace = workspaceOf(call)
    const query = (reading.query ? understood(reading.query, call.query) : call.query) as z.output<Query>
    return call.service.checked(reading.answer, reading.run(workspace, query, call.service))
  }
}

export interface Writing<Request extends Schema, Answer extends Schema> {
  request: Request
  answer: Answer
  /** The read domains that this write changes. */
  domains: readonly PlanReadDomain[]
  /** Whether it also changes what the social pages show. */
  social?: boolean
  /** The id that the app keeps across retries of one command. */
  clientId?(request: z.output<Request>): string | undefined
  run(workspace: Workspace, request: z.output<Request>, service: Service): z.input<Answer>
}

/**
 * One transaction: the change, its versions and the answer that a repeated command gets again. A command that changes
 * nothing, such as a preview, raises no version and is told to nobody.
 */
export function write<Request extends Schema, Answer extends Schema>(writing: Writing<Request, Answer>): Handler {
  return (call) => {
    const workspace = workspaceOf(call)
    const { database } = workspace
    const request = understood(writing.request, call.body)
    const clientId = writing.clientId?.(request)
    let isChanged = false
    const answer = database.transaction(() => {
      if (clientId !== undefined) {
        const sql = 'SELECT answer FROM answered WHERE account = ? AND client_id = ?'
        const first = database.get(sql, workspace.account, clientId)
        if (first) return JSON.parse(String(first['answer'])) as unknown
      }
      const before = database.writtenRows()
      const result = call.service.checked(writing.answer, writing.run(workspace, request, call.service))
      isChanged = database.writtenRows() > before
      if (isChanged) workspace.changed(writing.domains)
      if (clientId !== undefined) {
        const sql = 'INSERT INTO answered (account, client_id, answer) VALUES (?, ?, ?)'
        database.run(sql, workspace.account, clientId, JSON.stringify(result ?? null))
      }
      return result
    })
    if (isChanged) call.service.feed.announce(workspace.account, { workspace: true, social: writing.social ?? false })
    return answer
  }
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
