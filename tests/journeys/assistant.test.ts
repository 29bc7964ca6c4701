/*
 * Follows the text that "Discuss" prepares to the point where it leaves the app. In a browser it
 * travels in the `prompt` parameter of a newly opened window, whose address `openedAddress`
 * returns; on a phone it is read from a dialog. Two more browser tests stay with the profile and
 * check which basics are accepted, how the targets follow the weight, and that text still in a
 * field is saved.
 */
import type { Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { useApp } from '../support/appUnderTest'
import { mealsOfToday } from '../support/mealsOfToday'
import { usePhoneApp } from '../support/phonePages'
import { signIn } from '../support/signIn'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Sends the open discussion, and answers the address of the window that opens. Nothing leaves the machine. */
async function openedAddress(page: Page): Promise<URL> {
  // The route is set on the context, not on the page, because the window that opens is a page of
  // its own.
  const context = page.context()
  await context.route('https://chatgpt.com/**', (route) => route.fulfill({ contentType: 'text/html', body: '' }))
  // Listening starts before the click; a window that opened faster than the listener was added
  // would be missed.
  const opening = context.waitForEvent('page')
  await button(page, 'Send to assistant').click()
  const opened = await opening
  await opened.waitForURL('https://chatgpt.com/**')
  // The opened site must get no handle on the app's window.
  expect(await opened.evaluate(() => window.opener)).toBeNull()
  return new URL(opened.url())
}

describe('in a browser', () => {
  const app = useApp()

  it('hands the goals to the assistant with the note and the evidence that it showed', async () => {
    const page = await app().open('#/goals')
    await button(page, 'Discuss').first().click()
    await page.getByLabel('Anything to add?').fill('Is 10 km & a sore knee wise?')
    await page.getByText('What the assistant is told').click()
    await page.getByText('- Allergies: "Kiwi"').waitFor()
    await page.getByText('The exact text').click()
    const shown = await page.getByText('Prepared evidence (').textContent()

    const address = await openedAddress(page)
    // `searchParams` decodes the prompt, so this compares the whole text as it was shown, evidence
    // included.
    expect(address.searchParams.get('prompt')).toBe(shown)
    // Checks the raw address as well: spaces must be `%20`, since `searchParams` would accept a
    // plus sign just the same, and the note's own `&` must be `%26` or it would end the prompt
    // early.
    expect(address.search).toContain('Is%2010%20km%20%26%20a%20sore%20knee%20wise%3F')
    expect(shown).toContain('"title":"Run 10 km without a break"')
    await page.getByText('The assistant is open.').waitFor()
  })

  it('hands over the workout that was chosen, and a planned meal that went differently', async () => {
    const [meal] = mealsOfToday(app().service.service)
    const page = await app().open('#/movement')
    await page
      .getByRole('article', { name: 'Last session' })
      .getByRole('button', { name: /^More: / })
      .first()
      .click()
    await button(page, 'Discuss').last().click()
    // `\1` demands that the id in the record's heading comes back inside its data, so the evidence
    // belongs to the workout that was chosen. `[^]*` runs across line breaks, which `.*` does not.
    expect((await openedAddress(page)).searchParams.get('prompt')).toMatch(
      /"recordType":"training","recordId":"?(\d+)[^]*"status":"ready","data":\{"recordId":\1,.*"exerciseCode"/,
    )

    await page.goto(`${app().service.address}/#/plans`)
    await page.getByLabel(`More actions for ${meal.title}`).first().click()
    await button(page, 'Record outcome').click()
    await page.getByRole('button', { name: /^Done differently/ }).click()
    expect((await openedAddress(page)).searchParams.get('prompt')).toMatch(/"itemKind":"meal"[^]*"status":"ready"/)
  })

  it('takes only basics that a person can have, and lets the targets follow the weight', async () => {
    const { service } = app().service
    const nora = () => service.workspace(service.accounts.idOf('nora') ?? 0)
    // Set before the page opens, so that the sign-in leads to Today and not into the welcome.
    nora().savePerson({ firstRun: false })
    const page = await app().open('#/sign-in')
    await signIn(page, 'nora')
    await page.getByRole('heading', { name: 'Today', exact: true }).waitFor()
    await page.goto(`${app().service.address}/#/profile`)

    await button(page, 'Add details').click()
    const form = page.getByRole('dialog')
    await form.getByLabel('Born').fill('1994-05-17')
    await form.getByLabel('Sex at birth', { exact: true }).selectOption('female')
    await form.getByLabel('Starting weight').fill('64')
    // Two different refusals follow: "170 cm" isn't a bare number, while "1.7" is one but lies
    // outside 50 to 280.
    await form.getByLabel('Height').fill('170 cm')
    await form.getByLabel('Height').press('Enter')
    await form.getByText('Enter just the number.').waitFor()
    await form.getByLabel('Height').fill('1.7')
    await form.getByLabel('Height').press('Enter')
    await form.getByText('Enter a value from 50 to 280 cm.').waitFor()
    await form.getByLabel('Height').fill('170')
    await button(page, 'Save').click()
    await page.getByText('Automatic · ≥ 60 kcal per day').waitFor()
    await page.goto(`${app().service.address}/#/nutrients/protein`)
    // The two protein targets fit 0.8 g per kilogram, rounded: 64 kg gives 51.2, shown as 51, and
    // 84 kg gives 67.2, shown as 67.
    await page.getByText('≥ 51 g', { exact: true }).waitFor()
    await page.goBack()

    await button(page, 'Edit: Starting weight').click()
    await form.getByRole('textbox').fill('84')
    await button(page, 'Save').click()
    await page.getByText('Automatic · ≥ 80 kcal per day').waitFor()
    // A new weight doesn't overwrite the old one: the 64 kg have to turn up as the one earlier
    // entry.
    await page.getByText('Earlier entries · 1').click()
    await page.getByText('64 kg').waitFor()
    await page.goto(`${app().service.address}/#/nutrients/protein`)
    await page.getByText('≥ 67 g', { exact: true }).waitFor()
  })

  it('saves an allergy that was typed but not yet added to its list', async () => {
    const page = await app().open('#/profile')
    await button(page, 'Edit: Allergies').click()
    // Filled in without Enter or an add button, so saving has to pick the text up from the field,
    // and Kiwi has to survive it.
    await page.getByRole('dialog').getByRole('textbox').fill('Celery')
    await button(page, 'Save').click()
    await page.getByText('Kiwi, Celery').waitFor()
  })
})

describe('on a phone', () => {
  const app = usePhoneApp()

  it('shows what the assistant’s app would have been handed', async () => {
    const page = await app().open()
    await signIn(page, 'mara')
    await page.getByRole('heading', { name: 'Today', exact: true }).waitFor()
    await page.goto(`${app().service.address}/#/week`)
    await button(page, 'Discuss').first().click()
    await button(page, 'Send to assistant').click()
    // The pattern fixes the order as well: the opening sentence, then the week as JSON, then the
    // evidence.
    expect(await page.getByRole('dialog', { name: 'Handed to chatgpt.com' }).textContent()).toMatch(
      /Let's look back at my past week[^]*"week":\{"from"[^]*Prepared evidence/,
    )
  })
})
