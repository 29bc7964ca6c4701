import type { Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { useApp } from '../support/appUnderTest'
import { eaten, find, mealsOfToday, tick, uneaten } from '../support/mealsOfToday'
import { usePhoneApp } from '../phonePages'
import { signIn } from '../support/signIn'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

describe('in a browser', () => {
  const app = useApp()

  it('signs in with the right password only, to that person’s own account, and out again', async () => {
    const [meal] = mealsOfToday(app().service.service)
    const page = await app().open('#/sign-in')
    app().expectFailedRequests()
    await signIn(page, 'mara', 'guess')
    await page.getByRole('alert').getByText('That username and password don’t match.').waitFor()
    await signIn(page, 'mara')
    await tick(uneaten(page, meal))
    await find(eaten(page, meal))

    await button(page, 'Open account menu').click()
    await button(page, 'Sign out').click()
    await page.getByText('You’re signed out.').waitFor()
    await signIn(page, 'jonas')
    await heading(page, 'Aktuell').waitFor()
    await page.getByRole('button', { name: 'Kontomenü öffnen' }).click()
    await page.getByText('Jonas Brandt').waitFor()
    expect(await page.getByText(meal.title).count()).toBe(0)
  })

  it('says that the session was ended elsewhere, and loses nothing of what was done until then', async () => {
    const { service } = app()
    const [meal] = mealsOfToday(service.service)
    const page = await app().open('#/sign-in')
    await signIn(page, 'mara')
    await find(uneaten(page, meal))

    const { accounts } = service.service
    const person = accounts.idOf('mara') ?? 0
    const device = accounts.devices(person).find(({ label }) => label === 'Phone')
    accounts.revoke(person, device?.id ?? 0)
    app().expectFailedRequests()
    await tick(uneaten(page, meal))
    await page.getByText('This phone’s access was revoked or is no longer valid. Sign in again.').waitFor()
    expect(service.answers()).toEqual([])
    await signIn(page, 'mara')
    await find(eaten(page, meal))
    await expect.poll(() => service.answers()).toMatchObject([{ answer: { planItemId: meal.id, status: 'completed' } }])
  })

  it('keeps what waits for the person who did it when another signs in to the website', async () => {
    const { service } = app()
    const { accounts } = service.service
    const [meal] = mealsOfToday(service.service)
    const page = await app().open()
    const signInToWebsite = (username: string) => {
      const { token } = accounts.addDevice(accounts.idOf(username) ?? 0, 'Browser')
      return page.context().addCookies([{ name: 'zorvel_session', value: token, url: service.address }])
    }
    await find(uneaten(page, meal))
    app().expectFailedRequests()
    service.fault = () => ({ kind: 'lose-request' })
    await tick(uneaten(page, meal))
    await find(eaten(page, meal))

    await signInToWebsite('jonas')
    service.fault = undefined
    await page.reload()
    await heading(page, 'Aktuell').waitFor()
    expect([service.answers('mara'), service.answers('jonas')]).toEqual([[], []])

    await signInToWebsite('mara')
    await page.reload()
    await heading(page, 'Today').waitFor()
    await find(eaten(page, meal))
    await expect.poll(() => service.answers('mara')).toHaveLength(1)
  })

  it('leads a new person through the welcome once', async () => {
    const page = await app().open('#/sign-in')
    await signIn(page, 'nora')
    await heading(page, 'Welcome').waitFor()
    await button(page, 'Add details').click()
    await page.getByLabel('Born').fill('1994-05-17')
    await page.getByLabel('Sex at birth', { exact: true }).selectOption('female')
    await page.getByLabel('Height').fill('171')
    await page.getByLabel('Starting weight').fill('64,5')
    await button(page, 'Save').click()
    await button(page, 'Continue').click()
    await heading(page, 'Your social profile').waitFor()
    await button(page, 'Continue without a handle').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Continue without a handle' }).click()
    await page.waitForURL(({ hash }) => !hash.startsWith('#/welcome'))

    await page.goto(app().service.address)
    await heading(page, 'Today').waitFor()
  })
})

describe('on a phone', () => {
  const app = usePhoneApp()

  const openUrl = (page: Page, url: string) =>
    page.evaluate((link) => Reflect.get(globalThis, 'simulatedPhone').openUrl(link), url)

  it('signs in with a link from the website, and asks before it leaves another account', async () => {
    const { accounts } = app().service.service
    const linkFor = (username: string) => `corvane://sign-in/${accounts.createSignInCode(accounts.idOf(username) ?? 0)}`
    const page = await app().open()
    await heading(page, 'Sign in').waitFor()
    const link = linkFor('mara')
    await openUrl(page, link)
    await heading(page, 'Today').waitFor()

    await openUrl(page, linkFor('jonas'))
    await page.getByRole('dialog').getByRole('button', { name: 'Switch account' }).click()
    await heading(page, 'Aktuell').waitFor()
  })

  it('opens a link that arrived before the plan did', async () => {
    const { service } = app()
    const page = await app().open()
    await signIn(page, 'mara')
    await heading(page, 'Today').waitFor()
    service.fault = (file) => (file === 'companion.php' ? { kind: 'delay', milliseconds: 500 } : undefined)
    await page.evaluate(() => indexedDB.deleteDatabase('corvane-companion'))
    await page.reload()
    await heading(page, 'Getting your day ready').waitFor()
    await openUrl(page, 'corvane://open?route=%2Fplans')
    await heading(page, 'Plans').waitFor()
  })
})
