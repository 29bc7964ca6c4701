// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import type { EnergyEstimateAvailability } from '@/contract/records/nutrients'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import { targetOf } from '@tests/support/nutritionTargets'
import NutritionPanel from './NutritionPanel.vue'

it.each<[EnergyEstimateAvailability, boolean, string]>([
  ['available', true, 'No averages yet'],
  ['needs_profile', false, 'Complete your profile or set a target'],
  ['not_applicable', false, 'are for adults and do not apply'],
])('promises averages only to who has a target: %s', (generalReferenceStatus, hasTarget, said) => {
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
  expect(panel.text().includes('No averages yet')).toBe(hasTarget)
})
