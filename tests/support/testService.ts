import { copyFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { ApiServer } from '../../service/http/apiServer'
import { demoPeople, demoUsername } from '../../service/demo/people'
import { prepareDemo } from '../../service/demo/prepareDemo'
import { endpoints } from '../../service/endpoints'
import type { Fault } from '../../service/http/faults'
import { listenLocally } from '../../service/http/listenLocally'
import { Service } from '../../service/service'
import { copyOfDemo } from './demoDatabase'

export interface Answer {
  status: number
  body: { ok: boolean; data?: unknown; error?: string; code?: string }
}

export interface TestServiceOptions {
  database?: string
  pages?: string
  now?: () => Date
  timezone?: string
  port?: number
  /** Unless it is false, every answer has to match its schema. */
  checkAnswers?: boolean
  outside?: boolean
}

/** What a process would find that starts after the one that uses the file was killed. */
export function copyDatabase(file: string, copy: string): void {
  for (const part of ['', '-wal']) copyFileSync(file + part, copy + part)
}

/** A running service with the demo accounts, which checks every answer and can be told to fail. */
export class TestService {
  /** Decides what happens to the next requests; see `Faults`. */
  fault: ((file: string, method: string) => Fault | undefined) | undefined

  private constructor(
    private readonly options: TestServiceOptions,
    readonly service: Service,
    private readonly server: ApiServer,
    readonly address: string,
    private readonly copy: string | undefined,
  ) {}

  static async start(options: TestServiceOptions = {}): Promise<TestService> {
    const { timezone = 'Europe/Zurich' } = options
    const folder = process.env.ZORVEL_TEST_RUN
    const copy = folder && !options.database ? copyOfDemo(folder, timezone, options.now?.()) : undefined
    const service = new Service({
      database: options.database ?? copy ?? ':memory:',
      checkAnswers: options.checkAnswers ?? true,
      outside: options.outside ?? false,
      ...(options.now ? { now: options.now } : {}),
    })
    // Nobody reads the copy after a power cut.
    if (copy) service.database.execute('PRAGMA synchronous = OFF')
    prepareDemo(service, timezone)
    let running: TestService | undefined
    const listening = await listenLocally(options.port ?? 0)
    // After seconds of work in this process, an idle connection would be closed just as the next request takes it.
    listening.keepAliveTimeout = 0
    const server = new ApiServer({
      server: listening,
      service,
      endpoints,
      pages: options.pages ?? tmpdir(),
      faults: (file, method) => running?.fault?.(file, method),
    })
    running = new TestService(options, service, server, server.address, copy)
    return running
  }

  async signIn(username: string = demoUsername): Promise<string> {
    const password = demoPeople.find((person) => person.username === username)?.password
    const { body } = await this.call('device_token.php', { username, password, deviceLabel: 'Test phone' })
    return (body.data as { token: string }).token
  }

  async call(file: string, body?: unknown, token?: string): Promise<Answer> {
    const response = await fetch(`${this.address}/api/${file}`, {
      method: body === undefined ? 'GET' : 'POST',
      headers: {
        ...(body === undefined ? {} : { 'Content-Type': 'application/json' }),
        ...(token === undefined ? {} : { Authorization: `Bearer ${token}` }),
      },
      ...(body === undefined ? {} : { body: JSON.stringify(body) }),
    })
    return { status: response.status, body: (await response.json()) as Answer['body'] }
  }

  /** What an account's commands were answered with, in the order in which they were carried out. */
  answers(username: string = demoUsername): { clientId: string; answer: unknown }[] {
    const { accounts, database } = this.service
    const sql = 'SELECT client_id, answer FROM answered WHERE account = ? ORDER BY rowid'
    return database.all(sql, accounts.idOf(username) ?? null).map((row) => ({
      clientId: String(row['client_id']),
      answer: JSON.parse(String(row['answer'])) as unknown,
    }))
  }

  /** The process is killed, and started again at the same address on what its file held at that moment. */
  async restart(): Promise<TestService> {
    const { path } = this.service.database
    const left = `${path}+`
    copyDatabase(path, left)
    await this.close()
    return TestService.start({ ...this.options, database: left, port: Number(new URL(this.address).port) })
  }

  async close(): Promise<void> {
    await this.server.close()
    if (this.copy) for (const part of ['', '-wal', '-shm']) rmSync(this.copy + part, { force: true })
  }
}
