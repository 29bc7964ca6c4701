/*
 * Plays whole workouts in the browser: with a working connection, with lost requests, in two
 * windows, and with double taps and a drag. To cut the signal, a test first calls
 * `expectFailedRequests` and then sets `service.fault`; it clears the fault before it finishes the
 * workout, so that the kept sets can reach the service. `completeSet` and `finish` carry the
 * repeated steps, and `recordedWeights` shows what was stored in the end.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { demoUsername } from '../../service/demo/people'
import { trainings } from '../../service/movement/trainings'
import { currentWorkout } from '../../service/workouts/live/liveWorkouts'
import { applyWorkoutCommand } from '../../service/workouts/live/workoutCommands'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'

const app = useApp()
const startSquats = '#/workout?exerciseCode=back_squat&title=Heavy+day&start=1'

function recordedWeights(): unknown[] | undefined {
  const { service } = app().service
  const sessions = trainings.list(service.workspace(service.accounts.idOf(demoUsername) ?? 0), {
    newestFirst: true,
    limit: 10,
  })
  const [session, doubled] = sessions.filter(({ body }) => body.data.title === 'Heavy day')
  // A second session of this title would mean that one workout was stored twice, for example by a
  // request that was sent again.
  expect(doubled).toBeUndefined()
  return session?.body.data.details.exercises[0]?.entries.map(
    ({ values }) => values.find(({ fieldCode }) => fieldCode === 'weight')?.value,
  )
}

/**
 * `within` can be a dialog, because its button may have the same name as one on the page, as
 * "Finish workout" does below.
 */
const press = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true }).click()
/**
 * After "Add set" the last weight field is that of the new set.
 */
const weight = (page: Page) => page.getByRole('spinbutton', { name: /^Weight/ }).last()

/**
 * A completed set starts a rest, which is ended here so that the next step finds the workout
 * ready.
 */
async function completeSet(page: Page): Promise<void> {
  await press(page, 'Complete set')
  await press(page, 'End rest')
}

async function finish(page: Page): Promise<void> {
  await press(page, 'Finish workout')
  await press(page.getByRole('dialog'), 'Save')
  await page.getByText('Workout saved').waitFor()
}

it('celebrates three sets that are heavier than ever, and finds them again after a reload', async () => {
  const page = await app().open(startSquats, { bypassCSP: true })
  // Waits for the suggested weight, since one that arrives later could replace what the test fills
  // in.
  await expect.poll(() => weight(page).inputValue()).not.toBe('')
  await press(page, 'Hide movement')
  for (const kilograms of ['120', '122.5', '125']) {
    // The workout starts with one set, so only the second and the third have to be added.
    if (kilograms !== '120') await press(page, 'Add set')
    await weight(page).fill(kilograms)
    await completeSet(page)
  }
  // Each set beats the one before it, so all three keep the mark and not just the heaviest.
  expect(await page.getByText(/Best · Heaviest/).count()).toBe(3)
  expect(await seriousFaults(page)).toEqual([])
  await picture(page, 'workout-sets')

  await finish(page)
  await page.getByRole('dialog').getByText(/125/).first().waitFor()
  await page.keyboard.press('Escape')
  await picture(page, 'workout-receipt')
  expect(recordedWeights()).toEqual([120, 122.5, 125])

  await page.getByRole('link', { name: 'View recorded session' }).click()
  await page.waitForURL(/session=/)
  // The reload drops what the page held in memory, so the session has to be found again through
  // `session=` in the address.
  await page.reload()
  await page.getByText('Heavy day').first().waitFor()
  await page
    .getByText(/122\.5/)
    .first()
    .waitFor()
})

it('loses nothing when the signal goes in the middle of a set and the tab is closed', async () => {
  const first = await app().open(startSquats)
  await press(first, 'Hide movement')
  await weight(first).fill('50')
  await completeSet(first)

  app().expectFailedRequests()
  // The fault is the same for each request, so from here on nothing that the page sends gets
  // through.
  app().service.fault = () => ({ kind: 'lose-request' })
  await press(first, 'Add set')
  await weight(first).fill('55')
  await completeSet(first)
  await press(first, 'Add set')
  await weight(first).fill('57.5')
  // 57.5 has been typed but its set is not completed, so the bare entry has to outlive the tab.
  await first.close()

  const page = await app().openBeside(first)
  await page.getByRole('link', { name: 'Back to workout · Back squat' }).click()
  // The requests are still being lost, so this value can only come from what the browser has kept.
  expect(await weight(page).inputValue()).toBe('57.5')
  await completeSet(page)

  app().service.fault = undefined
  await finish(page)
  // The set completed with signal and the two completed without it stand in their order, none
  // missing and none doubled.
  expect(recordedWeights()).toEqual([50, 55, 57.5])
})

