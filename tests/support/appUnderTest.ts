import { join } from 'node:path'
import type { Browser, BrowserContext, BrowserContextOptions, Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, beforeEach, expect } from 'vitest'
import { assistantWelcomeKey } from '@/features/connections/welcome/assistantWelcome'
import { buildFolder } from '../../scripts/prepare.mjs'
import { TestService } from './testService'
import { openBrowser, openPhonePage } from './browser'

export const builtPages = join(buildFolder, 'app')

/** A time zone in which it is evening now, so that everything planned for today may be ticked off. */
function eveningTimezone(): string {
  const ahead = 22 - new Date().getUTCHours()
  const offset = ahead > 14 ? ahead - 24 : ahead
  // These names count westwards.
  return offset === 0 ? 'UTC' : `Etc/GMT${offset > 0 ? '-' : '+'}${Math.abs(offset)}`
}

const closeAll = (contexts: readonly BrowserContext[]) => Promise.all(contexts.map((context) => context.close()))

/** The built page over a service of its own for each test, which fails when a page reports an error of any kind. */
export class AppUnderTest {
  private contexts: BrowserContext[] = []
  private errors: string[] = []
  private requestsMayFail = false
  private invites = false

  private constructor(
    private readonly browser: Browser,
    readonly service: TestService,
  ) {}

  static async start(browser: Browser, pages = builtPages): Promise<AppUnderTest> {
    return new AppUnderTest(browser, await TestService.start({ pages, timezone: eveningTimezone() }))
  }

  /** Opens an address of the app on another phone. */
  async open(address = '', options?: BrowserContextOptions): Promise<Page> {
    const page = await openPhonePage(this.browser, options)
    const context = page.context()
    this.contexts.push(context)
    context.on('weberror', (error) => this.errors.push(String(error.error())))
    context.on('console', (message) => {
      const isFailedRequest = message.text().startsWith('Failed to load resource')
      if (message.type() !== 'error' || (isFailedRequest && this.requestsMayFail)) return
      this.errors.push(`${message.text()} (${message.location().url})`)
    })
    if (!this.invites) await this.dismissInvitation(context)
    await page.goto(this.addressOf(address))
    return page
  }

  /** Opens an address in another window of the same phone. */
  async openBeside(page: Page, address = ''): Promise<Page> {
    const opened = await page.context().newPage()
    await opened.goto(this.addressOf(address))
    return opened
  }

  /** The browser itself reports each request that fails; from here on the test makes some fail. */
  expectFailedRequests(): void {
    this.requestsMayFail = true
  }

  /** Pages opened from here on invite the new person to connect an assistant, as the app does by itself. */
  expectInvitation(): void {
    this.invites = true
  }

  async end(): Promise<void> {
    await closeAll(this.contexts)
    await this.service.close()
    expect(this.errors).toEqual([])
  }

  private async dismissInvitation(context: BrowserContext): Promise<void> {
    const { address, service } = this.service
    const marker = { address, key: assistantWelcomeKey(`${address}/api|${service.accounts.idOf('nora')}`) }
    await context.addInitScript((own) => origin === own.address && sessionStorage.setItem(own.key, 'dismissed'), marker)
  }

  private addressOf(address: string): string {
    return `${this.service.address}/${address}`
  }
}

/** Starts the app anew for each test of a file; the returned function gives the current one. */
export function useApp(pages?: () => string, browserFlags?: () => Promise<string[]>): () => AppUnderTest {
  let browser: Browser
  let app: AppUnderTest
  beforeAll(async () => {
    browser = await openBrowser(await browserFlags?.())
  })
  beforeEach(async () => {
    app = await AppUnderTest.start(browser, pages?.())
  })
  afterEach(() => app.end())
  afterAll(() => browser?.close())
  return () => app
}
