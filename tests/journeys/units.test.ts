/*
 * Enters workouts in pounds, miles and German kilometres and checks that the service holds
 * kilograms and metres. Each test sets the account's preference through the service before it
 * opens the page, since the labels it looks for depend on that. It then fills the form, waits
 * until the page shows the saved session, and only then reads the stored values once with
 * `recorded`.
 */
import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { demoUsername } from '../../service/demo/people'
import { trainings } from '../../service/movement/trainings'
import { poundsAndMiles } from '../support/chosenUnits'
import { useApp } from '../support/appUnderTest'

const app = useApp()

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click()
/**
 * Takes the first visible match, whereas `press` takes the last.
 */
const field = (page: Page, name: string | RegExp) =>
  page.getByRole('spinbutton', { name }).filter({ visible: true }).first()

/** What the latest session with this title holds. */
function recorded(title: string): readonly FieldValue[] | undefined {
  const { service } = app().service
  const workspace = service.workspace(service.accounts.idOf(demoUsername) ?? 0)
  const sessions = trainings.list(workspace, { newestFirst: true, limit: 10 })
  // Gives undefined when there is no such session, exercise or entry, so the expectation fails and
  // not the lookup.
  return sessions.find(({ body }) => body.data.title === title)?.body.data.details.exercises[0]?.entries[0]?.values
}

it('takes a run in miles and a set in pounds, and stores metres and kilograms', async () => {
  const token = await app().service.signIn()
  await app().service.call('measurement-preferences.php', { preferences: poundsAndMiles }, token)
  const page = await app().open('#/exercises/easy_run')
  await press(page, 'Record a past session')
  await page.getByRole('textbox', { name: 'Workout name' }).fill('To the mill')
  await field(page, 'Duration: Minutes').fill('30')
  await field(page, 'Distance (mi)').fill('3.1')
  await press(page, 'Save')
  await press(page, 'Skip')
  // The link appears with the saved session, so the single read after it does not come too early.
  // It also shows that the miles come back as they were typed.
  await page.getByRole('link', { name: /To the mill.*3\.1 mi/ }).waitFor()
  // A mile is 1609.344 m, and 3.1 × 1609.344 = 4988.9664. The value is not rounded to whole
  // metres.
  expect(recorded('To the mill')).toContainEqual({ fieldCode: 'distance', value: 4988.9664 })

  await page.goto(`${app().service.address}/#/workout?exerciseCode=back_squat&title=Heavy+day&start=1`)
  await press(page, 'Hide movement')
  await field(page, /^Weight \(lb\)/).fill('315')
  await press(page, 'Complete set')
  await press(page, 'End rest')
  await press(page, 'Finish workout')
  await press(page, 'Save')
  await page.getByText('Workout saved').waitFor()
  await page
    .getByRole('dialog')
    .getByText(/^315 lb/)
    .first()
    .waitFor()
  // A pound is 0.45359237 kg, so 315 lb are 142.88159655 kg, which is stored with six decimals as
  // 142.881597.
  expect(recorded('Heavy day')).toContainEqual({ fieldCode: 'weight', value: 142.881597 })
})

it('takes a German run in kilometres, says a probable slip and holds nobody up', async () => {
  await app().service.call('locale.php', { locale: 'de' }, await app().service.signIn())
  const page = await app().open('#/exercises/easy_run')
  await press(page, 'Einheit nachtragen')
  await page.getByRole('textbox', { name: 'Name des Workouts' }).fill('Zur Mühle')
  await field(page, 'Dauer: Minuten').fill('30')
  await field(page, 'Strecke (km)').fill('55')
  // 55 km in 30 minutes are 110 km/h, which brings up the question.
  await page.getByText('Zählt als 55 km, 110,0 km/h. Stimmt das?').waitFor()
  // The comma is the decimal mark: 5,5 km are stored as 5500 m. The question has to go by itself
  // once the value is plausible.
  await field(page, 'Strecke (km)').fill('5,5')
  await page.getByText('Stimmt das?').waitFor({ state: 'detached' })
  await press(page, 'Speichern')
  await press(page, 'Überspringen')
  await page.getByRole('link', { name: /Zur Mühle.*5,5 km/ }).waitFor()
  expect(recorded('Zur Mühle')).toContainEqual({ fieldCode: 'distance', value: 5500 })
})
