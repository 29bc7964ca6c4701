// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import { attainmentOf, dayOf } from '@tests/support/nutritionTargets'
import NutrientTrendChart from './NutrientTrendChart.vue'

it.each([
  [undefined, true],
  ['For healthy kidneys only.', false],
])('praises in its legend who meets a target, unless that has a caution: %s', (caution, praises) => {
  // The caution is spread in only when there is one, so the first case has no such property at
  // all.
  const target = attainmentOf({ series: [dayOf('2026-03-01', 120)], ...(caution && { caution }) })
  const chart = mountWithApp(NutrientTrendChart, { props: { trend: target.trend('2026-03-01', '2026-03-02', null) } })
  expect(chart.text()).toContain('1 on target')
  // The day counts as on target in both cases; a caution takes away only the colour that praises
  // it.
  expect(chart.html().includes('--on-target')).toBe(praises)
})
