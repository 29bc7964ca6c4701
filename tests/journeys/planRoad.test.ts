import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { builtPages, useApp } from '../support/appUnderTest'
import { eaten, find, mealsOfToday, tick, uneaten } from '../support/mealsOfToday'

const app = useApp()

/** Without a network the page's own files still load, as they do on a phone. */
async function goOffline(page: Page): Promise<void> {
  const isOwnFile = ({ pathname }: URL) => !pathname.startsWith('/api/')
  await page.context().route(isOwnFile, (route) => {
    const { pathname } = new URL(route.request().url())
    return route.fulfill({ path: join(builtPages, pathname === '/' ? 'index.html' : pathname) })
  })
  await page.context().setOffline(true)
}

it('keeps what was ticked off, online and offline, and sends it in the order in which it was done', async () => {
  const { service } = app()
  const changes = () => service.answers().map(({ answer }) => answer)
  const [first, second, ...others] = mealsOfToday(service.service)
  let page = await app().open()
  for (const meal of [first, second, ...others]) await find(uneaten(page, meal))

  await tick(uneaten(page, first))
  await find(eaten(page, first))
  await expect.poll(changes).toMatchObject([{ planItemId: first.id, status: 'completed' }])
  await page.reload()
  await find(eaten(page, first))

  app().expectFailedRequests()
  await goOffline(page)
  await tick(uneaten(page, second))
  await tick(eaten(page, first))
  await find(uneaten(page, first))
  const phone = page.context()
  await page.close()

  page = await phone.newPage()
  await page.goto(service.address)
  await find(eaten(page, second))
  await find(uneaten(page, first))
  expect(changes()).toHaveLength(1)

  await phone.setOffline(false)
  await expect.poll(changes).toMatchObject([
    { planItemId: first.id, status: 'completed' },
    { planItemId: second.id, status: 'completed' },
    { planItemId: first.id, status: 'pending' },
  ])
  await find(eaten(page, second))
  await find(uneaten(page, first))
})

it('shows in one window what was ticked off in another', async () => {
  const [meal] = mealsOfToday(app().service.service)
  const page = await app().open()
  await uneaten(page, meal).waitFor()
  const beside = await app().openBeside(page)
  await tick(uneaten(beside, meal))
  await find(eaten(page, meal))
  await tick(eaten(page, meal))
  await find(uneaten(beside, meal))
})
