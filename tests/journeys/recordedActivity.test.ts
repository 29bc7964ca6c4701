/*
 * Plays two browser journeys over recorded running sessions. The first looks up its activity in
 * the service's own data and builds the address from it, then reads the pace chart by keyboard,
 * merges the activity with its twin and exports the route. The second removes an opened activity
 * and expects the list back, with no detail left in the address.
 */
import { expect, it } from 'vitest'
import { instanceIdOf, trainings } from '../../service/movement/trainings'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'

const app = useApp()

it('opens a run, reads its chart by keys, merges it with its twin and saves the route', async () => {
  const { service } = app().service
  const sessions = trainings.list(service.workspace(service.accounts.idOf('mara') ?? 0))
  const twin = sessions.find(({ body }) => body.data.title === 'Guided run')?.id ?? 0
  const address = `#/exercises/running_session?detail=${instanceIdOf(twin, { number: 1 })}`
  const page = await app().open(address, { bypassCSP: true })
  const chart = page.getByRole('slider', { name: 'Pace (min/km)' })
  // The slider is moved by keys alone. Its value text is split at the comma, so a pace such as
  // “5:41 /km” has to come second, and the time before it must turn up again in “Recorded at”.
  await chart.press('End')
  await chart.press('ArrowLeft')
  const [time, pace] = (await chart.getAttribute('aria-valuetext'))?.split(', ') ?? []
  expect(pace).toMatch(/^\d+:\d\d \/km$/)
  await page.getByText(`Recorded at ${time}`).first().waitFor()
  expect(await seriousFaults(page)).toEqual([])

  await page.getByRole('button', { name: 'Merge with import' }).click()
  await page.getByLabel('Route recorded by').check()
  // The second click of the pair must not keep the merge from finishing.
  await page.getByRole('button', { name: 'Merge and delete' }).dblclick()
  await page.getByText('Merged with Zorvel Health').waitFor()
  await page.getByRole('button', { name: 'Heart rate (bpm)' }).waitFor()
  await page.getByText('Recorded steps').waitFor()

  await page.getByRole('heading', { name: 'Route', exact: true }).click()
  await page.getByRole('button', { name: 'Export route' }).click()
  // Listening starts before the click, so that a quick download is not missed.
  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: 'Save file' }).click()
  expect((await download).suggestedFilename()).toMatch(/run.*\.gpx$/)
})

it('returns to the list when the opened activity is removed', async () => {
  const page = await app().open('#/exercises/running_session')
  await page
    .getByRole('link', { name: /Distance/ })
    .first()
    .click()
  await page
    .getByLabel(/^More: /)
    .filter({ visible: true })
    .click()
  await page.getByText('Remove', { exact: true }).filter({ visible: true }).click()
  // The page learns of it by asking for the activity again.
  app().expectFailedRequests()
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).press('Enter')
  await page.getByRole('button', { name: 'Close details' }).waitFor({ state: 'detached' })
  expect(page.url()).not.toContain('detail=')
})
