import { expect, it } from 'vitest'
import { seriousFaults } from '../kit/openKit'
import { useApp } from '../support/appUnderTest'

const app = useApp()

it('goes from home through the nights and their stages by keys', async () => {
  const page = await app().open('', { bypassCSP: true })
  const recovery = page.getByRole('article', { name: 'Recovery' })
  await recovery.getByRole('img', { name: /^Last seven days(.*\/ 100){6}/ }).waitFor()
  await recovery.locator('summary').press('Enter')
  await recovery.getByRole('heading', { name: 'Heart' }).waitFor()
  expect(await seriousFaults(page)).toEqual([])
  await page.getByRole('link', { name: /^Sleep .*Sleep score \d+/ }).press('Enter')

  const night = page.getByRole('article', { name: 'Night in detail' })
  const course = night.getByRole('slider', { name: /^Course of the night/ })
  const strip = page.getByRole('slider', { name: /^Recent nights/ })
  const courseSays = () => course.getAttribute('aria-valuetext')
  await course.press('Home')
  await expect.poll(courseSays).toMatch(/^Awake · \d\d:\d\d to \d\d:\d\d$/)
  await course.press('ArrowRight')
  await expect.poll(courseSays).toMatch(/^Light sleep · /)

  await strip.press('ArrowLeft')
  await page.getByRole('heading', { name: 'Other sleep that day' }).waitFor()
  await page.keyboard.press('ArrowLeft')
  await night.getByText('Not recorded · 25 min').waitFor()
  // Past the night without a recording.
  await page.keyboard.press('ArrowLeft')
  await expect.poll(() => strip.getAttribute('aria-valuenow')).toBe('2')
  await night.getByRole('button', { name: 'Previous night' }).press('Enter')
  await night.getByText('Part of this score is estimated').waitFor()
  await page.keyboard.press('Enter')
  await page.keyboard.press('Enter')
  await night.getByText('Recordings disagree').waitFor()
  await night.locator('summary', { hasText: 'Details' }).first().press('Enter')
  await night.getByText('Recordings (2)').waitFor()

  await page.locator('summary', { hasText: 'All nights' }).press('Enter')
  const recording = page.locator('[data-history-record]').first()
  await recording.locator('summary').press('Enter')
  await recording.getByRole('group', { name: 'Time in each sleep stage' }).waitFor()
  expect(await seriousFaults(page)).toEqual([])
  await page.getByRole('combobox', { name: 'Choose a night' }).selectOption({ index: 0 })
  await night.locator('h2:focus').waitFor()
  expect(await night.getByRole('button', { name: 'Next night' }).isDisabled()).toBe(true)
})
