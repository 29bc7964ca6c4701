/*
 * Browser journeys for routines and planned sessions: building, planning as a series, moving,
 * deleting and confirming them, and what happens when two tabs or devices touch the same one. The
 * pages are driven through their controls, while mara() reaches the same workspace inside the
 * service to prepare plans and to read what was stored. Days are counted from the workspace's
 * clock in the person's time zone. The conflict tests keep to one order: open the form, change the
 * same thing elsewhere, then save and read the refusal.
 */
import { randomUUID } from 'node:crypto'
import type { Locator, Page } from 'playwright-core'
import { expect, it } from 'vitest'
import type { Prescription } from '@/contract/exercises/prescription'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { demoUsername } from '../../service/demo/people'
import { linkToPlanItem, trainings } from '../../service/movement/trainings'
import { planItemKind } from '../../service/plans/plans'
import { savePlan } from '../../service/plans/sessionPlans'
import { savedRoutines } from '../../service/routines/savedRoutines'
import { textOf } from '../../service/wording/texts'
import { recordSession } from '../../service/workouts/recordSession'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'

const app = useApp()
/**
 * Looks a label up by its key in the service's English texts, so the steps that use it follow a
 * change of wording.
 */
const text = (key: string) => textOf('en', key)

/**
 * Fetches the workspace anew on each call, so app() is asked while a test runs and not when the
 * module loads.
 */
function mara() {
  const { service } = app().service
  return service.workspace(service.accounts.idOf(demoUsername) ?? 0)
}
/**
 * day(0) is today and day(1) tomorrow for the person. Without the time zone, a test near midnight
 * could plan for another day than the person's own.
 */
const day = (days: number) => addDays(formatZonedDate(mara().now, mara().person().timezone), days)
const press = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).click()
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name })
/**
 * Reads the stored plan items and not the page. The title has to be equal, and a series gives one
 * item for each session.
 */
const sessionsOf = (title: string) =>
  mara()
    .list(planItemKind)
    .filter(({ body }) => body.title === title)

/**
 * The card is found by part of its text, regardless of case, so the title must not occur in a
 * second card on the page. The menu is unfolded first because the action is inside it.
 */
async function chooseInMenu(page: Page, title: string, action: string | RegExp): Promise<void> {
  const card = page.getByRole('article').filter({ hasText: title })
  await card.locator('summary').first().click()
  await press(card, action)
}

it('builds a routine, plans it weekly, moves one session and deletes the series', async () => {
  const page = await app().open('#/routines', { bypassCSP: true })
  await page.getByRole('link', { name: 'New routine' }).click()
  await page.getByLabel('Name').fill('Squat day')
  await press(page, 'Add exercise')
  await page.getByRole('combobox', { name: 'Find an exercise' }).fill('back squat')
  await page.getByRole('option', { name: 'Back squat', exact: true }).click()
  await picture(page, 'planning-editor')
  // Leaving with unsaved changes has to ask first. Cancel stays in the editor, so the routine can
  // still be saved in the next step.
  await page.getByRole('link', { name: 'Plans' }).click()
  await press(sheet(page, 'You have unsaved changes.'), 'Cancel')
  await press(page, 'Save')
  await page.getByRole('heading', { name: 'Squat day' }).waitFor()
  expect(await seriousFaults(page)).toEqual([])

  await press(page, 'Plan')
  const planner = sheet(page, 'Plan a session')
  await planner.getByLabel('Date').fill(day(1))
  await planner.getByLabel('Repeat').selectOption({ label: 'Weekly' })
  await planner.getByLabel('Ends').selectOption({ label: 'On a date' })
  // The last day counts: weekly from day 1 to day 15 gives days 1, 8 and 15, which are the three
  // sessions announced below.
  await planner.getByLabel('Last day').fill(day(15))
  await planner.getByText('Sessions planned: 3').waitFor()
  expect(await seriousFaults(page)).toEqual([])
  await picture(page, 'planning-series')
  await press(planner, 'Save')
  await page.waitForURL(new RegExp(`plans\\?category=training&day=${day(1)}`))

  await chooseInMenu(page, 'Squat day', 'Edit plan')
  await sheet(page, 'Edit plan').getByLabel('Date').fill(day(2))
  await picture(page, 'planning-move')
  await press(sheet(page, 'Edit plan'), 'Save')
  const days = () => sessionsOf('Squat day').map(({ at }) => formatZonedDate(at, mara().person().timezone))
  // Only the edited session moves, from day 1 to day 2; the rest of the series stays on days 8 and
  // 15.
  await expect.poll(days).toEqual([day(2), day(8), day(15)])

  await page.getByRole('heading', { name: 'Squat day' }).waitFor({ state: 'detached' })
  // The address still names day 1, which the session has left, so the day in it is replaced to
  // reach the card again.
  await page.goto(page.url().replace(day(1), day(2)))
  await chooseInMenu(page, 'Squat day', text('removal.deletePlanEntry'))
  await page.getByLabel('Apply to').selectOption({ label: 'The whole series' })
  await picture(page, 'planning-removal')
  await press(sheet(page, 'Delete from plan?'), 'Delete')
  // The moved session still belongs to the series and has to go with it, so no day is left.
  await expect.poll(days).toEqual([])
})

