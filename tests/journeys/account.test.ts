import type { Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { sessionCookieOf } from '../../service/http/apiServer'
import { useApp } from '../support/appUnderTest'
import { storedEntries } from '../support/deviceInBrowser'
import { eaten, find, mealsOfToday, tick, uneaten } from '../support/mealsOfToday'
import { usePhoneApp } from '../support/phonePages'
import { signIn } from '../support/signIn'

/**
 * Playwright matches names by case-insensitive substring unless told otherwise, and a click on two
 * matches throws, hence `exact`.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

/**
 * Works while the interface is in English, as it is for Mara; Jonas sees German labels. Waiting
 * for the closing message keeps the next step from starting while the sign-out is still under way.
 */
async function signOut(page: Page): Promise<void> {
  await button(page, 'Open account menu').click()
  await button(page, 'Sign out').click()
  await page.getByText('You’re signed out.').waitFor()
}

describe('in a browser', () => {
  const app = useApp()

  // Skips the form: it registers a device directly with the service and puts its token into the
  // session cookie, replacing one of the same name. A page that is already open isn't told, so it
  // goes on showing the previous person until it next deals with the service.
  function signInToWebsite(page: Page, username: string): Promise<void> {
    const { address, service } = app().service
    const { token } = service.accounts.addDevice(service.accounts.idOf(username) ?? 0, 'Browser')
    return page.context().addCookies([{ name: sessionCookieOf(address), value: token, url: address }])
  }

  it('signs in with the right password only, to that person’s own account, and out again', async () => {
    const [meal] = mealsOfToday(app().service.service)
    const page = await app().open('#/sign-in')
    // Announced before the wrong password goes out, because its refusal counts as a failed
    // request.
    app().expectFailedRequests()
    await signIn(page, 'mara', 'guess')
    await page.getByRole('alert').getByText('That username and password don’t match.').waitFor()
    await signIn(page, 'mara')
    await tick(uneaten(page, meal))
    await find(eaten(page, meal))

    await signOut(page)
    await signIn(page, 'jonas')
    // Jonas has a German interface, so this heading already proves that the account changed.
    await heading(page, 'Aktuell').waitFor()
    await page.getByRole('button', { name: 'Kontomenü öffnen' }).click()
    await page.getByText('Jonas Brandt').waitFor()
    // `count()` doesn't wait, and zero would also be true of a page still loading. The waits for
    // the heading and the name have to come first.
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
    app().expectFailedRequests()
    // Home's cards are still reading; it is the tick that is to find out.
    service.fault = (file) => (file === 'companion_plan_item_event.php' ? undefined : { kind: 'lose-request' })
    // Revoked after the fault is in place, so that no other read can be answered with the news
    // before the tick is.
    accounts.revoke(person, device?.id ?? 0)
    await tick(uneaten(page, meal))
    await page.getByText('This phone’s access was revoked or is no longer valid. Sign in again.').waitFor()
    service.fault = undefined
    // The tick was refused, not recorded: even with the fault lifted the service has no answer
    // until Mara signs in again.
    expect(service.answers()).toEqual([])
    await signIn(page, 'mara')
    await find(eaten(page, meal))
    // Polled because the delivery runs behind the page. `toMatchObject` also compares the length
    // of an array, so a tick delivered twice would fail here.
    await expect.poll(() => service.answers()).toMatchObject([{ answer: { planItemId: meal.id, status: 'completed' } }])
  })

  it('gives a half-written meal back after a sign-in that an ended session asked for', async () => {
    const { accounts } = app().service.service
    const page = await app().open('#/sign-in')
    await signIn(page, 'mara')
    await button(page, 'Add meal').first().click()
    await page.getByLabel('What did you eat?').fill('Porridge with plums')
    app().expectFailedRequests()
    // Ends every device of Mara's, so the one behind this page is among them whatever its label.
    for (const { id } of accounts.devices(accounts.idOf('mara') ?? 0)) accounts.revoke(accounts.idOf('mara') ?? 0, id)
    // The meal stays unsaved; typing into the search gives the page a reason to ask the service
    // and so to meet the ended session.
    await page.getByRole('searchbox').first().fill('plum')
    await page.getByText('This phone’s access was revoked').waitFor()
    await signIn(page, 'mara')
    await button(page, 'Add meal').first().click()
    // Compared with the value the field has when the form opens, so the draft has to be there from
    // the start and not arrive later.
    expect(await page.getByLabel('What did you eat?').inputValue()).toBe('Porridge with plums')
  })

  it('keeps what waits for the person who did it when another signs in to the website', async () => {
    const { service } = app()
    const [meal] = mealsOfToday(service.service)
    // No sign-in step is needed here: the page opens as Mara.
    const page = await app().open()
    await find(uneaten(page, meal))
    app().expectFailedRequests()
    // Loses every request, so the meal that shows as eaten below can rest only on what the device
    // holds.
    service.fault = () => ({ kind: 'lose-request' })
    await tick(uneaten(page, meal))
    await find(eaten(page, meal))

    // Leaving the page ends what it is just sending once more, still as Mara.
    const address = page.url()
    // The order counts: leave the page, change the cookie, then lift the fault. Lifted earlier, a
    // last attempt could still reach the service as Mara and leave nothing waiting.
    await page.goto('about:blank')
    await signInToWebsite(page, 'jonas')
    service.fault = undefined
    await page.goto(address)
    await heading(page, 'Aktuell').waitFor()
    // Jonas's visit must neither send the tick in his name nor deliver it to Mara's account.
    expect([service.answers('mara'), service.answers('jonas')]).toEqual([[], []])

    await signInToWebsite(page, 'mara')
    await page.reload()
    await heading(page, 'Today').waitFor()
    await find(eaten(page, meal))
    await expect.poll(() => service.answers('mara')).toHaveLength(1)
  })

  it('follows the cookie instead of changing the settings of whoever it stands for now', async () => {
    const { service } = app()
    const page = await app().open('#/account')
    const weight = page.getByLabel('Weight', { exact: true })
    // The choice has to be loaded and enabled before the reads are cut off below, or it would stay
    // out of reach.
    await expect.poll(() => weight.isEnabled()).toBe(true)
    // Any read would notice the other cookie before the choice does.
    service.fault = (_file, method) => (method === 'GET' ? { kind: 'lose-request' } : (service.fault = undefined))
    // The fault above lifts itself: the first request that isn't a GET sets `service.fault` to
    // undefined, which is also the value it returns. So the choice gets through, and so do the
    // reads that follow it.
    app().expectFailedRequests()
    await signInToWebsite(page, 'jonas')
    await weight.selectOption('lb')
    await heading(page, 'Aktuell').waitFor()
    expect(await page.getByRole('dialog').count()).toBe(0)
    // Asks the service as Jonas, past the page: "lb" was chosen on a page that still showed Mara's
    // settings, and his unit has to be "kg" still.
    const { body } = await service.call('measurement-preferences.php', undefined, await service.signIn('jonas'))
    expect(body.data).toMatchObject({ preferences: { weightUnit: 'kg' } })
  })

  it('ends a cookie’s session for good, and sends what it left after the next sign-in', async () => {
    const { service } = app()
    const [meal] = mealsOfToday(service.service)
    const page = await app().open()
    app().expectFailedRequests()
    // Loses the tick alone, so that the sign-out after it does reach the service and ends the
    // session there.
    service.fault = (file) => (file === 'companion_plan_item_event.php' ? { kind: 'lose-request' } : undefined)
    await tick(uneaten(page, meal))
    await signOut(page)
    service.fault = undefined

    await page.getByRole('banner').getByRole('link').click()
    await page.goto(`${service.address}/#/plans`)
    await page.waitForURL(({ hash }) => hash === '#/sign-in')
    await heading(page, 'Sign in').waitFor()

    const nextVisit = await app().openBeside(page)
    await heading(nextVisit, 'Sign in').waitFor()
    // A session the person ended must not be reported like one that was revoked elsewhere. The
    // heading is awaited first because `count()` doesn't wait.
    expect(await nextVisit.getByText('revoked').count()).toBe(0)
    await signIn(nextVisit, 'mara')
    await expect.poll(() => service.answers()).toMatchObject([{ answer: { planItemId: meal.id, status: 'completed' } }])
  })

  it('leaves nothing in the other window after a sign-out, and only its unsent tick on the device', async () => {
    const { service } = app()
    const [meal] = mealsOfToday(service.service)
    const page = await app().open()
    await find(uneaten(page, meal))
    const beside = await app().openBeside(page)
    // This window needs its plan on screen before its requests are cut off.
    await find(uneaten(beside, meal))
    app().expectFailedRequests()
    // The service can't tell this window anything.
    await beside.route(/\/api\//, (route) => route.abort())
    await tick(uneaten(beside, meal))
    await find(eaten(beside, meal))

    await signOut(page)
    // With its API requests aborted, this window can learn of the sign-out only within the
    // browser, from the other window.
    await beside.getByText('You’re signed out.').waitFor()
    expect(await beside.getByText(meal.title).count()).toBe(0)
    // The plan is gone from the device (`bootstrap` is null), while the tick that couldn't be sent
    // stays behind as the single pending command.
    expect(await storedEntries(beside)).toMatchObject([{ bootstrap: null, pendingCommands: [{ planItemId: meal.id }] }])
  })

  it('leads a new person through the welcome once', async () => {
    const page = await app().open('#/sign-in')
    await signIn(page, 'nora')
    await heading(page, 'Welcome').waitFor()
    await button(page, 'Add details').click()
    await page.getByLabel('Born').fill('1994-05-17')
    await page.getByLabel('Sex at birth', { exact: true }).selectOption('female')
    await page.getByLabel('Height').fill('171')
    // The decimal comma is deliberate: the welcome goes on only if the form accepts it.
    await page.getByLabel('Starting weight').fill('64,5')
    await button(page, 'Save').click()
    await button(page, 'Continue').click()
    await heading(page, 'Your social profile').waitFor()
    await button(page, 'Continue without a handle').click()
    // The page and its dialog have a button of the same name, so the second press is limited to
    // the dialog.
    await page.getByRole('dialog').getByRole('button', { name: 'Continue without a handle' }).click()
    await page.waitForURL(({ hash }) => !hash.startsWith('#/welcome'))

    // A new visit to the bare address has to end at Today; a second welcome would fail the wait
    // below.
    await page.goto(app().service.address)
    await heading(page, 'Today').waitFor()
  })
})

describe('on a phone', () => {
  const app = usePhoneApp()

  // The function runs inside the page and can't see variables of the test, so the link is passed
  // as an argument. `Reflect.get` reaches a global that TypeScript doesn't know.
  const openUrl = (page: Page, url: string) =>
    page.evaluate((link) => Reflect.get(globalThis, 'simulatedPhone').openUrl(link), url)

  it('signs in with a link from the website once the person has agreed to its account', async () => {
    const { accounts } = app().service.service
    // Creates a code per call, so the links for Mara and Jonas don't share one.
    const linkFor = (username: string) => `corvane://sign-in/${accounts.createSignInCode(accounts.idOf(username) ?? 0)}`
    const page = await app().open()
    await heading(page, 'Sign in').waitFor()
    const link = linkFor('mara')
    await openUrl(page, link)
    const question = page.getByRole('dialog', { name: 'Is this your account?' })
    // The question has to name the account before anything is agreed to; the link alone doesn't
    // sign in.
    await question.getByText('Mara Keller (mara@example.org)').waitFor()
    await question.getByRole('button', { name: 'Sign in' }).click()
    await heading(page, 'Today').waitFor()

    await openUrl(page, linkFor('jonas'))
    await page.getByRole('dialog').getByRole('button', { name: 'Switch account' }).click()
    await heading(page, 'Aktuell').waitFor()
  })

  it('opens a link that arrived before the plan did', async () => {
    const page = await app().open()
    await signIn(page, 'mara')
    await heading(page, 'Today').waitFor()
    // The empty function only satisfies the compiler. A promise runs its executor at once, so the
    // real `resolve` is in place before the route is set.
    let letPlanArrive: () => void = () => undefined
    const linkOpened = new Promise<void>((resolve) => (letPlanArrive = resolve))
    await page.route(/companion\.php/, (route) => linkOpened.then(() => route.continue()))
    // Without the stored copy the reload has no plan to show and depends on the request that is
    // being held back.
    await page.evaluate(() => indexedDB.deleteDatabase('corvane-companion'))
    await page.reload()
    await heading(page, 'Getting your day ready').waitFor()
    // Opened while the loading heading stands and before `letPlanArrive()`, so the app has to
    // remember the route, `/plans` once decoded, until the plan is there.
    await openUrl(page, 'corvane://open?route=%2Fplans')
    letPlanArrive()
    await heading(page, 'Plans').waitFor()
  })
})
