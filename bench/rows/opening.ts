import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { cp, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises'
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { chromium } from 'playwright-core'
import { browserCommand } from '@tests/support/browser'
import { TestService } from '@tests/support/testService'
import { type Cost, median } from '../cost'

/** By the third visit the browser has kept the compiled scripts. */
const earlierVisits = 3

/** When the page showed anything, and when its first entry was there to be tapped. */
type Moment = 'seen' | 'tapped'
type Opening = Record<Moment, number>

/** Runs in the page: it notes both moments, and tells them once that no longer disturbs the start. */
function tellOpening(listener: string): void {
  const changes = new MutationObserver(() => {
    if (!document.querySelector('article')) return
    changes.disconnect()
    requestAnimationFrame(() =>
      setTimeout(() => {
        const tapped = performance.now()
        setTimeout(() => {
          const [paint] = performance.getEntriesByName('first-contentful-paint')
          void fetch(`${listener}/${paint?.startTime}/${tapped}`, { mode: 'no-cors' })
        }, 3000)
      }),
    )
  })
  changes.observe(document, { childList: true, subtree: true })
}

/** A copy of a built page that tells a listener how it opened. */
async function tellingPages(name: string, folder: string, listener: string): Promise<string> {
  const pages = join(folder, name)
  await cp(resolve('dist', name), pages, { recursive: true })
  const index = join(pages, 'index.html')
  await writeFile(join(pages, 'tell.js'), `(${tellOpening})('${listener}')`)
  const page = await readFile(index, 'utf8')
  await writeFile(index, page.replace('<script', '<script src="./tell.js"></script><script'))
  return pages
}

/**
 * A person's browser has no tool attached: the script of one runs inside the page, and costs more than the page does. So the
 * browser is started anew for each visit, and the page itself tells the time.
 */
export default async function (): Promise<readonly Cost[]> {
  const folder = await mkdtemp(join(tmpdir(), 'opening-'))
  const listener = createServer().listen(0, '127.0.0.1')
  await once(listener, 'listening')
  const told = `http://127.0.0.1:${(listener.address() as AddressInfo).port}`
  const serve = async (name: string) =>
    TestService.start({ pages: await tellingPages(name, folder, told), checkAnswers: false })
  const pages = { app: await serve('app'), bare: await serve('bare-page') }
  const names = ['app', 'bare'] as const
  const [command, flags] = await browserCommand()
  const ownFlags = [...flags, '--headless', '--no-first-run', '--window-size=390,844']

  /** Opens the page in a browser that is ended by what is returned. */
  async function open(address: string, userData: string, slowness: number): Promise<() => Promise<unknown>> {
    if (slowness > 1) {
      const options = { executablePath: command, args: flags, viewport: { width: 390, height: 844 } }
      const context = await chromium.launchPersistentContext(userData, options)
      const page = await context.newPage()
      await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowness })
      await page.goto(address, { waitUntil: 'commit' })
      return () => context.close()
    }
    const browser = spawn(command, [...ownFlags, `--user-data-dir=${userData}`, address], { stdio: 'ignore' })
    const ended = once(browser, 'exit')
    return () => {
      browser.kill()
      return ended
    }
  }

  /** Milliseconds from opening the page to its first entry. */
  async function visit({ address }: TestService, profile: string, slowness: number): Promise<Opening> {
    const arrival = once(listener, 'request', { signal: AbortSignal.timeout(60_000) })
    const end = await open(address, join(folder, profile), slowness)
    try {
      const [request, response] = (await arrival) as [IncomingMessage, ServerResponse]
      response.end()
      const [, seen, tapped] = request.url?.split('/') ?? []
      return { seen: Number(seen), tapped: Number(tapped) }
    } finally {
      await end()
    }
  }

  async function visits(
    runs: number,
    profileOf: (run: number) => string,
    { prepare = async (_profile: string) => {}, slowness = 1 } = {},
  ): Promise<Record<(typeof names)[number], Opening>> {
    const openings: Record<(typeof names)[number], Opening[]> = { app: [], bare: [] }
    for (let run = 0; run < runs; run++) {
      for (const name of names) {
        const profile = `${name} ${profileOf(run)}`
        await prepare(profile)
        openings[name].push(await visit(pages[name], profile, slowness))
      }
    }
    const middle = (all: readonly Opening[]): Opening => ({
      seen: median(all.map(({ seen }) => seen)),
      tapped: median(all.map(({ tapped }) => tapped)),
    })
    return { app: middle(openings.app), bare: middle(openings.bare) }
  }

  /** A phone's web view gets the files from the app itself, so it has the data of earlier visits, but no compiled script. */
  async function forgetFiles(profile: string): Promise<void> {
    for (const kept of ['Cache', 'Code Cache'])
      await rm(join(folder, profile, 'Default', kept), { recursive: true, force: true })
  }

  await visits(earlierVisits, () => 'kept')
  const again = await visits(9, () => 'kept')
  const onPhone = await visits(9, () => 'kept', { prepare: forgetFiles })
  const slowed = await visits(9, () => 'kept', { prepare: forgetFiles, slowness: 4 })
  const anew = await visits(5, String)
  listener.close()
  await Promise.all(names.map((name) => pages[name].close()))
  await rm(folder, { recursive: true, force: true })

  const row = (what: string, { app, bare }: typeof again, moment: Moment, aim?: number): Cost => ({
    what: `${what} (${Math.round(app[moment])} − ${Math.round(bare[moment])})`,
    value: app[moment] - bare[moment],
    unit: 'ms',
    ...(aim !== undefined && { aim }),
  })
  return [
    row('First plan item there, beyond a bare page', again, 'tapped', 200),
    row('… anything seen', again, 'seen'),
    row('… with nothing compiled, as in its own web view', onPhone, 'tapped', 170),
    row('… anything seen', onPhone, 'seen'),
    row('… the same, the processor slowed 4 times', slowed, 'tapped'),
    row('… anything seen', slowed, 'seen'),
    row('… on the first visit', anew, 'tapped'),
  ]
}
