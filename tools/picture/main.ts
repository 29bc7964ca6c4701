/*
 * Photographs each listed screen of a test service in a phone-sized browser page and joins the
 * pictures from left to right into one WebP file. The browser page and the service get the same
 * fixed time and timezone, so both agree on what today is. Screens are taken one after another,
 * each in a page of its own.
 */
import type { Browser } from 'playwright-core'
import sharp from 'sharp'
import { paths } from '@/contract/sync/paths'
import { openBrowser, openPhonePage } from '../../tests/support/browser'
import { TestService } from '../../tests/support/testService'

/** Each screen, and what comes last on it. */
const screens = [
  { path: paths.current, last: 'text=Energy burned' },
  { path: paths.nutrition, last: 'text=Carbohydrates' },
  { path: paths.recovery, last: 'canvas' },
  { path: paths.sleep, last: 'text=Recent nights' },
]

/** An afternoon, so that the day is half done whenever the picture is taken. */
const now = new Date('2026-06-17T16:30:00+02:00')
const timezone = 'Europe/Zurich'
const scale = 1.5
/**
 * In pixels of the finished picture: 390 by 844 at scale 1.5 gives 585 by 1266.
 */
const [width, height, gap, radius] = [390 * scale, 844 * scale, 36, 36]

const outline = (paint: string) =>
  Buffer.from(
    `<svg width="${width}" height="${height}"><rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="${radius}" ${paint}/></svg>`,
  )

async function photograph(browser: Browser, address: string, last: string): Promise<Buffer> {
  const page = await openPhonePage(browser, { deviceScaleFactor: scale, reducedMotion: 'reduce', timezoneId: timezone })
  await page.clock.setSystemTime(now)
  await page.goto(address)
  await page.locator(last).first().waitFor()
  // Passes at once if no placeholder is visible.
  await page.locator('.loading-placeholder:visible').first().waitFor({ state: 'hidden' })
  // Nothing on the page tells when the 3D body has been painted.
  await page.waitForTimeout(3000)
  const screen = await page.screenshot()
  await page.context().close()
  // Without paint the rectangle is filled black, so `dest-in` keeps the screen inside it and makes
  // the rounded corners transparent; the second outline then draws the border on top.
  return sharp(screen)
    .composite([
      { input: outline(''), blend: 'dest-in' },
      { input: outline('fill="none" stroke="#c9c9c0" stroke-width="2"') },
    ])
    .png()
    .toBuffer()
}

/** Puts four screens of the demo account side by side. */
export async function main(pages: string, file: string): Promise<void> {
  const browser = await openBrowser(['--enable-unsafe-swiftshader'])
  const service = await TestService.start({ pages, timezone, now: () => now })
  try {
    const parts = []
    for (const [index, { path, last }] of screens.entries()) {
      const input = await photograph(browser, `${service.address}/#${path}`, last)
      parts.push({ input, left: index * (width + gap), top: 0 })
    }
    // No gap follows the last screen: 4 * (585 + 36) - 36 = 2448 pixels wide.
    const sheet = { width: screens.length * (width + gap) - gap, height, channels: 4, background: '#0000' } as const
    const { size } = await sharp({ create: sheet }).composite(parts).webp({ quality: 85 }).toFile(file)
    console.log(`${file}: ${Math.round(size / 1000)} kB`)
  } finally {
    await browser.close()
    await service.close()
  }
}
