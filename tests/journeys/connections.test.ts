/*
 * Connects outside sources for nora, who starts without any, and checks the counts that the app
 * reports after an import. The phone test goes through a refused permission, a failed sync and a
 * repeated one, and compares the stored nights before and after. The browser test approves a cloud
 * in a second window, then pauses and resumes a paged import. Both mark her first run as done
 * before signing in, which spares them the welcome.
 */
import type { Locator, Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { readingsOf } from '../../service/health/observations'
import { type AppUnderTest, useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'
import { usePhoneApp } from '../support/phonePages'
import { signIn } from '../support/signIn'

const button = (place: Page | Locator, name: string) => place.getByRole('button', { name, exact: true })
const nora = ({ service: { service } }: AppUnderTest) => service.workspace(service.accounts.idOf('nora') ?? 0)

describe('on a phone', () => {
  const app = usePhoneApp()

  it('connects a source, shows its night on the sleep page, and has it once after another sync', async () => {
    // Reads the times of the stored nights anew with each call, so the list from the first import
    // can be held against the one after the disconnect.
    const nights = () => readingsOf(nora(app()), 'sleep_duration').map(({ at }) => at)
    nora(app()).savePerson({ firstRun: false })
    app().expectInvitation()
    // The browser takes the timezone of nora's own record, so the times of day on the page don't
    // depend on the machine.
    const page = await app().open('', { timezoneId: nora(app()).person().timezone })
    await signIn(page, 'nora')
    await button(page, 'Connect your client').click()
    await page.getByText('This address is available only on this device.').waitFor()

    await button(page, 'Garmin Connect').click()
    await button(page, 'Connect Garmin Connect').click()
    await button(page, 'Connect Garmin Connect').click()
    // Refused first, to see that the app explains what is missing and lets the person ask again.
    await button(page, 'Don’t allow').click()
    await page.getByText('Allow the selected data in Android Health Connect').waitFor()
    await picture(page, 'connect-refused', false)
    await button(page, 'Connect Garmin Connect').click()
    await button(page, 'Allow').click()
    await page.getByText('Last sync in detail').click()
    await page.getByText('60 new · 0 updated').waitFor()
    await picture(page, 'connect-synced', false)
    const imported = nights()
    // Of the 60 imported records, 30 are readings of sleep duration.
    expect(imported).toHaveLength(30)

    // Fails one sync only; the next one below has to work without any repair.
    await page.evaluate(() => Reflect.get(globalThis, 'simulatedPhone').failNextHealthSync())
    await button(page, 'Sync now').click()
    await page.getByText('The last sync failed.').waitFor()
    const report = page.getByRole('dialog')
    await report.locator('summary').click()
    expect(await report.getByRole('textbox').inputValue()).toContain('Health Connect did not answer.')
    await picture(page, 'connect-failed', false)
    await page.keyboard.press('Escape')
    await button(page, 'Sync now').click()
    // The same 60 records come again and must be recognised as unchanged, neither added nor
    // updated.
    await page.getByText(/^0 new · 0 updated .* 60 unchanged/).waitFor()
    await button(page, 'Disconnect').click()
    await page.getByText('Disconnected. Imported records have been kept.').waitFor()
    // Equal lists show that the repeated sync doubled no night and that disconnecting removed
    // none.
    expect(nights()).toEqual(imported)

    await page.goto(`${app().service.address}/#/sleep`)
    await page
      .getByText(/0?6:45/)
      .first()
      .waitFor()
    await picture(page, 'connect-sleep')
  })
})

describe('in a browser', () => {
  const app = useApp()

  it('connects a cloud on its consent page, and Hevy with a key', async () => {
    nora(app()).savePerson({ firstRun: false })
    const page = await app().open('#/sign-in')
    await signIn(page, 'nora')
    await page.getByRole('heading', { name: 'Today', exact: true }).waitFor()
    await page.goto(`${app().service.address}/#/connect`)
    await page.getByText('No apps connected yet.').waitFor()

    await button(page, 'Add connection').click()
    await page.getByRole('searchbox').fill('our')
    await button(page, 'Oura').click()
    // The focus has to move along to the source that was chosen. It is polled because it may move
    // a moment after the click.
    await expect.poll(() => page.evaluate(() => document.activeElement?.textContent)).toBe('Oura')
    await page.getByText('Connect directly for more detail').click()
    await button(page, 'Connect').click()
    // Listening begins before the click, or the consent window could open unnoticed.
    const opening = page.context().waitForEvent('page')
    await page.getByRole('link', { name: 'Approve access' }).click()
    const consent = await opening
    await picture(page, 'connect-approve', false)
    await picture(consent, 'connect-consent', false)
    await button(consent, 'Allow').click()
    await consent.getByText('Access approved').waitFor()
    await button(page, 'I’ve approved access').click()
    await page.getByText('90 new · 0 updated').waitFor()

    await button(page, 'Add connection').click()
    await button(page, 'Hevy').click()
    await page.getByText('Directly from Hevy').click()
    await page.getByLabel('Hevy API key').fill('a-key-of-hevy')
    // The second page never comes, so that there is something to pause.
    await page.route('**/connections.php', (route) =>
      route.request().postData()?.includes('checkpoint') ? undefined : route.continue(),
    )
    // The handler above does nothing with a request that carries a `checkpoint`, which leaves it
    // hanging, and lets the others through. So the import gets its first page and then stands
    // still.
    await button(page, 'Connect Hevy').click()
    await page.getByText('Importing the last 30 days · page 1').waitFor()
    await button(page, 'Pause import').click()
    // Playwright asks the route added last first, so this one overrides the blocking handler, and
    // the resumed import can go on.
    await page.route('**/connections.php', (route) => route.continue())
    await button(page, 'Resume import').click()
    await page.getByText('Last sync in detail').click()
    // Any count from 10 to 19 will do.
    await page.getByText(/^1\d new · 0 updated/).waitFor()
    await picture(page, 'connect-direct')
  })
})
