/*
 * Drives the app in a browser with taps and single key presses, then checks what the service has
 * stored or what the page shows. Text goes in through the keyboard because Playwright's `fill`
 * would set a field outright and so hide what a tap does to the value already there. The service
 * is read directly through the shared `app`, so a test has to wait for a sign of the save, or
 * poll, before it compares.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { demoUsername } from '../../service/demo/people'
import { trainings } from '../../service/movement/trainings'
import { notificationPreferences } from '../../service/notifications/preferences'
import { useApp } from '../support/appUnderTest'

const app = useApp()

const workspace = () => {
  const { service } = app().service
  return service.workspace(service.accounts.idOf(demoUsername) ?? 0)
}

/** What the first set of the latest session with this title holds. */
function recorded(title: string): Record<string, unknown> {
  // Newest first, so `find` meets the latest session of that title, within the ten that are asked
  // for.
  const sessions = trainings.list(workspace(), { newestFirst: true, limit: 10 })
  // With no such session or exercise, `entry` is undefined and the result is `{}`, which a poll
  // can simply compare again.
  const [entry] = sessions.find(({ body }) => body.data.title === title)?.body.data.details.exercises[0]?.entries ?? []
  return Object.fromEntries(entry?.values.map(({ fieldCode, value }) => [fieldCode, value]) ?? [])
}

/** As a thumb does it. */
async function type(field: Locator, text: string): Promise<void> {
  await field.tap()
  await field.page().keyboard.type(text)
}

/**
 * A string has to match the whole name, a pattern only part of it. Of several visible matches the
 * last in the document is tapped.
 */
const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .filter({ visible: true })
    .last()
    .tap()
const number = (page: Page, name: string | RegExp) =>
  page.getByRole('spinbutton', { name }).filter({ visible: true }).last()

it('replaces the values of a set at the first tap, and sets the cursor at the second', async () => {
  const page = await app().open('#/workout?exerciseCode=back_squat&title=Heavy+day&start=1')
  const [weight, reps] = [number(page, /^Weight/), number(page, 'Reps')]
  await press(page, 'Hide movement')
  await expect.poll(() => weight.inputValue()).not.toBe('')
  await type(weight, '130')
  await weight.tap()
  // End puts the cursor behind 130, so `.5` makes it 130.5, the weight expected below.
  await page.keyboard.press('End')
  await page.keyboard.type('.5')
  // The words about a slip would move the button that is being pressed.
  await type(reps, '5000')
  await press(page, 'Add set')
  await page.getByText('Counts as 5000 reps. Is that right?').first().waitFor()
  await press(page, 'Remove set')
  await press(page, 'Increase: Reps')
  // The step button has just changed this value, and a first tap must still replace it: 6 is
  // expected, not a number with a 6 added.
  await type(reps, '6')

  await press(page, 'Complete set')
  await press(page, 'End rest')
  await press(page, 'Finish workout')
  await press(page, 'Save')
  await page.getByText('Workout saved').waitFor()
  expect(recorded('Heavy day')).toMatchObject({ weight: 130.5, repetitions: 6 })
})

it('takes the minutes of a German run, its kilometres and a target as they are meant', async () => {
  await app().service.call('locale.php', { locale: 'de' }, await app().service.signIn())
  const page = await app().open('#/exercises/easy_run')
  await press(page, 'Einheit nachtragen')
  await page.getByRole('textbox', { name: 'Name des Workouts' }).fill('Zur Mühle')
  await type(number(page, 'Dauer: Minuten'), '30')
  // The dot is a decimal point here, although German groups thousands with it: 5.125 km are stored
  // as 5125 m, and 30 minutes as 1800 s.
  await type(number(page, 'Strecke (km)'), '5.125')
  await press(page, 'Speichern')
  await press(page, 'Überspringen')
  await expect.poll(() => recorded('Zur Mühle')).toMatchObject({ duration: 1800, distance: 5125 })

  await page.goto(`${app().service.address}/#/nutrients/energy`)
  await press(page, /^Bearbeiten/)
  await page.getByRole('combobox').first().selectOption('custom')
  // In this field the dot does group thousands, and the page shows the target as 1.800 again.
  await type(number(page, /^Mindestens/), '1.800')
  await press(page, 'Speichern')
  await page.getByText('1.800 bis').first().waitFor()
})

it('keeps the minutes of a reminder that the phone’s back button leaves, and replaces the amount of a food', async () => {
  const page = await app().open('#/nutrition')
  // An init script acts only on documents loaded after it, hence the reload below. The class
  // reports the permission as granted, so no browser prompt is needed.
  await page.addInitScript(() => {
    class Allowed extends EventTarget {
      static permission = 'granted'
      static requestPermission = () => Promise.resolve('granted')
    }
    Object.assign(globalThis, { Notification: Allowed })
  })
  await page.reload()
  await page.goto(`${app().service.address}/#/notifications/settings`)
  await page.getByLabel('Plan reminders', { exact: true }).selectOption({ label: 'Before' })
  await type(number(page, 'minutes'), '45')
  // Nothing confirms the 45 before the page is left, so leaving must keep it. "Before" makes the
  // offset negative.
  await page.goBack()
  await expect.poll(() => notificationPreferences(workspace()).planReminderOffsetMinutes).toBe(-45)

  await press(page, 'Add meal')
  await press(page, 'Scan barcode')
  await type(page.getByLabel('Barcode', { exact: true }), '2001010000101')
  await page.keyboard.press('Enter')
  const amount = page.getByLabel('How much did you have?')
  await type(amount, '50')
  // Tab leaves the field, so the next tap counts as a first one again and 75 replaces 50.
  await page.keyboard.press('Tab')
  await type(amount, '75')
  await press(page, 'Add to meal')
  await page.getByText(/75 g/).first().waitFor()
})
