import { mkdirSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core'
import { findBrowser } from '../../scripts/browser.mjs'
import { daysAhead, moveClock } from '../../scripts/laterDay.mjs'

/** Chromium heeds only the last such list, so this one repeats what Playwright's own turns off. */
const disabledFeatures = [
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'TcpPortRandomizationWin',
  'ThirdPartyStoragePartitioning',
  // The suggestions of an address bar that nobody sees are two web pages: seconds of work for each fresh profile.
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxPopup',
]

/** The browser to test with, and what it is to be started with. */
export async function browserCommand(): Promise<[file: string, flags: string[]]> {
  const file = await findBrowser()
  if (!file) throw new Error('No Chromium was found: install one, or name it in the setting CHROMIUM.')
  // Chromium's own sandbox does not start for root, which tests in a container run as.
  const sandbox = process.getuid?.() === 0 ? ['--no-sandbox'] : []
  return [file, [`--disable-features=${disabledFeatures.join()}`, ...sandbox]]
}

export async function openBrowser(flags: readonly string[] = []): Promise<Browser> {
  const [executablePath, ownFlags] = await browserCommand()
  return chromium.launch({ executablePath, args: [...ownFlags, ...flags] })
}

/** A page of a phone's size in a fresh profile of its own. */
export async function openPhonePage(browser: Browser, options: BrowserContextOptions = {}): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    ...options,
  })
  // This ends a step that is stuck; one that is slow, on a busy machine, must not reach it.
  context.setDefaultTimeout(60_000)
  if (daysAhead) await context.addInitScript(moveClock, daysAhead)
  return context.newPage()
}

/** Keeps a picture of the whole page in the temporary folder when the setting SCREENSHOTS is given. */
export async function picture(page: Page, name: string, fullPage = true): Promise<void> {
  if (!process.env.SCREENSHOTS) return
  const folder = join(tmpdir(), 'zorvel-screenshots')
  mkdirSync(folder, { recursive: true })
  await page.screenshot({ path: join(folder, `${name}.png`), fullPage })
}
