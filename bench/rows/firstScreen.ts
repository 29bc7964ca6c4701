/*
 * Weighs the scripts requested before the first entry is drawn, on a first visit and on a second
 * one. Both visits use the same page, so the second finds what the first has stored. Sizes are
 * taken from the built files on disk, not from the transfer, so a cached script weighs as much as
 * a fetched one.
 */
import { readFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Page } from 'playwright-core'
import { sum } from '@/foundation/numbers/statistics'
import { openBrowser, openPhonePage } from '@tests/support/browser'
import { TestService } from '@tests/support/testService'
import type { Cost } from '../cost'

/** Compressed kilobytes of script that the page has asked for when its first entry is about to be drawn. */
async function scriptBeforeFirstEntry(page: Page, address: string): Promise<number> {
  await page.addInitScript(() => {
    // Looks again before each frame until an entry exists. The mark is set in the frame's
    // callback, and so before that frame is painted. Init scripts add up on a page, so the second
    // visit runs this twice; the first mark is the one read below.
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
    // The start of a request decides, not its end: a script still on its way at the mark counts
    // too.
    const earlier = performance.getEntriesByType('resource').filter(({ startTime }) => startTime < entry.startTime)
    return earlier.map(({ name }) => new URL(name).pathname).filter((path) => path.endsWith('.js'))
  })
  const sizeOf = (path: string) => gzipSync(readFileSync(join('dist', 'app', path))).length
  // The set keeps a script that was requested twice from being weighed twice.
  return sum([...new Set(scripts)].map(sizeOf)) / 1000
}

export default async function (): Promise<readonly Cost[]> {
  const browser = await openBrowser()
  const app = await TestService.start({ pages: resolve('dist', 'app'), checkAnswers: false })
  const page = await openPhonePage(browser)
  const firstVisit = await scriptBeforeFirstEntry(page, app.address)
  // The workspace is on the device by then.
  await page.waitForTimeout(2000)
  const scripts = await scriptBeforeFirstEntry(page, app.address)
  await browser.close()
  await app.close()
  return [
    { what: 'Script before the first screen, compressed', value: scripts, unit: 'kB', aim: 300 },
    { what: '… on the first visit, which checks the whole workspace', value: firstVisit, unit: 'kB' },
  ]
}
