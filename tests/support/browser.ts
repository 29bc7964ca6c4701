import { mkdirSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core'
import { findBrowser } from '../../scripts/browser.mjs'

export async function openBrowser(flags: readonly string[] = []): Promise<Browser> {
  const executablePath = await findBrowser()
  if (!executablePath) throw new Error('No Chromium was found: install one, or name it in the setting CHROMIUM.')
  // Chromium's own sandbox does not start for root, which tests in a container run as.
  return chromium.launch({ executablePath, args: [...flags, ...(process.getuid?.() === 0 ? ['--no-sandbox'] : [])] })
}

/** A page of a phone's size in a fresh profile of its own. */
export async function openPhonePage(browser: Browser, options: BrowserContextOptions = {}): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    ...options,
  })
  return context.newPage()
}

/** Keeps a picture of the whole page in the temporary folder when the setting SCREENSHOTS is given. */
export async function picture(page: Page, name: string, fullPage = true): Promise<void> {
  if (!process.env.SCREENSHOTS) return
  const folder = join(tmpdir(), 'zorvel-screenshots')
  mkdirSync(folder, { recursive: true })
  await page.screenshot({ path: join(folder, `${name}.png`), fullPage })
}
