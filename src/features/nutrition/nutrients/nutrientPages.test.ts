// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { ref } from 'vue'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import { attainmentOf, rangeOf, targetOf } from '@tests/support/nutritionTargets'
import { nutritionSectionFor } from '../page/nutritionSections'
import { supplementPageModel } from '../supplements/supplementPageModel'
import { nutrientPageModel } from './nutrientPageModel'
import NutrientTrackingControl from './NutrientTrackingControl.vue'
import { nutrientTracking } from './nutritionPorts'
import { targetFormOf, targetOfForm } from './targetForm'

// The rows fix the precedence: a meal in the query beats the section, the hash of the daily totals
// beats it too, and an unknown section opens the overview.
it.each([
  [{ meal: '4', section: 'nutrients' }, '', 'meals'],
  [{ section: 'meals' }, '#nutrition-daily-totals', 'nutrients'],
  [{ section: 'other' }, '', 'overview'],
])('opens for %j%s the section %s', (query, hash, section) => {
  expect(nutritionSectionFor(query, hash)).toBe(section)
})

it('takes the average from the target where there is one, and names whose target it is', () => {
  const nutrition = {
    markers: [],
    recommendations: [{ code: 'protein', targetLabel: '≥ 100 g', generalReference: true }],
    nutrientReadings: [],
  }
  const page = (code: string, attainment?: ReturnType<typeof attainmentOf>) =>
    nutrientPageModel({ nutrition }, code, text, String, '7d', attainment)
  // Without an attainment and without readings there is no average, and the flag on the
  // recommendation decides the kind.
  expect(page('protein')).toMatchObject({ statistic: null, recommendationKind: 'General reference value' })
  // The recommendation is still marked as a general reference here, yet the personal origin of the
  // attainment decides the kind.
  expect(page('protein', attainmentOf({ origin: 'personal_override' }, { average: 80 }))).toMatchObject({
    statistic: '80 g',
    recommendationKind: 'Personal target',
  })
  expect(page('iron')).toMatchObject({ recommendation: null, recommendationKind: null })
  expect(page('kryptonite')).toBeNull()
})

it('knows a supplement of the person’s own, and counts only its own days', () => {
  // Supplement 12 was taken on 3 and 1 March, which makes two days, the latest being 3 March. The
  // intake of 4 March belongs to supplement 7 alone and must not count.
  const supplements = {
    current: [{ id: '12', itemKey: 'tonic', name: 'Herbal tonic', routine: 'Evenings', instructions: null }],
    intakes: [
      { date: '2026-03-04', itemIds: ['7'] },
      { date: '2026-03-03', itemIds: ['12'] },
      { date: '2026-03-01', itemIds: ['7', '12'] },
    ],
  }
  const page = (code: string) => supplementPageModel({ nutrition: { supplements } }, code, text, String)
  expect(page('custom_12')).toMatchObject({
    label: 'Herbal tonic',
    statistic: text('supplements.recordedDays', { count: 2 }),
    statisticContext: expect.stringContaining('2026-03-03'),
    sources: [],
  })
  // A catalogue supplement has a page even if the person does not take it.
  expect(page('caffeine')).toMatchObject({ label: 'Caffeine', routine: null, statistic: null })
  // Supplement 7 appears in the intakes but not among the current ones, so there is no name to
  // make a page from.
  expect(page('custom_7')).toBeNull()
})

it('makes a target only of a whole and ordered form, and starts none from a weekly target', () => {
  const form = targetFormOf(targetOf({ ...rangeOf(0, 60), origin: 'personal_override' }))
  // The lower bound of 0 must survive as a number; a check for truthiness would lose it.
  expect(targetOfForm(form)).toEqual({ operator: 'range', lowerValue: 0, upperValue: 60 })
  expect(targetOfForm({ ...form, mode: 'automatic' })).toBeNull()
  // With an upper bound of 60, these are a reversed range, a negative number and a missing one.
  // Each gives undefined, which stays distinct from the null of the automatic target.
  for (const lower of [61, -1, null]) expect(targetOfForm({ ...form, lower })).toBeUndefined()
  expect(targetFormOf(targetOf({ operator: 'maximum', period: 'week' }))).toEqual({
    mode: 'automatic',
    operator: 'minimum',
    lower: null,
    upper: null,
  })
})

it('sends a double tap on tracking once, and each later press under a new id', async () => {
  // The first save fails, so that the test can press again and compare the ids of two separate
  // requests.
  const save = vi
    .fn<(request: { requestId: string }) => Promise<void>>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue()
  const control = mountWithApp(NutrientTrackingControl, {
    props: { code: 'iron', text },
    provide: { [nutrientTracking as symbol]: { codes: ref([]), save } },
  })
  const button = control.get('button').element
  // Both clicks happen in the same tick, before Vue can render in between, so the second has to be
  // stopped by more than a changed button.
  button.click()
  button.click()
  await flushPromises()
  expect(control.text()).toContain('Tracking could not be changed')
  button.click()
  await flushPromises()
  // The exact match also shows that the error message is gone. The provided codes never change, so
  // the nutrient still reads as not tracked.
  expect(control.text()).toBe('Not tracked')
  // Three clicks make two calls, both asking for the same change.
  expect(save.mock.calls).toMatchObject([[{ tracked: true }], [{ tracked: true }]])
  expect(save.mock.calls[0]?.[0].requestId).not.toBe(save.mock.calls[1]?.[0].requestId)
})
