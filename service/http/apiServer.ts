import { readFile } from 'node:fs/promises'
import type { IncomingMessage, Server, ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join } from 'node:path'
import { accountChangedCode, shownAccountHeader } from '@/contract/sync/cookieSession'
import { paths } from '@/contract/sync/paths'
import { sanitiseAppRoute } from '@/contract/sync/sharedLinks'
import type { Device } from '../accounts/accounts'
import { demoUsername } from '../demo/people'
import type { Endpoint } from './endpoint'
import type { Fault, Faults } from './faults'
import { quickReturn } from './quickReturn'
import { Refusal } from './refusal'
import type { Service } from '../service'
import { sharedLinkPage, sharedLinkPath } from '../social/sharedLinkPage'

const bodyLimit = 24 * 1024 * 1024
/** Of all services on this machine until each had a name of its own; a session that began under it goes on. */
const formerSessionCookie = 'zorvel_session'

/** Browsers send a cookie to every port of a host: only its name tells whose it is. */
export const sessionCookieOf = (address: string): string => `${formerSessionCookie}_${new URL(address).port}`

const mediaTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
}

export interface ApiServerOptions {
  /** Listens already. */
  server: Server
  service: Service
  endpoints: readonly Endpoint[]
  /** The folder with the built page. */
  pages: string
  faults?: Faults
}

/** Bytes with their media type, where an endpoint answers with a picture. */
export class Binary {
  constructor(
    readonly type: string,
    readonly bytes: Uint8Array,
  ) {}
}

/** Sends the browser on to another site; the service itself asks nobody. */
export class Redirect {
  constructor(readonly address: string) {}
}

/** The database would cut a text off there. */
const nulRefusal = () => new Refusal(422, 'A text holds a character that can’t be stored (NUL).')

async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = []
  let size = 0
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length
    if (size > bodyLimit) throw new Refusal(413, 'The request is too large.')
    chunks.push(chunk)
  }
  if (size === 0) return undefined
  const text = Buffer.concat(chunks).toString('utf8')
  // JSON has one way to write a NUL; an escaped backslash before `u0000` is none.
  if (text.replaceAll('\\\\', '').includes('\\u0000')) throw nulRefusal()
  try {
    return JSON.parse(text) as unknown
  } catch {
    throw new Refusal(400, 'The request is not JSON.')
  }
}

function sendJson(response: ServerResponse, status: number, body: unknown): void {
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' })
  // As bytes: a text would be walked twice, once only for its length.
  response.end(Buffer.from(JSON.stringify(body)))
}

const pageHeaders = (name: string) => ({
  'Content-Type': mediaTypes[extname(name)] ?? 'application/octet-stream',
  'Cache-Control': name.startsWith('assets/') ? 'public, max-age=31536000, immutable' : 'no-cache',
  'Content-Security-Policy': "frame-ancestors 'none'",
})

function bearer(request: IncomingMessage): string | undefined {
  return /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1]
}

function cookie(request: IncomingMessage, name: string): string | undefined {
  return new RegExp(`(?:^|; )${name}=([^;]+)`).exec(request.headers.cookie ?? '')?.[1]
}

const isFromOtherOrigin = ({ headers }: IncomingMessage): boolean =>
  headers.origin !== undefined && headers.origin !== `http://${headers.host}`

/**
 * The page was opened: not fetched as a picture or a frame, nor reached from another site, whose requests come without
 * the cookie that the browser may well hold. A program that is no browser says neither.
 */
const isOwnVisit = ({ headers }: IncomingMessage): boolean =>
  (headers['sec-fetch-dest'] ?? 'document') === 'document' && headers['sec-fetch-site'] !== 'cross-site'

/** The phone app takes the route out of such a link by itself; a browser is sent on to it. */
const openedAddress = ({ searchParams }: URL): string =>
  `/#${sanitiseAppRoute(searchParams.get('route')) ?? paths.current}`

