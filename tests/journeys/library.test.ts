/*
 * Checks how the exercise library is browsed: filtering, returning to the same place, redirects,
 * unknown exercises, the wording of the catalogue's pages in two languages and a start without a
 * network. The walk through the catalogue runs inside the page and hands back a list of faults, so
 * one bad page doesn't hide the next. The other journeys click and type like a person.
 */
import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { exerciseLocation } from '@/features/library/routes'
import { messages } from '@/messages/en'
import { exerciseCatalogue } from '../../service/catalogue/exerciseCatalogue'
import { textOf } from '../../service/wording/texts'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'
import { goOffline, storedEntries } from '../support/deviceInBrowser'

const app = useApp()

/**
 * Rounded, since browsers may report fractions of a pixel and the position is compared for
 * equality.
 */
const scrollTop = (page: Page) => page.evaluate(() => Math.round(scrollY))
const category = (page: Page, title: string) =>
  page.locator('details', { has: page.getByRole('heading', { name: title, exact: true }) })

/**
 * Opens the last exercise of a category, goes back by the given way and expects the same address
 * and scroll position. The category must be unfolded already, or its links can't be clicked.
 */
async function openAndReturn(page: Page, categoryTitle: string, goBack: () => Promise<unknown>): Promise<void> {
  const row = category(page, categoryTitle).getByRole('link').last()
  // Takes the name from the row's first line, up to the first " · ": "Squat · Barbell" gives
  // "Squat".
  const label = (await row.innerText()).split('\n')[0]?.split(' · ')[0]?.trim()
  // An instant scroll is over when the position is read in the next step; a smooth one might still
  // be moving.
  await row.evaluate((link) => link.scrollIntoView({ block: 'center', behavior: 'instant' }))
  const place = { address: page.url(), top: await scrollTop(page) }
  // At the very top, a list that forgot its position would pass as well.
  expect(place.top).toBeGreaterThan(0)
  await row.click()
  await page.getByRole('heading', { level: 1, name: label }).waitFor()
  await goBack()
  // Polled, because the position may be restored some time after the address. Both are compared in
  // one object, so they have to be right at the same moment.
  await expect.poll(async () => ({ address: page.url(), top: await scrollTop(page) })).toEqual(place)
}

it('filters the library, opens an exercise and goes back to the same place in the same list', async () => {
  const page = await app().open('#/exercises', { bypassCSP: true })
  await category(page, 'Strength training').locator('summary').click()
  await openAndReturn(page, 'Strength training', () => page.goBack())

  await page.getByRole('searchbox', { name: 'Find an exercise' }).pressSequentially('press')
  await page.getByRole('button', { name: 'Filters', exact: true }).click()
  const dialog = page.getByRole('dialog', { name: 'Filters' })
  await dialog.getByRole('searchbox').fill('dumbbell')
  await dialog.getByRole('button', { name: 'Dumbbell', exact: true }).click()
  await dialog.getByRole('button', { name: 'Close' }).click()
  await expect.poll(() => new URL(page.url()).hash).toBe('#/exercises?q=press&equipment=dumbbell')
  expect(await seriousFaults(page)).toEqual([])

  await openAndReturn(page, 'Strength training', () => page.getByRole('button', { name: 'Back', exact: true }).click())
  await page.getByRole('button', { name: 'Remove filter: Dumbbell' }).waitFor()
})

it('leads from a link to the practices on to one of them, and says when an exercise is unknown', async () => {
  const page = await app().open('#/exercises?domain=mindfulness&q=box')
  // The link names a domain that has its own page; the search text must survive the redirect.
  await expect.poll(() => new URL(page.url()).hash).toBe('#/mindfulness/practices?q=box')
  await page
    .getByRole('link', { name: /^Box breathing/ })
    .first()
    .click()
  await page.getByRole('heading', { level: 1, name: 'Box breathing' }).waitFor()
  await page.evaluate(() => (location.hash = '/exercises/unheard_of'))
  await page.getByRole('heading', { name: 'Exercise not available' }).waitFor()
})

it.each(['en', 'de'] as const)(
  'opens the page of every exercise in %s without an error or a bare message key',
  async (locale) => {
    // So low that no 3D body comes into sight: those have tests of their own.
    const page = await app().open('#/exercises', { viewport: { width: 390, height: 100 } })
    await page.getByRole('searchbox').waitFor()
    await page.evaluate(
      (body) => fetch('/api/locale.php', { method: 'POST', headers: { 'content-type': 'application/json' }, body }),
      JSON.stringify({ locale }),
    )
    // The language was changed by a bare request that the running app knows nothing of, so it has
    // to load again.
    await page.reload()
    await page.locator(`html[lang=${locale}] .filter-bar`).waitFor()

    const { exercises } = exerciseCatalogue(locale)
    const faults = await page.evaluate(
      async ([addresses, families, unavailable]) => {
        // Finds a message family followed by a dot and a key, or a placeholder left unfilled, such
        // as {count}.
        const bareKey = new RegExp(`(?:${families.join('|')})\\.[a-z]\\w+[\\w.]*|\\{\\w+\\}`)
        const heading = () => document.querySelector('main h1')
        const found: string[] = []
        for (const address of addresses) {
          // The one before may have led here: all kinds of runs share a page.
          if (location.hash === `#${address}`) continue
          // The element itself is remembered, not its text: a page counts as shown once another
          // heading element stands in its place.
          const before = heading()
          await new Promise<void>((shown) => {
            // The observer must be in place before the address changes, or a page drawn at once
            // would be missed and the promise would stay open.
            const changes = new MutationObserver(() => {
              if (!heading() || heading() === before) return
              changes.disconnect()
              shown()
            })
            changes.observe(document.body, { childList: true, subtree: true })
            // Replacing the address keeps hundreds of pages out of the browser's history.
            location.replace(`#${address}`)
          })
          const html = document.querySelector('main')?.innerHTML ?? ''
          const fault = heading()?.textContent === unavailable ? unavailable : bareKey.exec(html)?.[0]
          if (fault) found.push(`${address}: ${fault}`)
        }
        return found
      },
      [
        exercises.map(({ code, domain }) => exerciseLocation(code, null, domain)),
        Object.keys(messages),
        textOf(locale, 'mobile.exercise.unavailableTitle'),
      ] as const,
    )
    // The count is compared too, since an empty catalogue would give no faults either. It has to
    // be adjusted when exercises are added or removed.
    expect([exercises.length, faults]).toEqual([529, []])
  },
  600_000,
)

it('starts without a network on an exercise whose catalogue the device holds', async () => {
  const page = await app().open()
  // The catalogue must have reached the device's storage before the network goes.
  await expect.poll(() => storedEntries(page, '["exercise-catalogue-label"')).toHaveLength(1)
  app().expectFailedRequests()
  await goOffline(page)
  await page.goto(`${app().service.address}/#${exerciseLocation('back_squat')}`)
  // Going to an address that differs just in its hash doesn't load the document again; the reload
  // makes this a real start offline.
  await page.reload()
  await page.getByRole('heading', { level: 1, name: 'Back squat' }).waitFor()
})
