/*
 * Plays guided sessions in the browser and checks that what a person finishes is stored once,
 * whatever happens to the connection. The page's clock is stopped and moved by hand while a
 * session runs, so minutes of practice pass quickly and predictably. Faults are set on the service
 * as a function of the requested file, and stay in force until the next assignment. Results are
 * read both from the page and straight from the demo person's workspace in the service.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { readHangboarding } from '../../service/climbing/hangboarding'
import { demoUsername } from '../../service/demo/people'
import type { Fault } from '../../service/http/faults'
import { trainings } from '../../service/movement/trainings'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'

const app = useApp()
const hangboard = '#/exercises/hangboard_repeaters'

/**
 * The exact match counts for names given as strings; a regular expression matches as it is
 * written.
 */
const button = (within: Page | Locator, name: string | RegExp) => within.getByRole('button', { name, exact: true })

function maraWorkspace() {
  const { service } = app().service
  return service.workspace(service.accounts.idOf(demoUsername) ?? 0)
}

/** From the start on, time passes only as `practise` lets it: a busy machine must not look like a sleeping phone. */
async function inOwnTime(page: Page, start: Locator, practise: () => Promise<void>): Promise<void> {
  await start.waitFor()
  // The clock can't be paused in the past, and it runs on while this call is on its way, so the
  // stop lies 30 s ahead.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 30_000)
  await start.click()
  await page.getByRole('dialog').waitFor()
  // The player may wait this long for its sound.
  await page.clock.runFor(500)
  await page.getByRole('heading', { name: 'Get ready' }).waitFor()
  await practise()
  // What follows the session, such as saving, needs running timers again.
  await page.clock.resume()
}

it('keeps a breathing practice through a reload, a refusal, a server fault and a lost answer, and records it once', async () => {
  app().expectFailedRequests()
  const page = await app().open('#/mindfulness/practices/box_breathing?start=1')
  const player = page.getByRole('dialog')
  const notes = player.getByLabel('Notes (optional)')
  // The fault must be in place before the click. Waiting for the request starts together with the
  // click, so that a quick one isn't missed, and it keeps the next step from changing the fault
  // too early.
  async function saveMeeting(fault: Fault | undefined, label: string): Promise<void> {
    app().service.fault = (file) => (file === 'guided-session.php' ? fault : undefined)
    await Promise.all([page.waitForRequest(/guided-session\.php/), button(player, label).click()])
  }
  // The reload closes the player, so notes found after this were kept outside the running page.
  async function reopen(): Promise<void> {
    await page.reload()
    await button(page, 'Start Box breathing').click()
  }
  await inOwnTime(page, button(player, /^Start · /), async () => {
    // In page time, 20 s are enough to get past the first round and into the second.
    await page.clock.runFor(20_000)
    await page.getByRole('img', { name: /^Round 2 of/ }).waitFor()
    await button(player, 'End').click()
  })
  await notes.fill('Before the talk')

  await reopen()
  // A 409 is a clear no: the notes stay as typed and can be changed before the next save.
  await saveMeeting({ kind: 'refuse', status: 409 }, 'Save')
  await player.getByText('Couldn’t save. Review the details').waitFor()
  expect(await notes.inputValue()).toBe('Before the talk')
  await notes.fill('Calm before the talk')

  // After a 503 the page can't tell whether the session was stored. The notes are locked, so that
  // a retry sends the same content.
  await saveMeeting({ kind: 'refuse', status: 503 }, 'Save')
  await player.getByText('Couldn’t confirm the save.').waitFor()
  expect(await notes.isDisabled()).toBe(true)
  // This time the session reaches the service and just the answer is missing, so the resend after
  // the reload must not add a second one.
  await saveMeeting({ kind: 'lose-answer' }, 'Retry this save')
  await player.getByText('Couldn’t confirm the save.').waitFor()

  // The app passes on by itself what it could not confirm before it was closed.
  app().service.fault = undefined
  await Promise.all([page.waitForResponse(/guided-session\.php/), page.reload()])
  // The text leaves the device's storage once the save is confirmed; waiting for that lets the
  // resend finish before the service is read.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Calm before the talk')
  await button(page, 'Start Box breathing').click()
  await button(player, /^Start · /).waitFor()
  const latest = trainings.list(maraWorkspace(), { newestFirst: true, limit: 10 }).map(({ body }) => body.data)
  // An array must match in length too, so a second record with these notes would fail here.
  expect(latest.filter((record) => record.notes === 'Calm before the talk')).toMatchObject([{ title: 'Box breathing' }])
})