it('finds its place in the routines again, and says where a session planned far ahead has gone', async () => {
  const page = await app().open('#/routines')
  const routine = page.getByRole('link', { name: 'Hotel gym' })
  const place = () => page.evaluate(() => scrollY)
  await routine.scrollIntoViewIfNeeded()
  const left = await place()
  // At 0 the test would prove nothing, since a page that simply opens at the top would pass as
  // well.
  expect(left).toBeGreaterThan(0)
  await routine.click()
  await page.getByRole('heading', { name: 'Hotel gym', level: 1 }).waitFor()
  await page.goBack()
  await expect.poll(place).toBe(left)

  await press(page.getByRole('article', { name: 'Hotel gym' }), 'Plan')
  await sheet(page, 'Plan a session').getByLabel('Date').fill(day(90))
  await press(sheet(page, 'Plan a session'), 'Save')
  await page.getByText('What you have planned for later is saved').waitFor()
})

it('refuses the second save of a routine that is edited in two tabs, and says why', async () => {
  const address = `#/routines/${savedRoutines(mara())[0]?.routineId}`
  const first = await app().open(address)
  await press(first, 'Edit routine')
  // Both tabs have to be in the editor before either saves; otherwise the second would start from
  // the version the first has just stored.
  const second = await app().openBeside(first, address)
  await press(second, 'Edit routine')
  await first.getByLabel('Name').fill('First')
  await second.getByLabel('Name').fill('Second')
  await press(first, 'Save')
  await first.getByRole('heading', { name: 'First' }).waitFor()

  app().expectFailedRequests()
  await press(second, 'Save')
  await second.getByRole('alert').getByText('This routine was changed elsewhere.').waitFor()
  // The refusal must leave the typed name alone. Only loading the saved version replaces Second
  // with First.
  expect(await second.getByLabel('Name').inputValue()).toBe('Second')
  await press(second, 'Load saved version')
  await second.getByRole('heading', { name: 'First' }).waitFor()
})

it('confirms trainings by a linked record, as planned, after a review without signal, and by a new recording', async () => {
  const set = {
    values: [
      { fieldCode: 'repetitions', value: 5 },
      { fieldCode: 'weight', value: 40 },
    ],
  }
  // The plans below leave the role out, while the recorded sets are expected to carry it, so done
  // is the planned set with the role added.
  const role = { fieldCode: 'set_role', value: 'working' }
  const done = { values: [...set.values, role] }
  const plan = (title: string, exerciseCode: string, prescription: Prescription) =>
    savePlan(mara(), {
      requestId: randomUUID(),
      title,
      scheduledFor: { date: day(0), time: '12:00' },
      exercises: [{ exerciseCode, prescription }],
    })
  // Removes the trainings of the last 24 hours, so that none of them can be taken for the outcome
  // of a plan made below.
  for (const { id } of trainings.list(mara(), { from: new Date(mara().now.getTime() - 86_400_000).toISOString() }))
    mara().remove(trainings.kind, id)
  for (const title of ['Linked', 'Planned', 'Reviewed']) plan(title, 'back_squat', { entries: [set, set] })
  plan('Open', 'easy_run', {})
  const [linked] = sessionsOf('Linked')
  const recordId = recordSession(mara(), {
    startedAt: linked?.at ?? '',
    title: 'Earlier',
    exercises: [{ exerciseCode: 'back_squat', values: [], entries: [set] }],
  })
  // The record starts at the planned time and is linked before the page opens. Ticking Linked must
  // therefore confirm this record, known by its title Earlier, and not make a new one from the
  // plan.
  linkToPlanItem(mara(), recordId, linked?.id)
  // Goes from the plan item to its first outcome record and on to the data of that training. It
  // returns a function so that poll can ask again until the outcome is there.
  const outcomeOf = (title: string) => () =>
    trainings.find(mara(), Number(sessionsOf(title)[0]?.body.outcomeRecordIds?.[0] ?? 0))?.body.data
  // The title goes into the pattern unescaped, so it has to be plain words. The anchor at the end
  // keeps a longer title from matching.
  const tick = (title: string) => press(page, new RegExp(`^Mark.*: ${title}$`))

  const page = await app().open(`#/plans?category=training&day=${day(0)}`, { bypassCSP: true })
  await tick('Linked')
  await expect.poll(outcomeOf('Linked')).toMatchObject({ title: 'Earlier' })
  await tick('Planned')
  await expect.poll(outcomeOf('Planned')).toMatchObject({ details: { exercises: [{ entries: [done, done] }] } })

  await chooseInMenu(page, 'Reviewed', text('mobile.outcome.open'))
  await press(page, text('mobile.outcome.changed'))
  await press(page, 'Check sets and record')
  await page.getByRole('spinbutton', { name: 'Reps · 1' }).fill('3')
  await press(page, 'Skip 2')
  expect(await seriousFaults(page)).toEqual([])
  await picture(page, 'planning-review')
  app().expectFailedRequests()
  // Cut before the recording is sent: the sheet has to close without signal, and the outcome may
  // reach the service only after the connection is back.
  await page.context().setOffline(true)
  await press(page, 'Record session')
  await sheet(page, 'Reviewed').waitFor({ state: 'detached' })
  await page.context().setOffline(false)
  // Set 1 keeps its weight of 40 but has 3 repetitions where 5 were planned, and set 2 was
  // skipped. One entry is left, and a second one would fail because arrays must match in length.
  await expect
    .poll(outcomeOf('Reviewed'))
    .toMatchObject({ details: { exercises: [{ entries: [{ values: [{ value: 3 }, { value: 40 }, role] }] }] } })

  // This plan has no sets and no matching record, so the tick leads to the offer to record one.
  // The new training takes its title from the plan.
  await tick('Open')
  await page.getByText('No matching session recorded').waitFor()
  await picture(page, 'planning-nothing')
  await press(page, text('exercise.recording.record'))
  await page
    .getByRole('dialog')
    .getByLabel(/Minutes/)
    .fill('30')
  await press(page.getByRole('dialog'), 'Save')
  await press(sheet(page, 'Effort'), 'Save')
  await expect.poll(outcomeOf('Open')).toMatchObject({ title: 'Open' })
})

