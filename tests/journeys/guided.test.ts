import { expect, it } from 'vitest'
import { useApp } from '../support/appUnderTest'

const app = useApp()

it('keeps a breathing practice through a reload and a lost answer, and sends it again as the same one', async () => {
  app().expectFailedRequests()
  const page = await app().open('#/mindfulness/practices/box_breathing?start=1')
  const sent: unknown[] = []
  page.on('request', (request) => {
    if (request.url().includes('guided-session.php')) sent.push(request.postDataJSON())
  })
  const button = (name: string | RegExp) => page.getByRole('dialog').getByRole('button', { name, exact: true })
  await button(/^Start · /).waitFor()
  await page.clock.install()
  await button(/^Start · /).click()
  await page.getByRole('img', { name: /^Round 1 of/ }).waitFor()
  await page.clock.runFor(25_000)
  await button('End').click()
  await button('Save').waitFor()

  await page.reload()
  await page.getByRole('button', { name: 'Start Box breathing' }).click()
  app().service.fault = (file) => (file === 'guided-session.php' ? { kind: 'lose-answer' } : undefined)
  await button('Save').click()
  await button('Retry this save').waitFor()
  app().service.fault = () => undefined
  await button('Retry this save').click()
  await page.getByRole('dialog').waitFor({ state: 'hidden' })

  expect(sent.length).toBeGreaterThan(1)
  expect(sent.at(-1)).toEqual(sent[0])
})