it('hangs through the first week of a programme, and advances to the second', async () => {
  const page = await app().open(`${hangboard}?view=programmes`)
  const dialog = page.getByRole('dialog')
  await button(page, /^Return to hanging/).click()
  await picture(page, 'hangboard-programme', false)
  await button(dialog, 'Schedule program').click()
  await page.getByRole('dialog', { name: 'Plan sessions' }).waitFor()
  await picture(page, 'hangboard-planning', false)
  await button(dialog, 'Plan sessions').click()
  await page.getByText('Program saved and sessions planned').waitFor()

  // Reads the service afresh at each call. Weeks count from 0, so week 1 here is "Week 2" on the
  // page.
  const weekOf = (week: number) =>
    readHangboarding(maraWorkspace()).sessions.filter(({ setup }) => setup.programme?.week === week)
  // The list is read once before the first session, so recording sessions in the loop doesn't
  // change what is iterated.
  for (const { plan, setup } of weekOf(0)) {
    await page.goto(`${app().service.address}/${hangboard}?planned=${plan.plannedExerciseInstanceId}&start=1`)
    // The page swaps the link's parameter for its own; from then on the planned session has been
    // taken up.
    await page.waitForURL(/plannedExerciseInstanceId/)
    const { prepare, hang, sets } = setup.settings
    await inOwnTime(page, button(page, 'Start'), async () => {
      await page.clock.runFor(prepare * 1000)
      for (let set = 1; set <= sets; set++) {
        // The extra 100 ms carry the clock safely past the end of the hang: for 10 s it runs
        // 10,100 ms.
        await page.clock.runFor(hang * 1000 + 100)
        // No rest follows the last set, so three sets have two rests to end.
        if (set < sets) await button(dialog, 'End rest').click()
      }
    })
    await dialog.getByLabel('Effort').selectOption({ label: 'Just right' })
    await dialog.getByLabel('Finger discomfort').selectOption({ label: 'No' })
    await button(dialog, 'Confirm & save').click()
    await button(dialog, 'Done').click()
    // The next round loads a new address, so the return to the training view must be over first.
    await page.waitForURL(/\?view=train$/)
  }

  await button(page, 'Review week').click()
  await dialog.getByLabel('How did the training feel?').selectOption({ label: 'Comfortable' })
  await dialog.getByText('Continue with the next week’s timings.').waitFor()
  await picture(page, 'hangboard-review', false)
  await button(dialog, 'Apply review').click()
  await page.getByText('Week 2 · running').waitFor()
  await picture(page, 'hangboard-week-two')
  expect(weekOf(1)).toMatchObject([{ title: 'Easy hangs' }, { title: 'Easy hangs' }])
})

it('saves a routine once when the connection goes during the save and the page is reloaded', async () => {
  app().expectFailedRequests()
  const page = await app().open(hangboard)
  await button(page, 'Save as my own session').click()
  await page.getByRole('dialog').getByLabel('Name').fill('Morning hangs')
  // The routine arrives, and from then on nothing does.
  let isOffline = false
  app().service.fault = (file, method) => {
    if (isOffline) return { kind: 'lose-request' }
    // One assignment both judges this request and remembers the outcome: requests before the save
    // pass, the save loses its answer, and later ones are turned away by the line above.
    isOffline = file === 'routines.php' && method === 'POST'
    return isOffline ? { kind: 'lose-answer' } : undefined
  }
  await button(page.getByRole('dialog'), 'Save').click()
  await page.getByRole('dialog').getByText('The change is not confirmed yet.').waitFor()
  await picture(page, 'hangboard-unconfirmed', false)

  // The connection is back before the reload, so the message seen afterwards comes from the
  // unconfirmed save and not from a new failure.
  app().service.fault = undefined
  await page.reload()
  await page.getByText('The change is not confirmed yet.').waitFor()
  expect(await button(page, 'Start').isDisabled()).toBe(true)
  await button(page, 'Try again').click()
  await page.getByText('Session saved').waitFor()
  // The first attempt had already arrived, so "Try again" must not leave a second routine of that
  // name.
  expect(readHangboarding(maraWorkspace()).routines.filter(({ title }) => title === 'Morning hangs')).toHaveLength(1)
  await page.getByRole('link', { name: 'Change routine' }).click()
  await button(page, 'Morning hangs').waitFor()
})

it('opens the guide again when the link of the running workout is followed a second time', async () => {
  const link = '#/workout?exerciseCode=hangboard_repeaters&guided=1&start=1'
  const page = await app().open(link)
  await button(page, 'Close guide').click()
  await button(page, 'Close guide').waitFor({ state: 'hidden' })
  await page.evaluate(() => void (location.hash = '/more'))
  await page.getByRole('heading', { name: 'More', exact: true }).waitFor()

  // The same link works as a new address because the page has moved to "More" in between; setting
  // the hash keeps the document loaded. The guide must open although it was closed before, and the
  // start flag must then be gone from the address.
  await page.evaluate((hash) => void (location.hash = hash), link)
  await button(page, 'Close guide').waitFor()
  expect(page.url()).not.toContain('start=1')
})
