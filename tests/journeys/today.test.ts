/*
 * Journeys around the home screen and the pages that lead on from it: ticking meals and trainings,
 * recording what was eaten, plans, shopping, notices and a first visit. Several tests follow one
 * pattern: they prepare records directly in the service's workspace, open a page, act on it, and
 * then poll the workspace until the change has arrived there. Others take the connection away or
 * have the service refuse a change, and look at what the page says. The last group checks several
 * pages for serious faults in both colour themes.
 */
import type { Page } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { minutesAfter } from '@/foundation/dates/instants'
import { demoUsername } from '../../service/demo/people'
import { trainings } from '../../service/movement/trainings'
import { meals } from '../../service/nutrition/meals'
import { planItemKind } from '../../service/plans/plans'
import { retractRecord } from '../../service/records/records'
import { textOf } from '../../service/wording/texts'
import { recordSession } from '../../service/workouts/recordSession'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'
import { goOffline, storedEntries } from '../support/deviceInBrowser'
import { seriousFaults } from '../kit/openKit'
import { eaten, find, mealsOfToday, tick, uneaten } from '../support/mealsOfToday'
import { signIn } from '../support/signIn'

const app = useApp()

const workspace = () => {
  const { service } = app().service
  return service.workspace(service.accounts.idOf(demoUsername) ?? 0)
}
/**
 * Ids are text on the page side and numbers in the store. An item that is not there gives
 * undefined.
 */
const statusOf = ({ id }: { id: string }) => workspace().get(planItemKind, Number(id))?.body.status

function cancel({ id }: { id: string }): void {
  const item = workspace().get(planItemKind, Number(id))?.body
  if (!item) throw new Error(`There is no plan item ${id}.`)
  const status = PlanItemStatus.Cancelled
  // Goes past the page straight into the store, keeping the rest of the item and clearing what a
  // completed one would carry. An unknown id throws above, so nothing new is saved under it.
  workspace().save(planItemKind, Number(id), { ...item, status, completedAt: null, confirmationEligible: false })
}

/** The card of an entry, wherever it is folded away. */
async function cardOf(page: Page, { id }: { id: string }) {
  const card = page.locator(`#plan-item-${id}`)
  await find(card)
  return card
}

it('takes a person through a day: one meal eaten, one left out, one put back, a recipe and a reminder', async () => {
  const [breakfast, lunch, dinner] = mealsOfToday(app().service.service)
  if (!dinner) throw new Error('The demo person plans three meals a day.')
  // Done before the page opens, so that dinner is already cancelled when it loads and can be put
  // back later.
  cancel(dinner)
  const page = await app().open()

  await tick(uneaten(page, breakfast))
  await find(eaten(page, breakfast))
  // The card may change before the service has stored anything, so the stored status is asked
  // until it fits.
  await expect.poll(() => statusOf(breakfast)).toBe('completed')

  const next = await cardOf(page, lunch)
  await next.getByRole('button', { name: `Recipe for ${lunch.title}` }).click()
  await next.getByRole('heading', { name: 'Ingredients' }).waitFor()
  await picture(page, 'home-recipe')
  await next.getByLabel(`More actions for ${lunch.title}`).click()
  await page.getByRole('button', { name: 'Mark as not done', exact: true }).click()
  await expect.poll(() => statusOf(lunch)).toBe('skipped')

  await (await cardOf(page, dinner)).getByRole('button', { name: 'Put back in plan' }).click()
  await expect.poll(() => statusOf(dinner)).toBe('pending')

  await page.getByRole('link', { name: /^Notifications/ }).click()
  await page.getByRole('button', { name: `Plans: ${lunch.title}` }).click()
  await page.waitForURL(/plans\?.*item=/)
  const linked = await cardOf(page, lunch)
  await expect.poll(() => linked.evaluate((card) => card === document.activeElement)).toBe(true)
})