it('keeps the form of a session that another device skips or deletes meanwhile, and says so when it is saved', async () => {
  for (const title of ['Skipped', 'Deleted']) {
    const exercises = [{ exerciseCode: 'easy_run', prescription: {} }]
    savePlan(mara(), { requestId: randomUUID(), title, scheduledFor: { date: day(0), time: '12:00' }, exercises })
  }
  const address = `#/plans?category=training&day=${day(0)}`
  const page = await app().open(address)
  // Opened by itself and not beside the first page, to act as the other device.
  const other = await app().open(address)
  app().expectFailedRequests()
  const form = sheet(page, 'Edit plan')
  const typed = 'Around the lake'

  // Plays one conflict through: type a title, let the other device act, wait until the pending
  // card has gone from this page, then save. The wait makes sure that the page already knows of
  // the change and still keeps the form open. Discarding at the end leaves the page free for the
  // next round.
  async function change(title: string, elsewhere: () => Promise<void>, answer: string): Promise<void> {
    await chooseInMenu(page, title, 'Edit plan')
    await form.getByLabel('Title').fill(typed)
    await elsewhere()
    await page.locator('.plan-item-card.status-pending', { hasText: title }).waitFor({ state: 'detached' })
    await press(form, 'Save')
    await form.getByRole('alert').getByText(answer).waitFor()
    expect(await form.getByLabel('Title').inputValue()).toBe(typed)
    await press(form, 'Cancel')
    await press(page, 'Discard')
    await form.waitFor({ state: 'detached' })
  }
  await change(
    'Skipped',
    () => chooseInMenu(other, 'Skipped', text('workspaceActions.skip')),
    'This session is no longer open.',
  )
  await change(
    'Deleted',
    async () => {
      await chooseInMenu(other, 'Deleted', text('removal.deletePlanEntry'))
      await press(sheet(other, 'Delete from plan?'), 'Delete')
    },
    'This plan no longer exists.',
  )
})

it('keeps the sets that were typed for a training which another device deletes meanwhile', async () => {
  const exercises = [
    { exerciseCode: 'back_squat', prescription: { entries: [{ values: [{ fieldCode: 'repetitions', value: 5 }] }] } },
  ]
  savePlan(mara(), {
    requestId: randomUUID(),
    title: 'Squats',
    scheduledFor: { date: day(0), time: '12:00' },
    exercises,
  })
  const address = `#/plans?category=training&day=${day(0)}`
  const page = await app().open(address)
  const other = await app().open(address)
  await chooseInMenu(page, 'Squats', text('mobile.outcome.open'))
  await press(page, text('mobile.outcome.changed'))
  await press(page, 'Check sets and record')
  const repetitions = page.getByRole('spinbutton', { name: 'Reps · 1' })
  // 3 differs from the planned 5, so the last check can tell the typed value from one filled in
  // again from the plan.
  await repetitions.fill('3')
  await chooseInMenu(other, 'Squats', text('removal.deletePlanEntry'))
  await press(sheet(other, 'Delete from plan?'), 'Delete')
  // Recording starts only after the deletion has reached this page, so the open sheet has to
  // outlast the loss of its card.
  await page.locator('.plan-item-card', { hasText: 'Squats' }).waitFor({ state: 'detached' })
  app().expectFailedRequests()
  await press(page, 'Record session')
  await sheet(page, 'Squats').getByRole('alert').getByText('This plan step can no longer be confirmed.').waitFor()
  expect(await repetitions.inputValue()).toBe('3')
})
