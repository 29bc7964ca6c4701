/*
 * Climbs one session live and writes another down afterwards, then compares what the service
 * stored with what was pressed. The pages supply the steps, while `recordedClimbs` reads the
 * result past them from the demo person's workspace. A session is found again by its title, which
 * the first test therefore reads from the page before it starts.
 */
import type { Locator, Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { demoUsername } from '../../service/demo/people'
import { trainings } from '../../service/movement/trainings'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'
import { picture } from '../support/browser'

const app = useApp()
const sessions = '#/exercises/bouldering?view=sessions'

const button = (within: Page | Locator, name: string | RegExp) => within.getByRole('button', { name, exact: true })
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true })

/**
 * Flattens the entries of matching workouts into plain objects: the values `attempts` 4 and
 * `ascent_outcome` "completed" become `{ label, attempts: 4, ascent_outcome: 'completed' }`. The
 * title is applied after the limit, so the session must be among the ten newest.
 */
function recordedClimbs(title: string) {
  const { service } = app().service
  const workspace = service.workspace(service.accounts.idOf(demoUsername) ?? 0)
  const latest = trainings.list(workspace, { newestFirst: true, limit: 10 })
  return latest
    .filter(({ body }) => body.data.title === title)
    .flatMap(({ body }) => body.data.details.exercises.flatMap(({ entries }) => entries))
    .map(({ label, values }) => ({ label, ...Object.fromEntries(values.map((told) => [told.fieldCode, told.value])) }))
}

it('climbs four boulders in four rounds, with the long rest after each round, to the receipt', async () => {
  const page = await app().open(`${sessions}&session=boulder_4x4_rounds`, { bypassCSP: true })
  const title = await page.locator('.climbing-sessions article h2').innerText()
  await page.getByRole('link', { name: 'Start session' }).click()
  await button(sheet(page, 'Place'), 'Start').click()

  const player = page.getByRole('region', { name: 'Climbing session' })
  await player.getByLabel(/^Boulder grade: /).click()
  await page.getByRole('option', { name: '6A', exact: true }).click()
  expect(await seriousFaults(page)).toEqual([])

  // Sixteen attempts make four rounds of four boulders: attempt 5 is "Climb 1" again, attempt 8
  // "Climb 4". The fourth boulder of each round is marked as attempted, the others as sent.
  for (let attempt = 1; attempt <= 16; attempt++) {
    await player.getByText(`Climb ${((attempt - 1) % 4) + 1}`, { exact: true }).waitFor()
    await button(player, attempt % 4 === 0 ? 'Attempted' : 'Sent').click()
    // No rest follows the last climb, so waiting for its sheet would hang.
    if (attempt === 16) break
    // The clock is already running when it is read, so the long rest may show 4:00 or anything
    // from 3:59 down; the short one is under a minute.
    await sheet(page, 'Rest')
      .getByText(attempt % 4 === 0 ? /^(4:00|3:\d\d)$/ : /^0:\d\d$/)
      .waitFor()
    await button(page, 'End rest').click()
    if (attempt === 6) await picture(page, 'climbing-rounds')
  }
  await player.getByText('All climbs done').waitFor()

  await button(page, 'Finish workout').click()
  await button(page.getByRole('dialog'), 'Save').click()
  await page.getByText('Workout saved').waitFor()
  await page.getByText('6A').first().waitFor()
  await picture(page, 'climbing-receipt')
  const sent = { attempts: 4, ascent_outcome: 'completed' }
  // The attempts are gathered by boulder, not by round: four entries with four attempts each, the
  // last without a send.
  expect(recordedClimbs(title)).toMatchObject([sent, sent, sent, { attempts: 4, ascent_outcome: 'attempted' }])
})

it('writes an own session down afterwards, with a project made on the way, and shows what was climbed', async () => {
  const page = await app().open(sessions)
  await button(page, 'Pyramid after work').click()
  await button(page, 'Record session').click()
  await button(sheet(page, 'Place'), 'Continue').click()

  await button(page, 'Project').click()
  await button(sheet(page, 'Projects'), 'Add project').click()
  await page.getByRole('textbox', { name: 'Name', exact: true }).last().fill('Green arete')
  await button(page.getByRole('dialog').last(), 'Save').click()
  // The sheet has to be gone before the project can be marked on the page beneath it.
  await sheet(page, 'Projects').waitFor({ state: 'hidden' })
  await button(page.getByRole('group').filter({ hasText: 'Green arete' }), 'Mark as sent')
    .last()
    .click()
  await picture(page, 'climbing-log')

  await button(page, 'Save').click()
  await button(sheet(page, 'Review session'), 'Save').click()
  await sheet(page, 'Workout saved').getByRole('heading', { name: 'Bouldering' }).waitFor()
  await picture(page, 'climbing-saved')
  // `toEqual` allows no further fields or climbs, so one press of "Mark as sent" has to be stored
  // as exactly one attempt.
  expect(recordedClimbs('Pyramid after work')).toEqual([
    { label: 'Green arete', attempts: 1, ascent_outcome: 'completed' },
  ])
})