it('takes a double tap as one tick, and hands the focus to the next entry', async () => {
  const [first, second] = mealsOfToday(app().service.service)
  const page = await app().open()
  await find(uneaten(page, first))
  await uneaten(page, first).dblclick()
  // Attached is enough here, as a live region may be there for screen readers without being
  // visible.
  await page.locator('[aria-live]', { hasText: `${first.title}: ` }).waitFor({ state: 'attached' })
  // Any card but the ticked one may hold the focus. The second click must not land as a tick
  // there, which is why the next meal has to stay pending below.
  await page.locator(`.plan-item-card:focus:not(#plan-item-${first.id})`).waitFor()
  await expect.poll(() => [statusOf(first), statusOf(second)]).toEqual(['completed', 'pending'])
})

it('asks what was in a ticked meal until that is recorded, as eaten at the time that it was planned for', async () => {
  const [breakfast] = mealsOfToday(app().service.service)
  const { at = '' } = workspace().get(planItemKind, Number(breakfast.id)) ?? {}
  // A window of one minute from the planned time. For a breakfast planned at 07:30 it ends at
  // 07:31, so a meal recorded under another time does not count.
  const eatenThen = () => meals.list(workspace(), { from: at, before: minutesAfter(at, 1) })
  const eatNothing = () => {
    // Reaches from four hours before the planned time onwards without an end, so it also takes
    // back the bananas that this test records under a later time.
    for (const { id } of meals.list(workspace(), { from: minutesAfter(at, -240) })) retractRecord(workspace(), id)
  }
  eatNothing()

  const page = await app().open()
  await tick(uneaten(page, breakfast))
  async function recordMeal() {
    await page.getByRole('link', { name: 'Record meal' }).filter({ hasText: breakfast.title }).click()
    // The form is declared further down; that works because this function is first called after
    // that line has run.
    await form.waitFor()
  }
  const form = page.getByRole('dialog', { name: 'Add meal' })
  const add = page.getByRole('button', { name: 'Add meal', exact: true })
  async function eatBanana() {
    await page.getByRole('searchbox').first().click()
    await page.keyboard.type('banana')
    await page.getByRole('button', { name: /^Banana/ }).click()
    await page.getByLabel('How much did you have?').fill('1')
    await page.getByRole('button', { name: 'Add to meal', exact: true }).click()
    await page.getByRole('button', { name: 'Save without assistant', exact: true }).click()
    await page.getByRole('button', { name: 'Save meal', exact: true }).click()
    await page.waitForURL(/meal=/)
  }

  // Who closes the form has answered, and an address of another day asks nothing.
  await recordMeal()
  const asked = page.url()
  await form.getByRole('button', { name: 'Close', exact: true }).click()
  await add.click()
  await eatBanana()
  expect(eatenThen()).toEqual([])
  eatNothing()
  // The first date in the address is swapped for 2020-01-01, and the reload makes the page start
  // from there. The banana recorded next must not be given breakfast's time.
  await page.goto(asked.replace(/\d{4}-\d\d-\d\d/, '2020-01-01'))
  await page.reload()
  await add.click()
  await eatBanana()
  expect(eatenThen()).toEqual([])
  eatNothing()

  await page.getByRole('link', { name: 'Today', exact: true }).click()
  await page.reload()
  // The link has to be on offer still, because the bananas so far were not taken as the answer for
  // this breakfast.
  await recordMeal()
  await eatBanana()
  expect(eatenThen().map(({ body }) => body.data.title)).toEqual(['Banana'])
  await page.getByRole('link', { name: 'Today', exact: true }).click()
  await find(eaten(page, breakfast))
  expect(await page.getByText('Not in your nutrition figures yet').count()).toBe(0)
})

it('begins a new day without the service: nothing is eaten yet, and yesterday is called so', async () => {
  const page = await app().open()
  const nutrients = page.getByRole('heading', { name: 'Nutrients' })
  await nutrients.waitFor()
  const [cycleDay] = /\d+/.exec(await page.getByText(/^Cycle day/).innerText()) ?? []
  // Without the service the page has to live on what it stored itself, so the connection may go
  // only once that is written.
  await expect.poll(async () => (await storedEntries(page)).some((entry) => 'bootstrap' in entry)).toBe(true)
  app().expectFailedRequests()
  await goOffline(page)
  // 12 × 3,600,000 ms is twelve hours, so 14:00 becomes 02:00 of the next day. The cycle day
  // expected below, one higher, depends on that change of date.
  await page.clock.setSystemTime(Date.now() + 12 * 3_600_000)
  // First the page that was left open, as its person comes back to it, then one that is opened anew.
  await page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')))
  for (const comesBack of [true, false]) {
    if (!comesBack) await page.reload()
    await page.getByText(`Cycle day ${Number(cycleDay) + 1}`, { exact: true }).waitFor()
    expect(await nutrients.count()).toBe(0)
  }

  const show = (hash: string) => page.evaluate((address) => void (location.hash = address), hash)
  await show('#/nutrition?section=meals')
  await page.getByText('No meal recorded today').waitFor()
  await show('#/timeline')
  await page.getByText('Yesterday', { exact: true }).waitFor()
  expect(await page.locator('main').getByText('Today', { exact: true }).count()).toBe(0)
})

