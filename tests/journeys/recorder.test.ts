/*
 * Records activities with a simulated recorder and checks both what the page shows and what the
 * service has stored. The two recorder tests share one recording helper, which leaves the page
 * paused in its second lap, and one check of the stored session. Between them comes the trouble: a
 * reload for the run, lost requests and a lost answer for the ride. The last test enters a ride by
 * hand, without the simulated recorder.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { demoUsername } from '../../service/demo/people'
import { activitySeries } from '../../service/endurance/activity/activitySeries'
import { instanceIdOf, trainings } from '../../service/movement/trainings'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'

/**
 * These flags let Chromium draw WebGL in software, so the tests need no graphics card.
 */
const app = useApp(undefined, async () => ['--use-angle=swiftshader', '--enable-unsafe-swiftshader'])
const title = 'Round the park'

const press = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true }).click()

/** Starts the simulated recorder and lets a little more than a lap pass. */
async function recordOneLap(exerciseCode: string): Promise<Page> {
  // The fault check puts a script of its own into the page, and of the two recorder tests the run
  // alone uses it, so the ride keeps the content security policy in force.
  const page = await app().open(`?recorder=simulated#/workout?exerciseCode=${exerciseCode}&title=${title}&start=1`, {
    bypassCSP: exerciseCode === 'running_session',
  })
  await press(page, 'Start recording')
  await page.getByText(/^Lap 1/).waitFor()
  // The page's clock jumps to 15 minutes after the present (900,000 ms), so the second lap begins
  // without a real wait.
  await page.clock.setSystemTime(Date.now() + 900_000)
  await page.getByText(/^Lap 2/).waitFor()
  await press(page, 'Pause')
  return page
}

function expectOneSessionWithItsRoute(): void {
  const { service } = app().service
  const workspace = service.workspace(service.accounts.idOf(demoUsername) ?? 0)
  const sessions = trainings
    .list(workspace, { newestFirst: true, limit: 20 })
    .filter(({ body }) => body.data.title === title)
  // A save that was sent twice must not leave two sessions under this title.
  expect(sessions).toHaveLength(1)
  const { splits, samples } = activitySeries(workspace, instanceIdOf(sessions[0]?.id ?? 0, { number: 1 }))
  // Exactly one lap split may exist, as the array has to match in length too. A precision of -1
  // allows a difference below 5, so 834 seconds passes and 843 does not.
  expect(splits.filter(({ kind }) => kind === 'lap')).toMatchObject([{ elapsedSeconds: expect.closeTo(838, -1) }])
  expect(samples.at(-1)?.distanceMeters).toBeGreaterThan(3400)
}

it('records a run across a reload, saves it and shows its route', async () => {
  const page = await recordOneLap('running_session')
  await page.reload()
  await page.getByRole('dialog').getByText('Paused').waitFor()
  await page.getByRole('img', { name: 'Your location' }).waitFor()
  expect(await seriousFaults(page)).toEqual([])
  await picture(page, 'recorder-paused', false)

  await press(page, 'Finish')
  await press(page, 'Save activity')
  await page.getByText('Workout saved').waitFor()
  expectOneSessionWithItsRoute()
  // It celebrates the new bests as soon as they are known.
  await page.getByRole('dialog').waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('link', { name: 'View activities' }).click()
  await page.getByRole('link', { name: title }).first().click()
  await page.getByRole('heading', { name: 'Route', exact: true }).click()
  await page.getByRole('img', { name: 'Finish' }).waitFor()
})

it('saves one ride although the network fails before the save and in the middle of it', async () => {
  const page = await recordOneLap('cycling_session')
  await press(page, 'Finish')
  await page.getByRole('button', { name: 'Save activity' }).waitFor()
  app().expectFailedRequests()
  app().service.fault = (file) => (file === 'workout-session.php' ? { kind: 'lose-request' } : undefined)
  await press(page, 'Save activity')
  await page.getByText('The workout finishes by itself').waitFor()

  await page.reload()
  // The finish request does reach the service, but its answer is thrown away: the workout is saved
  // while the page believes that it failed. Other actions pass untouched.
  await page.route('**/workout-session.php', async (route) => {
    if (route.request().postDataJSON()?.action !== 'finish') return route.continue()
    await route.fetch()
    await route.abort()
  })
  const lostAnswer = page.waitForEvent('requestfailed', (request) => request.postDataJSON()?.action === 'finish')
  // The service answers again only now, with the route and the listener already in place. Lifting
  // the fault earlier could let the finish succeed unseen.
  app().service.fault = undefined
  await lostAnswer
  expect(await page.getByRole('button', { name: 'Continue recording' }).isDisabled()).toBe(true)

  const address = page.url()
  await page.goto('about:blank')
  // With the page on a blank document, the route is taken away and handlers still running may fail
  // quietly. The next visit then gets real answers.
  await page.unrouteAll({ behavior: 'ignoreErrors' })
  await page.goto(address)
  await page.getByText('Workout saved').waitFor()
  expectOneSessionWithItsRoute()
  // After the save nothing of the recording may stay behind on the device.
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => key.includes('recording')))).toEqual([])
})

it('takes a ride by hand where there is no recorder', async () => {
  const page = await app().open('#/exercises/cycling_session')
  await press(page, 'Record a past session')
  await page.getByRole('textbox', { name: 'Workout name' }).fill('To the lake')
  await page.getByRole('spinbutton', { name: 'Duration: Minutes' }).fill('50')
  await page.getByRole('spinbutton', { name: /^Distance/ }).fill('21.5')
  await press(page, 'Save')
  await press(page.getByRole('dialog', { name: 'Effort' }), 'Skip')
  await page.getByRole('link', { name: /To the lake.*21\.5 km/ }).waitFor()
})
