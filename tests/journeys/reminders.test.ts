import type { Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { type PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { compareInstants } from '@/foundation/dates/instants'
import { demoUsername } from '../../service/demo/people'
import { planItemKind } from '../../service/plans/plans'
import type { Service } from '../../service/service'
import { textOf } from '../../service/wording/texts'
import { type AppUnderTest, useApp } from '../support/appUnderTest'
import { find } from '../support/mealsOfToday'
import { usePhoneApp } from '../support/phonePages'
import { signIn } from '../support/signIn'

/**
 * Looks elements up by the English wording behind a key, matched exactly, so a changed text does
 * not break the tests.
 */
const labelled = (key: string) => ({ name: textOf('en', key), exact: true })
const workspaceOf = (service: Service) => service.workspace(service.accounts.idOf(demoUsername) ?? 0)

/** A step that the demo person plans for so many minutes from now. */
function planStep({ service }: AppUnderTest, minutes: number, kind: PlanItemKind = 'general') {
  const workspace = workspaceOf(service.service)
  const [step] = workspace.list(planItemKind)
  if (!step) throw new Error('The demo person has a plan.')
  // The offset is in minutes and may be negative: 30 gives a time 1,800,000 ms ahead, -30 one that
  // is already half an hour past.
  const at = new Date(workspace.now.getTime() + minutes * 60_000)
  // The new step borrows the body of the first existing plan item, which gives it the remaining
  // fields. The workout and the outcome records are dropped, so it does not inherit what belongs
  // to the other item.
  const { workout: _, outcomeRecordIds: __, ...body } = step.body
  const status = PlanItemStatus.Pending
  const item = { ...body, kind, title: 'Water the plants', status, completedAt: null }
  const id = workspace.add(planItemKind, at, { ...item, confirmationEligible: true })
  return { id: String(id), title: item.title, at: at.toISOString() }
}

/** In place of the system's notifications, which no test can see or press. */
function simulateNotifications(): void {
  // This function runs inside the page, where nothing of the test file's scope exists, so
  // everything it uses has to be declared within it or be a global of the browser.
  const shown: { title: string; press: () => void }[] = []
  class SimulatedNotification extends EventTarget {
    static permission = 'default'
    static async requestPermission() {
      SimulatedNotification.permission = 'granted'
    }
    constructor(title: string) {
      super()
      // Each notification is kept with a function that fires its click event, which is how a test
      // presses it later.
      shown.push({ title, press: () => this.dispatchEvent(new Event('click')) })
    }
  }
  Object.assign(globalThis, { Notification: SimulatedNotification, shown })
}
/**
 * Only the titles are handed back, because the press functions cannot leave the page.
 */
const shownTitles = (page: Page) =>
  page.evaluate(() => Reflect.get(globalThis, 'shown').map(({ title }: { title: string }) => title))

describe('in a browser', () => {
  const app = useApp()

  it('a start does not ask for what was allowed long ago, not even for a moment', async () => {
    const page = await app().open('', { permissions: ['notifications'] })
    await page.locator('article').first().waitFor()
    await page.addInitScript(
      (offer) => {
        // Looks at the page's text in each animation frame, so an offer that appears for just a
        // moment still leaves its mark. The script takes effect with the reload below, from the
        // start of the page.
        const look = () => {
          if (document.body.textContent.includes(offer)) Reflect.set(globalThis, 'hasAsked', true)
          requestAnimationFrame(look)
        }
        requestAnimationFrame(look)
      },
      textOf('en', 'mobile.notifications.settings.turnOn'),
    )
    await page.reload()
    await page.locator('article').first().waitFor()
    await page.waitForLoadState('load')
    expect(await page.evaluate(() => Reflect.has(globalThis, 'hasAsked'))).toBe(false)
  })

  it('reminders are allowed, kept out of quiet hours, shown when they are due, and lead to their step', async () => {
    // The tests run late in the evening.
    const step = planStep(app(), 30)
    const page = await app().open('#/notifications/settings')
    await page.addInitScript(simulateNotifications)
    await page.clock.install()
    // The reload lets the app start with the simulated notifications and the controlled clock
    // already in place.
    await page.reload()
    await page.getByRole('switch', labelled('notificationCenter.settings.enabled')).click()
    await page.getByText(textOf('en', 'notificationCenter.settings.scheduled')).click()
    const reminder = page.locator(`time[datetime="${step.at}"]`)
    // Counting does not wait. Some other reminder has to be listed first, or a count of 0 would
    // merely show that the list had not loaded.
    await page.locator('li time').first().waitFor()
    expect(await reminder.count()).toBe(0)
    // Once plan reminders are allowed during quiet hours, the one that was held back must join the
    // list.
    await page.getByRole('switch', labelled('notificationCenter.settings.planRemindersDuringQuietHours')).click()
    await reminder.waitFor()

    await page.getByRole('button', { name: textOf('en', 'mobile.notifications.settings.testReminder') }).click()
    await page.getByText(textOf('en', 'mobile.feedback.testReminderScheduled')).waitFor()
    await page.clock.fastForward(11_000)
    // Without the details switched on, a notification carries just the app's name. After the
    // switch below, the step's own title is shown.
    await expect.poll(() => shownTitles(page)).toEqual(['Zorvel Health'])

    await page.getByRole('switch', labelled('mobile.notifications.settings.details')).click()
    // Together with the 11 seconds from before, the page is now past the step's time, which lay 30
    // minutes ahead.
    await page.clock.fastForward(30 * 60_000)
    await expect.poll(() => shownTitles(page)).toEqual(['Zorvel Health', step.title])
    const unread = page.getByRole('link', labelled('mobile.app.notificationsUnread'))
    await unread.waitFor()

    // Index 1 is the step's reminder, as the test reminder came first.
    await page.evaluate(() => Reflect.get(globalThis, 'shown')[1].press())
    await page.waitForURL(/plans\?.*item=/)
    await page.locator(`#plan-item-${step.id}`).waitFor()
    await unread.click()
    await page.getByRole('link', labelled('mobile.app.notifications')).waitFor()
  })
})

describe('on a phone', () => {
  const app = usePhoneApp()

  // Hands the simulated phone the choice a person makes on a notification. The extra data is what
  // the app has to find its destination by.
  const answer = (page: Page, actionId: string, extra: object) =>
    page.evaluate((chosen) => Reflect.get(globalThis, 'simulatedPhone').answerNotification(chosen), {
      actionId,
      notification: { extra },
    })
  const reminderOf = (planItemId: string) => ({
    notificationId: 'reminder',
    planItemId,
    destinationKind: 'plan-item',
    destinationId: planItemId,
  })

  it('does what is chosen on a reminder, and on the notification of the running workout', async () => {
    const step = planStep(app(), -30)
    const training = planStep(app(), -20, 'training')
    const page = await app().open()
    await signIn(page, demoUsername)
    await find(page.locator(`#plan-item-${step.id}`))

    await answer(page, 'start', reminderOf(step.id))
    await page.waitForURL(/plans\?.*item=/)

    const { service } = app()
    const { body } = await service.call('companion.php', undefined, await service.signIn())
    const { deliveryIntents, serverTime } = body.data as CompanionSnapshot
    // Picks an intent that belongs to a plan item and was due before the service's own time, so
    // the discussion refers to a notification the service knows.
    const due = deliveryIntents.find(
      ({ planItemId, scheduledFor }) => planItemId && compareInstants(scheduledFor, serverTime) < 0,
    )
    await answer(page, 'discuss', { ...reminderOf(String(due?.planItemId)), notificationId: due?.id })
    await page.waitForURL(/notifications#/)
    await page.getByRole('dialog').getByRole('textbox').fill('Could this be earlier?')
    await page.keyboard.press('Escape')

    await answer(page, 'complete', reminderOf(step.id))
    await page.waitForURL(/plans\?.*item=/)
    // The status is read from the service's store, not from the page, so it proves that the answer
    // arrived there.
    const { status } = workspaceOf(service.service).get(planItemKind, Number(step.id))?.body ?? {}
    expect(status).toBe(PlanItemStatus.Completed)

    // A training is not simply ticked off: the same answer has to open the session dialog.
    await answer(page, 'complete', reminderOf(training.id))
    await page.waitForURL(new RegExp(`item=${training.id}`))
    await page.getByRole('dialog', labelled('planSession.title')).waitFor()
    await page.keyboard.press('Escape')

    await page.evaluate(simulateNotifications)
    // The page is already running, so the simulation is put in directly. Changing just the hash
    // keeps the document, and with it the simulation; a reload would lose it.
    await page.evaluate(async () => {
      await Notification.requestPermission()
      location.hash = '/workout?exerciseCode=back_squat&title=Heavy+day&start=1'
    })
    await expect.poll(() => shownTitles(page)).toContainEqual(expect.stringMatching(/squat/i))
    await answer(page, 'tap', reminderOf(step.id))
    await page.waitForURL(/plans\?.*item=/)
    // The same tap leads elsewhere by its data: a reminder opened the plan, while the workout mark
    // returns to the running set.
    await answer(page, 'tap', { workout: true })
    await page.getByRole('button', { name: 'Complete set', exact: true }).waitFor()
  })
})
