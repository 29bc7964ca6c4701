import type { Page } from 'playwright-core'
import { expect, it } from 'vitest'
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

  // Nora has no profile yet: her request waits for it.
  const nora = await app().open('#/sign-in')
  await signIn(nora, 'nora')
  await button(nora, 'Open account menu').waitFor()
  await nora.goto(link)
  await button(nora, 'Choose what to follow').click()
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
  const run = runs.first()
  await run.getByRole('button', { name: /^Kudos/ }).click()
  await run.getByRole('button', { name: /^Kudos/, pressed: true }).waitFor()
  await run.getByText('Add comment').click()
  await run.getByLabel('Add comment').fill('What a pace!')

  // A refresh without a connection leaves the half-written comment where it is.
  app().expectFailedRequests()
  await nora.route('**/social.php', (route) => route.abort())
  await Promise.all([nora.waitForEvent('requestfailed'), nora.evaluate(() => dispatchEvent(new Event('online')))])
  await nora.unroute('**/social.php')
  await run.getByRole('button', { name: 'Post' }).click()
  await run.getByText('Comments (1)').waitFor()

  await go(mara, '/notifications')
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
  await nora.getByRole('article').first().waitFor()

  await nora.getByRole('link', { name: 'Routines' }).click()
  await nora.getByRole('link', { name: /Lunch break circuit/ }).click()
  await button(nora, 'Add to my routines').dblclick()
  await nora.getByText('In your routines').waitFor()
  expect(
    norasData()
      .list(routineKind)
      .map(({ body }) => body.title),
  ).toEqual(['Lunch break circuit'])
})
