import { resolve } from 'node:path'
import type { BrowserContext, CDPSession, Page } from 'playwright-core'
import { openBrowser, openPhonePage } from '@tests/support/browser'
import { TestService } from '@tests/support/testService'
import { median } from './cost'

type Prepare = (context: BrowserContext) => Promise<void>

/** Milliseconds without a request for a script, after which the page has all of them. */
const silence = 1000

/** Soon after its start the page fetches and runs all other pages, which is no part of the work that is measured. */
async function openAtRest(page: Page, url: string): Promise<void> {
  let lastRequest = Date.now()
  page.on('request', (request) => request.resourceType() === 'script' && (lastRequest = Date.now()))
  // No row shows the sign-in, so asking for it tells that the fetching has begun.
  await Promise.all([page.waitForRequest(/SignInView/, { timeout: 120_000 }), page.goto(url)])
  while (Date.now() - lastRequest < silence) await page.waitForTimeout(100)
}

/** These rows only read, so one service with its demo accounts serves them all. */
let service: Promise<TestService> | undefined

/** The median of a measurement, each time of a new page that is at rest at an address. */
export async function measureAtRest(
  address: string,
  measure: (page: Page, devtools: CDPSession) => Promise<number>,
  { prepare, runs = 9 }: { prepare?: Prepare | undefined; runs?: number },
): Promise<number> {
  const running = await (service ??= TestService.start({ pages: resolve('dist', 'app'), checkAnswers: false }))
  const browser = await openBrowser()
  const context = (await openPhonePage(browser)).context()
  await prepare?.(context)
  const values: number[] = []
  for (let run = 0; run < runs; run++) {
    const page = await context.newPage()
    await openAtRest(page, `${running.address}/#${address}`)
    const devtools = await context.newCDPSession(page)
    await devtools.send('HeapProfiler.collectGarbage')
    values.push(await measure(page, devtools))
    await page.close()
  }
  await browser.close()
  return median(values)
}

/** Milliseconds that a page, at rest at an address, works on an action, without its waiting for others. */
export function workTime(address: string, act: (page: Page) => Promise<unknown>, prepare?: Prepare): Promise<number> {
  async function measure(page: Page, devtools: CDPSession): Promise<number> {
    await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
    const secondsWorked = async () => {
      const { metrics } = await devtools.send('Performance.getMetrics')
      return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN
    }
    const before = await secondsWorked()
    await act(page)
    return ((await secondsWorked()) - before) * 1000
  }
  return measureAtRest(address, measure, { prepare })
}

/** Goes to an address; answers with the milliseconds until its content has been drawn. */
export const timeToShow = (page: Page, address: string, content: string): Promise<number> =>
  page.evaluate(
    ([hash, selector]) =>
      new Promise<number>((shown) => {
        const start = performance.now()
        const changes = new MutationObserver(() => {
          if (!document.querySelector(selector)) return
          changes.disconnect()
          requestAnimationFrame(() => setTimeout(() => shown(performance.now() - start)))
        })
        changes.observe(document.body, { childList: true, subtree: true })
        location.hash = hash
      }),
    [address, content] as const,
  )

/** The work of showing an address for the first time. */
export const firstRenderTime = (address: string, content: string, prepare?: Prepare): Promise<number> =>
  workTime('/more', (page) => timeToShow(page, address, content), prepare)
