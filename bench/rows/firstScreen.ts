import { readFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { BrowserContext, Page } from 'playwright-core'
import { sum } from '@/foundation/numbers/statistics'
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

/** Compressed kilobytes of script that the page has asked for when its first entry is about to be drawn. */
async function scriptBeforeFirstEntry(page: Page, address: string): Promise<number> {
  await page.addInitScript(() => {
    const look = () => (document.querySelector('article') ? performance.mark('entry') : requestAnimationFrame(look))
    look()
  })
  await page.goto(address)
  await page.locator('article').first().waitFor()
  // A request is listed only once it has been answered.
  await page.waitForTimeout(500)
  const scripts = await page.evaluate(() => {
    const [entry] = performance.getEntriesByName('entry')
    if (!entry) throw new Error('No entry was drawn.')
    const earlier = performance.getEntriesByType('resource').filter(({ startTime }) => startTime < entry.startTime)
    return earlier.map(({ name }) => new URL(name).pathname).filter((path) => path.endsWith('.js'))
  })
  const sizeOf = (path: string) => gzipSync(readFileSync(join('dist', 'app', path))).length
  return sum([...new Set(scripts)].map(sizeOf)) / 1000
}

export default async function (): Promise<readonly Cost[]> {
  const browser = await openBrowser()
  const [app, bare] = await Promise.all(
    ['app', 'bare-page'].map((name) => TestService.start({ pages: resolve('dist', name), checkAnswers: false })),
  )
  if (!app || !bare) throw new Error('The pages are not served.')

  const page = await openPhonePage(browser)
  const firstVisit = await scriptBeforeFirstEntry(page, app.address)
  // The workspace is on the device by then.
  await page.waitForTimeout(2000)
  const scripts = await scriptBeforeFirstEntry(page, app.address)
  await page.goto('about:blank')

  const times: Record<'app' | 'bare', number[]> = { app: [], bare: [] }
  for (let run = 0; run < runs; run++) {
    times.app.push(await timeToFirstEntry(page.context(), app.address))
    times.bare.push(await timeToFirstEntry(page.context(), bare.address))
  }
  await browser.close()
  await Promise.all([app.close(), bare.close()])
  const first = median(times.app)
  return [
    { what: 'Script before the first screen, compressed', value: scripts, unit: 'kB', aim: 300 },
    { what: '… on the first visit, which checks the whole workspace', value: firstVisit, unit: 'kB' },
    { what: 'From opening the page to the first plan item, processor slowed four times', value: first, unit: 'ms' },
    { what: '… against a bare page', value: first / median(times.bare), unit: '×', aim: 3.5 },
  ]
}
