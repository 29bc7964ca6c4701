import { resolve } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { BrowserContext } from 'playwright-core'
import { openBrowser, openPhonePage } from '@tests/support/browser'
import { TestService } from '@tests/support/testService'
import { type Cost, median } from '../cost'

const runs = 7

/** Milliseconds from opening the page to its first entry, on a processor a quarter as fast as this one. */
async function timeToFirstEntry(context: BrowserContext, address: string): Promise<number> {
  const page = await context.newPage()
  const browser = await context.newCDPSession(page)
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await page.goto(address, { waitUntil: 'commit' })
  const shown = await page.waitForFunction(() => document.querySelector('article') && performance.now(), undefined, {
    polling: 'raf',
  })
  const time = await shown.jsonValue()
  await page.close()
  return Number(time)
}

export default async function (): Promise<readonly Cost[]> {
  const browser = await openBrowser()
  const [app, bare] = await Promise.all(
    ['app', 'bare-page'].map((name) => TestService.start({ pages: resolve('dist', name), checkAnswers: false })),
  )
  if (!app || !bare) throw new Error('The pages are not served.')

  const page = await openPhonePage(browser)
  let scripts = 0
  const counting: Promise<unknown>[] = []
  page.on('response', (response) => {
    if (!response.url().endsWith('.js')) return
    counting.push(response.body().then((body) => (scripts += gzipSync(body).length)))
  })
  await page.goto(app.address)
  await page.locator('article').first().waitFor()
  await Promise.all(counting)
  await page.waitForLoadState('networkidle').catch(() => undefined)

  const times: Record<'app' | 'bare', number[]> = { app: [], bare: [] }
  for (let run = 0; run < runs; run++) {
    times.app.push(await timeToFirstEntry(page.context(), app.address))
    times.bare.push(await timeToFirstEntry(page.context(), bare.address))
  }
  await browser.close()
  await Promise.all([app.close(), bare.close()])
  const first = median(times.app)
  return [
    { what: 'Script before the first screen, compressed', value: scripts / 1000, unit: 'kB' },
    { what: 'From opening the page to the first plan item, processor slowed four times', value: first, unit: 'ms' },
    { what: '… against a bare page', value: first / median(times.bare), unit: '×', aim: 5 },
  ]
}