it('unfolds the entry that a link to the home screen names', async () => {
  const folded = mealsOfToday(app().service.service)[1]
  const page = await app().open(`#/current?item=${folded.id}`)
  await page.locator(`#plan-item-${folded.id}:focus`).waitFor()
})

it('confirms a training from its card and from the page of the workout', async () => {
  const { timezone } = workspace().person()
  const today = formatZonedDate(workspace().now, timezone)
  // The last training in the list whose date is today in the person's own time zone. Compared in
  // UTC, an entry near midnight could fall on the neighbouring day.
  const training = workspace()
    .list(planItemKind)
    .findLast(({ at, body }) => body.kind === PlanItemKind.Training && formatZonedDate(at, timezone) === today)
  if (!training) throw new Error('The demo person breathes every evening.')
  const item = { id: String(training.id), title: training.body.title }
  // Back to pending, so there is something to tick even if the item was already done.
  workspace().save(planItemKind, training.id, { ...training.body, status: 'pending', completedAt: null })

  // Counts sessions of the same title from 600 minutes, ten hours, before the planned time; one
  // planned for 21:00 is looked for from 11:00 on.
  const recorded = () =>
    trainings
      .list(workspace(), { from: minutesAfter(training.at, -600) })
      .filter(({ body }) => body.data.title === item.title).length
  const page = await app().open()
  await tick(uneaten(page, item))
  await expect.poll(() => statusOf(item)).toBe('completed')
  expect(recorded()).toBe(1)
  await page.goto(`${app().service.address}/#/plan-items/${item.id}/workout`)
  const reopen = { name: textOf('en', 'mobile.outcome.reopen'), exact: true }
  await page.getByRole('button', reopen).click()
  // The page and its dialog have a button of the same name: the first asks, this one confirms.
  await page.getByRole('dialog').getByRole('button', reopen).click()
  await expect.poll(() => statusOf(item)).toBe('pending')
  // The recording of the tick has gone with it. One of the person's own is offered rather than recorded twice.
  expect(recorded()).toBe(0)
  const exercises = [{ exerciseCode: 'box_breathing', values: [], entries: [] }]
  // A session of the same title and start, so that the page finds one to offer and asks which it
  // was.
  recordSession(workspace(), { startedAt: training.at, title: item.title, exercises })
  await page.getByRole('button', { name: 'Record outcome' }).click()
  await page.getByRole('button', { name: 'Done as planned' }).click()
  await page
    .getByRole('dialog', { name: 'Which session was it?' })
    .getByRole('listitem')
    .getByRole('button')
    .first()
    .click()
  await expect.poll(() => statusOf(item)).toBe('completed')
})

it.each([
  ['changed elsewhere', 409, 'mobile.sync.conflict'],
  ['not accepted', 422, 'mobile.sync.rejected'],
])('says on the card that a change was %s', async (_name, status, key) => {
  const line = textOf('en', key)
  const [meal] = mealsOfToday(app().service.service)
  const page = await app().open()
  // The report of an unexpected error may lie over the page.
  const report = page.locator('.beta-error-dialog')
  await page.addLocatorHandler(report, () => report.getByRole('button', { name: 'Close' }).click())
  app().expectFailedRequests()
  // Refuses this one kind of request and lets the rest through, so the page itself keeps working.
  app().service.fault = (file) => (file === 'companion_plan_item_event.php' ? { kind: 'refuse', status } : undefined)
  await tick(uneaten(page, meal))
  await page.locator(`#plan-item-${meal.id}`).getByText(line).waitFor()
  app().service.fault = undefined
  await tick(uneaten(page, meal))
  await expect.poll(() => statusOf(meal)).toBe('completed')
  expect(await page.getByText(line).count()).toBe(0)
})

