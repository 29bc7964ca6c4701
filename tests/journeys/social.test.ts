/*
 * Two stories of sharing, each told with two people in pages of their own against one running
 * service. In the first, what one person does has to show up on the other's page, so the steps
 * alternate and wait for each other's results. In the second, a run that was recorded twice is
 * hidden by way of one recording, and the other has to follow. The service's own records give the
 * ids and the routines that the pages' results are compared with.
 */
import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
import { trainings } from '../../service/movement/trainings'
import { routineKind } from '../../service/routines/savedRoutines'
import { useApp } from '../support/appUnderTest'
import { signIn } from '../support/signIn'

const app = useApp()

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const go = (page: Page, path: string) => page.goto(`${app().service.address}/#${path}`)

it('lets one person invite another by link, talk about a shared workout, and take the share back', async () => {
  const { service } = app().service
  const norasData = () => service.workspace(service.accounts.idOf('nora') ?? 0)
  norasData().savePerson({ firstRun: false })

  const mara = await app().open('#/social/sharing')
  await button(mara, 'Invite by link').click()
  const movement = mara.getByRole('group', { name: 'Movement' })
  await button(mara, 'Select everything').click()
  await button(mara, 'Create invitation link').click()
  const link = await mara.getByLabel('Link', { exact: true }).inputValue()
  await go(mara, '/social/following')

  // Nora is not signed in and has no profile yet: the link waits for the one, her request for the other.
  app().expectFailedRequests()
  const nora = await app().open('#/current')
  await button(nora, 'Open account menu').click()
  await button(nora, 'Sign out').click()
  await nora.getByLabel('Username').waitFor()
  await nora.goto(link)
  await signIn(nora, 'nora')
  await button(nora, 'Choose what to follow').click()
  // The address must not go on showing the invitation's token.
  expect(nora.url()).not.toContain('token')
  await button(nora, 'Request access').click()
  await nora.getByLabel('Handle').fill('nora')
  await nora.getByLabel('Name shown to others').fill('Nora')
  await button(nora, 'Create profile').click()
  await nora.getByText('Waiting for confirmation').waitFor()
  await go(nora, '/social')
  await nora.getByText('No shared sessions').waitFor()

  await mara.getByRole('link', { name: 'Nora View invitation' }).click()
  await button(mara, 'Confirm person').click()
  await mara.getByText('Request confirmed').waitFor()
  // Only people whom she follows may comment.
  await go(mara, '/social/followers')
  await mara.getByRole('article', { name: 'Nora' }).getByRole('button', { name: 'Follow' }).click()
  await mara.getByRole('dialog').getByRole('button', { name: 'Follow', exact: true }).click()
  await mara.getByText('You now follow this person').waitFor()

  const runs = nora.getByRole('article').filter({ has: nora.getByRole('heading', { name: /run/i }) })
  // Searched anew at each use, so it means whichever run comes first at that moment. The wait for
  // it to detach, near the end, therefore passes once no run card is left, not merely when this
  // one goes.
  const run = runs.first()
  await run.getByRole('button', { name: /^Kudos/ }).press('Enter')
  await run
    .getByRole('button', { name: /^Kudos/, pressed: true })
    .and(nora.locator(':focus'))
    .waitFor()
  await run.getByText('Add comment').click()
  await run.getByLabel('Add comment').fill('What a\npace!')

  // A refresh without a connection leaves the half-written comment where it is.
  await nora.route('**/social.php', (route) => route.abort())
  // The wait for the failed request is set up before the event is sent, so a quick failure is not
  // missed.
  await Promise.all([nora.waitForEvent('requestfailed'), nora.evaluate(() => dispatchEvent(new Event('online')))])
  await run.getByRole('button', { name: 'Post' }).click()
  await run.locator('form').getByRole('alert').waitFor()
  await nora.unroute('**/social.php')
  // The text is not typed again: this second attempt can post it because the failed one left the
  // form filled.
  await run.getByRole('button', { name: 'Post' }).click()
  await run.getByText('Comments (1)').waitFor()

  await go(mara, '/notifications')
  // The comment was typed with a line break, but text matching folds white space into one space,
  // so it is found as one line.
  await mara.getByRole('listitem').filter({ hasText: 'What a pace!' }).getByText('Open session').click()
  await mara.getByRole('region', { name: 'Comments' }).getByText('What a pace!').waitFor()
  await button(mara, 'Reply to Nora').click()
  await mara.getByRole('textbox', { name: 'Reply to Nora' }).fill('Come along next time.')
  await button(mara, 'Post').first().click()
  await run.getByText('Come along next time.').waitFor()

  await run.getByRole('heading').getByRole('link').click()
  await nora.getByRole('heading', { name: 'Comments' }).waitFor()
  await button(nora, 'Back').click()
  await run.getByText('Comments (2)').waitFor()

  await go(mara, '/social/sharing')
  await button(mara, 'Edit sharing: Nora').click()
  await movement.getByLabel('Running', { exact: true }).uncheck()
  await button(mara, 'Save changes').click()
  await run.waitFor({ state: 'detached' })
  // Other sessions must stay, which tells a narrower share from one that was lost altogether.
  await nora.getByRole('article').first().waitFor()

  await nora.getByRole('link', { name: 'Routines' }).click()
  await nora.getByRole('link', { name: /Lunch break circuit/ }).click()
  // Both clicks may reach the button, yet the list below must hold the routine once.
  await button(nora, 'Add to my routines').dblclick()
  await nora.getByText('In your routines').waitFor()
  expect(
    norasData()
      .list(routineKind)
      .map(({ body }) => body.title),
  ).toEqual(['Lunch break circuit'])

  // Leaving moves "Block" under the finger: the second of two slow taps must not reach it.
  await go(nora, '/social/profile/mara')
  await nora.getByText('Connection with this person').click()
  await button(nora, 'Give up private access').click()
  await nora.getByText('You have given up your private access').waitFor()
  // A detail of 2 marks the click as the second of a pair, which the page has to ignore. The real
  // click that follows counts as a first one and does the blocking.
  await button(nora, 'Block').dispatchEvent('click', { detail: 2 })
  await button(nora, 'Block').click()
  await nora.getByText('You don’t follow anyone yet').waitFor()
})