/** The page and the API on one address of this machine. */
export class ApiServer {
  readonly address: string
  private readonly sessionCookie: string
  private readonly endpoints = new Map<string, Endpoint>()

  constructor(private readonly options: ApiServerOptions) {
    for (const endpoint of options.endpoints) {
      this.endpoints.set(endpoint.file, { ...this.endpoints.get(endpoint.file), ...endpoint })
    }
    this.address = `http://127.0.0.1:${(options.server.address() as AddressInfo).port}`
    this.sessionCookie = sessionCookieOf(this.address)
    options.server.on('request', (request, response) => {
      this.answer(request, response).catch((error: unknown) => {
        console.error(error)
        if (!response.headersSent)
          sendJson(response, 500, { ok: false, error: 'The service failed. Nothing was changed.' })
        else response.destroy()
      })
    })
  }

  async close(): Promise<void> {
    const { server, service } = this.options
    service.close()
    server.closeAllConnections()
    await new Promise((resolve) => server.close(resolve))
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { host: own } = new URL(this.address)
    const host = request.headers.host ?? ''
    // Another name would be a page elsewhere that points its own name at this machine.
    if (host !== own && host !== own.replace('127.0.0.1', 'localhost')) {
      sendJson(response, 421, { ok: false, error: 'This service answers on this machine only.' })
      return
    }
    response.setHeader('X-Content-Type-Options', 'nosniff')
    response.setHeader('Referrer-Policy', 'no-referrer')
    if (!request.url?.startsWith('/')) {
      sendJson(response, 400, { ok: false, error: 'The address of a request begins with a slash.' })
      return
    }
    const url = new URL(`http://${host}${request.url}`)
    // The account's page on the website, of which this service has only a note.
    if (url.pathname === '/user_area.php') url.pathname = '/api/website.php'
    if (url.pathname.startsWith('/api/')) await this.answerApi(request, response, url)
    else if (url.pathname === sharedLinkPath) response.writeHead(200, pageHeaders('index.html')).end(sharedLinkPage)
    else if (url.pathname === '/open.php') response.writeHead(302, { Location: openedAddress(url) }).end()
    else await this.answerPage(request, response, url.pathname)
  }

  private async answerApi(request: IncomingMessage, response: ServerResponse, url: URL): Promise<void> {
    const file = url.pathname.slice('/api/'.length)
    const method = request.method ?? 'GET'
    const fault = this.options.faults?.(file, method)
    if (fault?.kind === 'lose-request') {
      response.destroy()
      return
    }
    if (file === 'events.php') {
      await this.hold(fault)
      this.openEvents(response, url.searchParams.get('ticket') ?? '')
      return
    }
    let status = 200
    let body: unknown
    try {
      const data = await this.handle(request, url, file, method, fault)
      if (data instanceof Redirect) {
        response.writeHead(302, { Location: data.address, 'Cache-Control': 'no-store' }).end()
        return
      }
      if (data instanceof Binary) {
        response.writeHead(200, {
          'Content-Type': data.type,
          'Cache-Control': 'no-store',
          'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'; frame-ancestors 'none'",
        })
        response.end(data.bytes)
        return
      }
      body = { ok: true, data: data ?? null }
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      status = error.status
      body = { ok: false, error: error.message, ...(error.code === undefined ? {} : { code: error.code }) }
    }
    if (fault?.kind === 'lose-answer') response.destroy()
    else if (fault?.kind === 'break-body')
      response.writeHead(200, { 'Content-Type': 'application/json' }).end('{"ok":tr')
    else sendJson(response, status, body)
  }