it('keeps what is ticked on the shopping list', async () => {
  const page = await app().open('#/shopping')
  await page.getByText('0 of').waitFor()
  await page.locator('label', { hasText: 'Apples' }).click()
  await page.getByText('1 of').waitFor()
  // After a reload the tick can no longer come from the page's memory.
  await page.reload()
  await expect.poll(() => page.getByRole('checkbox', { name: /Apples/ }).isChecked()).toBe(true)
})

it('opens a plan on its day and in its category, and the days around it', async () => {
  mealsOfToday(app().service.service)
  const plan = workspace()
    .list(planItemKind)
    .find(({ body }) => body.kind === PlanItemKind.Care)?.body.planId
  // The category in the address does not fit the plan, which is one of care; the plan has to win.
  const page = await app().open(`#/plans?category=training&plan=${plan}`)
  await page.getByRole('link', { name: 'Physiotherapy' }).or(page.getByText('Physiotherapy')).first().waitFor()
  expect(await page.locator('select').first().inputValue()).toBe('care')
  await page.getByRole('navigation', { name: 'Choose a day' }).getByRole('button').last().click()
  await page.waitForURL(/day=/)
  expect(page.url()).not.toContain('plan=')
})

it('says to a new person what will be where', async () => {
  const newcomer = { username: 'new', password: 'new-demo', firstName: 'Nina', lastName: 'Neu', email: null }
  app().service.service.accounts.create({ ...newcomer, locale: 'en', timezone: 'Europe/Zurich', firstRun: false })
  const page = await app().open('#/sign-in')
  await signIn(page, newcomer.username)
  // Pairs of an address and the text that an empty page shows there. The account is new and its
  // language is English, so the texts are taken in 'en'.
  for (const [path, key] of [
    ['/current', 'exploration.more'],
    ['/movement', 'exploration.recordPast'],
    ['/movement/records', 'movement.records.empty'],
    ['/plans', 'plans.firstUseBody'],
    ['/shopping', 'mobile.shopping.emptyBody'],
    ['/plan-items/1/workout', 'mobile.workout.unavailableBody'],
    ['/goals', 'goals.firstUseBody'],
    ['/timeline', 'mobile.timeline.empty'],
    ['/week', 'notificationCenter.weekReview.empty'],
    ['/notifications', 'notificationCenter.empty'],
  ] as const) {
    // In the first round this waits for the sign-in to finish before the address changes.
    await page.getByRole('button', { name: textOf('en', 'header.openMenu') }).waitFor()
    await page.goto(`${app().service.address}/#${path}`)
    await page.getByText(textOf('en', key)).waitFor()
    expect(await page.locator('article').count()).toBe(0)
  }
})

describe('everyone can use', () => {
  // 'workout' is no address but a mark: the real one needs an id, which is looked up when the test
  // runs.
  it.each(['/current', '/plans', '/shopping', '/notifications', '/notifications/settings', 'workout'])(
    '%s',
    async (path) => {
      const training = workspace()
        .list(planItemKind, { from: workspace().now.toISOString() })
        .find(({ body }) => body.workout?.blocks[0]?.notes)
      const page = await app().open(`#${path === 'workout' ? `/plan-items/${training?.id}/workout` : path}`, {
        // The check is a script of the test's own.
        bypassCSP: true,
      })
      await page.locator('.page-heading').waitFor()
      for (const theme of ['light', 'dark']) {
        await page.evaluate((name) => localStorage.setItem('corvane-theme', name), theme)
        // The stored theme has to take effect when the page loads, hence the reload before the
        // check.
        await page.reload()
        await page.locator('.page-heading').waitFor()
        expect(await seriousFaults(page)).toEqual([])
        // Slashes become hyphens: '/notifications/settings' in the dark theme gives
        // '-notifications-settings-dark'.
        await picture(page, `${path.replaceAll('/', '-')}-${theme}`)
      }
    },
  )
})