it('shows a friend one run of the two that the app and the watch recorded, and none once either is hidden', async () => {
  const { service } = app().service
  const sessions = trainings.list(service.workspace(service.accounts.idOf('mara') ?? 0))
  // Two recordings of the same run: the one from the app counts, and the imported one is marked as
  // left out.
  const own = sessions.find(({ body }) => body.data.title === 'Guided run')
  const imported = sessions.find(({ body }) => body.isLeftOut)
  const idsOfTwins = [own, imported].map((training) => String(training?.id))

  const mara = await app().open('#/exercises/running_session')
  await mara.getByText('Recorded more than once: another recording counts.').waitFor()

  const jonas = await app().open('#/sign-in')
  await signIn(jonas, 'jonas')
  await jonas.getByRole('heading', { name: 'Aktuell' }).waitFor()
  await go(jonas, '/social')
  const runs = jonas.getByRole('article').getByRole('heading').getByRole('link')
  const shown = async () => {
    const addresses = await runs.evaluateAll((links) => links.map((link) => String(link.getAttribute('href'))))
    // Keeps the order of the two ids and drops those without a link, so the result is one id, both
    // or none.
    return idsOfTwins.filter((id) => addresses.some((address) => address.endsWith(id)))
  }
  await expect.poll(shown).toEqual([String(own?.id)])

  const entryOf = (training: typeof own) => mara.locator(`[data-history-record="${training?.id}"]`)
  await go(mara, `/movement?section=sessions&record=${imported?.id}`)
  await entryOf(imported).getByLabel(/^More/).first().click()
  await button(mara, 'Share').click()
  await mara.getByLabel('Only you').check()
  await button(mara, 'Save').click()
  // Hiding the left-out recording has to take the counting one from the friend's page too.
  await expect.poll(shown).toEqual([])

  await go(mara, `/movement?section=sessions&record=${own?.id}`)
  await entryOf(own).getByLabel(/^More/).first().click()
  await button(mara, 'Share').click()
  // The choice was made on the other recording, so finding it here shows that it holds for both.
  await expect.poll(() => mara.getByLabel('Only you').isChecked()).toBe(true)
})
