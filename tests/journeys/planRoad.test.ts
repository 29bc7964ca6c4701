/*
 * Browser journeys for ticking off planned meals while the connection, the storage or another
 * window gets in the way. A tick shows on the page, is kept as a command on the device while it
 * cannot be sent, and reaches the service later; the tests follow it through the page,
 * keptCommands and the service's answers. Those that cut the connection first wait until the page
 * shows the meal, since it could not be loaded afterwards.
 */
import { expect, it } from 'vitest'
import { useApp } from '../support/appUnderTest'
import { goOffline, keptCommands } from '../support/deviceInBrowser'
import { signIn } from '../support/signIn'
import { eaten, find, mealsOfToday, tick, uneaten } from '../support/mealsOfToday'

const app = useApp()

it('keeps what was ticked off, online and offline, and sends it in the order in which it was done', async () => {
  const { service } = app()
  const changes = () => service.answers().map(({ answer }) => answer)
  const [first, second, ...others] = mealsOfToday(service.service)
  let page = await app().open()
  for (const meal of [first, second, ...others]) await find(uneaten(page, meal))

  await tick(uneaten(page, first))
  await find(eaten(page, first))
  await expect.poll(changes).toMatchObject([{ planItemId: first.id, status: 'completed' }])
  // The queue has to be empty before the offline part, where the count of 2 stands for the two
  // changes made there.
  await expect.poll(() => keptCommands(page)).toBe(0)
  await page.reload()
  await find(eaten(page, first))

  app().expectFailedRequests()
  await goOffline(page)
  await tick(uneaten(page, second))
  await tick(eaten(page, first))
  await find(uneaten(page, first))
  await expect.poll(() => keptCommands(page)).toBe(2)
  // The context outlives its page, and with it the stored commands and the offline state. Closing
  // the page and opening a new one in the same context is therefore like restarting the app
  // without signal.
  const phone = page.context()
  await page.close()

  page = await phone.newPage()
  await page.goto(service.address)
  await find(eaten(page, second))
  await find(uneaten(page, first))
  expect(changes()).toHaveLength(1)

  await phone.setOffline(false)
  // The first meal appears twice, because taking a tick back is a change of its own and must not
  // overtake the second meal. Arrays have to match in length too, so a change sent twice would
  // fail.
  await expect.poll(changes).toMatchObject([
    { planItemId: first.id, status: 'completed' },
    { planItemId: second.id, status: 'completed' },
    { planItemId: first.id, status: 'pending' },
  ])
  await find(eaten(page, second))
  await find(uneaten(page, first))
})

it('shows in one window what was ticked off in another', async () => {
  const [meal] = mealsOfToday(app().service.service)
  const page = await app().open()
  await uneaten(page, meal).waitFor()
  const beside = await app().openBeside(page)
  await tick(uneaten(beside, meal))
  await find(eaten(page, meal))
  await tick(eaten(page, meal))
  await find(uneaten(beside, meal))
})

it('keeps the offline tick of a window that was closed, though another has signed in by itself', async () => {
  const { service } = app()
  const [first, second] = mealsOfToday(service.service)
  const page = await app().open()
  await find(uneaten(page, first))
  const beside = await app().openBeside(page, '#/sign-in')
  await signIn(beside, 'mara')
  await find(uneaten(beside, second))

  app().expectFailedRequests()
  await goOffline(page)
  await tick(uneaten(page, first))
  await expect.poll(() => keptCommands(page)).toBe(1)
  await tick(uneaten(beside, second))
  // Counted through the first page although the second tick was made in the other window: both
  // windows share one store.
  await expect.poll(() => keptCommands(page)).toBe(2)
  await beside.close()
  await page.reload()
  await find(eaten(page, first))
  await find(eaten(page, second))
  await page.getByText('The tutorials could not be loaded.').waitFor()

  await page.context().setOffline(false)
  await expect
    .poll(() => service.answers())
    .toMatchObject([first, second].map(({ id }) => ({ answer: { planItemId: id } })))
})

it('keeps the first tick on the device though the network went before the script that checks it came', async () => {
  const { service } = app()
  const [meal] = mealsOfToday(service.service)
  const page = await app().open()
  app().expectFailedRequests()
  // The reload makes the page start without this script, and the network is cut before the tick,
  // so the script cannot be fetched in time either.
  await page.context().route(/changeChecks/, (route) => route.abort())
  await page.reload()
  await find(uneaten(page, meal))
  await page.context().setOffline(true)
  await tick(uneaten(page, meal))
  await expect.poll(() => keptCommands(page)).toBe(1)

  await page.context().setOffline(false)
  await expect.poll(() => service.answers()).toMatchObject([{ answer: { planItemId: meal.id, status: 'completed' } }])
})

it('starts and sends a tick while another window keeps the database from answering', async () => {
  const { service } = app()
  const [meal] = mealsOfToday(service.service)
  const page = await app().open()
  await find(uneaten(page, meal))
  const beside = await app().openBeside(page, 'api/website.php')
  // The connection is kept in a global so that it stays open. Deleting the database has to wait
  // for it, and opening it again waits behind the deletion. The promise resolves only on the
  // blocked event, when the jam is certain.
  await beside.evaluate(
    () =>
      new Promise((resolve) => {
        const opening = indexedDB.open('corvane-companion')
        opening.onsuccess = () => {
          Reflect.set(globalThis, 'held', opening.result)
          indexedDB.deleteDatabase('corvane-companion').onblocked = () => resolve(null)
        }
      }),
  )
  await page.reload()
  await tick(uneaten(page, meal))
  await expect.poll(() => service.answers()).toMatchObject([{ answer: { planItemId: meal.id, status: 'completed' } }])
})

it('says that a tick is not stored yet, for as long as neither the device nor the server has it', async () => {
  const { service } = app()
  const [meal] = mealsOfToday(service.service)
  const page = await app().open()
  await find(uneaten(page, meal))
  // Replaces put in this page alone, so that storing the tick fails as if the device were full.
  // Without a connection the change then exists only in the page's memory.
  await page.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The storage is full.', 'QuotaExceededError')
    }
  })
  app().expectFailedRequests()
  await goOffline(page)
  await tick(uneaten(page, meal))
  const warning = page.getByRole('alert').getByText('Your change is not stored yet.')
  await warning.waitFor()
  expect(await page.getByRole('dialog').count()).toBe(0)

  await page.context().setOffline(false)
  await warning.waitFor({ state: 'detached' })
  expect(service.answers()).toHaveLength(1)
})

it('works in a browser that forbids the storage of a tab', async () => {
  const { service } = app()
  const [meal] = mealsOfToday(service.service)
  const page = await app().open()
  // An init script runs ahead of the page's own scripts, but only from the next load on, hence the
  // reload.
  await page.addInitScript(() => {
    Object.defineProperty(window, 'sessionStorage', {
      get: () => {
        throw new DOMException('Access is denied.', 'SecurityError')
      },
    })
  })
  await page.reload()
  await tick(uneaten(page, meal))
  await expect.poll(() => service.answers()).toHaveLength(1)
})
