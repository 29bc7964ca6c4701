import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { cp, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises'
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { browserCommand } from '@tests/support/browser'
import { TestService } from '@tests/support/testService'
import { type Cost, median } from '../cost'

/** By the third visit the browser has kept the compiled scripts. */
const earlierVisits = 3

/** Runs in the page: it notes when the first entry has been drawn, and tells it once that no longer disturbs the start. */
function tellFirstEntry(listener: string): void {
  const changes = new MutationObserver(() => {
    if (!document.querySelector('article')) return
    changes.disconnect()
    requestAnimationFrame(() =>
      setTimeout(() => {
        const time = performance.now()
        setTimeout(() => fetch(`${listener}/${time}`, { mode: 'no-cors' }), 3000)
      }),
    )
  })
  changes.observe(document, { childList: true, subtree: true })
}

/** A copy of a built page that tells a listener when its first entry was drawn. */
async function tellingPages(name: string, folder: string, listener: string): Promise<string> {
  const pages = join(folder, name)
  await cp(resolve('dist', name), pages, { recursive: true })
  const index = join(pages, 'index.html')
  await writeFile(join(pages, 'tell.js'), `(${tellFirstEntry})('${listener}')`)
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
  const [app, bare] = [await serve('app'), await serve('bare-page')]
  const [command, flags] = await browserCommand()

  /** Milliseconds from opening the page to its first entry. */
  async function visit({ address }: TestService, profile: string): Promise<number> {
    const ownFlags = ['--headless', '--no-first-run', '--window-size=390,844']
    const parameters = [...flags, ...ownFlags, `--user-data-dir=${join(folder, profile)}`, address]
    const browser = spawn(command, parameters, { stdio: 'ignore' })
    const ended = once(browser, 'exit')
    try {
      const arrival = await once(listener, 'request', { signal: AbortSignal.timeout(60_000) })
      const [request, response] = arrival as [IncomingMessage, ServerResponse]
      response.end()
      return Number(request.url?.slice(1))
    } finally {
      browser.kill()
      await ended
    }
  }

  async function visits(
    runs: number,
    profileOf: (run: number) => string,
    prepare: (profile: string) => Promise<void> = async () => {},
  ): Promise<Record<'app' | 'bare' | 'beyond', number>> {
    const times: Record<'app' | 'bare', number[]> = { app: [], bare: [] }
    for (let run = 0; run < runs; run++) {
      for (const [page, service] of [['app', app] as const, ['bare', bare] as const]) {
        const profile = `${page} ${profileOf(run)}`
        await prepare(profile)
        times[page].push(await visit(service, profile))
      }
    }
    const [ofApp, ofBare] = [median(times.app), median(times.bare)]
    return { app: ofApp, bare: ofBare, beyond: ofApp - ofBare }
  }

  /** A phone's web view gets the files from the app itself, so it has the data of earlier visits, but no compiled script. */
  async function forgetFiles(profile: string): Promise<void> {
    for (const kept of ['Cache', 'Code Cache'])
      await rm(join(folder, profile, 'Default', kept), { recursive: true, force: true })
  }

  await visits(earlierVisits, () => 'kept')
  const again = await visits(9, () => 'kept')
  const onPhone = await visits(9, () => 'kept', forgetFiles)
  const anew = await visits(5, String)
  listener.close()
  await Promise.all([app.close(), bare.close()])
  await rm(folder, { recursive: true, force: true })
  return [
    {
      what: 'From opening the app to its first plan item, beyond a bare page',
      value: again.beyond,
      unit: 'ms',
      aim: 200,
    },
    { what: '… the app', value: again.app, unit: 'ms' },
    { what: '… the bare page', value: again.bare, unit: 'ms' },
    { what: '… with nothing compiled, as in its own web view', value: onPhone.beyond, unit: 'ms', aim: 170 },
    { what: '… the app like that', value: onPhone.app, unit: 'ms' },
    { what: '… the bare page like that', value: onPhone.bare, unit: 'ms' },
    { what: '… on the first visit, beyond a bare page', value: anew.beyond, unit: 'ms' },
  ]
}
