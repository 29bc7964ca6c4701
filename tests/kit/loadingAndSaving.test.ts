/*
 * Drives the widgets' page in a browser through its loading and saving states. Each test opens a
 * fresh page on one section, brings about a trouble through the page itself, and then checks what
 * is shown and where the focus went. The failures come from controls of that page: a "No
 * connection" checkbox for the lists, and a `server` value in the address for the form, which
 * `fillIn` sets before it opens the dialog.
 */
import { describe, expect, it } from 'vitest'
import { hasFocus, seriousFaults, useKit } from './openKit'

const openKit = useKit()

describe('loading', () => {
  it('shows a placeholder, emptiness, and a failure whose retry hands the focus to what arrives', async () => {
    const page = await openKit('section=Loading')
    const region = (name: string) => page.getByRole('region', { name })
    await region('Slow').getByRole('status', { name: 'Loading' }).waitFor()
    await region('Empty').getByText('No entries').waitFor()
    expect(await seriousFaults(page)).toEqual([])
    // Pressed by key, so the focus sits on the very button that the retry removes. Without a
    // deliberate hand-over it would fall back to the body.
    await region('Sleep').getByRole('button', { name: 'Try again' }).press('Enter')
    await expect.poll(() => hasFocus(page.getByText('7 h 40 min of sleep'))).toBe(true)
    expect(await region('Sleep').getByRole('button').count()).toBe(0)
  })

  it('keeps a list through a failed refresh and a failed page, and goes on at the first new item', async () => {
    const page = await openKit('section=Loading')
    const runs = page.getByRole('region', { name: 'Runs' })
    const rows = runs.getByRole('listitem')
    await rows.first().waitFor()
    await page.getByLabel('No connection').check()
    await runs.getByRole('button', { name: 'Show more' }).click()
    await runs.getByRole('alert').waitFor()
    await page.getByLabel('No connection').uncheck()
    await runs.getByRole('button', { name: 'Try again' }).press('Enter')
    // Index 2 is the third row: two runs were there before, so this is the first of the new page.
    await expect.poll(() => hasFocus(rows.nth(2))).toBe(true)
    expect(await runs.getByRole('button').allInnerTexts()).toEqual(['Refresh'])

    await page.getByLabel('No connection').check()
    await runs.getByRole('button', { name: 'Refresh' }).click()
    await runs.getByText('could not be loaded').waitFor()
    expect(await rows.allInnerTexts()).toEqual(['Run 1', 'Run 2', 'Run 3', 'Run 4'])
  })

  it('unfolds a list that is all here a page at a time', async () => {
    const foods = (await openKit('section=Loading')).getByRole('region', { name: 'Foods' })
    // Five foods in pages of two: 2 are seen, a click makes 4, the next click adds the single one
    // left. With 5 shown, the button has to be gone.
    for (const count of [2, 4]) {
      expect(await foods.getByRole('listitem').count()).toBe(count)
      await foods.getByRole('button', { name: 'Show more' }).click()
    }
    expect([await foods.getByRole('listitem').count(), await foods.getByRole('button').count()]).toEqual([5, 0])
  })
})

describe('a form in a dialog', () => {
  async function fillIn(server: string) {
    // What follows the `#` belongs to the hash router's route and is absent from
    // `location.search`, so `server` does not disturb the choice of the section.
    const page = await openKit(`section=Saving#/?server=${server}`)
    await page.getByRole('button', { name: 'New routine' }).click()
    const dialog = page.getByRole('dialog', { name: 'New routine' })
    await dialog.getByLabel('Name').fill('Hills')
    return { page, dialog, button: (name: string) => page.getByRole('button', { name, exact: true }) }
  }

  it('keeps the entries after a lost answer, and saves them once on the retry', async () => {
    const { page, dialog, button } = await fillIn('loses its first answer')
    await dialog.getByLabel('Name').press('Enter')
    await expect.poll(() => hasFocus(dialog.getByRole('alert'))).toBe(true)
    expect(await dialog.getByRole('alert').innerText()).toContain('not confirmed')
    expect(await seriousFaults(page)).toEqual([])
    await button('Save').click()
    await dialog.waitFor({ state: 'hidden' })
    // Had the retry been stored as a second routine, the list would read "Hills" twice.
    expect(await page.getByRole('listitem').allInnerTexts()).toEqual(['Hills'])
    await expect.poll(() => hasFocus(button('New routine'))).toBe(true)
  })

  it('shows a refusal in the server’s words, asks before discarding, and starts afresh', async () => {
    const { page, dialog, button } = await fillIn('refuses')
    await button('Save').click()
    await dialog.getByText('A routine of this name exists already.').waitFor()
    // Functions rather than promises, so the second way of leaving starts after the first has been
    // asked about and declined.
    for (const leave of [() => page.keyboard.press('Escape'), () => button('Close').click()]) {
      await leave()
      await button('Keep editing').click()
      expect(await dialog.getByLabel('Name').inputValue()).toBe('Hills')
    }
    await button('Cancel').click()
    await button('Discard').click()
    await expect.poll(() => hasFocus(button('New routine'))).toBe(true)
    await button('New routine').click()
    await dialog.waitFor()
    expect(await dialog.getByRole('alert').count()).toBe(0)
  })

  it('can be neither left nor edited while it saves', async () => {
    const { page, dialog, button } = await fillIn('never answers')
    await button('Save').click()
    // Chromium may close a native dialog on a repeated Escape even when the page has prevented the
    // first, so a single press would prove too little.
    await page.keyboard.press('Escape')
    await page.keyboard.press('Escape')
    expect([await dialog.isVisible(), await dialog.getByLabel('Name').isDisabled()]).toEqual([true, true])
    // One dialog means that Escape did not open a question about discarding on top of the form
    // either.
    expect(await page.getByRole('dialog').count()).toBe(1)
  })
})
