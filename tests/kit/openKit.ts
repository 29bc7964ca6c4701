/*
 * Gives the browser tests their page, plus checks for focus and accessibility. One browser and one
 * server are shared by a test file, while each call opens its own page.
 */
import axe, { type AxeResults } from 'axe-core'
import type { Browser, Locator, Page } from 'playwright-core'
import { afterAll, beforeAll } from 'vitest'
import { openBrowser, openPhonePage } from '../support/browser'
import { serveKit } from './kitServer'

/** Serves the widgets' page for the tests of a file; the returned function opens it on a fresh phone. */
export function useKit(): (query: string, prepare?: (page: Page) => Promise<unknown>) => Promise<Page> {
  let browser: Browser
  let server: Awaited<ReturnType<typeof serveKit>>
  beforeAll(async () => {
    ;[browser, server] = await Promise.all([openBrowser(), serveKit()])
  })
  // Neither is assigned when the setup fails, hence the optional calls.
  afterAll(async () => {
    await browser?.close()
    await server?.close()
  })
  return async (query, prepare) => {
    const page = await openPhonePage(browser)
    // Runs before the navigation, so that what it installs is there when the page's scripts start.
    await prepare?.(page)
    await page.goto(`${server.url}?${query}`)
    await page.locator('main').waitFor()
    return page
  }
}

export const hasFocus = (locator: Locator): Promise<boolean> =>
  locator.evaluate((element) => element === document.activeElement)

export async function seriousFaults(page: Page): Promise<string[]> {
  // A navigation discards the injected script, so its presence is asked of the document, not
  // remembered here.
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source)
  const { violations } = await page.evaluate<AxeResults>(`axe.run({ resultTypes: ['violations'] })`)
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map((node) => `${id}: ${node.html} ${node.failureSummary}`))
}