it('takes the sets of an exercise that is added without signal', async () => {
  const page = await app().open(startSquats)
  await press(page, 'Hide movement')
  await press(page, 'Add exercise')
  await page.getByRole('combobox').fill('Goblet squat')

  app().expectFailedRequests()
  // The signal goes between the search and the choice, so the exercise and its set are both made
  // without the service.
  app().service.fault = () => ({ kind: 'lose-request' })
  await page.getByRole('option', { name: 'Goblet squat', exact: true }).click()
  // The back squat has fields and buttons of the same names, so the search stays inside this card.
  const card = page.getByRole('article', { name: 'Goblet squat' })
  await card.getByRole('spinbutton', { name: /^Weight/ }).fill('14')
  await card.getByRole('spinbutton', { name: /^Reps/ }).fill('10')
  await press(card, 'Complete set')
  await press(page, 'End rest')

  app().service.fault = undefined
  await press(page, 'Finish workout')
  // This time a dialog asks first; the set of the back squat is still open.
  await press(page.getByRole('dialog'), 'Finish workout')
  await press(page.getByRole('dialog'), 'Save')
  await page.getByText('Workout saved').waitFor()
  // `recordedWeights` reads the first exercise, so 14 also shows that the back squat without a
  // completed set is not stored ahead of the goblet squat.
  expect(recordedWeights()).toEqual([14])
})

it('keeps the sets of two windows without signal, although the workout was discarded elsewhere', async () => {
  const first = await app().open(startSquats)
  await press(first, 'Hide movement')
  // This address has no `start=1`: the second window joins the workout that the first one has
  // started.
  const second = await app().openBeside(first, '#/workout')
  // The second window must have the workout before the requests are lost.
  await weight(second).waitFor()

  app().expectFailedRequests()
  const { service } = app().service
  app().service.fault = () => ({ kind: 'lose-request' })
  await weight(second).fill('50')
  await completeSet(second)
  await first.bringToFront()
  // The other window has completed 50 by now. The set added here has to come after it, although
  // neither window can reach the service.
  await press(first, 'Add set')
  await weight(first).fill('55')
  await completeSet(first)
  await second.close()

  const workspace = service.workspace(service.accounts.idOf(demoUsername) ?? 0)
  // The command names the version that the service holds at this moment. It is applied directly to
  // the service and not sent by a page, so the fault does not touch it.
  const { sessionId = '', version = 0 } = currentWorkout(workspace)?.body ?? {}
  applyWorkoutCommand(workspace, {
    action: 'discard',
    requestId: crypto.randomUUID(),
    sessionId,
    expectedVersion: version,
  })
  app().service.fault = undefined
  // With the signal back, the reloaded page finds that the workout it has kept sets for was
  // discarded.
  await first.reload()
  await first.getByText('Changed elsewhere').waitFor()
  await picture(first, 'workout-conflict')
  await press(first, 'Continue and keep what I did')
  await finish(first)
  expect(recordedWeights()).toEqual([50, 55])
})

it('takes a double tap for one, and moves an exercise that a finger drags', async () => {
  const page = await app().open('#/workout?exerciseCode=back_squat&exerciseCode=deadlift&title=Heavy+day&start=1')
  await press(page, 'Hide movement')
  const button = (name: string) => page.getByRole('button', { name, exact: true }).first()
  await button('How to do it').click()
  // The second click must not undo the first. The look for "Reactivate" at the end shows that the
  // set is still completed.
  await button('Complete set').dblclick()
  // "Finish workout" lies under this button.
  await button('End rest').dblclick()
  // An open dialog would mean that the second click had got through to "Finish workout".
  expect(await page.getByRole('dialog').count()).toBe(0)

  const middleOf = async (name: string) => {
    const { x = 0, y = 0, width = 0, height = 0 } = (await button(name).boundingBox()) ?? {}
    return { x: x + width / 2, y: y + height / 2 }
  }
  // High enough for both cards, so the drag needs no scrolling. The positions are measured only
  // afterwards, because touch points count from the corner of the viewport.
  await page.setViewportSize({ width: 390, height: 2000 })
  await page.evaluate(() => scrollTo(0, 0))
  const [from, to] = [await middleOf('Move Deadlift'), await middleOf('Move Back squat')]
  // Playwright's own touchscreen only taps, so the drag is sent as touch events through the
  // DevTools protocol.
  const finger = await page.context().newCDPSession(page)
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] })
  // Two short moves of 20 pixels let the drag begin before the finger jumps to its goal.
  for (const y of [from.y - 20, from.y - 40, to.y])
    await finger.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ ...from, y }] })
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await expect.poll(() => page.getByRole('article').first().getAttribute('aria-label')).toBe('Deadlift')
  expect(await button('Reactivate').count()).toBe(1)
})

it('goes on with the timed set that a double tap has started', async () => {
  const page = await app().open(startSquats)
  // "Stop timer" comes under the finger.
  await page.getByRole('button', { name: 'Pace set', exact: true }).dblclick()
  // If the second click had counted, the timer would have stopped and this button would be gone.
  await page.getByRole('button', { name: 'Stop timer', exact: true }).waitFor()
})
