/*
 * Measures what the 3D body costs, in fetched kilobytes and in milliseconds. Each view is opened
 * on a page of its own, scrolled into sight, and the files requested from then on are weighed. The
 * times come from probes that run inside one more page. All pages share one browser and server,
 * which are closed before the rows are put together.
 */
import { gzipSync } from 'node:zlib'
import type { Browser } from 'playwright-core'
import { startBodyPage } from '@tests/body3d/bodyPage'
import { openPhonePage } from '@tests/support/browser'
import { type Cost, median } from '../cost'

const motion = 'barbellBackSquat'

/** The bytes of each file that scrolling a view into sight fetches: code as gzip makes it, models as they are. */
async function filesFor(browser: Browser, address: string, mode: string): Promise<Map<string, number>> {
  const page = await openPhonePage(browser, { reducedMotion: 'reduce' })
  await page.goto(`${address}/?show=${mode}&below`, { waitUntil: 'networkidle' })
  // Listening begins only after the network has gone idle, so what the page loaded before the
  // scroll is not counted. The set keeps an address once, however often it is requested.
  const urls = new Set<string>()
  page.context().on('request', (request) => urls.add(request.url()))
  await page.getByRole('status').scrollIntoViewIfNeeded()
  await page.getByRole('img').waitFor()
  await page.close()
  const sizes = new Map<string, number>()
  for (const url of urls) {
    // Fonts are left out of the sum.
    if (url.endsWith('.woff2')) continue
    const file = await (await fetch(url)).arrayBuffer()
    // A model counts with its full length, everything else with its length after gzip.
    sizes.set(url, url.endsWith('.bin') ? file.byteLength : gzipSync(file).length)
  }
  return sizes
}

/**
 * A kilobyte is 1000 bytes here, not 1024.
 */
const kilobytes = (files: Iterable<readonly [string, number]>) =>
  [...files].reduce((sum, [, bytes]) => sum + bytes, 0) / 1000

export default async function (): Promise<readonly Cost[]> {
  const { browser, address, close } = await startBodyPage()
  const body = await filesFor(browser, address, 'body')
  const first = await filesFor(browser, address, 'pullup')
  // Only what the first motion did not already fetch is counted: if that took files a and b, and
  // this one takes a, b and c, the row shows c alone.
  const further = [...(await filesFor(browser, address, motion))].filter(([url]) => !first.has(url))

  const page = await openPhonePage(browser)
  await page.goto(address, { waitUntil: 'networkidle' })
  // This runs on a page that was just opened and before the other probe, since the row is about
  // the first baking.
  const baking = await page.evaluate(async () => (await (await window.loadProbes()).projectedRegions()).milliseconds)
  const updates = await page.evaluate(async (key) => (await window.loadProbes()).cpuUpdateTimes(key), motion)
  await close()
  return [
    { what: 'Fetched until the first 3D body, compressed', value: kilobytes(body), unit: 'kB', aim: 1000 },
    { what: 'Fetched until the first motion, compressed', value: kilobytes(first), unit: 'kB', aim: 1000 },
    { what: 'Fetched for one further motion', value: kilobytes(further), unit: 'kB', aim: 100 },
    { what: 'Moving the body by one frame without the GPU', value: median(updates), unit: 'ms', aim: 8 },
    { what: 'Baking the projected muscles, the first time', value: baking, unit: 'ms', aim: 100 },
  ]
}
