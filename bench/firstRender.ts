import { resolve } from 'node:path'
import type { BrowserContext, Page } from 'playwright-core'
import { openBrowser, openPhonePage } from '@tests/support/browser'
import { TestService } from '@tests/support/testService'
import { median } from './cost'

const runs = 9

type Prepare = (context: BrowserContext) => Promise<void>

/** Soon after its start the page fetches and runs all other pages, which is no part of the work that is measured. */
async function atRest(page: Page): Promise<void> {
  let isFetching = true
  page.on('request', (request) => (isFetching ||= request.resourceType() === 'script'))
  while (isFetching) {
    isFetching = false
    await page.waitForTimeout(2000)
  }
}

/** Milliseconds that a page, at rest at an address, works on an action, without its waiting for others. */
export async function workTime(
  address: string,
  act: (page: Page) => Promise<unknown>,
  prepare?: Prepare,
): Promise<number> {
  const running = await TestService.start({ pages: resolve('dist', 'app'), checkAnswers: false })
  const browser = await openBrowser()
  const context = (await openPhonePage(browser)).context()
  await prepare?.(context)
  const times: number[] = []
  for (let run = 0; run < runs; run++) {
    const page = await context.newPage()
    await page.goto(`${running.address}/#${address}`)
    await page.locator('.page-heading').waitFor()
    await atRest(page)
    const devtools = await context.newCDPSession(page)
    await devtools.send('HeapProfiler.collectGarbage')
    await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
    const secondsWorked = async () => {
      const { metrics } = await devtools.send('Performance.getMetrics')
      return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN
    }
    const before = await secondsWorked()
    await act(page)
    times.push(((await secondsWorked()) - before) * 1000)
    await page.close()
  }
  await browser.close()
  await running.close()
  return median(times)
}

/** The work of showing an address for the first time. */
export const firstRenderTime = (address: string, content: string, prepare?: Prepare): Promise<number> =>
  workTime(
    '/more',
    (page) =>
      page.evaluate(
        ([hash, selector]) =>
          new Promise<void>((shown) => {
            const changes = new MutationObserver(() => {
              if (!document.querySelector(selector)) return
              changes.disconnect()
              requestAnimationFrame(() => setTimeout(shown))
            })
            changes.observe(document.body, { childList: true, subtree: true })
            location.hash = hash
          }),
        [address, content] as const,
      ),
    prepare,
  )