  private async handle(
    request: IncomingMessage,
    url: URL,
    file: string,
    method: string,
    fault: Fault | undefined,
  ): Promise<unknown> {
    if (fault?.kind === 'refuse') throw new Refusal(fault.status, fault.error ?? 'Refused for a test.')
    const { service } = this.options
    const endpoint = this.endpoints.get(file) ?? this.endpoints.get(file.replace(/[^/]*$/, ''))
    const handler = method === 'POST' ? endpoint?.post : method === 'GET' ? endpoint?.get : undefined
    if (!handler) throw new Refusal(404, 'Not found.')
    // Any page can post a form here, and would use up a person's attempts to sign in. None can add a token.
    if (method === 'POST' && isFromOtherOrigin(request) && bearer(request) === undefined) {
      throw new Refusal(403, 'This change did not come from the app.')
    }
    if (url.search.includes('%00')) throw nulRefusal()
    const body = method === 'POST' ? await readBody(request) : undefined
    // The whole request has arrived: it is carried out late, also when nobody waits for the answer any more.
    await this.hold(fault)
    const device = this.deviceOf(request, method)
    if (fault?.kind === 'end-session' && device) service.accounts.revoke(device.account, device.id)
    const query = Object.fromEntries(url.searchParams)
    return handler({
      service,
      origin: url.origin,
      file,
      query,
      body,
      device: fault?.kind === 'end-session' ? undefined : device,
    })
  }

  private async hold(fault: Fault | undefined): Promise<void> {
    if (fault?.kind !== 'delay') return
    await fault.until
    if (!this.options.server.listening) throw new Refusal(503, 'The service was ended meanwhile.')
  }

  private deviceOf(request: IncomingMessage, method: string): Device | undefined {
    const { accounts } = this.options.service
    const token = bearer(request)
    if (token !== undefined) return accounts.deviceOf(token)
    const session = cookie(request, this.sessionCookie) ?? cookie(request, formerSessionCookie)
    if (session === undefined) return undefined
    // The cookie travels with requests from every page of this machine, so a change must come from our own.
    if (method === 'POST' && request.headers.origin !== `http://${request.headers.host}`) {
      throw new Refusal(403, 'This change did not come from the app.')
    }
    const device = accounts.deviceOf(session)
    const shown = request.headers[shownAccountHeader.toLowerCase()]
    if (device && shown !== undefined && shown !== String(device.account)) {
      throw new Refusal(503, 'Somebody else is signed in to this browser now.', accountChangedCode)
    }
    return device
  }

  private openEvents(response: ServerResponse, ticket: string): void {
    const { service } = this.options
    const opened = service.feed.open(ticket, response, (account) => service.workspace(account).versions().marker)
    if (!opened) sendJson(response, 403, { ok: false, error: 'This event ticket has expired.' })
  }

  private async answerPage(request: IncomingMessage, response: ServerResponse, path: string): Promise<void> {
    // An address has no `..` left, and what it escapes stays escaped: no path leads out of the folder.
    const name = path === '/' ? 'index.html' : path.slice(1)
    let content: Buffer
    try {
      content = await readFile(join(this.options.pages, name))
    } catch {
      response.writeHead(404, { 'Content-Type': 'text/plain; charset=utf-8' }).end('There is no such page.')
      return
    }
    if (name === 'index.html' && isOwnVisit(request)) this.greet(request, response)
    const quickly = name === 'index.html' ? quickReturn(request, content) : {}
    response.writeHead(200, { ...pageHeaders(name), ...quickly }).end(content)
  }

  /** A browser without a session gets one for the demo account. */
  private greet(request: IncomingMessage, response: ServerResponse): void {
    const { accounts } = this.options.service
    // A session that was ended stays so: its browser has to sign in.
    const isOurs = (token: string | undefined) => token !== undefined && accounts.hasIssued(token)
    if (isOurs(cookie(request, this.sessionCookie))) return
    const former = cookie(request, formerSessionCookie)
    const demo = accounts.idOf(demoUsername)
    if (demo === undefined) return
    const token = isOurs(former) ? former : accounts.addDevice(demo, 'Browser on this machine').token
    // Kept for a year: otherwise each start of the browser would sign in one more device.
    const rules = 'HttpOnly; SameSite=Strict; Path=/; Max-Age=31536000'
    response.setHeader('Set-Cookie', `${this.sessionCookie}=${token}; ${rules}`)
  }
}
