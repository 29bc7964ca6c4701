// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { nextTick } from 'vue'
import type { EnergyEstimateAvailability } from '@/contract/records/nutrients'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import { rangeOf, targetOf } from '@tests/support/nutritionTargets'
import NutritionPanel from './NutritionPanel.vue'

it.each<[EnergyEstimateAvailability, boolean, string]>([
  ['available', true, 'No averages yet'],
  ['needs_profile', false, 'Complete your profile or set a target'],
  ['not_applicable', false, 'are for adults and do not apply'],
])('promises averages only to who has a target: %s', (generalReferenceStatus, hasTarget, said) => {
  // The target has an empty series, so even the person who has one sees that averages are still to
  // come.
  const targets = hasTarget ? [targetOf({ series: [] })] : []
  const insights = { today: '2026-03-05', targets, overviewCodes: [], dailyCodes: [], suppressedCodes: [] }
  const panel = mountWithApp(NutritionPanel, {
    props: {
      insights,
      generalReferenceStatus,
      formatting: englishFormatting,
      phase: null,
      todayMealNutrients: [],
      hasPersonalContext: true,
    },
  })
  expect(panel.text()).toContain(said)
  // Checked in both directions: the promise of averages must be absent wherever there is no
  // target, not merely accompanied by another text.
  expect(panel.text().includes('No averages yet')).toBe(hasTarget)
})

it('says once what to know of a target: beside today’s amount, or else beside the average', async () => {
  const caution = 'Too little.'
  // The caution belongs to the energy target, and an average of 650 is given too, so that it has
  // two places where it could appear.
  const energy = targetOf({ metricCode: 'energy', unit: 'kcal', ...rangeOf(500, 700), caution }, { average: 650 })
  const amount = { value: 600, lower: 600, upper: 600, coverageProbability: null }
  const panel = mountWithApp(NutritionPanel, {
    props: {
      insights: {
        today: '2026-03-05',
        targets: [energy],
        overviewCodes: ['energy'],
        dailyCodes: [],
        suppressedCodes: [],
      },
      generalReferenceStatus: 'available',
      formatting: englishFormatting,
      phase: null,
      todayMealNutrients: [
        [
          { ...amount, code: 'energy', label: 'Energy', unit: 'kcal' },
          { ...amount, code: 'protein', label: 'Protein', unit: 'g' },
        ],
      ],
      hasPersonalContext: true,
    },
  })
  // Lets pending updates reach the page before visibility is read.
  await nextTick()
  // Gives one list of cautions for each card. A caution may be in the document and yet hidden, so
  // only the visible ones count.
  const cards = () =>
    panel
      .findAll('article')
      .map((card) => card.findAll('.caution').flatMap((said) => (said.isVisible() ? said.text() : [])))
  // The first card holds today's amounts and the second the averages. The caution shows beside
  // today's energy and is not repeated.
  expect(cards()).toEqual([[caution], []])
  // Closes the detail that is open in today's card; the caution there disappears from view and has
  // to turn up beside the average instead.
  await panel.get('article [aria-expanded=true]').trigger('click')
  expect(cards()).toEqual([[], [caution]])
  await panel.setProps({ todayMealNutrients: [] })
  // Without meals today only the card of averages is left, and it must carry the caution itself.
  expect(cards()).toEqual([[caution]])
})
